import { useLang } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { reminderNote, useReminderState } from '../actions/reminderState';

interface ReminderHintProps {
  /** Whether reminders are turned on, and what to say when they aren't. */
  remindersOn: boolean;
  whenOff: string;
}

/** Stands under the reminder of one thing and says what keeps it from coming, if anything does. */
export function ReminderHint({ remindersOn, whenOff }: ReminderHintProps) {
  const lang = useLang();
  const { styles } = useTheme();
  const state = useReminderState(remindersOn);
  const hint = state === 'off' ? whenOff : reminderNote(state, lang);
  return hint && <Text style={styles.fieldHint}>{hint}</Text>;
}
