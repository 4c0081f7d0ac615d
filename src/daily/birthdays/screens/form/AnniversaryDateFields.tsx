/*
 * Shows the date of a draft and lets the user change it, with one date picker for a solar date and
 * separate sheets for year, month and day of a lunar one. The draft belongs to the parent: each
 * pick builds a changed draft with the setters of anniversaryDraft and hands it to onChange. The
 * exception is a lunar draft without a date, whose parts gather in local state first. workingDate
 * supplies the figures that both variants start from, even while the draft has no date.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { DateText } from '@/base/dates';
import type { YearlyDate } from '@/daily/birthdays/anniversary';
import {
  type DatedDraft,
  draftMonthLength,
  draftWheelDate,
  joinDraftDate,
  setDraftDate,
  setDraftLunarMonth,
  workingDate,
} from '@/daily/birthdays/anniversaryDraft';
import { dateProblem, gregorianDateOf } from '@/daily/birthdays/birth/birth';
import {
  LUNAR_DAY_NAMES,
  type LunarMonthRow,
  lunarMonthName,
  lunarMonthsOfYear,
} from '@/daily/calendar/lunarMonths';
import { DateTimeField } from '@/ui/forms/dates/DateTimeField';
import { FieldRow, MomentRow } from '@/ui/forms/FieldRow';
import { OptionSheet } from '@/ui/forms/OptionSheet';
import { PickerField } from '@/ui/forms/PickerField';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { TEXTS } from './anniversaryFormTexts';

/**
 * The year sheet offers this year and the 119 before it: with a today in 2025, that is 2025 down
 * to 1906.
 */
const YEARS_BACK = 120;
const PARTS: readonly (keyof YearlyDate)[] = ['year', 'month', 'day'];

interface DateFieldsProps<Draft extends DatedDraft> {
  draft: Draft;
  today: DateText;
  /**
   * Gets the whole draft with the new date in it, not just the date.
   */
  onChange: (draft: Draft) => void;
  /** Each field is a row of a card. */
  inRows?: boolean;
}

/** The date of a birth or another day, picked on the calendar that it belongs to. */
export function AnniversaryDateFields<Draft extends DatedDraft>(props: DateFieldsProps<Draft>) {
  // These are two components, so a switch of the calendar unmounts one of them, and lunar parts
  // that were begun but not handed on are dropped.
  return props.draft.calendar === 'solar' ? <SolarDate {...props} /> : <LunarDate {...props} />;
}

function SolarDate<Draft extends DatedDraft>({
  draft,
  today,
  onChange,
  inRows,
}: DateFieldsProps<Draft>) {
  const t = useTexts(TEXTS);
  const { year, month, day } = workingDate(draft, today);
  const field = {
    label: t.date,
    mode: draft.withYear ? ('date' as const) : ('month-day' as const),
    testID: 'anniversary-date',
  };
  const moment = draftWheelDate(draft, today);
  // Stays empty while the draft has no date, although the wheel already stands on a moment.
  // Without a year, null is joined in its place, so that the year of the wheel isn't shown.
  const text = draft.date && joinDraftDate(draft.withYear ? year : null, month, day);
  const pick = (picked: Date) => {
    // getMonth counts from 0, so a pick in March gives 2 and is handed on as 3.
    const parts = {
      year: picked.getFullYear(),
      month: picked.getMonth() + 1,
      day: picked.getDate(),
    };
    onChange(setDraftDate(draft, parts, today));
  };
  return inRows ? (
    <MomentRow {...field} value={text} moment={moment} onPick={pick} doneTestID="picker-done" />
  ) : (
    <DateTimeField
      {...field}
      value={moment}
      display={text}
      placeholder={t.pickBirth}
      onChange={pick}
    />
  );
}

