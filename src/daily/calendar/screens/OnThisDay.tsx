/*
 * Draws a card with what happened on a date: a few highlights at first, and the whole day once the
 * reader opens it. The entries come from onThisDay, and the counts, the button and the lists are
 * worked out from that one result. The open card hands the day to Groups, which reports folds back
 * through onFold instead of keeping them. Both states therefore live in the card and outlast the
 * lists, which are unmounted whenever it closes.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { DateText } from '@/base/dates';
import { counted } from '@/base/language/counted';
import {
  type OnThisDay as Day,
  type OnThisDayItem,
  onThisDay,
  onThisDaySource,
} from '@/daily/calendar/festivals/onThisDay';
import { Pressable } from '@/ui/controls/Pressable';
import { useTexts } from '@/ui/text/contexts';
import { InChinese } from '@/ui/text/InChinese';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';

/** How many events the closed card shows. */
const SHOWN = 3;

/**
 * The Chinese source line is asked for once, when the module loads, and not at each render.
 */
const TEXTS = {
  zh: {
    title: '历史上的今天',
    groups: { events: '大事', births: '出生', deaths: '逝世' },
    // Years before the common era are negative: -221 gives 前221 年.
    year: (year: number) => (year < 0 ? `前${-year} 年` : `${year} 年`),
    yearsAgo: (years: number) => `${years} 年前`,
    more: (count: number) => `展开全部（还有 ${count} 条）`,
    less: '收起',
    empty: '这一天没有收录条目',
    source: onThisDaySource().attribution,
  },
  en: {
    title: 'On this day',
    groups: { events: 'Events', births: 'Births', deaths: 'Deaths' },
    // The same sign rule in English: -221 gives "221 BC", 1969 just "1969".
    year: (year: number) => (year < 0 ? `${-year} BC` : `${year}`),
    yearsAgo: (years: number) => `${counted(years, 'year')} ago`,
    more: (count: number) => `Show all (${count} more)`,
    less: 'Show less',
    empty: 'Nothing recorded for this day',
    source: 'Written by Lanshu from well-known facts of history',
  },
};

/**
 * These keys serve twice: they pick the heading in the texts and, as day[group], the list in the
 * day's data.
 */
type Group = keyof (typeof TEXTS)['zh']['groups'];
/**
 * The order of the lists on the open card.
 */
const GROUPS: readonly Group[] = ['events', 'births', 'deaths'];

/** What happened on a day of the year: the highlights, with the rest behind a button. */
export function OnThisDay({ date }: { date: DateText }) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(historyStyles);
  const [expanded, setExpanded] = useState(false);
  // Holds the groups that are closed, so the empty start means that all are open. Neither state is
  // reset when a mounted card gets another date.
  const [folded, setFolded] = useState<readonly Group[]>([]);
  const day = onThisDay(date);
  // Highlights aren't added to the sum, because they count as entries of the three groups.
  const total = GROUPS.reduce((sum, group) => sum + day[group].length, 0);
  // A day without highlights shows its first events instead. If it has no events either, but say 4
  // births, the closed card lists nothing and its button offers all 4.
  const highlights = (day.highlights.length > 0 ? day.highlights : day.events).slice(0, SHOWN);
  // With 5 events, 4 births and 2 deaths the total is 11; 3 are shown, so the button speaks of 8
  // more. At 0 a closed card has no button.
  const rest = total - highlights.length;
  return (
    <View style={shared.card} testID="on-this-day">
      <Text style={styles.title} role="heading">
        {t.title}
      </Text>
      {total > 0 && <InChinese what="The entries are" style={styles.inChinese} />}
      {total === 0 && <Text style={styles.source}>{t.empty}</Text>}
      {expanded ? (
        <Groups day={day} folded={folded} onFold={setFolded} />
      ) : (
        highlights.map((item) => <Entry key={item.text} item={item} />)
      )}
      {(expanded || rest > 0) && (
        <Pressable
          style={styles.toggle}
          onPress={() => setExpanded(!expanded)}
          accessibilityState={{ expanded }}
          testID="on-this-day-toggle"
        >
          <Text style={styles.toggleText}>{expanded ? t.less : t.more(rest)}</Text>
        </Pressable>
      )}
      <Text style={styles.source}>{t.source}</Text>
    </View>
  );
}

interface GroupsProps {
  day: Day;
  folded: readonly Group[];
  onFold: (folded: readonly Group[]) => void;
}

/** All of the day, in lists that fold. */
function Groups({ day, folded, onFold }: GroupsProps) {
  const t = useTexts(TEXTS);
  const styles = useStyles(historyStyles);
  // Empty groups are dropped first, so no heading ever stands with a count of 0.
  return GROUPS.filter((group) => day[group].length > 0).map((group) => {
    const isFolded = folded.includes(group);
    // Builds a new array each time. The old one is the card's state, and React would skip the
    // render if it got the same array back, changed in place.
    const toggle = () =>
      onFold(isFolded ? folded.filter((other) => other !== group) : [...folded, group]);
    return (
      <View key={group}>
        <Pressable
          style={styles.group}
          onPress={toggle}
          accessibilityState={{ expanded: !isFolded }}
          testID={`on-this-day-${group}`}
        >
          <Text style={styles.groupText}>{`${t.groups[group]} · ${day[group].length}`}</Text>
          <Text style={styles.groupText} aria-hidden>
            {isFolded ? '▸' : '▾'}
          </Text>
        </Pressable>
        {!isFolded && day[group].map((item) => <Entry key={item.text} item={item} />)}
      </View>
    );
  });
}

/**
 * The line with the years passed is left out unless the number is above 0. Both places that list
 * entries use the text as the key, so two entries of one list must not have the same text.
 */
function Entry({ item }: { item: OnThisDayItem }) {
  const t = useTexts(TEXTS);
  const styles = useStyles(historyStyles);
  return (
    <View style={styles.entry}>
      <Text style={styles.text}>
        <Text style={styles.year}>{t.year(item.year)}</Text>
        {` · ${item.text}`}
      </Text>
      {item.yearsAgo > 0 && <Text style={styles.ago}>{t.yearsAgo(item.yearsAgo)}</Text>}
    </View>
  );
}

const historyStyles = sheetOf((c) => ({
  title: { fontSize: 15, fontWeight: '900', color: c.brand },
  inChinese: { marginTop: 4, marginBottom: 0 },
  entry: { paddingTop: 10 },
  text: { fontSize: 14, lineHeight: 22, color: c.inkSoft },
  year: { fontWeight: '800', color: c.brandSoft },
  ago: { fontSize: 12, lineHeight: 18, color: c.muted },
  group: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    marginTop: 6,
    borderBottomWidth: 1,
    borderBottomColor: c.lineSoft,
  },
  groupText: { fontSize: 13, fontWeight: '800', color: c.gold },
  toggle: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: 44 },
  toggleText: { fontSize: 13, fontWeight: '800', color: c.brand },
  source: { fontSize: 11, lineHeight: 17, color: c.muted },
}));
