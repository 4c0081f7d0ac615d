import { addDays, type DateText, daysBetween } from '@/base/dates';
import { capitalized } from '@/base/language/capitalized';
import { nearDay } from '@/base/language/inDays';
import type { Lang } from '@/base/language/lang';
import { dateInFigures } from '@/base/language/shortDate';
import { dayDirections } from '@/daily/calendar/almanac/compass';
import { dayLuckOf } from '@/daily/calendar/almanac/dayAlmanac';
import { dayInfo } from '@/daily/calendar/dayInfo';
import { activitiesIn, nameIn } from '@/daily/calendar/englishNames';
import { weekGrid } from '@/daily/calendar/grids';
import { dayIn } from '../days/dayNamed';
import { daysIn, firstDays, spanFrom } from '../days/spanAsked';
import { joined, type SearchQuery } from '../result';
import type { Answer } from './feature';

/** What the almanac says of the day that somebody asks about, or of today. */
export const ofDay =
  (tell: (date: DateText, lang: Lang, text: string) => string) =>
  (query: SearchQuery): Answer => {
    const { text, today, lang } = query;
    const date = dayIn(text, today) ?? today;
    const line = `${dayName(date, query)}${lang === 'zh' ? '' : ': '}${tell(date, lang, text)}`;
    return { line: capitalized(line), at: { date } };
  };

const MOST_ACTIVITIES = { zh: 5, en: 3 };

export const activitiesOfDay = ofDay((date, lang) => {
  const luck = dayLuckOf(date);
  const [yi, ji] = (['yi', 'ji'] as const).map((kind) =>
    activitiesIn(lang, kind, luck[kind].slice(0, MOST_ACTIVITIES[lang])).join(
      lang === 'zh' ? '、' : ', ',
    ),
  );
  if (lang === 'en') return joined(yi && `good for ${yi}`, ji && `avoid ${ji}`);
  return joined(yi ? `宜${yi}` : '诸事不宜', ji && `忌${ji}`);
});

const GODS = {
  cai: { zh: '财神', en: 'wealth' },
  xi: { zh: '喜神', en: 'joy' },
  fu: { zh: '福神', en: 'fortune' },
  yangGui: { zh: '阳贵人', en: 'patron by day' },
  yinGui: { zh: '阴贵人', en: 'patron by night' },
};

/** Where wealth, joy and fortune are, first the one that is asked for, or where one finds a patron. */
export const directionsOfDay = ofDay((date, lang, text) => {
  const isOfPatrons = /贵人|\b(?:patron|noble)/.test(text);
  const isAsked = (id: keyof typeof GODS) => Number(text.includes(GODS[id][lang]));
  return dayDirections(date)
    .filter(({ id }) => id.endsWith('Gui') === isOfPatrons)
    .sort((a, b) => ORDER.indexOf(a.id) - ORDER.indexOf(b.id))
    .sort((a, b) => isAsked(b.id) - isAsked(a.id))
    .map(
      ({ id, desc }) => `${GODS[id][lang]}${lang === 'zh' ? '' : ' '}${nameIn(lang, desc ?? '')}`,
    )
    .join(lang === 'zh' ? '，' : ', ');
});
const ORDER = Object.keys(GODS);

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

const MOST_DAYS = 3;

/** The next days of the yellow path, which are good for undertakings of any kind. */
export function yellowDays({ text, today, lang }: SearchQuery): Answer {
  const span = daysIn(text, today) ?? spanFrom(text, today);
  const good = firstDays(span, MOST_DAYS, (date) => dayLuckOf(date).tianShenType === '黄道');
  const dates = good.map((date) => dateInFigures(lang, date));
  return {
    line:
      lang === 'zh'
        ? `黄道日：${dates.join('、')}；点开按要办的事选`
        : `Lucky days: ${dates.join(', ')}. Open it to choose by what you plan`,
  };
}

/** The next of the two days on which temples are visited and no meat is eaten, for those who ask about them. */
export function firstAndFifteenth({ text, today, lang }: SearchQuery): Answer | null {
  if (!/初一|十五|吃素|(?<!\d)1st|first|vegetarian/.test(text)) return null;
  const next = (lunarDay: number): DateText => {
    let date = today;
    while (dayInfo(date).lunar.day !== lunarDay) date = addDays(date, 1);
    return date;
  };
  const dates = [next(1), next(15)].sort().map((date) => dateAsked(date, '农历', lang));
  return { line: lang === 'zh' ? `接下来：${dates.join('、')}` : `Next: ${dates.join(', ')}` };
}

/** Before what is said of it: "明天", "12/30 周三 ", "正月初五（2/10 周三）" or "12/30 Wed". */
export function dayName(
  date: DateText,
  { text, today, lang }: Pick<SearchQuery, 'text' | 'today' | 'lang'>,
): string {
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

const LUNAR = /初[一二三四五六七八九十几]|廿|[正冬腊]月|[农阴]历/;
