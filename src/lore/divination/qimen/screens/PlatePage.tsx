/*
 * Reads a chart for a matter, has the reading recorded, and lays out plate, answer and help in one
 * column or two panes. The selected palace is the state that ties the parts together: the board
 * and the answer card both set it, and PalaceDetail shows it under the board. The question and
 * layout controls are handed in ready-made, since the state behind them belongs to QimenScreen.
 */
import { type ReactNode, useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import { ShareRow } from '@/daily/sharing/text/screens/ShareRow';
import type { Matter } from '@/lore/divination/matters';
import { type AskedBy, useRecorded } from '@/lore/history/screens/useRecorded';
import { GlossaryList, HowToRead } from '@/ui/glossary';
import { ScreenScroll } from '@/ui/page/ScreenScroll';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useResponsive } from '@/ui/theme/responsive';
import { useTheme } from '@/ui/theme/theme';
import type { QimenChart } from '../castQimen';
import { qimenReading } from '../history';
import type { PalaceNumber } from '../palaces';
import { readQimen } from '../readings/readQimen';
import { shareQimen } from '../shareQimen';
import { Board } from './Board';
import { PalaceDetail } from './PalaceDetail';
import { PlateHead } from './PlateHead';
import { TEXTS } from './qimenTexts';
import { Reading } from './Reading';

interface PlatePageProps {
  chart: QimenChart;
  matter: Matter;
  /** The plate follows the clock. */
  isNow: boolean;
  /** Its date was picked, and its hour may follow. */
  isDraft: boolean;
  askedBy: AskedBy;
  /** Stands over the plate… */
  question: ReactNode;
  /** …and below it. */
  layout: ReactNode;
}

/** The plate, and below or beside it what it says. */
export function PlatePage({
  chart,
  matter,
  isNow,
  isDraft,
  askedBy,
  question,
  layout,
}: PlatePageProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const { wide } = useResponsive();
  // Null shows the hint in place of the palace card. A new chart doesn't reset it, so an open card
  // then tells of the same palace on the new plate.
  const [selected, setSelected] = useState<PalaceNumber | null>(null);
  const scroll = useRef<ScrollView>(null);
  // Where the plate begins, for the jump from the answer. A ref is enough, as nothing drawn
  // depends on it.
  const top = useRef(0);

  // Worked out once per render and shared by the board, the answer card, and the text to share, so
  // all three speak of the same reading.
  const reading = readQimen(chart, matter);
  // While the plate follows the clock, only its method counts as chosen beside the matter, so the
  // passing of time doesn't look like a new choice. A picked moment brings in the whole input.
  const kept = useRecorded({
    chosen: [isNow ? chart.input.method : chart.input, matter],
    result: [chart.siZhu, chart.juName, matter],
    askedBy,
    about: `${chart.input.date} ${matter}`,
    isDraft,
    reading: () => qimenReading(chart, matter),
  });

  const plate = (
    <View
      style={{ gap: 10, marginBottom: 14 }}
      onLayout={({ nativeEvent }) => {
        top.current = nativeEvent.layout.y;
      }}
    >
      <PlateHead chart={chart} />
      <Board
        chart={chart}
        focus={reading.focus}
        selected={selected}
        onSelect={(palace) => setSelected(palace === selected ? null : palace)}
      />
      {selected === null ? (
        <Text style={[shared.footnote, { marginTop: 0 }]}>{t.boardHint}</Text>
      ) : (
        <PalaceDetail chart={chart} palace={selected} onClose={() => setSelected(null)} />
      )}
    </View>
  );
  const answer = (
    <View style={shared.cards}>
      <Reading
        reading={reading}
        onShow={(palace) => {
          // Sets the palace outright, while a tap on the board toggles it: asking twice for the
          // same palace leaves it open.
          setSelected(palace);
          // In one column the answer stands under the plate, and without this the opened palace
          // could stay out of sight above.
          scroll.current?.scrollTo({ y: top.current });
        }}
      />
      <ShareRow text={() => shareQimen(chart, reading)} {...kept} testID="qimen-share" />
    </View>
  );
  const help = (
    <View>
      <HowToRead title={t.howTo} steps={t.steps} />
      {layout}
      <GlossaryList terms={TERMS} title={t.glossary} />
      <Text style={shared.footnote}>{t.note}</Text>
    </View>
  );
  // The answer gets a pane of its own on a wide screen. In one column it comes before the help, so
  // that the long explanations don't push it down.
  return (
    <ScreenScroll wide ref={scroll}>
      {wide ? (
        <View style={shared.twoPane}>
          <View style={shared.paneLeft}>
            {question}
            {plate}
            {help}
          </View>
          <View style={shared.paneRight}>{answer}</View>
        </View>
      ) : (
        <>
          {question}
          {plate}
          {answer}
          {help}
        </>
      )}
    </ScreenScroll>
  );
}

/**
 * Split at single spaces, so a doubled space would add an empty term.
 */
const TERMS =
  '局 阳遁 阴遁 天盘 地盘 值符 值使 旬首 旬空 马星 伏吟 反吟 门迫 入墓 击刑 休门 生门 伤门 杜门 景门 死门 惊门 开门 天蓬 天芮 天冲 天辅 天禽 天心 天柱 天任 天英 螣蛇 太阴 六合 白虎 玄武 九地 九天'.split(
    ' ',
  );
