/*
 * Writes the section on work from the pattern of the chart, the rules its gods meet and the
 * favorable elements. career decides which of these can be told: the old get no advice on choosing
 * a trade, and a chart without its hour gets the trait of its pattern but no judgement on its
 * gods. Each paragraph carries its evidence in `basis`. patternBasis, countsText and hourRequest
 * are exported, so changes to their wording reach beyond this section.
 */
import type { Told } from '@/lore/pillars/ages';
import { isStrong } from '@/lore/pillars/strength';
import { TEN_GOD_GROUPS } from '@/lore/pillars/tenGods';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import type { ChartFacts } from '../chartFacts';
import type { FavorableElements } from '../favorable';
import { mostOf } from '../gods';
import {
  CAREER_BY_MOST,
  CAREER_BY_PATTERN,
  CAREER_BY_STRENGTH,
  CAREER_RULES,
} from '../texts/career';
import { PATTERN_NAMING } from '../texts/patterns';

/** What the hour adds to the pattern. */
const WAITING: Told = {
  child: '还有哪些长处，要看时柱上的字。',
  grown: '做哪一行省力，还得看日主强弱和时柱上的字。',
  old: '还有哪些长处，要看时柱上的字。',
};

/** How many of the rules that hold for a chart are told. */
const MOST_RULES = 2;

export function career(facts: ChartFacts): ReadingParagraph[] {
  const { natal, stage, favorable } = facts;
  // The old have chosen their work long ago.
  if (stage === 'old') {
    return [ofPattern(facts), ...(natal.hour ? ofGods(facts) : [hourRequest(facts)])];
  }
  // Favorable elements can be known without the hour if the user chose them. They then close the
  // section, and the request for the hour isn't shown.
  const closing = favorable ? ofFavorable(facts, favorable) : hourRequest(facts);
  // Without the hour the trait stands alone. The part about work, which ofPattern would add, is
  // held back together with the gods.
  return natal.hour
    ? [ofPattern(facts), ...ofGods(facts), closing]
    : [
        { text: `${CAREER_BY_PATTERN[facts.pattern].trait}。`, basis: patternBasis(facts) },
        closing,
      ];
}

/** Why the chart has its pattern. */
export const patternBasis = ({ natal, ruler, pattern }: ChartFacts) =>
  `格局：月令「${natal.month.zhi}」主气${ruler.gan}为日主${natal.day.gan}的${ruler.shiShen} → ${pattern}；${PATTERN_NAMING}`;

/**
 * Lists each group in the order of TEN_GOD_GROUPS, including those that count 0, since an absent
 * group can be the reason for a rule.
 */
export function countsText({ groupCount }: ChartFacts): string {
  const counts = TEN_GOD_GROUPS.map((group) => group + groupCount[group]).join(' ');
  return `十神分布（透干 + 地支本气）：${counts}`;
}

/** Shown while the hour is unknown, in place of what needs the gods of a whole chart. */
export const hourRequest = ({ told }: ChartFacts): ReadingParagraph => ({
  text: `${told(WAITING)}补上出生时间，这里会接着说。`,
  basis: '时辰未知：旺衰未评，十神不全',
});

function ofPattern(facts: ChartFacts): ReadingParagraph {
  const { trait, work } = CAREER_BY_PATTERN[facts.pattern];
  return { text: `${trait}，${facts.told(work)}`, basis: patternBasis(facts) };
}

function ofGods(facts: ChartFacts): ReadingParagraph[] {
  // Two rules give two paragraphs, each with the same counts but its own rule at the end of the
  // basis.
  return rulesFor(facts).map(({ name, text }) => ({
    text,
    basis: `${countsText(facts)}；规则：${name}`,
  }));
}

function rulesFor({
  combinations,
  groupCount,
  told,
}: ChartFacts): { name: string; text: string }[] {
  const met = new Set(combinations.map(({ name }) => name));
  // The order of these keys is the order of precedence, because the list is cut after MOST_RULES.
  // 官印相生 also accepts 杀印相生, but gives way to 伤官见官: 丁丑 癸丑 丙寅 己亥 has all three and is told just the
  // last.
  const holds: Record<keyof typeof CAREER_RULES, boolean> = {
    官印相生: (met.has('官印相生') || met.has('杀印相生')) && !met.has('伤官见官'),
    食神制杀: met.has('食神制杀'),
    伤官见官: met.has('伤官见官'),
    食伤生财: met.has('食伤生财'),
    官杀不显: groupCount.官杀 === 0,
  };
  const names = Object.keys(holds) as (keyof typeof holds)[];
  const rules = names.filter((name) => holds[name]).slice(0, MOST_RULES);
  const groups = Object.keys(CAREER_BY_MOST) as (keyof typeof CAREER_BY_MOST)[];
  // The fallback for a chart that meets no rule. Of groups with equal counts the earlier in
  // CAREER_BY_MOST leads, so reordering that table changes readings.
  const most = mostOf(groupCount, groups);
  // Never empty, so a chart with its hour has at least one paragraph about its gods.
  return rules.length > 0
    ? rules.map((name) => ({ name, text: told(CAREER_RULES[name]) }))
    : [{ name: `${most}最多`, text: told(CAREER_BY_MOST[most]) }];
}

function ofFavorable(
  { strength, climate, told }: ChartFacts,
  favorable: FavorableElements,
): ReadingParagraph {
  const { method, basis } = favorable;
  const elements = favorable.elements.join('、');
  const groups = favorable.groups.join('、');
  // The user's own choice comes first and makes no claim about strength, which may not have been
  // judged.
  if (method === '自选') {
    return {
      text: `喜用是自己选的，挑行业就往${elements}那边看，「喜用建议」里列着。`,
      basis,
    };
  }
  if (method === '扶抑') {
    return {
      text: `日主${strength?.level}，喜的是${groups}（${elements}）。${told(CAREER_BY_STRENGTH[isStrong(strength) ? 'strong' : 'weak'])}`,
      basis: `${basis}；调候参考：${climate.note}`,
    };
  }
  // What remains is the choice by climate. The text calls the person balanced, so a further method
  // would need a branch of its own above this.
  return {
    text: `日主中和，路子宽，做哪一行都不吃亏。要省些力，就从${elements}的行业里挑，「喜用建议」里列着。`,
    basis,
  };
}
