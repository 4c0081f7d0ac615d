import type { ReadingParagraph } from '@/ui/reading/paragraph';
import { isStrong } from '../../strength';
import { TEN_GOD_GROUPS } from '../../tenGods';
import type { ChartFacts } from '../chartFacts';
import {
  CAREER_BY_MOST,
  CAREER_BY_PATTERN,
  CAREER_BY_STRENGTH,
  CAREER_RULES,
} from '../texts/career';
import { PATTERN_NAMING } from '../texts/patterns';

/** How many of the rules that hold for a chart are told. */
const MOST_RULES = 2;

export function career(facts: ChartFacts): ReadingParagraph[] {
  return [ofPattern(facts), ...ofGods(facts), ofFavorable(facts)];
}

function ofPattern({ natal, ruler, pattern }: ChartFacts): ReadingParagraph {
  return {
    text: CAREER_BY_PATTERN[pattern],
    basis: `格局：月令${natal.month.zhi}主气${ruler.gan}为日主${natal.day.gan}的${ruler.shiShen} → ${pattern}；${PATTERN_NAMING}`,
  };
}

function ofGods(facts: ChartFacts): ReadingParagraph[] {
  const counts = TEN_GOD_GROUPS.map((group) => group + facts.groupCount[group]).join(' ');
  const scope = `透干 + 地支本气${facts.natal.hour ? '' : '，不含时柱'}`;
  return rulesFor(facts).map(({ name, text }) => ({
    text,
    basis: `十神分布（${scope}）：${counts}；规则：${name}`,
  }));
}

function rulesFor({ combinations, groupCount }: ChartFacts): { name: string; text: string }[] {
  const met = new Set(combinations.map(({ name }) => name));
  const holds: Record<keyof typeof CAREER_RULES, boolean> = {
    官印相生: met.has('官印相生') || met.has('杀印相生'),
    食神制杀: met.has('食神制杀'),
    伤官见官: met.has('伤官见官'),
    食伤生财: met.has('食伤生财'),
    官杀不显: groupCount.官杀 === 0,
  };
  const names = Object.keys(holds) as (keyof typeof holds)[];
  const rules = names.filter((name) => holds[name]).slice(0, MOST_RULES);
  return rules.length > 0
    ? rules.map((name) => ({ name, text: CAREER_RULES[name] }))
    : [mostOf(groupCount)];
}

/** On a tie the earlier group leads. */
function mostOf(groupCount: ChartFacts['groupCount']): { name: string; text: string } {
  const groups = Object.keys(CAREER_BY_MOST) as (keyof typeof CAREER_BY_MOST)[];
  const group = groups.reduce((most, each) => (groupCount[each] > groupCount[most] ? each : most));
  return { name: `${group}最多`, text: CAREER_BY_MOST[group] };
}

function ofFavorable({ favorable, strength, climate }: ChartFacts): ReadingParagraph {
  const { method, basis } = favorable;
  const elements = favorable.elements.join('、');
  const groups = favorable.groups.join('、');
  if (method === '自选') {
    return {
      text: `喜用是自己选的，挑行业就往${elements}那边看，「喜用建议」里列着。`,
      basis,
    };
  }
  if (method === '扶抑') {
    return {
      text: `日主${strength?.level}，喜的是${groups}（${elements}）。${CAREER_BY_STRENGTH[isStrong(strength) ? 'strong' : 'weak']}`,
      basis: `${basis}；调候参考：${climate.note}`,
    };
  }
  return {
    text: strength
      ? `日主中和，路子宽，做哪一行都不吃亏。要省些力，就从${elements}的行业里挑，「喜用建议」里列着。`
      : `没有出生时辰，日主强弱定不下来，只能先看冷暖：${elements}的行业排在前面，「喜用建议」里列着。补上时间，能说得更细。`,
    basis,
  };
}
