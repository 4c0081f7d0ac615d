/*
 * Checks by a faked clock that fast taps in one place count once, even if each comes from a
 * different control.
 */
import type { GestureResponderEvent } from 'react-native';
import { expect, test, vi } from 'vitest';
import { isMisplaced } from './secondTap';

test('on a phone, a shaking hand ticks once, and a later tap takes the tick back', () => {
  vi.useFakeTimers();
  const event = { nativeEvent: { pageX: 30, pageY: 90 } } as GestureResponderEvent;
  const counts = (at: number) => {
    vi.setSystemTime(at);
    // A new object for each tap, as checkboxes give it.
    return !isMisplaced(event, {});
  };
  // The tap at 200 is rejected and restarts the time, so 420 and 640 each come only 220 after the
  // one before. Measured from 0, 420 would already lie beyond the limit of 400 and count. 1640
  // comes 1000 after the last, so it counts.
  expect([0, 200, 420, 640, 1640].filter(counts)).toEqual([0, 1640]);
});
