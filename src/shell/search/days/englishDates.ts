import { LUNAR_DAY_NAMES } from '@/daily/calendar/lunarMonths';

const MONTHS =
  'january february march april may june july august september october november december'.split(
    ' ',
  );
const WEEKDAYS = 'sun mon tue wed thu fri sat'.split(' ');
const UNITS: Readonly<Record<string, string>> = {
  day: '天',
  week: '周',
  month: '个月',
  year: '年',
};

/** The name of a month, long or short. */
export const MONTH = `(${MONTHS.map((name) => `${name.slice(0, 3)}(?:${name.slice(3)})?`).join('|')}|sept)\\.?`;
const COUNTED = '(\\d{1,2})(?:st|nd|rd|th)?';
const WEEKDAY = `(sun|mon|tue|tues|wed|wednes|thu|thurs?|fri|sat|satur)(?:day)?s?`;

export const monthOf = (name = '') =>
  MONTHS.findIndex((each) => each.startsWith(name.slice(0, 3))) + 1;
const weekdayOf = (name = '') => `周${'日一二三四五六'.charAt(WEEKDAYS.indexOf(name.slice(0, 3)))}`;
const dated = (year: string | undefined, month: string, day: string | undefined) =>
  `${year ? `${year}年` : ''}${monthOf(month)}月${day}日`;

/** A pattern, and what it says in Chinese. */
type Rule = readonly [pattern: string, inChinese: (...parts: string[]) => string];

const NEW_YEAR = '(?:cny|(?:chinese|lunar) new year)';
const OF_LUNAR = '(?:lunar |chinese )';
const LUNAR_MONTH = `${COUNTED} ?${OF_LUNAR}?month`;
const lunarDate = (month?: string, day?: string) => `农历${month}月${day}日`;

/** Days of the lunar calendar, in the many orders in which English has them. */
const LUNAR_DAYS: readonly Rule[] = [
  // "15th day of the 7th month", "12th of the 3rd lunar month"
  [
    `${COUNTED} ?(?:(?:lunar )?day ?(?:of|in)?|of|in) ?(?:the )?${LUNAR_MONTH}`,
    (day, month) => lunarDate(month, day),
  ],
  // "8th month 15th day", "7th month, day 15"
  [
    `${LUNAR_MONTH},? ?(?:the )?(?:${COUNTED} ?day|day ?(\\d{1,2}))`,
    (month, before, after) => lunarDate(month, before ?? after),
  ],
  // "lunar 3rd month 12", "3rd lunar month 12th", "lunar month 8 day 15"
  [`${OF_LUNAR}${COUNTED} ?month,? ?${COUNTED}`, lunarDate],
  [`${COUNTED} ?${OF_LUNAR}month,? ?${COUNTED}`, lunarDate],
  [`${OF_LUNAR}month ?${COUNTED},? ?(?:day ?)?${COUNTED}`, lunarDate],
  // "2nd day of Chinese New Year", "CNY day 2"
  [`${COUNTED} ?day (?:of|after) (?:the )?${NEW_YEAR}`, (day) => lunarDate('1', day)],
  [
    `${NEW_YEAR} ?day ?(\\d{1,2})|day ?(\\d{1,2}) ?of ${NEW_YEAR}`,
    (after, before) => lunarDate('1', after ?? before),
  ],
  // "15th of every lunar month", "lunar 15"
  [
    `${COUNTED} ?(?:lunar day|(?:day )?of (?:the |each |every )?(?:lunar )?month)|lunar ?${COUNTED}(?![/-]| ?day)`,
    (before, after) => `农历${LUNAR_DAY_NAMES[Number(before ?? after) - 1] ?? ''}`,
  ],
  // "lunar birthday March 8", "8/15 lunar", "lunar 8/15 2027"
  [
    `lunar (?:birthday )?(?:is )?${MONTH} ?${COUNTED}`,
    (month, day) => lunarDate(`${monthOf(month)}`, day),
  ],
  ['(\\d{1,2})[/-](\\d{1,2}) ?lunar', lunarDate],
  [
    'lunar ?(?:birthday )?(?:is ?)?(\\d{1,2})[/-](\\d{1,2}?) ?(\\d{4})?',
    (month, day, year) => `${year ? `${year}年` : ''}${lunarDate(month, day)}`,
  ],
];

