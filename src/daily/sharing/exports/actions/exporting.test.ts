/*
 * Checks what exports report when a step fails, and that printing stops when the user's own days
 * can't be read. Dialogs, sharing and printing are mocks, while records come from a store in
 * memory whose reads can be made to fail. Store, app state and recorded calls are renewed before
 * each test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { initialState, setApp } from '@/core/state';
import { eventList } from '@/daily/events/eventList';
import { notify } from '@/platform/dialog';
import { shareFile, shareTextFile } from '@/platform/documents/files';
import { makePdf, printHtml } from '@/platform/documents/printing';
import { replaceTextStore } from '@/platform/storage/storedTexts';
import { memoryTextStore } from '@/platform/storage/textStore.memory';
import { printMonths, shareAlmanac, shareMonths } from './exporting';

vi.mock('@/platform/dialog', () => ({ notify: vi.fn() }));
vi.mock('@/platform/documents/files', () => ({ shareFile: vi.fn(), shareTextFile: vi.fn() }));
// makePdf has to give an object with a `uri`, because shareMonths takes that out of it to share
// the file.
vi.mock('@/platform/documents/printing', () => ({
  makePdf: vi.fn(async () => ({ uri: 'made' })),
  printHtml: vi.fn(),
}));

/**
 * withMine makes the export read the user's records, which the last test depends on.
 */
const month = { from: '2025-10-01', count: 1, withMine: true };
const meeting = { title: '组会', date: '2025-10-09' };

let device: ReturnType<typeof memoryTextStore>;
beforeEach(() => {
  // This forgets calls but keeps implementations, so makePdf still gives its `uri`.
  vi.clearAllMocks();
  device = memoryTextStore({ [eventList.key]: JSON.stringify([meeting]) });
  replaceTextStore(device);
  // Months count from 0 in Date, so this is 6 October 2025.
  setApp(initialState(new Date(2025, 9, 6)), true);
});

test.each([
  [
    'a calendar file that can’t be shared',
    vi.mocked(shareTextFile),
    () => shareAlmanac(1, []),
    'notShared',
  ],
  ['a PDF that can’t be made', vi.mocked(makePdf), () => shareMonths(month), 'notMade'],
  ['a PDF that can’t be shared', vi.mocked(shareFile), () => shareMonths(month), 'notShared'],
  ['a printer that can’t be reached', vi.mocked(printHtml), () => printMonths(month), 'notPrinted'],
])('%s is told as that', async (_, step, act, failure) => {
  // Only the first call fails. The second must give null, which shows that no failure lingers.
  step.mockRejectedValueOnce(new Error('not on this device'));
  expect(await act()).toBe(failure);
  expect(await act()).toBeNull();
});

test('the user’s own days are printed, and nothing is while they can’t be read', async () => {
  device.failing.reads = true;
  await printMonths(month);
  // Once, although two lists are wanted: after the events fail, the anniversaries aren't loaded.
  expect(notify).toHaveBeenCalledOnce();
  expect(printHtml).not.toHaveBeenCalled();

  device.failing.reads = false;
  await printMonths(month);
  expect(printHtml).toHaveBeenCalledWith(expect.stringContaining('组会'));
});
