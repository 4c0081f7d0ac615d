/*
 * Answers what people ask about the app itself and about the day, as search entries with a ready
 * line or an answer function. The entries stand in lists by theme, and HELP joins these and passes
 * every entry through row. There an entry without a key gets one from its screen and English
 * title, such as "tool-settings-Dark mode"; its own key wins, because the entry is spread after
 * the default. Two entries with the same screen and title thus need keys of their own, and a new
 * English title changes a default key. What the device supports is asked at load, and decides
 * which entries exist and what some of them say.
 */
import { CONSTELLATIONS } from '@/daily/calendar/zodiac';
import { systemCalendarSupported } from '@/daily/events/device/systemCalendar';
import { REMINDER_TEXTS } from '@/daily/reminders/actions/reminderState';
import { LOT_SETS } from '@/lore/lots/sets/lotSets';
import { appLockSupported } from '@/platform/authentication';
import { hasWidgets } from '@/platform/hasWidgets';
import { isPhone } from '@/platform/isPhone';
import { notifications } from '@/platform/notifications';
import { ACCENTS } from '@/ui/theme/palette';
import { doubleHour, luckyHoursOfDay, pathOfDay, unbornOfDay, weekOfDay } from './dayAnswers';
import { type Feature, type Row, row } from './feature';

/**
 * The star signs in one string, which the entry on daily horoscopes uses twice: as added words,
 * and as a pattern once 、 has been replaced by |. The pattern lets 座 follow or not, so it finds
 * both 狮子座运势 and 狮子运势. GODS below works in the same way: 妈祖 gives the words 妈祖签 and 妈祖灵签, and the
 * whole list becomes the choices before 签 in a pattern. Names in either string go into the pattern
 * unescaped, so they must hold no characters with a meaning there, and 、 must stay the only
 * separator.
 */
const SIGNS = CONSTELLATIONS.map(({ name }) => name).join('、');
/** Of whose temples people know lots that the app doesn't have. */
const GODS =
  '妈祖、天后、观音、黄大仙、月老、吕祖、吕洞宾、车公、财神、土地公、城隍、地藏、佛祖、保生大帝、文昌、北帝、诸葛、诸葛神、浅草、浅草寺、六十甲子';

/**
 * Plain rows; HELP gives them keys and passes them to row. The pattern for text size has to tell 字
 * as in letters from 八字, 名字 and the like: the look-behind bars those, and the look-ahead bars 大 or
 * 小 when it begins a word such as 大运. So 字体太小 matches, and 八字大运 doesn't. The line on theme colours
 * is made from ACCENTS and follows the palette, while the choices named in the other lines are
 * fixed text and must be changed by hand along with the settings. The week number has an answer
 * function instead of a line, because it depends on the day.
 */
const SETTINGS: readonly Row[] = [
  {
    screen: 'settings',
    zh: '深色模式',
    en: 'Dark mode',
    line: {
      zh: '在设置的「外观」里选浅色、深色或跟随系统',
      en: 'Light, dark or like the system: “Appearance” in the settings',
    },
    words: `
      深色、黑色模式、夜间、夜间模式、黑暗模式、暗色、刺眼、晃眼、太亮、变黑、护眼、浅色、外观、
      night mode、light mode、dark theme、light theme、appearance、too bright、brightness`,
    alone: 'dark',
    added: '模式、晚上、夜里、屏幕、调',
  },
  {
    screen: 'settings',
    zh: '字体大小',
    en: 'Text size',
    line: {
      zh: '在设置的「字号」里选标准、大或特大',
      en: 'Standard, large or extra large: “Text size” in the settings',
    },
    words: `
      字体、字号、字太小、字大、大字、放大、看不清、看不见、大字体、老花眼、字太大、老人模式、长辈模式、
      font、font size、small text、bigger text、larger text、text bigger、text larger、letters、
      hard to read`,
    alone: '老人、长辈、老年、字',
    added: '大小、太小、调大、调、大、字、老人、老年人、too small',
    asked: /(?<![八名测汉识])字(?:体|号)?.{0,4}(?:[大小](?!运|限|名|全|六)|看不)/,
  },
  {
    screen: 'settings',
    zh: '语言与繁体',
    en: 'Language',
    line: {
      zh: '在设置的「语言」里换简体、繁体或英文',
      en: 'English, Simplified or Traditional Chinese: “Language” in the settings',
    },
    words: '语言、繁体、简体、正体、繁简、简繁、英文、英语、中文、繁体字、简体字',
    alone: `
      香港、台湾、english、chinese、traditional chinese、traditional characters、
      simplified chinese`,
    added: '字、变、变成、版、模式、english、chinese、traditional、simplified',
    asked: /\b(?:switch|change|set|turn) .*\b(?:english|chinese)$/,
  },
  {
    screen: 'settings',
    zh: '主题色',
    en: 'Theme colour',
    line: {
      zh: `在设置里选${ACCENTS.map(({ zh }) => zh).join('、')}`,
      en: `${ACCENTS.map(({ en }) => en).join(', ')}: in the settings`,
    },
    words: '主题、主题颜色、换颜色、皮肤、配色、换肤、theme、accent、color theme、skin',
    alone: '颜色、字体颜色、color',
    added: '颜色、界面、color',
  },
  {
    screen: 'settings',
    zh: '每周起始',
    en: 'First day of the week',
    line: { zh: '在设置里选周日或周一', en: 'Sunday or Monday: in the settings' },
    words: '周一开始、周日开始、week start、week starts',
    alone: '周一、周日',
    asked:
      /(?:周[一日天]|周几).*(?:开始|第一天|排.?第一|开头)|(?:第一天|开头).*周[一日天]|\bstart.*\b(?:sun|mon)day|\b(?:sun|mon)day (?:first|start)/,
  },
  {
    screen: 'settings',
    zh: '第几周',
    en: 'Week numbers',
    answer: weekOfDay,
    words: '周数、今年第几周、week number',
  },
  {
    screen: 'solartime',
    zh: '所在城市',
    en: 'Your city',
    line: {
      zh: '真太阳时和排盘按它算，在这里换',
      en: 'Change it here: true solar time and charts go by it',
    },
    words: '我的城市、城市、换城市、定位、所在地、city、location',
    added: '修改、不准、change',
  },
];

