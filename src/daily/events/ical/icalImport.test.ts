/*
 * Checks how fromICS turns calendar text into events and notes, and that the app's own exports
 * survive the way out and back. Short files are built from lines: entryOf wraps one event, fileOf
 * puts it into a calendar, and read adds the title 会, which turns up again as the example in
 * notes. Larger files are written out whole. The hours expected are those of the device, so its
 * zone is set to Shanghai before each test, and some tests then set another.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { addDays } from '@/base/dates';
import { normalizeEvent } from '../event';
import { occurrencesBetween } from '../recurrence';
import { FULL_EVENT } from '../testEvent';
import { toICS } from './icalExport';
import { fromICS } from './icalImport';
import { listWithFile } from './listWithFile';

beforeEach(() => {
  vi.stubEnv('TZ', 'Asia/Shanghai');
});

const entryOf = (...lines: string[]) => ['BEGIN:VEVENT', ...lines, 'END:VEVENT'];
/** A calendar of one event with these lines. */
const fileOf = (...lines: string[]) =>
  ['BEGIN:VCALENDAR', ...entryOf('UID:1', ...lines), 'END:VCALENDAR'].join('\r\n');

const AT_NINE = 'DTSTART:20240501T090000'; // a Wednesday
const read = (...lines: string[]) => fromICS(fileOf('SUMMARY:会', ...lines));

test('own files come back as they were', () => {
  const common = { createdAt: '2024-04-01T08:00:00.000Z', title: '事' };
  // Some cases strain the export most. The changed day gets its series and seriesDay back from its
  // id, written as evt_1.day_2-20250228. evt_c was over in 2022 and is written with its past days.
  // evt_d begins in 2035, after the years that are written out, and still gets its first day.
  const others = [
    { id: 'evt_1', date: '2025-01-02', repeat: 'workdays', start: '08:30', remind: 10 },
    {
      id: 'evt_1.day_2',
      date: '2025-03-01',
      title: '看展，吃饭; 然后\\回家, 或许',
      note: `第一行\n第二行：${'很长的一行'.repeat(20)}`,
      location: '美术馆 "东" 厅: 2',
      category: 'life',
      start: '22:00',
      end: '01:00',
      remind: 1440,
      remindMore: [0, 90],
      series: 'evt_1',
      seriesDay: '2025-02-28',
    },
    { id: 'evt_3', date: '2024-09-17', repeat: 'lunarYearly', remind: 0, exDates: ['2026-09-25'] },
    { id: 'evt_4', date: '2025-01-30', repeat: 'lunarMonthly', repeatUntil: '2027-12-31' },
    {
      id: 'evt_5',
      date: '2025-05-05',
      repeat: 'daily',
      interval: 3,
      exDates: ['2025-05-08'],
      start: '07:00',
    },
    {
      id: 'evt_6',
      date: '2025-05-05',
      repeat: 'weekly',
      repeatUntil: '2025-12-31',
      start: '07:00',
    },
    { id: 'evt_7', date: '2025-05-05', repeat: 'weekdays', remind: 600 },
    { id: 'evt_8', date: '2025-01-31', repeat: 'monthly', repeatUntil: '2025-12-31' },
    { id: 'evt_9', date: '2024-02-29', repeat: 'yearly', interval: 4 },
    { id: 'evt_a', date: '2025-05-30', repeat: 'monthlyNth', nth: -1 },
    { id: 'evt_b', date: '2025-05-31', repeat: 'monthlyLast' },
    { id: 'evt_c', date: '2022-01-04', repeat: 'workdays', repeatUntil: '2022-01-31' },
    { id: 'evt_d', date: '2035-09-16', repeat: 'lunarYearly' },
  ].map((event) => normalizeEvent({ ...common, ...event }));
  const events = [FULL_EVENT, ...others];
  const birthdays = [
    { id: 'b', name: '妈妈', calendar: 'solar', month: 2, day: 29 },
    { id: 'c', name: '爸爸', calendar: 'solar', month: 5, day: 1 },
  ];
  const now = new Date('2025-06-01T04:00:00Z');

  const { events: back, notes } = fromICS(toICS(events, birthdays, { now }));
  expect(back).toEqual(events);
  // The birthdays make four entries, 29 February in 2028 and 1 May in three years, but the note
  // counts the two anniversaries. Neither becomes an event.
  expect(notes).toEqual([{ kind: 'anniversaries', count: 2, example: '妈妈' }]);
});

