import { addDays, type DateText, parseDate, ymd } from '@/base/dates';
import { dayInfo } from '@/daily/calendar/dayInfo';
import { nextOccurrence } from '@/daily/calendar/festivals/festivals';

/** When some days begin, and when they are over. */
type Span = readonly [from: DateText, end: DateText];

/** Days that people count under a name. */
export interface CountedDays {
  date: DateText;
  /** The last of them, where the name means more than one. */
  until?: DateText;
}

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

/** 入伏 and 出九 are the day on which it begins or is over. */
const ONE_DAY = /^[入交出]|^数伏/;

/** The days that people count under a name, 入伏 or 数九: those that are on now, or else the next ones. */
export function countedDays(name: string, today: DateText): CountedDays | null {
  const { year } = parseDate(today);
  const spans = [year - 1, year, year + 1].map(
    (each) => fuIn(each, name) ?? ninesIn(each, name) ?? travelRushIn(each, name),
  );
  const [date, end] = spans.find((span) => span && span[1] > today) ?? [];
  if (!date || !end) return null;
  return ONE_DAY.test(name) ? { date } : { date, until: addDays(end, -1) };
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
  const isAll = /^(?:数九(?:寒?天)?|[入交]九)$/.test(name);
  const place = isAll ? 0 : NINES.indexOf(/^(.)九天?$/.exec(name)?.[1] ?? '?');
  const solstice = place < 0 ? null : nextOccurrence('冬至', ymd(year, 12, 1));
  if (!solstice) return null;
  const from = addDays(solstice, 9 * place);
  return [from, addDays(from, isAll ? 81 : 9)];
}

/** Trains and buses run by the plan of 春运 for forty days, which each year begin fifteen days before New Year. */
function travelRushIn(year: number, name: string): Span | null {
  const newYear = name === '春运' ? nextOccurrence('春节', ymd(year, 1, 1)) : null;
  return newYear ? [addDays(newYear, -15), addDays(newYear, 25)] : null;
}
