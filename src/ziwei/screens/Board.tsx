/*
 * Draws a chart as a ring of twelve palaces around a middle that holds its main facts. Places
 * count from 0 to 15, row by row; `BOARD_PLACES` turns a place into a palace index, which picks
 * the palace from the board. The selection belongs to the caller: a tap goes out through
 * `onSelect` and comes back as `selected`, which marks cells and adds the triangle.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Text } from '@/ui/text/Text';
import { capScale, type Palette } from '@/ui/theme/palette';
import { sheetOf } from '@/ui/theme/styles';
import type { PalaceIndex } from '@/ziwei-engine/palaceRing';
import { sanFangSiZheng, type ZiweiBoard, type ZiweiLayer } from '../board';
import { BOARD_PLACES } from '../boardPlaces';
import { PalaceCell } from './PalaceCell';
import { Triangle } from './Triangle';

interface BoardProps {
  palette: Palette;
  board: ZiweiBoard;
  name: string | null;
  layer: ZiweiLayer | null;
  layerMark: string;
  selected: PalaceIndex | null;
  onSelect: (index: PalaceIndex | null) => void;
}

export function Board({ palette, board, name, layer, layerMark, selected, onSelect }: BoardProps) {
  const c = capScale(palette, 1.15);
  const styles = boardStyles(c);
  // Empty without a selection, so that no cell is marked as meant.
  const meant = selected === null ? [] : sanFangSiZheng(selected);
  // Zero by zero until `onLayout` has measured the middle, then the space the triangle is given.
  const [middle, setMiddle] = useState({ width: 0, height: 0 });
  const cell = (place: number) => {
    // Place 4 gives palace 2 and place 11 gives palace 8; 5, 6, 9 and 10 are the middle.
    const index = BOARD_PLACES[place];
    // Palace 0 is a real one, at the bottom left, so a plain test for a falsy index would drop it.
    if (index === null || index === undefined) return null;
    // With palace 7 selected, a tap on 7 hands out null and clears it, while a tap on 3 hands out
    // 3.
    return (
      <PalaceCell
        key={index}
        palette={c}
        palace={board.palaces[index]}
        layer={layer}
        layerMark={layerMark}
        isSelected={index === selected}
        isMeant={meant.includes(index)}
        onPress={() => onSelect(index === selected ? null : index)}
      />
    );
  };
  return (
    <View style={styles.board} testID="ziwei-board">
      <View style={styles.row}>{[0, 1, 2, 3].map(cell)}</View>
      <View>
        <View style={styles.row}>
          {cell(4)}
          <View style={styles.gap} />
          {cell(7)}
        </View>
        <View style={styles.row}>
          {cell(8)}
          <View style={styles.gap} />
          {cell(11)}
        </View>
        <View style={styles.middle} onLayout={({ nativeEvent: { layout } }) => setMiddle(layout)}>
          {selected !== null && <Triangle palette={c} selected={selected} {...middle} />}
          {name && <Text style={styles.owner}>{name}</Text>}
          <Text style={styles.text}>{board.meta.fiveElementsClass}</Text>
          <Text style={styles.text}>{`命主 ${board.meta.soul} · 身主 ${board.meta.body}`}</Text>
          <Text style={styles.text}>{board.meta.chineseDate}</Text>
          <Text style={styles.text}>{`${board.meta.lunarDate} ${board.meta.time}`}</Text>
          {layer && <Text style={styles.text}>{`${layer.name} ${layer.ganZhi}`}</Text>}
        </View>
      </View>
      <View style={styles.row}>{[12, 13, 14, 15].map(cell)}</View>
    </View>
  );
}

/**
 * `gap` keeps two columns free, and `middle` lies over the same two of four: 25% stays on either
 * side.
 */
const boardStyles = sheetOf((c) => ({
  board: {
    marginHorizontal: -14,
    borderTopWidth: 1,
    borderLeftWidth: 1,
    borderColor: c.line,
  },
  row: { flexDirection: 'row' },
  gap: { flex: 2 },
  middle: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: '25%',
    right: '25%',
    alignItems: 'center',
    justifyContent: 'center',
  },
  owner: { fontSize: 18, fontWeight: '900', color: c.ink },
  text: { fontSize: 12, lineHeight: 18, color: c.muted },
}));
