import { stemOf } from '@/daily/calendar/ganZhi';
import type { MajorStar } from '@/lore/ziwei-engine/names';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import type { ZiweiBoard, ZiweiPalace } from '../../board';
import { BRIGHTNESS } from '../texts/brightness';
import { MINOR_STAR } from '../texts/minorStars';
import { MUTAGEN_IN_PALACE, SELF_MUTAGEN } from '../texts/mutagens';
import { LUCKY_STARS, SHA_STARS } from '../texts/names';
import { BODY_IN } from '../texts/overview';
import { type MajorPair, PAIR_PALACE } from '../texts/pairsInPalaces';
import { STAR_PALACE } from '../texts/starsInPalaces';
import { joined, labelOf, namesOf, palaceText, rulersOf, rulersText } from '../words';
import { flying, selfMutagens } from './flying';

const HEALTH_NOTE: ReadingParagraph = {
  text: '这些是古人对体质和作息的看法，不是医学判断；身体上的事，听医生的。',
  basis: '疾厄宫的阅读规矩',
};

/** All that there is to say of a palace. */
export function readPalace(board: ZiweiBoard, palace: ZiweiPalace): ReadingParagraph[] {
  return [
    ofMajorStars(board, palace),
    ...ofLuckyStars(palace),
    ...ofShaStars(palace),
    ...ofBirthMutagens(board, palace),
    ...ofSelfMutagens(palace),
    ...flying(board, palace),
    ...ofBody(palace),
    ...(palace.name === '疾厄' ? [HEALTH_NOTE] : []),
  ];
}

const MAJOR_PALACE = { ...STAR_PALACE, ...PAIR_PALACE };

function ofMajorStars(board: ZiweiBoard, palace: ZiweiPalace): ReadingParagraph {
  const names = rulersOf(board, palace).map(({ name }) => name);
  return {
    text: MAJOR_PALACE[names.join('+') as MajorStar | MajorPair][palace.name],
    basis: rulersText(board, palace, withMeaning),
  };
}

/** 太阳（落陷，短处先露，长处慢慢养） */
function withMeaning({ name, brightness }: ZiweiPalace['majorStars'][number]): string {
  if (!brightness) return name;
  const { label, meaning } = BRIGHTNESS[brightness];
  return `${name}（${label}，${meaning}）`;
}

function ofLuckyStars(palace: ZiweiPalace): ReadingParagraph[] {
  const stars = palace.minorStars.filter(({ name }) => LUCKY_STARS.includes(name));
  return stars.length > 0 ? [ofMinorStars(stars, palace)] : [];
}

function ofShaStars(palace: ZiweiPalace): ReadingParagraph[] {
  const stars = palace.minorStars.filter(({ name }) => SHA_STARS.includes(name));
  if (stars.length === 0) return [];
  const { text, basis } = ofMinorStars(stars, palace);
  const bright = stars.filter(({ brightness }) => brightness === '庙' || brightness === '旺');
  const relief = bright.length > 0 ? `；${namesOf(bright)}处于庙旺，煞气较能化为动力` : '';
  return [{ text, basis: `${basis}${relief}；煞星提醒多用心，不等于坏事` }];
}

/** Stars of one kind, each with a sentence. */
function ofMinorStars(stars: ZiweiPalace['minorStars'], palace: ZiweiPalace): ReadingParagraph {
  const natures = stars.map(({ name }) => `${name}（${MINOR_STAR[name].nature}）`);
  return {
    text: stars.map(({ name }) => MINOR_STAR[name][palace.name]).join(''),
    basis: `${joined(natures)}在${labelOf(palace)}`,
  };
}

function ofBirthMutagens({ meta, mutagens }: ZiweiBoard, palace: ZiweiPalace): ReadingParagraph[] {
  const yearStem = stemOf(meta.year);
  return mutagens
    .filter(({ palaceIndex }) => palaceIndex === palace.index)
    .map(({ star, mutagen }) => ({
      text: `${star}化${mutagen}：${MUTAGEN_IN_PALACE[mutagen][palace.name]}`,
      basis: `生年${yearStem}干四化，${star}化${mutagen}落在${labelOf(palace)}`,
    }));
}

function ofSelfMutagens(palace: ZiweiPalace): ReadingParagraph[] {
  const own = selfMutagens(palace);
  if (own.length === 0) return [];
  const names = own.map(({ star, mutagen }) => `${star}化${mutagen}`);
  return [
    {
      text: own
        .map(({ star, mutagen }) => `${star}自化${mutagen}：${SELF_MUTAGEN[mutagen][palace.name]}`)
        .join(''),
      basis: `${labelOf(palace)}宫干${palace.heavenlyStem}，${joined(names)}落回本宫（自化，飞星派看法）`,
    },
  ];
}

function ofBody(palace: ZiweiPalace): ReadingParagraph[] {
  const body = palace.isBodyPalace && BODY_IN[palace.name];
  return body ? [{ text: body.text, basis: `身宫在${palaceText(palace)}` }] : [];
}
