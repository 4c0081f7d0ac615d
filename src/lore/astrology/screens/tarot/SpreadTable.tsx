import { View } from 'react-native';
import type { TarotReading, TarotSpread } from '@/lore/astrology/tarot/draws';
import { Pressable } from '@/ui/controls/Pressable';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { COMPACT_MAX_WIDTH, useResponsive } from '@/ui/theme/responsive';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles } from '@/ui/theme/theme';
import { TableCard } from './TableCard';
import { CARD_RATIO, layoutOf } from './tableLayout';
import { TEXTS } from './tarotTexts';

const MARGINS = 40;
const WIDEST_CARD = 130;
/**
 * The height of everything around the table, including the first line of the reading. The table takes the
 * rest of the window, so that the whole spread is in sight as long as its cards stay large enough.
 */
const AROUND = 466;
const LOWEST_TABLE = 380;

interface SpreadTableProps {
  spread: TarotSpread;
  /** Null while the cards lie face down. */
  reading: TarotReading | null;
  /** The cards are being turned over. */
  turns: boolean;
  onDraw: () => void;
  /** The user wants to read what the card at this place says. */
  onShow: (index: number) => void;
}

/** The cards as they lie on the table, each with its place. */
export function SpreadTable({ spread, reading, turns, onDraw, onShow }: SpreadTableProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const styles = useStyles(tableStyles, 1);
  const window = useResponsive();
  const table = layoutOf(spread);
  const width = Math.min(window.width, COMPACT_MAX_WIDTH) - MARGINS;
  const height = Math.max(window.height - AROUND, LOWEST_TABLE);
  const unit = Math.min(width / table.width, height / table.height, WIDEST_CARD);
  return (
    <View
      style={[styles.table, { width: unit * table.width, height: unit * table.height }]}
      testID="tarot-table"
    >
      {table.places.map(({ x, y, across, covered = 0 }, index) => {
        const position = spread.positions[index] as TarotSpread['positions'][number];
        const drawn = reading?.cards[index] ?? null;
        const card =
          drawn && `${t.cardName(drawn.card)} ${drawn.reversed ? t.reversed : t.upright}`;
        return (
          <Pressable
            key={position.id}
            style={[styles.place, { left: x * unit, top: y * unit }]}
            onPress={() => (drawn ? onShow(index) : onDraw())}
            accessibilityLabel={`${position[lang]} ${card ?? t.draw}`}
            testID={`tarot-place-${position.id}`}
          >
            <TableCard
              width={(across ? CARD_RATIO : 1) * unit}
              height={(across ? 1 : CARD_RATIO) * unit}
              covered={covered * unit}
              index={index}
              drawn={drawn}
              turns={turns}
            />
            <View style={styles.label}>
              <Text style={styles.labelText}>{position.n ?? position[lang]}</Text>
            </View>
          </Pressable>
        );
      })}
    </View>
  );
}

const LABEL = 20;

const tableStyles = sheetOf((c) => ({
  // The labels stand over the edge.
  table: { alignSelf: 'center', marginTop: 24, marginBottom: 20 },
  place: { position: 'absolute', alignItems: 'center' },
  label: {
    position: 'absolute',
    top: -LABEL / 2,
    minWidth: LABEL,
    height: LABEL,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 5,
    borderRadius: LABEL / 2,
    borderWidth: 1,
    borderColor: c.lineStrong,
    backgroundColor: c.bg,
  },
  labelText: { fontSize: 12, lineHeight: 16, fontWeight: '800', color: c.brand },
}));
