import {
  Contact,
  ContactField,
  NonGregorianCalendar,
  type PartialContactDetails,
  requestPermissionsAsync,
} from 'expo-contacts';
import { getContactsAsync } from 'expo-contacts/legacy';
import { Platform } from 'react-native';

/** Months count from 1. */
export interface ContactDate {
  year?: number;
  month: number;
  day: number;
}

/** The names and birthdays that the app reads from the address book. */
export interface DeviceContact {
  id: string;
  fullName: string | null;
  familyName: string | null;
  givenName: string | null;
  birthday: ContactDate | null;
  /** On the Chinese lunar calendar; whether the month is a leap month isn't told. */
  lunarBirthday: ContactDate | null;
}

const FIELDS = [
  ContactField.FULL_NAME,
  ContactField.FAMILY_NAME,
  ContactField.GIVEN_NAME,
  ContactField.BIRTHDAY,
  ContactField.NON_GREGORIAN_BIRTHDAY,
];

/** What Android gives when it is asked for dates. The library's own type lacks those as they are written. */
interface AndroidContact {
  id: string;
  name: string;
  rawDates?: { type: string; value: string | null }[];
}

/**
 * The contacts that the user lets the app see, which may be some of them; null when they refuse.
 * Throws when the device can't give them.
 */
export async function readContacts(): Promise<DeviceContact[] | null> {
  const { granted } = await requestPermissionsAsync();
  if (!granted) return null;
  if (Platform.OS === 'ios') return (await Contact.getAllDetails(FIELDS)).map(contactOf);
  // On Android that fails at the first date that isn't written like "1990-05-20".
  const { data } = await getContactsAsync({ fields: ['dates'] });
  return data.map(androidContactOf);
}

function contactOf(details: PartialContactDetails<typeof FIELDS>): DeviceContact {
  const { id, fullName, familyName, givenName, birthday, nonGregorianBirthday: other } = details;
  return {
    id,
    fullName,
    familyName,
    givenName,
    birthday: birthday ?? null,
    lunarBirthday: other?.calendar === NonGregorianCalendar.chinese ? other : null,
  };
}

function androidContactOf({ id, name, rawDates = [] }: AndroidContact): DeviceContact {
  const birthdays = rawDates.flatMap(({ type, value }) =>
    type === 'birthday' ? (writtenDate(value) ?? []) : [],
  );
  // A contact of several accounts has one from each, and some are without the year.
  const birthday = birthdays.find(({ year }) => year) ?? birthdays[0] ?? null;
  return { id, fullName: name, familyName: null, givenName: null, birthday, lunarBirthday: null };
}

/**
 * Apps write "1990-05-20", "--05-20", "19900520" or "1990-05-20T00:00:00.000Z" into the address book,
 * and mean that day in every time zone.
 */
function writtenDate(text: string | null): ContactDate | null {
  const [, year, month, day] = /^(\d{4}|--)-?(\d\d|\d\b)-?(\d\d|\b\d)(?!\d)/.exec(text ?? '') ?? [];
  return month ? { year: Number(year) || undefined, month: Number(month), day: Number(day) } : null;
}
