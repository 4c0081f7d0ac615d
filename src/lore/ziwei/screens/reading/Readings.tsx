import { View } from 'react-native';
import type { DateText } from '@/base/dates';
import type { ZiweiBoard, ZiweiScope } from '@/lore/ziwei/board';
import { readLayer } from '@/lore/ziwei/readings/layers/readLayer';
import { stageOf } from '@/lore/ziwei/readings/words';
import type { PalaceIndex } from '@/lore/ziwei-engine/palaces/palaceRing';
import { EmptyCard } from '@/ui/cards/EmptyCard';
import { Paragraphs } from '@/ui/reading/Paragraphs';
import { useTexts } from '@/ui/text/contexts';
import { InChinese } from '@/ui/text/InChinese';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { TEXTS } from '../ziweiTexts';
import { ChartReading } from './ChartReading';
import { Comparison, type Other } from './Comparison';
import { PalaceDetail } from './PalaceDetail';

/** What can be read of a board: a palace, the layer over it, the person, and two people side by side. */
export type Page = 'palace' | 'layer' | 'chart' | 'compare';

interface ReadingsProps {
  today: DateText;
  page: Page;
  /** The board as it was first cast: what belongs to the birth is the same on every day. */
  natal: ZiweiBoard;
  board: ZiweiBoard;
  scope: ZiweiScope | null;
  selected: PalaceIndex | null;
  name: string | null;
  others: readonly Other[];
}

/** One page of what there is to read. */
export function Readings({
  today,
  page,
  natal,
  board,
  scope,
  selected,
  name,
  others,
}: ReadingsProps) {
  const t = useTexts(TEXTS);
  const stage = stageOf(board);
  switch (page) {
    case 'palace':
      return selected === null ? (
        <EmptyCard text={t.tapHint} />
      ) : (
        <PalaceDetail board={natal} palace={natal.palaces[selected]} stage={stage} />
      );
    case 'layer':
      return scope && <LayerReading board={board} scope={scope} />;
    case 'chart':
      return <ChartReading board={natal} stage={stage} />;
    case 'compare':
      return <Comparison today={today} board={natal} name={name} others={others} />;
  }
}

/** What a decade, a year, a month or a day brings. */
function LayerReading({ board, scope }: { board: ZiweiBoard; scope: ZiweiScope }) {
  const { styles: shared } = useTheme();
  const { title, paragraphs } = readLayer(board, scope);
  return (
    <View style={shared.card} testID="layer-reading">
      <Text style={shared.cardTitle}>{title}</Text>
      <InChinese />
      <Paragraphs paragraphs={paragraphs} />
    </View>
  );
}
