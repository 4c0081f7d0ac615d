/*
 * Draws a finished weighing from top to bottom: the parts side by side, their total, the verse
 * with its plain meaning, and the notes that apply. `weightWords` words both the parts and the
 * total for the current language. The component holds no state and expects a weight without an
 * error.
 */
import { View } from 'react-native';
import { clockShiftText } from '@/daily/calendar/hours/clockShiftTexts';
import type { BoneWeight } from '@/lore/lots/bones/boneWeight';
import { weightWords } from '@/lore/lots/bones/formatWeight';
import { useLang, useTexts } from '@/ui/text/contexts';
import { InChinese } from '@/ui/text/InChinese';
import { Text } from '@/ui/text/Text';
import { Words } from '@/ui/text/Words';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { TEXTS as SHARED_TEXTS } from '../classicsTexts';
import { TEXTS } from './boneTexts';

interface WeightsProps {
  weight: BoneWeight;
}

/** What each part of a birth weighs, what they come to, what the song says of that, and how it was reckoned. */
export function Weights({ weight }: WeightsProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(weightStyles);
  // `verse` may be missing, and a verse may lack its `lines`. The first case shows only `noVerse`;
  // the second shows `uncertain` in place of the lines but still gives the plain meaning.
  const { parts, total, verse } = weight;
  // `hasVariants` belongs to the verse and the other flags to the weight. Bringing them together
  // lets one loop test them all; without a verse the flag is undefined and its note drops out.
  const applies = { ...weight, hasVariants: verse?.hasVariants };
  // For a verse with variants and a birth in a leap month, but not in the late hour, this gives
  // the variants note, the leap month note, `byClock` and then the clock shift text.
  // `filter(Boolean)` removes the shift text if it is empty. Each note is also its own key below,
  // so two equal ones would clash.
  const notes = [
    ...NOTES.filter((note) => applies[note]).map((note) => t.notes[note]),
    t.byClock,
    clockShiftText(weight.clockShift, lang),
  ].filter(Boolean);
  return (
    <View style={styles.weights}>
      <View style={styles.parts}>
        {parts.map((part) => (
          <View key={part.part} style={styles.part}>
            <Text style={styles.basis}>{t.basis(part)}</Text>
            <View style={[styles.words, lang === 'en' && { columnGap: 4 }]}>
              <Words words={weightWords(part.qian, lang)} style={styles.weight} />
            </View>
          </View>
        ))}
      </View>
      <View style={styles.sum}>
        <Text style={styles.basis}>{t.total}</Text>
        <Text style={styles.total} role="heading" testID="bone-total">
          {weightWords(total, lang).join(lang === 'zh' ? '' : ' ')}
        </Text>
      </View>
      {verse ? (
        <>
          {verse.lines ? (
            <View>
              {verse.lines.map((line) => (
                <Text key={line} style={styles.verse}>
                  {line}
                </Text>
              ))}
            </View>
          ) : (
            <Text style={[shared.hint, styles.noVerse]}>{t.uncertain}</Text>
          )}
          <InChinese what={verse.lines ? 'The verse is' : 'It is'} style={{ marginBottom: 0 }} />
          <View style={styles.plain}>
            <Text style={styles.plainLabel}>{SHARED_TEXTS[lang].plainLabel}</Text>
            <Text style={shared.paragraph}>{verse.plain}</Text>
          </View>
        </>
      ) : (
        <Text style={[shared.hint, styles.noVerse]}>{t.noVerse}</Text>
      )}
      {notes.map((note) => (
        <Text key={note} style={styles.note}>
          {note}
        </Text>
      ))}
    </View>
  );
}

/**
 * The order here is the order on the screen. Each name must be both a flag in `applies` and a key
 * of `notes` in the texts of both languages; `as const` keeps the literal names, so that the type
 * checker can verify this.
 */
const NOTES = ['hasVariants', 'isLateHour', 'isLeapMonth'] as const;

/**
 * `flex: 1` gives the parts equal widths in their row, and `words` may wrap, so a longer English
 * weight breaks inside its box rather than widening it.
 */
const weightStyles = sheetOf((c) => ({
  weights: { gap: 14 },
  parts: { flexDirection: 'row', gap: 6 },
  part: {
    flex: 1,
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: 2,
    paddingVertical: 9,
    borderRadius: 12,
    backgroundColor: c.cardAlt,
  },
  basis: { textAlign: 'center', fontSize: 12, lineHeight: 18, color: c.muted },
  words: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  weight: { textAlign: 'center', fontSize: 15, lineHeight: 22, fontWeight: '800', color: c.ink },
  sum: { alignItems: 'center' },
  total: { fontSize: 32, lineHeight: 42, fontWeight: '900', color: c.brand },
  verse: {
    textAlign: 'center',
    fontSize: 19,
    lineHeight: 33,
    fontWeight: '800',
    color: c.ink,
  },
  plain: { gap: 4, padding: 14, borderRadius: 12, backgroundColor: c.cardAlt },
  plainLabel: { fontSize: 12, fontWeight: '800', color: c.muted },
  note: { fontSize: 12, lineHeight: 19, color: c.muted },
  noVerse: { textAlign: 'center' },
}));
