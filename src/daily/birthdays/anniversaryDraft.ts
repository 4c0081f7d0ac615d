import {
  type DateText,
  dateOf,
  dateText,
  daysInMonth,
  pad2,
  type TimeText,
  ymd,
} from '@/base/dates';
import { newId } from '@/base/ids';
import { dayInfo } from '@/daily/calendar/dayInfo';
import { lunarDaysInMonth } from '@/daily/calendar/lunarMonths';
import {
  ANY_LEAP_YEAR,
  type Anniversary,
  dayExists,
  LONGEST_LUNAR_MONTH,
  saysAnniversary,
  type YearlyDate,
} from './anniversary';
import { type AnniversaryWithNext, withNextDates } from './nextAnniversary';

/** What the form holds while a birthday or anniversary is written. */
export interface AnniversaryDraft {
  name: string;
  kind: Anniversary['kind'];
  calendar: Anniversary['calendar'];
  /** "YYYY-MM-DD", or "MM-DD" without a year; numbers of the lunar calendar in a lunar draft. */
  date: string;
  leapMonth: boolean;
  withYear: boolean;
  birthTime: TimeText;
  hourKnown: boolean;
  gender: Anniversary['gender'];
  placeName: string;
  longitude: number | null;
  utcOffset: number;
  remind: boolean;
  remindDaysBefore: number;
  milestones: boolean;
}

/** As much of a draft as its date needs; charts are cast from such a date, too. */
export type DatedDraft = Pick<AnniversaryDraft, 'calendar' | 'date' | 'leapMonth' | 'withYear'>;

export function emptyAnniversaryDraft(now = new Date()): AnniversaryDraft {
  return {
    name: '',
    kind: 'birthday',
    calendar: 'solar',
    date: dateText(now),
    leapMonth: false,
    withYear: true,
    birthTime: '12:00',
    hourKnown: false,
    gender: null,
    placeName: '',
    longitude: null,
    utcOffset: 8,
    remind: true,
    remindDaysBefore: 1,
    milestones: true,
  };
}

export function draftFromAnniversary(record: Anniversary): AnniversaryDraft {
  const { name, kind, calendar, startYear, month, day, remind, remindDaysBefore } = record;
  return {
    name,
    kind,
    calendar,
    date: joinDraftDate(startYear, month, day),
    leapMonth: Boolean(record.leapMonth),
    withYear: Boolean(startYear),
    birthTime: record.birthTime ?? '12:00',
    hourKnown: record.hourKnown && record.birthTime !== null,
    gender: record.gender,
    placeName: record.placeName ?? '',
    longitude: record.longitude,
    utcOffset: record.utcOffset ?? 8,
    remind,
    remindDaysBefore,
    milestones: Boolean(record.milestones),
  };
}

/** What keeps a draft from being saved: its name, the form of its date, or a day that doesn't exist. */
export function validateAnniversaryDraft(
  draft: AnniversaryDraft,
): 'name' | 'date' | 'range' | null {
  return draft.name.trim() ? problemOfDate(draft) : 'name';
}

function problemOfDate(draft: AnniversaryDraft): 'date' | 'range' | null {
  const parts = /^(?:(\d{4})-)?(\d{1,2})-(\d{1,2})$/.exec(draft.date.trim());
  if (!parts) return 'date';
  const year = draft.withYear && parts[1] ? Number(parts[1]) : null;
  const date = { year, month: Number(parts[2]), day: Number(parts[3]) };
  return dayExists(draft.calendar, date) ? null : 'range';
}

/** Builds the record of a draft that can be saved; an edited record keeps its id. */
export function createAnniversary(draft: AnniversaryDraft, id = newId('ann')): Anniversary {
  const { kind, calendar, hourKnown, longitude, remind, remindDaysBefore } = draft;
  const { year, month, day } = splitDraftDate(draft.date.trim());
  const startYear = draft.withYear ? year : null;
  const isBirthday = kind === 'birthday';
  return {
    id,
    name: draft.name.trim(),
    kind,
    calendar,
    month,
    day,
    leapMonth: calendar === 'lunar' && draft.leapMonth,
    startYear,
    birthTime: isBirthday && hourKnown ? draft.birthTime : null,
    hourKnown: isBirthday && hourKnown,
    gender: isBirthday ? draft.gender : null,
    placeName: (isBirthday && draft.placeName) || null,
    longitude: isBirthday ? longitude : null,
    utcOffset: isBirthday && longitude !== null ? draft.utcOffset : null,
    remind,
    remindDaysBefore,
    milestones: startYear !== null && draft.milestones,
    createdAt: new Date().toISOString(),
  };
}

