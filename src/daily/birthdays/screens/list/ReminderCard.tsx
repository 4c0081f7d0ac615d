/*
 * Shows whether reminders are on and offers to switch them. The props carry only the switch;
 * reminderState turns it into the state that decides the text, the note and the button.
 */
import { View } from 'react-native';
import { toggleReminders } from '@/daily/reminders/actions/latePlanner';
import {
  REMINDER_TEXTS,
  reminderNote,
  reminderState,
} from '@/daily/reminders/actions/reminderState';
import { Button } from '@/ui/controls/Button';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles } from '@/ui/theme/theme';

const TEXTS = {
  zh: {
    on: '已开启 · 早上 9:00 提醒',
    off: '未开启',
  },
  en: {
    on: 'On · reminds at 9:00',
    off: 'Off',
  },
};

/** The switch of all reminders, where people look for those of birthdays. */
export function ReminderCard({ remindersOn }: { remindersOn: boolean }) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { title, turnOn, turnOff } = REMINDER_TEXTS[lang];
  const styles = useStyles(cardStyles);
  // Not the same as the switch: 'impossible' is one of the answers, and then the card has no
  // button.
  const state = reminderState(remindersOn);
  // Any state but 'on' reads as off, and the button, if there is one, offers to turn reminders on.
  // toggleReminders gets this value, the state before the press.
  const isOn = state === 'on';
  const note = reminderNote(state, lang);
  return (
    <View style={styles.card} testID="reminder-card">
      <View style={styles.body}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.text}>{isOn ? t.on : t.off}</Text>
        {note && <Text style={styles.text}>{note}</Text>}
      </View>
      {state !== 'impossible' && (
        <Button
          title={isOn ? turnOff : turnOn}
          kind={isOn ? 'ghost' : 'primary'}
          onPress={() => toggleReminders(isOn)}
          testID="reminders-toggle"
        />
      )}
    </View>
  );
}

/**
 * The body shrinks first, which leaves the button its room beside a long note.
 */
const cardStyles = sheetOf((c) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginBottom: 14,
    padding: 14,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: c.line,
    backgroundColor: c.card,
  },
  body: { flex: 1, minWidth: 0, gap: 2 },
  title: { fontSize: 15, fontWeight: '900', color: c.ink },
  text: { fontSize: 12, lineHeight: 18, color: c.muted },
}));
