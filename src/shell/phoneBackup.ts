import { Platform } from 'react-native';

/** Whether the phone’s own backup holds the app’s data. Android’s doesn’t, because app.json says so. */
export const PHONE_BACKUP = Platform.select({
  ios: {
    zh: '这台设备的系统备份（在 iCloud 或电脑上）里有岚书的数据。',
    en: 'This device’s own backup, in iCloud or on a computer, holds what is in Lanshu.',
  },
  android: {
    zh: '手机的系统备份里没有岚书的数据，换手机前要先导出一份。',
    en: 'The phone’s own backup leaves out what is in Lanshu: export it before you move to another phone.',
  },
  default: { zh: '', en: '' },
});
