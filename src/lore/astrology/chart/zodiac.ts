import { pad2 } from '@/base/dates';
import type { BodyId } from './bodies';
import { normalised } from './circle';

// biome-ignore format: in their order from the spring equinox on, a season to a row
export const SIGNS = [
  '白羊', '金牛', '双子',
  '巨蟹', '狮子', '处女',
  '天秤', '天蝎', '射手',
  '摩羯', '水瓶', '双鱼',
] as const;

export type Sign = (typeof SIGNS)[number];

/** A place on the ecliptic, in the sign that it lies in. */
export interface SignPosition {
  /** Of the sign in `SIGNS`. */
  index: number;
  sign: Sign;
  symbol: string;
  /** Within the sign. */
  degree: number;
  minute: number;
  text: string;
}

export type SignElement = (typeof SIGN_ELEMENTS)[number];
export type SignMode = (typeof SIGN_MODES)[number];

export type Dignity = '入庙' | '耀升' | '落陷' | '失势';

const SIGN_SYMBOLS = [
  '♈',
  '♉',
  '♊',
  '♋',
  '♌',
  '♍',
  '♎',
  '♏',
  '♐',
  '♑',
  '♒',
  '♓',
] as const;
const SIGN_ELEMENTS = ['火', '土', '风', '水'] as const;
const SIGN_MODES = ['基本', '固定', '变动'] as const;

/** The classical ruler of each sign. */
export const SIGN_RULERS = {
  白羊: 'Mars',
  金牛: 'Venus',
  双子: 'Mercury',
  巨蟹: 'Moon',
  狮子: 'Sun',
  处女: 'Mercury',
  天秤: 'Venus',
  天蝎: 'Mars',
  射手: 'Jupiter',
  摩羯: 'Saturn',
  水瓶: 'Saturn',
  双鱼: 'Jupiter',
} as const satisfies Record<Sign, BodyId>;

/** Where a body stands strong or weak. Of two that fit, the earlier one counts. */
const DIGNITIES: Record<BodyId, Partial<Record<Dignity, readonly Sign[]>>> = {
  Sun: { 入庙: ['狮子'], 耀升: ['白羊'], 落陷: ['水瓶'], 失势: ['天秤'] },
  Moon: { 入庙: ['巨蟹'], 耀升: ['金牛'], 落陷: ['摩羯'], 失势: ['天蝎'] },
  Mercury: { 入庙: ['双子', '处女'], 耀升: ['处女'], 落陷: ['射手', '双鱼'], 失势: ['双鱼'] },
  Venus: { 入庙: ['金牛', '天秤'], 耀升: ['双鱼'], 落陷: ['天蝎', '白羊'], 失势: ['处女'] },
  Mars: { 入庙: ['白羊', '天蝎'], 耀升: ['摩羯'], 落陷: ['天秤', '金牛'], 失势: ['巨蟹'] },
  Jupiter: { 入庙: ['射手', '双鱼'], 耀升: ['巨蟹'], 落陷: ['双子', '处女'], 失势: ['摩羯'] },
  Saturn: { 入庙: ['摩羯', '水瓶'], 耀升: ['天秤'], 落陷: ['巨蟹', '狮子'], 失势: ['白羊'] },
  Uranus: { 入庙: ['水瓶'], 落陷: ['狮子'] },
  Neptune: { 入庙: ['双鱼'], 落陷: ['处女'] },
  Pluto: { 入庙: ['天蝎'], 落陷: ['金牛'] },
};

const ORDER = ['入庙', '耀升', '落陷', '失势'] as const;

/** Nothing is rounded up: the last minute of a sign belongs to it. */
export function signOf(longitude: number): SignPosition {
  const place = normalised(longitude);
  const index = Math.floor(place / 30);
  const within = place - 30 * index;
  const degree = Math.floor(within);
  const minute = Math.floor((within - degree) * 60);
  const sign = SIGNS[index] as Sign;
  return {
    index,
    sign,
    symbol: SIGN_SYMBOLS[index] as string,
    degree,
    minute,
    text: `${sign}座 ${degree}°${pad2(minute)}′`,
  };
}

export const elementOf = ({ index }: SignPosition): SignElement =>
  SIGN_ELEMENTS[index % 4] as SignElement;

export const modeOf = ({ index }: SignPosition): SignMode => SIGN_MODES[index % 3] as SignMode;

export function dignityOf(body: BodyId, sign: Sign): Dignity | null {
  return ORDER.find((dignity) => DIGNITIES[body][dignity]?.includes(sign)) ?? null;
}
