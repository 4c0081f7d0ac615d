/*
 * Lays out one successful analysis as a column of cards, from the summary through the counting to
 * the readings and notes. Every section gets the same analysis and only picks from it, so nothing
 * is computed again and no state is kept. Card gives the sections with a title their common head
 * and lead. Text that may hold a name goes through NameText or OriginalText, and text with terms
 * goes through TermText.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { TermText } from '@/ui/glossary';
import { useLang, useTexts } from '@/ui/text/contexts';
import { InChinese } from '@/ui/text/InChinese';
import { OriginalText } from '@/ui/text/OriginalText';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import type { GridKey, NameAnalysis } from '../analyzeName';
import { GRID_ROLES, PLAIN_LABEL } from '../plainReadings';
import { source } from '../source';
import { GridDiagram } from './GridDiagram';
import { LuckBadge } from './LuckBadge';
import { NameText } from './NameText';
import { TEXTS } from './nameTexts';

interface ResultProps {
  analysis: NameAnalysis;
}

/** How a name was counted and what tradition says of it, each step with a word on what it is. */
export function NameResult(props: ResultProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  // The cards follow the steps of the count: strokes, grids, elements, then what each number says.
  // Talents and Notes bring their own card, because the first puts a badge in its head and the
  // second may have no heading at all.
  return (
    <View style={shared.cards} testID="name-result">
      <View style={shared.card} testID="name-summary">
        <InChinese />
        <NameText text={props.analysis.summary} style={shared.paragraph} />
      </View>
      <Card title={t.characters} lead={t.charactersLead}>
        <Characters {...props} />
      </Card>
      <Card title={t.grids} lead={t.gridsLead}>
        <GridDiagram {...props} />
      </Card>
      <Talents {...props} />
      <Card title={t.readings} lead={t.readingsLead}>
        <Readings {...props} />
      </Card>
      <Notes {...props} />
    </View>
  );
}

interface CardProps {
  title: string;
  lead: string;
  /**
   * Stands at the far end of the title's row, and wraps below the title where the row is too
   * narrow.
   */
  badge?: ReactNode;
  children: ReactNode;
}

function Card({ title, lead, badge, children }: CardProps) {
  const { styles: shared } = useTheme();
  const styles = useStyles(resultStyles);
  return (
    <View style={shared.card}>
      <View style={styles.head}>
        <Text role="heading" style={styles.title}>
          <TermText text={title} />
        </Text>
        {badge}
      </View>
      <Text style={styles.lead}>{lead}</Text>
      {children}
    </View>
  );
}

function Characters({ analysis }: ResultProps) {
  const t = useTexts(TEXTS);
  const styles = useStyles(resultStyles);
  // One differing form is enough to give every character the extra line. In 张范 the first counts as
  // 張, so 范, which is its own form, gets the blank.
  const hasForms = analysis.chars.some(({ char, traditional }) => traditional !== char);
  // The surname's last character has index surnameLength - 1, so with a length of 2 the wider gap
  // follows index 1. The field source is renamed to counted here, since this module imports
  // another source.
  return (
    <View style={styles.characters}>
      {analysis.chars.map(({ char, traditional, strokes, source: counted }, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a character may come twice
          key={index}
          style={[styles.character, index === analysis.surnameLength - 1 && styles.surnameEnd]}
        >
          <OriginalText hans={char} trad={char} style={styles.char} />
          {/* A blank keeps the strokes of all characters on one line. */}
          {hasForms && (
            <Text style={styles.small}>
              {traditional === char ? ' ' : t.traditional(traditional)}
            </Text>
          )}
          <Text style={styles.strokes}>{t.strokes(strokes)}</Text>
          {counted === 'number' && <Text style={styles.small}>{t.numeral}</Text>}
        </View>
      ))}
    </View>
  );
}

function Talents({ analysis }: ResultProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(resultStyles);
  // The elements are one string of three characters in the order heaven, person, earth, and each
  // is a single UTF-16 unit, so charAt works: in 木火土, index 1 is 火. The luck is that of the whole
  // pattern, not of a number.
  const { elements, luck, picture, plain } = analysis.sancai;
  // The levels in the texts must have the same order as the elements, because the index alone
  // joins them. An arrow stands before each level but the first, so it points from the upper grid
  // to the one below.
  return (
    <Card title={t.sancai} lead={t.sancaiLead} badge={<LuckBadge luck={luck} />}>
      <View style={styles.talents}>
        {t.levels.map((level, index) => (
          <View key={level} style={styles.talent}>
            {index > 0 && <Text style={styles.arrow}>→</Text>}
            <View style={styles.element}>
              <Text style={styles.char}>{elements.charAt(index)}</Text>
              <Text style={styles.small}>{level}</Text>
            </View>
          </View>
        ))}
      </View>
      <Text style={styles.picture}>{t.picture(picture)}</Text>
      <TermText text={plain} style={shared.paragraph} />
    </Card>
  );
}