/**
 * Where notifications come only while the app is open, the first row says so in the words of
 * REMINDER_TEXTS; elsewhere it points to the settings and the phone's permission. Many patterns
 * take both word orders, so 别提醒我 and 提醒太多 both lead to turning reminders off. The English patterns
 * have dont and didnt without an apostrophe, and so count on text from which it has been taken
 * out, though the word lists keep it. Times in the lines, such as 8:00 or 5 minutes to a day, are
 * fixed text: whoever changes the reminders must change them here too.
 */
const REMINDERS: readonly Row[] = [
  {
    screen: 'settings',
    at: { part: 'reminders' },
    zh: '提醒不响',
    en: 'Reminders don’t come',
    line:
      notifications.reach === 'whileOpen'
        ? { zh: REMINDER_TEXTS.zh.whileOpen, en: REMINDER_TEXTS.en.whileOpen }
        : {
            zh: '看看设置里的提醒开了没有，手机又准不准岚书发通知',
            en: 'See that they are on in the settings, and that the phone lets Lanshu notify you',
          },
    words: `
      不响、没响、没有响、不提醒、没有提醒、没提醒、提醒不来、收不到、没声音、关机、没电、通知权限、
      not ringing、not ring、didn’t ring、no sound、missed reminder`,
    added: '提醒、通知、闹钟、日程、生日、声音、reminder、alarm、notification',
    asked:
      /(?:提醒|通知|闹钟).*(?:晚了|延迟|不[响来弹]|没[响来弹有]|失灵|失效|收不到|坏)|(?:reminder|notification|alarm|alert)s?\b.*\b(?:not|dont|doesnt|didnt|never|no|late|missing|broken)\b|\b(?:not|no|dont|didnt)\b.*\b(?:reminder|notification|alert)/,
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
    words: `
      关闭提醒、取消提醒、关提醒、不要提醒、静音、太吵、别吵、别响、吵醒、打扰、勿扰、
      mute、quiet、do not disturb`,
    added: '提醒、通知、晚上、reminder、notification、off',
    asked:
      /(?:关|取消|停|别|不要|不想).{0,4}(?:提醒|通知|推送|响)|(?:老|总|一直)响|(?:不要|别).{0,2}(?:吵|打扰|叫醒)|(?:提醒|通知|推送).*(?:关|取消|停|太多|烦)|\b(?:turn off|stop|disable|too many|silence)\b.*\b(?:reminder|notification|alert)/,
  },
  {
    screen: 'settings',
    at: { part: 'reminders' },
    zh: '提醒的铃声',
    en: 'Alert sound',
    line: {
      zh: '用的是设备自己的通知声，岚书里换不了',
      en: 'Reminders use the device’s own sound; Lanshu has none to choose from',
    },
    words: '铃声、提示音、震动、音量、ringtone、sound、vibrate、volume',
    added: '提醒、换、闹钟、大声、change、alarm、reminder、notification',
    asked: /(?:换|改|选).*(?:铃声|声音)|声音.{0,2}[大小]|(?:change|choose|pick).*sound/,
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
    asked: /每天早上.*(?:推送|通知|早报)/,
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
    asked:
      /(?:初一|十五|斋|拜拜|上香|节气|节日|调休|补班).*(?:提醒|通知)|(?:提醒|通知).*(?:初一|十五|斋|拜拜|上香|节气|节日|调休|补班)/,
  },
  {
    screen: 'events',
    key: 'tool-event-ahead',
    zh: '日程提前提醒',
    en: 'Event reminders ahead',
    line: {
      zh: '在日程里选，从提前 5 分钟到 1 天，也可以有几个',
      en: 'Choose in each event, from 5 minutes to a day before; there can be several',
    },
    words: '提前提醒、提前几天、提前多久、多个提醒、remind me earlier、remind earlier',
    added: '提醒、日程、分钟、小时',
  },
  {
    screen: 'settings',
    at: { part: 'reminders' },
    zh: '换了时区',
    en: 'In another time zone',
    line: {
      zh: '岚书跟着手机的时间走；到了当地打开一次，提醒就按当地时间响',
      en: 'Lanshu goes by the phone’s clock. Open it once there, and reminders follow the local time',
    },
    words: '时区、出国、倒时差、time zone、timezone、abroad、jet lag',
    added: '提醒、时间、reminder',
    asked: /(?:reminder|alarm|notification).*\b(?:travel|abroad|time ?zone)/,
  },
];

