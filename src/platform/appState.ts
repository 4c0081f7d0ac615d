import { AppState as DeviceState } from 'react-native';

/** In front, in between (a system prompt, the list of recent apps), or out of sight. */
export type AppState = 'active' | 'inactive' | 'background';

export const isInFront = (): boolean => DeviceState.currentState === 'active';

/** Tells of every change, in the browser as the page shows and hides; the returned function ends that. */
export function onAppState(listener: (state: AppState) => void): () => void {
  const subscription = DeviceState.addEventListener('change', (state) => {
    if (state === 'active' || state === 'inactive' || state === 'background') listener(state);
  });
  return () => subscription.remove();
}
