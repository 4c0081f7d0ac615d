import { createContext } from 'react';
import { View, type ViewProps } from 'react-native';
import { isPhone } from '@/platform/isPhone';

/** Whether phones read the texts within aloud, when they appear and when they change. */
export const LiveContext = createContext(false);

/**
 * A box whose changes are read aloud. On phones its texts see to that: an iPhone knows no such boxes, and Android
 * drops one that only lays out, and knows none that is `off` within another.
 */
export function LiveView({ 'aria-live': live, ...props }: ViewProps) {
  return (
    <LiveContext value={live === 'polite'}>
      <View {...props} aria-live={isPhone ? undefined : live} />
    </LiveContext>
  );
}
