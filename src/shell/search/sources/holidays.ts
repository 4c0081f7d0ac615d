import { addDays, type DateText } from '@/base/dates';
import { counted } from '@/base/language/counted';
import { daysToGo } from '@/base/language/inDays';
import type { Lang } from '@/base/language/lang';
import { shortDate } from '@/base/language/shortDate';
import { onceInARow } from '@/base/once';
import { open } from '@/core/navigation';
import { nameIn } from '@/daily/calendar/englishNames';
import { festivalInfo, festivalsOnDate, resolveName } from '@/daily/calendar/festivals/festivals';
import { breakName } from '@/daily/calendar/festivals/holidayAhead';
import { holidayPlan, type PlannedHoliday } from '@/daily/calendar/festivals/holidayPlan';
import { holidayYears, isOffDay } from '@/daily/calendar/festivals/holidays';
import { holidays } from '@/daily/calendar/screens/holidays/tool';
import { withoutYear } from '../days/askedYear';
import { daysAsked } from '../days/daysAsked';
import { otherNamesOf } from '../days/festivalNames';
import { meansLast } from '../days/lastOrNext';
import { asksForWork, elsewhere } from '../days/workAsked';
import { joined, nextFirst, type Search, type SearchResult } from '../result';
import { scoreText } from '../words/match';
import { normalize } from '../words/normalize';
import { latin } from '../words/patterns';
import { withoutQuestion } from '../words/questions';

const MOST_HOLIDAYS = 2;
/** Who asks for days off wants them rather than the festival, whatever they call it. */
const SURELY = 15;
const WITHIN = 95;
const LEAST = 55;
/** These words ask for a holiday, or for all of them. */
const ASKING = [
  ...['holiday', 'public holiday', 'break', 'day off', 'days off', 'off work', 'long weekend'],
  ...['people', 'get off', 'reopen', 'factories', 'banks', 'offices'],
  ...['放假', '假期', '放几天', '休几天', '调休', '连休', '连假', '长假', '黄金周', '上班', '补班'],
  ...['休假', '开工', '复工', '公众假期', '公共假期', '国定假日', '法定假日', '节假日'],
];
/** What people say when they ask for the next holiday, or for all of a year. */
const OF_ALL = new RegExp(
  [
    '公众|公共|国定|法定|放假|放|节?假[期日]?|节日|连休|小?长假|黄金周|调休|补班|休息?|上几天班|上班',
    '安排|时间|一览|表|日历|下一?[个次]|快|中国|大陆|国内|全国',
    latin(
      'public, bank, holidays?, break, off, long, weekends?, make ?up, work(?: ?days?|ing)?, back',
    ),
    latin(
      'list, schedule, calendar, dates, all, next, any, upcoming, china, chinese, people, saturdays?',
    ),
  ].join('|'),
  'g',
);
const BACK = /上班|[开复]工|\b(?:back|reopen|resume|open)\b/;

const NEXT = /下一?[个次]|\bnext\b/;

/** Who asks for the days that are worked in exchange. */
const MADE_UP = /补|调休|\bmake ?up\b|\bworking (?:saturday|sunday|weekend)/;

const TEXTS = {
  zh: {
    ofYear: (year: number) => `${year} 年放假安排`,
    unknown: '这一版岚书还没有收录',
    title: '放假安排',
    days: (days: number) => `共 ${days} 天`,
    now: '正在放',
    within: (name: string) => `${name}也放假`,
    madeUp: (days: string) => (days ? `${days} 补班` : '不调休，不补班'),
    back: (day: string) => `${day} 上班`,
    to: '–',
  },
  en: {
    ofYear: (year: number) => `Public holidays in China, ${year}`,
    unknown: 'This version of Lanshu doesn’t know them yet',
    title: 'Public holidays in China',
    days: (days: number) => `${counted(days, 'day')} off`,
    now: 'on now',
    within: (name: string) => `${name} included`,
    madeUp: (days: string) => (days ? `worked for it: ${days}` : 'no day is worked for it'),
    back: (day: string) => `back at work on ${day}`,
    to: ' – ',
  },
};

/** Something that has days off, under all that people call it. */
interface Named {
  name: string;
  names: readonly string[];
}

interface Holiday extends PlannedHoliday, Named {
  /** The other festivals that lie within it: 除夕. */
  within: readonly Named[];
}

