/*
 * Declares the settings screen: its titles, the part it may open at, and what it is given.
 */
import { maybe, oneOf } from '@/base/checks';
import { screen } from '@/core/screen';
import { remindersSwitch } from '@/daily/reminders/remindersSwitch';

export const settingsScreen = screen({
  key: 'settings',
  title: { zh: '设置', en: 'Settings' },
  at: { part: maybe(oneOf(['reminders', 'calendars', 'lock', 'backup'])) },
  // Fetches the page's code only when asked.
  load: () => import('./SettingsScreen').then((file) => file.SettingsScreen),
  // Only 1 counts as on.
  given: ({ read }) => ({ remindersOn: read(remindersSwitch) === 1 }),
});
