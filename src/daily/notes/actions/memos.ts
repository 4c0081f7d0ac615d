import type { DateText } from '@/base/dates';
import { newId } from '@/base/ids';
import { normalizeMemo } from '../notes';
import { changeNotes } from './changeNotes';

export function addMemo(date: DateText, text: string): Promise<boolean> {
  const createdAt = new Date().toISOString();
  const memo = normalizeMemo({ id: newId('memo'), date, text, createdAt });
  return changeNotes('memos', (memos) => [...memos, memo]);
}

export function changeMemo(id: string, text: string): Promise<boolean> {
  const updatedAt = new Date().toISOString();
  return changeNotes('memos', (memos) =>
    memos.map((memo) => (memo.id === id ? normalizeMemo({ ...memo, text, updatedAt }) : memo)),
  );
}
