import type { ComponentPropsWithRef } from 'react';
import { type Insets, Platform, Pressable as PlatformPressable, View } from 'react-native';
import { useShown } from '../text/useShown';
import { isMisplaced } from './secondTap';

interface PressableProps extends ComponentPropsWithRef<typeof PlatformPressable> {
  /** The same for all rows of a wheel: it turns under the finger, so fast taps there hit different rows. */
  partOf?: object;
}

/** React Native's pressable area: a button unless it has another role, with its state for screen readers. */
export function Pressable({
  role,
  accessibilityRole,
  accessibilityLabel,
  accessibilityHint,
  accessibilityState = {},
  hitSlop,
  partOf,
  onPress,
  children,
  ...props
}: PressableProps) {
  const shown = useShown();
  const { selected, expanded, checked, disabled, busy } = accessibilityState;
  const plainButton = !role && !accessibilityRole;
  const isWeb = Platform.OS === 'web';
  // A double tap on a checkbox, as of a hand that shakes, must tick it only once.
  const countsOnce = role === 'checkbox';
  // In browsers, React Native ignores `accessibilityState` and `hitSlop`: they get aria attributes and a
  // larger box instead.
  const padded = isWeb && hitSlop !== undefined && hitSlop !== null;
  return (
    <PlatformPressable
      {...props}
      onPress={
        onPress && ((event) => isMisplaced(event, countsOnce ? {} : partOf) || onPress(event))
      }
      role={plainButton ? 'button' : role}
      accessibilityRole={accessibilityRole}
      accessibilityLabel={shown(accessibilityLabel)}
      accessibilityHint={shown(accessibilityHint)}
      // In browsers only tabs and options can be selected; a chosen button counts as pressed.
      {...(isWeb && plainButton
        ? { 'aria-pressed': selected }
        : { 'aria-selected': selected, ...(isWeb && { onKeyDown: chooseByKey }) })}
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

/**
 * In browsers the space key presses buttons only. This makes it choose tabs and radios as well, and
 * makes the arrow keys go from one to the next.
 */
function chooseByKey(event: KeyboardEvent & { currentTarget: HTMLElement }) {
  const { key, altKey, metaKey, currentTarget: choice } = event;
  const step = { ArrowLeft: -1, ArrowUp: -1, ArrowRight: 1, ArrowDown: 1 }[key];
  // Alt or Cmd with an arrow key is the browser's shortcut for back and forward.
  if (altKey || metaKey || (key !== ' ' && !step)) return;
  event.preventDefault();
  if (!step) return choice.click();
  const group = choice.closest('[role=radiogroup], [role=tablist]');
  const choices = [...(group?.querySelectorAll<HTMLElement>(`[role=${choice.role}]`) ?? [])];
  choices.at((choices.indexOf(choice) + step) % choices.length)?.focus();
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
