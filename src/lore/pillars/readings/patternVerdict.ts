import type { PillarRelation } from '../relations';
import { type DayMasterStrength, isStrong, isWeak, type Pattern } from '../strength';
import type { TenGod, TenGodGroup } from '../tenGods';
import { type ChartGods, seenAt, shownAt } from './gods';
import type { PATTERN_ITEM_TEXT, PATTERN_STATUS_TEXT } from './texts/patterns';

type Item = keyof typeof PATTERN_ITEM_TEXT;

/** How the pattern of a chart stands, and what helps or harms it. */
export interface PatternVerdict {
  status: keyof typeof PATTERN_STATUS_TEXT;
  helps: readonly Item[];
  issues: readonly Item[];
  /** The branches that clash with the month, on which the pattern rests. */
  monthClash: readonly string[];
}

/** What the rules ask of a chart. */
interface Asked {
  /** Whether a god, or a group of them, stands on a stem or rules a branch. */
  has: (god: TenGod | TenGodGroup) => boolean;
  /** Whether it stands on a stem. */
  shows: (god: TenGod | TenGodGroup) => boolean;
  strong: boolean;
  weak: boolean;
}

/** Which items hold, in the order in which a reading names them. */
type Items = Partial<Record<Item, boolean>>;
type Rule = (asked: Asked) => { helps: Items; issues: Items };

const wealth: Rule = ({ has, shows, strong, weak }) => ({
  helps: { 食伤生财: has('食伤'), 官星护财: has('正官'), 身强任财: strong },
  issues: { 比劫夺财: shows('比劫') && !has('官杀') && !weak, 身弱财重: weak },
});

const seal: Rule = ({ has, shows, weak }) => ({
  helps: { 官杀生印: has('官杀'), 身弱用印: weak },
  issues: { 财星坏印: shows('财') && !has('比劫') },
});

/** If the month has the person's own element, the pattern has to be found elsewhere. */
const own: Rule = ({ has }) => ({
  helps: { 官杀制劫: has('官杀'), 用财: has('财'), 用食伤: has('食伤') },
  issues: { 取用不显: !has('官杀') && !has('财') && !has('食伤') },
});

const RULES: Readonly<Record<Pattern, Rule>> = {
  正官格: ({ has, shows }) => ({
    helps: { 财生官: has('财'), 官印相生: has('印') },
    issues: { 伤官见官: shows('伤官') && !has('印'), 官杀混杂: shows('七杀') },
  }),
  七杀格: ({ has, shows }) => ({
    helps: { 食伤制杀: has('食伤'), 杀印相生: has('印') },
    issues: {
      财党杀: has('财') && !has('食伤') && !has('印'),
      官杀混杂无制: shows('正官') && !has('食伤'),
    },
  }),
  正财格: wealth,
  偏财格: wealth,
  正印格: seal,
  偏印格: (asked) => {
    const { helps, issues } = seal(asked);
    const hasEatingGod = asked.has('食神');
    return {
      helps: { ...helps, 偏财制枭: hasEatingGod && asked.has('偏财') },
      issues: { ...issues, 枭神夺食: hasEatingGod && !asked.has('偏财') },
    };
  },
  食神格: ({ has, shows, strong }) => ({
    helps: { 食神生财: has('财'), 身强食旺: strong, 食神制杀: has('七杀') },
    issues: { 枭神夺食: shows('偏印') && !has('偏财') },
  }),
  伤官格: ({ has, shows }) => ({
    helps: { 伤官配印: has('印'), 伤官生财: has('财') },
    issues: { 伤官见官: shows('正官') && !has('印') && !has('财') },
  }),
  建禄格: own,
  羊刃格: (asked) => {
    const { helps, issues } = own(asked);
    const tamed = asked.has('七杀');
    return { helps: { 羊刃驾杀: tamed, ...helps, 官杀制劫: !tamed && asked.has('官杀') }, issues };
  },
  月劫格: own,
};

export function patternVerdict(
  pattern: Pattern,
  gods: ChartGods,
  strength: DayMasterStrength,
  relations: readonly PillarRelation[],
): PatternVerdict {
  const rules = RULES[pattern]({
    has: (god) => seenAt(gods, god).length > 0,
    shows: (god) => shownAt(gods, god).length > 0,
    strong: isStrong(strength),
    weak: isWeak(strength),
  });
  const monthClash = relations
    .filter(({ type, members }) => type === '地支六冲' && members.includes('月支'))
    .map(({ text }) => text);
  const helps = holding(rules.helps);
  const issues = holding({ ...rules.issues, 月令逢冲: monthClash.length > 0 });
  return { status: statusOf(helps, issues), helps, issues, monthClash };
}

function statusOf(helps: readonly Item[], issues: readonly Item[]): PatternVerdict['status'] {
  if (issues.length > 0) return helps.length > 0 ? '败中有救' : '有损';
  return helps.length > 0 ? '成格' : '平';
}

const holding = (items: Items) =>
  Object.entries(items).flatMap(([item, holds]) => (holds ? [item as Item] : []));
