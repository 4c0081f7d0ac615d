/*
 * Lets the user pick the first reminder of an event, add further ones and take those away again.
 * Each action makes a new draft with a function of eventDraft and hands it to the parent; the only
 * state here is whether the sheet for adding is open. Lengths are minutes ahead of the event, and
 * remindText puts them into words. The hint on late reminders is a component of its own that reads
 * the app's clock.
 */
import { useState } from 'react';
import { useApp } from '@/core/state';
import {
  addRemind,
  type EventDraft,
  moreRemindChoices,
  remindChoices,
  removeRemind,
  setRemind,
} from '@/daily/events/eventDraft';
import { comesOnce, lateLeads } from '@/daily/events/reminderLeads';
import { LateHint } from '@/daily/reminders/screens/LateHint';
import { ReminderHint } from '@/daily/reminders/screens/ReminderHint';
import { Pressable } from '@/ui/controls/Pressable';
import { ChoiceSheet } from '@/ui/forms/ChoiceSheet';
import { ChoiceRow, FieldCard, FieldRow } from '@/ui/forms/FieldRow';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { remindText, TEXTS } from './eventFormTexts';

interface ReminderFieldsProps {
  draft: EventDraft;
  remindersOn: boolean;
  /**
   * Gets the whole new draft and not just the changed field.
   */
  onChange: (draft: EventDraft) => void;
}

/** When to be reminded of an event, and which of the reminders come too late. */
export function ReminderFields({ draft, remindersOn, onChange }: ReminderFieldsProps) {
  const styles = useStyles(reminderStyles);
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const [adding, setAdding] = useState(false);
  const { allDay, remind, remindMore } = draft;
  // The minutes are the key, so a pick gives them back as they are. The words depend on allDay:
  // 1440 reads “1 day before” for a timed event and “Day before 9:00” for an all-day one.
  const choiceOf = (minutes: number) => ({
    key: minutes,
    text: remindText(minutes, allDay, lang),
  });
  // Once this is empty, the button for adding goes away.
  const more = moreRemindChoices(draft).map(choiceOf);
  // After switching to all-day or back, one may equal the first reminder; it won't be saved then.
  const others = remindMore.filter((minutes) => minutes !== remind);
  return (
    <>
      <FieldCard>
        <ChoiceRow
          label={t.remind}
          value={remindText(remind, allDay, lang)}
          choices={[{ key: null, text: t.noRemind }, ...remindChoices(draft).map(choiceOf)]}
          selected={remind}
          onPick={(minutes) => onChange(setRemind(draft, minutes))}
          testID="event-remind"
        />
        {remind !== null && <ReminderHint remindersOn={remindersOn} style={shared.rowHint} />}
        {others.map((minutes) => (
          <FieldRow
            key={minutes}
            label={t.remindMore}
            value={remindText(minutes, allDay, lang)}
            onClear={() => onChange(removeRemind(draft, minutes))}
            testID={`event-remind-${minutes}`}
          />
        ))}
        {more.length > 0 && (
          <Pressable
            style={[shared.ringInside, styles.add]}
            onPress={() => setAdding(true)}
            testID="event-remind-add"
          >
            <Text style={shared.quickLink}>{t.addRemind}</Text>
          </Pressable>
        )}
      </FieldCard>
      {adding && (
        <ChoiceSheet
          title={t.remindMore}
          choices={more}
          onPick={(minutes) => onChange(addRemind(draft, minutes))}
          onClose={() => setAdding(false)}
        />
      )}
      <Late draft={draft} />
    </>
  );
}

/** Says which of the reminders have come too late, while the form is open as well. */
function Late({ draft }: Pick<ReminderFieldsProps, 'draft'>) {
  const lang = useLang();
  // Read from the app's state and not from the draft, as a reminder can become late without an
  // edit.
  const now = useApp((state) => state.now);
  // A single late reminder that doesn't come just once is enough to set `repeats` for the hint.
  const late = lateLeads(draft, now);
  return (
    <LateHint
      reminders={late.map((lead) => remindText(lead, draft.allDay, lang))}
      repeats={late.some((lead) => !comesOnce(draft, lead))}
    />
  );
}

const reminderStyles = sheetOf((c) => ({
  add: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: c.lineSoft,
  },
}));
