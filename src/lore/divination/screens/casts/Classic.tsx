import { View } from 'react-native';
import type { LineText, Passage } from '@/lore/divination/bookOfChanges/classics';
import type { HexagramText } from '@/lore/divination/bookOfChanges/hexagramText';
import type { Hexagram } from '@/lore/divination/hexagrams';
import { useTexts } from '@/ui/text/contexts';
import { OriginalText } from '@/ui/text/OriginalText';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { TEXTS } from './divinationTexts';

type Book = typeof import('@/lore/divination/bookOfChanges/hexagramText');

interface ClassicProps {
  book: Book;
  ben: Hexagram;
  /** Null where no line moves. */
  bian: Hexagram | null;
}

/** What the Book of Changes says of the hexagrams, and what that means. */
export function Classic({ book, ben, bian }: ClassicProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(classicStyles);
  return (
    <View style={shared.card}>
      <Text style={[shared.cardTitle, styles.title]} role="heading">
        {t.classic}
      </Text>
      <HexagramTexts
        role={t.ben}
        name={ben.name}
        text={book.hexagramText(ben)}
        moving={bian ? book.movingLineTexts(ben, bian) : []}
      />
      {bian && (
        <HexagramTexts role={t.bian} name={bian.name} text={book.hexagramText(bian)} moving={[]} />
      )}
      <Text style={shared.footnote}>{t.source}</Text>
    </View>
  );
}

interface HexagramTextsProps {
  role: string;
  name: string;
  text: HexagramText;
  /** What the book says of its moving lines. */
  moving: readonly LineText[];
}

function HexagramTexts({ role, name, text, moving }: HexagramTextsProps) {
  const t = useTexts(TEXTS);
  const styles = useStyles(classicStyles);
  const { guaCi, xiang, plain, tip } = text;
  return (
    <View style={styles.hexagram}>
      <Text style={styles.name}>{`${role} · ${name}`}</Text>
      <Quote label={t.guaCi} passage={guaCi} />
      <Quote label={t.xiang} passage={xiang} />
      <Told label={t.plain} text={plain} />
      <Told label={t.tip} text={tip} />
      {moving.map(({ title, trad, hans }) => (
        <Quote key={title} label={`${t.yaoCi} · ${title}`} passage={{ trad, hans }} />
      ))}
    </View>
  );
}

function Quote({ label, passage }: { label: string; passage: Passage }) {
  const styles = useStyles(classicStyles);
  return (
    <View style={styles.quote}>
      <Text style={styles.label}>{label}</Text>
      <OriginalText {...passage} style={styles.original} />
    </View>
  );
}

function Told({ label, text }: { label: string; text: string }) {
  const styles = useStyles(classicStyles);
  return (
    <View>
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.plain}>{text}</Text>
    </View>
  );
}

const classicStyles = sheetOf((c) => ({
  title: { marginBottom: 0 },
  hexagram: { gap: 8, marginTop: 14 },
  name: { fontSize: 16, lineHeight: 24, fontWeight: '900', color: c.ink },
  quote: { paddingLeft: 12, borderLeftWidth: 2, borderLeftColor: c.brand },
  label: { fontSize: 12, lineHeight: 18, color: c.muted },
  original: { fontSize: 17, lineHeight: 28, color: c.ink },
  plain: { fontSize: 15, lineHeight: 24, color: c.inkSoft },
}));
