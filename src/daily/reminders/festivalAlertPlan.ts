/*
 * Plans the alerts for festivals and other special days. planFestivalAlerts walks from today
 * onwards, has itemsOn gather what the user wants to hear of a day, and makes one alert of its
 * names, until it has enough or reaches the horizon. The names stay in Chinese until textsOf
 * writes the title and body, except for those that TEXTS has already put into the user's language.
 * Alerts in the morning leave to the daily brief what it tells itself.
 */
import { addDays, type DateText, dateOf, dateText } from '@/base/dates';
import type { Lang } from '@/base/language/lang';
import { shortWeekday } from '@/base/language/weekday';
import type { ZhaiKey } from '@/core/fastDays';
import type { FestivalAlerts } from '@/core/festivalAlerts';
import { dayInfo, type LunarDateInfo } from '@/daily/calendar/dayInfo';
import { markedLunarDateIn, nameIn } from '@/daily/calendar/englishNames';
import { faithOfDay, ZHAI_KINDS } from '@/daily/calendar/festivals/faithDays';
import { festivalInfo, festivalsOnDate } from '@/daily/calendar/festivals/festivals';
import type { PlannedNotification } from './plannedNotification';

/** What there is to tell of a day, in this order. */
interface AlertDayItems {
  workday: string | null;
  festivals: readonly string[];
  jieqi: string | null;
  buddhist: readonly string[];
  taoist: readonly string[];
  zhai: string | null;
}

/** How many days ahead festivals are looked for. */
const HORIZON_DAYS = 60;
/**
 * The search goes day by day, so the nearest alerts get these places. Days without names take
 * none.
 */
const MOST_ALERTS = 12;
/** On the evening before, or on the day itself. */
const TIMES = { eve: '20:00', morning: '08:00' };

const TEXTS = {
  zh: {
    eve: '明天：',
    morning: '今天：',
    separator: '、',
    more: '等',
    workday: '调休上班',
    buddhist: (name: string) => name,
    taoist: (name: string) => name,
    // The first and the fifteenth go by their own lunar day, such as 初一; other fast days by the
    // name of their kind.
    fastDay: (zhai: ZhaiKey, { dayText }: LunarDateInfo) =>
      zhai === 'shuowang' ? dayText : ZHAI_KINDS[zhai].zh,
  },
  en: {
    eve: 'Tomorrow: ',
    morning: 'Today: ',
    separator: ', ',
    more: '…',
    workday: 'workday in China',
    // The names of these days are in Chinese.
    buddhist: (name: string) => `Buddhist feast ${name}`,
    taoist: (name: string) => `Taoist feast ${name}`,
    fastDay: (zhai: ZhaiKey, { day }: LunarDateInfo) =>
      zhai === 'shuowang' ? `day ${day} of the lunar month` : 'fast day',
  },
};

/** An alert for each of the next days that have something the user wants to be told of. */
export function planFestivalAlerts(
  now: Date,
  alerts: FestivalAlerts,
  { lang, briefOn }: { lang: Lang; briefOn: boolean },
): PlannedNotification[] {
  if (!alerts.on) return [];
  // An alert on the eve comes before the brief of the day, so it keeps everything.
  const wanted = alerts.timing === 'morning' && briefOn ? withoutCalendar(alerts) : alerts;
  const planned: PlannedNotification[] = [];
  const today = dateText(now);
  for (let ahead = 0; ahead <= HORIZON_DAYS && planned.length < MOST_ALERTS; ahead += 1) {
    const date = addDays(today, ahead);
    // On the eve, 2026-02-17 is told on 02-16 at 20:00; in the morning, on 02-17 at 08:00.
    const fireAt = dateOf(alerts.timing === 'eve' ? addDays(date, -1) : date, TIMES[alerts.timing]);
    // Later days may still be in time, so the search goes on. With alerts on the eve, today itself
    // is passed over here, as its moment was yesterday.
    if (fireAt <= now) continue;
    const names = namesOf(itemsOn(date, wanted, lang));
    if (names.length > 0) {
      const texts = textsOf(date, names, alerts.timing, lang);
      const id = `festival:${date}`;
      // On the device, countsAllDay lets an alert count until the midnight after it rings. One on
      // the eve thus ends before its word for tomorrow becomes wrong.
      planned.push({ id, kind: 'festival', date, fireAt, countsAllDay: true, names, ...texts });
    }
  }
  return planned;
}

/** What is wanted of a day, by kind. */
export function itemsOn(date: DateText, alerts: FestivalAlerts, lang: Lang = 'zh'): AlertDayItems {
  const t = TEXTS[lang];
  const { dayOff, jieQi } = dayInfo(date);
  // The order of these fields is the order of the names, and the first two names make the title.
  // Whether alerts are on at all isn't looked at here; the planner has done that.
  return {
    workday: alerts.workdays && dayOff?.type === 'workday' ? t.workday : null,
    festivals: festivalsOnDate(date).filter((name) => isWantedFestival(name, alerts)),
    jieqi: alerts.jieqi ? jieQi : null,
    buddhist: alerts.buddhist ? faithOfDay(date).buddhist.map(t.buddhist) : [],
    taoist: alerts.taoist ? taoistDaysOn(date).map(t.taoist) : [],
    zhai: alerts.zhai === 'off' ? null : fastDayOn(date, alerts.zhai, lang),
  };
}

/** Leaves out everything that the brief of the same morning tells already. */
function withoutCalendar(alerts: FestivalAlerts): FestivalAlerts {
  return { ...alerts, festivals: false, workdays: false, international: false, jieqi: false };
}

/** All names of a day, each once. */
function namesOf(items: AlertDayItems): string[] {
  // 清明 can be both a festival and a solar term; the set keeps it once, at its first place. Kinds
  // that are null are dropped after flattening.
  return [...new Set(Object.values(items).flat())].filter((name) => name !== null);
}

/** Of the solar terms, people keep 清明 and 冬至 as festivals. */
function isWantedFestival(name: string, { festivals, international }: FestivalAlerts): boolean {
  // A name without an entry has no kind and goes with the ordinary festivals.
  const { kind, alsoTraditional = false } = festivalInfo(name) ?? {};
  if (kind === 'solarTerm') return festivals && alsoTraditional;
  return kind === 'international' ? international : festivals;
}

function taoistDaysOn(date: DateText): string[] {
  const { sanYuan, wuLa } = faithOfDay(date);
  return [sanYuan, wuLa].filter((name) => name !== null);
}

function fastDayOn(date: DateText, zhai: ZhaiKey, lang: Lang): string | null {
  // The user follows one calendar of fast days, and the day is looked up in that one alone.
  return faithOfDay(date).zhai[zhai] ? TEXTS[lang].fastDay(zhai, dayInfo(date).lunar) : null;
}

function textsOf(
  date: DateText,
  names: string[],
  timing: FestivalAlerts['timing'],
  lang: Lang,
): Pick<PlannedNotification, 'title' | 'body'> {
  const t = TEXTS[lang];
  const { weekday, lunar } = dayInfo(date);
  const day = `${date} ${shortWeekday(lang, weekday)}`;
  // Faith days and workdays already have their words from TEXTS and come through as they are;
  // festivals and solar terms are translated here.
  const shown = names.map((name) => nameIn(lang, name));
  return {
    title: `${t[timing]}${shown.slice(0, 2).join(t.separator)}${names.length > 2 ? t.more : ''}`,
    body: `${day} · ${markedLunarDateIn(lang, lunar)} · ${shown.join(t.separator)}`,
  };
}
