import type { RawPayload } from '@/lore/history/payload';
import type { HistoryRecord, Reading } from '@/lore/history/record';
import type { LotView } from './lot';
import { LOT_SETS, type LotSet, lotSetOf } from './lotSets';

/** A lot that was drawn or looked up. */
interface LotPayload {
  /** Left out for a lot of the first set. */
  set?: string;
  number: number;
}

export type LotRecord = HistoryRecord<'lot', LotPayload>;

export function lotPayload({ set: id, number }: RawPayload): LotPayload | null {
  const set = lotSetOf(id);
  if (!set || typeof number !== 'number' || !Number.isInteger(number)) return null;
  return number >= 1 && number <= set.total ? payloadOf(set, number) : null;
}

/** What the history keeps of a lot. */
export function lotReading(set: LotSet, { number, rank, poem }: LotView): Reading<LotRecord> {
  const payload = payloadOf(set, number);
  const title = [payload.set && set.title, `第${number}签`, rank].filter(Boolean).join(' ');
  return { kind: 'lot', title, subtitle: poem[0] ?? '', payload };
}

function payloadOf(set: LotSet, number: number): LotPayload {
  return set === LOT_SETS[0] ? { number } : { set: set.id, number };
}
