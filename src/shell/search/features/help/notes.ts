import type { Row } from '../feature';
import { changing } from './changing';

/** How to-dos, notes and habits behave, and how one finds and changes them. */
export const NOTES: readonly Row[] = [
  {
    screen: 'tools',
    zh: '日程、待办和打卡',
    en: 'Events, to-dos and habits',
    line: {
      zh: '日程记几点做什么，待办做完打勾，打卡每天记一次',
      en: 'Events have their hour, to-dos are ticked when done, and habits are ticked each day',
    },
    asked: [
      /(?:日程|待办|打卡|记事|提醒)[和跟与](?:日程|待办|打卡|记事|提醒).*(?:区别|不同|不一样|差别|分别)/,
      /日程.*(?:打勾|完成)/,
      /\bdifference between .*\b(?:events?|to ?dos?|habits?)\b/,
    ],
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
    unless: /[不没].{0,3}(?:响|提醒|做)/,
    asked: [
      /(?:待办|任务).*(?:提醒|重复|循环|每[天周月]|时间|几点)/,
      /(?:重复|循环).*(?:待办|任务)/,
      /\b(?:repeat|recurring|remind\w*) .*\b(?:to ?do|task)s?$/,
      /\b(?:to ?do|task)s? .*\b(?:repeat|recur|remind)/,
    ],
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
    asked: [
      /(?:待办|任务)(?!.*(?:共享|分享|一起)).*(?:分组|分类|分[开成]|清单)/,
      /(?:[建加]|新建).{0,4}清单/,
      /清单.{0,3}怎么[建加]/,
      /\b(?:new|several|create|make) .*\blists?$/,
    ],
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
    at: { tab: 'todo' },
    zh: '改待办、删待办',
    en: 'Change or delete a to-do',
    line: {
      zh: '点开那条待办就能改，也能删；做完的收在清单最后',
      en: 'Open it to change or delete it. Those that are done are at the end',
    },
    asked: [
      ...changing('待办|任务', 'to ?do|task'),
      /(?:做完|完成).{0,3}待办|打了?勾的.*(?:哪|不见|没了)/,
      /\b(?:completed|finished) (?:to ?do|task)s?\b/,
    ],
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
    screen: 'notes',
    at: { tab: 'memo' },
    zh: '找以前的记事',
    en: 'Find an old note',
    line: {
      zh: '换一天就看到那天的；也可以在「搜索记事」里找字',
      en: 'Choose its day, or search the notes for a word',
    },
    unless: /[卸重]装/,
    asked: [
      /(?:找|搜索?|以前).{0,4}(?:日记|笔记|记事|备忘)/,
      /(?:日记|笔记|记事|备忘).*(?:去哪|找|搜)/,
      /(?:以前|昨天|之前)[写记]的/,
      /(?:find|search|old|past) .*\b(?:notes?|diary|journal)/,
    ],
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
  {
    screen: 'notes',
    at: { tab: 'habit' },
    zh: '一天提醒几次',
    en: 'Several times a day',
    line: {
      zh: '一项每天只提醒一次；一天几次，就建几项，各定各的时间',
      en: 'A habit reminds you once a day. Enter one for each time; there is no hourly reminder',
    },
    asked: [
      /[每隔].{0,2}(?:小时|钟头|分钟).*/,
      /(?:小时|钟头|分钟).{0,3}一次/,
      /(?:一天|每天)[^,，]{0,6}[两二三四五六七八几\d][次回遍杯].*/,
      /\bevery ?(?:\d+|two |few |half |half an )?(?:hours?|minutes)\b/,
      /\b(?:hourly|twice|times) (?:a day|daily|reminders?)\b/,
    ],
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
    unless: /[不没].{0,3}(?:响|提醒)/,
    asked: [
      /(?:打完?了?卡|习惯|喝水|早睡|运动|锻炼|背单词).*提醒/,
      /提醒.*(?:打卡|喝水|早睡|运动|锻炼|背单词).*怎么/,
      /\bhabit.*\bremind/,
      /\bremind\w* .*\bhabit/,
      /\b(?:drink )?water reminder/,
    ],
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
    asked: [
      /打卡.*(?:补|忘|漏|断)/,
      /(?:补|忘|漏|断).*打卡/,
      /\bhabit.*\b(?:yesterday|missed)/,
      /\bmissed .*\bhabit/,
    ],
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
    asked: [...changing('打卡|习惯', 'habit'), /勾错|打错.{0,2}卡|\bun(?:check|tick)\b/],
  },
  {
    screen: 'notes',
    at: { tab: 'habit' },
    zh: '记经期',
    en: 'Period tracker',
    line: {
      zh: '在打卡里加一项「经期」，来的那几天打上勾',
      en: 'Add a habit of that name, and tick the days',
    },
    words: '月经、经期、例假、生理期、姨妈期、安全期、排卵期、period、menstruation、menstrual',
    alone: '大姨妈',
    added: '提醒、记录、来了、大姨妈、tracker、track、cycle',
    asked: /大姨妈.*(?:来|几号|记|提醒|推迟|日期)|来.?大?姨妈|^姨妈来/,
  },
];
