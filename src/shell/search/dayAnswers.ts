/*
 * Answers questions about the almanac, the week and the double-hours of a day with a single line
 * in Chinese or English. The answers made by `ofDay` share one path: the day is read from the
 * text, or else today is taken, `dayName` puts it in front, and the given teller supplies the
 * rest. The answers about the week, a double-hour and the next lucky days build their lines
 * themselves and return no `at`. Nothing is kept between calls; the present hour comes from
 * `app()`.
 */
import { addDays, type DateText, daysBetween, parseTime, timeOfMinutes } from '@/base/dates';
import { capitalized } from '@/base/language/capitalized';
import { nearDay } from '@/base/language/inDays';
import type { Lang } from '@/base/language/lang';
import { dateInFigures } from '@/base/language/shortDate';
import { app } from '@/core/state';
import { almanacOf, dayLuckOf, hoursOf } from '@/daily/calendar/almanac/dayAlmanac';
import { dayInfo } from '@/daily/calendar/dayInfo';
import { activitiesIn, nameIn } from '@/daily/calendar/englishNames';
import { weekGrid } from '@/daily/calendar/grids';
import { SHICHEN, shichenOf } from '@/daily/calendar/hours/shichen';
import { ANIMALS } from '@/daily/calendar/zodiac';
import { sentence } from '@/daily/events/sentence/sentence';
import { readTime } from '@/daily/events/sentence/time';
import type { Answer } from './feature';
import { joined, type SearchQuery } from './result';
import { dayIn, daysIn, spanFrom } from './spanAsked';

/** What the almanac says of the day that somebody asks about, or of today. */
const ofDay =
  (tell: (date: DateText, lang: Lang) => string) =>
  (query: SearchQuery): Answer => {
    const { text, today, lang } = query;
    const date = dayIn(text, today) ?? today;
    // Chinese needs no separator here, since `dayName` already ends in a space or a bracket where
    // one is wanted: "明天" runs straight on, "12/30 周三 " doesn't.
    const line = `${dayName(date, query)}${lang === 'zh' ? '' : ': '}${tell(date, lang)}`;
    return { line: capitalized(line), at: { date } };
  };

/**
 * Cut before the names are translated, so that the line stays short; English words take more room.
 */
const MOST_ACTIVITIES = { zh: 5, en: 3 };

export const activitiesOfDay = ofDay((date, lang) => {
  const luck = dayLuckOf(date);
  const [yi, ji] = (['yi', 'ji'] as const).map((kind) =>
    activitiesIn(lang, kind, luck[kind].slice(0, MOST_ACTIVITIES[lang])).join(
      lang === 'zh' ? '、' : ', ',
    ),
  );
  if (lang === 'en') return joined(yi && `good for ${yi}`, ji && `avoid ${ji}`);
  // An empty list of good activities is told in Chinese as a fact of its own, while the English
  // line above just leaves that half out.
  return joined(yi ? `宜${yi}` : '诸事不宜', ji && `忌${ji}`);
});

export const pathOfDay = ofDay((date, lang) => {
  const { tianShen, tianShenType } = dayLuckOf(date);
  if (lang === 'zh') return `${tianShen}值神，是${tianShenType}日`;
  return tianShenType === '黄道' ? 'a lucky day (yellow path)' : 'not a lucky day (black path)';
});

export const luckyHoursOfDay = ofDay((date, lang) => {
  const spans: { from: number; to: number }[] = [];
  // The first double-hour is that of the coming night.
  const [first, ...others] = hoursOf(date);
  // The coming night goes last, so that the hours read from morning to night and a lucky 21–23 can
  // join what follows it.
  for (const { luck, range } of first ? [...others, first] : others) {
    const from = Number(range.slice(0, 2));
    // Wraps at midnight: a range from 23 ends at 1, not 25.
    const to = (from + 2) % 24;
    const last = spans.at(-1);
    if (luck !== '吉') continue;
    // Neighbours are merged: lucky ranges from 5 and from 7 give 5–7, then 5–9. An unlucky one
    // between them leaves a gap, so the next lucky one starts a new span.
    if (last?.to === from) last.to = to;
    else spans.push({ from, to });
  }
  const hours = spans.map(({ from, to }) => `${from}–${to}`);
  return lang === 'zh' ? `吉时：${hours.join('、')} 点` : `lucky hours ${hours.join(', ')}`;
});

