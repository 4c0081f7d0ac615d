/*
 * Runs whole imports of calendar files against a store in memory, and checks what the user is told
 * and which days stand afterwards. The dialog and the file picker are mocked; parsing, matching
 * with the events already there and saving are real. The usual path is that `told` feeds its lines
 * in as the picked file, an answer queued beforehand settles the question that may come, and
 * occurrencesBetween unrolls the stored events into days. Each test starts on Monday, 6 October
 * 2025, with an empty store.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { topPlace } from '@/core/navigation';
import { changeRecord, heldRecord } from '@/core/records';
import { initialState, setApp } from '@/core/state';
import { ask, notify } from '@/platform/dialog';
import { refuseNonText } from '@/platform/documents/decodeText';
import { pickTextFile } from '@/platform/documents/files';
import { replaceTextStore } from '@/platform/storage/storedTexts';
import { memoryTextStore } from '@/platform/storage/textStore.memory';
import { type Event, normalizeEvent } from '../event';
import { setDate } from '../eventDraft';
import type { EventEdit, Reach } from '../eventEdit';
import { eventList } from '../eventList';
import { toICS } from '../ical/icalExport';
import { occurrencesBetween } from '../recurrence';
import { openEvent } from '../screens/form/openForm';
import { importIcs } from './icsFiles';
import { deleteEvent, saveEvent } from './saving';

vi.mock('@/platform/dialog', () => ({ ask: vi.fn(), notify: vi.fn() }));
vi.mock('@/platform/documents/files', () => ({ pickTextFile: vi.fn(), shareTextFile: vi.fn() }));

beforeEach(() => {
  // Also drops answers that a test queued but didn't use, so that they can't settle a question in
  // the next one.
  vi.resetAllMocks();
  // The expected days and hours are those of Shanghai; the mails written by a New York clock are
  // converted to them.
  vi.stubEnv('TZ', 'Asia/Shanghai');
  replaceTextStore(memoryTextStore());
  setApp(initialState(new Date(2025, 9, 6)), true);
});

/**
 * An empty list while the record isn't held, as before the first import of a test.
 */
const events = () => heldRecord(eventList)?.value ?? [];

/** Imports a file, and gives what the user is told. */
async function told(...lines: string[]): Promise<string> {
  vi.mocked(pickTextFile).mockResolvedValueOnce(lines.join('\n'));
  await importIcs();
  // The last call isn't cleared between imports: one that tells nothing gives the text of the
  // import before it, or an empty string if there was none.
  return vi.mocked(notify).mock.lastCall?.[1] ?? '';
}

/** What stands in the first weeks of October. */
const standingTexts = () =>
  occurrencesBetween(events(), '2025-10-01', '2025-10-26')
    .map(({ date, event: { start, remind, location, note } }) =>
      [date.slice(8), start, remind, location, note].filter(Boolean).join(' '),
    )
    .join(', ');

test('who imports a download that was cut is told, also when nothing of it is whole', async () => {
  const whole = ['BEGIN:VEVENT', 'DTSTART:20251010T080000', 'SUMMARY:体检', 'END:VEVENT'];
  // The first file stops inside its only event, so nothing can be taken from it. The second has a
  // whole event before the break, which is kept and counted in the same notice as the warning.
  expect(await told('BEGIN:VCALENDAR', ...whole.slice(0, 2))).toMatch(/^这个文件不完整/);
  expect(await told('BEGIN:VCALENDAR', ...whole, 'BEGIN:VEV')).toMatch(
    /^导入了 1 条.*\n这个文件不完整/s,
  );
  expect(events()).toHaveLength(1);
});

test('who picks a calendar that is packed is told to unpack it', async () => {
  vi.mocked(pickTextFile).mockImplementationOnce(async () => {
    // A zip file starts with these four bytes. The real refuseNonText gets them inside the mocked
    // picker, so the advice to unpack comes from real code.
    refuseNonText(new TextEncoder().encode('PK\x03\x04 calendar.ics'));
    return '';
  });
  await importIcs();
  expect(notify).toHaveBeenCalledWith('日程', expect.stringContaining('先解压'));
});

