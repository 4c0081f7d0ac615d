import type { Row } from '../feature';

/** Asks how something that the user has entered is changed or deleted: 改日程, 生日怎么删. */
const changing = (chinese: string, english: string, ...others: string[]): RegExp =>
  new RegExp(
    [
      `(?:改|删|取消|移动|推迟).{0,4}(?:${chinese})|(?:${chinese}).{0,4}(?:改|删|取消|推迟|[写打]错)`,
      `\\b(?:edit|change|delete|remove|erase|get rid of|cancel|move) .*(?:${english})s?$`,
      ...others,
    ].join('|'),
  );

/** How things are done for which people look in vain. */
export const HOW: readonly Row[] = [
  {
    screen: 'calendar',
    zh: '公历农历互查',
    en: 'From one calendar to the other',
    line: {
      zh: '在这里搜那一天就行，比如「1985年3月12日」或「腊月初八」',
      en: 'Type the date here, as “12 March 1985” or “lunar 8/15”',
    },
    asked:
      /^(?!.*(?:[\d初廿月]|生日.*(?:哪天|几号))).*(?:[公阳新]历.*[农阴]历|[农阴]历.*[公阳新]历|convert .*\b(?:lunar|date)|lunar .*\b(?:convert|to (?:normal|solar|western|gregorian))|(?:solar|western|gregorian|normal) to (?:lunar|chinese)|\b(?:find|what|whats)\b.*\bmy (?:lunar|chinese) birthday$|birthday converter)/,
  },
  {
    screen: 'anniversary',
    zh: '农历的日子为什么每年不同',
    en: 'Why lunar dates move',
    line: {
      zh: '农历一年比公历短十来天，隔两三年又补一个闰月；每年是哪天，岚书替你算好',
      en: 'A lunar year is some eleven days shorter, and every few years a leap month makes up for it',
    },
    asked:
      /(?:为什么|怎么).*(?:[农阴]历|生日|春节|过年|中秋).*(?:不一样|不同|会变|在变|变来变去|差.{0,3}天)|(?:[农阴]历|春节|过年|中秋).*(?:每年|年年).*(?:不一样|不同|会变|在变)|\bwhy (?:does|do|is|are) .*\b(?:lunar|chinese (?:new year|birthday)|mid-?autumn).*\b(?:change|changes|move|moves|different)\b|\bwhy .*\btwo birthdays\b|how (?:does|do) .*\b(?:lunar|chinese) calendars? work/,
  },
  {
    screen: 'tools',
    zh: '岚书是什么',
    en: 'What Lanshu is',
    line: {
      zh: '黄历加上自己的日历：查日子，记日程、生日和待办，也能排盘、求签',
      en: 'An almanac with a calendar of your own, and charts, lots and other old customs',
    },
    asked:
      /^(?:岚书|lanshu)$|(?:岚书|lanshu|软件|应用|app)(?:是什么|有什么用|是?做什么)|^what is (?:lanshu|this)/,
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
    asked: changing(
      '日程|行程|会议?',
      'event|appointment|meeting',
      '(?:改|挪|推迟|提前)到|跳过|整个系列|取消.{0,2}[一这]次|\\bcancel (?:just |only )?one\\b|只[删改].{0,2}[一这那]次|\\bskip (?:one|a|this|an)\\b',
    ),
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
      zh: '在日程里定间隔：单双周是每 2 周；上四休二建四条，都是每 6 天',
      en: 'Choose “Repeat” in the event, then the interval: every 2 weeks, or every 6 days',
    },
    words:
      '单双周、单周、双周、上四休二、做四休二、上二休二、大小周、biweekly、every other week、every two weeks、every 2 weeks、every three days、every 3 days',
    added: '上课、课、开会、值班、排班、meeting',
    asked:
      /[上做][一二三四五六\d]休[一二三四五六\d]|[单双]周.*[课班]|隔.?个?[天周]|(?:两|几|\d)个?[天周]一次|每[两三四五六\d]个?[天周月]|每季度|fortnight|\d days? on\b|\bevery ?(?:\d|(?:other|second|two|three)\b)/,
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
    asked:
      /^(?!.*生日).*(?:农历|阴历).*(?:重复|每[年月])|(?:每[年月]).*(?:农历|阴历).*(?:提醒|重复)/,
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
      /(?:倒数|倒计时).{0,4}[加建设弄]|(?:[加建设弄]|想?要).{0,4}(?:倒数|倒计时)|(?:add|new|create|set|make|start) .*countdown/,
  },
  {
    screen: 'notes',
    at: { tab: 'habit' },
    zh: '补打卡',
    en: 'Tick a past day',
    line: {
      zh: '在那一项下面点「看统计」，再点月历上漏掉的那天',
      en: 'Tap “Stats” at the habit, then the day in its month',
    },
    words: '补卡、补签、忘了打卡、漏打卡、missed a day',
    asked:
      /打卡.*(?:补|忘|漏|断)|(?:补|忘|漏|断).*打卡|\bhabit.*\b(?:yesterday|missed)|\bmissed .*\bhabit/,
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
      /(?:找|搜索?|以前).{0,4}(?:日记|笔记|记事|备忘)|(?:日记|笔记|记事|备忘).*(?:去哪|找|搜)|^(?!.*[卸重]装).*(?:以前|昨天|之前)[写记]的|(?:find|search|old|past) .*\b(?:notes?|diary|journal)/,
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
      /(?:八字|紫微|排盘).*要.*(?:时辰|几点)|要.*(?:时辰|几点).*(?:八字|紫微|排盘)|(?:不知道|不清楚|不记得|忘了|没有).{0,4}(?:出生|时辰|几点生)|(?:出生时?间?|时辰|几点生的?).{0,3}(?:不知道|不清楚|不记得|不准|忘了|不详)|birth (?:time|hour) (?:unknown|missing)|(?:dont|not) know .*\b(?:birth|born)/,
  },
  {
    screen: 'destiny',
    zh: '在国外出生',
    en: 'Born abroad',
    line: {
      zh: '填上出生城市，时区和真太阳时会自动换算',
      en: 'Enter the city of birth; its time zone and true solar time are taken into account',
    },
    words: '国外出生、海外出生、born abroad、born overseas',
    asked: /(?:外国|国外|海外|美国|加拿大|英国|澳洲|日本).{0,3}(?:出生|生的|排盘|八字)/,
  },
  {
    screen: 'destiny',
    zh: '打印、分享命盘',
    en: 'Print or share a chart',
    line: {
      zh: '排好八字，在页面最下面可以分享，也可以打印或存成 PDF',
      en: 'Below the Four Pillars you can share them, print them or make a PDF',
    },
    asked:
      /(?:[命星]盘|八字|排盘).*(?:打印|导出|保存|分享|发给|pdf)|(?:打印|导出|保存|分享|发).*(?:[命星]盘|八字)|(?:print|export|save|share|send) .*\bchart/,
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
    words: '夏令时、夏时制、daylight saving、summer time、clocks change、dst',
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
      '闪退、卡顿、卡死、卡住、没反应、这么慢、白屏、打不开、死机、崩溃、很慢、太卡、crash、freeze、frozen、slow、stuck、bug、nothing happens、doesn’t work',
    added: '软件、应用、app',
  },
  {
    screen: 'anniversary',
    zh: '导出生日',
    en: 'Export birthdays',
    line: {
      zh: '在生日那一页的最下面，有导出和导入',
      en: 'At the end of their page they can be exported and imported',
    },
    asked: /生日.*(?:导出|发给|分享)|(?:导出|分享).*生日|(?:export|share) .*birthdays?/,
  },
  {
    screen: 'anniversary',
    zh: '改生日、删生日',
    en: 'Change or delete a birthday',
    line: {
      zh: '点开那个生日，再点「编辑」；删除在最下面',
      en: 'Open it and tap “Edit”. “Delete” is at the bottom',
    },
    asked: changing('(?:生日|纪念日)(?!.*提醒)', 'birthday|anniversary'),
  },
  {
    screen: 'anniversary',
    zh: '自己的生日',
    en: 'Your own birthday',
    line: {
      zh: '点开它，按「这是我」，首页和「我的」就认得你了',
      en: 'Open it and tap “This is me”, for the home page and your charts',
    },
    asked:
      /这是我|[设加填].{0,3}(?:自己|我)的(?:生日|生辰)|成我?自己$|\b(?:set|add|enter) my (?:own )?birthday/,
  },
  {
    screen: 'notes',
    at: { tab: 'todo' },
    zh: '改待办、删待办',
    en: 'Change or delete a to-do',
    line: {
      zh: '点开那条待办就能改，也能删；做完的收在清单最后',
      en: 'Open it to change or delete it. Those that are done are at the end',
    },
    asked: changing(
      '待办|任务',
      'to ?do|task',
      '(?:做完|完成).{0,3}待办|打了?勾的.*(?:哪|不见|没了)|\\b(?:completed|finished) (?:to ?do|task)s?\\b|(?:see|show) .*(?:to ?do|task)s?$',
    ),
  },
  {
    screen: 'notes',
    at: { tab: 'habit' },
    zh: '改打卡、删打卡',
    en: 'Change or delete a habit',
    line: {
      zh: '在那一项下面点「看统计」：能改名、删除；点错的那天，再点一下就取消',
      en: 'Tap “Stats” at it to rename or delete it. To untick a day, tap it again',
    },
    asked: changing('打卡|习惯', 'habit', '勾错|打错.{0,2}卡|\\bun(?:check|tick)\\b'),
  },
  {
    screen: 'notes',
    at: { tab: 'memo' },
    zh: '改记事、删记事',
    en: 'Change or delete a note',
    line: {
      zh: '每条记事旁边，都有修改和删除',
      en: 'Each note has a button for either',
    },
    asked: changing('日记|记事|笔记|备忘', 'note|diary|journal'),
  },
];
