import { parseDate } from '@/base/dates';
import { type LiuYueMonth, liuRi, liuYue } from '@/lore/pillars/luck';
import type { NatalPillars } from '@/lore/pillars/natal';
import { readMonth } from '@/lore/pillars/readings/periods/readMonth';
import { SectionTitle } from '@/ui/SectionTitle';
import type { ScreenProps } from '@/ui/theme/screen';
import { useLate } from '@/ui/useLate';
import type { LuckPick } from './luckPick';
import { LUCK_TEXTS } from './luckTexts';
import { PeriodCard } from './PeriodCard';
import { PeriodGrid } from './PeriodGrid';

interface LuckMonthsProps {
  lang: ScreenProps['lang'];
  chart: NatalPillars;
  year: number;
  /** The month's place in the year. */
  picked: number | null;
  onPick: (change: (pick: LuckPick) => LuckPick) => void;
}

/** The months of a year; the one that is picked opens to its days. */
export function LuckMonths({ lang, chart, year, picked, onPick }: LuckMonthsProps) {
  const toRead = useLate(picked ?? -1) ?? -1;
  const months = liuYue(chart.day.gan, year);
  const month = months[toRead];
  return (
    <>
      <SectionTitle>{LUCK_TEXTS[lang].months(year)}</SectionTitle>
      <PeriodGrid
        periods={months.map(({ term, ganZhi, shiShen }) => ({
          name: `${term.name} ${term.date.slice(5)}`,
          ganZhi,
          notes: [shiShen],
        }))}
        columns={4}
        selected={picked}
        onPick={(index) => onPick((now) => ({ ...now, month: index === now.month ? null : index }))}
        testID="luck-month"
      />
      {month && <Month lang={lang} chart={chart} month={month} />}
    </>
  );
}

interface MonthProps extends Pick<LuckMonthsProps, 'lang' | 'chart'> {
  month: LiuYueMonth;
}

function Month({ lang, chart, month }: MonthProps) {
  const t = LUCK_TEXTS[lang];
  // The days are those of the Gregorian month in which the pillar begins.
  const start = parseDate(month.term.date);
  return (
    <>
      <PeriodCard
        lang={lang}
        title={t.monthReading(month.monthName, month.ganZhi)}
        reading={readMonth(chart, month)}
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
