import { View } from 'react-native';
import type { DateText } from '@/base/dates';
import { lateModule, nextPicture } from '@/base/lateModule';
import { useTheme } from '@/ui/theme/theme';
import { useModule } from '@/ui/timing/useModule';

/** Its table is big, so the card is loaded after the first picture. */
const CARD = lateModule(async () => {
  await nextPicture();
  return import('./OnThisDay');
});

/** As high as most days' card, so that nothing below moves when it comes. */
const HEIGHT = 332;

/** What happened on this day of the year. */
export function OnThisDayCard({ date }: { date: DateText }) {
  const { c, styles: shared } = useTheme();
  const [card, missing] = useModule(CARD);
  if (card) return <card.OnThisDay date={date} />;
  return <View style={[shared.card, { height: Math.round(HEIGHT * c.fontScale) }]}>{missing}</View>;
}
