import { toHansChars } from '../script/simplified';

/**
 * A text as searches compare it: in Simplified characters, each place as it was. 劃 would become 㓰, but people
 * write 划.
 */
export const asSearched = (text: string): string => toHansChars(text).replaceAll('㓰', '划');
