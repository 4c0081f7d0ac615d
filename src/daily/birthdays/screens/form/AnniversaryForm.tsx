import { useState } from 'react';
import { View } from 'react-native';
import { type DateText, dateOfTime, timeText } from '@/base/dates';
import { changeSettings } from '@/core/changeSettings';
import type { Page } from '@/core/screen';
import { deleteAnniversary, saveAnniversary } from '@/daily/birthdays/actions/saving';
import type { Anniversary } from '@/daily/birthdays/anniversary';
import {
  type AnniversaryDraft,
  draftFromAnniversary,
  emptyAnniversaryDraft,
  previewAnniversary,
  setDraftName,
  setDraftWithYear,
  validateAnniversaryDraft,
} from '@/daily/birthdays/anniversaryDraft';
import { countUp } from '@/daily/birthdays/countUp';
import type { AnniversaryWithNext } from '@/daily/birthdays/nextAnniversary';
import { ReminderHint } from '@/daily/reminders/screens/ReminderHint';
import { ask } from '@/platform/dialog';
import { Button } from '@/ui/controls/Button';
import { CityField } from '@/ui/forms/cities/CityField';
import { DateTimeField } from '@/ui/forms/dates/DateTimeField';
import { Segment } from '@/ui/forms/Segment';
import { TextField } from '@/ui/forms/TextField';
import { FormPage } from '@/ui/page/FormPage';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { ANNIVERSARY_TEXTS, dateNote } from '../anniversaryTexts';
import { BirthGenderField } from '../birth/BirthGenderField';
import { NextDate } from '../NextDate';
import { AnniversaryDateFields } from './AnniversaryDateFields';
import { TEXTS } from './anniversaryFormTexts';

interface AnniversaryFormAt {
  id: string;
  draft: AnniversaryDraft;
  /** The draft that the form began with; an earlier version of the app hasn't kept it. */
  opened?: AnniversaryDraft;
  /** What is saved becomes the user's own birthday. */
  isSelf?: true;
}

interface AnniversaryFormProps {
  anniversaries: readonly Anniversary[];
  remindersOn: boolean;
  today: DateText;
  page: Page<AnniversaryFormAt>;
}

