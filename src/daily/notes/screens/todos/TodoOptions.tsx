/*
 * Draws the fields for a to-do's day, time, repeat and priority, but holds none of these values
 * itself. The plan comes in through `options`, and each choice goes out through `onChange` as a
 * partial plan, for the caller to merge and hand back. The fields for time and repeat exist only
 * while a day is set, and the hints below the card need both a day and a time. The one piece of
 * state kept here is whether the date picker is open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { addDays, type DateText, dateOf, dateText, hm, type TimeText } from '@/base/dates';
import { useApp } from '@/core/state';
import { describeRepeat } from '@/daily/events/repeatText';
import { PRIORITIES, TODO_REPEATS, type TodoRepeat } from '@/daily/notes/notes';
import type { TodoPlan } from '@/daily/notes/todos';
import { reminderState } from '@/daily/reminders/actions/reminderState';
import { LateHint } from '@/daily/reminders/screens/LateHint';
import { ReminderHint } from '@/daily/reminders/screens/ReminderHint';
import { DateTimePickerModal } from '@/ui/forms/dates/DateTimePickerModal';
import { ChoiceRow, FieldCard, SegmentRow } from '@/ui/forms/FieldRow';
import { Segment } from '@/ui/forms/Segment';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { Capped, useTheme } from '@/ui/theme/theme';
import { ReminderRow } from '../ReminderRow';
import { dayText, TEXTS } from './todoTexts';

/** Four choices to a row have no room for larger texts. */
const SEGMENT_SCALE = 1.1;

/** The repeats whose reminders run out within weeks if the app stays closed. */
const DAILY: readonly TodoRepeat[] = ['daily', 'weekdays', 'workdays'];

interface TodoOptionsProps {
  today: DateText;
  options: TodoPlan;
  remindersOn: boolean;
  /**
   * Gets the changed field alone. Clearing the day sends `due: null` and leaves time and repeat as
   * they are, so the holder of the plan decides what becomes of them.
   */
  onChange: (changes: Partial<TodoPlan>) => void;
}

/** When a to-do is due, how urgent it is, and whether it reminds and returns. */
export function TodoOptions(props: TodoOptionsProps) {
  const lang = useLang();
  const { today, options, remindersOn, onChange } = props;
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  // One moment serves both the hour proposed for today and the check whether the chosen time has
  // passed.
  const now = useApp((state) => state.now);
  const { due, time, repeat, priority } = options;
  // Chooses between two hints: a daily kind skips the one about a time that has passed, and gets
  // `dailyHint` unless reminders are impossible.
  const isDaily = DAILY.includes(repeat);
  return (
    <>
      <FieldCard>
        <Capped max={SEGMENT_SCALE}>
          <View style={optionStyles.segment}>
            <Due today={today} due={due} onChange={onChange} />
          </View>
          <SegmentRow
            label={t.priority}
            value={priority}
            options={PRIORITIES.map((each) => [each, t.priorities[each] ?? ''])}
            onChange={(chosen) => onChange({ priority: chosen })}
            testID="todo-priority"
          />
        </Capped>
        {due !== null && (
          <>
            <ReminderRow
              time={time}
              usual={due === today ? nextHour(now) : '09:00'}
              onChange={(chosen) => onChange({ time: chosen })}
              testID="todo-time"
            />
            <ChoiceRow
              label={t.repeat}
              value={describeRepeat({ date: due, repeat }, lang)}
              choices={TODO_REPEATS.map((key) => ({
                key,
                text: describeRepeat({ date: due, repeat: key }, lang),
              }))}
              selected={repeat}
              onPick={(chosen) => onChange({ repeat: chosen })}
              testID="todo-repeat"
            />
          </>
        )}
      </FieldCard>
      {due && time && (
        <>
          {!isDaily && (
            <LateHint
              reminders={dateOf(due, time) > now ? [] : [`${dayText(lang, due, today)} ${time}`]}
              repeats={repeat !== 'none'}
            />
          )}
          <ReminderHint remindersOn={remindersOn} />
          {isDaily && reminderState(remindersOn) !== 'impossible' && (
            <Text style={shared.fieldHint}>{t.dailyHint}</Text>
          )}
        </>
      )}
    </>
  );
}

/** The next full hour, or the day's last minute when there is none. */
function nextHour(now: Date): TimeText {
  const hour = now.getHours() + 1;
  // At 09:20 this gives 10:00. From 23:00 on, the sum is 24, which is no hour of this day, so
  // 23:59 keeps the proposal on today.
  return hour > 23 ? '23:59' : hm(hour, 0);
}

interface DueProps {
  today: DateText;
  due: DateText | null;
  onChange: (changes: Partial<TodoPlan>) => void;
}

/**
 * Maps the nullable day onto four keys: null is 'none', today and tomorrow are their own dates,
 * and the rest is 'other'. With today at 2026-03-10, a due day of 2026-03-09 selects 'other',
 * which then shows that day as its text.
 */
function Due({ today, due, onChange }: DueProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const [picking, setPicking] = useState(false);
  const tomorrow = addDays(today, 1);
  const isOther = due !== null && due !== today && due !== tomorrow;
  const pick = (chosen: string) => {
    // 'other' is no date and must not reach the plan. It only opens the picker, so cancelling
    // leaves the due day as it was.
    if (chosen === 'other') setPicking(true);
    else onChange({ due: chosen === 'none' ? null : chosen });
  };
  return (
    <>
      <Segment
        label={t.due}
        bare
        value={isOther ? 'other' : (due ?? 'none')}
        options={[
          ['none', t.noDate],
          [today, t.today],
          [tomorrow, t.tomorrow],
          ['other', isOther ? dayText(lang, due, today) : t.otherDate],
        ]}
        onChange={pick}
        testID="todo-due"
      />
      <DateTimePickerModal
        visible={picking}
        mode="date"
        value={dateOf(due ?? today)}
        onCancel={() => setPicking(false)}
        onConfirm={(picked) => {
          setPicking(false);
          // The plan holds days as text, not as `Date`. If today or tomorrow is picked here, their
          // own segment is selected, because the selection is derived from `due`.
          onChange({ due: dateText(picked) });
        }}
      />
    </>
  );
}

const optionStyles = StyleSheet.create({
  segment: { padding: 10 },
});
