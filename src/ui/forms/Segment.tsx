/*
 * Draws a row of radio buttons with the one matching the value marked. The caller owns the value,
 * so a press only reports its key and the mark moves when the new value is passed in.
 */
import { View } from 'react-native';
import { Pressable } from '../controls/Pressable';
import { Text } from '../text/Text';
import { useShown } from '../text/useShown';
import { useTheme } from '../theme/theme';

/**
 * Exported because the form row that puts a label beside the choices takes the same props and
 * passes them on.
 */
export interface SegmentProps<Key extends string | number | boolean> {
  label: string;
  value: Key;
  /**
   * Keys must stay distinct as strings too: true and "true" would give the same React key.
   */
  options: readonly (readonly [key: Key, label: string])[];
  /**
   * Also called when the checked choice is pressed again.
   */
  onChange: (key: Key) => void;
  /** Only the choices: the label is left to screen readers. */
  bare?: boolean;
  /**
   * Goes on the outer view, and begins the choices' ids: "size" with key 2 gives "size-2".
   */
  testID?: string;
}

/** A labelled row of choices that exclude each other. */
export function Segment<Key extends string | number | boolean>({
  label,
  value,
  options,
  onChange,
  bare = false,
  testID,
}: SegmentProps<Key>) {
  const { styles: shared } = useTheme();
  const shown = useShown();
  return (
    <View style={!bare && shared.field} testID={testID}>
      {!bare && <Text style={shared.label}>{label}</Text>}
      <View style={shared.segment} role="radiogroup" aria-label={shown(label)}>
        {options.map(([key, text]) => {
          const checked = key === value;
          return (
            <Pressable
              key={String(key)}
              role="radio"
              accessibilityState={{ checked }}
              style={[shared.segmentItem, checked && shared.segmentActive]}
              onPress={() => onChange(key)}
              hitSlop={{ top: 4, bottom: 4 }}
              testID={testID && `${testID}-${key}`}
            >
              <Text
                style={[shared.segmentText, checked && shared.segmentTextActive]}
                numberOfLines={2}
                adjustsFontSizeToFit
              >
                {text}
              </Text>
            </Pressable>
          );
        })}
      </View>
    </View>
  );
}
