import type { Lang } from './lang';

/** Puts a text between the quotation marks of the user's language: 「要不要换工作」 or “Shall I move?”. */
export function quoted(lang: Lang, text: string): string {
  return lang === 'zh' ? `「${text}」` : `“${text}”`;
}
