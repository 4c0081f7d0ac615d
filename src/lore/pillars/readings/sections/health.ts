import { ELEMENTS, type Element } from '@/daily/calendar/ganZhi';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import type { ChartFacts } from '../chartFacts';
import { CARE, ORGANS } from '../texts/health';

const NO_ADVICE: ReadingParagraph = {
  text: '五行配脏腑只是传统文化里的一种对应，不是诊断，也代替不了体检和治疗。身体不舒服，请去正规医院看医生。',
  basis: '固定声明：五行脏腑对应属于传统文化，不构成医疗建议',
};

/** The element that there is most of, and those that a chart lacks, or has least of. */
interface Balance {
  strongest: Element;
  absent: readonly Element[];
  weak: readonly Element[];
}

export function health(facts: ChartFacts): ReadingParagraph[] {
  const balance = balanceOf(facts);
  return [ofWeights(facts, balance), ofOrgans(balance), NO_ADVICE];
}

/** On a tie the earlier element is the strongest, and the later one the weakest. */
function balanceOf({ weights }: ChartFacts): Balance {
  const strongest = ELEMENTS.reduce((most, each) => (weights[each] > weights[most] ? each : most));
  const weakest = ELEMENTS.reduce((least, each) =>
    weights[each] <= weights[least] ? each : least,
  );
  const absent = ELEMENTS.filter((element) => weights[element] === 0);
  return { strongest, absent, weak: absent.length > 0 ? absent : [weakest] };
}

function ofWeights(
  { natal, weights }: ChartFacts,
  { strongest, absent, weak }: Balance,
): ReadingParagraph {
  const shares = ELEMENTS.map((element) => element + weights[element]).join(' ');
  const hourNote = natal.hour ? '' : '（时辰未知，只按年、月、日三柱统计）';
  const lack = absent.length > 0 ? `${absent.join('、')}在原局中不见` : `${weak.join('')}最弱`;
  return {
    text: `五行分布：${shares}。其中${strongest}最旺，${lack}${hourNote}。`,
    basis: `四柱干支五行加权：天干各计 1，地支藏干本气计 1、中气 0.5、余气 0.3${natal.hour ? '' : '；时柱未知，不计'}`,
  };
}

function ofOrgans({ strongest, weak }: Balance): ReadingParagraph {
  const organs = weak.map((element) => `${element}对应${ORGANS[element]}`).join('，');
  const care = weak.map((element) => CARE[element]).join('；');
  return {
    text: `古人把五行配给脏腑，哪一行偏多偏少，就多照应哪一处。${organs}，平日宜${care}。${strongest}最旺，对应${ORGANS[strongest]}，别再给它加负担。`,
    basis:
      '五行配脏腑按《黄帝内经·素问》的通行对应：木—肝胆，火—心、小肠，土—脾胃，金—肺、大肠，水—肾、膀胱；取最旺与最弱（或不见）的五行',
  };
}
