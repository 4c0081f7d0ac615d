/*
 * Shows a line of text on a card that can be tapped when there is something to do.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import { Pressable } from './Pressable';
import { Text } from './text/Text';
import { useTheme } from './theme/theme';

interface EmptyCardProps {
  text: string;
  /**
   * Without it the card is disabled and shows no icon, even if one is given, and only the text is
   * left.
   */
  onPress?: () => void;
  icon?: ComponentProps<typeof Ionicons>['name'];
  testID?: string;
}

/** Stands where there is nothing yet, and leads to the first entry. */
export function EmptyCard({ text, onPress, icon = 'add-circle-outline', testID }: EmptyCardProps) {
  const { c, styles } = useTheme();
  return (
    <Pressable style={styles.emptyCard} onPress={onPress} disabled={!onPress} testID={testID}>
      {onPress && <Ionicons name={icon} size={20} color={c.gold} aria-hidden />}
      <Text style={styles.emptyText}>{text}</Text>
    </Pressable>
  );
}
