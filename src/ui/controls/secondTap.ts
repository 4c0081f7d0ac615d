import type { GestureResponderEvent, NativeTouchEvent } from 'react-native';

interface Tap {
  control: unknown;
  x: number;
  y: number;
  at: number;
}

const DOUBLE_TAP_MS = 400;
/** How far apart the two taps of a double tap may lie: a finger never hits the same point twice. */
const SAME_PLACE = 24;

let first: Tap | null = null;

/**
 * Whether a tap is the second of a double tap that began on another control. A double tap on a form's save
 * button closes the form, and its second tap would open the tab that appears where the button was.
 *
 * @param control what the tap is on, if that is more than the part that was hit
 */
export function isMisplaced(
  { currentTarget, nativeEvent }: GestureResponderEvent,
  control: unknown = currentTarget,
): boolean {
  // In browsers, a key that is pressed on a tab or a row comes without a `nativeEvent`.
  if (!nativeEvent) return false;
  const { pageX, pageY } = nativeEvent;
  const tap = { control, x: pageX, y: pageY, at: Date.now() };
  if (first && first.control !== tap.control && isSecond(tap, first, nativeEvent)) {
    // A third fast tap doesn't count either, so the time starts again.
    first.at = tap.at;
    return true;
  }
  first = tap;
  return false;
}

/** Browsers count the taps in one place themselves, in `detail`; for keys, that is 0. */
function isSecond(
  tap: Tap,
  before: Tap,
  { detail }: NativeTouchEvent & { detail?: number },
): boolean {
  if (detail !== undefined) return detail > 1;
  const distance = Math.hypot(tap.x - before.x, tap.y - before.y);
  return tap.at - before.at < DOUBLE_TAP_MS && distance < SAME_PLACE;
}
