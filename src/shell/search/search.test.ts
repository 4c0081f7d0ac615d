/*
 * Checks the parts that search is built from, each by a table of inputs and expected results:
 * reading a date, bringing text into common words, scoring names and reading the number of a lot.
 * Apart from the dates that have their own today, typed text goes through normalize first, so a
 * change there can fail tables that seem to be about something else.
 */
import { expect, it } from 'vitest';
import { parseDateQuery } from './dateQuery';
import { lotNumberOf } from './lotNumber';
import { scoreText } from './match';
import { normalize } from './normalize';

// Today is fixed, so what has no year moves on to its next time: 2-29 waits for 2028, the next
// leap year, and 腊月初八 falls in January 2027. undefined means that the text isn't read as a date:
// 2026-02-30 doesn't exist, and may alone names no day.
it.each([
  ['2026 年 1 月 1 日', '2026-01-01'],
  ['2027.1.1', '2027-01-01'],
  ['2026-02-30', undefined],
  ['6.18', '2026-06-18'],
  ['3-1', '2026-03-01'],
  ['2-29', '2028-02-29'],
  ['腊月初八', '2027-01-15'],
  ['臘月初八', '2027-01-15'],
  ['2025年腊月初八', '2026-01-26'],
  ['农历八月十五', '2026-09-25'],
  ['三月初三', '2026-04-19'],
  ['大年初五', '2027-02-10'],
  ['下个月初一', '2026-03-19'],
  ['闰月', '2028-06-23'],
  ['2025年闰几月', '2025-07-25'],
  ['下个月十五', '2026-04-02'],
  // The next month has only 29 days.
  ['下个月三十', '2026-05-16'],
  ['双十二是哪天', '2026-12-12'],
  ['下周三上班吗', '2026-03-04'],
  ['今年什么时候入伏', '2026-07-15'],
  ['明年中秋节是几月几号', '2027-09-15'],
  ['二零二八年春节', '2028-01-26'],
  ['九九', '2026-03-03'],
  ['出伏', '2026-08-24'],
  ['next Monday', '2026-03-02'],
  ['when is the next full moon', '2026-03-03'],
  ['is tomorrow a holiday', '2026-03-02'],
  ['what’s today’s date', '2026-03-01'],
  ['when is Good Friday', '2026-04-03'],
  ['easter 2027', '2027-03-28'],
  ['2nd day of Chinese New Year', '2027-02-07'],
  ['lunar 8/15', '2026-09-25'],
  ['two weeks from today', '2026-03-15'],
  ['last Friday', '2026-02-20'],
  ['full moon in May', '2026-05-01'],
  ['15th day of 7th month', '2026-08-27'],
  ['what is March 12 1985 in the lunar calendar', '1985-03-12'],
  ['民國48年農曆三月初八', '1959-04-15'],
  ['1974年8月15农历是多少', '1974-08-15'],
  ['我是一九五二年腊月初八生的，阳历是哪天', '1953-01-22'],
  ['去年中秋是哪天', '2025-10-06'],
  ['上周五是几号', '2026-02-20'],
  ['100天前是哪天', '2025-11-21'],
  ['2027年初一是几号', '2027-02-06'],
  ['十五是哪天', '2026-03-03'],
  ['三伏天什么时候结束', '2026-08-24'],
  ['从今天起100天是哪天', '2026-06-09'],
  ['今天是不是冬至', undefined],
  ['15号以后哪天搬家好', undefined],
  ['腊月三十', '2027-02-05'],
  ['离高考还有多少天', '2026-06-07'],
  ['送神是什么时候', '2027-01-31'],
  ['next weekend', '2026-03-07'],
  ['Nov 2', '2026-11-02'],
  ['22 November 2027', '2027-11-22'],
  ['1st May', '2026-05-01'],
  ['February 2nd, 2026', '2026-02-02'],
  ['may', undefined],
  ['八月十五', undefined],
  ['农历三月三', '2026-04-19'],
  ['农历八月15号', '2026-09-25'],
  ['正月廿', '2026-03-08'],
  ['农历九十九', undefined],
  ['闰六月初一', undefined],
])('on 1 March 2026, “%s” is %s', (text, date) => {
  expect(parseDateQuery(normalize(text), '2026-03-01')?.date).toBe(date);
});

it.each([
  ['聽日係咩日子', '明天是什么日子'],
  ['仲有幾多日過年', '还有多少天过年'],
  ['老婆個細佬叫咩', '老婆的弟弟叫什么'],
  ['啲字太細，點改', '字太小，怎么改'],
  ['俺娘这个礼拜有啥事', '我妈妈这周有什么事'],
  ['Mum’s bday', 'moms birthday'],
  ['身边日程', '身边日程'],
  ['關係怎麼樣', '关系怎么样'],
  ['说明日期几点改', '说明日期几点改'],
  ['我妹夫', '我妹夫'],
])('“%s” is “%s” in common words', (text, common) => {
  expect(normalize(text)).toBe(common);
});

// Here today differs by row, as the answer hangs on the lunar month or year that runs: 这个月初一 gives
// the day before today, not the next first of a month.
it.each([
  // The last month of the lunar year that still runs.
  ['腊月初八', '2026-01-10', '2026-01-26'],
  // It is the second of the first month.
  ['初五', '2026-02-18', '2026-02-21'],
  ['下个月初五', '2026-02-18', '2026-03-23'],
  ['这个月初一', '2026-02-18', '2026-02-17'],
  ['闰月', '2025-08-01', '2025-07-25'],
])('“%s”, typed on %s, is %s', (text, today, date) => {
  expect(parseDateQuery(text, today)?.date).toBe(date);
});

// A whole name gets 100 and a part of it less, while ate gets 0 although its letters stand in
// date.
it.each([
  ['日期计算', 100],
  ['日期', 80],
  ['計算', 60],
  ['date', 72],
  ['请问日期计算怎么用', 89],
  ['日期计算作业', 59],
  ['ate', 0],
  ['距离', 0],
])('“%s” fits the date calculator by %i', (query, score) => {
  const names = ['日期计算', 'Date calculator', ''].map(normalize);
  expect(Math.round(scoreText(normalize(query), names))).toBe(score);
});

// 0 and 101 lie outside the lots. A bare 33 isn't enough, and in 三签约 the character 签 belongs to
// another word.
it.each([
  ['第033签', 33],
  ['33號', 33],
  ['關帝靈籤33', 33],
  ['求签8', 8],
  ['关帝签57', 57],
  ['第五十七签讲什么', 57],
  ['抽到第八签', 8],
  ['lot 33', 33],
  ['三号', null],
  ['三签约', null],
  ['第0签', null],
  ['第101签', null],
  ['33', null],
])('“%s” names lot %s', (text, number) => {
  expect(lotNumberOf(normalize(text))).toBe(number);
});
