import type { ComponentType } from 'react';
import { type LateModule, lateModule } from '@/base/lateModule';
import type { Anniversary } from '@/daily/birthdays/anniversary';
import type { DefaultPlace } from '@/daily/birthdays/birth/birth';
import type { BirthdayProfile } from '@/daily/birthdays/birth/profile';

export interface BirthSectionProps {
  record: Anniversary;
  /** All that are saved. */
  anniversaries: readonly Anniversary[];
  /** Where the user lives. */
  home: DefaultPlace;
  profile: BirthdayProfile;
}

type Section = ComponentType<BirthSectionProps>;

const sections: LateModule<Section>[] = [];
const folded: LateModule<Section>[] = [];

/**
 * Puts something on the page of every birthday: a `BirthTile` that leads to a tool, or what the tool
 * has to tell at once. Tools call it beside their declaration, so that birthdays know none of them.
 */
export function birthSection(load: () => Promise<Section>): void {
  sections.push(lateModule(load));
}

/** The same for long texts that are opened by who wants them: they stand below all else. */
export function foldedBirthSection(load: () => Promise<Section>): void {
  folded.push(lateModule(load));
}

/** In the order in which the shell imports their tools. */
export const birthSections = (): readonly LateModule<Section>[] => [...sections, ...folded];
