import { requireOptionalNativeModule } from 'expo';
import { findNodeHandle, type View } from 'react-native';
import { nextPicture } from '@/base/lateModule';

/** From modules/app-lock; Expo Go doesn't have it. */
const appLock = requireOptionalNativeModule<{
  setShut(viewTag: number, shut: boolean): Promise<void>;
}>('AppLock');

/** Keys go on to whatever isn't shut, also where something else lies over it. */
export function shutOutKeys(view: View): () => void {
  const viewTag = findNodeHandle(view);
  const set = async (shut: boolean) => {
    // A view that has just been drawn isn't there before.
    await nextPicture();
    if (viewTag !== null) await appLock?.setShut(viewTag, shut);
  };
  set(true).catch(() => undefined);
  return () => void set(false).catch(() => undefined);
}
