/*
 * Adds or edits one birthday or anniversary. The draft lives in page.at and not in the component's
 * state: a field builds a changed draft, onChange writes it with page.edit, and the next render
 * reads it back. Whether the id is found among the saved records decides if this is an edit, which
 * also brings the delete button. Saving checks the draft first, then asks about a doubtful date,
 * then stores the record, and closes the page only when that has worked.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { type DateText, dateOfTime, timeText } from '@/base/dates';
import { changeSettings } from '@/core/changeSettings';
import type { Page } from '@/core/screen';
import { deleteAnniversary, saveAnniversary } from '@/daily/birthdays/actions/saving';
import { type Anniversary, MAX_NAME } from '@/daily/birthdays/anniversary';
import {
  type AnniversaryDraft,
  draftFromAnniversary,
  emptyAnniversaryDraft,
  isOfThisYear,
  previewAnniversary,
  setDraftName,
  setDraftToday,
  setDraftWithYear,
  validateAnniversaryDraft,
} from '@/daily/birthdays/anniversaryDraft';
import { dateProblem, gregorianDateOf } from '@/daily/birthdays/birth/birth';
import { countUp } from '@/daily/birthdays/countUp';
import type { AnniversaryWithNext } from '@/daily/birthdays/nextAnniversary';
import { ReminderHint } from '@/daily/reminders/screens/ReminderHint';
import { ask } from '@/platform/dialog';
import { Button } from '@/ui/controls/Button';
import { CityRow } from '@/ui/forms/cities/CityRow';
import { useCityName } from '@/ui/forms/cities/useCityName';
import { FieldCard, FieldLabel, MomentRow, SegmentRow } from '@/ui/forms/FieldRow';
import { TextField } from '@/ui/forms/TextField';
import { FormPage } from '@/ui/page/FormPage';
import { useLang, useTexts } from '@/ui/text/contexts';
import { LiveView } from '@/ui/text/Live';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { ANNIVERSARY_TEXTS, dateNote } from '../anniversaryTexts';
import { BirthGenderField } from '../birth/BirthGenderField';
import { BIRTH_PLACE_TEXTS } from '../birth/BirthPlaceField';
import { NextDate } from '../NextDate';
import { AnniversaryDateFields } from './AnniversaryDateFields';
import { TEXTS } from './anniversaryFormTexts';

/**
 * What the page holds while the form is open. An edit spreads the old value first, so that the id,
 * the opened draft and the flags are carried along.
 */
interface AnniversaryFormAt {
  id: string;
  draft: AnniversaryDraft;
  /** The draft that the form began with; an earlier version of the app hasn't kept it. */
  opened?: AnniversaryDraft;
  /** What is saved becomes the user's own birthday. */
  isSelf?: true;
  /** The date has been picked; until then it is today's. */
  isDated?: true;
}

interface AnniversaryFormProps {
  anniversaries: readonly Anniversary[];
  /**
   * The switch of all reminders, apart from the draft's own remind.
   */
  remindersOn: boolean;
  today: DateText;
  /** The user's own city, which stands in for a birthplace. */
  homeName: string;
  /**
   * Holds the draft, takes the edits and is closed after a save.
   */
  page: Page<AnniversaryFormAt>;
}

