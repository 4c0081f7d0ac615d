/*
 * Lets the user choose what is counted down: a preview first, then filters that stick to the top,
 * then a long list of candidates with check marks. The pins are not held here: they come in as
 * props, a tap goes out through togglePin, and check marks and preview follow when new pins
 * arrive. State of its own is just the filter and whether the last tap was turned down. The
 * preview is built from today at once, while the candidates wait for a deferred copy of the date.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { memo, useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import type { DateText } from '@/base/dates';
import { togglePin, unpinAll } from '@/daily/countdown/actions/pins';
import {
  buildCountdownFeed,
  type Countdown,
  countdownCandidates,
  type OwnDays,
} from '@/daily/countdown/countdowns';
import { CardRow } from '@/ui/cards/CardRow';
import { Chip } from '@/ui/controls/Chip';
import { Pressable } from '@/ui/controls/Pressable';
import { SectionList } from '@/ui/page/longLists';
import { SectionTitle } from '@/ui/page/SectionTitle';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { useDeferred } from '@/ui/timing/useDeferred';
import { CountdownPreview } from './CountdownPreview';
import { TEXTS } from './countdownTexts';

const FILTERS = ['all', 'anniversary', 'event', 'festival', 'holiday'] as const;
/**
 * Derived from the array, so that the chips and the type can't drift apart. Apart from 'all', a
 * value is compared with a candidate's kind and also picks its title from t.kinds.
 */
type Filter = (typeof FILTERS)[number];

interface CountdownScreenProps extends OwnDays {
  today: DateText;
  pins: readonly string[];
}

/** What is counted down, and the choice of it. */
export function CountdownScreen(props: CountdownScreenProps) {
  const { today, pins, anniversaries, events } = props;
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { c, styles: shared } = useTheme();
  const [filter, setFilter] = useState<Filter>('all');
  // True after a tap that togglePin turned down. The next tap that goes through takes the notice
  // away again.
  const [isFull, setFull] = useState(false);
  // Going through thousands of events takes a while, so the preview comes first.
  const day = useDeferred(today);
  // Null means not worked out yet, an empty list means that there is nothing to choose. The footer
  // needs the two apart: a spinner for the first, a hint for the second.
  const candidates =
    day === null ? null : countdownCandidates(day, { anniversaries, events, lang });
  // Empty while the candidates are null, so the list needs no case for waiting. A filter that fits
  // no candidate ends in an empty list too, and then the hint appears.
  const rows = candidates?.filter(({ kind }) => filter === 'all' || kind === filter) ?? [];
  // Takes today itself and not the deferred day, which can still be null.
  const toggle = (key: string) => setFull(!togglePin(key, today, { anniversaries, events }));
  // Clears the notice as well, which would otherwise stay until the next tap on a candidate.
  const reset = () => {
    setFull(false);
    unpinAll();
  };
  // A single section is enough. It is there for its header, which can stay on top while the rows
  // scroll, whereas the list header with the preview scrolls away.
  return (
    <SectionList
      sections={[{ data: rows }]}
      keyExtractor={({ key }) => key}
      contentContainerStyle={shared.content}
      stickySectionHeadersEnabled
      initialNumToRender={20}
      // Browsers keep only few rows ready, because a tap redraws them all.
      windowSize={5}
      ListHeaderComponent={<Chosen {...props} onReset={reset} />}
      renderSectionHeader={() => <Filters filter={filter} onChoose={setFilter} isFull={isFull} />}
      renderItem={({ item }) => (
        <Candidate item={item} isPinned={pins.includes(item.key)} onToggle={toggle} />
      )}
      ListFooterComponent={
        <>
          {!candidates && <ActivityIndicator color={c.brand} style={{ margin: 24 }} />}
          {candidates && rows.length === 0 && <Text style={shared.hint}>{t.empty}</Text>}
        </>
      }
    />
  );
}

interface ChosenProps extends CountdownScreenProps {
  onReset: () => void;
}

