import { addDays, type DateText, dateText, daysBetween } from '@/base/dates';
import { withoutRecord, withRecord } from '@/base/recordLists';
import { changeRecord } from '@/core/records';
import { app } from '@/core/state';
import { textsOf } from '@/core/texts';
import { notify } from '@/platform/dialog';
import { AGENDA_DAYS } from '../agenda';
import { type Event, normalizeEvent } from '../event';
import type { EventDraft } from '../eventDraft';
import { eventList } from '../eventList';
import { nextOccurrence } from '../recurrence';

/** Each of these returns whether the store took the change. If it didn't, the user has been told. */

export async function saveEvent(draft: EventDraft): Promise<boolean> {
  const event = normalizeEvent(draft);
  const saved = await changeRecord(eventList, (events) => withRecord(events, event));
  if (saved) confirmIfLater(event);
  return saved;
}

/** The user comes back to the days right ahead, where such an event can't be seen. */
function confirmIfLater(event: Event): void {
  const today = dateText(app().now);
  const next = nextOccurrence(event, today)?.date;
  if (!next || next <= addDays(today, AGENDA_DAYS)) return;
  const { saved, later } = textsOf(TEXTS);
  notify(saved, later(event.title, next, daysBetween(today, next)));
}

export function deleteEvent(id: string): Promise<boolean> {
  return changeRecord(eventList, (events) => withoutRecord(events, id));
}

/** Leaves one occurrence out of a repeating event. */
export function skipOccurrence(id: string, date: DateText): Promise<boolean> {
  return changeRecord(eventList, (events) =>
    events.map((event) =>
      event.id === id
        ? { ...event, exDates: [...new Set([...(event.exDates ?? []), date])].sort() }
        : event,
    ),
  );
}

const TEXTS = {
  zh: {
    saved: '已保存',
    later: (title: string, date: DateText, days: number) =>
      `「${title}」在 ${date}，还有 ${days} 天。日程列表的最后能找到它。`,
  },
  en: {
    saved: 'Saved',
    later: (title: string, date: DateText, days: number) =>
      `“${title}” is on ${date}, in ${days} days. You find it at the end of the list of events.`,
  },
};