/** The days off of a holiday that is asked for, of a month, or of a whole year. */
export const searchHolidays: Search = ({ text: typed, today, lang }) => {
  const { year, rest } = withoutYear(typed, today);
  const text = rest
    .replace(/(?<=[放休])了/, '')
    .replace(/(?<=[放休])(?:多少|[一二三五七八九\d])天/, '几天')
    .replace(/^(?:过完?)?年后/, '春节');
  const others = elsewhere(text, lang);
  if (others) return [onlyChina(others, lang)];
  const asksForDays = asksForWork(text);
  const about = text.replace(OF_ALL, ' ').trim();
  const asksForAll = asksForDays && withoutQuestion(about) === '';
  const isMadeUp = MADE_UP.test(text);
  if (asksForAll && year && !isMadeUp) return [wholeYear(year, today, lang)];
  const days = asksForDays ? daysAsked(`${about}假`, /假$/, { today, soon: 0 }) : null;
  const scoreOf = ({ from, to, names, within, makeupWorkdays, status }: Holiday): number => {
    if (status === 'ongoing' && NEXT.test(text)) return 0;
    if (asksForAll) return isMadeUp && makeupWorkdays.length === 0 ? 0 : 100;
    if (days && from <= days.to && days.from <= to) return WITHIN;
    const score = scoreText(text, [...names, ...within.flatMap((each) => each.names)], ASKING);
    // Who doesn't ask for the days off wants the festival itself first.
    return score < LEAST ? 0 : Math.min(100, score + (asksForDays ? SURELY : -5));
  };
  return holidaysMeant(typed, year, today)
    .map((holiday) => {
      // One that is on now isn't over.
      const date = holiday.status === 'ongoing' ? today : holiday.from;
      return { holiday, score: scoreOf(holiday), date };
    })
    .filter(({ score }) => score > 0)
    .sort(nextFirst(today))
    .slice(0, MOST_HOLIDAYS)
    .map(({ holiday, score }) => ({
      key: `holiday-${holiday.from}`,
      score,
      title: breakName(lang, holiday.name),
      subtitle: () => holidayText(holiday, text, lang),
      open: () => open(holidays, { year: Number(holiday.from.slice(0, 4)) }),
    }));
};

/** When a holiday is, after what else is asked about it. */
function holidayText(holiday: Holiday, text: string, lang: Lang): string {
  const t = TEXTS[lang];
  const { to, days, status, daysLeft, within, makeupWorkdays } = holiday;
  const asked = within.find(({ names }) => names.some((name) => text.includes(name)));
  const isMadeUp = MADE_UP.test(text);
  return joined(
    asked && t.within(nameIn(lang, asked.name)),
    isMadeUp && t.madeUp(makeupWorkdays.map((date) => dayIn(lang, date)).join(', ')),
    !isMadeUp && BACK.test(text) && t.back(dayIn(lang, firstWorkdayAfter(to))),
    spanOf(holiday, lang),
    t.days(days),
    status === 'ongoing' && t.now,
    status === 'upcoming' && daysToGo(daysLeft, lang),
  );
}

const wholeYear = (year: number, today: DateText, lang: Lang): SearchResult => ({
  key: `holidays-${year}`,
  score: 100,
  title: TEXTS[lang].ofYear(year),
  subtitle: () =>
    joined(
      ...holidaysMeant('', year, today).map(
        (holiday) => `${nameIn(lang, holiday.name)} ${spanOf(holiday, lang)}`,
      ),
    ) || TEXTS[lang].unknown,
  open: () => open(holidays, { year }),
});

const onlyChina = (others: string, lang: Lang): SearchResult => ({
  key: 'holidays-elsewhere',
  score: 100,
  title: TEXTS[lang].title,
  subtitle: () => others,
  open: () => open(holidays, {}),
});

function firstWorkdayAfter(date: DateText): DateText {
  const next = addDays(date, 1);
  return isOffDay(next) ? firstWorkdayAfter(next) : next;
}

const spanOf = ({ from, to }: PlannedHoliday, lang: Lang): string =>
  [...new Set([from, to])].map((date) => dayIn(lang, date)).join(TEXTS[lang].to);

/** "06/19" or "Fri, Jun 19" */
const dayIn = (lang: Lang, date: DateText): string =>
  lang === 'en' ? shortDate(lang, date) : date.slice(5).replace('-', '/');

/** Those of the year that is named, or else the next of each, or its last where a question means that one. */
function holidaysMeant(text: string, year: number | null, today: DateText): Holiday[] {
  const all = announcedOn(today);
  if (year) return all.filter(({ from }) => from.startsWith(`${year}`));
  const ahead = all.filter(({ status }) => status !== 'past');
  return ahead
    .filter(({ name }, index) => ahead.findIndex((holiday) => holiday.name === name) === index)
    .map((next) => {
      const last = all.findLast(({ name, status }) => name === next.name && status === 'past');
      return last && meansLast(text, { today, last: last.from, next: next.from }) ? last : next;
    });
}

const announcedOn = onceInARow((today): Holiday[] =>
  holidayYears()
    // Without the leave plans, which take longest and aren't shown here.
    .flatMap((year) => holidayPlan(year, today, { maxLeave: 0 }).holidays)
    .map((holiday) => {
      const days = Array.from({ length: holiday.days }, (_, day) => addDays(holiday.from, day));
      const own = holiday.name.split('、').map((name) => resolveName(name) ?? name);
      const within = days.flatMap(festivalsOnDate).filter((name) => !own.includes(name));
      // Two holidays may share a break.
      const names = holiday.name.split('、').flatMap(namesOf);
      return { ...holiday, names, within: within.map((name) => ({ name, names: namesOf(name) })) };
    }),
);

function namesOf(festival: string): string[] {
  // 清明节 is another name of 清明.
  const { name = festival, aliases = [] } = festivalInfo(festival) ?? {};
  const names = [festival, name, nameIn('en', festival), ...aliases, ...otherNamesOf(name)];
  return names.map(normalize);
}