export function AnniversaryForm({
  anniversaries,
  remindersOn,
  today,
  homeName,
  page,
}: AnniversaryFormProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const { id, isSelf } = page.at;
  const written = completed(page.at.draft);
  // Undefined as long as the record hasn't been saved; then there is nothing to delete, and the
  // date may still follow today.
  const stored = anniversaries.find((record) => record.id === id);
  // The date of a saved record counts as picked, so it is never replaced by today's.
  const isDated = stored !== undefined || page.at.isDated === true;
  // Until a date is picked it is today's, also when the form stays open for days.
  const draft = isDated ? written : setDraftToday(written, today);
  // The state to compare with and to hand to saveAnniversary. Without a kept one, the stored
  // record serves, and for a new record the draft as it is now.
  const opened = completed(page.at.opened ?? (stored ? draftFromAnniversary(stored) : draft));
  const [problem, setProblem] = useState<keyof typeof t.problems | null>(null);
  // Read once, at the first render. Worked out each time, it would turn false with the first
  // letter of the name. A form that opens with a name already in it doesn't take the focus.
  const [isNew] = useState(!draft.name);
  // Every field goes through here. Only the date fields pass true for dated; the others keep the
  // flag as it was, so typing a name doesn't make today's date count as picked. The problem is
  // cleared, because it was found in the draft before this change.
  const onChange = (changed: AnniversaryDraft, dated = page.at.isDated) => {
    setProblem(null);
    page.edit({ ...page.at, draft: changed, isDated: dated });
  };
  /**
   * A date of today or of this year was probably not picked. That is an error for the user's own birth; for
   * others, the form asks.
   */
  const problemOfDate = async () => {
    // A record that had a date of this year when the form opened isn't questioned again at each
    // save.
    if (stored && isOfThisYear(opened, today)) return null;
    const isThisYear = isOfThisYear(draft, today);
    // Only a date that was picked and lies outside this year passes without a word. One that was
    // not picked goes on, whatever its year.
    if (isDated && !isThisYear) return null;
    // This comes before the question, so the user's own birth can't be confirmed with such a date.
    if (isSelf) return 'ownDate';
    // A date of this year is named in the question by its Gregorian form, or as it stands in the
    // draft when dateProblem reports something. Otherwise the date was never picked, and the
    // question is the one about today.
    const question = isThisYear
      ? t.yearQuestion[draft.kind](dateProblem(draft) ? draft.date : gregorianDateOf(draft))
      : t.todayQuestion;
    // A yes lets the save go on. A no becomes a problem, which keeps the form open and tells what
    // to change.
    if (await ask({ ...question, harmless: true })) return null;
    return isThisYear ? 'noYear' : 'noDate';
  };
  // The order matters: check, ask, store, then note whose birth it is, then close.
  const save = async () => {
    setProblem(null);
    // The question comes only when the draft has no other problem, so nobody confirms a date and
    // then learns that something else is wrong.
    const found = validateAnniversaryDraft(draft) ?? (await problemOfDate());
    setProblem(found);
    // When the save doesn't succeed, the form stays open with its draft. The next try uses the
    // same id.
    if (found || !(await saveAnniversary(id, { opened, draft }))) return;
    // Comes after the save, so that the settings don't point to a record that was not stored.
    if (isSelf) changeSettings({ selfId: id });
    page.close();
  };
  // Gets the stored record, so the question names it as it was saved and not as it is being typed.
  const remove = async ({ name }: Anniversary) => {
    if (await ask(t.removeQuestion(name))) await deleteAnniversary(id);
  };
  // Can be missing, which hides its row in the card.
  const preview = previewAnniversary(draft, today);
  // Switching the kind or the calendar replaces just that field. The figures of the date are not
  // converted but read in the other calendar, and birth details stay in the draft while their
  // fields are hidden. Milestones need a year; with one, they are offered while there is no
  // preview, or when countUp has a result for it.
  return (
    <FormPage problem={problem && t.problems[problem]} onSave={save} testID="anniversary-save">
      <TextField
        label={t.name}
        value={draft.name}
        onChange={(name) => onChange(setDraftName(draft, name))}
        placeholder={t.namePlaceholder}
        maxLength={MAX_NAME}
        autoFocus={isNew}
        testID="anniversary-name"
      />
      {!isSelf && (
        <FieldCard>
          <SegmentRow
            label={t.kind}
            value={draft.kind}
            options={[
              ['birthday', t.birthday],
              ['anniversary', t.anniversary],
            ]}
            onChange={(kind) => onChange({ ...draft, kind })}
            testID="anniversary-kind"
          />
        </FieldCard>
      )}
      <FieldCard>
        <AnniversaryDateFields
          draft={draft}
          today={today}
          onChange={(changed) => onChange(changed, true)}
          inRows
        />
        <SegmentRow
          label={t.calendar}
          value={draft.calendar}
          options={[
            ['solar', ANNIVERSARY_TEXTS[lang].solar],
            ['lunar', ANNIVERSARY_TEXTS[lang].lunar],
          ]}
          onChange={(calendar) => onChange({ ...draft, calendar })}
          testID="anniversary-calendar"
        />
        <SegmentRow
          label={t.withYear}
          value={draft.withYear}
          options={[
            [true, t.withYearOn],
            [false, t.withYearOff],
          ]}
          onChange={(withYear) => onChange(setDraftWithYear(draft, withYear, today))}
          testID="anniversary-with-year"
        />
        {preview && <PreviewRow preview={preview} />}
      </FieldCard>
      {!draft.withYear && <Text style={shared.fieldHint}>{t.withYearHint}</Text>}
      {draft.calendar === 'lunar' && draft.leapMonth && (
        <Text style={shared.fieldHint}>{t.leapHint}</Text>
      )}
      {draft.kind === 'birthday' && (
        <BirthFields draft={draft} homeName={homeName} onChange={onChange} />
      )}
      <Reminder
        draft={draft}
        onChange={onChange}
        remindersOn={remindersOn}
        isCounted={draft.withYear && (!preview || countUp(preview, today) !== null)}
      />
      {stored && (
        <Button
          title={t.remove}
          kind="delete"
          onPress={() => remove(stored)}
          testID="anniversary-delete"
        />
      )}
    </FormPage>
  );
}

/** A draft that an earlier version of the app has kept may lack a field. */
function completed(draft: AnniversaryDraft): AnniversaryDraft {
  // The draft comes second, so its own fields win and the blanks fill only the gaps. A field that
  // is present but undefined would still replace its blank.
  return { ...emptyAnniversaryDraft(), ...draft };
}

/**
 * Shared by the parts of the form. onChange replaces the whole draft, so a part has to spread the
 * one it was given and change its own fields in it.
 */
interface PartProps {
  draft: AnniversaryDraft;
  onChange: (draft: AnniversaryDraft) => void;
}

