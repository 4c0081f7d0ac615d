/*
 * Tests that cast a hexagram from six digits and a date, read it and compare the score, tone and
 * wording with expected ones. The first tables pin single readings and which line is chosen to be
 * judged. The later tests sweep many hexagrams and look for a tone or word that must not appear.
 * The charts depend only on digits and date, so a change in the calendar or the scoring shows up
 * here.
 */
import { expect, test } from 'vitest';
import type { LineValue } from '@/lore/divination/lineValues';
import { MATTER_KEYS, matterOf } from '@/lore/divination/matters';
import { type MatterReading, TONE_WORDS } from '@/lore/divination/reading';
import { castLiuyao } from '../castLiuyao';
import { readLiuyao } from './readLiuyao';

/** Six digits from the bottom up. */
function cast(values: string, date: string) {
  // The hour is fixed, so a row needs only its lines and its day. Digits 6 and 9 move, 7 and 8
  // stay still.
  return castLiuyao([...values].map(Number) as LineValue[], date, '10:00');
}

// Worked out by hand; together they have every tag, and the scores at which the tone turns.
test.each([
  '788898 2026-02-19 wealth 1 mixed 妻财戊午火（伏神）：月生、暗动；世克应',
  '967878 2026-05-26 wealth 2 mixed 妻财戊午火（伏神）：月比、暗动；世应比和',
  '898778 2026-11-23 exam 2 mixed 父母戊辰土：囚、日比、旬空、发动、回头生、化空、化破；应生世',
  '787798 2026-03-10 exam 0 mixed 父母丁酉金：月破、日生、旬空、发动、化退神、化空；世生应',
  '777696 2026-01-16 general 5 good 子孙戊申金：月生、日冲、发动、化进神；世生应',
  '767876 2026-01-27 career 4 good 官鬼己丑土：临月建、临日、发动、回头克；世应比和',
  '787978 2026-04-20 exam 3 good 父母丁酉金：月生；世生应',
  '787877 2026-02-12 exam -2 mixed 父母己亥水：休、日破；应生世',
  '867887 2026-05-15 wealth -3 hard 妻财丙子水：囚、日克；应克世',
  '879787 2026-06-13 wealth -5 hard 妻财辛酉金：月克、日克、发动、回头克；应克世',
])('%s', (row) => {
  // A row is split at its spaces, so the expected Chinese text must not contain one: whatever
  // follows a further space would go unchecked.
  const [values = '', date = '', matter, score, tone, god] = row.split(' ');
  const reading = readLiuyao(cast(values, date), matterOf(matter));
  expect(reading).toMatchObject({ score: Number(score), tone });
  expect(reading.summary).toContain(god);
});

// The three rows follow the weights in weightOf. In 777777 the sixth line is the world (4) and the
// third its response (2), so the sixth wins. Once the third moves, as in 779777, it has at least 8
// + 2 and beats the world’s 4 + 1 at most.
test.each([
  ['a moving one before the world', '779777', '2026-07-24', '三爻的甲辰土'],
  ['the world before its response', '777777', '2026-07-24', '上爻的壬戌土'],
  ['the response before another', '888787', '2026-07-24', '初爻的乙未土'],
])('of several lines that could stand for an exam: %s', (_, values, date, line) => {
  // The first point names the chosen line, and the full stop after it makes sure that the name
  // ends there.
  expect(readLiuyao(cast(values, date), 'exam').points[0]?.text).toContain(`${line}。`);
});

// Neither line is the world or its response, so only the last point of the weight can part them.
// With 0 against 1 the fifth line wins; with 0 against 0 the lower one stays, because a later line
// must be strictly heavier.
test.each([
  ['one that is neither void nor broken', '2026-07-03', '五爻的癸亥水'],
  ['the lowest, when both are', '2026-06-23', '初爻的甲子水'],
])('of two still lines that could stand for money: %s', (_, date, line) => {
  expect(readLiuyao(cast('777888', date), 'wealth').points[0]?.text).toContain(`${line}。`);
});

