/*
 * Judges wealth by two questions: whether its star is visible or rooted in the chart, and whether
 * the day master is strong enough for it. A third paragraph on rivals follows when the combination
 * 比劫夺财 was found. Without the hour, strength gets no judgement, and whatever the star seems to
 * lack is left open.
 */
import type { Element } from '@/daily/calendar/ganZhi';
import { type DayMasterStrength, isStrong } from '@/lore/pillars/strength';
import { groupElement } from '@/lore/pillars/tenGods';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import type { ChartFacts } from '../chartFacts';
import { branchesHiding, ofElement, shownAt } from '../gods';
import { NO_WEALTH, WEALTH_PLACE, WEALTH_RULES, WEALTH_SHARED } from '../texts/wealth';
import { hourNote, ifLacking, listed } from '../words';

export function wealth(facts: ChartFacts): ReadingParagraph[] {
  const isShared = facts.combinations.some(({ name }) => name === '比劫夺财');
  return [ofPlace(facts), ofStrength(facts), ...(isShared ? [ofRivals(facts)] : [])];
}

function ofPlace(facts: ChartFacts): ReadingParagraph {
  const { natal, me } = facts;
  // Wealth is what the day master controls, so for 木 the element searched for is 土.
  const element = groupElement('财', me);
  const shown = shownAt(facts, '财');
  const roots = branchesHiding(natal, ofElement(element));
  return {
    text: placeText(facts, element, shown.length > 0, roots.length > 0),
    basis: `财星 = 日主${natal.day.gan}${me}所克的${element}；透干：${listed(shown)}；地支藏${element}：${listed(roots)}${hourNote(natal)}；规则：透干为显、藏支为根`,
  };
}

function placeText(
  { natal, stage, told }: ChartFacts,
  element: Element,
  isShown: boolean,
  isRooted: boolean,
): string {
  const star = `财星（${element}）`;
  // The one case that skips ifLacking: star and root are both present already, and an hour can add
  // to them but not take them away.
  if (isShown && isRooted) return `${star}透干且在地支有根。${told(WEALTH_PLACE.shownAndRooted)}`;
  if (isShown) {
    const whole = `${star}透干但地支无根。${told(WEALTH_PLACE.shown)}`;
    return ifLacking(natal, `${star}的根`, whole);
  }
  if (isRooted) {
    const whole = `${star}藏于地支而不透干。${told(WEALTH_PLACE.rooted)}`;
    return ifLacking(natal, `${star}透干`, whole);
  }
  // A forecast of later years is added for an absent star, except for the old.
  const later = `行到${element}的大运或流年，钱上的变动会明显些。`;
  const whole = `原局不见${star}。${told(NO_WEALTH)}${stage === 'old' ? '' : later}`;
  return ifLacking(natal, star, whole);
}

function ofStrength({ strength, groupCount, told }: ChartFacts): ReadingParagraph {
  if (!strength) {
    return {
      text: '自己担不担得起财，要先知道日主强弱，时辰未知，这里不作判断。',
      basis: '时辰未知：旺衰要用到时柱，身财强弱依赖旺衰',
    };
  }
  const { level, score } = strength;
  const count = groupCount.财;
  const rule = ruleFor(strength, count);
  return {
    text: told(WEALTH_RULES[rule]),
    basis: `旺衰 ${level}（${score} 分）；财星计数（透干 + 地支本气）${count}；规则：${rule}`,
  };
}

function ruleFor(strength: DayMasterStrength, count: number): keyof typeof WEALTH_RULES {
  // Balance has to be tested first, because whatever is not strong after it is taken as weak. The
  // thresholds differ: one wealth star is enough for 身旺能任财 or 身财均衡, but a weak day master with one
  // is 身弱财轻 and needs two for 身弱财多.
  if (strength.level === '中和') return count > 0 ? '身财均衡' : '身平财轻';
  if (isStrong(strength)) return count > 0 ? '身旺能任财' : '身旺财弱';
  return count > 1 ? '身弱财多' : '身弱财轻';
}

function ofRivals(facts: ChartFacts): ReadingParagraph {
  // Looks for the single god 劫财, not for its whole group, so the count of 比劫 can be above zero
  // while this remark is left out.
  const isShown = shownAt(facts, '劫财').length > 0;
  return {
    text: facts.told(WEALTH_SHARED),
    basis: `比劫计数（透干 + 地支本气）${facts.groupCount.比劫}${isShown ? '，劫财透干' : ''}；财星见于原局；规则：比劫夺财`,
  };
}
