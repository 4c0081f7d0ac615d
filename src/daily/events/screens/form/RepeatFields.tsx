/*
 * Lets the user choose how an event repeats, at what interval and until when, and shows hints on
 * what follows from that. Nothing is kept here: the draft comes from the parent, and each change
 * goes back to it as a new draft. Rules that differ only in `nth` are told apart by string keys,
 * which keyOf makes and the pick handler looks up again. The hints are worked out from the draft,
 * two of them for new events only.
 */
import { View } from 'react-native';
import { dateOf, dateText, parseDate } from '@/base/dates';
import { useApp } from '@/core/state';
import { namesYearlyDay } from '@/daily/birthdays/anniversary';
import { INTERVAL_REPEATS } from '@/daily/events/event';
import {
  type EventDraft,
  nthChoices,
  type RepeatChoice,
  repeatChoices,
  setRepeat,
  setRepeatInterval,
} from '@/daily/events/eventDraft';
import { nextOccurrence } from '@/daily/events/recurrence';
import { describeRepeat } from '@/daily/events/repeatText';
import { ChoiceRow, FieldCard, FieldText, MomentRow } from '@/ui/forms/FieldRow';
import { Step } from '@/ui/forms/Stepper';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { TEXTS } from './eventFormTexts';

interface DraftProps {
  draft: EventDraft;
  onChange: (draft: EventDraft) => void;
}

interface RepeatFieldsProps extends DraftProps {
  isNew: boolean;
}

/** How an event comes back, and until when. */
export function RepeatFields({ draft, isNew, onChange }: RepeatFieldsProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  // A blank repeatUntil means that the series has no end: its row then reads “Forever”, can't be
  // cleared, and opens the picker at the date of the event.
  const { date, repeat, repeatUntil, interval } = draft;
  // If the draft has no `nth` yet, the first that fits its date is used for display; the draft
  // itself isn't changed by this.
  const nth = draft.nth ?? nthChoices(date)[0];
  // Built from the date, so another date can bring other choices. They are described without the
  // interval, which only the value of the row includes.
  const choices = repeatChoices(date).map((choice) => ({
    key: keyOf(choice),
    text:
      choice.repeat === 'workdays'
        ? t.workdays
        : describeRepeat({ date, repeat: choice.repeat, nth: choice.nth ?? undefined }, lang),
  }));
  return (
    <>
      <FieldCard>
        <ChoiceRow
          label={t.repeat}
          value={describeRepeat({ date, repeat, interval, nth }, lang)}
          choices={choices}
          selected={keyOf({ repeat, nth: repeat === 'monthlyNth' ? (nth ?? null) : null })}
          onPick={(key) => {
            // The key is looked up in a list made from the same date, which gives back both the
            // rule and its `nth`. A key that isn't found changes nothing.
            const choice = repeatChoices(date).find((each) => keyOf(each) === key);
            if (choice) onChange(setRepeat(draft, choice.repeat, choice.nth));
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
      <Skipped draft={draft} />
      {isNew && <NextTime draft={draft} />}
      {isNew && repeat === 'none' && namesYearlyDay(draft.title) && (
        <Text style={shared.fieldHint} role="status">
          {t.onlyOnce}
        </Text>
      )}
    </>
  );
}

/** Says so where the chosen day is missing in some months or years. */
function Skipped({ draft: { date, repeat } }: Pick<DraftProps, 'draft'>) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const { day } = parseDate(date);
  // From the 29th on, a day is missing in some months: the 31st in five of them, the 30th in
  // February, the 29th in a February outside leap years.
  const skipsMonths = repeat === 'monthly' && day > 28;
  // The end of the text is enough, whatever the year, as in 2024-02-29. Both flags can't be true
  // at once, since each needs another rule.
  const skipsYears = repeat === 'yearly' && date.endsWith('-02-29');
  if (!skipsMonths && !skipsYears) return null;
  return (
    <Text style={shared.fieldHint} role="status" testID="event-skipped">
      {skipsMonths ? t.skipsMonths(day) : t.skipsYears}
    </Text>
  );
}

/** A new series can begin years ago: that of New Year's Eve needs a year whose last day is a 30th. */
function NextTime({ draft }: Pick<DraftProps, 'draft'>) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const today = useApp(({ now }) => dateText(now));
  // Dates of the form YYYY-MM-DD sort as plain strings: '2025-09-30' comes before '2025-10-06'. A
  // series that starts today or later needs no hint, because its date is already in the form.
  if (draft.repeat === 'none' || draft.date >= today) return null;
  // The title may still be blank while the rule is being chosen, so a dash fills in for it. It is
  // never shown, as only the date of the result is used.
  const next = nextOccurrence({ ...draft, title: draft.title || '-' }, today);
  return next && <Text style={shared.fieldHint}>{t.nextTime(next.date)}</Text>;
}

function IntervalRow({ draft, onChange }: DraftProps) {
  const styles = useStyles(repeatStyles);
  const t = useTexts(TEXTS);
  const { repeat, interval } = draft;
  // Bounds aren't checked in this row: at 1, a step down hands 0 to setRepeatInterval, which makes
  // the draft.
  const step = (by: number) => onChange(setRepeatInterval(draft, interval + by));
  return (
    <View style={styles.interval}>
      <FieldText label={t.every} value={t.everySoMany(repeat, interval)} />
      <Step icon="remove" name={t.moreOften} onPress={() => step(-1)} />
      <Step icon="add" name={t.lessOften} onPress={() => step(1)} />
    </View>
  );
}

/**
 * The rule monthlyNth with the number 2 becomes 'monthlyNth2', and a rule whose `nth` is null is
 * its own key. Only null is left out, so an undefined `nth` has to be turned into null first, or
 * it would become part of the key.
 */
function keyOf({ repeat, nth }: RepeatChoice): string {
  return nth === null ? repeat : `${repeat}${nth}`;
}

const repeatStyles = sheetOf((c) => ({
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
}));
