/*
 * Holds the almanac to known days, chosen mostly where the library's raw answer needs correcting:
 * misplaced phrases, star counts, placeholder words, repeated names and bare keys.
 */
import { expect, test } from 'vitest';
import { addDays } from '@/base/dates';
import { almanacOf, hoursOf } from './dayAlmanac';

test('a day has its activities, its clash and its gods', () => {
  expect(almanacOf('2025-10-6')).toMatchObject({
    date: '2025-10-6',
    yi: expect.arrayContaining(['出行', '入宅']),
    ji: expect.arrayContaining(['嫁娶', '开市']),
    chong: '(壬寅)虎',
    sha: '南',
    tianShen: '白虎',
    tianShenType: '黑道',
    tianShenLuck: '凶',
    zhiXing: '闭',
    pengZu: ['戊不受田田主不祥', '申不安床鬼祟入房'],
    nineStar: { name: '四绿木' },
    positions: { xi: '东南', cai: '正北' },
  });
});

// 馀事勿取 may close the suitable side, but on the other side it becomes 诸事不宜, which also fills in
// when both lists end up empty.
test('a day on which nothing goes says so among what to avoid', () => {
  expect(almanacOf('2027-03-14').yi.at(-1)).toBe('馀事勿取');
  expect(almanacOf('2028-05-02')).toMatchObject({ yi: [], ji: ['诸事不宜'] });
  expect(almanacOf('2028-03-02').ji).toEqual(['诸事不宜']);
});

// Counting back 17 days from 三 gives 3 - 17 = -14, which is 四 modulo nine. The 甲子 on 19 January
// restarts at 一, and from there the numbers rise.
test('the stars run on over the new year until the 甲子 that turns the winter', () => {
  const days = ['2031-12-31', '2032-01-01', '2032-01-18', '2032-01-19', '2032-01-20'];
  const stars = days.map((date) => almanacOf(date).nineStar.number);
  expect(stars).toEqual(['四', '三', '四', '一', '二']);
});

test('an empty list is empty', () => {
  expect(almanacOf('2025-01-08').ji).toEqual([]);
  expect(almanacOf('2025-04-20').jiShen).toEqual([]);
});

// The order matters too: the set in listed keeps the first place of a repeated name.
test('a god on duty twice is named once', () => {
  const gods = ['月恩', '四相', '官日', '六仪', '益后', '除神', '玉堂', '鸣吠'];
  expect(almanacOf('2030-10-05').jiShen).toEqual(gods);
});

// A spirit missing from NAMES_BY_KEY would show its key, such as sn.sanSang, so a Latin letter
// betrays it.
test('every spirit has a name', () => {
  const days = ['2001-01-02', '2003-01-04', '2005-12-31'];
  const spirits = days.flatMap((date) => almanacOf(date).xiongSha);
  expect(spirits).toEqual(expect.arrayContaining(['三丧', '鬼哭', '大退']));
  expect(spirits.join('')).not.toMatch(/[a-z]/i);
});

// All 366 days of the leap year are scanned, so a spirit on a wrong day fails as surely as a
// missing one.
test.each([
  ['四离', 'an equinox or a solstice', ['2028-03-19', '2028-06-20', '2028-09-21', '2028-12-20']],
  ['四绝', 'a season begins', ['2028-02-03', '2028-05-04', '2028-08-06', '2028-11-06']],
])('%s is the day before %s', (spirit, _, eves) => {
  const days = Array.from({ length: 366 }, (_, index) => addDays('2028-01-01', index));
  expect(days.filter((day) => almanacOf(day).xiongSha.includes(spirit))).toEqual(eves);
});

// 23:00 already takes its stem from the next day: the 5th is 甲戌, whose own 子 hour would be 甲子.
test('the hours begin with the late 子 of the evening', () => {
  const hours = hoursOf('2025-01-05');
  expect(hours).toHaveLength(12);
  expect(hours[0]).toMatchObject({ branch: '子', range: '23:00–00:59', ganZhi: '丙子' });
  expect(hours.at(-1)).toMatchObject({ branch: '亥' });
});

test.each(['2025-00-10', 'today', '2025-02-30'])('%s is refused', (date) => {
  expect(() => almanacOf(date)).toThrow('YYYY-MM-DD');
});