test('who leaves the question about their own events without an answer imports nothing', async () => {
  const own = normalizeEvent({ id: 'a', title: '组会', date: '2025-10-07' });
  await changeRecord(eventList, () => [own]);
  // The cast lets null be queued, which stands for a question left open. For one's own events,
  // false keeps them and true follows the file.
  vi.mocked(ask as () => Promise<unknown>).mockResolvedValueOnce(null);
  const meeting = ['BEGIN:VEVENT', 'UID:a@lanshu', 'DTSTART:20251008T080000', 'END:VEVENT'];
  await told(...meeting, 'BEGIN:VEVENT', 'DTSTART:20251010T080000', 'END:VEVENT');
  expect(ask).toHaveBeenCalledOnce();
  expect(events()).toEqual([own]);
});

/**
 * Mondays at nine without an end: 06, 13 and 20 October within the weeks that are looked at.
 */
const LESSON = { id: 'a', title: '钢琴课', date: '2025-10-06', start: '09:00', repeat: 'weekly' };
const ALL = [LESSON].map(normalizeEvent);
/**
 * The lessons after a cut at 20 October. The later part keeps the id 'a' and is at ten; the
 * earlier part ends on the 19th and points to the later one through `series`.
 */
const PARTS = [
  { ...LESSON, date: '2025-10-20', start: '10:00' },
  { ...LESSON, id: 'a.part_b', repeatUntil: '2025-10-19', series: 'a' },
].map(normalizeEvent);
/**
 * One lesson moved: the series leaves out the 13th through exDates, and a single event on the 14th
 * remembers in seriesDay which day it stands for. Together they give 06, 14 and 20.
 */
const ONE_MOVED = [
  { ...LESSON, exDates: ['2025-10-13'] },
  {
    ...LESSON,
    id: 'a.day_c',
    date: '2025-10-14',
    repeat: 'none',
    series: 'a',
    seriesDay: '2025-10-13',
  },
].map(normalizeEvent);

// Each file would change the own events if it were followed. The last two aim at one day through
// RECURRENCE-ID; for a day in an earlier part the UID is that of the part, not of the series.
test.each<[string, own: Event[], file: string]>([
  ['the later ones are at another hour', ALL, toICS(PARTS, [])],
  ['one is on another day', ALL, toICS(ONE_MOVED, [])],
  [
    'a mail moves one',
    ALL,
    'BEGIN:VEVENT\nUID:a@lanshu\nRECURRENCE-ID:20251013T090000\nDTSTART:20251014T090000\nEND:VEVENT',
  ],
  [
    'a mail calls off one of an earlier part',
    PARTS,
    'METHOD:CANCEL\nBEGIN:VEVENT\nUID:a.part_b@lanshu\nRECURRENCE-ID:20251013T090000\nEND:VEVENT',
  ],
])('who keeps their own lessons has each where it was: %s', async (_, own, file) => {
  await changeRecord(eventList, () => own);
  vi.mocked(ask as () => Promise<unknown>).mockResolvedValueOnce(false);
  expect(await told('BEGIN:VCALENDAR', file, 'END:VCALENDAR')).toContain('你自己的日程没有动');
  expect(events()).toEqual(own);
});

const LATER = { ...LESSON, date: '2025-10-20', start: '10:00' };
/**
 * 8 October is a Wednesday, so the same id now gives 08, 15 and 22.
 */
const WEDNESDAYS = [{ ...LESSON, date: '2025-10-08' }].map(normalizeEvent);

// A day moved here goes when the file has the lessons on another weekday (second case), but stays
// on the 14th when just the hours around it differ (last case). In the third case the file holds
// nothing but the moved day, so following it takes away 06 and 20 as well.
test.each<[string, own: Event[], file: Event[], days: string]>([
  ['all are on Wednesdays there', PARTS, WEDNESDAYS, '08 15 22'],
  ['and one was moved here', ONE_MOVED, WEDNESDAYS, '08 15 22'],
  ['only one that was moved is left there', ALL, ONE_MOVED.slice(1), '14'],
  [
    'the earlier ones are at another hour there, and one was moved here',
    ONE_MOVED,
    [
      LATER,
      { ...LESSON, id: 'a.part_b', start: '08:00', repeatUntil: '2025-10-19', series: 'a' },
    ].map(normalizeEvent),
    '06 14 20',
  ],
])('who follows the file has each lesson once: %s', async (_, own, file, days) => {
  await changeRecord(eventList, () => own);
  vi.mocked(ask as () => Promise<unknown>).mockResolvedValueOnce(true);
  await told(toICS(file, []));
  const standing = occurrencesBetween(events(), '2025-10-01', '2025-10-26');
  expect(standing.map(({ date }) => date.slice(8)).join(' ')).toBe(days);
  // The second import of the same file must neither change nor ask anything, which is why `ask` is
  // still counted once.
  const before = events();
  await told(toICS(file, []));
  expect(events()).toEqual(before);
  expect(ask).toHaveBeenCalledOnce();
});

