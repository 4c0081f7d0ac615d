/*
 * Gathers the answers to questions about reminders, each tied to the screen where the matter is
 * settled. What can truthfully be said depends on notifications.reach, read while the module
 * loads, so the choice stays fixed afterwards. Two rows pick their line by whether reminders come
 * only while the app is open. REMINDERS then either passes the whole table on or, where reach is
 * 'never', copies each row and puts one shared line in place of its own. Screens, titles and
 * patterns survive that copy, so the same questions still find their row and only the answer
 * differs.
 */
import { REMINDER_TEXTS } from '@/daily/reminders/actions/reminderState';
import { notifications } from '@/platform/notifications';
import type { Row } from '../feature';

/**
 * Kept private because its lines aren't right for every reach: both choices below test only for
 * 'whileOpen', so 'never' takes the phone's wording until REMINDERS replaces it. Hours and limits,
 * such as 9:00, 8:00 or a day ahead, are plain text and don't follow a change of the schedule. The
 * patterns expect lower case without apostrophes, as in dont and didnt. Lookaheads keep requests
 * apart from complaints: 提醒不响 matches the row for missing reminders, since 不 is followed by 响,
 * while in 提醒不用 the 用 rules that pattern out.
 */
const ROWS: readonly Row[] = [
  {
    screen: 'settings',
    at: { part: 'reminders' },
    zh: '关掉岚书以后的提醒',
    en: 'With Lanshu closed',
    line:
      notifications.reach === 'whileOpen'
        ? { zh: REMINDER_TEXTS.zh.whileOpen, en: REMINDER_TEXTS.en.whileOpen }
        : {
            zh: '提醒由手机来弹，不用开着岚书；关机时不响，久不打开，每天的提醒会停',
            en: 'The phone shows them by itself, unless it is off. Daily ones need Lanshu opened once a month',
          },
    words: '关机、没电、后台运行、phone off、in the background',
    added: '提醒、通知、reminder、notification',
    asked: [
      /(?:关[了机掉]|没电|静音|后台|退出|不打开).*(?:还|会|能).*(?:提醒|响)/,
      /\b(?:remind|notif|alert).*\b(?:closed|turned off|background)$/,
    ],
  },
  {
    screen: 'settings',
    at: { part: 'reminders' },
    zh: '提醒的铃声',
    en: 'Alert sound',
    line: {
      zh: '岚书里换不了；要不要声音，在系统的通知设置里选',
      en: 'Turn it on or off in the system’s notification settings. Lanshu has no other',
    },
    words: '铃声、提示音、提醒声音、通知声音、没声音、震动、音量、ringtone、sound、vibrate、volume',
    added: '提醒、通知、换、闹钟、大声、change、alarm、reminder、notification',
    asked: [
      /(?:换|改|选).*(?:铃声|声音|音乐)/,
      /(?:铃声|声音|音乐).*(?:换|改|选)/,
      /没有?声|\b(?:no|without) sound/,
      /声音.{0,2}[大小]/,
      /(?:change|choose|pick).*sound/,
    ],
  },
  {
    screen: 'settings',
    at: { part: 'reminders' },
    zh: '提醒不响',
    en: 'Reminders don’t come',
    line:
      notifications.reach === 'whileOpen'
        ? {
            zh: '看看设置里的提醒开了没有，浏览器又准不准通知；网页也要开着',
            en: 'See that they are on in the settings and allowed by the browser, and keep this page open',
          }
        : {
            zh: '看看设置里的提醒开了没有，手机又准不准岚书发通知',
            en: 'See that they are on in the settings, and that the phone lets Lanshu notify you',
          },
    words: '不响、没响、没有响、收不到、通知权限、not ring、didn’t ring、missed reminder',
    added: '提醒、通知、闹钟、日程、生日、reminder、alarm、notification',
    asked: [
      /(?:提醒|通知|闹钟)(?!我)[^,，]*(?:晚了|延迟|[不没](?![要想用])|失灵|失效|坏)/,
      /[不没][^要想用]{0,3}(?:提醒|通知)/,
      /(?:reminder|notification|alarm|alert)s?\b.*\b(?:not|dont|doesnt|didnt|never|no|late|missing|broken)\b/,
      /(?:\b(?:not|no|never|didnt|doesnt|isnt)|why dont)\b.*\b(?:remind|notif|alert)/,
    ],
  },
  {
    screen: 'settings',
    at: { part: 'reminders' },
    zh: '节日提醒',
    en: 'Festival alerts',
    line: {
      zh: '节日、节气、初一十五等斋日、调休，在设置里选',
      en: 'Festivals, solar terms, fast days and workdays at weekends: choose in the settings',
    },
    words: '节气提醒、斋日提醒、调休提醒、补班提醒、festival reminder、holiday reminder',
    asked: [
      /(?:初一|十五|斋|拜拜|上香|节气|节日|调休|补班).*(?:提醒|通知)/,
      /(?:提醒|通知).*(?:初一|十五|斋|拜拜|上香|节气|节日|调休|补班)/,
      /\bremind\b.*(?:\b(?:festivals?|public holidays?|solar terms?|fast days?)\b|1st.*15th)/,
    ],
  },
  {
    screen: 'settings',
    at: { part: 'reminders' },
    zh: '关掉提醒',
    en: 'Turn reminders off',
    line: {
      zh: '设置里的「生日与日程提醒」一关，就都不响了',
      en: '“Birthday & event alerts” in the settings turns all of them off',
    },
    words:
      '关闭提醒、取消提醒、关提醒、不要提醒、静音、太吵、吵醒、打扰、勿扰、mute、quiet、do not disturb',
    added: '提醒、通知、晚上、reminder、notification、off',
    asked: [
      /(?:关|取消|停|别|不要|不想).{0,4}(?:提醒|通知|推送|响)/,
      /(?:老是?|总是?|一直|好多|很多)(?:响|弹|提醒|通知)/,
      /(?:不要|别).{0,2}(?:吵|打扰|叫醒)/,
      /别(?:老是?|总是?|一直|天天|再).*(?:提醒|通知|推送|响|弹)/,
      /(?:半夜|夜里|凌晨|晚上).*响.*(?:吵|烦|怎么关)/,
      /(?:提醒|通知|推送)(?!我).*(?:关|取消|停|太多|频繁|烦)/,
      /\b(?:turn off|get rid of|stop|disable|too many|silence)\b.*\b(?:remind|notif|alert|buzz|ring)/,
      /\bkeeps (?:buzz|ring|beep|notif)/,
    ],
  },
  {
    screen: 'settings',
    at: { part: 'reminders' },
    zh: '每日早报',
    en: 'Morning brief',
    line: {
      zh: '每天 8:00 说农历、宜忌和当天的日程，在设置里开关',
      en: 'At 8:00: the lunar date, the almanac and your day. The settings turn it on and off',
    },
    words: '早报、每天早上、每日推送、morning reminder、morning notification、daily notification',
    added: '推送、提醒、通知、reminder、notification、off',
    asked: /(?:每天|天天).*(?:告诉我|推送|播报)|(?:早上|每天).*播报/,
  },
  {
    screen: 'events',
    zh: '日程提前提醒',
    en: 'Event reminders ahead',
    line: {
      zh: '在日程里选，可以选几个：最早提前 1 天，全天的提前一周',
      en: 'Choose one or more in the event: up to a day before, or a week if it lasts all day',
    },
    words: '提前提醒、提前几天、提前多久、多个提醒',
    added: '提醒、日程、分钟、小时',
    asked: [
      /提醒.*早一?[点些天]/,
      /提醒.{0,4}[两几][次个]/,
      /[两几]个提醒|\b(?:two|several|more) (?:reminder|alert)s/,
      /\bremind.*\b(?:before|ahead|early|earlier|in advance)$/,
    ],
  },
  {
    screen: 'settings',
    at: { part: 'reminders' },
    zh: '换了时区',
    en: 'In another time zone',
    line: {
      zh: '到了当地打开一次岚书，提醒就按当地时间来',
      en: 'Open Lanshu once when you are there, and reminders follow the local time',
    },
    words: '时区、出国、倒时差、time zone、timezone、abroad、jet lag',
    added: '提醒、时间、reminder',
    asked: /(?:reminder|alarm|notification).*\b(?:travel|abroad|time ?zone)/,
  },
  {
    screen: 'settings',
    at: { part: 'reminders' },
    zh: '几点提醒',
    en: 'At what time reminders come',
    line: {
      zh: '生日和全天的日程在早上 9:00，早报 8:00，改不了；其他按你定的时间',
      en: 'Birthdays and all-day events at 9:00, the morning brief at 8:00; others when you say',
    },
    asked: [
      /(?:改|设|换|调)?提醒的?时间(?!会变)/,
      /几点(?:钟)?(?:提醒|响)/,
      /提醒.{0,3}几点/,
      /(?:reminder|notification) time/,
      /what time .*(?:remind|notif)/,
    ],
  },
  {
    screen: 'settings',
    at: { part: 'reminders' },
    zh: '锁屏上的提醒内容',
    en: 'What reminders show',
    line: {
      zh: '提醒会写明是什么事；不想让人看到，在系统的通知设置里关掉预览',
      en: 'They say what they are about. Turn previews off in the system’s notification settings',
    },
    asked: [
      /(?:提醒|通知).{0,4}内容/,
      /锁屏.*(?:提醒|通知)/,
      /\b(?:hide|show) .*\b(?:reminder|notification)s?\b.*\b(?:content|lock screen)/,
    ],
  },
  {
    screen: 'events',
    zh: '没有闹钟',
    en: 'No alarm clock',
    line: {
      zh: '日程到点弹出一条通知，不会一直响',
      en: 'An event notifies you once, and doesn’t go on ringing',
    },
    words: '闹钟、叫醒、起床闹钟、贪睡、稍后提醒、延后提醒、一直响、alarm、wake me up、snooze',
    added: '设置、定、set',
    asked: /(?:再|重复|反复)响|响(?:几|多少)[次遍]/,
  },
];

/**
 * What people ask about reminders, above all when they don’t come. Browsers on phones can't show any, and then
 * that is the answer to all of it.
 */
export const REMINDERS: readonly Row[] =
  notifications.reach === 'never'
    ? ROWS.map((row) => ({
        ...row,
        line: {
          zh: '这个浏览器弹不出通知；装在手机上，岚书就能提醒',
          en: 'This browser can’t notify you. Installed on a phone, Lanshu can',
        },
      }))
    : ROWS;
