/*
 * Explains the climate of a chart: what the birth month feels like, which stems would set it right
 * and where they stand, and how that agrees with the elements judged good for the person. The
 * season needs just the day stem and the month. Where a stem stands is worded with care while the
 * hour is unknown, and the comparison gives way to a note when no favorable elements were settled.
 */
import { type Element, GAN_WUXING, type Stem } from '@/daily/calendar/ganZhi';
import { shiShenOf } from '@/lore/pillars/tenGods';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import type { ChartFacts } from '../chartFacts';
import { branchesHiding } from '../gods';
import { CHAPTERS, CLIMATE_LINES } from '../texts/classics';
import { EXTREMES, FORGING, MONTH_CLIMATE, TIAO_FUNC } from '../texts/climate';
import { hourClause } from '../words';

const HOUR_NOTE: ReadingParagraph = {
  text: '冷暖是季节定的，哪个时辰出生都一样。日主强弱却要有时辰才知道，所以该取哪些五行，还定不下来。',
  basis: '时辰未知：调候只看日干与月令，旺衰要用到时柱',
};

/** How many of the stems that set the climate right are told in detail. */
const MOST_GODS = 3;

/** Where the chief of them stands. */
const CLOSINGS = {
  shown: '露在天干，冷暖调得开。',
  hidden: '藏着，遇上带它的大运流年，就更明显。',
  missing: '靠大运流年来补。',
};

export function tiaohou(facts: ChartFacts): ReadingParagraph[] {
  return [ofSeason(facts), ofGods(facts), ofFavorable(facts)];
}

function ofSeason({ natal: { month, day }, me }: ChartFacts): ReadingParagraph {
  const { season, feel } = MONTH_CLIMATE[month.zhi];
  const lines = CLIMATE_LINES.map((line) => `「${line}」`).join('');
  return {
    text: `${day.gan}${me}生于${month.zhi}月（${season}），${feel}。《滴天髓》说：${lines}说白了，冷了要暖，燥了要润，这就叫调候。`,
    basis: `${CHAPTERS.climate}；出生月令${month.zhi}，${season}`,
  };
}

function ofGods(facts: ChartFacts): ReadingParagraph {
  const { natal, climate } = facts;
  const { month, day, hour } = natal;
  // The list must not be empty, as its first stem is the chief and the closing sentence is about
  // it.
  const [first, ...rest] = climate.gods;
  // With four stems the opening sentence names all four, while tasks and places are told for the
  // first three.
  const detailed = climate.gods.slice(0, MOST_GODS);
  const items = detailed.map((gan, index) => {
    // Handing over the stems already told lets a later one refer back to them.
    const work = workText(facts, gan, detailed.slice(0, index));
    return `${gan}${GAN_WUXING[gan]}${work}，${placeOf(facts, gan).text}`;
  });
  const places = detailed.map(
    (gan) => `${gan}（${shiShenOf(day.gan, gan)}）${placeOf(facts, gan).text}`,
  );
  const others = rest.length > 0 ? `，再用${rest.join('、')}` : '';
  // A chief seen on a stem stays seen whatever the hour is; hidden or missing could still change,
  // so without the hour those two get no closing.
  const { kind } = placeOf(facts, first);
  // The hour's stem may yet be the chief.
  const closing = hour || kind === 'shown' ? `领头的${first}${CLOSINGS[kind]}` : '';
  return {
    text: `《穷通宝鉴》说，${day.gan}日生在${month.zhi}月，先用${first}${others}。${items.join('；')}。${closing}`,
    basis: `${climate.note}（${climate.source}）；用神所在：${places.join('；')}${hourClause(natal)}`,
  };
}

/** The task of a stem. Two stems of one element have the same one. */
function workText(
  { natal: { month }, me }: ChartFacts,
  gan: Stem,
  before: readonly Stem[],
): string {
  // Forging is a task of one stem in certain months. It is checked first, and such a stem is not
  // accepted as a twin either, since its work differs from the usual work of its element.
  const forges = (each: Stem) => each === FORGING.stem && FORGING.months.includes(month.zhi);
  if (forges(gan)) return FORGING.work;
  const element = GAN_WUXING[gan];
  // With 丙 before 丁 and neither forging, both are 火, so 丁 is said to serve as 丙 does.
  const twin = before.find((each) => GAN_WUXING[each] === element && !forges(each));
  if (twin) return `的用处与${twin}相同`;
  const work = TIAO_FUNC[element];
  const extreme = EXTREMES[month.zhi];
  // In a month of extreme climate the text for that extreme wins if the element has one; otherwise
  // the text depends on the day master's element.
  return (extreme && work[extreme]) || work[me];
}

function placeOf(
  { natal, stems }: ChartFacts,
  gan: Stem,
): { kind: keyof typeof CLOSINGS; text: string } {
  // A visible place outranks a hidden one: a stem found both on a pillar and inside a branch is
  // reported as shown, and the branch is not mentioned.
  const shown = stems.filter((stem) => stem.gan === gan).map(({ position }) => position);
  if (shown.length > 0) return { kind: 'shown', text: `${shown.join('、')}上就有` };
  const hidden = branchesHiding(natal, (each) => each === gan);
  // If the stem wanted is the day master's own, plain words for absence would contradict the
  // chart, so the text says that it is nowhere else.
  const isMe = gan === natal.day.gan;
  return hidden.length > 0
    ? { kind: 'hidden', text: `藏在${hidden.join('、')}里` }
    : natal.hour
      ? { kind: 'missing', text: isMe ? '除了日主，别处没有' : '盘里没有' }
      : { kind: 'missing', text: isMe ? '前三柱里除了日主，别处没有' : '前三柱里没有' };
}

/** How this agrees with the elements that are good for the person. */
function ofFavorable({ climate, favorable }: ChartFacts): ReadingParagraph {
  if (!favorable) return HOUR_NOTE;
  const { method, elements, avoid, basis } = favorable;
  // Here the favorable elements come from the climate itself, so there is nothing to compare.
  if (method === '调候') {
    return { text: '日主不强不弱，这张盘的喜用就跟着冷暖走。', basis };
  }
  // Every climate stem counts here, beyond the three told in detail. Take favorable 木 and 火,
  // avoided 金 and 水, and climate stems of 火 and 金: 火 is wanted by both sides and 金 is in dispute.
  const wanted = [...new Set(climate.gods.map((gan): Element => GAN_WUXING[gan]))];
  const common = elements.filter((element) => wanted.includes(element)).join('、');
  const disputed = wanted.filter((element) => avoid.includes(element)).join('、');
  const side = method === '自选' ? '自己选的是' : '看强弱要';
  const both = `${side}${elements.join('、')}，看冷暖要${wanted.join('、')}，`;
  const agreement = common ? `${both}两边都要${common}，分量就重些。` : `${both}两边不重合。`;
  // With no dispute the string is empty and the added sentence vanishes. A person's own choice
  // gets a milder remark than a result drawn from strength.
  if (method === '自选') {
    return { text: `${agreement}${disputed && '喜用照选定的来，冷暖放在一旁参考。'}`, basis };
  }
  return {
    text: `${agreement}${disputed && `${disputed}是冷暖要的，强弱上却要节制：大方向看强弱，冷暖留作参考。`}`,
    basis: `${basis}；调候五行：${wanted.join('、')}`,
  };
}
