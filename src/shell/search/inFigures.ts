import { addDays, addMonths, type DateText, parseDate } from '@/base/dates';
import { dayOfWeek } from '@/daily/events/sentence/nextDay';
import { cnNum, NUMBER, weekday } from '@/daily/events/sentence/words';

/** 民国元年 was 1912. */
const REPUBLIC = 1911;

/** The years beside this one, which people ask for by these words. */
const YEARS: Readonly<Record<string, number>> = { 前: -2, 去: -1, 明: 1, 后: 2, last: -1, next: 1 };
const PAST_DAYS: Readonly<Record<string, number>> = { 昨: 1, 前: 2, 大前: 3 };

/** Writes the days and years that the readers of dates don't know in figures: they look ahead, as events do. */
export function inFigures(text: string, today: DateText): string {
  const { year } = parseDate(today);
  return (
    text
      .replace(
        /民国([元百\d零〇一二三四五六七八九十]+)年/g,
        (_, count) => `${REPUBLIC + (numberOf(count) ?? 1)}年`,
      )
      // Who writes 115年 without its era lives in Taiwan, too.
      .replace(
        /(?<!\d)(\d{2,3})年(?=次|国历|(?:农历|阴历)?[正冬腊\d一二三四五六七八九十]{1,2}月)/g,
        (all, count) => (Number(count) < 100 ? all : `${REPUBLIC + Number(count)}年`),
      )
      .replace(
        /([去明]|(?<![\d之以大])[前后])年(?!会)/g,
        (_, which) => `${year + (YEARS[which] ?? 0)}年`,
      )
      .replace(/(?<=月)的?最后一天/, '底')
      .replace(/\b(last|next) year\b/g, (_, which) => `${year + (YEARS[which] ?? 0)}年`)
      .replace(/(昨|大?前)[天日晚]/g, (_, which) =>
        longDate(addDays(today, -(PAST_DAYS[which] ?? 0))),
      )
      .replace(/上个?(周[一二三四五六日天])/g, (_, day) =>
        longDate(dayOfWeek(today, -1, weekday(day))),
      )
      .replace(/上个?月(?=\d{1,2}[日号])/g, () =>
        addMonths(today, -1).replace(/(.+)-(.+)-.+/, '$1年$2月'),
      )
      .replace(
        new RegExp(`(${NUMBER})(天|个?周|个月|年)(?:[以之])?前`, 'g'),
        (all, count, unit) => longDate(before(today, cnNum(count), unit)) || all,
      )
  );
}

const YEAR = /(?<!\d)((?:19|20)\d\d)年?(?!\d)/;

/** The year in figures that is asked for, and what else a text says: 2028年春节, Mid-Autumn 2027. */
export function withoutYear(text: string): { year: number | null; rest: string } {
  const [found, year] = YEAR.exec(text) ?? [];
  return { year: year ? Number(year) : null, rest: found ? text.replace(found, '') : text };
}

/** 一百零五 is 105. */
function numberOf(text: string): number | null {
  const [hundreds, rest] = text.split('百');
  return rest === undefined ? cnNum(text) : 100 * (cnNum(hundreds) ?? 0) + (cnNum(rest) ?? 0);
}

function before(today: DateText, count: number | null, unit: string): DateText {
  if (!count) return '';
  if (unit === '天') return addDays(today, -count);
  if (unit.endsWith('周')) return addDays(today, -7 * count);
  return addMonths(today, unit === '年' ? -12 * count : -count);
}

const longDate = (date: DateText) => date.replace(/(.+)-(.+)-(.+)/, '$1年$2月$3日');
