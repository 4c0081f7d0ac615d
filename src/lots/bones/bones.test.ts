/*
 * Checks that the weight tables and the song have no gaps, and that each printed verse has its
 * paraphrase.
 */
import { expect, test } from 'vitest';
import { boneParaphrases } from './paraphrases';
import { boneSong } from './song';
import { TABLES } from './weights';

test('every year of the cycle, month, day and hour has its weight', () => {
  const stems = [...'甲乙丙丁戊己庚辛壬癸'];
  const branches = [...'子丑寅卯辰巳午未申酉戌亥'];
  const upTo = (last: number) => Array.from({ length: last }, (_, at) => String(at + 1));
  // The order counts, too: index 0 is 甲子, 10 is 甲戌 and 59 is 癸亥.
  expect(Object.keys(TABLES.year)).toEqual(
    Array.from({ length: 60 }, (_, at) => `${stems[at % 10]}${branches[at % 12]}`),
  );
  expect(Object.keys(TABLES.month)).toEqual(upTo(12));
  expect(Object.keys(TABLES.day)).toEqual(upTo(30));
  expect(Object.keys(TABLES.hour)).toEqual(branches);
});

test('the song goes from 21 to 72 qian, and each verse is told in plain words', () => {
  const { verses } = boneSong;
  expect(verses.map(({ weight }) => weight)).toEqual(
    Array.from({ length: 52 }, (_, at) => at + 21),
  );
  // Weights without a verse pass. The joined lengths check both things at once: four lines, and
  // seven characters in each.
  const faulty = verses.filter(
    ({ weight, verse }) =>
      verse &&
      (verse.map((line) => line.length).join() !== '7,7,7,7' ||
        !(weight in boneParaphrases.verses)),
  );
  expect(faulty).toEqual([]);
});
