import { LUNAR_DAY_NAMES, lunarMonthName } from '@/daily/calendar/lunarMonths';

const WEEKDAYS = 'sunday monday tuesday wednesday thursday friday saturday'.split(' ');
const MONTHS =
  'january february march april may june july august september october november december'.split(
    ' ',
  );

/** The reader of dates knows Chinese alone. */
const IN_CHINESE: ReadonlyMap<string, string> = new Map([
  ['today', '今天'],
  ['tomorrow', '明天'],
  ['day after tomorrow', '后天'],
  ['weekend', '周末'],
  ['next weekend', '下周末'],
  ...WEEKDAYS.flatMap((name, day) => {
    const weekday = `周${'日一二三四五六'.charAt(day)}`;
    return [
      [name, weekday],
      [`next ${name}`, `下${weekday}`],
    ] as const;
  }),
]);

/** "2 nd november" and "nov 2,2027", as they are normalised; without its comma, that is "nov 22027". */
const DAY =
  /^(?:(\d{1,2}) (?:(?:st|nd|rd|th) )?)?([a-z]{3,9})(?: (\d{1,2}))?(?: (?:st|nd|rd|th))?(?:[ ,]*(\d{4}))?$/;

/** What "fri , oct 2" begins with. */
const WEEKDAY = /^(sun|mon|tue|wed|thu|fri|sat)(?:(?:s|nes|rs|ur)?day)? (?:, )?/;

/** "lunar month 8, day 15", "lunar 2025, leap month 6, day 1" and "lunar leap 6/1", as the app writes them. */
const LUNAR_DAY =
  /^lunar (?:(\d{4}), )?(leap )?(?:month )?(0?[1-9]|1[0-2])(?:,? day |[/-])(0?[1-9]|[12]\d|30)$/;

/** A date in English as Chinese says it. */
export function inChinese(text: string): string | undefined {
  const [opening = '', short] = WEEKDAY.exec(text) ?? [];
  const weekday = WEEKDAYS.find((each) => short && each.startsWith(short)) ?? '';
  const [, before, name = '', after, year] = DAY.exec(text.slice(opening.length)) ?? [];
  const month = MONTHS.findIndex((each) => name && each.startsWith(name)) + 1;
  const day = before ?? after;
  if (month && day) {
    return `${year ? `${year}年` : ''}${month}月${day}日${IN_CHINESE.get(weekday) ?? ''}`;
  }
  const [, lunarYear = '', leap, lunarMonth, lunarDay] = LUNAR_DAY.exec(text) ?? [];
  if (lunarMonth) {
    const monthName = lunarMonthName(Number(lunarMonth), leap !== undefined);
    return `${lunarYear}农历${monthName}${LUNAR_DAY_NAMES[Number(lunarDay) - 1]}`;
  }
  return IN_CHINESE.get(text);
}
