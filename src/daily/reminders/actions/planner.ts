import { EARLIEST } from '@/base/clocks';
import { ownWork } from '@/base/ownWork';
import { prepareScript, toHant } from '@/base/script/script';
import { turns } from '@/base/turns';
import { needSettings } from '@/core/changeSettings';
import { mayComeUp } from '@/core/navigation';
import { changeRecord, noteRecord } from '@/core/records';
import { settingsRecord } from '@/core/settings';
import { app } from '@/core/state';
import { textsOf, wantsTraditional } from '@/core/texts';
import { ask, notify } from '@/platform/dialog';
import { notifications } from '@/platform/notifications';
import type { StoredRecord } from '@/platform/storage/storedRecord';
import { isWriting } from '@/ui/page/keyboard';
import { isWindowOpen } from '@/ui/windows/openWindows';
import { fillQueue } from '../deviceQueue';
import { planAll, planEntries } from '../plan';
import type { PlannedNotification } from '../plannedNotification';
import { remindersSwitch } from '../remindersSwitch';
import { REMINDER_RECORDS, type ReminderSources } from '../sources';
import { REMINDER_TEXTS } from './reminderState';

export { planFestivalAlerts } from '../festivalAlertPlan';

const FIRST_PAUSE_MS = 1000;
/** How often the pause doubles: to some eight minutes. */
const MOST_DOUBLINGS = 9;
/** How often the app looks whether the user is still typing, before it asks about reminders. */
const BUSY_MS = 1000;

/** Changes to the device's notifications take turns, so that it never holds parts of two plans. */
const inTurn = turns();

let offering: Promise<void> | undefined;
let enabling: Promise<void> | undefined;
let renewal: Promise<void> | undefined;
let retry: ReturnType<typeof setTimeout> | undefined;
let failures = 0;

/** Asks whether reminders may come at all, if that is undecided and something of the user's could ring. */
export function offerReminders(): Promise<void> {
  offering ??= offer().finally(() => {
    offering = undefined;
  });
  return offering;
}

/** Turns reminders on, and says so only if the system doesn't let them come. */
export function enableReminders(): Promise<void> {
  // The user can tap on the page while the browser asks for permission.
  enabling ??= enable().finally(() => {
    enabling = undefined;
  });
  return enabling;
}

export async function disableReminders(): Promise<void> {
  const t = textsOf(REMINDER_TEXTS);
  await setSwitch(0).catch(() => notify(t.title, t.notOff));
}

/**
 * Makes the notifications that wait on the device match the present plan. Never fails, but tries again
 * after a while. A request joins another one that is still waiting.
 */
export function refreshReminders(): Promise<void> {
  renewal ??= inTurn(async () => {
    renewal = undefined;
    clearTimeout(retry);
    try {
      await renew();
      failures = 0;
    } catch {
      retry = setTimeout(refreshReminders, FIRST_PAUSE_MS * 2 ** failures);
      failures = Math.min(failures + 1, MOST_DOUBLINGS);
    }
  });
  return renewal;
}

async function offer(): Promise<void> {
  if (notifications.reach === 'never') return;
  const sources = await readSources();
  const entries = ownWork(() => planEntries(sources, new Date(), 1));
  if (entries.length === 0) return;
  while (isWriting() || isWindowOpen()) await new Promise((done) => setTimeout(done, BUSY_MS));
  if (!mayComeUp() || !(await isUndecided())) return;
  const { question, whileOpen, turnOn, notNow } = textsOf(REMINDER_TEXTS);
  const message = notifications.reach === 'whileOpen' ? whileOpen : '';
  const yes = await ask({ title: question, message, yes: turnOn, no: notNow, harmless: true });
  // A lock that closes the question gives no answer, and a no doesn't undo what another window has been told
  // meanwhile.
  if (app().locked || !(yes || (await isUndecided()))) return;
  await (yes ? enableReminders() : disableReminders());
}

const isUndecided = async () => (await readStored(remindersSwitch)) === null;