/** What is counted down now, and whether the user or the app has chosen it. */
function Chosen({ today, pins, anniversaries, events, onReset }: ChosenProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const styles = useStyles(countdownStyles);
  const { styles: shared } = useTheme();
  // The number shown for a choice of one's own is that of the items in the feed, not of the pins,
  // so a pin that yields no item isn't counted. The way back to automatic appears just when `auto`
  // is false.
  const { auto, items } = buildCountdownFeed(today, { pins, anniversaries, events, lang });
  return (
    <View style={styles.chosen}>
      <SectionTitle first>{t.preview}</SectionTitle>
      <CountdownPreview items={items} />
      <View style={styles.state}>
        <Text style={[shared.hint, styles.hint]}>{auto ? t.auto : t.pinned(items.length)}</Text>
        {!auto && (
          <Pressable onPress={onReset} hitSlop={13} testID="countdown-reset">
            <Text style={shared.quickLink}>{t.reset}</Text>
          </Pressable>
        )}
      </View>
      <SectionTitle>{t.pick}</SectionTitle>
    </View>
  );
}

interface FiltersProps {
  filter: Filter;
  onChoose: (filter: Filter) => void;
  isFull: boolean;
}

/** Stays on top of the list, so that the user sees why a tap far down changes nothing. */
function Filters({ filter, onChoose, isFull }: FiltersProps) {
  const t = useTexts(TEXTS);
  const styles = useStyles(countdownStyles);
  return (
    <View style={styles.top}>
      <View style={styles.filters}>
        {FILTERS.map((each) => (
          <Chip
            key={each}
            title={each === 'all' ? t.filterAll : t.kinds[each]}
            selected={each === filter}
            onPress={() => onChoose(each)}
            testID={`countdown-filter-${each}`}
          />
        ))}
      </View>
      {isFull && (
        <Text style={styles.full} role="alert">
          {t.full}
        </Text>
      )}
    </View>
  );
}

interface CandidateProps {
  item: Countdown;
  isPinned: boolean;
  onToggle: (key: string) => void;
}

/**
 * memo compares the three props by identity, so a row is skipped only when item, isPinned and
 * onToggle are the same as before.
 */
const Candidate = memo(function Candidate({ item, isPinned, onToggle }: CandidateProps) {
  const { c } = useTheme();
  const t = useTexts(TEXTS);
  const styles = useStyles(countdownStyles);
  const { key, kind, title, date, daysLeft } = item;
  // To a screen reader the whole row is one checkbox. The icon is hidden from it because `checked`
  // already tells the same.
  return (
    <CardRow
      role="checkbox"
      accessibilityState={{ checked: isPinned }}
      style={isPinned && styles.pinned}
      onPress={() => onToggle(key)}
      testID={`countdown-${key}`}
    >
      <Ionicons
        name={isPinned ? 'checkmark-circle' : 'ellipse-outline'}
        size={22}
        color={isPinned ? c.brand : c.mutedSoft}
        aria-hidden
      />
      <View style={styles.body}>
        <Text style={styles.title} numberOfLines={2}>
          {title}
        </Text>
        <Text style={styles.date}>{`${t.kinds[kind]} · ${date}`}</Text>
      </View>
      <Text style={styles.days}>{t.days(daysLeft)}</Text>
    </CardRow>
  );
});

/** The room over the filters, which they keep when they stay on top. */
const TOP = 10;

/**
 * `chosen` pulls the filters up by TOP and `top` pads them by the same 10, so the two cancel out
 * at rest, while the padding remains as room above the chips when they stick. Change them
 * together. The background of `top` covers the rows that pass beneath it.
 */
const countdownStyles = sheetOf((c) => ({
  chosen: { marginBottom: -TOP },
  state: { flexDirection: 'row', alignItems: 'baseline', gap: 12, marginTop: 10 },
  hint: { flex: 1 },
  top: { gap: 10, paddingTop: TOP, paddingBottom: 10, backgroundColor: c.bg },
  filters: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  full: { fontSize: 14, fontWeight: '700', color: c.danger },
  pinned: { borderColor: c.brand },
  body: { flex: 1, minWidth: 0, gap: 1 },
  title: { fontSize: 15, lineHeight: 20, fontWeight: '800', color: c.ink },
  date: { fontSize: 13, lineHeight: 18, color: c.muted },
  days: { fontSize: 13, fontWeight: '900', color: c.brand },
}));
