import { FlatList, View } from 'react-native';
import { Pressable } from '../Pressable';
import { Text } from '../text/Text';
import { sheetOf } from '../theme/styles';
import { useTheme } from '../theme/theme';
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
  const styles = optionStyles(useTheme().c);
  const chosen = options.findIndex(({ key }) => key === selected);
  return (
    <PickerSheet visible={visible} title={title} onClose={onClose}>
      <FlatList
        key={columns}
        data={options}
        numColumns={columns}
        keyExtractor={({ key }) => String(key)}
        contentContainerStyle={styles.grid}
        // Opens where the chosen one is in sight.
        initialScrollIndex={Math.max(0, Math.floor(chosen / columns) - ROWS_ABOVE)}
        getItemLayout={(_, row) => ({ length: ROW, offset: PADDING + row * ROW, index: row })}
        renderItem={({ item: { key, text } }) => (
          <View style={{ width: `${100 / columns}%` }}>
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
        )}
      />
    </PickerSheet>
  );
}

const optionStyles = sheetOf((c) => ({
  grid: { width: '100%', maxWidth: 760, alignSelf: 'center', padding: PADDING },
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
  text: { fontSize: 15, fontWeight: '700', color: c.ink },
  chosenText: { color: c.onBrand },
}));
