import { View } from 'react-native';
import { type DateText, daysInMonth, monthNumber, monthOfNumber, ymd } from '@/base/dates';
import type { ZhaiKey } from '@/core/fastDays';
import type { Anniversary } from '@/daily/birthdays/anniversary';
import { anniversaryMarks } from '@/daily/birthdays/anniversaryMarks';
import { faithOfDay } from '@/daily/calendar/festivals/faithDays';
import { monthGrid, type WeekStart, type Weeks } from '@/daily/calendar/grids';
import { agendaBetween } from '@/daily/events/agenda';
import type { SystemOccurrence } from '@/daily/events/device/systemOccurrence';
import type { Event } from '@/daily/events/event';
import { outOfSight } from '@/ui/page/outOfSight';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useResponsive } from '@/ui/theme/responsive';
import { sheetOf } from '@/ui/theme/styles';
import { Capped, useStyles } from '@/ui/theme/theme';
import { useDeferred } from '@/ui/timing/useDeferred';
import { CELL_SCALE, DayCell } from './DayCell';
import { type DayCellFacts, monthCells } from './dayCells';
import { TEXTS } from './texts';
import { WeekdayHeader } from './WeekdayHeader';

/** The column of the week numbers. */
const NUMBER_WIDTH = 22;

interface MonthProps {
  year: number;
  month: number;
  selected: DateText;
  today: DateText;
  weekStart: WeekStart;
  showWeekNumbers: boolean;
  /** The fast days that the user keeps, if any. */
  zhaiKind: ZhaiKey | null;
  events: readonly Event[];
  systemOccurrences: readonly SystemOccurrence[];
  anniversaries: readonly Anniversary[];
  onSelect: (date: DateText) => void;
}

/**
 * A month. Its neighbours are drawn out of sight while there is nothing else to do, so that turning
 * to one of them only uncovers it. The next neighbours follow once the new month stands.
 */
export function MonthView({ year, month, ...props }: MonthProps) {
  const { weekStart, showWeekNumbers } = props;
  const { wide } = useResponsive();
  const t = useTexts(TEXTS);
  const styles = useStyles(monthStyles);
  const shown = monthNumber(year, month);
  const settled = useDeferred(shown);
  const ready = settled === null ? [] : [settled - 1, settled, settled + 1];
  return (
    <Capped max={CELL_SCALE}>
      <WeekdayHeader
        weekStart={weekStart}
        gutter={showWeekNumbers ? NUMBER_WIDTH : 0}
        gutterTitle={t.weekNumberHead}
      />
      <View style={[styles.months, wide && styles.monthsWide]}>
        {[...new Set([...ready, shown])].map((number) => (
          <View key={number} style={[styles.month, number !== shown && outOfSight]}>
            <Month {...props} {...monthOfNumber(number)} />
          </View>
        ))}
      </View>
    </Capped>
  );
}

/** Works out what each day shows. A change of the selected day leaves that as it is. */
function Month({
  year,
  month,
  today,
  weekStart,
  showWeekNumbers,
  zhaiKind,
  events,
  systemOccurrences,
  anniversaries,
  ...props
}: MonthProps) {
  const lang = useLang();
  const grid = monthGrid(year, month, weekStart);
  const from = ymd(year, month, 1);
  const to = ymd(year, month, daysInMonth(year, month));
  const agenda = agendaBetween(events, systemOccurrences, from, to);
  const weeks = monthCells(grid.weeks, {
    today,
    eventDates: new Set(agenda.map(({ date }) => date)),
    anniversaries: anniversaryMarks(anniversaries, from, to, lang),
    isFast: (date) => zhaiKind !== null && faithOfDay(date).zhai[zhaiKind],
  });
  const numbers = showWeekNumbers ? grid.weekNumbers.map(({ week }) => week) : null;
  return <Cells {...props} weeks={weeks} numbers={numbers} />;
}

interface CellsProps extends Pick<MonthProps, 'selected' | 'onSelect'> {
  weeks: Weeks<DayCellFacts>;
  /** The number of each week, where they are shown. */
  numbers: readonly number[] | null;
}

function Cells({ weeks, numbers, selected, ...props }: CellsProps) {
  return weeks.map((week, row) => (
    <Week
      {...props}
      // biome-ignore lint/suspicious/noArrayIndexKey: the rows of a month stay in their places
      key={row}
      week={week}
      number={numbers?.[row]}
      selected={week.some((day) => day?.date === selected) ? selected : null}
    />
  ));
}

interface WeekProps extends Pick<CellsProps, 'onSelect'> {
  week: Weeks<DayCellFacts>[number];
  number?: number;
  /** Null while the selected day lies in another week, which then leaves this one as it is. */
  selected: DateText | null;
}

function Week({ week, number, selected, onSelect }: WeekProps) {
  const styles = useStyles(monthStyles);
  return (
    <View style={styles.week}>
      {number !== undefined && <Text style={styles.weekNumber}>{number}</Text>}
      {week.map((day, column) =>
        day ? (
          <DayCell key={day.date} day={day} selected={day.date === selected} onSelect={onSelect} />
        ) : (
          // biome-ignore lint/suspicious/noArrayIndexKey: as above
          <View key={column} style={styles.empty} />
        ),
      )}
    </View>
  );
}

const monthStyles = sheetOf((c) => ({
  // Months of four to six weeks take the same room, so that nothing below moves.
  months: { height: Math.round(360 * c.fontScale) },
  monthsWide: { height: Math.round(432 * c.fontScale) },
  month: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  week: { flex: 1, flexDirection: 'row' },
  empty: { flex: 1 },
  weekNumber: {
    width: NUMBER_WIDTH,
    alignSelf: 'center',
    textAlign: 'center',
    fontSize: 10,
    color: c.muted,
  },
}));
