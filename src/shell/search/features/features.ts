import { NEAREST, NEAREST_IN_ENGLISH, RELATIVES, RELATIVES_IN_ENGLISH } from '../words/relatives';
import { type Feature, listed } from './feature';
import { HELP } from './help/help';
import { APP } from './tools/app';
import { DAILY } from './tools/daily';
import { LORE } from './tools/lore';

/** For whom it is, and by which calendar, may be said of anything. */
export const BESIDE_ANYTHING = [
  ...RELATIVES,
  ...NEAREST,
  ...NEAREST_IN_ENGLISH,
  ...RELATIVES_IN_ENGLISH,
  ...listed('孩子、宝宝、小孩、老人、日历、行事历、月历、农历、阴历、阳历、公历、calendar、lunar'),
];

/**
 * Of two that fit equally well, the earlier one is shown first. The first four words of a row are shown below
 * it, so words of Taiwan and of everyday speech come last.
 */
export const FEATURES: readonly Feature[] = [...DAILY, ...LORE, ...APP, ...HELP];
