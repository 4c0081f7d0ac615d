/*
 * Sets the palaces out in four rows of four places, read from BOARD_PLACES in slices, with a null
 * where no palace stands. The two inner rows share a wrapper with the middle part, apart from the
 * outer rows. The selection is held by the caller: a cell reports a press through `onSelect`, and
 * `selected` comes back to mark that cell and the palaces read along with it.
 */
import { View } from 'react-native';
import {
  sanFangSiZheng,
  type ZiweiBoard,
  type ZiweiLayer,
  type ZiweiScope,
} from '@/lore/ziwei/board';
import { BOARD_PLACES } from '@/lore/ziwei/boardLayout';
import type { PalaceIndex } from '@/lore/ziwei-engine/palaces/palaceRing';
import { useResponsive } from '@/ui/theme/responsive';
import { sheetOf } from '@/ui/theme/styles';
import { Capped, useStyles } from '@/ui/theme/theme';
import { Middle } from './Middle';
import { PalaceCell } from './PalaceCell';
import { useBoardScale } from './useBoardScale';

interface BoardProps {
  natal: ZiweiBoard;
  /** Whose it is. */
  name: string | null;
  /** The layer that lies over it, if there is one. */
  scope: ZiweiScope | null;
  /**
   * Can be null even with a scope, when that layer doesn't exist for the date.
   */
  layer: ZiweiLayer | null;
  selected: PalaceIndex | null;
  onSelect: (index: PalaceIndex | null) => void;
  /** Where a child's year of age stands. */
  childhood: string | null;
  onRead?: () => void;
}

/** The twelve palaces around the middle. */
export function Board({
  natal,
  name,
  scope,
  layer,
  selected,
  onSelect,
  childhood,
  onRead,
}: BoardProps) {
  const { wide } = useResponsive();
  const styles = useStyles(boardStyles);
  // Compared with null and not just tested for truth, because 0 is a palace index too.
  const read = selected === null ? [] : sanFangSiZheng(selected);
  // A null place still draws its box, a quarter of the row wide; without it the palaces after the
  // gap would slide to the left.
  const row = (places: typeof BOARD_PLACES) => (
    <View style={styles.row}>
      {places.map((index, column) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the places never move
        <View key={column} style={styles.place}>
          {index !== null && (
            <PalaceCell
              palace={natal.palaces[index]}
              scope={scope}
              layer={layer}
              isSelected={index === selected}
              isRead={read.includes(index)}
              onSelect={onSelect}
            />
          )}
        </View>
      ))}
    </View>
  );
  // `useBoardScale` is a hook though it is called within the markup, so no early return may be put
  // before this.
  return (
    <Capped max={useBoardScale()}>
      <View style={[styles.board, !wide && styles.fullWidth]} testID="ziwei-board">
        {row(BOARD_PLACES.slice(0, 4))}
        <View>
          {row(BOARD_PLACES.slice(4, 8))}
          {row(BOARD_PLACES.slice(8, 12))}
          <Middle
            natal={natal}
            name={name}
            childhood={childhood}
            selected={selected}
            onRead={onRead}
          />
        </View>
        {row(BOARD_PLACES.slice(12))}
      </View>
    </Capped>
  );
}

const boardStyles = sheetOf(() => ({
  // Nearly as wide as the window: every bit makes the characters larger.
  fullWidth: { marginHorizontal: -14 },
  board: { marginTop: 8 },
  row: { flexDirection: 'row' },
  place: { width: '25%' },
}));
