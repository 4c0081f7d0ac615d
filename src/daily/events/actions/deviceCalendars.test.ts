import { expect, test, vi } from 'vitest';
import {
  lookForAccess,
  toggleSync,
  toggleSystemEvents,
  useDeviceCalendars,
} from './deviceCalendars';

const device = vi.hoisted(() => ({ isOpen: false }));
vi.mock('../device/systemCalendar', () => ({
  hasSystemCalendar: async () => device.isOpen,
  requestSystemCalendar: async () => device.isOpen,
  syncToSystemCalendar: async () => ({ ok: true }),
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
