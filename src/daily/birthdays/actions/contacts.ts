import { withRecords } from '@/base/recordLists';
import { changeRecord } from '@/core/records';
import { anniversaryList } from '../anniversaryList';
import { type ContactBirthday, toAnniversary } from '../contacts';

/** Adds birthdays from the address book to the user's own. True when they are stored. */
export function importBirthdays(birthdays: readonly ContactBirthday[]): Promise<boolean> {
  const records = birthdays.map(toAnniversary);
  return changeRecord(anniversaryList, (list) => withRecords(list, records));
}
