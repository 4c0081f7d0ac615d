import type { DateText } from '@/base/dates';
import { shortened } from '@/base/language/characters';
import { dayInfo } from '@/daily/calendar/dayInfo';
import { nameIn } from '@/daily/calendar/englishNames';
import type { Event, Repeat } from '@/daily/events/event';
import { describeRepeat } from '@/daily/events/repeatText';
import { finish, type InBothScripts } from './finish';
import { dayText } from './shareDay';

const LONGEST_TITLE = 40;
const LONGEST_NOTE = 200;

/** Repeats that are told more fully to somebody who doesn't see the form. */
const REPEATS: Partial<Record<Repeat, string>> = {
  weekdays: '每个工作日（周一至周五）',
  workdays: '每个法定工作日',
  lunarMonthly: '每农历月',
  lunarYearly: '每农历年',
};

/** What is shared of an event, on one of its days: when it is in both calendars, and how it repeats. @public */
export function shareEvent(event: Event, date: DateText = event.date): InBothScripts {
  const { title, allDay, start, end, repeat, repeatUntil, note } = event;
  const day = dayInfo(date);
  const { monthText, dayText: lunarDay } = day.lunar;
  const [festival] = day.festivals;
  const until = repeatUntil ? `，至 ${repeatUntil}` : '';
  return finish(
    [
      `【${shortened(title, LONGEST_TITLE)}】`,
      `${dayText(day)} ${allDay ? '全天' : [start, end].filter(Boolean).join('–')}`,
      `农历${monthText}${lunarDay}${festival ? ` · ${nameIn('zh', festival)}` : ''}`,
      repeat !== 'none' && `重复：${REPEATS[repeat] ?? describeRepeat(event)}${until}`,
      note && `备注：${shortened(note, LONGEST_NOTE)}`,
    ],
    'facts',
  );
}
