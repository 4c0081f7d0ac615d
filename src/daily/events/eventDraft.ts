import {
  addDays,
  type DateText,
  dateText,
  daysInMonth,
  hm,
  minutesOfTime,
  parseDate,
  type TimeText,
  timeOfMinutes,
} from '@/base/dates';
import type { CategoryId } from './categories';
import {
  type Event,
  INTERVAL_REPEATS,
  MAX_INTERVAL,
  MAX_REMINDS,
  type Nth,
  normalizeEvent,
  REPEATS,
  type Repeat,
} from './event';
import { isReminded } from './reminderLeads';
import { placeMoved } from './seriesParts';

/**
 * What the form holds while an event is written: a value or a blank for each field of the event. An
 * all-day event keeps a start, so that the form has a time to show after switching back.
 */
export interface EventDraft
  extends Omit<Required<Event>, GivenLater | Unseen | keyof Blanks>,
    Partial<Pick<Event, GivenLater>>,
    Blanks {
  /** The first day of the series, from which it counts; `date` is the one of its days that the form shows. */
  since?: DateText;
  /** The id that this day of a series gets when it is changed alone. */
  dayId?: string;
}

type GivenLater = 'id' | 'createdAt';
/** What the form has nothing to do with. */
type Unseen = 'series' | 'seriesDay';

interface Blanks {
  /** Empty for none. */
  end: TimeText | '';
  /** Empty for ever. */
  repeatUntil: DateText | '';
  category: CategoryId | null;
  nth: Nth | null;
}

export type RepeatChoice = Pick<EventDraft, 'repeat' | 'nth'>;

/** The reminders that the form offers, in minutes ahead; an all-day event counts from 9:00. */
const REMINDS_TIMED = [0, 5, 15, 30, 60, 1440] as const;
const REMINDS_ALL_DAY = [0, 1440, 2880, 10080] as const;

export function emptyEventDraft(date: DateText): EventDraft {
  return {
    title: '',
    note: '',
    date,
    allDay: false,
    start: '09:00',
    end: '10:00',
    repeat: 'none',
    repeatUntil: '',
    remind: 15,
    remindMore: [],
    exDates: [],
    location: '',
    category: null,
    interval: 1,
    nth: null,
  };
}

/**
 * What a new event begins with. One for today gets the next full hour, and a reminder that is still to
 * come. After 23:00 it is one for tomorrow; a day that the user has chosen stays, with no time.
 */
export function newEventDraft(chosen: DateText | undefined, now: Date): EventDraft {
  const today = dateText(now);
  const draft = emptyEventDraft(chosen ?? today);
  if (draft.date !== today) return draft;
  const hour = now.getHours() + 1;
  if (hour > 23) {
    return chosen ? { ...draft, allDay: true, remind: null } : emptyEventDraft(addDays(today, 1));
  }
  const next = { ...draft, ...timesOfHour(hour) };
  return { ...next, remind: usualRemind(next, now) };
}

/**
 * The reminder of a new event for which nobody has chosen one. A single event gets one that is still to come,
 * or none; a series has other days.
 */
export function usualRemind(
  event: Pick<Event, 'date' | 'allDay' | 'start' | 'repeat'>,
  now: Date,
): number | null {
  const leads = event.allDay ? [0] : [15, 5, 0];
  return leads.find((remind) => isReminded({ ...event, remind, remindMore: [] }, now)) ?? null;
}

/** Hour 9 is 09:00 to 10:00; the last hour of the day ends at 23:59. */
export function timesOfHour(hour: number): Pick<EventDraft, 'start' | 'end'> {
  return {
    start: hm(hour, 0),
    end: hour >= 23 ? '23:59' : hm(hour + 1, 0),
  };
}

/** The draft of an event, or of a series on one of its days. */
export function draftFromEvent(event: Event, day = event.date): EventDraft {
  return { ...emptyEventDraft(day), end: '', ...event, date: day, since: event.date };
}

/** Switches between all-day and timed; a reminder gets the lead that is usual then. */
export function setAllDay(draft: EventDraft, allDay: boolean): EventDraft {
  const usual = allDay ? 0 : 15;
  return { ...draft, allDay, remind: draft.remind === null ? null : usual };
}

