/*
 * Lets the reader walk down from decades to years, months and days, with a reading for each of the
 * first three. The parent owns the pick; every tap sends it a complete new one, and the grids and
 * cards are derived from what comes back. A choice at one level clears the levels below it,
 * because those are positions or years within the old choice. Changing the way the start is
 * reckoned recalculates the decades themselves.
 */
import { View } from 'react-native';
import { naYinOf } from '@/calendar/ganZhi';
import { parseDate } from '@/dates';
import {
  type LiuYueMonth,
  type LuckDetail,
  type LuckStep,
  liuRi,
  liuYue,
  luckDetail,
  yearPillar,
} from '@/pillars/luck';
import type { NatalPillars } from '@/pillars/natal';
import type { PeriodReading } from '@/pillars/readings/periods/period';
import { readLuckStep } from '@/pillars/readings/periods/readLuckStep';
import { readMonth } from '@/pillars/readings/periods/readMonth';
import { readYear } from '@/pillars/readings/periods/readYear';
import { shenShaOf } from '@/pillars/stars';
import { DetailRow } from '@/ui/DetailRow';
import { Fold } from '@/ui/Fold';
import { Segment } from '@/ui/forms/Segment';
import { SectionTitle } from '@/ui/SectionTitle';
import { Text } from '@/ui/text/Text';
import type { ScreenProps } from '@/ui/theme/screen';
import { sheetOf } from '@/ui/theme/styles';
import { useTheme } from '@/ui/theme/theme';
import { type LuckPick, shownLuck } from './luckPick';
import { LUCK_TEXTS } from './luckTexts';
import { Paragraphs } from './Paragraphs';
import { PeriodGrid } from './PeriodGrid';

interface LuckPageProps extends ScreenProps {
  chart: NatalPillars;
  thisYear: number;
  /**
   * Passed along with the pick to settle which decade and year are shown.
   */
  pick: LuckPick;
  /**
   * Takes the whole pick, so callers spread the old one and replace only what changes.
   */
  onPick: (pick: LuckPick) => void;
}

/** A life in decades, each with its years, months and days. */
export function LuckPage({ lang, palette, chart, thisYear, pick, onPick }: LuckPageProps) {
  const t = LUCK_TEXTS[lang];
  const { styles: shared } = useTheme();
  // The method of reckoning is part of the pick, so switching it at the foot of the page renews
  // all the steps here.
  const luck = luckDetail(chart, pick.method);
  // `step` has to be the very object held in `luck.steps`: the grid finds its position with
  // `indexOf`, which compares identity, and a copy would give -1 and mark no cell.
  const { step, year } = shownLuck(luck, pick, thisYear);
  const years = yearsOf(step);
  const months = liuYue(chart.day.gan, year);
  // The month is kept as a position in this year's list. Position 0 is a real month, hence the
  // test against null rather than for a falsy value.
  const month = pick.month === null ? undefined : months[pick.month];
  // Picking a decade sets year and month to null, and picking a year sets month to null, so that
  // an old month is not carried into another year. Tapping the selected month again closes it;
  // decades and years have no such toggle.
  return (
    <>
      <SectionTitle first>{t.luck}</SectionTitle>
      <PeriodGrid
        cells={luck.steps.map(({ ganZhi, startAge, endAge, startYear, shiShen, zhiShiShen }) => ({
          name: `${startAge}–${endAge}`,
          ganZhi,
          notes: [`${shiShen}·${zhiShiShen}`, `${startYear}`],
        }))}
        columns={5}
        selected={luck.steps.indexOf(step)}
        onPick={(index) => onPick({ ...pick, step: index, year: null, month: null })}
        testID="luck-step"
      />
      <PeriodCard
        lang={lang}
        palette={palette}
        title={t.luckReading(step.ganZhi)}
        reading={readLuckStep(chart, luck, step)}
        rows={[
          [t.stage, `${step.diShi} · ${naYinOf(step.ganZhi)}`],
          [t.stars, step.shenSha.join(' ') || '—'],
          [t.void, step.xunKong.join('')],
        ]}
      />

      <SectionTitle>{t.years}</SectionTitle>
      <PeriodGrid
        cells={years.map((each) => ({ name: `${each}`, ganZhi: yearPillar(each) }))}
        columns={5}
        selected={years.indexOf(year)}
        onPick={(index) => onPick({ ...pick, year: years[index] ?? null, month: null })}
        testID="luck-year"
      />
      <PeriodCard
        lang={lang}
        palette={palette}
        title={t.yearReading(year, yearPillar(year))}
        reading={readYear(chart, luck, year)}
        rows={[[t.stars, shenShaOf(chart, yearPillar(year)).join(' ') || '—']]}
      />

      <SectionTitle>{t.months(year)}</SectionTitle>
      <PeriodGrid
        cells={months.map(({ term, ganZhi, shiShen }) => ({
          name: `${term.name} ${term.date.slice(5)}`,
          ganZhi,
          notes: [shiShen],
        }))}
        columns={4}
        selected={pick.month}
        onPick={(index) => onPick({ ...pick, month: index === pick.month ? null : index })}
        testID="luck-month"
      />
      {month && <Month lang={lang} palette={palette} chart={chart} month={month} />}
      <Beginning lang={lang} palette={palette} luck={luck} pick={pick} onPick={onPick} />
      <Text style={shared.footnote}>{t.note}</Text>
    </>
  );
}

