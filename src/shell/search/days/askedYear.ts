import { type DateText, parseDate } from '@/base/dates';
import { SIXTY } from '@/daily/calendar/ganZhi';
import { FIRST_RAT_YEAR } from '@/daily/calendar/zodiac';
import { spaced } from '../words/normalize';
import { inFigures } from './inFigures';

/** A text parted into the year that it names and what else it says: 2028年春节, Mid-Autumn 2027. */
export interface OfYear {
  year: number | null;
  rest: string;
}

/** 1992, 06年, 九二年, 民国105年, 105年次 and 明年, but not 今年: it is meant where none is named. */
export const withoutYear = (text: string, today: DateText): OfYear =>
  withoutFigures(inFigures(text, today));

/** The same of a text whose years are in figures. */
export function withoutFigures(text: string): OfYear {
  const [found, year] = YEAR.exec(text) ?? [];
  return {
    year: year ? Number(year) : null,
    rest: found ? spaced(text.replace(found, ' ')) : text,
  };
}

const YEAR = /(?<!\d)((?:19|20)\d\d)年?(?!\d)/;

/** The year that a text names, also 今年 or the latest 丁未年. */
export function askedYear(text: string, today: DateText): number | null {
  const thisYear = parseDate(today).year;
  const named = withoutYear(text, today).year ?? (THIS_YEAR.test(text) ? thisYear : null);
  return named ?? yearOfPillar(text, thisYear + 1);
}

const THIS_YEAR = /今年|本年|\bthis year/;

function yearOfPillar(text: string, latest: number): number | null {
  const place = SIXTY.findIndex((pillar) => text.includes(`${pillar}年`));
  return place < 0 ? null : latest - ((latest - FIRST_RAT_YEAR - place) % SIXTY.length);
}
