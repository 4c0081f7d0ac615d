/*
 * Draws the pieces that chart pages are put together from: titled cards, findings with their
 * explanation, and lists of aspects, bodies and facts. The components hold no state. They take
 * chart data or finished strings as props, and fixed wording from TEXTS in the current language.
 * The lists return bare rows without a container, so the space between rows comes from what
 * surrounds them, such as the gap in the card of a Section.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { AspectHit } from '@/lore/astrology/chart/aspects';
import type { ChartBody } from '@/lore/astrology/chart/chartBody';
import type { CompositeBody } from '@/lore/astrology/chart/composite';
import type { NatalBody } from '@/lore/astrology/chart/natalChart';
import { SectionTitle } from '@/ui/page/SectionTitle';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { TEXTS } from './natalTexts';

/** A titled card. */
export function Section({ title, children }: { title: string; children: ReactNode }) {
  const styles = useStyles(rowStyles);
  const { styles: shared } = useTheme();
  return (
    <>
      <SectionTitle>{title}</SectionTitle>
      <View style={[shared.card, styles.rows]}>{children}</View>
    </>
  );
}

/** A finding, and below it what it means. */
export function Finding({ title, text }: { title: string; text: string }) {
  const styles = useStyles(rowStyles);
  return (
    <View>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

/**
 * The caller words the titles, so one list can serve aspects within a chart as well as those
 * between two charts.
 */
interface AspectsProps {
  aspects: readonly AspectHit[];
  /** Names the two bodies and their aspect. */
  title: (hit: AspectHit) => string;
}

/**
 * An empty list shows just the hint that there are no aspects. Otherwise the kinds of aspect are
 * explained once, above the findings. Each key joins the two body ids, so a pair may occur only
 * once in a list.
 */
export function Aspects({ aspects, title }: AspectsProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  if (aspects.length === 0) return <Text style={shared.hint}>{t.noAspects}</Text>;
  return (
    <>
      <Text style={shared.hint}>{t.aspectKinds}</Text>
      {aspects.map((hit) => (
        <Finding key={hit.aId + hit.bId} title={title(hit)} text={t.aspectMeaning(hit)} />
      ))}
    </>
  );
}

/**
 * The marks are optional, so bodies of a birth chart and of a composite chart fit the same rows; a
 * mark is drawn only where its field is set.
 */
type ShownBody = ChartBody &
  Partial<Pick<NatalBody, 'dignity' | 'retrograde'> & Pick<CompositeBody, 'uncertain'>>;

interface BodiesProps {
  bodies: readonly ShownBody[];
  /** Leaves out what each of them stands for. */
  brief?: boolean;
}

/** Where the bodies of a chart stand. */
export function Bodies({ bodies, brief = false }: BodiesProps) {
  const t = useTexts(TEXTS);
  const styles = useStyles(rowStyles);
  // The marks are taken off first; what remains is handed to the texts as the body. The house may
  // be missing too, and as houses count from 1, testing it for truth loses none.
  return bodies.map(({ uncertain, dignity, retrograde, ...body }) => (
    <View key={body.id} style={styles.body}>
      <Text style={styles.symbol} aria-hidden>
        {body.symbol}
      </Text>
      <View style={styles.facts}>
        <View style={styles.line}>
          <Text style={styles.title}>{`${t.body(body)}  ${t.position(body.position)}`}</Text>
          {uncertain && <Text style={styles.mark}>{t.timeUnknown}</Text>}
          {dignity && (
            <Text style={[styles.mark, STRONG.has(dignity) && styles.strong]}>
              {t.dignity(dignity)}
            </Text>
          )}
          {retrograde && <Text style={[styles.mark, styles.retrograde]}>{t.retro}</Text>}
          {body.house && <Text style={[styles.mark, styles.house]}>{t.house(body.house)}</Text>}
        </View>
        {!brief && <Text style={styles.text}>{t.bodyTheme(body)}</Text>}
      </View>
    </View>
  ));
}

/**
 * Compared with the dignity from the chart data before it is translated, so these stay Chinese in
 * the English version as well.
 */
const STRONG: ReadonlySet<string> = new Set(['入庙', '耀升']);

/** Names in a column, and beside each what there is to say. */
export function Facts({ rows }: { rows: readonly (readonly [name: string, text: string])[] }) {
  const styles = useStyles(rowStyles);
  // One long name widens the column in all rows, so that the texts stay lined up. 上升点 has 3
  // characters and keeps the width of 48; Ascendant has 9 and brings it to 100.
  const hasWords = rows.some(([name]) => name.length > 4);
  return rows.map(([name, text]) => (
    <View key={name} style={styles.fact}>
      <Text style={[styles.name, hasWords && styles.words]}>{name}</Text>
      <Text style={styles.beside}>{text}</Text>
    </View>
  ));
}

/**
 * Fixed widths are multiplied by the font scale, or enlarged text would no longer fit its column:
 * at 1.5 the 48 becomes 72. The automatic left margin of house pushes that mark to the right end
 * of its line.
 */
const rowStyles = sheetOf((c) => ({
  rows: { gap: 12 },
  title: { fontSize: 15, lineHeight: 22, fontWeight: '800', color: c.ink },
  text: { fontSize: 13, lineHeight: 20, color: c.muted },
  body: { flexDirection: 'row', gap: 10 },
  symbol: {
    width: Math.round(22 * c.fontScale),
    textAlign: 'center',
    fontSize: 18,
    lineHeight: 22,
    color: c.gold,
  },
  facts: { flex: 1 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
  mark: { fontSize: 12, lineHeight: 22, fontWeight: '800', color: c.muted },
  strong: { color: c.ok },
  retrograde: { color: c.danger },
  house: { marginLeft: 'auto', fontWeight: '400' },
  fact: { flexDirection: 'row', gap: 10 },
  name: {
    width: Math.round(48 * c.fontScale),
    fontSize: 14,
    lineHeight: 21,
    fontWeight: '800',
    color: c.ink,
  },
  // Ascendant and Midheaven are longer than any name in Chinese.
  words: { width: Math.round(100 * c.fontScale) },
  beside: { flex: 1, fontSize: 14, lineHeight: 21, color: c.muted },
}));
