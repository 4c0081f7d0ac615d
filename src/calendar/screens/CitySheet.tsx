/*
 * Lets the user search a list of cities and hands the chosen one to the caller. The typed text is
 * the only state and lives in the search part; the list is worked out from it at each drawing. A
 * tap travels from the row through the search part to the sheet, which tells the caller first and
 * then asks to be closed.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { FlatList, View } from 'react-native';
import { useA11y } from '@/ui/contexts';
import { PickerSheet } from '@/ui/forms/PickerSheet';
import { Pressable } from '@/ui/Pressable';
import { toHansChars } from '@/ui/script';
import { sheetOf } from '@/ui/styles';
import { Text } from '@/ui/Text';
import { TextInput } from '@/ui/TextInput';
import { useTheme } from '@/ui/theme';
import { type City, cityDb, searchCities } from '../cities';

/**
 * Caps the results of a search only; with a blank query the list gets all of cityDb, which
 * FlatList draws bit by bit.
 */
const MOST_FOUND = 60;

interface CitySheetProps {
  /**
   * The caller owns this: the sheet can't hide itself, so onClose has to lead to false here.
   */
  visible: boolean;
  onPick: (city: City) => void;
  onClose: () => void;
}

/** A sheet on which a city is searched and picked; picking one closes it. */
export function CitySheet({ visible, onPick, onClose }: CitySheetProps) {
  const a11y = useA11y();
  return (
    <PickerSheet visible={visible} title={a11y('选择城市', 'Pick a city')} onClose={onClose}>
      <CitySearch
        onPick={(city) => {
          // The city is reported before the sheet closes, so the caller has it by the time onClose
          // runs.
          onPick(city);
          onClose();
        }}
      />
    </PickerSheet>
  );
}

/** Lives only while the sheet is open, so each opening starts with the full list. */
function CitySearch({ onPick }: Pick<CitySheetProps, 'onPick'>) {
  // The line for an empty result takes its look from the shared styles, the rest from this file's
  // own.
  const { c, styles: shared } = useTheme();
  const styles = cityStyles(c);
  const a11y = useA11y();
  // Kept just as typed, so the field shows what the user wrote; the conversion to Simplified
  // touches only the search. Spaces alone count as blank and leave the full list.
  const [query, setQuery] = useState('');
  // Names are kept in Simplified characters, but whoever reads Traditional types it, too.
  const cities = query.trim() ? searchCities(toHansChars(query), MOST_FOUND) : cityDb;
  return (
    <>
      <View style={styles.search}>
        <Ionicons name="search" size={18} color={c.faint} aria-hidden />
        <TextInput
          style={styles.input}
          value={query}
          onChangeText={setQuery}
          placeholder={a11y('搜索城市或省份', 'Search city or province')}
          placeholderTextColor={c.faint}
          autoFocus
          autoCorrect={false}
          testID="city-search"
        />
        {query !== '' && (
          <Pressable
            onPress={() => setQuery('')}
            hitSlop={13}
            accessibilityLabel={a11y('清除', 'Clear')}
          >
            <Ionicons name="close-circle" size={18} color={c.faint} />
          </Pressable>
        )}
      </View>
      <FlatList
        style={styles.list}
        data={cities}
        keyExtractor={({ name, lon }) => `${name}${lon}`}
        initialNumToRender={20}
        keyboardShouldPersistTaps="handled"
        renderItem={({ item }) => <CityRow city={item} onPick={onPick} />}
        ListEmptyComponent={
          <Text style={shared.sheetEmpty}>
            {a11y(
              '没有找到这个城市，可在下方手动填经度',
              'No match — you can enter a longitude by hand below',
            )}
          </Text>
        }
      />
    </>
  );
}

/**
 * The tap hands over the whole city, not just its name, so the caller needs no second lookup.
 */
function CityRow({ city, onPick }: { city: City; onPick: (city: City) => void }) {
  const styles = cityStyles(useTheme().c);
  // A negative offset brings its own sign, so a plus is added only from zero up: 8 becomes UTC+8,
  // and -5 becomes UTC-5.
  const { name, region, lon, utc } = city;
  return (
    <Pressable style={styles.row} onPress={() => onPick(city)} testID={`city-${name}`}>
      <View style={styles.place}>
        <Text style={styles.name}>{name}</Text>
        <Text style={styles.region}>{region}</Text>
      </View>
      <Text style={styles.zone}>{`${lon}°E · UTC${utc < 0 ? '' : '+'}${utc}`}</Text>
    </Pressable>
  );
}

/**
 * The place may shrink, so that a long name doesn't push the zone out of the row.
 */
const cityStyles = sheetOf((c) => ({
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 46,
    margin: 16,
    paddingHorizontal: 14,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: c.lineStrong,
    backgroundColor: c.card,
  },
  input: { flex: 1, minWidth: 0, minHeight: 44, fontSize: 16, color: c.ink },
  list: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 20,
    paddingVertical: 13,
    borderBottomWidth: 1,
    borderBottomColor: c.lineSoft,
  },
  place: { flexShrink: 1, gap: 2 },
  name: { fontSize: 15, fontWeight: '900', color: c.ink },
  region: { fontSize: 12, color: c.muted },
  zone: { fontSize: 12, color: c.mutedSoft },
}));
