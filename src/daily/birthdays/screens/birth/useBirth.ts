import { useState } from 'react';
import type { DateText } from '@/base/dates';
import type { Settings } from '@/core/settings';
import type { Anniversary } from '@/daily/birthdays/anniversary';
import { setDraftToday } from '@/daily/birthdays/anniversaryDraft';
import {
  type BirthDate,
  birthAtNoon,
  birthMomentOf,
  type DatedMoment,
  type DefaultPlace,
  datedBirthdays,
} from '@/daily/birthdays/birth/birth';

interface Sources {
  /** Somebody's birthday, or a birth that isn't saved. */
  at: { id?: string; birth?: DatedMoment };
  anniversaries: readonly Anniversary[];
  settings: Settings;
  today: DateText;
}

/** The birth that the screen shows, and the ways to choose another. */
interface ShownBirth {
  birth: DatedMoment;
  /** Nobody's yet: the form has only its first values. */
  isBlank: boolean;
  /** Those whose birthdays tell a year. */
  people: readonly Anniversary[];
  /** Whose birth it was before anything was changed. */
  person: Anniversary | undefined;
  isEdited: boolean;
  edit: (changes: Partial<DatedMoment>) => void;
  /** Shows somebody's birth as it is saved. */
  show: (id: string) => void;
}

/** Starts with the birth that the screen is opened at, or else with the user's own. */
export function useBirth({ at, anniversaries, settings, today }: Sources): ShownBirth {
  const people = datedBirthdays(anniversaries);
  const [personId, setPersonId] = useState(at.birth ? null : (at.id ?? settings.selfId));
  const [edits, setEdits] = useState<Partial<DatedMoment>>({});
  const person = people.find(({ id }) => id === personId);
  const given = (person && birthOf(person, settings)) ?? at.birth;
  const begun: DatedMoment = { ...(given ?? birthAtNoon(today, settings)), ...edits };
  const birth = given || edits.date ? begun : { ...begun, ...todayBy(begun, today) };
  return {
    birth,
    isBlank: !given,
    people,
    person,
    isEdited: JSON.stringify(birth) !== JSON.stringify(given),
    edit(changes) {
      // The time was assumed for the old date and says nothing about another one.
      const isOtherDay = changes.date !== undefined || changes.calendar !== undefined;
      setEdits({ ...edits, ...(isOtherDay && { assumedTime: undefined }), ...changes });
    },
    show(id) {
      setPersonId(id);
      setEdits({});
    },
  };
}

/** Today's date, by the calendar of a birth whose date nobody has picked. */
function todayBy(birth: BirthDate, today: DateText): Pick<BirthDate, 'date' | 'leapMonth'> {
  const { date, leapMonth } = setDraftToday({ ...birth, withYear: true }, today);
  return { date, leapMonth };
}

/** The birth that a saved birthday tells of; null when it tells no year. */
function birthOf(record: Anniversary, home: DefaultPlace): DatedMoment | null {
  const { date, ...moment } = birthMomentOf(record, home);
  return date ? { date, ...moment } : null;
}