function LunarDate<Draft extends DatedDraft>({
  draft: given,
  today,
  onChange,
  inRows,
}: DateFieldsProps<Draft>) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  // The part whose sheet is open. One state for all three means that two sheets can't be open
  // together.
  const [sheet, setSheet] = useState<keyof YearlyDate | null>(null);
  const close = () => setSheet(null);
  // While there is no date, its parts are collected here, and handed on once all of them are picked.
  const [begun, setBegun] = useState({ draft: given, missing: PARTS });
  // A date from the parent wins over the parts collected here, so later changes by the parent show
  // at once.
  const draft = given.date ? given : begun.draft;
  const missing = given.date ? [] : begun.missing;
  const pick = (part: keyof YearlyDate, picked: Draft) => {
    // A part that is picked twice is taken out only once. From year, month and day, picking the
    // month leaves year and day, and the draft is kept here; when the last one is picked, nothing
    // is left and onChange gets the draft. With a given date nothing is missing, so each pick goes
    // straight to the parent.
    const left = missing.filter((each) => each !== part);
    if (left.length === 0) onChange(picked);
    else setBegun({ draft: picked, missing: left });
  };
  const { year, month, day } = workingDate(draft, today);
  const thisYear = Number(today.slice(0, 4));
  // The months depend on the year, since a leap month occurs only in some years; another year can
  // therefore change the list of the sheet.
  const months = lunarMonthsOfYear(year);
  // The month that will be saved, also when the picked year lacks that leap month.
  const monthName = lunarMonthName(month, draft.leapMonth);
  // The names count from 0 and the days from 1. A day without a name is shown as a dash below.
  const dayName = LUNAR_DAY_NAMES[day - 1];
  const parts: [part: keyof YearlyDate, label: string, value: string][] = [
    ['month', t.lunarMonth, t.lunarMonthValue(monthName, month)],
    ['day', t.lunarDay, dayName ? t.lunarDayValue(dayName, day) : '—'],
  ];
  // The year goes in front, and has no field at all when the draft is kept without one.
  if (draft.withYear) parts.unshift(['year', t.year, `${year}`]);
  const fields = parts.map(([part, label, value]) => {
    // A missing part is shown blank, because the value from workingDate was not picked by the
    // user.
    const field = {
      label,
      value: missing.includes(part) ? '' : value,
      onPress: () => setSheet(part),
      testID: `anniversary-${part}`,
    };
    return inRows ? (
      <FieldRow key={part} {...field} />
    ) : (
      <PickerField key={part} {...field} placeholder="—" flex />
    );
  });
  // The line below the fields appears only for a draft with a year. It shows t.pickBirth until
  // there is a date, then the Gregorian date, and is left out while dateProblem reports something
  // about the given date.
  return (
    <>
      {inRows ? fields : <View style={shared.inlineFields}>{fields}</View>}
      {draft.withYear && (!given.date || !dateProblem(given)) && (
        <Text style={[shared.fieldHint, inRows && shared.rowHint]} aria-live="polite">
          {given.date ? t.gregorian(gregorianDateOf(given)) : t.pickBirth}
        </Text>
      )}
      <OptionSheet
        visible={sheet === 'year'}
        title={t.pickYear}
        options={Array.from({ length: YEARS_BACK }, (_, back) => ({
          key: thisYear - back,
          text: `${thisYear - back}`,
        }))}
        selected={missing.includes('year') ? null : year}
        onPick={(picked) => pick('year', setDraftDate(draft, { year: picked }, today))}
        onClose={close}
        columns={4}
      />
      <OptionSheet
        visible={sheet === 'month'}
        title={t.pickLunarMonth}
        options={months.map((row) => ({
          key: monthKey(row),
          text: t.lunarMonthText(row.text, row.month),
        }))}
        selected={missing.includes('month') ? null : monthKey({ month, leap: draft.leapMonth })}
        onPick={(key) => {
          // The sheet hands back only the key, but the draft needs the number and the leap mark
          // together, so the row is looked up again.
          const picked = months.find((row) => monthKey(row) === key);
          if (picked) pick('month', setDraftLunarMonth(draft, picked, today));
        }}
        onClose={close}
      />
      <OptionSheet
        visible={sheet === 'day'}
        title={t.pickLunarDay}
        options={LUNAR_DAY_NAMES.slice(0, draftMonthLength(draft, today)).map((text, index) => ({
          key: index + 1,
          text: t.lunarDayText(text, index + 1),
        }))}
        selected={missing.includes('day') ? null : day}
        onPick={(picked) => pick('day', setDraftDate(draft, { day: picked }, today))}
        onClose={close}
        columns={4}
      />
    </>
  );
}

/**
 * Keeps a leap month apart from the plain month of the same number: month 4 gives "4", leap month
 * 4 gives "4L". If the year lacks the leap month of the draft, its key matches no row and none is
 * marked.
 */
function monthKey({ month, leap }: Pick<LunarMonthRow, 'month' | 'leap'>): string {
  return `${month}${leap ? 'L' : ''}`;
}