async function enable(): Promise<void> {
  const t = textsOf(REMINDER_TEXTS);
  try {
    // Android asks for permission only once the app has named its kind of notifications.
    await notifications.describe(textsOf(TEXTS).kind);
    const isAllowed = (await notifications.isAllowed()) || (await notifications.askForPermission());
    await (isAllowed ? setSwitch(1) : tellForbidden(t.forbidden));
  } catch {
    notify(t.title, t.notOn);
  }
}

/** Resolves once the switch knows that the user has been told, and doesn't wait for their answer. */
async function tellForbidden(message: string): Promise<void> {
  await noteRecord(remindersSwitch, () => 'forbidden' as const);
  const { title } = textsOf(REMINDER_TEXTS);
  const { toSettings, leave } = textsOf(TEXTS);
  const { openSettings } = notifications;
  if (!openSettings) return notify(title, message);
  void ask({ title, message, yes: toSettings, no: leave, harmless: true }).then((yes) => {
    if (yes) void openSettings();
  });
}

async function setSwitch(value: 0 | 1): Promise<void> {
  try {
    await inTurn(async () => {
      await fillDevice(value === 1);
      await changeRecord(remindersSwitch, () => value);
    });
  } finally {
    // After a failure the device goes back to what the switch says.
    void refreshReminders();
  }
}

async function renew(): Promise<void> {
  const answer = await readStored(remindersSwitch);
  // A phone keeps the old name until it is told another, as after an update.
  if (answer) await notifications.describe(textsOf(TEXTS).kind);
  if (await notifications.isAllowed()) {
    await fillDevice(Boolean(answer));
    // The user has allowed them in the system's settings since.
    if (answer === 'forbidden') await noteRecord(remindersSwitch, (present) => present && 1);
  } else if (answer === 1 && mayComeUp()) {
    // Phones withdraw the permission from apps that are seldom opened, and nothing else would tell the user.
    await tellForbidden(`${textsOf(TEXTS).silenced}\n${textsOf(REMINDER_TEXTS).forbidden}`);
  }
}

/** Puts the present plan on the device, or takes everything off it. */
async function fillDevice(on: boolean): Promise<void> {
  // A plan for 1970 would take the place of what waits there for the coming days.
  if (on && new Date() < EARLIEST) return;
  await fillQueue(notifications, on ? await planNow() : []);
}

/** All notifications that should wait on the device, in the user's script. */
async function planNow(): Promise<PlannedNotification[]> {
  const sources = await readSources();
  const plan = ownWork(() => planAll(sources, new Date(), notifications.places));
  if (!wantsTraditional(sources.settings)) return plan;
  // Without its dictionary they can be read all the same.
  await prepareScript().catch(() => undefined);
  return plan.map((item) => ({
    ...item,
    title: toHant(item.title),
    lateTitle: item.lateTitle && toHant(item.lateTitle),
    body: toHant(item.body),
  }));
}

async function readSources(): Promise<ReminderSources> {
  const [anniversaries, events, notes] = await Promise.all([
    readStored(REMINDER_RECORDS.anniversaries),
    readStored(REMINDER_RECORDS.events),
    readStored(REMINDER_RECORDS.notes),
  ]);
  needSettings();
  return { anniversaries, events, notes, settings: await readStored(settingsRecord) };
}

/**
 * Reads a record from the store, because another window may have changed it. Throws if it can't be read: a
 * plan without the record would take its reminders off the device.
 */
async function readStored<T>(record: StoredRecord<T>): Promise<T> {
  const value = await record.load();
  if (record.trouble() === 'unread') throw new Error(`${record.key} could not be read`);
  return value;
}

const TEXTS = {
  zh: {
    silenced: '提醒开着，但一条也弹不出来。',
    toSettings: '去设置',
    leave: '知道了',
    kind: { name: '提醒', description: '日程、生日与纪念日、待办、打卡、节日、早报和备份的提醒' },
  },
  en: {
    silenced: 'Reminders are on, but none can show.',
    toSettings: 'Settings',
    leave: 'OK',
    kind: {
      name: 'Reminders',
      description:
        'For events, birthdays and anniversaries, to-dos, habits, festivals, the morning brief and backups',
    },
  },
};
