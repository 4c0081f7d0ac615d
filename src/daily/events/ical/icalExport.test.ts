import { expect, test } from 'vitest';
import { prepareScript, toHant } from '@/base/script/script';
import { toICS } from './icalExport';
import { fromICS } from './icalImport';

const now = new Date('2024-05-01T04:00:00Z');
const createdAt = '2024-04-01T08:00:00.123Z';
/** What stands between the head and the foot of a file, without the stamp that every entry has. */
const entriesOf = (events: object[], anniversaries: object[] = [], years = 1) =>
  toICS(events, anniversaries, { now, years, from: '2024-05-01' })
    .replaceAll('\r\n ', '')
    .split('\r\n')
    .slice(6, -2)
    .filter((line) => !line.startsWith('DTSTAMP'));

test('a file without entries is a calendar still', () => {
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
  expect(entriesOf([event])).toEqual([
    'BEGIN:VEVENT',
    'UID:a@lanshu',
    'DTSTART:20240229T220000',
    'DTEND:20240301T010000',
    'RRULE:FREQ=YEARLY;INTERVAL=4;UNTIL=20321231T235959',
    'EXDATE:20280229T220000',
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
  expect(words).toEqual(['嵐書', '学车', '學習', '妈妈生日', '農曆八月十五']);
  expect(fromICS(file).events).toMatchObject([event]);
});

test('an event that no calendar can hold is left out and named, and the others are written', () => {
  const late = { title: '巡检', date: '9999-12-31', repeat: 'workdays' };
  const leftOut: string[] = [];
  const options = { onLeftOut: (title: string) => leftOut.push(title) };
  expect(toICS([late, { title: '组会', date: '2024-05-01' }], [], options)).toContain('组会');
  expect(leftOut).toEqual(['巡检']);
});

test('an anniversary on 29 February is written in leap years alone', () => {
  const day = { id: 'b', name: '相识', calendar: 'solar', month: 2, day: 29 };
  const starts = entriesOf([], [day], 9).filter((line) => line.startsWith('DTSTART'));
  expect(starts).toEqual(['DTSTART;VALUE=DATE:20280229', 'DTSTART;VALUE=DATE:20320229']);
});

test('no line is longer than 75 octets, and none breaks within a character', () => {
  const title = `a${'会议🏠'.repeat(30)}`;
  const lines = toICS([{ title, date: '2024-05-01' }], []).split('\r\n');
  expect(Math.max(...lines.map((line) => Buffer.byteLength(line)))).toBe(75);
  expect(lines.join('\r\n').replaceAll('\r\n ', '')).toContain(`SUMMARY:${title}\r\n`);
});