test('a series with its zone, exceptions and changed days', () => {
  // The rule ends at 23:59:59 on 9 June in New York, so its last evening is 10 June at 09:00 in
  // Shanghai. Five days drop out of it: two by the EXDATE in local time, one by the EXDATE in UTC,
  // one that was moved and one called off. RECURRENCE-ID names the day that is replaced, not the
  // new time.
  const file = `BEGIN:VCALENDAR
PRODID:-//Example//Calendar 70.9//EN
VERSION:2.0
CALSCALE:GREGORIAN
X-WR-TIMEZONE:America/New_York
BEGIN:VTIMEZONE
TZID:America/New_York
BEGIN:DAYLIGHT
TZOFFSETFROM:-0500
TZOFFSETTO:-0400
DTSTART:19700308T020000
RRULE:FREQ=YEARLY;BYMONTH=3;BYDAY=2SU
END:DAYLIGHT
END:VTIMEZONE
BEGIN:VEVENT
DTSTART;TZID=America/New_York:20240603T210000
DTEND;TZID=America/New_York:20240603T220000
RRULE:FREQ=DAILY;WKST=SU;UNTIL=20240610T035959Z
EXDATE;TZID=America/New_York:20240604T210000,20240605T210000
EXDATE:20240607T010000Z
DTSTAMP:20240601T000000Z
UID:standup@example.com
SUMMARY:Stand-up
BEGIN:VALARM
ACTION:DISPLAY
TRIGGER:-P0DT0H10M0S
END:VALARM
END:VEVENT
BEGIN:VEVENT
DTSTART;TZID=America/New_York:20240608T200000
DTEND;TZID=America/New_York:20240608T203000
DTSTAMP:20240601T000000Z
UID:standup@example.com
RECURRENCE-ID;TZID=America/New_York:20240607T210000
SUMMARY:Stand-up\\, late
END:VEVENT
BEGIN:VEVENT
DTSTART;TZID=America/New_York:20240608T210000
UID:standup@example.com
RECURRENCE-ID;TZID=America/New_York:20240608T210000
STATUS:CANCELLED
END:VEVENT
END:VCALENDAR
`;
  const { events, notes } = fromICS(file);
  expect(notes).toEqual([]);
  // An evening in New York is the next morning in Shanghai.
  expect(events).toMatchObject([
    {
      title: 'Stand-up',
      date: '2024-06-04',
      start: '09:00',
      end: '10:00',
      repeat: 'daily',
      repeatUntil: '2024-06-10',
      exDates: ['2024-06-05', '2024-06-06', '2024-06-07', '2024-06-08', '2024-06-09'],
      remind: 10,
      createdAt: '2024-06-01T00:00:00.000Z',
    },
    { title: 'Stand-up, late', date: '2024-06-09', start: '08:00', end: '08:30', repeat: 'none' },
  ]);
  // A second reading has to give the same ids, so they can't be random.
  expect(fromICS(file).events.map(({ id }) => id)).toEqual(events.map(({ id }) => id));
});

test('folded lines, quoted parameters, escaped text and what the user never set', () => {
  // The byte order mark must not hide the first BEGIN. A line that starts with a tab or space
  // continues the one before, less that one character, so one of the two spaces before 片 stays.
  // Colons and semicolons within quotes don't end a parameter. The alarm with ACTION:NONE brings
  // neither a reminder nor a note, and -P1W is 7 * 1440 = 10080 minutes.
  const file = [
    '\uFEFFBEGIN:VCALENDAR',
    'BEGIN:VEVENT',
    'UID:040000008200E00074C5',
    'ORGANIZER;CN="Li: Hua; Sales":mailto:li@example.com',
    'SUMMARY;LANGUAGE=zh-cn;ALTREP="cid:a;b":年会\\, 下',
    '\t半场',
    'DESCRIPTION:带上\\n1) 礼物\\; 2) C:\\\\照',
    '  片',
    'LOCATION: 上海 ',
    'DTSTART;TZID="Asia/Shanghai":20240501T140000',
    'DURATION:PT2H30M',
    'CREATED:20240401T080000Z',
    'BEGIN:VALARM',
    'ACTION:NONE',
    'TRIGGER;VALUE=DATE-TIME:19760401T005545Z',
    'END:VALARM',
    'BEGIN:VALARM',
    'SUMMARY:Reminder',
    'TRIGGER;RELATED=START:-P1W',
    'END:VALARM',
    'END:VEVENT',
    'END:VCALENDAR',
  ].join('\r\n');
  expect(fromICS(file)).toMatchObject({
    notes: [],
    events: [
      {
        id: expect.stringMatching(/^ics_[0-9a-z]+$/),
        title: '年会, 下半场',
        date: '2024-05-01',
        allDay: false,
        start: '14:00',
        end: '16:30',
        repeat: 'none',
        remind: 10080,
        note: '带上\n1) 礼物; 2) C:\\照 片',
        location: '上海',
        createdAt: '2024-04-01T08:00:00.000Z',
      },
    ],
  });
  // Android writes a length without its T.
  expect(read(AT_NINE, 'DURATION:P3600S').events).toMatchObject([{ end: '10:00' }]);
});

