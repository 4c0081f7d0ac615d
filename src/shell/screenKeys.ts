/** The tabs, in their order on the bar. */
export const TAB_KEYS = ['home', 'calendar', 'events', 'tools', 'me'] as const;

export type TabKey = (typeof TAB_KEYS)[number];

/** The names of all screens. Each has its row in the table of screens. */
export const SCREEN_KEYS = [
  ...TAB_KEYS,
  'annDetail',
  'annForm',
  'anniversary',
  'compass',
  'datecalc',
  'eventForm',
  'faith',
  'festival',
  'holidays',
  'jieqi',
  'privacy',
  'reference',
  'settings',
  'solartime',
  'zeji',
  'zodiac',
] as const;

export type ScreenKey = (typeof SCREEN_KEYS)[number];

export function isTabKey(key: string | undefined): key is TabKey {
  return TAB_KEYS.some((tab) => tab === key);
}
