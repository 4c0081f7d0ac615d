import { notify } from '@/platform/dialog';
import { MAKE_ROOM } from './makeRoom';
import { type Settings, settingsRecord } from './settings';
import { app, setApp } from './state';
import { textsOf } from './texts';

let lastReading: Promise<Settings> | undefined;

/** Changes settings at once, and then in the store; says so when that fails. */
export function changeSettings(changes: Partial<Settings>): void {
  applySettings(changes).catch(() => {
    const { title, message } = textsOf(FAILED);
    notify(title, message);
  });
}

/** The same for changes that the app makes by itself: a failure is passed over. */
export function noteSettings(changes: Partial<Settings>): void {
  applySettings(changes).catch(() => undefined);
}

/**
 * Throws while the settings haven't been read. Only the start and a reaction may read them for the first
 * time, because they then also lock the app.
 */
export function needSettings(): void {
  if (settingsRecord.trouble() === 'unread') throw new Error('the settings have not been read yet');
}

/** Takes up what another window of the app has changed. */
export async function readSettingsAgain(): Promise<void> {
  if (settingsRecord.trouble() !== 'unread') await show(settingsRecord.load());
}

/** Rejects when the store refuses. */
async function applySettings(changes: Partial<Settings>): Promise<void> {
  const change = (settings: Settings) => ({ ...settings, ...changes });
  setApp(({ settings }) => ({ settings: change(settings) }));
  needSettings();
  await show(settingsRecord.change(change));
}

/** Shows what is stored, unless a later change is shown already. */
async function show(reading: Promise<Settings>): Promise<void> {
  lastReading = reading;
  const stored = await reading;
  if (lastReading === reading && settingsRecord.trouble() !== 'unread') {
    // The same settings in a new object would draw every screen anew.
    if (JSON.stringify(stored) !== JSON.stringify(app().settings)) setApp({ settings: stored });
  }
}

const FAILED = {
  zh: {
    title: '没有保存成功',
    message: `设置没能写进这台设备的存储，重新打开后可能恢复原样。${MAKE_ROOM.zh}，再改一次。`,
  },
  en: {
    title: 'Not saved',
    message: `The setting could not be written to this device and may be back as it was after a restart. ${MAKE_ROOM.en}, then change it again.`,
  },
};
