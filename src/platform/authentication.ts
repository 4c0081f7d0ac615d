import { authenticateAsync, getEnrolledLevelAsync, SecurityLevel } from 'expo-local-authentication';

/** Whether the platform can ask for the device's owner at all. */
export function appLockSupported(): boolean {
  return true;
}

/** Whether the owner has set up a face, a finger or a code. Never fails. */
export async function appLockAvailable(): Promise<boolean> {
  try {
    return (await getEnrolledLevelAsync()) !== SecurityLevel.NONE;
  } catch {
    return false;
  }
}

/** True only when the device's owner has shown that it is them. Never fails. */
export async function authenticate(promptMessage: string, cancelLabel: string): Promise<boolean> {
  try {
    return (await authenticateAsync({ promptMessage, cancelLabel })).success;
  } catch {
    return false;
  }
}
