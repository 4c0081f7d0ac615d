/*
 * Judges two birth charts by eight traditional marriage rules. Each rule takes both sides and
 * returns a verdict of 吉, 平 or 忌, a sentence to show, and the basis with the raw facts. The table
 * below ties a rule to its label and weight, and its order is the order of display. The rules
 * share no state, so one can be left out without touching the others. A rule is mostly a lookup
 * for the pair followed by a choice of wording.
 */
import { animalBranchOf } from '@/daily/birthdays/birth/birth';
import {
  bondBetween,
  ELEMENTS,
  type Element,
  elementOfNaYin,
  GAN_WUXING,
  naYinOf,
} from '@/daily/calendar/ganZhi';
import { animalOf } from '@/daily/calendar/zodiac';
import { GAN_CHONG, GAN_HE, stemPairOf } from '@/lore/pillars/relations';
import { guaSuOf, guChenOf, hongLuanOf, tianXiOf } from '@/lore/pillars/stars';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import { branchRelation, type Verdict, verdictOf } from '../branchRelation';
import { countElements, type Side, type Sides, standingOut } from './sides';

interface Finding extends ReadingParagraph {
  verdict: Verdict;
}

interface Aspect {
  aspect: string;
  /**
   * Relative, not a percentage: the eight weights add up to 90, and scoreOf divides by the sum of
   * those that were compared. A new aspect therefore changes what the others contribute.
   */
  weight: number;
  /** Can't be compared while a birth lacks its hour. */
  needsHours?: true;
  compare: (sides: Sides) => Finding;
}

/** What is compared, in the order in which it is told. */
export const ASPECTS = [
  { aspect: '生肖', weight: 14, compare: animals },
  { aspect: '年命纳音', weight: 12, compare: yearImages },
  { aspect: '日干', weight: 10, compare: dayStems },
  { aspect: '夫妻宫', weight: 16, compare: spousePalaces },
  { aspect: '日主五行', weight: 12, compare: dayMasters },
  { aspect: '五行互补', weight: 14, needsHours: true, compare: complements },
  { aspect: '红鸾天喜', weight: 6, compare: starsOfLove },
  { aspect: '孤辰寡宿', weight: 6, compare: starsOfSolitude },
] as const satisfies readonly Aspect[];

function animals([a, b]: Sides): Finding {
  // The animal is taken from the birth itself and not from the year pillar, because the two can
  // turn at different dates.
  const [x, y] = [animalBranchOf(a.chart.input), animalBranchOf(b.chart.input)];
  const relations = branchRelation(x, y);
  // Keeps the sides whose animal and year branch disagree. The basis then names the difference,
  // which would otherwise look like a contradiction beside the pillars.
  const others = [a, b].filter(({ chart }) => animalBranchOf(chart.input) !== chart.year.zhi);
  const notes = others.map(
    ({ name, chart }) => `，所以${name}的属相与年支「${chart.year.zhi}」不同`,
  );
  const [one, other] = [x, y].map((branch) => `${animalOf(branch)}（${branch}）`);
  return {
    verdict: verdictOf(relations),
    text: `${one}与${other}：${Object.values(relations).flat().join('，') || '合冲刑害都没有'}`,
    basis: `属相 ${x} / ${y}，按春节换年${notes.join('')}；六合、三合为吉，冲、刑、害为忌，破与同支不论吉忌`,
  };
}

/**
 * Each year pillar gives a 纳音, and only the element of that image is compared. The 纳音 exceptions
 * where control counts as good are left out, as the basis tells the reader.
 */
function yearImages([a, b]: Sides): Finding {
  const [one, other] = [a, b].map(({ name, chart: { year } }) => {
    const image = naYinOf(year.ganZhi);
    return { name, element: elementOfNaYin(image), written: year.ganZhi + image };
  }) as [Imaged, Imaged];
  const basis = `年柱纳音 ${one.written} / ${other.written}；取纳音五行论生克（纳音另有「相克反吉」的特例，此处不取）`;
  const { kind, from, to } = bondBetween(one.element, other.element);
  if (kind === 'same') return { verdict: '平', text: `两命同属${from}，比和`, basis };
  // The bond has a direction, from one element to the other, whichever side was passed first. The
  // elements differ here because the same ones returned above, so matching one side is enough: for
  // 木 and 金 the giver is the 金 side, also when it stands second.
  const [giver, taker] = from === one.element ? [one, other] : [other, one];
  const [verb, verdict] = kind === 'generate' ? (['生', '吉'] as const) : (['克', '忌'] as const);
  return {
    verdict,
    text: `${giver.name}${from}命${verb}${taker.name}${to}命，相${verb}`,
    basis,
  };
}

