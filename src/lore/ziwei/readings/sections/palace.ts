/*
 * Builds the full reading of one palace by running it through a series of small readers, each
 * returning a list that may be empty, and joining the lists in order. A palace that is not yet for
 * the person's stage gets one short paragraph and nothing else. Major stars come first, then lucky
 * and sha stars, then transformations, and last the body palace and the health note. The stage is
 * passed down to nearly all of them, since it picks the wording and sometimes whether anything is
 * told.
 */
import { stemOf } from '@/daily/calendar/ganZhi';
import { type LifeStage, toldAt } from '@/lore/pillars/ages';
import type { ZiweiBoard, ZiweiPalace } from '@/lore/ziwei/board';
import type { PalaceName } from '@/lore/ziwei-engine/names';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import { BRIGHTNESS } from '../texts/brightness';
import { MINOR_STAR } from '../texts/minorStars';
import { MUTAGEN_IN_PALACE, SELF_MUTAGEN } from '../texts/mutagens';
import { LUCKY_STARS, SHA_STARS } from '../texts/names';
import { type MajorPair, PAIR_PALACE } from '../texts/pairsInPalaces';
import { STAR_PALACE } from '../texts/starsInPalaces';
import {
  isForLater,
  joined,
  labelOf,
  namesOf,
  palaceText,
  rulersOf,
  rulersText,
  stageOf,
} from '../words';
import { flying, selfMutagens } from './flying';
import { whereBodyIs } from './overview';

const HEALTH_NOTE: ReadingParagraph = {
  text: '这些是古人对体质和作息的看法，不是医学判断；身体上的事，听医生的。',
  basis: '疾厄宫的阅读规矩',
};

/** Not everybody who is grown has a partner or children: what these two palaces tell them instead. */
const WITHOUT: Partial<Record<PalaceName, ReadingParagraph>> = {
  夫妻: {
    text: '没有伴的，看的是自己跟人走近时的样子。',
    basis: '夫妻宫看感情，不论有没有伴',
  },
  子女: {
    text: '没有孩子的，看的是亲近的小辈、自己带的人，还有手上的作品。',
    basis: '子女宫兼看学生、徒弟与创作',
  },
};

/** All that there is to say of a palace, to the person as old as on the day that is looked at. */
export function readPalace(
  board: ZiweiBoard,
  palace: ZiweiPalace,
  stage = stageOf(board),
): ReadingParagraph[] {
  // This has to come before the readers below, which would otherwise tell of grown-up matters.
  if (isForLater(palace, stage)) {
    return [{ text: '还小，长大以后再看。', basis: `${labelOf(palace)}看的是大人的事` }];
  }
  // Either `false` or `undefined` when there is nothing to add; both are falsy, so the spread
  // below adds no paragraph.
  const without = stage === 'grown' && WITHOUT[palace.name];
  return [
    ...(without ? [without] : []),
    ...ofMajorStars(board, palace, stage),
    ...ofLuckyStars(palace, stage),
    ...ofShaStars(palace, stage),
    ...ofBirthMutagens(board, palace, stage),
    ...ofSelfMutagens(palace, stage),
    ...flying(board, palace, stage),
    ...ofBody(palace, stage),
    ...(palace.name === '疾厄' ? [HEALTH_NOTE] : []),
  ];
}

function ofMajorStars(
  board: ZiweiBoard,
  palace: ZiweiPalace,
  stage: LifeStage,
): ReadingParagraph[] {
  const rulers = rulersOf(board, palace);
  // Two rulers are read as a pair for the grown, with one text for both; at other stages each star
  // gets its own paragraph.
  if (stage === 'grown' && rulers.length > 1) {
    // The key follows the order of `rulers`: 紫微 before 天府 gives 紫微+天府. The cast hides a mismatch
    // from the compiler, so a change of order there must be matched in `PAIR_PALACE`.
    const pair = rulers.map(({ name }) => name).join('+') as MajorPair;
    return [
      { text: PAIR_PALACE[pair][palace.name], basis: rulersText(board, palace, withMeaning) },
    ];
  }
  // Each paragraph passes just its own star on for the basis, so that it rests on the star it
  // tells of.
  return rulers.map((star) => ({
    text: toldAt(stage, STAR_PALACE[star.name][palace.name]),
    basis: rulersText(board, palace, withMeaning, [star]),
  }));
}

