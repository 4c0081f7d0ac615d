import type { AppState } from '@/platform/appState';
import { appLockAvailable, authenticate } from '@/platform/authentication';
import { notify } from '@/platform/dialog';
import { shouldRelock } from './relock';
import { root, setRoot } from './state';
import { texts, updateSettings } from './stored';

/** The system's prompt takes the front from the app, which has it back by then after it closed. */
const PROMPT_RETURN_MS = 1000;

let promptClosedAt = Number.NEGATIVE_INFINITY;
let leftAt: number | null = null;

/** Asks the device's owner to unlock the app; says so when the device can no longer ask. */
export async function liftLock(): Promise<void> {
  const { lockTitle, lockUnavailable, lockPrompt } = texts();
  if (await isOwner(lockPrompt)) setRoot({ locked: false });
  else if (!(await appLockAvailable())) notify(lockTitle, lockUnavailable);
}

/** Asks without a tap, but not because a prompt has just closed: who refuses it would never be free. */
export function offerUnlock(): void {
  if (Date.now() - promptClosedAt >= PROMPT_RETURN_MS) liftLock();
}

/** Switches the lock, either way only after authentication. */
export async function toggleAppLock(): Promise<void> {
  const { appLock } = root().settings;
  const { lockTitle, lockUnavailable, lockOnPrompt, lockOffPrompt } = texts();
  if (!appLock && !(await appLockAvailable())) return notify(lockTitle, lockUnavailable);
  if (await isOwner(appLock ? lockOffPrompt : lockOnPrompt)) updateSettings({ appLock: !appLock });
}

/** Hides the app while it isn't in front, and locks it when it was away for a minute. */
export function followAppState(state: AppState): void {
  if (state === 'active') {
    setRoot({ covered: false, ...(shouldRelock(leftAt, Date.now()) && { locked: true }) });
    leftAt = null;
  } else {
    if (state === 'background') leftAt ??= Date.now();
    setRoot({ covered: true });
  }
}

async function isOwner(prompt: string): Promise<boolean> {
  promptClosedAt = Number.POSITIVE_INFINITY;
  const confirmed = await authenticate(prompt, texts().lockCancel);
  promptClosedAt = Date.now();
  // Some prompts are a page of their own: the time on it is no absence.
  if (confirmed) leftAt = null;
  return confirmed;
}
