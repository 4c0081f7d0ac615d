import { offer } from './browserSheet';
import type { shareText as shareTextOnPhones } from './sharing';

/** Where the browser has no sheet of its own, the text goes to the clipboard. */
export const shareText: typeof shareTextOnPhones = async (text) => {
  if (await offer({ text })) return 'offered';
  await navigator.clipboard.writeText(text);
  return 'copied';
};
