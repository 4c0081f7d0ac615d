/*
 * Makes a memo for the given day, with a new id and the present time, and appends it to the stored
 * ones.
 */
import type { DateText } from '@/base/dates';
import { newId } from '@/base/ids';
import { normalizeMemo } from '../notes';
import { changeNotes } from './changeNotes';

export function addMemo(date: DateText, text: string): Promise<boolean> {
  const createdAt = new Date().toISOString();
  const memo = normalizeMemo({ id: newId('memo'), date, text, createdAt });
  return changeNotes('memos', (memos) => [...memos, memo]);
}
