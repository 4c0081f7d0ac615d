import { View } from 'react-native';
import type { CastReading } from '@/lore/divination/reading';
import { GlossaryList, HowToRead } from '@/ui/glossary';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useResponsive } from '@/ui/theme/responsive';
import { useTheme } from '@/ui/theme/theme';
import { TEXTS } from './divinationTexts';

const TERMS = {
  liuyao: '用神 世 应 六亲 六神 动爻 本卦 变卦 互卦 旬空 月破 伏神 月建 日辰 原神 忌神',
  meihua: '体 用 本卦 互卦 变卦 动爻 五行',
  xlr: '小六壬 大安 留连 速喜 赤口 小吉 空亡 时辰',
};

interface HelpProps {
  mode: keyof typeof TERMS;
  /** Its terms are explained, too. */
  reading: CastReading | null;
}

/** How a cast is read, and what its words mean. Before a cast there is room for it in a wide window. */
export function Help({ mode, reading }: HelpProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const { wide } = useResponsive();
  const points = reading?.points.map(({ text, basis }) => `${text} ${basis}`) ?? [];
  return (
    // The first card brings a distance of its own, which the page already keeps.
    <View style={{ marginTop: -14 }}>
      <HowToRead {...t.howTo[mode]} defaultOpen={wide && !reading} />
      <GlossaryList
        terms={TERMS[mode].split(' ')}
        text={[reading?.plainSummary, ...points].join('\n')}
        title={t.glossary}
      />
      <Text style={shared.footnote}>{t.note}</Text>
    </View>
  );
}
