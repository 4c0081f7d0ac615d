/*
 * Checks the texts that are shared for three ways of casting, by running real casts and readings
 * through the share functions. `facts` takes the simplified script and drops the closing lines, so
 * the rest can be compared line by line. Where a line is the reading's own summary, the
 * expectation takes it from the reading and doesn't depend on its wording.
 */
import { expect, test } from 'vitest';
import type { InBothScripts } from '@/daily/sharing/text/finish';
import { hexagramText } from './bookOfChanges/hexagramText';
import { castLiuyao } from './liuyao/castLiuyao';
import { readLiuyao } from './liuyao/reading/readLiuyao';
import { shareLiuyao } from './liuyao/shareLiuyao';
import { castByNumbers, castByTime } from './meihua/castMeihua';
import { readMeihua } from './meihua/readMeihua';
import { shareMeihua } from './meihua/shareMeihua';
import { readXiaoLiuRen } from './xlr/readXiaoLiuRen';
import { shareXiaoLiuRen } from './xlr/shareXiaoLiuRen';
import { xiaoLiuRenByDate } from './xlr/xiaoLiuRen';

/** All but the answer in plain words, which comes last, and the footer. */
const facts = ({ hans }: InBothScripts) => hans.split('\n').slice(0, -4);

test('a Liuyao cast is shared with its hexagrams, its judgement and its reading', () => {
  // Lines run from the bottom up: 7 8 8 is 雷 and 8 9 8 is 水, hence 水雷屯. The 9 in fifth place is
  // the only moving line; turned to yin it makes the upper half 地, hence 地雷复.
  const chart = castLiuyao([7, 8, 8, 8, 9, 8], '2026-02-19', '10:00');
  const reading = readLiuyao(chart, 'wealth');
  expect(facts(shareLiuyao(chart, reading, hexagramText(chart.ben)))).toEqual([
    '【六爻】水雷屯 之 地雷复',
    expect.stringContaining('2026-02-19 10:00'),
    '所问：求财',
    '动爻：第5爻',
    '卦辞：元亨，利贞。勿用有攸往，利建侯。',
    reading.summary,
  ]);
  // Six 7s are yang lines at rest, so the title names no second hexagram.
  const still = castLiuyao([7, 7, 7, 7, 7, 7], '2026-02-19', '10:00');
  // Skips the lines for the moment and the matter asked about.
  const [title, , , moving] = facts(
    shareLiuyao(still, readLiuyao(still, 'general'), hexagramText(still.ben)),
  );
  expect([title, moving]).toEqual(['【六爻】乾为天', '动爻：无（静卦）']);
});

test('an answer is shared to its last sentence, however long', () => {
  // All lines move, the line of the matter is void and turned against, and nobody says who asks.
  const chart = castLiuyao([9, 6, 6, 6, 6, 6], '2026-04-13', '10:00');
  const reading = readLiuyao(chart, 'love');
  // Searches the whole text, because `facts` would cut off the very answer this is about.
  expect(shareLiuyao(chart, reading, hexagramText(chart.ben)).hans).toContain(reading.plainSummary);
});

test('a plum-blossom cast has a time only when it was cast from one', () => {
  const ofTime = castByTime('2025-01-29', '12:00');
  const reading = readMeihua(ofTime, 'love');
  expect(facts(shareMeihua(ofTime, reading))).toEqual([
    '【梅花易数】本卦 地山谦 · 互卦 雷水解 · 变卦 坤为地',
    expect.stringContaining('2025-01-29 12:00'),
    '所问：感情婚姻',
    '体卦 坤土，用卦 艮土：体用比和（吉）',
    reading.summary,
  ]);
  // Numbers carry no date. The pattern would find the year of any date written like 2025-01-29.
  const ofNumbers = castByNumbers([5, 11]);
  expect(shareMeihua(ofNumbers, readMeihua(ofNumbers, 'love')).hans).not.toMatch(/\d{4}-/);
});

test('a Xiao Liu Ren count is shared step by step', () => {
  // The 15th of the seventh month at 酉: the month gives 6, which wraps to 0, 大安; the day 6 + 14 =
  // 20, so 2, 速喜; the hour 20 + 9 = 29, so 5, 空亡.
  const count = xiaoLiuRenByDate('2026-08-27', '18:00');
  expect(facts(shareXiaoLiuRen(count, readXiaoLiuRen(count)))).toEqual([
    '【小六壬】空亡（凶）',
    '二〇二六年七月十五 酉时',
    '月上起大安 → 日上起速喜 → 时上落空亡',
    '空亡事不祥，阴人多乖张，求财无利益，行人有灾殃。',
  ]);
});
