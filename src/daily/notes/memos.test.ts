/*
 * Checks which memos a search finds, in either Chinese script, and which part of a long memo is
 * shown for it.
 */
import { expect, test } from 'vitest';
import { excerptOf, searchMemos } from './memos';
import { normalizeMemo } from './notes';

const LONG = `${'晴'.repeat(300)}钥匙在鞋柜${'雨'.repeat(300)}`;

test('a search finds the days that hold the words, the latest first', () => {
  const memos = ['2026-05-01', '2026-05-03', '2026-05-02'].map((date) =>
    normalizeMemo({ id: date, date, text: date < '2026-05-03' ? LONG : '晴' }),
  );
  expect(searchMemos(memos, ' 钥匙 ').map(({ id }) => id)).toEqual(['2026-05-02', '2026-05-01']);
  expect(searchMemos(memos, ' ')).toEqual([]);
});

test.each([
  ['臺南', '台南很热'],
  ['台南', '臺南很熱'],
  ['计划', '計劃改了'],
  ['乾', '乾淨的碗'],
])('%s finds %s, which is shown as it was typed', (query, typed) => {
  // Each 𨋢 takes two UTF-16 units, so the 20 kept before the match must be counted in whole
  // characters; 200 of them put the words past the first 160.
  const memo = normalizeMemo({ id: 'a', date: '2026-05-01', text: '𨋢'.repeat(200) + typed });
  expect(searchMemos([memo], query)).toEqual([memo]);
  expect(excerptOf(memo.text, query)).toBe(`…${'𨋢'.repeat(20)}${typed}`);
});

test('a list shows short memos whole, and of a long one the part that is looked for', () => {
  expect(excerptOf('晴\n雨')).toBe('晴\n雨');
  expect(excerptOf(LONG)).toBe(`${'晴'.repeat(160)}…`);
  // The 20 characters before the words count towards the 160: 20 + 5 + 135.
  expect(excerptOf(LONG, '钥匙 ')).toBe(`…${'晴'.repeat(20)}钥匙在鞋柜${'雨'.repeat(135)}…`);
  const list = '一\n二\n三\n四\n五\n六\n七\n八\n九\n十';
  expect(excerptOf(list)).toBe('一\n二\n三\n四\n五\n六…');
  expect(excerptOf(list, '十')).toBe('…九\n十');
});
