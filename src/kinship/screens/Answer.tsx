/*
 * Shows the result of `calc` for a way of steps and a speaker: one block of titles for each
 * direction, both drawn by `Called`. A hint takes their place while the library is still null or
 * when it finds nothing.
 */
import { View } from 'react-native';
import { Text } from '@/ui/text/Text';
import { clausesOf, joined, Words } from '@/ui/text/Words';
import type { ScreenProps } from '@/ui/theme/screen';
import { sheetOf } from '@/ui/theme/styles';
import { useTheme } from '@/ui/theme/theme';
import type { Speaker, Step } from '../steps';
import type { Titles } from '../titles';
import { TEXTS } from './kinshipTexts';

interface AnswerProps {
  lang: ScreenProps['lang'];
  /** Null until the library is there. */
  titles: typeof import('../titles') | null;
  steps: readonly Step[];
  speaker: Speaker;
}

/** What the user and the relative at the end of the way call each other. */
export function Answer({ lang, titles, steps, speaker }: AnswerProps) {
  const t = TEXTS[lang];
  const { c, styles: shared } = useTheme();
  // Falsy in two cases, while `titles` is null and when `calc` has no answer; the hint below tells
  // them apart by checking `titles` again.
  const found = titles?.calc(steps, speaker);
  return (
    <View style={[shared.card, answerStyles(c).card]} aria-live="polite" testID="kin-result">
      {found ? (
        <>
          <Called lang={lang} label={t.call} titles={found.call} first />
          <Called lang={lang} label={t.callMe} titles={found.callMe} />
          {found.self && <Text style={shared.hint}>{t.self}</Text>}
        </>
      ) : (
        <Text style={shared.hint}>{titles ? t.none : t.loading}</Text>
      )}
    </View>
  );
}

interface CalledProps {
  lang: ScreenProps['lang'];
  label: string;
  titles: Titles;
  /**
   * Marks the upper block, whose titles are larger and in the brand colour.
   */
  first?: boolean;
}

/**
 * Without spoken titles a dash fills the row, so that the label doesn't stand over nothing;
 * without exact ones their row is left out. `firstTitle` comes after `title` in the style list
 * because later styles win.
 */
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
