/*
 * Shows the form for one event, new or stored, and starts saving it, deleting it or skipping one
 * of its days. The draft isn't component state: it lives in the `at` of the page, the fields pass
 * a whole changed draft to `change`, and the next render reads it from there. Saving checks the
 * draft first and, for a series, may then ask in a sheet which days are meant. The page closes
 * only once an action has reported success, so a failed one leaves the draft on screen.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { type DateText, dateText } from '@/base/dates';
import { mayLeave } from '@/core/navigation';
import type { Page } from '@/core/screen';
import { deleteEvent, saveEvent, skipOccurrence } from '@/daily/events/actions/saving';
import {
  type Event,
  type EventError,
  MAX_LOCATION,
  MAX_TITLE,
  problemOf,
} from '@/daily/events/event';
import { draftFromEvent, type EventDraft, emptyEventDraft } from '@/daily/events/eventDraft';
import {
  editedEvents,
  isPutInPast,
  offeredAnew,
  type Reach,
  reachesOf,
} from '@/daily/events/eventEdit';
import { goesWith } from '@/daily/events/seriesParts';
import { ask } from '@/platform/dialog';
import { Button } from '@/ui/controls/Button';
import { TextField } from '@/ui/forms/TextField';
import { FormPage } from '@/ui/page/FormPage';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { CategoryChips } from './CategoryChips';
import { TEXTS } from './eventFormTexts';
import { ReachSheet } from './ReachSheet';
import { ReminderFields } from './ReminderFields';
import { RepeatFields } from './RepeatFields';
import { WhenFields } from './WhenFields';

export interface EventFormAt {
  draft: EventDraft;
  /** The draft that the form began with; an earlier version of the app hasn't kept it. */
  opened?: EventDraft;
  /** The day on which the form was opened, if no day was chosen: overnight, it moves on to the next. */
  on?: DateText;
  /** The sentence that it began with names no day. */
  dayUnknown?: boolean;
}

interface EventFormProps {
  events: readonly Event[];
  remindersOn: boolean;
  /**
   * `today` is derived from this clock, so a value past midnight moves the checks on to the new
   * day.
   */
  now: Date;
  page: Page<EventFormAt>;
}

export function EventForm({ events, remindersOn, now, page }: EventFormProps) {
  const styles = useStyles(formStyles);
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const today = dateText(now);
  const { opened: first, on } = page.at;
  // Only a form that knows both its first draft and its day of opening is offered anew as time
  // moves on. `change` spreads this `at` and not page.at, so that an edit also stores what was
  // offered anew.
  const at = first && on ? offeredAnew({ ...page.at, opened: first, on }, now) : page.at;
  const draft = completed(at.draft);
  // Looked up by id alone. Where nothing is found, the event counts as new, and the buttons for
  // skipping and deleting are left out.
  const stored = events.find(({ id }) => id === draft.id);
  // If the first draft wasn't kept, the stored event stands in for it; for a new event it is the
  // draft itself, so that the two don't differ.
  const opened = completed(at.opened ?? (stored ? draftFromEvent(stored) : draft));
  // Judged by the stored event, not by the draft: a series whose repeat is set to none in the form
  // is still a series here, and its other days may need a question.
  const isSeries = stored !== undefined && stored.repeat !== 'none';
  const [problem, setProblem] = useState<EventError['code'] | null>(null);
  // Keeps the answer of the first render, so a title that is typed or cleared later doesn't change
  // it.
  const [isNew] = useState(!draft.title);
  // The answers that the sheet offers; an empty list keeps the sheet closed.
  const [reaches, setReaches] = useState<readonly Reach[]>([]);
  const change = (changed: EventDraft) => {
    setProblem(null);
    page.edit({ ...at, draft: changed });
  };
  const edit = { opened, draft };
  // Tries the edit out with this reach and keeps only the problem, not the events that come of it.
  // The problem is set even when there is none, which clears an older message.
  const canSave = (reach: Reach | null) => {
    const found = problemOf(() => editedEvents(stored, { ...edit, reach, today }));
    setProblem(found);
    return !found;
  };
  // The edit is checked once more here, because the sheet may bring another reach than the one
  // that saveOrAsk has tried.
  const save = async (reach: Reach | null) => {
    if (canSave(reach) && (await saveEvent(edit, reach))) page.close();
  };
  const saveOrAsk = () => {
    // Checked before the question, so that a wrong field is reported at once and not after
    // choosing a reach.
    if (!canSave('one')) return;
    // With no answers to offer, as for a single event, the draft is saved at once with the reach
    // null. Otherwise the sheet opens, and its onPick calls `save`.
    const answers = isSeries ? reachesOf(stored, edit, events, today) : [];
    if (answers.length === 0) return save(null);
    setReaches(answers);
  };
  const remove = async (event: Event) => {
    // Other parts of a series can have other titles, which the question has to name. For “Swim”
    // with the parts Swim, Run and Run, the set and the filter leave just Run.
    const titles = events.filter((other) => goesWith(event, other)).map(({ title }) => title);
    const others = [...new Set(titles)].filter((title) => title !== event.title);
    const question = isSeries ? t.removeSeries(event.title, others) : t.removeOne(event.title);
    if ((await ask(question)) && (await deleteEvent(event))) page.close();
  };
  // skipOccurrence gets the id and the day but not the draft, so changes made in the form aren't
  // saved by it. That is why mayLeave has to agree as well before the day is skipped.
  const skipOnce = async ({ id, title }: Event, day: DateText) => {
    if (!(await ask(t.skipOne(title, day))) || !(await mayLeave())) return;
    if (await skipOccurrence(id, day)) page.close();
  };
  const part = { draft, onChange: change };
  return (
    <FormPage problem={problem && t.errors[problem]} onSave={saveOrAsk} testID="event-save">
      <TextField
        label={t.title}
        value={draft.title}
        onChange={(title) => change({ ...draft, title })}
        placeholder={t.titleHint}
        autoFocus={isNew}
        maxLength={MAX_TITLE}
        testID="event-title"
      />
      <View style={shared.field}>
        <Text style={shared.label}>{t.category}</Text>
        <CategoryChips
          selected={draft.category}
          onPick={(category) => change({ ...draft, category })}
        />
      </View>
      <WhenFields {...part} opened={opened} />
      {page.at.dayUnknown && draft.date === opened.date && (
        <Text style={shared.fieldHint} role="status">
          {t.dayUnknown}
        </Text>
      )}
      {isPutInPast(edit, today) && (
        <Text style={shared.fieldHint} role="status">
          {t.dayOver}
        </Text>
      )}
      <RepeatFields {...part} isNew={!stored} />
      <ReminderFields {...part} remindersOn={remindersOn} />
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
      <View style={styles.actions}>
        {isSeries && (
          <Button
            title={t.skip(opened.date)}
            kind="ghost"
            onPress={() => skipOnce(stored, opened.date)}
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
      {stored && reaches.length > 0 && (
        <ReachSheet
          series={stored}
          edit={edit}
          events={events}
          reaches={reaches}
          today={today}
          onPick={save}
          onClose={() => setReaches([])}
        />
      )}
    </FormPage>
  );
}

/** A draft that an earlier version of the app has kept may lack a field. */
function completed(draft: EventDraft): EventDraft {
  // The draft is spread last, so the empty one fills only the keys that are missing. A key that is
  // there with the value undefined would still win over the default.
  return { ...emptyEventDraft(draft.date), ...draft };
}

const formStyles = sheetOf(() => ({
  actions: { gap: 12, marginTop: 10 },
}));
