/*
 * Describes the event form as a screen and checks the values that it is opened with. Of a draft's
 * fields only `date` is required. Empty text counts as an answer for `end` and `repeatUntil`, as
 * null does for `remind`, `category` and `nth`. `opened` has to pass the same check as `draft`,
 * but may be absent.
 */
import { fields, isCount, isText, isYesNo, listOf, maybe, oneOf } from '@/base/checks';
import { isDateText, isTimeText } from '@/base/dates';
import { screen } from '@/core/screen';
import { categoryOf } from '@/daily/events/categories';
import { NTHS, REPEATS } from '@/daily/events/event';
import type { EventDraft } from '@/daily/events/eventDraft';
import { eventList } from '@/daily/events/eventList';
import { remindersSwitch } from '@/daily/reminders/remindersSwitch';

// The form completes a draft that lacks a field.
const isDraft = fields<EventDraft>({
  id: maybe(isText),
  createdAt: maybe(isText),
  title: maybe(isText),
  note: maybe(isText),
  location: maybe(isText),
  date: isDateText,
  since: maybe(isDateText),
  dayId: maybe(isText),
  allDay: maybe(isYesNo),
  start: maybe(isTimeText),
  end: maybe((value) => value === '' || isTimeText(value)),
  repeat: maybe(oneOf(REPEATS)),
  repeatUntil: maybe((value) => value === '' || isDateText(value)),
  remind: maybe((value) => value === null || isCount(value)),
  remindMore: maybe(listOf(isCount)),
  exDates: maybe(listOf(isDateText)),
  category: maybe((value) => value === null || categoryOf(value) !== null),
  interval: maybe(isCount),
  nth: maybe(oneOf([null, ...NTHS])),
});

export const eventForm = screen({
  key: 'eventForm',
  // A draft without an id, or with one that is no longer in the list, is titled as a new event.
  title: ({ read }, { draft }) =>
    read(eventList).some(({ id }) => id === draft.id)
      ? { zh: '编辑日程', en: 'Edit event' }
      : { zh: '新建日程', en: 'New event' },
  isForm: true,
  insideOnly: true,
  at: {
    draft: isDraft,
    opened: maybe(isDraft),
    on: maybe(isDateText),
    dayUnknown: maybe(isYesNo),
  },
  load: () => import('./EventForm').then((file) => file.EventForm),
  // The switch is stored as a number, and only 1 counts as on.
  given: ({ read, now }) => ({
    events: read(eventList),
    remindersOn: read(remindersSwitch) === 1,
    now,
  }),
});
