import { addDays, compareDates, type DateText, daysBetween, parseDate } from '@/base/dates';
import { type DayInfo, dayInfo, type LunarDateInfo } from '@/daily/calendar/dayInfo';
import { nameIn } from '@/daily/calendar/englishNames';
import { holidayTable, holidayYears } from '@/daily/calendar/festivals/holidays';
import { jieQiTable } from '@/daily/calendar/lunarLibrary';
import { compact } from '@/daily/events/ical/calendarFile';
import { yearsLater } from '@/daily/events/recurrence';

/** What a user can choose for the almanac's calendar file. */
export const KINDS = ['holidays', 'terms', 'festivals', 'lunar'] as const;

export type Kind = (typeof KINDS)[number];

export const DEFAULT_KINDS: readonly Kind[] = ['holidays', 'terms', 'festivals'];

/** Days in a row, both ends included. */
export interface Span {
  from: DateText;
  to: DateText;
}

/** One entry of the file: an event of whole days. */
export interface AlmanacItem extends Span {
  kind: 'holiday' | 'workday' | 'term' | 'festival' | 'lunar';
  /** Made of kind and day alone: it is the same in every file that holds the entry. */
  id: string;
  title: string;
  note: string;
}

/** What begins on one day stands in this order. */
const ORDER: readonly AlmanacItem['kind'][] = ['holiday', 'workday', 'term', 'festival', 'lunar'];

/** So many years from a day on. */
export function windowOf(from: DateText, years: number): Span {
  return { from, to: addDays(yearsLater(from, years), -1) };
}

/** What falls into a span, by date. A holiday that reaches beyond it keeps all its days. */
export function collectAlmanacItems(span: Span, kinds: readonly Kind[]): AlmanacItem[] {
  const chosen = <Item>(kind: Kind, list: () => Item[]) => (kinds.includes(kind) ? list() : []);
  const statutory = chosen('holidays', () => holidayYears().flatMap(statutoryItems));
  return [
    ...statutory,
    ...chosen('terms', () => yearsOf(span).flatMap(termItems)),
    ...chosen('festivals', () => daysOf(span).flatMap((day) => festivalItems(day, statutory))),
    ...chosen('lunar', () => daysOf(span).flatMap(lunarItems)),
  ]
    .filter(({ from, to }) => to >= span.from && from <= span.to)
    .sort(inOrder);
}

function statutoryItems(year: number): AlmanacItem[] {
  const table = holidayTable(year);
  if (!table) return [];
  const note = `依据：${table.source}`;
  return [
    ...table.holidays.map(({ name, from, to }) => {
      const days = daysBetween(from, to) + 1;
      const title = `${nameIn('zh', name)} 放假${days > 1 ? ` ${days} 天` : ''}`;
      return { ...itemOn(from, 'holiday', title, note), to };
    }),
    ...table.holidays
      .flatMap(({ workdays }) => workdays)
      .map((date) => itemOn(date, 'workday', '调休上班', note)),
  ];
}

function termItems(year: number): AlmanacItem[] {
  return jieQiTable(year).map(({ name, date, time }) =>
    itemOn(date, 'term', name, `交节 ${time}（北京时间）`),
  );
}

/** Without the festival with which a holiday begins: that entry names it already. */
function festivalItems({ date, festivals, lunar }: DayInfo, statutory: AlmanacItem[]) {
  const holiday = statutory.find(({ kind, from }) => kind === 'holiday' && from === date);
  return festivals
    .map((name, place) =>
      itemOn(date, 'festival', nameIn('zh', name), lunarNote(lunar), `-${place}`),
    )
    .filter(({ title }) => !holiday?.title.startsWith(title.replace(/节$/, '')));
}

function lunarItems({ date, lunar }: DayInfo): AlmanacItem[] {
  if (lunar.day !== 1 && lunar.day !== 15) return [];
  const title = `${lunar.dayText}（${lunar.monthText}${lunar.dayText}）`;
  return [itemOn(date, 'lunar', title, lunarNote(lunar))];
}

const lunarNote = ({ monthText, dayText }: LunarDateInfo) => `农历${monthText}${dayText}`;

function itemOn(
  date: DateText,
  kind: AlmanacItem['kind'],
  title: string,
  note: string,
  place = '',
): AlmanacItem {
  return { kind, id: `${kind}-${compact(date)}${place}`, from: date, to: date, title, note };
}

function yearsOf({ from, to }: Span): number[] {
  const first = parseDate(from).year;
  return Array.from({ length: parseDate(to).year - first + 1 }, (_, index) => first + index);
}

function daysOf({ from, to }: Span): DayInfo[] {
  return Array.from({ length: daysBetween(from, to) + 1 }, (_, index) =>
    dayInfo(addDays(from, index)),
  );
}

function inOrder(a: AlmanacItem, b: AlmanacItem): number {
  return compareDates(a.from, b.from) || ORDER.indexOf(a.kind) - ORDER.indexOf(b.kind);
}
