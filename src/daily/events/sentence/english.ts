/**
 * English phrases and what they are in Chinese, so that one reader understands both: "Dentist tomorrow
 * 3pm" is read as 明天3pm beside a title. They are replaced from the first row to the last, and each row
 * may use what those above it have left.
 */

const COUNTS = 'a an one two three four five six seven eight nine ten'.split(' ');
const COUNT = `(${COUNTS.join('|')}|\\d+(?:\\.\\d+)?)`;
const WEEKDAY = '((?:mon|tues?|wed(?:nes)?|thu(?:rs?)?|fri|sat(?:ur)?|sun)(?:day)?)';
const WEEKDAYS = 'su mo tu we th fr sa'.split(' ');
const MONTH =
  '(jan(?:uary)?|feb(?:ruary)?|mar(?:ch)?|apr(?:il)?|may|june?|july?|aug(?:ust)?|sept?(?:ember)?|oct(?:ober)?|nov(?:ember)?|dec(?:ember)?)';
const MONTHS = 'jan feb mar apr may jun jul aug sep oct nov dec'.split(' ');
const DAY = '(\\d{1,2})(?:st|nd|rd|th)?';
const UNITS: Record<string, string> = { mi: '分钟', ho: '小时', hr: '小时', da: '天', we: '周' };
const EVERY: Record<string, string> = { day: '天', week: '周', month: '个月', year: '年' };
const NTHS: Record<string, string> = { first: '第1', second: '第2', third: '第3', fourth: '第4' };
const PARTS: Record<string, string> = { morning: '早上', afternoon: '下午' };

/** "Buy Christmas presents" isn't on Christmas, so nothing but a time may follow. */
const FESTIVALS: Record<string, string> = {
  'christmas eve': '平安夜',
  'christmas(?: day)?': '圣诞节',
  "new year'?s eve": '12月31日',
  "new year'?s day": '元旦',
  "valentine'?s day": '情人节',
  "mother'?s day": '母亲节',
  "father'?s day": '父亲节',
  thanksgiving: '感恩节',
  '(?:chinese|lunar) new year|spring festival': '春节',
  'lantern festival': '元宵节',
  'dragon boat festival': '端午节',
  'mid-autumn(?: festival)?': '中秋节',
};

/** What a phrase is in Chinese, from the parts of it that its pattern captures. */
type Translate = (...parts: string[]) => string;

