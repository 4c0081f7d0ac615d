import { compareDates, type DateText } from '@/base/dates';
import { firstCharacters } from '@/base/language/characters';
import type { Memo } from './notes';

/** What a list shows of a long memo. */
const EXCERPT_LINES = 6;
const EXCERPT = 160;
/** Words found further on are shown with a little of what stands before them. */
const EXCERPT_BEFORE = 20;

/** A day's memos in the order in which they were written. */
export function memosOn(memos: readonly Memo[], date: DateText): Memo[] {
  return memos
    .filter((memo) => memo.date === date)
    .sort((a, b) => compareDates(a.createdAt, b.createdAt));
}

/** The days that have memos. */
export function memoDates(memos: readonly Memo[]): Set<DateText> {
  return new Set(memos.map(({ date }) => date));
}

/**
 * Every memo that holds the words as they are typed, the latest day first; none for no words.
 *
 * @param kept the id of one that stays found while its text is changed
 */
export function searchMemos(memos: readonly Memo[], query: string, kept?: string | null): Memo[] {
  const words = query.trim();
  if (!words) return [];
  return memos
    .filter(({ id, text }) => id === kept || text.includes(words))
    .sort((a, b) => compareDates(b.date, a.date));
}

/** A short memo whole; of a longer one its beginning, or the place where the words were found. */
export function excerptOf(text: string, query = ''): string {
  const beginning = firstLines(text);
  const words = query.trim();
  if (beginning === text) return text;
  if (beginning.includes(words)) return `${beginning}…`;
  const found = text.indexOf(words);
  const before = [...text.slice(0, found)].slice(-EXCERPT_BEFORE).join('');
  const rest = before + text.slice(found);
  const shown = firstLines(rest);
  return `…${shown}${shown === rest ? '' : '…'}`;
}

const firstLines = (text: string) =>
  firstCharacters(text, EXCERPT).split('\n').slice(0, EXCERPT_LINES).join('\n');
