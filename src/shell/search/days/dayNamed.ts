import type { DateText } from '@/base/dates';
import { nameIn } from '@/daily/calendar/englishNames';
import { festivalNames, nextOccurrence } from '@/daily/calendar/festivals/festivals';
import { readDate } from '@/daily/events/sentence/date';
import { readFestival } from '@/daily/events/sentence/festivalDate';
import { readLunarDate } from '@/daily/events/sentence/lunarDate';
import { sentence } from '@/daily/events/sentence/sentence';
import { normalize } from '../words/normalize';
import { datesInChinese } from './englishDates';
import { otherNamesOf } from './festivalNames';
import { inFigures } from './inFigures';
import { inLunarMonths, readLunar } from './lunarQuery';

/** The day that a question names, whatever it asks. */
export const dayIn = (text: string, today: DateText): DateText | null =>
  daysNamed(text, today)?.date ?? null;

/** The same with the last of several days in a row. */
export function daysNamed(
  text: string,
  today: DateText,
): { date: DateText; last?: DateText } | null {
  const plain = inLunarMonths(inFigures(datesInChinese(text), today));
  const words = sentence(plain);
  const from = { today, date: today, weekday: today };
  const found = readLunarDate(words, today) ?? readDate(words, from, ANY_DAY);
  if (found) return found;
  const [lunarDay] = LUNAR_DAY.exec(plain) ?? [];
  const named = lunarDay ? readLunar(lunarDay, today) : readFestival(words, from);
  return named ?? englishFestival(text, today);
}

/** The days among which somebody can't decide: 初六还是初八, "March 5 or 8"; none for a single one. */
export function choicesIn(text: string, today: DateText): DateText[] {
  const parts = inLunarMonths(datesInChinese(text))
    .replace(/(周.)(?=周.)/g, '$1、')
    .split(BETWEEN);
  const days = new Set(parts.map((part) => dayIn(part, today)).filter((day) => day !== null));
  return days.size > 1 ? [...days].sort() : [];
}

const BETWEEN = /还是|或者?|[和跟与、]|\b(?:or|and)\b/;

/** Longer names first: New Year’s Eve isn’t New Year. */
const ENGLISH_FESTIVALS = festivalNames()
  .flatMap((festival) =>
    [nameIn('en', festival), ...otherNamesOf(festival)]
      // Without what people eat and do then.
      .filter((name) => /^[A-Z]/.test(name))
      .map((name) => [normalize(name), festival]),
  )
  .sort(([a = ''], [b = '']) => b.length - a.length);

function englishFestival(text: string, today: DateText): { date: DateText } | null {
  if (!/^[a-z]/.test(text)) return null;
  const [, festival] = ENGLISH_FESTIVALS.find(([name = '']) => text.includes(name)) ?? [];
  const date = festival && nextOccurrence(festival, today);
  return date ? { date } : null;
}

/** 初五, 年初二, 廿八, 这个月十五 */
const LUNAR_DAY =
  /年初[一二三四五六七八九十]|[这本下]个?月初?[一二三四五六七八九十廿]+|(?<!月)初[一二三四五六七八九十]|廿[一二三四五六七八九]/;
const ANY_DAY = { hasDays: false, hasHour: false };
