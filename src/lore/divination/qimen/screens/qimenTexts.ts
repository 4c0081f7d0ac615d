/*
 * Keeps the wording of the Qimen screens in Chinese and English under the same keys, from which
 * useTexts gives a component its texts. Entries that need values from the chart are functions, and
 * both languages take the same arguments, so a component can call them without knowing the
 * language. The chart's names are Chinese: the Chinese side prints them as they are, the English
 * side passes some through nameIn or soundOf and leaves others unchanged.
 */
import { counted } from '@/base/language/counted';
import { nameIn, soundOf } from '@/daily/calendar/englishNames';
import type { QimenChart } from '../castQimen';

/**
 * A chart may come without zhirun. NonNullable rules that out here, so the caller has to check
 * before it asks for the text.
 */
type Block = NonNullable<QimenChart['zhirun']>;

export const TEXTS = {
  zh: {
    // Adds the unit to each pillar, so 甲子 as the year becomes 甲子年. The order matters, and the type
    // doesn't count the strings: a missing one would be printed as undefined.
    pillars: (...[year, month, day, hour]: string[]) => [
      `${year}年`,
      `${month}月`,
      `${day}日`,
      `${hour}时`,
    ],
    centre: '寄坤',
    // The label 中五 with the stem 戊 gives 中五宫，地盘戊.
    centrePalace: (label: string, stem: string) => `${label}宫，地盘${stem}`,
    palace: (label: string, direction: string, element: string) =>
      `${label}宫 · ${direction} · 五行属${element}`,
    place: (label: string, direction: string) => `${label}宫 ${direction}`,
    summary: (text: string) => `术语小结：${text}`,
    noPlate: '这个时刻排不出盘，请换一个日期或时间。',
    boardHint: '点任意一宫，看这一格有什么。框线是这件事要看的宫。',
    close: '收起',
    layout: '排盘',
    term: '节气',
    termText: (name: string, moment: string) => `${name}（${moment}）`,
    xunShou: '旬首',
    zhiFu: '值符',
    zhiShi: '值使',
    xunKong: '旬空',
    maXing: '马星',
    method: '排法',
    methods: { chaibu: '拆补法', zhirun: '置闰法' },
    methodHint:
      '拆补法按交节时刻换局（现今排盘软件的默认）；置闰法以符头定节气，超神过九日在芒种、大雪置闰。',
    // With ahead 9, isLeap true and fuTou 甲子 this gives 超神 9 日 · 闰局（符头 甲子）.
    zhirun: ({ ahead, isLeap, fuTou }: Block) => {
      // The sign chooses the word and is then dropped from the number: 0 is 正授, 3 is 超神 3 日, and
      // -3 is 接气 3 日.
      const state = ahead === 0 ? '正授' : `${ahead > 0 ? '超神' : '接气'} ${Math.abs(ahead)} 日`;
      return `${state}${isLeap ? ' · 闰局' : ''}（符头 ${fuTou}）`;
    },
    howTo: '怎么看',
    steps: [
      '奇门遁甲是古人把「时间」排成一张九宫方位图的方法：每个时辰一张盘，看的是这一刻各个方向、各类事情的「气氛」。',
      '九宫就是九个格子：上南下北、左东右西（和平常的地图相反），正中是中五宫。每个格子代表一个方位，也代表一类人和事。',
      '每格有四层：八神在最上，像环境里的「人」；九星是天时，像「天气」；八门是人事，像「办事的门路」；天干分两层——天盘干是这个时辰转过来的，地盘干是固定不动的底子。',
      '先选你想问的事，app 会按通行的「用神」规则把要看的宫框出来，比如求财看生门和戊、考试看景门和天辅。',
      '再看框出来的宫：门是不是开休生三吉门、门和宫五行有没有相克（门迫）、有没有旬空、入墓、击刑，整张盘是不是伏吟、反吟。',
      '助力多的方面可以多借力，阻力多的方面多做准备。点任意一宫能看白话说明。',
    ],
    glossary: '术语表',
    note: '奇门一个时辰一张盘，这里用通行的时家转盘；白话照今天常见的用神讲法写成。它是传统的一种读法，不预示未来，主意还是自己拿。',
  },
  en: {
    // Hands the pillars back without units, still as a list, because PlateHead spreads the result
    // in either language.
    pillars: (...pillars: string[]) => pillars,
    centre: '→ Kun',
    // The label goes unused, since the English text names the centre itself. It keeps its place so
    // that the stem stays the second argument, as in Chinese.
    centrePalace: (_label: string, stem: string) => `Palace 5, centre: stem ${soundOf(stem)}`,
    palace: (label: string, direction: string, element: string) =>
      `${label} · ${nameIn('en', direction)} · ${nameIn('en', element)}`,
    // The short form for the rows of the answer card, without the element that the heading of
    // PalaceDetail adds.
    place: (label: string, direction: string) => `${label} · ${nameIn('en', direction)}`,
    // Only the lead-in is English; the sentence itself is printed as readQimen wrote it.
    summary: (text: string) => `In terms of the method: ${text}`,
    noPlate: 'There is no plate for this moment. Try another date or time.',
    boardHint:
      'Tap any palace to see what is in it. Outlined palaces are the ones this question looks at.',
    close: 'Close',
    layout: 'Layout',
    term: 'Solar term',
    termText: (name: string, moment: string) => `${nameIn('en', name)} (${moment})`,
    xunShou: 'Head of ten',
    zhiFu: 'Chief star',
    zhiShi: 'Chief door',
    xunKong: 'Void',
    maXing: 'Horse',
    method: 'Method',
    methods: { chaibu: 'Chai-bu', zhirun: 'Zhi-run' },
    methodHint:
      'Chai-bu changes the plate at the very moment of a solar term, as most do today. Zhi-run counts blocks of 15 days and puts in an extra one around Grain in Ear or Major Snow when they have run too far ahead.',
    zhirun: ({ ahead, isLeap, fuTou }: Block) => {
      // Same cases as in Chinese: 0 is aligned, above it ahead, below it behind. The number goes
      // to counted without its sign, as the last word already tells the direction.
      const state =
        ahead === 0
          ? 'aligned'
          : `${counted(Math.abs(ahead), 'day')} ${ahead > 0 ? 'ahead' : 'behind'}`;
      return `${state}${isLeap ? ' · leap' : ''} (head ${fuTou})`;
    },
    howTo: 'How to read',
    steps: [
      'Qimen lays each two-hour period out as a nine-palace compass, describing the "mood" of each direction and kind of matter at that moment.',
      'The nine palaces: south on top, north at the bottom, east on the left, west on the right (opposite to a map). The centre is palace 5.',
      'Each palace has four layers: a spirit (top, the people around), a star (the weather), a door (the route for getting things done) and stems — heaven plate (rotated in by the hour) over earth plate (fixed).',
      'Pick what you are asking about; the palaces the usual rules look at are outlined (e.g. wealth → Life door and 戊).',
      'In those palaces, check whether the door is one of Open / Rest / Life, whether door and palace elements clash, and whether there is a void, tomb or punishment; also whether the whole chart is fu-yin or fan-yin.',
      'Lean on the helpful parts and prepare for the difficult ones. Tap any palace for a plain description.',
    ],
    glossary: 'Glossary',
    note: 'Qimen lays out time and directions on one plate for each double-hour, here in the usual way. The reading follows the rules that are common today. It is tradition, not a prediction; the decision stays with you.',
  },
};
