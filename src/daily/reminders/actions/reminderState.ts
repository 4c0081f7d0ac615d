/*
 * Tells whether reminders can come on this device and supplies the wording shown about them. What
 * the platform can reach is weighed before the user's own switch, and the resulting state is what
 * `reminderNote` takes to pick a note in the reader's language. The texts stand in one table per
 * language, with one entry in each that depends on running in a browser.
 */
import type { Lang } from '@/base/language/lang';
import { notifications } from '@/platform/notifications';

/** Whether reminders come, if the device can show any. */
type ReminderState = 'on' | 'off' | 'impossible';

/** @param isSwitchedOn what the user's own switch says */
export function reminderState(isSwitchedOn: boolean): ReminderState {
  // Comes before the switch, so a device that can't notify is 'impossible' even when the user has
  // switched reminders on.
  if (notifications.reach === 'never') return 'impossible';
  return isSwitchedOn ? 'on' : 'off';
}

/** What keeps reminders from coming, or null when nothing does but the switch. */
export function reminderNote(state: ReminderState, lang: Lang): string | null {
  const { impossible, whileOpen } = REMINDER_TEXTS[lang];
  if (state === 'impossible') return impossible;
  // Given for 'on' and 'off' alike, since the limit of an open page holds whatever the switch
  // says.
  return notifications.reach === 'whileOpen' ? whileOpen : null;
}

/**
 * Read once, while the module loads. It must stand above REMINDER_TEXTS, whose `forbidden` texts
 * choose by it at that moment; further down, reading it would throw.
 */
const inBrowser = notifications.reach === 'whileOpen';

export const REMINDER_TEXTS = {
  zh: {
    title: '本地提醒',
    question: '到时要提醒你吗？',
    off: '提醒开关还没开，到时不会弹出。',
    turnOn: '开启提醒',
    turnOff: '关闭提醒',
    notNow: '先不用',
    silence: {
      title: '关闭所有提醒？',
      message: '生日、日程、待办、打卡和节日的提醒，还有每日早报，会一起停掉。',
      no: '取消',
    },
    whileOpen: '网页开着时才会弹出提醒，关掉就不提醒了。',
    forbidden: inBrowser
      ? '浏览器没有允许通知。点地址栏旁边的图标，允许通知后再试。'
      : '系统通知权限被拒绝，请在「设置 - 通知」中允许后再试。',
    impossible:
      '这里弹不出通知。日程和生日的提醒会写进导出的 .ics，由导入它的日历来提醒；待办和打卡的提醒不在里面。',
    notOn: '提醒没能打开。过一会儿再试一次。',
    notOff: '提醒没能关掉。过一会儿再试一次。',
  },
  en: {
    title: 'Local reminders',
    question: 'Do you want to be reminded?',
    off: 'Reminders are off, so this one won’t show.',
    turnOn: 'Turn on',
    turnOff: 'Turn off',
    notNow: 'Not now',
    silence: {
      title: 'Turn off all reminders?',
      message:
        'Reminders for birthdays, events, to-dos, habits and festivals all stop, and so does the morning brief.',
      no: 'Cancel',
    },
    whileOpen: 'Reminders show only while this page is open.',
    forbidden: inBrowser
      ? 'Your browser doesn’t allow notifications. Allow them with the icon beside the address, then try again.'
      : 'Notification permission was denied. Allow it in Settings › Notifications and try again.',
    impossible:
      'Notifications can’t be shown here. Reminders for events and birthdays go into the .ics file that you export, and the calendar that imports it will remind you. Those for to-dos and habits aren’t in it.',
    notOn: 'Reminders could not be turned on. Please try again in a moment.',
    notOff: 'Reminders could not be turned off. Please try again in a moment.',
  },
};
