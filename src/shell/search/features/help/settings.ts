import { ACCENTS } from '@/ui/theme/palette';
import { weekOfDay } from '../dayAnswers';
import type { Row } from '../feature';

/** Where the settings are that people look for by what they want to see. */
export const SETTINGS: readonly Row[] = [
  {
    screen: 'settings',
    zh: '深色模式',
    en: 'Dark mode',
    line: {
      zh: '在设置的「外观」里选浅色、深色或跟随系统',
      en: 'Light, dark or like the system: “Appearance” in the settings',
    },
    words: `
      深色、黑色模式、夜间、夜间模式、黑暗模式、暗色、刺眼、晃眼、太亮、护眼、累眼、费眼、伤眼、浅色、外观、
      night mode、light mode、dark theme、light theme、appearance、too bright、brightness`,
    alone: 'dark',
    added: '模式、晚上、夜里、屏幕、调',
    asked: /[变弄换调改搞]成?黑|太[暗白]/,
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
      字体、字号、字太小、字大、大字、放大、看不清、看不见、老花眼、老人模式、长辈模式、长辈版、老人版、关怀模式、
      简单模式、
      font、font size、small text、bigger text、larger text、text bigger、text larger、letters`,
    alone: '老人、长辈、老年、字',
    added: '大小、太小、调大、调、大、字、老年人、too small',
    asked: [
      /(?<![八名测汉识])字(?:体|号)?.{0,4}(?:[大小](?!运|限|名|全|六)|看不)/,
      /\b(?:cant|cannot|hard to) (?:see|read)\b/,
    ],
  },
  {
    screen: 'settings',
    zh: '语言与繁体',
    en: 'Language',
    line: {
      zh: '在设置的「语言」里换简体、繁体或英文',
      en: 'English, Simplified or Traditional Chinese: “Language” in the settings',
    },
    words: '语言、繁体、简体、正体、繁简、简繁',
    alone: '英文、英语、中文、香港、台湾、english、chinese、traditional characters',
    added: '字、变、变成、版、模式、english、chinese、traditional、simplified',
    asked: /\b(?:switch|change|set|turn|why|want|make) .*\b(?:english|chinese)$/,
  },
  {
    screen: 'settings',
    zh: '主题色',
    en: 'Theme colour',
    line: {
      zh: `在设置里选${ACCENTS.map(({ zh }) => zh).join('、')}`,
      en: `${ACCENTS.map(({ en }) => en).join(', ')}: in the settings`,
    },
    words: '主题、主题颜色、换颜色、皮肤、配色、换肤、theme、accent、skin',
    alone: '颜色、字体颜色、color',
    added: '颜色、界面、color',
    asked: /(?:换|改|变|有|要)[^穿戴]{0,3}[粉红蓝绿紫][色的]|[粉红蓝绿紫]色.*(?:丑|难看)/,
  },
  {
    screen: 'settings',
    zh: '每周起始',
    en: 'First day of the week',
    line: { zh: '在设置里选周日或周一', en: 'Sunday or Monday: in the settings' },
    words: 'week start',
    alone: '周一、周日',
    asked: [
      /周[一日天几].*(?:开始(?![上放休])|第一|开头|最[前左])/,
      /(?:第一天|开头).*周[一日天]/,
      /first day (?:of the week|(?:on |is )?(?:sun|mon)day)/,
      /\bstart.*\b(?:sun|mon)day/,
      /\b(?:sun|mon)day (?:as )?(?:the )?(?:first|start)/,
    ],
  },
  {
    screen: 'settings',
    zh: '周数',
    en: 'Week numbers',
    answer: weekOfDay,
    words: '第几周、今年第几周、week number、what week',
  },
  {
    screen: 'solartime',
    zh: '所在城市',
    en: 'Your city',
    line: {
      zh: '在这里换；真太阳时按它算，没填出生地的命盘也是',
      en: 'Change it here. True solar time goes by it, and so do charts without a birthplace',
    },
    words: '我的城市、城市、换城市、定位、所在地、city、location',
    added: '修改、不准、change',
    asked: /^我?不在(?:北京|本地)|^我[在住].{2,4}怎么[改换设]/,
  },
  {
    screen: 'settings',
    zh: '显示佛道节日和斋日',
    en: 'Show or hide Buddhist & Taoist days',
    line: {
      zh: '在设置的「万年历显示佛道节日」里开关',
      en: '“Buddhist & Taoist days in calendar” in the settings',
    },
    asked: [
      /(?:隐藏|不显示|关掉|去掉|不想看|显示).{0,4}(?:佛|道教|斋)/,
      /(?:hide|show) .*(?:buddhist|taoist|fast)/,
    ],
  },
  {
    screen: 'settings',
    zh: '首页改不了排列',
    en: 'The home page can’t be rearranged',
    line: {
      zh: '能换的是主题色、深浅和字号',
      en: 'You can change its colour and text size, and choose light or dark',
    },
    words: '自定义、换背景、背景图、背景图片、首页设置、customize、rearrange、background',
    added: '首页、home page、picture',
  },
  {
    screen: 'settings',
    zh: '只有 24 小时制',
    en: 'Only the 24-hour clock',
    line: { zh: '时间都写成 15:00 这样，改不了', en: 'All times are written like 15:00' },
    words: '24小时制、12小时制、时间格式、time format、24 hour、12 hour、am pm',
    added: '改成、clock、change',
  },
  {
    screen: 'settings',
    zh: '日期或时间不对',
    en: 'Wrong date or time',
    line: {
      zh: '岚书跟着设备的时钟走，看看设备的时间和时区',
      en: 'Lanshu goes by the device’s clock: see its time and its time zone',
    },
    words: '时间不对、日期不对、农历不对、时间错了、日期错了、wrong date、wrong time',
  },
];
