import {
  bondBetween,
  type Element,
  elementOfNaYin,
  naYinOf,
  type StemBranch,
  stemOf,
} from '@/daily/calendar/ganZhi';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import { extraPillars } from '../../pillarDetails';
import { shiShenOf, type TenGod } from '../../tenGods';
import type { ChartFacts } from '../chartFacts';
import { NAYIN_TEXT } from '../texts/nayin';
import { TEN_GOD_TRAITS } from '../texts/tenGods';
import { leadingGods } from './personality';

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
    mingGong && shenGong ? ofPalaces(facts, { taiYuan, mingGong, shenGong }) : HOUR_NOTE,
  ];
}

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
  return {
    text:
      ofYear === image
        ? `日柱${day.ganZhi}的纳音也是${image}，与年命相同，里外一个性情。`
        : `日柱${day.ganZhi}的是${image}：${NAYIN_TEXT[image]}。年命${ofBirth}与日柱${ofSelf}，${relationOf(ofBirth, ofSelf)}。`,
    basis: `六十甲子纳音表：${day.ganZhi} → ${image}；纳音五行取末字`,
  };
}

function relationOf(one: Element, other: Element): string {
  const { kind, from, to } = bondBetween(one, other);
  if (kind === 'same') return '同气相助';
  return kind === 'generate'
    ? `${from}生${to}，一个养着一个，相处和气`
    : `${from}克${to}，互相牵制，要慢慢调和`;
}

function ofConception(facts: ChartFacts, taiYuan: StemBranch): ReadingParagraph {
  const { month } = facts.natal;
  const image = naYinOf(taiYuan);
  return {
    text: `胎元${taiYuan}（${image}）是受胎那个月的干支，看的是先天的底子：${godText(facts, taiYuan)}。`,
    basis: `胎元：月柱${month.ganZhi}天干进一位、地支进三位 → ${taiYuan}；纳音${image}`,
  };
}

function ofPalaces(
  facts: ChartFacts,
  { taiYuan, mingGong, shenGong }: Record<'taiYuan' | 'mingGong' | 'shenGong', StemBranch>,
): ReadingParagraph {
  const { month, hour } = facts.natal;
  const life = `命宫${mingGong}（${naYinOf(mingGong)}）看一生在哪里立足`;
  const body = `身宫${shenGong}（${naYinOf(shenGong)}）看后半生把力气用在哪里`;
  const ofLife = godText(facts, mingGong, [taiYuan]);
  const ofBody = godText(facts, shenGong, [taiYuan, mingGong]);
  return {
    text: facts.told({
      child: `${life}，${body}，都是长大以后的事。`,
      grown: `${life}：${ofLife}。${body}：${ofBody}。`,
    }),
    basis: `命宫、身宫按月支${month.zhi}与时支${hour?.zhi}推算，天干按五虎遁`,
  };
}

/** What a pillar's stem is to the person, with its character where the reading hasn't told it yet. */
function godText(
  facts: ChartFacts,
  pillar: StemBranch,
  before: readonly StemBranch[] = [],
): string {
  const godOf = (each: StemBranch): TenGod => shiShenOf(facts.natal.day.gan, stemOf(each));
  const god = godOf(pillar);
  const gan = stemOf(pillar);
  if (before.some((each) => godOf(each) === god)) return `${gan}也是${god}`;
  return leadingGods(facts).includes(god)
    ? `${gan}是${god}，「性格」里说过`
    : `${gan}是${god}，${facts.told(TEN_GOD_TRAITS[god])}`;
}
