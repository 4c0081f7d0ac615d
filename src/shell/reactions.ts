import { EARLIEST } from '@/base/clocks';
import { dateText } from '@/base/dates';
import { NOT_LOADED } from '@/base/lateModule';
import { noteSettings } from '@/core/changeSettings';
import { followAppState, offerUnlock } from '@/core/lock';
import {
  isFirstScreen,
  mayComeUp,
  openAgain,
  openLink,
  placeAt,
  stepBack,
  TAB_KEYS,
  topPlace,
} from '@/core/navigation';
import { heldRecord, loadRecord, readAgain, readUnread } from '@/core/records';
import { screenOf } from '@/core/screen';
import { settingsRecord } from '@/core/settings';
import { type AppState, app, type Stack, setApp } from '@/core/state';
import { textsOf, wantsTraditional } from '@/core/texts';
import { loadSystemEvents, lookForAccess, syncNow } from '@/daily/events/actions/deviceCalendars';
import { eventList } from '@/daily/events/eventList';
import { saveLeftTexts } from '@/daily/notes/actions/typing';
import { notesRecord } from '@/daily/notes/notesRecord';
import { latePlanner } from '@/daily/reminders/actions/latePlanner';
import { openReminder } from '@/daily/reminders/actions/openReminder';
import { remindersSwitch } from '@/daily/reminders/remindersSwitch';
import { REMINDER_RECORDS, REMINDER_SETTINGS } from '@/daily/reminders/sources';
import { isInFront, onAppState } from '@/platform/appState';
import { notify } from '@/platform/dialog';
import { onNotificationTap } from '@/platform/notifications';
import { readText, removeText } from '@/platform/storage/storedTexts';
import { renewTimeZone } from '@/platform/timeZone';
import { widgetFolder } from '@/platform/widgetFolder';
import { onLink } from '@/platform/window/links';
import { onStoredElsewhere } from '@/platform/window/otherWindows';
import { beforeTaps, setPageLanguage } from '@/platform/window/page';
import { hideFromRecentApps } from '@/platform/window/recentApps';
import { onWayBack, type Step, showSteps } from '@/platform/window/wayBack';
import { loadGlossary } from '@/ui/glossary';
import { isLinked, screenFromUrl } from './links';
import { after, atRest, every, onReturn, type Reaction, start } from './reaction';
import { isLockOn, loadTraditional } from './start';
import { keepUnsaved, restoredPlaces } from './unsaved';

const CLOCK_MS = 30_000;
const SYNC_DELAY_MS = 3_000;
const FIRST_LOOK_MS = 1_000;
const REST_MS = 800;
const WIDGET_FEED_DELAY_MS = 3_000;

const SELF_CHECK_KEY = 'lanshu.selftest';

const PLANNED_AT_ONCE = Object.values(REMINDER_RECORDS).filter((record) => record !== notesRecord);

