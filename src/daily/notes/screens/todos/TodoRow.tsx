/*
 * Draws one to-do as a card with two touch areas: the circle ticks it or takes a tick back, and
 * the text asks the caller to open or close what can be changed. It looks done if its own field
 * says so or `useJustDone` does. The latter also decides what a tap on the circle does and how the
 * line below the title begins. The row keeps no state of its own.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { memo } from 'react';
import { View } from 'react-native';
import type { DateText } from '@/base/dates';
import { takeBackTick, useJustDone } from '@/daily/notes/actions/ticks';
import type { Todo } from '@/daily/notes/notes';
import { isOverdue } from '@/daily/notes/todos';
import { Pressable } from '@/ui/controls/Pressable';
import { TintedPressable } from '@/ui/controls/TintedPressable';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import type { Palette } from '@/ui/theme/palette';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { TEXTS, whenText } from './todoTexts';

interface TodoRowProps extends Todo {
  today: DateText;
  /** The name of its list, where to-dos of several lists stand together. */
  listName?: string;
  /** Reminders are on, so that one with a time rings. */
  reminds: boolean;
  isOpen: boolean;
  /**
   * Not called for a to-do that was just done: the row takes that tick back itself, through
   * `takeBackTick`.
   */
  onTick: (todo: Todo) => void;
  onToggle: (todo: Todo) => void;
}

/**
 * A to-do: one tap on the circle does it, one on the text opens what can be changed. It takes the to-do
 * field by field: each change creates all to-dos anew, and only rows with a changed field are drawn again.
 */
export const TodoRow = memo(function TodoRow(props: TodoRowProps) {
  const { today, listName, reminds, isOpen, onTick, onToggle, ...todo } = props;
  const t = useTexts(TEXTS);
  const lang = useLang();
  const { c, styles: shared } = useTheme();
  const styles = useStyles(rowStyles);
  const { id, title, priority, time, repeat } = todo;
  // Ticking such a to-do moves it to its next day instead of ending it, so the circle carries a
  // repeat sign and its label speaks of this time alone.
  const isRepeating = !todo.done && repeat !== 'none';
  const isJustDone = useJustDone(todo);
  // A repeating to-do stands at its next day after a tick, with `done` still false. The field
  // alone could not show the check mark and the struck title.
  const done = todo.done || isJustDone;
  const isMarked = !done && priority > 0;
  // Cuts the signs from the choice text for the spoken label: priority 3 turns 'High !!!' into
  // 'High'.
  const level = t.priorities[priority]?.replace(/ !+/, '');
  const when = whenText(lang, todo, today);
  // Empty parts drop out, so no separator is left over: 'Tomorrow 09:00' in the list 'Work' gives
  // 'Tomorrow 09:00 · Work', and an open one without a day just 'Work'.
  const details = [isJustDone ? t.next(when) : when, listName].filter(Boolean).join(' · ');
  return (
    <View style={shared.rowCard}>
      <Pressable
        role="checkbox"
        accessibilityState={{ checked: done }}
        accessibilityLabel={t.complete(todo, isRepeating)}
        style={[shared.ringInside, styles.tick]}
        onPress={() => (isJustDone ? takeBackTick(todo) : onTick(todo))}
        testID={`todo-${id}-tick`}
      >
        <Ionicons
          name={done ? 'checkmark-circle' : 'ellipse-outline'}
          size={28}
          color={done ? c.ok : c.mutedSoft}
          aria-hidden
        />
        {isRepeating && !isJustDone && (
          <View style={styles.repeat}>
            <Ionicons name="repeat" size={14} color={c.muted} aria-hidden />
          </View>
        )}
      </Pressable>
      <TintedPressable
        style={styles.body}
        onPress={() => onToggle(todo)}
        accessibilityState={{ expanded: isOpen }}
        testID={`todo-${id}`}
      >
        <View style={styles.texts}>
          <Text
            style={[styles.title, done && styles.done]}
            // It tells what the signs mean. Phones would pass over a label on them alone.
            accessibilityLabel={isMarked ? `${title}, ${t.priority} ${level}` : undefined}
          >
            {isMarked && (
              <Text style={{ fontWeight: '900', color: priorityColor(priority, c) }}>
                {`${'!'.repeat(priority)} `}
              </Text>
            )}
            {title}
          </Text>
          {details !== '' && (
            <Text style={[styles.details, isOverdue(todo, today) && styles.overdue]}>
              {details}
            </Text>
          )}
        </View>
        {!done && time && reminds && (
          <Ionicons name="notifications-outline" size={16} color={c.gold} aria-hidden />
        )}
      </TintedPressable>
    </View>
  );
});

/**
 * The row asks only for priorities above 0. The entry for 0 keeps the lookup complete for the
 * type.
 */
function priorityColor(priority: Todo['priority'], c: Palette): string {
  return { 0: c.muted, 1: c.muted, 2: c.gold, 3: c.danger }[priority];
}

/**
 * `repeat` is absolute, so its icon lies over the circle, centred by `tick`, and takes no room
 * beside it. `texts` takes the free width, which pushes the bell to the right edge.
 */
const rowStyles = sheetOf((c) => ({
  tick: { width: 50, minHeight: 50, alignItems: 'center', justifyContent: 'center' },
  repeat: { position: 'absolute' },
  body: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 10,
    paddingRight: 14,
  },
  texts: { flex: 1, gap: 2 },
  title: { fontSize: 16, lineHeight: 22, fontWeight: '600', color: c.ink },
  done: { textDecorationLine: 'line-through', color: c.muted },
  details: { fontSize: 13, lineHeight: 18, color: c.muted },
  overdue: { fontWeight: '800', color: c.danger },
}));
