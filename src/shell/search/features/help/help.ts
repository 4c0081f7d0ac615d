import { type Feature, row } from '../feature';
import { ALMANAC } from './almanac';
import { HOW } from './howTo';
import { MISSING } from './missing';
import { DATA } from './ownData';
import { OWN_DAYS } from './ownDays';
import { REMINDERS } from './reminders';
import { SETTINGS } from './settings';
import { STARS } from './stars';
import { TOLD } from './told';

/** What people ask about the app and about the day, with the answer in a line. */
export const HELP: readonly Feature[] = [
  ...OWN_DAYS,
  ...SETTINGS,
  ...REMINDERS,
  ...DATA,
  ...HOW,
  ...MISSING,
  ...ALMANAC,
  ...TOLD,
  ...STARS,
].map((each) => row({ ...each, key: `help-${each.en}` }));
