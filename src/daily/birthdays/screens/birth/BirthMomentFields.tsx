/*
 * Edits the calendar, date and time of a birth without keeping any state of its own. Values come
 * in through birth, and each field reports just what it changed through onChange, so the caller
 * has to merge the changes and pass the result back. A date that the chosen calendar lacks is
 * still shown, with an error below it.
 */
import { type DateText, dateOfTime, timeText } from '@/base/dates';
import { type BirthTime, dateProblem } from '@/daily/birthdays/birth/birth';
import type { LunarDateError } from '@/daily/calendar/lunarMonths';
import { DateTimeField } from '@/ui/forms/dates/DateTimeField';
import { FieldPair } from '@/ui/forms/FieldPair';
import { Segment } from '@/ui/forms/Segment';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { AnniversaryDateFields } from '../form/AnniversaryDateFields';

/**
 * The satisfies clauses make the type check fail when a lunar date error has no sentence in one of
 * the languages.
 */
const TEXTS = {
  zh: {
    calendar: '历法',
    solar: '公历',
    lunar: '农历',
    hour: '时辰',
    hourKnown: '知道',
    hourUnknown: '不详',
    birthTime: '出生时刻',
    noDate: {
      noSuchDay: '这一年没有这个日子，换一天再看。',
      noLeapMonth: '这一年没有这个闰月，换一个月再看。',
    } satisfies Record<LunarDateError, string>,
  },
  en: {
    calendar: 'Calendar',
    solar: 'Gregorian',
    lunar: 'Lunar',
    hour: 'Birth hour',
    hourKnown: 'Known',
    hourUnknown: 'Unknown',
    birthTime: 'Birth time',
    noDate: {
      noSuchDay: 'That year has no such day. Pick another one.',
      noLeapMonth: 'That year has no such leap month. Pick another one.',
    } satisfies Record<LunarDateError, string>,
  },
};

interface BirthMomentFieldsProps {
  today: DateText;
  birth: BirthTime;
  /**
   * Receives only the fields that changed: the calendar alone, the date together with its leap
   * month mark, hourKnown alone, or the time alone. Replacing the whole birth with it would lose
   * the rest.
   */
  onChange: (changes: Partial<BirthTime>) => void;
}

/** When somebody was born, for tools that start from a birth. */
export function BirthMomentFields({ today, birth, onChange }: BirthMomentFieldsProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  // An empty date is not checked and shows no error. Otherwise the problem found is the key of its
  // sentence in noDate.
  const problem = birth.date && dateProblem(birth);
  // The year is always asked for, hence withYear. Switching the hour to unknown hides the time
  // field but reports only hourKnown, so a caller that merges changes still has the earlier time
  // when the hour is known again.
  return (
    <>
      <Segment
        label={t.calendar}
        value={birth.calendar}
        options={[
          ['solar', t.solar],
          ['lunar', t.lunar],
        ]}
        onChange={(calendar) => onChange({ calendar })}
        testID="birth-calendar"
      />
      <AnniversaryDateFields
        draft={{ ...birth, withYear: true }}
        today={today}
        onChange={({ date, leapMonth }) => onChange({ date, leapMonth })}
      />
      {problem && (
        <Text style={shared.error} role="alert">
          {t.noDate[problem]}
        </Text>
      )}
      <FieldPair>
        <Segment
          label={t.hour}
          value={birth.hourKnown}
          options={[
            [true, t.hourKnown],
            [false, t.hourUnknown],
          ]}
          onChange={(hourKnown) => onChange({ hourKnown })}
          testID="birth-hour"
        />
        {birth.hourKnown && (
          <DateTimeField
            label={t.birthTime}
            mode="time"
            value={dateOfTime(birth.time)}
            display={birth.time}
            onChange={(picked) => onChange({ time: timeText(picked) })}
            testID="birth-time"
          />
        )}
      </FieldPair>
    </>
  );
}
