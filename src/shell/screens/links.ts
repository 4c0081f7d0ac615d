import type { ScreenKey } from '../screenKeys';
import { SCREENS } from './table';

/** A link's first segment opens the screen of that name, unless the screen needs more than a name. */
const SCREEN_LINKS = new Map<string, ScreenKey>([
  ['', 'home'],
  ...(Object.keys(SCREENS) as ScreenKey[])
    .filter((key) => !SCREENS[key].insideOnly)
    .map((key): [string, ScreenKey] => [key, key]),
]);

/** "lanshu://calendar/2025?x=1" gives "calendar"; null for no link and for an unknown one. */
export function screenFromUrl(url: string | null): ScreenKey | null {
  if (url === null) return null;
  const path = url.replace(/^[a-z][a-z0-9+.-]*:\/\//i, '');
  const segment = (/^[^/?#]*/.exec(path)?.[0] ?? '').toLowerCase();
  return screenOfLink(segment);
}

export function screenOfLink(segment: string): ScreenKey | null {
  return SCREEN_LINKS.get(segment) ?? null;
}

/** Forms and details are no place to start at. */
export function isRemembered(key: ScreenKey): boolean {
  return !SCREENS[key].forgotten;
}
