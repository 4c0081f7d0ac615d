import { expect, test } from 'vitest';
import type { TimeText } from '@/base/dates';
import type { StemBranch } from '@/daily/calendar/ganZhi';
import { SOLAR_TERMS } from '@/daily/calendar/lunarLibrary';
import { castQimen, type QimenMethod } from './castQimen';
import { juOf, YUAN } from './ju';
import { PALACES, type PalaceNumber, palaceAfter, RING } from './palaces';
import { buildPlate, type Dun } from './plate';

/** Laid out by hand, on either side of both solstices. */
test.each([
  [
    '2024-06-21',
    '14:00',
    'chaibu',
    '阴遁三局 中元',
    `坎一 六合 天任 杜门 壬/庚
艮八 太阴 天冲 景门 戊/壬
震三 螣蛇 天辅 死门 乙/戊
巽四 值符 天英 惊门 辛/乙 空马 辛墓
离九 九天 天芮 开门 己丙/辛
坤二 九地 天柱 休门 癸/己丙 癸墓
兑七 玄武 天心 生门 丁/癸
乾六 白虎 天蓬 伤门 庚/丁`,
  ],
  [
    '2024-12-22',
    '12:00',
    'chaibu',
    '阳遁四局 下元 星反吟',
    `坎一 九天 天英 伤门 癸/丁
艮八 值符 天芮 杜门 丙己/壬 己墓
震三 螣蛇 天柱 景门 辛/乙
巽四 太阴 天心 死门 庚/戊
离九 六合 天蓬 惊门 丁/癸
坤二 白虎 天任 开门 壬/丙己 空马
兑七 玄武 天冲 休门 乙/辛 空
乾六 九地 天辅 生门 戊/庚 戊墓`,
  ],
  [
    '2024-12-22',
    '12:00',
    'zhirun',
    '阴遁一局 下元 门反吟',
    `坎一 九天 天芮 景门 乙癸/戊
艮八 九地 天柱 死门 辛/庚
震三 玄武 天心 惊门 壬/丙
巽四 白虎 天蓬 开门 戊/丁
离九 六合 天任 休门 庚/己
坤二 太阴 天冲 生门 丙/乙癸 空马
兑七 螣蛇 天辅 伤门 丁/辛 空
乾六 值符 天英 杜门 己/壬`,
  ],
] as const)('the plate of %s %s under %s is %s', (date, time, method, name, plate) => {
  const { juName, yuan, geju, palaces } = castQimen({ date, time, method });
  expect([juName, yuan, ...geju].join(' ')).toBe(name);
  const lines = RING.map((number) => {
    const { god, star, door, tianPan, diPan, kong, ma, ruMu, jiXing } = palaces[number];
    const marks = `${kong.length > 0 ? '空' : ''}${ma ? '马' : ''}`;
    return [
      PALACES[number].label,
      god,
      star,
      door,
      `${tianPan.join('')}/${diPan.join('')}`,
      ...(marks ? [marks] : []),
      ...ruMu.map((stem) => `${stem}墓`),
      ...jiXing.map((stem) => `${stem}刑`),
    ].join(' ');
  });
  expect(lines.join('\n')).toBe(plate);
});

// Three terms begin at each palace of the ring. After the winter solstice the count goes on from there, by one
// palace from term to term and by six from part to part; after the summer solstice it goes back.
test('all 72 plates of the solar terms follow one rule', () => {
  // The year of the plates begins with the winter solstice.
  const terms = [...SOLAR_TERMS.slice(-1), ...SOLAR_TERMS.slice(0, -1)];
  for (const [index, term] of terms.entries()) {
    const [dun, direction] = index < 12 ? ['阳遁', 1] : ['阴遁', -1];
    const first = RING[Math.floor(index / 3)] ?? 1;
    for (const [part, yuan] of YUAN.entries()) {
      const ju = palaceAfter(first, direction * ((index % 3) + 6 * part));
      expect(juOf(term, yuan), term + yuan).toEqual({ dun, ju });
    }
  }
});

