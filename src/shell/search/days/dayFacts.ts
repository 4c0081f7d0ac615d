import { type DateText, daysBetween, parseDate, weekdayOf } from '@/base/dates';
import { inDays } from '@/base/language/inDays';
import type { Lang } from '@/base/language/lang';
import { shortWeekday } from '@/base/language/weekday';
import { anniversaryMarks } from '@/daily/birthdays/anniversaryMarks';
import { type DayInfo, dayInfo, type IsoWeek, isoWeek } from '@/daily/calendar/dayInfo';
import { nameIn } from '@/daily/calendar/englishNames';
import { festivalsOnDate } from '@/daily/calendar/festivals/festivals';
import { breakName } from '@/daily/calendar/festivals/holidayAhead';
import { holidayYearAnnounced } from '@/daily/calendar/festivals/holidays';
import { jieQiTable, lunarMoment, termsAround } from '@/daily/calendar/lunarLibrary';
import { type Moon, moonOf } from '@/daily/calendar/moons';
import { eventOccurrences } from '@/daily/events/recurrence';
import { joined, lunarText, type SearchQuery } from '../result';

const TEXTS = {
  zh: {
    workday: '调休，要上班',
    asUsual: (isWeekend: boolean) => (isWeekend ? '周末，不补班' : '中国大陆照常上班'),
    unknown: '没有收录那年的放假安排',
    elsewhere: '这里只有中国大陆的放假安排，没有其他地方的',
    counted: (name: string, day: number) => `${name}第 ${day} 天`,
    week: ({ year, week }: IsoWeek) => `${year} 年第 ${week} 周`,
    moon: ({ name, seen }: Moon) => `${name}，${seen.zh}`,
    terms: (name: string, next: string, date: DateText) => `${name}，下一个是${next} ${date}`,
  },
  en: {
    workday: 'a workday in China, to make up for a holiday',
    asUsual: (isWeekend: boolean) =>
      isWeekend ? 'no public holiday in China, but a weekend' : 'no public holiday in China',
    unknown: 'this version doesn’t know China’s holidays of that year',
    elsewhere: 'Lanshu has the holidays of mainland China only',
    counted: (name: string, day: number) => `${name}, day ${day}`,
    week: ({ year, week }: IsoWeek) => `week ${week} of ${year}`,
    moon: ({ seen }: Moon) => `the moon: ${seen.en}`,
    terms: (name: string, next: string, date: DateText) => `${name}, then ${next} on ${date}`,
  },
};

const OF_WORK =
  /班|假|休|[开复]工|营业|银行|放(?![生学心松下大弃屁疗血])|\b(?:holidays?|off|work|working|workday|offices?|factor(?:y|ies)|closed|open|reopen|long weekends?)\b/;
/** Those who live there have other holidays, and so have those who ask whether one of these is off. */
const ELSEWHERE =
  /台湾|香港|澳门|新加坡|马来西亚|大马|美国|加拿大|英国|澳洲|日本|韩国|228|二二八|双十(?!一|二)|光复节|复活节|受难|\b(?:taiwan|hong kong|hk|macau|singapore|sg|malaysia|us|usa|american|uk|british|canad(?:a|ian)|australian?|japan(?:ese)?|korean?|easter|good friday)\b/;
/** Holidays of other places on days that the app doesn't know. */
const UNKNOWN =
  /开斋|斋月|哈芝|屠妖|排灯|卫塞|大宝森|\b(?:(?:anzac|australia|victoria|canada|waitangi|memorial|presidents|martin luther king|mlk) day|juneteenth|canadian thanksgiving|thanksgiving (?:in )?canada|ramadan|passover|hanukkah|songkran|pongal|vesak|wesak|deepavali|diwali|hari raya|eid|thaipusam)\b/;

/** What is told of a day only to those who ask for it. */
const FURTHER: readonly (readonly [asked: RegExp, tell: (day: DayInfo, lang: Lang) => string])[] = [
  [
    /[几数第][九伏]/,
    ({ sanFu, shuJiu }, lang) => {
      const count = sanFu ?? shuJiu;
      return count ? TEXTS[lang].counted(nameIn(lang, count.name), count.index) : '';
    },
  ],
  [
    /第几个?周|\b(?:week number|(?:what|which) week)\b/,
    ({ date }, lang) => TEXTS[lang].week(isoWeek(date)),
  ],
  [/节气|\bsolar terms?\b/, ({ date }, lang) => termsOn(date, lang)],
  [/月相|月亮|\bmoon\b/, ({ lunar }, lang) => TEXTS[lang].moon(moonOf(lunar.day))],
];

/** Whether it is asked who works and who doesn't. */
export const asksForWork = (text: string): boolean => OF_WORK.test(text);

/** What is said to those who ask for the holidays of other places. */
export const elsewhere = (text: string, lang: Lang): string | undefined =>
  UNKNOWN.test(text) || (asksForWork(text) && ELSEWHERE.test(text))
    ? TEXTS[lang].elsewhere
    : undefined;

/** Who asks for the days off may ask for a day that isn't one. */
export function workOn(date: DateText, text: string, lang: Lang): string | undefined {
  const t = TEXTS[lang];
  const other = elsewhere(text, lang);
  if (other) return other;
  const { dayOff, weekday, year } = dayInfo(date);
  if (dayOff) return dayOff.name ? breakName(lang, dayOff.name) : t.workday;
  if (!asksForWork(text)) return undefined;
  return holidayYearAnnounced(year) ? t.asUsual(weekday % 6 === 0) : t.unknown;
}

/** What a row says of its day: both calendars, whether it is free, its festivals, and what the user has planned. */
export function dayFacts(date: DateText, query: SearchQuery): string {
  const { text, today, lang } = query;
  const info = dayInfo(date);
  const { lunar } = info;
  const work = workOn(date, text, lang);
  const isFirst = asksForWork(text);
  return joined(
    ...FURTHER.map(([asked, tell]) => asked.test(text) && tell(info, lang)),
    isFirst && work,
    lunarText(`${lunar.monthText}${lunar.dayText}`, lang),
    shortWeekday(lang, weekdayOf(date)),
    inDays(daysBetween(today, date), lang),
    !isFirst && work,
    ...festivalsOnDate(date).map((name) => nameIn(lang, name) + timeOf(name, date)),
    ...plansOn(date, query),
  );
}

/** The user's own events and birthdays on a day. */
export function plansOn(
  date: DateText,
  { lang, events, anniversaries }: Pick<SearchQuery, 'lang' | 'events' | 'anniversaries'>,
): string[] {
  const planned = events.filter((event) => !eventOccurrences(event, date, date).next().done);
  const birthdays = anniversaryMarks(anniversaries, date, date, lang)[date] ?? [];
  return [
    ...planned.map(({ title, allDay, start }) => (allDay || !start ? title : `${start} ${title}`)),
    ...birthdays.map(({ label }) => label),
  ];
}

function termsOn(date: DateText, lang: Lang): string {
  const { year, month, day } = parseDate(date);
  // The term that begins on this day is its own.
  const { prev, next } = termsAround(lunarMoment(year, month, day, 23, 59));
  return TEXTS[lang].terms(nameIn(lang, prev.name), nameIn(lang, next.name), next.date);
}

/** " 09:46" for a solar term, which begins at an instant; nothing for other festivals. */
export function timeOf(festival: string, date: DateText): string {
  const term = jieQiTable(parseDate(date).year).find(({ name }) => name === festival);
  return term ? ` ${term.time}` : '';
}
