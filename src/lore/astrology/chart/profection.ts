import type { DateText } from '@/base/dates';
import type { NatalBody, NatalChart } from './natalChart';
import { type Dignity, SIGN_RULERS, type Sign } from './zodiac';

/** The body that rules the house of a year, and where it stood at birth. */
interface TimeLord {
  zh: string;
  symbol: string;
  natalText: string;
  natalHouse: number;
  dignity: Dignity | null;
}

/** The house that a year of life stands for. */
export interface Profection {
  /** In completed years. */
  age: number;
  house: number;
  sign: Sign;
  theme: string;
  timeLord: TimeLord;
}

/** One house further with every birthday; null for a chart without houses. */
export function annualProfection(natal: NatalChart, date: DateText): Profection | null {
  const age = ageOn(date, natal.input.date);
  const place = natal.houses?.[age % 12];
  if (!place) return null;
  const lord = natal.planets.find(({ id }) => id === SIGN_RULERS[place.sign]) as NatalBody;
  return {
    age,
    ...place,
    timeLord: {
      zh: lord.zh,
      symbol: lord.symbol,
      natalText: lord.position.text,
      natalHouse: lord.house as number,
      dignity: lord.dignity,
    },
  };
}

/** Someone born on 29 February is a year older on 1 March. Before the birth it is 0. */
function ageOn(date: DateText, birth: DateText): number {
  const years = Number(date.slice(0, 4)) - Number(birth.slice(0, 4));
  const isBeforeBirthday = date.slice(5) < birth.slice(5);
  return Math.max(0, isBeforeBirthday ? years - 1 : years);
}
