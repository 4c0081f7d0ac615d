/*
 * Draws a finished count as one card: the moment it is for, the answer with its verdict and plain
 * meaning, the three positions on the way there, and the verse. Nothing is counted here; `count`
 * comes with its positions worked out, and the card only picks words and colours. The position of
 * the hour is used twice, as the heading and as the highlighted end of the row of steps.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { View } from 'react-native';
import type { XiaoLiuRenCount } from '@/lore/divination/xlr/xiaoLiuRen';
import { Term } from '@/ui/glossary';
import { useTexts } from '@/ui/text/contexts';
import { InChinese } from '@/ui/text/InChinese';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { TEXTS } from '../divinationTexts';

/** Where the count has ended, what that means, and the way there. */
export function CountCard({ count }: { count: XiaoLiuRenCount }) {
  const t = useTexts(TEXTS);
  const { c, styles: shared } = useTheme();
  const styles = useStyles(countStyles);
  const { basis, month, day, hour } = count;
  // The hour alone is the answer, so the heading, meaning and verse come from it. Month and day
  // appear only as steps.
  const { name, verdict, verse, plain } = hour;
  // The labels in `t.xlrSteps` are matched to month, day and hour by index and serve as keys, so
  // they must keep that order and differ from each other. Index 0 has no arrow before it; index 2
  // gets the brand colours.
  return (
    <View style={[shared.card, styles.card]} testID="xlr-count">
      <Text style={styles.moment}>{t.xlrMoment(basis)}</Text>
      <View style={styles.head}>
        <Text style={styles.name} role="heading">
          {t.xlrName(name)}
        </Text>
        <Text style={[styles.verdict, verdict === '吉' ? styles.good : styles.hard]}>
          {t.xlrVerdict(verdict)}
        </Text>
      </View>
      <InChinese style={{ marginBottom: 0 }} />
      <Text style={styles.plain}>{plain}</Text>
      <View style={styles.steps}>
        {[month, day, hour].map((position, index) => (
          <View key={t.xlrSteps[index]} style={styles.step}>
            {index > 0 && <Ionicons name="chevron-forward" size={14} color={c.faint} aria-hidden />}
            <View style={[styles.box, index === 2 && styles.last]}>
              <Text style={[styles.label, index === 2 && styles.lastText]}>
                {t.xlrSteps[index]}
              </Text>
              <Term
                name={position.name}
                style={[styles.position, index === 2 && styles.lastText]}
              />
            </View>
          </View>
        ))}
      </View>
      <Text style={styles.verse}>{verse}</Text>
      <Text style={styles.note}>{t.xlrNote}</Text>
    </View>
  );
}

/**
 * `good`, `hard`, `last` and `lastText` are laid over a base style and must come after it in the
 * style arrays, where the later entry wins. `minWidth: 0` lets a step shrink below the width of
 * its content, so that three fit in a row.
 */
const countStyles = sheetOf((c) => ({
  card: { gap: 12 },
  moment: { fontSize: 13, lineHeight: 20, color: c.muted },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 12 },
  name: { fontSize: 34, lineHeight: 44, fontWeight: '900', color: c.ink },
  verdict: { fontSize: 18, lineHeight: 26, fontWeight: '900' },
  good: { color: c.ok },
  hard: { color: c.danger },
  plain: { fontSize: 17, lineHeight: 28, color: c.ink },
  steps: { flexDirection: 'row', gap: 6 },
  step: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 4, minWidth: 0 },
  box: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: 8,
    borderRadius: 12,
    backgroundColor: c.cardAlt,
  },
  last: { backgroundColor: c.brand },
  label: { fontSize: 11, lineHeight: 16, color: c.muted },
  position: { fontSize: 16, lineHeight: 24, fontWeight: '800', color: c.ink },
  lastText: { color: c.onBrand },
  verse: { fontSize: 16, lineHeight: 27, color: c.inkSoft },
  note: { fontSize: 12, lineHeight: 19, color: c.muted },
}));
