/*
 * Lists cities under a search box and hands the tapped one to the caller. The typed text is the
 * only state: the list is worked out from it on each render, either as the whole database or as
 * the search's matches. Closing the list is not done here.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { View } from 'react-native';
import { type City, cityDb, searchCities } from '@/base/places/citySearch';
import { longitudeText, utcText } from '@/base/places/placeTexts';
import { toHansChars } from '@/base/script/simplified';
import { Pressable } from '@/ui/controls/Pressable';
import { besideKeyboard } from '@/ui/page/besideKeyboard';
import { FlatList } from '@/ui/page/longLists';
import { useA11y } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { TextInput } from '@/ui/text/TextInput';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';

/**
 * Passed to the search as its limit; the full list shown without a query is not cut.
 */
const MOST_FOUND = 60;

interface CityListProps {
  /** Whether the form behind the list also takes a longitude by hand. */
  takesLongitude: boolean;
  /**
   * Gets the whole city record, with its longitude and UTC offset, not just the name.
   */
  onPick: (city: City) => void;
}

/** The cities that the app knows, with a box to find one by name or region. */
export function CityList({ takesLongitude, onPick }: CityListProps) {
  const { c, styles: shared } = useTheme();
  const styles = useStyles(cityStyles);
  const a11y = useA11y();
  // Kept just as typed; only the search gets the converted characters, so the box never rewrites
  // the user's text. Two spaces alone count as no query and show the full list, though the clear
  // button appears, since it tests the untrimmed text.
  const [query, setQuery] = useState('');
  // The names are kept in Simplified characters, but users who read Traditional also type it.
  const cities = query.trim() ? searchCities(toHansChars(query), MOST_FOUND) : cityDb;
  // The list's keys join name and longitude, so that places sharing a name stay apart as long as
  // their longitudes differ. When nothing is found, the advice mentions typing a longitude only if
  // the form has a place for it.
  return (
    <>
      <View style={styles.search}>
        <TextInput
          style={[shared.input, styles.input]}
          value={query}
          onChangeText={setQuery}
          placeholder={a11y('搜索城市或省份', 'Search city or province')}
          placeholderTextColor={c.muted}
          autoFocus
          autoCorrect={false}
          testID="city-search"
        />
        <Ionicons name="search" size={18} color={c.faint} style={styles.glass} aria-hidden />
        {query !== '' && (
          <Pressable
            style={styles.clear}
            onPress={() => setQuery('')}
            accessibilityLabel={a11y('清除', 'Clear')}
          >
            <Ionicons name="close-circle" size={18} color={c.faint} aria-hidden />
          </Pressable>
        )}
      </View>
      <FlatList
        data={cities}
        initialNumToRender={20}
        keyExtractor={({ name, lon }) => `${name}${lon}`}
        {...besideKeyboard}
        ListEmptyComponent={
          <Text style={shared.sheetEmpty}>
            {takesLongitude
              ? a11y(
                  '没有找到这个地方。县城选离得最近的城市就行，也可以在下方手动填经度。',
                  'No match. For a small town, take the nearest city, or enter a longitude by hand below.',
                )
              : a11y(
                  '没有找到这个地方。县城选离得最近的城市就行，差不了几分钟。',
                  'No match. For a small town, take the nearest city: the sun is only minutes apart.',
                )}
          </Text>
        }
        renderItem={({ item }) => (
          <Pressable
            style={[shared.ringInside, styles.city]}
            onPress={() => onPick(item)}
            testID={`city-${item.name}`}
          >
            <View style={styles.names}>
              <Text style={styles.name}>{a11y(item.name, `${item.latin} ${item.name}`)}</Text>
              <Text style={styles.region}>{a11y(item.region, item.latinRegion)}</Text>
            </View>
            <Text style={styles.place}>{`${longitudeText(item.lon)} · ${utcText(item.utc)}`}</Text>
          </Pressable>
        )}
      />
    </>
  );
}

/**
 * The input's side padding of 42 keeps the text clear of both icons: the glass ends at 14 + 18 =
 * 32 from the left, and the clear icon, centred in its 44 wide button, ends 31 from the right. The
 * glass ignores touches, so a tap on it reaches the input beneath. Neither icon sets a top, so
 * justifyContent on the search box centres them vertically.
 */
const cityStyles = sheetOf((c) => ({
  search: { margin: 16, justifyContent: 'center' },
  input: { paddingHorizontal: 42 },
  glass: { position: 'absolute', left: 14, pointerEvents: 'none' },
  clear: {
    position: 'absolute',
    right: 0,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  city: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 20,
    paddingVertical: 13,
    borderBottomWidth: 1,
    borderBottomColor: c.lineSoft,
  },
  names: { flexShrink: 1 },
  name: { fontSize: 15, fontWeight: '900', color: c.ink },
  region: { fontSize: 12, color: c.muted },
  place: { fontSize: 12, color: c.muted },
}));
