/*
 * Shows a text that can be pressed like a link, and tells screen readers whether it has opened
 * something.
 */
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { Pressable } from './Pressable';

interface TextLinkProps {
  title: string;
  /** Where a tap opens or closes what stands below. */
  expanded?: boolean;
  onPress: () => void;
  testID?: string;
}

export function TextLink({ title, expanded, onPress, testID }: TextLinkProps) {
  const { styles: shared } = useTheme();
  // `flex-start` keeps the pressable area as wide as the text instead of stretching it across a
  // column, while the minimum height leaves a finger enough room.
  return (
    <Pressable
      style={{
        alignSelf: 'flex-start',
        minHeight: 44,
        paddingVertical: 6,
        justifyContent: 'center',
      }}
      accessibilityState={{ expanded }}
      onPress={onPress}
      testID={testID}
    >
      <Text style={shared.quickLink}>{title}</Text>
    </Pressable>
  );
}
