import { prepareScript } from '@/base/script/script';
import { givenTo } from '@/core/given';
import { stackFor } from '@/core/navigation';
import { heldRecord, loadRecord } from '@/core/records';
import { screenOf } from '@/core/screen';
import { type Settings, settingsRecord } from '@/core/settings';
import { app, type Place, type Stack, setApp } from '@/core/state';
import { textsOf, wantsTraditional } from '@/core/texts';
import { openReminder } from '@/daily/reminders/actions/openReminder';
import { appLockSupported } from '@/platform/authentication';
import { notify } from '@/platform/dialog';
import { takeTap } from '@/platform/notifications';
import type { StoredRecord } from '@/platform/storage/storedRecord';
import { launchLink } from '@/platform/window/links';
import { keptStep } from '@/platform/window/wayBack';
import { screenFromUrl, screenOfLink } from './links';
import { isFormSetAside, loadUnsaved, restoredPlaces } from './unsaved';

/** A launch link, or a tapped reminder, that has not come by then counts as none. */
const LINK_PATIENCE_MS = 1500;

/** Loads what the first picture needs, chooses its screen, and lifts the splash. */
export async function start(): Promise<void> {
  const [settings, unsaved, link, reminder] = await Promise.all([
    settingsRecord.load(),
    loadUnsaved(),
    soon(launchLink()),
    soon(takeTap()),
  ]);
  const [first, ...rest] = restoredPlaces(keptStep());
  const opened = screenFromUrl(link) ?? screenOfLink(settings.lastScreen);
  const [bottom, ...above] = opened ? stackFor(opened) : app().stack;
  const stack: Stack = first ? [first, ...rest] : [bottom, ...above, ...unsaved];
  setApp({ settings, stack });
  if (reminder) await openReminder(reminder);
  // Those below get ready meanwhile, but are not waited for.
  const [top] = app().stack.map(prepare).reverse();
  const [traditionalReady] = await Promise.all([
    wantsTraditional(settings) && loadTraditional(),
    top,
  ]);
  setApp({
    traditionalReady,
    // Together with `ready`, so that not one frame of the app shows before the lock lies over it.
    locked: isLockOn(settings),
    ready: true,
  });
  tellWhatIsSetAside();
}

/** A screen tells itself of the records that it shows; these are shown by none. */
function tellWhatIsSetAside(): void {
  const { settings, form } = textsOf(SET_ASIDE);
  if (settingsRecord.trouble() === 'damaged') notify(settings.title, settings.message);
  if (isFormSetAside()) notify(form.title, form.message);
}

/** Loads a screen's code and the records that it reads; the screen itself tells of a failure. */
async function prepare(place: Place): Promise<void> {
  await Promise.all([
    screenOf(place.screen)
      .component.load()
      .catch(() => undefined),
    loadReads(place),
  ]);
}

/** One after the other, because what the first ones hold can make the next needless: home seldom needs the notes. */
async function loadReads(place: Place): Promise<void> {
  const next = readsOf(place).find((record) => !heldRecord(record));
  if (!next) return;
  await loadRecord(next);
  await loadReads(place);
}

/** The screen itself tells when it can't be drawn. */
function readsOf(place: Place): StoredRecord<unknown>[] {
  try {
    return givenTo(place, app()).reads;
  } catch {
    return [];
  }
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

async function soon(launch: Promise<string | null>): Promise<string | null> {
  const late = new Promise<null>((resolve) => setTimeout(resolve, LINK_PATIENCE_MS, null));
  try {
    return await Promise.race([launch, late]);
  } catch {
    return null;
  }
}

const SET_ASIDE = {
  zh: {
    settings: {
      title: '有些设置读不出来',
      message: '这些设置先按默认的来，可以到「设置」里重选。原来的内容还留在这台设备上，没有删掉。',
    },
    form: {
      title: '有一张没写完的表单打不开',
      message: '它可能是另一个版本的岚书留下的。填过的内容还留在这台设备上，没有删掉。',
    },
  },
  en: {
    settings: {
      title: 'Some settings could not be read',
      message:
        'They are back to their defaults; you can choose them again in Settings. What was stored is still kept on this device.',
    },
    form: {
      title: 'An unfinished form could not be opened',
      message:
        'Another version of Lanshu may have left it. What you entered is still kept on this device.',
    },
  },
};