export const directionsOfDay = ofDay((date, lang) => {
  const { cai, xi, fu } = almanacOf(date).positions;
  return lang === 'zh'
    ? `财神${cai}，喜神${xi}，福神${fu}`
    : `wealth ${nameIn('en', cai)}, joy ${nameIn('en', xi)}, fortune ${nameIn('en', fu)}`;
});

export const unbornOfDay = ofDay((date, lang) => {
  const { taiShen } = almanacOf(date);
  return lang === 'zh' ? `胎神在${taiShen.replace(' ', '，')}` : taiShen;
});

export const weekOfDay = (query: SearchQuery): Answer => {
  const { text, today, lang } = query;
  const date = dayIn(text, today) ?? today;
  const { week } = weekGrid(date, 1).isoWeek;
  const day = dayName(date, query);
  return {
    line:
      lang === 'zh'
        ? `${day}在第 ${week} 周；月历上的周数在设置里打开`
        : `${capitalized(day)}: week ${week}. The settings can show the weeks in the calendar`,
  };
};

/** The double-hour that is named, or the one of the hour that is named, or the present one. */
export function doubleHour({ text, lang }: SearchQuery): Answer {
  // The index ties the two lists together: `SHICHEN` and `ANIMALS` must keep the same order. A
  // double-hour that is named wins over a time in the same text.
  const named = SHICHEN.find(
    ({ branch }, index) => text.includes(`${branch}时`) || text.includes(animalHour(index)),
  );
  const minutes = readTime(sentence(text), '00:00')?.start;
  // Compared with undefined because midnight is 0 minutes and still a time that somebody named.
  const time = minutes === undefined ? null : timeOfMinutes(minutes);
  const { branch, range } = named ?? shichenOf(time ? parseTime(time).hour : app().now.getHours());
  const hours = { zh: `${branch}时，${range}`, en: `${branch}, ${range}` }[lang];
  if (named) return { line: capitalized(hours) };
  return {
    line: lang === 'zh' ? `${time ? `${time} ` : '现在'}是${hours}` : `${time ?? 'Now'}: ${hours}`,
  };
}

/** "rat hour" */
const animalHour = (index: number): string =>
  `${nameIn('en', ANIMALS[index] ?? '').toLowerCase()} hour`;

const MOST_DAYS = 3;

/** The next days of the yellow path, which are good for undertakings of any kind. */
export function yellowDays({ text, today, lang }: SearchQuery): Answer {
  const { from, days } = daysIn(text, today) ?? spanFrom(text, today);
  const good: DateText[] = [];
  // Stops at the end of the span or at the third good day, whichever comes first. The first day of
  // the span counts too.
  for (let ahead = 0; ahead < days && good.length < MOST_DAYS; ahead += 1) {
    const date = addDays(from, ahead);
    if (dayLuckOf(date).tianShenType === '黄道') good.push(date);
  }
  const dates = good.map((date) => dateInFigures(lang, date));
  return {
    line:
      lang === 'zh'
        ? `黄道日：${dates.join('、')}；点开按要办的事选`
        : `Lucky days: ${dates.join(', ')}. Open it to choose by what you plan`,
  };
}

/** Before what is said of it: "明天", "12/30 周三 ", "正月初五（2/10 周三）" or "12/30 Wed". */
export function dayName(
  date: DateText,
  { text, today, lang }: Pick<SearchQuery, 'text' | 'today' | 'lang'>,
): string {
  // Who speaks of lunar days gets the lunar date even for tomorrow, so the near name is skipped.
  const near = LUNAR.test(text) ? undefined : nearDay(daysBetween(today, date), lang);
  const day = dateAsked(date, text, lang);
  return near ?? (day.endsWith('）') || lang === 'en' ? day : `${day} `);
}

/** With its lunar date for those who speak of lunar days. */
export function dateAsked(date: DateText, text: string, lang: Lang): string {
  const day = dateInFigures(lang, date);
  if (lang === 'en' || !LUNAR.test(text)) return day;
  const { monthText, dayText } = dayInfo(date).lunar;
  return `${monthText}${dayText}（${day}）`;
}

/**
 * One such character is enough, as in 初五. Without a `g` flag, `test` keeps no position from one
 * call to the next.
 */
const LUNAR = /初|廿|[正冬腊]月|[农阴]历/;
