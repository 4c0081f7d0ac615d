import { beforeEach, expect, test, vi } from 'vitest';
import { changeRecord, heldRecord } from '@/core/records';
import { initialState, setApp } from '@/core/state';
import { notify } from '@/platform/dialog';
import { pickTextFile } from '@/platform/documents/files';
import { replaceTextStore } from '@/platform/storage/storedTexts';
import { memoryTextStore } from '@/platform/storage/textStore.memory';
import { eventList } from '../eventList';
import { importIcs } from './icsFiles';

vi.mock('@/platform/dialog', () => ({ ask: vi.fn(), notify: vi.fn() }));
vi.mock('@/platform/documents/files', () => ({ pickTextFile: vi.fn(), shareTextFile: vi.fn() }));

beforeEach(() => {
  replaceTextStore(memoryTextStore());
  setApp(initialState(new Date(2025, 9, 6)), true);
});

const events = () => heldRecord(eventList)?.value ?? [];

/** Imports a file, and gives what the user is told. */
async function told(...lines: string[]): Promise<string> {
  vi.mocked(pickTextFile).mockResolvedValueOnce(lines.join('\n'));
  await importIcs();
  return vi.mocked(notify).mock.lastCall?.[1] ?? '';
}

test('who imports a download that was cut is told, also when nothing of it is whole', async () => {
  const whole = ['BEGIN:VEVENT', 'DTSTART:20251010T080000', 'SUMMARY:体检', 'END:VEVENT'];
  expect(await told('BEGIN:VCALENDAR', ...whole.slice(0, 2))).toMatch(/^这个文件不完整/);
  expect(await told('BEGIN:VCALENDAR', ...whole, 'BEGIN:VEV')).toMatch(
    /^导入了 1 条.*\n这个文件不完整/s,
  );
  expect(events()).toHaveLength(1);
});

test('who imports a file again is told which events look otherwise from then on', async () => {
  const entry = (uid: string, day: number, ...lines: string[]) => [
    'BEGIN:VEVENT',
    `UID:${uid}`,
    `DTSTART:202510${day}T080000`,
    ...lines,
    'END:VEVENT',
  ];
  const maths = (day: number) => entry('a', day, 'SUMMARY:数学', 'RRULE:FREQ=WEEKLY');
  const dentist = entry('b', 15, 'SUMMARY:看牙');
  await told(...maths(14), ...dentist);
  await changeRecord(eventList, (list) =>
    list.map((event) => (event.title === '看牙' ? { ...event, start: '09:30' } : event)),
  );
  // The first week is over by now.
  expect(await told(...maths(21), ...dentist)).toMatch(/^这里原有的「看牙」已改成文件里的样子$/m);
  expect(await told(...maths(21), ...dentist)).not.toContain('改成');
  expect(await told(...maths(22))).toContain('「数学」已改成');
});
