/*
 * Reads the family from the pillars: elders from the year, parents and siblings from the month,
 * children from the hour. family always tells the first two and adds the last by stage of life and
 * by whether the hour is known. Each writer takes the god of its pillar's stem against the day
 * stem, and the group of that god picks the text. describe spells out the pillar for the basis.
 */
import { godsOf } from '@/lore/pillars/luck';
import type { Pillar } from '@/lore/pillars/natal';
import { groupOf, shiShenOf, ZHI_HIDE } from '@/lore/pillars/tenGods';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import type { ChartFacts } from '../chartFacts';
import { ANCESTRY_TEXT, CHILDREN_TEXT, PARENTS_TEXT } from '../texts/family';
import { ifLacking } from '../words';

const HOUR_NOTE: ReadingParagraph = {
  text: '子女与晚年看时柱，时辰未知，这里先不说。',
  basis: '时辰未知：时柱缺失',
};

export function family(facts: ChartFacts): ReadingParagraph[] {
  const { natal, stage } = facts;
  const ofOrigin = [ofElders(facts), ofParents(facts)];
  // A partner has a section of their own.
  if (stage === 'child' || stage === 'young') return ofOrigin;
  // From here on the person is grown or old. An unknown hour still gets a paragraph, so that the
  // silence about children is explained.
  return [...ofOrigin, natal.hour ? ofChildren(facts, natal.hour) : HOUR_NOTE];
}

function ofElders({ natal: { year, day }, told }: ChartFacts): ReadingParagraph {
  const god = shiShenOf(day.gan, year.gan);
  const group = groupOf(god);
  return {
    text: `年柱看祖上与早年。年干是${god}：${told(ANCESTRY_TEXT[group])}`,
    basis: `年柱 ${describe(year, day)}；年柱主祖上、早年（子平「年为根」），取年干十神类别（${group}）`,
  };
}

/** Father and mother have stars of their own, which may be hidden anywhere. */
function ofParents({ natal, details, told }: ChartFacts): ReadingParagraph {
  const { month, day, hour } = natal;
  const god = shiShenOf(day.gan, month.gan);
  const group = groupOf(god);
  // Collects the gods of the stems and of all hidden stems in one list, so a star counts as
  // present even where a branch merely hides it.
  const held = details.flatMap(({ shiShen, hidden }) => [
    shiShen,
    ...hidden.map((each) => each.shiShen),
  ]);
  // Booleans in the order of the two stars: 偏财 for the father, then 正印 for the mother. Swapping
  // the names would exchange the parents in the text.
  const [father, mother] = (['偏财', '正印'] as const).map((star) => held.includes(star));
  const bond =
    father && mother
      ? '盘里两样都见，父母两边的缘分都比较清楚。'
      : ifLacking(
          natal,
          `${father ? '正印' : mother ? '偏财' : '偏财和正印'}，这不等于缘薄`,
          `盘里${father ? '只见偏财' : mother ? '只见正印' : '两样都不见'}；不见不等于缘薄，只是盘面上没有写出来。`,
        );
  return {
    text: `月柱看父母兄弟。月干是${god}：${told(PARENTS_TEXT[group])}偏财代表父亲，正印代表母亲，${bond}`,
    basis: `月柱 ${describe(month, day)}；月柱主父母兄弟（「月为苗」），取月干十神类别（${group}）；父星偏财、母星正印按四柱天干与地支藏干查${hour ? '' : '（不含时柱）'}`,
  };
}

function ofChildren({ natal, groupCount, stage }: ChartFacts, hour: Pillar): ReadingParagraph {
  const { day, input } = natal;
  const god = shiShenOf(day.gan, hour.gan);
  const group = groupOf(god);
  // Decides which group stands for children: 官杀 for a man, 食伤 for a woman. Any value besides
  // 'male' is read as a woman.
  const isMan = input.gender === 'male';
  const person = isMan ? '男命' : '女命';
  const star = isMan ? '官杀' : '食伤';
  // Judged by visible stems and the main stems of branches. A star that is merely a lesser hidden
  // stem counts 0 here and reads 不显, unlike the search for the parents' stars.
  const presence = groupCount[star] > 0 ? '看得见' : '不显';
  // The old know whether they have children, and what became of them.
  const ofStar = stage === 'old' ? '' : `${person}以${star}为子女星，盘里${presence}，只作参考。`;
  return {
    text: `时柱看子女，也看别的小辈。时干是${god}：${CHILDREN_TEXT[group]}${ofStar}`,
    basis: `时柱 ${describe(hour, day)}；时柱主子女、晚年（「时为果」），取时干十神类别（${group}）；${person}${star}为子女星，按透干 + 地支本气计数 ${groupCount[star]}`,
  };
}

/** 庚午：天干庚为劫财，地支午本气丁为七杀 */
function describe({ ganZhi, gan, zhi }: Pillar, day: Pillar): string {
  // The first entry of ZHI_HIDE is named as the main stem beside the god that godsOf finds for the
  // branch. Reordering that table would pair the god with the wrong stem.
  const { shiShen, zhiShiShen } = godsOf(ganZhi, day.gan);
  return `${ganZhi}：天干${gan}为${shiShen}，地支${zhi}本气${ZHI_HIDE[zhi][0]}为${zhiShiShen}`;
}
