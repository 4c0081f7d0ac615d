import type { FunctionalAstrolabe } from '../astrolabe';
import { Fields } from '../fields';
import type { Brightness, Mutagen, StarName } from '../names';
import type { FunctionalPalace } from '../palaces/palace';
import type { FunctionalSurpalaces } from '../palaces/palaceGroups';

export type StarType =
  'major' | 'soft' | 'tough' | 'lucun' | 'tianma' | 'flower' | 'helper' | 'adjective';

/** The birth's own stars are of the origin, the others come with a layer of time. */
export type Scope = 'origin' | 'decadal' | 'yearly' | 'monthly' | 'daily' | 'hourly';

export interface StarFields {
  name: StarName;
  type: StarType;
  scope: Scope;
  brightness?: Brightness;
  /** What the stem of the birth year makes of it. */
  mutagen?: Mutagen;
}

export type StarNamed<Name extends StarName> = FunctionalStar & { readonly name: Name };

/** A star in its palace. */
export class FunctionalStar extends Fields<StarFields> {
  #palace?: FunctionalPalace;
  #astrolabe?: FunctionalAstrolabe;

  setPalace(palace: FunctionalPalace): void {
    this.#palace = palace;
  }

  setAstrolabe(astrolabe: FunctionalAstrolabe): void {
    this.#astrolabe = astrolabe;
  }

  /** None for the stars of a layer: they stand over the chart, not in it. */
  palace(): FunctionalPalace | undefined {
    return this.#palace;
  }

  surroundedPalaces(): FunctionalSurpalaces | undefined {
    return this.#palace && this.#astrolabe?.surroundedPalaces(this.#palace.index);
  }

  oppositePalace(): FunctionalPalace | undefined {
    return this.surroundedPalaces()?.opposite;
  }

  withMutagen(mutagens: Mutagen | readonly Mutagen[]): boolean {
    return this.mutagen !== undefined && [mutagens].flat().includes(this.mutagen);
  }

  withBrightness(grades: Brightness | readonly Brightness[]): boolean {
    return this.brightness !== undefined && [grades].flat().includes(this.brightness);
  }
}
