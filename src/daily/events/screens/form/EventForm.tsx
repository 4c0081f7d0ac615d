import { useState } from 'react';
import { View } from 'react-native';
import {
  type DateText,
  dateOf,
  dateOfTime,
  dateText,
  parseDate,
  timeText,
  weekdayOf,
} from '@/base/dates';
import type { Lang } from '@/base/language/lang';
import { shortWeekday } from '@/base/language/weekday';
import { mayLeave } from '@/core/navigation';
import type { Page } from '@/core/screen';
import { useApp } from '@/core/state';
import { lunarDateIn } from '@/daily/calendar/calendarNames';
import { dayInfo } from '@/daily/calendar/dayInfo';
import { deleteEvent, saveEvent, skipOccurrence } from '@/daily/events/actions/saving';
import {
  type Event,
  type EventError,
  INTERVAL_REPEATS,
  MAX_LOCATION,
  validateEvent,
} from '@/daily/events/event';
import {
  addRemind,
  type EventDraft,
  emptyEventDraft,
  moreRemindChoices,
  nthChoices,
  onTappedDay,
  type RepeatChoice,
  remindChoices,
  removeRemind,
  repeatChoices,
  setAllDay,
  setRemind,
  setRepeat,
  setRepeatInterval,
  setStart,
} from '@/daily/events/eventDraft';
import { nextOccurrence } from '@/daily/events/recurrence';
import { lateLeads } from '@/daily/events/reminderLeads';
import { describeRepeat } from '@/daily/events/repeatText';
import { LateHint } from '@/daily/reminders/screens/LateHint';
import { ReminderHint } from '@/daily/reminders/screens/ReminderHint';
import { ask } from '@/platform/dialog';
import { Button } from '@/ui/controls/Button';
import { Pressable } from '@/ui/controls/Pressable';
import { ChoiceSheet } from '@/ui/forms/ChoiceSheet';
import { ChoiceRow, FieldCard, FieldRow, FieldText, MomentRow } from '@/ui/forms/FieldRow';
import { Segment } from '@/ui/forms/Segment';
import { Step } from '@/ui/forms/Stepper';
import { TextField } from '@/ui/forms/TextField';
import { ScreenScroll } from '@/ui/page/ScreenScroll';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { CategoryChips } from './CategoryChips';
import { remindText, TEXTS } from './eventFormTexts';

interface EventFormAt {
  draft: EventDraft;
  /** The day of the series that was tapped to open the form. */
  occurrenceDate: DateText | null;
}

interface EventFormProps {
  events: readonly Event[];
  remindersOn: boolean;
  page: Page<EventFormAt>;
}

export function EventForm({ events, remindersOn, page }: EventFormProps) {
  const own = useStyles(formStyles);
  const t = useTexts(TEXTS);
  const { styles } = useTheme();
  const { occurrenceDate } = page.at;
  // A draft that an earlier version of the app has kept may lack a field.
  const draft = { ...emptyEventDraft(page.at.draft.date), ...page.at.draft };
  const stored = events.find(({ id }) => id === draft.id);
  const isSeries = stored !== undefined && stored.repeat !== 'none';
  const [problem, setProblem] = useState<EventError['code'] | null>(null);
  const [isNew] = useState(!draft.title);
  const change = (changed: EventDraft) => {
    setProblem(null);
    page.edit({ ...page.at, draft: changed });
  };
  const save = async () => {
    const found = validateEvent(draft);
    setProblem(found);
    if (!found && (await saveEvent(draft))) page.close();
  };
  const remove = async ({ id, title }: Event) => {
    if (isSeries && !(await ask(t.removeSeries(title)))) return;
    if (await deleteEvent(id)) page.close();
  };
  const skipOnce = async (id: string, date: DateText) => {
    if ((await mayLeave()) && (await skipOccurrence(id, date))) page.close();
  };
  const part = { draft, onChange: change };
  return (
    <ScreenScroll>
      <TextField
        label={t.title}
        value={draft.title}
        onChange={(title) => change({ ...draft, title })}
        placeholder={t.titleHint}
        autoFocus={isNew}
        testID="event-title"
      />
      <View style={styles.field}>
        <Text style={styles.label}>{t.category}</Text>
        <CategoryChips
          selected={draft.category}
          onPick={(category) => change({ ...draft, category })}
        />
      </View>
      <When {...part} />
      <Repeating {...part} series={isSeries ? stored : undefined} tapped={occurrenceDate} />
      <Skipped draft={draft} />
      {!stored && <NextTime draft={draft} />}
      <Reminders {...part} />
      <Late draft={draft} />
      {draft.remind !== null && <ReminderHint remindersOn={remindersOn} />}
      <TextField
        label={t.location}
        value={draft.location}
        onChange={(location) => change({ ...draft, location })}
        placeholder={t.locationHint}
        maxLength={MAX_LOCATION}
        testID="event-location"
      />
      <TextField
        label={t.note}
        value={draft.note}
        onChange={(note) => change({ ...draft, note })}
        multiline
        testID="event-note"
      />
      {problem && (
        <Text style={styles.error} role="alert">
          {t.errors[problem]}
        </Text>
      )}
      <View style={own.actions}>
        <Button title={t.save} onPress={save} testID="event-save" />
        {isSeries && occurrenceDate && (
          <Button
            title={t.skip(occurrenceDate)}
            kind="ghost"
            onPress={() => skipOnce(stored.id, occurrenceDate)}
            testID="event-skip"
          />
        )}
        {stored && (
          <Button
            title={t.remove}
            kind="delete"
            onPress={() => remove(stored)}
            testID="event-delete"
          />
        )}
      </View>
    </ScreenScroll>
  );
}

