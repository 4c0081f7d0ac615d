import { ymd } from '@/base/dates';
import { newId } from '@/base/ids';
import { firstCharacters } from '@/base/language/characters';
import { compareNames } from '@/base/language/nameOrder';
import { dayInfo } from '@/daily/calendar/dayInfo';
import type { ContactDate, DeviceContact } from '@/platform/contacts';
import { type Anniversary, dayExists, normalizeAnniversary } from './anniversary';

type DateOfBirth = Pick<Anniversary, 'calendar' | 'month' | 'day' | 'startYear'>;

/** A birthday from the address book that can be added to the user's own. */
export interface ContactBirthday extends DateOfBirth {
  /** The id of the record that it becomes, so that adding it twice makes only one. */
  id: string;
  name: string;
}

const LONGEST_NAME = 40;
/** Address books write an early year where none is known. */
const LAST_UNLIKELY_YEAR = 1800;

/** The birthdays that the contacts have, once each, by name; `duplicate` marks those kept already. */
export function importCandidates(
  contacts: readonly DeviceContact[],
  anniversaries: readonly Anniversary[],
) {
  const drafts = contacts.flatMap((contact) => draftFromContact(contact) ?? []);
  // The first of its like stays, so those with a year go ahead.
  drafts.sort((a, b) => Number(!a.startYear) - Number(!b.startYear));
  const firstOf = (draft: ContactBirthday) =>
    drafts.find(
      (each) => isSame(each, draft) && (!draft.startYear || each.startYear === draft.startYear),
    );
  return drafts
    .filter((draft) => firstOf(draft) === draft)
    .map((draft) => ({ ...draft, duplicate: anniversaries.some((kept) => isSame(kept, draft)) }))
    .sort((a, b) => compareNames(a.name, b.name));
}

/** Null without a name or a real day. People who also have a lunar birthday celebrate that one. */
export function draftFromContact(contact: DeviceContact): ContactBirthday | null {
  const { fullName, familyName, givenName, lunarBirthday } = contact;
  const name = (fullName || `${familyName ?? ''}${givenName ?? ''}`).trim();
  const birthday = contact.birthday && solarDate(contact.birthday);
  const date = lunarBirthday ? lunarDate(lunarBirthday, birthday) : birthday;
  return name && date
    ? { id: newId('ann'), name: firstCharacters(name, LONGEST_NAME), ...date }
    : null;
}

/** The record that a birthday becomes, without reminders. */
export function toAnniversary(birthday: ContactBirthday): Anniversary {
  const { id, name, calendar, month, day, startYear } = birthday;
  const createdAt = new Date().toISOString();
  const kind = 'birthday';
  return normalizeAnniversary({ id, name, kind, calendar, month, day, startYear, createdAt });
}

/** Whether two are of the same person, whatever their years: the user may have corrected one of them. */
function isSame(a: ContactBirthday, b: ContactBirthday): boolean {
  return (
    a.calendar === b.calendar &&
    a.month === b.month &&
    a.day === b.day &&
    a.name.replace(/生日$/, '') === b.name.replace(/生日$/, '')
  );
}

function solarDate({ year, month, day }: ContactDate): DateOfBirth | null {
  const startYear = year && year > LAST_UNLIKELY_YEAR ? year : null;
  return dayExists('solar', { year: startYear, month, day })
    ? { calendar: 'solar', month, day, startYear }
    : null;
}

/** Its own year is counted in cycles of sixty: the Gregorian birthday tells which one it was. */
function lunarDate({ month, day }: ContactDate, birthday: DateOfBirth | null): DateOfBirth | null {
  if (!dayExists('lunar', { year: null, month, day })) return null;
  const solar = birthday?.startYear && ymd(birthday.startYear, birthday.month, birthday.day);
  return { calendar: 'lunar', month, day, startYear: solar ? dayInfo(solar).lunar.year : null };
}
