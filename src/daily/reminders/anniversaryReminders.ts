import { addDays, type DateText, dateOf, dateText, hm } from '@/base/dates';
import { inDays } from '@/base/language/inDays';
import type { Lang } from '@/base/language/lang';
import { shortDate } from '@/base/language/shortDate';
import { type Anniversary, isCalledBirthday, labelOf } from '@/daily/birthdays/anniversary';
import { solarBirthOf } from '@/daily/birthdays/birth/birth';
import { countedName } from '@/daily/birthdays/countText';
import { HORIZON_DAYS, milestonesBetween } from '@/daily/birthdays/countUp';
import { type AnniversaryWithNext, withNextDates } from '@/daily/birthdays/nextAnniversary';
import { dayInfo } from '@/daily/calendar/dayInfo';
import { lunarDateIn } from '@/daily/calendar/englishNames';
import { NOTIFY_HOUR } from '@/daily/events/reminderLeads';
import type { PlannedNotification } from './plannedNotification';

const TEXTS = {
  zh: {
    title: (name: string, days: number) => `${inDays(days, 'zh')}是${name}`,
    lunar: (date: string) => `（${date}）`,
    zodiacYear: ' · 本命年',
    milestone: (name: string, n: number) => `今天是「${name}」第 ${n} 天`,
    sinceBirth: (date: DateText) => `从出生 ${date} 起算（当天算第 1 天）`,
    since: (date: DateText) => `从 ${date} 起算（当天算第 1 天）`,
  },
  en: {
    title: (name: string, days: number) =>
      days === 0 ? `Today: ${name}` : `${name} ${inDays(days, 'en')}`,
    lunar: (date: string) => ` (lunar ${date})`,
    zodiacYear: ' · zodiac year',
    milestone: (name: string, n: number) => `${name}: day ${n}`,
    sinceBirth: (date: DateText) => `Counting from ${date} (that day is day 1)`,
    since: (date: DateText) => `Counting from ${date} (that day is day 1)`,
  },
};

/** Of each birthday and anniversary the next one: on the day itself, and ahead of it if wanted. */
export function planReminders(
  anniversaries: readonly Anniversary[],
  now: Date,
  lang: Lang,
): PlannedNotification[] {
  const today = dateText(now);
  // An anniversary of today has been announced once the morning is over, so that next year's follows.
  const from = morningOf(today) > now ? today : addDays(today, 1);
  const reminded = anniversaries.filter(({ remind }) => remind);
  return withNextDates(reminded, from)
    .filter(({ next }) => next.daysLeft <= HORIZON_DAYS)
    .flatMap((anniversary) => remindersOf(anniversary, lang))
    .filter(({ fireAt }) => fireAt > now);
}

/** The 100th, 520th, 1000th … days since a birth or a wedding. */
export function planMilestoneReminders(
  anniversaries: readonly Anniversary[],
  now: Date,
  lang: Lang,
): PlannedNotification[] {
  return anniversaries
    .filter(({ remind, milestones }) => remind && milestones)
    .flatMap((record) => milestoneRemindersOf(record, dateText(now), lang))
    .filter(({ fireAt }) => fireAt > now);
}

function remindersOf(anniversary: AnniversaryWithNext, lang: Lang): PlannedNotification[] {
  const { id, remindDaysBefore } = anniversary;
  const { date } = anniversary.next;
  const t = TEXTS[lang];
  const name = labelOf(anniversary, lang);
  const body = bodyOf(anniversary, lang);
  return (remindDaysBefore > 0 ? [remindDaysBefore, 0] : [0]).map((offset) => ({
    id,
    offset,
    date,
    fireAt: morningOf(addDays(date, -offset)),
    // Ahead of the day, it still helps until that begins.
    ...(offset > 0 ? { until: dateOf(date) } : { countsAllDay: true }),
    title: t.title(name, offset),
    lateTitle: `${name} · ${shortDate(lang, date)}`,
    body,
  }));
}

/** "妈妈的第 60 个生日 · 2025-05-01（四月初四）" */
function bodyOf(anniversary: AnniversaryWithNext, lang: Lang): string {
  const { calendar, next } = anniversary;
  const t = TEXTS[lang];
  const lunar = calendar === 'lunar' ? t.lunar(lunarDateIn(lang, next.lunar)) : '';
  return `${countedName(anniversary, lang)} · ${next.date}${lunar}${isZodiacYear(anniversary) ? t.zodiacYear : ''}`;
}

/** Whether a birthday falls in a year of the person's own animal, which changes at the lunar new year. */
function isZodiacYear(birthday: AnniversaryWithNext): boolean {
  const { startYear, next } = birthday;
  if (!isCalledBirthday(birthday) || startYear === null) return false;
  const isOwn = (born: number) => (next.lunar.year - born) % 12 === 0;
  // To convert the birth takes long, and in most years neither animal that it may have is the year's.
  return (isOwn(startYear) || isOwn(startYear - 1)) && isOwn(lunarBirthYear(birthday, startYear));
}

/** The lunar year begins in January or February. */
function lunarBirthYear(birthday: Anniversary, startYear: number): number {
  const mayDiffer = birthday.calendar === 'solar' && birthday.month <= 2;
  const born = mayDiffer && solarBirthOf(birthday);
  return born ? dayInfo(born).lunar.year : startYear;
}

function milestoneRemindersOf(
  record: Anniversary,
  today: DateText,
  lang: Lang,
): PlannedNotification[] {
  const { id, name } = record;
  const t = TEXTS[lang];
  return milestonesBetween(record, today).map(({ n, date }) => {
    const origin = addDays(date, 1 - n);
    return {
      id: `${id}:day${n}`,
      kind: 'milestone',
      date,
      fireAt: morningOf(date),
      countsAllDay: true,
      title: t.milestone(name, n),
      body: isCalledBirthday(record) ? t.sinceBirth(origin) : t.since(origin),
    };
  });
}

const morningOf = (date: DateText): Date => dateOf(date, hm(NOTIFY_HOUR, 0));
