import { type DateText, parseDate } from '@/base/dates';
import { counted } from '@/base/language/counted';
import { daysToGo } from '@/base/language/inDays';
import type { Lang } from '@/base/language/lang';
import { shortDate } from '@/base/language/shortDate';
import { onceInARow } from '@/base/once';
import { open } from '@/core/navigation';
import { nameIn } from '@/daily/calendar/englishNames';
import { festivalInfo } from '@/daily/calendar/festivals/festivals';
import { breakName } from '@/daily/calendar/festivals/holidayAhead';
import { holidayPlan, type PlannedHoliday } from '@/daily/calendar/festivals/holidayPlan';
import { holidays } from '@/daily/calendar/screens/holidays/tool';
import { otherNamesOf } from '../festivalNames';
import { scoreText } from '../match';
import { normalize } from '../normalize';
import { byScore, joined, type Search } from '../result';

const MOST_HOLIDAYS = 2;
/** These words ask for a holiday, or for all of them. */
const ASKING = [
  ...['holiday', 'break', 'day off', 'days off', 'long weekend'],
  ...['放假', '假期', '放几天', '休几天', '调休', '连休', '连假', '长假', '黄金周'],
];

/** A holiday under all that people call it. */
interface Coming extends PlannedHoliday {
  names: readonly string[];
}

export const searchHolidays: Search = ({ text, today, lang }) => {
  const asksForAll = scoreText(text, ASKING) > 80;
  const asksForDays = ASKING.some((word) => text.includes(word));
  const found = comingHolidays(today)
    .map((holiday) => {
      // Who doesn't ask for the days off wants the festival itself first.
      const score = scoreText(text, holiday.names, ASKING) - (asksForDays ? 0 : 5);
      return { ...holiday, score: asksForAll ? 100 : score };
    })
    .filter(({ score }) => score >= 55)
    .sort(byScore);
  return found.slice(0, MOST_HOLIDAYS).map(({ name, from, to, days, status, daysLeft, score }) => ({
    key: `holiday-${from}`,
    score,
    title: breakName(lang, name),
    subtitle: () =>
      joined(
        [...new Set([from, to])].map((date) => dayIn(lang, date)).join(lang === 'en' ? ' – ' : '–'),
        lang === 'en' ? `${counted(days, 'day')} off` : `共 ${days} 天`,
        status === 'ongoing' ? (lang === 'en' ? 'on now' : '正在放') : daysToGo(daysLeft, lang),
      ),
    open: () => open(holidays, { year: Number(from.slice(0, 4)) }),
  }));
};

/** "06/19" or "Fri, Jun 19" */
const dayIn = (lang: Lang, date: DateText): string =>
  lang === 'en' ? shortDate(lang, date) : date.slice(5).replace('-', '/');

/** The next of each holiday. */
const comingHolidays = onceInARow((today): Coming[] => {
  const { year } = parseDate(today);
  return (
    [year, year + 1]
      // Without the leave plans, which take longest and aren't shown here.
      .flatMap((each) => holidayPlan(each, today, { maxLeave: 0 }).holidays)
      .filter(({ status }) => status !== 'past')
      .filter(({ name }, index, all) => all.findIndex((holiday) => holiday.name === name) === index)
      .map((holiday) => ({ ...holiday, names: namesOf(holiday.name).map(normalize) }))
  );
});

/** Two holidays may share a break. */
function namesOf(name: string): string[] {
  return name.split('、').flatMap((part) => {
    // 清明节 is another name of 清明.
    const { name: own = part, aliases = [] } = festivalInfo(part) ?? {};
    return [part, own, nameIn('en', part), ...aliases, ...otherNamesOf(own)];
  });
}