const PHRASES: [pattern: string, translate: Translate][] = [
  ['’', () => "'"],
  // "3 p.m.", and 9-10pm, whose first hour is in the evening, too
  ['(?<=\\d) ?([ap])\\.?m\\b\\.?', (half) => `${half}m`],
  [
    '\\b(\\d{1,2})(:\\d\\d)? ?[-–—] ?(\\d{1,2})(:\\d\\d)?([ap]m)\\b',
    (from, minutes, to, more, half) =>
      `${from}${minutes}${Number(from) < Number(to) % 12 ? half : ''}-${to}${more}${half}`,
  ],
  ['\\b(?:at )?(?:noon|midday)\\b', () => '12:00'],
  ['\\b(?:at )?midnight\\b', () => '晚上12点'],
  [
    "\\bat (\\d{1,2})(?: o'clock|(?= *(?:$|[,;]|(?:on|to|till|until|today|tomorrow|this|next|every|with|for|in)\\b)))",
    (hour) => `${hour}点`,
  ],
  ['\\b(?:at|from|by) (?=\\d{1,2}(?::|[ap]m))', () => ''],

  [
    `\\b(?:remind me )?${COUNT} (min|hour|hr|day|week)[a-z]* (?:before|earlier|ahead)\\b`,
    (count, unit) => `提前${lengthOf(count, unit)}`,
  ],
  ['\\bremind me(?: to)?\\b', () => '提醒我'],
  ['\\b(in|for) half an hour\\b', (word) => (isIn(word) ? '半小时后' : '持续半小时')],
  [
    `\\b(in|for) ${COUNT} ?(min|hour|hr|day|week)[a-z]*\\b`,
    (word, count, unit) =>
      `${isIn(word) ? '' : '持续'}${lengthOf(count, unit)}${isIn(word) ? '后' : ''}`,
  ],
  [
    `\\bin ${COUNT} (month|year)s?\\b`,
    (count, unit) => `${countOf(count)}${/^m/i.test(unit) ? '个月' : '年'}后`,
  ],

  ['\\b(?:every (?:week|work)day|on weekdays)\\b', () => '每周一到周五'],
  [
    `\\b(?:on )?(?:the|every) (first|second|third|fourth|last) ${WEEKDAY} of (?:the|each|every) month\\b`,
    (nth, day) => `每月${NTHS[nth.toLowerCase()] ?? '最后一'}个${weekdayOf(day)}`,
  ],
  ['\\b(?:on )?the last day of (?:each|every) month\\b', () => '每月最后一天'],
  [`\\bevery month on the ${DAY}`, (day) => `每月${day}号`],
  ['\\bevery other (day|week|month|year)\\b', (unit) => `每2${EVERY[unit.toLowerCase()]}`],
  [`\\bevery other ${WEEKDAY}\\b`, (day) => `每2周${weekdayOf(day)}`],
  [
    `\\bevery ${COUNT} (day|week|month|year)s?\\b`,
    (count, unit) => `每${countOf(count)}${EVERY[unit.toLowerCase()]}`,
  ],
  [
    '\\bevery (day|week|month|year)\\b',
    (unit) => `每${EVERY[unit.toLowerCase()]?.replace('个', '')}`,
  ],
  ['\\bevery (morning|afternoon|evening|night)\\b', (part) => `每天${partOf(part)}`],
  [`\\bevery ${WEEKDAY}s?\\b`, (day) => `每${weekdayOf(day)}`],

  ['\\btonight\\b', () => '今晚'],
  ['\\bthis (morning|afternoon|evening)\\b', (part) => `今天${partOf(part)}`],
  ['\\b(?:(?<=day |tomorrow )|in the )(morning|afternoon|evening|night)\\b', partOf],
  ['\\b(?:the )?day after tomorrow\\b', () => '后天'],
  ['\\btomorrow\\b', () => '明天'],
  ['\\btoday\\b', () => '今天'],
  [
    `\\b${DAY} ?[-–—] ?${DAY} ${MONTH}\\b`,
    (from, to, month) => `${dateOf('', month, from)}到${to}日`,
  ],
  [
    `\\b(?:(?:on )?${WEEKDAY},? )?(?:on )?(?:the )?${DAY} (?:of )?${MONTH}\\b(?:,? (\\d{4})\\b)?`,
    (_, day, month, year) => dateOf(year, month, day),
  ],
  [
    `\\b(?:(?:on )?${WEEKDAY},? )?(?:on )?${MONTH} ${DAY}\\b(?:,? (\\d{4})\\b)?`,
    (_, month, day, year) => dateOf(year, month, day),
  ],
  ['\\b(?:on )?the (\\d{1,2})(?:st|nd|rd|th)\\b', (day) => `${day}号`],
  // "Sun" alone is a weekday only where nothing follows that it could belong to: "buy sun cream".
  [
    `\\b(?:on )?(next |this )?${WEEKDAY}\\b(?:(?<=day)|(?<=(?:on|next|this) \\w+)|(?= *(?:$|[,\\d–-]|[早下晚中]|(?:at|to|from)\\b)))`,
    (which, day) => `${{ n: '下', t: '这' }[which.charAt(0).toLowerCase()] ?? ''}${weekdayOf(day)}`,
  ],
  ['\\bnext week\\b', () => '下周'],
  ['\\bnext month\\b', () => '下个月'],
  ...Object.entries(FESTIVALS).map(([name, chinese]): [string, Translate] => [
    `\\b(?:(?:on|at) )?(?:${name})(?= *(?:$|[,\\d晚]|at\\b))`,
    () => chinese,
  ]),

  ['\\b(?:from|by|on) (?=[\\d周下这明今])', () => ''],
  [' ?(?:,|and|&) ?(?=周)', () => '和'],
  [' (?:to|till|until|through) (?=[\\d周下这明])| ?[-–—] ?(?=\\d{1,2}月|周)', () => '到'],
  ['(?<=月\\d{1,2}日) ?[-–—] ?(\\d{1,2})\\b(?!:)', (day) => `到${day}日`],
];

const RULES = PHRASES.map(([pattern, translate]) => ({
  pattern: new RegExp(pattern, 'gi'),
  translate,
}));

/** What stands in an English line, and the Chinese that it is read as. */
export function* chinesePhrases(
  line: () => string,
): Generator<{ index: number; length: number; chinese: string }> {
  for (const { pattern, translate } of RULES) {
    // From the last to the first, so that the places of the others stay the same.
    for (const match of [...line().matchAll(pattern)].reverse()) {
      const parts = match.slice(1).map((part = '') => part);
      yield { index: match.index, length: match[0].length, chinese: translate(...parts) };
    }
  }
}

function countOf(count = ''): string {
  const number = COUNTS.indexOf(count.toLowerCase());
  return number < 0 ? count : String(Math.max(number, 1));
}

function lengthOf(count = '', unit = ''): string {
  return `${countOf(count)}${UNITS[unit.slice(0, 2).toLowerCase()]}`;
}

function weekdayOf(name = ''): string {
  return `周${'日一二三四五六'.charAt(WEEKDAYS.indexOf(name.slice(0, 2).toLowerCase()))}`;
}

function partOf(name = ''): string {
  return PARTS[name.toLowerCase()] ?? '晚上';
}

function dateOf(year = '', month = '', day = ''): string {
  const number = MONTHS.indexOf(month.slice(0, 3).toLowerCase()) + 1;
  return `${year && `${year}年`}${number}月${day}日`;
}

function isIn(word = ''): boolean {
  return word.toLowerCase() === 'in';
}