test('love is read for a man or a woman, and for both when that isn’t said', () => {
  const chart = cast('987898', '2028-05-26');
  const told = ([null, 'male', 'female'] as const).map((gender) => {
    // The two characters after 用神 are the relative that was read; 女士 appears in the plain summary
    // only while the gender is open.
    const { summary, plainSummary } = readLiuyao(chart, 'love', gender);
    return [/用神(..)/.exec(summary)?.[1], plainSummary.includes('女士')];
  });
  expect(told).toEqual([
    ['妻财', true],
    ['妻财', false],
    ['官鬼', false],
  ]);
  // The reading without a gender gives women the same verdict as the one for women.
  const forWoman = readLiuyao(chart, 'love').points.find(({ text }) => text.includes('女士，改看'));
  expect(forWoman?.text).toContain(TONE_WORDS[readLiuyao(chart, 'love', 'female').tone]);
});

test('a rival that feeds the helper isn’t named as a hindrance', () => {
  const { points, plainSummary } = readLiuyao(cast('896989', '2024-08-14'), 'wealth');
  // This shows that the chart really has such a rival. Without it, the next check could pass for a
  // chart that has none.
  expect(points.map(({ text }) => text).join()).toContain('阻力转了个弯');
  expect(plainSummary).not.toContain('牵着');
});

test('whoever asks about their health is sent to a doctor, not told to wait', () => {
  // The month breaks the line that stands for the user. Other readings then say to wait for the next month.
  const chart = cast('877977', '2026-07-24');
  const said = ({ points, plainSummary }: MatterReading) =>
    plainSummary + points.map(({ text }) => text).join('');
  // Travel goes by the line of the world just as health does, so both readings judge the same
  // line. The first phrase comes from the month’s hint in the plain summary, the second from its
  // longer text, which is why they stand in this order.
  expect(said(readLiuyao(chart, 'travel'))).toMatch(/过了这个月.*出了这个月/);
  const reading = readLiuyao(chart, 'health');
  expect(said(reading)).not.toMatch(/[过出]了|再看|等/);
  expect(reading.points.map(({ basis }) => basis)).toContain('官鬼发动：壬午');
  expect(said(reading)).toContain('以医生的诊断为准');
});

test('where the illness stands in the user’s own line, its strength is no good news', () => {
  // Counts the charts that were really checked, since the loop skips the others and would pass if
  // it skipped them all.
  let asked = 0;
  for (let lines = 0; lines < 2 ** 6; lines += 1) {
    // Each bit of the counter sets one line to 7 or 8, so the loop covers all 64 hexagrams with
    // still lines only.
    const values = Array.from({ length: 6 }, (_, line) => 7 + ((lines >> line) & 1)).join('');
    for (const day of ['2026-01-04', '2026-04-09', '2026-07-13', '2026-10-16']) {
      const chart = cast(values, day);
      if (chart.lines[chart.ben.shi - 1]?.relative !== '官鬼') continue;
      asked += 1;
      const { tone, plainSummary } = readLiuyao(chart, 'health');
      expect(tone).not.toBe('good');
      expect(plainSummary).toContain('早些去看医生');
    }
  }
  expect(asked).toBeGreaterThan(0);
});

test('every hexagram with every change can be read, without a word that frightens or promises', () => {
  const texts = new Set<string>();
  for (let pair = 0; pair < 4 ** 6; pair += 1) {
    // The counter is read as six digits in base 4, the bottom line first. For example 27 is 3 + 2
    // × 4 + 1 × 16, which gives 9, 8, 7, 6, 6, 6.
    const values = Array.from({ length: 6 }, (_, line) => 6 + (Math.floor(pair / 4 ** line) % 4));
    // The matters take turns, so a cast is read for one matter and not for all nine.
    const matter = MATTER_KEYS[pair % MATTER_KEYS.length] ?? 'general';
    const { points, plainSummary } = readLiuyao(cast(values.join(''), '2026-02-19'), matter);
    texts.add(plainSummary);
    for (const { text, basis } of points) texts.add(`${text} ${basis}`);
  }
  const all = [...texts].join('\n');
  expect(all).not.toMatch(/死|亡|灾|血光|必定|一定会|注定|离婚|破财|横祸|意外|undefined/);
});
