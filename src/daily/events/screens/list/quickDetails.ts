/*
 * Puts what a quick sentence means into one line of text: the day with its hints, the hours, the
 * repeat, the reminder and the place. The event is first turned into its raw form, from which
 * `nextOccurrence` finds the day to show.
 */
import { addDays, type DateText, weekdayOf } from '@/base/dates';
import type { Lang } from '@/base/language/lang';
import { shortWeekday } from '@/base/language/weekday';
import { nextOccurrence } from '@/daily/events/recurrence';
import { describeRepeat } from '@/daily/events/repeatText';
import { type QuickEvent, quickEventToRaw } from '@/daily/events/sentence/quickEntry';
import { TEXTS } from './eventsTexts';

/** "2025-10-07 周二（明天） · 15:00–16:00 · 每周 · 提前 1 小时提醒 · @三楼" */
export function quickDetails(event: QuickEvent, today: DateText, lang: Lang): string {
  const t = TEXTS[lang];
  const { allDay, start, end, repeat, repeatUntil, remind, location } = event;
  const raw = quickEventToRaw(event);
  // A series may count from a day that it leaves out.
  const date = nextOccurrence(raw, event.date)?.date ?? event.date;
  const weekday = (each: DateText) => shortWeekday(lang, weekdayOf(each));
  const near = { [today]: t.today, [addDays(today, 1)]: t.tomorrow }[date];
  // A condition that isn't met leaves false or undefined here, so only the strings are passed on
  // to the brackets.
  const hints = [
    near,
    !nextOccurrence(raw, today) && t.isOver,
    event.dayUnknown && t.dayUnknown,
    event.onlyOnce && t.onlyOnce,
    event.oneOfSeveral && t.oneOfSeveral,
  ];
  // Parts that don't apply are falsy and drop out before joining, so no separator stands alone. An
  // event from 15:00 without an end gives just "15:00".
  return [
    `${date} ${weekday(date)}${t.inBrackets(hints.filter((hint) => typeof hint === 'string'))}`,
    repeatUntil && t.until(`${repeatUntil} ${weekday(repeatUntil)}`),
    allDay ? t.allDay : [start, end].filter(Boolean).join('–'),
    // Days in a row are told by their last one.
    repeat !== 'none' && !(repeat === 'daily' && repeatUntil) && describeRepeat(event, lang),
    remind !== null && t.quickRemind(remind),
    location && `@${location}`,
  ]
    .filter(Boolean)
    .join(' · ');
}
