import { useMemo, useState } from 'react';
import type { DateText } from '@/base/dates';
import type { ChartInput } from '@/daily/birthdays/birth/birth';
import { castBirth, type ZiweiBoard, type ZiweiScope } from '@/lore/ziwei/board';
import type { ZiweiSchool } from '@/lore/ziwei/schools';
import { isViewable } from '@/lore/ziwei/viewingDate';
import { useCurrent } from '@/ui/timing/useCurrent';

/** A board as it is looked at on a day. */
export interface Viewing {
  /**
   * The board as it was first cast. Parts that belong to the birth use it, so that they aren't drawn again
   * each day.
   */
  natal: ZiweiBoard;
  board: ZiweiBoard;
  date: DateText;
  /** The layer that lies over it, if any. */
  scope: ZiweiScope | null;
}

export interface ViewingActions {
  /** Goes to another day, unless that lies beyond the calendar. */
  go: (next: (date: DateText) => DateText) => void;
  setScope: (scope: ZiweiScope | null) => void;
}

/** Begins with the present year. Null without the hour of birth. */
export function useViewing(
  birth: ChartInput,
  today: DateText,
  school: ZiweiSchool,
): (Viewing & ViewingActions) | null {
  const [firstDate] = useState(today);
  const [date, setDate] = useCurrent(today);
  const [scope, setScope] = useState<ZiweiScope | null>('yearly');
  // The compiler keeps no function that is called, and casting takes longer than all the rest.
  const boardOn = useMemo(() => castBirth(birth, school), [birth, school]);
  const natal = boardOn?.(firstDate);
  const board = date === firstDate ? natal : boardOn?.(date);
  const go: ViewingActions['go'] = (next) =>
    setDate((now) => (isViewable(next(now)) ? next(now) : now));
  return natal && board ? { natal, board, date, scope, go, setScope } : null;
}
