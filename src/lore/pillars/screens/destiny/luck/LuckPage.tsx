/*
 * Lets the user walk through a life from decade to year to month. LuckPage reckons the luck once
 * and gives it to Decades and Beginning, so both follow the same method. Decades resolves the pick
 * to a step and a year, and passes the year on to Years, which leads on to the months. Choices go
 * back up as updates of one shared pick, and each wider choice clears the narrower ones. Grids
 * react to a tap directly, while readings follow deferred values.
 */
import { View } from 'react-native';
import type { DateText } from '@/base/dates';
import { naYinOf } from '@/daily/calendar/ganZhi';
import { yearOn } from '@/lore/pillars/fortune/reckoning';
import { type LuckDetail, luckDetail, yearPillar } from '@/lore/pillars/luck';
import type { NatalPillars } from '@/lore/pillars/natal';
import { readLuckStep } from '@/lore/pillars/readings/periods/readLuckStep';
import { readYear } from '@/lore/pillars/readings/periods/readYear';
import { stageName } from '@/lore/pillars/readings/words';
import { shenShaOf } from '@/lore/pillars/stars';
import { Segment } from '@/ui/forms/Segment';
import { SectionTitle } from '@/ui/page/SectionTitle';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { useDeferred } from '@/ui/timing/useDeferred';
import { LuckMonths } from './LuckMonths';
import { CHILDHOOD, type LuckPick, shownLuck, yearsOf } from './luckPick';
import { LUCK_TEXTS } from './luckTexts';
import { PeriodCard } from './PeriodCard';
import { PeriodGrid } from './PeriodGrid';

interface LuckPageProps {
  chart: NatalPillars;
  today: DateText;
  pick: LuckPick;
  /**
   * Is given a function and not a finished pick, so that each part changes its own fields and
   * keeps the others as they currently are.
   */
  onPick: (change: (pick: LuckPick) => LuckPick) => void;
}

/** A life in the years before the first decade and in decades, with their years, months and days. */
export function LuckPage(props: LuckPageProps) {
  const t = useTexts(LUCK_TEXTS);
  const { chart, pick, onPick } = props;
  const { styles: shared } = useTheme();
  // Depends on the method, so a switch in Beginning also moves the ages and years in the grids
  // above.
  const luck = luckDetail(chart, pick.method);
  return (
    <>
      <Decades {...props} luck={luck} />
      <Beginning chart={chart} luck={luck} onPick={onPick} />
      <Text style={shared.footnote}>{t.note}</Text>
    </>
  );
}

/** The decades and the one that is shown. The answer to a tap is drawn first, and the texts after it. */
function Decades({ chart, today, pick, onPick, luck }: LuckPageProps & { luck: LuckDetail }) {
  const t = useTexts(LUCK_TEXTS);
  const { styles: shared } = useTheme();
  // The pick may leave the step or year open; shownLuck settles both with the help of today.
  const { step, year } = shownLuck(luck, pick, today);
  // Trails behind step. The grid below uses step for its mark, while the texts use drawn, and as
  // long as drawn is null none of them appear.
  const drawn = useDeferred(step);
  const toRead = drawn === null ? undefined : luck.steps[drawn];
  // Year and month belong to the decade that is being left, so they are cleared together with it.
  // A null year lets shownLuck choose one that suits the new step.
  const pickStep = (picked: number) =>
    onPick((now) => ({ ...now, step: picked, year: null, month: null }));
  // The drawn step leads to one of three outcomes: a decade gets its card, childhood gets a hint,
  // and null gets neither. The years follow in the first two cases. The hint is given the year
  // after childhood ends: an endYear of 1995 passes 1996.
  return (
    <>
      <SectionTitle first>{t.luck}</SectionTitle>
      {luck.childhood && (
        <Childhood
          years={luck.childhood}
          isPicked={step === CHILDHOOD}
          onPick={() => pickStep(CHILDHOOD)}
        />
      )}
      <PeriodGrid
        periods={luck.steps.map(({ ganZhi, startAge, endAge, startYear, shiShen, zhiShiShen }) => ({
          name: `${startAge}–${endAge}`,
          ganZhi,
          notes: [shiShen, zhiShiShen, `${startYear}`],
        }))}
        columns={5}
        selected={step}
        onPick={pickStep}
        testID="luck-step"
      />
      {toRead && (
        <PeriodCard
          title={t.luckReading(toRead.ganZhi)}
          reading={readLuckStep(chart, luck, toRead, yearOn(today))}
          rows={[
            [t.stage, `${stageName(toRead.diShi)} · ${naYinOf(toRead.ganZhi)}`],
            [t.stars, toRead.shenSha.join(' ') || '—'],
            [t.void, toRead.xunKong.join('')],
          ]}
        />
      )}
      {drawn === CHILDHOOD && luck.childhood && (
        <Text style={[shared.hint, { marginTop: 10 }]}>
          {t.childhood(luck.childhood.endYear + 1, chart.hour !== null)}
        </Text>
      )}
      {drawn !== null && (
        <Years
          chart={chart}
          luck={luck}
          {...yearsOf(luck, drawn, today)}
          year={year}
          month={pick.month}
          onPick={onPick}
        />
      )}
    </>
  );
}

