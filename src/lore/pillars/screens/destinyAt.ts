import type { DatedMoment } from '@/daily/birthdays/birth/birth';

/** What the chart screen is opened at: somebody's birthday, or a birth that isn't saved. */
export interface DestinyAt {
  /** Of a saved birthday. */
  id?: string;
  birth?: DatedMoment;
}
