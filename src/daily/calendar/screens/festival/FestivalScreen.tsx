/*
 * Builds the page of one festival or solar term from the entry that is looked up by the name in
 * the page's parameters. An unknown name ends in a short message. Otherwise the next occurrence is
 * worked out from today, and the entry's fields become titled cards, with optional ones left out
 * when there is nothing to show. Labels and the date come from the texts of the current language,
 * while origin, customs and other long passages are shown as stored.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { type DateText, daysBetween } from '@/base/dates';
import type { Page } from '@/core/screen';
import {
  type FestivalEntry,
  festivalInfo,
  nextOccurrence,
} from '@/daily/calendar/festivals/festivals';
import { TermText } from '@/ui/glossary';
import { ScreenScroll } from '@/ui/page/ScreenScroll';
import { useTexts } from '@/ui/text/contexts';
import { InChinese } from '@/ui/text/InChinese';
import { Text } from '@/ui/text/Text';
import { clausesOf, Words } from '@/ui/text/Words';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { TEXTS } from './festivalTexts';

interface FestivalScreenProps {
  today: DateText;
  /**
   * The name arrives as plain text, so it need not match an entry.
   */
  page: Page<{ name: string }>;
}

/** A festival or solar term: when it comes, where it comes from, and how people keep it. */
export function FestivalScreen({ today, page }: FestivalScreenProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(festivalStyles);
  const entry = festivalInfo(page.at.name);
  // The hooks stand above this return, because React needs the same hooks in the same order on
  // each render.
  if (!entry) {
    return (
      <ScreenScroll>
        <Text style={shared.sheetEmpty}>{t.unknown}</Text>
      </ScreenScroll>
    );
  }
  // From here the entry's own name is used in place of the parameter. Without a coming date the
  // card for it is left out; when the date is today, the countdown gets 0.
  const next = nextOccurrence(entry.name, today);
  // Chinese has no notes, so this is undefined there and the paragraph drops out.
  const note = t.note(entry.name);
  // Aliases and foods are lists, tested by length since an empty array is truthy. The comparison
  // with 0 matters too, as React Native can't draw a bare 0 outside a Text. The other four may be
  // missing and are tested directly. A pentad takes its label by position, so phenology has to be
  // in order and no longer than the three labels.
  const { aliases, phenology, foods, climate, wellness, poem } = entry;
  return (
    <ScreenScroll>
      <View style={styles.heading}>
        <Text style={styles.name}>{t.name(entry.name)}</Text>
        <Text style={styles.kind}>{t.kinds[entry.kind]}</Text>
        {entry.alsoTraditional && <Text style={styles.kind}>{t.kinds.traditional}</Text>}
      </View>
      {aliases.length > 0 && (
        <View style={styles.aliases}>
          <Words words={clausesOf(t.aliases(aliases))} style={styles.alias} />
        </View>
      )}
      {next && (
        <View style={styles.next} testID="festival-next">
          <Text style={styles.nextLabel}>{t.next}</Text>
          <Text style={styles.nextDate}>{next}</Text>
          <Text style={styles.countdown}>{t.countdown(daysBetween(today, next))}</Text>
        </View>
      )}
      {note && <Text style={[shared.paragraph, styles.note]}>{note}</Text>}
      <Section title={t.when}>
        <Text style={shared.paragraph}>{t.date(entry)}</Text>
      </Section>
      <InChinese style={styles.inChinese} />
      <Section title={t.origin}>
        <TermText text={entry.origin} style={shared.paragraph} />
      </Section>
      {climate && (
        <Section title={t.climate}>
          <Text style={shared.paragraph}>{climate}</Text>
        </Section>
      )}
      {phenology && (
        <Section title={t.phenology}>
          {phenology.map((pentad, index) => (
            <Text key={pentad} style={shared.paragraph}>
              <Text style={styles.pentad}>{`${t.pentads[index]}  `}</Text>
              {t.pentad(pentad)}
            </Text>
          ))}
        </Section>
      )}
      <Section title={t.customs}>
        <Lines lines={entry.customs} />
      </Section>
      {foods.length > 0 && (
        <Section title={t.foods}>
          <Lines lines={foods} />
        </Section>
      )}
      {wellness && (
        <Section title={t.wellness}>
          <Text style={shared.paragraph}>{wellness}</Text>
          <Text style={shared.footnote}>{t.wellnessNote}</Text>
        </Section>
      )}
      {poem && (
        <Section title={t.poem}>
          <Poem poem={poem} source={t.poemSource(poem.source)} />
        </Section>
      )}
      <Section title={t.tips}>
        <Text style={shared.paragraph}>{entry.tips}</Text>
      </Section>
    </ScreenScroll>
  );
}

