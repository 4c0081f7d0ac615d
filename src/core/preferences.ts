import { notify } from '@/platform/dialog';
import { type Settings, settingsRecord } from './settings';
import { setApp } from './state';
import { textsOf } from './texts';

/** Changes settings at once, and then in the store; says so when that fails. */
export function changeSettings(changes: Partial<Settings>): void {
  applySettings(withChanges(changes)).catch(() => {
    const { title, message } = textsOf(FAILED);
    notify(title, message);
  });
}

/** The same for changes that the app makes by itself: a failure is passed over. */
export function noteSettings(changes: Partial<Settings>): void {
  applySettings(withChanges(changes)).catch(() => undefined);
}

/** The same without a word: rejects when the store refuses. */
export function applySettings(change: (settings: Settings) => Settings): Promise<unknown> {
  setApp(({ settings }) => ({ settings: change(settings) }));
  // A reaction repeats the first reading, because it then also locks the app.
  if (settingsRecord.trouble() === 'unread') {
    return Promise.reject(new Error('the settings have not been read yet'));
  }
  return settingsRecord.change(change);
}

const withChanges = (changes: Partial<Settings>) => (settings: Settings) => ({
  ...settings,
  ...changes,
});

const FAILED = {
  zh: {
    title: '没有保存成功',
    message: '设置没能写进这台设备的存储，重新打开后可能恢复原样。看看剩余空间，再改一次。',
  },
  en: {
    title: 'Not saved',
    message:
      'The setting could not be written to this device and may be back as it was after a restart. Check the free space, then change it again.',
  },
};