// What follows the second column are the notes expected. Berlin goes from UTC+1 to UTC+2 on 31
// March, so the same 09:00 is 16:00 here on one day and 15:00 on the next. Etc/GMT-10 has its sign
// reversed and means UTC+10. CST is what the file says it is, +0800. The unknown zone Moon leaves
// the hour as written and is noted.
test.each([
  ['DTSTART:20240501T010000Z', '2024-05-01 09:00'],
  ['DTSTART;TZID=America/Vancouver:20240430T180000', '2024-05-01 09:00'],
  ['DTSTART;TZID=Europe/Berlin:20240330T0900', '2024-03-30 16:00'],
  ['DTSTART;TZID=Europe/Berlin:20240331T0900', '2024-03-31 15:00'],
  ['DTSTART:20240501T090000', '2024-05-01 09:00'],
  // The file describes these zones itself, but for the last.
  ['DTSTART;TZID=Pacific Time:20240501T090000', '2024-05-02 00:00'],
  ['DTSTART;TZID=Pacific Time:20241201T090000', '2024-12-02 01:00'],
  ['DTSTART;TZID=Asia/Beijing:20240501T090000', '2024-05-01 09:00'],
  ['DTSTART;TZID=CST:20240501T090000', '2024-05-01 09:00'],
  ['DTSTART;TZID=GMT:20240501T010000', '2024-05-01 09:00'],
  ['DTSTART;TZID="Asia/Tokyo ":20240501T100000', '2024-05-01 09:00'],
  ['DTSTART;TZID="(UTC+01:00) Amsterdam, Berlin":20240501T090000', '2024-05-01 16:00'],
  ['DTSTART;TZID=(UTC+01:00) Amsterdam\\, Berlin:20240501T090000', '2024-05-01 16:00'],
  ['DTSTART;TZID=GMT+09:00:20240501T100000', '2024-05-01 09:00'],
  ['DTSTART;TZID=-07:00:20240430T180000', '2024-05-01 09:00'],
  ['DTSTART;TZID=Etc/GMT-10:20240501T110000', '2024-05-01 09:00'],
  ['DTSTART;TZID=Moon:20240501T090000', '2024-05-01 09:00', 'timeZone'],
])('%s is %s in Shanghai', (start, shown, ...kinds) => {
  const zone = `BEGIN:VTIMEZONE
TZID:Pacific Time
BEGIN:STANDARD
DTSTART:16010101T020000
TZOFFSETFROM:-0700
TZOFFSETTO:-0800
RRULE:FREQ=YEARLY;INTERVAL=1;BYDAY=1SU;BYMONTH=11
END:STANDARD
BEGIN:DAYLIGHT
DTSTART:16010101T020000
TZOFFSETFROM:-0800
TZOFFSETTO:-0700
RRULE:FREQ=YEARLY;INTERVAL=1;BYDAY=2SU;BYMONTH=3
END:DAYLIGHT
END:VTIMEZONE
BEGIN:VTIMEZONE
TZID:Asia/Beijing
BEGIN:DAYLIGHT
DTSTART:19910414T000000
TZOFFSETFROM:+0800
TZOFFSETTO:+0900
END:DAYLIGHT
BEGIN:STANDARD
DTSTART:19890917T000000
TZOFFSETFROM:+0900
TZOFFSETTO:+0800
RRULE:FREQ=YEARLY;UNTIL=19910914T150000Z;BYMONTH=9;BYDAY=3SU
END:STANDARD
END:VTIMEZONE
BEGIN:VTIMEZONE
TZID:(UTC+01:00) Amsterdam\\, Berlin
BEGIN:STANDARD
DTSTART:16010101T000000
TZOFFSETFROM:+0100
TZOFFSETTO:+0100
END:STANDARD
END:VTIMEZONE
BEGIN:VTIMEZONE
TZID:CST
BEGIN:STANDARD
DTSTART:19700101T000000
TZOFFSETFROM:+0800
TZOFFSETTO:+0800
END:STANDARD
END:VTIMEZONE`;
  // The zones stand behind the calendar that names them, so a start can't be worked out as soon as
  // its line is read.
  const { events, notes } = fromICS([fileOf(start), zone].join('\n'));
  expect(events.map((event) => `${event.date} ${event.start}`)).toEqual([shown]);
  expect(notes.map(({ kind }) => kind)).toEqual(kinds);
});