/**
 * The rows for the privacy screen bring their own keys; those for backups get theirs from their
 * English titles. For deleting everything only the line depends on the device. The row on the app
 * lock differs more: the spread picks its screen, titles and line, while the words after it serve
 * both cases, so that a search for 指纹 finds a reply with or without the lock. The pattern for
 * deleted things takes both orders, as in 删了能恢复吗 and 恢复删掉的. What the lines say of uploads,
 * accounts, fees and networks is fixed text, and has to change if the app does.
 */
const DATA: readonly Row[] = [
  {
    screen: 'settings',
    at: { part: 'backup' },
    zh: '换手机',
    en: 'Moving to a new phone',
    line: {
      zh: '旧手机上导出全部数据，新手机上从备份恢复',
      en: 'Export all data on the old one, and restore the backup on the new one',
    },
    words: `
      换新手机、手机换了、新手机、换机、手机坏了、手机丢了、换平板、卸载、重装、重新安装、
      new phone、change phone、another phone、other phone、broken phone、lost phone、reinstall`,
    added: `
      数据、转过去、转移、转、搬、弄、东西、记录、安卓、苹果、旧手机、日程、生日、
      data、transfer、move、moving、everything、old`,
    asked:
      /换.{0,3}手机|手机.*换|苹果.*安卓|安卓.*苹果|\b(?:iphone|android|transfer|switch)\b.*\b(?:iphone|android)\b/,
  },
  {
    screen: 'settings',
    at: { part: 'backup' },
    zh: '设备之间不同步',
    en: 'No sync between devices',
    line: {
      zh: '在这台导出全部数据，到另一台上从备份恢复',
      en: 'Export all data here, and restore it on the other one',
    },
    words: `
      同步、多设备、两台手机、另一台手机、另一个手机、平板、云端、云同步、云备份、网盘、
      sync、cloud、icloud、another device、other device、two phones、ipad`,
    added: '手机、电脑、数据、设备、日程、phone、device、data、computer',
  },
  {
    screen: 'settings',
    at: { part: 'backup' },
    zh: '删掉的找不回来',
    en: 'What is deleted is gone',
    line: {
      zh: '没有回收站；删之前导出过备份，才能从备份恢复',
      en: 'There is no bin and no undo: only a backup from before still has it',
    },
    words: `
      误删、删错、撤销、撤回、回收站、垃圾桶、后悔、最近删除、
      undo、trash、recycle bin、deleted by mistake、accidentally deleted、recently deleted`,
    added: '恢复、找回、日程、生日、待办、记事、event、note、birthday、restore',
    asked:
      /不小心.*(?:删|清)|(?:删|清空).*(?:恢复|找回|回来|撤|救)|(?:恢复|找回).*删|(?:restore|recover|get back|bring back|undelete).*delet|delet.*(?:restore|recover|get.* back|by mistake|accident)/,
  },
  {
    screen: 'privacy',
    zh: '清空数据',
    en: 'Delete everything',
    key: 'tool-privacy-delete',
    line: isPhone
      ? { zh: '把岚书从手机上删除，数据就全没了', en: 'Delete the app, and all data is gone' }
      : {
          zh: '在浏览器里清除这个网站的数据，就全没了',
          en: 'Clear this site’s data in the browser, and all is gone',
        },
    words: `
      清空、清除、删除数据、删除所有数据、删除全部数据、恢复出厂、重置、
      delete data、delete all data、delete my data、delete all my data、erase、wipe、reset、
      start over`,
    added: '数据、所有、全部、data、all、everything',
  },
  {
    screen: 'privacy',
    key: 'tool-privacy-where',
    zh: '数据存在哪里',
    en: 'Where your data is',
    line: {
      zh: '只在这台设备上，不上传，谁也看不到',
      en: 'On this device alone: nothing is uploaded, and nobody sees it',
    },
    words: `
      上传、泄露、谁能看到、安全、偷看数据、服务器、
      safe、secure、who can see、upload、server、my data stored`,
    added: '数据、信息、生日、隐私、data、information',
    asked: /(?:数据|信息|内容|记录|东西).*存.{0,3}哪|where.*data/,
  },
  {
    screen: 'privacy',
    key: 'tool-privacy-account',
    zh: '不用账号',
    en: 'No account needed',
    line: {
      zh: '不用注册，也不用登录，打开就能用',
      en: 'There is nothing to sign up for, and nothing to log in to',
    },
    words: `
      账号、注册、登录、注销、退出登录、微信登录、会员登录、手机号、
      account、sign up、sign in、log in、login、log out、register`,
    added: '需要、使用、微信、忘记、没有、need、without、delete',
  },
  {
    screen: 'privacy',
    key: 'tool-privacy-price',
    zh: '免费',
    en: 'Free',
    line: { zh: '不收费，没有会员，也没有广告', en: 'No fees, no subscription and no ads' },
    words: `
      收费、要钱、付费、花钱、会员、多少钱、价格、广告、充值、
      ads、subscription、cost、price、premium、pay for`,
    added: '使用、软件、app',
  },
  {
    screen: 'privacy',
    key: 'tool-privacy-offline',
    zh: '不用联网',
    en: 'Works offline',
    line: {
      zh: '一切都在这台设备上算，没有网也能用',
      en: 'All is worked out on this device, with or without a network',
    },
    words: '联网、网络、没网、断网、离线、流量、wifi、offline、internet、no signal',
    added: '使用、需要、没有、need、without',
  },
  {
    ...(appLockSupported()
      ? {
          screen: 'settings',
          at: { part: 'lock' },
          zh: '隐私锁',
          en: 'App lock',
          line: {
            zh: '在设置里打开；用的是手机自己的面容、指纹或密码',
            en: 'Turn it on in the settings. It asks for the phone’s own face, finger or passcode',
          },
        }
      : {
          screen: 'privacy',
          key: 'tool-privacy-lock',
          zh: '浏览器里没有隐私锁',
          en: 'No app lock in a browser',
          line: {
            zh: '装在手机上，可以用面容、指纹或密码锁住',
            en: 'Installed on a phone, Lanshu can ask for a face, a finger or a passcode',
          },
        }),
    words: `
      隐私锁、面容、人脸、面部识别、刷脸、用脸、解锁、指纹、密码、密码锁、锁屏密码、加密、加锁、上锁、
      偷看、乱翻、
      face id、password、passcode、fingerprint、unlock、lock、pin code`,
    added: '手机、app、日记、记事、忘记、diary、notes、forgot',
  },
];

