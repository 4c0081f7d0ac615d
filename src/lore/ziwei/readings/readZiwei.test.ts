/*
 * Exercises the readings, the comparison of two boards and the shared text on boards computed from
 * real dates. The broad tests walk through births in fixed strides, so that a failure can be
 * repeated, and look for faults in the wording instead of comparing whole texts. The narrower ones
 * pin known births, or move stars on a finished board, to check single rules.
 */
import { expect, test } from 'vitest';
import { addDays, timeOfMinutes } from '@/base/dates';
import { born } from '@/daily/birthdays/birth/testBirth';
import { fixIndex } from '@/lore/ziwei-engine/palaces/palaceRing';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import type { NatalStar, ZiweiScope } from '../board';
import { shareZiwei } from '../shareZiwei';
import { boardOf } from '../testBoard';
import { compareZiweiBoards } from './compareZiweiBoards';
import { readLayer } from './layers/readLayer';
import { detectPatterns } from './patterns/detectPatterns';
import { readZiwei } from './readZiwei';
import { readPalace } from './sections/palace';

/**
 * The type accepts a shorter list too, so a scope added to ZiweiScope is not covered until it is
 * added here.
 */
const SCOPES: readonly ZiweiScope[] = ['decadal', 'yearly', 'monthly', 'daily'];

test('every board is told in whole sentences, none twice on one card', () => {
  // Faults are collected and compared once at the end, so that one run shows all of them.
  const faults: string[] = [];
  let last = boardOf('1939-01-01', '12:00');
  for (let index = 0; index < 150; index += 1) {
    // Births advance by 211 days and the days looked at by 307, from a start ten years earlier. Up
    // to index 38 the day lies before the birth, which covers the unborn case; by index 149 the
    // person is about 29.
    const board = boardOf(addDays('1940-01-01', index * 211), timeOfMinutes(index * 97), {
      gender: index % 2 > 0 ? 'male' : 'female',
      on: addDays('1930-01-01', index * 307),
    });
    const { summary, overview, patterns, mutagens } = readZiwei(board);
    const cards: (readonly ReadingParagraph[])[] = [
      overview,
      patterns,
      mutagens,
      ...board.palaces.map((palace) => readPalace(board, palace)),
      ...SCOPES.map((scope) => readLayer(board, scope).paragraphs),
      compareZiweiBoards(last, board, { nameA: '甲', nameB: '乙' }).paragraphs,
    ];
    last = board;
    for (const card of cards) {
      // Pieces of 8 characters or fewer are dropped, so short phrases may recur on a card.
      const sentences = card
        .flatMap(({ text }) => text.split(/[。；：]/))
        .filter((sentence) => sentence.length > 8);
      // indexOf gives the first place of a sentence, so only its later copies count as faults.
      faults.push(...sentences.filter((sentence, place) => sentences.indexOf(sentence) !== place));
    }
    // The board knows which of two cases it is, so that no text tells both: 在丑，…；在未，….
    faults.push(
      ...[summary, ...cards.flat().flatMap(({ text, basis }) => [text, basis])].filter((text) =>
        /undefined|null|[，。；：、][，。；：、]|（）|\b0颗|；在[子丑寅卯辰巳午未申酉戌亥]|^$/.test(
          text,
        ),
      ),
    );
  }
  expect(faults).toEqual([]);
});

// The child's expression allows the name of a waiting palace only where 长大以后再看 follows the
// punctuation at once.
test.each([
  [
    'a child',
    9,
    /工作|上班|上级|同事|客户|挣钱|进账|存款|合同|另一半|伴侣|感情|恋|婚|酒|(夫妻|子女|财帛|官禄)宫[：，。](?!长大以后再看)/,
  ],
  ['the young', 17, /前辈|中年|外派|上班|上级|同事|客户|另一半|伴侣|小两口|婚|房贷|孩子|酒/],
  [
    'the old',
    88,
    /进度|计划会落空|锻炼计划|上级|升职|加班|客户|进账|挣钱|房贷|另一半|小两口|带孩子|往后|遗/,
  ],
])('no reading speaks to %s of what others have', (_, age, unfit) => {
  for (let index = 0; index < 60; index += 1) {
    // The day looked at is age × 365 days after the birth plus 0 to 295 more. For 9 that makes
    // 3285 to 3580 days, which ends before the tenth birthday.
    const birth = addDays('1935-01-01', index * 211);
    const board = boardOf(birth, timeOfMinutes(index * 97), {
      gender: index % 2 > 0 ? 'male' : 'female',
      on: addDays(birth, age * 365 + index * 5),
    });
    const { overview, patterns, mutagens } = readZiwei(board);
    const paragraphs = [
      ...overview,
      ...patterns,
      ...mutagens,
      ...board.palaces.flatMap((palace) => readPalace(board, palace)),
      ...SCOPES.flatMap((scope) => readLayer(board, scope).paragraphs),
    ];
    // Filtering first makes a failure print the offending texts. The basis is not searched.
    expect(paragraphs.map(({ text }) => text).filter((text) => unfit.test(text))).toEqual([]);
  }
});

