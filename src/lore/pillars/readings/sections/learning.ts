/*
 * Gives two paragraphs on how a child learns. The first rests on the pattern and needs no hour;
 * the second rests on the most frequent group of ten gods, and a request for the hour replaces it
 * while that is unknown.
 */
import { TEN_GOD_GROUPS } from '@/lore/pillars/tenGods';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import type { ChartFacts } from '../chartFacts';
import { mostOf } from '../gods';
import { LEARNING_BY_MOST, LEARNING_BY_PATTERN } from '../texts/learning';
import { countsText, hourRequest, patternBasis } from './career';

/** What a child has in place of a career. */
export function learning(facts: ChartFacts): ReadingParagraph[] {
  const most = mostOf(facts.groupCount, TEN_GOD_GROUPS);
  return [
    { text: LEARNING_BY_PATTERN[facts.pattern], basis: patternBasis(facts) },
    facts.natal.hour
      ? { text: LEARNING_BY_MOST[most], basis: `${countsText(facts)}；规则：${most}最多` }
      : hourRequest(facts),
  ];
}
