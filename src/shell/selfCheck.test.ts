/*
 * Runs five checks against a store in memory and compares the reports they leave there. The system
 * calendar and the PDF maker are replaced by fixed answers, so the expected numbers can be traced
 * back to them. Each case starts from a fresh store that holds a single to-do.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { initialState, setApp } from '@/core/state';
import type { DeviceEvent } from '@/platform/deviceCalendar';
import { replaceTextStore } from '@/platform/storage/storedTexts';
import { memoryTextStore } from '@/platform/storage/textStore.memory';
import { runSelfCheck } from './selfCheck';

const EVENT: Omit<DeviceEvent, 'id' | 'title' | 'start' | 'end'> = {
  calendarId: '7',
  location: null,
  allDay: false,
  alarms: [],
  recurrence: null,
};

vi.mock('@/daily/events/device/systemCalendar', () => ({
  SYNC_CALENDAR_TITLE: '岚书',
  // Echoes how many events it was handed, so the 3 expected as written is the number of samples.
  syncToSystemCalendar: async (events: unknown[]) => ({ ok: true, written: events.length }),
  removeSystemCalendarSync: async () => true,
}));
vi.mock('@/platform/documents/printing', () => ({
  // What follows the comma is the whole content, three letters, hence pdfBytes 3.
  makePdf: async () => ({ uri: 'data:,pdf', numberOfPages: 12 }),
}));
vi.mock('@/platform/deviceCalendar', () => ({
  deviceCalendar: {
    platform: 'android',
    calendars: async () => [{ id: '7', title: '岚书', color: null, owner: null }],
    // The later event comes first, so the expected order, 10-06 before 10-08, shows that the check
    // sorts. EVENT is read only when this is called, as mocks are set up before the constants.
    events: async (): Promise<DeviceEvent[]> => [
      {
        ...EVENT,
        id: '2',
        title: '自测-单次',
        start: new Date(2025, 9, 8, 9),
        end: new Date(2025, 9, 8, 10),
        alarms: [-15, -1440],
      },
      {
        ...EVENT,
        id: '1',
        title: '自测-农历每月',
        allDay: true,
        start: new Date('2025-10-06T00:00Z'),
        end: new Date('2025-10-07T00:00Z'),
      },
    ],
  },
}));

let device: ReturnType<typeof memoryTextStore>;
beforeEach(() => {
  device = memoryTextStore({
    'lanshu.notes.v1': JSON.stringify({ todos: [{ id: 'a', title: '交房租' }] }),
  });
  replaceTextStore(device);
  setApp(initialState(), true);
});

// A check that throws is reported as failed, too; available and types show that the app lock's
// check reached its end.
test.each([
  ['widget-ops', { todos: [{ id: 'a', done: false, due: null, doneCount: 0 }], habits: [] }],
  ['contacts-import', { state: 'unavailable' }],
  [
    'export-files',
    { state: 'exported', pdfPages: 12, pdfBytes: 3, icsUri: expect.stringMatching(/^blob:/) },
  ],
  ['app-lock', { state: 'failed', available: false, types: [] }],
  [
    'syscal-sync',
    {
      state: 'synced',
      written: 3,
      removed: true,
      readBackCount: 2,
      readBack: [
        { title: '自测-农历每月', start: '2025-10-06', recurring: false, alarms: 0 },
        { title: '自测-单次', start: '2025-10-08 09:00', recurring: false, alarms: 2 },
      ],
    },
  ],
])('the report of %s lies in the store', async (action, report) => {
  await runSelfCheck(JSON.stringify({ action }));
  const stored = JSON.parse(device.texts.get('lanshu.selftest.result') ?? '{}');
  expect(stored).toMatchObject({ action, ...report });
});
