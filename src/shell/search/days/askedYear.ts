import { type DateText, parseDate } from '@/base/dates';
import { SIXTY } from '@/daily/calendar/ganZhi';
import { FIRST_RAT_YEAR } from '@/daily/calendar/zodiac';
import { inFigures, withoutYear } from '../words/inFigures';

const THIS_YEAR = /今年|本年|\bthis year/;

/** The year that a text names: 1992, 06年, 九二年, 民国105年, 105年次, 明年, or the latest 丁未年. */
export function askedYear(text: string, today: DateText): number | null {
  const { year } = withoutYear(inFigures(text, today));
  const thisYear = parseDate(today).year;
  return year ?? (THIS_YEAR.test(text) ? thisYear : yearOfPillar(text, thisYear + 1));
}

function yearOfPillar(text: string, latest: number): number | null {
  const place = SIXTY.findIndex((pillar) => text.includes(`${pillar}年`));
  return place < 0 ? null : latest - ((latest - FIRST_RAT_YEAR - place) % SIXTY.length);
}
