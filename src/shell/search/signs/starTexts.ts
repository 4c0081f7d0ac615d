/*
 * Words the rows about tarot cards and birth charts, with the same keys in both languages. Points,
 * signs and planets are put in as they come, so the caller names them in the right language
 * beforehand. Only an aspect is turned into a word here, and `span` writes retrograde periods for
 * both sides.
 */
import type { Aspect } from '@/lore/astrology/chart/aspects';
import type { Retrograde } from '@/lore/astrology/chart/retrograde';

/**
 * Leaves out the second year where it equals the first: 2026-02-26 and 2026-03-20 give "2026-02-26
 * – 03-20". A period that runs over New Year keeps both. Cutting at 5 relies on a four-digit year
 * and one separator.
 */
const span = ({ from, to }: Retrograde) =>
  `${from} – ${to.slice(from.slice(0, 4) === to.slice(0, 4) ? 5 : 0)}`;

/** What the rows about tarot cards and birth charts say. */
export const TEXTS = {
  zh: {
    colon: '：',
    inSign: (point: string, sign: string) => `${point}在${sign}`,
    inHouse: (point: string, house: number) => `${point}在第${house}宫`,
    house: (house: number) => `第${house}宫`,
    aspect: ({ zh }: Aspect) => zh as string,
    between: (a: string, b: string, aspect: string) => `${a}和${b}成${aspect}`,
    ruler: (sign: string, planet: string) => `${sign}的守护星是${planet}`,
    formerly: (planet: string) => `古时是${planet}`,
    goesBack: (planet: string, to: string) => `${planet}正在逆行，到 ${to}`,
    goesAhead: (planet: string) => `${planet}现在没有逆行`,
    // An empty list gets a sentence of its own, not a label with nothing after it.
    goBack: (planets: readonly string[]) =>
      planets.length > 0 ? `现在逆行的行星：${planets.join('、')}` : '现在没有行星逆行',
    inYear: (planet: string, year: number) => `${year} 年的${planet}逆行`,
    notInYear: (planet: string, year: number) => `${year} 年${planet}不逆行`,
    meaning: '从地球上看，它像在往回走',
    times: (times: readonly Retrograde[]) => `逆行：${times.map(span).join('、')}`,
  },
  en: {
    colon: ': ',
    inSign: (point: string, sign: string) => `${point} in ${sign}`,
    inHouse: (point: string, house: number) => `${point} in house ${house}`,
    house: (house: number) => `House ${house}`,
    // The id itself is shown to English readers, so renaming one changes the text of the row.
    aspect: ({ id }: Aspect) => id as string,
    between: (a: string, b: string, aspect: string) => `${a} ${aspect} ${b}`,
    ruler: (sign: string, planet: string) => `${sign} is ruled by ${planet}`,
    formerly: (planet: string) => `Formerly by ${planet}`,
    goesBack: (planet: string, to: string) => `${planet} is retrograde until ${to}`,
    goesAhead: (planet: string) => `${planet} isn’t retrograde now`,
    goBack: (planets: readonly string[]) =>
      planets.length > 0 ? `Retrograde now: ${planets.join(', ')}` : 'No planet is retrograde now',
    inYear: (planet: string, year: number) => `${planet} retrograde in ${year}`,
    notInYear: (planet: string, year: number) => `${planet} isn’t retrograde in ${year}`,
    meaning: 'Seen from the Earth, it seems to go back',
    times: (times: readonly Retrograde[]) => `Retrograde: ${times.map(span).join(', ')}`,
  },
};
