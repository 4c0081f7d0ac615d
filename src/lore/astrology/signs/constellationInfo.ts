import { CONSTELLATIONS } from '@/daily/calendar/zodiac';
import { elementOf, modeOf, SIGNS, type Sign, type SignPosition, signOf } from '../chart/zodiac';
import { CONSTELLATION_TABLE, type Rulers } from './signs';
import { CONSTELLATION_TEXTS, type SignText } from './signTexts';

/** All there is to tell about a sun sign. */
export interface ConstellationProfile extends SignText {
  /** With 座. */
  name: string;
  en: string;
  symbol: string;
  /** Its first and last day. */
  dates: string;
  element: string;
  modality: string;
  /** As one reads it. */
  ruler: string;
  rulers: Rulers;
  luckyColor: string;
  compatible: CompatibleSigns;
  note: string;
}

/** The signs that tradition finds easy or laborious together. */
interface CompatibleSigns {
  best: string[];
  challenging: string[];
  basis: string;
}

const NOTE = '西方占星的说法，只看出生那天的太阳。同一天出生的人，过着很不一样的日子。';

const COMPATIBILITY_BASIS =
  '配对照西方占星的惯例：同一元素的星座（三分相）最容易懂得对方；模式相同、元素不同的（四分相）步调差得多，要多磨合。两个人合不合得来，还得看他们自己。';

/** Null for what isn't a sun sign. */
export function constellationInfo(name: string): ConstellationProfile | null {
  const place = placeOfSign(name);
  return place && profileOf(place);
}

/** The twelve in their order, from 白羊 on. @public */
export function allConstellations(): ConstellationProfile[] {
  return SIGNS.map((_, index) => profileOf(startOf(index)));
}

function profileOf(place: SignPosition): ConstellationProfile {
  const { index, sign, symbol } = place;
  const { en, rulers, luckyColor } = CONSTELLATION_TABLE[sign];
  const { modern, traditional } = rulers;
  const days = CONSTELLATIONS.find((each) => each.name === sign);
  return {
    ...CONSTELLATION_TEXTS[sign],
    name: `${sign}座`,
    en,
    symbol,
    dates: `${days?.from} ~ ${days?.to}`,
    element: `${elementOf(place)}象`,
    modality: `${modeOf(place)}宫`,
    ruler: traditional ? `${modern}（现代）/ ${traditional}（传统）` : modern,
    rulers: { ...rulers },
    luckyColor,
    compatible: compatibleOf(index),
    note: NOTE,
  };
}

/** Where a sign begins, by its name with or without 座; null for anything else. */
export function placeOfSign(name: string): SignPosition | null {
  const bare = name.trim().replace(/座$/, '');
  const index = SIGNS.indexOf(bare as Sign);
  return index < 0 ? null : startOf(index);
}

const startOf = (index: number): SignPosition => signOf(30 * index);

/** The opposite sign is in neither list. */
function compatibleOf(index: number): CompatibleSigns {
  const namesAt = (...steps: number[]): string[] =>
    SIGNS.filter((_, i) => steps.includes((i - index + 12) % 12)).map((sign) => `${sign}座`);
  return { best: namesAt(4, 8), challenging: namesAt(3, 9), basis: COMPATIBILITY_BASIS };
}
