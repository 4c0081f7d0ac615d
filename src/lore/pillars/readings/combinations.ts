import { GAN_WUXING } from '@/daily/calendar/ganZhi';
import type { NatalPillars } from '../natal';
import { type DayMasterStrength, isWeak } from '../strength';
import { groupElement } from '../tenGods';
import { branchesHiding, type ChartGods, countGroups, ofElement, seenAt, shownAt } from './gods';
import type { COMBO_TEXT } from './texts/combinations';

type CombinationName = keyof typeof COMBO_TEXT;

/** Two kinds of ten god that meet in a chart and are held to mean something together. */
export interface TenGodCombination {
  name: CombinationName;
  /** Such as 年干庚（劫财）. */
  where: string[];
}

/** Where both kinds stand; nothing where one of them is missing. */
type Rule = (gods: ChartGods, natal: NatalPillars, strength: DayMasterStrength | null) => string[];

const both = (one: string[], other: string[]) =>
  one.length > 0 && other.length > 0 ? [...one, ...other] : [];

/** In the order in which a reading names them. */
const RULES: readonly (readonly [CombinationName, Rule])[] = [
  ['官印相生', (gods) => both(seenAt(gods, '正官'), seenAt(gods, '印'))],
  ['杀印相生', (gods) => both(seenAt(gods, '七杀'), seenAt(gods, '印'))],
  ['食神制杀', (gods) => both(seenAt(gods, '七杀'), seenAt(gods, '食神'))],
  ['伤官配印', (gods) => both(seenAt(gods, '伤官'), seenAt(gods, '印'))],
  ['财生官', (gods) => both(seenAt(gods, '财'), seenAt(gods, '正官'))],
  ['食伤生财', (gods) => both(seenAt(gods, '食伤'), seenAt(gods, '财'))],
  [
    '比劫夺财',
    (gods, natal, strength) => (strength && !isWeak(strength) ? rivalsForWealth(gods, natal) : []),
  ],
  ['枭神夺食', (gods) => both(shownAt(gods, '偏印'), seenAt(gods, '食神'))],
  ['伤官见官', (gods) => both(shownAt(gods, '伤官'), shownAt(gods, '正官'))],
  ['官杀混杂', (gods) => both(shownAt(gods, '正官'), shownAt(gods, '七杀'))],
  ['财星坏印', (gods) => both(shownAt(gods, '财'), shownAt(gods, '印'))],
];

export function combinationsOf(
  natal: NatalPillars,
  gods: ChartGods,
  strength: DayMasterStrength | null,
): TenGodCombination[] {
  return RULES.map(([name, rule]) => ({ name, where: rule(gods, natal, strength) })).filter(
    ({ where }) => where.length > 0,
  );
}

/**
 * Others of the same kind take wealth from a person who could hold it alone, but help a weak person to hold
 * it. Hidden wealth counts here, because it can be taken, too.
 */
function rivalsForWealth(gods: ChartGods, natal: NatalPillars): string[] {
  const hasRivals = countGroups(gods).比劫 >= 2 || shownAt(gods, '劫财').length > 0;
  const wealth = groupElement('财', GAN_WUXING[natal.day.gan]);
  const seen = seenAt(gods, '财');
  const hidden = branchesHiding(natal, ofElement(wealth)).map((branch) => `${branch}（藏财）`);
  return hasRivals ? both(seenAt(gods, '比劫'), seen.length > 0 ? seen : hidden) : [];
}
