/*
 * Checks the switches for the device's calendars when access is missing, and when a copy is
 * switched off before it was made. A mock stands for the system calendar; its two flags say
 * whether access is given and whether a copy exists.
 */
import { expect, test, vi } from 'vitest';
import { app, initialState, setApp } from '@/core/state';
import { replaceTextStore } from '@/platform/storage/storedTexts';
import { memoryTextStore } from '@/platform/storage/textStore.memory';
import {
  lookForAccess,
  toggleSync,
  toggleSystemEvents,
  useDeviceCalendars,
} from './deviceCalendars';

/**
 * vi.mock is moved to the top of the file, so what its factory uses is hoisted with it.
 */
const device = vi.hoisted(() => ({ isOpen: false, hasCopy: false }));
vi.mock('../device/systemCalendar', () => ({
  hasSystemCalendar: async () => device.isOpen,
  requestSystemCalendar: async () => device.isOpen,
  syncToSystemCalendar: async () => {
    device.hasCopy = true;
    return { ok: true };
  },
  removeSystemCalendarSync: async () => {
    device.hasCopy = false;
    return true;
  },
}));

test.each([
  ['with the other switch', toggleSync],
  ['in the phone’s settings', lookForAccess],
])('missing access is told of until it is given %s', async (_, give) => {
  device.isOpen = false;
  await toggleSystemEvents();
  await lookForAccess();
  expect(useDeviceCalendars.getState().denied).toBe('events');
  device.isOpen = true;
  await give();
  expect(useDeviceCalendars.getState().denied).toBeNull();
});

test('who switches the copy on and off again before the events are read keeps none', async () => {
  device.isOpen = true;
  setApp(initialState());
  const store = memoryTextStore();
  let read = () => {};
  const isRead = new Promise<void>((resolve) => {
    read = resolve;
  });
  replaceTextStore({ ...store, getItem: (key) => isRead.then(() => store.getItem(key)) });
  const switchedOn = toggleSync();
  // The second toggle must find the setting on, or it would switch on again instead of off.
  await vi.waitUntil(() => app().settings.syncToSystem);
  await toggleSync();
  // Only now can the first toggle go on. It finds the setting off and returns before copying.
  read();
  await switchedOn;
  expect(device.hasCopy).toBe(false);
});
