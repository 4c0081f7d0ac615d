import { useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { Pressable } from '../controls/Pressable';
import { Text } from '../text/Text';
import { COMPACT_MAX_WIDTH } from '../theme/responsive';
import { sheetOf } from '../theme/styles';
import { useStyles } from '../theme/theme';
import { PickerSheet } from './PickerSheet';

const CELL = 52;
const MARGIN = 5;
const ROW = CELL + 2 * MARGIN;
const PADDING = 16;
const ROWS_ABOVE = 3;

interface OptionSheetProps<Key extends string | number> {
  visible: boolean;
  title: string;
  options: readonly { key: Key; text: string }[];
  selected: Key | null;
  onPick: (key: Key) => void;
  onClose: () => void;
  columns?: number;
}

/** A sheet of options in a grid; picking one closes it. */
export function OptionSheet<Key extends string | number>({
  visible,
  title,
  options,
  selected,
  onPick,
  onClose,
  columns = 3,
}: OptionSheetProps<Key>) {
  const styles = useStyles(optionStyles);
  const scroll = useRef<ScrollView>(null);
  const chosen = options.findIndex(({ key }) => key === selected);
  const showChosen = () => {
    const row = Math.floor(chosen / columns) - ROWS_ABOVE;
    if (row > 0) scroll.current?.scrollTo({ y: PADDING + row * ROW, animated: false });
  };
  return (
    <PickerSheet visible={visible} title={title} onClose={onClose}>
      <ScrollView ref={scroll} contentContainerStyle={styles.grid} onContentSizeChange={showChosen}>
        {options.map(({ key, text }) => (
          <View key={key} style={{ width: `${100 / columns}%` }}>
            <Pressable
              style={[styles.cell, key === selected && styles.chosen]}
              accessibilityState={{ selected: key === selected }}
              onPress={() => {
                onPick(key);
                onClose();
              }}
              testID={`option-${key}`}
            >
              <Text style={[styles.text, key === selected && styles.chosenText]}>{text}</Text>
            </Pressable>
          </View>
        ))}
      </ScrollView>
    </PickerSheet>
  );
}

const optionStyles = sheetOf((c) => ({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    width: '100%',
    maxWidth: COMPACT_MAX_WIDTH,
    alignSelf: 'center',
    padding: PADDING,
  },
  cell: {
    height: CELL,
    margin: MARGIN,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    borderWidth: 1,
    borderColor: c.lineStrong,
    backgroundColor: c.card,
  },
  chosen: { borderColor: c.brand, backgroundColor: c.brand },
  text: { textAlign: 'center', fontSize: 15, fontWeight: '700', color: c.ink },
  chosenText: { color: c.onBrand },
}));