test('a child hears of a partner, children, money and work that they wait', () => {
  const board = boardOf('2019-05-22', '10:00', { on: '2026-12-24' });
  const waiting = board.palaces.filter((palace) =>
    readPalace(board, palace).some(({ text }) => text === '还小，长大以后再看。'),
  );
  expect(waiting.map(({ name }) => name)).toEqual(['官禄', '财帛', '子女', '夫妻']);
  // Four palaces wait, yet a card may say so only once.
  for (const card of [readZiwei(board).mutagens, readLayer(board, 'yearly').paragraphs]) {
    expect(card.filter(({ text }) => text.includes('长大以后再看'))).toHaveLength(1);
  }
  expect(readLayer(board, 'yearly').paragraphs.at(-1)?.basis).toContain('流马（走动）在财帛宫');
});

/** The patterns that a pair of stars adds to a board, when it stands so many palaces from that of life. */
function patternsOf(pair: readonly [NatalStar, NatalStar], steps: readonly [number, number]) {
  // Only places is changed; the palaces keep their own star lists. Rules that read majorStars
  // therefore still see the original board.
  const board = boardOf('1999-12-31', '18:00');
  const names = ([first, second]: readonly [number, number]) => {
    const at = (step: number) => fixIndex(board.named.命宫.index + step);
    const places = { ...board.places, [pair[0]]: at(first), [pair[1]]: at(second) };
    return detectPatterns({ ...board, places }).map(({ name }) => name);
  };
  // Two steps away is neither beside the life palace nor in its 三方四正, so this baseline holds what
  // the board forms without help from the pair there.
  const before = names([2, 2]);
  return names(steps).filter((name) => !before.includes(name));
}

test.each<[NatalStar, NatalStar, [number, number], string]>([
  ['左辅', '右弼', [0, 0], '左右同宫'],
  ['左辅', '右弼', [0, 4], '左右朝垣'],
  ['左辅', '右弼', [1, -1], '左右夹命'],
  ['左辅', '右弼', [1, 1], ''],
  ['文昌', '文曲', [0, 0], '文桂文华'],
  ['文昌', '文曲', [8, 6], '文星朝命'],
  ['天魁', '天钺', [6, 0], '坐贵向贵'],
  ['天魁', '天钺', [0, 4], '天乙拱命'],
  ['紫微', '天府', [8, 4], '紫府朝垣'],
  ['紫微', '天府', [6, 4], ''],
])('%s and %s at %j form %s', (one, other, steps, expected) => {
  // Joining the names makes an unexpected extra pattern fail as well, and lets an empty string
  // stand for none.
  expect(patternsOf([one, other], steps).join(' ')).toBe(expected);
});

test('禄 and 权 together give way to the three when 科 joins them', () => {
  // Other patterns of these boards are dropped, so the test depends on these two alone.
  const names = (date: string, time: string) =>
    detectPatterns(boardOf(date, time)).flatMap(({ name }) =>
      name === '三奇加会' || name === '权禄巡逢' ? name : [],
    );
  expect(names('1962-01-29', '05:21')).toEqual(['权禄巡逢']);
  expect(names('1964-07-14', '20:24')).toEqual(['三奇加会']);
});

test('a pattern names its rule, what was found, and its line of the classic', () => {
  const { summary, patterns } = readZiwei(boardOf('1990-06-15', '10:00'));
  // The summary counts all four patterns but names three, followed by 等.
  expect(summary).toMatch(/丑.*太阳.*太阴.*夫妻宫.*4个格局：文星朝命、坐贵向贵、阳梁昌禄等/);
  expect(patterns.at(-1)).toMatchObject({
    name: '日月同宫',
    basis: expect.stringMatching(/太阳、太阴.*丑宫.*太阳、太阴.*丑宫/),
    source: expect.stringContaining('日月同未命安丑'),
  });
});

// Ages are nominal, counting the birth year as one: 1994 − 1990 + 1 = 5, just before the first
// decade begins at 6. In 2026 the age is 37, within 36–45.
test.each<[ZiweiScope, string, string, string]>([
  ['decadal', '2026-05-10', '大限 庚辰（36–45岁）', '大限命宫＝本命田宅宫'],
  ['decadal', '1994-05-10', '童限 己卯（5岁）', '自6岁起大限'],
  ['decadal', '1989-05-10', '大限', '早于出生日'],
  // Still the lunar year before.
  ['yearly', '2025-01-10', '流年 甲辰（2024）', '流年命宫＝本命田宅宫'],
  ['monthly', '2023-04-05', '流月 乙卯（农历闰二月十五）', '流月命宫＝本命官禄宫'],
  ['daily', '2026-05-10', '流日 甲申（2026-05-10）', '流日命宫＝本命疾厄宫'],
])('the reading of a %s layer on %s is headed %s', (scope, on, title, fact) => {
  const reading = readLayer(boardOf('1990-06-15', '10:00', { on }), scope);
  expect(reading.title).toBe(title);
  expect(reading.paragraphs[0]?.basis).toContain(fact);
});

