/*
 * Ties the page's props to the screen props and to history records of the kind 'bone'; the
 * component itself renders nothing.
 */
import type { Anniversary } from '@/birthdays/anniversary';
import type { DateText } from '@/dates';
import type { HistoryRecord } from '@/history/record';
import type { ScreenProps } from '@/ui/theme/screen';

export type BoneRecord = HistoryRecord<'bone'>;

interface BonePageProps extends ScreenProps {
  today: DateText;
  anniversaries: readonly Anniversary[];
  /** The record at which the page is opened. */
  at: BoneRecord | undefined;
}

export function BonePage(_props: BonePageProps) {
  return null;
}
