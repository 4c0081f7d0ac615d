/*
 * Runs shareText against a stubbed navigator, checking its answer and what reached the clipboard.
 */
import { expect, test, vi } from 'vitest';
import { shareText } from './sharing';

/**
 * Only the name counts: offer takes AbortError for a closed sheet, but NotAllowedError for none.
 */
const refusal = (name: string) => async () => {
  throw Object.assign(new Error(), { name });
};

test.each<[string, object, string, string[]]>([
  ['has no sheet', {}, 'copied', ['text']],
  ['has one', { share: async () => undefined }, 'offered', []],
  ['has one that the user closes', { share: refusal('AbortError') }, 'offered', []],
  ['refuses to open it', { share: refusal('NotAllowedError') }, 'copied', ['text']],
])('a browser that %s', async (_, browser, way, copied) => {
  const clipboard: string[] = [];
  // Without canShare, offer gives false before it ever calls share.
  vi.stubGlobal('navigator', {
    ...('share' in browser && { canShare: () => true }),
    ...browser,
    clipboard: { writeText: async (text: string) => void clipboard.push(text) },
  });
  expect(await shareText('text')).toBe(way);
  expect(clipboard).toEqual(copied);
});
