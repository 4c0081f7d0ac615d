/*
 * Checks the sets of lots from their stored texts to drawing, reading, history and sharing. The
 * first test loads each set, while the others work mainly with the first one, whose lot 8 serves
 * as the running example.
 */
import { expect, test } from 'vitest';
import { lotPayload, lotReading } from './history';
import { drawLot, type LotView, lotOf } from './lot';
import { LOT_SETS, type LotSet, lotSetOf } from './lotSets';
import { shareLot } from './shareLot';

const GUANDI = lotSetOf() as LotSet;

/**
 * The casts drop `null`, so this is for numbers that exist. A number out of range has to go to
 * `lotOf` directly, as 101 does below.
 */
async function guandiLot(number: number, script?: 'hant'): Promise<LotView> {
  return lotOf(await GUANDI.texts.load(), number, script) as LotView;
}

test.each(LOT_SETS)('$title: all its lots are there, alike in both scripts', async (set) => {
  const { lots, paraphrases } = await set.texts.load();
  const numbers = Array.from({ length: set.total }, (_, at) => at + 1);
  expect(lots.map(({ number }) => number)).toEqual(numbers);
  // Swaps each quoted string, keys included, for the same word, so {"rank":"上上"} turns into
  // {text:text}. What remains is the structure: the length of lists, the nesting and any null. A
  // verse or section lacking in one script thus shows up, though the characters differ.
  const shape = (text: object) => JSON.stringify(text).replace(/"[^"]*"/g, 'text');
  const uneven = lots.filter(({ text, simplified }) => shape(text) !== shape(simplified));
  expect(uneven.map(({ number }) => number)).toEqual([]);
  const without = paraphrases.filter(({ number }) => number > set.total);
  expect(without).toEqual([]);
});

test('every lot can be drawn', async () => {
  const texts = await GUANDI.texts.load();
  // With 100 lots, 0.5 lands on index 50 and so on lot 51, and 0.999 still gives the last lot, not
  // one past it.
  expect([0, 0.5, 0.999].map((random) => drawLot(texts, () => random))).toEqual([1, 51, 100]);
});

test('a lot is read in either script, its topics in their order', async () => {
  expect(await guandiLot(8)).toMatchObject({ marks: ['甲辛', '上上'], story: ['大舜耕历山'] });
  expect(await guandiLot(8, 'hant')).toMatchObject({ story: ['大舜耕歷山'] });
  const { plain } = await guandiLot(29);
  expect(plain?.topics.map(({ topic }) => topic).join(' ')).toBe('总体 功名 健康 出行 官司 生育');
  expect(lotOf(await GUANDI.texts.load(), 101)).toBeNull();
});

test('the history keeps the number, and the set where it isn’t the first', async () => {
  const lot = await guandiLot(8);
  expect(lotReading(GUANDI, lot)).toEqual({
    kind: 'lot',
    title: '第8签 上上',
    subtitle: '年来耕稼苦无收',
    payload: { number: 8 },
  });
  // `payloadOf` compares the set with the first one by identity, so this copy counts as a
  // different set and its id and title are kept.
  expect(lotReading({ ...GUANDI, id: 'other', title: '别的签' }, lot)).toMatchObject({
    title: '别的签 第8签 上上',
    payload: { set: 'other', number: 8 },
  });
  expect(lotPayload({ set: 'guandi', number: 100 })).toEqual({ number: 100 });
  // In turn: a number above the total, one that isn't whole, a set that doesn't exist, and no
  // number at all.
  for (const payload of [{ number: 101 }, { number: 1.5 }, { set: 'none', number: 1 }, {}]) {
    expect(lotPayload(payload)).toBeNull();
  }
});

test('a lot is shared with its poem and in plain words', async () => {
  // A dot doesn't match a line break, so the pattern also proves that heading, poem, plain words
  // and advice each begin a line of their own.
  expect(shareLot(GUANDI, await guandiLot(8), await guandiLot(8, 'hant')).hans).toMatch(
    /^【关帝灵签】第八签 甲辛 上上\n年来耕稼苦无收，.*士农工贾百无忧。\n白话：.+\n提示：.+/,
  );
});
