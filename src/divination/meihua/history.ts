import type { Moment } from '@/dates';
import { momentOf, type RawPayload } from '@/history/payload';
import type { HistoryRecord, Reading } from '@/history/record';
import { areCastNumbers } from '../castNumbers';
import { MATTERS, type Matter, matterOf } from '../matters';
import { castByNumbers, castByTime, type MeihuaCast } from './castMeihua';

/** What a plum-blossom cast is counted out from: its moment, or numbers that were named then. */
export interface MeihuaInput extends Moment {
  /** Missing where the moment itself is counted. */
  numbers?: readonly number[];
}

export interface MeihuaPayload extends MeihuaInput {
  method: 'time' | 'numbers';
  matter: Matter;
}

export type MeihuaRecord = HistoryRecord<'meihua', MeihuaPayload>;

/** Throws for a date that doesn't exist. */
export function castMeihua({ date, time, numbers }: MeihuaInput): MeihuaCast {
  return numbers ? castByNumbers(numbers) : castByTime(date, time);
}

export function meihuaPayload(raw: RawPayload): MeihuaPayload | null {
  const { method, numbers } = raw;
  const moment = momentOf(raw);
  if (!moment) return null;
  const matter = matterOf(raw.matter);
  if (method === 'time') return { method, ...moment, matter };
  if (method !== 'numbers' || !areCastNumbers(numbers)) return null;
  return { method, ...moment, matter, numbers };
}

/** What the history keeps of a cast. */
export function meihuaReading(
  input: MeihuaInput,
  { ben, bian }: MeihuaCast,
  matter: Matter,
): Reading<MeihuaRecord> {
  const { date, time, numbers } = input;
  return {
    kind: 'meihua',
    title: `梅花 · ${MATTERS[matter].short} · ${ben.name}→${bian.name}`,
    subtitle: `${date} ${time}${numbers ? ` · 数字 ${numbers.join('、')}` : ''}`,
    payload: { method: numbers ? 'numbers' : 'time', ...input, matter },
  };
}