/** What the app does by itself when something changes. */
const REACTIONS: readonly Reaction[] = [
  // Whoever comes back to the app may have travelled. This stands first, so that everything else that is
  // renewed then goes by the new time zone.
  {
    watches: () => [],
    does: () =>
      onReturn(() => {
        renewTimeZone();
        setApp({ now: new Date() });
      }),
  },
  // The clock moves everything that depends on the hour or the day.
  {
    watches: () => [],
    does: () => every(CLOCK_MS, () => setApp({ now: new Date() })),
  },
  // Not every browser tells that the computer has slept, and the first tap must not act on yesterday.
  {
    watches: () => [],
    does: () =>
      beforeTaps(() => {
        if (hourOf(new Date()) !== hourOf(app().now)) setApp({ now: new Date() });
      }),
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
  // A tapped reminder opens what it tells of.
  {
    watches: ({ ready }) => [ready],
    does: ({ ready }) => {
      if (ready) return onNotificationTap(openReminder);
    },
  },
  // What another window has stored is shown in this one, too.
  {
    watches: () => [],
    does: () => onStoredElsewhere(readAgain),
  },
  // The system's way back does what the arrow in the header does.
  {
    watches: ({ ready }) => [ready],
    does: ({ ready }) => {
      if (!ready) return;
      return onWayBack({
        isFirst: () => app().locked || isFirstScreen(),
        back: stepBack,
        forward: (stack) => openAgain(restoredPlaces(stack)),
      });
    },
  },
  {
    watches: ({ ready, stack }) => [ready, stack],
    does: ({ ready, stack }) => {
      if (ready) showSteps(stepsTo(stack));
    },
  },
  // Unsaved entries outlive the end of the app.
  {
    watches: ({ ready, stack }) => [ready, ...stack.filter(({ unsaved }) => unsaved)],
    does: ({ ready, stack }) => {
      if (ready) void keepUnsaved(stack);
    },
  },
  // The next start begins at the last screen that can be opened by its name alone.
  {
    watches: (state) => [state.ready, topPlace(state).screen],
    does: (state) => {
      const lastScreen = topPlace(state).screen;
      if (!state.ready || lastScreen === state.settings.lastScreen) return;
      if (isLinked(screenOf(lastScreen))) noteSettings({ lastScreen });
    },
  },
  // A first start that is still to come was noted while the clock was ahead. One in 1970 would have the user
  // asked for a backup at once.
  {
    watches: (state) => [state.ready, state.settings.firstLaunchAt],
    does: ({ ready, settings: { firstLaunchAt } }) => {
      const now = new Date();
      if (ready && now > EARLIEST && (!firstLaunchAt || new Date(firstLaunchAt) > now)) {
        noteSettings({ firstLaunchAt: now.toISOString() });
      }
    },
  },
  // The other tabs open at once: their code is fetched while the user looks at the first picture. So is
  // the glossary, which the almanac and most tools draw with.
  {
    watches: ({ ready }) => [ready],
    does: ({ ready }) => {
      if (ready) return after(FIRST_LOOK_MS, preload);
    },
  },
  // Reading the reminders' switch then also loads their planner, if they are on: see below.
  {
    watches: ({ ready }) => [ready],
    does: ({ ready }) => {
      if (ready) return after(FIRST_LOOK_MS, () => loadRecord(remindersSwitch));
    },
  },
  // Users who haven't decided about reminders are asked as soon as something of theirs can ring. The question
  // waits until no form is open; after an import, what that says comes first.
  {
    watches: (state) => [
      mayOfferReminders(state),
      ...Object.values(REMINDER_RECORDS).map(({ key }) => state.records[key]?.value),
    ],
    does: (state) => {
      if (!mayOfferReminders(state)) return;
      return after(REST_MS, () => withPlanner(({ offerReminders }) => offerReminders()));
    },
  },
  // Reminders are planned again when anything changes of which they are made. They are planned only some days
  // ahead, so each day and each return to the app add some. Planning also finds out whether the phone's
  // settings now forbid them; the user is told that once the app is unlocked. And it depends on the time
  // zone, which may change while a browser's page stays open.
  {
    watches: (state) => [
      areRemindersWanted(state),
      ...PLANNED_AT_ONCE.map(({ key }) => state.records[key]?.value),
      ...REMINDER_SETTINGS.map((name) => state.settings[name]),
      dateText(state.now),
      state.now.getTimezoneOffset(),
      state.locked,
    ],
    does: (state) => {
      if (!areRemindersWanted(state)) return;
      renewReminders();
      return onReturn(renewReminders);
    },
  },
  // Notes change tap by tap, so their reminders wait for the last one.
  {
    watches: ({ records }) => [heldRecord(notesRecord, records)?.value],
    does: (state) => {
      if (areRemindersWanted(state)) return atRest(REST_MS, renewReminders);
    },
  },
  // Traditional text is drawn once its dictionary is there.
  {
    watches: ({ ready, settings, traditionalReady }) => [
      ready && wantsTraditional(settings) && !traditionalReady,
    ],
    does: ({ ready, settings, traditionalReady }) => {
      if (!ready || traditionalReady || !wantsTraditional(settings)) return;
      void loadTraditional().then((loaded) => {
        setApp({ traditionalReady: loaded });
        if (!loaded) notify(textsOf(NO_SCRIPT), textsOf(NOT_LOADED).message);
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
      if (!isLockOn(settings)) return setApp({ locked: false, covered: false });
      // On Android, a new window may be in front before this listens; it would stay covered.
      if (isInFront()) followAppState('active');
      return onAppState(followAppState);
    },
  },
  {
    watches: ({ locked, covered }) => [locked && !covered],
    does: ({ locked, covered }) => {
      if (locked && !covered) offerUnlock();
    },
  },
  // Records that could not be read at the start are read again, so that they can be changed.
  {
    watches: ({ ready, now }) => [ready, now],
    does: ({ ready }) => {
      if (ready) void readSettingsFirst().then(readUnread);
    },
  },
  // Events of the device's other calendars are read again at each return, and with each day: a phone may have
  // started in 1970.
  {
    watches: ({ ready, settings, now }) => [ready && settings.showSystemEvents, dateText(now)],
    does: ({ ready, settings }) => {
      if (!ready) return;
      void loadSystemEvents();
      if (settings.showSystemEvents) return onReturn(loadSystemEvents);
    },
  },
  {
    watches: () => [],
    does: () => onReturn(lookForAccess),
  },
  // The copy in the device's calendar is renewed a moment after the last change of the events.
  {
    watches: ({ ready, settings, records, now }) => [
      ready && settings.syncToSystem,
      records[eventList.key]?.value,
      dateText(now),
    ],
    does: ({ ready, settings }) => {
      if (ready && settings.syncToSystem) return after(SYNC_DELAY_MS, () => syncNow());
    },
  },
  // The copy is compared at each return, too, because in another time zone its events lie at other instants.
  {
    watches: ({ ready, settings }) => [ready && settings.syncToSystem],
    does: ({ ready, settings }) => {
      if (ready && settings.syncToSystem) return onReturn(() => syncNow());
    },
  },
  // What was being typed into a note when the last run ended is put into it.
  {
    watches: ({ ready }) => [ready],
    does: ({ ready }) => {
      if (ready) void saveLeftTexts();
    },
  },
  // Ticks made on a home-screen widget are saved at the start and at each return. Only then are the
  // notes read for the widget's next list.
  {
    watches: ({ ready }) => [ready],
    does: ({ ready }) => {
      if (!ready || !widgetFolder) return;
      const take = () =>
        forWidgets(({ takeWidgetOperations }) =>
          takeWidgetOperations().finally(() => loadRecord(notesRecord)),
        );
      take();
      return onReturn(take);
    },
  },
  {
    watches: ({ ready, settings, records, now }) => [
      ready && records[notesRecord.key],
      wantsTraditional(settings),
      dateText(now),
    ],
    does: ({ ready }) => {
      if (ready) forWidgets(({ writeWidgetTasks }) => writeWidgetTasks());
    },
  },
  {
    watches: ({ ready, settings }) => [ready, settings.accent, wantsTraditional(settings)],
    does: ({ ready }) => {
      if (ready) forWidgets(({ writeWidgetStyle }) => writeWidgetStyle());
    },
  },
  {
    watches: ({ ready, settings, now }) => [ready, wantsTraditional(settings), dateText(now)],
    does: ({ ready }) => {
      if (!ready) return;
      return after(WIDGET_FEED_DELAY_MS, () =>
        forWidgets(({ refreshWidgetFeed }) => refreshWidgetFeed()),
      );
    },
  },
  // A developer's request in the store is carried out once.
  {
    watches: ({ ready }) => [ready],
    does: ({ ready }) => {
      if (ready) takeSelfCheck().catch(() => undefined);
    },
  },
];

export const startReactions = () => start(REACTIONS);

const hourOf = (time: Date): number => new Date(time).setMinutes(0, 0, 0);

/** The steps that lead to the screen on top; from another tab the way back leads home first. */
function stepsTo(stack: Stack): Step[] {
  const steps = stack.map(({ screen }, index) => ({
    address: screen === 'home' ? '/' : `/${screen}`,
    state: stack.slice(0, index + 1),
  }));
  const home = { address: '/', state: [placeAt('home')] };
  return stack[0].screen === 'home' ? steps : [home, ...steps];
}

const mayOfferReminders = ({ ready, records }: AppState): boolean =>
  ready && heldRecord(remindersSwitch, records)?.value === null && mayComeUp();

/** Also true while the system forbids them, so that they come once it allows them. */
const areRemindersWanted = ({ ready, records }: AppState): boolean =>
  ready && Boolean(heldRecord(remindersSwitch, records)?.value);

const renewReminders = () => withPlanner(({ refreshReminders }) => refreshReminders());

type Planner = typeof import('@/daily/reminders/actions/planner');

/** The planner is loaded late, because its code is big and few users need it at once. */
function withPlanner(act: (planner: Planner) => Promise<void>): void {
  latePlanner
    .wait()
    .then(act)
    .catch(() => undefined);
}

function preload(): void {
  const tabs = TAB_KEYS.map((key) => screenOf(key).component.load);
  for (const load of [...tabs, loadGlossary]) load().catch(() => undefined);
}

/** The settings come before all other records, because they tell whether the app is locked. */
async function readSettingsFirst(): Promise<void> {
  if (settingsRecord.trouble() !== 'unread') return;
  const settings = await settingsRecord.load();
  if (settingsRecord.trouble() !== 'unread') setApp({ settings, locked: isLockOn(settings) });
}

async function takeSelfCheck(): Promise<void> {
  const request = await readText(SELF_CHECK_KEY);
  if (request.status !== 'found') return;
  await removeText(SELF_CHECK_KEY);
  const { runSelfCheck } = await import('./selfCheck');
  await runSelfCheck(request.text);
}

type WidgetFiles = typeof import('@/daily/widgets/actions/widgetFiles');

/** Does something for the widgets, where there are any; after a failure the next change tries again. */
function forWidgets(act: (files: WidgetFiles) => Promise<unknown>): void {
  if (!widgetFolder) return;
  import('@/daily/widgets/actions/widgetFiles').then(act).catch(() => undefined);
}

const NO_SCRIPT = { zh: '没能换成繁体字', en: 'No Traditional characters yet' };
