/*
 * Runs the Android path of `readContacts` against a made-up address book and checks which written
 * birthdays it understands.
 */
import { expect, test, vi } from 'vitest';

const address = vi.hoisted(() => ({ book: [{}] }));

vi.mock('expo-contacts', () => ({
  ContactField: {},
  requestPermissionsAsync: async () => ({ granted: true }),
}));
vi.mock('expo-contacts/legacy', () => ({
  getContactsAsync: async () => ({ data: address.book }),
}));

// With its ending, because without one the tests get the browser's module.
const phone: typeof import('./contacts') = await import('./contacts.ts' as string);

// The year is optional, but a date that has one wins. "486950400000" fails because a digit follows
// 4869-50-40, and "1985112" because its month and day can't be told apart.
test.each([
  [['1985-06-07'], { year: 1985, month: 6, day: 7 }],
  [['1985-6-7'], { year: 1985, month: 6, day: 7 }],
  [['19850607'], { year: 1985, month: 6, day: 7 }],
  [['1985-06-07T00:00:00.000Z'], { year: 1985, month: 6, day: 7 }],
  [['--06-07'], { month: 6, day: 7 }],
  [['--06-07', '1985-06-07'], { year: 1985, month: 6, day: 7 }],
  [['486950400000'], null],
  [['1985112'], null],
  [['06/07/1985'], null],
  [[null], null],
])('on Android the birthday of a contact with %j is read', async (values, birthday) => {
  const dates = values.map((value) => ({ type: 'birthday', value }));
  const rawDates = [{ type: 'anniversary', value: '20101010' }, ...dates];
  // The mocked `getContactsAsync` reads `book` when called, so each case puts in its own.
  address.book = [{ id: '1', name: '妈妈', rawDates }];
  expect(await phone.readContacts()).toMatchObject([{ fullName: '妈妈', birthday }]);
});
