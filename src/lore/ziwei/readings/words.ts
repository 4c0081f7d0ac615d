import type { ZiweiPalace } from '../board';
import { BRIGHTNESS } from './texts/brightness';
import { STAR_BASE } from './texts/majorStars';
import { MASTER_KEYWORD } from './texts/minorStars';
import { type MajorStar, type MinorStar, PALACE_LABEL } from './texts/names';

/** How readings name what stands on a board. */

type NamedStar = Pick<ZiweiPalace['majorStars' | 'minorStars'][number], 'name' | 'brightness'>;

export const labelOf = ({ name }: ZiweiPalace): string => PALACE_LABEL[name];

/** 交友宫（午） */
export const palaceText = (palace: ZiweiPalace): string =>
  `${labelOf(palace)}（${palace.earthlyBranch}）`;

export const joined = (names: readonly string[]): string => names.join('、');

export const namesOf = (stars: readonly NamedStar[]): string =>
  joined(stars.map(({ name }) => name));

/** 紫微（入庙） */
export const starText = ({ name, brightness }: NamedStar): string =>
  brightness ? `${name}（${BRIGHTNESS[brightness].label}）` : name;

export const starsText = (stars: readonly NamedStar[]): string => joined(stars.map(starText));

/** Two traits of a star that can rule a life: 尊贵与统筹 */
export function keywordOf(star: MajorStar | MinorStar): string {
  return star in STAR_BASE ? STAR_BASE[star as MajorStar].keyword : (MASTER_KEYWORD[star] ?? '');
}

export const keywordsOf = (stars: readonly { name: MajorStar }[]): string =>
  joined(stars.map(({ name }) => keywordOf(name)));
