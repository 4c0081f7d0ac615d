/*
 * Checks the data of the Guandi lots as the app gets it: the shape of the poems, and that the
 * paraphrases match the lots and name only known matters, none twice.
 */
import { expect, test } from 'vitest';
import { guandiLots } from './lots';

const { lots, paraphrases } = guandiLots;

test('each of the hundred lots has four verses of seven characters', () => {
  // Lengths are joined to compare them at once: a verse with one character too many gives 7,7,8,7.
  // Collecting the faulty lots lets a failure show which they are.
  const uneven = lots.filter(
    ({ text }) => text.poem.map((verse) => verse.length).join() !== '7,7,7,7',
  );
  expect(uneven).toEqual([]);
});

test('each lot is told in plain words, and no matter twice', () => {
  // Compares the order, too, so a paraphrase that is missing, doubled or out of place fails here.
  expect(paraphrases.map(({ number }) => number)).toEqual(lots.map(({ number }) => number));
  // The same names as TOPICS in lots.ts, where an unknown one would get -1 from indexOf and be
  // sorted before 总体.
  const matters = new Set('总体 功名 求财 婚姻 健康 出行 官司 生育 家宅'.split(' '));
  const faulty = paraphrases.filter(({ topics }) => {
    const named = new Set(topics.map(({ topic }) => topic));
    // A set drops repeats: three topics with 求财 twice leave a size of 2, which differs from 3.
    return named.size !== topics.length || [...named].some((topic) => !matters.has(topic));
  });
  expect(faulty).toEqual([]);
});
