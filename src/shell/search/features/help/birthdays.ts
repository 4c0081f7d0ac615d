import type { Row } from '../feature';
import { changing } from './changing';

/** How birthdays and anniversaries behave, and how one enters and changes them. */
export const BIRTHDAYS: readonly Row[] = [
  {
    screen: 'anniversary',
    zh: '闰月的生日',
    en: 'Born in a leap month',
    line: {
      zh: '没有那个闰月的年份，按同一个月的平常月过，岚书自动推算',
      en: 'In years without it, the ordinary month of that number counts. Lanshu works it out',
    },
    unless: /\d{4}年/,
    asked: [
      /闰.*(?:生日|生的|出生|忌日)/,
      /(?:生日|忌日).*闰.?月/,
      /leap month.*(?:birthday|born)/,
      /(?:birthday|born).*leap month/,
    ],
  },
  {
    screen: 'anniversary',
    zh: '2 月 29 日的生日',
    en: 'Born on 29 February',
    line: {
      zh: '只有闰年才有，其他年份不提醒；想年年过，就记成 28 日',
      en: 'It comes in leap years only, and so does the reminder. Enter the 28th to have one each year',
    },
    asked: [
      /(?:2|二)月(?:29|二十九|廿九)[日号]?(?:的?生|出生|过).*(?:怎么|平年|哪天|没有)/,
      /闰年.*生日/,
      /leap (?:day|year).*(?:birthday|born)/,
      /(?:birthday|born).*leap (?:day|year)/,
    ],
  },
  {
    screen: 'anniversary',
    zh: '农历、公历都过',
    en: 'Birthdays by both calendars',
    line: {
      zh: '同一个人加两条，一条选农历，一条选公历，两边都提醒',
      en: 'Enter the person twice, once by each calendar, and both days remind you',
    },
    asked: [
      /^(?=.*[农阴]历)(?=.*[公阳新]历)(?=.*(?:生日|提醒)).*(?:都|两个|一起|同时)/,
      /(?:^|过)两个生日/,
      /\bboth\b.*(?:calendars?|birthdays?)$/,
    ],
  },
  {
    screen: 'anniversary',
    zh: '按农历过的生日',
    en: 'Birthdays by the lunar calendar',
    line: {
      zh: '在生日的表单里，「历法」选「农历」：每年自动推算是哪天，到时提醒',
      en: 'Choose “Lunar” in the form of the birthday. Its day is worked out and announced every year',
    },
    unless: /为什么|不一样|几号|哪天|几月|历.*[月初廿]/,
    asked: [
      /(?:生日|忌日|纪念日).*(?:按|改|换|用|过|设)成?[农阴]历/,
      /[农阴]历.*(?:生日|忌日|纪念日).*(?:提醒|每年|怎么[设过弄]|自动)/,
      /(?:生日|忌日).*每年.*[农阴]历/,
      /lunar birthday.*(?:remind|every year)/,
      /birthday.*\b(?:to|by|use) .*lunar/,
    ],
  },
  {
    screen: 'anniversary',
    zh: '农历的日子为什么每年不同',
    en: 'Why lunar dates move',
    line: {
      zh: '农历一年比公历短十来天，隔两三年又补一个闰月；每年是哪天，岚书替你算好',
      en: 'A lunar year is some eleven days shorter, and every few years a leap month makes up for it',
    },
    asked: [
      /(?:为什么|怎么).*(?:[农阴]历|生日|春节|过年|中秋).*(?:不一样|不同|会变|在变|变来变去|差.{0,3}天)/,
      /(?:[农阴]历|春节|过年|中秋).*(?:每年|年年).*(?:不一样|不同|会变|在变)/,
      /\bwhy (?:does|do|is|are) .*\b(?:lunar|chinese (?:new year|birthday)|mid-?autumn).*\b(?:change|changes|move|moves|different)\b/,
      /how (?:does|do) .*\b(?:lunar|chinese) calendars? work/,
    ],
  },
  {
    screen: 'anniversary',
    zh: '不知道哪年生的',
    en: 'Year of birth unknown',
    line: {
      zh: '「记录年份」选「不记」，照样每年提醒，只是不算岁数',
      en: 'Set “Record the year” to “No”. You are still reminded each year, only without the age',
    },
    unless: /结婚|八字|命|排盘|紫微/,
    asked: [
      /(?:不知道|不清楚|不记得|忘了|没有|不[填写记]).{0,4}(?:哪年|年份|几几年)/,
      /(?:哪年|年份).{0,4}(?:不知道|不清楚|不记得|忘了|不填|不写)/,
      /birthday.*\bwithout .*\byear/,
      /(?:birth year|year of birth) unknown/,
    ],
  },
  {
    screen: 'anniversary',
    zh: '第 100 天、1000 天的提醒',
    en: 'Reminders of the 100th day',
    line: {
      zh: '在生日或纪念日的表单里记下年份，再打开「整数日提醒」',
      en: 'Record the year in the form of the birthday or anniversary, and turn on “Milestone days”',
    },
    asked: [
      /(?:[1-9]00+|520|[一二两三五]?[百千])天.{0,4}(?:提醒|通知)/,
      /(?:提醒|通知)(?!我).*(?:[1-9]00+|520|[一二两三五]?[百千])天/,
      /整数日|milestone/,
    ],
  },
  {
    screen: 'anniversary',
    zh: '自己的生日',
    en: 'Your own birthday',
    line: {
      zh: '点开它，按「这是我」，首页和「我的」就认得你了',
      en: 'Open it and tap “This is me”, for the home page and your charts',
    },
    asked: [
      /这是我/,
      /[设加填].{0,3}(?:自己|我)的(?:生日|生辰)/,
      /成我?自己$/,
      /\b(?:set|add|enter) my (?:own )?birthday/,
    ],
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
    zh: '导出生日',
    en: 'Export birthdays',
    line: {
      zh: '在生日那一页的最下面，有导出和导入',
      en: 'At the end of their page they can be exported and imported',
    },
    asked: /生日.*(?:导出|发给|分享)|(?:导出|分享).*生日|(?:export|share) .*birthdays?/,
  },
];
