import { expect, test, vi } from 'vitest';

// A phone has one such window at a time: asked for a second, it fails.
const phone = vi.hoisted(() => {
  let open = false;
  return async <T>(answer: T) => {
    if (open) throw new Error('another one is in progress');
    open = true;
    await new Promise((resolve) => setTimeout(resolve));
    open = false;
    return answer;
  };
});
vi.mock('expo-sharing', () => ({ isAvailableAsync: async () => true, shareAsync: phone }));
vi.mock('expo-document-picker', () => ({
  getDocumentAsync: () => phone({ assets: [{ uri: 'picked' }] }),
}));
vi.mock('expo-file-system', () => ({
  Paths: {},
  File: class {
    write() {}
    arrayBuffer = async () => new TextEncoder().encode('text').buffer;
  },
}));

// With its ending, because without one the tests get the browser's module.
const phoneFiles: typeof import('./files') = await import('./files.ts' as string);
const { pickTextFile, shareTextFile } = phoneFiles;

const file = { name: 'a.ics', type: 'text/calendar', text: '', title: '日程' };

test.each([
  ['shares', () => shareTextFile(file), [true, false]],
  ['picks', () => pickTextFile([]), ['text', null]],
])('a double tap %s once, and the next tap again', async (_, tap, answers) => {
  expect(await Promise.all([tap(), tap()])).toEqual(answers);
  expect(await tap()).toEqual(answers[0]);
});
