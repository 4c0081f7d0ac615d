/*
 * Answers questions about entering, repeating, finding and deleting events, each with a fixed line
 * and the screen to open. Whether the device calendar is supported is asked while the array is
 * built, so the choice holds until the module is loaded again. It decides two rows: the one on
 * importing files changes its line, and takes in the patterns of `OTHER_CALENDAR` only without
 * that support; the one on watches and cars leads to the settings with it and to the events
 * without it. Both keep their English title in either case, and so the key that `HELP` makes from
 * it.
 */
import { systemCalendarSupported } from '@/daily/events/device/systemCalendar';
import type { Row } from '../feature';
import { changing } from './changing';

/**
 * Bare alternatives, to be put inside a group by each pattern that uses them; without the group
 * the bars would split the whole pattern. The names are in lower case and the patterns have no `i`
 * flag, so the text must be in lower case too. In 连接谷歌日历 the first pattern finds 谷歌 with 日历 right
 * after it, and it allows up to three characters between, as the space in “google calendar”. In
 * the second the verb has to come before the name, as in “sync with google”, at any distance. 手机
 * and 系统 are here because people also say just “the phone's calendar”.
 */
const OTHERS = '谷歌|苹果|手机|系统|google|apple|iphone|phone|samsung|outlook|icloud';
/** Whoever names another calendar wants its events here, or theirs there: 连接谷歌日历, "sync with google". */
export const OTHER_CALENDAR: readonly RegExp[] = [
  new RegExp(`(?:${OTHERS})s?.{0,3}(?:日历|日程|calendar|events)`),
  new RegExp(`(?:同步|sync|导[到进出]).*(?:${OTHERS})`),
  new RegExp(`\\bevents from (?:my )?(?:${OTHERS})`),
  /\bwork with .*calendar/,
];

