import type { Anniversary } from './anniversary';

type Offer = (deleted: Anniversary) => Promise<void>;

const offers: Offer[] = [];

/**
 * Adds somebody who may hold copies of a birth, as the history does in its readings. Once a birthday is
 * deleted, they offer to delete the copies, too; so birthdays needn't know them.
 */
export function birthCopies(offer: Offer): void {
  offers.push(offer);
}

/** Each asks the user for itself, one after the other. */
export async function offerToDeleteCopies(deleted: Anniversary): Promise<void> {
  for (const offer of offers) await offer(deleted);
}