// 01:00 to 04:00 in New York on 8 March skips an hour and lasts two, so it shows as 14:00 to
// 16:00. In the last row the event ends when the clock in New York shows 01:30 for the second
// time; the end is given as 02:30, since 01:30 would leave the event no length.
test.each([
  ['Asia/Shanghai', 'America/New_York:20260308T010000', '20260308T040000', '14:00 16:00'],
  ['Asia/Shanghai', 'Europe/London:20261025T003000', '20261025T030000', '07:30 11:00'],
  // 01:30 comes twice in London that night; the first one is meant.
  ['Asia/Shanghai', 'Europe/London:20261025T003000', '20261025T013000', '07:30 08:30'],
  ['America/New_York', 'Asia/Shanghai:20260308T140000', '20260308T160000', '01:00 04:00'],
  ['America/New_York', 'Asia/Shanghai:20261101T133000', '20261101T143000', '01:30 02:30'],
])('in %s, what begins in %s and ends at %s lasts as long when clocks change', (...row) => {
  const [here, start, end, shown] = row;
  vi.stubEnv('TZ', here);
  const [event] = read(`DTSTART;TZID=${start}`, `DTEND;TZID=${start.split(':')[0]}:${end}`).events;
  expect(`${event?.start} ${event?.end}`).toBe(shown);
});

// Dates are kept as written, whichever way the zone would shift them: midnight UTC on 10 May is
// still 9 May in New York, and 23:59:59 UTC is already 11 May in Shanghai. DTEND names the day
// after the last, so 20240506 means through 5 May. In the last row the flag makes a whole day of
// what would begin at 12:00 on 30 April in New York.
test.each([
  ['VALUE=DATE:20240501', 'RRULE:FREQ=DAILY;UNTIL=20240510T000000Z', { repeatUntil: '2024-05-10' }],
  ['VALUE=DATE:20240501', 'RRULE:FREQ=DAILY;UNTIL=20240510T235959Z', { repeatUntil: '2024-05-10' }],
  ['VALUE=DATE:20240501', 'DTEND;VALUE=DATE:20240502', { repeat: 'none' }],
  [
    'VALUE=DATE:20240501',
    'DTEND;VALUE=DATE:20240506',
    { repeat: 'daily', repeatUntil: '2024-05-05' },
  ],
  [
    'TZID=Asia/Shanghai:20240501T000000',
    'DTEND;TZID=Asia/Shanghai:20240502T000000\nX-MICROSOFT-CDO-ALLDAYEVENT:TRUE',
    { repeat: 'none' },
  ],
])('a whole day keeps its date everywhere: %s, %s', (start, line, event) => {
  const whole = { date: '2024-05-01', allDay: true, ...event };
  for (const here of ['America/New_York', 'Asia/Shanghai']) {
    vi.stubEnv('TZ', here);
    expect(fromICS(fileOf(`DTSTART;${start}`, line))).toMatchObject({ events: [whole], notes: [] });
  }
});

// The start, 09:00 here, is 01:00Z: an UNTIL at that second still takes in 10 May, one second
// earlier ends on the 9th. COUNT becomes a last day: every third day, four times, is 1, 4, 7 and
// 10 May. BYMONTHDAY=-1 doesn't fit 1 May, so that series begins on the 31st.
test.each([
  ['FREQ=WEEKLY;BYDAY=WE;INTERVAL=2', { repeat: 'weekly', interval: 2 }],
  ['FREQ=WEEKLY;WKST=MO;BYDAY=MO,TU,WE,TH,FR', { repeat: 'weekdays' }],
  ['FREQ=DAILY;BYDAY=MO,TU,WE,TH,FR', { repeat: 'weekdays' }],
  ['FREQ=MONTHLY;BYMONTHDAY=1', { repeat: 'monthly' }],
  ['FREQ=MONTHLY;BYMONTHDAY=-1', { repeat: 'monthlyLast', date: '2024-05-31' }],
  ['FREQ=MONTHLY;BYDAY=+1WE', { repeat: 'monthlyNth', nth: 1 }],
  ['FREQ=MONTHLY;BYDAY=WE;BYSETPOS=1', { repeat: 'monthlyNth', nth: 1 }],
  ['FREQ=YEARLY;BYDAY=1WE;BYMONTH=5', { repeat: 'monthlyNth', nth: 1, interval: 12 }],
  ['FREQ=YEARLY;BYMONTH=5;BYMONTHDAY=1', { repeat: 'yearly' }],
  ['FREQ=DAILY;UNTIL=20240501T000000', { repeat: 'daily', repeatUntil: '2024-05-01' }],
  [
    'FREQ=DAILY;UNTIL=99991231T235959Z',
    expect.not.objectContaining({ repeatUntil: expect.anything() }),
  ],
  ['FREQ=DAILY;UNTIL=20240510T010000Z', { repeat: 'daily', repeatUntil: '2024-05-10' }],
  ['FREQ=DAILY;UNTIL=20240510T005959Z', { repeat: 'daily', repeatUntil: '2024-05-09' }],
  ['FREQ=MONTHLY;COUNT=3;BYMONTHDAY=1', { repeat: 'monthly', repeatUntil: '2024-07-01' }],
  ['FREQ=DAILY;INTERVAL=3;COUNT=4', { repeatUntil: '2024-05-10' }],
  ['FREQ=WEEKLY;INTERVAL=2;COUNT=3', { repeatUntil: '2024-05-29' }],
  ['FREQ=WEEKLY;BYDAY=MO,TU,WE,TH,FR;COUNT=8', { repeatUntil: '2024-05-10' }],
])('the rule %s', (rule, event) => {
  expect(read(AT_NINE, `RRULE:${rule}`)).toMatchObject({ events: [event], notes: [] });
});

