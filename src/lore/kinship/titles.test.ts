/*
 * Checks the kinship lookups against expected titles and ways, and checks the written-down tables
 * against the library itself. Ways are written with 的 between the steps and split before use. The
 * last test ties the tables and the credits on the screen to the installed version of the library.
 */
import { expect, it, test } from 'vitest';
import { dependencies } from '../../../package.json';
import { answerOf, between, waysTo } from './library';
import { nearAnswer } from './nearRelatives';
import relatives from './nearRelatives.json';
import { nearWays } from './nearTitles';
import titles from './nearTitles.json';
import { TEXTS } from './screens/kinshipTexts';
import type { Speaker, Step } from './steps';
import { kinshipOf, type Titles } from './titles';
import { wayTo } from './wayTo';

/**
 * Goes the way of the Answer screen: the table first, the library only where the table gives null.
 * The length of a row's way therefore decides which of the two it tests.
 */
const calc = (steps: readonly Step[], speaker: Speaker) =>
  kinshipOf(nearAnswer(steps, speaker) ?? answerOf(steps, speaker));

/**
 * Puts both kinds of titles into one string, the exact ones in full-width brackets: 舅公（舅爷）.
 * Without exact titles there are no brackets, as in 舅妈.
 */
const written = ({ spoken, exact }: Titles): string =>
  spoken.join('/') + (exact.length > 0 ? `（${exact.join('/')}）` : '');

// The way, who asks, how they call the relative, how the relative calls them.
test.each<[string, Speaker, string, string]>([
  ['妈妈的哥哥', 'male', '舅舅', '外甥'],
  ['妈妈的哥哥的女儿', 'male', '表姐/表妹（舅表姐/舅表妹）', '表哥/表弟（姑表哥/姑表弟）'],
  ['妈妈的姐姐的儿子', 'female', '表哥/表弟（姨哥/姨弟）', '表姐/表妹（姨姐/姨妹）'],
  ['妈妈的妹妹', 'male', '阿姨', '外甥'],
  ['爸爸的弟弟的女儿', 'female', '堂姐/堂妹', '堂姐/堂妹'],
  ['爸爸的妹妹的老公', 'male', '姑父（姑丈）', '侄子（妻侄子）'],
  ['妈妈的弟弟的老婆', 'female', '舅妈', '外甥女（姑甥女）'],
  [
    '妈妈的哥哥的儿子的老婆',
    'male',
    '表嫂/表弟媳（舅表嫂/舅表弟媳）',
    '表哥/表弟（姑表大伯子/姑表小叔子）',
  ],
  ['爸爸的哥哥的儿子的女儿', 'male', '堂侄女', '堂伯/堂叔'],
  [
    '爸爸的爸爸的弟弟的儿子的儿子',
    'male',
    '堂哥/堂弟（从堂兄/从堂弟）',
    '堂哥/堂弟（从堂兄/从堂弟）',
  ],
  ['妈妈的哥哥的女儿的儿子', 'female', '表外甥（舅表甥男）', '表姨（姑表姨母）'],
  ['爸爸的妈妈的哥哥', 'male', '舅公（舅爷）', '外甥孙（甥孙）'],
  ['妈妈的妈妈的弟弟', 'female', '舅公（舅外公）', '外甥孙女（甥外孙女）'],
  ['妈妈的妈妈的哥哥的儿子', 'male', '表舅（舅表舅父）', '表外甥（姑表甥男）'],
  ['妈妈的妈妈的哥哥的儿子的老婆', 'male', '表舅妈（舅表舅母）', '表外甥（夫姑表甥男）'],
  ['妈妈的姐姐的女儿的儿子', 'male', '表外甥（姨甥男）', '表舅（姨舅父）'],
  [
    '老公的爸爸的哥哥的儿子的老婆',
    'female',
    '堂嫂/堂弟媳（堂大婶子/堂小婶子）',
    '堂嫂/堂弟媳（堂大婶子/堂小婶子）',
  ],
  ['老婆的妹妹的老公', 'male', '妹夫（连襟）', '姐夫（连襟）'],
  ['老婆的哥哥', 'male', '哥哥（大舅子）', '妹夫'],
  ['老公的妈妈的女儿', 'female', '姐姐/妹妹（姑子）', '嫂子/弟妹'],
  ['老婆的弟弟的老婆', 'male', '弟妹（小舅妇）', '姐夫（大姑夫）'],
  ['老婆的妈妈', 'male', '妈妈（岳母）', '女婿'],
  ['老公的哥哥的老婆', 'female', '嫂子（妯娌）', '弟妹（妯娌）'],
  ['老公的姐姐的儿子', 'female', '外甥（姑甥）', '舅妈'],
  ['老公的爸爸的妹妹', 'female', '姑妈（姑婆母）', '侄媳妇'],
  ['姐姐的女儿的老公', 'male', '外甥女婿（甥女婿）', '舅舅（舅岳父）'],
  ['哥哥的老婆', 'female', '嫂子', '妹妹（小姑子）'],
  ['儿子的老婆的妈妈', 'female', '亲家母', '亲家母'],
  ['哥哥的老婆的弟弟', 'male', '哥哥/弟弟（兄弟眷兄弟）', '哥哥/弟弟（姊妹姻兄弟）'],
  ['爸爸的弟弟的老婆的哥哥', 'male', '舅舅（叔眷舅父）', '外甥（姊妹姻侄男）'],
  [
    '爸爸的弟弟的老婆的哥哥的女儿的老公',
    'male',
    '表姐夫/表妹夫（叔眷舅表姊壻/叔眷舅表妹壻）',
    '表兄弟（妻姑姻叔表兄弟）',
  ],
  ['妈妈的弟弟的老婆的爸爸', 'male', '外公（舅眷外祖父）', '外孙（姻侄外孙）'],
  ['爸爸的妹妹的老公的爸爸', 'female', '爷爷（姑姻祖父）', '孙女（姻侄孙女）'],
  ['妈妈的弟弟的老婆的妈妈的哥哥', 'male', '舅公（舅眷舅外祖父）', '外甥孙（甥姻外孙男）'],
  ['妈妈的姐姐的女儿的女儿', 'male', '表外甥女（姨表甥女）', '表舅（姨舅父）'],
  ['老婆的姐姐的女儿', 'male', '外甥女（姨甥女）', '姨父（姨丈）'],
  ['爸爸的爸爸的哥哥的儿子的老婆', 'male', '堂伯母/堂婶', '堂侄（夫堂侄）'],
])('%s of a speaker who is %s: %s, and back %s', (way, speaker, call, callMe) => {
  // Where no kinship is found, null is compared with the expected pair, so the row fails with a
  // readable difference instead of an exception.
  const found = calc(way.split('的') as Step[], speaker);
  expect(found && [written(found.call), written(found.callMe)]).toEqual([call, callMe]);
});

