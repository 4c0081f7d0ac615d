/*
 * Draws a bottom sheet of wheels on which a date, a time, a month or a yearly day is set. One
 * `Moment` in `Picker` holds all five parts, whichever wheels the mode shows. A wheel reports only
 * its own part; `change` merges it, clamps the result and stores it, and the preview, the wheels
 * and the confirmed `Date` are all read from there. A touch on the header first brings the wheels
 * to rest, so that the button under it acts on the rows they show. No value reaches the caller
 * before the done button is pressed.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { daysInMonth, pad2 } from '@/base/dates';
import type { Lang } from '@/base/language/lang';
import { SHORT_MONTHS } from '@/base/language/months';
import { shortWeekday } from '@/base/language/weekday';
import { Pressable } from '@/ui/controls/Pressable';
import { useA11y, useLang } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { Capped, useStyles } from '@/ui/theme/theme';
import { BottomSheet } from '@/ui/windows/BottomSheet';
import { ROW_HEIGHT, WHEEL_HEIGHT, WheelColumn } from './WheelColumn';

/** 'month-day' picks a day that returns every year; the value's year says how long February is. */
export type PickerMode = 'date' | 'time' | 'year-month' | 'month-day';

export interface DateTimePickerProps {
  mode: PickerMode;
  /** Where the wheels stand when the picker opens. */
  value: Date;
  /**
   * Both bounds are inclusive and hold in every mode: a time picked for a value outside them also
   * comes back with the nearest allowed year.
   */
  minYear?: number;
  maxYear?: number;
  doneLabel?: string;
  doneTestID?: string;
  /**
   * Gets a date with its seconds at zero. Parts without a wheel come from `value`, so 'year-month'
   * keeps its day where the chosen month has it.
   */
  onConfirm: (value: Date) => void;
  onCancel: () => void;
}

/** A local date and time, to the minute. */
interface Moment {
  year: number;
  /**
   * Counts from 1, unlike the month of a `Date`.
   */
  month: number;
  day: number;
  hour: number;
  minute: number;
}

/** The wheels with which every date, time and month is picked. */
export function DateTimePicker(props: DateTimePickerProps) {
  // `Picker` is a component of its own so that its hooks run below `Capped`, not beside it.
  return (
    <Capped max={1.2}>
      <Picker {...props} />
    </Capped>
  );
}

function Picker({
  mode,
  value,
  minYear = 1900,
  maxYear = 2100,
  doneLabel,
  doneTestID = 'picker-done',
  onConfirm,
  onCancel,
}: DateTimePickerProps) {
  const styles = useStyles(pickerStyles);
  const a11y = useA11y();
  const lang = useLang();
  const within = (moment: Moment) => clampMoment(moment, minYear, maxYear);
  // Read once, when the picker mounts: a `value` that changes later doesn't move the wheels.
  // Clamping already here keeps the first row of each wheel within its labels.
  const [moment, setMoment] = useState(() => within(momentOf(value)));

  // Holds the `rest` function of each mounted wheel. A wheel hands over a new one whenever it
  // renders, so the returned cleanup has to remove the old one, which would still compare with an
  // earlier choice.
  const wheels = useRef(new Set<() => void>());
  const join = (rest: () => void) => {
    wheels.current.add(rest);
    return () => {
      wheels.current.delete(rest);
    };
  };
  // Runs before a button is pressed: it has to use what the wheels show, even if one of them still
  // turns.
  const restWheels = () => {
    for (const rest of wheels.current) rest();
    // Declines the touch, which then goes on to the button below it.
    return false;
  };

  // Starts from the latest state, not from the drawn `moment`: when hour and minute come to rest
  // in one pass, the second would otherwise undo the first. Turning 31 March 2023 to February
  // gives the 28th, and turning back to March leaves it there.
  const change = (fields: Partial<Moment>) => setMoment((now) => within({ ...now, ...fields }));
  const toNow = () => {
    const { year, month, day, hour, minute } = momentOf(new Date());
    // Only the parts that the mode is about are replaced: a time keeps its date, a date keeps its
    // time, and a yearly day keeps the year that decides about 29 February.
    if (mode === 'time') change({ hour, minute });
    else change(mode === 'month-day' ? { month, day } : { year, month, day });
  };

  return (
    <BottomSheet
      title={mode === 'time' ? a11y('选择时间', 'Pick a time') : a11y('选择日期', 'Pick a date')}
      onClose={onCancel}
    >
      <View style={styles.header} onStartShouldSetResponderCapture={restWheels}>
        <Pressable onPress={onCancel} hitSlop={13} testID="picker-cancel">
          <Text style={styles.cancel}>{a11y('取消', 'Cancel')}</Text>
        </Pressable>
        <View style={styles.middle}>
          <Text style={styles.preview} numberOfLines={2} aria-live="polite">
            {previewOf(moment, mode, lang)}
          </Text>
          <Pressable style={styles.chip} onPress={toNow} hitSlop={9} testID="picker-now">
            <Text style={styles.chipText}>
              {mode === 'time' ? a11y('此刻', 'Now') : a11y('今天', 'Today')}
            </Text>
          </Pressable>
        </View>
        <Pressable onPress={() => onConfirm(dateOfMoment(moment))} hitSlop={13} testID={doneTestID}>
          <Text style={styles.done}>{doneLabel ?? a11y('完成', 'Done')}</Text>
        </Pressable>
      </View>
      <View style={styles.wheels}>
        <View style={styles.band} />
        {mode === 'time' ? (
          <TimeWheels join={join} moment={moment} onChange={change} />
        ) : (
          <DateWheels
            join={join}
            moment={moment}
            onChange={change}
            minYear={minYear}
            maxYear={maxYear}
            mode={mode}
          />
        )}
      </View>
    </BottomSheet>
  );
}

