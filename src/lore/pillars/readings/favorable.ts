import { ELEMENTS, type Element, GAN_WUXING } from '@/daily/calendar/ganZhi';
import { tiaoHouOf } from '../climate';
import type { NatalPillars } from '../natal';
import { assessDayMasterStrength, type DayMasterStrength } from '../strength';
import { groupElement, TEN_GOD_GROUPS, type TenGodGroup } from '../tenGods';
import { groupsText } from './words';

/** The elements that are good for somebody, and how they were found. */
export interface FavorableElements {
  /** By the user's own choice, by strength, or by the cold and heat of the month. */
  method: '自选' | '扶抑' | '调候';
  /** In the order of the elements; the last of the three names none, and nothing to avoid. */
  groups: readonly TenGodGroup[];
  elements: readonly Element[];
  avoid: readonly Element[];
  basis: string;
}

/** Good for somebody, to be kept within bounds, or neither. */
export type Favour = '喜' | '忌' | '平';

/** Null without the hour, as another hour could turn the verdict round, unless the user has chosen. */
export function favorableElements(natal: NatalPillars): FavorableElements | null {
  const { customFavorable } = natal.input;
  if (customFavorable?.length) return byChoice(natal, customFavorable);
  const strength = assessDayMasterStrength(natal);
  if (!strength) return null;
  return strength.favorable.length > 0 ? byStrength(natal, strength) : byClimate(natal, strength);
}

export function favourOf({ elements, avoid }: FavorableElements, element: Element): Favour {
  if (elements.includes(element)) return '喜';
  return avoid.includes(element) ? '忌' : '平';
}

function byChoice({ day }: NatalPillars, chosen: readonly Element[]): FavorableElements {
  const elements = [...new Set(chosen)];
  const me = GAN_WUXING[day.gan];
  const groups = elements.flatMap((element) =>
    TEN_GOD_GROUPS.filter((group) => groupElement(group, me) === element),
  );
  return {
    method: '自选',
    groups,
    elements,
    avoid: ELEMENTS.filter((element) => !elements.includes(element)),
    basis: `自选喜用五行：${elements.join('、')}（对应十神：${groups.join('、')}）`,
  };
}

/** A strong person is good at spending strength, a weak one needs to be given some. */
function byStrength(
  { day }: NatalPillars,
  { level, score, favorable, unfavorable }: DayMasterStrength,
): FavorableElements {
  const me = GAN_WUXING[day.gan];
  return {
    method: '扶抑',
    groups: favorable,
    elements: favorable.map((group) => groupElement(group, me)),
    avoid: unfavorable.map((group) => groupElement(group, me)),
    basis: `日主${day.gan}${me}${level}（${score} 分）→ 按扶抑取用，喜${groupsText(favorable, me)}，忌${groupsText(unfavorable, me)}`,
  };
}

/** Somebody who is neither strong nor weak needs what the season asks for. */
function byClimate(
  { month, day }: NatalPillars,
  { level, score }: DayMasterStrength,
): FavorableElements {
  const { gods, note, source } = tiaoHouOf(day.gan, month.zhi);
  const elements = [...new Set(gods.map((gan) => GAN_WUXING[gan]))].slice(0, 2);
  return {
    method: '调候',
    groups: [],
    elements,
    avoid: [],
    basis: `日主${level}（${score} 分），扶抑无明显偏向，改以调候为主；${note}（${source}）→ 取${elements.join('、')}`,
  };
}
