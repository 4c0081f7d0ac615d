import { addMonths, type DateText } from '@/base/dates';
import type { Anniversary, Gender } from '@/daily/birthdays/anniversary';
import {
  type Birth,
  birthAtNoon,
  birthMomentOf,
  type DefaultPlace,
  datedBirthdays,
  solarBirthOf,
} from '@/daily/birthdays/birth/birth';
import { type HehunResult, hehun } from './hehun';

/** One of two people who are compared. */
export interface HehunPerson extends Birth {
  gender: Gender;
  /** Empty for a birth that isn't saved. */
  name: string;
  /** The place is the birthplace, and not the user's own city in its stead. */
  placeFromRecord?: boolean;
}

/** A side of the comparison, as it is being chosen. */
export interface ChosenPerson extends HehunPerson {
  /** Of the saved birthday that it comes from. */
  id?: string;
}

export type Pair<Person extends HehunPerson = ChosenPerson> = readonly [Person, Person];

/** Throws for a date that doesn't exist. */
export function comparePair([a, b]: Pair<HehunPerson>): HehunResult {
  return hehun({ ...a, trueSolarTime: true }, { ...b, trueSolarTime: true });
}

/** Nobody is paired off before they are of age. */
export const isChild = (born: DateText, today: DateText): boolean =>
  addMonths(born, 12 * 18) > today;

/** The saved birthdays that can be compared; also those with an impossible date, which the form explains. */
export function grownPeople(anniversaries: readonly Anniversary[], today: DateText): Anniversary[] {
  return datedBirthdays(anniversaries).filter((record) => {
    const born = solarBirthOf(record);
    return !born || !isChild(born, today);
  });
}

/**
 * The two people to start with: the one whose page led here, or else the user, on the side of their
 * gender. Whom to compare them with is for the user to say.
 */
export function firstPair(
  people: readonly Anniversary[],
  id: string | undefined,
  home: DefaultPlace & { selfId?: string | null },
): Pair {
  const given =
    people.find((person) => person.id === id) ?? people.find((person) => person.id === home.selfId);
  const givenSide = given?.gender ?? 'male';
  const personFor = (side: Gender): ChosenPerson =>
    (given && side === givenSide && personOf(given, side, home)) || nobody(side, home);
  return [personFor('male'), personFor('female')];
}

/** Whom somebody can be compared with: the nearest in age first, and last the person themselves. */
export function offeredTo(
  { id, date }: ChosenPerson,
  people: readonly Anniversary[],
): readonly Anniversary[] {
  if (!id) return people;
  const yearsApart = (other: Anniversary) =>
    other.id === id
      ? Number.POSITIVE_INFINITY
      : Math.abs((other.startYear ?? 0) - Number.parseInt(date, 10));
  return [...people].sort((one, other) => yearsApart(one) - yearsApart(other));
}

/** Somebody with a saved birthday, who keeps their own gender on either side. Null without a year. */
export function personOf(
  record: Anniversary,
  side: Gender,
  home: DefaultPlace,
): ChosenPerson | null {
  const { date, gender, ...birth } = birthMomentOf(record, home);
  return date ? { ...birth, date, gender: gender ?? side, id: record.id, name: record.name } : null;
}

/** Whether both are the same person. Without names, the same birth proves nothing: strangers may share one. */
export function isSamePerson([a, b]: Pair): boolean {
  if (a.id && a.id === b.id) return true;
  if (!a.name) return false;
  return (['name', 'date', 'time', 'calendar'] as const).every((key) => a[key] === b[key]);
}

function nobody(gender: Gender, home: DefaultPlace): ChosenPerson {
  return { ...birthAtNoon('', home), gender, name: '' };
}
