/*
 * Checks how address book entries become birthdays: what draftFromContact accepts, how
 * importCandidates merges repeated people and marks those already kept, and what toAnniversary
 * makes of the result. The contacts are variations of one entry without birthdays, so each case
 * states only what matters to it.
 */
import { expect, test } from 'vitest';
import type { DeviceContact } from '@/platform/contacts';
import { draftFromContact, importCandidates, toAnniversary } from './contacts';

const contact = (changes: Partial<DeviceContact>): DeviceContact => ({
  id: '1',
  fullName: '张三',
  familyName: null,
  givenName: null,
  birthday: null,
  lunarBirthday: null,
  ...changes,
});
const solar = { calendar: 'solar', month: 5, day: 20, startYear: 1990 };

// Null expects no draft at all; an object names only the fields that matter. In the lunar case the
// contact's own year 6 is ignored: 20 January 1990 falls before that year's lunar new year, hence
// 1989. The moon emoji takes two UTF-16 units, so the long name shows that the cut counts whole
// characters.
test.each<[string, Partial<DeviceContact>, object | null]>([
  ['a day of a year', { birthday: { year: 1990, month: 5, day: 20 } }, solar],
  ['a year that means none', { birthday: { year: 1604, month: 2, day: 29 } }, { startYear: null }],
  ['31 February', { birthday: { month: 2, day: 31 } }, null],
  ['no birthday', {}, null],
  [
    'a lunar day, and the Gregorian one that tells its year',
    { birthday: { year: 1990, month: 1, day: 20 }, lunarBirthday: { year: 6, month: 12, day: 24 } },
    { calendar: 'lunar', month: 12, day: 24, startYear: 1989 },
  ],
  ['the 30th of a lunar month', { lunarBirthday: { month: 8, day: 30 } }, { startYear: null }],
  ['a 31st of one', { lunarBirthday: { month: 8, day: 31 } }, null],
  [
    'no full name',
    { fullName: '', familyName: '李', givenName: '四 ', birthday: { month: 5, day: 20 } },
    { name: '李四' },
  ],
  ['no name at all', { fullName: null, birthday: { month: 5, day: 20 } }, null],
  [
    'a long name',
    { fullName: '🌕'.repeat(50), birthday: { month: 5, day: 20 } },
    { name: '🌕'.repeat(40) },
  ],
])('a contact with %s', (_, changes, expected) => {
  const draft = draftFromContact(contact(changes));
  if (expected) expect(draft).toMatchObject(expected);
  else expect(draft).toBeNull();
});

test('what is kept already is marked, whether it says that it is a birthday or not', () => {
  const birthday = { year: 1991, month: 5, day: 20 };
  const contacts = [contact({ birthday }), contact({ birthday, fullName: '张四' })];
  const [found, twin] = importCandidates(contacts, []);
  if (!found) throw new Error('nothing was found');
  expect(found.duplicate).toBe(false);

  const kept = toAnniversary(found);
  expect(kept).toMatchObject({ id: found.id, kind: 'birthday', remind: false });
  expect(kept).not.toHaveProperty('duplicate');
  // Every call drafts the contacts anew with new ids, so a mark can come only from calendar,
  // month, day and name.
  const isMarked = (changes: object) =>
    importCandidates(contacts, [{ ...kept, ...changes }])[0]?.duplicate;
  expect(isMarked({})).toBe(true);
  expect(isMarked({ name: '张三生日' })).toBe(true);
  // The contact says 1991, but years are left out of the comparison with kept records.
  expect(isMarked({ startYear: 1990 })).toBe(true);
  expect(isMarked({ calendar: 'lunar' })).toBe(false);
  // A twin comes in as well.
  expect(isMarked({ name: '张四' })).toBe(false);
  expect(twin?.id).not.toBe(found.id);
});

test.each([
  ['the same year', [1990, 1990], [1990]],
  ['an unknown year', [undefined, 1990, undefined], [1990]],
  ['other years', [1990, undefined, 1960], [1990, 1960]],
])('who is in the address book twice, with %s', (_, years, expected) => {
  const contacts = years.map((year) => contact({ birthday: { year, month: 5, day: 20 } }));
  // Dated drafts go first and absorb undated ones of the same name and day, while differing years
  // stay apart: 1990, none, 1960 leaves 1990 and 1960.
  expect(importCandidates(contacts, []).map(({ startYear }) => startYear)).toEqual(expected);
});
