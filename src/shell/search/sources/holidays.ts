import { parseDate } from '@/base/dates';
import { counted } from '@/base/language/counted';
import { open } from '@/core/navigation';
import { nameIn } from '@/daily/calendar/calendarNames';
import { holidayPlan } from '@/daily/calendar/festivals/holidayPlan';
import { holidays } from '@/daily/calendar/screens/holidays/tool';
import { normalize, scoreText } from '../match';
import { daysAhead, joined, type Search } from '../result';

const MOST_HOLIDAYS = 2;
/** These words ask for a holiday, or for all of them. */
const HOLIDAY_WORDS = ['holiday', 'break', '放假', '假期', '放几天', '休几天', '调休'];

export const searchHolidays: Search = ({ text, today, lang }) => {
  const { year } = parseDate(today);
  // Without the leave plans, which take longest and aren't shown here.
  const coming = [year, year + 1]
    .flatMap((each) => holidayPlan(each, today, { maxLeave: 0 }).holidays)
    .filter(({ status }) => status !== 'past');
  const found = coming.filter(
    ({ name }, index) =>
      isMeant(text, name) && coming.findIndex((holiday) => holiday.name === name) === index,
  );
  return found.slice(0, MOST_HOLIDAYS).map(({ name, from, to, days, status, daysLeft }) => ({
    key: `holiday-${from}`,
    title: lang === 'en' ? `${nameIn(lang, name)} break` : `${name}放假`,
    subtitle: () =>
      joined(
        `${from.slice(5).replace('-', '/')}–${to.slice(5).replace('-', '/')}`,
        lang === 'en' ? `${counted(days, 'day')} off` : `共 ${days} 天`,
        status === 'ongoing' ? (lang === 'en' ? 'on now' : '正在放') : daysAhead(daysLeft, lang),
      ),
    open: () => open(holidays, { year: Number(from.slice(0, 4)) }),
  }));
};

/** Two holidays may share a break, and each has its English name. */
function namesOf(name: string): string[] {
  const parts = [name, ...name.split('、')];
  return [...parts, ...parts.map((part) => nameIn('en', part))];
}

function isMeant(text: string, name: string): boolean {
  if (scoreText(text, namesOf(name).map(normalize)) >= 60) return true;
  return HOLIDAY_WORDS.some(
    (word) =>
      text.endsWith(word) &&
      namesOf(name).some((each) => normalize(each).includes(text.slice(0, -word.length))),
  );
}
