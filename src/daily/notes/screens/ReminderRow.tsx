import { dateOfTime, type TimeText, timeText } from '@/base/dates';
import { MomentRow } from '@/ui/forms/FieldRow';
import { useTexts } from '@/ui/text/contexts';
import { TEXTS } from './notesTexts';

interface ReminderRowProps {
  time: TimeText | null;
  /** Where the wheels stand while there is none. */
  usual: TimeText;
  onChange: (time: TimeText | null) => void;
  testID: string;
}

/** At what time to be reminded, if at all. */
export function ReminderRow({ time, usual, onChange, testID }: ReminderRowProps) {
  const t = useTexts(TEXTS);
  return (
    <MomentRow
      label={t.remind}
      value={time ?? t.remindNone}
      mode="time"
      moment={dateOfTime(time ?? usual)}
      onPick={(picked) => onChange(timeText(picked))}
      onClear={time ? () => onChange(null) : undefined}
      testID={testID}
    />
  );
}
