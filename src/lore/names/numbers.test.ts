import { expect, test } from 'vitest';
import { numbers } from './numbers';
import { PLAIN_81 } from './plainReadings';

const OPENING = { 吉: /^(寓意|传统上)/, 半吉: /^(寓意|旧说)/, 凶: /^旧说/, 说法不一: /^/ };

test('every number has its place and a sentence that suits its rating', () => {
  expect(numbers.map(({ n }) => n)).toEqual(Array.from({ length: 81 }, (_, index) => index + 1));
  expect(PLAIN_81).toHaveLength(81);
  for (const { n, luck } of numbers) expect(PLAIN_81[n - 1], `${n}`).toMatch(OPENING[luck]);
});