interface PartProps {
  draft: EventDraft;
  onChange: (draft: EventDraft) => void;
}

function When({ draft, onChange }: PartProps) {
  const styles = useStyles(formStyles);
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { date, allDay, start, end } = draft;
  return (
    <FieldCard>
      <MomentRow
        label={t.date}
        value={dayText(draft, lang)}
        mode="date"
        moment={dateOf(date)}
        onPick={(picked) => onChange({ ...draft, date: dateText(picked) })}
        testID="event-date"
      />
      <View style={styles.segment}>
        <Segment
          label={t.time}
          bare
          value={allDay}
          options={[
            [true, t.allDay],
            [false, `${t.start} / ${t.end}`],
          ]}
          onChange={(chosen) => onChange(setAllDay(draft, chosen))}
          testID="event-allday"
        />
      </View>
      {!allDay && (
        <>
          <MomentRow
            label={t.start}
            value={start}
            mode="time"
            moment={dateOfTime(start)}
            onPick={(picked) => onChange(setStart(draft, timeText(picked)))}
            testID="event-start"
          />
          <MomentRow
            label={t.end}
            value={end && end <= start ? t.nextDay(end) : end || t.noEnd}
            mode="time"
            moment={dateOfTime(end || '09:00')}
            onPick={(picked) => onChange({ ...draft, end: timeText(picked) })}
            testID="event-end"
          />
        </>
      )}
    </FieldCard>
  );
}

interface RepeatingProps extends PartProps {
  /** The series that is being changed, and the day of it that was tapped. */
  series: Event | undefined;
  tapped: DateText | null;
}

function Repeating({ draft, series, tapped, onChange }: RepeatingProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { date, repeat, repeatUntil, interval } = draft;
  const nth = draft.nth ?? nthChoices(date)[0];
  const choices = repeatChoices(date).map((choice) => ({
    key: keyOf(choice),
    text:
      choice.repeat === 'workdays'
        ? t.workdays
        : describeRepeat({ date, repeat: choice.repeat, nth: choice.nth ?? undefined }, lang),
  }));
  return (
    <FieldCard>
      <ChoiceRow
        label={t.repeat}
        value={describeRepeat({ date, repeat, interval, nth }, lang)}
        choices={choices}
        selected={keyOf({ repeat, nth: repeat === 'monthlyNth' ? (nth ?? null) : null })}
        onPick={(key) => {
          const choice = repeatChoices(date).find((each) => keyOf(each) === key);
          if (!choice) return;
          const changed = setRepeat(draft, choice.repeat, choice.nth);
          onChange(series && tapped ? onTappedDay(changed, series, tapped) : changed);
        }}
        testID="event-repeat"
      />
      {INTERVAL_REPEATS.includes(repeat) && <IntervalRow draft={draft} onChange={onChange} />}
      {repeat !== 'none' && (
        <MomentRow
          label={t.until}
          value={repeatUntil || t.forever}
          mode="date"
          moment={dateOf(repeatUntil || date)}
          onPick={(picked) => onChange({ ...draft, repeatUntil: dateText(picked) })}
          onClear={repeatUntil ? () => onChange({ ...draft, repeatUntil: '' }) : undefined}
          testID="event-until"
        />
      )}
    </FieldCard>
  );
}

