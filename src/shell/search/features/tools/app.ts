import { systemCalendarSupported } from '@/daily/events/device/systemCalendar';
import { type Feature, row } from '../feature';
import { OTHER_CALENDAR } from '../help/events';

/** The app itself: its settings, what leaves it, and what it keeps. */
export const APP: readonly Feature[] = [
  ...(systemCalendarSupported()
    ? [
        row({
          screen: 'settings',
          at: { part: 'calendars' },
          zh: '系统日历',
          en: 'Device calendars',
          line: {
            zh: '显示手机日历里的日程，也能把岚书的日程同步过去',
            en: 'See the phone’s events here, and sync those of Lanshu to its calendar',
          },
          words: `
            同步日历、手机日历、日历同步、苹果日历、谷歌日历、行事历同步、手机行事历、
            sync calendar、google calendar、apple calendar、phone calendar`,
          added: '手机、同步、系统、日程、导、sync',
          asked: OTHER_CALENDAR,
        }),
      ]
    : []),
  row({
    screen: 'export',
    zh: '导出与打印',
    en: 'Export & print',
    words: `
      打印、导出、月历、打印日历、导出日历、同步日历、订阅、系统日历、印出来、打出来、打印机、挂墙、
      PDF、ics、export、download calendar、print、printer、paper`,
    added: '节假日、节日、节气、表、month、google',
  }),
  row({
    screen: 'history',
    zh: '我的记录',
    en: 'History',
    asked: [
      /(?:上[次回]|以前|之前)(?:求|抽|起|算|占|问)?过?的(?:签|卦|八字|$)/,
      /[签卦占]卜?记录|\bdid i (?:draw|ask|cast)\b/,
    ],
    words: '起过的卦、问过的、占卜记录、求签记录、抽过的签、算过的、my records、past readings',
    alone: '记录、历史',
    added: '以前、上次',
  }),
  row({
    screen: 'settings',
    zh: '设置',
    en: 'Settings',
    line: {
      zh: '外观、字号、语言、提醒、备份',
      en: 'Appearance, text size, language, reminders, backup',
    },
    words: '偏好、选项、preferences、options',
    added: 'app',
  }),
  row({
    screen: 'settings',
    at: { part: 'reminders' },
    zh: '提醒设置',
    en: 'Alerts',
    line: {
      zh: '生日、日程、节日和早报的提醒，在设置里开关',
      en: 'For birthdays, events, festivals and the morning brief: in the settings',
    },
    words: '通知、推送、弹窗、开启提醒、打开提醒、alert、notification',
    added: '提醒、设置、日程、生日、reminder、on',
  }),
  row({
    screen: 'settings',
    at: { part: 'backup' },
    zh: '备份与恢复',
    en: 'Backup & restore',
    asked: [
      /(?:打卡|待办|记事|日记).*导出/,
      /导出.*(?:打卡|待办|记事|日记)/,
      /\bexport .*\b(?:notes?|diary|journal|habits?|to ?dos?|history)$/,
    ],
    line: {
      zh: '在设置里导出全部数据，也在那里从备份恢复',
      en: 'Export all data in the settings, and restore a backup there',
    },
    words:
      '备份提醒、导出数据、数据导出、恢复数据、数据、找回、back up、restore、recover、data、save、copy',
    alone: '恢复、导出',
    added: `
      导入、导出、恢复、全部、所有、丢失、丢、不见、没、生日、日程、记事、待办、记录、东西、文件、
      export、import、lose、lost、losing、transfer、move、all、everything、phone、birthday、event、note、file`,
    ofAnything: '备份、backup',
  }),
  row({
    screen: 'privacy',
    zh: '隐私说明',
    en: 'Privacy',
    words: '隐私、权限、隐私政策、private、permission',
    added: '数据、信息、data',
  }),
  row({
    screen: 'tools',
    zh: '全部工具',
    en: 'All tools',
    line: {
      zh: '按用途排好，每样都有一句说明',
      en: 'Each with a line that says what it is for',
    },
    words: '全部功能、所有工具、all features',
    alone: `
      工具、功能、帮助、使用说明、说明书、教程、怎么用、怎么使用、怎么玩、
      help、instruction、how to start、menu、get started、guide、manual、tutorial、feature、tool、how to use`,
    added: '软件、应用、岚书、app、lanshu',
    asked: [
      /有什么功能/,
      /我?不会[用弄](?!.*(?:提醒|日程|生日))/,
      /教教我/,
      /^(?:你|它|这个?)?能做什么$/,
      /(?:软件|应用|app).*做什么/,
      /what (?:can|does) (?:this|the|it|lanshu).*\bdo$/,
      /^how does (?:this|it|the app|lanshu) work$/,
    ],
  }),
  row({
    screen: 'me',
    zh: '我的',
    en: 'Me',
    line: {
      zh: '自己的生辰、记录和设置，最下面是版本',
      en: 'Your own birth, records and settings; the version is at the end',
    },
    words:
      '我的生辰、个人资料、版本、关于岚书、更新、升级、谁做的、开发者、profile、version、update、what’s new',
    alone: '关于、作者、头像、昵称、性别、评分、about、rate、review、developer、who made this',
    added: '软件、岚书、app、lanshu',
  }),
];
