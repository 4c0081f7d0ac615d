/*
 * Draws a bar with the same styles and placeholder as the real search box, but with plain text in
 * place of an input, so that a press opens the search screen and nothing can be typed here.
 */
import { open } from '@/core/navigation';
import { TintedPressable } from '@/ui/controls/TintedPressable';
import { useLang } from '@/ui/text/contexts';
import { Icon } from '@/ui/text/Icon';
import { Text } from '@/ui/text/Text';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { search } from './screen';
import { barStyles, PLACEHOLDER } from './searchBar';

/** Looks like the search box and leads to it. */
export function SearchEntry() {
  const lang = useLang();
  const { c } = useTheme();
  const styles = useStyles(barStyles);
  return (
    <TintedPressable style={styles.bar} onPress={() => open(search)} testID="search-entry">
      <Icon name="search" size={18} color={c.muted} />
      <Text style={styles.placeholder} numberOfLines={1}>
        {PLACEHOLDER[lang]}
      </Text>
    </TintedPressable>
  );
}
