import { nearAnswer } from './nearRelatives';
import { kinshipOf, type Titles } from './titles';
import type { Way } from './waysOf';

/** What the speaker and a relative call each other, where several ways may lead to the relative. */
interface MutualTitles {
  call: string[];
  callMe: string[];
}

/**
 * Empty for relatives who are too far away to be known at once.
 *
 * @param cousin Whether a cousin is the older one, which no step tells: the wife of a 表哥 is no 表弟媳.
 */
export function mutualTitles(ways: readonly Way[], cousin?: 'older' | 'younger'): MutualTitles {
  const found = ways.flatMap((way) => {
    const answer = nearAnswer(way, 'none');
    const kinship = answer && kinshipOf(answer);
    return kinship ? [{ way, ...kinship }] : [];
  });
  const call = all(
    found.map(({ way, call }) => (isCloseInLaw(way) ? withExact(call) : call.spoken)),
  );
  const callMe = all(found.map(({ callMe }) => callMe.spoken));
  if (!cousin) return { call, callMe };
  const isOlder = cousin === 'older';
  // The children of an older one call the speaker 叔, and those of a younger one 伯.
  const [wrong, wrongForMe] = isOlder ? [/[弟妹]/, /[哥姐嫂伯]/] : [/[哥姐嫂]/, /[弟妹叔]/];
  return {
    call: call.filter((title) => !wrong.test(title)),
    callMe: callMe.filter((title) => !wrongForMe.test(title)),
  };
}

/** One calls the husband's sister 姐姐, and speaks of her as 大姑子. For her children, only books have such words. */
const isCloseInLaw = ([first, ...others]: Way): boolean =>
  (first === '老公' || first === '老婆') &&
  others.length <= 2 &&
  !['儿子', '女儿'].includes(others.at(-1) ?? '');

const withExact = ({ spoken, exact: [exact] }: Titles): string[] =>
  exact ? spoken.map((title) => `${title}（${exact}）`) : spoken;

const all = (titles: readonly string[][]): string[] => [...new Set(titles.flat())];
