/** Texts that the app puts together: readings of many births, pairs, casts and days. */

import { addDays, type DateText, type TimeText, timeOfMinutes } from '@/base/dates';
import type { ChartInput } from '@/daily/birthdays/birth/birth';
import { born } from '@/daily/birthdays/birth/testBirth';
import { almanacOf, hoursOf } from '@/daily/calendar/almanac/dayAlmanac';
import { dayInfo } from '@/daily/calendar/dayInfo';
import { ANIMALS } from '@/daily/calendar/zodiac';
import { castLiuyao } from '@/lore/divination/liuyao/castLiuyao';
import { readLiuyao } from '@/lore/divination/liuyao/reading/readLiuyao';
import { MATTER_KEYS } from '@/lore/divination/matters';
import { castByTime } from '@/lore/divination/meihua/castMeihua';
import { readMeihua } from '@/lore/divination/meihua/readMeihua';
import { castQimen } from '@/lore/divination/qimen/castQimen';
import { explainPalace } from '@/lore/divination/qimen/readings/explainPalace';
import { readQimen } from '@/lore/divination/qimen/readings/readQimen';
import { animalPair } from '@/lore/pairing/animals/animalPair';
import { hehun } from '@/lore/pairing/hehun/hehun';
import { liuYue, luckDetail } from '@/lore/pillars/luck';
import { natal } from '@/lore/pillars/natal';
import { readLuckStep } from '@/lore/pillars/readings/periods/readLuckStep';
import { readMonth } from '@/lore/pillars/readings/periods/readMonth';
import { readYear } from '@/lore/pillars/readings/periods/readYear';
import { readChart } from '@/lore/pillars/readings/readChart';
import type { ZiweiBoard } from '@/lore/ziwei/board';
import { compareZiweiBoards } from '@/lore/ziwei/readings/compareZiweiBoards';
import { readLayer } from '@/lore/ziwei/readings/layers/readLayer';
import { readZiwei } from '@/lore/ziwei/readings/readZiwei';
import { readPalace } from '@/lore/ziwei/readings/sections/palace';
import { boardOf } from '@/lore/ziwei/testBoard';

/** Objects whose texts are drawn: of many births, days, pairs of people and casts. */
export function* readings(): Generator<unknown> {
  // Pairs run in both orders and include an animal with itself, so a text that depends on who is
  // named first is drawn from either side.
  for (const one of ANIMALS) yield ANIMALS.map((other) => animalPair(one, other));
  for (let index = 0; index < 150; index += 1) {
    // Steps of 211 days spread the 150 births from 1940-01-01 to 2026-01-28, as 149 × 211 = 31439
    // days.
    const date = addDays('1940-01-01', index * 211);
    // From index 15 on the count exceeds the 1440 minutes of a day (15 × 97 = 1455), so
    // timeOfMinutes has to take more than one day's worth. As 97 shares no factor with 1440, no
    // minute of the clock comes twice in this loop.
    const time = timeOfMinutes(index * 97);
    const gender = index % 2 > 0 ? 'male' : 'female';
    yield* pillarReadings(born(date, time, { gender }));
    // The day looked at starts ten years before the first birth but moves faster, 307 days a step
    // against 211: up to index 38 it lies before the birth, from 39 on after it.
    yield* boardReadings(boardOf(date, time, { gender, on: addDays('1930-01-01', index * 307) }));
  }
  // 400 days reach from 2026-01-01 to 2027-02-04, a whole year and the turn into the next.
  for (let index = 0; index < 400; index += 1) {
    const date = addDays('2026-01-01', index);
    yield [dayInfo(date), almanacOf(date), hoursOf(date)];
    yield* castReadings(date, timeOfMinutes(index * 97));
  }
}

function* pillarReadings(birth: ChartInput): Generator<unknown> {
  const chart = natal(birth);
  const luck = luckDetail(chart);
  // To a child, to the young, to the grown and to the old.
  yield [8, 18, 40, 80].map((age) => readChart(chart, addDays(birth.date, 365 * age)));
  yield [chart, readYear(chart, luck, 2026)];
  yield luck.steps.map((step) => readLuckStep(chart, luck, step, 2026));
  yield liuYue(chart.day.gan, 2026).map((month) => readMonth(chart, month));
  // The partner is the same birth moved on by 1000 days. The spread stands first, so that the new
  // date and gender replace the copied ones.
  yield hehun(birth, { ...birth, date: addDays(birth.date, 1000), gender: 'female' });
}

function* boardReadings(board: ZiweiBoard): Generator<unknown> {
  yield [board.palaces, readZiwei(board)];
  yield board.palaces.map((palace) => readPalace(board, palace));
  yield (['decadal', 'yearly', 'monthly', 'daily'] as const).map((scope) =>
    readLayer(board, scope),
  );
  // The second board is the same for each birth, so the comparisons differ only by the first.
  yield compareZiweiBoards(board, boardOf('1990-06-15', '10:00'), { nameA: '甲', nameB: '乙' });
}

function* castReadings(date: DateText, time: TimeText): Generator<unknown> {
  const plum = castByTime(date, time);
  // No coins are thrown here: the lines come from the plum cast, so both readings rest on the same
  // lines.
  const coins = castLiuyao(plum.lines, date, time);
  const plate = castQimen({ date, time, method: 'chaibu' });
  yield [plum, coins];
  // The three casts stay as they are while the matter changes, so texts that differ within this
  // loop differ by the matter alone.
  for (const matter of MATTER_KEYS) {
    yield [readMeihua(plum, matter), readLiuyao(coins, matter), readQimen(plate, matter)];
  }
  yield ([1, 2, 3, 4, 5, 6, 7, 8, 9] as const).map((palace) => explainPalace(plate, palace));
}