/** How things are done for which people look in vain. */
const HOW: readonly Row[] = [
  {
    screen: 'tools',
    zh: '岚书是什么',
    en: 'What Lanshu is',
    line: {
      zh: '黄历和自己的日历：公历农历、日程、生日、待办，还有老辈的推算',
      en: 'An almanac and your own calendar, by both calendars, with the old ways of reckoning',
    },
    asked:
      /^(?:岚书|lanshu)$|(?:岚书|lanshu|软件|应用|app)(?:是什么|是?干什么|有什么用|是?做什么)|^what is (?:lanshu|this)/,
  },
  {
    screen: 'events',
    zh: '改日程、删日程',
    en: 'Change or delete an event',
    line: {
      zh: '点开那条日程就能改，删除在最下面；重复的可以只删一次',
      en: 'Open it: “Delete” is at the bottom, and of a series also for one day alone',
    },
    alone: '删除、修改、编辑、delete、edit',
    asked:
      /(?:改|删|取消|移动|推迟).{0,6}(?:日程|行程|会议)|(?:日程|行程|会议).{0,4}(?:改|删|取消|推迟)|(?:edit|change|delete|remove|cancel|move) .*(?:event|appointment|meeting)s?$/,
  },
  {
    screen: 'events',
    zh: '找日程',
    en: 'Find an event',
    line: {
      zh: '就在这里搜它的名字；过去的也搜得到',
      en: 'Type its name here; past ones are found as well',
    },
    asked:
      /(?:找|搜索?).{0,4}(?:日程|行程)|以前的日程|过去的日程|(?:日程|行程).*(?:不见|没了|去哪)|where .*\bevents?\b|(?:find|search|past|old) .*\bevents?$/,
  },
  {
    screen: 'events',
    zh: '隔几天、隔几周重复',
    en: 'Every few days or weeks',
    line: {
      zh: '在日程的「重复」里选间隔：单双周是每 2 周，上四休二是每 6 天',
      en: 'Choose the interval under “Repeat”: every 2 weeks, every 6 days',
    },
    words:
      '单双周、单周、双周、上四休二、做四休二、上二休二、大小周、biweekly、every other week、every two weeks、every three days',
    added: '上课、课、开会、值班、排班、meeting',
    asked: /[上做][一二三四五六\d]休[一二三四五六\d]|[单双]周.*[课班]/,
  },
  {
    screen: 'events',
    zh: '按工作日或农历重复',
    en: 'Repeat on workdays or lunar dates',
    line: {
      zh: '在日程的「重复」里选，法定工作日会跟着调休走',
      en: 'Under “Repeat”; workdays follow China’s holidays and make-up days',
    },
    words:
      '法定工作日、工作日提醒、农历重复、农历每年、农历每月、repeat lunar、repeat on lunar date、lunar reminder、every workday',
    added: '提醒、重复、日程',
    asked: /(?:农历|阴历).*(?:重复|每[年月])|(?:每[年月]).*(?:农历|阴历).*(?:提醒|重复)/,
  },
  {
    screen: 'countdown',
    zh: '自己的倒数日',
    en: 'A countdown of your own',
    line: {
      zh: '先在日程或纪念日里加上那一天，再到这里选它',
      en: 'Enter the day as an event or anniversary, then choose it here',
    },
    asked:
      /(?:倒数|倒计时).{0,4}(?:添加|加|新建|设|弄|建|创建)|(?:添加|加|新建|设|创建).{0,4}(?:倒数|倒计时)|(?:add|new|create|set|make|start) .*countdown/,
  },
  {
    screen: 'notes',
    at: { tab: 'habit' },
    zh: '补打卡',
    en: 'Tick a past day',
    line: {
      zh: '点开那个习惯，在月历上点漏掉的那天',
      en: 'Open the habit, and tap the day in its month',
    },
    words: '补卡、补签、忘了打卡、漏打卡、missed a day',
    asked: /打卡.*(?:补|忘|漏)|(?:补|忘|漏).*打卡/,
  },
  {
    screen: 'notes',
    at: { tab: 'memo' },
    zh: '找以前的记事',
    en: 'Find an old note',
    line: {
      zh: '换一天就看到那天的；也可以在「搜索记事」里找字',
      en: 'Choose its day, or search the notes for a word',
    },
    asked:
      /(?:找|搜索?|以前|在?哪).{0,4}(?:日记|笔记|记事|备忘)|(?:日记|笔记|记事|备忘).*(?:在?哪|找|搜)|(?:find|search|old|past) .*\b(?:notes?|diary|journal)/,
  },
  {
    screen: 'reference',
    zh: '夜里十一点以后出生',
    en: 'Born after eleven at night',
    line: {
      zh: '排八字从 23:00 起就算第二天，时辰是子时',
      en: 'For the Four Pillars the next day begins at 23:00, with the hour 子',
    },
    words: '晚子时、早子时、born at midnight、born at night、after midnight',
    asked:
      /半夜.*(?:出生|生的)|(?:夜里|晚上|半夜|23点|子时|零点|凌晨|0点|12点).*(?:出生|出世|生的|算).*(?:哪|天|日)|(?:born|birth).*(?:midnight|1[12](?::\d\d)? ?pm)/,
  },
  {
    screen: 'destiny',
    zh: '不知道几点出生',
    en: 'Birth hour unknown',
    line: {
      zh: '时辰选「不详」，八字就排年月日三柱；紫微要有时辰才能排',
      en: 'Choose “Unknown” for three of the four pillars; a Zi Wei chart needs the hour',
    },
    asked:
      /(?:不知道|不清楚|不记得|忘了|没有).{0,4}(?:出生|时辰|几点生)|(?:出生时?间?|时辰).{0,3}(?:不知道|不清楚|不记得|不准|忘了|不详)|birth (?:time|hour) (?:unknown|missing)|(?:dont|not) know .*\b(?:birth|born)/,
  },
  {
    screen: 'destiny',
    zh: '在国外出生',
    en: 'Born abroad',
    line: {
      zh: '填上出生城市，时区和真太阳时会自动换算',
      en: 'Enter the city of birth: its time zone and true solar time are reckoned in',
    },
    words: '国外出生、海外出生、born abroad、born overseas',
    asked: /(?:外国|国外|海外|美国|加拿大|英国|澳洲|日本).{0,3}(?:出生|生的|排盘|八字)/,
  },
  {
    screen: 'destiny',
    zh: '打印命盘',
    en: 'Print a chart',
    line: {
      zh: '排好八字以后点「导出命盘报告」，可以打印，也可以存成 PDF',
      en: '“Chart report in Chinese” below the Four Pillars prints it or makes a PDF',
    },
    asked:
      /(?:命盘|八字|排盘).*(?:打印|导出|保存|分享|pdf)|(?:打印|导出|保存|分享).*(?:命盘|八字)|(?:print|export|save|share) .*\bchart/,
  },
  {
    screen: 'history',
    zh: '删掉占卜记录',
    en: 'Delete past readings',
    line: {
      zh: '在「我的记录」里可以删一条，也可以清空全部',
      en: 'One by one, or all at once, in your history',
    },
    asked:
      /(?:删|清).{0,4}(?:占卜|求签|算命|算卦|命盘|历史)?.{0,2}记录|(?:delete|clear) .*(?:history|readings?)$/,
  },
  {
    screen: 'reference',
    zh: '中国的夏令时',
    en: 'Summer time in China',
    line: {
      zh: '1986–1991 年夏天的钟快一小时，排盘时自动扣掉',
      en: 'In the summers of 1986–1991 clocks were an hour ahead; charts take that off',
    },
    words: '夏令时、夏时制、daylight saving、summer time、dst',
    added: '出生、换算',
    asked: /(?:198[6-9]|199[01]|8[6-9]|9[01])年.*(?:减|快|差).*小时/,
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
    screen: 'settings',
    at: { part: 'backup' },
    zh: '出了问题',
    en: 'Something doesn’t work',
    line: {
      zh: '重新打开试试；重装之前，先在这里导出全部数据',
      en: 'Open Lanshu again. Before you install it anew, export all data here',
    },
    words:
      '闪退、卡顿、卡死、白屏、打不开、死机、崩溃、很慢、太卡、crash、freeze、frozen、slow、stuck、bug',
    added: '软件、应用、app',
  },
];

