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
    return kinship ? [{ way, ...kinship }] : [];
  });
  return {
    call: all(found.map(({ way, call }) => (isCloseInLaw(way) ? withExact(call) : call.spoken))),
    callMe: all(found.map(({ callMe }) => callMe.spoken)),
  };
}

/** One calls the husband's sister 姐姐, and speaks of her as 大姑子. Farther away, only books have such words. */
const isCloseInLaw = ([first, ...others]: Way): boolean =>
  (first === '老公' || first === '老婆') && others.length <= 2;

const withExact = ({ spoken, exact: [exact] }: Titles): string[] =>
  exact ? spoken.map((title) => `${title}（${exact}）`) : spoken;

const all = (titles: readonly string[][]): string[] => [...new Set(titles.flat())];
