import { type StyleProp, type TextStyle, View } from 'react-native';
import { secondDateIn } from '@/daily/calendar/englishNames';
import { useLang } from '@/ui/text/contexts';
import { joined, Words } from '@/ui/text/Words';
import type { AnniversaryWithNext } from '../nextAnniversary';

interface NextDateProps {
  item: Pick<AnniversaryWithNext, 'calendar' | 'next'>;
  /** Stands before the date on the same line. */
  label?: string;
  style: StyleProp<TextStyle>;
}

/**
 * "2025-10-06 · 八月十五"; a day of the Gregorian calendar needs no second date. Where large letters
 * don't fit on one line, it breaks between the two.
 */
export function NextDate({ item: { calendar, next }, label = '', style }: NextDateProps) {
  const lang = useLang();
  const { date, lunar } = next;
  const day = `${label} ${date}`.trim();
  const words = calendar === 'lunar' ? [day, secondDateIn(lang, lunar)] : [day];
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap' }}>
      <Words words={joined(words, '·')} style={style} />
    </View>
  );
}
