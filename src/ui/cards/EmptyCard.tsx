/*
 * Shows a card with one text, either as a button with a plus icon or as mere text, depending on
 * whether a handler is given.
 */
import { View } from 'react-native';
import { Pressable } from '../controls/Pressable';
import { Icon } from '../text/Icon';
import { Text } from '../text/Text';
import { useTheme } from '../theme/theme';

interface EmptyCardProps {
  text: string;
  onPress?: () => void;
  testID?: string;
}

/** Stands where there is nothing yet, and leads to the first entry. */
export function EmptyCard({ text, onPress, testID }: EmptyCardProps) {
  const { c, styles: shared } = useTheme();
  const words = <Text style={shared.emptyText}>{text}</Text>;
  // Without a handler it must not be announced as a button, so a plain view takes the place of
  // `Pressable`, and the icon is left out.
  if (!onPress) return <View style={shared.emptyCard}>{words}</View>;
  return (
    <Pressable style={shared.emptyCard} onPress={onPress} testID={testID}>
      <Icon name="add-circle-outline" size={20} color={c.gold} />
      {words}
    </Pressable>
  );
}
