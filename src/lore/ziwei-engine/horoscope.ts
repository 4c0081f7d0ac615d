import type { FunctionalAstrolabe } from './astrolabe';
import { Fields } from './fields';
import type { Layers } from './layers';
import { MUTAGEN, type Mutagen, type PalaceName, type StarName } from './names';
import type { FunctionalPalace } from './palaces/palace';
import type { FunctionalSurpalaces } from './palaces/palaceGroups';
import type { PalaceIndex } from './palaces/palaceRing';

interface HoroscopeFields extends Layers {
  /** "2024-2-9" */
  solarDate: string;
  /** "二〇二三年腊月三十" */
  lunarDate: string;
  astrolabe: FunctionalAstrolabe;
}

/** Whose palaces are meant: those of the birth, or of a layer. */
type HoroscopeScope = 'origin' | keyof Layers;

/** A chart at a moment, with the layers that lie over it. */
export class FunctionalHoroscope extends Fields<HoroscopeFields> {
  /** The palace that rules this year of age; fails where none does. */
  agePalace(): FunctionalPalace {
    return this.astrolabe.palace(this.age.index);
  }

  /** The palace that a layer calls so. */
  palace(name: PalaceName, scope: HoroscopeScope): FunctionalPalace {
    return this.astrolabe.palace(this.#placeOf(name, scope));
  }

  surroundPalaces(name: PalaceName, scope: HoroscopeScope): FunctionalSurpalaces {
    return this.astrolabe.surroundedPalaces(this.#placeOf(name, scope));
  }

  /** Whether the decade and the year bring stars into a palace, in whichever layer it is named. */
  hasHoroscopeStars(
    palace: PalaceName,
    scope: HoroscopeScope,
    names: readonly StarName[],
  ): boolean {
    return names.every((name) => this.hasOneOfHoroscopeStars(palace, scope, [name]));
  }

  notHaveHoroscopeStars(
    palace: PalaceName,
    scope: HoroscopeScope,
    names: readonly StarName[],
  ): boolean {
    return !this.hasOneOfHoroscopeStars(palace, scope, names);
  }

  hasOneOfHoroscopeStars(
    palace: PalaceName,
    scope: HoroscopeScope,
    names: readonly StarName[],
  ): boolean {
    const index = this.#placeOf(palace, scope);
    return [...this.decadal.stars[index], ...this.yearly.stars[index]].some(({ name }) =>
      names.includes(name),
    );
  }

  /** Whether a palace of a layer holds the star to which the layer's stem gives this transformation. */
  hasHoroscopeMutagen(palace: PalaceName, scope: HoroscopeScope, mutagen: Mutagen): boolean {
    if (scope === 'origin') return false;
    const star = this[scope].mutagen[MUTAGEN.indexOf(mutagen)];
    return star !== undefined && this.palace(palace, scope).has([star]);
  }

  #placeOf(name: PalaceName, scope: HoroscopeScope): PalaceIndex {
    return scope === 'origin'
      ? this.astrolabe.palace(name).index
      : (this[scope].palaceNames.indexOf(name) as PalaceIndex);
  }
}
