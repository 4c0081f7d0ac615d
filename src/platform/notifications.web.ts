import { fields, isText, maybe } from '@/base/checks';
import { dateText } from '@/base/dates';
import { holdsAll } from '@/base/holdsAll';
import type { NotificationService, TimedNotification } from './notifications';
import { storedRecord } from './storage/storedRecord';
import { onStoredElsewhere } from './window/otherWindows';

/**
 * What is kept of a notification that was shown, because another window may be about to schedule it again.
 * The times are in milliseconds.
 */
interface Entry {
  id: string;
  fireAt: number;
  until?: number;
  /** The time zone when it was scheduled, as `getTimezoneOffset` gives it. */
  offset?: number;
}

/** Browsers show a notification at once, so each waits here for its time. */
interface Waiting
  extends Entry,
    Pick<TimedNotification, 'title' | 'lateTitle' | 'body' | 'lateBody'> {}

const KEY = 'lanshu.notifications.v1';

const ENTRY = {
  id: isText,
  fireAt: Number.isFinite,
  until: maybe(Number.isFinite),
  offset: maybe(Number.isFinite),
};
const isEntry = fields<Entry>(ENTRY);
const isWaiting = fields<Waiting>({
  ...ENTRY,
  title: isText,
  lateTitle: maybe(isText),
  body: isText,
  lateBody: maybe(isText),
});

const MINUTE_MS = 60_000;
/** What came due while the machine slept may be shown at least so late. */
const LATE_MS = 60 * MINUTE_MS;
/** A timer doesn't count the machine's sleep, and one beyond 24 days ends at once. */
const LONGEST_TIMER_MS = 30_000;

/** All open windows share it: the first that finds one due marks it as shown, and shows it. */
const queue = storedRecord<Entry[]>({
  key: KEY,
  empty: () => [],
  restore: (json) => (json as unknown[]).filter(isEntry),
  // The app plans them anew from the restored records.
  backup: false,
});

let timer: ReturnType<typeof setTimeout> | undefined;
let tellTap = (_id: string) => {};

export const notifications: NotificationService = {
  reach: canShow() ? 'whileOpen' : 'never',
  places: 60,
  isAllowed: async () => Notification.permission === 'granted',
  askForPermission: async () => (await Notification.requestPermission()) === 'granted',
  // Browsers know no kinds of notifications, only the site that sends them.
  describe: async () => {},
  waiting: async () => (await change((entries) => entries)).map(({ id }) => id),
  schedule: async ({ id, fireAt, until, ...texts }) => {
    const offset = fireAt.getTimezoneOffset();
    const times = { fireAt: Number(fireAt), until: until && Number(until), offset };
    const added = { id, ...times, ...texts };
    await change((entries) => {
      const there = entries.find((each) => each.id === id);
      // A clock that was ahead may have shown it too early; then it comes again.
      const isDue = added.fireAt <= Date.now();
      const wasShown = isDue && there?.fireAt === added.fireAt && !isWaiting(there);
      return wasShown || holdsAll(there, added) ? entries : [...without(entries, id), added];
    });
  },
  cancel: async (id) => {
    await change((entries) => without(entries, id));
  },
};

if (notifications.reach === 'whileOpen') {
  // Another window has changed the queue: the next one may be due earlier.
  onStoredElsewhere((key) => {
    if (key === KEY) look();
  });
}

/** A click reaches only the page that has shown the notification, so none starts the app. */
export const takeTap = async (): Promise<string | null> => null;

export function onNotificationTap(listener: (id: string) => void): () => void {
  tellTap = listener;
  return () => {
    tellTap = () => {};
  };
}

/** Browsers on phones have the class, but throw when it is used. Without permission, this one never shows. */
function canShow(): boolean {
  if (!globalThis.isSecureContext || !globalThis.Notification) return false;
  try {
    return Notification.permission === 'granted' || Boolean(new Notification(''));
  } catch {
    return false;
  }
}

const without = (entries: Entry[], id: string) => entries.filter((each) => each.id !== id);

const withoutText = ({ id, fireAt, until, offset }: Entry): Entry => ({
  id,
  fireAt,
  until,
  offset,
});

/** By how much a flight has put on the local clock since it was scheduled. */
function putOnMs({ fireAt, offset }: Entry): number {
  const here = new Date(fireAt).getTimezoneOffset();
  return ((offset ?? here) - here) * MINUTE_MS;
}

/** Whether it is still in time by the local clock. */
function isTimely(entry: Entry): boolean {
  const { fireAt, until = 0 } = entry;
  return Date.now() + putOnMs(entry) <= Math.max(until, fireAt + LATE_MS);
}

/** Changes the queue, shows what has come due in it, and gives what still waits. */
async function change(act: (entries: Entry[]) => Entry[]): Promise<Waiting[]> {
  let due: Waiting[] = [];
  const entries = await queue.change((stored) => {
    // Read only here, because the change may have waited long for its turn.
    const now = Date.now();
    const changed = act(stored);
    due = changed.filter(isWaiting).filter(({ fireAt }) => fireAt <= now);
    if (due.length === 0) return changed;
    return changed.filter(isTimely).map((each) => (each.fireAt <= now ? withoutText(each) : each));
  });
  for (const each of due.filter(isTimely)) show(each);
  const waiting = entries.filter(isWaiting);
  const next = Math.min(...waiting.map(({ fireAt }) => fireAt));
  lookAgainIn(Math.min(next - Date.now(), LONGEST_TIMER_MS));
  return waiting;
}

function look(): void {
  change((entries) => entries).catch(() => lookAgainIn(LONGEST_TIMER_MS));
}

function lookAgainIn(milliseconds: number): void {
  clearTimeout(timer);
  timer = setTimeout(look, milliseconds);
}

function show(waiting: Waiting): void {
  const { id, fireAt, title, lateTitle = title, body, lateBody = body } = waiting;
  const isLate = Date.now() - fireAt > MINUTE_MS;
  const isNextDay = dateText(new Date(fireAt - putOnMs(waiting))) < dateText(new Date());
  const shown = new Notification(isNextDay ? lateTitle : title, {
    body: isLate ? lateBody : body,
    tag: id,
  });
  shown.onclick = () => {
    window.focus();
    shown.close();
    tellTap(id);
  };
}
