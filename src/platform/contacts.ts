import {
  Contact,
  ContactField,
  NonGregorianCalendar,
  type PartialContactDetails,
  requestPermissionsAsync,
} from 'expo-contacts';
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

const NAMES = [ContactField.FULL_NAME, ContactField.FAMILY_NAME, ContactField.GIVEN_NAME];

/** Android keeps birthdays among the other dates, and fails when it is asked for them by name. */
const FIELDS =
  Platform.OS === 'ios'
    ? [...NAMES, ContactField.BIRTHDAY, ContactField.NON_GREGORIAN_BIRTHDAY]
    : [...NAMES, ContactField.DATES];

type Details = PartialContactDetails<typeof FIELDS>;

/**
 * The contacts that the user lets the app see, which may be some of them; null when they refuse.
 * Throws when the device can't give them.
 */
export async function readContacts(): Promise<DeviceContact[] | null> {
  const { granted } = await requestPermissionsAsync();
  return granted ? (await readDetails()).map(contactOf) : null;
}

/**
 * On Android a single date that isn't written like "1990-05-20" makes the reading of all contacts
 * fail. Then each contact is read by itself, and only that one is missing.
 */
async function readDetails(): Promise<Details[]> {
  try {
    return await Contact.getAllDetails(FIELDS);
  } catch {
    const contacts = await Contact.getAll();
    const readable = contacts.map((contact) => contact.getDetails(FIELDS).catch(() => []));
    return (await Promise.all(readable)).flat();
  }
}

function contactOf(details: Details): DeviceContact {
  const { id, fullName, familyName, givenName, nonGregorianBirthday: other, dates } = details;
  const birthday = details.birthday ?? dates?.find(({ label }) => label === 'birthday')?.date;
  return {
    id,
    fullName,
    familyName,
    givenName,
    birthday: birthday ?? null,
    lunarBirthday: other?.calendar === NonGregorianCalendar.chinese ? other : null,
  };
}
