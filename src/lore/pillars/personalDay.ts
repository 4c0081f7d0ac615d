import type { DateText } from '@/base/dates';
import type { Lang } from '@/base/language/lang';
import type { Anniversary } from '@/daily/birthdays/anniversary';
import {
  animalBranchOf,
  birthMomentOf,
  chartInputOf,
  type DefaultPlace,
  solarBirthOf,
} from '@/daily/birthdays/birth/birth';
import { zodiacOf } from '@/daily/calendar/zodiac';
import { stageOn, toldAt } from './ages';
import { reckon } from './fortune/reckoning';
import { TEXTS } from './fortune/texts/texts';
import { dayPillar, godsOf } from './luck';
import { natal } from './natal';
import { type TaiSui, taiSuiOf } from './readings/taiSui';
import type { TenGod } from './tenGods';

/** What a day is to somebody. */
export interface PersonalDay {
  /** The ten god of the day's stem, and what it says of the day. */
  shiShen: TenGod;
  theme: string;
  /** Null without the hour of the birth. */
  score: number | null;
  /** How the lunar year stands to the person's animal. */
  offences: readonly TaiSui[];
}

/** Null for a birthday without its year, and for one that its year does not have. */
export function personalDay(
  birthday: Anniversary,
  home: DefaultPlace,
  today: DateText,
  lang: Lang = 'zh',
): PersonalDay | null {
  const input = solarBirthOf(birthday) && chartInputOf(birthMomentOf(birthday, home));
  if (!input) return null;
  const chart = natal(input);
  const { shiShen } = godsOf(dayPillar(today), chart.day.gan);
  return {
    shiShen,
    theme: toldAt(stageOn(chart, today), TEXTS[lang].advice[shiShen].theme),
    score: reckon(chart, 'day', today)?.scores.score ?? null,
    offences: taiSuiOf(animalBranchOf(input), zodiacOf(today).branch),
  };
}
