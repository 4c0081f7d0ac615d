import { appLockAvailable, authenticate } from '@/platform/authentication';
import { notify } from '@/platform/dialog';
import { root, setRoot } from '../state';
import { texts, updateSettings } from './stored';

/** Asks the device's owner to unlock the app. */
export async function liftLock(): Promise<void> {
  if (await authenticate(texts().lockPrompt, texts().lockCancel)) setRoot({ locked: false });
}

/** Switches the lock, either way only after authentication. */
export async function toggleAppLock(): Promise<void> {
  const { appLock } = root().settings;
  const { lockTitle, lockUnavailable, lockOnPrompt, lockOffPrompt, lockCancel } = texts();
  if (!appLock && !(await appLockAvailable())) return notify(lockTitle, lockUnavailable);
  if (await authenticate(appLock ? lockOffPrompt : lockOnPrompt, lockCancel)) {
    updateSettings({ appLock: !appLock });
  }
}
