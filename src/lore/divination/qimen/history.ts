/*
 * Converts between a plate and its history record: one way checks a raw payload, the other builds
 * the entry to keep.
 */
import { MATTERS, type Matter, matterOf } from '@/lore/divination/matters';
import { momentOf, type RawPayload } from '@/lore/history/payload';
import type { HistoryRecord, Reading } from '@/lore/history/record';
import type { QimenChart, QimenInput } from './castQimen';

/** What a plate is cast from, and what was asked of it. */
export interface QimenPayload extends QimenInput {
  matter: Matter;
}

export type QimenRecord = HistoryRecord<'qimen', QimenPayload>;

export function qimenPayload(raw: RawPayload): QimenPayload | null {
  const { method, matter } = raw;
  const moment = momentOf(raw);
  // A missing moment or unknown method rejects the payload; the matter never does so here, as it
  // goes through matterOf.
  if (!moment || (method !== 'chaibu' && method !== 'zhirun')) return null;
  return { ...moment, method, matter: matterOf(matter) };
}

/** What the history keeps of a plate. */
export function qimenReading(
  { input, juName, yuan }: QimenChart,
  matter: Matter,
): Reading<QimenRecord> {
  const { date, time, method } = input;
  // The payload holds only input and matter, so the plate has to be cast again from them.
  return {
    kind: 'qimen',
    title: `奇门 · ${MATTERS[matter].short} · ${juName} ${yuan}`,
    subtitle: `${date} ${time} · ${method === 'zhirun' ? '置闰' : '拆补'}`,
    payload: { ...input, matter },
  };
}
