/*
 * Lists the transformations of the birth year and, when there is a layer, those of the layer, each
 * with its seal, star and palace. MutagensCard picks the two sources and Row draws either of them.
 * Both rows look up palaces on the same board, so a layer's transformation appears under the
 * palace's own name and not under the one the layer gives it.
 */
import { View } from 'react-native';
import type { ZiweiBoard, ZiweiLayer, ZiweiMutagens } from '@/lore/ziwei/board';
import { t as translated } from '@/lore/ziwei-engine/translation';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { Capped, useStyles, useTheme } from '@/ui/theme/theme';
import { Seal } from '../board/Stars';
import { useBoardScale } from '../board/useBoardScale';
import { palaceName, TEXTS } from '../ziweiTexts';

interface MutagensProps {
  board: ZiweiBoard;
  /**
   * Null leaves only the row of the birth year.
   */
  layer: ZiweiLayer | null;
}

/** What the birth year and the layer transform: the seals on the board, in words. */
export function MutagensCard({ board, layer }: MutagensProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  return (
    <View style={[shared.card, { gap: 12, paddingVertical: 12 }]} testID="mutagens">
      <Row board={board} title={t.birthMutagens} of="birth" mutagens={board.mutagens} />
      {layer && (
        <Row
          board={board}
          title={t.layerMutagens(translated(layer.name, lang), layer.ganZhi)}
          of="layer"
          mutagens={layer.mutagens}
        />
      )}
    </View>
  );
}

interface RowProps extends Omit<MutagensProps, 'layer'> {
  title: string;
  of: 'birth' | 'layer';
  /**
   * Each mutagen is the React key of its item, so none may occur twice in one list.
   */
  mutagens: ZiweiMutagens;
}

/**
 * The cap follows the room for the board: with a width of 400 and no panes useBoardScale returns
 * 1.15, below 360 it returns 1, and from 480 on Infinity, which sets no limit.
 */
function Row({ board, title, of, mutagens }: RowProps) {
  const lang = useLang();
  const styles = useStyles(rowStyles);
  return (
    <Capped max={useBoardScale()}>
      <Text style={styles.title}>{title}</Text>
      <View style={styles.row}>
        {mutagens.map(({ mutagen, star, palaceIndex }) => (
          <View key={mutagen} style={styles.item}>
            <View style={styles.head}>
              <Seal mark={mutagen} of={of} />
              <Text style={styles.star}>{star}</Text>
            </View>
            <Text style={styles.palace}>{palaceName(board.palaces[palaceIndex].name, lang)}</Text>
          </View>
        ))}
      </View>
    </Capped>
  );
}

/**
 * Items with flex: 1 share the row evenly however long their texts are: four of them get a quarter
 * each.
 */
const rowStyles = sheetOf((c) => ({
  title: { marginBottom: 6, fontSize: 12, fontWeight: '700', color: c.muted },
  row: { flexDirection: 'row' },
  item: { flex: 1 },
  head: { flexDirection: 'row', gap: 5 },
  star: { fontSize: 14, lineHeight: 18, fontWeight: '800', color: c.ink },
  palace: { fontSize: 12, lineHeight: 17, color: c.muted },
}));
