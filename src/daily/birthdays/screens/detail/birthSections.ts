import type { ComponentType } from 'react';
import type { DateText } from '@/base/dates';
import { lateModule } from '@/base/lateModule';
import type { Anniversary } from '@/daily/birthdays/anniversary';
import type { DefaultPlace } from '@/daily/birthdays/birth/birth';
import type { BirthdayProfile } from '@/daily/birthdays/birth/profile';

export interface BirthSectionProps {
  record: Anniversary;
  /** All that are saved. */
  anniversaries: readonly Anniversary[];
  today: DateText;
  /** Where the user lives. */
  home: DefaultPlace;
  profile: BirthdayProfile;
}

type Section = ComponentType<BirthSectionProps>;

const tools: (() => Promise<Section>)[] = [];
const readings: (() => Promise<Section>)[] = [];

/**
 * Puts a `BirthTile` on the page of every birthday, which leads to a tool. Tools call it beside their
 * declaration, so that birthdays know none of them.
 */
export function birthTool(load: () => Promise<Section>): void {
  tools.push(load);
}

/** The same for what a tool has to tell of a birth right there: it stands below the person's facts. */
export function birthReading(load: () => Promise<Section>): void {
  readings.unshift(load);
}

/** In the order in which the shell imports their tools. */
export const birthTools = lateModule(() => Promise.all(tools.map((load) => load())));
/** The other way round: the weight of the bones comes first, then the sign, then the animal. */
export const birthReadings = lateModule(() => Promise.all(readings.map((load) => load())));
