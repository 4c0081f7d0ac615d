/*
 * Compares whole charts with sheets written out by hand, and checks the edges of the calendar and
 * of the coin toss. The first line of a sheet holds both the input and the expected calendar, and
 * the rest is what sheetOf must give for the chart, so any change to that notation has to be made
 * in both places.
 */
import { expect, test } from 'vitest';
import type { LineValue } from '../lineValues';
import { castLiuyao, type LiuyaoChart, type StandingLine } from './castLiuyao';
import { linesFromCoins, tossLine } from './coins';

/** Worked out by hand, one cast for each stem of the day; together they stand in all eight houses. */
const SHEETS = [
  `2026-02-19 10:00 788898 庚寅月甲子日 戌亥空
   坎宫二世 水雷屯 → 地雷复，互山地剥
   玄武 兄弟戊子水
   白虎 官鬼戊戌土 应 空 ○兄弟癸亥水
   螣蛇 父母戊申金 破
   勾陈 官鬼庚辰土 伏妻财戊午火
   朱雀 子孙庚寅木 世
   青龙 兄弟庚子水`,
  `2026-03-22 10:00 877977 辛卯月乙未日 辰巳空
   乾宫一世 天风姤 → 巽为风，互乾为天
   玄武 父母壬戌土
   白虎 兄弟壬申金
   螣蛇 官鬼壬午火 应 ○父母辛未土
   勾陈 兄弟辛酉金 破
   朱雀 子孙辛亥水 伏妻财甲寅木
   青龙 父母辛丑土 世`,
  `2026-04-22 10:00 688789 壬辰月丙寅日 戌亥空
   乾宫游魂 火地晋 → 震为雷，互水山蹇
   青龙 官鬼己巳火 ○父母庚戌土
   玄武 父母己未土
   白虎 兄弟己酉金 世
   螣蛇 妻财乙卯木
   勾陈 官鬼乙巳火
   朱雀 父母乙未土 应 ×子孙庚子水 伏子孙甲子水`,
  `2026-05-23 10:00 798768 癸巳月丁酉日 辰巳空
   兑宫归魂 雷泽归妹 → 泽雷随，互水火既济
   青龙 父母庚戌土 应
   玄武 兄弟庚申金 ×兄弟丁酉金
   白虎 官鬼庚午火 伏子孙丁亥水
   螣蛇 父母丁丑土 世
   勾陈 妻财丁卯木 ○妻财庚寅木
   朱雀 官鬼丁巳火 空`,
  `2026-06-23 10:00 777888 甲午月戊辰日 戌亥空
   坤宫三世 地天泰，互雷泽归妹
   朱雀 子孙癸酉金 应
   青龙 妻财癸亥水 空
   玄武 兄弟癸丑土
   白虎 兄弟甲辰土 世
   螣蛇 官鬼甲寅木 伏父母乙巳火
   勾陈 妻财甲子水 破`,
  `2026-07-24 10:00 999999 乙未月己亥日 辰巳空
   乾宫本宫 乾为天 → 坤为地，互乾为天
   勾陈 父母壬戌土 世 ○兄弟癸酉金
   朱雀 兄弟壬申金 ○子孙癸亥水
   青龙 官鬼壬午火 ○父母癸丑土
   玄武 父母甲辰土 应 空 ○妻财乙卯木
   白虎 妻财甲寅木 ○官鬼乙巳火
   螣蛇 子孙甲子水 ○父母乙未土`,
  `2026-08-24 10:00 789887 丙申月庚午日 戌亥空
   艮宫一世 山火贲 → 山雷颐，互雷水解
   螣蛇 官鬼丙寅木 破
   勾陈 妻财丙子水
   朱雀 兄弟丙戌土 应 空
   青龙 妻财己亥水 空 ○兄弟庚辰土 伏子孙丙申金
   玄武 兄弟己丑土 伏父母丙午火
   白虎 官鬼己卯木 世`,
  `2026-09-24 10:00 787879 丁酉月辛丑日 辰巳空
   巽宫二世 风火家人 → 水火既济，互火水未济
   螣蛇 兄弟辛卯木 破 ○父母戊子水
   勾陈 子孙辛巳火 应 空
   朱雀 妻财辛未土
   青龙 父母己亥水 伏官鬼辛酉金
   玄武 妻财己丑土 世
   白虎 兄弟己卯木 破`,
  `2026-10-25 10:00 678987 戊戌月壬申日 戌亥空
   离宫三世 火水未济 → 山泽损，互水火既济
   白虎 兄弟己巳火 应
   螣蛇 子孙己未土
   勾陈 妻财己酉金 ○子孙丙戌土
   朱雀 兄弟戊午火 世 伏官鬼己亥水
   青龙 子孙戊辰土 破
   玄武 父母戊寅木 ×兄弟丁巳火`,
  `2026-11-25 23:30 788798 己亥月癸卯日 辰巳空
   震宫归魂 泽雷随 → 震为雷，互风山渐
   白虎 妻财丁未土 应
   螣蛇 官鬼丁酉金 ○官鬼庚申金
   勾陈 父母丁亥水 伏子孙庚午火
   朱雀 妻财庚辰土 世 空
   青龙 兄弟庚寅木
   玄武 父母庚子水`,
].map((sheet) => sheet.replace(/\n +/g, '\n').split('\n'));

