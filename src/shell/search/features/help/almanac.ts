/*
 * Answers questions about the almanac of a day with rows that carry either a fixed `line` or an
 * `answer` worked out from the query. Most of the computed ones go through `ofDay`, which is
 * handed a callback taking a date and a language; `told` narrows that to the almanac of the date.
 * The array is built while the module loads, so the helpers it calls at once must stand above it.
 * `daysOfSpirit` and `springsOfYear` may stand below only because function declarations are
 * hoisted, while `namesOf` and `SPRINGS` are read later, inside callbacks. In `HELP` each row gets
 * its key from its English title, so two rows must not share one.
 */
import { ymd } from '@/base/dates';
import {
  almanacOf,
  type DayAlmanac,
  dayLuckOf,
  spiritsOf,
} from '@/daily/calendar/almanac/dayAlmanac';
import { dayInfo } from '@/daily/calendar/dayInfo';
import { nameIn, OFFICERS } from '@/daily/calendar/englishNames';
import { nextOccurrence } from '@/daily/calendar/festivals/festivals';
import { solarDateOf } from '@/daily/calendar/lunarLibrary';
import { moonOf } from '@/daily/calendar/moons';
import { zodiacOf } from '@/daily/calendar/zodiac';
import { askedYear } from '../../days/askedYear';
import { daysIn, firstDays, spanFrom } from '../../days/spanAsked';
import type { SearchQuery } from '../../result';
import { dateAsked, ofDay } from '../dayAnswers';
import type { Answer, Feature, Row } from '../feature';
import { luckyHoursOfDay } from '../hourAnswers';

/**
 * Source text for a larger pattern, hence the doubled backslashes; `ofADay` wraps it in a group,
 * without which the bars would split the whole expression. A query must contain one of these marks
 * of a day as well as the words of the row, in either order: 明天是什么宿 matches through 明天 and 什么宿,
 * while 什么宿 alone does not. English is matched in lower case only, as in “march 5”, where `mar` is
 * followed by more letters, a space and a digit.
 */
const DAY = [
  '[今明后]天|周[一二三四五六日]|\\d[日号]|月\\d',
  '初[一二三四五六七八九十]|廿|除夕|[正冬腊]月',
  '\\b(?:today|tomorrow|day)s?\\b',
  '\\b(?:jan|feb|mar|apr|may|jun|jul|aug|sep|oct|nov|dec)[a-z]* ?\\d',
].join('|');

/** What is asked of a certain day; the words by themselves are explained in the glossary. */
const ofADay = (words: string, but = '意思|什么是|怎么算'): RegExp =>
  new RegExp(`^(?!.*(?:${but}))(?:.*(?:${DAY}).*(?:${words})|.*(?:${words}).*(?:${DAY}))`);

/**
 * Takes one wording for each language and runs only the one that `lang` selects, so the keys `zh`
 * and `en` must be the same as the values of `lang`. Both wordings get the same `DayAlmanac`.
 * Several Chinese ones, such as 是…日 or ：…, are fragments and not whole sentences.
 */
const told = (zh: (day: DayAlmanac) => string, en: (day: DayAlmanac) => string) =>
  ofDay((date, lang) => ({ zh, en })[lang](almanacOf(date)));

/**
 * Shorthand for rows that work out their answer and open the almanac part of the calendar. `more`
 * is spread last, so it can add `words` and `added`, and would also override the screen or the
 * part. Rows with a fixed `line` are written out in full instead.
 */
const row = (
  zh: string,
  en: string,
  answer: Feature['answer'],
  asked: Row['asked'],
  more: Partial<Row> = {},
): Row => ({ screen: 'calendar', at: { part: 'almanac' }, zh, en, answer, asked, ...more });

/** The spirits whose days people wait for, or fear. */
const SPIRIT_DAY = /(天赦|天德合?|月德合?|天恩|天愿|月恩|天喜|母仓|三合|六合|归忌|往亡|四废)日/;
const MOST_DAYS = 3;

