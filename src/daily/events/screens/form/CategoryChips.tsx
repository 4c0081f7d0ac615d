/*
 * Renders a wrapping row of radio chips, one for each event category and one for having none. The
 * component keeps no choice itself: the chosen id comes in through the props, and a press hands
 * the new id to the parent, which has to pass it back in before the chip looks chosen. Colours
 * depend on the palette of the theme, so a category can look different in the dark.
 */
import { View } from 'react-native';
import { type CategoryId, categoryColor, EVENT_CATEGORIES } from '@/daily/events/categories';
import { Pressable } from '@/ui/controls/Pressable';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useShown } from '@/ui/text/useShown';
import { isDarkPalette } from '@/ui/theme/palette';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { TEXTS } from './eventFormTexts';

interface CategoryChipsProps {
  selected: CategoryId | null;
  onPick: (category: CategoryId | null) => void;
}

/** The categories in their colours, and none. */
export function CategoryChips({ selected, onPick }: CategoryChipsProps) {
  const lang = useLang();
  const { c } = useTheme();
  const t = useTexts(TEXTS);
  const shown = useShown();
  const styles = useStyles(chipStyles);
  // The choice with the id null makes clearing the category a choice like the others. Pressing the
  // chosen chip again doesn't clear it, but reports the same id once more.
  const choices = [
    { id: null, text: t.noCategory },
    ...EVENT_CATEGORIES.map((category) => ({ id: category.id, text: category[lang] })),
  ];
  return (
    <View style={styles.chips} role="radiogroup" aria-label={shown(t.category)}>
      {choices.map(({ id, text }) => {
        const checked = id === selected;
        // Without a colour of its own, a choice gets no dot, and once chosen it takes the brand
        // colour for its border and text.
        const dot = categoryColor(id, isDarkPalette(c));
        const color = dot ?? c.brand;
        return (
          <Pressable
            key={id}
            role="radio"
            accessibilityState={{ checked }}
            style={[styles.chip, checked && { borderColor: color }]}
            hitSlop={{ top: 4, bottom: 4 }}
            onPress={() => onPick(id)}
            testID={`category-${id ?? 'none'}`}
          >
            {dot && <View style={[styles.dot, { backgroundColor: dot }]} />}
            <Text style={[styles.text, checked && { color }]}>{text}</Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const chipStyles = sheetOf((c) => ({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7,
    minHeight: 36,
    paddingHorizontal: 13,
    borderRadius: 999,
    borderWidth: 1.5,
    borderColor: c.line,
    backgroundColor: c.card,
  },
  dot: { width: 8, height: 8, borderRadius: 4 },
  text: { fontSize: 14, fontWeight: '700', color: c.muted },
}));