/**
 * The frame shared by the titled parts of the page. The heading role tells screen readers that the
 * title is a heading.
 */
function Section({ title, children }: { title: string; children: ReactNode }) {
  const styles = useStyles(festivalStyles);
  const { styles: shared } = useTheme();
  return (
    <View style={[shared.card, styles.section]}>
      <Text style={styles.title} role="heading">
        {title}
      </Text>
      {children}
    </View>
  );
}

/**
 * The text itself is the key, so lines must not repeat within a list. Nothing wraps the array; the
 * texts lie directly in the card around them.
 */
function Lines({ lines }: { lines: readonly string[] }) {
  const { styles: shared } = useTheme();
  return lines.map((line) => (
    <Text key={line} style={shared.paragraph}>
      {`· ${line}`}
    </Text>
  ));
}

/**
 * A line feed parts the verses and an empty line still makes a row: two verses with a blank line
 * between give three rows, the middle one empty. The source comes as finished text because its
 * wording depends on the language.
 */
function Poem({ poem, source }: { poem: NonNullable<FestivalEntry['poem']>; source: string }) {
  const { styles: shared } = useTheme();
  const styles = useStyles(festivalStyles);
  return (
    <>
      <Text style={styles.poemTitle}>
        {poem.title}
        <Text style={styles.author}>{`  ${poem.author}`}</Text>
      </Text>
      {poem.text.split('\n').map((line, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the lines of a poem stay in their places
        <View key={index} style={styles.verse}>
          <Words words={clausesOf(line)} style={styles.clause} />
        </View>
      ))}
      <Text style={shared.footnote}>{source}</Text>
    </>
  );
}

/**
 * On iOS a Text needs overflow hidden, as kind has it, to clip its background to the rounded
 * corners. The tabular digits of nextDate are equally wide, so dates keep an even width.
 */
const festivalStyles = sheetOf((c) => ({
  heading: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  name: { fontSize: 28, fontWeight: '900', color: c.ink },
  kind: {
    overflow: 'hidden',
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 999,
    backgroundColor: c.track,
    fontSize: 12,
    fontWeight: '800',
    color: c.brand,
  },
  aliases: { flexDirection: 'row', flexWrap: 'wrap', marginTop: 6 },
  alias: { fontSize: 13, lineHeight: 20, color: c.muted },
  next: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    gap: 10,
    marginTop: 16,
    padding: 16,
    borderRadius: 16,
    backgroundColor: c.cardAlt,
  },
  nextLabel: { fontSize: 12, fontWeight: '800', color: c.muted },
  nextDate: { fontSize: 20, fontWeight: '900', fontVariant: ['tabular-nums'], color: c.ink },
  countdown: { fontSize: 15, fontWeight: '800', color: c.brand },
  note: { marginTop: 14 },
  inChinese: { marginTop: 14, marginBottom: 0 },
  section: { marginTop: 14 },
  title: { marginBottom: 6, fontSize: 14, fontWeight: '900', color: c.brand },
  pentad: { fontWeight: '800', color: c.gold },
  poemTitle: {
    marginBottom: 6,
    textAlign: 'center',
    fontSize: 17,
    fontWeight: '800',
    color: c.ink,
  },
  author: { fontSize: 13, fontWeight: '400', color: c.muted },
  // An empty one parts the stanzas.
  verse: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', minHeight: 14 },
  clause: { fontSize: 16, lineHeight: 30, letterSpacing: 0.5, color: c.inkSoft },
}));
