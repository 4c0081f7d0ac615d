import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TextLink } from '@/ui/controls/TextLink';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { switchReminders } from '../actions/latePlanner';
import { REMINDER_TEXTS, reminderNote, reminderState } from '../actions/reminderState';

interface ReminderHintProps {
  remindersOn: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Stands under the reminder of one thing and says what keeps it from coming, if anything does. What the
 * user can turn on is turned on right here: nobody has to leave a form for it.
 */
export function ReminderHint({ remindersOn, style }: ReminderHintProps) {
  const lang = useLang();
  const t = useTexts(REMINDER_TEXTS);
  const { styles: shared } = useTheme();
  const state = reminderState(remindersOn);
  const hint = state === 'off' ? t.off : reminderNote(state, lang);
  if (!hint) return null;
  return (
    <View style={[own.row, style]}>
      <Text style={[shared.fieldHint, own.text]}>{hint}</Text>
      {state === 'off' && (
        <TextLink title={t.turnOn} onPress={() => switchReminders(true)} testID="reminders-on" />
      )}
    </View>
  );
}

const own = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 12,
    marginTop: -6,
    marginBottom: 14,
  },
  text: { flexShrink: 1, marginTop: 0, marginBottom: 0 },
});
