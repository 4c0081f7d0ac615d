import { nearWays } from './nearTitles';
import { STEPS, type Step } from './steps';

/** The steps to a relative. */
export type Way = readonly Step[];

/** Where the age of a brother or sister isn't told, the elder stands for both. */
const OF_ANY_AGE: Readonly<Record<string, Step>> = { 兄弟: '哥哥', 姐妹: '姐姐' };

/** The place among brothers and sisters changes nothing about the way: 二舅, 大表哥. */
const RANK = /^[大小老二三四五六七八九]/;

/**
 * The ways to those who are called by a title. Several only where it leaves open who it is that is next to the
 * speaker: 孩子 are sons and daughters, 老伴 husbands and wives; and for the two of a couple. None where nobody is known by it.
 */
export function waysOf(title: string): readonly Way[] {
  if (isStep(title)) return [[title]];
  const couple = coupleOf(title);
  if (couple.length > 0) return couple;
  const known =
    nearWays(title, 'none') ??
    nearWays(title.replace(RANK, '几'), 'none') ??
    nearWays(title.replace(RANK, ''), 'none') ??
    [];
  const ways = known.map(readWay).filter((way) => way.length > 0);
  return ways.every((way) => way.length === 1) ? ways : ways.slice(0, 1);
}

/** 爷爷奶奶 and 舅舅舅妈 are two who belong together, not one's grandmother or wife. */
function coupleOf(title: string): readonly Way[] {
  if (title.length !== 4) return [];
  const [[first] = [], [second] = []] = [title.slice(0, 2), title.slice(2)].map(waysOf);
  if (!first || !second) return [];
  const partners =
    first.at(-1) === '爸爸'
      ? [[...first.slice(0, -1), '妈妈']]
      : [
          [...first, '老婆'],
          [...first, '老公'],
        ];
  return partners.some((way) => way.join() === second.join()) ? [first, second] : [];
}

/** None for a way on which somebody is unknown. */
export function readWay(text: string): Way {
  const names = text.split('的').map((name) => name.replace(/^\(.性\)/, ''));
  const steps = names.map((name) => (isStep(name) ? name : OF_ANY_AGE[name]));
  return steps.every((step) => step !== undefined) ? steps : [];
}

const isStep = (name: string): name is Step => STEPS.some((step) => step === name);
