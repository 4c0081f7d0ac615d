import type { ReadingParagraph } from '@/ui/reading/paragraph';
import { oppositePalace, type ZiweiBoard, type ZiweiPalace } from '../../board';
import { BRIGHTNESS } from '../texts/brightness';
import { AUX, PALACE_KIND } from '../texts/minorStars';
import { MUTAGEN_IN_PALACE, SELF_MUTAGEN } from '../texts/mutagens';
import { DOMAIN, LUCKY_STARS, SHA_STARS } from '../texts/names';
import { BODY_IN } from '../texts/overview';
import { PAIR_GENERIC, PAIR_LIFE, PAIR_NAMES } from '../texts/pairs';
import { STAR_PALACE } from '../texts/starsInPalaces';
import { joined, labelOf, namesOf, palaceText, starsText, starText } from '../words';
import { flying, selfMutagens } from './flying';

type MajorStarHere = ZiweiPalace['majorStars'][number];

const HEALTH_NOTE: ReadingParagraph = {
  text: '以上是传统命理对体质与节奏的看法，不是医学判断；身体上的事以医生的意见为准。',
  basis: '疾厄宫的阅读规矩',
};

/** All that there is to say of a palace. */
export function readPalace(board: ZiweiBoard, palace: ZiweiPalace): ReadingParagraph[] {
  return [
    ...(palace.majorStars.length > 0 ? ofMajorStars(palace) : ofOpposite(board, palace)),
    ...ofLuckyStars(palace),
    ...ofShaStars(palace),
    ...ofBirthMutagens(board, palace),
    ...ofSelfMutagens(palace),
    ...flying(board, palace),
    ...ofBody(palace),
    ...(palace.name === '疾厄' ? [HEALTH_NOTE] : []),
  ];
}

function ofMajorStars(palace: ZiweiPalace): ReadingParagraph[] {
  const { name, majorStars } = palace;
  const ofEach = majorStars.map((star) => ({
    text: STAR_PALACE[star.name][name] + brightnessText(star, majorStars),
    basis: `${starText(star)}在${palaceText(palace)}${star.brightness ? `，亮度${BRIGHTNESS[star.brightness].label}` : ''}`,
  }));
  return [...ofPair(palace), ...ofEach];
}

/** Two stars that are equally bright share a sentence, which comes with the second. */
function brightnessText(star: MajorStarHere, stars: readonly MajorStarHere[]): string {
  const alike = stars.filter(({ brightness }) => brightness === star.brightness);
  return star.brightness && alike.at(-1) === star
    ? `${namesOf(alike)}在此${BRIGHTNESS[star.brightness].text}`
    : '';
}

/** How two stars get on with each other, which says nothing of a body's health. */
function ofPair(palace: ZiweiPalace): ReadingParagraph[] {
  const { name, majorStars } = palace;
  const pair = PAIR_NAMES[majorStars.map((star) => star.name).join('+')];
  if (!pair || name === '疾厄') return [];
  const both = namesOf(majorStars);
  return name === '命宫'
    ? [{ text: PAIR_LIFE[pair], basis: `${both}同坐${palaceText(palace)}` }]
    : [
        {
          text: `${PAIR_GENERIC[pair]}，放在${labelOf(palace)}所管的「${DOMAIN[name]}」上来看。`,
          basis: `${both}同在${palaceText(palace)}`,
        },
      ];
}

/** An empty palace borrows the stars opposite, as if they stood in it. */
function ofOpposite(board: ZiweiBoard, palace: ZiweiPalace): ReadingParagraph[] {
  const opposite = oppositePalace(board, palace);
  const [label, from] = [labelOf(palace), labelOf(opposite)];
  return [
    {
      text: `本宫没有十四主星（空宫）。传统做法是借对宫${from}的${namesOf(opposite.majorStars)}来看，力量按「借来的」打个折扣，本宫里的辅星、四化分量相对更重。`,
      basis: `${label}空宫，借对宫${from}：${starsText(opposite.majorStars)}`,
    },
    ...opposite.majorStars.map(({ name }) => ({
      text: `借星来看：${STAR_PALACE[name][palace.name]}`,
      basis: `借对宫${from}的${name}，按${name}在${label}的取象（借星力量较弱）`,
    })),
  ];
}

function ofLuckyStars(palace: ZiweiPalace): ReadingParagraph[] {
  const stars = palace.minorStars.filter(({ name }) => LUCKY_STARS.includes(name));
  if (stars.length === 0) return [];
  return [
    {
      text: meaningOf(stars, palace),
      basis: `${namesOf(stars)}在${labelOf(palace)}（吉星、禄马按宫位类别取义）`,
    },
  ];
}

function ofShaStars(palace: ZiweiPalace): ReadingParagraph[] {
  const stars = palace.minorStars.filter(({ name }) => SHA_STARS.includes(name));
  if (stars.length === 0) return [];
  const bright = stars.filter(({ brightness }) => brightness === '庙' || brightness === '旺');
  const some = bright.length < stars.length ? '其中' : '';
  const relief =
    bright.length > 0 ? `${some}${namesOf(bright)}处于庙旺，传统上认为煞气较能化为动力。` : '';
  return [
    {
      text: `${meaningOf(stars, palace)}${relief}煞星并不等于坏事，它提示的是需要多用心、多留余地的地方。`,
      basis: `${starsText(stars)}在${labelOf(palace)}（六煞按宫位类别取义）`,
    },
  ];
}

const meaningOf = (stars: ZiweiPalace['minorStars'], palace: ZiweiPalace) =>
  stars
    .map(({ name }) => `${name}是${AUX[name].nature}，${AUX[name][PALACE_KIND[palace.name]]}`)
    .join('');

function ofBirthMutagens({ meta, mutagens }: ZiweiBoard, palace: ZiweiPalace): ReadingParagraph[] {
  const [yearStem] = meta.chineseDate;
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
      text: own.map(({ star, mutagen }) => star + SELF_MUTAGEN[mutagen]).join(''),
      basis: `${labelOf(palace)}宫干${palace.heavenlyStem}，${joined(names)}落回本宫（自化，飞星派看法）`,
    },
  ];
}

function ofBody(palace: ZiweiPalace): ReadingParagraph[] {
  const text = palace.isBodyPalace && BODY_IN[palace.name];
  return text ? [{ text, basis: `身宫在${palaceText(palace)}` }] : [];
}
