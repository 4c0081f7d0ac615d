import type { readContacts as readOnPhones } from './contacts';

/** Browsers give pages no contacts. */
export const readContacts: typeof readOnPhones = async () => {
  throw new Error('there are no contacts here');
};
