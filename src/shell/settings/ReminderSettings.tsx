/*
 * Draws the main reminder switch, the one for the morning brief, and the festival alerts. The
 * state of the reminders decides what is shown: both kinds appear off while reminders are off,
 * whatever is stored. Choosing a kind saves it and then also turns reminders on, so one press is
 * enough.
 */
import { changeSettings } from '@/core/changeSettings';
import type { Settings } from '@/core/settings';
import { useApp } from '@/core/state';
import { switchReminders, toggleReminders } from '@/daily/reminders/actions/latePlanner';
import { reminderNote, reminderState } from '@/daily/reminders/actions/reminderState';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { Note, Switch } from './controls';
import { FestivalAlertSettings } from './FestivalAlertSettings';
import { TEXTS } from './texts';

/** The main switch of the reminders, and the kinds that can be chosen. */
export function ReminderSettings({ remindersOn }: { remindersOn: boolean }) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { dailyBrief, festivalAlerts } = useApp((state) => state.settings);
  const { styles: shared } = useTheme();
  const state = reminderState(remindersOn);
  const isOn = state === 'on';
  const note = reminderNote(state, lang);
  // Neither comes while reminders are off, even if the settings or a restored backup say so.
  const briefOn = isOn && dailyBrief;
  // Because `on` is false while reminders are off, a press on that switch asks for true, even if
  // true is stored already.
  const alerts = { ...festivalAlerts, on: isOn && festivalAlerts.on };
  // Saves before it switches reminders on, so that the choice is already in the settings by then.
  // The switching is not waited for.
  const change = (changes: Partial<Settings>) => {
    changeSettings(changes);
    if (!isOn) void switchReminders(true);
  };
  // There is nothing to switch in this state, so only the label and the note are left.
  if (state === 'impossible') {
    return (
      <>
        <Text style={shared.label}>{t.reminders}</Text>
        {note && <Note>{note}</Note>}
      </>
    );
  }
  return (
    <>
      <Switch
        label={t.reminders}
        on={isOn}
        onToggle={() => toggleReminders(isOn)}
        testID="settings-reminders"
      />
      {note && <Note>{note}</Note>}
      <Switch
        label={t.brief}
        on={briefOn}
        onToggle={() => change({ dailyBrief: !briefOn })}
        testID="settings-brief"
      />
      <Note>{t.briefNote}</Note>
      <FestivalAlertSettings
        alerts={alerts}
        briefOn={briefOn}
        onChange={(changed) => change({ festivalAlerts: changed })}
      />
    </>
  );
}