interface Imaged {
  name: string;
  element: Element;
  written: string;
}

function dayStems([a, b]: Sides): Finding {
  const [x, y] = [a.chart.day.gan, b.chart.day.gan];
  // One key serves both orders, so 庚 with 甲 and 甲 with 庚 both look up 甲庚. The tables below must be
  // keyed in that same form.
  const key = stemPairOf(x, y);
  const basis = `日柱天干 ${x} / ${y}；天干五合为吉，甲庚乙辛丙壬丁癸相冲为忌`;
  // The entry is also the element that the pair turns into, which the text prints.
  if (GAN_HE[key]) {
    return { verdict: '吉', text: `日干${key}相合（合化${GAN_HE[key]}）`, basis };
  }
  if (GAN_CHONG.includes(key)) return { verdict: '忌', text: `日干${key}相冲`, basis };
  return { verdict: '平', text: `日干${x}和${y}，不合也不冲`, basis };
}

function spousePalaces([a, b]: Sides): Finding {
  const [x, y] = [a.chart.day, b.chart.day];
  const relations = branchRelation(x.zhi, y.zhi);
  // The text lists every relation found, even where they offset each other in the verdict: 巳 and 申
  // combine, punish and break, and come out as 平.
  const found = Object.values(relations).flat().join('，');
  return {
    verdict: verdictOf(relations),
    text: `日支「${x.zhi}」和「${y.zhi}」：${found || '合冲刑害都没有'}`,
    basis: `日支为夫妻宫（${x.ganZhi} / ${y.ganZhi}）；六合、三合为吉，冲、刑、害为忌`,
  };
}

/** Control is as tradition wants it only where the man controls the woman. */
function dayMasters([a, b]: Sides): Finding {
  const [x, y] = [a.chart.day.gan, b.chart.day.gan];
  const basis = `日干 ${x}${GAN_WUXING[x]} / ${y}${GAN_WUXING[y]}；相生为吉，比和为平，男克女为吉、女克男为忌`;
  const { kind, from, to } = bondBetween(GAN_WUXING[x], GAN_WUXING[y]);
  if (kind === 'same') return { verdict: '平', text: `两人的日主都属${from}，比和`, basis };
  // Puts the person whose element acts first, so that the sentence reads the right way round for
  // either order of the sides.
  const [giver, taker] = from === GAN_WUXING[x] ? [a, b] : [b, a];
  if (kind === 'generate') {
    return { verdict: '吉', text: `${giver.name}日主${from}生${taker.name}日主${to}`, basis };
  }
  const text = `${giver.name}日主${from}克${taker.name}日主${to}`;
  // Depends on the exact labels from sideNamesOf. Two people of the same gender are called 甲方 and
  // 乙方, so control between them falls through to 忌 without a note.
  if (giver.name === '男方') {
    const note = '（男克女，旧书说这正是配偶星）';
    return { verdict: '吉', text: text + note, basis };
  }
  const note = giver.name === '女方' ? '（女克男，旧书嫌它颠倒，今天不必当真）' : '';
  return { verdict: '忌', text: text + note, basis };
}

/**
 * Looks for an element that is scarcest in one chart and most plentiful in the other. With 木3 火1
 * 土0 金1 水3 against 木4 火1 土1 金1 水1, the second lacks 水 and the first is rich in it, while the first
 * lacks 土 and the second is rich only in 木: one way, so 单向.
 */
