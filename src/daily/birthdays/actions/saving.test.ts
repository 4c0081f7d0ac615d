/*
 * Runs the actions on birthdays through the real navigation, records and app state, with only the
 * dialogs, the file exchange and the device's store replaced. A test opens a form, which puts a
 * place on the stack; the helpers read the draft from that place and save it with changes. The
 * results are then read from the records held in memory. Each test starts from an empty store and
 * a new state.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { Edit } from '@/base/edits';
import { withRecord } from '@/base/recordLists';
import { open, topPlace } from '@/core/navigation';
import { changeRecord, heldRecord } from '@/core/records';
import { app, initialState, setApp } from '@/core/state';
import { importBirthdayBackup } from '@/daily/sharing/backup/actions/importBackup';
import { notify } from '@/platform/dialog';
import { pickTextFile, shareTextFile } from '@/platform/documents/files';
import { replaceTextStore } from '@/platform/storage/storedTexts';
import { memoryTextStore } from '@/platform/storage/textStore.memory';
import type { AnniversaryDraft } from '../anniversaryDraft';
import { anniversaryList } from '../anniversaryList';
import { birthDetail } from '../screens/detail/screen';
import { editAnniversary, openNewAnniversary } from '../screens/form/openForm';
import { exportBackup } from './backup';
import { deleteAnniversary, saveAnniversary, toggleSelf } from './saving';

// Every question is answered with yes, so a deletion runs to its end without a dialog.
vi.mock('@/platform/dialog', () => ({ ask: async () => true, notify: vi.fn() }));
vi.mock('@/platform/documents/files', () => ({ pickTextFile: vi.fn(), shareTextFile: vi.fn() }));

let device: ReturnType<typeof memoryTextStore>;
beforeEach(() => {
  // The count of calls has to start at zero, since one test expects exactly one message.
  vi.clearAllMocks();
  device = memoryTextStore();
  replaceTextStore(device);
  // Months count from 0, so this is 6 October 2025.
  setApp(initialState(new Date(2025, 9, 6)), true);
});

const list = () => heldRecord(anniversaryList)?.value ?? [];
const names = () => list().map(({ name }) => name);

/** Saves what the open form holds, as the user has changed it. */
async function save(changes: Partial<AnniversaryDraft>): Promise<void> {
  // The form must be the top place when this runs. What it was opened with is passed on unchanged,
  // because the changes are found by comparing the draft with it.
  const { id, opened, draft } = topPlace().at as { id: string } & Edit<AnniversaryDraft>;
  await saveAnniversary(id, { opened, draft: { ...draft, ...changes } });
}

async function add(name: string): Promise<void> {
  openNewAnniversary();
  await save({ name, date: '1960-05-04' });
}

test('a birthday is added, changed in its place and deleted with its screens; the others stay', async () => {
  for (const name of ['妈妈', '爸爸', '外婆']) await add(name);
  const [, father] = list();
  if (!father) throw new Error('nothing was saved');
  open(birthDetail, { id: father.id });
  // A field that this version doesn't know. It has to survive the save below, which lays the
  // form's fields over the stored record instead of replacing it.
  const ofLaterVersion = { photo: 'father.jpg' };
  await changeRecord(anniversaryList, (all) => withRecord(all, { ...father, ...ofLaterVersion }));
  editAnniversary(father.id);
  await save({ name: '老爸' });
  expect(names()).toEqual(['妈妈', '老爸', '外婆']);
  expect(list()[1]).toMatchObject(ofLaterVersion);

  await deleteAnniversary(father.id);
  expect(names()).toEqual(['妈妈', '外婆']);
  // The detail screen was opened with this id; left on the stack, it would show a record that is
  // gone.
  expect(app().stack.some(({ at }) => 'id' in at && at.id === father.id)).toBe(false);
});

test('a form saves what was changed in it, and parts of one date are never mixed', async () => {
  await add('妈妈');
  const [mother] = list();
  if (!mother) throw new Error('nothing was saved');
  const changeElsewhere = (changes: object) =>
    changeRecord(anniversaryList, (all) => withRecord(all, { ...mother, ...changes }));
  editAnniversary(mother.id);
  // The form is already open and still holds the solar date of 4 May without a time. Saving only
  // the name must not bring these old values back.
  await changeElsewhere({ birthTime: '05:20', hourKnown: true, calendar: 'lunar', day: 30 });
  await save({ name: '老妈' });
  const { createdAt } = mother;
  expect(list()).toMatchObject([
    { name: '老妈', birthTime: '05:20', calendar: 'lunar', day: 30, createdAt },
  ]);
  // The same form is saved again, now with another date. Its calendar comes along, although the
  // user didn't touch it: the stored "lunar" with day 31 would be a day that never comes. The name
  // in this draft equals the one it was opened with, so 老妈 stays.
  await save({ date: '1960-05-31' });
  expect(list()).toMatchObject([{ name: '老妈', calendar: 'solar', day: 31 }]);
});

test('a backup adds its birthdays to those that are there, only once, and nothing else', async () => {
  await add('妈妈');
  const other = { id: 'other', name: '爸爸', calendar: 'lunar', month: 8, day: 15 };
  const backup = { app: 'lanshu', version: 2, anniversaries: [other], settings: { lang: 'en' } };
  vi.mocked(pickTextFile).mockResolvedValue(JSON.stringify(backup));
  await importBirthdayBackup();
  // The second import brings a record that is already there and must not double it.
  await importBirthdayBackup();
  expect(names()).toEqual(['妈妈', '爸爸']);
  // The file also holds settings with English, which an import of birthdays leaves aside.
  expect(app().settings.lang).toBe('zh');
});

test('no backup is made of what the store could not give', async () => {
  device.failing.reads = true;
  await exportBackup();
  expect(shareTextFile).not.toHaveBeenCalled();
  // The user still hears of it, and only once.
  expect(notify).toHaveBeenCalledOnce();
});

test('the mark of the own birthday goes on and off', () => {
  // The id needn't belong to a stored record; only the setting is compared and changed.
  toggleSelf('a');
  expect(app().settings.selfId).toBe('a');
  toggleSelf('a');
  expect(app().settings.selfId).toBeNull();
});