function Readings({ analysis }: ResultProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(resultStyles);
  const { grids } = analysis;
  // The order of the keys in GRID_ROLES is the order of the readings, and it also decides which of
  // two grids with the same number tells it in full. The cast is needed because Object.keys is
  // typed as plain strings.
  const keys = Object.keys(GRID_ROLES) as GridKey[];
  return (
    <>
      <Text style={styles.small}>{PLAIN_LABEL}</Text>
      {keys.map((key) => {
        // The heading shows value, the sum as counted, while lookup is the number whose reading
        // applies. They differ above 81: reduce81 takes 83 to 83 - 80 = 3.
        const { name, value, lookup, title, luck, formula, role, plain, crossLineage } = grids[key];
        // What a number says is told once: in a name of two characters, two grids always share theirs.
        const first = keys.find((each) => grids[each].lookup === lookup) ?? key;
        // The search includes the grid itself, so a number that occurs once finds its own key and
        // is told here. The earliest key wins, and its grid has been drawn above by the time a
        // later one refers to it. Comparing lookup and not value also joins 83 with 3.
        const isTold = first !== key;
        // A repeated number keeps its heading, badge, formula and role, and only the reading gives
        // way to the name of the grid that has it. The remark on other ratings goes with a full
        // reading, and is left out where crossLineage is set or the rating itself says that
        // opinions differ. English readers get the role in English before the Chinese one.
        return (
          <View key={key} style={styles.reading} testID={`name-reading-${key}`}>
            <View style={styles.head}>
              <Text role="heading" style={styles.gridTitle}>{`${name} ${value} · ${title}`}</Text>
              <LuckBadge luck={luck} />
            </View>
            <OriginalText hans={formula} trad={formula} style={styles.formula} />
            {lang === 'en' && <Text style={styles.role}>{GRID_ROLES[key].en}</Text>}
            <TermText text={role} style={styles.role} />
            <TermText
              text={isTold ? t.sameNumber(grids[first].name) : plain}
              style={shared.paragraph}
            />
            {!isTold && !crossLineage && luck !== '说法不一' && (
              <Text style={styles.small}>{source.otherRatings[lang]}</Text>
            )}
          </View>
        );
      })}
    </>
  );
}

/**
 * The disclaimer is shown even when there are no notes, so the card never disappears.
 */
function Notes({ analysis }: ResultProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(resultStyles);
  const { notes, disclaimer } = analysis;
  // Each note is its own key, so no two notes may have the same text. Without notes nothing stands
  // above the disclaimer in the card, and its top margin is dropped.
  return (
    <View style={shared.card}>
      {notes.length > 0 && (
        <Text role="heading" style={styles.notes}>
          {t.notes}
        </Text>
      )}
      {notes.map((note) => (
        <NameText key={note} text={`· ${note}`} style={styles.role} />
      ))}
      <Text style={[shared.footnote, notes.length === 0 && { marginTop: 0 }]}>{disclaimer}</Text>
    </View>
  );
}

/**
 * Four characters need 4 × 52 + 3 × 8 = 232 at a font scale of 1, and the 12 after the surname
 * make it 244. That margin adds to the gap of 8, so the surname is set off by 20. Cells grow to
 * fill the row, but the maximum keeps those of a short name from becoming very wide.
 */
const resultStyles = sheetOf((c) => ({
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 10,
    rowGap: 4,
  },
  title: { fontSize: 15, lineHeight: 22, fontWeight: '900', color: c.brand },
  lead: { marginTop: 4, marginBottom: 14, fontSize: 13, lineHeight: 20, color: c.muted },
  small: { fontSize: 12, lineHeight: 18, color: c.muted },

  characters: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  character: {
    flexGrow: 1,
    alignItems: 'center',
    // Four characters stand in one row also on a small phone.
    minWidth: Math.round(52 * c.fontScale),
    maxWidth: Math.round(96 * c.fontScale),
    paddingHorizontal: 2,
    paddingVertical: 8,
    borderRadius: 12,
    backgroundColor: c.cardAlt,
  },
  surnameEnd: { marginRight: 12 },
  char: { fontSize: 26, lineHeight: 34, fontWeight: '900', color: c.ink },
  strokes: { fontSize: 13, lineHeight: 19, fontWeight: '800', color: c.inkSoft },

  talents: { flexDirection: 'row', justifyContent: 'center' },
  talent: { flexDirection: 'row', alignItems: 'center' },
  arrow: { paddingHorizontal: 10, fontSize: 16, color: c.muted },
  element: { alignItems: 'center', minWidth: Math.round(48 * c.fontScale) },
  picture: {
    marginVertical: 14,
    fontSize: 16,
    lineHeight: 26,
    fontWeight: '700',
    color: c.ink,
  },

  reading: {
    gap: 4,
    marginTop: 14,
    paddingTop: 14,
    borderTopWidth: 1,
    borderTopColor: c.lineSoft,
  },
  gridTitle: { fontSize: 16, lineHeight: 23, fontWeight: '900', color: c.ink },
  formula: { fontSize: 13, lineHeight: 20, fontWeight: '700', color: c.gold },
  role: { fontSize: 13, lineHeight: 21, color: c.muted },
  notes: { marginBottom: 4, fontSize: 14, fontWeight: '800', color: c.inkSoft },
}));
