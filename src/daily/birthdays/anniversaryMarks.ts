import type { DateText } from '@/base/dates';
import type { Lang } from '@/base/language/lang';
import { type Anniversary, labelOf, shortLabelOf } from './anniversary';
import { anniversaryDates } from './nextAnniversary';

interface AnniversaryMark {
  id: string;
  label: string;
  /** The same for the cell of a day. */
  short: string;
}

/** The marks by date; only days that have any. */
export type AnniversaryMarks = Record<DateText, AnniversaryMark[]>;

/** Enough for every view: a lunar date can fall twice in a Gregorian year. */
const MAX_MARKS = 3;

/** The days between two dates, both included, on which the user's anniversaries fall. */
export function anniversaryMarks(
  anniversaries: readonly Anniversary[] = [],
  from: DateText,
  to: DateText,
  lang: Lang = 'zh',
): AnniversaryMarks {
  const marks: AnniversaryMarks = {};
  for (const anniversary of anniversaries) {
    for (const date of datesOf(anniversary, from, to)) {
      marks[date] ??= [];
      marks[date].push({
        id: anniversary.id,
        label: labelOf(anniversary, lang),
        short: shortLabelOf(anniversary, lang),
      });
    }
  }
  return marks;
}

/** A stored record that no calendar can place gets no mark, and the others keep theirs. */
function datesOf(anniversary: Anniversary, from: DateText, to: DateText): DateText[] {
  try {
    return anniversaryDates(anniversary, from, to).slice(0, MAX_MARKS);
  } catch {
    return [];
  }
}
