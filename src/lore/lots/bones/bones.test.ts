/*
 * Follows a weighing from its tables to the text that is shared. The first tests hold the tables,
 * the song and its plain words against each other, since a missing key would only show once
 * somebody born on that day asks. Then whole births go through boneWeight, with expected parts and
 * totals written out, and births that can't be weighed must name their error. The last test takes
 * finished weighings on to the history and to sharing.
 */
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { prepareScript, toHant } from '@/base/script/script';
import { born } from '@/daily/birthdays/birth/testBirth';
import { type BoneRules, type BoneWeight, boneWeight, type WeighedBirth } from './boneWeight';
import { formatWeight } from './formatWeight';
import { bonePayload, boneReading } from './history';
import { boneParaphrases } from './paraphrases';
import { shareBone } from './shareBone';
import { boneSong, verseOf } from './song';
import { TABLES } from './weights';

const lunar = { calendar: 'lunar' } as const;
const leap = { calendar: 'lunar', leapMonth: true } as const;
const SPLIT = { leapRule: 'split' } as const;

test('every year of the cycle, month, day and hour has its weight', () => {
  const stems = [...'甲乙丙丁戊己庚辛壬癸'];
  const branches = [...'子丑寅卯辰巳午未申酉戌亥'];
  // As strings, because Object.keys gives number-like keys as strings, in ascending order however
  // the table is written.
  const upTo = (last: number) => Array.from({ length: last }, (_, at) => String(at + 1));
  // Stem and branch move on together, so the pairs repeat only after 60, the least common multiple
  // of 10 and 12: place 10 is 甲戌, place 59 is 癸亥.
  expect(Object.keys(TABLES.year)).toEqual(
    Array.from({ length: 60 }, (_, at) => `${stems[at % 10]}${branches[at % 12]}`),
  );
  expect(Object.keys(TABLES.month)).toEqual(upTo(12));
  expect(Object.keys(TABLES.day)).toEqual(upTo(30));
  expect(Object.keys(TABLES.hour)).toEqual(branches);
});

test('the song goes from 21 to 72 qian, and each verse is told in plain words', () => {
  expect(boneSong.map(({ weight }) => weight)).toEqual(
    Array.from({ length: 52 }, (_, at) => at + 21),
  );
  // Records without a verse are passed over here; a verse needs four lines of seven characters and
  // a paraphrase under its weight.
  const faulty = boneSong.filter(
    ({ weight, verse }) =>
      verse &&
      (verse.map((line) => line.length).join() !== '7,7,7,7' ||
        !(weight in boneParaphrases.verses)),
  );
  expect(faulty).toEqual([]);
});

test('a verse without certain wording is still told in plain words', () => {
  expect(verseOf(52)).toMatchObject({ lines: null, plain: expect.stringContaining('本家') });
  // The song has a record for every weight from 21 to 72, so the null comes from the paraphrase
  // that 58 lacks.
  expect(verseOf(58)).toBeNull();
});

test('the verses come back in Traditional characters as they were written down', async () => {
  await prepareScript();
  // The path is relative to the working directory, so the tests have to run from the project's
  // root.
  const written = readFileSync('scripts/data/boneVerses.txt', 'utf8');
  const changed = boneSong.filter(
    ({ verse }) => verse && !written.includes(verse.map(toHant).join(' ')),
  );
  expect(changed).toEqual([]);
});

// Each basis is followed by its qian, and the total is their sum: 12 + 6 + 5 + 16 = 39, 三两九钱. The
// split rule turns after day 15: the fifteenth of leap month 6 still weighs 16, the sixteenth
// weighs the 9 of month 7.
test.each<[WeighedBirth, string, string, BoneRules?]>([
  [born('1984-01-01', '00:30', lunar), '甲子年12 正月6 初一5 子时16', '三两九钱'],
  // From eleven in the evening on it is the next day, and here the next year.
  [born('2026-02-16', '22:59'), '乙巳年7 腊月5 廿九16 亥时6', '三两四钱'],
  [born('2026-02-16', '23:00'), '丙午年13 正月6 初一5 子时16', '四两'],
  // The pillar of the year changes with the lunar new year, not at the start of spring.
  [born('2026-02-10', '12:00'), '乙巳年7 腊月5 廿三8 午时10', '三两'],
  [born('2025-06-16', '12:00', leap), '乙巳年7 闰六月16 十六8 午时10', '四两一钱'],
  [born('1990-08-16', '06:20'), '庚午年9 六月16 廿六18 卯时10', '五两三钱'],
  // China's clocks were an hour ahead in that summer, others weren't.
  [born('1988-06-15', '15:30'), '戊辰年12 五月5 初二10 未时8', '三两五钱'],
  [born('1988-06-15', '15:30', { utcOffset: 9 }), '戊辰年12 五月5 初二10 申时8', '三两五钱'],
  [born('2026-02-16', '23:00'), '乙巳年7 腊月5 廿九16 子时16', '四两四钱', { lateZi: 'sameDay' }],
  [born('2025-06-15', '12:00', leap), '乙巳年7 闰六月16 十五10 午时10', '四两三钱', SPLIT],
  [
    born('2025-06-16', '12:00', leap),
    '乙巳年7 闰六月（下半月按七月）9 十六8 午时10',
    '三两四钱',
    SPLIT,
  ],
])('%o weighs %s, together %s', (birth, parts, total, rules) => {
  const weight = boneWeight(birth, rules) as BoneWeight;
  expect(weight.parts.map(({ basis, qian }) => `${basis}${qian}`).join(' ')).toBe(parts);
  expect(formatWeight(weight.total)).toBe(total);
});

test.each([
  [born('1990-08-16', '12:00', { hourKnown: false }), 'noHour'],
  // A restored record may have such a time.
  [born('1990-08-16', '25:00'), 'noHour'],
  [born('1990-02-30', '12:00'), 'noSuchDay'],
  [born('2025-12-30', '12:00', lunar), 'noSuchDay'],
  [born('2025-05-01', '12:00', leap), 'noLeapMonth'],
])('%o can’t be weighed: %s', (birth, error) => {
  expect(boneWeight(birth)).toEqual({ error });
});

test('a weighing is kept with its birth, and shared without it', () => {
  const birth = born('1999-09-01', '00:30', lunar);
  const weight = boneWeight(birth) as BoneWeight;
  const { title, subtitle, payload } = boneReading(birth, '妈妈', weight);
  expect([title, subtitle]).toEqual(['称骨 · 妈妈 · 五两八钱', '农历 1999 年九月初一 00:30']);
  expect(boneReading(born('2025-06-16', '12:00', leap), '', weight).subtitle).toContain('闰六月');
  // toEqual takes a key that is undefined for a missing one, so an unset utcOffset or placeName
  // doesn't break the round trip.
  expect(bonePayload({ ...payload })).toEqual(payload);
  expect(bonePayload({ date: '1999-09-01', time: '00:30', name: ' ' })).toEqual({
    ...{ date: '1999-09-01', time: '00:30', calendar: 'solar', leapMonth: false },
  });
  expect(bonePayload({ date: '1999-09-01' })).toBeNull();
  // At 58 qian there is no verse, so the note on the source moves up to the second line.
  expect(shareBone(weight).hans.split('\n').slice(0, 3)).toEqual([
    '【称骨】五两八钱',
    expect.stringContaining('民间'),
    '',
  ]);
  const other = boneWeight(born('2026-02-16', '23:00')) as BoneWeight;
  expect(shareBone(other).hans.split('\n')[1]).toBe(
    '平生衣禄是绵长，件件心中自主张，前面风霜多受过，后来必定享安康。',
  );
});
