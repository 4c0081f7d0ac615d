import { expect, test } from 'vitest';
import { type ImportNote, noteLines } from './importNotes';

test.each<[ImportNote, string, string]>([
  [
    { kind: 'cancelled', count: 1, example: '周会' },
    '「周会」：已经取消，没有导入',
    '“周会”: cancelled, so left out',
  ],
  [
    { kind: 'cancelled', count: 500, example: '一二三四五六七八九十一二三四五六七八九十多' },
    '500 条（如「一二三四五六七八九十一二三四五六七八九…」）：已经取消，没有导入',
    '500 events (such as “一二三四五六七八九十一二三四五六七八九…”): cancelled, so left out',
  ],
  [
    { kind: 'cancelled', count: 1, example: '' },
    '1 条：已经取消，没有导入',
    '1 event: cancelled, so left out',
  ],
])('%j', (note, zh, en) => {
  expect([noteLines([note], 'zh'), noteLines([note], 'en')]).toEqual([[zh], [en]]);
});