/** What the almanac tells of a day besides its activities. */
export const ALMANAC: readonly Row[] = [
  row(
    '没有每年的三煞和岁破',
    'No yearly directions',
    told(
      ({ sha }) => `煞${sha}：黄历里只有当天的煞方`,
      ({ sha }) =>
        `the unlucky side is ${nameIn('en', sha)}; the almanac has that of the day alone`,
    ),
    /三煞|岁破|[今明]年.*方[位向].*不|五黄|太岁.{0,2}(?:方|在哪)|three killings|sui po|five yellow/,
  ),
  {
    screen: 'zeji',
    zh: '择日不看杨公忌和四离四绝',
    en: 'No Yang Gong days',
    line: {
      zh: '岚书按黄历的宜忌和黄道日来择日',
      en: 'Lanshu picks days by the almanac’s advice and the yellow path',
    },
    asked: /杨公|十三忌|三娘煞|四[离绝]日?|受死日|月忌日|红[砂沙]日|yang ?gong/,
  },
  {
    screen: 'calendar',
    at: { part: 'almanac' },
    zh: '馀事勿取、诸事不宜',
    en: '“Nothing else”, “anything important”',
    line: {
      zh: '馀事勿取：除了写明的几件，别的都不要做；诸事不宜：大事都改天再办',
      en: 'Good for “nothing else”: do only what is listed. Avoid “anything important”: put it off',
    },
    asked: /[馀余]事勿取|诸事不宜.*意思/,
  },
  {
    screen: 'jieqi',
    zh: '寡妇年与双春年',
    en: 'Years without a spring',
    answer: springsOfYear,
    asked: /寡妇年|[无双盲]春|盲年|widow.{0,4}year|double spring/,
  },
  row(
    '吉时',
    'Lucky hours',
    luckyHoursOfDay,
    [
      /几点.*(?:吉利|吉时|好$|财神|祭祖|拜神|上香|[接迎]亲)/,
      /哪个时辰.*好/,
      /[点时].{0,3}(?:吉利|吉不吉|是?吉|好不好|好吗|行吗|凶)/,
      /(?:time|hours?)\b.*\b(?:lucky|auspicious|good(?! friday))/,
      /(?:best|good) (?:time|hour) to/,
    ],
    {
      words:
        '什么时辰好、几点吉利、好时辰、lucky hour、auspicious hour、auspicious time、lucky time、good hour',
      added: '今天、明天、时辰、today、tomorrow',
    },
  ),
  row(
    '星宿',
    'Lunar mansion',
    told(
      ({ xiu, xiuAnimal, gong, shou }) => `${xiu}宿值日，属${gong}方${shou}，配${xiuAnimal}`,
      ({ xiu, gong }) => `${xiu}, one of the mansions in the ${nameIn('en', gong)}`,
    ),
    ofADay('(?:二十八|28|星|什么|哪个)宿|值日?星|mansion'),
  ),
  row(
    '建除',
    'Day officer',
    told(
      ({ zhiXing }) => `是${zhiXing}日`,
      ({ zhiXing }) => `${OFFICERS[zhiXing]} ${zhiXing}`,
    ),
    ofADay('建除|十二神|什么值日|[建除满定执破危成收闭]日(?![子期本])|officer'),
  ),
  row(
    '当天的五行',
    'Element of the day',
    told(
      ({ naYin }) => `属${naYin.slice(-1)}，纳音${naYin}`,
      ({ naYin }) => `${nameIn('en', naYin.slice(-1))} (${naYin})`,
    ),
    ofADay(
      '五行|纳音|属[金木水火土]|element|nayin',
      '意思|什么是|怎么算|缺|生|穿|颜色|wear|colou?r|born|my',
    ),
  ),
  row(
    '九星',
    'Star of the nine',
    told(
      ({ nineStar }) => `是${nineStar.name}`,
      ({ nineStar }) => `${nineStar.name} (${nameIn('en', nineStar.wuXing)})`,
    ),
    ofADay('九星|飞星|紫白|flying star|nine star'),
  ),
  row(
    '彭祖百忌',
    'Peng Zu’s taboos',
    told(
      ({ pengZu }) => `：${pengZu.join('，')}`,
      ({ pengZu }) => pengZu.join(', '),
    ),
    ofADay('彭祖|百忌|peng ?zu'),
  ),
  row(
    '吉神与凶煞',
    'Lucky and unlucky spirits',
    told(
      ({ jiShen, xiongSha }) => `吉神：${namesOf(jiShen)}；凶煞：${namesOf(xiongSha)}`,
      ({ jiShen, xiongSha }) => `lucky ${namesOf(jiShen)}; unlucky ${namesOf(xiongSha)}`,
    ),
    ofADay('吉神(?!方)|凶[煞神](?!方)|神煞|spirits'),
  ),
  row(
    '冲煞',
    'Clash and unlucky side',
    told(
      ({ chong, sha }) => `冲${chong.slice(-1)}煞${sha}，${sha}边不利`,
      ({ chong, sha }) =>
        `clashes with the ${nameIn('en', chong.slice(-1))}; the unlucky side is ${nameIn('en', sha)}`,
    ),
    [
      /煞.{0,3}(?:方|哪|[东南西北])/,
      /[今明后]天冲煞$/,
      /哪个?(?:方|边).*(?:不[好利]|忌)/,
      /(?:unlucky|bad) (?:side|direction)/,
    ],
  ),
  row('神煞日', 'Days of a spirit', daysOfSpirit, SPIRIT_DAY),
  row(
    '干支',
    'Pillars of the day',
    ofDay((date, lang) => {
      const { year, month, day } = dayInfo(date).ganZhi;
      // Both languages show the same three values. Chinese marks them with 年, 月 and 日; in English
      // only the order of year, month and day tells them apart.
      return lang === 'zh' ? `是${year}年${month}月${day}日` : `${year}, ${month}, ${day}`;
    }),
    ofADay(
      '干支|[日月]柱|天干|地支|甲子|(?:day|month) pillar|stem',
      '意思|什么是|怎么算|生|八字|born',
    ),
  ),
  row(
    '旬空',
    'Void of the day',
    told(
      ({ xunKong }) => `旬空${xunKong}`,
      ({ xunKong }) => xunKong,
    ),
    ofADay('旬空|空亡|\\bvoid\\b'),
  ),
  row(
    '月相',
    'The moon',
    ofDay((date, lang) => {
      // The phase is looked up by the day of the lunar month alone, so neither the hour nor the
      // place plays a part.
      const { name, seen } = moonOf(dayInfo(date).lunar.day);
      return lang === 'zh' ? `是${name}，${seen.zh}` : seen.en;
    }),
    ofADay('月亮.*(?:样|形|圆)|月相'),
  ),
  row(
    '黄道日',
    'Lucky or unlucky day',
    ofDay((date, lang) => {
      const { tianShen, tianShenType } = dayLuckOf(date);
      if (lang === 'zh') return `${tianShen}值神，是${tianShenType}日`;
      // The comparison is with the exact word 黄道, and whatever else comes back counts as not
      // lucky. The Chinese answer prints the type as it is and needs no such test.
      return tianShenType === '黄道' ? 'a lucky day (yellow path)' : 'not a lucky day (black path)';
    }),
    [
      /^(?!.*(?:什么是|意思)).*(?:值神|什么神)/,
      /[今明后]天.*(?:黄道|黑道|吉日|好日子)/,
      /^(?!.*哪).*是(?:不是)?个?(?:黄道|黑道|吉日|好日)/,
      /日子.{0,2}(?:好不好|[好吉]吗|怎么样|吉利吗)$/,
      /^(?!.* to ).*\b(?:today|tomorrow|day)\b.*\b(?:lucky|unlucky|auspicious|bad|good)(?: day)?(?: today| tomorrow)?$/,
      /^is (?:it|today|tomorrow) an? \w+ day\b/,
      /^is (?!.*\b(?:name|number|colou?r)).*\b(?:lucky|unlucky|auspicious)$/,
      /^(?:good|bad|lucky) (?:day|luck) (?:today|tomorrow)$/,
    ],
    { words: '黑道日、值神、yellow path' },
  ),
  row(
    '胎神',
    'Spirit of the unborn',
    told(
      ({ taiShen }) => `胎神在${taiShen.replace(' ', '，')}`,
      ({ taiShen }) => taiShen,
    ),
    /胎神.*(?:哪|方)|哪.*胎神/,
    { words: '胎神方位、胎神占方', added: '今天、明天、位置' },
  ),
  {
    screen: 'calendar',
    at: { part: 'almanac' },
    zh: '宜与忌',
    en: 'Yi and ji',
    line: {
      zh: '宜是老黄历说这天适合做的事，忌是要避开的事',
      en: 'What the old almanac finds a day good for (宜), and what to avoid on it (忌)',
    },
    words: 'yi、ji',
    asked: [
      /\bwhat.*\b(?:almanac|tung shing)$/,
      /^[宜忌](?:和忌)?是?什么意思/,
      /what (?:does|is|are) ?[宜忌](?: ?mean)?$/,
    ],
  },
  {
    screen: 'holidays',
    zh: '月历上的休和班',
    en: '休 and 班 in the calendar',
    line: {
      zh: '休是放假，班是补班：只按中国大陆的安排',
      en: '休 is a day off in mainland China, 班 a workday that makes up for one',
    },
    asked: /(?:^|[上的])[休班]字?(?:是什么|什么)?意思|what (?:does|is|are) ?[休班](?: ?mean)?$/,
  },
];

