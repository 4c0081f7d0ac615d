/*
 * Collects the glossary entries for the given names and for the terms found in a text, and lists
 * them in a folding card. Each row shows the short explanation and adds the detail when tapped.
 * Which rows are open is kept here, above the card, so it survives folding.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useTexts } from '@/ui/text/contexts';
import { useStyles } from '@/ui/theme/theme';
import { Pressable } from '../controls/Pressable';
import { Text } from '../text/Text';
import { sheetOf } from '../theme/styles';
import { FoldingCard } from './FoldingCard';
import { OwnDialog } from './OwnDialog';
import { lookupTerm, termsIn } from './terms';

/**
 * Both languages need the same keys, since the component reads them without knowing which one it
 * got.
 */
const TEXTS = {
  zh: {
    title: '看不懂？点这里看术语解释',
    hint: '点术语展开详细解释',
    count: (terms: number) => `${terms} 个 ▾`,
  },
  en: {
    title: 'What the terms mean',
    hint: 'Tap a term to read more. The explanations are in Chinese.',
    count: (terms: number) => `${terms} ▾`,
  },
};

interface GlossaryListProps {
  terms: readonly string[];
  /** A text on the screen whose terms are explained as well. */
  text?: string;
  title?: string;
}

/** The terms of a screen, to be read up one by one; names without an entry are left out. */
export function GlossaryList({ terms, text, title }: GlossaryListProps) {
  const t = useTexts(TEXTS);
  const styles = useStyles(listStyles);
  // Keyed by the entry's own term, so two names that lead to one entry give a single row, at the
  // place of the first, and the count in the marker includes it once.
  const entries = new Map(
    [...terms, ...termsIn(text)].flatMap((name) => {
      const entry = lookupTerm(name);
      return entry ? [[entry.term, entry]] : [];
    }),
  );
  // Holds terms rather than positions, so the right rows stay open when the list changes. Several
  // can be open: with A and B open, tapping A leaves B.
  const [open, setOpen] = useState<readonly string[]>([]);
  const toggle = (term: string) =>
    setOpen(open.includes(term) ? open.filter((each) => each !== term) : [...open, term]);
  // Without entries there is no card to bring the dialog, so it is drawn alone. The return stands
  // after the hooks, which have to run in the same order at each render.
  if (entries.size === 0) return <OwnDialog />;
  return (
    <FoldingCard name="glossary-list" title={title ?? t.title} marker={t.count(entries.size)}>
      <Text style={styles.hint}>{t.hint}</Text>
      {[...entries.values()].map((entry) => (
        <Pressable
          key={entry.term}
          style={styles.item}
          onPress={() => toggle(entry.term)}
          accessibilityState={{ expanded: open.includes(entry.term) }}
          testID={`glossary-item-${entry.term}`}
        >
          <Text style={styles.term}>{entry.term}</Text>
          <View style={styles.texts}>
            <Text style={styles.short}>{entry.short}</Text>
            {open.includes(entry.term) && <Text style={styles.detail}>{entry.detail}</Text>}
          </View>
        </Pressable>
      ))}
    </FoldingCard>
  );
}

/**
 * The term's column grows with the font: 56 at a scale of 1, 84 at 1.5.
 */
const listStyles = sheetOf((c) => ({
  hint: { paddingBottom: 8, fontSize: 12, color: c.muted },
  item: {
    flexDirection: 'row',
    gap: 10,
    minHeight: 44,
    paddingVertical: 10,
    borderTopWidth: 1,
    borderTopColor: c.lineSoft,
  },
  term: {
    // Four characters, at any size.
    minWidth: Math.round(56 * c.fontScale),
    fontSize: 14,
    lineHeight: 21,
    fontWeight: '900',
    color: c.ink,
  },
  texts: { flex: 1, gap: 6 },
  short: { fontSize: 14, lineHeight: 21, color: c.inkSoft },
  detail: { fontSize: 13, lineHeight: 21, color: c.muted },
}));
