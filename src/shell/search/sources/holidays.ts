import { parseDate } from '@/base/dates';
import { open } from '@/core/navigation';
import { holidayPlan } from '@/daily/calendar/festivals/holidayPlan';
import { holidays } from '@/daily/calendar/screens/holidays/tool';
import { normalize, scoreText } from '../match';
import { daysAhead, joined, type Search } from '../result';

const MOST_HOLIDAYS = 2;
/** These words ask for a holiday, or for all of them. */
const HOLIDAY_WORDS = ['放假', '假期', '放几天', '休几天', '调休'];

export const searchHolidays: Search = ({ text, today }) => {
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
    title: `${name}放假`,
    subtitle: () =>
      joined(
        `${from.slice(5).replace('-', '/')}–${to.slice(5).replace('-', '/')}`,
        `共 ${days} 天`,
        status === 'ongoing' ? '正在放' : daysAhead(daysLeft),
      ),
    open: () => open(holidays, { year: Number(from.slice(0, 4)) }),
  }));
};

function isMeant(text: string, name: string): boolean {
  if (scoreText(text, [name, ...name.split('、')].map(normalize)) >= 60) return true;
  return HOLIDAY_WORDS.some(
    (word) => text.endsWith(word) && name.includes(text.slice(0, -word.length)),
  );
}
