/*
 * Holds the wording of the divination screens in Chinese and English, under the same keys, so that
 * a component can read either without asking which it has. Plain strings stand as they are;
 * functions build those that depend on a cast. Chinese mostly prints the names that come with the
 * data, while English translates them through the small tables at the end. Those tables are
 * initialised after the texts, so they may be read only inside the functions, which run later; a
 * direct use in the object would throw while the module loads.
 */
import { nameIn } from '@/daily/calendar/englishNames';
import type { LunarHour } from '@/daily/calendar/hours/lunarHour';
import { LINE_PLACES, type LineValue } from '@/lore/divination/lineValues';
import type { CastCalendar } from '@/lore/divination/liuyao/castLiuyao';
import type { OtherTrigram } from '@/lore/divination/meihua/castMeihua';
import { OTHERS, TI_YONG } from '@/lore/divination/meihua/relationTexts';
import type { Relation } from '@/lore/divination/relation';
import { withElement } from '@/lore/divination/trigrams';

/**
 * A new key belongs in both languages, and a function must take the same arguments in each. Lists
 * of steps may differ in length: plum blossom has five in Chinese and four in English, so a step
 * can't be matched to its translation by index.
 */
export const TEXTS = {
  zh: {
    mode: '起卦方式',
    modes: { liuyao: '六爻', meihua: '梅花易数', xlr: '小六壬' },
    matter: '所问之事',
    method: '怎么起卦',
    methods: { coins: '摇卦', time: '时间起卦', numbers: '数字起卦' },
    question: '所问之事（可不填，只在本机显示）',
    gender: '谁在问',
    genders: { unknown: '不说明', male: '男士', female: '女士' },
    genderHint: '问感情时，传统上男士看妻财、女士看官鬼；不说明就两种都讲。',
    generalHint: '解读不看写了什么，只看选了哪类事。问身体选「健康」，问感情选「感情婚姻」。',
    healthHint:
      '看的是你自己的身体。替家人问，就看盘面上他的那一爻：长辈看父母，孩子看子孙，兄弟姐妹看兄弟，丈夫看官鬼，妻子看妻财。',
    // Lines are counted from 1 at the bottom, here and in the message after the toss.
    toss: (line: number) => `摇第 ${line} 爻`,
    tossAll: '一次摇完六爻',
    hints: {
      coins:
        '心里想着所问之事，每点一次摇一爻，自下而上。三枚铜钱：三背为老阳（○\u00a0动），三字为老阴（×\u00a0动）。',
      time: '把这个时刻的农历年、月、日和时辰数一遍，定出上卦、下卦和动爻。',
      numbers: '报两到三个数：第一个数定上卦，第二个定下卦，第三个（或前两数之和）定动爻。',
    },
    tossed: (line: number, value: LineValue) => `${LINE_PLACES[line - 1]}爻 · ${TOSSES.zh[value]}`,
    // Counted from 1; the boxes add 1 to their index before they call this, and use the result as
    // the label for screen readers.
    number: (place: number) => `第 ${place} 个数`,
    cast: '起卦',
    again: { coins: '重新摇卦', time: '重新起卦', numbers: '重新起卦' },
    noCast: '没有这一天，起不出卦。换个时间再起一次。',
    ben: '本卦',
    hu: '互卦',
    bian: '变卦',
    noMoving: '六爻安静，无变卦',
    palace: (palace: string, stage: string) => `${palace}宫 · ${stage}`,
    classic: '《周易》怎么说',
    guaCi: '卦辞',
    xiang: '大象',
    yaoCi: '爻辞',
    plain: '白话',
    tip: '提示',
    source: '原文：《周易》通行本；白话与提示为岚书自撰',
    reasons: '怎么看出来的',
    techSummary: (text: string) => `术语小结：${text}`,
    table: '盘面',
    // The order is year, month, day, hour in both languages, so a caller can go by position. Only
    // Chinese adds the unit to each.
    header: ({ year, month, day, hour }: CastCalendar) => [
      `${year}年`,
      `${month}月`,
      `${day}日`,
      `${hour}时`,
    ],
    xunKong: '旬空',
    midnight: '六爻的日子到零点才换，这时仍算当天。',
    kong: '空',
    yuePo: '破',
    shi: '世',
    ying: '应',
    fu: '伏',
    legend: { spirit: '六神', relative: '六亲', moving: '动爻', shi: '世应', changed: '变卦' },
    yang: '阳爻',
    yin: '阴爻',
    ti: '体卦',
    yong: '用卦',
    tiYong: '体用',
    // Name and verdict come from the same entry, so the two can't disagree about a relation.
    tiYongIs: (relation: Relation) => `${TI_YONG[relation].name} · ${TI_YONG[relation].verdict}`,
    others: '互变对体',
    // The role is printed as it comes, directly before the trigram, because it is already Chinese.
    otherIs: ({ role, trigram, relation }: OtherTrigram) =>
      `${role}${withElement(trigram)} ${OTHERS[relation].label}`,
    basis: '起卦依据',
    numbersOf: (numbers: readonly number[]) => numbers.join('、'),
    // The line break sets the four numbers that were counted below the date they belong to.
    momentOf: ({ lunarDate, hourBranch, yearNumber, month, day, hourNumber }: LunarHour) =>
      `${lunarDate} ${hourBranch}时\n（年${yearNumber} 月${month} 日${day} 时${hourNumber}）`,
    xlrSteps: ['月上起', '日上起', '时上落'],
    xlrMoment: ({ lunarDate, hourBranch }: LunarHour) => `${lunarDate} · ${hourBranch}时`,
    // Returns the name unchanged; it is a function only because English has to add a translation.
    xlrName: (name: string) => name,
    xlrVerdict: (verdict: string) => verdict,
    xlrNote:
      '小六壬按农历月、日与时辰在「大安 留连 速喜 赤口 小吉 空亡」六宫上轮数，落在哪一宫取其口诀。',
    howTo: {
      liuyao: {
        title: '怎么看六爻',
        steps: [
          '三枚铜钱摇六次，一次得一爻，从最下面的初爻排到最上面的上爻。',
          '先选好要问的事，摇的时候心里想着它；手边不方便摇，也可以按时间或报数字起卦。',
          '盘面一行是一爻：左边是六神，中间是六亲和干支，右边是变出来的那一爻；○ 和 × 标的是动爻。',
          '「世」是你自己，「应」是对方；标着「空」「破」的爻，力气要打折扣。',
          '用神是代表所问之事的那一爻。白话解读会说清楚它是哪一爻、有没有力、谁在帮它。',
        ],
      },
      meihua: {
        title: '怎么看梅花易数',
        steps: [
          '按此刻的时间，或者你报的数字，得出一个本卦和其中一个动爻。',
          '动爻所在的那半边是「用」，代表这件事；另外半边是「体」，代表你。',
          '比一比两边的五行：用生体、比和，事情顺；体生用，要多花力气；用克体，会有阻力。',
          '互卦看过程，变卦看结果，也都拿来和体卦比。',
          '白话解读逐条说明，后面附本卦和变卦的原文。',
        ],
      },
      xlr: {
        title: '怎么看小六壬',
        steps: [
          '六个位置排成一圈：大安、留连、速喜、赤口、小吉、空亡。',
          '从大安起正月，数到农历这个月；从那里起初一，数到今天；再从那里起子时，数到现在的时辰。',
          '停在哪个位置，就看哪个位置的口诀和白话。',
          '这是最简单的一种起法，适合随手看一眼。',
        ],
      },
    },
    glossary: '本页术语',
    note: '六爻、梅花和小六壬都是传统的起卦方法，照通行的排法起盘，白话把老规矩翻成今天的话。这是传统文化，不是预测，主意还是自己拿。',
  },
  en: {
    mode: 'Method',
    modes: { liuyao: 'Six lines', meihua: 'Plum blossom', xlr: 'Xiao Liu Ren' },
    matter: 'Asking about',
    method: 'Cast by',
    methods: { coins: 'Coins', time: 'By time', numbers: 'By numbers' },
    question: 'Your question (optional, stays on this device)',
    gender: 'Who is asking',
    genders: { unknown: 'Unspecified', male: 'Male', female: 'Female' },
    genderHint:
      'For love questions the tradition reads a different line for men and women; unspecified covers both.',
    generalHint:
      'Only the matter is read, not your words. Health and Love, for example, have readings of their own.',
    healthHint:
      'This looks at your own health. For a relative, see their line in the chart: 父母 for parents and elders, 子孙 for children, 兄弟 for brothers and sisters, 官鬼 for a husband, 妻财 for a wife.',
    toss: (line: number) => `Toss line ${line}`,
    tossAll: 'Toss all six',
    hints: {
      coins:
        'Each tap tosses three coins for one line, bottom up. Three backs = old yang (moving), three faces = old yin (moving).',
      time: 'Counts the lunar year, month, day and double-hour of this moment for both trigrams and the moving line.',
      numbers:
        'Give two or three numbers: upper trigram, lower trigram, and the moving line (or the sum).',
    },
    tossed: (line: number, value: LineValue) => `Line ${line} · ${TOSSES.en[value]}`,
    number: (place: number) => `Number ${place}`,
    cast: 'Cast',
    again: { coins: 'Start over', time: 'Start over', numbers: 'Start over' },
    noCast: 'There is no such day to cast for. Start over with another time.',
    ben: 'Primary',
    hu: 'Nuclear',
    bian: 'Changed',
    noMoving: 'No moving lines',
    palace: (palace: string, stage: string) => `${palace} palace · ${stage}`,
    classic: 'The Book of Changes',
    guaCi: 'Judgment',
    xiang: 'Image',
    yaoCi: 'Line',
    plain: 'Meaning',
    tip: 'Tip',
    source: 'Original: the received text of the Book of Changes (周易); meanings by Lanshu',
    reasons: 'How it is read',
    techSummary: (text: string) => `In terms of the method: ${text}`,
    table: 'Chart',
    header: ({ year, month, day, hour }: CastCalendar) => [year, month, day, hour],
    xunKong: 'void',
    midnight: 'With six lines, the day changes only at midnight.',
    kong: 'void',
    yuePo: 'broken',
    shi: 'S',
    ying: 'Y',
    fu: 'Hidden',
    legend: {
      spirit: 'Spirit',
      relative: 'Relative',
      moving: 'Moves',
      shi: 'Self',
      changed: 'Changed',
    },
    yang: 'yang',
    yin: 'yin',
    ti: 'Body',
    yong: 'Use',
    tiYong: 'Body/use',
    // The table supplies the verb, with the use as subject and the body as object. For generatesMe
    // this gives 'Use feeds body', for iGenerate 'Use is fed by body'; turning the two around
    // would reverse the meaning. The verdict is shared with Chinese and translated here.
    tiYongIs: (relation: Relation) =>
      `Use ${TO_BODY[relation]} body · ${nameIn('en', TI_YONG[relation].verdict)}`,
    others: 'Others vs body',
    // A role that begins with 互 is called nuclear and any other one changed, so a further kind of
    // role would need a case of its own. The closing 'it' is the body, as the heading says.
    otherIs: ({ role, trigram, relation }: OtherTrigram) =>
      `${role.startsWith('互') ? 'Nuclear' : 'Changed'} ${withElement(trigram)} ${TO_BODY[relation]} it`,
    basis: 'Basis',
    numbersOf: (numbers: readonly number[]) => numbers.join(', '),
    // Names the year by its pillar and spells out the parts, where Chinese prints the ready-made
    // lunar date.
    momentOf: ({ yearPillar, yearNumber, month, day, hourBranch, hourNumber }: LunarHour) =>
      `Lunar year ${yearPillar} (${yearNumber}), month ${month}, day ${day}, hour ${hourBranch} (${hourNumber})`,
    xlrSteps: ['Month', 'Day', 'Hour'],
    // A leap month has the same number as the month before it, so without the word 'leap' the two
    // would look alike.
    xlrMoment: ({ isLeapMonth, month, day, hourBranch }: LunarHour) =>
      `Lunar ${isLeapMonth ? 'leap ' : ''}month ${month}, day ${day} · double-hour ${hourBranch}`,
    // Keeps the Chinese name in front, so that it can still be matched with the terms in the
    // glossary.
    xlrName: (name: string) => `${name} · ${XLR_NAMES[name]}`,
    // There are two outcomes only: 吉 is favourable, and whatever else comes in is difficult.
    xlrVerdict: (verdict: string) => (verdict === '吉' ? 'Favourable' : 'Difficult'),
    xlrNote:
      'The lunar month, the day and the hour are counted around six positions. Where the count ends is the answer.',
    howTo: {
      liuyao: {
        title: 'How to read Six Lines',
        steps: [
          'Three coins are tossed six times. Each toss gives one line, from the bottom up.',
          'Choose what you are asking about first and keep it in mind, or cast by time or numbers instead.',
          'Each row of the chart is a line: its spirit on the left, its relative and stem-branch in the middle, what it changes into on the right. ○ and × mark moving lines.',
          'S (世) stands for you and Y (应) for the other side; lines marked void or broken are weakened.',
          'The focus line (用神) is the line of the matter. The plain reading says which one it is, how strong it is and what helps it.',
        ],
      },
      meihua: {
        title: 'How to read Plum Blossom',
        steps: [
          'The current time or your numbers give a primary hexagram with one moving line.',
          'The trigram with the moving line is the use (the matter); the other is the body (you).',
          'Their elements are compared: a use that feeds or equals the body is smooth, one that the body feeds costs effort, one that controls the body resists.',
          'The nuclear hexagram shows the course and the changed one the outcome, both compared with the body.',
        ],
      },
      xlr: {
        title: 'How to read Xiao Liu Ren',
        steps: [
          'Six positions form a ring.',
          'Count from the first to the lunar month, from there to the day, and from there to the double-hour.',
          'Where the count ends, its verse and plain explanation apply.',
        ],
      },
    },
    glossary: 'Terms on this page',
    note: 'These are old ways of casting, done the usual way. The reading puts their rules into everyday words: tradition, not a prediction.',
  },
};

/** What a trigram does to that of the body. */
const TO_BODY: Readonly<Record<Relation, string>> = {
  same: 'matches',
  generatesMe: 'feeds',
  iControl: 'is controlled by',
  iGenerate: 'is fed by',
  controlsMe: 'controls',
};

/** What three coins that fall so are called. */
const TOSSES = {
  zh: { 6: '老阴（三字）', 7: '少阳（两字一背）', 8: '少阴（一字两背）', 9: '老阳（三背）' },
  en: {
    6: 'old yin (three faces)',
    7: 'young yang (two faces, one back)',
    8: 'young yin (one face, two backs)',
    9: 'old yang (three backs)',
  },
};

/**
 * The keys must match the names of the six positions character for character. The type accepts any
 * string, so the compiler doesn't notice a missing one, and the label would then say 'undefined'.
 */
const XLR_NAMES: Readonly<Record<string, string>> = {
  大安: 'Great peace',
  留连: 'Lingering',
  速喜: 'Quick joy',
  赤口: 'Sharp tongue',
  小吉: 'Small luck',
  空亡: 'Emptiness',
};
