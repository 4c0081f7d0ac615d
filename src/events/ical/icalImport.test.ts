/*
 * Checks fromICS from both sides: files that toICS writes must come back as the same events, and
 * calendars written by hand must come back as the events and Chinese warnings given. Most cases
 * are built by fileOf, which wraps lines in one event with UID 1, or by read, which also sets the
 * title 会 that warnings begin with. Expectations that use toMatchObject look only at the fields
 * they list, while arrays must match in length. Where no utcOffset is passed, times in UTC are
 * read at the default of eight hours ahead.
 */
import { expect, test } from 'vitest';
import { normalizeEvent } from '../event';
import { toICS } from './icalExport';
import { fromICS } from './icalImport';

/** A calendar of one event with these lines. */
const fileOf = (...lines: string[]) =>
  ['BEGIN:VCALENDAR', 'BEGIN:VEVENT', 'UID:1', ...lines, 'END:VEVENT', 'END:VCALENDAR'].join(
    '\r\n',
  );

/**
 * The rules tested below fit this start or fail against it: it is the first Wednesday of May and
 * the first day of the month.
 */
const AT_NINE = 'DTSTART:20240501T090000'; // a Wednesday
const read = (...lines: string[]) => fromICS(fileOf('SUMMARY:会', ...lines));

test('own files come back as they were', () => {
  const common = { createdAt: '2024-04-01T08:00:00.000Z', title: '事' };
  // evt_3 begins in 2024, before the first day that is written out, so its date can only return
  // through the ANCHOR in X-LANSHU-RULE. The two lunar series and the workdays come as one entry a
  // day, yet each must come back as one event. normalizeEvent gives the list the same form that
  // the import produces.
  const events = [
    { id: 'evt_1', date: '2025-01-02', repeat: 'workdays', start: '08:30', remind: 10 },
    {
      id: 'evt_2',
      date: '2025-03-01',
      title: '看展，吃饭; 然后\\回家, 或许',
      note: `第一行\n第二行：${'很长的一行'.repeat(20)}`,
      location: '美术馆 "东" 厅: 2',
      category: 'life',
      start: '22:00',
      end: '01:00',
      remind: 1440,
      remindMore: [0, 90],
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
  ].map((event) => normalizeEvent({ ...common, ...event }));
  // Three years from 2025-06-01 hold this lunar day three times, in the autumns of 2025, 2026 and
  // 2027, hence the 3 in the warning.
  const birthday = { id: 'b', name: '妈妈', calendar: 'lunar', month: 8, day: 15, remind: true };
  // The same instant goes into both exports, because DTSTAMP and the span of written days follow
  // from it and would otherwise make the texts differ.
  const now = new Date('2025-06-01T04:00:00Z');

  const file = toICS(events, [birthday], { now });
  const { events: back, warnings } = fromICS(file);
  expect(back).toEqual(events);
  expect(warnings).toEqual(['跳过了 3 条岚书纪念日（纪念日请在纪念日页管理）']);
  expect(toICS(back, [birthday], { now })).toBe(file);
});

// The excluded days come from three sources: the fourth and fifth from a list in local time, the
// sixth from 01:00 UTC on the seventh, which is 21:00 in New York, and the last two from entries
// with a RECURRENCE-ID. The changed day becomes an event of its own; the cancelled one only leaves
// the series. The DTSTART and RRULE inside VTIMEZONE must not be taken for an event's.
test('a series with its zone, exceptions and changed days', () => {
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
  const { events, warnings } = fromICS(file);
  expect(warnings).toEqual([]);
  expect(events).toMatchObject([
    {
      title: 'Stand-up',
      date: '2024-06-03',
      start: '21:00',
      end: '22:00',
      repeat: 'daily',
      // The last minute of the ninth in New York is noon of the tenth in Beijing.
      repeatUntil: '2024-06-09',
      exDates: ['2024-06-04', '2024-06-05', '2024-06-06', '2024-06-07', '2024-06-08'],
      remind: 10,
      createdAt: '2024-06-01T00:00:00.000Z',
    },
    { title: 'Stand-up, late', date: '2024-06-08', start: '20:00', end: '20:30', repeat: 'none' },
  ]);
  // Ids are derived from the file and not drawn at random, so reading it again gives the same
  // ones.
  expect(fromICS(file).events.map(({ id }) => id)).toEqual(events.map(({ id }) => id));
});

test('folded lines, quoted parameters, escaped text and what the user never set', () => {
  // A line that begins with a tab or space continues the one before, and just that one character
  // is dropped: the tab vanishes from the title, while the second space before 片 stays in the
  // note. Colons and semicolons inside quotes don't end a parameter.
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
    'DTSTART;TZID="China Standard Time":20240501T140000',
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
  // The end is 14:00 plus two and a half hours, and one week before is 7 × 1440 = 10080 minutes.
  // The alarm with ACTION:NONE is dropped without a warning.
  expect(fromICS(file)).toEqual({
    warnings: [],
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
});

// Only times with a Z move with the offset: 20:00 UTC at 5.5 hours ahead is 01:30 on the next day,
// while Berlin's 09:00 stays as written. For a whole-day event, an UNTIL at midnight UTC means
// that date, even where local clocks still show the ninth.
test.each([
  ['DTSTART:20240501T010000Z', 8, { date: '2024-05-01', start: '09:00' }],
  ['DTSTART:20240501T010000Z', -5, { date: '2024-04-30', start: '20:00' }],
  ['DTSTART:20240501T200000Z', 5.5, { date: '2024-05-02', start: '01:30' }],
  ['DTSTART;TZID=Europe/Berlin:20240501T0900', 8, { date: '2024-05-01', start: '09:00' }],
  [
    'DTSTART;VALUE=DATE:20240501\nRRULE:FREQ=DAILY;UNTIL=20240510T000000Z',
    -5,
    { date: '2024-05-01', allDay: true, repeatUntil: '2024-05-10' },
  ],
  [
    'DTSTART:20240501T000000\nDTEND:20240502T000000\nX-MICROSOFT-CDO-ALLDAYEVENT:TRUE',
    8,
    { date: '2024-05-01', allDay: true },
  ],
])('%s read at UTC%i', (start, utcOffset, event) => {
  expect(fromICS(fileOf(start), { utcOffset }).events).toMatchObject([event]);
});

// The start is 01:00 UTC, so an UNTIL at that very time keeps the tenth, and one a second earlier
// ends the series on the ninth. An UNTIL before the start becomes the start's date, and three
// monthly occurrences from May 1 end on July 1. For the last day of the month, the start itself
// moves to the 31st.
test.each([
  ['FREQ=WEEKLY;BYDAY=WE;INTERVAL=2', { repeat: 'weekly', interval: 2 }],
  ['FREQ=WEEKLY;WKST=MO;BYDAY=MO,TU,WE,TH,FR', { repeat: 'weekdays' }],
  ['FREQ=MONTHLY;BYMONTHDAY=1', { repeat: 'monthly' }],
  ['FREQ=MONTHLY;BYMONTHDAY=-1', { repeat: 'monthlyLast', date: '2024-05-31' }],
  ['FREQ=MONTHLY;BYDAY=+1WE', { repeat: 'monthlyNth', nth: 1 }],
  ['FREQ=YEARLY;BYMONTH=5;BYMONTHDAY=1', { repeat: 'yearly' }],
  ['FREQ=DAILY;UNTIL=20240401', { repeat: 'daily', repeatUntil: '2024-05-01' }],
  ['FREQ=DAILY;UNTIL=99991231T235959Z', { repeat: 'daily' }],
  ['FREQ=DAILY;UNTIL=20240510T010000Z', { repeat: 'daily', repeatUntil: '2024-05-10' }],
  ['FREQ=DAILY;UNTIL=20240510T005959Z', { repeat: 'daily', repeatUntil: '2024-05-09' }],
  ['FREQ=MONTHLY;COUNT=3;BYMONTHDAY=1', { repeat: 'monthly', repeatUntil: '2024-07-01' }],
])('the rule %s', (rule, event) => {
  expect(read(AT_NINE, `RRULE:${rule}`)).toMatchObject({ events: [event], warnings: [] });
});

// DTEND is exclusive for whole days, so May 1 to May 4 is three days. An event that can't be held
// in full keeps its first day or its start; it is lost only when there is no start or the day
// doesn't exist.
test.each([
  [[], '没有可识别的 DTSTART，已跳过', []],
  [['DTSTART:20240230T090000'], '无法导入：invalid date: 2024-02-30 (expected YYYY-MM-DD)', []],
  [
    ['DTSTART;VALUE=DATE:20240501', 'DTEND;VALUE=DATE:20240504'],
    '跨 3 天的全天日程，只导入了第一天',
    [{ allDay: true }],
  ],
  [[AT_NINE, 'DTEND:20240502T093000'], '结束时间超过次日，只保留了开始时刻', [{ start: '09:00' }]],
  [[AT_NINE, 'RDATE:20240601T090000'], 'RDATE（额外日期）未导入', [{ repeat: 'none' }]],
  ...[
    ['FREQ=WEEKLY;BYDAY=MO,WE', '本 App 表达不了'],
    ['FREQ=MONTHLY;BYDAY=WE;BYSETPOS=1', '含不支持的 BYSETPOS'],
    ['FREQ=WEEKLY;BYDAY=MO,TU,WE,TH,FR;INTERVAL=2', '间隔大于 1'],
    ['FREQ=DAILY;INTERVAL=0', '间隔不合法'],
  ].map(([rule, reason]): [string[], string, object[]] => [
    [AT_NINE, `RRULE:${rule}`],
    `重复规则 ${rule} ${reason}，只导入了第一次`,
    [{ date: '2024-05-01', repeat: 'none' }],
  ]),
])('%j is reported', (lines, warning, events) => {
  expect(read(...lines)).toMatchObject({ events, warnings: [`「会」${warning}`] });
});

test('three reminders are kept, and only those that can be', () => {
  const alarm = (trigger: string) => ['BEGIN:VALARM', `TRIGGER${trigger}`, 'END:VALARM'];
  // The limit of three applies before the triggers are read: the day-before alarm is dropped as
  // the fourth, although the second turns out to be unusable and only two remain.
  const alarms = [':-PT15M', ';VALUE=DATE-TIME:20240430T010000Z', ':PT5M', ':-P1D'].flatMap(alarm);
  expect(read(AT_NINE, ...alarms)).toMatchObject({
    events: [{ remind: 15, remindMore: [0] }],
    warnings: [
      '「会」有 4 个提醒，只保留前 3 个',
      '「会」提醒 TRIGGER:20240430T010000Z 无法换算，未导入这个提醒',
      '「会」提醒在开始之后，改为准时提醒',
    ],
  });
});

// The first event keeps the id made from the UID, and later ones get an id from their date, start
// and title as well. The repeated May 2 therefore arrives at the same id and replaces its twin.
test('different events that share one UID all come in, the same one only once', () => {
  const event = (day: number) => ['BEGIN:VEVENT', 'UID:1', `DTSTART:2024050${day}`, 'END:VEVENT'];
  const { events } = fromICS([1, 2, 2, 3].flatMap(event).join('\n'));
  expect(new Set(events.map(({ id }) => id)).size).toBe(3);
  expect(events.map(({ date }) => date)).toEqual(['2024-05-01', '2024-05-02', '2024-05-03']);
});

// Damaged input must give an empty list and never throw.
test.each([
  ['nothing', ''],
  ['an image', '\u0089PNG\r\n\u001a\n\0\0:;"='.repeat(1000)],
  ['an event cut off', 'BEGIN:VCALENDAR\nBEGIN:VEVENT\nSUMMARY:x'],
  ['ends without a begin', 'END:VEVENT\nEND:VALARM\nTRIGGER:1'],
  ['times that no clock shows', fileOf('DTSTART:20240501T250000', 'DURATION:PT1H')],
  ['a start beyond all years', fileOf('DTSTART:99991299T999999Z', 'RRULE:FREQ=DAILY;COUNT=3')],
  ['a rule of nonsense', fileOf('DTSTART:2024x', 'RRULE:=;;COUNT=')],
])('%s breaks nothing', (_, text) => {
  expect(fromICS(text).events).toEqual([]);
});
