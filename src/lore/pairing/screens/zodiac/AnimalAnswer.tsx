/*
 * Looks up how two animals stand to each other and how the first stands to the rest, and shows the
 * one as a card and the other as a table. The texts for the card come from the pair in the
 * language of the user.
 */
import { animalPair, animalTable, TABLE_KINDS } from '@/lore/pairing/animals/animalPair';
import { Table } from '@/ui/cards/Table';
import { SectionTitle } from '@/ui/page/SectionTitle';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { PairCard, type PairProps } from './PairCard';
import { TEXTS } from './pairingTexts';

/** Two animals together, and the first beside all the others. */
export function AnimalAnswer({ first, second }: PairProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const pair = animalPair(first, second);
  const table = animalTable(first);
  // Both lookups have to succeed: if either gives nothing, no part of the answer is shown.
  if (!pair || !table) return null;
  // The rows keep the order of TABLE_KINDS. A kind without animals joins to an empty string, which
  // is falsy, so the word for nobody takes its place.
  const rows = TABLE_KINDS.map((kind) => {
    return [t.relation(kind), t.named(table[kind]) || t.nobody] as const;
  });
  return (
    <>
      <PairCard
        title={t.animalPair(first, second)}
        tone={pair.tone}
        {...t.animalTexts(first, second, pair)}
      />
      <SectionTitle>{t.table(first)}</SectionTitle>
      <Table rows={rows} />
      <Text style={shared.footnote}>{t.animalNote(pair.note)}</Text>
    </>
  );
}