test.each(['02:00', '06:00', '10:00', '14:00', '18:00', '22:00'])(
  'beside the board of a child born at %s, work, money and love wait',
  (time) => {
    const boards = [boardOf('1990-06-15', '10:00'), boardOf('2020-05-22', time)] as const;
    const told = compareZiweiBoards(...boards, { nameA: '甲', nameB: '乙' });
    // The first paragraph is the note that the child is still small. It is split off because only
    // what follows, with the summary and disclaimer, must avoid these subjects.
    const [note, ...rest] = [...told.paragraphs, ...told.crossItems].map(({ text }) => text);
    expect(note).toContain('乙还小');
    expect([told.summary, ...rest, told.disclaimer].join()).not.toMatch(/感情|夫妻|工作|婚姻|挣钱/);
  },
);

test.each([
  ['a father and his son', '1950-02-11', '1985-04-09', /感情里|夫妻|婚姻|甲更看重工作/],
  ['two of sixteen', '2010-05-05', '2010-11-03', /感情里|夫妻|中年|婚姻|过日|晚辈|工作|挣钱|生意/],
  ['two who are old', '1940-03-01', '1942-06-08', /婚姻|工作|挣钱|生意/],
])('%s are compared by what they have', (_, one, other, unfit) => {
  // Varying the second birth hour tries each pair on several boards.
  for (const time of ['01:00', '06:00', '11:00', '16:00', '21:00'] as const) {
    const boards = [boardOf(one, '06:00'), boardOf(other, time)] as const;
    const told = compareZiweiBoards(...boards, { nameA: '甲', nameB: '乙' });
    const texts = [told.summary, ...told.paragraphs.map(({ text }) => text), told.disclaimer];
    expect(texts.join()).not.toMatch(unfit);
  }
});

// 丑 and 子 are neighbours, so each life palace falls in a differently named palace of the other
// board and needs its own sentence. 丑 and 未 lie six apart, so the relation is the same both ways.
test.each([
  ['12:00', '甲命宫丑＝乙父母宫；乙命宫子＝甲兄弟宫', 2],
  // Opposite: one sentence says it for both.
  ['22:00', '甲命宫丑＝乙迁移宫；乙命宫未＝甲迁移宫', 1],
])('the life palaces of two who were born at 10:00 and %s', (time, basis, sayings) => {
  const [a, b] = [boardOf('1990-06-15', '10:00'), boardOf('1990-06-15', time)];
  const overlay = compareZiweiBoards(a, b, { nameA: '甲', nameB: '乙' }).paragraphs[1];
  expect(overlay?.basis).toBe(`地支叠宫：${basis}`);
  expect(overlay?.text.match(/命宫/g)).toHaveLength(sayings);
});

test('of seven transformations between two boards the text has six, the list all', () => {
  const [a, b] = [boardOf('1990-06-15', '10:00'), boardOf('1991-06-15', '05:00')];
  const { paragraphs, crossItems } = compareZiweiBoards(a, b, { nameA: '甲', nameB: '乙' });
  // The last paragraph matches the sixth item of the list, so the seventh is found in crossItems
  // alone.
  expect(paragraphs.at(-1)?.text).toBe(crossItems[5]?.text);
  const last = { from: '乙', to: '甲', mutagen: '忌', star: '文昌', palace: '官禄宫' };
  expect(crossItems.slice(6)).toMatchObject([last]);
});

test('a board is shared with its patterns, and with the birth only when that is asked for', () => {
  const reading = readZiwei(boardOf('1990-06-15', '10:00'));
  const birth = born('1990-06-15', '10:00');
  const linesOf = (options: Parameters<typeof shareZiwei>[1]) =>
    shareZiwei(reading, options).hans.split('\n');
  expect(linesOf({ name: ' 妈妈 ', includeBirth: true, birth }).slice(0, 5)).toEqual([
    '妈妈的紫微斗数命盘',
    '出生：1990-06-15 10:00',
    reading.summary,
    '格局：文星朝命（吉）、坐贵向贵（吉）、阳梁昌禄（吉）、日月同宫（中）',
    expect.stringMatching(/^【总论】太阳/),
  ]);
  // Passing a birth is not enough: without includeBirth the summary follows the heading directly.
  // The call above also shows that spaces around a name are trimmed.
  expect(linesOf({ birth }).slice(0, 2)).toEqual(['紫微斗数命盘', reading.summary]);
});
