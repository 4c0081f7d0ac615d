import { type DateText, parseDate } from '@/base/dates';
import { counted } from '@/base/language/counted';
import { daysToGo } from '@/base/language/inDays';
import type { Lang } from '@/base/language/lang';
import { shortDate } from '@/base/language/shortDate';
import { onceInARow } from '@/base/once';
import { open } from '@/core/navigation';
import { breakName } from '@/daily/calendar/festivals/holidayAhead';
import { holidayPlan } from '@/daily/calendar/festivals/holidayPlan';
import { holidays } from '@/daily/calendar/screens/holidays/tool';
import { byScore, joined, type Search } from '../result';
import { namesOf, scoreIn } from './festivals';

const MOST_HOLIDAYS = 2;
/** They ask for the days off of a festival, or of the next ones. */
const DAYS_OFF =
  /放假(?:几天|安排|通知|时间)?$|放几天假?$|休几天$|假期$|调休$|[连长]假$|(?:^| )(?:(?:next (?:public )?)?holidays?|break|days? off|long weekend)$/;

/** The next holidays, by the festivals that they are for. */
export const searchHolidays: Search = ({ rest, year, today, lang }, scoreOf) => {
  const festival = rest.replace(DAYS_OFF, '');
  const found = comingHolidays(today).map((holiday) => {
    const score = festival ? scoreIn(scoreOf, festival, holiday.names) : 100;
    // Who doesn't ask for the days off wants the festival itself first.
    return { ...holiday, score: score && festival !== rest ? 100 : score - 1 };
  });
  return found
    .filter(({ score, to }) => score > 0 && to.startsWith(year))
    .sort(byScore)
    .slice(0, MOST_HOLIDAYS)
    .map(({ name, from, to, days, status, daysLeft, score }) => ({
      key: `holiday-${from}`,
      score,
      title: breakName(lang, name),
      subtitle: () =>
        joined(
          [...new Set([from, to])]
            .map((date) => dayIn(lang, date))
            .join(lang === 'en' ? ' – ' : '–'),
          lang === 'en' ? `${counted(days, 'day')} off` : `共 ${days} 天`,
          status === 'ongoing' ? (lang === 'en' ? 'on now' : '正在放') : daysToGo(daysLeft, lang),
        ),
      open: () => open(holidays, { year: parseDate(to).year }),
    }));
};

/** "06/19" or "Fri, Jun 19" */
const dayIn = (lang: Lang, date: DateText): string =>
  lang === 'en' ? shortDate(lang, date) : date.slice(5).replace('-', '/');

/** The next of each holiday. Two may share a break. */
const comingHolidays = onceInARow((today) => {
  const { year } = parseDate(today);
  return (
    [year, year + 1]
      // Without the leave plans, which take longest and aren't shown here.
      .flatMap((each) => holidayPlan(each, today, { maxLeave: 0 }).holidays)
      .filter(({ status }) => status !== 'past')
      .filter(({ name }, index, all) => all.findIndex((holiday) => holiday.name === name) === index)
      .map((holiday) => ({
        ...holiday,
        names: holiday.name.split('、').flatMap(namesOf),
      }))
  );
});
