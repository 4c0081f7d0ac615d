/*
 * Checks what buildFortune returns for a single reference birth, varied row by row, and then for
 * five other births over ninety consecutive days. The first tests pin scores and wording to known
 * dates, including those where a solar term, a lunar new year or a decade of luck changes. The
 * later ones check how periods relate: a week to its days, and each day's sentences to those
 * around it.
 */
import { expect, test } from 'vitest';
import { addDays, type DateText } from '@/base/dates';
import type { ChartInput } from '@/daily/birthdays/birth/birth';
import { born } from '@/daily/birthdays/birth/testBirth';
import { natal } from '../natal';
import { buildFortune, type PeriodFortune } from './fortune';
import type { FortunePeriod } from './reckoning';

/** 庚午 壬午 辛亥 癸巳, weak: what generates or shares its metal is good for it. */
const BORN = born('1990-06-15', '10:30', { longitude: 116.4 });

/**
 * The changes are laid over the birth before the chart is cast, so a row can alter gender, chosen
 * elements or whether the hour is known. Texts come in Chinese, the default.
 */
const fortuneOf = (period: FortunePeriod, date: string, change: Partial<ChartInput> = {}) =>
  buildFortune(natal({ ...BORN, ...change }), period, date);

test('a day, worked out by hand', () => {
  // 甲辰 in the month 丙寅. For the career 甲, 正财, brings 2 × 1.4 and 辰, 正印, 5 × 0.8; of their
  // groups one is bad for the chart (−2.5) and one good (+1.5): 5.8. Of 丙寅 half counts: 正官 and 正财
  // bring 11.4 − 4, 寅 joins 亥 (+3) and twice 午 (+4): 7.2. And 62 + 1.6 × 13 is 82.8.
  expect(fortuneOf('day', '2024-02-10')).toMatchObject({
    ...{ score: 80, career: 83, wealth: 82, relationship: 89, health: 63 },
    ganzhiLabel: '甲辰',
    focus: expect.stringMatching(/甲辰.*正财/),
    opportunity: expect.stringContaining('人际（89）'),
    caution: expect.stringMatching(/健康（63）.*医生/),
    action: expect.any(String),
    basis: expect.stringMatching(/乙酉.*甲辰.*丙寅.*甲辰.*印、比劫/),
  });
});

test('the same day in English', () => {
  // Called directly, as the helper takes no language. Language only chooses the texts, so the
  // score stays the 80 of the Chinese test.
  expect(buildFortune(natal(BORN), 'day', '2024-02-10', 'en')).toMatchObject({
    score: 80,
    focus: expect.stringMatching(/甲辰.*“Direct Wealth” \(正财\)/),
    opportunity: expect.stringContaining('Relations (89)'),
    caution: expect.stringMatching(/Health \(63\).*doctor/),
    basis: expect.stringMatching(/乙酉.*甲辰.*丙寅.*甲辰.*weak \(favours Earth, Metal\)/),
  });
});

test.each<[string, FortunePeriod, string, Partial<ChartInput>, object]>([
  // 正财 stands for a wife, 正官 for a husband.
  ['a woman', 'day', '2024-02-10', { gender: 'female' }, { relationship: 86 }],
  [
    'a clash',
    'day',
    '2024-02-11',
    {},
    { health: 40, caution: expect.stringMatching(/巳.*亥.*冲/) },
  ],
  [
    'a clash with two of a kind',
    'day',
    '2024-02-18',
    {},
    { caution: expect.stringMatching(/子.*午.*冲/) },
  ],
  [
    'a child whose scores are equal',
    'day',
    '1992-02-07',
    {},
    {
      opportunity: expect.stringMatching(/^人际（71）：/),
      caution: expect.stringMatching(/^健康（71）：/),
    },
  ],
  [
    'two that stand equally high',
    'day',
    '2024-02-20',
    {},
    {
      opportunity: expect.stringMatching(/^财运（95）：/),
      caution: expect.stringMatching(/^健康（63）低些：/),
    },
  ],
  // 59.5 on paper, of which binary fractions fall short.
  ['a half', 'day', '2025-05-23', {}, { score: 59 }],
  // Spring comes at 16:27, so that noon still belongs to the old year.
  ['the first day of spring', 'year', '2024-02-04', {}, { ganzhiLabel: '癸卯' }],
  ['the day after', 'year', '2024-02-05', {}, { ganzhiLabel: '甲辰' }],
  // The next decade begins on 25 November.
  [
    'the last days of a decade',
    'day',
    '2027-11-24',
    {},
    { basis: expect.stringContaining('大运乙酉（2017-2027）') },
  ],
  [
    'elements of one’s own choice',
    'month',
    '2024-02-10',
    { customFavorable: ['水', '木'] },
    { basis: expect.stringContaining('食伤、财') },
  ],
])('%s', (_, period, date, change, expected) => {
  // Only the fields a row lists are compared; a null fortune would fail every row.
  expect(fortuneOf(period, date, change)).toMatchObject(expected);
});

