import { type ComponentPropsWithRef, use } from 'react';
import { type Insets, Platform, Pressable as PlatformPressable, View } from 'react-native';
import { ScriptContext } from './text/contexts';
import { toHant } from './text/script';

/** The platform's pressable area: a button unless it says otherwise, with its state told. */
export function Pressable({
  role,
  accessibilityRole,
  accessibilityLabel,
  accessibilityHint,
  accessibilityState = {},
  hitSlop,
  children,
  ...props
}: ComponentPropsWithRef<typeof PlatformPressable>) {
  const shown = use(ScriptContext) === 'hant' ? toHant : <T,>(text: T) => text;
  const { selected, expanded, checked, disabled, busy } = accessibilityState;
  const plainButton = !role && !accessibilityRole;
  // Browsers know neither the state record nor a reach beyond the edges: they are told in their words.
  const padded = Platform.OS === 'web' && hitSlop !== undefined && hitSlop !== null;
  return (
    <PlatformPressable
      {...props}
      role={plainButton ? 'button' : role}
      accessibilityRole={accessibilityRole}
      accessibilityLabel={shown(accessibilityLabel)}
      accessibilityHint={shown(accessibilityHint)}
      aria-selected={selected}
      // Only tabs and options can be selected; of a button they tell that it is pressed.
      {...(Platform.OS === 'web' && plainButton && { 'aria-pressed': selected })}
      aria-expanded={expanded}
      aria-checked={checked}
      aria-disabled={disabled}
      aria-busy={busy}
      hitSlop={padded ? undefined : hitSlop}
    >
      {padded
        ? (state) => (
            <>
              <View style={reach(hitSlop)} />
              {typeof children === 'function' ? children(state) : children}
            </>
          )
        : children}
    </PlatformPressable>
  );
}

function reach(slop: Insets | number) {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof slop === 'number' ? { top: slop, right: slop, bottom: slop, left: slop } : slop;
  return { position: 'absolute', top: -top, right: -right, bottom: -bottom, left: -left } as const;
}
