import type { ChartInput } from '@/daily/birthdays/birth/birth';

/** What the board is opened at: somebody's birthday, or a birth as the chart screen has it. */
export interface ZiweiAt {
  /** Of a saved birthday. */
  id?: string;
  birth?: ChartInput;
}
