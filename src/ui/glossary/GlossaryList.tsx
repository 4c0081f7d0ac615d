import { useState } from 'react';
import { View } from 'react-native';
import { Pressable } from '../Pressable';
import { LIGHT, type Palette } from '../palette';
import { sheetOf } from '../styles';
import { Text } from '../Text';
import { FoldingCard } from './FoldingCard';
import { type GlossaryEntry, lookupTerm } from './terms';

const TEXTS = {
  zh: { title: '看不懂？点这里看术语解释', hint: '点术语展开详细解释' },
  en: {
    title: 'Confused? Tap for plain-language term explanations',
    hint: 'Tap a term to show more',
  },
};

interface GlossaryListProps {
  terms: readonly string[];
  palette?: Palette;
  lang?: 'zh' | 'en';
  title?: string;
}

/** The terms of a screen, to be read up one by one; names without an entry are left out. */
export function GlossaryList({ terms, palette = LIGHT, lang = 'zh', title }: GlossaryListProps) {
  const entries = new Map(
    terms.flatMap((name) => {
      const entry = lookupTerm(name);
      return entry ? [[entry.term, entry]] : [];
    }),
  );
  if (entries.size === 0) return null;
  const styles = listStyles(palette);
  return (
    <FoldingCard
      name="glossary-list"
      title={title ?? TEXTS[lang].title}
      marker={`${entries.size} 个 ▾`}
      palette={palette}
    >
      <Text style={styles.hint}>{TEXTS[lang].hint}</Text>
      {[...entries.values()].map((entry) => (
        <Item key={entry.term} entry={entry} palette={palette} />
      ))}
    </FoldingCard>
  );
}

function Item({ entry, palette }: { entry: GlossaryEntry; palette: Palette }) {
  const styles = listStyles(palette);
  const [open, setOpen] = useState(false);
  return (
    <Pressable
      style={styles.item}
      onPress={() => setOpen(!open)}
      accessibilityState={{ expanded: open }}
      testID={`glossary-item-${entry.term}`}
    >
      <Text style={styles.term}>{entry.term}</Text>
      <View style={styles.texts}>
        <Text style={styles.short}>{entry.short}</Text>
        {open && <Text style={styles.detail}>{entry.detail}</Text>}
      </View>
    </Pressable>
  );
}

const listStyles = sheetOf((c) => ({
  hint: { paddingBottom: 8, fontSize: 12, color: c.mutedSoft },
  item: {
    flexDirection: 'row',
    gap: 10,
    minHeight: 44,
    paddingVertical: 10,
    borderTopWidth: 1,
    borderTopColor: c.lineSoft,
  },
  term: { minWidth: 56, fontSize: 14, lineHeight: 21, fontWeight: '900', color: c.ink },
  texts: { flex: 1, gap: 6 },
  short: { fontSize: 14, lineHeight: 21, color: c.inkSoft },
  detail: { fontSize: 13, lineHeight: 21, color: c.muted },
}));