// The UID of a single day ends in the day it stands for. Without the moved day 06 and 20 remain,
// because the series goes on leaving out the 13th; without the earlier part only the 20th does.
test.each([
  ['a single day', 'a.day_c-20251013', ONE_MOVED, '06 20'],
  ['a part', 'a.part_b', PARTS, '20'],
])('%s that another calendar calls off goes alone', async (_, uid, own, days) => {
  await changeRecord(eventList, () => own);
  vi.mocked(ask as () => Promise<unknown>).mockResolvedValueOnce(true);
  const mail = ['METHOD:CANCEL', 'BEGIN:VEVENT', `UID:${uid}@lanshu`, 'END:VEVENT'];
  await told('BEGIN:VCALENDAR', ...mail, 'END:VCALENDAR');
  const standing = occurrencesBetween(events(), '2025-10-01', '2025-10-26');
  expect(standing.map(({ date }) => date.slice(8)).join(' ')).toBe(days);
});

/** A file as another calendar writes it that has kept an export. */
const kept = (...given: Parameters<typeof toICS>) =>
  toICS(...given)
    .replaceAll('\r\n ', '')
    .replace(/^(?:X-|PRODID).*\r\n/gm, '');

/**
 * A lesson taken out of the series in place of the 13th. Those who use it add an id and a date.
 */
const SINGLE = { ...LESSON, repeat: 'none', series: 'a', seriesDay: '2025-10-13' };
/**
 * Here the 13th stands apart for its note alone: its day and hour are those of the series.
 */
const NOTED = [
  { ...LESSON, exDates: ['2025-10-13'], remind: 15 },
  { ...SINGLE, id: 'a.day_d', date: '2025-10-13', note: '带礼服', remind: 15 },
].map(normalizeEvent);
/**
 * A cut and a move at once: both parts leave out the 13th, and the moved day stands on the 14th.
 * That makes 06 and 14 at nine, and 20 at ten.
 */
const CUT = [...PARTS.map((part) => ({ ...part, exDates: ['2025-10-13'] })), ONE_MOVED[1]].map(
  normalizeEvent,
);

// `kept` joins folded lines and drops the X- and PRODID lines, so the import has to find from the
// remaining ones what belongs together. A file with one part leaves the other part alone. An old
// copy of the whole series sets the 20th back from ten to nine, yet the day moved here stays on
// the 14th. Reminders and notes that exist only here outlive a file without them: with the hour
// changed to ten, the 13th still has its 15 minutes and its note.
test.each<[string, own: Event[], file: () => string, days: string]>([
  ['only the later ones', CUT, () => kept(CUT.slice(0, 1), []), '06 09:00, 14 09:00, 20 10:00'],
  ['only the earlier ones', CUT, () => kept(CUT.slice(1), []), '06 09:00, 14 09:00, 20 10:00'],
  [
    'the later ones, and the earlier ones day by day',
    PARTS.map((part) => (part.series ? { ...part, date: '2025-10-13' } : part)),
    () => kept([...PARTS.slice(0, 1), ...ONE_MOVED.slice(1)], []),
    '14 09:00, 20 10:00',
  ],
  ['an old copy of all', CUT, () => kept(ALL, []), '06 09:00, 14 09:00, 20 09:00'],
  [
    'all at another hour, where one has a note here',
    NOTED,
    () => toICS([{ ...LESSON, start: '10:00' }], []),
    '06 10:00 15, 13 10:00 15 带礼服, 20 10:00 15',
  ],
  [
    'one on another day, where all have a reminder here',
    [{ ...LESSON, remind: 15 }].map(normalizeEvent),
    () => toICS(ONE_MOVED, []),
    '06 09:00 15, 14 09:00 15, 20 09:00 15',
  ],
])('who follows a file that has %s loses nothing else', async (_, own, file, days) => {
  await changeRecord(eventList, () => own);
  vi.mocked(ask as () => Promise<unknown>).mockResolvedValueOnce(true);
  await told(file());
  expect(standingTexts()).toBe(days);
});

