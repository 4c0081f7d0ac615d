/** The readers of dates know Chinese alone. */
const IN_CHINESE: ReadonlyMap<string, string> = new Map([
  ['today', '今天'],
  ['todays', '今天'],
  ['tonight', '今天'],
  ['tomorrow', '明天'],
  ['day after tomorrow', '后天'],
  ['after tomorrow', '后天'],
  ['yesterday', '昨天'],
  ['weekend', '周末'],
  ['next weekend', '下周末'],
  ['next week', '下周'],
  ['next month', '下个月'],
  ['leap month', '闰月'],
  ['full moon', '农历十五'],
  ['new moon', '农历初一'],
  ...['sun', 'mon', 'tues', 'wednes', 'thurs', 'fri', 'satur'].flatMap((name, day) => {
    const weekday = `周${'日一二三四五六'.charAt(day)}`;
    return [
      [`${name}day`, weekday],
      [`next ${name}day`, `下${weekday}`],
      [`${name}day next week`, `下${weekday}`],
    ] as const;
  }),
]);

const MONTHS =
  'january february march april may june july august september october november december'.split(
    ' ',
  );
const UNITS: Readonly<Record<string, string>> = {
  day: '天',
  week: '周',
  month: '个月',
  year: '年',
};

/** "nov 2", "2nd november" and "november 2nd, 2026", without the blanks beside numbers. */
const DAY =
  /^(?:(\d{1,2})(?:(?:st|nd|rd|th) )?)?([a-z]{3,9})\.?(\d{1,2}?)?(?:st|nd|rd|th)?,?(\d{4})?$/;
/** "in 3 days" and "100 days from today" */
const AHEAD = /^(?:in)?(\d{1,4})(day|week|month|year)s?(?: (?:from now|from today|later))?$/;

/** A date in English as Chinese says it. */
export function inChinese(text: string): string | undefined {
  // The next full moon is the one that comes, but next Friday isn't Friday.
  return (
    IN_CHINESE.get(text) ??
    IN_CHINESE.get(text.replace(/^next /, '')) ??
    monthDay(text) ??
    ahead(text)
  );
}

/** "nov 2" as 11月2日. */
function monthDay(text: string): string | undefined {
  const [, before, name = '', after, year] = DAY.exec(text) ?? [];
  const month = MONTHS.findIndex((each) => name && each.startsWith(name)) + 1;
  const day = before ?? after;
  return month && day ? `${year ? `${year}年` : ''}${month}月${day}日` : undefined;
}

function ahead(text: string): string | undefined {
  const [, count, unit = ''] = AHEAD.exec(text) ?? [];
  return count && `${count}${UNITS[unit]}后`;
}
