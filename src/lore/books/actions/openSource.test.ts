/*
 * Checks both outcomes of opening a book's source page in a single run: silence when the system
 * opens the address, and a notice that contains the address when it refuses. Only the dialog and
 * the system call are replaced, so the page-opening helper between them runs for real.
 */
import { Linking } from 'react-native';
import { expect, it, vi } from 'vitest';
import { notify } from '@/platform/dialog';
import { openSource } from './openSource';

// Vitest moves this call above the imports, so `openSource` already receives the fake `notify`
// when it loads.
vi.mock('@/platform/dialog', () => ({ notify: vi.fn() }));

it('says so when the source page can’t be opened, and only then', async () => {
  const browser = vi.spyOn(Linking, 'openURL');
  // The success has to come first: `notify` is never reset, so a call from the failing case would
  // still be counted by the check that it wasn't called.
  browser.mockResolvedValueOnce(undefined);
  await openSource('https://example.org/book');
  expect(notify).not.toHaveBeenCalled();

  // `openSource` catches nothing itself, so this also checks that the helper turns a rejection
  // into a falsy result instead of passing the error on.
  browser.mockRejectedValueOnce(new Error('no browser'));
  await openSource('https://example.org/book');
  expect(notify).toHaveBeenCalledWith(
    '来源页没有打开',
    expect.stringContaining('https://example.org/book'),
  );
});
