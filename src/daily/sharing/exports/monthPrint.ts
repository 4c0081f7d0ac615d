import { addDays, addMonths, type DateText, parseDate } from '@/base/dates';
import { WEEKDAY_HEADS } from '@/base/language/weekday';
import { dayInfo } from '@/daily/calendar/dayInfo';
import { holidaySource } from '@/daily/calendar/festivals/holidays';
import { type MonthCell, monthGrid, type WeekStart } from '@/daily/calendar/grids';
import { zodiacOf } from '@/daily/calendar/zodiac';
import { monthPrintStyle } from './monthPrintStyle';
import type { PersonalMarks } from './personalMarks';
import { escapeHtml, printedDocument } from './printedDocument';

export interface MonthPrint {
  /** The first day of the first month. */
  from: DateText;
  /** How many months follow each other. */
  count: number;
  weekStart: WeekStart;
  marks: PersonalMarks;
  /** In Traditional characters. */
  traditional: boolean;
}

/** The marks that a day shows; of more it says how many there are. */
const MAX_MARKS = 3;

/** The months as an HTML document for the printer, one page each. */
export function monthPrintHtml({ from, count, traditional, ...look }: MonthPrint): string {
  const months = Array.from({ length: count }, (_, index) => addMonths(from, index));
  return printedDocument({
    title: '岚书月历',
    style: monthPrintStyle,
    body: months.map((first) => pageOf(first, look)).join('\n'),
    traditional,
  });
}

type Look = Pick<MonthPrint, 'weekStart' | 'marks'>;

function pageOf(first: DateText, { weekStart, marks }: Look): string {
  const { year, month } = parseDate(first);
  const { weeks } = monthGrid(year, month, weekStart);
  const heads = WEEKDAY_HEADS.zh.map((_, column) => WEEKDAY_HEADS.zh[(column + weekStart) % 7]);
  const source = holidaySource(year);
  const daysOff = source
    ? `放假与调休依据：${escapeHtml(source)}`
    : `岚书尚未收录 ${year} 年的放假安排，本页未标注放假与调休`;
  return `<section style="--weeks: ${weeks.length}">
<header><h1>${year}年${month}月</h1><p>${lunarMonths(first)}</p></header>
<table>
<thead><tr>${heads.map((head) => `<th>${head}</th>`).join('')}</tr></thead>
<tbody>
${weeks.map((week) => `<tr>${week.map((cell) => cellOf(cell, marks)).join('')}</tr>`).join('\n')}
</tbody>
</table>
<footer><span>${daysOff}</span><span>岚书 · 本机生成</span></footer>
</section>`;
}

/**
 * "农历丙午年（马） 二月—三月". The year is that of the lunar months, pillar and animal alike, so a month
 * with the lunar new year in it names two.
 */
function lunarMonths(first: DateText): string {
  const start = lunarMonthOf(first);
  const end = lunarMonthOf(addDays(addMonths(first, 1), -1));
  if (start.year !== end.year) {
    return `农历${start.year}${start.month} — ${end.year}${end.month}`;
  }
  const months = start.month === end.month ? start.month : `${start.month}—${end.month}`;
  return `农历${start.year} ${months}`;
}

function lunarMonthOf(date: DateText): { year: string; month: string } {
  const { ganZhiYear, animal } = zodiacOf(date);
  return { year: `${ganZhiYear}年（${animal}）`, month: dayInfo(date).lunar.monthText };
}

function cellOf(cell: MonthCell | null, marks: PersonalMarks): string {
  if (!cell) return '<td class="blank"></td>';
  const { date, day, weekday, label, isFestival, isJieQi, dayOff } = cell;
  const isWeekend = weekday % 6 === 0;
  const special = isFestival || isJieQi;
  const badge =
    dayOff && `<i class="${dayOff.type}">${dayOff.type === 'holiday' ? '休' : '班'}</i>`;
  const own = marks[date] ?? [];
  const lines = own.slice(0, MAX_MARKS).map((mark) => `<p>${escapeHtml(mark)}</p>`);
  if (own.length > MAX_MARKS) lines.push(`<p class="more">等 ${own.length} 项</p>`);
  return `<td class="${isWeekend ? 'weekend' : ''} ${dayOff?.type ?? ''}"><div>
<h2>${day}<span class="${special ? 'special' : ''}">${label}</span>${badge ?? ''}</h2>
${lines.join('')}</div></td>`;
}
