import type { Moment } from '@/base/dates';
import type { Gender } from '@/daily/birthdays/anniversary';
import { momentOf, type RawPayload } from '@/lore/history/payload';
import type { HistoryRecord, Reading } from '@/lore/history/record';
import { areCastNumbers } from '../castNumbers';
import type { LineValue } from '../lineValues';
import { MATTERS, type Matter, matterOf } from '../matters';
import type { LiuyaoChart } from './castLiuyao';

/** Six lines that have been cast, and when and how. */
export interface LiuyaoCast extends Moment {
  lines: readonly LineValue[];
  method: 'coins' | 'time' | 'numbers';
  /** Those from which it was cast. */
  numbers?: readonly number[];
}

/** A cast, and what was asked of it. */
export interface LiuyaoPayload extends LiuyaoCast {
  matter: Matter;
  gender: Gender | 'unknown';
}

export type LiuyaoRecord = HistoryRecord<'liuyao', LiuyaoPayload>;

export function liuyaoPayload(raw: RawPayload): LiuyaoPayload | null {
  const { lines, method, numbers, matter, gender } = raw;
  const moment = momentOf(raw);
  if (!moment || !areLines(lines) || (numbers !== undefined && !areCastNumbers(numbers))) {
    return null;
  }
  return {
    lines,
    ...moment,
    matter: matterOf(matter),
    gender: gender === 'male' || gender === 'female' ? gender : 'unknown',
    method: method === 'time' || method === 'numbers' ? method : 'coins',
    ...(numbers && { numbers }),
  };
}

/** What the history keeps of a cast. */
export function liuyaoReading(
  payload: LiuyaoPayload,
  { ben, bian }: LiuyaoChart,
  question: string,
): Reading<LiuyaoRecord> {
  const { date, time, matter } = payload;
  return {
    kind: 'liuyao',
    title: `六爻 · ${MATTERS[matter].short} · ${ben.name}${bian ? `→${bian.name}` : ''}`,
    subtitle: `${date} ${time}`,
    payload,
    question,
  };
}

/** Whether a value is six lines as they are cast. */
export function areLines(value: unknown): value is LineValue[] {
  return (
    Array.isArray(value) && value.length === 6 && value.every((line) => [6, 7, 8, 9].includes(line))
  );
}
