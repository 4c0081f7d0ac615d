/*
 * Finds the passages of the old books that fit a chart and shows them as links under their topics.
 * factsOf turns the pillars into a query, linksForChart answers it, and BookLinks spreads the
 * answer over the topics. Each topic shows its first few links until the user asks for the rest. A
 * press on a link opens the books at that paragraph.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { open } from '@/core/navigation';
import type { BookPosition } from '@/lore/books/library';
import { linksForChart, type PassageQuery } from '@/lore/books/passages/links';
import { type PassageLink, TOPICS } from '@/lore/books/passages/passage';
import type { NatalPillars } from '@/lore/pillars/natal';
import { shiShenOf } from '@/lore/pillars/tenGods';
import { Pressable } from '@/ui/controls/Pressable';
import { TextLink } from '@/ui/controls/TextLink';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles } from '@/ui/theme/theme';
import { AsWritten, useOriginals } from '../originals';
import { TEXTS } from './linksTexts';

interface BookLinksProps {
  chart: NatalPillars;
}

/** How many links of a topic are shown until the user asks for more. */
const FIRST = 3;

/** What the old books say of a chart's facts, topic by topic. */
export function BookLinks({ chart }: BookLinksProps) {
  // Only readers of 'hant' get the originals here. Until they have loaded this is false, and the
  // links are looked up again once it turns true.
  const [hasOriginals] = useOriginals();
  const links = linksForChart(factsOf(chart), hasOriginals);
  // TOPICS sets the order of the sections; within a section the links keep the order in which they
  // were found. A topic without links gives false, which React draws as nothing.
  return TOPICS.map((topic) => {
    const ofTopic = links.filter((link) => link.topic === topic);
    return ofTopic.length > 0 && <Topic key={topic} links={ofTopic} />;
  });
}

/**
 * Expects at least one link, since the heading takes its topic and key from the first; BookLinks
 * leaves empty topics out.
 */
function Topic({ links }: { links: readonly PassageLink[] }) {
  const t = useTexts(TEXTS);
  const styles = useStyles(linkStyles);
  // Each topic has its own state, so opening one leaves the others folded. Of five links three are
  // shown and the button offers 2 more; with three or fewer there is no button.
  const [showsAll, setShowsAll] = useState(false);
  const { topic, key } = links[0] ?? {};
  return (
    <View>
      <Text style={styles.topic} role="heading">{`${topic} · ${key}`}</Text>
      {(showsAll ? links : links.slice(0, FIRST)).map((link) => (
        <Link key={placeOf(link)} link={link} />
      ))}
      {links.length > FIRST && (
        <TextLink
          title={showsAll ? t.less : t.more(links.length - FIRST)}
          expanded={showsAll}
          onPress={() => setShowsAll(!showsAll)}
          testID={`book-links-more-${topic}`}
        />
      )}
    </View>
  );
}

function Link({ link }: { link: PassageLink }) {
  const t = useTexts(TEXTS);
  const styles = useStyles(linkStyles);
  const { bookId, chapterIndex, paragraphIndex, bookTitle, chapterTitle, heading } = link;
  const { excerpt, isOriginal } = link;
  // The heading is added only where it says more than the chapter's title; otherwise the same
  // words would stand there twice.
  const section = heading && heading !== chapterTitle ? ` · ${heading}` : '';
  // The position has no `found`, because a link leads to a whole paragraph and not to certain
  // words in it.
  return (
    <Pressable
      style={({ pressed }) => [styles.link, pressed && styles.pressed]}
      onPress={() => open<BookPosition>({ key: 'books' }, { bookId, chapterIndex, paragraphIndex })}
      testID={`book-link-${placeOf(link)}`}
    >
      <Text style={styles.place}>{`《${bookTitle}》${chapterTitle}${section}`}</Text>
      <AsWritten isOriginal={isOriginal}>
        <Text style={styles.excerpt} numberOfLines={2}>
          {excerpt}
        </Text>
      </AsWritten>
      <Text style={styles.read}>{t.read}</Text>
    </Pressable>
  );
}

/**
 * Collects what the books can be asked about: the pillars of day and hour, the stem of the day,
 * the branch of the month and the ten gods of the other stems.
 */
function factsOf({ pillars, month, day, hour }: NatalPillars): PassageQuery {
  // The ten gods are reckoned from the day's stem, so the day itself is left out. It is compared
  // as an object and not by its characters: another pillar with the same characters stays in, but
  // `day` has to be the very object that stands in `pillars`.
  const others = pillars.filter((pillar) => pillar !== day);
  // A chart may lack the hour; its pillar is then null. The ten gods aren't made unique here: two
  // equal stems among the other pillars give the same god twice.
  return {
    dayPillar: day.ganZhi,
    dayStem: day.gan,
    hourPillar: hour?.ganZhi ?? null,
    monthBranch: month.zhi,
    tenGods: others.map(({ gan }) => shiShenOf(day.gan, gan)),
  };
}

/**
 * Serves as React key and in the test id. The link's key is part of it, so that one paragraph
 * linked under two keys gives two different names. A key K in chapter 2, paragraph 5 of ditiansui
 * gives K-ditiansui-2-5.
 */
const placeOf = ({ key, bookId, chapterIndex, paragraphIndex }: PassageLink): string =>
  [key, bookId, chapterIndex, paragraphIndex].join('-');

const linkStyles = sheetOf((c) => ({
  topic: { marginTop: 18, fontSize: 14, lineHeight: 22, fontWeight: '900', color: c.brand },
  link: {
    gap: 2,
    marginTop: 8,
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: c.cardAlt,
  },
  pressed: { backgroundColor: c.track },
  place: { fontSize: 13, lineHeight: 20, fontWeight: '700', color: c.muted },
  excerpt: { fontSize: 15, lineHeight: 24, color: c.ink },
  read: { alignSelf: 'flex-end', fontSize: 13, lineHeight: 20, fontWeight: '800', color: c.brand },
}));
