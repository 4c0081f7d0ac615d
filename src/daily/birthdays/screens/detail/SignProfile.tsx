/*
 * Renders what a tradition says of a sign as a card that folds open: facts, keywords, an overview,
 * then labelled paragraphs and notes. The caller supplies all content as finished text; only the
 * labels are chosen here, by language. Paragraphs without a text are skipped together with their
 * label, so the caller leaves out what shouldn't appear.
 */
import { View } from 'react-native';
import { Fold } from '@/ui/cards/Fold';
import { useTexts } from '@/ui/text/contexts';
import { InChinese } from '@/ui/text/InChinese';
import { Text } from '@/ui/text/Text';
import { Words } from '@/ui/text/Words';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';

interface SignProfileProps {
  title: string;
  /** The facts, in one line. */
  meta: string;
  texts: ProfileTexts;
  /**
   * Already joined to one text, unlike the strengths and blind spots, which arrive as lists.
   */
  compatible: string;
  challenging: string;
  /**
   * Each note is also its React key, so the same note mustn't be passed twice.
   */
  notes: readonly string[];
  testID: string;
}

/** What a tradition says of those born under a sign; what doesn't fit the person is missing. */
interface ProfileTexts {
  keywords: readonly string[];
  overview: string;
  personality: string;
  /**
   * From here on a field may be missing; those above are required, and the component uses them
   * without a check.
   */
  strengths?: readonly string[];
  blindSpots?: readonly string[];
  love?: string;
  work?: string;
  school?: string;
  friendship?: string;
}

/** Tells of the sign of a birthday, once it is opened. */
export function SignProfile({
  title,
  meta,
  texts,
  compatible,
  challenging,
  notes,
  testID,
}: SignProfileProps) {
  const { styles: shared } = useTheme();
  const styles = useStyles(profileStyles);
  const labels = useTexts(LABELS);
  // Pairs of label and text, in the order shown. Lists become one line, so two strengths “甲” and
  // “乙” read “甲；乙”; a missing list stays undefined through `?.` and its paragraph is dropped
  // below. A new kind of paragraph needs a row here, a field in ProfileTexts and a label in both
  // languages.
  const paragraphs = [
    [labels.personality, texts.personality],
    [labels.strengths, texts.strengths?.join('；')],
    [labels.blindSpots, texts.blindSpots?.join('；')],
    [labels.love, texts.love],
    [labels.work, texts.work],
    [labels.school, texts.school],
    [labels.friendship, texts.friendship],
    [labels.compatible, compatible],
    [labels.challenging, challenging],
  ];
  return (
    <View style={[shared.card, styles.card]}>
      <Fold title={title} testID={testID}>
        <InChinese />
        <Text style={shared.hint}>{meta}</Text>
        <View style={styles.keywords}>
          <Words words={texts.keywords} style={styles.keyword} />
        </View>
        <Text style={shared.paragraph}>{texts.overview}</Text>
        {paragraphs.map(
          ([label, text]) =>
            text && (
              <View key={label} style={styles.labelled}>
                <Text style={styles.label}>{label}</Text>
                <Text style={shared.paragraph}>{text}</Text>
              </View>
            ),
        )}
        {notes.map((note) => (
          <Text key={note} style={shared.footnote}>
            {note}
          </Text>
        ))}
      </Fold>
    </View>
  );
}

/**
 * The labels are React keys of the paragraphs as well, so they have to differ from each other
 * within a language.
 */
const LABELS = {
  zh: {
    personality: '性格',
    strengths: '长处',
    blindSpots: '容易忽略的地方',
    love: '感情',
    work: '工作',
    school: '学习与打工',
    friendship: '相处',
    compatible: '相合',
    challenging: '需要磨合',
  },
  en: {
    personality: 'Personality',
    strengths: 'Strengths',
    blindSpots: 'Blind spots',
    love: 'Love',
    work: 'Work',
    school: 'School and first jobs',
    friendship: 'Friendship',
    compatible: 'Harmonious',
    challenging: 'Challenging',
  },
};

/**
 * `card` comes after the shared card style in the array and so overrides its vertical padding.
 */
const profileStyles = sheetOf((c) => ({
  card: { paddingVertical: 0 },
  keywords: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginVertical: 12 },
  keyword: {
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: 999,
    borderWidth: 1,
    borderColor: c.goldSoft,
    fontSize: 13,
    color: c.inkSoft,
  },
  labelled: { marginTop: 12 },
  label: { marginBottom: 2, fontSize: 13, fontWeight: '800', color: c.brand },
}));
