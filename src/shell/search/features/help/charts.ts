import type { Row } from '../feature';

/** What people wonder about before or after they have a chart of their birth. */
export const CHARTS: readonly Row[] = [
  {
    screen: 'reference',
    zh: '夜里十一点以后出生',
    en: 'Born after eleven at night',
    line: {
      zh: '排八字从 23:00 起就算第二天，时辰是子时',
      en: 'For the Four Pillars the next day begins at 23:00, with the hour 子',
    },
    words: '晚子时、早子时、born at night、after midnight',
    asked: [
      /半夜.*(?:出生|生的)/,
      /(?:夜里|晚上|半夜|23点|子时|零点|凌晨|0点|12点).*(?:出生|出世|生的|算).*(?:哪|天|日)/,
      /(?:born|birth).*(?:midnight|1[12](?::\d\d)? ?pm)/,
    ],
  },
  {
    screen: 'destiny',
    zh: '不知道几点出生',
    en: 'Birth hour unknown',
    line: {
      zh: '时辰选「不详」，八字就排年月日三柱；紫微要有时辰才能排',
      en: 'Choose “Unknown” for three of the four pillars; a Zi Wei chart needs the hour',
    },
    asked: [
      /(?:八字|紫微|排盘).*要.*(?:时辰|几点)/,
      /(?:不知道|不清楚|不记得|忘了|没有).{0,4}(?:出生|时辰|几点生)/,
      /(?:出生时?间?|时辰|几点生的?).{0,3}(?:不知道|不清楚|不记得|不准|忘[了记]|不详)/,
      /birth (?:time|hour) (?:unknown|missing)/,
      /(?:dont|not) know .*\b(?:birth|born)/,
    ],
  },
  {
    screen: 'destiny',
    zh: '在国外出生',
    en: 'Born abroad',
    line: {
      zh: '填上出生城市，时区和真太阳时会自动换算',
      en: 'Enter the city of birth; its time zone and true solar time are taken into account',
    },
    words: '国外出生、海外出生、born overseas',
    asked: /(?:外国|国外|海外|美国|加拿大|英国|澳洲|日本).{0,3}(?:出生|生的|排盘|八字)/,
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
    screen: 'destiny',
    zh: '打印、分享命盘',
    en: 'Print or share a chart',
    line: {
      zh: '排好八字，在页面最下面可以分享，也可以打印或存成 PDF',
      en: 'Below the Four Pillars you can share them, print them or make a PDF',
    },
    asked: [
      /(?:[命星]盘|八字|排盘).*(?:打印|导出|保存|分享|发给|pdf)/,
      /(?:打印|导出|保存|分享|发).*(?:[命星]盘|八字)/,
      /(?:print|export|save|share|send) .*\bchart/,
    ],
  },
  {
    screen: 'home',
    zh: '今日运势',
    en: 'Your day',
    line: {
      zh: '把自己的生日标成「这是我」，首页每天就有「今天与你」',
      en: 'Tap “This is me” at your own birthday, and the home page says how each day suits you',
    },
    words: '今天与你、daily fortune、fortune today、luck today',
    unless: /座|属/,
    asked: /(?:今天|每[日天]).*(?:运势|运程|运气)/,
  },
];