test('an export that another calendar has kept brings nothing a second time', async () => {
  const work = { id: 'b', title: '上班', start: '08:30', repeat: 'workdays' };
  // Three kinds that are hard to recognize again: a lunar yearly day, workdays in two parts, and a
  // weekly series with a moved day. The import has to find each of them, since the list must come
  // out equal field by field.
  const own = [
    { id: 'a', title: '中秋', date: '2025-10-06', repeat: 'lunarYearly' },
    { ...work, date: '2025-11-03', start: '09:00' },
    { ...work, id: 'b.part_d', date: '2025-10-09', repeatUntil: '2025-10-31', series: 'b' },
    { ...LESSON, id: 'c', exDates: ['2025-10-13'] },
    {
      ...LESSON,
      id: 'c.day_e',
      date: '2025-10-14',
      repeat: 'none',
      series: 'c',
      seriesDay: '2025-10-13',
    },
  ].map(normalizeEvent);
  await changeRecord(eventList, () => own);
  const birthday = { id: 'ann_1', name: '妈妈', calendar: 'lunar', month: 8, day: 15 };
  const file = kept(own, [birthday], { now: new Date(2025, 9, 6) });
  expect(await told(file)).toMatch(/^导入了 2 条日程.*「妈妈.*纪念日/s);
  expect(events()).toEqual(own);
  // What was moved there takes the place of the old day, if the user says so.
  vi.mocked(ask as () => Promise<unknown>).mockResolvedValueOnce(true);
  // In 2026 the fifteenth day of the eighth lunar month is 25 September. With the 26th in the
  // file, the 25th must not stay beside it.
  await told(file.replace('VALUE=DATE:20260925', 'VALUE=DATE:20260926'));
  const standing = occurrencesBetween(events(), '2026-09-01', '2026-09-30');
  expect(standing.filter(({ event }) => event.title === '中秋')).toMatchObject([
    { date: '2026-09-26' },
  ]);
});

test('a timetable that has new ids in every download stands once; another child’s stands beside it', async () => {
  // Three entries, whose UIDs begin with the name of the download. The first one repeats on
  // Mondays and Fridays and is stored as two events, which makes four in all. The room differs
  // between classes, but the third entry has the same place in each download.
  const timetable = (download: string, room: string) =>
    ['家长会', '期中考试', '运动会'].flatMap((title, place) => [
      'BEGIN:VEVENT',
      `UID:${download}${place}`,
      `DTSTART:202510${10 + place}T140000`,
      ...(place === 0 ? ['RRULE:FREQ=WEEKLY;BYDAY=MO,FR'] : []),
      `SUMMARY:${title}`,
      `LOCATION:${place < 2 ? room : '操场'}`,
      'END:VEVENT',
    ]);
  await told(...timetable('a', '三班'));
  const first = events();
  vi.mocked(ask).mockResolvedValueOnce(true);
  // No UID is known from before, so the four are found again by what they hold.
  expect(await told(...timetable('b', '三班'))).toMatch(/^导入了 4 条日程，其中 4 条原来就有$/m);
  expect(events()).toEqual(first);
  expect(await told(...timetable('c', '五班'))).toMatch(/^导入了 4 条日程$/m);
  // Four and four: the third entry comes in again with the other class although it looks the same,
  // so that each timetable stays whole.
  expect(events()).toHaveLength(8);
});

test('two classes with the same days keep their own, and each its notes', async () => {
  const titles = ['家长会', '期中考试', '运动会'];
  // The classes share titles, days and hours. They differ in the note of the first entry and in
  // the end of the other two, 16:00 for 三班 and 17:00 otherwise. `hour` moves the first entry
  // alone.
  const calendar = (uid: string, note: string, hour = '14', end = note === '三班' ? 16 : 17) =>
    titles.flatMap((title, place) => [
      'BEGIN:VEVENT',
      `UID:${uid}${place}`,
      `DTSTART:202510${10 + place}T${place === 0 ? hour : '14'}0000`,
      `SUMMARY:${title}`,
      ...(place === 0 ? [`DESCRIPTION:${note}`] : [`DTEND:202510${10 + place}T${end}0000`]),
      'END:VEVENT',
    ]);
  const meetings = () =>
    events().flatMap(({ title, start, note }) => (title === '家长会' ? `${note} ${start}` : []));
  await told(...calendar('a', '三班'));
  const first = events();
  vi.mocked(ask as () => Promise<unknown>).mockResolvedValueOnce(null);
  await told(...calendar('b', '五班'));
  expect(events()).toEqual(first);
  expect(vi.mocked(ask).mock.lastCall?.[0].message).toMatch(/^「家长会」「期中考试」「运动会」。/);
  // Here a no means that these are other events than those that stand: they come in beside them
  // instead of taking their place.
  vi.mocked(ask).mockResolvedValueOnce(false);
  await told(...calendar('b', '五班'));
  // These UIDs are known, so the new hour is taken over without a question, and the meeting of the
  // other class stays at two. That is why the count below is two and not three.
  await told(...calendar('a', '三班', '15'));
  expect(meetings()).toEqual(['三班 15:00', '五班 14:00']);
  expect(ask).toHaveBeenCalledTimes(2);
  // A download with new ids is of the class that has its notes.
  await told(...calendar('a', '三班'));
  const both = events();
  // A yes means the same events under new ids. The notes have to lead to the right class, as
  // titles and days fit both, and then nothing changes.
  vi.mocked(ask).mockResolvedValueOnce(true);
  await told(...calendar('c', '五班'));
  expect(events()).toEqual(both);
});

