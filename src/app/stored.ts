import { loadAnniversaries, saveAnniversaries } from '@/birthdays/anniversaryList';
import { loadEvents, saveEvents } from '@/events/eventList';
import { notify } from '@/platform/dialog';
import { loadSettings, type Settings, saveSettings, settingsUnread } from '@/settings/settings';
import { TEXTS } from '@/shell/texts';
import { type RootState, root, setRoot } from './state';

/**
 * Every change of what is stored goes through here. The lists follow the store: a list that could
 * not be written is not shown as if it were. Changes run one after another, each on what the store
 * holds: in a browser, another window of the app may have changed it.
 */

export const texts = () => TEXTS[root().settings.lang];

type Lists = Pick<RootState, 'events' | 'anniversaries'>;

interface ListStore<List> {
  load: () => Promise<List>;
  save: (list: List) => Promise<void>;
}

const LIST_STORES: { [K in keyof Lists]: ListStore<Lists[K]> } = {
  events: { load: loadEvents, save: saveEvents },
  anniversaries: { load: loadAnniversaries, save: saveAnniversaries },
};

let lastChange: Promise<unknown> = Promise.resolve();

function inTurn(change: () => Promise<void>): Promise<void> {
  const changed = lastChange.then(change);
  lastChange = changed.catch(() => undefined);
  return changed;
}

function changeList<K extends keyof Lists>(
  key: K,
  change: (list: Lists[K]) => Lists[K],
): Promise<void> {
  return inTurn(async () => {
    const { load, save }: ListStore<Lists[K]> = LIST_STORES[key];
    const list = change(await load());
    await save(list);
    setRoot({ [key]: list } as Pick<RootState, K>);
  });
}

export const updateEvents = (change: (events: Lists['events']) => Lists['events']) =>
  changeList('events', change);

export const updateAnniversaries = (
  change: (anniversaries: Lists['anniversaries']) => Lists['anniversaries'],
) => changeList('anniversaries', change);

/** Runs a change that the user asked for; says so when it fails. True when it went through. */
export async function saved(change: Promise<void>): Promise<boolean> {
  try {
    await change;
    return true;
  } catch {
    notify(texts().saveFailedTitle, texts().saveFailed);
    return false;
  }
}

/** Changes settings at once, and then in the store; says so when that fails. */
export function updateSettings(changes: Partial<Settings>): void {
  keepSettings(changes).catch(() => notify(texts().saveFailedTitle, texts().settingsFailed));
}

/** The same for what the app notes by itself: a failure is passed over. */
export function noteSettings(changes: Partial<Settings>): void {
  keepSettings(changes).catch(() => undefined);
}

function keepSettings(changes: Partial<Settings>): Promise<void> {
  setRoot(({ settings }) => ({ settings: { ...settings, ...changes } }));
  return inTurn(async () => {
    // The first reading is left to the reaction that then also locks the app.
    if (settingsUnread()) throw new Error('the settings have not been read yet');
    await saveSettings({ ...(await loadSettings()), ...changes });
  });
}

/** The list with a record put in the place of the one with its id, or at the end. */
export function withRecord<T extends { id: string }>(list: readonly T[], record: T): T[] {
  return withRecords(list, [record]);
}

export function withRecords<T extends { id: string }>(
  list: readonly T[],
  records: readonly T[],
): T[] {
  const byId = new Map(list.map((item) => [item.id, item]));
  for (const record of records) byId.set(record.id, record);
  return [...byId.values()];
}