export function AnniversaryForm({ anniversaries, remindersOn, today, page }: AnniversaryFormProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { styles } = useTheme();
  const { id, isSelf } = page.at;
  const draft = completed(page.at.draft);
  const stored = anniversaries.find((record) => record.id === id);
  const opened = completed(page.at.opened ?? (stored ? draftFromAnniversary(stored) : draft));
  const [problem, setProblem] = useState<keyof typeof t.problems | null>(null);
  const [isNew] = useState(!draft.name);
  const onChange = (changed: AnniversaryDraft) => {
    setProblem(null);
    page.edit({ ...page.at, draft: changed });
  };
  const save = async () => {
    // The form begins with today, when none of its users was born.
    const isUntouched = isSelf && draft.date === opened.date;
    const found = validateAnniversaryDraft(draft) ?? (isUntouched ? 'ownDate' : null);
    setProblem(found);
    if (found || !(await saveAnniversary(id, { opened, draft }))) return;
    if (isSelf) changeSettings({ selfId: id });
    page.close();
  };
  const remove = async ({ name }: Anniversary) => {
    if (await ask(t.removeQuestion(name))) await deleteAnniversary(id);
  };
  const preview = previewAnniversary(draft, today);
  return (
    <FormPage problem={problem && t.problems[problem]} onSave={save} testID="anniversary-save">
      <TextField
        label={t.name}
        value={draft.name}
        onChange={(name) => onChange(setDraftName(draft, name))}
        placeholder={t.namePlaceholder}
        autoFocus={isNew}
        testID="anniversary-name"
      />
      {!isSelf && (
        <Segment
          label={t.kind}
          value={draft.kind}
          options={[
            ['birthday', t.birthday],
            ['anniversary', t.anniversary],
          ]}
          onChange={(kind) => onChange({ ...draft, kind })}
          testID="anniversary-kind"
        />
      )}
      <Segment
        label={t.calendar}
        value={draft.calendar}
        options={[
          ['solar', ANNIVERSARY_TEXTS[lang].solar],
          ['lunar', ANNIVERSARY_TEXTS[lang].lunar],
        ]}
        onChange={(calendar) => onChange({ ...draft, calendar })}
        testID="anniversary-calendar"
      />
      <Segment
        label={t.withYear}
        value={draft.withYear}
        options={[
          [true, t.withYearOn],
          [false, t.withYearOff],
        ]}
        onChange={(withYear) => onChange(setDraftWithYear(draft, withYear, today))}
        testID="anniversary-with-year"
      />
      <Text style={styles.fieldHint}>{t.withYearHint}</Text>
      <AnniversaryDateFields draft={draft} today={today} onChange={onChange} />
      {draft.calendar === 'solar' && <Text style={styles.fieldHint}>{t.dateHint}</Text>}
      {draft.calendar === 'lunar' && draft.leapMonth && (
        <Text style={styles.fieldHint}>{t.leapHint}</Text>
      )}
      {draft.kind === 'birthday' && <BirthFields draft={draft} onChange={onChange} />}
      <Reminder
        draft={draft}
        onChange={onChange}
        isCounted={draft.withYear && (!preview || countUp(preview, today) !== null)}
      />
      {draft.remind && <ReminderHint remindersOn={remindersOn} />}
      {preview && <PreviewCard preview={preview} />}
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
  return { ...emptyAnniversaryDraft(), ...draft };
}

interface PartProps {
  draft: AnniversaryDraft;
  onChange: (draft: AnniversaryDraft) => void;
}

/** What a birthday tells beyond its date: the hour, the person and the place. */
function BirthFields({ draft, onChange }: PartProps) {
  const t = useTexts(TEXTS);
  const { styles } = useTheme();
  return (
    <>
      <Segment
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
        <DateTimeField
          label={t.birthTime}
          mode="time"
          value={dateOfTime(draft.birthTime)}
          display={draft.birthTime}
          onChange={(picked) => onChange({ ...draft, birthTime: timeText(picked) })}
          testID="anniversary-time"
        />
      )}
      <BirthGenderField
        gender={draft.gender}
        onChange={(gender) => onChange({ ...draft, gender })}
        testID="anniversary-gender"
      />
      <CityField
        label={t.place}
        value={draft.placeName}
        placeholder={t.placeNone}
        onPick={({ name, lon, utc }) =>
          onChange({ ...draft, placeName: name, longitude: lon, utcOffset: utc })
        }
        testID="anniversary-place"
      />
      <Text style={styles.fieldHint}>{t.placeHint}</Text>
      <Text style={styles.fieldHint}>{t.birthHint}</Text>
    </>
  );
}

interface ReminderProps extends PartProps {
  /** The days since then are counted, so that some of them are celebrated. */
  isCounted: boolean;
}

function Reminder({ draft, onChange, isCounted }: ReminderProps) {
  const t = useTexts(TEXTS);
  return (
    <>
      <Segment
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
          <Segment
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
            <Segment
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
    </>
  );
}

function PreviewCard({ preview }: { preview: AnniversaryWithNext }) {
  const lang = useLang();
  const t = useTexts(ANNIVERSARY_TEXTS);
  const styles = useStyles(formStyles);
  const note = dateNote(preview, lang);
  return (
    <View style={styles.preview} aria-live="polite" testID="anniversary-preview">
      <Text style={styles.previewLabel}>{TEXTS[lang].preview}</Text>
      <NextDate item={preview} style={styles.previewDate} />
      <Text style={styles.previewNote}>{t.daysLeft(preview.next.daysLeft)}</Text>
      {note && <Text style={styles.previewNote}>{note}</Text>}
    </View>
  );
}

const formStyles = sheetOf((c) => ({
  preview: {
    marginTop: 6,
    marginBottom: 14,
    padding: 16,
    borderRadius: 14,
    backgroundColor: c.cardAlt,
  },
  previewLabel: { fontSize: 12, fontWeight: '800', color: c.muted },
  previewDate: { marginTop: 2, fontSize: 20, fontWeight: '900', color: c.brand },
  previewNote: { marginTop: 2, fontSize: 13, lineHeight: 19, color: c.inkSoft },
}));