test('many new events come in only after a question', async () => {
  // Fifty entries with a UID each. Without the first there are 49, which come in unasked, so the
  // limit lies exactly between the two imports.
  const file = Array.from({ length: 50 }, (_, place) =>
    ['BEGIN:VEVENT', `UID:${place}`, 'DTSTART:20251010T080000', 'SUMMARY:课', 'END:VEVENT'].join(
      '\n',
    ),
  );
  await told(...file.slice(1));
  expect(ask).not.toHaveBeenCalled();
  // Emptied so that all fifty are new again; otherwise 49 of them would be known already.
  await changeRecord(eventList, () => []);
  vi.mocked(ask).mockResolvedValueOnce(false);
  await told(...file);
  expect(vi.mocked(ask).mock.lastCall?.[0].title).toBe('导入 50 条日程？');
  expect(events()).toEqual([]);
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
  // The event now starts at 09:30 here and at 08:00 in the file, so the next import sets it back
  // and has to say so.
  await changeRecord(eventList, (list) =>
    list.map((event) => (event.title === '看牙' ? { ...event, start: '09:30' } : event)),
  );
  // The first week is over by now.
  expect(await told(...maths(21), ...dentist)).toMatch(/^这里原有的「看牙」已改成文件里的样子$/m);
  // Nothing differs any more, so the same file isn't reported a second time.
  expect(await told(...maths(21), ...dentist)).not.toContain('改成');
  // The 14th and the 21st are Tuesdays, the 22nd is a Wednesday. Now the lessons do look
  // otherwise, while a later start on the same weekday was no news.
  expect(await told(...maths(22))).toContain('「数学」已改成');
});

test('mails about single days of a series that was imported before change these days alone', async () => {
  const mail = (method: string, ...lines: string[]) =>
    told('BEGIN:VCALENDAR', `METHOD:${method}`, 'BEGIN:VEVENT', 'UID:a', 'SUMMARY:例会', ...lines);
  const end = ['END:VEVENT', 'END:VCALENDAR'];
  const days = () =>
    occurrencesBetween(events(), '2025-10-01', '2025-10-31').map(({ date }) => date.slice(8));
  await mail('REQUEST', 'DTSTART:20251006T080000', 'RRULE:FREQ=WEEKLY', ...end);
  // Names the lesson by the day that the series gives it, also after it was moved: the 13th still
  // means the one that stands on the 14th.
  const second = 'RECURRENCE-ID:20251013T080000';
  await mail('REQUEST', 'DTSTART:20251014T100000', second, ...end);
  expect(days().join(' ')).toBe('06 14 20 27');
  expect(await mail('CANCEL', 'RECURRENCE-ID:20251020T080000', ...end)).toContain('取消了其中一次');
  expect(days().join(' ')).toBe('06 14 27');
  // A cancelled status takes the day away even though the method is a request. Its DTSTART must
  // not bring it back.
  await mail('REQUEST', 'DTSTART:20251014T100000', second, 'STATUS:CANCELLED', ...end);
  expect(days().join(' ')).toBe('06 27');
  // The moved day goes with its series.
  await mail('REQUEST', 'DTSTART:20251028T100000', 'RECURRENCE-ID:20251027T080000', ...end);
  expect(days().join(' ')).toBe('06 28');
  // Without a RECURRENCE-ID the mail means the whole series, and no start is needed to find it.
  expect(await mail('CANCEL', ...end)).not.toContain('改成');
  expect(days()).toEqual([]);
});

