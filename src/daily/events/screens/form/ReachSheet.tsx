import type { DateText } from '@/base/dates';
import { type Event, FOREIGN } from '@/daily/events/event';
import type { EventEdit, Reach } from '@/daily/events/eventEdit';
import { nextOccurrence } from '@/daily/events/recurrence';
import { ChoiceSheet } from '@/ui/forms/ChoiceSheet';
import { useTexts } from '@/ui/text/contexts';
import { TEXTS } from './eventFormTexts';

interface ReachSheetProps {
  series: Event;
  edit: EventEdit;
  today: DateText;
  onPick: (reach: Reach) => void;
  onClose: () => void;
}

/** Asks which days of a series a change is meant for. */
export function ReachSheet({ series, edit, today, onPick, onClose }: ReachSheetProps) {
  const t = useTexts(TEXTS);
  const day = edit.opened.date;
  const one = { key: 'one', text: t.moveOne(day) } as const;
  const isPast = day < today;
  // Where the series ends, a part that was cut off earlier may follow.
  const { repeatUntil } = edit.draft;
  const later = {
    key: 'later',
    text: isPast ? t.moveFromToday(repeatUntil) : t.moveLater(repeatUntil),
  } as const;
  // The next import of its file would bring the other days back.
  const isForeign = series.id.startsWith(FOREIGN);
  // A series that is over has no days left that could change with this one.
  const isOver = isPast && !nextOccurrence({ ...series, repeatUntil }, today);
  return (
    <ChoiceSheet<Reach>
      title={isForeign ? t.moveForeign : t.move}
      choices={isForeign || isOver ? [one] : [one, later]}
      onPick={onPick}
      onClose={onClose}
    />
  );
}
