/*
 * Checks how a list of anniversaries becomes marks keyed by date within a range: which days get a
 * key, in which order marks share a day, and where the cap on marks cuts in.
 */
import { expect, test } from 'vitest';
import { type Anniversary, normalizeAnniversary } from './anniversary';
import { anniversaryMarks } from './anniversaryMarks';

/**
 * The id doubles as the name, so the expected labels can be written from one word.
 */
const mark = (id: string, fields: Partial<Anniversary>): Anniversary =>
  normalizeAnniversary({
    id,
    name: id,
    kind: 'anniversary',
    calendar: 'solar',
    month: 3,
    day: 1,
    ...fields,
  });

const marked = (name: string) => ({ id: name, label: name, short: name });

test('marks stand on their days in the order of the list, both ends of the range included', () => {
  const list = [
    mark('a', { month: 2, day: 28 }),
    mark('b', { month: 2, day: 1 }),
    mark('c', { month: 2, day: 28 }),
    mark('d', { month: 3, day: 1 }),
    mark('leap day', { month: 2, day: 29 }),
  ];
  // 2025 has no 29 February, and the leap day isn't moved to the 28th here.
  expect(anniversaryMarks(list, '2025-02-01', '2025-02-28')).toEqual({
    '2025-02-28': [marked('a'), marked('c')],
    '2025-02-01': [marked('b')],
  });
  expect(Object.keys(anniversaryMarks(list, '2024-02-29', '2024-02-29'))).toEqual(['2024-02-29']);
});

test('a lunar date is marked wherever it falls, at most three times', () => {
  const list = [mark('a', { calendar: 'lunar', month: 12, day: 8 })];
  // The range runs to 2030, but the cap of three applies to each anniversary and keeps its
  // earliest dates.
  expect(Object.keys(anniversaryMarks(list, '2025-01-01', '2030-12-31'))).toEqual([
    '2025-01-07',
    '2026-01-26',
    '2027-01-15',
  ]);
});

test('a range that makes no sense has no marks', () => {
  expect(anniversaryMarks([mark('a', {})], 'soon', '2025-12-31')).toEqual({});
});