/**
 * The shared UID makes each of these texts about the same meeting. They carry no calendar lines,
 * so that a mail can hold several and put a METHOD before them.
 */
const meeting = (...lines: string[]) =>
  ['BEGIN:VEVENT', 'UID:a', ...lines, 'END:VEVENT'].join('\n');
/**
 * A weekly rule and an alarm five minutes ahead, which shows as the 5 after the hour in the
 * expected texts.
 */
const WEEKLY = ['RRULE:FREQ=WEEKLY', 'BEGIN:VALARM', 'TRIGGER:-PT5M', 'END:VALARM'];
const INVITATION = meeting('DTSTART:20251006T080000', ...WEEKLY);
const AT_NINE = ['DTSTART:20251006T090000', ...WEEKLY];
/**
 * Gives 07, 14 and 21 at eight. The 14th is also where MOVED puts its day, at ten, so the hour
 * tells which of the two is left.
 */
const TUESDAYS = meeting('DTSTART:20251007T080000', ...WEEKLY);
/**
 * Starts with the third Monday, as when the weeks before are left out. A day moved to the 14th
 * lies before this start and still has to stay.
 */
const FROM_THIRD = meeting('DTSTART:20251020T080000', ...WEEKLY);
const SECOND = 'RECURRENCE-ID:20251013T080000';
const MOVED = meeting('DTSTART:20251014T100000', SECOND);
const FIRST_MOVED = meeting('DTSTART:20251007T100000', 'RECURRENCE-ID:20251006T080000');
/**
 * In October Shanghai is twelve hours ahead of New York: 22:00 on the 13th is 10:00 on the 14th,
 * and 20:00 on the 12th is 08:00 on the 13th. It is the same move as MOVED, but the day written in
 * RECURRENCE-ID is one earlier, so it has to be converted before it is compared.
 */
const MOVED_ABROAD = meeting(
  'DTSTART;TZID=America/New_York:20251013T220000',
  'RECURRENCE-ID;TZID=America/New_York:20251012T200000',
);
/**
 * Three times from Thursday the 9th: 09, 13 and 16 October. THIRD_MOVED takes the last one to the
 * 17th.
 */
const TWICE_A_WEEK = meeting('DTSTART:20251009T080000', 'RRULE:FREQ=WEEKLY;BYDAY=MO,TH;COUNT=3');
/**
 * Three times from Friday the 10th: 10, 14 and 17 October, at eight. A day still moved to the 17th
 * would show there at ten.
 */
const TWO_OTHERS = meeting('DTSTART:20251010T080000', 'RRULE:FREQ=WEEKLY;BYDAY=TU,FR;COUNT=3');
const THIRD_MOVED = meeting('DTSTART:20251017T100000', 'RECURRENCE-ID:20251016T080000');
/**
 * 06 and 20 October. The move below takes the 20th to the 21st, the second time of this series
 * though the third week.
 */
const EVERY_OTHER = meeting('DTSTART:20251006T080000', 'RRULE:FREQ=WEEKLY;INTERVAL=2');
const THIRD_WEEK_MOVED = meeting('DTSTART:20251021T100000', 'RECURRENCE-ID:20251020T080000');
/**
 * The first and second Monday of each month, 06 and 13 October. The expected days show that just
 * the first one is kept, so a later mail with this rule must not take away what was moved.
 */
const ODD = meeting('DTSTART:20251006T080000', 'RRULE:FREQ=MONTHLY;BYDAY=1MO,2MO');

