import { allScreens, type Screen } from '@/core/screen';

/** "lanshu://calendar/2025?x=1" gives "calendar"; null for no link and for an unknown one. */
export function screenFromUrl(url: string | null): string | null {
  if (url === null) return null;
  const path = url.replace(/^[a-z][a-z0-9+.-]*:\/\//i, '');
  const segment = (/^[^/?#]*/.exec(path)?.[0] ?? '').toLowerCase();
  return screenOfLink(segment);
}

/** A link names its screen, unless the screen needs more than a name; one without a name leads home. */
export function screenOfLink(name: string): string | null {
  if (name === '') return 'home';
  return allScreens().find((screen) => isLinked(screen) && screen.key === name)?.key ?? null;
}

/** Whether a name is enough to open the screen: by a link, and at the next start. */
export const isLinked = ({ insideOnly }: Screen): boolean => !insideOnly;
