/*
 * Casts charts from fixed births and checks the words of the finished report and of the shared
 * text. reportOf strips the HTML down to lines of text, so the tests look for phrases much as a
 * reader would see them.
 */
import { beforeAll, expect, test } from 'vitest';
import { prepareScript } from '@/base/script/script';
import type { ChartInput } from '@/daily/birthdays/birth/birth';
import { born } from '@/daily/birthdays/birth/testBirth';
import { natal } from '../pillars/natal';
import { reportHtml } from './reportHtml';
import { shareChart } from './shareChart';

beforeAll(prepareScript);

const BEIJING = { name: '妈妈', placeName: '北京', placeFromRecord: true };

/** The report as lines of text. */
function reportOf(input: ChartInput, change: Partial<Parameters<typeof reportHtml>[0]> = {}) {
  const about = { chart: natal(input), born: BEIJING, today: '2026-10-01', traditional: false };
  const body = reportHtml({ ...about, ...change }).split('<body>')[1] ?? '';
  // Table cells turn into spaces first, which keeps 庚 壬 辛 癸 apart. The other tags vanish without a
  // trace and join a name to its value, as in 旺衰日主辛.
  return body
    .replaceAll(/<\/t[dh]>/g, ' ')
    .replaceAll(/<[^>]+>/g, '')
    .replaceAll('\u00a0', ' ');
}

const BIRTH = born('1990-06-15', '10:30', { longitude: 116.4 });

test('a chart with its hour is reported whole', () => {
  // Adding 7 years, 5 months and 10 days to 1990-06-15 gives 1997-11-25. The decade starts at 8
  // because 1990 counts as the first year of age.
  const report = reportOf(BIRTH);
  for (const line of [
    '妈妈 · 公历 1990-06-15 10:30 · 男',
    '排盘口径：按真太阳时排盘 · 出生地 北京',
    '天干 庚 壬 辛 癸',
    '藏干 丁 己 丁 己 壬 甲 丙 庚 戊',
    '旺衰日主辛 · 弱（26/100） · 七杀格',
    '喜忌喜：印（土）、比劫（金）　忌：官杀（火）、食伤（水）、财（木）',
    '顺行 · 7 年 5 个月 10 天后起运（1997-11-25 09:30 交运）',
    '癸未8-17岁1997-2006',
    '2026 丙午年运势',
    '调候用神壬 己 癸（《穷通宝鉴》调候用神）',
  ]) {
    expect(report).toContain(line);
  }
});

test('a report goes on to the decade of somebody who is 88', () => {
  expect(reportOf(born('1938-11-27', '06:10', { gender: 'female' }))).toContain('88-97岁');
});

test('the twelve palaces lie on paper as every reader of such boards expects', () => {
  const board = reportOf(BIRTH).split('紫微十二宫')[1] ?? '';
  // The branches that end a line, but for the last pillar of the birth.
  const branches = board.match(/(?<! .)[子丑寅卯辰巳午未申酉戌亥]$/gm);
  // The top row, then the two sides in pairs, 辰 with 酉 and 卯 with 戌, then the bottom row.
  expect(branches?.join('')).toBe('巳午未申辰酉卯戌寅丑子亥');
});

test('without the hour the report leaves out what rests on it, and says so once', () => {
  // The input still carries 10:30, which must not show up once the hour is unknown.
  const report = reportOf({ ...BIRTH, hourKnown: false });
  expect(report.match(/时辰不详/g)).toHaveLength(1);
  expect(report).toContain('出生地 北京');
  expect(report).toContain('天干 庚 壬 辛 —');
  expect(report).toContain('约 7 年 5 个月后起运');
  // The stars need only the other three.
  expect(report).toMatch(/神煞 天乙贵人 /);
  expect(report).not.toMatch(/10:30|旺衰日主|年运势|命宫|交运|紫微/);
});

test.each<[string, string, string]>([
  ['in January, when the old year still holds', '2026-01-15', '2025 乙巳年运势'],
  ['from spring on', '2026-02-05', '2026 丙午年运势'],
])('the year is named %s', (_, today, title) => {
  expect(reportOf(BIRTH, { today })).toContain(title);
});

test('the head says what is known of the birth, as text', () => {
  const lunar = { calendar: 'lunar', leapMonth: true, longitude: 116 } as const;
  const input = born('2023-02-01', '12:00', { ...lunar, genderFromRecord: false });
  const unknown = { name: '<b>小满</b> & 安', placeName: '北京', placeFromRecord: false };
  const report = reportOf(input, { born: unknown });
  // The name's own tags are escaped, so they outlast the stripping in reportOf as entities.
  expect(report).toContain('&lt;b&gt;小满&lt;/b&gt; &amp; 安 · 农历 2023 年闰二月初一 12:00');
  expect(report).toContain('没填性别，先按男命排 · 没填出生城市，先按北京算');
});

test('in Traditional characters the terms of a chart stay right', () => {
  // 丑 is also the simplified form of 醜, so a plain conversion could spoil the branches; 本報告 shows
  // that the prose is converted all the same.
  const report = reportOf(born('1950-01-15', '10:10'), { traditional: true });
  expect(report).toContain('地支 丑 丑 戌 巳');
  expect(report).toContain('藏干 己 癸 辛');
  expect(report).toContain('本報告');
});

test('who was born on the day of a solar term reads why the calendar has other pillars', () => {
  const input = born('2024-02-04', '16:20');
  const said = '出生那天 16:27 交立春';
  expect(reportOf(input)).toContain(said);
  expect(shareChart(natal(input), null, '2026-10-01').hans).toContain(said);
});

test('a chart is shared in a few sentences, under its owner’s name', () => {
  // The padded name loses its spaces, and since a dot matches no line break, each titled part has
  // to stay on one line.
  expect(shareChart(natal(BIRTH), ' 妈妈 ', '2026-10-01').hans).toMatch(
    /^妈妈的八字命盘解读\n庚午 壬午 辛亥 癸巳。.+\n【性格】.+\n【事业】.+\n【喜用建议】.+\n\n/,
  );
  expect(shareChart(natal(BIRTH), null, '2026-10-01').hans).toMatch(/^八字命盘解读\n/);
});
