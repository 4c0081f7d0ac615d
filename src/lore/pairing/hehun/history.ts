/*
 * Converts a comparison to a history record and back. Only the two people are stored as payload,
 * and the result is worked out again when the record is opened; title and subtitle are fixed at
 * saving. Reading back treats the payload as unknown data and checks it field by field.
 */
import { isLongitude, isUtcOffset } from '@/base/checks';
import { isTimeText } from '@/base/dates';
import { DEFAULT_UTC_OFFSET } from '@/daily/calendar/hours/standardTime';
import { momentOf, type RawPayload } from '@/lore/history/payload';
import type { HistoryRecord, Reading } from '@/lore/history/record';
import type { HehunResult } from './hehun';
import type { HehunPerson, Pair } from './pair';

export interface HehunPayload {
  a: HehunPerson;
  b: HehunPerson;
}

export type HehunRecord = HistoryRecord<'hehun', HehunPayload>;

/** What the history keeps of a comparison. */
export function hehunReading(
  [a, b]: Pair<HehunPerson>,
  { score, summary, charts }: HehunResult,
): Reading<HehunRecord> {
  // Someone without a name goes by the label of their side. This relies on the charts standing in
  // the same order as the pair.
  const [one, other] = [a, b].map(({ name }, index) => name || charts[index]?.label);
  return {
    kind: 'hehun',
    title: `合婚 · ${one} × ${other} · ${score}分`,
    subtitle: summary,
    payload: { a, b },
  };
}

/**
 * Null as soon as one side can't be read, since half a pair can't be compared.
 */
export function hehunPayload({ a, b }: RawPayload): HehunPayload | null {
  const [one, other] = [personFrom(a), personFrom(b)];
  return one && other && { a: one, b: other };
}

/**
 * A bad date, or a bad time with a known hour, rejects the person; other fields fall back to a
 * default. A longitude stored as the text '120' becomes null, for instance.
 */
function personFrom(raw: unknown): HehunPerson | null {
  // Makes an object even of null or undefined, so the reads below give undefined instead of
  // throwing.
  const person = Object(raw);
  // Only an explicit false means unknown; a record without the field counts as having its hour.
  const hourKnown = person.hourKnown !== false;
  // An invalid time is allowed only where the hour is unknown, because nothing reads it then.
  const time = hourKnown || isTimeText(person.time) ? person.time : '12:00';
  const moment = isTimeText(time) && momentOf({ date: person.date, time });
  if (!moment) return null;
  return {
    name: typeof person.name === 'string' ? person.name : '',
    ...moment,
    calendar: person.calendar === 'lunar' ? 'lunar' : 'solar',
    leapMonth: person.leapMonth === true,
    hourKnown,
    gender: person.gender === 'female' ? 'female' : 'male',
    longitude: isLongitude(person.longitude) ? person.longitude : null,
    utcOffset: isUtcOffset(person.utcOffset) ? person.utcOffset : DEFAULT_UTC_OFFSET,
    placeName: typeof person.placeName === 'string' ? person.placeName : null,
    placeFromRecord: person.placeFromRecord === true,
  };
}
