/*
 * Draws a year as small months that wrap into rows, each of which opens its month when pressed.
 * yearGrid works out the weeks of all the months in one call, MiniMonth turns each week into a row
 * of cells, and dayStyle picks the one style that marks a day. No state is kept here: the year,
 * today and the start of the week come from the caller, and a press goes back through onOpenMonth.
 */
import { View } from 'react-native';
import type { DateText } from '@/base/dates';
import { monthTitle } from '@/base/language/months';
import { type WeekStart, type YearCell, type YearGrid, yearGrid } from '@/daily/calendar/grids';
import { Pressable } from '@/ui/controls/Pressable';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useResponsive } from '@/ui/theme/responsive';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { TEXTS } from './texts';

interface YearViewProps {
  year: number;
  today: DateText;
  weekStart: WeekStart;
  /**
   * Gets the number that yearGrid gives the month, the same that names it in the title, the label
   * and the testID.
   */
  onOpenMonth: (month: number) => void;
}

export function YearView({ year, today, weekStart, onOpenMonth }: YearViewProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const styles = useStyles(yearStyles);
  const { styles: shared } = useTheme();
  const { wide } = useResponsive();
  // When announced is false the months are drawn all the same, and a second footnote naming the
  // year follows the legend.
  const { months, announced } = yearGrid(year, weekStart);
  return (
    <>
      <View style={styles.months}>
        {months.map(({ month, weeks }) => (
          <Pressable
            key={month}
            style={[styles.month, wide && styles.monthWide]}
            onPress={() => onOpenMonth(month)}
            accessibilityLabel={monthTitle(lang, year, month)}
            testID={`month-${month}`}
          >
            <Text style={styles.title}>{t.monthName(month)}</Text>
            <MiniMonth weeks={weeks} today={today} />
          </Pressable>
        ))}
      </View>
      <Text style={shared.footnote}>{t.legend}</Text>
      {!announced && <Text style={shared.footnote}>{t.notAnnounced(year)}</Text>}
    </>
  );
}

interface MiniMonthProps {
  weeks: YearGrid['months'][number]['weeks'];
  today: DateText;
}

function MiniMonth({ weeks, today }: MiniMonthProps) {
  const styles = useStyles(yearStyles);
  return weeks.map((week, row) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the rows of a month stay in their places
    <View key={row} style={styles.week}>
      {week.map((cell, column) => {
        // An empty cell is drawn too, as a text without a number: its flex of 1 holds the column
        // open, so the days after it stay under each other.
        const day = (
          // biome-ignore lint/suspicious/noArrayIndexKey: as above
          <Text key={column} style={[styles.day, cell && dayStyle(cell, today, styles)]}>
            {cell?.day}
          </Text>
        );
        // Most cells are done here as a bare text. Today and the days with a lunarMonthText need a
        // box around it: the style of today gives up its share of the row to become a narrow pill,
        // so the box takes that share and centres it, and the dot is positioned against the box.
        if (!cell || (!cell.lunarMonthText && cell.date !== today)) return day;
        return (
          <View key={cell.date} style={styles.marked}>
            {day}
            {cell.lunarMonthText && <View style={styles.dot} />}
          </View>
        );
      })}
    </View>
  ));
}

/**
 * The first match wins, so a day has one mark: today hides a day off, and a day off hides a solar
 * term. The type of a day off is itself the name of a style, so yearStyles must have an entry for
 * each type.
 */
function dayStyle(
  { date, dayOff, jieQi }: YearCell,
  today: DateText,
  styles: ReturnType<typeof yearStyles>,
) {
  if (date === today) return styles.today;
  if (dayOff) return styles[dayOff.type];
  return jieQi ? styles.term : null;
}

/**
 * Three months of 30% fit in a row, and four of 22% on a wide screen; flexGrow shares out what is
 * left. The pill of today widens with the texts: at a fontScale of 1.5 it is 26 wide in place of
 * 17.
 */
const yearStyles = sheetOf((c) => ({
  months: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  month: {
    flexGrow: 1,
    flexBasis: '30%',
    // With enlarged texts two stand in a row on a phone.
    minWidth: Math.round(104 * c.fontScale),
    paddingHorizontal: 2,
    paddingVertical: 6,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: c.lineSoft,
    backgroundColor: c.card,
  },
  monthWide: { flexBasis: '22%', paddingHorizontal: 24 },
  title: {
    marginBottom: 4,
    textAlign: 'center',
    fontSize: 13,
    fontWeight: '900',
    color: c.brand,
  },
  week: { flexDirection: 'row' },
  day: {
    flex: 1,
    textAlign: 'center',
    fontSize: 10,
    lineHeight: 17,
    fontWeight: '500',
    color: c.muted,
  },
  holiday: { fontWeight: '900', color: c.ok },
  workday: { fontWeight: '900', color: c.gold },
  // Red in every accent, as the legend says.
  term: { fontWeight: '900', color: c.danger },
  today: {
    flexGrow: 0,
    flexBasis: Math.round(17 * c.fontScale),
    overflow: 'hidden',
    borderRadius: 12,
    fontWeight: '900',
    color: c.onBrand,
    backgroundColor: c.brand,
  },
  marked: { flex: 1, flexDirection: 'row', justifyContent: 'center' },
  dot: {
    position: 'absolute',
    bottom: 0,
    width: 3,
    height: 3,
    borderRadius: 2,
    backgroundColor: c.faint,
  },
}));
