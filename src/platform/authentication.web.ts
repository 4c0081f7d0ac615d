import type { AuthenticationReport } from './authentication';

/** A page can't ask for the device's owner, so the browser has no app lock. */
export function appLockSupported(): boolean {
  return false;
}

export async function appLockAvailable(): Promise<boolean> {
  return false;
}

export async function authenticate(_promptMessage: string, _cancelLabel: string): Promise<boolean> {
  return false;
}

export async function authenticateDetailed(_promptMessage: string): Promise<AuthenticationReport> {
  return { success: false, error: 'not_available', types: [] };
}
