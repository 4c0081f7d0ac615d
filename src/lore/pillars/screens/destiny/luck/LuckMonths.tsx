/*
 * Shows the months of one year as a grid and, below it, the reading and days of the picked month.
 * The pick lives with the parent: a tap sends an update upwards and returns as picked. The grid
 * marks it at once, while the reading waits for the deferred value. The year's reading is handed
 * down because the month's reading builds on it.
 */
import { parseDate } from '@/base/dates';
import { monthDay } from '@/base/language/shortDate';
import { type LiuYueMonth, liuRi, liuYue } from '@/lore/pillars/luck';
import type { NatalPillars } from '@/lore/pillars/natal';
import type { PeriodReading } from '@/lore/pillars/readings/periods/period';
import { readMonth } from '@/lore/pillars/readings/periods/readMonth';
import { SectionTitle } from '@/ui/page/SectionTitle';
import { useLang, useTexts } from '@/ui/text/contexts';
import { useDeferred } from '@/ui/timing/useDeferred';
import type { LuckPick } from './luckPick';
import { LUCK_TEXTS } from './luckTexts';
import { PeriodCard } from './PeriodCard';
import { PeriodGrid } from './PeriodGrid';

interface LuckMonthsProps {
  chart: NatalPillars;
  year: number;
  yearReading: PeriodReading;
  /** The month's place in the year. */
  picked: number | null;
  /**
   * Takes a function from the current pick to the next, so a change to the month leaves the
   * decade, year and method alone.
   */
  onPick: (change: (pick: LuckPick) => LuckPick) => void;
}

/** The months of a year; the one that is picked opens to its days. */
export function LuckMonths({ chart, year, yearReading, picked, onPick }: LuckMonthsProps) {
  const lang = useLang();
  const t = useTexts(LUCK_TEXTS);
  // Both “nothing picked” and “nothing deferred yet” end up as -1, an index at which the list has
  // no month, so no card is drawn. The ?? operator matters here: 0 is the first month and must not
  // be taken for missing.
  const toRead = useDeferred(picked ?? -1) ?? -1;
  const months = liuYue(chart.day.gan, year);
  const month = months[toRead];
  // Tapping the month that is already picked sets it back to null and closes it.
  return (
    <>
      <SectionTitle>{t.months(year)}</SectionTitle>
      <PeriodGrid
        periods={months.map(({ term, ganZhi, shiShen }) => ({
          name: `${term.name} ${monthDay(lang, term.date)}`,
          ganZhi,
          notes: [shiShen],
        }))}
        columns={4}
        selected={picked}
        onPick={(index) => onPick((now) => ({ ...now, month: index === now.month ? null : index }))}
        testID="luck-month"
      />
      {month && <Month chart={chart} yearReading={yearReading} month={month} />}
    </>
  );
}

interface MonthProps extends Pick<LuckMonthsProps, 'chart' | 'yearReading'> {
  month: LiuYueMonth;
}

function Month({ chart, yearReading, month }: MonthProps) {
  const t = useTexts(LUCK_TEXTS);
  // The days are those of the Gregorian month in which the pillar begins.
  const start = parseDate(month.term.date);
  // A month whose term falls on 4 February lists the whole of February, from the 1st. The year is
  // taken from that date too, so a month beginning in January of the following year shows the
  // right days. This grid has no onPick: the days are for reading only.
  return (
    <>
      <PeriodCard
        title={t.monthReading(month.monthName, month.ganZhi)}
        reading={readMonth(chart, month, yearReading)}
      />
      <SectionTitle>{t.days(start.year, start.month)}</SectionTitle>
      <PeriodGrid
        periods={liuRi(chart.day.gan, start.year, start.month).map(({ date, ganZhi, shiShen }) => ({
          name: `${parseDate(date).day}`,
          ganZhi,
          notes: [shiShen],
        }))}
        columns={7}
      />
    </>
  );
}
