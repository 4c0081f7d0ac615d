import type { AppState } from '@/platform/appState';
import { appLockAvailable, authenticate } from '@/platform/authentication';
import { notify, refuseQuestions } from '@/platform/dialog';
import { changeSettings } from './changeSettings';
import { shouldRelock } from './relock';
import { app, setApp, useApp } from './state';
import { inUsersScript, textsOf } from './texts';

/** How long the app takes to be back in front after the system's prompt has closed. */
const PROMPT_RETURN_MS = 1000;

let promptClosedAt = Number.NEGATIVE_INFINITY;
let leftAt: number | null = null;

/** Asks the device's owner to unlock the app; says so when the device can no longer ask. */
export async function liftLock(): Promise<void> {
  const { title, unavailable, prompt } = textsOf(LOCK_TEXTS);
  if (await isOwner(prompt)) setApp({ locked: false });
  else if (!(await appLockAvailable())) notify(title, unavailable);
}

/** Resolves once nothing is locked. */
export function unlocked(): Promise<void> {
  return new Promise((resolve) => {
    if (!app().locked) return resolve();
    const stop = useApp.subscribe(({ locked }) => {
      if (locked) return;
      stop();
      resolve();
    });
  });
}

/**
 * Asks as soon as the app is in front, but not right after a prompt has closed: that brings the app to the
 * front, too, and users who refuse would be asked without end.
 */
export function offerUnlock(): void {
  if (Date.now() - promptClosedAt >= PROMPT_RETURN_MS) void liftLock();
}

/** Switches the lock, either way only after authentication. */
export async function toggleAppLock(): Promise<void> {
  const { appLock } = app().settings;
  const { stillOff, unavailable, onPrompt, offPrompt } = textsOf(LOCK_TEXTS);
  if (!appLock && !(await appLockAvailable())) return notify(stillOff, unavailable);
  if (await isOwner(appLock ? offPrompt : onPrompt)) changeSettings({ appLock: !appLock });
}

/** Hides the app while it isn't in front, and locks it when it was away for a minute. */
export function followAppState(state: AppState): void {
  if (state === 'active') {
    const now = Date.now();
    // A clock that was set back would make every absence look short.
    const locks = shouldRelock(leftAt, now) || now < (leftAt ?? now);
    // A phone's alert stays in front of the lock screen, so its answer must not count any more.
    if (locks) refuseQuestions();
    setApp({ covered: false, ...(locks && { locked: true }) });
    leftAt = null;
  } else {
    if (state === 'background') leftAt ??= Date.now();
    setApp({ covered: true });
  }
}

async function isOwner(prompt: string): Promise<boolean> {
  promptClosedAt = Number.POSITIVE_INFINITY;
  const confirmed = await authenticate(
    inUsersScript(prompt),
    inUsersScript(textsOf(LOCK_TEXTS).cancel),
  );
  promptClosedAt = Date.now();
  // Some prompts are a page of their own; the time spent there doesn't count as time away.
  if (confirmed) leftAt = null;
  return confirmed;
}

export const LOCK_TEXTS = {
  zh: {
    title: '岚书已上锁',
    unlock: '解锁',
    prompt: '解锁岚书',
    onPrompt: '确认后打开隐私锁',
    offPrompt: '确认后关闭隐私锁',
    cancel: '取消',
    stillOff: '隐私锁还没打开',
    unavailable: '这台设备没有设置面容、指纹或锁屏密码，打不开隐私锁。',
  },
  en: {
    title: 'Lanshu is locked',
    unlock: 'Unlock',
    prompt: 'Unlock Lanshu',
    onPrompt: 'Confirm to turn on App Lock',
    offPrompt: 'Confirm to turn off App Lock',
    cancel: 'Cancel',
    stillOff: 'App Lock is still off',
    unavailable: 'This device has no face, fingerprint or passcode set up.',
  },
};
