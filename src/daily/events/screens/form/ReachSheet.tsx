import type { DateText } from '@/base/dates';
import type { Event } from '@/daily/events/event';
import { type EventEdit, isMoved, type Reach } from '@/daily/events/eventEdit';
import { nextOccurrence } from '@/daily/events/recurrence';
import { goesWith, isForeign } from '@/daily/events/seriesParts';
import { ChoiceSheet } from '@/ui/forms/ChoiceSheet';
import { useTexts } from '@/ui/text/contexts';
import { TEXTS } from './eventFormTexts';

interface ReachSheetProps {
  series: Event;
  edit: EventEdit;
  events: readonly Event[];
  reaches: readonly Reach[];
  today: DateText;
  onPick: (reach: Reach) => void;
  onClose: () => void;
}

/** Asks which days of a series a change is meant for. */
export function ReachSheet({
  series,
  edit,
  events,
  reaches,
  today,
  onPick,
  onClose,
}: ReachSheetProps) {
  const t = useTexts(TEXTS);
  const day = edit.opened.date;
  const isPast = day < today && isMoved(edit);
  const isFirst = !events.some((event) => {
    const first = goesWith(series, event) && nextOccurrence(event, event.date);
    return first && first.date < day;
  });
  // The text names the day on which the series ends, because a part that was cut off earlier may follow.
  const { repeat, repeatUntil } = edit.draft;
  const later = isPast ? t.moveFromToday(repeatUntil) : t.moveLater(repeatUntil, isFirst);
  const texts: Record<Reach, string> = {
    one: t.moveOne(day),
    later: repeat === 'none' ? t.endHere : later,
    all: t.changeAll,
  };
  return (
    <ChoiceSheet<Reach>
      title={isForeign(series) ? t.moveForeign : t.move}
      choices={reaches.map((key) => ({ key, text: texts[key] }))}
      onPick={onPick}
      onClose={onClose}
    />
  );
}
