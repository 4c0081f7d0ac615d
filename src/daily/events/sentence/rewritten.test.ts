/*
 * Checks that words such as 明天 count from the moment a sentence was typed, even when it is read or
 * changed a day later.
 */
import { expect, test } from 'vitest';
import { parseQuickEvent } from './quickEntry';
import { rewritten } from './rewritten';

const MONDAY = { date: '2025-10-06', time: '20:00' };
const TUESDAY = { date: '2025-10-07', time: '10:00' };

test.each([
  ['明天下午3点看牙医', '2025-10-07 15:00'],
  ['周一交报告', '2025-10-06'],
  ['半小时后关火', '2025-10-06 20:30'],
  // These name no day.
  ['3点开会', '2025-10-07 15:00'],
  ['交房租', '2025-10-07'],
  ['每天吃药', '2025-10-07'],
])('%s, typed on Monday evening, is on %s for who reads it on Tuesday', (text, day) => {
  const { date, start } = parseQuickEvent(text, TUESDAY, MONDAY);
  // An event without an hour has no start, so its date stands alone here.
  expect([date, start].filter(Boolean).join(' ')).toBe(day);
});

test.each([
  ['明天看牙医', '明天看牙医 @市一院', '2025-10-07'],
  ['明天看牙医dai', '明天看牙医带', '2025-10-07'],
  ['明天下午3点', '明天下午3点开会', '2025-10-07'],
  ['明天看牙医', '后天看牙医', '2025-10-09'],
  ['明天交报告', '明天下午2点交论文', '2025-10-08'],
  ['明', '明天看牙医', '2025-10-08'],
])('%s becomes %s a day later, and means %s', (before, after, date) => {
  // The inner call stamps the sentence with MONDAY; the outer one keeps that, so 明天 stays the 7th,
  // or takes TUESDAY, which makes it the 8th.
  const written = rewritten(rewritten(null, before, MONDAY), after, TUESDAY);
  expect(parseQuickEvent(after, TUESDAY, written?.typed).date).toBe(date);
});