interface WheelsProps {
  /** Registers a function that brings a wheel to rest, and returns one that removes it again. */
  join: (rest: () => void) => () => void;
  moment: Moment;
  /**
   * Takes just the part that was turned; the others stay as they are.
   */
  onChange: (fields: Partial<Moment>) => void;
}

/**
 * Both lists begin at 0, so a row's index is the hour or minute itself.
 */
function TimeWheels({ join, moment, onChange }: WheelsProps) {
  const styles = useStyles(pickerStyles);
  const a11y = useA11y();
  return (
    <>
      <WheelColumn
        ref={join}
        name={a11y('时', 'Hour')}
        labels={numbers(0, 23).map((hour) => a11y(`${pad2(hour)}时`, pad2(hour)))}
        selected={moment.hour}
        onSelect={(hour) => onChange({ hour })}
      />
      <Text style={styles.colon}>:</Text>
      <WheelColumn
        ref={join}
        name={a11y('分', 'Minute')}
        labels={numbers(0, 59).map((minute) => a11y(`${pad2(minute)}分`, pad2(minute)))}
        selected={moment.minute}
        onSelect={(minute) => onChange({ minute })}
        long
      />
    </>
  );
}

interface DateWheelsProps extends WheelsProps {
  minYear: number;
  maxYear: number;
  mode: PickerMode;
}

/**
 * Rows count from 0, but years from `minYear` and months and days from 1. `selected` and
 * `onSelect` have to shift by the same amount: with 1900 as the first year, 2024 stands in row
 * 124, and row 124 gives 2024 again.
 */
function DateWheels({ join, moment, onChange, minYear, maxYear, mode }: DateWheelsProps) {
  const a11y = useA11y();
  // The year and month set the number of day rows, even where no year wheel is drawn. The day was
  // clamped in the same update, so it never points past the last row.
  const { year, month, day } = moment;
  return (
    <>
      {mode !== 'month-day' && (
        <WheelColumn
          ref={join}
          name={a11y('年', 'Year')}
          labels={numbers(minYear, maxYear).map((each) => a11y(`${each}年`, `${each}`))}
          selected={year - minYear}
          onSelect={(index) => onChange({ year: minYear + index })}
          flex={1.25}
          long
        />
      )}
      <WheelColumn
        ref={join}
        name={a11y('月', 'Month')}
        labels={SHORT_MONTHS.map((name, index) => a11y(`${index + 1}月`, name))}
        selected={month - 1}
        onSelect={(index) => onChange({ month: index + 1 })}
      />
      {mode !== 'year-month' && (
        <WheelColumn
          ref={join}
          name={a11y('日', 'Day')}
          labels={numbers(1, daysInMonth(year, month)).map((each) => a11y(`${each}日`, pad2(each)))}
          selected={day - 1}
          onSelect={(index) => onChange({ day: index + 1 })}
        />
      )}
    </>
  );
}

