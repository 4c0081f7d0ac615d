/*
 * Checks the calendar text that toICS writes. Small inputs are compared line by line through
 * entriesOf, which unfolds lines and drops the stamps and all that stands around the entries;
 * elsewhere single lines are looked for in the whole file. The last test gives one file to ical.js
 * and to fromICS, since another reader and the app itself must both find the same events in it.
 * Tests that compare hours set the TZ variable first.
 */
import ICAL from 'ical.js';
import { expect, test, vi } from 'vitest';
import { addDays, dateOf } from '@/base/dates';
import { prepareScript, toHant } from '@/base/script/script';
import { normalizeEvent } from '../event';
import { occurrencesBetween } from '../recurrence';
import { leadsOf, reminderTime } from '../reminderLeads';
import { FULL_EVENT } from '../testEvent';
import { toICS } from './icalExport';
import { fromICS } from './icalImport';

const now = new Date('2024-05-01T04:00:00Z');
const createdAt = '2024-04-01T08:00:00.123Z';
/** The entries of a file, without the stamp that every entry has. */
const entriesOf = (events: object[], anniversaries: object[] = [], years = 1) =>
  toICS(events, anniversaries, { now, years, from: '2024-05-01' })
    .replaceAll('\r\n ', '')
    .split('\r\n')
    .slice(0, -2)
    .filter((_, place, lines) => place >= lines.indexOf('BEGIN:VEVENT'))
    .filter((line) => !line.startsWith('DTSTAMP'));

test('a file without entries is a calendar still', () => {
  // An event with an empty title leaves no entry, and without a timed event there is no zone block
  // either. The last empty string stands for the line break that ends the file.
  expect(toICS([{ title: '' }], [], { calName: '家, 事' })).toBe(
    [
      'BEGIN:VCALENDAR',
      'VERSION:2.0',
      'PRODID:-//Lanshu//Lanshu Calendar//ZH',
      'CALSCALE:GREGORIAN',
      'METHOD:PUBLISH',
      'X-WR-CALNAME:家\\, 事',
      'END:VCALENDAR',
      '',
    ].join('\r\n'),
  );
});

test('a series that iCalendar has a rule for is one entry', () => {
  vi.stubEnv('TZ', 'Asia/Shanghai');
  const event = {
    id: 'a',
    createdAt,
    title: '夜班',
    date: '2024-02-29',
    start: '22:00',
    end: '01:00',
    repeat: 'yearly',
    interval: 4,
    repeatUntil: '2032-12-31',
    exDates: ['2028-02-29'],
    category: 'work',
    remind: 90,
  };
  // A shift from 22:00 to 01:00 ends on the next day, here 1 March. UNTIL is in UTC: 23:59 in
  // Shanghai is 15:59Z. EXDATE carries the hour of the start, because it has to name the very
  // moment of the occurrence it removes.
  expect(entriesOf([event])).toEqual([
    'BEGIN:VEVENT',
    'UID:a@lanshu',
    'DTSTART;TZID=Asia/Shanghai:20240229T220000',
    'DTEND;TZID=Asia/Shanghai:20240301T010000',
    'RRULE:FREQ=YEARLY;INTERVAL=4;UNTIL=20321231T155900Z',
    'EXDATE;TZID=Asia/Shanghai:20280229T220000',
    'CREATED:20240401T080000Z',
    'SUMMARY:夜班',
    expect.stringMatching(/^CATEGORIES:./),
    'X-LANSHU-CATEGORY:work',
    'BEGIN:VALARM',
    'ACTION:DISPLAY',
    'DESCRIPTION:夜班',
    'TRIGGER:-PT1H30M',
    'END:VALARM',
    'END:VEVENT',
  ]);
});