// Monday 23:00 in UTC is Tuesday 07:00 here, so Monday to Friday becomes Tuesday to Saturday, and
// the last of a month the first of the next. Where no rule fits, one day is left, with a note: the
// day after a last Monday isn't always a last Tuesday, and not every month has a 31st for a day to
// follow.
test.each([
  // A Monday, late in London.
  ['20240527T230000Z', 'FREQ=WEEKLY;BYDAY=MO;COUNT=2', ['2024-05-28', '2024-06-04']],
  [
    '20240527T230000Z',
    'FREQ=WEEKLY;BYDAY=MO,TU,WE,TH,FR;COUNT=6',
    ['2024-05-28', '2024-05-29', '2024-05-30', '2024-05-31', '2024-06-01', '2024-06-04'],
  ],
  ['20240527T230000Z', 'FREQ=MONTHLY;BYDAY=-1MO', ['2024-05-28'], 'repeat'],
  [
    '20240531T230000Z',
    'FREQ=MONTHLY;BYMONTHDAY=-1;COUNT=3',
    ['2024-06-01', '2024-07-01', '2024-08-01'],
  ],
  ['20240531T230000Z', 'FREQ=MONTHLY;BYMONTHDAY=31', ['2024-06-01'], 'repeat'],
])('%s with %s moves with its days', (start, rule, days, ...kinds) => {
  const { events, notes } = read(`DTSTART:${start}`, `RRULE:${rule}`);
  const shown = occurrencesBetween(events, '2024-05-01', '2025-05-01');
  expect(shown.map(({ date, event }) => `${date} ${event.start}`)).toEqual(
    days.map((day) => `${day} 07:00`),
  );
  expect(notes.map(({ kind }) => kind)).toEqual(kinds);
});

test('a series whose clocks change on other days than here is noted', () => {
  // 09:00 in Berlin is 15:00 here in summer and 16:00 in winter, which one event with a fixed hour
  // can't show. Only a series that reaches a change of clocks is noted: thirty days from 1 May
  // don't, but the last of three from 25 October falls on the 27th, after the change.
  const berlin = 'DTSTART;TZID=Europe/Berlin:20240501T090000';
  const { events, notes } = read(berlin, 'RRULE:FREQ=DAILY');
  expect(events).toMatchObject([{ start: '15:00', repeat: 'daily' }]);
  expect(notes).toEqual([{ kind: 'clockChange', count: 1, example: '会' }]);
  expect(read(berlin, 'RRULE:FREQ=DAILY;COUNT=30').notes).toEqual([]);
  const change = 'DTSTART;TZID=Europe/Berlin:20241025T090000';
  expect(read(change, 'RRULE:FREQ=DAILY;COUNT=3').notes).toMatchObject([{ kind: 'clockChange' }]);
  // The clocks in Vancouver change before the ninth time. A yearly event in May is always in summer time.
  const vancouver = 'DTSTART;TZID=America/Vancouver:20260126T180000';
  expect(read(vancouver, 'RRULE:FREQ=WEEKLY;COUNT=9').notes).toMatchObject([
    { kind: 'clockChange' },
  ]);
  expect(read(berlin, 'RRULE:FREQ=YEARLY').notes).toEqual([]);
});