it('knows ways that lead back, and ways that lead nowhere', () => {
  // A father's son is a brother or the man himself, so there are titles and self is set too. Only
  // the fields named here are compared.
  expect(calc(['爸爸', '儿子'], 'male')).toMatchObject({
    call: { spoken: ['哥哥', '弟弟'] },
    self: true,
  });
  // This way leads to nobody but the speaker: no title, yet still a result. The next one has no
  // result at all, and the screen words the two differently.
  expect(calc(['老公', '老婆'], 'none')).toMatchObject({ call: { spoken: [] }, self: true });
  expect(calc(['老公', '老公'], 'none')).toBeNull();
});

// The expected ways name siblings without their age, 兄弟 and 姐妹, and their order counts as well.
// Table and library must both give the very same list.
test.each([
  ['舅妈', ['妈妈的兄弟的老婆']],
  ['表姐', ['爸爸的姐妹的女儿', '妈妈的兄弟的女儿', '妈妈的姐妹的女儿']],
  ['连襟', ['老婆的姐妹的老公']],
  ['丈母娘', ['老婆的妈妈']],
  ['媳妇', ['老婆', '儿子的老婆']],
  ['太外公', ['爸爸的妈妈的爸爸', '妈妈的爸爸的爸爸', '妈妈的妈妈的爸爸']],
  ['老姥姥', ['妈妈的爸爸的妈妈', '妈妈的妈妈的妈妈']],
  ['外甥', ['姐妹的儿子']],
  ['表外甥', ['爸爸的姐妹的女儿的儿子', '妈妈的兄弟的女儿的儿子', '妈妈的姐妹的女儿的儿子']],
])('“%s” leads to %j, without the library', (title, ways) => {
  expect(nearWays(title, 'none')).toEqual(ways);
  expect(waysTo(title, 'none')).toEqual(ways);
});

// One part that is no relative empties the whole way: 爸爸的同事 doesn't stop at 爸爸. A 舅舅 is taken as
// the mother's elder brother.
test.each([
  ['外公的哥哥', '妈妈的爸爸的哥哥'],
  ['舅舅的女儿', '妈妈的哥哥的女儿'],
  ['婆婆的妹妹', '老公的妈妈的妹妹'],
  ['爸爸的同事', ''],
])('the way to “%s” is %s', (relative, way) => {
  expect(wayTo(relative).join('的')).toBe(way);
});

// Null from the table means "ask the library", and an empty list from the library means that the
// title is unknown. Ways relies on that difference.
test.each([
  ['二舅', ['妈妈的兄弟']],
  ['你好', []],
])('only the library knows about “%s”', (title, ways) => {
  expect(nearWays(title, 'none')).toBeNull();
  expect(waysTo(title, 'none')).toEqual(ways);
});

// The first calls the second, so the order matters: 舅妈 says 婆婆 to 外婆, who is her husband's mother.
// An unknown or empty title gives an empty list.
test.each<[string, string, Speaker, string[]]>([
  ['舅妈', '外婆', 'none', ['婆婆']],
  ['表姐', '我', 'male', ['舅表弟', '姑表弟']],
  ['你好', '爸爸', 'none', []],
  ['', '爸爸', 'none', []],
])('“%s” calls “%s” of a speaker who is %s %j', (one, other, speaker, titles) => {
  expect(between(one, other, speaker)).toEqual(titles);
});

// Compares the raw answers, before kinshipOf can hide a difference. A null from the table would
// fail, so it has to reach at least the five steps of the last way.
it.each([
  ['爸爸', 'none'],
  ['老婆的老婆', 'female'],
  ['女儿的老公的爸爸', 'male'],
  ['妈妈的爸爸的哥哥的儿子的女儿', 'female'],
] as const)('near relatives are called as the library says: %s, %s', (way, speaker) => {
  const steps = way.split('的') as Step[];
  expect(nearAnswer(steps, speaker)).toEqual(answerOf(steps, speaker));
});

it('has answers from the library that is installed, and credits it', () => {
  // Taken just as package.json writes it, so a range sign there would have to stand in the sources
  // too. A new version fails here until both tables and both texts name it.
  const version = `relationship.js ${dependencies['relationship.js']}`;
  const sources = [
    relatives.source,
    titles.source,
    ...Object.values(TEXTS).map(({ source }) => source),
  ];
  for (const source of sources) expect(source).toContain(version);
});
