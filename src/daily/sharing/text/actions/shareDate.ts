import type { DateText } from '@/base/dates';
import { late } from '@/base/lateModule';
import { shareMessage } from './shareMessage';

/** Shares a day as text. What builds it is loaded with the first tap. */
export function shareDate(date: DateText): Promise<void> {
  return shareMessage(async () => (await late(import('../shareDay'))).shareDay(date));
}