test('another series is written out day by day, and so are anniversaries', () => {
  const event = { id: 'a', createdAt, title: '中秋', date: '2023-09-29', repeat: 'lunarYearly' };
  const birthday = {
    ...{ id: 'b', name: '妈妈', kind: 'birthday', calendar: 'lunar', month: 8, day: 15 },
    ...{ startYear: 1960, remind: true, remindDaysBefore: 1 },
  };
  const alarm = (trigger: string) => [
    'BEGIN:VALARM',
    'ACTION:DISPLAY',
    'DESCRIPTION:妈妈生日',
    `TRIGGER:${trigger}`,
    'END:VALARM',
  ];
  // The span is one year from 1 May 2024, so each of the two returns once. ANCHOR keeps the first
  // day of the series, which the written day alone wouldn't tell. Reminders of a whole day count
  // from 09:00: on the day itself that is 9 hours after midnight, and one day before it is 9 - 24
  // = -15 hours. The 64 is 2024 - 1960.
  expect(entriesOf([event], [birthday])).toEqual([
    'BEGIN:VEVENT',
    'UID:a-20240917@lanshu',
    'DTSTART;VALUE=DATE:20240917',
    'DTEND;VALUE=DATE:20240918',
    'CREATED:20240401T080000Z',
    'SUMMARY:中秋',
    'X-LANSHU-SERIES:a',
    'X-LANSHU-RULE:REPEAT=lunarYearly\\;ANCHOR=20230929',
    'END:VEVENT',
    'BEGIN:VEVENT',
    'UID:ann-b-20240917@lanshu',
    'DTSTART;VALUE=DATE:20240917',
    'DTEND;VALUE=DATE:20240918',
    'SUMMARY:妈妈生日',
    expect.stringMatching(/^DESCRIPTION:.*八月十五.*64/),
    'TRANSP:TRANSPARENT',
    'X-LANSHU-KIND:anniversary',
    ...alarm('PT9H'),
    ...alarm('-PT15H'),
    'END:VEVENT',
  ]);
});

test('in an English app, a birthday is described in English', () => {
  const birthday = { id: 'b', name: 'Grandma', kind: 'birthday', month: 8, day: 15 };
  const lunar = { ...birthday, calendar: 'lunar', startYear: 1960 };
  const file = toICS([], [lunar], { now, lang: 'en' });
  expect(file).toContain(`SUMMARY:Grandma's birthday\r\n`);
  expect(file).toContain('DESCRIPTION:Lunar month 8\\, day 15 · Year 64');
});

test('for who reads Traditional, the app writes it, and leaves the user’s words alone', async () => {
  await prepareScript();
  const event = { title: '学车', date: '2024-05-01', category: 'study' };
  const birthday = { id: 'b', name: '妈妈', kind: 'birthday', month: 8, day: 15 };
  const lunar = { ...birthday, calendar: 'lunar' };
  const file = toICS([event], [lunar], { now, years: 1, inScript: toHant });
  const words = file.match(/(?<=^(?:X-WR-CALNAME|SUMMARY|CATEGORIES|DESCRIPTION):).*/gm);
  // In the order of the file: calendar name, event title, category, birthday title, description.
  // The two titles don't pass through inScript, or 学车 and 妈妈 would change too.
  expect(words).toEqual(['嵐書', '学车', '學習', '妈妈生日', '農曆八月十五']);
  expect(fromICS(file).events).toMatchObject([event]);
});

test('an event that no calendar can hold is left out and named, and the others are written', () => {
  // The series starts on the last date that a file can hold, so no entries come of it and its
  // title goes to onLeftOut. Each record is tried by itself, which is why the second is still
  // written.
  const late = { title: '巡检', date: '9999-12-31', repeat: 'workdays' };
  const leftOut: string[] = [];
  const options = { onLeftOut: (title: string) => leftOut.push(title) };
  expect(toICS([late, { title: '组会', date: '2024-05-01' }], [], options)).toContain('组会');
  expect(leftOut).toEqual(['巡检']);
});

test('an anniversary on 29 February is written in leap years alone', () => {
  const day = { id: 'b', name: '相识', calendar: 'solar', month: 2, day: 29 };
  // Nine years from 1 May 2024 end on 30 April 2033, which takes in the leap days of 2028 and
  // 2032.
  const starts = entriesOf([], [day], 9).filter((line) => line.startsWith('DTSTART'));
  expect(starts).toEqual(['DTSTART;VALUE=DATE:20280229', 'DTSTART;VALUE=DATE:20320229']);
});

test('no line is longer than 75 octets, and none breaks within a character', () => {
  // SUMMARY:a takes 9 octets and each 会议🏠 takes 3 + 3 + 4, so six rounds and one more 会议 fill the
  // first line to exactly 75. The house no longer fits and must go whole to the next line.
  const title = `a${'会议🏠'.repeat(30)}`;
  const lines = toICS([{ title, date: '2024-05-01' }], []).split('\r\n');
  expect(Math.max(...lines.map((line) => Buffer.byteLength(line)))).toBe(75);
  expect(lines.join('\r\n').replaceAll('\r\n ', '')).toContain(`SUMMARY:${title}\r\n`);
});

