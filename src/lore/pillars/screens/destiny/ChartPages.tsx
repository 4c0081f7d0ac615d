import { type ReactNode, type RefObject, useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import type { DateText } from '@/base/dates';
import { goesBySun } from '@/daily/birthdays/birth/trueSolarTime';
import type { Element } from '@/daily/calendar/ganZhi';
import type { NatalPillars } from '@/lore/pillars/natal';
import { termNote } from '@/lore/pillars/termNote';
import { Segment } from '@/ui/forms/Segment';
import { GlossaryList, HowToRead } from '@/ui/glossary';
import { ScreenScroll } from '@/ui/page/ScreenScroll';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useResponsive } from '@/ui/theme/responsive';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { useDeferred } from '@/ui/timing/useDeferred';
import { DayMasterCard } from './DayMasterCard';
import { TEXTS } from './destinyTexts';
import { DetailsPage } from './details/DetailsPage';
import { LuckPage } from './luck/LuckPage';
import { NOTHING_PICKED } from './luck/luckPick';
import { OutlookPage } from './OutlookPage';
import { PillarsCard } from './PillarsCard';
import { ReadingPage } from './ReadingPage';

const PAGES = ['reading', 'outlook', 'luck', 'details'] as const;

type Page = (typeof PAGES)[number];

interface ChartPagesProps {
  chart: NatalPillars;
  today: DateText;
  /** Stands over the pillars… */
  head: ReactNode;
  /** …right below them… */
  onwards: ReactNode;
  /** …and below each page. */
  foot: ReactNode;
  scroll: RefObject<ScrollView | null>;
  /** The elements that the user holds to be good for the person. */
  chosen: readonly Element[];
  onChoose: (elements: readonly Element[]) => void;
  onAddHour: () => void;
}

/** The pillars, and below or beside them what they say, a page at a time. */
export function ChartPages({
  chart,
  today,
  head,
  onwards,
  foot,
  scroll,
  chosen,
  onChoose,
  onAddHour,
}: ChartPagesProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(pageStyles);
  const { wide } = useResponsive();
  const aboutTerm = termNote(chart, useLang());

  const [picked, setPicked] = useState<Page>('reading');
  // In a wide window the details stand below the pillars.
  const pages: readonly Page[] = wide ? PAGES.filter((page) => page !== 'details') : PAGES;
  const page = pages.includes(picked) ? picked : 'reading';
  // Draws the pillars first, and the answer to a tap before the page that the tap opens.
  const drawn = useDeferred(page);
  const top = useRef(0);

  const [luckPick, setLuckPick] = useState(NOTHING_PICKED);
  const luck = { today, pick: luckPick };

  const pillars = (
    <View
      style={styles.pillars}
      onLayout={({ nativeEvent: { layout } }) => {
        top.current = layout.y + layout.height;
      }}
    >
      {head}
      <PillarsCard chart={chart} />
      {!chart.hour && (
        <Text style={shared.hint}>
          {t.hourUnknownNote + (chart.input.sect === 2 ? '' : t.dayUnsureNote)}
        </Text>
      )}
      {aboutTerm && <Text style={shared.hint}>{aboutTerm}</Text>}
      {onwards}
    </View>
  );
  const choice = (
    <View style={!wide && styles.choice}>
      <Segment
        label={t.pages}
        bare
        value={page}
        options={pages.map((each) => [each, t[each]])}
        onChange={(key) => {
          setPicked(key);
          if (!wide) scroll.current?.scrollTo({ y: top.current });
        }}
        testID="destiny"
      />
    </View>
  );
  const dayMaster = <DayMasterCard chart={chart} chosen={chosen} onChoose={onChoose} />;
  const details = <DetailsPage chart={chart} {...luck} />;
  // Each page has a foot of its own: browsers hold on to one that stays, and the next page would open at its end.
  const below = (
    <View key={drawn} style={wide && drawn !== 'reading' && styles.below}>
      {drawn === 'reading' && (
        <>
          {!wide && dayMaster}
          <HowToRead title={t.howTo} steps={t.steps(chart.hour !== null)} />
          <ReadingPage chart={chart} today={today} />
        </>
      )}
      {drawn === 'outlook' && <OutlookPage chart={chart} today={today} onAddHour={onAddHour} />}
      {drawn === 'luck' && <LuckPage chart={chart} {...luck} onPick={setLuckPick} />}
      {drawn === 'details' && details}
      {drawn && (
        <>
          <GlossaryList terms={TERMS} />
          <View style={styles.foot}>{foot}</View>
        </>
      )}
      <Text style={shared.footnote}>{t.note(goesBySun(chart.input))}</Text>
    </View>
  );
  if (!wide) {
    return (
      <ScreenScroll ref={scroll} sticky={1}>
        {pillars}
        {choice}
        {below}
      </ScreenScroll>
    );
  }
  return (
    <ScreenScroll wide ref={scroll}>
      <View style={shared.twoPane}>
        <View style={[shared.paneLeft, styles.pillars]}>
          {pillars}
          {dayMaster}
          {details}
        </View>
        <View style={shared.paneRight}>
          {choice}
          {below}
        </View>
      </View>
    </ScreenScroll>
  );
}

/** The terms that the screen uses. */
const TERMS =
  '四柱 日主 十神 藏干 纳音 十二长生 自坐 旬空 旺衰 喜用神 忌神 调候 格局 大运 流年 流月 小运 起运 交运 胎元 胎息 命宫 身宫 神煞 正官 七杀 正印 偏印 正财 偏财 食神 伤官 比肩 劫财 真太阳时'.split(
    ' ',
  );

const pageStyles = sheetOf((c) => ({
  pillars: { gap: 14 },
  // The background hides the page that scrolls by below.
  choice: { paddingVertical: 10, backgroundColor: c.bg },
  below: { marginTop: 14 },
  foot: { marginTop: 14 },
}));