/** What people will ask for and the app doesn't have, with the place that comes nearest. */
const MISSING: readonly Row[] = [
  ...(systemCalendarSupported()
    ? []
    : [
        {
          screen: 'export',
          zh: '别的日历',
          en: 'Other calendars',
          line: {
            zh: '浏览器里不能同步；可以导出 .ics 文件，让那个日历导入',
            en: 'There is no sync in a browser, but .ics files go from one to the other',
          },
          words: '订阅、订阅日历、subscribe',
          asked:
            /(?:谷歌|苹果|手机|系统|google|apple|outlook)(?:日历| calendar).*(?:同步|sync)|(?:同步|sync).*(?:谷歌|苹果|手机|系统|google|apple|outlook)/,
        },
      ]),
  ...(hasWidgets
    ? []
    : [
        {
          screen: 'daycard',
          key: 'tool-no-widgets',
          zh: '还没有桌面小组件',
          en: 'No widgets yet',
          line: {
            zh: '可以把日签存成图片，当壁纸用',
            en: 'A day card can be saved as a picture, for a wallpaper',
          },
          words: '小组件、小部件、桌面组件、桌面插件、锁屏组件、widget',
          alone: '桌面、锁屏、home screen',
          added: '桌面、锁屏、待办、打卡、日历、home screen、lock screen',
        },
      ]),
  ...(isPhone
    ? []
    : [
        {
          screen: 'anniversary',
          key: 'tool-no-contacts',
          zh: '浏览器里读不了通讯录',
          en: 'No contacts in a browser',
          line: {
            zh: '装在手机上，可以从通讯录导入生日；这里一个一个添加',
            en: 'Installed on a phone, Lanshu imports their birthdays; here you add them one by one',
          },
          words: '通讯录、联系人、导入生日、批量导入、contact、address book、import birthday',
          added: '生日、导入、birthday、import',
        },
      ]),
  {
    screen: 'jieqi',
    key: 'tool-no-weather',
    zh: '没有天气预报',
    en: 'No weather forecast',
    line: {
      zh: '岚书不联网；节气、三伏和数九都有',
      en: 'Lanshu works offline. It does have the solar terms of the year',
    },
    words: `
      天气、下雨、下雪、刮风、气温、多少度、台风、雾霾、空气质量、带伞、冷不冷、热不热、
      weather、rain、snow、temperature、forecast、umbrella、typhoon`,
    added: '今天、明天、冷、热、today、tomorrow',
    asked: /(?:会|要|还)(?:不会)?下[雨雪]/,
  },
  {
    screen: 'solartime',
    key: 'tool-no-sunrise',
    zh: '没有日出日落的时刻',
    en: 'No sunrise or sunset',
    line: {
      zh: '真太阳时告诉你，你那里的太阳走到几点了',
      en: 'True solar time tells how far the sun has come where you are',
    },
    words: `
      日出、日落、天黑、天亮、太阳下山、太阳落山、月出、潮汐、
      sunrise、sunset、sun rise、sun set、get dark、gets dark、moonrise、tide`,
    added: '今天、明天、时间、today、tomorrow、time',
  },
  {
    screen: 'calendar',
    zh: '没有日食月食的预报',
    en: 'No eclipses or meteor showers',
    line: {
      zh: '月相看万年历：农历初一是新月，十五前后是满月',
      en: 'For the moon see the calendar: a lunar month begins at new moon',
    },
    words: `
      日食、月食、流星雨、超级月亮、血月、天象、
      eclipse、meteor、meteor shower、supermoon、blood moon`,
    added: '今年、明年、今晚、next、tonight',
  },
  {
    screen: 'solartime',
    key: 'tool-no-clocks',
    zh: '没有世界时钟',
    en: 'No world clock',
    line: {
      zh: '这里只有你所在城市的真太阳时',
      en: 'There is only the true solar time of your own city',
    },
    words: '世界时钟、北京时间、纽约时间、伦敦时间、当地时间、world clock、time difference、时差',
    asked:
      /what time is it in|time in (?:china|beijing|hong kong|taiwan|singapore|london|new york)|(?:美国|纽约|伦敦|英国|日本|澳洲|悉尼|加拿大|巴黎|法国|德国|洛杉矶|北京).*几点/,
  },
  {
    screen: 'natal',
    at: { tab: 'transit' },
    key: 'tool-no-horoscopes',
    zh: '没有每日星座运势',
    en: 'No daily horoscopes',
    line: {
      zh: '可以看行运：当天的行星对照你自己的星盘',
      en: 'Transits show the day’s planets beside your own chart',
    },
    words: `
      星座运势、星座运程、每日星座、今日星座、
      horoscope、horoscopes、daily horoscope、star sign today`,
    added: `${SIGNS}、今天、明天、本周、本月、运势、today、daily、weekly、tomorrow`,
    asked: new RegExp(`(?:${SIGNS.replaceAll('、', '|')})座?.*(?:运势|运程|运气|今天|本周|本月)`),
  },
  {
    screen: 'natal',
    at: { tab: 'transit' },
    key: 'tool-no-retrogrades',
    zh: '没有水逆的日期表',
    en: 'No dates of Mercury retrograde',
    line: {
      zh: '在行运里选一天，逆行的行星会标出来',
      en: 'Pick a day under “Transits”: planets that go backwards are marked',
    },
    words: '水逆、水星逆行、水星、逆行、金星逆行、mercury retrograde、retrograde、mercury',
    added: '开始、结束、时间、日期、end、start、over',
  },
  {
    screen: 'calendar',
    at: { part: 'almanac' },
    key: 'tool-no-lucky-colours',
    zh: '没有幸运色和幸运数字',
    en: 'No lucky colours or numbers',
    line: {
      zh: '黄历里有当天的宜忌、吉时和财神方位',
      en: 'The almanac has the day’s advice, its lucky hours and directions',
    },
    words: `
      幸运色、幸运颜色、幸运数字、幸运号码、五行穿衣、穿衣、开运色、彩票、彩票号码、
      lucky color、lucky number、what to wear、lottery`,
    added: '今天、明天、颜色、today、color',
    asked: /穿.{0,4}(?:颜色|衣服)|(?:what|which) color/,
  },
  {
    screen: 'classics',
    at: { tab: 'lot' },
    key: 'tool-no-moon-blocks',
    zh: '没有掷筊',
    en: 'No moon blocks',
    line: { zh: '可以直接求签', en: 'Lots can be drawn without them' },
    words: '掷筊、掷杯、筊杯、圣杯、圣筊、掷茭、杯筊、moon block、jiaobei、poe',
  },
  {
    screen: 'classics',
    at: { tab: 'lot' },
    key: 'tool-other-lots',
    zh: '没有这一种签',
    en: 'No lots of this temple',
    line: {
      zh: `有${LOT_SETS.slice(0, 3)
        .map(({ title }) => title)
        .join('、')}等 ${LOT_SETS.length} 种签`,
      en: `There are ${LOT_SETS.length} others, Guandi’s among them`,
    },
    words: `${GODS.split('、')
      .map((god) => `${god}签、${god}灵签`)
      .join('、')}、wong tai sin、guanyin lots、guan yin lots、mazu lots`,
    asked: new RegExp(`(?:${GODS.replaceAll('、', '|')}).*签`),
  },
  {
    screen: 'destiny',
    key: 'tool-no-palms',
    zh: '没有看相',
    en: 'No palm or face reading',
    line: {
      zh: '可以按生辰排八字，看性格和运势',
      en: 'There are charts from the hour of your birth',
    },
    words: '手相、面相、看相、看手相、看面相、痣相、摸骨、palm reading、palm、face reading',
  },
  {
    screen: 'zodiac',
    zh: '没有性格测试',
    en: 'No personality tests',
    line: {
      zh: '生肖、星座和八字里，都有一段说性格',
      en: 'Each sun sign comes with a few words on character',
    },
    words: `
      mbti、九型人格、血型、生命灵数、性格测试、心理测试、性格分析、
      personality test、personality、enneagram、blood type、numerology、life path`,
  },
  {
    screen: 'calendar',
    at: { part: 'almanac' },
    key: 'tool-no-flying-stars',
    zh: '没有每年的飞星图',
    en: 'No chart of the flying stars',
    line: { zh: '黄历里有当天的九星', en: 'The almanac has the star of the day' },
    words: '飞星、飞星图、九宫飞星、流年飞星、flying star',
    added: '风水、今年、明年、图、chart',
  },
  {
    screen: 'events',
    key: 'tool-no-shared-calendars',
    zh: '不能共享日历',
    en: 'No shared calendars',
    line: {
      zh: '在日程页导出 .ics，发给家人，他们就能导入',
      en: 'Export your events as .ics on their page, and others can import them',
    },
    words: `
      共享、共享日历、共享日程、家庭日历、多人、邀请、
      share calendar、shared calendar、share events、share my calendar、invite、family calendar`,
    added: '日历、日程、老公、老婆、家人、一起用、wife、husband、family、events、calendar',
    asked:
      /(?:日程|日历).*(?:给|发给).*(?:看|家人|老公|老婆)|(?:发给|分享).*(?:日程|日历)|(?:日程|日历)(?:发|分享|转)给|(?:和|跟).*(?:共享|共用|一起用)/,
  },
  {
    screen: 'events',
    key: 'tool-no-alarm',
    zh: '没有闹钟',
    en: 'No alarm clock',
    line: {
      zh: '日程到点弹出一条通知，不会一直响',
      en: 'An event notifies you at its time, once; it doesn’t go on ringing',
    },
    words: '闹钟、叫醒、起床闹钟、贪睡、稍后提醒、alarm、alarm clock、wake me up、snooze',
    added: '设置、定、set',
  },
  {
    screen: 'notes',
    at: { tab: 'habit' },
    key: 'tool-no-timer',
    zh: '没有计时器',
    en: 'No timer',
    line: { zh: '可以打卡，记下每天做了没有', en: 'Habits keep what you have done each day' },
    words: '番茄钟、秒表、计时、计时器、专注、timer、stopwatch、pomodoro、focus',
  },
  {
    screen: 'notes',
    at: { tab: 'memo' },
    key: 'tool-no-accounts',
    zh: '没有账本',
    en: 'No book of expenses',
    line: { zh: '花了多少，可以写在当天的记事里', en: 'You can write them into the day’s notes' },
    alone: '钱、money',
    words: '记账、账本、花销、开销、支出、预算、expense、budget、spending',
  },
  {
    screen: 'notes',
    at: { tab: 'memo' },
    key: 'tool-no-pictures',
    zh: '记事里放不了照片',
    en: 'Notes hold no pictures',
    line: { zh: '只能写字，一条最多 4000 字', en: 'They are text alone' },
    words: '照片、加照片、附件、录音、视频、添加图片、插入图片、photo、attach、attachment、video',
    added: '添加、图片、记事、日记、picture、notes',
  },
  {
    screen: 'tools',
    key: 'tool-no-support',
    zh: '没有在线客服',
    en: 'No support desk',
    line: {
      zh: '岚书没有服务器；每样功能做什么，写在「全部工具」里',
      en: 'Lanshu has no server. The tools page says what each of them does',
    },
    words:
      '客服、反馈、联系、投诉、建议、人工、contact、support、feedback、contact us、report a bug',
    added: '问题、作者、开发者、在线、bug',
  },
];

