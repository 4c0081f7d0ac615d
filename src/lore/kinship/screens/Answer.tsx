import { View } from 'react-native';
import { Text } from '@/ui/text/Text';
import { clausesOf, joined, Words } from '@/ui/text/Words';
import type { ScreenProps } from '@/ui/theme/screen';
import { sheetOf } from '@/ui/theme/styles';
import { useTheme } from '@/ui/theme/theme';
import type { Answer as LibraryAnswer } from '../library';
import { nearAnswer } from '../nearRelatives';
import type { Speaker, Step } from '../steps';
import { kinshipOf, type Titles } from '../titles';
import { TEXTS } from './kinshipTexts';
import { useLibrary } from './useLibrary';

interface AnswerProps {
  lang: ScreenProps['lang'];
  steps: readonly Step[];
  speaker: Speaker;
}

/** What the user and the relative at the end of the way call each other. */
export function Answer({ lang, steps, speaker }: AnswerProps) {
  const { c, styles: shared } = useTheme();
  const near = nearAnswer(steps, speaker);
  return (
    <View style={[shared.card, answerStyles(c).card]} aria-live="polite" testID="kin-result">
      {near ? (
        <BothWays lang={lang} answer={near} />
      ) : (
        <Far lang={lang} steps={steps} speaker={speaker} />
      )}
    </View>
  );
}

/** Only the library knows those who are farther away. */
function Far({ lang, steps, speaker }: AnswerProps) {
  const { styles } = useTheme();
  const library = useLibrary();
  return library ? (
    <BothWays lang={lang} answer={library.answerOf(steps, speaker)} />
  ) : (
    <Text style={styles.hint}>{TEXTS[lang].loading}</Text>
  );
}

function BothWays({ lang, answer }: { lang: ScreenProps['lang']; answer: LibraryAnswer }) {
  const t = TEXTS[lang];
  const { styles } = useTheme();
  const found = kinshipOf(answer);
  if (!found) return <Text style={styles.hint}>{t.none}</Text>;
  return (
    <>
      <Called lang={lang} label={t.call} titles={found.call} first />
      <Called lang={lang} label={t.callMe} titles={found.callMe} />
      {found.self && <Text style={styles.hint}>{t.self}</Text>}
    </>
  );
}

interface CalledProps {
  lang: ScreenProps['lang'];
  label: string;
  titles: Titles;
  first?: boolean;
}

function Called({ lang, label, titles: { spoken, exact }, first = false }: CalledProps) {
  const styles = answerStyles(useTheme().c);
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
          <Words words={clausesOf(TEXTS[lang].exact(exact.join('、')))} style={styles.exact} />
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
