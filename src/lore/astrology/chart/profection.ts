import type { DateText } from '@/base/dates';
import { type LifeStage, stageAt } from '@/lore/pillars/ages';
import type { NatalBody, NatalChart } from './natalChart';
import { type Dignity, SIGN_RULERS, type Sign } from './zodiac';

/** The body that rules the house of a year, and where it stood at birth. */
export interface TimeLord {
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

type Themes = Partial<Record<number, Partial<Record<LifeStage, string>>>>;

/** What a house stands for in the year of somebody who has no job yet, or has none any more. */
const OWN_THEMES = {
  2: { child: '自己的东西和会做的事' },
  5: { child: '玩乐和创作', old: '玩乐、创作和小辈' },
  6: { child: '每天的作息和身体', old: '每天的作息和身体' },
  7: { child: '最要好的玩伴', young: '最亲近的人', old: '最亲近的人' },
  8: { child: '交心的人，学着分享' },
  9: { child: '出远门、学新东西', old: '远行、读书和信念' },
  10: { child: '学本事、让人看见', young: '学业和名声', old: '做成的事和名声' },
} as const satisfies Themes;

type ValueOf<Each> = Each extends unknown ? Each[keyof Each] : never;
export type YearTheme = ValueOf<ValueOf<typeof OWN_THEMES>>;

/** One house further with every birthday; null for a chart without houses. */
export function annualProfection(natal: NatalChart, date: DateText): Profection | null {
  const age = ageOn(date, natal.input.date);
  const place = natal.houses?.[age % 12];
  if (!place) return null;
  const lord = natal.planets.find(({ id }) => id === SIGN_RULERS[place.sign]) as NatalBody;
  // The Chinese count a year more.
  const stage = stageAt(age + 1);
  return {
    age,
    ...place,
    theme: (OWN_THEMES as Themes)[place.house]?.[stage] ?? place.theme,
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