/** What one line tells at once. */
const TOLD: readonly Row[] = [
  {
    screen: 'calendar',
    at: { part: 'almanac' },
    key: 'tool-present-hour',
    zh: '什么时辰',
    en: 'Which double-hour',
    answer: doubleHour,
    words: '什么时辰、哪个时辰、当前时辰、chinese hour、double hour now',
    added: '现在、几点、今天、now',
    asked: /现在.*时辰|点.*(?:什么|哪个)时辰/,
  },
  {
    screen: 'calendar',
    at: { part: 'almanac' },
    key: 'tool-lucky-hours',
    zh: '吉时',
    en: 'Lucky hours',
    answer: luckyHoursOfDay,
    words: '什么时辰好、几点吉利、好时辰、lucky hour、auspicious hour、auspicious time、good hour',
    added: '今天、明天、时辰、today、tomorrow',
    asked: /几点.*(?:吉利|吉时|好$)|哪个时辰.*好|(?:time|hours?)\b.*\b(?:lucky|auspicious)/,
  },
  {
    screen: 'calendar',
    at: { part: 'almanac' },
    key: 'tool-yellow-path',
    zh: '黄道日',
    en: 'Lucky or unlucky day',
    answer: pathOfDay,
    words: '黑道日、值神、值日、yellow path',
    asked:
      /[今明后]天.*(?:黄道|黑道|吉日|好日子|日子.{0,2}好不好$)|\b(?:is|was)\b.*\b(?:lucky|auspicious) day$/,
  },
  {
    screen: 'calendar',
    at: { part: 'almanac' },
    key: 'tool-unborn',
    zh: '胎神',
    en: 'Spirit of the unborn',
    answer: unbornOfDay,
    words: '胎神方位、胎神占方',
    added: '今天、明天、位置',
  },
  {
    screen: 'notes',
    at: { tab: 'habit' },
    key: 'tool-period',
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
    asked: /大姨妈.*(?:来|几号|记|提醒|推迟|日期)|来.?大姨妈/,
  },
  {
    screen: 'events',
    key: 'tool-import-events',
    zh: '导入日历文件',
    en: 'Import a calendar file',
    line: {
      zh: `在日程页点开「${systemCalendarSupported() ? '系统日历、' : ''}导出与导入」，选 .ics 文件`,
      en: 'On the page of events, unfold export and import, and pick an .ics file',
    },
    words: `
      导入日历、导入日程、导入课表、导入课程表、
      import calendar、import events、import ics、import google calendar、import outlook`,
    added: '谷歌、苹果、文件、google、outlook、file、schedule',
    asked:
      /导入.*(?:日历|日程|课|谷歌|google|outlook|ics)|\bimport\b.*\b(?:calendar|ics|google|outlook|schedule|events?)\b/,
  },
  {
    screen: 'events',
    key: 'tool-speak',
    zh: '用说的建日程',
    en: 'Speak an event',
    line: {
      zh: '用键盘上的话筒，说「明天下午三点开会」，岚书就读得懂',
      en: 'Use your keyboard’s microphone on the page of events',
    },
    words: '语音、语音输入、说话、话筒、voice、dictate、microphone、speak',
    added: '输入、新建、日程、input',
  },
  {
    ...(systemCalendarSupported()
      ? {
          screen: 'settings',
          at: { part: 'calendars' },
          line: {
            zh: '打开「把日程同步到系统日历」，那里就看得到日程',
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
    key: 'tool-watch',
    zh: '手表和车机',
    en: 'Watch and car',
    words: '手表、车机、车上、siri、apple watch、watch、carplay',
    added: '日程、苹果',
  },
  {
    screen: 'home',
    zh: '今日运势',
    en: 'Your day',
    line: {
      zh: '把自己的生日标成「这是我」，首页每天就有「今天与你」',
      en: 'Mark your own birthday as yours, and the home page tells each day how it suits you',
    },
    words: '今天与你、daily fortune、fortune today、luck today、today’s luck',
    asked: /^(?!.*(?:座|属)).*(?:今天|每[日天]).*(?:运势|运程|运气)/,
  },
  {
    screen: 'calendar',
    at: { part: 'almanac' },
    key: 'tool-yi-ji',
    zh: '宜与忌',
    en: 'Yi and ji',
    line: {
      zh: '宜是老黄历说这天适合做的事，忌是要避开的事',
      en: 'What the old almanac finds a day good for (宜), and what to avoid on it (忌)',
    },
    words: 'yi、ji、yi ji、yi and ji',
    asked: /\bwhat.*\b(?:almanac|tung shing)$/,
  },
];

/** What people ask about the app and about the day, with the answer in a line. */
export const HELP: readonly Feature[] = [
  ...SETTINGS,
  ...REMINDERS,
  ...DATA,
  ...HOW,
  ...MISSING,
  ...TOLD,
].map((each) => row({ key: `tool-${each.screen}-${each.en}`, ...each }));
