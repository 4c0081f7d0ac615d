import { SCREEN_KEYS, type ScreenKey } from '../screenKeys';
import { SCREENS } from './table';

/** "lanshu://calendar/2025?x=1" gives "calendar"; null for no link and for an unknown one. */
export function screenFromUrl(url: string | null): ScreenKey | null {
  if (url === null) return null;
  const path = url.replace(/^[a-z][a-z0-9+.-]*:\/\//i, '');
  const segment = (/^[^/?#]*/.exec(path)?.[0] ?? '').toLowerCase();
  return screenOfLink(segment);
}

/** A link names its screen, unless the screen needs more than a name; one without a name leads home. */
export function screenOfLink(name: string): ScreenKey | null {
  if (name === '') return 'home';
  return SCREEN_KEYS.find((key) => key === name && !SCREENS[key].insideOnly) ?? null;
}

/** Forms and details are no place to start at. */
export function isRemembered(key: ScreenKey): boolean {
  return !SCREENS[key].forgotten;
}
