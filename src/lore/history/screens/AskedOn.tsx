/*
 * Shows one hint line saying when a reading was asked for, in the word order of the current
 * language; day and time both come from one Date made of the record's createdAt, so they always
 * belong together.
 */
import { dateText, timeText } from '@/base/dates';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import type { HistoryRecord } from '../record';

const TEXTS = {
  zh: (date: string, time: string) => `${date} ${time} 所问`,
  en: (date: string, time: string) => `Asked on ${date} at ${time}`,
};

/** Says of a reading from the history when it was asked for. */
export function AskedOn({ record }: { record: HistoryRecord }) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const day = new Date(record.createdAt);
  return (
    <Text style={[shared.hint, { marginTop: 0 }]} testID="asked-on">
      {t(dateText(day), timeText(day))}
    </Text>
  );
}
