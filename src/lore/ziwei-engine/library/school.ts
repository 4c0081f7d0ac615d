import { type AstroConfig, DEFAULT_CONFIG } from '../config';
import { chineseOf, kot } from './language';

/** For each stem the four stars that it transforms, for each star its brightness from 寅 on. */
type Table = Readonly<Record<string, readonly string[]>>;

/** The rules by which charts are cast, with stems, stars and brightness by their keys. */
export interface School
  extends Pick<
    AstroConfig,
    'yearDivide' | 'horoscopeDivide' | 'ageDivide' | 'dayDivide' | 'algorithm'
  > {
  /** Only those that differ from what most schools hold. */
  mutagens: Table;
  brightness: Table;
}

let school: School = {
  mutagens: {},
  brightness: {},
  yearDivide: 'normal',
  ageDivide: 'normal',
  dayDivide: 'forward',
  horoscopeDivide: 'normal',
  algorithm: 'default',
};

/**
 * Changes the rules for all charts that are cast from now on. Names may be in any language. By a rule that isn't
 * known, years begin with 立春, and all else is as in most schools.
 */
export function config({ mutagens, brightness, ...divisions }: Partial<School>): void {
  const given = Object.entries(divisions).filter(([, value]) => value !== undefined);
  school = {
    ...school,
    ...Object.fromEntries(given),
    mutagens: { ...school.mutagens, ...translated(mutagens, kot) },
    brightness: { ...school.brightness, ...translated(brightness, kot) },
  };
}

export const getConfig = (): School => school;

/** The rules as the engine takes them. */
export function engineConfig(fixLeap = true): AstroConfig {
  const { mutagens, brightness, ...divisions } = school;
  return {
    ...DEFAULT_CONFIG,
    ...divisions,
    leapMonth: fixLeap ? 'split' : 'current',
    mutagens: { ...DEFAULT_CONFIG.mutagens, ...translated(mutagens, chineseOf) },
    brightness: { ...DEFAULT_CONFIG.brightness, ...translated(brightness, chineseOf) },
  };
}

function translated(table: Table = {}, translate: (text: string) => string): Table {
  return Object.fromEntries(
    Object.entries(table).map(([name, entries]) => [
      translate(name),
      entries.map((entry) => translate(entry)),
    ]),
  );
}