/**
 * An empty list joins to an empty string, which is falsy, so 无 stands in its place and the
 * sentence around it keeps its form.
 */
const namesOf = (spirits: readonly string[]): string => spirits.join('、') || '无';

/** Whoever names one asks when its days are. */
function daysOfSpirit({ text, today, lang }: SearchQuery): Answer {
  // The same pattern decides whether the row is asked for, and here its group gives the name
  // without 日: 天德合日 yields 天德合, since the optional 合 is taken when it is there. It has no `g`
  // flag, so `exec` keeps no position between calls and the pattern can be shared. `?? []` keeps
  // the destructuring from throwing when nothing matches.
  const [, spirit = ''] = SPIRIT_DAY.exec(text) ?? [];
  // Days named in the query come first; `spanFrom` is used only when `daysIn` gives null or
  // undefined.
  const span = daysIn(text, today) ?? spanFrom(text, today);
  const found = firstDays(span, MOST_DAYS, (date) => spiritsOf(date).includes(spirit));
  const dates = found.map((date) => dateAsked(date, text, lang));
  // The row leads to the first date found. With none, spreading `undefined` adds nothing, so the
  // answer has no `at` of its own.
  return {
    line: lang === 'zh' ? `${spirit}日：${dates.join('、') || '没有'}` : dates.join(', '),
    ...(found[0] && { at: { date: found[0] } }),
  };
}

