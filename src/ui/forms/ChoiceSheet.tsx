/*
 * Shows a titled list of radio rows in a bottom sheet and reports the picked key. There is no
 * visible flag: the sheet is open as long as its owner renders it, and onClose must make the owner
 * stop. The mark comes from the selected key passed in, as the sheet keeps no choice of its own.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { ScrollView } from 'react-native';
import { TintedPressable } from '../controls/TintedPressable';
import { Text } from '../text/Text';
import { useShown } from '../text/useShown';
import { sheetOf } from '../theme/styles';
import { useStyles, useTheme } from '../theme/theme';
import { BottomSheet } from '../windows/BottomSheet';

/**
 * Null may be a key of its own, such as for "none"; String(key) turns it into "null" for React.
 */
interface ChoiceSheetProps<Key extends string | number | null> {
  title: string;
  choices: readonly { key: Key; text: string }[];
  /**
   * Left out, no row is checked, unless a choice matches undefined.
   */
  selected?: Key;
  /** Picking a choice also closes the sheet. */
  onPick: (key: Key) => void;
  onClose: () => void;
}

/** A short list of choices at the foot of the screen, one to a row. */
export function ChoiceSheet<Key extends string | number | null>({
  title,
  choices,
  selected,
  onPick,
  onClose,
}: ChoiceSheetProps<Key>) {
  const { c } = useTheme();
  const shown = useShown();
  const styles = useStyles(choiceStyles);
  return (
    <BottomSheet title={title} onClose={onClose}>
      <Text style={styles.title} role="heading">
        {title}
      </Text>
      <ScrollView role="radiogroup" aria-label={shown(title)}>
        {choices.map(({ key, text }) => {
          // Strict equality: the number 1 does not match the key "1".
          const checked = key === selected;
          return (
            <TintedPressable
              key={String(key)}
              role="radio"
              accessibilityState={{ checked }}
              style={styles.choice}
              onPress={() => {
                // The pick is reported before closing, so the owner's handler runs while the sheet
                // is still mounted.
                onPick(key);
                onClose();
              }}
              testID={`choice-${key}`}
            >
              <Text style={[styles.text, checked && styles.chosen]}>{text}</Text>
              {checked && <Ionicons name="checkmark" size={20} color={c.brand} aria-hidden />}
            </TintedPressable>
          );
        })}
      </ScrollView>
    </BottomSheet>
  );
}

/**
 * Long texts shrink and wrap, which leaves the checkmark its room at the right.
 */
const choiceStyles = sheetOf((c) => ({
  title: {
    paddingTop: 18,
    paddingBottom: 12,
    paddingHorizontal: 20,
    fontSize: 14,
    fontWeight: '800',
    color: c.muted,
  },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 48,
    paddingVertical: 8,
    paddingHorizontal: 20,
    borderTopWidth: 1,
    borderTopColor: c.lineSoft,
  },
  text: { flexShrink: 1, fontSize: 16, fontWeight: '600', color: c.ink },
  chosen: { fontWeight: '800', color: c.brand },
}));
