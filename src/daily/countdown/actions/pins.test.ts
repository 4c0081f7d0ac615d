/*
 * Pins one festival beside different lists of pins and checks both the answer of togglePin and the
 * pins left in the settings.
 */
import { expect, test } from 'vitest';
import { app, initialState, setApp } from '@/core/state';
import { normalizeEvent } from '@/daily/events/event';
import { replaceTextStore } from '@/platform/storage/storedTexts';
import { memoryTextStore } from '@/platform/storage/textStore.memory';
import { togglePin } from './pins';

const events = [
  { id: 'over', title: '看牙', date: '2025-10-01' },
  { id: 'trip', title: '回家', date: '2025-12-24' },
].map(normalizeEvent);

// Null stands for a refusal: all three pins still have a date to come, so none gives way and the
// list stays as it was.
test.each([
  [
    ['event:over', 'ann:deleted', 'event:trip'],
    ['event:trip', 'fest:冬至'],
  ],
  // What may come again stays while there is room.
  [
    ['event:over', 'event:trip'],
    ['event:over', 'event:trip', 'fest:冬至'],
  ],
  [['event:trip', 'holiday', 'fest:春节'], null],
])('pinned beside %j, a festival makes it %j', (pins, expected) => {
  // Each case starts from a new store and state, so no pins carry over.
  replaceTextStore(memoryTextStore());
  const state = initialState();
  setApp({ ...state, settings: { ...state.settings, countdownPins: pins } }, true);
  const isPinned = togglePin('fest:冬至', '2025-10-02', { anniversaries: [], events });
  expect(isPinned).toBe(expected !== null);
  expect(app().settings.countdownPins).toEqual(expected ?? pins);
});
