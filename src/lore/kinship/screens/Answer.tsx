/*
 * Shows what speaker and relative call each other for a way of steps. The written-down table is
 * asked first, in the render itself; where it gives null, Far takes over and asks the library once
 * that is there. Both sources give an answer of the same shape, so BothWays can pass either
 * through kinshipOf and draw one Called for each direction.
 */
import { View } from 'react-native';
import { useTexts } from '@/ui/text/contexts';
import { LiveView } from '@/ui/text/Live';
import { Text } from '@/ui/text/Text';
import { clausesOf, joined, Words } from '@/ui/text/Words';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import type { Answer as LibraryAnswer } from '../library';
import { nearAnswer } from '../nearRelatives';
import type { Speaker, Step } from '../steps';
import { kinshipOf, type Titles } from '../titles';
import { TEXTS } from './kinshipTexts';
import { useLibrary } from './useLibrary';

interface AnswerProps {
  steps: readonly Step[];
  speaker: Speaker;
}

/** What the user and the relative at the end of the way call each other. */
export function Answer({ steps, speaker }: AnswerProps) {
  const styles = useStyles(answerStyles);
  const { styles: shared } = useTheme();
  // Null means that the way is too long for the table. An answer with empty lists is still an
  // object, so it stays with BothWays and doesn't send the user on to the library.
  const near = nearAnswer(steps, speaker);
  return (
    <LiveView style={[shared.card, styles.card]} aria-live="polite" testID="kin-result">
      {near ? <BothWays answer={near} /> : <Far steps={steps} speaker={speaker} />}
    </LiveView>
  );
}

/** Only the library knows those who are farther away. */
function Far({ steps, speaker }: AnswerProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  // The hook stands in Far rather than in Answer, so a way that the table knows never calls it. As
  // long as there is no library, its second value takes the place of the loading hint whenever it
  // has something to show.
  const [library, missing] = useLibrary();
  if (library) return <BothWays answer={library.answerOf(steps, speaker)} />;
  return missing ?? <Text style={shared.hint}>{t.loading}</Text>;
}

function BothWays({ answer }: { answer: LibraryAnswer }) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  // Null and an empty list differ here. 老公的老公 gives null and the notice that there is no title,
  // while 老公的老婆 gives no titles but sets self, so a dash appears with the hint that the way leads
  // back.
  const found = kinshipOf(answer);
  if (!found) return <Text style={shared.hint}>{t.none}</Text>;
  return (
    <>
      <Called label={t.call} titles={found.call} first />
      <Called label={t.callMe} titles={found.callMe} />
      {found.self && <Text style={shared.hint}>{t.self}</Text>}
    </>
  );
}

interface CalledProps {
  label: string;
  titles: Titles;
  first?: boolean;
}

/**
 * The dash keeps a direction without titles visible under its label. The exact titles get a row of
 * their own only where there are some, so their sentence is never made from an empty list.
 */
function Called({ label, titles: { spoken, exact }, first = false }: CalledProps) {
  const t = useTexts(TEXTS);
  const styles = useStyles(answerStyles);
  return (
    <View>
      <Text style={styles.label}>{label}</Text>
      <View style={styles.titles}>
        <Words
          words={spoken.length > 0 ? joined(spoken, '/') : ['—']}
          style={[styles.title, first && styles.firstTitle]}
        />
      </View>
      {exact.length > 0 && (
        <View style={styles.titles}>
          <Words words={clausesOf(t.exact(exact))} style={styles.exact} />
        </View>
      )}
    </View>
  );
}

const answerStyles = sheetOf((c) => ({
  card: { gap: 12, marginTop: 16 },
  titles: { flexDirection: 'row', flexWrap: 'wrap' },
  label: { fontSize: 13, fontWeight: '700', color: c.muted },
  title: { fontSize: 18, lineHeight: 28, fontWeight: '800', color: c.ink },
  firstTitle: { fontSize: 28, lineHeight: 40, fontWeight: '900', color: c.brand },
  exact: { fontSize: 13, lineHeight: 20, color: c.muted },
}));
