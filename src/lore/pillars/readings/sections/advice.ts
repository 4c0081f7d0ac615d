/*
 * Tells which elements are good for a person and how to stay close to them in daily life. advice
 * returns nothing unless the facts hold favorable elements. Otherwise it explains how they were
 * found, gives one paragraph to each, adds those to avoid if there are any, and closes with a note
 * that this is no rule to live by. Wording depends on the stage of life through `told`.
 */
import type { Element } from '@/daily/calendar/ganZhi';
import type { Told } from '@/lore/pillars/ages';
import { extremesOf } from '@/lore/pillars/elementProfile';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import type { ChartFacts } from '../chartFacts';
import type { FavorableElements } from '../favorable';
import { CORRESPONDENCES } from '../texts/advice';

const CLOSING: Told = {
  child: '挑件衣服、布置小房间的时候想起来，参考一下就好，不是规矩。孩子喜欢什么颜色，听孩子的。',
  grown:
    '挑件衣服、选个座位的时候想起来，参考一下就好，不是规矩。日子过成什么样，还是自己的选择、努力和处境更要紧。',
  old: '挑件衣服、选个座位的时候想起来，参考一下就好，不是规矩。住惯了的屋子，怎么舒服怎么摆。',
};

/** Neither a child nor the old have a trade to choose. */
const WAYS: Told = { child: '方位和颜色', grown: '方位、颜色、行业', old: '方位和颜色' };

/** Nothing where it isn't known which elements are good for the person. */
export function advice(facts: ChartFacts): ReadingParagraph[] {
  const { favorable } = facts;
  if (!favorable) return [];
  // The elements keep the order in which they were chosen, so the first wanted is also the first
  // explained.
  return [
    ofMethod(facts, favorable),
    ...favorable.elements.map((element) => ofElement(facts, element)),
    ...(favorable.avoid.length > 0 ? [ofAvoided(facts, favorable)] : []),
    { text: facts.told(CLOSING), basis: '固定说明：五行取象不构成决策建议' },
  ];
}

function ofMethod(
  { strength, told, weights }: ChartFacts,
  favorable: FavorableElements,
): ReadingParagraph {
  const { method, basis } = favorable;
  const elements = favorable.elements.join('、');
  const groups = favorable.groups.join('、');
  // All three sentences are built before one is picked by the method. That is why `strength` is
  // read with `?.` even though just the 扶抑 sentence shows it.
  const opening = {
    自选: `喜用是自己选定的${elements}，对应${groups}`,
    扶抑: `日主${strength?.level}，要的是${groups}，也就是${elements}`,
    调候: `这张盘看冷暖来取，先要${elements}`,
  }[method];
  // The health section calls these the strongest. Whoever has chosen one knows why.
  const strongest =
    method === '自选'
      ? ''
      : extremesOf(weights)
          .most.filter((element) => favorable.elements.includes(element))
          .join('、');
  // Answers an apparent contradiction: in 丁亥 丙午 己亥 丁卯 fire is the strongest element and still
  // wanted for the climate. It reaches the text only if `strongest` isn't empty.
  const why = `${strongest}虽然在盘里最旺，仍是喜用：取喜用看的是日主强弱和季节，不是数量。`;
  return {
    text: `${opening}。对盘有帮助的五行叫作喜用，老办法是在${told(WAYS)}上多亲近它们。${strongest && why}`,
    basis: basis + (strongest && `；五行加权${strongest}最旺`),
  };
}

function ofElement({ told }: ChartFacts, element: Element): ReadingParagraph {
  const { signs, trades } = CORRESPONDENCES[element];
  // Trades are left out for a child and for the old by an empty string, which keeps the signs of
  // the element as the whole text.
  return {
    text: signs + told({ child: '', grown: trades, old: '' }),
    basis: `喜用五行 ${element}；方位、颜色、行业、季节取通行五行配属表，数字取河图数（天一生水、地二生火、天三生木、地四生金、天五生土）`,
  };
}

function ofAvoided({ strength }: ChartFacts, favorable: FavorableElements): ReadingParagraph {
  const avoid = favorable.avoid.join('、');
  // Groups of gods are named just for 扶抑, where the elements to avoid follow from the strength of
  // the person. Under another method they would give a reason that wasn't used.
  const groups = favorable.method === '扶抑' ? `（${strength?.unfavorable.join('、')}）` : '';
  return {
    text: `${avoid}要节制些，它们的方位和颜色，不必特意去找。`,
    basis: `忌神五行：${avoid}${groups}`,
  };
}
