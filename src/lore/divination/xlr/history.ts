/*
 * Turns a count into a reading for the history, with the answer in the title and both calendars in
 * the subtitle. The payload is the moment alone, which is enough to count again when the record is
 * opened.
 */
import type { Moment } from '@/base/dates';
import type { HistoryRecord, Reading } from '@/lore/history/record';
import type { XiaoLiuRenCount } from './xiaoLiuRen';

export type XlrRecord = HistoryRecord<'xlr', Moment>;

/** What the history keeps of a count. */
export function xlrReading(
  { date, time }: Moment,
  { basis, hour }: XiaoLiuRenCount,
): Reading<XlrRecord> {
  return {
    kind: 'xlr',
    title: `小六壬 · ${hour.name} ${hour.verdict}`,
    subtitle: `${date} ${time} · ${basis.lunarDate} ${basis.hourBranch}时`,
    payload: { date, time },
  };
}
