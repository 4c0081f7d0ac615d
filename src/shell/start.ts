import { stackFor, withForm } from '@/app/navigation';
import { root, setRoot } from '@/app/state';
import { loadAnniversaries } from '@/birthdays/anniversaryList';
import { loadEvents } from '@/events/eventList';
import { appLockSupported } from '@/platform/authentication';
import { launchLink } from '@/platform/links';
import { loadSettings, type Settings } from '@/settings/settings';
import { prepareScript } from '@/ui/text/script';
import { wantsTraditional } from './derived';
import { screenFromUrl, screenOfLink } from './screens/links';
import { loadUnsaved } from './unsaved';

/** A launch link that has not come by then counts as none. */
const LINK_PATIENCE_MS = 1500;

/** Loads what the first picture needs, chooses its screen, and lifts the splash. */
export async function start(): Promise<void> {
  const [settings, anniversaries, events, unsaved, link] = await Promise.all([
    loadSettings(),
    loadAnniversaries(),
    loadEvents(),
    loadUnsaved(),
    soon(launchLink()),
  ]);
  const traditionalReady = wantsTraditional(settings) && (await loadTraditional());
  const first = screenFromUrl(link) ?? screenOfLink(settings.lastScreen);
  setRoot({
    settings,
    anniversaries,
    events,
    traditionalReady,
    ...unsaved,
    stack: withForm(first ? stackFor(first) : root().stack, unsaved?.unsavedForm ?? null),
    // Together with `ready`, so that not one frame of the app shows before the lock lies over it.
    locked: isLockOn(settings),
    ready: true,
  });
}

/** A record from another device may ask for a lock that this one couldn't open. */
export function isLockOn({ appLock }: Settings): boolean {
  return appLock && appLockSupported();
}

/** Loads the dictionary of Traditional characters; without it the app stays readable. */
export async function loadTraditional(): Promise<boolean> {
  try {
    await prepareScript();
    return true;
  } catch {
    return false;
  }
}

async function soon(link: Promise<string | null>): Promise<string | null> {
  const late = new Promise<null>((resolve) => setTimeout(resolve, LINK_PATIENCE_MS, null));
  try {
    return await Promise.race([link, late]);
  } catch {
    return null;
  }
}
