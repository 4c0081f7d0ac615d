import type { NotificationService } from './notifications';
import { storedRecord } from './storedRecord';

/** Browsers show a notification at once, so each waits here for its time. */
interface Waiting {
  id: string;
  /** In milliseconds. */
  fireAt: number;
  title: string;
  body: string;
}

const KEY = 'lanshu.notifications.v1';

/** What came due while the machine slept is still shown for so long. */
const LATEST_MS = 60 * 60_000;
/** A timer doesn't count the machine's sleep, and one beyond 24 days ends at once. */
const LONGEST_TIMER_MS = 30_000;

/** All open windows share it: the first that finds one due takes it out and shows it. */
const queue = storedRecord<Waiting[]>(
  KEY,
  () => [],
  (json) => ({ value: [...(json as Waiting[])], whole: true }),
);

let timer: ReturnType<typeof setTimeout> | undefined;

export const notifications: NotificationService = {
  reach: canShow() ? 'whileOpen' : 'never',
  isAllowed: async () => Notification.permission === 'granted',
  askForPermission: async () => (await Notification.requestPermission()) === 'granted',
  // A browser's settings know the site, and no kinds.
  describe: async () => {},
  waiting: async () => (await change((waiting) => waiting)).map(({ id }) => id),
  schedule: async ({ id, fireAt, title, body }) => {
    await change((waiting) => [
      ...without(waiting, id),
      { id, fireAt: Number(fireAt), title, body },
    ]);
  },
  cancel: async (id) => {
    await change((waiting) => without(waiting, id));
  },
};

if (notifications.reach === 'whileOpen') {
  // Another window has changed the queue: the next one may be due earlier.
  window.addEventListener('storage', ({ key }) => {
    if (key === KEY) look();
  });
}

/** Browsers on phones have the class, but throw when a page makes one. Without leave none is shown. */
function canShow(): boolean {
  if (!globalThis.isSecureContext || !globalThis.Notification) return false;
  try {
    return Notification.permission === 'granted' || Boolean(new Notification(''));
  } catch {
    return false;
  }
}

const without = (waiting: Waiting[], id: string) => waiting.filter((each) => each.id !== id);

/** Changes the queue, shows what has come due in it, and gives what still waits. */
async function change(act: (waiting: Waiting[]) => Waiting[]): Promise<Waiting[]> {
  const now = Date.now();
  let due: Waiting[] = [];
  const waiting = await navigator.locks.request(KEY, () =>
    queue.change((stored) => {
      const changed = act(stored);
      due = changed.filter(({ fireAt }) => fireAt <= now);
      return changed.filter(({ fireAt }) => fireAt > now);
    }),
  );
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
