import type { DateText } from '@/base/dates';
import { counted } from '@/base/language/counted';
import { shortDate } from '@/base/language/shortDate';
import { prepareScript, toHant } from '@/base/script/script';
import { turns } from '@/base/turns';
import { needSettings } from '@/core/changeSettings';
import { mayComeUp } from '@/core/navigation';
import { changeRecord, noteRecord } from '@/core/records';
import { settingsRecord } from '@/core/settings';
import { textsOf, wantsTraditional } from '@/core/texts';
import { ask, notify } from '@/platform/dialog';
import { notifications } from '@/platform/notifications';
import type { StoredRecord } from '@/platform/storage/storedRecord';
import { isWindowOpen } from '@/ui/windows/openWindows';
import { fillQueue } from '../deviceQueue';
import { planAll, type ReminderPlan } from '../plan';
import { remindersSwitch } from '../remindersSwitch';
import { REMINDER_RECORDS, type ReminderSources } from '../sources';
import { REMINDER_TEXTS, tellAllowed } from './reminderState';

export { planFestivalAlerts } from '../festivalAlertPlan';

const FIRST_PAUSE_MS = 1000;
/** How often the pause doubles: to some eight minutes. */
const MOST_DOUBLINGS = 9;

/** Changes to the device's notifications take turns, so that it never holds parts of two plans. */
const inTurn = turns();

let enabling: Promise<void> | undefined;
let renewal: Promise<void> | undefined;
let retry: ReturnType<typeof setTimeout> | undefined;
let failures = 0;
/** Whether this run has told that the system no longer lets reminders come. */
let hasWarned = false;

/** Turns reminders on, if the user lets the app notify them, and tells how that went. */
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

async function enable(): Promise<void> {
  const t = textsOf(REMINDER_TEXTS);
  try {
    if (!(await mayNotify())) {
      // Who asked for them and was refused isn't asked again.
      await noteRecord(remindersSwitch, (decided) => decided ?? 0);
      return notify(t.title, t.forbidden);
    }
    const plan = await setSwitch(1);
    if (plan) notify(t.title, sayQueued(plan));
  } catch {
    notify(t.title, t.notOn);
  }
}

/** How many reminders wait, and until when they last if there were more than places. */
function sayQueued({ planned, fullBy }: ReminderPlan): string {
  const { queued, lasts } = textsOf(TEXTS);
  return [queued(planned.length), fullBy && lasts(fullBy)].filter(Boolean).join('\n');
}

async function mayNotify(): Promise<boolean> {
  // Android asks nothing before it knows what kind of notifications there will be.
  await notifications.describe(textsOf(TEXTS).kind);
  const allowed = (await notifications.isAllowed()) || (await notifications.askForPermission());
  tellAllowed(allowed);
  return allowed;
}

/** Gives what waits now, or null when the user has been told that nothing was stored. */
async function setSwitch(value: 0 | 1): Promise<ReminderPlan | null> {
  try {
    return await inTurn(async () => {
      const plan = value ? await planNow() : null;
      await fillQueue(notifications, plan?.planned ?? []);
      return (await changeRecord(remindersSwitch, () => value)) ? plan : null;
    });
  } finally {
    // After a failure the device goes back to what the switch says.
    refreshReminders();
  }
}

async function renew(): Promise<void> {
  const isOn = (await readStored(remindersSwitch)) === 1;
  // A phone keeps the old name until it is told another, as after an update.
  if (isOn) await notifications.describe(textsOf(TEXTS).kind);
  const allowed = await notifications.isAllowed();
  tellAllowed(allowed);
  if (allowed) await fillQueue(notifications, isOn ? (await planNow()).planned : []);
  else if (isOn) warn();
}

/** Phones take the leave back from apps that are seldom opened, and nothing else would tell of it. */
async function warn(): Promise<void> {
  if (hasWarned || isWindowOpen() || !mayComeUp()) return;
  hasWarned = true;
  const { title, forbidden, turnOff } = textsOf(REMINDER_TEXTS);
  const { silenced, leave } = textsOf(TEXTS);
  const message = `${silenced}\n${forbidden}`;
  if (await ask({ title, message, yes: turnOff, no: leave, harmless: true })) disableReminders();
}

/** All that should wait from now on, as it will be read. */
async function planNow(): Promise<ReminderPlan> {
  const sources = await readSources();
  const plan = planAll(sources, new Date());
  if (!wantsTraditional(sources.settings)) return plan;
  // Without its dictionary they can be read all the same.
  await prepareScript().catch(() => undefined);
  const planned = plan.planned.map((item) => ({
    ...item,
    title: toHant(item.title),
    body: toHant(item.body),
  }));
  return { ...plan, planned };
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
    leave: '知道了',
    queued: (count: number) => (count > 0 ? `已排入 ${count} 条本地提醒` : '提醒已打开。'),
    lasts: (date: DateText) =>
      `能排到 ${shortDate('zh', date)}。那天之前打开一次岚书，就会接着往后排。`,
    kind: { name: '提醒', description: '日程、生日与纪念日、待办、打卡、节日、早报和备份的提醒' },
  },
  en: {
    silenced: 'Reminders are on, but none can show.',
    leave: 'OK',
    queued: (count: number) =>
      count > 0 ? `${counted(count, 'reminder')} set` : 'Reminders are on.',
    lasts: (date: DateText) =>
      `They last until ${shortDate('en', date)}. Open Lanshu before then to set the next ones.`,
    kind: {
      name: 'Reminders',
      description:
        'For events, birthdays and anniversaries, to-dos, habits, festivals, the morning brief and backups',
    },
  },
};