/** How events behave, and how one finds and changes them. */
export const EVENTS: readonly Row[] = [
  {
    screen: 'events',
    zh: '重复到哪天为止',
    en: 'Until when it repeats',
    line: {
      zh: '点开日程，在「重复截止」里选最后一天；过去的都留着',
      en: 'Open the event and choose its last day under “Repeat until”. Past days stay',
    },
    asked: [
      /重复.*(?:截止|什么时候|到哪天|到几号|停|结束)/,
      /每[周天].*(?:截止|到哪天为止|怎么停)/,
      /(?:停止?|结束|取消)重复/,
      /(?:stop|end) .*\brepeat/,
      /\brepeat.*\b(?:until|ends?|stop)$/,
    ],
  },
  {
    screen: 'events',
    zh: '每周或每月的几天',
    en: 'Several days a week or month',
    line: {
      zh: '「重复」里有周一至周五；像一三五、1 号和 15 号这样，每天各建一条',
      en: '“Repeat” has Monday to Friday. For other days, enter an event for each',
    },
    asked: [
      /^每?周(?:[一二三四五六日][、和]?(?:周(?!一?[到至]))?){2,}(?:都|要)?(?:提醒|重复|.{0,6}怎么.*)$/,
      /^每个?月\d+[号日]?[和、]\d+[号日]?(?:都|要)?(?:提醒|重复|.{0,6}怎么.*)$/,
      /^每?周一[到至]周?五(?:都|要)?(?:提醒|重复|怎么.*)$/,
      /\b(?:repeat|remind\w*) .*\b(?:several|two|three) days a week/,
    ],
  },
  {
    screen: 'events',
    zh: '隔几天、隔几周重复',
    en: 'Every few days or weeks',
    line: {
      zh: '在日程里定间隔：单双周是每 2 周；上四休二建四条，都是每 6 天',
      en: 'Choose “Repeat” in the event, then the interval: every 2 weeks, or every 6 days',
    },
    words: '单双周、单周、双周、上四休二、做四休二、大小周、biweekly',
    added: '上课、课、开会、值班、排班、meeting',
    asked: [
      /[上做][一二三四五六\d]休[一二三四五六\d]/,
      /[单双]周.*[课班]/,
      /隔.?个?[天周]|(?:两|几|\d)个?[天周]一次|每[两三四五六\d]个?[天周月]|每季度|fortnight/,
      /\d days? on\b|\bevery ?(?:\d|(?:other|second|two|three)\b)/,
    ],
  },
  {
    screen: 'events',
    zh: '按工作日或农历重复',
    en: 'Repeat on workdays or lunar dates',
    line: {
      zh: '在日程的「重复」里选，法定工作日会跟着调休走',
      en: 'Under “Repeat”; workdays follow China’s holidays and make-up days',
    },
    words: `
      法定工作日、工作日提醒、农历重复、农历每年、农历每月、
      repeat lunar、repeat on lunar date、lunar reminder、every workday`,
    added: '提醒、重复、日程',
    unless: /生日/,
    asked: [/(?:农历|阴历).*(?:重复|每[年月])/, /(?:每[年月]).*(?:农历|阴历).*(?:提醒|重复)/],
  },
  {
    screen: 'events',
    zh: '连着几天的日程',
    en: 'Events of several days',
    line: {
      zh: '建一条全天的，「重复」选「每天」，再定「重复截止」',
      en: 'Enter an all-day event, repeat it daily, and choose its last day under “Repeat until”',
    },
    asked: [
      /跨天|(?:日程|行程)(?:要?有|占|持续)?(?:好?几天|多天|连续)/,
      /[两三四五六七八九十几\d]天怎么[记填建加设](?!住)/,
      /(?:好几天|连续几天|多天)的?(?:日程|活动|行程)|\bmulti ?day\b/,
      /\bevents?\b.*\b(?:several|multiple|many|few|more than one) days?\b/,
    ],
  },
  {
    screen: 'events',
    zh: '日程的颜色和分类',
    en: 'Colours of events',
    line: {
      zh: '在日程里选「分类」，颜色跟着它走：工作、生活、家庭、学习、健康、出行',
      en: 'They follow the category: work, life, family, study, health or travel',
    },
    asked: [
      /(?:日程|行程).*(?:颜色|分类|标签)/,
      /(?:颜色|分类|标签).*(?:日程|行程)/,
      /\b(?:event|calendar).*\b(?:colou?rs?|categor(?:y|ies)|tags?|labels?)$/,
      /\b(?:colou?rs?|categor(?:y|ies)) .*\bevents?$/,
    ],
  },
  {
    screen: 'events',
    zh: '改日程、删日程',
    en: 'Change or delete an event',
    line: {
      zh: '点开那条日程就能改，删除在最下面；重复的可以只删一次',
      en: 'Tap it. Deleting is at the bottom: a whole series, or just one day of it',
    },
    alone: '删除、修改、编辑、delete、edit',
    asked: [
      ...changing('日程|行程|会议?', 'event|appointment|meeting'),
      /(?:改|挪|推迟|提前)到/,
      /跳过|整个系列|取消.{0,2}[一这]次|只[删改].{0,2}[一这那]次/,
      /\bcancel (?:just |only )?one\b|\bskip (?:one|a|this|an)\b/,
    ],
  },
  {
    screen: 'events',
    zh: '找日程',
    en: 'Find an event',
    line: {
      zh: '就在这里搜它的名字；过去的也搜得到',
      en: 'Type its name here; past ones are found as well',
    },
    asked: [
      /(?:找|搜索?).{0,4}(?:日程|行程)/,
      /以前的日程|过去的日程/,
      /(?:日程|行程).*(?:不见|没了|去哪)/,
      /where .*\bevents?\b/,
      /(?:find|search|past|old) .*\bevents?$/,
    ],
  },
  {
    screen: 'events',
    zh: '不会自动删掉',
    en: 'Nothing is deleted by itself',
    line: {
      zh: '过去的日程和做完的待办都留着，要删就点开来删',
      en: 'Past events and finished to-dos stay until you open and delete them',
    },
    asked: [
      /自动(?:删|清|消失)/,
      /(?:日程|待办|生日|记事).*(?:会|自己)(?:消失|没了?)吗?$/,
      /\b(?:auto|automatically|itself)\b.*\bdelet/,
      /\bdelet.*\b(?:automatically|itself)\b/,
    ],
  },
  {
    screen: 'countdown',
    zh: '自己的倒数日',
    en: 'A countdown of your own',
    line: {
      zh: '先在日程或纪念日里加上那一天，再到这里选它',
      en: 'Enter the day as an event or anniversary, then choose it here',
    },
    asked: [
      /(?:倒数|倒计时).{0,4}[加建设弄]/,
      /(?:[加建设弄]|想?要).{0,4}(?:倒数|倒计时)/,
      /(?:add|new|create|set|make|start) .*countdown/,
    ],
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
    words: '日历文件、订阅、订阅日历、导入日历、导入日程、导入课程表、subscribe',
    added: '谷歌、苹果、文件、google、outlook、file、schedule',
    asked: [
      ...(systemCalendarSupported() ? [] : OTHER_CALENDAR),
      /(?:课程?表|日程).*导入/,
      /导入.*(?:日历|日程|课|谷歌|google|outlook|ics)/,
      /ics.*打开|打开.*ics/,
      /\b(?:import|upload|load)\b.*\b(?:calendar|ics|google|outlook|schedule|timetable|roster|class(?:es)?|events?)\b/,
    ],
  },
  {
    screen: 'export',
    zh: '把放假和节气放进手机日历',
    en: 'Holidays in another calendar',
    line: {
      zh: '在这里生成 .ics 文件，用手机日历打开就导入了',
      en: 'Make an .ics file here, and open it with the other calendar',
    },
    asked: /(?:放假|节假日|节气|节日|假期|初一|农历).*(?:导入|加到|放[进到]|同步|显示).*日历/,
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
];