/** Says so where the chosen day is missing in some months or years. */
function Skipped({ draft: { date, repeat } }: Pick<PartProps, 'draft'>) {
  const t = useTexts(TEXTS);
  const { styles } = useTheme();
  const { day } = parseDate(date);
  const skipsMonths = repeat === 'monthly' && day > 28;
  const skipsYears = repeat === 'yearly' && date.endsWith('-02-29');
  if (!skipsMonths && !skipsYears) return null;
  return (
    <Text style={styles.fieldHint} role="status" testID="event-skipped">
      {skipsMonths ? t.skipsMonths(day) : t.skipsYears}
    </Text>
  );
}

/** A new series can begin years ago: that of New Year's Eve needs a year whose last day is a 30th. */
function NextTime({ draft }: Pick<PartProps, 'draft'>) {
  const t = useTexts(TEXTS);
  const { styles } = useTheme();
  const today = useApp(({ now }) => dateText(now));
  if (draft.repeat === 'none' || draft.date >= today) return null;
  const next = nextOccurrence({ ...draft, title: draft.title || '-' }, today);
  return next && <Text style={styles.fieldHint}>{t.nextTime(next.date)}</Text>;
}

function IntervalRow({ draft, onChange }: PartProps) {
  const styles = useStyles(formStyles);
  const t = useTexts(TEXTS);
  const { repeat, interval } = draft;
  const step = (by: number) => onChange(setRepeatInterval(draft, interval + by));
  return (
    <View style={styles.interval}>
      <FieldText label={t.every} value={t.everySoMany(repeat, interval)} />
      <Step icon="remove" name={t.moreOften} onPress={() => step(-1)} />
      <Step icon="add" name={t.lessOften} onPress={() => step(1)} />
    </View>
  );
}

function Reminders({ draft, onChange }: PartProps) {
  const own = useStyles(formStyles);
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { styles } = useTheme();
  const [adding, setAdding] = useState(false);
  const { allDay, remind, remindMore } = draft;
  const choiceOf = (minutes: number) => ({
    key: minutes,
    text: remindText(minutes, allDay, lang),
  });
  const more = moreRemindChoices(draft).map(choiceOf);
  // After switching to all-day or back, one may equal the first reminder; it won't be saved then.
  const others = remindMore.filter((minutes) => minutes !== remind);
  return (
    <>
      <FieldCard>
        <ChoiceRow
          label={t.remind}
          value={remindText(remind, allDay, lang)}
          choices={[{ key: null, text: t.noRemind }, ...remindChoices(draft).map(choiceOf)]}
          selected={remind}
          onPick={(minutes) => onChange(setRemind(draft, minutes))}
          testID="event-remind"
        />
        {others.map((minutes) => (
          <FieldRow
            key={minutes}
            label={t.remindMore}
            value={remindText(minutes, allDay, lang)}
            onClear={() => onChange(removeRemind(draft, minutes))}
            testID={`event-remind-${minutes}`}
          />
        ))}
        {more.length > 0 && (
          <Pressable style={own.add} onPress={() => setAdding(true)} testID="event-remind-add">
            <Text style={styles.quickLink}>{t.addRemind}</Text>
          </Pressable>
        )}
      </FieldCard>
      {adding && (
        <ChoiceSheet
          title={t.remindMore}
          choices={more}
          onPick={(minutes) => onChange(addRemind(draft, minutes))}
          onClose={() => setAdding(false)}
        />
      )}
    </>
  );
}

/** Says which of the reminders have come too late, while the form is open as well. */
function Late({ draft }: Pick<PartProps, 'draft'>) {
  const lang = useLang();
  const now = useApp((state) => state.now);
  const late = lateLeads(draft, now).map((lead) => remindText(lead, draft.allDay, lang));
  return <LateHint reminders={late} repeats={draft.repeat !== 'none'} />;
}

/** "2025-10-06 周一", with the lunar date if the event repeats by it. */
function dayText({ date, repeat }: EventDraft, lang: Lang): string {
  const day = `${date} ${shortWeekday(lang, weekdayOf(date))}`;
  if (!repeat.startsWith('lunar')) return day;
  return `${day} · ${lunarDateIn(lang, dayInfo(date).lunar)}`;
}

function keyOf({ repeat, nth }: RepeatChoice): string {
  return nth === null ? repeat : `${repeat}${nth}`;
}

const formStyles = sheetOf((c) => ({
  segment: { paddingHorizontal: 12, paddingBottom: 12, paddingTop: 2 },
  interval: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingLeft: 16,
    paddingRight: 12,
    borderTopWidth: 1,
    borderTopColor: c.lineSoft,
  },
  add: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: c.lineSoft,
  },
  actions: { gap: 12, marginTop: 10 },
}));