/** Whether the draft has the present year, as new ones do; a lunar draft may have the lunar year, too. */
export function isOfThisYear(draft: DatedDraft, today: DateText): boolean {
  const { year, lunar } = dayInfo(today);
  const years = draft.calendar === 'lunar' ? [year, lunar.year] : [year];
  return draft.withYear && years.includes(workingDate(draft, today).year);
}

/** The record as it would be saved, with its next date; null while that can't be. */
export function previewAnniversary(
  draft: AnniversaryDraft,
  today: DateText,
): AnniversaryWithNext | null {
  if (problemOfDate(draft)) return null;
  const [preview = null] = withNextDates([createAnniversary(draft, 'preview')], today);
  return preview;
}

/** "1990-05-04" or "05-04" in numbers; what is missing or no number counts as 1, the year as null. */
export function splitDraftDate(text: string): YearlyDate {
  const numbers = text.split('-').map(Number);
  if (numbers.length < 2 || numbers.length > 3) return { year: null, month: 1, day: 1 };
  const [day, month, year] = numbers.reverse();
  return { year: year || null, month: month || 1, day: day || 1 };
}

export function joinDraftDate(year: number | null, month: number, day: number): string {
  return year ? ymd(year, month, day) : `${pad2(month)}-${pad2(day)}`;
}

/**
 * Writes the name. Once it says what day it is, the kind follows: 妈妈忌日 is nobody's birthday. But what is known
 * of a birth would be lost with the kind, so that stays then.
 */
export function setDraftName(draft: AnniversaryDraft, name: string): AnniversaryDraft {
  const isNews = saysAnniversary(name) && !saysAnniversary(draft.name);
  const isBirth = draft.hourKnown || draft.gender || draft.placeName;
  return { ...draft, name, kind: isNews && !isBirth ? 'anniversary' : draft.kind };
}

/** The draft with the date of today, by its own calendar. */
export function setDraftToday<Draft extends DatedDraft>(draft: Draft, today: DateText): Draft {
  const isLunar = draft.calendar === 'lunar';
  const { lunar } = dayInfo(today);
  const date = isLunar ? lunar : splitDraftDate(today);
  return setDraftDate({ ...draft, leapMonth: isLunar && lunar.leap }, date, today);
}

/** Records the year from now on, or no longer; a date without one gets the year of today. */
export function setDraftWithYear(
  draft: AnniversaryDraft,
  withYear: boolean,
  today: DateText,
): AnniversaryDraft {
  const { year, month, day } = workingDate(draft, today);
  return { ...draft, withYear, date: joinDraftDate(withYear ? year : null, month, day) };
}

/**
 * The date at which the pickers start: in the present year for a draft without a year, and in 1990, when a
 * grown-up may have been born, for one without any date.
 */
export function workingDate(draft: DatedDraft, today: DateText): YearlyDate & { year: number } {
  const { year, month, day } = splitDraftDate(draft.date || '1990-01-01');
  return { year: year ?? Number(today.slice(0, 4)), month, day };
}

/** The Gregorian draft as the wheels show it: a day that the month lacks is its last. */
export function draftWheelDate(draft: DatedDraft, today: DateText): Date {
  const { year, month, day } = workingDate(draft, today);
  const length = draftMonthLength(draft, today);
  return dateOf(ymd(draft.withYear ? year : ANY_LEAP_YEAR, month, Math.min(day, length)));
}

/** How many days the draft's month offers; without a year, as many as it can ever have. */
export function draftMonthLength(draft: DatedDraft, today: DateText): number {
  const { year, month } = workingDate(draft, today);
  if (draft.calendar === 'solar') return daysInMonth(draft.withYear ? year : ANY_LEAP_YEAR, month);
  const length = draft.withYear && lunarDaysInMonth(year, month, draft.leapMonth);
  return length || LONGEST_LUNAR_MONTH;
}

/** Writes picked parts of the date and keeps the others; a year is dropped if none is recorded. */
export function setDraftDate<Draft extends DatedDraft>(
  draft: Draft,
  picked: Partial<YearlyDate>,
  today: DateText,
): Draft {
  const { year, month, day } = { ...workingDate(draft, today), ...picked };
  return { ...draft, date: joinDraftDate(draft.withYear ? year : null, month, day) };
}

/** Picks a lunar month; a day that it doesn't have becomes its last. */
export function setDraftLunarMonth<Draft extends DatedDraft>(
  draft: Draft,
  { month, leap }: { month: number; leap: boolean },
  today: DateText,
): Draft {
  const moved = setDraftDate({ ...draft, leapMonth: leap }, { month }, today);
  const { day } = splitDraftDate(moved.date);
  return setDraftDate(moved, { day: Math.min(day, draftMonthLength(moved, today)) }, today);
}
