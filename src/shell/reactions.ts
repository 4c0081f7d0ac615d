import { followAppState, offerUnlock } from '@/app/lock';
import { openLink } from '@/app/navigation';
import { type RootState, root, setRoot, useRoot } from '@/app/state';
import { noteSettings, texts } from '@/app/stored';
import { anniversariesUnread, loadAnniversaries } from '@/birthdays/anniversaryList';
import { loadSystemEvents, syncNow } from '@/events/device/actions';
import { eventsUnread, loadEvents } from '@/events/eventList';
import { onAppState } from '@/platform/appState';
import { notify } from '@/platform/dialog';
import { onLink } from '@/platform/links';
import { setPageLanguage } from '@/platform/pageLanguage';
import { hideFromRecentApps } from '@/platform/recentApps';
import { loadSettings, settingsUnread } from '@/settings/settings';
import { todayOf, topScreen, wantsTraditional } from './derived';
import { TAB_KEYS } from './screenKeys';
import { isRemembered, screenFromUrl } from './screens/links';
import { SCREENS } from './screens/table';
import { isLockOn, loadTraditional } from './start';
import { keepUnsaved, unsavedValues } from './unsaved';

const CLOCK_MS = 30_000;
const SYNC_DELAY_MS = 3_000;
const TABS_DELAY_MS = 1_000;

/** What the app does by itself when something changes. */
interface Reaction {
  /** Runs at the start and again whenever one of these values has changed. */
  watches: (state: RootState) => readonly unknown[];
  /** May return what ends it, called before the next run. */
  // biome-ignore lint/suspicious/noConfusingVoidType: an effect ends itself or says nothing
  does: (state: RootState) => (() => void) | void;
}

const REACTIONS: readonly Reaction[] = [
  // The clock moves everything that depends on the hour or the day.
  {
    watches: () => [],
    does: () => every(CLOCK_MS, () => setRoot({ now: new Date() })),
  },
  // A link that comes while the app runs replaces the screens.
  {
    watches: () => [],
    does: () =>
      onLink((url) => {
        const key = screenFromUrl(url);
        if (key) openLink(key);
      }),
  },
  {
    watches: (state) => [state.ready, ...unsavedValues(state)],
    does: (state) => {
      if (state.ready) keepUnsaved(state);
    },
  },
  // The next start begins at the screen that is open now.
  {
    watches: (state) => [state.ready, topScreen(state)],
    does: (state) => {
      const lastScreen = topScreen(state);
      if (state.ready && isRemembered(lastScreen) && lastScreen !== state.settings.lastScreen) {
        noteSettings({ lastScreen });
      }
    },
  },
  {
    watches: (state) => [state.ready, state.settings.firstLaunchAt],
    does: ({ ready, settings }) => {
      if (ready && !settings.firstLaunchAt) {
        noteSettings({ firstLaunchAt: new Date().toISOString() });
      }
    },
  },
  // The other tabs open at once: their code is fetched while the user looks at the first picture.
  {
    watches: ({ ready }) => [ready],
    does: ({ ready }) => {
      if (!ready) return;
      const timer = setTimeout(preloadTabs, TABS_DELAY_MS);
      return () => clearTimeout(timer);
    },
  },
  // Traditional text is drawn once its dictionary is there.
  {
    watches: ({ settings, traditionalReady }) => [wantsTraditional(settings) && !traditionalReady],
    does: ({ ready, settings, traditionalReady }) => {
      if (!ready || traditionalReady || !wantsTraditional(settings)) return;
      loadTraditional().then((loaded) => {
        setRoot({ traditionalReady: loaded });
        if (!loaded) notify(texts().scriptTitle, texts().scriptFailed);
      });
    },
  },
  {
    watches: ({ settings }) => [settings.lang, wantsTraditional(settings)],
    does: ({ settings }) => {
      const chinese = wantsTraditional(settings) ? 'zh-Hant' : 'zh-Hans';
      setPageLanguage(settings.lang === 'en' ? 'en' : chinese);
    },
  },
  // While the lock is on, leaving the app hides it, and a minute away locks it.
  {
    watches: ({ settings }) => [settings.appLock],
    does: ({ settings }) => {
      hideFromRecentApps(isLockOn(settings));
      if (!isLockOn(settings)) return setRoot({ locked: false, covered: false });
      return onAppState(followAppState);
    },
  },
  {
    watches: ({ locked, covered }) => [locked && !covered],
    does: ({ locked, covered }) => {
      if (locked && !covered) offerUnlock();
    },
  },
  // What the store could not give at the start is asked for again, so that it can be changed.
  {
    watches: ({ ready, now }) => [ready, now],
    does: ({ ready }) => {
      if (ready) readUnread();
    },
  },
  // Events of the device's other calendars are read again at each return.
  {
    watches: ({ ready, settings }) => [ready && settings.showSystemEvents],
    does: ({ ready, settings }) => {
      if (!ready) return;
      if (!settings.showSystemEvents) return setRoot({ systemOccurrences: [] });
      loadSystemEvents();
      return onAppState((state) => {
        if (state === 'active') loadSystemEvents();
      });
    },
  },
  // The copy in the device's calendar follows the events once they have come to rest.
  {
    watches: (state) => [state.ready && state.settings.syncToSystem, state.events, todayOf(state)],
    does: ({ ready, settings }) => {
      if (!ready || !settings.syncToSystem) return;
      const timer = setTimeout(syncNow, SYNC_DELAY_MS, false);
      return () => clearTimeout(timer);
    },
  },
];

/** Starts them all; the returned function ends them. */
export function startReactions(): () => void {
  const running = REACTIONS.map((reaction) => ({
    ...reaction,
    seen: undefined as readonly unknown[] | undefined,
    end: undefined as (() => void) | undefined,
  }));
  const react = () => {
    for (const reaction of running) {
      const values = reaction.watches(root());
      if (reaction.seen?.every((value, index) => Object.is(value, values[index]))) continue;
      reaction.seen = values;
      reaction.end?.();
      reaction.end = reaction.does(root()) ?? undefined;
    }
  };
  react();
  const unsubscribe = useRoot.subscribe(react);
  return () => {
    unsubscribe();
    for (const { end } of running) end?.();
  };
}

function preloadTabs(): void {
  for (const key of TAB_KEYS) SCREENS[key].Screen.preload?.().catch(() => undefined);
}

/** The settings come first: they tell whether the rest may be seen. */
async function readUnread(): Promise<void> {
  await readAgain(settingsUnread, loadSettings, (settings) => ({
    settings,
    locked: isLockOn(settings),
  }));
  await readAgain(eventsUnread, loadEvents, (events) => ({ events }));
  await readAgain(anniversariesUnread, loadAnniversaries, (anniversaries) => ({ anniversaries }));
}

async function readAgain<T>(
  isUnread: () => boolean,
  load: () => Promise<T>,
  held: (value: T) => Partial<RootState>,
): Promise<void> {
  if (!isUnread()) return;
  const value = await load();
  if (!isUnread()) setRoot(held(value));
}

function every(milliseconds: number, act: () => void): () => void {
  const timer = setInterval(act, milliseconds);
  return () => clearInterval(timer);
}