/**
 * Moves the day. What came on the second Monday comes on the third from there on. A series that exists and
 * ends with one of its days does so afterwards, too.
 *
 * @param opened the series before any move: whoever corrects a day gets the end that belongs to the right one
 */
export function setDate(draft: EventDraft, date: DateText, opened = draft): EventDraft {
  const [usual = null, other] = nthChoices(date);
  const nth = draft.nth && (draft.nth === other ? other : usual);
  const moved = { ...draft, date, nth };
  if (draft.repeatUntil !== endMoved(opened, draft)) return moved;
  return { ...moved, repeatUntil: endMoved(opened, moved) };
}

/** Moves the start, and the end along with it: the event keeps its length. */
export function setStart(draft: EventDraft, start: TimeText): EventDraft {
  if (!draft.end) return { ...draft, start };
  const moved = minutesOfTime(start) - minutesOfTime(draft.start);
  return { ...draft, start, end: timeOfMinutes(minutesOfTime(draft.end) + moved) };
}

export function setRepeat(
  draft: EventDraft,
  repeat: Repeat,
  nth: EventDraft['nth'] = null,
): EventDraft {
  const interval = INTERVAL_REPEATS.includes(repeat) ? draft.interval : 1;
  return { ...draft, repeat, nth, interval };
}

export function setRepeatInterval(draft: EventDraft, interval: number): EventDraft {
  return { ...draft, interval: Math.min(Math.max(interval, 1), MAX_INTERVAL) };
}

/**
 * Says which of its month's weekdays a date is: 2 for the second, -1 for the last. The fourth may also
 * be the last, which gives both; the fifth is always the last.
 */
export function nthChoices(date: DateText): Nth[] {
  const { year, month, day } = parseDate(date);
  const nth = Math.ceil(day / 7);
  if (nth >= 5) return [-1];
  const isLast = day + 7 > daysInMonth(year, month);
  return [nth as 1 | 2 | 3 | 4, ...(isLast ? [-1 as const] : [])];
}

/** The repeats that the form offers for a date; `monthlyNth` comes once for each of its `nthChoices`. */
export function repeatChoices(date: DateText): RepeatChoice[] {
  return REPEATS.flatMap<RepeatChoice>((repeat) =>
    repeat === 'monthlyNth'
      ? nthChoices(date).map((nth) => ({ repeat, nth }))
      : [{ repeat, nth: null }],
  );
}

export function remindChoices({ allDay }: EventDraft): readonly number[] {
  return allDay ? REMINDS_ALL_DAY : REMINDS_TIMED;
}

/** Taking away the first reminder takes away the further ones, too. */
export function setRemind(draft: EventDraft, remind: number | null): EventDraft {
  const remindMore =
    remind === null ? [] : draft.remindMore.filter((minutes) => minutes !== remind);
  return { ...draft, remind, remindMore };
}

/** The reminders that the user can still add; none when the draft has as many as it can. */
export function moreRemindChoices(draft: EventDraft): readonly number[] {
  const { remind, remindMore } = draft;
  if (remind === null || remindMore.length >= MAX_REMINDS - 1) return [];
  return remindChoices(draft).filter(
    (minutes) => minutes !== remind && !remindMore.includes(minutes),
  );
}

export function addRemind(draft: EventDraft, minutes: number): EventDraft {
  return { ...draft, remindMore: [...draft.remindMore, minutes].sort((a, b) => a - b) };
}

export function removeRemind(draft: EventDraft, minutes: number): EventDraft {
  return { ...draft, remindMore: draft.remindMore.filter((other) => other !== minutes) };
}

/**
 * The end of a series that was moved. Where another part follows, it is the day before that one's first, which
 * would have been a day of this series; any other end that is none of its days stays.
 */
function endMoved(opened: EventDraft, moved: EventDraft): DateText | '' {
  const { since, date, repeatUntil } = opened;
  if (!since || !repeatUntil) return repeatUntil;
  const endless = (draft: EventDraft) => normalizeEvent({ ...draft, title: '-', repeatUntil: '' });
  const placeOf = (day: DateText) => placeMoved(day, endless(opened), date, endless(moved));
  const next = placeOf(addDays(repeatUntil, 1));
  // The first of its days stands in any case.
  const before = next && next > moved.date ? addDays(next, -1) : next;
  return placeOf(repeatUntil) ?? before ?? repeatUntil;
}
