import { signPair } from '@/lore/pairing/signs/signPair';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { PairCard, type PairProps } from './PairCard';
import { TEXTS } from './pairingTexts';

/** Two sun signs together. */
export function SignAnswer({ first, second }: PairProps) {
  const t = useTexts(TEXTS);
  const { styles } = useTheme();
  const pair = signPair(first, second);
  if (!pair) return null;
  const { aspect, tone, summary, note } = pair;
  const elements = pair.elements.map((element) => `${element}象`).join(' / ');
  const modes = pair.modes.map((mode) => `${mode}宫`).join(' / ');
  return (
    <>
      <PairCard
        title={t.signPair(first, second)}
        tone={tone}
        summary={summary}
        reasons={[{ text: t.aspectText(aspect.name, aspect.angle), plain: aspect.plain }]}
        basis={`${t.labelled(t.elements, elements)} · ${t.labelled(t.modes, modes)}`}
      />
      <Text style={styles.footnote}>{t.signNote(note)}</Text>
    </>
  );
}
