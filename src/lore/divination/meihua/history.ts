/*
 * Converts Meihua casts to and from what the history stores. meihuaReading writes the input and
 * not the result, so the hexagrams have to be cast again from the payload.
 */
import { momentOf, type RawPayload } from '@/lore/history/payload';
import type { HistoryRecord, Reading } from '@/lore/history/record';
import { areCastNumbers } from '../castNumbers';
import { MATTERS, type Matter, matterOf } from '../matters';
import type { MeihuaCast, MeihuaInput } from './castMeihua';

export interface MeihuaPayload extends MeihuaInput {
  method: 'time' | 'numbers';
  matter: Matter;
}

export type MeihuaRecord = HistoryRecord<'meihua', MeihuaPayload>;

/**
 * Gives null for a bad moment, an unknown method or unusable numbers, while an unknown matter
 * becomes general. Stray numbers on a cast by time are dropped, since castMeihua would count them
 * instead of the moment.
 */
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
