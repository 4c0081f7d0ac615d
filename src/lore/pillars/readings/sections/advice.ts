import type { ReadingParagraph } from '@/ui/reading/paragraph';
import type { ChartFacts } from '../chartFacts';
import { CORRESPONDENCES } from '../texts/advice';

const CLOSING: ReadingParagraph = {
  text: '这些对应来自传统的取象，挑件衣服、选个座位时参考一下就好，不是规矩。日子过成什么样，还是自己的选择、努力和处境更要紧。',
  basis: '固定说明：五行取象不构成决策建议',
};

export function advice(facts: ChartFacts): ReadingParagraph[] {
  const { elements, avoid } = facts.favorable;
  return [
    ofMethod(facts),
    ...elements.map(ofElement),
    ...(avoid.length > 0 ? [ofAvoided(facts)] : []),
    CLOSING,
  ];
}

function ofMethod({ favorable, strength }: ChartFacts): ReadingParagraph {
  const { method, basis } = favorable;
  const elements = favorable.elements.join('、');
  const groups = favorable.groups.join('、');
  const opening = {
    自选: `按手动指定的喜用五行，以${elements}（${groups}）为喜用`,
    扶抑: `按日主旺衰扶抑取用，${groups}所属的${elements}为喜用`,
    调候: `按调候取用，${elements}为先`,
  }[method];
  const hourNote =
    strength || method === '自选'
      ? ''
      : '（时辰未知，只按调候取用；补上出生时间后，再按旺衰给出完整的喜忌。）';
  return {
    text: `${opening}。喜用就是对这张盘有帮助的五行；传统上认为，平日多接触它们对应的方位、颜色和行业，有助于平衡。${hourNote}`,
    basis,
  };
}

function ofElement(element: keyof typeof CORRESPONDENCES): ReadingParagraph {
  const { direction, colours, trades, numbers, season } = CORRESPONDENCES[element];
  return {
    text: `${element}：方位上对应${direction}；颜色上对应${colours}；行业上对应${trades}；数字对应${numbers}；季节对应${season}。`,
    basis: `喜用五行 ${element}；方位、颜色、行业、季节取通行五行配属表，数字取河图数（天一生水、地二生火、天三生木、地四生金、天五生土）`,
  };
}

function ofAvoided({ favorable, strength }: ChartFacts): ReadingParagraph {
  const avoid = favorable.avoid.join('、');
  const groups = favorable.method === '扶抑' ? `（${strength?.unfavorable.join('、')}）` : '';
  return {
    text: `相对而言，${avoid}属于需要节制的五行，传统上建议不必刻意追求它们所代表的方位与颜色。`,
    basis: `忌神五行：${avoid}${groups}`,
  };
}
