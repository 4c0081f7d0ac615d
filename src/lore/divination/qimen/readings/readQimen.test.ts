import { expect, test } from 'vitest';
import { MATTER_KEYS, type Matter } from '@/lore/divination/matters';
import { castQimen } from '../castQimen';
import { shareQimen } from '../shareQimen';
import { explainPalace } from './explainPalace';
import { readQimen } from './readQimen';

const chartOf = (moment: string) => {
  const [date = '', time = ''] = moment.split(' ');
  return castQimen({ date, time, method: 'chaibu' });
};

// Counted by hand on plates that were laid out by hand.
test.each<[string, Matter, string]>([
  [
    '2024-12-22 12:00',
    'wealth',
    '看生门（乾六宫，+2）、戊（乾六宫，+3）、日干（巽四宫，+2）；全盘星反吟；整体有助有阻。',
  ],
  [
    '2024-12-22 12:00',
    'travel',
    '看马星（坤二宫，+2）、开门（坤二宫，+1）、休门（兑七宫，0）、生门（乾六宫，+2）；全盘星反吟；整体有助有阻。',
  ],
  // What helps the other side counts against whoever asks.
  [
    '2024-12-22 12:00',
    'lawsuit',
    '看惊门（离九宫，+1）、开门（坤二宫，0）、庚（巽四宫，+2，反计）；全盘星反吟；整体有助有阻。',
  ],
  // A half is rounded up, also below zero.
  [
    '2024-06-28 12:30',
    'general',
    '看值符（乾六宫，+1）、值使（乾六宫，+2）、日干（乾六宫，+2）、时干（兑七宫，+1）；整体助力较多。',
  ],
  [
    '2024-06-05 04:30',
    'general',
    '看值符（坤二宫，0）、值使（兑七宫，-1）、日干（兑七宫，-1）、时干（坎一宫，0）；全盘门反吟；整体有助有阻。',
  ],
])('%s, asked about %s', (moment, matter, summary) => {
  expect(readQimen(chartOf(moment), matter).summary.split('：')[1]).toBe(summary);
});

test('the answer names what stands best and what stands worst, with its direction', () => {
  expect(readQimen(chartOf('2025-11-08 17:30'), 'lost').plainSummary).toMatch(
    /^东北方向线索多一些；正西一带不好找。.*先报警/,
  );
});

test('every plate answers every question without repeating itself, frightening or promising', () => {
  const texts = new Set<string>();
  // Each of the sixty hours under many plates.
  for (let day = 1; day <= 365; day += 1) {
    const date = new Date(Date.UTC(2025, 0, day)).toISOString().slice(0, 10);
    const chart = chartOf(`${date} ${String((day * 7) % 24).padStart(2, '0')}:30`);
    for (const matter of MATTER_KEYS) {
      const { plainSummary, focus, points } = readQimen(chart, matter);
      const said = [...points, ...focus.flatMap((palace) => palace.points)].map(({ text }) => text);
      expect(said).toEqual([...new Set(said)]);
      for (const text of [plainSummary, ...said]) texts.add(text);
    }
    for (const palace of [1, 2, 3, 4, 5, 6, 7, 8, 9] as const) {
      for (const text of explainPalace(chart, palace)) texts.add(text);
    }
  }
  expect([...texts].join('\n')).not.toMatch(
    /死于|必定|一定会|注定|克死|血光|横祸|意外身亡|undefined|\{/,
  );
});

test('a plate is shared with its moment, its pillars and what is on duty', () => {
  const chart = chartOf('2024-12-22 12:00');
  const lines = shareQimen(chart, readQimen(chart, 'wealth')).hans.split('\n');
  expect(lines.slice(0, 5)).toEqual([
    '【奇门遁甲】阳遁四局 · 下元',
    '起卦时间：2024-12-22 12:00',
    '四柱：甲辰 丙子 庚申 壬午',
    '值符 天禽 · 值使 死门',
    '所问：求财',
  ]);
});
