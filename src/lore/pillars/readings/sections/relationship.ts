/*
 * Reads love and marriage from the day branch, from what other branches do to it, from the spouse
 * star and from the minor stars that concern love. The first two parts go to everyone; the last
 * two are left out for the old. With the hour unknown, what seems to be lacking is worded through
 * a helper instead of being stated as settled, and an empty search for love stars gives no
 * paragraph.
 */
import type { RelationType } from '@/lore/pillars/relations';
import { groupElement, groupOf, SPOUSE_GODS } from '@/lore/pillars/tenGods';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import type { ChartFacts } from '../chartFacts';
import { branchesHiding, ofElement, shownAt } from '../gods';
import {
  LOVE_STARS,
  SPOUSE_PALACE_RELATIONS,
  SPOUSE_PALACE_TEXT,
  SPOUSE_STAR_TEXT,
  WHOSE_PALACE,
} from '../texts/relationship';
import { hourNote, ifLacking, listed } from '../words';

/** What happens between branches, by what it means for two people. */
const KINDS: Record<keyof typeof SPOUSE_PALACE_RELATIONS, readonly RelationType[]> = {
  joined: ['地支六合', '地支三合', '地支半合', '地支拱合', '地支三会', '地支暗合'],
  clashing: ['地支六冲'],
  rubbing: ['地支相刑', '地支三刑', '地支自刑', '地支六害', '地支六破'],
};

/**
 * Gender picks the group of ten gods that stands for the spouse. The group drives the search, the
 * label goes into the text and the rule into the basis.
 */
const SPOUSE_STARS = {
  male: { group: SPOUSE_GODS.male, label: '妻星（财星）', rule: '男命以财星为妻星' },
  female: { group: SPOUSE_GODS.female, label: '夫星（官杀）', rule: '女命以官杀为夫星' },
} as const;

export function relationship(facts: ChartFacts): ReadingParagraph[] {
  return [
    ofPalace(facts),
    ofRelations(facts),
    // How one finds a partner is nothing to tell the old.
    ...(facts.stage === 'old' ? [] : [ofStar(facts), ...ofLoveStars(facts)]),
  ];
}

function ofPalace({ natal: { day }, partner, told }: ChartFacts): ReadingParagraph {
  const { gan, shiShen } = partner;
  return {
    text: `夫妻宫坐${shiShen}${told(WHOSE_PALACE)}。${told(SPOUSE_PALACE_TEXT[shiShen])}`,
    basis: `日支（夫妻宫）${day.zhi}，本气${gan}为日主${day.gan}的${shiShen}`,
  };
}

function ofRelations({ natal, relations, told }: ChartFacts): ReadingParagraph {
  const { day, hour } = natal;
  // Relations between other branches say nothing about the spouse palace, so those without the day
  // branch as a member are passed over.
  const met = relations.filter(({ members }) => members.includes('日支'));
  if (met.length === 0) {
    return {
      text: ifLacking(
        natal,
        '与夫妻宫相合、相冲的字',
        '夫妻宫与别的柱没有明显的合、冲、刑、害，感情的环境较平静。',
      ),
      basis: `日支「${day.zhi}」与${hour ? '年、月、时' : '年、月'}支之间无六合、三合、冲、刑、害、破${hourNote(natal)}`,
    };
  }
  // Phrases follow the order of the keys in KINDS and come once per kind: two clashes give one
  // phrase, a clash with a harm gives two. A type that no kind lists would appear in the basis
  // without a phrase, so a new relation between branches needs a place in KINDS.
  const kinds = Object.keys(KINDS) as (keyof typeof KINDS)[];
  const phrases = kinds
    .filter((kind) => met.some(({ type }) => KINDS[kind].includes(type)))
    .map((kind) => told(SPOUSE_PALACE_RELATIONS[kind]));
  return {
    text: `夫妻宫${phrases.join('；又')}。`,
    basis: `日支相关的干支关系：${met.map(({ text }) => text).join('；')}${hourNote(natal)}`,
  };
}

function ofStar(facts: ChartFacts): ReadingParagraph {
  const { natal, me } = facts;
  const { group, rule } = SPOUSE_STARS[natal.input.gender];
  const shown = shownAt(facts, group);
  // For a man with a day master of 木 the group is 财 and the element 土, which 木 controls; a visible
  // stem of that group and a branch hiding 土 are then separate findings.
  const element = groupElement(group, me);
  const roots = branchesHiding(natal, ofElement(element));
  return {
    text: starText(facts, roots.length > 0),
    basis: `${rule}（${element}）；透干：${listed(shown)}；地支藏${element}：${listed(roots)}${hourNote(natal)}`,
  };
}

function starText({ natal, me, stems, told }: ChartFacts, isRooted: boolean): string {
  const { group, label } = SPOUSE_STARS[natal.input.gender];
  const shown = stems.filter(({ shiShen }) => groupOf(shiShen) === group);
  const [first] = shown;
  // With no star on a stem, its presence in a branch decides between hidden and absent. Both go
  // through ifLacking, since the hour's stem could still bring the star out.
  if (!first) {
    const later = `行到${groupElement(group, me)}的大运或流年，感情上的事会多些。`;
    return isRooted
      ? ifLacking(natal, `${label}透干`, `${label}藏于地支而不透，${SPOUSE_STAR_TEXT.hidden}`)
      : ifLacking(natal, label, `原局不见${label}。感情按自己的节奏来，不必跟人比早晚；${later}`);
  }
  const kinds = new Set(shown.map(({ shiShen }) => shiShen));
  // This must come before the count: 正官 with 七杀 is a mixture and has its own text, while two 正官
  // fall through to the wording for several. The other group, 财, is never treated as mixed.
  if (group === '官杀' && kinds.size > 1) return SPOUSE_STAR_TEXT.mixed;
  return shown.length > 1
    ? `${label}透出不止一处，${told(SPOUSE_STAR_TEXT.several)}`
    : `${label}透干（${first.position}${first.sign}），${SPOUSE_STAR_TEXT.single}`;
}

function ofLoveStars({ natal, stars }: ChartFacts): ReadingParagraph[] {
  const found = stars.flatMap(({ pillar, stars: held }) =>
    held.flatMap((star) => {
      // Stars without a text here have no bearing on love and are skipped.
      const text = LOVE_STARS[star];
      return text ? [{ text, where: `${pillar.key}柱${star}` }] : [];
    }),
  );
  // The unknown hour may have such a star.
  if (found.length === 0 && !natal.hour) return [];
  // The text drops repeats but the basis keeps each place: 桃花 on year and day is explained once
  // and listed as 年柱桃花 and 日柱桃花.
  const texts = [...new Set(found.map(({ text }) => text))];
  const places = found.map(({ where }) => where).join('、') || '无相关神煞';
  return [
    {
      text:
        found.length > 0
          ? `神煞也说几句感情：${texts.join('；')}。只是旁证，主要还看夫妻宫和配偶星。`
          : '桃花、红鸾、天喜、红艳、孤辰、寡宿都不见，感情主要看夫妻宫和配偶星。',
      basis: `神煞：${places}；桃花按年支、日支三合查，红鸾天喜孤辰寡宿按年支查，红艳按日干查${natal.hour ? '' : '；时柱未知，不查'}`,
    },
  ];
}
