import { type Element, GAN_WUXING, type Stem } from '@/daily/calendar/ganZhi';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import { shiShenOf } from '../../tenGods';
import type { ChartFacts } from '../chartFacts';
import { branchesHiding } from '../gods';
import { CHAPTERS, CLIMATE_LINES } from '../texts/classics';
import { COLD_MONTHS, HOT_MONTHS, MONTH_CLIMATE, TIAO_FUNC } from '../texts/climate';

/** Of the stems that set the climate right, the first are told in detail. */
const MOST_GODS = 3;

/** Where the chief of them stands. */
const CLOSINGS = {
  shown: '露在天干，冷暖调和得开。',
  hidden: '藏着不露，大运流年引出来时更明显。',
  missing: '要等大运流年来补。',
};

export function tiaohou(facts: ChartFacts): ReadingParagraph[] {
  return [ofSeason(facts), ofGods(facts), ofFavorable(facts)];
}

function ofSeason({ natal: { month, day }, me }: ChartFacts): ReadingParagraph {
  const { season, feel } = MONTH_CLIMATE[month.zhi];
  const lines = CLIMATE_LINES.map((line) => `「${line}」`).join('');
  return {
    text: `${day.gan}${me}生于${month.zhi}月（${season}），${feel}。《滴天髓》说：${lines}调候看的就是寒暖燥湿是否适中：冷了要暖，燥了要润。`,
    basis: `${CHAPTERS.climate}；出生月令${month.zhi}，${season}`,
  };
}

function ofGods(facts: ChartFacts): ReadingParagraph {
  const { natal, climate } = facts;
  const { month, day, hour } = natal;
  const [first, ...rest] = climate.gods;
  const detailed = climate.gods.slice(0, MOST_GODS);
  const items = detailed.map((gan, index) => {
    const god = `${gan}${GAN_WUXING[gan]}（日主的${shiShenOf(day.gan, gan)}）`;
    return `${god}${workText(facts, gan, detailed.slice(0, index))}，${placeOf(facts, gan).text}`;
  });
  const places = detailed.map((gan) => gan + placeOf(facts, gan).text);
  const others = rest.length > 0 ? `，${rest.join('、')}为佐` : '';
  return {
    text: `《穷通宝鉴》对${day.gan}日生${month.zhi}月，取${first}为先${others}。${items.join('；')}。为首的${first}${CLOSINGS[placeOf(facts, first).kind]}`,
    basis: `${climate.note}（${climate.source}）；用神所在：${places.join('；')}${hour ? '' : '；时柱未知，不计'}`,
  };
}

/** What a stem is there for. Two stems of one element do the same. */
function workText(
  { natal: { month }, me }: ChartFacts,
  gan: Stem,
  before: readonly Stem[],
): string {
  const element = GAN_WUXING[gan];
  const twin = before.find((each) => GAN_WUXING[each] === element);
  if (twin) return `功用与${twin}相同`;
  const work = TIAO_FUNC[element];
  const cold = COLD_MONTHS.includes(month.zhi) && work.cold;
  const hot = HOT_MONTHS.includes(month.zhi) && work.hot;
  return `取其${cold || hot || work[me]}`;
}

function placeOf(
  { natal, stems }: ChartFacts,
  gan: Stem,
): { kind: keyof typeof CLOSINGS; text: string } {
  const shown = stems.filter((stem) => stem.gan === gan).map(({ position }) => position);
  if (shown.length > 0) return { kind: 'shown', text: `原局透于${shown.join('、')}` };
  const hidden = branchesHiding(natal, (each) => each === gan);
  return hidden.length > 0
    ? { kind: 'hidden', text: `原局藏于${hidden.join('、')}` }
    : { kind: 'missing', text: '原局未见' };
}

/** How this agrees with the elements that are good for the person. */
function ofFavorable({ climate, favorable, strength }: ChartFacts): ReadingParagraph {
  const { method, elements, avoid, basis } = favorable;
  if (method === '调候') {
    const reason = strength ? '日主中和，扶抑没有明显偏向' : '出生时辰未知，旺衰未评';
    return { text: `${reason}，所以本盘的喜用以调候为主（见「喜用建议」）。`, basis };
  }
  const wanted = [...new Set(climate.gods.map((gan): Element => GAN_WUXING[gan]))];
  const common = elements.filter((element) => wanted.includes(element)).join('、');
  const disputed = wanted.filter((element) => avoid.includes(element)).join('、');
  const both = `${method}取${elements.join('、')}，调候取${wanted.join('、')}，两者`;
  const agreement = common ? `${both}都用到${common}，分量自然更重。` : `${both}并不重合。`;
  if (method === '自选') {
    return { text: `${agreement}${disputed && '喜用照选定的来，冷暖放在一旁参考。'}`, basis };
  }
  return {
    text: `${agreement}${disputed && `${disputed}是调候要的，扶抑却要节制：大方向看扶抑，冷暖是否适中看调候，两样对着看。`}`,
    basis: `${basis}；调候五行：${wanted.join('、')}`,
  };
}