interface ChildhoodProps {
  years: NonNullable<LuckDetail['childhood']>;
  isPicked: boolean;
  onPick: () => void;
}

/** The years before the first decade, in a row of their own above it. */
function Childhood({ years, isPicked, onPick }: ChildhoodProps) {
  // A grid with a single cell, so the selected index is either 0 or null and the index reported by
  // a tap is of no use. The caller supplies the step instead.
  const { startAge, endAge, startYear, endYear } = years;
  return (
    <View style={{ marginBottom: 6 }}>
      <PeriodGrid
        periods={[
          {
            name: spanText(startAge, endAge),
            ganZhi: '小运',
            notes: [spanText(startYear, endYear)],
          },
        ]}
        columns={1}
        selected={isPicked ? 0 : null}
        onPick={onPick}
        testID="luck-childhood"
      />
    </View>
  );
}

/**
 * Avoids a range of one: 1 and 1 give “1”, while 1 and 7 give “1–7”.
 */
const spanText = (from: number, to: number) => (from === to ? `${from}` : `${from}–${to}`);

interface YearsProps extends Pick<LuckPageProps, 'chart' | 'onPick'> {
  luck: LuckDetail;
  from: number;
  /**
   * The last year is included, which is why the grid adds one to the difference.
   */
  to: number;
  year: number;
  month: number | null;
}

function Years({ chart, luck, from, to, year, month, onPick }: YearsProps) {
  const t = useTexts(LUCK_TEXTS);
  // The reading and the months below it follow this deferred year, so they stay consistent with
  // each other while the grid already marks the new one.
  const toRead = useDeferred(year);
  const reading = toRead === null ? null : readYear(chart, luck, toRead);
  // Cells are counted from the first year: 1990 to 1999 makes ten, and 1993 is selected at index
  // 3. A tap converts back by adding from, and it clears the month because that belonged to the
  // previous year.
  return (
    <>
      <SectionTitle>{t.years}</SectionTitle>
      <PeriodGrid
        periods={Array.from({ length: to - from + 1 }, (_, index) => {
          // Matched by year, as not every year needs to have a minor pillar. A year without one
          // gets an empty list of notes.
          const minor = luck.xiaoYun.find((each) => each.year === from + index);
          return {
            name: `${from + index}`,
            ganZhi: yearPillar(from + index),
            notes: minor ? [t.minor(minor.ganZhi)] : [],
          };
        })}
        columns={5}
        selected={year - from}
        onPick={(index) => onPick((now) => ({ ...now, year: from + index, month: null }))}
        testID="luck-year"
      />
      {toRead !== null && reading && (
        <>
          <PeriodCard
            title={t.yearReading(toRead, yearPillar(toRead))}
            reading={reading}
            rows={[[t.stars, shenShaOf(chart, yearPillar(toRead)).join(' ') || '—']]}
          />
          <LuckMonths
            chart={chart}
            year={toRead}
            yearReading={reading}
            picked={month}
            onPick={onPick}
          />
        </>
      )}
    </>
  );
}

interface BeginningProps extends Pick<LuckPageProps, 'chart' | 'onPick'> {
  luck: LuckDetail;
}

/** When the decades begin, and how that is reckoned. */
function Beginning({ chart, luck, onPick }: BeginningProps) {
  const t = useTexts(LUCK_TEXTS);
  const { styles: shared } = useTheme();
  // Without the hour the beginning is known to some two months, whichever way it is reckoned.
  if (!chart.hour) {
    // The choice of method is left out here, and the text gives only an approximate start.
    return (
      <>
        <SectionTitle>{t.beginning}</SectionTitle>
        <Text style={shared.hint}>{t.startAbout(luck.start, luck.forward)}</Text>
      </>
    );
  }
  // The switch shows the method that the luck was reckoned with. Changing it keeps the picked
  // step, year and month, since only the method is overwritten. The two sentences below share one
  // text and are parted by the line break.
  return (
    <>
      <SectionTitle>{t.beginning}</SectionTitle>
      <Segment
        label={t.method}
        bare
        value={luck.method}
        options={[
          [1, t.byDays],
          [2, t.exact],
        ]}
        onChange={(method) => onPick((now) => ({ ...now, method }))}
        testID="luck-method"
      />
      <Text style={[shared.hint, { marginVertical: 10 }]}>
        {`${t.start(luck.start)}\n${t.change(luck.jiaoYun, luck.forward)}`}
      </Text>
    </>
  );
}
