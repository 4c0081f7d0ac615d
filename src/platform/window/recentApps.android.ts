import { requireOptionalNativeModule } from 'expo';

/** From modules/recent-apps; Expo Go doesn't have it. */
const recentApps = requireOptionalNativeModule<{ setHidden(hidden: boolean): Promise<void> }>(
  'RecentApps',
);

/**
 * Keeps the app's picture out of the list of recent apps. Once the app is left, Android draws no
 * more of it, so a cover would come too late.
 */
export function hideFromRecentApps(hidden: boolean): void {
  recentApps?.setHidden(hidden).catch(() => undefined);
}
