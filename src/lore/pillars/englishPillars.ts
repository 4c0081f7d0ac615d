import type { PillarName } from './natal';
import type { DayMasterStrength, StrengthLevel } from './strength';
import type { TenGodGroup } from './tenGods';

/** What English calls the parts of a chart that stand outside its readings. */
export const PILLARS: Readonly<Record<PillarName, string>> = {
  年: 'Year',
  月: 'Month',
  日: 'Day',
  时: 'Hour',
};

export const LEVELS: Readonly<Record<StrengthLevel, string>> = {
  旺: 'strong',
  偏强: 'rather strong',
  中和: 'balanced',
  偏弱: 'rather weak',
  弱: 'weak',
};

/** How the month of birth treats the person's element. */
export const SEASONS: Readonly<Record<DayMasterStrength['seasonLabel'], string>> = {
  旺: 'the month shares its element',
  相: 'the month feeds it',
  休: 'it feeds the month',
  囚: 'it tires itself out controlling the month',
  死: 'the month controls it',
};

export const GROUPS: Readonly<Record<TenGodGroup, string>> = {
  比劫: 'peers',
  食伤: 'output',
  财: 'wealth',
  官杀: 'office',
  印: 'support',
};