interface PeriodCardProps extends ScreenProps {
  title: string;
  reading: PeriodReading;
  /**
   * Labels serve as keys, so they must differ within one card. Left out for months, which have
   * only their reading.
   */
  rows?: readonly (readonly [string, string])[];
}

/** What a decade, a year or a month brings: in one sentence, and at length for who opens it. */
function PeriodCard({ lang, palette, title, reading, rows = [] }: PeriodCardProps) {
  // The summary and rows are in plain view, while the long paragraphs go into the fold.
  const { styles: shared } = useTheme();
  const styles = luckStyles(palette);
  return (
    <View style={[shared.card, styles.period]}>
      <Text style={shared.cardTitle}>{title}</Text>
      <Text style={styles.summary}>{reading.summary}</Text>
      {rows.map(([label, value]) => (
        <DetailRow key={label} label={label} value={value} />
      ))}
      <Fold title={LUCK_TEXTS[lang].more}>
        <Paragraphs paragraphs={reading.paragraphs} />
      </Fold>
    </View>
  );
}

/**
 * Rendered only once a month is picked, so `month` is never missing here.
 */
interface MonthProps extends ScreenProps {
  chart: NatalPillars;
  month: LiuYueMonth;
}

function Month({ lang, palette, chart, month }: MonthProps) {
  const t = LUCK_TEXTS[lang];
  // The days are those of the Gregorian month in which the pillar begins.
  const start = parseDate(month.term.date);
  // A pillar that begins on the 4th still shows its calendar month from the 1st, so the first
  // cells come before it starts. The grid gets no `onPick`, which makes the days plain cells: this
  // is the lowest level.
  return (
    <>
      <PeriodCard
        lang={lang}
        palette={palette}
        title={t.monthReading(month.monthName, month.ganZhi)}
        reading={readMonth(chart, month)}
      />
      <SectionTitle>{t.days(start.year, start.month)}</SectionTitle>
      <PeriodGrid
        cells={liuRi(chart.day.gan, start.year, start.month).map(({ date, ganZhi, shiShen }) => ({
          name: `${parseDate(date).day}`,
          ganZhi,
          notes: [shiShen],
        }))}
        columns={7}
        testID="luck-day"
      />
    </>
  );
}

/**
 * Has the same pick and callback as the page, since the method is changed from here.
 */
interface BeginningProps extends ScreenProps {
  luck: LuckDetail;
  pick: LuckPick;
  onPick: (pick: LuckPick) => void;
}

/** When the decades begin, how that is reckoned, and the years before them. */
function Beginning({ lang, palette, luck, pick, onPick }: BeginningProps) {
  // A change of method keeps the rest of the pick. The decade is stored as a position, so it then
  // points to the step at that place in the newly reckoned list. The minor years get a heading
  // only when there are some.
  const t = LUCK_TEXTS[lang];
  const { styles: shared } = useTheme();
  return (
    <>
      <SectionTitle>{t.beginning}</SectionTitle>
      <Segment
        label={t.method}
        bare
        value={pick.method}
        options={[
          [1, t.byDays],
          [2, t.exact],
        ]}
        onChange={(method) => onPick({ ...pick, method })}
        testID="luck-method"
      />
      <Text style={[shared.hint, luckStyles(palette).beginning]}>
        {`${t.start(luck.start)}\n${t.change(luck.jiaoYun, luck.forward)}`}
      </Text>
      {luck.xiaoYun.length > 0 && (
        <>
          <Text style={[shared.label, luckStyles(palette).beginning]}>{t.minor}</Text>
          <PeriodGrid
            cells={luck.xiaoYun.map(({ year, ganZhi, shiShen }) => ({
              name: `${year}`,
              ganZhi,
              notes: [shiShen],
            }))}
            columns={5}
          />
        </>
      )}
    </>
  );
}

/**
 * Both ends count, hence the + 1: 2020 to 2029 gives a length of 10 and the years 2020, 2021 and
 * so on up to 2029. Equal ends give a single year.
 */
const yearsOf = ({ startYear, endYear }: LuckStep) =>
  Array.from({ length: endYear - startYear + 1 }, (_, index) => startYear + index);

const luckStyles = sheetOf((c) => ({
  period: { marginTop: 10, paddingBottom: 0 },
  summary: { marginBottom: 8, fontSize: 14, lineHeight: 23, color: c.inkSoft },
  beginning: { marginTop: 10 },
}));
