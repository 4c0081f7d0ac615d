import { fields, isText } from '@/base/checks';
import type { NotificationService } from './notifications';
import { storedRecord } from './storedRecord';
import { onStoredElsewhere } from './window/otherWindows';

/** Browsers show a notification at once, so each waits here for its time. */
interface Waiting {
  id: string;
  /** In milliseconds. */
  fireAt: number;
  title: string;
  body: string;
}

const KEY = 'lanshu.notifications.v1';

const isWaiting = fields<Waiting>({
  id: isText,
  fireAt: Number.isFinite,
  title: isText,
  body: isText,
});

/** A notification that came due while the machine slept is still shown until it is so late. */
const LATEST_MS = 60 * 60_000;
/** A timer doesn't count the machine's sleep, and one beyond 24 days ends at once. */
const LONGEST_TIMER_MS = 30_000;

/** All open windows share it: the first that finds one due takes it out and shows it. */
const queue = storedRecord<Waiting[]>({
  key: KEY,
  empty: () => [],
  restore: (json) => (json as unknown[]).filter(isWaiting),
  // The app plans them anew from the restored records.
  backup: false,
});

let timer: ReturnType<typeof setTimeout> | undefined;

export const notifications: NotificationService = {
  reach: canShow() ? 'whileOpen' : 'never',
  isAllowed: async () => Notification.permission === 'granted',
  askForPermission: async () => (await Notification.requestPermission()) === 'granted',
  // A browser's settings know the site, and no kinds.
  describe: async () => {},
  waiting: async () => (await change((waiting) => waiting)).map(({ id }) => id),
  schedule: async ({ id, fireAt, title, body }) => {
    const added = { id, fireAt: Number(fireAt), title, body };
    await change((waiting) =>
      waiting.some((each) => isSame(each, added)) ? waiting : [...without(waiting, id), added],
    );
  },
  cancel: async (id) => {
    await change((waiting) => without(waiting, id));
  },
};

if (notifications.reach === 'whileOpen') {
  // Another window has changed the queue: the next one may be due earlier.
  onStoredElsewhere((key) => {
    if (key === KEY) look();
  });
}

/** Browsers on phones have the class, but throw when a page makes one. Unasked, this one never shows. */
function canShow(): boolean {
  if (!globalThis.isSecureContext || !globalThis.Notification) return false;
  try {
    return Notification.permission === 'granted' || Boolean(new Notification(''));
  } catch {
    return false;
  }
}

const isSame = (one: Waiting, other: Waiting) => JSON.stringify(one) === JSON.stringify(other);

const without = (waiting: Waiting[], id: string) => waiting.filter((each) => each.id !== id);

/** Changes the queue, shows what has come due in it, and gives what still waits. */
async function change(act: (waiting: Waiting[]) => Waiting[]): Promise<Waiting[]> {
  const now = Date.now();
  let due: Waiting[] = [];
  const waiting = await queue.change((stored) => {
    const changed = act(stored);
    due = changed.filter(({ fireAt }) => fireAt <= now);
    return due.length > 0 ? changed.filter(({ fireAt }) => fireAt > now) : changed;
  });
  for (const each of due) if (now - each.fireAt <= LATEST_MS) show(each);
  lookAgainIn(Math.min(...waiting.map(({ fireAt }) => fireAt - now), LONGEST_TIMER_MS));
  return waiting;
}

function look(): void {
  change((waiting) => waiting).catch(() => lookAgainIn(LONGEST_TIMER_MS));
}

function lookAgainIn(milliseconds: number): void {
  clearTimeout(timer);
  timer = setTimeout(look, milliseconds);
}

function show({ id, title, body }: Waiting): void {
  const shown = new Notification(title, { body, tag: id });
  shown.onclick = () => {
    window.focus();
    shown.close();
  };
}
