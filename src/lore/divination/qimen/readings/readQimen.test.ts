/*
 * Checks readings from end to end: a moment is cast into a plate, read for a matter and compared
 * with scores counted by hand. Single cases pin down the rules for opponents, for the thing that
 * is looked for and for the classic names. A sweep through the days of a year then guards the
 * wording of readings and palace texts.
 */
import { expect, test } from 'vitest';
import { MATTER_KEYS, type Matter, mayWait } from '@/lore/divination/matters';
import type { Tone } from '@/lore/divination/reading';
import { castQimen } from '../castQimen';
import { shareQimen } from '../shareQimen';
import { explainPalace } from './explainPalace';
import { readQimen } from './readQimen';

/**
 * Takes a date and a time parted by one space. The method is fixed, because the expected scores
 * hold for plates cast that way.
 */
const chartOf = (moment: string) => {
  const [date = '', time = ''] = moment.split(' ');
  return castQimen({ date, time, method: 'chaibu' });
};

// Counted by hand on plates that were laid out by hand.
test.each<[string, Matter, Tone, string]>([
  ['2024-12-22 12:00', 'wealth', 'mixed', '生门 乾+2 戊 乾+3 日干 巽+2'],
  ['2024-12-22 12:00', 'travel', 'mixed', '马星 坤+2 开门 坤+1 休门 兑0 生门 乾+2'],
  // What helps the other side counts against whoever asks.
  ['2024-12-22 12:00', 'lawsuit', 'mixed', '惊门 离+1 开门 坤0 庚 巽+2反'],
  // A half is rounded up, also below zero.
  ['2024-06-28 12:30', 'general', 'good', '值符 乾+1 值使 乾+2 日干 乾+2 时干 兑+1'],
  ['2024-06-05 04:30', 'general', 'mixed', '值符 坤0 值使 兑-1 日干 兑-1 时干 坎0'],
])('%s, asked about %s, is %s: %s', (moment, matter, tone, counted) => {
  // The tone is the average worth, less one for each pattern of the whole plate. For wealth
  // (2+3+2)/3 is 2.33, which alone would be good; the expected mixed therefore also proves that a
  // pattern was subtracted.
  const reading = readQimen(chartOf(moment), matter);
  // Reads the scores back out of the summary: 庚（巽宫，+2，反计） becomes 庚 巽+2反. A change to the
  // punctuation of the summary breaks this pattern.
  const found = reading.summary.matchAll(/([^：、看]+)（(.).宫，([-+\d]+)(?:，(反))?/g);
  const written = [...found].map(([, role, ...rest]) => `${role} ${rest.join('')}`);
  expect([reading.tone, written.join(' ')]).toEqual([tone, counted]);
});

test('what helps the opponent is told as theirs, and is hard for the user', () => {
  const roles = readQimen(chartOf('2024-12-22 12:00'), 'lawsuit').focus.flatMap(
    (each) => each.roles,
  );
  // 庚 scores +2 in its palace, which is -2 for the user and just reaches hard.
  expect(roles.find(({ role }) => role === '庚')).toMatchObject({ tone: 'hard', isOpponent: true });
});

test('what is looked for counts for others in its palace, and not for itself', () => {
  const [sought] = readQimen(chartOf('2024-12-22 12:00'), 'lost').evaluations;
  // 惊门 is held down by the palace, and 天蓬 hinders.
  const factors = [{ score: 0 }, { score: -1 }];
  // The door gives 0, its own -1 and +1 for being held down, and the star gives -1. The +1 of 六合
  // itself must not appear, and the list must have exactly these two factors.
  expect(sought).toMatchObject({ role: '六合', palace: 9, score: -1, level: 'mixed', factors });
});

test('the answer names what stands best and what stands worst, with its direction', () => {
  expect(readQimen(chartOf('2025-11-08 17:30'), 'lost').plainSummary).toMatch(/东北.*正西.*报警/);
});

test('with the classic names of the gods, what is lost went by way of 朱雀', () => {
  const input = { date: '2024-12-22', time: '12:00', method: 'chaibu' } as const;
  const [modern, classic] = (['modern', 'classic'] as const).map(
    (godsNaming) => readQimen(castQimen(input, { godsNaming }), 'lost').summary,
  );
  expect(modern).toContain('玄武（');
  // Apart from the name, palaces and scores must be the same under both namings.
  expect(classic).toBe(modern?.replace('玄武', '朱雀'));
});

test('every plate answers every question without repeating itself, frightening or promising', () => {
  const texts = new Set<string>();
  // Each of the sixty hours under many plates.
  for (let day = 1; day <= 365; day += 1) {
    const date = new Date(Date.UTC(2025, 0, day)).toISOString().slice(0, 10);
    // Since 7 and 24 share no divisor, any 24 days in a row pass through all hours: 07:30, 14:30,
    // 21:30, 04:30 and so on.
    const chart = chartOf(`${date} ${String((day * 7) % 24).padStart(2, '0')}:30`);
    for (const matter of MATTER_KEYS) {
      const { plainSummary, focus, points } = readQimen(chart, matter);
      const said = [...points, ...focus.flatMap((palace) => palace.points)].map(({ text }) => text);
      // Equal only if no text was dropped as a duplicate.
      expect(said).toEqual([...new Set(said)]);
      if (!mayWait(matter)) expect(said.join('')).not.toMatch(/宜守|等/);
      for (const text of [plainSummary, ...said]) texts.add(text);
    }
    for (const palace of [1, 2, 3, 4, 5, 6, 7, 8, 9] as const) {
      for (const text of explainPalace(chart, palace)) texts.add(text);
    }
  }
  // The last two alternatives catch a missing table entry and a {dir} that was not replaced.
  expect([...texts].join('\n')).not.toMatch(
    /死于|必定|一定会|注定|克死|血光|横祸|意外身亡|undefined|\{/,
  );
});

test('a plate is shared with its moment, its pillars and what is on duty', () => {
  const chart = chartOf('2024-12-22 12:00');
  const lines = shareQimen(chart, readQimen(chart, 'wealth')).hans.split('\n');
  expect(lines.slice(0, 5)).toEqual([
    '【奇门遁甲】阳遁四局 · 下元',
    expect.stringContaining('2024-12-22 12:00'),
    '四柱：甲辰 丙子 庚申 壬午',
    '值符 天禽 · 值使 死门',
    '所问：求财',
  ]);
});
