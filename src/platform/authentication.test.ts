/*
 * Checks that `authenticate` gives true only for a successful prompt, and false for a refusal or a
 * rejected promise.
 */
import { expect, test, vi } from 'vitest';

/**
 * Hoisted, because `vi.mock` moves above the other statements and its factory needs this mock.
 */
const authenticateAsync = vi.hoisted(() => vi.fn());
vi.mock('expo-local-authentication', () => ({ authenticateAsync }));

// With its ending, because without one the tests get the browser's module.
const { authenticate } = await import('./authentication.ts' as string);

test.each<[string, () => Promise<unknown>, boolean]>([
  ['confirms the owner', async () => ({ success: true }), true],
  ['is refused', async () => ({ success: false, error: 'user_cancel' }), false],
  ['fails', () => Promise.reject(new Error('no prompt can be shown')), false],
])('the app opens to nobody but its owner: a prompt that %s', async (_, answer, unlocks) => {
  authenticateAsync.mockImplementation(answer);
  expect(await authenticate('解锁岚书', '取消')).toBe(unlocks);
});
