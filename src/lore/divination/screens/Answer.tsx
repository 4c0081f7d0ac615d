/*
 * Draws the heading and the plain answer of a reading, with its tone as a coloured tag. ToneTag
 * can also stand alone, as it does beside each role in the Qimen reading. The language decides
 * which set of tone words is used, the tone which word and colour.
 */
import { View } from 'react-native';
import { useLang } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { MATTERS } from '../matters';
import { type MatterReading, TONE_WORDS, type Tone } from '../reading';

interface AnswerProps {
  /**
   * Asks for just these three fields, so a method can pass its own fuller reading.
   */
  reading: Pick<MatterReading, 'matter' | 'tone' | 'plainSummary'>;
  /** What the method calls its tones. */
  toneWords?: Readonly<Record<Tone, string>>;
}

/** What a reading comes to, in plain words. */
export function Answer({ reading, toneWords = TONE_WORDS }: AnswerProps) {
  const lang = useLang();
  const { styles: shared } = useTheme();
  const styles = useStyles(answerStyles);
  const { matter, tone, plainSummary } = reading;
  // Only the matter is translated. The plain summary is printed as it comes, which is why the
  // English title says that it is in Chinese.
  const about = MATTERS[matter][lang];
  return (
    <>
      <View style={shared.headRow}>
        <Text style={[shared.cardTitle, styles.title]} role="heading">
          {lang === 'en' ? `Reading · ${about} (in Chinese)` : `白话解读 · ${about}`}
        </Text>
        <ToneTag tone={tone} words={toneWords} />
      </View>
      <Text style={styles.answer}>{plainSummary}</Text>
    </>
  );
}

const ENGLISH: Record<Tone, string> = {
  good: 'Rather favourable',
  mixed: 'Mixed',
  hard: 'Rather difficult',
};

interface ToneTagProps {
  tone: Tone;
  words: Readonly<Record<Tone, string>>;
  /**
   * In English this replaces words altogether, so special words need their own English beside
   * them, or the default set is shown.
   */
  english?: Readonly<Record<Tone, string>>;
}

export function ToneTag({ tone, words, english = ENGLISH }: ToneTagProps) {
  const styles = useStyles(answerStyles);
  const lang = useLang();
  // The sheet below has a colour under the name of each tone, so a new tone needs an entry there
  // too.
  return <Text style={[styles.tone, styles[tone]]}>{(lang === 'en' ? english : words)[tone]}</Text>;
}

const answerStyles = sheetOf((c) => ({
  title: { marginBottom: 0 },
  answer: { marginTop: 8, fontSize: 17, lineHeight: 28, color: c.ink },
  tone: { flexShrink: 0, fontSize: 12, lineHeight: 18, fontWeight: '800' },
  good: { color: c.ok },
  mixed: { color: c.gold },
  hard: { color: c.danger },
}));
