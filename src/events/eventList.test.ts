/*
 * Runs the event list once through loading and saving on a store in memory, so that an entry
 * turned down on loading is shown to survive elsewhere.
 */
import { expect, test } from 'vitest';
import { memoryTextStore, replaceTextStore } from '@/platform/storage';
import { EVENTS_STORAGE_KEY, loadEvents, saveEvents } from './eventList';

test('what is no event is left out, and kept aside before the list is written again', async () => {
  const good = {
    id: 'a',
    title: '开会',
    date: '2024-05-01',
    createdAt: '2024-04-01T08:00:00.000Z',
  };
  const text = JSON.stringify([good, { ...good, title: '' }]);
  const device = memoryTextStore({ [EVENTS_STORAGE_KEY]: text });
  replaceTextStore(device);
  const events = await loadEvents();
  expect(events).toMatchObject([good]);
  await saveEvents(events);
  expect(JSON.parse(device.texts.get(EVENTS_STORAGE_KEY) ?? '')).toEqual(events);
  // The copy must be the very text first read, with the untitled entry still in it.
  expect(device.texts.get(`${EVENTS_STORAGE_KEY}.damaged`)).toBe(text);
});
