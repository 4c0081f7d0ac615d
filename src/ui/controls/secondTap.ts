import type { GestureResponderEvent, NativeTouchEvent } from 'react-native';

interface Tap {
  control: unknown;
  x: number;
  y: number;
  at: number;
}

/** Who taps twice on a button has done so by then. */
const DOUBLE_TAP_MS = 400;
/** A finger never comes down twice on the same point. */
const SAME_PLACE = 24;

let first: Tap | null = null;

/**
 * Whether a tap is the second one on what has given way to this control: whoever taps twice to save a form
 * doesn't mean the tab that appears where the button was.
 *
 * @param control what the tap is on, if that is more than the part that was hit
 */
export function isMisplaced(
  { currentTarget, nativeEvent }: GestureResponderEvent,
  control: unknown = currentTarget,
): boolean {
  // In browsers a key that is pressed on a tab or a row sends an event without one.
  if (!nativeEvent) return false;
  const { pageX, pageY } = nativeEvent;
  const tap = { control, x: pageX, y: pageY, at: Date.now() };
  if (first && first.control !== tap.control && isSecond(tap, first, nativeEvent)) {
    // Whoever goes on tapping as fast still means the first control.
    first.at = tap.at;
    return true;
  }
  first = tap;
  return false;
}

/** Browsers count the taps in one place themselves; keys count as none. */
function isSecond(
  tap: Tap,
  before: Tap,
  { detail }: NativeTouchEvent & { detail?: number },
): boolean {
  if (detail !== undefined) return detail > 1;
  const distance = Math.hypot(tap.x - before.x, tap.y - before.y);
  return tap.at - before.at < DOUBLE_TAP_MS && distance < SAME_PLACE;
}
