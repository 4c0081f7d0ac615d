import { useState } from 'react';
import { View } from 'react-native';
import type { DateText } from '@/base/dates';
import { mayLeave } from '@/core/navigation';
import type { Page } from '@/core/screen';
import { deleteEvent, saveEvent, skipOccurrence } from '@/daily/events/actions/saving';
import { type Event, type EventError, MAX_LOCATION, validateEvent } from '@/daily/events/event';
import { type EventDraft, emptyEventDraft } from '@/daily/events/eventDraft';
import { ReminderHint } from '@/daily/reminders/screens/ReminderHint';
import { ask } from '@/platform/dialog';
import { Button } from '@/ui/controls/Button';
import { TextField } from '@/ui/forms/TextField';
import { ScreenScroll } from '@/ui/page/ScreenScroll';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { CategoryChips } from './CategoryChips';
import { TEXTS } from './eventFormTexts';
import { ReminderFields } from './ReminderFields';
import { RepeatFields } from './RepeatFields';
import { WhenFields } from './WhenFields';

interface EventFormAt {
  draft: EventDraft;
  /** The day of the series that was tapped to open the form. */
  occurrenceDate: DateText | null;
}

interface EventFormProps {
  events: readonly Event[];
  remindersOn: boolean;
  page: Page<EventFormAt>;
}

export function EventForm({ events, remindersOn, page }: EventFormProps) {
  const own = useStyles(formStyles);
  const t = useTexts(TEXTS);
  const { styles } = useTheme();
  const { occurrenceDate } = page.at;
  // A draft that an earlier version of the app has kept may lack a field.
  const draft = { ...emptyEventDraft(page.at.draft.date), ...page.at.draft };
  const stored = events.find(({ id }) => id === draft.id);
  const isSeries = stored !== undefined && stored.repeat !== 'none';
  const [problem, setProblem] = useState<EventError['code'] | null>(null);
  const [isNew] = useState(!draft.title);
  const change = (changed: EventDraft) => {
    setProblem(null);
    page.edit({ ...page.at, draft: changed });
  };
  const save = async () => {
    const found = validateEvent(draft);
    setProblem(found);
    if (!found && (await saveEvent(draft))) page.close();
  };
  const remove = async ({ id, title }: Event) => {
    if (isSeries && !(await ask(t.removeSeries(title)))) return;
    if (await deleteEvent(id)) page.close();
  };
  const skipOnce = async (id: string, date: DateText) => {
    if ((await mayLeave()) && (await skipOccurrence(id, date))) page.close();
  };
  const part = { draft, onChange: change };
  return (
    <ScreenScroll>
      <TextField
        label={t.title}
        value={draft.title}
        onChange={(title) => change({ ...draft, title })}
        placeholder={t.titleHint}
        autoFocus={isNew}
        testID="event-title"
      />
      <View style={styles.field}>
        <Text style={styles.label}>{t.category}</Text>
        <CategoryChips
          selected={draft.category}
          onPick={(category) => change({ ...draft, category })}
        />
      </View>
      <WhenFields {...part} />
      <RepeatFields
        {...part}
        series={isSeries ? stored : undefined}
        tapped={occurrenceDate}
        isNew={!stored}
      />
      <ReminderFields {...part} />
      {draft.remind !== null && <ReminderHint remindersOn={remindersOn} />}
      <TextField
        label={t.location}
        value={draft.location}
        onChange={(location) => change({ ...draft, location })}
        placeholder={t.locationHint}
        maxLength={MAX_LOCATION}
        testID="event-location"
      />
      <TextField
        label={t.note}
        value={draft.note}
        onChange={(note) => change({ ...draft, note })}
        multiline
        testID="event-note"
      />
      {problem && (
        <Text style={styles.error} role="alert">
          {t.errors[problem]}
        </Text>
      )}
      <View style={own.actions}>
        <Button title={t.save} onPress={save} testID="event-save" />
        {isSeries && occurrenceDate && (
          <Button
            title={t.skip(occurrenceDate)}
            kind="ghost"
            onPress={() => skipOnce(stored.id, occurrenceDate)}
            testID="event-skip"
          />
        )}
        {stored && (
          <Button
            title={t.remove}
            kind="delete"
            onPress={() => remove(stored)}
            testID="event-delete"
          />
        )}
      </View>
    </ScreenScroll>
  );
}

const formStyles = sheetOf(() => ({
  actions: { gap: 12, marginTop: 10 },
}));
