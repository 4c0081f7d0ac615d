import { AccessibilityInfo } from 'react-native';

let wanted = false;
const note = (isReduced: boolean) => {
  wanted = isReduced;
};
AccessibilityInfo.isReduceMotionEnabled().then(note, () => undefined);
AccessibilityInfo.addEventListener('reduceMotionChanged', note);

/**
 * Whether the user has asked the device for less motion. Then nothing moves, and nothing waits for
 * a motion.
 */
export const wantsStillness = (): boolean => wanted;
