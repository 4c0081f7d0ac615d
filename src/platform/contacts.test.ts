import { expect, test, vi } from 'vitest';

// Android refuses a field that it doesn't know, and any reading that meets a date in another form.
vi.mock('expo-contacts', async () => {
  const details = [
    { id: '1', fullName: '妈妈', dates: [{ label: 'birthday', date: { month: 5, day: 20 } }] },
    { id: '2', fullName: '爸爸', dates: [{ label: 'birthday', date: '19600504' }] },
  ];
  const read = (contact: (typeof details)[number], fields: string[]) => {
    if (fields.includes('birthday')) throw new Error('unknown field');
    if (typeof contact.dates[0]?.date === 'string') throw new Error('invalid date format');
    return contact;
  };
  return {
    ContactField: { FULL_NAME: 'fullName', BIRTHDAY: 'birthday', DATES: 'dates' },
    NonGregorianCalendar: { chinese: 'chinese' },
    requestPermissionsAsync: async () => ({ granted: true }),
    Contact: {
      getAllDetails: async (fields: string[]) => details.map((each) => read(each, fields)),
      getAll: async () =>
        details.map((each) => ({ getDetails: async (fields: string[]) => read(each, fields) })),
    },
  };
});

// With its ending, because without one the tests get the browser's module.
const phone: typeof import('./contacts') = await import('./contacts.ts' as string);

test('a contact whose date Android can’t read hides no other', async () => {
  expect(await phone.readContacts()).toMatchObject([
    { fullName: '妈妈', birthday: { month: 5, day: 20 } },
  ]);
});