test.each<[Dun, PalaceNumber, StemBranch, string, string]>([
  ['阳遁', 3, '丁卯', '天冲 3→9', '伤门 3→6 (3)'],
  // The count ends in the centre…
  ['阳遁', 3, '丙寅', '天冲 3→1', '伤门 3→2 (2)'],
  // …or begins there.
  ['阴遁', 9, '丙午', '天禽 5→2', '死门 2→3 (2)'],
])('%s %i, %s: the star on duty is %s, the door %s', (dun, ju, hour, star, door) => {
  const { zhiFu, zhiShi, palaces } = buildPlate({ dun, ju, hour });
  expect(`${zhiFu.star} ${zhiFu.home}→${zhiFu.palace}`).toBe(star);
  expect(`${zhiShi.door} ${zhiShi.home}→${zhiShi.palace} (${zhiShi.steps})`).toBe(door);
  expect(palaces[zhiFu.palace].god).toBe('值符');
  expect(palaces[zhiShi.palace].door).toBe(zhiShi.door);
});

test.each<[Dun, string]>([
  ['阳遁', '勾陈 朱雀 九地 九天 值符 螣蛇 太阴 六合'],
  // Laid backwards, the plate has the same names in either school.
  ['阴遁', '九天 九地 玄武 白虎 六合 太阴 螣蛇 值符'],
])('the classic gods of a plate in %s are %s', (dun, gods) => {
  const { palaces } = buildPlate({ dun, ju: 3, hour: '丁卯', godsNaming: 'classic' });
  expect(RING.map((number) => palaces[number].god).join(' ')).toBe(gods);
});

test.each<[string, TimeText, QimenMethod, string]>([
  // The summer solstice is at 04:51, and its block has begun a week before.
  ['2024-06-21', '04:50', 'chaibu', '芒种 阳遁三局 丙辰'],
  ['2024-06-21', '04:52', 'chaibu', '夏至 阴遁三局 丙辰'],
  ['2024-06-21', '04:50', 'zhirun', '夏至 阴遁三局 丙辰'],
  // Before midnight the next day holds, which is the head of another five.
  ['2024-06-23', '22:59', 'chaibu', '夏至 阴遁三局 戊午'],
  ['2024-06-23', '23:00', 'chaibu', '夏至 阴遁六局 己未'],
  // A head nine days before 大雪 is early enough for the next term; ten before 芒种 repeat it.
  ['2018-12-13', '12:00', 'zhirun', '冬至 阳遁一局 己卯'],
  ['2019-06-11', '12:00', 'zhirun', '芒种 阳遁六局 己卯 闰'],
  ['2019-06-26', '12:00', 'zhirun', '夏至 阴遁九局 甲午'],
])('%s %s under %s: %s', (date, time, method, expected) => {
  const { jieQi, juName, siZhu, zhirun } = castQimen({ date, time, method });
  expect([jieQi.name, juName, siZhu.day, ...(zhirun?.isLeap ? ['闰'] : [])].join(' ')).toBe(
    expected,
  );
});

test('the lunar day changes with the pillar beside it', () => {
  const days = (['22:59', '23:00'] as const).map((time) => {
    const { lunarDate, siZhu } = castQimen({ date: '2026-02-16', time, method: 'chaibu' });
    return `${lunarDate} ${siZhu.day}`;
  });
  expect(days).toEqual(['腊月廿九 辛酉', '正月初一 壬戌']);
});

// 雨水 begins at 23:51, and the next day is 甲子, the head of a block.
test.each([
  ['chaibu', '23', '正月初三 甲子 甲子 空戌亥 阳遁八局 立春'],
  ['chaibu', '00', '正月初二 癸亥 己未 空子丑 阳遁二局 立春'],
  ['zhirun', '23', '正月初三 甲子 甲子 空戌亥 阳遁九局 雨水 甲子+0'],
  ['zhirun', '00', '正月初二 癸亥 己未 空子丑 阳遁二局 立春 己酉+0'],
] as const)(
  'before midnight under %s, where days begin at %s: %s',
  (method, dayBoundary, plate) => {
    const input = { date: '2026-02-18', time: '23:30', method };
    const chart = castQimen(input, { dayBoundary });
    const { lunarDate, siZhu, fuTou, xunKong, juName, jieQi, zhirun } = chart;
    const block = zhirun ? [`${zhirun.fuTou}+${zhirun.ahead}`] : [];
    expect(
      [lunarDate, siZhu.day, fuTou, `空${xunKong.day.join('')}`, juName, jieQi.name, ...block].join(
        ' ',
      ),
    ).toBe(plate);
    expect([jieQi.actual, jieQi.actualTime]).toEqual(['立春', '2026-02-04 04:02']);
  },
);

test('a date that does not exist has no plate', () => {
  expect(() => castQimen({ date: '2025-02-29', time: '12:00', method: 'chaibu' })).toThrow();
});
