/*
 * Shows one hexagram, found by the name the page was opened with. Its lines are drawn from the
 * hexagram itself and don't wait for the book, which is loaded separately. Until the book has a
 * text to give, `missing` takes the place of the text card.
 */
import { View } from 'react-native';
import type { Page } from '@/core/screen';
import { lateBook } from '@/lore/divination/bookOfChanges/lateBook';
import { byName } from '@/lore/divination/hexagrams';
import { valuesOf } from '@/lore/divination/lineValues';
import { ScreenScroll } from '@/ui/page/ScreenScroll';
import { useTexts } from '@/ui/text/contexts';
import { InChinese } from '@/ui/text/InChinese';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { useModule } from '@/ui/timing/useModule';
import { TEXTS } from '../casts/divinationTexts';
import { HexagramLines } from '../casts/HexagramLines';
import { HexagramTexts } from './HexagramTexts';

interface HexagramScreenProps {
  /** Opened at a hexagram, by its name. */
  page: Page<{ name: string }>;
}

/** A hexagram with all that the Book of Changes says of it. */
export function HexagramScreen({ page }: HexagramScreenProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  // Called before the early return below, since React needs the same hooks in the same order on
  // every render.
  const [book, missing] = useModule(lateBook);
  const hexagram = byName(page.at.name);
  // The page's address is checked only for being text, so a name that belongs to no hexagram can
  // get this far.
  if (!hexagram) return null;
  // Undefined as long as there is no book, which selects `missing` below.
  const text = book?.hexagramText(hexagram);
  return (
    <ScreenScroll testID="screen-hexagram">
      <View style={shared.cards}>
        <HexagramLines values={valuesOf(hexagram)} />
        {text ? (
          <View style={shared.card}>
            <InChinese />
            <HexagramTexts title={t.classic} text={text} lines={text.yao} />
            <Text style={shared.footnote}>{t.source}</Text>
          </View>
        ) : (
          missing
        )}
      </View>
    </ScreenScroll>
  );
}