/** Dates as English writes them, without the blanks beside numbers, and as Chinese says them. */
const DATES: readonly Rule[] = [
  // "the second Monday in March", "last Friday of this month"
  [
    `(?:(\\d)(?:st|nd|rd|th)|last) ${WEEKDAY} ?(?:of|in)? ?(?:${MONTH} ?(\\d{4})?|(?:the |this )month)`,
    (nth, day, month, year) =>
      [
        year && `${year}年`,
        month ? `${monthOf(month)}月` : '本月',
        nth ? `第${nth}个` : '最后一个',
        weekdayOf(day),
      ].join(''),
  ],
  // "in 3 days" and "100 days from today"
  [
    'in ?(\\d{1,4}) ?(day|week|month|year)s?(?: time)?',
    (count, unit = '') => `${count}${UNITS[unit]}后`,
  ],
  [
    '(\\d{1,4}) ?(day|week|month|year)s? (?:from now|from today|later|after today)',
    (count, unit = '') => `${count}${UNITS[unit]}后`,
  ],
  ['(\\d{1,4}) ?(day|week|month|year)s? ago', (count, unit = '') => `${count}${UNITS[unit]}前`],
  ['day after tomorrow|after tomorrow', () => '后天'],
  ['day before yesterday', () => '前天'],
  ['todays?|tonight|right now', () => '今天'],
  ['tomorrows?|tmrw?', () => '明天'],
  ['yesterdays?', () => '昨天'],
  ['next weekend', () => '下周末'],
  ['(?:this |(?<!long ))weekend', () => '周末'],
  [`(?:next ${WEEKDAY}|${WEEKDAY} next week)`, (next, after) => `下${weekdayOf(next ?? after)}`],
  [`last ${WEEKDAY}`, (day) => `上${weekdayOf(day)}`],
  ['left (?:in |of )?(?:this |the )?year', () => '今年剩'],
  ['(?:until|till|to) ?(20\\d\\d)', (year) => `${year}年1月1日`],
  [`(?:until|till) ${MONTH}(?! ?\\d)`, (month) => `${monthOf(month)}月1日`],
  ['(?:last day|end) of (?:the |this )?year', () => '12月31日'],
  [`(?:last day|end) of ${MONTH}`, (month) => `${monthOf(month)}月底`],
  ['(?:last day|end) of (?:the |this )month', () => '月底'],
  ['next week', () => '下周'],
  ['next month', () => '下个月'],
  ['(?:next )?leap month(?: in ?(\\d{4}))?', (year) => (year ? `${year}年闰月` : '闰月')],
  ...LUNAR_DAYS,
  // Tonight's moon is told with the day.
  ['(?:an? )?full moon(?= +今天)', () => 'moon'],
  ['(?:last|previous) full moon', () => '上次农历十五'],
  // The next full moon is the one that comes, but next Friday isn't Friday.
  [
    `(?:next )?full moon ?(?:in |of )?${MONTH} ?(\\d{4})?`,
    (month, year) => `${year ? `${year}年` : ''}${monthOf(month)}月里农历十五`,
  ],
  [`${MONTH} full moon`, (month) => `${monthOf(month)}月里农历十五`],
  ['(?:next )?full moon|moon (?:is )?full', () => '农历十五'],
  [`(?:next )?new moon ?(?:in |of )?${MONTH}`, (month) => `${monthOf(month)}月里农历初一`],
  ['(?:next )?new moon', () => '农历初一'],
  // "nov 2", "2nd november" and "november 2nd, 2026"
  [
    `${COUNTED} ?(?:of )?${MONTH},? ?(\\d{4})?`,
    (day, month, year) => dated(year, month ?? '', day),
  ],
  [
    `${MONTH} ?(\\d{1,2}?)(?:st|nd|rd|th)?,? ?(\\d{4})?`,
    (month, day, year) => dated(year, month ?? '', day),
  ],
  [`${MONTH} ?(\\d{4})`, (month, year) => `${year}年${monthOf(month)}月`],
  ['the (\\d{1,2})(?:st|nd|rd|th)', (day) => `${day}日`],
  ['(?<!good |black |easter )((?:sun|mon|tues|wednes|thurs|fri|satur)day|fri|tue|thu)', weekdayOf],
];

const RULES = DATES.map(
  ([pattern, inChinese]) => [new RegExp(`\\b(?:${pattern})\\b`, 'g'), inChinese] as const,
);
/** Where "feb3a good day" and "march14star sign" had their blanks, without which no word ends there. */
const TAKEN_OUT = /(?<=\d)(?!(?:st|nd|rd|th)(?![a-z]))(?=[a-z])|(?<=[a-z])(?=\d)/g;

/** A text with blanks between its words and its figures. */
export const figuresApart = (text: string): string => text.replace(TAKEN_OUT, ' ');

/** "100 days after 10月3日", "a week before christmas" */
const AWAY =
  /\b(?:(\d{1,4})(?:st|nd|rd|th)?|an?|the) ?(day|week|month|year)s? (after|from|before) +(.+)/;

const ORDINALS = 'first second third fourth fifth sixth seventh eighth ninth tenth'.split(' ');
const NUMBERS = 'one two three four five six seven eight nine ten'.split(' ');
const AS_WORDS = new RegExp(
  `\\b(?:(${ORDINALS.join('|')})|(${NUMBERS.join('|')})(?= (?:day|week|month|year)))(?![a-z])`,
  'g',
);

/** A question in which the dates stand in Chinese, as the readers of dates know them: "is 11月2日 a holiday". */
export function datesInChinese(text: string): string {
  if (!/[a-z]{3}/.test(text)) return text;
  const inNumbers = figuresApart(text).replace(AS_WORDS, (_, ordinal, number) =>
    ordinal ? `${ORDINALS.indexOf(ordinal) + 1}th` : `${NUMBERS.indexOf(number) + 1}`,
  );
  return RULES.reduce(
    (left, [pattern, inChinese]) =>
      left.replace(pattern, (_, ...parts) => ` ${inChinese(...parts)} `),
    inNumbers,
  )
    .replace(/(?<=\d日) *(?:and|to|until|-) *(?=\d)/, '到')
    .replace(/\b(?:since|ago (?:was|is)) +([^a-z]*日)/, '$1到今天')
    .replace(
      /(?<=\d日) *(plus|\+|minus) *(\d+) ?(day|week|month|year)s?/,
      (_, sign, count, unit) => `${sign === 'minus' ? '减' : '加'}${count}${UNITS[unit]}`,
    )
    .replace(AWAY, (_, count = '1', unit, side, day) =>
      [day, side === 'before' ? '前' : '后', count, UNITS[unit]].join(''),
    )
    .trim();
}
