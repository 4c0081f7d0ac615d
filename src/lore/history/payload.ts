import type { Moment } from '@/base/dates';

/** What a stored record was made from, not yet checked. */
export type RawPayload = Readonly<Record<string, unknown>>;

/** The moment in a payload, if it has the form of one: the day itself may be lunar, as 30 February. */
export function momentOf({ date, time }: RawPayload): Moment | null {
  if (typeof date !== 'string' || !/^\d{4}-\d\d-\d\d$/.test(date)) return null;
  if (typeof time !== 'string' || !/^\d\d:\d\d$/.test(time)) return null;
  return { date, time };
}
