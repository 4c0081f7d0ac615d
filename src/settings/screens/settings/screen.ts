/*
 * Declares the settings screen, with the words that lead to it and a component fetched on demand.
 */
import { screen } from '@/core/screen';
import { remindersSwitch } from '@/reminders/remindersSwitch';

export const settingsScreen = screen({
  key: 'settings',
  title: { zh: '设置', en: 'Settings' },
  words:
    '隐私锁、面容、指纹、密码锁、加密、备份提醒、繁体、繁體、正体、香港、台湾、台灣、同步日历、写入系统日历、设置、调休提醒、补班提醒、深色、主题、主题色、配色、换颜色、皮肤、青瓷、黛蓝、墨色、藕荷、theme、夜间、语言、英文、备份、恢复、导出、周一、周数、早报、字号、字体、大字、大字体、字太小、老人、长辈、老年、节日提醒、节气提醒、斋日提醒、font、settings、backup、dark',
  load: () => import('./SettingsScreen').then((file) => file.SettingsScreen),
  // The switch is read as a number: only exactly 1 counts as on.
  given: ({ read }) => ({ remindersOn: read(remindersSwitch) === 1 }),
});