// The start is a Thursday, and the Tuesday before it doesn't count. With INTERVAL=2 it matters
// where a week begins: from Monday, Sunday the 5th still belongs to the first week; with WKST=SU
// it opens the second, which is skipped, and the 12th comes next.
test.each([
  ['TU,TH;COUNT=5', '02 07 09 14 16'],
  ['TU,TH;UNTIL=20240514', '02 07 09 14'],
  ['TU,TH;INTERVAL=2;COUNT=5', '02 14 16 28 30'],
  ['SU,TH;INTERVAL=2;COUNT=4', '02 05 16 19'],
  ['SU,TH;INTERVAL=2;COUNT=4;WKST=SU', '02 12 16 26'],
  ['TU,TH;COUNT=1', '02'],
])('a class on BYDAY=%s', (rule, days) => {
  const { events, notes } = read('DTSTART:20240502T090000', `RRULE:FREQ=WEEKLY;BYDAY=${rule}`);
  const found = occurrencesBetween(events, '2024-05-01', '2024-05-31');
  expect(found.map(({ date }) => date.slice(8)).join(' ')).toBe(days);
  expect(notes).toEqual([]);
});

test('a series that was changed from its first day on gives way to the one that took its place', () => {
  const [monday, tuesday] = ['DTSTART:20240506T090000', 'DTSTART:20240507T090000'];
  const before = read(monday, 'RRULE:FREQ=WEEKLY').events;
  // The old series now ends on 5 May at 23:59:59 here, before its first day, so nothing is left of
  // it. That has to pass without a note and still remove the series that the list already holds.
  const after = fromICS(
    [
      fileOf(monday, 'RRULE:FREQ=WEEKLY;UNTIL=20240505T155959Z'),
      ...entryOf('UID:1_R20240506', tuesday, 'RRULE:FREQ=WEEKLY'),
    ].join('\n'),
  );
  expect(after.notes).toEqual([]);
  expect(listWithFile(before, after)).toMatchObject([{ date: '2024-05-07' }]);
});

const TWO = [
  'BEGIN:VCALENDAR',
  ...entryOf('UID:1', AT_NINE, ...['BEGIN:VALARM', 'TRIGGER:-PT15M', 'END:VALARM']),
  ...entryOf('UID:2', AT_NINE, 'RRULE:FREQ=DAILY;UNTIL=20240531'),
  'END:VCALENDAR',
].join('\n');

// An event in which the text stops is dropped: a cut within the rule leaves the first event, a cut
// within its alarm none. breaksOff goes by the end of the calendar, so it is true even with both
// events whole. In the last row replace takes out just the first END:VEVENT, and the next BEGIN
// must not swallow that event.
test.each([
  ['within a rule', TWO.slice(0, TWO.indexOf(';UNTIL')), 1, true],
  ['within an alarm', TWO.slice(0, TWO.indexOf('TRIGGER')), 0, true],
  ['behind its last event', TWO.slice(0, TWO.indexOf('END:VCAL')), 2, true],
  ['nowhere, but lacks an END', TWO.replace('END:VEVENT\n', ''), 2, false],
])('a file that breaks off %s brings what is whole', (_, text, count, breaksOff) => {
  const found = fromICS(text);
  expect(found.events).toHaveLength(count);
  expect(found.breaksOff).toBe(breaksOff);
});

test('a file that breaks off calls off no series whose new days it may have had', () => {
  // UNTIL lies before the start, so the series counts as called off. When the end of the file is
  // lost, the series that took its place may be lost too, and nothing may be called off.
  const file = fileOf('DTSTART:20240506T090000', 'RRULE:FREQ=WEEKLY;UNTIL=20240505T155959Z');
  expect(fromICS(file).cancelled).toHaveLength(1);
  expect(fromICS(file.replace('END:VCALENDAR', '')).cancelled).toEqual([]);
  const own = toICS([normalizeEvent({ title: '组会', date: '2024-05-06' })], []);
  expect(fromICS(own.replace('END:VCALENDAR', '')).isExport).toBe(true);
});

test('the oldest calendar files write their titles in code', () => {
  // =0D=0A is a line break within the title, while the = at the end of the line only joins it to
  // the next.
  const title = '=E5=BC=80=E4=BC=9A=0D=0A=\r\n=E5=B8=A6=E7=94=B5=E8=84=91';
  const read = (params: string, text: string) =>
    fromICS(fileOf(`SUMMARY;${params}:${text}`, AT_NINE)).events[0]?.title;
  expect(read('CHARSET=UTF-8;ENCODING=QUOTED-PRINTABLE', title)).toBe('开会\n带电脑');
  // The encoding may also stand without its ENCODING=. In GBK, =BF=AA is 开 and =BB=E1 is 会.
  expect(read('QUOTED-PRINTABLE;CHARSET=GBK', '=BF=AA=BB=E1')).toBe('开会');
  expect(read('ENCODING=QUOTED-PRINTABLE', '=FF=FF')).toBe('（无标题）');
});

