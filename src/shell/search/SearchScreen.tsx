/*
 * Shows a search box and, below it, the grouped results for what is typed. The query lives in the
 * screen, and typing, clearing and picking a sample all go through its one setter. From there a
 * deferred, normalised copy goes to the search, whose code is loaded apart from the screen, and
 * the groups that come back become the sections of the list. While there are none, the list shows
 * samples, a message or nothing, depending on the text and on whether the search has loaded.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useDeferredValue, useEffect, useRef, useState } from 'react';
import { type TextInput as PlatformInput, View } from 'react-native';
import type { DateText } from '@/base/dates';
import { lateModule } from '@/base/lateModule';
import type { Anniversary } from '@/daily/birthdays/anniversary';
import type { Event } from '@/daily/events/event';
import { LOT_SETS } from '@/lore/lots/sets/lotSets';
import { EmptyCard } from '@/ui/cards/EmptyCard';
import { Chip } from '@/ui/controls/Chip';
import { Pressable } from '@/ui/controls/Pressable';
import { besideKeyboard } from '@/ui/page/besideKeyboard';
import { SectionList } from '@/ui/page/longLists';
import { useLang, useTexts } from '@/ui/text/contexts';
import { LiveView } from '@/ui/text/Live';
import { Text } from '@/ui/text/Text';
import { TextInput } from '@/ui/text/TextInput';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { useModule } from '@/ui/timing/useModule';
import { normalize } from './normalize';
import { ResultRow } from './ResultRow';
import { barStyles, PLACEHOLDER } from './searchBar';
import { TEXTS } from './searchTexts';

/**
 * The screen reads none of this by itself. Both the search and its warm-up work on what is passed
 * in, so a new day or a changed event reaches the results through these props.
 */
interface SearchScreenProps {
  today: DateText;
  events: readonly Event[];
  anniversaries: readonly Anniversary[];
}

/** Finds everything in the app while the user types. */
export function SearchScreen({ today, events, anniversaries }: SearchScreenProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const styles = useStyles(searchStyles);
  const { styles: shared } = useTheme();
  const [query, setQuery] = useState('');
  // A typed letter shows at once, and its results right after.
  const text = normalize(useDeferredValue(query));
  // Until the module is there, search is empty. What stands in missing is shown in place of the
  // card for no results.
  const [search, missing] = useModule(lateSearch);
  // The result is dropped. The language is fixed because the sample word is Chinese, and so the
  // effect needn't run again when the user switches it.
  useEffect(() => {
    // The first search reads all events and reckons a year of feasts, so it is made before the user
    // types.
    search?.({ text: '菩萨', today, lang: 'zh', events, anniversaries });
  }, [search, today, events, anniversaries]);
  // Without the search there are no groups, and the list falls back to its empty component. That
  // one stays blank for a typed text while the module is still loading, so nobody reads that
  // nothing was found before anything was searched.
  const groups = search?.({ text, today, lang, events, anniversaries }) ?? [];
  return (
    <View style={styles.page} testID="screen-search">
      <View style={styles.top}>
        <SearchBox query={query} onChange={setQuery} />
      </View>
      <SectionList
        // The results for other words begin at the top, wherever the user had scrolled to before.
        key={text}
        sections={groups.map(({ results, ...group }) => ({ ...group, data: results }))}
        keyExtractor={({ key }) => key}
        renderSectionHeader={({ section: { kind, title } }) => (
          <Text role="heading" style={shared.sectionTitle} testID={`search-group-${kind}`}>
            {title[lang]}
          </Text>
        )}
        renderItem={({ item, index, section: { icon, data } }) => (
          <ResultRow
            result={item}
            icon={icon}
            isFirst={index === 0}
            isLast={index === data.length - 1}
          />
        )}
        ListEmptyComponent={
          text === '' ? (
            <Samples onPick={setQuery} />
          ) : (
            (search || missing) && (
              <LiveView style={styles.empty} aria-live="polite" testID="search-empty">
                {missing ?? <EmptyCard text={t.empty} />}
              </LiveView>
            )
          )
        }
        stickySectionHeadersEnabled={false}
        initialNumToRender={20}
        windowSize={5}
        {...besideKeyboard}
        contentContainerStyle={styles.list}
      />
    </View>
  );
}

/**
 * The box keeps no text of its own: it shows the query it is given and reports each change.
 */
interface SearchBoxProps {
  query: string;
  onChange: (query: string) => void;
}

function SearchBox({ query, onChange }: SearchBoxProps) {
  const lang = useLang();
  const { c, styles: shared } = useTheme();
  const styles = useStyles(barStyles);
  const box = useRef<PlatformInput>(null);
  // A press on the cross may take the focus from the input, so it is given back and the user can
  // type on at once.
  const clear = () => {
    onChange('');
    box.current?.focus();
  };
  return (
    <View>
      <TextInput
        ref={box}
        style={[shared.input, styles.bar, styles.input, query !== '' && styles.clearable]}
        value={query}
        onChangeText={onChange}
        placeholder={PLACEHOLDER[lang]}
        placeholderTextColor={c.muted}
        accessibilityLabel={TEXTS[lang].title}
        autoFocus
        autoCorrect={false}
        autoCapitalize="none"
        returnKeyType="search"
        testID="search-input"
      />
      <View style={[styles.onInput, styles.icon]}>
        <Ionicons name="search" size={18} color={c.muted} aria-hidden />
      </View>
      {query !== '' && (
        <Pressable
          style={[styles.onInput, styles.clear]}
          onPress={clear}
          accessibilityLabel={TEXTS[lang].clear}
          testID="search-clear"
        >
          <Ionicons name="close-circle" size={20} color={c.muted} aria-hidden />
        </Pressable>
      )}
    </View>
  );
}

/**
 * A picked sample becomes the query, just as if it had been typed. Its text is also its key, so
 * the samples of one language have to differ from each other.
 */
function Samples({ onPick }: { onPick: (text: string) => void }) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  return (
    <View>
      <Text role="heading" style={shared.sectionTitle}>
        {t.tryTitle}
      </Text>
      <View style={shared.chipRow}>
        {t.samples.map((sample) => (
          <Chip
            key={sample}
            title={sample}
            onPress={() => onPick(sample)}
            testID={`search-sample-${sample}`}
          />
        ))}
      </View>
    </View>
  );
}

/** All that is searched, in one piece: the box is there before it. */
const lateSearch = lateModule(async () => {
  // Both are loaded side by side, and the search is handed out only when both are there. The texts
  // of the first lot set aren't used here, only waited for. If either fails, the whole load fails.
  const [{ searchAll }] = await Promise.all([import('./searchAll'), LOT_SETS[0].texts.load()]);
  return searchAll;
});

/**
 * The top and the list share the same greatest width and side padding, so the box and the rows
 * keep one edge on wide screens too. Change them together.
 */
const searchStyles = sheetOf(() => ({
  page: { flex: 1 },
  top: { width: '100%', maxWidth: 760, alignSelf: 'center', padding: 20, paddingBottom: 8 },
  empty: { marginTop: 12 },
  list: {
    width: '100%',
    maxWidth: 760,
    alignSelf: 'center',
    paddingHorizontal: 20,
    paddingBottom: 48,
  },
}));
