/*
 * Turns the five-element weights of a chart into a few paragraphs on health. The strongest and
 * weakest elements are worked out once and handed to the paragraph on weights and to the one with
 * advice, so that both speak of the same elements. Advice differs for a child and for others, and
 * is left out when the hour is unknown. A disclaimer closes the section in every case.
 */
import { ELEMENTS, type Element } from '@/daily/calendar/ganZhi';
import type { Told } from '@/lore/pillars/ages';
import { extremesOf } from '@/lore/pillars/elementProfile';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import type { ChartFacts } from '../chartFacts';
import { CARE, ORGANS } from '../texts/health';
import { hourClause } from '../words';

const NO_ADVICE: Told = {
  child: '五行只是传统文化里的一种说法，看不出健康。孩子不舒服，带去正规医院看医生。',
  grown:
    '五行配脏腑只是传统文化里的一种对应，不是诊断，也代替不了体检和治疗。身体不舒服，请去正规医院看医生。',
};

/** The elements that there is most of, and those that a chart lacks, or has least of. */
interface Balance {
  strong: readonly Element[];
  weak: readonly Element[];
  /**
   * One zero weight among the weak elements is enough to set this, and the phrase then covers the
   * whole list: with 金 at 0 it reads 金在原局中不见, with 金 at 1 as the least it reads 金最弱.
   */
  isWeakAbsent: boolean;
}

export function health(facts: ChartFacts): ReadingParagraph[] {
  const balance = balanceOf(facts);
  const advice = facts.stage === 'child' ? ofChild(facts, balance) : ofOrgans(facts, balance);
  // A fourth pillar could change which element is least, so advice waits for the hour; the shares
  // are still shown, with words that say they cover three pillars.
  return [
    ofWeights(facts, balance),
    ...(facts.natal.hour ? [advice] : []),
    {
      text: facts.told(NO_ADVICE),
      basis: '固定声明：五行脏腑对应属于传统文化，不构成医疗建议',
    },
  ];
}

function balanceOf({ weights }: ChartFacts): Balance {
  const { most, least } = extremesOf(weights);
  return { strong: most, weak: least, isWeakAbsent: least.some((each) => weights[each] === 0) };
}

function ofWeights(
  { natal, weights }: ChartFacts,
  { strong, weak, isWeakAbsent }: Balance,
): ReadingParagraph {
  const shares = ELEMENTS.map((element) => element + weights[element]).join(' ');
  const lack = weak.join('、') + (isWeakAbsent ? '在原局中不见' : '最弱');
  return {
    text: natal.hour
      ? `五行分布：${shares}。其中${strong.join('、')}最旺，${lack}。`
      : `五行分布：${shares}（时辰未知，只按年、月、日三柱统计）。旧时看哪一行多、哪一行少来照应身体，这要加上时柱才算得准。`,
    basis: `四柱干支五行加权：天干各计 1，地支藏干本气计 1、中气 0.5、余气 0.3${hourClause(natal)}`,
  };
}

/**
 * Joins one reminder for each weak element, so elements that tie for least are all looked after.
 */
const careFor = ({ told }: ChartFacts, { weak }: Balance) =>
  weak.map((element) => told(CARE[element])).join('；');

/** Parents read this: no organ is named to them. */
function ofChild(facts: ChartFacts, balance: Balance): ReadingParagraph {
  return {
    text: `哪一行少，旧时就拿它提醒起居：${careFor(facts, balance)}。`,
    basis: '起居的提醒按最弱（或不见）的五行取',
  };
}

function ofOrgans(facts: ChartFacts, balance: Balance): ReadingParagraph {
  const { strong, weak } = balance;
  const organsOf = (elements: readonly Element[]) =>
    elements.map((element) => `${element}对应${ORGANS[element]}`).join('，');
  return {
    text: `古人把五行配给脏腑，哪一行偏多偏少，就多照应哪一处。${organsOf(weak)}，平日宜${careFor(facts, balance)}。最旺的${organsOf(strong)}，别再加负担。`,
    basis:
      '五行配脏腑按《黄帝内经·素问》的通行对应：木—肝胆，火—心、小肠，土—脾胃，金—肺、大肠，水—肾、膀胱；取最旺与最弱（或不见）的五行',
  };
}
