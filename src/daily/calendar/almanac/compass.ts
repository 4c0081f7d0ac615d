/**
 * Where a day's gods stand, and the arithmetic of a compass. Angles are degrees clockwise from
 * north.
 */
import { type DateText, isDateText, parseDate } from '@/base/dates';
import { lunarMoment } from '../lunarLibrary';

/** The eight directions and their bearings. */
export const BEARINGS = {
  正北: 0,
  东北: 45,
  正东: 90,
  东南: 135,
  正南: 180,
  西南: 225,
  正西: 270,
  西北: 315,
} as const;

export type Direction = keyof typeof BEARINGS;

/** The gods whose direction changes with the day. */
export const GODS = [
  {
    id: 'xi',
    zh: '喜神',
    method: 'Xi',
    plain: '民俗里出行、迎亲、开张常朝喜神的方向走，图个喜庆。',
  },
  {
    id: 'cai',
    zh: '财神',
    method: 'Cai',
    plain: '民俗里求财、开市常朝财神的方向，讨个好彩头。',
  },
  { id: 'fu', zh: '福神', method: 'Fu', plain: '民俗里祈福、出门常参考福神方位。' },
  {
    id: 'yangGui',
    zh: '阳贵人',
    method: 'YangGui',
    plain: '贵神分阳贵（白天）与阴贵（夜间），民俗里求人办事时参考。',
  },
  { id: 'yinGui', zh: '阴贵人', method: 'YinGui', plain: '夜间的贵神方位。' },
] as const;

export const NOTE =
  '方位按当日干支推排，与黄历同源，属传统民俗，供参考。手机指的是磁北，中国大部分地区磁北比真北偏西 2°–11°；靠近金属、磁铁或电器时读数会偏，可以把手机放平、画「8」字校准。';

/** A trigram's place on the compass; null where it has none. */
export interface TrigramBearing {
  trigram: string;
  desc: string | null;
  bearing: number | null;
}

export interface GodDirection extends TrigramBearing {
  id: (typeof GODS)[number]['id'];
  zh: string;
  plain: string;
}

/** The trigrams in the order of the Later Heaven, clockwise from north. */
const DIAL: Record<string, Direction> = {
  坎: '正北',
  艮: '东北',
  震: '正东',
  巽: '东南',
  离: '正南',
  坤: '西南',
  兑: '正西',
  乾: '西北',
};

/** Where the five gods stand on a day. */
export function dayDirections(date: DateText): GodDirection[] {
  if (!isDateText(date)) throw new Error('日期应为 YYYY-MM-DD');
  const { year, month, day } = parseDate(date);
  const lunar = lunarMoment(year, month, day);
  return GODS.map(({ id, zh, method, plain }) => ({
    id,
    zh,
    plain,
    ...trigramDirection(lunar[`getDayPosition${method}`]()),
  }));
}

/** The eight trigrams, clockwise from north. */
export function dial(): TrigramBearing[] {
  return Object.keys(DIAL).map(trigramDirection);
}

export function trigramDirection(trigram: string): TrigramBearing {
  const desc = DIAL[trigram] ?? null;
  return { trigram, desc, bearing: desc && BEARINGS[desc] };
}

/**
 * The heading of a phone that lies flat, from the magnetic field along its right and its top edge;
 * null while the sensor gives nothing usable.
 */
export function headingFrom({ x, y }: { x: number; y: number }): number | null {
  if (!Number.isFinite(x) || !Number.isFinite(y) || (x === 0 && y === 0)) return null;
  return degreesOf(-x, y);
}

/**
 * Moves a heading part of the way to the next reading. The mean is that of directions, so that it
 * doesn't swing through south when the needle crosses north.
 */
export function smoothHeading(
  previous: number | null,
  next: number | null,
  factor = 0.2,
): number | null {
  if (previous === null) return next;
  if (next === null) return previous;
  const mean = (part: (angle: number) => number) =>
    (1 - factor) * part(radians(previous)) + factor * part(radians(next));
  return degreesOf(mean(Math.sin), mean(Math.cos));
}

/** How far to turn from a heading to a target; positive to the right. */
export function turnTo(
  target: number | null,
  heading: number | null,
): { delta: number; text: string } | null {
  if (target === null || heading === null) return null;
  const delta = normalized(target - heading + 180) - 180;
  const degrees = Math.round(Math.abs(delta));
  const text = degrees <= 5 ? '正对着' : `向${delta > 0 ? '右' : '左'}转 ${degrees}°`;
  return { delta, text };
}

/** The direction nearest to a heading. */
export function directionName(heading: number | null): Direction | null {
  if (heading === null) return null;
  const names = Object.keys(BEARINGS) as Direction[];
  return names[Math.round(normalized(heading) / 45) % names.length] ?? null;
}

function normalized(angle: number): number {
  return ((angle % 360) + 360) % 360;
}

function radians(angle: number): number {
  return (angle * Math.PI) / 180;
}

function degreesOf(sin: number, cos: number): number {
  return normalized((Math.atan2(sin, cos) * 180) / Math.PI);
}
