import { nearAnswer } from './nearRelatives';
import { kinshipOf, type Titles } from './titles';
import type { Way } from './waysOf';

/** What the speaker and a relative call each other, where several ways may lead to the relative. */
interface MutualTitles {
  call: string[];
  callMe: string[];
}

/** Empty for relatives who are too far away to be known at once. */
export function mutualTitles(ways: readonly Way[]): MutualTitles {
  const found = ways.flatMap((way) => {
    const answer = nearAnswer(way, 'none');
    const kinship = answer && kinshipOf(answer);
    return kinship ? [{ ...kinship, isBySpouse: way[0] === '老公' || way[0] === '老婆' }] : [];
  });
  return {
    call: all(found.map(({ call, isBySpouse }) => named(call, isBySpouse))),
    callMe: all(found.map(({ callMe }) => callMe.spoken)),
  };
}

/** One calls the husband's sister 姐姐, and speaks of her as 大姑子. */
const named = ({ spoken, exact: [exact] }: Titles, isBySpouse: boolean): string[] =>
  isBySpouse && exact ? spoken.map((title) => `${title}（${exact}）`) : spoken;

const all = (titles: readonly string[][]): string[] => [...new Set(titles.flat())];