test('a file can put no lines of its own into later exports', () => {
  // Once unescaped, the \n in the series id is a real line break, and written out like that it
  // would begin an ATTENDEE line. Some readers also break lines at U+0085 and U+2028, so the check
  // below splits there too.
  const own = [
    'X-LANSHU-SERIES:a\\nATTENDEE:mailto:x@example.com\u0085b',
    'X-LANSHU-RULE:REPEAT=lunarYearly',
  ];
  const { events } = read('DTSTART;VALUE=DATE:20240501', 'LOCATION:x\u2028y\u0007', ...own);
  const again = toICS(events, [], { from: '2024-05-01', years: 1 });
  expect(again.split(/[\r\n\u0085\u2028]+/).filter((line) => line.startsWith('ATTENDEE'))).toEqual(
    [],
  );
  expect(again).toContain('LOCATION:xy');
  // The id has to come through a second round unchanged, so cleaning it can't be left to the
  // export.
  expect(fromICS(again).events.map(({ id }) => id)).toEqual(events.map(({ id }) => id));
});

/**
 * The trigger brings its own colon, so that parameters can stand before it.
 */
const alarm = (trigger: string) => ['BEGIN:VALARM', `TRIGGER${trigger}`, 'END:VALARM'];
const THREE_DAYS = ['DTSTART;VALUE=DATE:20240501', 'DTEND;VALUE=DATE:20240504'];

// With FREQ=HOURLY the rule can't be kept, and EXDATE takes out the one day that remains, so no
// event is left. Three whole days are held as a daily series, which leaves no room for a yearly
// rule: only the first day repeats. -PT15H counts from midnight and a whole day's reminder from
// 09:00, so the lead is 15 + 9 = 24 hours, and it comes on each of the three days. An end more
// than a day after the start can't be told by its hour and is dropped.
test.each([
  ['unreadable', [], []],
  ['unreadable', ['DTSTART:20240230T090000'], []],
  ['cancelled', [AT_NINE, 'STATUS:CANCELLED'], []],
  ['noRepeat', [AT_NINE, 'RRULE:FREQ=HOURLY', 'EXDATE:20240501T090000'], []],
  // The series ends before the first last day of a month.
  [
    'repeat',
    [AT_NINE, 'RRULE:FREQ=MONTHLY;BYMONTHDAY=-1;UNTIL=20240520'],
    [{ date: '2024-05-01', repeat: 'none' }],
  ],
  [
    'repeat',
    [AT_NINE, 'X-LANSHU-SERIES:a', 'X-LANSHU-RULE:REPEAT=moonly'],
    [{ id: 'a', date: '2024-05-01', repeat: 'none' }],
  ],
  ['firstDays', [...THREE_DAYS, 'RRULE:FREQ=YEARLY'], [{ repeat: 'yearly' }]],
  ['dailyReminder', [...THREE_DAYS, ...alarm(':-PT15H')], [{ repeat: 'daily', remind: 1440 }]],
  ['end', [AT_NINE, 'DTEND:20240502T093000'], [{ start: '09:00' }]],
  ['end', [AT_NINE, 'DTEND:99991231T235959Z'], [{ start: '09:00' }]],
  ['extraDates', [AT_NINE, 'RDATE:20240601T090000'], [{ repeat: 'none' }]],
  ['reminders', [AT_NINE, ...alarm(';VALUE=DATE-TIME:20240430T010000Z')], [{ remind: null }]],
  ['lateReminder', [AT_NINE, ...alarm(':PT5M')], [{ remind: 0 }]],
  ...['FREQ=WEEKLY;BYDAY=MO,TH', 'FREQ=DAILY;INTERVAL=0', 'FREQ=DAILY;BYHOUR=9,15'].map(
    (rule): [string, string[], object[]] => [
      'repeat',
      [AT_NINE, `RRULE:${rule}`],
      [{ date: '2024-05-01', repeat: 'none' }],
    ],
  ),
])('%s is noted of %j', (kind, lines, events) => {
  expect(read(...lines)).toMatchObject({ events, notes: [{ kind, count: 1, example: '会' }] });
});

