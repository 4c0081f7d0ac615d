import { compareDates, type DateText } from '@/base/dates';
import { firstCharacters } from '@/base/language/characters';
import { onceForEach } from '@/base/once';
import { searchable } from '@/base/script/simplified';
import type { Memo } from './notes';

/** What a list shows of a long memo. */
const EXCERPT_LINES = 6;
const EXCERPT = 160;
/** Words found further on are shown with a little of what stands before them, and at most one line. */
const EXCERPT_BEFORE = 20;

/** A day's memos in the order in which they were written. */
export function memosOn(memos: readonly Memo[], date: DateText): Memo[] {
  return memos
    .filter((memo) => memo.date === date)
    .sort((a, b) => compareDates(a.createdAt, b.createdAt));
}

/** The last day before another one that has memos. */
export function lastMemoDate(memos: readonly Memo[], date: DateText): DateText | undefined {
  const earlier = memos.map((memo) => memo.date).filter((day) => day < date);
  return earlier.sort().at(-1);
}

/** The days that have memos. @public */
export function memoDates(memos: readonly Memo[]): Set<DateText> {
  return new Set(memos.map(({ date }) => date));
}

/**
 * Every memo that holds the words, in either writing, the latest day first; none for no words.
 *
 * @param kept the id of one that stays found while its text is changed
 */
export function searchMemos(memos: readonly Memo[], query: string, kept?: string | null): Memo[] {
  const words = comparable(query.trim());
  if (!words) return [];
  return memos
    .filter((memo) => memo.id === kept || searchedText(memo).includes(words))
    .sort((a, b) => compareDates(b.date, a.date));
}

/** A short memo whole; of a longer one its beginning, or the place where the words were found. */
export function excerptOf(text: string, query = ''): string {
  const beginning = firstLines(text);
  if (beginning === text) return text;
  const words = comparable(query.trim());
  if (comparable(beginning).includes(words)) return `${beginning}…`;
  const found = comparable(text).indexOf(words);
  const before = [...text.slice(0, found)].slice(-EXCERPT_BEFORE).join('').split('\n');
  const rest = before.slice(-2).join('\n').trimStart() + text.slice(found);
  const shown = firstLines(rest);
  return `…${shown}${shown === rest ? '' : '…'}`;
}

/** Whether 乾 becomes 干 depends on what follows it, and a search may end before that. */
const comparable = (text: string) => searchable(text).replaceAll('乾', '干');

/** Kept for each memo, because each letter of a search goes through all of them. */
const searchedText = onceForEach(({ text }: Memo) => comparable(text));

const firstLines = (text: string) =>
  firstCharacters(text, EXCERPT).split('\n').slice(0, EXCERPT_LINES).join('\n');
