import { type Feature, row } from '../feature';
import { ALMANAC } from './almanac';
import { APP } from './app';
import { BIRTHDAYS } from './birthdays';
import { CHARTS } from './charts';
import { EVENTS } from './events';
import { MISSING } from './missing';
import { NOTES } from './notes';
import { OWN_DATA } from './ownData';
import { REMINDERS } from './reminders';
import { SETTINGS } from './settings';
import { STARS } from './stars';

/** What people ask about the app and about the day, with the answer in a line. */
export const HELP: readonly Feature[] = [
  ...OWN_DATA,
  ...BIRTHDAYS,
  ...EVENTS,
  ...NOTES,
  ...SETTINGS,
  ...REMINDERS,
  ...APP,
  ...CHARTS,
  ...MISSING,
  ...ALMANAC,
  ...STARS,
].map((each) => row({ ...each, key: `help-${each.en}` }));
