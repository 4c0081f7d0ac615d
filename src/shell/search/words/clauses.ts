import type { SearchQuery } from '../result';
import { normalize } from './normalize';
import { contentOf } from './questions';

/** Where people who speak to their phone draw breath: at commas, at blanks, and after 啊 or 来着. */
const BREATH =
  /[,，。!！?？;；~…]+|(?<=[\u4e00-\u9fff]{3})(?:\s+|[啊呀嘛呢]|来着)(?=[\u4e00-\u9fff]{3})/;
const HAN = /[\u4e00-\u9fff]/;
const ASKS = /什么|怎|如何|哪|谁|吗|几|多[少久大]/;
/** 那孩子叫我什么 and 是哪天 are about what was named before. */
const REFERS = /^(?:那(?!个)|[他她是])/;

/** What is shorter is asked in one breath, whatever blanks it has: 清明回家 放假安排. */
const LONG = 10;

/** As it was typed. */
export const spokenParts = (typed: string): readonly string[] => typed.split(BREATH);

/**
 * The clauses of a Chinese sentence that can be asked by themselves, for people say why they ask:
 * 五一放几天假啊，想带孩子出去玩. None where the sentence is only one.
 */
export function clausesOf({ text, typed = text }: SearchQuery): readonly string[] {
  const parts = text.length >= LONG && HAN.test(text) ? spokenParts(typed) : [];
  if (parts.length < 2) return [];
  const clauses = parts.map(normalize).filter((part) => contentOf(part) && !REFERS.test(part));
  const asking = clauses.filter((clause) => ASKS.test(clause));
  return asking.length > 0 ? asking : clauses;
}
