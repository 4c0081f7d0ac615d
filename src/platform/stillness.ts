import { AccessibilityInfo } from 'react-native';

let wanted = false;
const note = (isReduced: boolean) => {
  wanted = isReduced;
};
AccessibilityInfo.isReduceMotionEnabled().then(note, () => undefined);
AccessibilityInfo.addEventListener('reduceMotionChanged', note);

/** Whether the user has asked the device for less motion: then nothing moves, and nothing waits for it. */
export const wantsStillness = (): boolean => wanted;
