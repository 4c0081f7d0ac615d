import { View } from 'react-native';
import { Text } from '@/ui/text/Text';
import type { ScreenProps } from '@/ui/theme/screen';
import { sheetOf } from '@/ui/theme/styles';
import { useTheme } from '@/ui/theme/theme';
import { MATTERS } from '../matters';
import { type MatterReading, TONE_WORDS, type Tone } from '../reading';

interface AnswerProps {
  lang: ScreenProps['lang'];
  reading: Pick<MatterReading, 'matter' | 'tone' | 'plainSummary'>;
  /** What the method calls its tones. */
  toneWords?: Readonly<Record<Tone, string>>;
}

/** What a reading comes to, in plain words. */
export function Answer({ lang, reading, toneWords = TONE_WORDS }: AnswerProps) {
  const { c, styles: shared } = useTheme();
  const styles = answerStyles(c);
  const { matter, tone, plainSummary } = reading;
  const about = MATTERS[matter][lang];
  return (
    <>
      <View style={styles.head}>
        <Text style={[shared.cardTitle, styles.title]} role="heading">
          {lang === 'en' ? `Plain reading · ${about} (in Chinese)` : `白话解读 · ${about}`}
        </Text>
        <ToneTag tone={tone} words={toneWords} />
      </View>
      <Text style={styles.answer}>{plainSummary}</Text>
    </>
  );
}

interface ToneTagProps {
  tone: Tone;
  words: Readonly<Record<Tone, string>>;
}

export function ToneTag({ tone, words }: ToneTagProps) {
  const styles = answerStyles(useTheme().c);
  return <Text style={[styles.tone, styles[tone]]}>{words[tone]}</Text>;
}

const answerStyles = sheetOf((c) => ({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  title: { flexShrink: 1, marginBottom: 0 },
  answer: { marginTop: 8, fontSize: 17, lineHeight: 28, color: c.ink },
  tone: { flexShrink: 0, fontSize: 12, lineHeight: 18, fontWeight: '800' },
  good: { color: c.ok },
  mixed: { color: c.gold },
  hard: { color: c.danger },
}));
