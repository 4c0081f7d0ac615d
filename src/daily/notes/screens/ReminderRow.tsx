import { dateOfTime, type TimeText, timeText } from '@/base/dates';
import { MomentRow } from '@/ui/forms/FieldRow';
import type { ScreenProps } from '@/ui/theme/screen';
import { TEXTS } from './notesTexts';

interface ReminderRowProps {
  lang: ScreenProps['lang'];
  time: TimeText | null;
  /** Where the wheels stand while there is none. */
  usual: TimeText;
  onChange: (time: TimeText | null) => void;
  testID: string;
}

/** At what time to be reminded, if at all. */
export function ReminderRow({ lang, time, usual, onChange, testID }: ReminderRowProps) {
  const t = TEXTS[lang];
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