test('a week has the mean of its days, and its words speak of that and of the Sunday before', () => {
  // Monday to Sunday. The test asks for the week by its last day, so the code has to step back to
  // the Monday.
  const days = ['01-29', '01-30', '01-31', '02-01', '02-02', '02-03', '02-04'];
  const careers = days.map((day) => fortuneOf('day', `2024-${day}`)?.career ?? 0);
  const career = Math.round(careers.reduce((sum, each) => sum + each) / 7);
  const sunday = fortuneOf('week', '2024-02-04');
  // 辛卯 is the day pillar of Sunday 28 January, the eve of this week, and not of 4 February.
  expect(sunday).toMatchObject({ career, ganzhiLabel: '辛卯' });
  // Career is the week's highest part, so the opportunity names it with the averaged score, not
  // with that of a single day.
  expect(sunday?.opportunity).toContain(`事业（${career}）`);
});

test.each([
  ['2005-02-08', false],
  ['2005-02-09', true],
])('work and money wait for the new year in which a child turns sixteen: %s', (date, isGrown) => {
  // The birth falls in lunar 1990. On 8 February it is still lunar 2004, and 2004 − 1990 + 1 = 15
  // counts as a child; a day later the count is 16.
  const day = fortuneOf('day', date);
  // Either text may name the part, since a clash can take the caution's place.
  expect(/事业（|财运（/.test(`${day?.opportunity}${day?.caution}`)).toBe(isGrown);
});

test.each([
  ['a woman', born('1992-08-03', '06:20', { gender: 'female' })],
  ['a girl', born('2017-11-12', '21:10', { gender: 'female' })],
  ['an old man', born('1956-10-10', '17:30')],
  ['a student whose next decade begins', born('2008-03-02', '13:05', { gender: 'female' })],
  ['a boy who turns sixteen', born('2012-05-20', '12:30')],
])(
  '%s reads something new each day, and one outlook throughout a week, month or year',
  (_, input) => {
    const chart = natal(input);
    const saidOf = (period: FortunePeriod, date: DateText) => {
      const fortune = buildFortune(chart, period, date) as PeriodFortune;
      const { focus, opportunity, caution, action } = fortune;
      // Cuts each text up to its first ：, so that a label with a changing score can't make a
      // repeated sentence look new.
      return [focus, opportunity, caution, action].map((text) => text.replace(/^.*?：/, ''));
    };
    const dates = Array.from({ length: 90 }, (_, place) => addDays('2026-12-24', place));
    const days = dates.map((date) => saidOf('day', date));
    const repeated = dates.flatMap((date, place) => {
      // A day is held against its own week's outlook and the day before only; the first date has
      // no day before it.
      const known = [...saidOf('week', date), ...(days[place - 1] ?? [])];
      return days[place]?.filter((sentence) => known.includes(sentence));
    });
    expect(repeated).toEqual([]);
    const said = days.flat();
    const timesOf = (sentence: string) => said.filter((each) => each === sentence).length;
    // Sentences may come back later, but none more than nine times in the ninety days.
    expect(Math.max(...said.map(timesOf))).toBeLessThanOrEqual(9);
    // Whole fortunes are compared, scores and basis included. They can agree within a period
    // because buildFortune first moves each date to one middle day.
    const outlooksOf = (period: FortunePeriod) =>
      new Set(dates.map((date) => JSON.stringify(buildFortune(chart, period, date)))).size;
    // From a Thursday to a Tuesday, over the beginnings of three months and of spring.
    expect([outlooksOf('week'), outlooksOf('month'), outlooksOf('year')]).toEqual([14, 4, 2]);
  },
);

test('without the hour nothing is scored', () => {
  // No strength can be assessed here, so buildFortune returns null before it picks any text.
  expect(fortuneOf('day', '2024-02-10', { hourKnown: false })).toBeNull();
});
