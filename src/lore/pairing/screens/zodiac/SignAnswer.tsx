/*
 * Looks up what two sun signs make together and shows it as a card with a footnote. Unlike the
 * answer for animals, it has no table of the others.
 */
import { signPair } from '@/lore/pairing/signs/signPair';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { PairCard, type PairProps } from './PairCard';
import { TEXTS } from './pairingTexts';

/** Two sun signs together. */
export function SignAnswer({ first, second }: PairProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const pair = signPair(first, second);
  // Without a result for the two names, nothing is shown, not even the footnote.
  if (!pair) return null;
  return (
    <>
      <PairCard
        title={t.signPair(first, second)}
        tone={pair.tone}
        {...t.signTexts(first, second, pair)}
      />
      <Text style={shared.footnote}>{t.signNote(pair.note)}</Text>
    </>
  );
}
