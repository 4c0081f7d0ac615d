/*
 * Lays the pillars out as a table made of columns: one with the row labels, then one for each key
 * in PILLAR_KEYS. No row element ties the columns together. The cells line up because labels and
 * pillars use the same line heights from top to bottom and the same padding. A pillar that
 * pillarDetails doesn't return keeps its column, with dashes in place of the characters.
 */
import { View } from 'react-native';
import { GAN_WUXING, ZHI_WUXING } from '@/daily/calendar/ganZhi';
import { type NatalPillars, PILLAR_KEYS } from '@/lore/pillars/natal';
import { type PillarDetail, pillarDetails } from '@/lore/pillars/pillarDetails';
import { Term } from '@/ui/glossary';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { Capped, useStyles, useTheme } from '@/ui/theme/theme';
import { elementInk } from '../elementInk';
import { TEXTS } from './destinyTexts';

/** Keeps the height of a line. */
const EMPTY = '\u00a0';

/** The four pillars side by side, in the colours of their elements. */
export function PillarsCard(props: { chart: NatalPillars }) {
  // Columns is a component of its own so that its theme hooks run beneath Capped. Called in this
  // function, they would run outside it and miss the cap.
  return (
    <Capped max={1.15}>
      <Columns {...props} />
    </Capped>
  );
}

function Columns({ chart }: { chart: NatalPillars }) {
  const t = useTexts(TEXTS);
  const styles = useStyles(pillarStyles);
  // Columns follow the order of PILLAR_KEYS, not that of the details, and find gives undefined for
  // a missing pillar, which Column handles.
  const details = pillarDetails(chart);
  // The first label is a blank line beside the pillars' names; without it all the labels would
  // stand one row too high.
  return (
    <View style={styles.card} testID="pillars">
      <View style={styles.names}>
        <Text style={styles.name}>{EMPTY}</Text>
        <Term name="十神" style={styles.god}>
          {t.tenGod}
        </Term>
        <Term name="天干" style={[styles.god, styles.ofCharacter]}>
          {t.stem}
        </Term>
        <Term name="地支" style={[styles.god, styles.ofCharacter]}>
          {t.branch}
        </Term>
        <Term name="藏干" style={styles.god}>
          {t.hidden}
        </Term>
      </View>
      {PILLAR_KEYS.map((key) => (
        <Column
          key={key}
          name={t.pillar(key)}
          pillar={details.find((pillar) => pillar.key === key)}
        />
      ))}
    </View>
  );
}

/**
 * The name is passed apart from the pillar so that a column without a pillar still has its
 * heading.
 */
interface ColumnProps {
  name: string;
  /** Missing where the hour isn't known. */
  pillar: PillarDetail | undefined;
}

function Column({ name, pillar }: ColumnProps) {
  const { c } = useTheme();
  const t = useTexts(TEXTS);
  const styles = useStyles(pillarStyles);
  const ink = elementInk(c);
  // The blank line takes the place of the ten god, so that the two dashes stand level with the
  // stems and branches. Nothing follows for the hidden stems, as this is the end of the column.
  if (!pillar) {
    return (
      <View style={styles.column}>
        <Text style={styles.name}>{name}</Text>
        <Text style={styles.god}>{EMPTY}</Text>
        <Text style={[styles.character, styles.unknown]}>—</Text>
        <Text style={[styles.character, styles.unknown]}>—</Text>
      </View>
    );
  }
  // A pillar without a shiShen is the day's own, whose stem is what the others are compared with;
  // it gets the word for self and a background. Stem and branch are coloured separately, since
  // their elements can differ. Hidden stems take one line each, so columns may end at different
  // heights.
  const { gan, zhi, shiShen, hidden } = pillar;
  return (
    <View style={[styles.column, !shiShen && styles.self]}>
      <Text style={styles.name}>{name}</Text>
      <Text style={[styles.god, !shiShen && styles.selfGod]}>{shiShen ?? t.self}</Text>
      <Text style={[styles.character, { color: ink[GAN_WUXING[gan]] }]}>{gan}</Text>
      <Text style={[styles.character, { color: ink[ZHI_WUXING[zhi]] }]}>{zhi}</Text>
      {hidden.map((each) => (
        <Text key={each.gan} style={styles.god}>
          <Text style={[styles.hidden, { color: ink[GAN_WUXING[each.gan]] }]}>{each.gan}</Text>
          {` ${each.shiShen}`}
        </Text>
      ))}
    </View>
  );
}

/**
 * A change to the line height of name, god or character must be made for the labels too:
 * ofCharacter repeats the 46 of character, and the other rows share 20. Down to the end of the
 * branch that makes 20 + 20 + 46 + 46 = 132 on both sides.
 */
const pillarStyles = sheetOf((c) => ({
  card: {
    flexDirection: 'row',
    paddingVertical: 12,
    paddingHorizontal: 8,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: c.line,
    backgroundColor: c.card,
  },
  names: { paddingVertical: 8, paddingRight: 2 },
  column: { flex: 1, alignItems: 'center', paddingVertical: 8, borderRadius: 12 },
  // The day's pillar is the person.
  self: { backgroundColor: c.cardAlt },
  name: { fontSize: 12, lineHeight: 20, fontWeight: '700', color: c.muted },
  god: { fontSize: 12, lineHeight: 20, color: c.muted },
  selfGod: { fontWeight: '900', color: c.brand },
  character: { fontSize: 34, lineHeight: 46, fontWeight: '700' },
  // Stands beside a character's middle.
  ofCharacter: { lineHeight: 46 },
  unknown: { color: c.faint },
  hidden: { fontWeight: '800' },
}));
