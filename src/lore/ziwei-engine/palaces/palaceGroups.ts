import type { Mutagen, StarName } from '../names';
import type { FunctionalPalace } from './palace';

/** Palaces that are asked as if they were one. */
class PalaceGroup {
  #palaces: readonly FunctionalPalace[];

  constructor(palaces: readonly FunctionalPalace[]) {
    this.#palaces = palaces;
  }

  toJSON() {
    return { ...this };
  }

  have(names: readonly StarName[]): boolean {
    return names.every((name) => this.haveOneOf([name]));
  }

  notHave(names: readonly StarName[]): boolean {
    return !this.haveOneOf(names);
  }

  haveOneOf(names: readonly StarName[]): boolean {
    return this.#palaces.some((palace) => palace.hasOneOf(names));
  }

  haveMutagen(mutagen: Mutagen): boolean {
    return this.#palaces.some((palace) => palace.hasMutagen(mutagen));
  }

  notHaveMutagen(mutagen: Mutagen): boolean {
    return !this.haveMutagen(mutagen);
  }
}

/** A palace with the one opposite and the two that form a triad with it: its 三方四正. */
export class FunctionalSurpalaces extends PalaceGroup {
  constructor(
    readonly target: FunctionalPalace,
    readonly opposite: FunctionalPalace,
    readonly wealth: FunctionalPalace,
    readonly career: FunctionalPalace,
  ) {
    super([target, opposite, wealth, career]);
  }
}

/** The neighbours of a palace. */
export class FunctionalFlankingPalaces extends PalaceGroup {
  constructor(
    readonly previous: FunctionalPalace,
    readonly next: FunctionalPalace,
  ) {
    super([previous, next]);
  }
}