/** What other software shows of a file until a year: when each event begins, ends and reminds. */
function shownElsewhere(file: string, until: string): string[] {
  return new ICAL.Component(ICAL.parse(file)).getAllSubcomponents('vevent').flatMap((entry) => {
    const event = new ICAL.Event(entry);
    const triggers = entry
      .getAllSubcomponents('valarm')
      .map((alarm) => alarm.getFirstPropertyValue('trigger') as ICAL.Duration);
    const shown: string[] = [];
    const days = event.iterator();
    // A series without an end would never stop. The comparison is one of text: 2027-12-31 sorts
    // before 2028, 2028-01-01 doesn't.
    for (let day = days.next(); day && day.toString() < until; day = days.next()) {
      const { startDate, endDate } = event.getOccurrenceDetails(day);
      const alarms = triggers.map((trigger) => {
        // The clone keeps startDate as it is for the next trigger. It must stop being a bare date
        // before hours are added, so that a whole day with PT9H reminds at 09:00.
        const alarm = startDate.clone();
        alarm.isDate = false;
        alarm.addDuration(trigger);
        return alarm;
      });
      const times = [startDate, endDate, ...alarms].map((time) => time.toJSDate().toISOString());
      shown.push([event.summary, ...times].join(' '));
    }
    return shown;
  });
}

test.each([
  ['America/New_York', 'America/New_York'],
  ['America/New_York', undefined],
  ['Asia/Shanghai', 'UTC'],
])('other software shows what the app has in %s, if the device calls that %s', (zone, timeZone) => {
  vi.stubEnv('TZ', zone);
  // The clock follows TZ, while the name that the device gives its zone is right, missing or
  // wrong. The hours in the file have to be right in all three cases.
  const options = { ...Intl.DateTimeFormat().resolvedOptions(), timeZone } as never;
  vi.spyOn(Intl.DateTimeFormat.prototype, 'resolvedOptions').mockReturnValue(options);
  const late = { start: '23:30', end: '00:15', repeatUntil: '2027-03-31' };
  const events = [
    { ...FULL_EVENT, date: '2026-10-12' },
    { title: '夜里', date: '2026-03-02', repeat: 'daily', ...late, remind: 1440 },
    { title: '早班', date: '2026-03-02', repeat: 'weekdays', start: '00:00', remind: 0 },
    { title: '课', date: '2026-09-01', repeat: 'weekly', start: '08:00', exDates: ['2026-11-03'] },
    { title: '对账', date: '2026-01-31', repeat: 'monthlyLast', start: '17:00' },
    { title: '上班', date: '2026-01-04', repeat: 'workdays', start: '07:00', remind: 10 },
    { title: '中秋', date: '2026-09-25', repeat: 'lunarYearly', remind: 900, remindMore: [0] },
    { title: '旅行', date: '2026-05-01', repeat: 'daily', repeatUntil: '2026-05-05' },
    { title: '体检', date: '2026-07-08', start: '09:20', end: '11:00' },
  ].map((event) => normalizeEvent({ createdAt: '2026-01-01T00:00:00.000Z', ...event }));
  const here = occurrencesBetween(events, '2026-01-01', '2027-12-31').map(({ date, event }) => {
    const { start, end = start } = event;
    // A whole day has neither start nor end and lasts until the next midnight; 23:30 to 00:15 also
    // ends a day later. A timed event without an end takes its start for one and so has no length.
    const lastDay = !end || !start || end < start ? addDays(date, 1) : date;
    const alarms = leadsOf(event).map((lead) => reminderTime(date, event, lead));
    const times = [dateOf(date, start), dateOf(lastDay, end), ...alarms];
    return [event.title, ...times.map((time) => time.toISOString())].join(' ');
  });
  const file = toICS(events, [], { from: '2026-01-01' });
  expect(shownElsewhere(file, '2028').sort()).toEqual(here.sort());
  // Back in the app, all is at the hour for which it was entered, also on the other side of the earth.
  vi.stubEnv('TZ', 'Pacific/Kiritimati');
  expect(fromICS(file).events).toEqual(events);
});
