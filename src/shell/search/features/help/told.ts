/*
 * Answers in one line what people ask about other calendars, devices and a few everyday matters.
 * Whether the device's calendar can be reached is asked while the module loads, and the rows on
 * importing and on watches and cars are built accordingly, down to the screen they open. Without
 * that access the import row also takes the questions that name another calendar, since a file is
 * then the way to bring events in. OTHER_CALENDAR is exported so that the same test can be used
 * elsewhere.
 */
import { systemCalendarSupported } from '@/daily/events/device/systemCalendar';
import type { Row } from '../feature';

/**
 * Bare alternatives to be put into a larger pattern, so each use wraps them in (?:…); without that
 * the | would split the whole expression. The text goes through new RegExp, so a name with a
 * special character needs a doubled backslash. In 苹果的日历 the name comes first, with up to three
 * characters before 日历, whereas with 同步 or sync the verb must come before the name.
 */
const OTHERS = '谷歌|苹果|手机|系统|google|apple|iphone|phone|samsung|outlook|icloud';
/** Whoever names another calendar wants its events here, or theirs there: 连接谷歌日历, "sync with google". */
export const OTHER_CALENDAR = new RegExp(
  `(?:${OTHERS})s?.{0,3}(?:日历|日程|calendar)|\\bwork with .*calendar|(?:同步|sync|导[到进出]).*(?:${OTHERS})|\\bevents from (?:my )?(?:${OTHERS})`,
);

/**
 * Chinese is taken in either order, 课表导入 as well as 导入课表, but English needs the verb first, as in
 * "upload my roster". Where the device's calendar is out of reach, the source of this pattern is
 * joined to that of OTHER_CALENDAR by a |. Only the source is carried over, so a flag set on
 * either one would be lost there, and both have to work without any.
 */
const IMPORTING =
  /(?:课程?表|日程).*导入|导入.*(?:日历|日程|课|谷歌|google|outlook|ics)|ics.*打开|打开.*ics|\b(?:import|upload|load)\b.*\b(?:calendar|ics|google|outlook|schedule|timetable|roster|class(?:es)?|events?)\b/;

/** What one line tells at once. */
export const TOLD: readonly Row[] = [
  {
    screen: 'notes',
    at: { tab: 'habit' },
    zh: '记经期',
    en: 'Period tracker',
    line: {
      zh: '在打卡里加一项「经期」，来的那几天打上勾',
      en: 'Add a habit of that name, and tick the days',
    },
    words:
      '月经、经期、例假、生理期、姨妈期、来姨妈、安全期、排卵期、period、menstruation、menstrual',
    alone: '大姨妈',
    added: '提醒、记录、来了、大姨妈、tracker、track、cycle',
    asked: /大姨妈.*(?:来|几号|记|提醒|推迟|日期)|来.?大?姨妈|^姨妈来/,
  },
  {
    screen: 'events',
    zh: '导入日历文件',
    en: 'Import a calendar file',
    line: systemCalendarSupported()
      ? {
          zh: '在日程页点开「系统日历、导出与导入」，再点「导入 .ics」',
          en: 'On the events page, open “Device calendars, export & import”, then tap “Import .ics”',
        }
      : {
          zh: '在日程页点开「导出与导入」，再点「导入 .ics」；浏览器里不能自动同步',
          en: 'On the events page, open “Export & import”, then tap “Import .ics”; a browser can’t sync',
        },
    words: `
      日历文件、订阅、订阅日历、导入日历、导入日程、导入课表、导入课程表、
      subscribe、import calendar、import events、import ics、import google calendar、import outlook`,
    added: '谷歌、苹果、文件、google、outlook、file、schedule',
    asked: systemCalendarSupported()
      ? IMPORTING
      : new RegExp(`${OTHER_CALENDAR.source}|${IMPORTING.source}`),
  },
  {
    screen: 'events',
    zh: '语音建日程',
    en: 'Events by voice',
    line: {
      zh: '点键盘上的话筒，说「明天下午三点开会」，岚书就读得懂',
      en: 'Say it here with your keyboard’s microphone: “lunch on Friday at 1 pm”',
    },
    words: '语音、语音输入、说话、话筒、voice、dictate、microphone、speak',
    added: '输入、新建、日程、input',
    asked: /不会(?:打字|拼音)|用(?:说的|嘴)/,
  },
  {
    ...(systemCalendarSupported()
      ? {
          screen: 'settings',
          at: { part: 'calendars' },
          line: {
            zh: '打开「把日程同步到系统日历」，手表和车机上就看得到',
            en: 'Turn on “Sync events to device calendar”, and they show your events',
          },
        }
      : {
          screen: 'events',
          line: {
            zh: '装在手机上，可以把日程同步到系统日历，那里就看得到',
            en: 'Installed on a phone, Lanshu can copy your events to its calendar, which they show',
          },
        }),
    zh: '手表和车机',
    en: 'Watch and car',
    words: '苹果手表、车机、车上、siri、apple watch、carplay',
    alone: '手表、watch',
    added: '日程、苹果、能看、看到、同步',
  },
  {
    screen: 'holidays',
    zh: '月历上的休和班',
    en: '休 and 班 in the calendar',
    line: {
      zh: '休是放假，班是补班：只按中国大陆的安排',
      en: '休 is a day off in mainland China, 班 a workday that makes up for one',
    },
    asked: /(?:^|[上的])[休班]字?(?:是什么|什么)?意思|what (?:does|is|are) ?[休班](?: ?mean)?$/,
  },
  {
    screen: 'home',
    zh: '今日运势',
    en: 'Your day',
    line: {
      zh: '把自己的生日标成「这是我」，首页每天就有「今天与你」',
      en: 'Tap “This is me” at your own birthday, and the home page says how each day suits you',
    },
    words: '今天与你、daily fortune、fortune today、luck today、today’s luck',
    asked: /^(?!.*(?:座|属)).*(?:今天|每[日天]).*(?:运势|运程|运气)/,
  },
  {
    screen: 'privacy',
    zh: '手机、平板、电脑都能用',
    en: 'On phones, tablets and computers',
    line: {
      zh: '装在 iPhone、iPad 或安卓上，也能在浏览器里打开；数据各存各的',
      en: 'On iPhone, iPad and Android, or in a browser; each keeps its own data',
    },
    words:
      '安卓版、苹果版、电脑版、网页版、android version、iphone version、desktop version、web version',
    alone:
      '电脑、平板、安卓、苹果、鸿蒙、computer、laptop、desktop、windows、mac、android、iphone、ipad',
    asked:
      /^(?!.*罗盘).*(?:电脑|平板|安卓|苹果|鸿蒙|ipad).{0,3}(?:能用|可以用|有吗|版)|use .*\b(?:computer|laptop|mac|ipad)$/,
  },
];
