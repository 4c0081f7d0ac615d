import { addDays, type DateText, parseDate, ymd } from '@/base/dates';
import { dayInfo } from '@/daily/calendar/dayInfo';
import { nextOccurrence } from '@/daily/calendar/festivals/festivals';

/** When some days begin, and when they are over. */
type Span = readonly [from: DateText, end: DateText];

/** The nines of winter, and 出九 after them. */
const NINES = '一二三四五六七八九出';
const FU_DAYS = 10;

/** What people call the hottest days, as places in the list of their beginnings. */
const FU: readonly (readonly [names: string, from: number, end: number])[] = [
  ['入伏 数伏 三伏 三伏天 伏天', 0, 3],
  ['初伏 头伏', 0, 1],
  ['中伏 二伏', 1, 2],
  ['末伏', 2, 3],
  ['出伏', 3, 4],
];

/**
 * The first of the days that people count under a name, 入伏 or 数九: of those that are on now, or else of the
 * next ones.
 */
export function countedDay(name: string, today: DateText): DateText | null {
  const { year } = parseDate(today);
  const spans = [year - 1, year, year + 1].map((each) => fuIn(each, name) ?? ninesIn(each, name));
  return spans.find((span) => span && span[1] > today)?.[0] ?? null;
}

function fuIn(year: number, name: string): Span | null {
  const row = FU.find(([names]) => names.split(' ').includes(name));
  if (!row) return null;
  const [, from, end] = row;
  const begun = ['初伏', '中伏', '末伏'].map((each) => firstOf(each, year));
  const over = addDays(begun.at(-1) ?? '', FU_DAYS);
  const days = [...begun, over, addDays(over, 1)];
  return [days[from] ?? '', days[end] ?? ''];
}

/** They begin between the middle of July and that of August. */
function firstOf(fu: string, year: number): DateText {
  let date = ymd(year, 7, 10);
  while (dayInfo(date).sanFu?.name !== fu) date = addDays(date, 1);
  return date;
}

/** Nine times nine days from the winter solstice on. */
function ninesIn(year: number, name: string): Span | null {
  const isAll = /^(?:数九天?|[入交]九)$/.test(name);
  const place = isAll ? 0 : NINES.indexOf(/^(.)九天?$/.exec(name)?.[1] ?? '?');
  const solstice = place < 0 ? null : nextOccurrence('冬至', ymd(year, 12, 1));
  if (!solstice) return null;
  const from = addDays(solstice, 9 * place);
  return [from, addDays(from, isAll ? 81 : 9)];
}
