/*
 * Checks the lots and their paraphrases against one list of numbers, so both must run from 1 to
 * 100 in order, without gaps or repeats.
 */
import { expect, test } from 'vitest';
import { guandiLots } from './lots';
import { guandiParaphrases } from './paraphrases';

const numbers = Array.from({ length: 100 }, (_, at) => at + 1);

test('each of the hundred lots has four verses of seven characters in both scripts', () => {
  expect(guandiLots.lots.map((lot) => lot.number)).toEqual(numbers);
  // Joining the lengths checks number and length of the verses at once: a poem of three verses
  // gives '7,7,7' and is listed as uneven.
  const uneven = guandiLots.lots.filter(({ text, simplified }) =>
    [text, simplified].some(({ poem }) => poem.map((verse) => verse.length).join() !== '7,7,7,7'),
  );
  expect(uneven).toEqual([]);
});

test('each lot is told in plain words, and no matter twice', () => {
  const { lots } = guandiParaphrases;
  expect(lots.map((lot) => lot.number)).toEqual(numbers);
  const matters = new Set('总体 功名 求财 婚姻 健康 出行 官司 生育 家宅'.split(' '));
  const faulty = lots.filter(({ topics }) => {
    const named = new Set(topics.map(({ topic }) => topic));
    // A set smaller than its list means that a topic was given twice.
    return named.size !== topics.length || [...named].some((topic) => !matters.has(topic));
  });
  expect(faulty).toEqual([]);
});