/** 太阳（落陷，短处先露，长处慢慢养） */
function withMeaning({ name, brightness }: ZiweiPalace['majorStars'][number]): string {
  if (!brightness) return name;
  const { label, meaning } = BRIGHTNESS[brightness];
  return `${name}（${label}，${meaning}）`;
}

function ofLuckyStars(palace: ZiweiPalace, stage: LifeStage): ReadingParagraph[] {
  const stars = palace.minorStars.filter(({ name }) => LUCKY_STARS.includes(name));
  // Emptiness is checked here because `ofMinorStars` makes a paragraph even from an empty list.
  return stars.length > 0 ? [ofMinorStars(stars, palace, stage)] : [];
}

function ofShaStars(palace: ZiweiPalace, stage: LifeStage): ReadingParagraph[] {
  const stars = palace.minorStars.filter(({ name }) => SHA_STARS.includes(name));
  if (stars.length === 0) return [];
  const { text, basis } = ofMinorStars(stars, palace, stage);
  // A star without a brightness counts as not bright. With 擎羊 at 庙 and 火星 at 陷, the relief names
  // 擎羊 alone, and it goes into the basis, leaving the text as it is.
  const bright = stars.filter(({ brightness }) => brightness === '庙' || brightness === '旺');
  const relief = bright.length > 0 ? `；${namesOf(bright)}处于庙旺，煞气较能化为动力` : '';
  return [{ text, basis: `${basis}${relief}；煞星提醒多用心，不等于坏事` }];
}

/** Stars of one kind, each with a sentence. */
function ofMinorStars(
  stars: ZiweiPalace['minorStars'],
  palace: ZiweiPalace,
  stage: LifeStage,
): ReadingParagraph {
  // The natures go into the basis, while the sentences for this palace run together in the text
  // with nothing between them, in the order in which the palace holds its stars.
  const natures = stars.map(({ name }) => `${name}（${MINOR_STAR[name].nature}）`);
  return {
    text: stars.map(({ name }) => toldAt(stage, MINOR_STAR[name][palace.name])).join(''),
    basis: `${joined(natures)}在${labelOf(palace)}`,
  };
}

function ofBirthMutagens(
  { meta, mutagens }: ZiweiBoard,
  palace: ZiweiPalace,
  stage: LifeStage,
): ReadingParagraph[] {
  const yearStem = stemOf(meta.year);
  // The texts are those that the whole board's reading uses, cut down to this palace; its name is
  // left to the basis, as the reader is already looking at it.
  return mutagens
    .filter(({ palaceIndex }) => palaceIndex === palace.index)
    .map(({ star, mutagen }) => ({
      text: `${star}化${mutagen}：${toldAt(stage, MUTAGEN_IN_PALACE[mutagen][palace.name])}`,
      basis: `生年${yearStem}干四化，${star}化${mutagen}落在${labelOf(palace)}`,
    }));
}

function ofSelfMutagens(palace: ZiweiPalace, stage: LifeStage): ReadingParagraph[] {
  const own = selfMutagens(palace);
  // Children are told nothing of self-transformations here, even when the palace has some. For the
  // others, several are merged into one paragraph.
  if (own.length === 0 || stage === 'child') return [];
  const names = own.map(({ star, mutagen }) => `${star}化${mutagen}`);
  return [
    {
      text: own
        .map(
          ({ star, mutagen }) =>
            `${star}自化${mutagen}：${toldAt(stage, SELF_MUTAGEN[mutagen][palace.name])}`,
        )
        .join(''),
      basis: `${labelOf(palace)}宫干${palace.heavenlyStem}，${joined(names)}落回本宫（自化，飞星派看法）`,
    },
  ];
}

/**
 * Leaves out the sentence on later life that the general overview may add from the palace's first
 * ruler.
 */
function ofBody(palace: ZiweiPalace, stage: LifeStage): ReadingParagraph[] {
  return palace.isBodyPalace
    ? [{ text: whereBodyIs(palace, stage), basis: `身宫在${palaceText(palace)}` }]
    : [];
}
