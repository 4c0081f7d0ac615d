import type { Row } from '../feature';

/** How one's own birthdays, events, to-dos and habits behave, for those who wonder before or after they enter them. */
export const OWN_DAYS: readonly Row[] = [
  {
    screen: 'anniversary',
    zh: '闰月的生日',
    en: 'Born in a leap month',
    line: {
      zh: '没有那个闰月的年份，按同一个月的平常月过，岚书自动推算',
      en: 'In years without it, the ordinary month of that number counts. Lanshu works it out',
    },
    asked:
      /^(?!.*\d{4}年).*闰.*(?:生日|生的|出生|忌日)|(?:生日|忌日).*闰.?月|leap month.*(?:birthday|born)|(?:birthday|born).*leap month/,
  },
  {
    screen: 'anniversary',
    zh: '农历三十的生日',
    en: 'Born on a lunar 30th',
    line: {
      zh: '那个月只有廿九天的年份，就在廿九过，岚书自动推算',
      en: 'In years when that month has 29 days, its last day counts. Lanshu works it out',
    },
    asked:
      /(?:[农阴]历|腊月|大年)(?:三十|30)(?![日号岁]).{0,2}(?:生日|生的|出生).*(?:怎么|没有)|生日.*没有(?:三十|30)/,
  },
  {
    screen: 'anniversary',
    zh: '2 月 29 日的生日',
    en: 'Born on 29 February',
    line: {
      zh: '只有闰年才有，其他年份不提醒；想年年过，就记成 28 日',
      en: 'It comes in leap years only, and so does the reminder. Enter the 28th to have one each year',
    },
    asked:
      /(?:2|二)月(?:29|二十九|廿九)[日号]?(?:的?生|出生|过).*(?:怎么|平年|哪天|没有)|闰年.*生日|leap (?:day|year).*(?:birthday|born)|(?:birthday|born).*leap (?:day|year)/,
  },
  {
    screen: 'anniversary',
    zh: '农历、公历都过',
    en: 'Birthdays by both calendars',
    line: {
      zh: '同一个人加两条，一条选农历，一条选公历，两边都提醒',
      en: 'Enter the person twice, once by each calendar, and both days remind you',
    },
    asked:
      /^(?=.*[农阴]历)(?=.*[公阳新]历)(?=.*(?:生日|提醒)).*(?:都|两个|一起|同时)|(?:^|过)两个生日|\bboth\b.*(?:calendars?|birthdays?)$/,
  },
  {
    screen: 'anniversary',
    zh: '按农历过的生日',
    en: 'Birthdays by the lunar calendar',
    line: {
      zh: '在生日的表单里，「历法」选「农历」：每年自动推算是哪天，到时提醒',
      en: 'Choose “Lunar” in the form of the birthday. Its day is worked out and announced every year',
    },
    asked:
      /^(?!.*(?:为什么|不一样|几号|哪天|几月|历.*[月初廿])).*(?:(?:生日|忌日|纪念日).*(?:按|改|换|用|过|设)成?[农阴]历|[农阴]历.*(?:生日|忌日|纪念日).*(?:提醒|每年|怎么[设过弄]|自动)|(?:生日|忌日).*每年.*[农阴]历|[公阳]历生日.*改.*[农阴]历|生日选.*[农阴]历)|lunar birthday.*(?:remind|every year)|birthday.*\b(?:to|by|use) .*lunar/,
  },
  {
    screen: 'anniversary',
    zh: '不知道哪年生的',
    en: 'Year of birth unknown',
    line: {
      zh: '「记录年份」选「不记」，照样每年提醒，只是不算岁数',
      en: 'Set “Record the year” to “No”. You are still reminded each year, only without the age',
    },
    asked:
      /^(?!.*(?:结婚|八字|命|排盘|紫微)).*(?:不知道|不清楚|不记得|忘了|没有|不[填写记]).{0,4}(?:哪年|年份|几几年)|^(?!.*(?:结婚|八字|命|排盘|紫微)).*(?:哪年|年份).{0,4}(?:不知道|不清楚|不记得|忘了|不填|不写)|birthday.*\bwithout .*\byear|(?:birth year|year of birth) unknown/,
  },
  {
    screen: 'anniversary',
    zh: '第 100 天、1000 天的提醒',
    en: 'Reminders of the 100th day',
    line: {
      zh: '在生日或纪念日的表单里记下年份，再打开「整数日提醒」',
      en: 'Record the year in the form of the birthday or anniversary, and turn on “Milestone days”',
    },
    asked:
      /(?:[1-9]00+|520|[一二两三五]?[百千])天.{0,4}(?:提醒|通知)|(?:提醒|通知)(?!我).*(?:[1-9]00+|520|[一二两三五]?[百千])天|整数日|milestone/,
  },
  {
    screen: 'anniversary',
    zh: '时辰可以不填',
    en: 'The hour is optional',
    line: {
      zh: '时辰、性别和出生地都可以不填，照样提醒；排盘才用得上',
      en: 'So are gender and birthplace. Reminders work without them; charts use them',
    },
    asked:
      /^(?!.*(?:八字|紫微|排盘)).*(?:要|必须|一定|需要).{0,3}(?:填|写).{0,3}(?:时辰|性别|出生地|几点)/,
  },
  {
    screen: 'events',
    zh: '重复到哪天为止',
    en: 'Until when it repeats',
    line: {
      zh: '点开日程，在「重复截止」里选最后一天；过去的都留着',
      en: 'Open the event and choose its last day under “Repeat until”. Past days stay',
    },
    asked:
      /重复.*(?:截止|什么时候|到哪天|到几号|停|结束)|每[周天].*(?:截止|到哪天为止|怎么停)|(?:停止?|结束|取消)重复|每[周天].*(?:停掉|不上了)|(?:stop|end) .*\brepeat|\brepeat.*\b(?:until|ends?|stop)$/,
  },
  {
    screen: 'events',
    zh: '每月第几个周几',
    en: 'Every second Monday of a month',
    line: {
      zh: '日程的日期选到那一天，「重复」里就有「每月第一个周一」这样的选项',
      en: 'Pick such a day as the date, and “Repeat” offers it: monthly on the 1st Monday',
    },
    asked:
      /每个?月的?(?:第.|最后一)个?周.*(?:怎么|提醒$|重复$|吗$)|\b(?:repeat|every month) .*\b(?:first|second|third|fourth|last) \w+day/,
  },
  {
    screen: 'events',
    zh: '没有 31 号的月份',
    en: 'Months without a 31st',
    line: {
      zh: '会跳过；想每个月都有，「重复」选「每月最后一天」',
      en: 'They are skipped. To have one every month, repeat on the “Last day of month”',
    },
    asked:
      /每个?月(?:29|30|31)[号日].*(?:[二2]月|小月|没有)|每个?月(?:的?最后一天|底|末)(?:怎么.*|提醒|重复)$|\blast day of (?:the|each|every) month$/,
  },
  {
    screen: 'events',
    zh: '每周或每月的几天',
    en: 'Several days a week or month',
    line: {
      zh: '「重复」里有周一至周五；像一三五、1 号和 15 号这样，每天各建一条',
      en: '“Repeat” has Monday to Friday. For other days, enter an event for each',
    },
    asked:
      /^每?周(?:[一二三四五六日][、和]?(?:周(?!一?[到至]))?){2,}(?:都|要)?(?:提醒|重复|.{0,6}怎么.*)$|^每个?月\d+[号日]?[和、]\d+[号日]?(?:都|要)?(?:提醒|重复|.{0,6}怎么.*)$|^每?周一[到至]周?五(?:都|要)?(?:提醒|重复|怎么.*)$|\b(?:repeat|remind\w*) .*\b(?:several|two|three) days a week|\brepeat .*day,? (?:and )?\w+day/,
  },
  {
    screen: 'events',
    zh: '连着几天的日程',
    en: 'Events of several days',
    line: {
      zh: '建一条全天的，「重复」选「每天」，再定「重复截止」',
      en: 'Enter an all-day event, repeat it daily, and choose its last day under “Repeat until”',
    },
    asked:
      /跨天|(?:日程|行程)(?:要?有|占|持续)?(?:好?几天|多天|连续)|[两三四五六七八九十几\d]天怎么[记填建加设](?!住)|(?:好几天|连续几天|多天)的?(?:日程|活动|行程)|\bmulti ?day\b|\bevents?\b.*\b(?:several|multiple|many|few|more than one) days?\b/,
  },
  {
    screen: 'events',
    zh: '日程的结束时间',
    en: 'When an event ends',
    line: {
      zh: '可以不设；比开始早的，就算到第二天，比如 22:00 到 6:00',
      en: 'You can leave it out. One before the start is on the next day, as in 22:00 to 6:00',
    },
    asked:
      /^结束时间|日程.*结束时间|结束时间.*(?:必须|要填|不填)|(?:日程|夜班|活动).*(?:通宵|跨.{0,3}(?:夜|第二天|零点))|(?:通宵|跨夜)的?日程|\b(?:end time|overnight event)|\bevents? .*\bmidnight$/,
  },
  {
    screen: 'tools',
    zh: '日程、待办和打卡',
    en: 'Events, to-dos and habits',
    line: {
      zh: '日程记几点做什么，待办做完打勾，打卡每天记一次',
      en: 'Events have their hour, to-dos are ticked when done, and habits are ticked each day',
    },
    asked:
      /(?:日程|待办|打卡|记事|提醒)[和跟与](?:日程|待办|打卡|记事|提醒).*(?:区别|不同|不一样|差别|分别)|日程.*(?:打勾|完成)|要做的事.{0,2}(?:放|记|写).{0,2}哪|\bdifference between .*\b(?:events?|to ?dos?|habits?)\b/,
  },
  {
    screen: 'events',
    zh: '不会自动删掉',
    en: 'Nothing is deleted by itself',
    line: {
      zh: '过去的日程和做完的待办都留着，要删就点开来删',
      en: 'Past events and finished to-dos stay until you open and delete them',
    },
    asked:
      /自动(?:删|清|消失)|(?:日程|待办|生日|记事).*(?:会|自己)(?:消失|没了?)吗?$|\b(?:auto|automatically|itself)\b.*\bdelet|\bdelet.*\b(?:automatically|itself)\b/,
  },
  {
    screen: 'events',
    zh: '日程的颜色和分类',
    en: 'Colours of events',
    line: {
      zh: '在日程里选「分类」，颜色跟着它走：工作、生活、家庭、学习、健康、出行',
      en: 'They follow the category: work, life, family, study, health or travel',
    },
    asked:
      /(?:日程|行程).*(?:颜色|分类|标签)|(?:颜色|分类|标签).*(?:日程|行程)|\b(?:event|calendar).*\b(?:colou?rs?|categor(?:y|ies)|tags?|labels?)$|\b(?:colou?rs?|categor(?:y|ies)) .*\bevents?$/,
  },
  {
    screen: 'events',
    zh: '地点和备注',
    en: 'Places and notes',
    line: {
      zh: '日程的表单里，最下面可以写；生日没有备注，可以写进名称',
      en: 'They are at the end of an event’s form. Birthdays have none: put it into the name',
    },
    asked:
      /(?:日程|行程|生日).*(?:地[点址]|备注)|(?:地[点址]|备注).*(?:日程|行程|生日)|\b(?:event|birthday)s?\b.*\b(?:location|place|note)s?$/,
  },
  {
    screen: 'events',
    zh: '默认的提醒',
    en: 'The usual reminder',
    line: {
      zh: '新日程提前 15 分钟，全天的当天 9:00；每条都可以改，默认的改不了',
      en: '15 minutes before, or 9:00 if it lasts all day. Change it in each event',
    },
    asked: /默认.*提醒|提醒.*默认|\bdefault (?:reminder|alert|notification)/,
  },
  {
    screen: 'events',
    zh: '日程不能复制',
    en: 'Events can’t be copied',
    line: {
      zh: '常做的事，建一次，选「重复」；不定期的，要再建一条',
      en: 'What comes back regularly can repeat. For any other day, enter a new one',
    },
    asked: /(?:日程|行程).*复制|复制.*(?:日程|行程)|\b(?:copy|duplicate) .*\bevents?$/,
  },
  {
    screen: 'notes',
    at: { tab: 'todo' },
    zh: '待办的提醒和重复',
    en: 'To-dos that remind and repeat',
    line: {
      zh: '先选「哪天做」，下面就能定提醒的时间和重复',
      en: 'Choose a day first; the time of the reminder and “Repeat” are below it',
    },
    asked:
      /^(?!.*[不没].{0,3}(?:响|提醒|做)).*(?:待办|任务).*(?:提醒|重复|循环|每[天周月]|时间|几点)|(?:重复|循环).*(?:待办|任务)|\b(?:repeat|recurring|remind\w*) .*\b(?:to ?do|task)s?$|\b(?:to ?do|task)s? .*\b(?:repeat|recur|remind)/,
  },
  {
    screen: 'notes',
    at: { tab: 'todo' },
    zh: '记事不会提醒',
    en: 'Notes don’t remind you',
    line: {
      zh: '要提醒的事，记成待办：先选哪天做，再定时间',
      en: 'Enter a to-do instead: choose its day, then the time',
    },
    asked: /^(?:记事|备忘录?|笔记|便签).*提醒|\bnotes? .*\bremind/,
  },
  {
    screen: 'calendar',
    zh: '日历上的待办',
    en: 'To-dos in the calendar',
    line: {
      zh: '定了日子的待办，在万年历里点开那一天就看得到',
      en: 'Those with a day are shown when you open that day',
    },
    asked: /待办.*(?:日历|月历|万年历)|日历.*待办|\b(?:to ?do|task)s? .*\bcalendar$/,
  },
  {
    screen: 'notes',
    at: { tab: 'todo' },
    zh: '过期的待办',
    en: 'Overdue to-dos',
    line: {
      zh: '不会消失，标着「已过期」排在最前面；点开可以改日期',
      en: 'They stay at the top, marked as overdue. Open one to choose another day',
    },
    asked:
      /(?:待办|任务).*(?:过期|逾期|到期|没做)|(?:过期|逾期|没做完?)的?(?:待办|任务)|\boverdue\b/,
  },
  {
    screen: 'notes',
    at: { tab: 'todo' },
    zh: '待办分清单',
    en: 'Lists of to-dos',
    line: {
      zh: '点「+ 清单」建几个，比如工作、家里；待办里没有子任务',
      en: 'Tap “+ List” for work, home and so on. To-dos have no subtasks',
    },
    words: '子任务、子待办、subtask',
    asked:
      /(?:待办|任务)(?!.*(?:共享|分享|一起)).*(?:分组|分类|分[开成]|清单)|(?:[建加]|新建).{0,4}清单|清单.{0,3}怎么[建加]|\b(?:new|several|create|make) .*\blists?$/,
  },
  {
    screen: 'notes',
    zh: '按什么顺序排',
    en: 'In which order things stand',
    line: {
      zh: '日程、生日和待办，日子近的在前；同一天的待办，优先级高的在前。不能拖动',
      en: 'By date, and to-dos of one day by priority. They can’t be moved by hand',
    },
    words: '排序、排列、拖动、置顶、sort、reorder、rearrange',
    added: '日程、待办、生日、打卡、习惯、记事、event、todo、birthday',
  },
  {
    screen: 'notes',
    at: { tab: 'habit' },
    zh: '一天提醒几次',
    en: 'Several times a day',
    line: {
      zh: '一项每天只提醒一次；一天几次，就建几项，各定各的时间',
      en: 'A habit reminds you once a day. Enter one for each time; there is no hourly reminder',
    },
    asked:
      /[每隔].{0,2}(?:小时|钟头|分钟).*|(?:小时|钟头|分钟).{0,3}一次|(?:一天|每天)[^,，]{0,6}[两二三四五六七八几\d][次回遍杯].*|\bevery ?(?:\d+|two |few |half |half an )?(?:hours?|minutes)\b|\b(?:hourly|twice|times) (?:a day|daily|reminders?)\b/,
  },
  {
    screen: 'notes',
    at: { tab: 'habit' },
    zh: '打卡的提醒',
    en: 'Reminders of habits',
    line: {
      zh: '在那一项下面点「看统计 · 设提醒」，定每天几点，或者关掉；当天打了卡就不响',
      en: 'Tap “Stats · reminder” at the habit and choose a time, or none. Once it is ticked, that day stays quiet',
    },
    asked:
      /^(?!.*[不没].{0,3}(?:响|提醒)).*(?:(?:打完?了?卡|习惯|喝水|早睡|运动|锻炼|背单词).*提醒|提醒.*(?:打卡|喝水|早睡|运动|锻炼|背单词).*怎么)|\bhabit.*\bremind|\bremind\w* .*\bhabit|\b(?:drink )?water reminder/,
  },
  {
    screen: 'notes',
    at: { tab: 'habit' },
    zh: '打卡不能暂停',
    en: 'Habits can’t be paused',
    line: {
      zh: '先不打勾就行，连续天数会重新算，以前的都留着；提醒可以关掉',
      en: 'Just leave it unticked: the streak starts anew, and all past days stay. Its reminder can be turned off',
    },
    asked: /(?:打卡|习惯).*暂停|暂停.*(?:打卡|习惯)|\bpause .*\bhabit/,
  },
  {
    screen: 'notes',
    at: { tab: 'habit' },
    zh: '打卡的统计',
    en: 'Streaks and statistics',
    line: {
      zh: '每一项下面写着连续、最长和一共几天；点「看统计」有本月完成率和月历',
      en: 'Each habit shows its streak, its best one and the total; “Stats” has the months',
    },
    asked:
      /(?:打卡|习惯).*(?:统计|连续|多少天|几天|完成率|每周|一周)|\bstreaks?\b|\bhabit.*\b(?:stat|history|chart)/,
  },
];
