import type { DateText } from '@/base/dates';
import type { AnniversaryMarks } from '@/daily/birthdays/anniversaryMarks';
import type { DayOff } from '@/daily/calendar/festivals/holidays';
import type { MonthCell, WeekDay, Weeks } from '@/daily/calendar/grids';

/** What a caption tells of, which decides its colour. */
type CaptionKind = 'anniversary' | 'monthStart' | 'festival' | 'term' | 'day' | 'pillar';

interface Caption {
  text: string;
  kind: CaptionKind;
}

/** All that the cell of a day shows: a cell only draws, and only when one of these has changed. */
export interface DayCellFacts {
  date: DateText;
  day: number;
  dayOff: DayOff['type'] | null;
  /** What the calendar calls the day: a festival, a solar term, a lunar month or a lunar day. */
  name: string;
  anniversary: string | null;
  /** The lines under the number. */
  captions: readonly Caption[];
  isFast: boolean;
  hasEvents: boolean;
  isToday: boolean;
}

/** What the user's own records and customs add to the days of a view. */
interface OwnMarks {
  today: DateText;
  eventDates: ReadonlySet<DateText>;
  anniversaries?: AnniversaryMarks;
  isFast?: (date: DateText) => boolean;
}

/** A month's cell has one caption, in which a birthday takes the place of all but a festival. */
export function monthCells(weeks: Weeks<MonthCell>, marks: OwnMarks): Weeks<DayCellFacts> {
  return weeks.map((week) =>
    week.map((cell) => {
      if (!cell) return null;
      const [anniversary] = marks.anniversaries?.[cell.date] ?? [];
      return {
        ...factsOf(cell, marks),
        name: cell.label,
        anniversary: anniversary?.label ?? null,
        captions: [
          anniversary && !cell.isFestival
            ? { text: anniversary.short, kind: 'anniversary' }
            : { text: cell.label, kind: kindOf(cell) },
        ],
      };
    }),
  );
}

/** A week's cell has two: the lunar day, then what is special about it, or else its pillar. */
export function weekCells(days: readonly WeekDay[], marks: OwnMarks): DayCellFacts[] {
  return days.map((day) => {
    const { festival, jieQi, lunarDayText, isMonthStart, ganZhiDay } = day;
    const special = festival ?? jieQi;
    return {
      ...factsOf(day, marks),
      name: special ?? lunarDayText,
      anniversary: null,
      captions: [
        { text: lunarDayText, kind: isMonthStart ? 'monthStart' : 'day' },
        special
          ? { text: special, kind: festival ? 'festival' : 'term' }
          : { text: ganZhiDay, kind: 'pillar' },
      ],
    };
  });
}

function factsOf(
  { date, day, dayOff }: Pick<MonthCell, 'date' | 'day' | 'dayOff'>,
  { today, eventDates, isFast }: OwnMarks,
) {
  return {
    date,
    day,
    dayOff: dayOff?.type ?? null,
    isFast: isFast?.(date) ?? false,
    hasEvents: eventDates.has(date),
    isToday: date === today,
  };
}

/** The first day of a lunar month keeps its colour also as a festival. */
function kindOf({ isMonthStart, isFestival, isJieQi }: MonthCell): CaptionKind {
  if (isMonthStart) return 'monthStart';
  if (isFestival) return 'festival';
  return isJieQi ? 'term' : 'day';
}
