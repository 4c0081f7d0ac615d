/*
 * Draws an element profile three times over: as a lead that names the strongest and weakest
 * elements, as a coloured bar, and as percentages. The bar and the percentages run through
 * ELEMENTS in the same order and share one set of inks, so a segment can be matched with its
 * number.
 */
import { View } from 'react-native';
import { ELEMENTS, type Element } from '@/daily/calendar/ganZhi';
import type { ElementProfile } from '@/lore/pillars/elementProfile';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { elementInk } from '../elementInk';
import { TEXTS } from './destinyTexts';

/** An element without a share still shows its colour. */
const LEAST = 2;

/** How much of each element a chart holds. */
export function ElementBalance({ profile }: { profile: ElementProfile }) {
  const { c } = useTheme();
  const t = useTexts(TEXTS);
  const styles = useStyles(balanceStyles);
  const ink = elementInk(c);
  // Both most and least are lists, so the lead can name several elements on either side.
  const { ratio, most, least } = profile;
  const named = (elements: readonly Element[]) => elements.map((each) => t.elementNames[each]);
  // Segments have no width of their own and divide the bar by flexGrow. With shares of 50, 30, 20,
  // 0 and 0 they grow by 50, 30, 20, 2 and 2, so an absent element gets 2 of 104 parts while its
  // text still says 0%. The bar is hidden from screen readers because the texts below give the
  // same shares.
  return (
    <View style={styles.balance} testID="elements">
      <View style={styles.head}>
        <Text style={styles.label}>{t.elements}</Text>
        <Text style={styles.lead}>{t.elementLead(named(most), named(least))}</Text>
      </View>
      <View style={styles.bar} aria-hidden>
        {ELEMENTS.map((element) => (
          <View
            key={element}
            style={{ flexGrow: Math.max(LEAST, ratio[element]), backgroundColor: ink[element] }}
          />
        ))}
      </View>
      <View style={styles.shares}>
        {ELEMENTS.map((element) => (
          <Text key={element} style={styles.share}>
            <Text style={[styles.element, { color: ink[element] }]}>{t.elementNames[element]}</Text>
            {` ${ratio[element]}%`}
          </Text>
        ))}
      </View>
    </View>
  );
}

/**
 * The bar clips its segments, which gives the row rounded ends without rounding the segments
 * themselves.
 */
const balanceStyles = sheetOf((c) => ({
  balance: { gap: 8, paddingVertical: 12, borderTopWidth: 1, borderTopColor: c.lineSoft },
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 12,
  },
  label: { fontSize: 14, fontWeight: '700', color: c.muted },
  lead: { fontSize: 14, fontWeight: '700', color: c.inkSoft },
  bar: { flexDirection: 'row', gap: 2, height: 10, borderRadius: 5, overflow: 'hidden' },
  shares: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 8 },
  share: { fontSize: 12, lineHeight: 18, fontVariant: ['tabular-nums'], color: c.muted },
  element: { fontSize: 13, fontWeight: '900' },
}));
