/*
 * Draws a button in one of four looks, with an optional icon, and a spinner in place of its
 * content while work goes on. `kind` chooses both the box, through the style of the same name, and
 * the colour of text, icon and spinner, through `inkOf`. The caller owns `busy` and `disabled`;
 * nothing here sets them.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '../text/Text';
import type { Palette } from '../theme/palette';
import { sheetOf } from '../theme/styles';
import { useStyles, useTheme } from '../theme/theme';
import { Pressable } from './Pressable';

interface ButtonProps {
  title: string;
  onPress: () => void;
  /** How much it stands out: the one thing to do, a choice beside others, a small pill, a warning. */
  kind?: 'primary' | 'ghost' | 'quiet' | 'delete';
  icon?: ComponentProps<typeof Ionicons>['name'];
  disabled?: boolean;
  /** Its work is still going on. */
  busy?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function Button({
  title,
  onPress,
  kind = 'primary',
  icon,
  disabled,
  busy,
  style,
  testID,
}: ButtonProps) {
  const { c } = useTheme();
  const styles = useStyles(buttonStyles);
  // The quiet pill is only 34 high, so 5 more above and below bring the area that reacts to 44.
  const small = kind === 'quiet';
  // While busy, the button loses its handler instead of being disabled, even if `disabled` is set
  // too, so further presses do nothing. The spinner takes the title's place, which is why the
  // title is then passed on as the accessibility label. The caller's `style` comes last and can
  // override the look.
  return (
    <Pressable
      style={({ pressed }) => [
        styles.button,
        styles[kind],
        (pressed || disabled || busy) && styles.dimmed,
        style,
      ]}
      onPress={busy ? undefined : onPress}
      // Disabled, it would lose the focus in a browser.
      disabled={disabled && !busy}
      accessibilityLabel={busy ? title : undefined}
      accessibilityState={{ busy }}
      hitSlop={small ? { top: 5, bottom: 5 } : undefined}
      testID={testID}
    >
      {busy ? (
        <ActivityIndicator color={inkOf(kind, c)} />
      ) : (
        <>
          {icon && <Ionicons name={icon} size={16} color={inkOf(kind, c)} aria-hidden />}
          <Text style={[small ? styles.smallText : styles.text, { color: inkOf(kind, c) }]}>
            {title}
          </Text>
        </>
      )}
    </Pressable>
  );
}

/**
 * The colour must stand out from the background of the same kind: `onBrand` on the filled primary
 * button, `brand` on the paler ghost and quiet ones. An undefined kind counts as primary.
 */
function inkOf(kind: ButtonProps['kind'], c: Palette): string {
  if (kind === 'delete') return c.danger;
  return kind === 'ghost' || kind === 'quiet' ? c.brand : c.onBrand;
}

/**
 * Each kind needs an entry here, even an empty one such as `delete`, because `Button` looks it up
 * by name. The kind's style follows `button` in the list, so the quiet pill's 34 replaces the
 * minimum height of 48.
 */
const buttonStyles = sheetOf((c) => ({
  button: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingVertical: 6,
    paddingHorizontal: 18,
    borderRadius: 12,
  },
  primary: { backgroundColor: c.brand },
  ghost: { borderWidth: 1, borderColor: c.lineStrong, backgroundColor: c.card },
  quiet: { minHeight: 34, paddingHorizontal: 14, borderRadius: 999, backgroundColor: c.track },
  delete: {},
  dimmed: { opacity: 0.6 },
  text: { flexShrink: 1, fontSize: 15, fontWeight: '800' },
  smallText: { flexShrink: 1, fontSize: 13, fontWeight: '800' },
}));
