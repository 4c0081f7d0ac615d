import type { DateText } from '@/dates';
import type { Memo } from './notes';

/** A day's memos in the order in which they were written. */
export function memosOn(memos: readonly Memo[], date: DateText): Memo[] {
  return memos
    .filter((memo) => memo.date === date)
    .sort((a, b) => Number(a.createdAt > b.createdAt) - Number(a.createdAt < b.createdAt));
}

/** Every memo that holds the words as they are typed, the latest day first; none for no words. */
export function searchMemos(memos: readonly Memo[], query: string): Memo[] {
  const words = query.trim();
  if (!words) return [];
  return memos
    .filter(({ text }) => text.includes(words))
    .sort((a, b) => Number(b.date > a.date) - Number(b.date < a.date));
}