// An inner list is one mail, and the text at the end is what stands after the last of them, up to
// 26 October. An entry gives day, start, reminder in minutes and place, and leaves out what is
// empty. In the first case the mail moves the 13th to the 14th at ten and has no alarm, so the 5
// in '14 10:00 5' comes from the series. When the moved day arrives before the invitation, it has
// no series to take a reminder from and stands without one.
test.each<[string, mails: string[][], days: string]>([
  [
    'a day is moved, and keeps its reminder',
    [[INVITATION], [MOVED], [INVITATION]],
    '06 08:00 5, 14 10:00 5, 20 08:00 5',
  ],
  [
    'it comes with the others, and keeps the reminder that these had',
    [[INVITATION], [meeting('DTSTART:20251006T080000', 'RRULE:FREQ=WEEKLY'), MOVED]],
    '06 08:00 5, 14 10:00 5, 20 08:00 5',
  ],
  [
    'it is moved by a clock that still shows the day before',
    [[INVITATION], [MOVED_ABROAD]],
    '06 08:00 5, 14 10:00 5, 20 08:00 5',
  ],
  ['that comes before the invitation', [[MOVED], [INVITATION]], '06 08:00 5, 14 10:00, 20 08:00 5'],
  [
    'that comes before, by another clock, and again with the invitation',
    [[MOVED_ABROAD], [INVITATION, MOVED]],
    '06 08:00 5, 14 10:00, 20 08:00 5',
  ],
  [
    'it is among the others again when these are at another hour, and then elsewhere',
    [[INVITATION], [MOVED], [meeting(...AT_NINE)], [meeting('LOCATION:二楼', ...AT_NINE)]],
    '06 09:00 5 二楼, 13 09:00 5 二楼, 20 09:00 5 二楼',
  ],
  [
    'so it is when there is one every other week',
    [[EVERY_OTHER], [THIRD_WEEK_MOVED], [EVERY_OTHER.replace('T08', 'T09')]],
    '06 09:00, 20 09:00',
  ],
  [
    'so it is when these are on Tuesdays',
    [[INVITATION], [MOVED], [TUESDAYS]],
    '07 08:00 5, 14 08:00 5, 21 08:00 5',
  ],
  [
    'it is there again when they are back on Mondays',
    [[INVITATION], [MOVED], [TUESDAYS], [INVITATION]],
    '06 08:00 5, 13 08:00 5, 20 08:00 5',
  ],
  [
    'it goes when they are on two other days of the week',
    [[TWICE_A_WEEK], [THIRD_MOVED], [TWO_OTHERS]],
    '10 08:00, 14 08:00, 17 08:00',
  ],
  [
    'it stays when the weeks before are left out',
    [[INVITATION], [MOVED], [FROM_THIRD]],
    '14 10:00 5, 20 08:00 5',
  ],
  [
    'it stays beside others that are on another day of the week',
    [[TWICE_A_WEEK, THIRD_MOVED], [TWICE_A_WEEK]],
    '09 08:00, 13 08:00, 17 10:00',
  ],
  ['it stays where only the first one was kept', [[ODD], [MOVED], [ODD]], '06 08:00, 14 10:00'],
  ['so does that one when it is moved itself', [[ODD], [FIRST_MOVED], [ODD]], '07 10:00'],
  [
    'it is the only one left, and not moved any more',
    [[INVITATION], [FIRST_MOVED], [meeting('DTSTART:20251006T080000')]],
    '06 08:00 5',
  ],
  [
    'it is called off, and the others come along',
    [[MOVED], [INVITATION, meeting(SECOND, 'STATUS:CANCELLED')]],
    '06 08:00 5, 20 08:00 5',
  ],
  [
    'it is called off, and an older mail tells only then that it was one of them',
    [[INVITATION], ['METHOD:CANCEL', meeting('RECURRENCE-ID:20251014T080000')], [TUESDAYS]],
    '07 08:00 5, 21 08:00 5',
  ],
  [
    'it came with the others, and all are called off',
    [
      [INVITATION, MOVED],
      ['METHOD:CANCEL', INVITATION],
    ],
    '',
  ],
  [
    'somebody answers',
    [[INVITATION], ['METHOD:REPLY', meeting('DTSTART:20251006T080000')]],
    '06 08:00 5, 13 08:00 5, 20 08:00 5',
  ],
  [
    'somebody proposes another hour',
    [[INVITATION], ['METHOD:COUNTER', meeting(...AT_NINE)]],
    '06 08:00 5, 13 08:00 5, 20 08:00 5',
  ],
])('mails about a meeting: %s', async (_, mails, days) => {
  // One after another, because a mail is matched with what the one before it has left.
  for (const mail of mails) await told('BEGIN:VCALENDAR', ...mail, 'END:VCALENDAR');
  expect(standingTexts()).toBe(days);
});

test('a Thursday that a mail has moved goes with the Thursdays, and has their reminder', async () => {
  await told(TWICE_A_WEEK);
  // The rule for two weekdays is stored as two events, the Thursdays first; the test relies on
  // this order.
  const [thursday, monday] = events();
  // Only the Thursdays get a reminder, so the 5 on the moved day can have come from them alone.
  await changeRecord(eventList, (list) =>
    list.map((event) => (event === thursday ? normalizeEvent({ ...event, remind: 5 }) : event)),
  );
  await told(THIRD_MOVED);
  expect(standingTexts()).toBe('09 08:00 5, 13 08:00, 17 10:00 5');
  // Deleting the Mondays must leave the 17th standing, which shows that it isn't tied to them.
  if (monday) await deleteEvent(monday);
  expect(standingTexts()).toBe('09 08:00 5, 17 10:00 5');
});