/** 寡妇年 has no 立春 between its first day and its last, and 双春年 has two. */
function springsOfYear({ text, today, lang }: SearchQuery): Answer {
  // Without a year in the query the lunar year of today counts, which in the weeks between 1
  // January and the lunar new year is not yet the calendar year.
  const year = askedYear(text, today) ?? zodiacOf(today).lunarYear;
  // The first days of this lunar year and of the next. The first belongs to the span and the
  // second does not, so a 立春 on a new year's day counts for one year only.
  const [from, end] = [year, year + 1].map((each) => solarDateOf(each, 1, 1)) as [string, string];
  // 立春 falls in early February, so a lunar year can hold only that of its own number or of the
  // next. Lunar 2024 ran from 10 February 2024 to 28 January 2025: 4 February 2024 is too early
  // and 3 February 2025 too late, which makes none. Lunar 2023, from 22 January 2023 to 9 February
  // 2024, has both.
  const springs = [year, year + 1].filter((each) => {
    const date = nextOccurrence('立春', ymd(each, 1, 1)) ?? '';
    // Dates are compared as strings, which is right only while both sides are written year first
    // and padded with zeros.
    return date >= from && date < end;
  });
  return { line: SPRINGS[lang](year, springs.length) };
}

/**
 * The count is the index into each list, so the texts must stay in the order none, one, two. It
 * can't go beyond 2, as only two years are tried.
 */
const SPRINGS = {
  zh: (year: number, count: number) =>
    `农历 ${year} 年${['没有立春，就是人说的寡妇年；只是个说法，照样结婚', '有一个立春，不是寡妇年', '有两个立春，是双春年'][count]}`,
  en: (year: number, count: number) =>
    `The lunar year ${year} has ${['no Start of Spring; people marry all the same', 'one Start of Spring', 'two Starts of Spring'][count]}`,
};
