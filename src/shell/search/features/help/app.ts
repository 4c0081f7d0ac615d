import { isPhone } from '@/platform/isPhone';
import type { Row } from '../feature';

/** What the app is, where it runs and what it costs. */
export const APP: readonly Row[] = [
  {
    screen: 'tools',
    zh: '岚书是什么',
    en: 'What Lanshu is',
    line: {
      zh: '黄历加上自己的日历：查日子，记日程、生日和待办，也能排盘、求签',
      en: 'An almanac with a calendar of your own, and charts, lots and other old customs',
    },
    asked: [
      /^(?:岚书|lanshu)$/,
      /(?:岚书|lanshu|软件|应用|app)(?:是什么|有什么用|是?做什么)/,
      /^what is (?:lanshu|this)/,
    ],
  },
  {
    screen: 'calendar',
    zh: '公历农历互查',
    en: 'From one calendar to the other',
    line: {
      zh: '在这里搜那一天就行，比如「1985年3月12日」或「腊月初八」',
      en: 'Type the date here, as “12 March 1985” or “lunar 8/15”',
    },
    unless: /[\d初廿月]|生日.*(?:哪天|几号)/,
    asked: [
      /[公阳新]历.*[农阴]历/,
      /[农阴]历.*[公阳新]历/,
      /convert .*\b(?:lunar|date)/,
      /lunar .*\b(?:convert|to (?:normal|solar|western|gregorian))/,
      /(?:solar|western|gregorian|normal) to (?:lunar|chinese)/,
      /\b(?:find|what|whats)\b.*\bmy (?:lunar|chinese) birthday$/,
    ],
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
    unless: /罗盘/,
    asked: [
      /(?:电脑|平板|安卓|苹果|鸿蒙|ipad).{0,3}(?:能用|可以用|有吗|版)/,
      /use .*\b(?:computer|laptop|mac|ipad)$/,
    ],
  },
  {
    screen: 'privacy',
    zh: '不用账号',
    en: 'No account needed',
    line: {
      zh: '不用注册，也不用登录，打开就能用',
      en: 'There is nothing to sign up for, and nothing to log in to',
    },
    words: `
      账号、注册、登录、注销、退出登录、会员登录、手机号、
      account、sign up、sign in、sign out、log out、logout、log in、login、log out、register`,
    added: '需要、使用、微信、忘记、没有、need、without、delete',
  },
  {
    screen: 'privacy',
    zh: '免费',
    en: 'Free',
    line: { zh: '不收费，没有会员，也没有广告', en: 'No fees, no subscription and no ads' },
    words: `
      打赏、捐款、
      donate、收费、要钱、扣钱、扣费、付费、花钱、会员、多少钱、价格、广告、
      ads、subscription、cost、price、premium、pay for`,
    added: '使用、软件、app',
  },
  {
    screen: 'privacy',
    ...(isPhone
      ? {
          zh: '不用联网',
          en: 'Works offline',
          line: {
            zh: '一切都在这台设备上算，没有网也能用',
            en: 'All is worked out on this device, with or without a network',
          },
        }
      : {
          zh: '打开网页要联网',
          en: 'The page needs a network',
          line: {
            zh: '推算都在这台设备上做；装在手机上，没有网也能用',
            en: 'All is worked out on this device. Installed on a phone, Lanshu also works offline',
          },
        }),
    words: `
      联网、网络、没网、没有网、没信号、断网、飞行模式、离线、流量、
      wifi、offline、internet、no signal、airplane mode`,
    added: '使用、需要、没有、need、without',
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
    words: `
      闪退、卡顿、卡死、卡住、没反应、这么慢、白屏、打不开、死机、崩溃、很慢、太卡、
      crash、freeze、frozen、slow、stuck、bug、nothing happens、doesn’t work`,
    added: '软件、应用、app',
  },
];