function complements([a, b]: Sides): Finding {
  const counts = [a, b].map(({ chart }) => countElements(chart)) as [Counts, Counts];
  const written = [a, b].map(
    ({ name }, index) =>
      `${name} ${ELEMENTS.map((element) => element + counts[index]?.[element]).join(' ')}`,
  );
  const basis = `四柱天干与地支本气计数（${written.join('；')}），其余藏干不计，所以与命盘的五行分布会有出入；一方最少的五行恰为另一方最多者，视为互补，最多的有四种时不算`;
  const [mine, theirs] = counts.map(standingOut) as [Extremes, Extremes];
  // Asked in both directions, because one side may fill the other without being filled in return.
  // One hit is enough for 吉; two only change the wording to 双向.
  const found = [fills(a, b, mine.least, theirs.most), fills(b, a, theirs.least, mine.most)].filter(
    (each) => each !== null,
  );
  if (found.length === 0) {
    return { verdict: '平', text: '一方最弱的五行，在另一方不算最旺，谈不上互补', basis };
  }
  const ways = found.length === 2 ? '双向' : '单向';
  return { verdict: '吉', text: `${found.join('；')}，${ways}互补`, basis };
}

type Counts = ReturnType<typeof countElements>;
type Extremes = ReturnType<typeof standingOut>;

/**
 * Ties are kept, so several elements may be named at once. Null when nothing overlaps, which is
 * also the result for an empty list of strongest elements.
 */
function fills(weak: Side, strong: Side, least: Element[], most: Element[]): string | null {
  const both = least.filter((element) => most.includes(element));
  return both.length > 0 ? `${weak.name}最弱的${both.join('、')}恰是${strong.name}最旺的` : null;
}

function starsOfLove([a, b]: Sides): Finding {
  // Takes the stars from the owner's year branch and looks for them in the other's year branch. By
  // the table in the basis, 子 has 红鸾 in 卯 and 卯 has it in 子, so such a match is told from both
  // sides.
  const met = (owner: Side, { name, chart }: Side): string[] => {
    const [own, { zhi }] = [owner.chart.year.zhi, chart.year];
    return [
      ...(hongLuanOf(own) === zhi ? [`${name}年支「${zhi}」为${owner.name}红鸾`] : []),
      ...(tianXiOf(own) === zhi ? [`${name}年支「${zhi}」为${owner.name}天喜`] : []),
    ];
  };
  const found = [...met(a, b), ...met(b, a)];
  const [one, other] = [a, b].map(
    ({ name, chart: { year } }) => `${name}红鸾${hongLuanOf(year.zhi)}、天喜${tianXiOf(year.zhi)}`,
  );
  return {
    verdict: found.length > 0 ? '吉' : '平',
    text: found.join('，') || '两人的年支都不是对方的红鸾或天喜',
    basis: `红鸾按年支查（子卯 丑寅 寅丑 卯子 辰亥 巳戌 午酉 未申 申未 酉午 戌巳 亥辰），天喜为其对冲；${one}，${other}`,
  };
}

/**
 * Judges each person by their own chart: the star follows from the year branch and must fall on
 * that person's day branch. A man born in a 子 year is hit by a 寅 day, a woman by a 戌 day. One hit
 * makes the whole aspect 忌, and a second weighs no more.
 */
function starsOfSolitude(sides: Sides): Finding {
  const found = sides.flatMap(({ name, chart: { input, year, day } }) => {
    const [star, place] =
      input.gender === 'male' ? ['孤辰', guChenOf(year.zhi)] : ['寡宿', guaSuOf(year.zhi)];
    return place === day.zhi ? [`${name}日支「${day.zhi}」逢${star}`] : [];
  });
  const notes = sides.map(
    ({ name, chart: { year } }) =>
      `${name}年支${year.zhi}：孤辰${guChenOf(year.zhi)}、寡宿${guaSuOf(year.zhi)}`,
  );
  return {
    verdict: found.length > 0 ? '忌' : '平',
    text:
      found.length > 0
        ? `${found.join('，')}（日支是夫妻宫，旧时合婚忌它）`
        : '两人的夫妻宫都没有碰上孤辰或寡宿',
    basis: `孤辰寡宿按年支方局查（亥子丑寅戌、寅卯辰巳丑、巳午未申辰、申酉戌亥未）；男看孤辰、女看寡宿，只看日支。${notes.join('；')}`,
  };
}
