import { View } from 'react-native';
import type { Hexagram } from '@/lore/divination/hexagrams';
import { Term } from '@/ui/glossary';
import { Connected } from '@/ui/text/Connected';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { Words } from '@/ui/text/Words';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles } from '@/ui/theme/theme';
import { TEXTS } from './divinationTexts';

const TERMS = { ben: '本卦', hu: '互卦', bian: '变卦' };

/** The hexagram that was cast, the one within it, and the one that it turns into. */
export type Part = keyof typeof TERMS;

interface HexagramNameProps {
  part: Part;
  hexagram: Hexagram;
  /** With the house to which it belongs. */
  housed: boolean;
}

export function HexagramName({ part, hexagram, housed }: HexagramNameProps) {
  const t = useTexts(TEXTS);
  const styles = useStyles(nameStyles);
  return (
    <>
      <Term name={TERMS[part]} style={styles.small}>
        {t[part]}
      </Term>
      <View style={styles.words}>
        <Connected pieces={[hexagram.name.slice(0, 2), hexagram.name.slice(2)]}>
          {(words) => <Words words={words} style={styles.name} />}
        </Connected>
      </View>
      {housed && <Text style={styles.small}>{t.palace(hexagram.palace, hexagram.stage)}</Text>}
    </>
  );
}

const nameStyles = sheetOf((c) => ({
  // Where a column is narrow, four characters make two and two.
  words: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  name: { fontSize: 18, lineHeight: 26, fontWeight: '900', color: c.ink },
  small: { fontSize: 12, lineHeight: 18, textAlign: 'center', color: c.muted },
}));