/** What a birthday tells beyond its date: the hour, the place and the person. */
function BirthFields({
  draft,
  homeName,
  onChange,
}: PartProps & Pick<AnniversaryFormProps, 'homeName'>) {
  const t = useTexts(TEXTS);
  // Makes the placeholder of the place from the home city. That city is only shown, not written
  // into the draft.
  const { instead } = useTexts(BIRTH_PLACE_TEXTS);
  const cityName = useCityName();
  const { styles: shared } = useTheme();
  // With the hour unknown, birthTime is hidden but kept, so switching back brings the earlier time
  // again. Picking a city sets its name, longitude and UTC offset in one change; set apart, they
  // could belong to different cities.
  return (
    <>
      <FieldCard>
        <SegmentRow
          label={t.hour}
          value={draft.hourKnown}
          options={[
            [true, t.hourKnown],
            [false, t.hourUnknown],
          ]}
          onChange={(hourKnown) => onChange({ ...draft, hourKnown })}
          testID="anniversary-hour"
        />
        {draft.hourKnown && (
          <MomentRow
            label={t.birthTime}
            mode="time"
            value={draft.birthTime}
            moment={dateOfTime(draft.birthTime)}
            onPick={(picked) => onChange({ ...draft, birthTime: timeText(picked) })}
            doneTestID="picker-done"
            testID="anniversary-time"
          />
        )}
        <CityRow
          label={t.place}
          value={draft.placeName}
          placeholder={instead(cityName(homeName))}
          onPick={({ name, lon, utc }) =>
            onChange({ ...draft, placeName: name, longitude: lon, utcOffset: utc })
          }
          testID="anniversary-place"
        />
        <BirthGenderField
          gender={draft.gender}
          onChange={(gender) => onChange({ ...draft, gender })}
          inRow
          testID="anniversary-gender"
        />
      </FieldCard>
      <Text style={shared.fieldHint}>{t.birthHint}</Text>
      <Text style={shared.fieldHint}>{t.placeHint}</Text>
    </>
  );
}

interface ReminderProps extends PartProps {
  /**
   * Only passed on to ReminderHint; the choices below depend on the draft's own remind.
   */
  remindersOn: boolean;
  /** Whether its days are still counted, so that reminders of the 100th and the like can be offered. */
  isCounted: boolean;
}

/**
 * The days ahead and the milestones show only while remind is on. Turning it off leaves both
 * values in the draft, so they are back when it is turned on again.
 */
function Reminder({ draft, onChange, remindersOn, isCounted }: ReminderProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  return (
    <FieldCard>
      <SegmentRow
        label={t.remind}
        value={draft.remind}
        options={[
          [false, t.remindOff],
          [true, t.remindOn],
        ]}
        onChange={(remind) => onChange({ ...draft, remind })}
        testID="anniversary-remind"
      />
      {draft.remind && (
        <>
          <ReminderHint remindersOn={remindersOn} style={shared.rowHint} />
          <SegmentRow
            label={t.ahead}
            value={draft.remindDaysBefore}
            options={[
              [0, t.aheadDays[0]],
              [1, t.aheadDays[1]],
              [3, t.aheadDays[3]],
              [7, t.aheadDays[7]],
            ]}
            onChange={(remindDaysBefore) => onChange({ ...draft, remindDaysBefore })}
            testID="anniversary-ahead"
          />
          {isCounted && (
            <SegmentRow
              label={t.milestones}
              value={draft.milestones}
              options={[
                [false, t.remindOff],
                [true, t.remindOn],
              ]}
              onChange={(milestones) => onChange({ ...draft, milestones })}
              testID="anniversary-milestones"
            />
          )}
        </>
      )}
    </FieldCard>
  );
}

/** When the day comes next, so that the user can check the date. */
function PreviewRow({ preview }: { preview: AnniversaryWithNext }) {
  const lang = useLang();
  const t = useTexts(ANNIVERSARY_TEXTS);
  const styles = useStyles(previewStyles);
  // May be empty, and then its line is left out. The row is a polite live region, so a screen
  // reader can tell the new date after a change without interrupting.
  const note = dateNote(preview, lang);
  return (
    <LiveView style={styles.row} aria-live="polite" testID="anniversary-preview">
      <FieldLabel text={TEXTS[lang].preview} />
      <View style={styles.next}>
        <NextDate item={preview} style={styles.date} />
        <Text style={styles.note}>{t.daysLeft(preview.next.daysLeft)}</Text>
        {note && <Text style={styles.note}>{note}</Text>}
      </View>
    </LiveView>
  );
}

/**
 * Aligned by the baseline, so that the label stands on the line of the larger date and not in the
 * middle of the lines below it.
 */
const previewStyles = sheetOf((c) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'baseline',
    gap: 12,
    paddingVertical: 10,
    paddingHorizontal: 16,
    backgroundColor: c.cardAlt,
  },
  next: { flex: 1 },
  date: { fontSize: 16, fontWeight: '800', color: c.brand },
  note: { marginTop: 2, fontSize: 13, lineHeight: 19, color: c.inkSoft },
}));
