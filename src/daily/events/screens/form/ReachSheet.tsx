import type { DateText } from '@/base/dates';
import { type Event, FOREIGN } from '@/daily/events/event';
import type { Reach } from '@/daily/events/eventEdit';
import { ChoiceSheet } from '@/ui/forms/ChoiceSheet';
import { useTexts } from '@/ui/text/contexts';
import { TEXTS } from './eventFormTexts';

interface ReachSheetProps {
  series: Event;
  day: DateText;
  today: DateText;
  onPick: (reach: Reach) => void;
  onClose: () => void;
}

/** Asks which days of a series a change is meant for. */
export function ReachSheet({ series, day, today, onPick, onClose }: ReachSheetProps) {
  const t = useTexts(TEXTS);
  const one = { key: 'one', text: t.moveOne(day) } as const;
  const later = { key: 'later', text: day < today ? t.moveFromToday : t.moveLater } as const;
  // The next import of its file would bring the other days back.
  const isForeign = series.id.startsWith(FOREIGN);
  return (
    <ChoiceSheet<Reach>
      title={isForeign ? t.moveForeign : t.move}
      choices={isForeign ? [one] : [one, later]}
      onPick={onPick}
      onClose={onClose}
    />
  );
}
