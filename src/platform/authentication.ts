import {
  authenticateAsync,
  getEnrolledLevelAsync,
  SecurityLevel,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication';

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

/** The system's answer to a prompt, for developers. */
export interface AuthenticationReport {
  success: boolean;
  /** The system's code for the reason. */
  error?: string;
  /** The system's numbers for the ways that it supports. */
  types: readonly number[];
}

/** Never fails. */
export async function authenticateDetailed(promptMessage: string): Promise<AuthenticationReport> {
  try {
    const types = await supportedAuthenticationTypesAsync();
    const result = await authenticateAsync({ promptMessage, cancelLabel: '取消' });
    return result.success
      ? { success: true, types }
      : { success: false, error: result.error, types };
  } catch (failure) {
    return { success: false, error: String(failure), types: [] };
  }
}
