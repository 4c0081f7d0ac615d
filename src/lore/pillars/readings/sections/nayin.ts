/*
 * Reads the 纳音 images of a chart: that of the year, that of the day compared with it, that of the
 * pillar of conception, and then the two palaces. The pillars beyond the natal ones are derived
 * once and passed down to the paragraphs that need them. The palaces depend on the hour, so a note
 * stands in their place without it.
 */
import {
  bondBetween,
  type Element,
  elementOfNaYin,
  naYinOf,
  type StemBranch,
  stemOf,
} from '@/daily/calendar/ganZhi';
import { extraPillars } from '@/lore/pillars/pillarDetails';
import { shiShenOf } from '@/lore/pillars/tenGods';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import type { ChartFacts } from '../chartFacts';
import { BODY_PALACE, LIFE_PALACE, NAYIN_TEXT } from '../texts/nayin';

const HOUR_NOTE: ReadingParagraph = {
  text: '命宫与身宫要用时支推算，补上出生时间后会显示。',
  basis: '时辰未知：命宫、身宫依赖时支',
};

export function nayin(facts: ChartFacts): ReadingParagraph[] {
  const { taiYuan, mingGong, shenGong } = extraPillars(facts.natal);
  return [
    ofYear(facts),
    ofDay(facts),
    ofConception(facts, taiYuan),
    mingGong && shenGong ? ofPalaces(facts, mingGong, shenGong) : HOUR_NOTE,
  ];
}

/**
 * A child's text leaves out the remark that the year's image is used in matching couples.
 */
function ofYear({ natal: { year }, stage }: ChartFacts): ReadingParagraph {
  const image = naYinOf(year.ganZhi);
  return {
    text: `年柱${year.ganZhi}的纳音是${image}：${NAYIN_TEXT[image]}。旧时把它叫作「年命」${stage === 'child' ? '' : '，合婚就用它'}。`,
    basis: `六十甲子纳音表：${year.ganZhi} → ${image}`,
  };
}

function ofDay({ natal: { year, day } }: ChartFacts): ReadingParagraph {
  const ofYear = naYinOf(year.ganZhi);
  const image = naYinOf(day.ganZhi);
  const [ofBirth, ofSelf] = [elementOfNaYin(ofYear), elementOfNaYin(image)];
  // Images are compared first, elements after. 甲子 (海中金) and 壬申 (剑锋金) have different images but
  // both end in 金, so they take the second branch and come out as 同气相助.
  return {
    text:
      ofYear === image
        ? `日柱${day.ganZhi}的纳音也是${image}，与年命相同，里外一个性情。`
        : `日柱${day.ganZhi}的是${image}：${NAYIN_TEXT[image]}。年命${ofBirth}与日柱${ofSelf}，${relationOf(ofBirth, ofSelf)}。`,
    basis: `六十甲子纳音表：${day.ganZhi} → ${image}；纳音五行取末字`,
  };
}

function relationOf(one: Element, other: Element): string {
  // The sentence follows the direction of the bond, from and to, and not the order of the
  // arguments, so that the giver or the controller is named first.
  const { kind, from, to } = bondBetween(one, other);
  if (kind === 'same') return '同气相助';
  return kind === 'generate'
    ? `${from}生${to}，一个养着一个，相处和气`
    : `${from}克${to}，互相牵制，要慢慢调和`;
}

function ofConception({ natal }: ChartFacts, taiYuan: StemBranch): ReadingParagraph {
  const { month, year, day } = natal;
  const image = naYinOf(taiYuan);
  // The year is tried before the day, so if both share the image the year is the one named. A
  // match replaces the image's usual meaning.
  const same = [year, day].find(({ ganZhi }) => naYinOf(ganZhi) === image);
  const meaning = same ? `与${same.key}柱同一个纳音，这份性情是生来就有的` : NAYIN_TEXT[image];
  // The rule in the basis, traced: a month of 丙寅 moves one stem on to 丁 and three branches on to
  // 巳, which gives 丁巳.
  return {
    text: `胎元「${taiYuan}」是受胎那个月的干支，看先天的底子，纳音是${image}：${meaning}。`,
    basis: `胎元：月柱${month.ganZhi}天干进一位、地支进三位 → ${taiYuan}；纳音${image}；天干十神${shiShenOf(day.gan, stemOf(taiYuan))}`,
  };
}

function ofPalaces(
  { natal, told }: ChartFacts,
  mingGong: StemBranch,
  shenGong: StemBranch,
): ReadingParagraph {
  const { month, day, hour } = natal;
  // Palaces are read through the ten god that their stem is to the day stem; the branch is shown
  // but chooses no text.
  const godOf = (pillar: StemBranch) => shiShenOf(day.gan, stemOf(pillar));
  const [life, body] = [godOf(mingGong), godOf(shenGong)];
  return {
    text: told({
      child: `命宫「${mingGong}」看一生怎么立足，身宫「${shenGong}」看后半生把力气用在哪里，都是长大以后的事。`,
      grown: `命宫「${mingGong}」看一生怎么立足：${LIFE_PALACE[life]}。身宫「${shenGong}」看后半生把力气用在哪里：${BODY_PALACE[body]}。`,
    }),
    basis: `命宫、身宫按月支「${month.zhi}」与时支「${hour?.zhi}」推算，天干按五虎遁；天干十神${life}、${body}`,
  };
}
