/*
 * Lists the two main trigrams with their elements, how they stand to each other, the remaining
 * ones and the basis of the cast, all read straight from the cast.
 */
import { View } from 'react-native';
import type { MeihuaCast } from '@/lore/divination/meihua/castMeihua';
import { withElement } from '@/lore/divination/trigrams';
import { DetailRow } from '@/ui/cards/DetailRow';
import { TermRow } from '@/ui/cards/TermRow';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { TEXTS } from '../divinationTexts';

/** How the trigrams stand to each other, and what the cast was counted out from. */
export function MeihuaTable({ cast }: { cast: MeihuaCast }) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  // The basis has one of two shapes, told apart by its method: with 'numbers' it carries the
  // numbers, otherwise it is treated as a moment. The others may be several and get a row of text
  // each.
  const { ti, yong, tiYong, others, basis } = cast;
  return (
    <View style={shared.card} testID="meihua-table">
      <Text style={shared.cardTitle} role="heading">
        {t.table}
      </Text>
      <TermRow term="体" label={t.ti} value={withElement(ti)} first />
      <TermRow term="用" label={t.yong} value={withElement(yong)} />
      <DetailRow label={t.tiYong} value={t.tiYongIs(tiYong)} />
      <DetailRow label={t.others} value={others.map(t.otherIs).join('\n')} />
      <DetailRow
        label={t.basis}
        value={basis.method === 'numbers' ? t.numbersOf(basis.numbers) : t.momentOf(basis)}
      />
    </View>
  );
}
