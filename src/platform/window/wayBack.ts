import { BackHandler } from 'react-native';

/** One screen of the way back: the browser shows its address, and keeps the state with it. */
export interface Step {
  address: string;
  state: object;
}

interface WayBack {
  /** Whether the way back leads out of the app from here. */
  isFirst: () => boolean;
  /** Goes one step back; false when the app stays where it is. */
  back: () => boolean;
  /** Opens the screens again that were left by the way back. */
  forward: (state: object) => void;
}

/** The step that the browser has kept over a reload; phones start anew. */
export function keptStep(): object | null {
  return null;
}

/** Shows the browser which steps there are now, the first screen first. */
export function showSteps(_steps: readonly Step[]): void {}

/** Follows the system's way back; the returned function ends that. */
export function onWayBack({ isFirst, back }: WayBack): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    if (isFirst()) return false;
    back();
    return true;
  });
  return () => subscription.remove();
}
