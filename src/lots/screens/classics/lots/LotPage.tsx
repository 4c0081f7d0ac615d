import type { HistoryRecord } from '@/history/record';
import type { ScreenProps } from '@/ui/theme/screen';

export type LotRecord = HistoryRecord<'lot'>;

interface LotPageProps extends ScreenProps {
  /** The source's Traditional text is shown, not its Simplified copy. */
  original: boolean;
  /** The record or the number of the lot at which the page is opened. */
  at: LotRecord | number | undefined;
}

export function LotPage(_props: LotPageProps) {
  return null;
}
