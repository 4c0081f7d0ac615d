import { requireOptionalNativeModule } from 'expo';

/** From modules/app-lock; Expo Go doesn't have it. */
const appLock = requireOptionalNativeModule<{ setHidden(hidden: boolean): Promise<void> }>(
  'AppLock',
);

/**
 * Keeps the app's picture out of the list of recent apps. Once the app is left, Android draws no
 * more of it, so a cover would come too late.
 */
export function hideFromRecentApps(hidden: boolean): void {
  appLock?.setHidden(hidden).catch(() => undefined);
}