test('three reminders are kept', () => {
  // The first trigger in the file stays the main reminder although 0 is a shorter lead; the others
  // follow in rising order, and the lead of a day is dropped.
  const alarms = [':-PT15M', ':-PT1H', ':PT0M', ':-P1D'].flatMap(alarm);
  expect(read(AT_NINE, ...alarms)).toMatchObject({
    events: [{ remind: 15, remindMore: [0, 60] }],
    notes: [{ kind: 'reminders' }],
  });
});

test('of several revisions of an event the latest counts', () => {
  // SEQUENCE 2 wins although it stands first. Without a SEQUENCE the later DTSTAMP wins, and with
  // neither the entry further down. In the last two cases the winner is cancelled, so only 新 is
  // left.
  const revisions = [
    entryOf('UID:1', 'SEQUENCE:2', 'SUMMARY:新', 'DTSTART:20240502'),
    entryOf('UID:1', 'SEQUENCE:1', 'SUMMARY:旧', 'DTSTART:20240501'),
    entryOf('UID:2', 'DTSTAMP:20240401T000000Z', 'SUMMARY:旧', 'DTSTART:20240501'),
    entryOf('UID:2', 'DTSTAMP:20240402T000000Z', 'STATUS:CANCELLED', 'DTSTART:20240501'),
    // A day of a series that was moved, and then called off.
    entryOf('UID:3', 'RECURRENCE-ID:20240501', 'SUMMARY:旧', 'DTSTART:20240502'),
    entryOf('UID:3', 'RECURRENCE-ID:20240501', 'STATUS:CANCELLED', 'DTSTART:20240501'),
  ];
  const { events } = fromICS(revisions.flat().join('\n'));
  expect(events.map(({ title }) => title)).toEqual(['新']);
});

test('different events that share one UID all come in, the same one only once', () => {
  // These entries have no SEQUENCE and begin on different days, so a later DTSTAMP replaces none
  // of the others. Day 2 comes twice with the same lines and counts once; the cancelled 4 May
  // calls off no other day.
  const event = (day: number) =>
    entryOf('UID:1', `DTSTART:2024050${day}`, `DTSTAMP:2024040${day}T000000Z`);
  const calledOff = entryOf('UID:1', 'DTSTART:20240504', 'STATUS:CANCELLED');
  const { events } = fromICS([...[1, 2, 2, 3].flatMap(event), ...calledOff].join('\n'));
  expect(new Set(events.map(({ id }) => id)).size).toBe(3);
  expect(events.map(({ date }) => date)).toEqual(['2024-05-01', '2024-05-02', '2024-05-03']);
});

test('thousands of series and of changed days that share one UID take no time', () => {
  // Comparing each changed day with each series would take 2000 * 8000 = 16 million steps. The
  // series differ in their titles alone and must still not be merged.
  const series = Array.from({ length: 2000 }, (_, place) =>
    entryOf('UID:1', AT_NINE, 'RRULE:FREQ=DAILY', `SUMMARY:${place}`),
  );
  const days = Array.from({ length: 8000 }, (_, place) => {
    const date = addDays('2024-05-01', place).replaceAll('-', '');
    return entryOf('UID:1', `DTSTART:${date}T100000`, `RECURRENCE-ID:${date}T090000`);
  });
  expect(fromICS([...series, ...days].flat().join('\n')).events).toHaveLength(10_000);
});

// The long rows are for work that grows too fast with the input: 50,000 blocks within one another
// could exhaust the stack of a recursive reader, and as many repeated parameters could hold up a
// pattern that tries every way to split them.
test.each([
  ['nothing', ''],
  ['an image', '\u0089PNG\r\n\u001a\n\0\0:;"='.repeat(1000)],
  ['an event cut off', 'BEGIN:VCALENDAR\nBEGIN:VEVENT\nSUMMARY:x'],
  ['ends without a begin', 'END:VEVENT\nEND:VALARM\nTRIGGER:1'],
  ['times that no clock shows', fileOf('DTSTART:20240501T250000', 'DURATION:PT1H')],
  ['a start beyond all years', fileOf('DTSTART:99991299T999999Z', 'RRULE:FREQ=DAILY;COUNT=3')],
  ['a deep pile of alarms', `BEGIN:VALARM\n${'BEGIN:X\n'.repeat(5e4)}${'END:X\n'.repeat(5e4)}`],
  ['a line that names its encoding on and on', `${';QUOTED-PRINTABLE'.repeat(5e4)}=`],
  ['a rule of nonsense', fileOf('DTSTART:2024x', 'RRULE:=;;COUNT=')],
])('%s breaks nothing, and takes no time', { timeout: 5000 }, (_, text) => {
  expect(fromICS(text).events).toEqual([]);
});
