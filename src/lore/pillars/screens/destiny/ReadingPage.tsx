/*
 * Presents a natal chart as a written reading: a summary, a card of folding sections and a card of
 * book links. The interpretation comes from readChart, which is given the chart and the day; the
 * component only chooses the language of the headings and which folds start open. In English it
 * swaps the headings and adds a hint, while the summary and the paragraphs are shown as they come.
 */
import { View } from 'react-native';
import type { DateText } from '@/base/dates';
import { BookLinksCard } from '@/lore/books/screens/links/BookLinksCard';
import type { NatalPillars } from '@/lore/pillars/natal';
import { readChart, type SectionKey } from '@/lore/pillars/readings/readChart';
import { Fold } from '@/ui/cards/Fold';
import { Paragraphs } from '@/ui/reading/Paragraphs';
import { useLang } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';

/**
 * The Record type ties this table to SectionKey: a key added there without an English heading here
 * fails to compile. For any other language the title delivered by readChart is shown instead.
 */
const IN_ENGLISH: Record<SectionKey, string> = {
  personality: 'Personality',
  dayPillar: 'Day pillar',
  pattern: 'Chart structure',
  tenGods: 'Ten gods',
  learning: 'Learning',
  career: 'Career',
  wealth: 'Wealth',
  relationship: 'Relationships',
  health: 'Health',
  family: 'Family',
  shensha: 'Symbolic stars',
  nayin: 'Na Yin & palaces',
  tiaohou: 'Climate balance',
  advice: 'Favourable elements',
  missingHour: 'What the hour would tell',
};

/** How many sections are open before anybody taps. */
const OPEN_AT_FIRST = 2;

interface ReadingPageProps {
  chart: NatalPillars;
  today: DateText;
}

/** The chart in plain words, section by section. */
export function ReadingPage({ chart, today }: ReadingPageProps) {
  const lang = useLang();
  const { styles: shared } = useTheme();
  const styles = useStyles(readingStyles);
  // The order of the sections is kept and has an effect, since the index decides which folds start
  // open. With OPEN_AT_FIRST at 2, indexes 0 and 1 begin open and index 2 begins closed.
  const { summary, sections } = readChart(chart, today);
  return (
    <>
      <Text style={[shared.paragraph, styles.summary]}>{summary}</Text>
      {lang === 'en' && (
        <Text style={[shared.hint, styles.note]}>
          The reading is in Chinese. It follows the rules of the old books.
        </Text>
      )}
      <View style={styles.card}>
        {sections.map(({ key, title, paragraphs }, index) => (
          <Fold
            key={key}
            title={lang === 'en' ? IN_ENGLISH[key] : title}
            defaultOpen={index < OPEN_AT_FIRST}
            testID={`reading-${key}`}
          >
            <Paragraphs paragraphs={paragraphs} />
          </Fold>
        ))}
      </View>
      <BookLinksCard chart={chart} />
    </>
  );
}

const readingStyles = sheetOf((c) => ({
  summary: { marginVertical: 14 },
  note: { marginBottom: 14 },
  card: {
    paddingHorizontal: 16,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: c.line,
    backgroundColor: c.card,
  },
}));
