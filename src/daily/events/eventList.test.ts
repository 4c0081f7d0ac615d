import { expect, test } from 'vitest';
import { replaceTextStore } from '@/platform/storage/storedTexts';
import { memoryTextStore } from '@/platform/storage/textStore.memory';
import { eventList } from './eventList';

test('what is no event is left out, and kept aside before the list is written again', async () => {
  const good = {
    id: 'a',
    title: '开会',
    date: '2024-05-01',
    createdAt: '2024-04-01T08:00:00.000Z',
  };
  const bad = { ...good, title: '' };
  const device = memoryTextStore({ [eventList.key]: JSON.stringify([good, bad]) });
  replaceTextStore(device);
  const events = await eventList.change((list) => [...list]);
  expect(events).toMatchObject([good]);
  expect(JSON.parse(device.texts.get(eventList.key) ?? '')).toEqual(events);
  expect(device.texts.get(`${eventList.key}.damaged`)).toBe(JSON.stringify([bad]));
});