// Each sheet is spread into arguments, so its first line also becomes the title of the test.
test.each(SHEETS)('%s', (cast = '', ...sheet) => {
  // The first three words are the input; what remains, such as 庚寅月甲子日 戌亥空, is expected output.
  const [date = '', time = '', values = '', ...calendar] = cast.split(' ');
  const lines = [...values].map(Number) as LineValue[];
  expect(sheetOf(castLiuyao(lines, date, time))).toEqual([calendar.join(' '), ...sheet]);
});

// The two times lie on either side of the term that opens the year, so both pairs must change
// together.
test('year and month turn with the minute of their solar term', () => {
  const pillars = ['04:01', '04:03'].map((time) => {
    const { year, month } = castLiuyao([7, 7, 7, 7, 7, 7], '2026-02-04', time).calendar;
    return year + month;
  });
  expect(pillars).toEqual(['乙巳己丑', '丙午庚寅']);
});

test.each([
  ['00', '十月十七 癸卯 辰巳 玄武'],
  ['23', '十月十八 甲辰 寅卯 青龙'],
] as const)(
  'half an hour before midnight, where days begin at %s, it is %s',
  (dayBoundary, day) => {
    // At 23:30 a boundary of 23 already counts the next day, which moves the lunar date, the day's
    // pair, the void branches and the first spirit alike.
    const { calendar, lines } = castLiuyao([7, 7, 7, 7, 7, 7], '2026-11-25', '23:30', dayBoundary);
    const { lunarDate, xunKong } = calendar;
    // Five characters, as in 二〇二六年, are cut off to leave month and day.
    expect([lunarDate.slice(5), calendar.day, xunKong.join(''), lines[0]?.spirit].join(' ')).toBe(
      day,
    );
  },
);

test('a day that doesn’t exist is refused', () => {
  expect(() => castLiuyao([7, 7, 7, 7, 7, 7], '2026-02-30', '10:00')).toThrow('2026-02-30');
});

test('each back among three coins adds one to a 6', () => {
  // Numbers below 0.5 are backs, and 0.5 itself is not: 0.3, 0.5 and 0.2 show two backs and make
  // an 8.
  const cast = (...coins: number[]) => tossLine(() => coins.pop() ?? 0);
  expect([cast(0.5, 0.9, 0.5), cast(0.5, 0.1, 0.9), cast(0.3, 0.5, 0.2), cast(0, 0, 0.4)]).toEqual([
    6, 7, 8, 9,
  ]);
  expect(linesFromCoins([0, 1, 2, 3, 3, 0])).toEqual([6, 7, 8, 9, 9, 6]);
  // Four backs would make a 10, which is no line value.
  expect(() => linesFromCoins([0, 1, 2, 3, 4, 0])).toThrow();
});

/** A chart as it is written down, the highest line first. */
function sheetOf({ calendar, ben, bian, hu, lines }: LiuyaoChart): string[] {
  // Leaves out the flags, so a changed or hidden line that is void goes unmarked: 癸亥水 in the first
  // sheet, under 戌亥空.
  const named = ({ relative, ganZhi, element }: StandingLine) => relative + ganZhi + element;
  const rows = lines.map((line) =>
    [
      line.spirit,
      named(line),
      line.shi && '世',
      line.ying && '应',
      line.kong && '空',
      line.yuePo && '破',
      line.change && line.mark + named(line.change),
      line.hidden && `伏${named(line.hidden)}`,
    ]
      .filter(Boolean)
      .join(' '),
  );
  // The chart counts from the bottom up, hence the reversal.
  return [
    `${calendar.month}月${calendar.day}日 ${calendar.xunKong.join('')}空`,
    `${ben.palace}宫${ben.stage} ${ben.name}${bian ? ` → ${bian.name}` : ''}，互${hu.name}`,
    ...rows.reverse(),
  ];
}
