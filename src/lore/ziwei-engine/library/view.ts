import { FunctionalAstrolabe } from '../astrolabe';
import { FunctionalHoroscope } from '../horoscope';
import { timeToIndex } from '../moment';
import { PALACES } from '../names';
import { FunctionalPalace } from '../palaces/palace';
import { readDate } from './dates';
import { chineseOf, type Language, shownIn, t } from './language';

/** A part of the engine's chart as a view shows it: names are plain texts, in and out. */
export type Seen<T> = T extends string
  ? string
  : T extends (...given: infer Given) => infer Result
    ? (...given: { [Place in keyof Given]: Said<Given[Place]> }) => Seen<Result>
    : T extends object
      ? { [Field in keyof T]: Seen<T[Field]> }
      : T;

type Said<T> = T extends string
  ? string
  : T extends readonly (infer Entry)[]
    ? readonly Said<Entry>[]
    : T extends (this: infer On) => void
      ? (this: Seen<On>) => void
      : T;

const originals = new WeakMap<object, object>();

/**
 * The engine speaks Chinese. A view of its chart translates what comes out and takes names in any language,
 * or keys; whatever is reached through it is seen in the same way.
 */
export function seenIn<T extends object>(language: Language, value: T): Seen<T> {
  const views = new WeakMap<object, object>();
  const show = (shown: unknown): unknown => {
    if (typeof shown === 'string') return shownIn(language, shown);
    if (typeof shown !== 'object' || shown === null) return shown;
    const known = views.get(shown);
    if (known) return known;
    const view: object = new Proxy(shown, {
      get(original, field) {
        const found = Reflect.get(original, field);
        if (field === 'rawDates' || field === 'config' || field === 'constructor') return found;
        if (field === 'gender') return t(found, language);
        if (field === 'chineseDate') return pillarsIn(language, found);
        if (typeof found !== 'function') return show(found);
        // What a plugin has added, and what any list can do, works on what is seen.
        if (Object.hasOwn(original, field) || Array.isArray(original)) return found;
        if (found === FunctionalAstrolabe.prototype.use) return found;
        return (...given: unknown[]) => show(answer(original, found, given.map(meant)));
      },
    });
    views.set(shown, view);
    originals.set(view, shown);
    return view;
  };
  return show(value) as Seen<T>;
}

/** What a view shows. */
export function originalOf(view: object): object {
  const found = originals.get(view);
  if (!found) throw new TypeError('not a chart of this library.');
  return found;
}

/** "癸卯 乙卯 辛巳 甲午", or "gui mao - yi mao - xin si - jia woo". */
export function pillarsIn(language: Language, pillars: string): string {
  const names = pillars.split(' ').map((pair) => [...pair].map((each) => shownIn(language, each)));
  const isLong = names.flat().some((name) => name.length > 1);
  return names.map((pair) => pair.join(isLong ? ' ' : '')).join(isLong ? ' - ' : ' ');
}

/** Layers are asked for by their keys, which aren't to become their names. */
const LAYERS: readonly unknown[] = ['decadal', 'yearly', 'monthly', 'daily', 'hourly'];

function meant(given: unknown): unknown {
  if (typeof given === 'string') return LAYERS.includes(given) ? given : chineseOf(given);
  return Array.isArray(given) ? given.map(meant) : given;
}

/** Asks the engine, which is stricter than this library, and answers for it where it would refuse. */
function answer(original: object, method: unknown, given: unknown[]): unknown {
  const [first, second] = given;
  const unknown = typeof first === 'string' && !isPalace(first, second) && NO_PALACE.get(method);
  if (unknown) return unknown();
  return Reflect.apply(method as () => unknown, original, ARGUMENTS.get(method)?.(given) ?? given);
}

const isPalace = (name: string, scope: unknown = 'origin') =>
  PALACES.some((each) => each === name) ||
  (scope === 'origin' && (name === '身宫' || name === '来因宫'));

const { prototype: chart } = FunctionalAstrolabe;
const { prototype: palace } = FunctionalPalace;
const { prototype: horoscope } = FunctionalHoroscope;

const nothing = () => undefined;
const no = () => false;
const refuse = (message: string) => () => {
  throw new RangeError(message);
};
const noSurrounded = refuse('indexOrName is inccorrect.');

/** What is answered about a name that no palace has. */
const NO_PALACE = new Map<unknown, () => unknown>([
  [chart.palace, nothing],
  [horoscope.palace, nothing],
  [horoscope.surroundPalaces, nothing],
  [palace.fliesTo, no],
  [palace.fliesOneOfTo, no],
  [palace.notFlyTo, no],
  [horoscope.hasHoroscopeStars, no],
  [horoscope.notHaveHoroscopeStars, no],
  [horoscope.hasOneOfHoroscopeStars, no],
  [horoscope.hasHoroscopeMutagen, no],
  [chart.surroundedPalaces, noSurrounded],
  [chart.isSurrounded, noSurrounded],
  [chart.isSurroundedOneOf, noSurrounded],
  [chart.notSurrounded, noSurrounded],
  [chart.flankingPalaces, refuse('invalid palace index or name.')],
]);

/** No transformation means all four. */
const allWhenEmpty = ([words]: unknown[]) =>
  Array.isArray(words) && words.length === 0 ? [] : [words];

/** How some are asked. */
const ARGUMENTS = new Map<unknown, (given: unknown[]) => unknown[]>([
  [palace.selfMutagedOneOf, allWhenEmpty],
  [palace.notSelfMutaged, allWhenEmpty],
  [
    chart.horoscope,
    ([at, timeIndex]) => {
      if (typeof at !== 'string') return [at, timeIndex];
      const { date, hour } = readDate(at);
      return [date, timeIndex ?? (hour === undefined ? undefined : timeToIndex(hour))];
    },
  ],
]);