test('a moved day whose series comes later looks as before, and nobody is told of it', async () => {
  await told(THIRD_MOVED);
  expect(await told(TWICE_A_WEEK)).not.toContain('改成');
});

/**
 * Both days are two digits within October 2025; the reach says whether one day or also the later
 * ones move.
 */
type Move = [from: string, to: string, reach: Reach];

/**
 * Goes the way of a user: finds the event that stands on `from`, opens its form, sets the new date
 * in the draft and saves. The draft is read from the top place of the navigation, so the form has
 * to be opened first.
 */
async function moveTo(...[from, to, reach]: Move): Promise<void> {
  const [tapped] = occurrencesBetween(events(), `2025-10-${from}`, `2025-10-${from}`);
  openEvent(tapped?.event.id ?? '', tapped?.date ?? '');
  const { opened, draft } = topPlace().at as EventEdit;
  await saveEvent({ opened, draft: setDate(draft, `2025-10-${to}`) }, reach);
}

test('what was taken off a single day doesn’t come back to it on a new phone', async () => {
  // The series has a reminder and a note, the day cut out of it has neither. That lack has to
  // travel in the file, or the day would take on what its series has, as a day moved by mail does.
  // The export goes in unchanged here, not through `kept`.
  const series = normalizeEvent({ ...LESSON, remind: 15, note: '带琴谱', exDates: ['2025-10-13'] });
  const day = normalizeEvent({ ...SINGLE, id: 'a.day_d', date: '2025-10-13' });
  await told(toICS([series, day], []));
  expect(standingTexts()).toBe('06 09:00 15 带琴谱, 13 09:00, 20 09:00 15 带琴谱');
});

test('what was cut here still belongs together when another calendar has kept it for a new phone', async () => {
  await changeRecord(eventList, () => ALL);
  await moveTo('13', '14', 'one');
  await moveTo('20', '21', 'later');
  const before = events();
  const file = kept(before, []);
  // The empty list plays the new phone, so the ties between the events can come from the file
  // alone.
  await changeRecord(eventList, () => []);
  await told(file);
  // Compares the dates and the ties (id, series and seriesDay) and leaves the other fields out.
  // Sorted, because the order in the list doesn't matter here.
  const belonging = (list: Event[]) =>
    list.map(({ date, ...ids }) => [date, ids.id, ids.series, ids.seriesDay].join(' ')).sort();
  expect(belonging(events())).toEqual(belonging(before));
});

// The first text holds the days after the moves, the second those after the file was imported
// again. In the third case the cuts give 06, 15, 21 and 28, and then the 21st alone goes to the
// 22nd. The import brings the cut parts back to the Mondays 13, 20 and 27, while the 22nd stays,
// because it was moved as a single day.
test.each<[string, moves: Move[], before: string, after: string]>([
  ['one day stays moved', [['20', '21', 'one']], '06 13 21 27', '06 13 21 27'],
  ['later ones come back', [['20', '21', 'later']], '06 13 21 28', '06 13 20 27'],
  [
    'so do those between them, but for a day that was moved alone',
    [
      ['20', '21', 'later'],
      ['13', '15', 'later'],
      ['21', '22', 'one'],
    ],
    '06 15 22 28',
    '06 13 20 22 27',
  ],
  [
    'and all, if the first one was moved',
    [
      ['06', '07', 'later'],
      ['21', '23', 'one'],
    ],
    '07 14 23 28',
    '06 13 20 23 27',
  ],
])('lessons that are imported again stand once each: %s', async (_, moves, before, after) => {
  // The entry has no UID, so the second import has to recognize the series without one, even after
  // it was cut into parts.
  const lessons = ['BEGIN:VEVENT', 'DTSTART:20251006T080000', 'RRULE:FREQ=WEEKLY', 'END:VEVENT'];
  const standing = () => occurrencesBetween(events(), '2025-10-01', '2025-10-31');
  const days = () => standing().map(({ date }) => date.slice(8));
  await told(...lessons);
  for (const move of moves) await moveTo(...move);
  expect(days().join(' ')).toBe(before);
  await told(...lessons);
  expect(days().join(' ')).toBe(after);
});
