import type { Branch, Stem } from '@/daily/calendar/ganZhi';
import type { FunctionalAstrolabe } from '../astrolabe';
import type { TransformedStars } from '../config';
import { Fields } from '../fields';
import {
  type AdjectiveStar,
  type Boshi,
  type Changsheng,
  type Jiangqian,
  type MajorStar,
  type MinorStar,
  MUTAGEN,
  type Mutagen,
  type PalaceMark,
  type PalaceName,
  type StarName,
  type Suiqian,
} from '../names';
import type { FunctionalStar, StarNamed } from '../stars/star';
import type { PalaceIndex } from './palaceRing';

/** The ten years of a life that a palace rules. */
export interface Decadal {
  /** Its first and its last year of age, as the Chinese count them. */
  range: readonly [number, number];
  heavenlyStem: Stem;
  earthlyBranch: Branch;
}

export interface PalaceFields {
  index: PalaceIndex;
  name: PalaceName;
  isBodyPalace: boolean;
  /** Whether its stem is that of the birth year. */
  isOriginalPalace: boolean;
  heavenlyStem: Stem;
  earthlyBranch: Branch;
  /** The stars that its stem transforms, wherever they stand. */
  mutagen: TransformedStars;
  majorStars: readonly StarNamed<MajorStar>[];
  minorStars: readonly StarNamed<MinorStar>[];
  adjectiveStars: readonly StarNamed<AdjectiveStar>[];
  changsheng12: Changsheng;
  boshi12: Boshi;
  jiangqian12: Jiangqian;
  suiqian12: Suiqian;
  decadal: Decadal;
  /** The years of age that it rules one at a time. */
  ages: readonly number[];
}

/** A palace by its place, by its name in the chart, or by what it is besides. */
export type PalaceKey = number | PalaceName | PalaceMark;

type Mutagens = Mutagen | readonly Mutagen[];

/** One of the twelve palaces of a chart. */
export class FunctionalPalace extends Fields<PalaceFields> {
  #astrolabe?: FunctionalAstrolabe;

  has(names: readonly StarName[]): boolean {
    return names.every((name) => this.hasOneOf([name]));
  }

  notHave(names: readonly StarName[]): boolean {
    return !this.hasOneOf(names);
  }

  hasOneOf(names: readonly StarName[]): boolean {
    return this.stars().some(({ name }) => names.includes(name));
  }

  hasMutagen(mutagen: Mutagen): boolean {
    return hasMutagenInPlace(this, mutagen);
  }

  notHaveMutagen(mutagen: Mutagen): boolean {
    return notHaveMutagenInPalce(this, mutagen);
  }

  /** Whether it holds no major star, and none of the others that are named. */
  isEmpty(names: readonly StarName[] = []): boolean {
    return this.majorStars.length === 0 && this.notHave(names);
  }

  setAstrolabe(astrolabe: FunctionalAstrolabe): FunctionalAstrolabe {
    this.#astrolabe = astrolabe;
    return astrolabe;
  }

  astrolabe(): FunctionalAstrolabe | undefined {
    return this.#astrolabe;
  }

  /** Whether the stars to which its stem gives these transformations all stand in another palace. */
  fliesTo(target: PalaceKey, mutagens: Mutagens): boolean {
    const stars = this.#transformed(mutagens);
    return stars.length > 0 && this.#astrolabe?.palace(target).has(stars) === true;
  }

  /** True for an empty list of transformations, as `notFlyTo` is. */
  fliesOneOfTo(target: PalaceKey, mutagens: Mutagens): boolean {
    const stars = this.#transformed(mutagens);
    return stars.length === 0 || this.#astrolabe?.palace(target).hasOneOf(stars) === true;
  }

  notFlyTo(target: PalaceKey, mutagens: Mutagens): boolean {
    return this.#astrolabe?.palace(target).notHave(this.#transformed(mutagens)) === true;
  }

  /** Whether the palace itself holds the stars to which its stem gives these transformations. */
  selfMutaged(mutagens: Mutagens): boolean {
    return this.has(this.#transformed(mutagens));
  }

  selfMutagedOneOf(mutagens: readonly Mutagen[] = MUTAGEN): boolean {
    return this.hasOneOf(this.#transformed(mutagens));
  }

  notSelfMutaged(mutagens: readonly Mutagen[] = MUTAGEN): boolean {
    return !this.selfMutagedOneOf(mutagens);
  }

  /** Where the four stars stand that its stem transforms. */
  mutagedPlaces(): FunctionalPalace[] {
    return this.mutagen.flatMap((name) => this.#astrolabe?.star(name).palace() ?? []);
  }

  stars(): FunctionalStar[] {
    return [...this.majorStars, ...this.minorStars, ...this.adjectiveStars];
  }

  #transformed(mutagens: Mutagens): StarName[] {
    const asked = [mutagens].flat();
    return this.mutagen.filter((_, place) => asked.some((each) => each === MUTAGEN[place]));
  }
}

export function hasMutagenInPlace(palace: FunctionalPalace, mutagen: Mutagen): boolean {
  return palace.stars().some((star) => star.mutagen === mutagen);
}

/** Misspelled on purpose: those who call this library know it so. */
export function notHaveMutagenInPalce(palace: FunctionalPalace, mutagen: Mutagen): boolean {
  return !hasMutagenInPlace(palace, mutagen);
}
