import { isUtcOffset } from '@/base/checks';
import { birthText } from '@/daily/birthdays/birth/birthText';
import { momentOf, type RawPayload } from '@/lore/history/payload';
import type { HistoryRecord, Reading } from '@/lore/history/record';
import type { BoneWeight, WeighedBirth } from './boneWeight';
import { formatWeight } from './formatWeight';

/** A birth with its hour, without which it can't be weighed. */
export interface BonePayload extends Omit<WeighedBirth, 'hourKnown' | 'utcOffset'> {
  /** China's where it is missing. */
  utcOffset?: number;
  /** The name of the saved birthday that it came from. */
  name?: string;
}

export type BoneRecord = HistoryRecord<'bone', BonePayload>;

/** What the history keeps of a weighing. */
export function boneReading(
  birth: WeighedBirth,
  name: string | undefined,
  { total }: BoneWeight,
): Reading<BoneRecord> {
  const { date, time, calendar, leapMonth, utcOffset, placeName } = birth;
  return {
    kind: 'bone',
    title: ['称骨', name, formatWeight(total)].filter(Boolean).join(' · '),
    subtitle: birthText(birth, 'zh'),
    payload: { date, time, calendar, leapMonth, utcOffset, placeName, ...(name && { name }) },
  };
}

export function bonePayload(raw: RawPayload): BonePayload | null {
  const moment = momentOf(raw);
  const { calendar, leapMonth, utcOffset, placeName, name } = raw;
  return (
    moment && {
      ...moment,
      calendar: calendar === 'lunar' ? 'lunar' : 'solar',
      leapMonth: leapMonth === true,
      ...(isUtcOffset(utcOffset) && { utcOffset }),
      ...(typeof placeName === 'string' && { placeName }),
      ...(typeof name === 'string' && name.trim() && { name: name.trim() }),
    }
  );
}