/** The parts of a local date and time; an invalid one gives the present moment. */
function momentOf(value: Date): Moment {
  // The parts of an invalid date are NaN, which `clampMoment` would pass on, because `Math.min`
  // and `Math.max` return NaN for it.
  const date = Number.isNaN(value.getTime()) ? new Date() : value;
  return {
    year: date.getFullYear(),
    month: date.getMonth() + 1,
    day: date.getDate(),
    hour: date.getHours(),
    minute: date.getMinutes(),
  };
}

/**
 * The reverse of `momentOf`. Years have to be 100 or later, since this constructor reads 0 to 99
 * as 1900 to 1999.
 */
function dateOfMoment({ year, month, day, hour, minute }: Moment): Date {
  return new Date(year, month - 1, day, hour, minute);
}

/** Moves the year into its range, and the day into its month: 29 February becomes the 28th. */
function clampMoment(moment: Moment, minYear: number, maxYear: number): Moment {
  // The year goes first, because the length of February hangs on it: 29 February 2104 with 2100 as
  // the last year becomes 28 February 2100, which is no leap year.
  const year = Math.min(Math.max(moment.year, minYear), maxYear);
  return { ...moment, year, day: Math.min(moment.day, daysInMonth(year, moment.month)) };
}

function previewOf(moment: Moment, mode: PickerMode, lang: Lang): string {
  const { year, month, day, hour, minute } = moment;
  if (mode === 'time') return `${pad2(hour)}:${pad2(minute)}`;
  if (mode === 'month-day') {
    return lang === 'zh' ? `${month}月${day}日` : `${SHORT_MONTHS[month - 1]} ${day}`;
  }
  // Also the beginning of the full date below: 5 March 2024 reads `2024-03` here and `2024-03-05`
  // with its weekday there.
  const yearMonth = lang === 'zh' ? `${year}年${month}月` : `${year}-${pad2(month)}`;
  if (mode === 'year-month') return yearMonth;
  const weekday = shortWeekday(lang, dateOfMoment(moment).getDay());
  return lang === 'zh' ? `${yearMonth}${day}日 ${weekday}` : `${yearMonth}-${pad2(day)} ${weekday}`;
}

/**
 * Includes both ends: 1 to 3 has a length of 3 - 1 + 1 and gives 1, 2, 3.
 */
function numbers(from: number, to: number): number[] {
  return Array.from({ length: to - from + 1 }, (_, index) => from + index);
}

/**
 * The band marks the middle row: with wheels 220 high and rows of 44, it starts at (220 - 44) / 2
 * = 88, below two rows. It is drawn before the wheels so that it lies behind their text.
 */
const pickerStyles = sheetOf((c) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    minHeight: 56,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: c.lineSoft,
  },
  cancel: { fontSize: 15, fontWeight: '600', color: c.muted },
  middle: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  preview: { flexShrink: 1, fontSize: 15, fontWeight: '700', color: c.ink },
  chip: {
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: 999,
    borderWidth: 1,
    borderColor: c.lineStrong,
    backgroundColor: c.track,
  },
  chipText: { fontSize: 12, fontWeight: '700', color: c.brand },
  done: { fontSize: 15, fontWeight: '800', color: c.brand },
  wheels: {
    flexDirection: 'row',
    alignItems: 'center',
    height: WHEEL_HEIGHT,
    marginVertical: 8,
    paddingHorizontal: 12,
  },
  band: {
    position: 'absolute',
    top: (WHEEL_HEIGHT - ROW_HEIGHT) / 2,
    right: 12,
    left: 12,
    height: ROW_HEIGHT,
    borderRadius: 12,
    backgroundColor: c.track,
  },
  colon: { fontSize: 20, fontWeight: '800', color: c.brand },
}));
