/*
 * Reads the day pillar by itself: its image and character, the root its branch gives the stem, and
 * the stars that depend on the day alone. dayPillar puts these in order and leaves out the stars
 * if there are none. The facts give the day, the person's element and the wording for their age,
 * while the tables give the verses and meanings. Conclusions about strength are kept to this one
 * pillar.
 */
import { GAN_WUXING, naYinOf } from '@/daily/calendar/ganZhi';
import type { StarName } from '@/lore/pillars/stars';
import { changShengOf, groupElement, ZHI_HIDE } from '@/lore/pillars/tenGods';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import type { ChartFacts } from '../chartFacts';
import { explained, rulesOf } from '../starTexts';
import { CHAPTERS, STEM_VERSES, VERSE_MEANINGS } from '../texts/classics';
import { DAY_PILLAR } from '../texts/dayPillars';
import { hiddenText, stageName } from '../words';

/** The stars that a day has by itself, whatever the rest of the chart. */
// biome-ignore format: one row
const DAY_PILLAR_STARS: readonly StarName[] = [
  '魁罡', '阴差阳错', '十恶大败', '孤鸾煞', '天赦日', '六秀日', '十灵日', '金神',
];

export function dayPillar(facts: ChartFacts): ReadingParagraph[] {
  const stars = starsOfDay(facts);
  return [ofPillar(facts), ofRoot(facts), ...(stars.length > 0 ? [ofStars(facts, stars)] : [])];
}

export function starsOfDay({ stars }: ChartFacts): StarName[] {
  // A chart without an entry for the day gives an empty list instead of failing. The filter then
  // removes stars that need other pillars, and keeps the order of the rest.
  const held = stars.find(({ pillar }) => pillar.key === '日')?.stars ?? [];
  return held.filter((star) => DAY_PILLAR_STARS.includes(star));
}

function ofPillar({ natal: { day }, partner, told }: ChartFacts): ReadingParagraph {
  const { gan, zhi, ganZhi } = day;
  const stage = stageName(changShengOf(gan, zhi));
  // The partner's text stays inside `texts`, because the name `partner` is already taken by the
  // facts about the day branch.
  const { image, person, together, ...texts } = DAY_PILLAR[ganZhi];
  const ofPartner = told(texts.partner);
  const who = told({ child: '这天生的孩子', grown: '这天生的人' });
  // A child hears nothing of a partner. Adults may get a second clause, joined by ；, and if
  // `together` is missing the join leaves no stray mark.
  const ofTwo = told({
    child: '',
    young: `${ofPartner}。`,
    grown: `${[ofPartner, ...(together ? [together] : [])].join('；')}。`,
    old: `${ofPartner}。`,
  });
  return {
    text: `日柱${ganZhi}。${image}${who}${told(person)}${ofTwo}`,
    basis: `日柱${ganZhi}：日主${gan}坐${zhi}，「${zhi}」藏${hiddenText(zhi, gan)}，本气为${partner.shiShen}；自坐十二长生为${stage}；纳音${naYinOf(ganZhi)}；${told({ child: '传统上日柱代表自身', grown: '传统上日柱代表自身，日支为配偶宫' })}`,
  };
}

function ofRoot(facts: ChartFacts): ReadingParagraph {
  const { natal, me } = facts;
  const { day } = natal;
  const { gan, zhi } = day;
  // Pairs each hidden stem with its element for the basis: 午 hides 丁 and 己, which become 丁火 and
  // 己土.
  const hidden = ZHI_HIDE[zhi].map((stem) => stem + GAN_WUXING[stem]);
  return {
    text: `${CHAPTERS.stems}论${gan}${me}：「${STEM_VERSES[gan]}」。${VERSE_MEANINGS[gan]}${rootText(facts)}`,
    basis: `${CHAPTERS.stems}；日支「${zhi}」藏干五行：${hidden.join('、')}；日主${gan}属${me}`,
  };
}

/**
 * The branch under the person. It alone doesn't decide their strength, which also depends on the other
 * pillars.
 */
function rootText({ natal: { day }, me }: ChartFacts): string {
  // Three outcomes are tried in order. 甲寅 hides 甲, wood like the person, and is rooted. 甲子 hides
  // 癸, the water that feeds wood, and is supported. 甲午 hides fire and earth, so it has neither.
  const hidden = ZHI_HIDE[day.zhi].map((stem) => GAN_WUXING[stem]);
  const seat = `单看日柱，${day.gan}${me}坐${day.zhi}，${day.zhi}里`;
  if (hidden.includes(me)) {
    return `${seat}藏着同类的${me}，叫作「自坐有根」，立脚处稳。`;
  }
  // The element that generates the person's own. It is looked for after the same element, so a
  // branch that hides both is told as rooted.
  const seal = groupElement('印', me);
  return hidden.includes(seal)
    ? `${seat}没有同类，却藏着生它的${seal}，背后有人撑着。`
    : `${seat}既没有同类，也没有生它的${seal}：有没有力气，要看月令和别的柱。`;
}

function ofStars(
  { natal: { day }, stage }: ChartFacts,
  stars: readonly StarName[],
): ReadingParagraph {
  // Expects at least one star, which dayPillar has checked. With none the sentence would announce
  // stars and name nothing.
  return {
    text: `有些神煞只看日柱，${day.ganZhi}就带着。${explained(stars, stage)}`,
    basis: rulesOf(stars),
  };
}
