/*
 * Runs exportReport twice per case with the dialog, sharing and printing modules mocked: first
 * each step succeeds and no notice may appear, then one step rejects and exactly one notice must
 * name it.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { initialState, setApp } from '@/core/state';
import { born } from '@/daily/birthdays/birth/testBirth';
import { natal } from '@/lore/pillars/natal';
import { notify } from '@/platform/dialog';
import { shareFile } from '@/platform/documents/files';
import { makePdf, printHtml } from '@/platform/documents/printing';
import { exportReport } from './exportReport';

/**
 * Calls to vi.mock are moved above the imports, so the object that a factory reads has to be
 * hoisted too.
 */
const device = vi.hoisted(() => ({ canMakePdf: true }));
vi.mock('@/platform/dialog', () => ({ notify: vi.fn() }));
vi.mock('@/platform/documents/files', () => ({ shareFile: vi.fn() }));
vi.mock('@/platform/documents/printing', () => ({
  // A getter, so that each case can switch between PDF and print dialog after the module was
  // loaded.
  get canMakePdf() {
    return device.canMakePdf;
  },
  makePdf: vi.fn(async () => ({ uri: 'made' })),
  printHtml: vi.fn(),
}));

beforeEach(() => {
  vi.clearAllMocks();
  setApp(initialState(), true);
});

test.each([
  ['a report that can’t be made', true, vi.mocked(makePdf), '没能生成'],
  ['one that can’t be shared', true, vi.mocked(shareFile), '不支持系统分享'],
  ['a print dialog that won’t open', false, vi.mocked(printHtml), '没能打开打印'],
])('%s is told as that', async (_, canMakePdf, step, reason) => {
  device.canMakePdf = canMakePdf;
  const chart = natal(born('1990-06-15', '10:30'));
  const mother = { name: '妈妈', placeName: null, placeFromRecord: false };
  await exportReport(chart, mother);
  expect(step).toHaveBeenCalledOnce();
  expect(notify).not.toHaveBeenCalled();

  // Rejects just the next call, so the checks above belong to the successful export.
  step.mockRejectedValueOnce(new Error('not on this device'));
  await exportReport(chart, mother);
  expect(notify).toHaveBeenCalledExactlyOnceWith('导出', expect.stringContaining(reason));
});
