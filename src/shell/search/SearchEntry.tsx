import Ionicons from '@expo/vector-icons/Ionicons';
import { open } from '@/core/navigation';
import { Pressable } from '@/ui/Pressable';
import { Text } from '@/ui/text/Text';
import type { ScreenProps } from '@/ui/theme/screen';
import { search } from './screen';
import { barStyles, PLACEHOLDER } from './searchBar';

/** Looks like the box in which one types, and leads to it. */
export function SearchEntry({ lang, palette }: ScreenProps) {
  const styles = barStyles(palette);
  return (
    <Pressable
      style={({ pressed }) => [styles.bar, pressed && styles.pressed]}
      onPress={() => open(search)}
      accessibilityRole="search"
      testID="search-entry"
    >
      <Ionicons name="search" size={18} color={palette.muted} aria-hidden />
      <Text style={styles.placeholder} numberOfLines={1}>
        {PLACEHOLDER[lang]}
      </Text>
    </Pressable>
  );
}
