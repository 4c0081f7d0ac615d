import { festivalInfo, festivalNames } from '@/daily/calendar/festivals/festivals';
import { MAX_NUMBER, PLACE, sign, WHOLE_WORD } from './signs';
import { COUNTED, cnNum, DAY_PARTS, NUMERAL, READ_AS, WHOLE_WORDS } from './words';

export const FESTIVALS = festivalNames();
/** The sign of 晚上 and the like. */
export const partSign = (part: string) => sign('P', Object.keys(DAY_PARTS).indexOf(part));

/** Other names of festivals that are parts of common words, or days of the Gregorian calendar. */
const MISLEADING = /^\d|初|^正月|^十月|^(?:[上中下]元|重[三五九]|灯节|交[年冬]|[年除]夜|月夕)$/;
/** These are names of people and words for the weather, too. */
const NEEDS_TERM = /^(?:雨水|小满|[小大]雪|谷雨|白露)$/;

/** The words that have a sign, or other words in their place. */
const WORDS = new Map([
  ...['今天', '明天', '后天', '大后天'].map((word, day) => [word, sign('D', day)] as const),
  // am and pm are parts of the day only beside an hour, 早 and 晚 also behind a day.
  ...Object.keys(DAY_PARTS)
    .filter((word) => /^[^a-z]{2}/.test(word))
    .map((word) => [word, partSign(word)] as const),
  ...FESTIVALS.flatMap((festival, index) =>
    [festival, ...(festivalInfo(festival)?.aliases ?? [])]
      .filter((name) => !MISLEADING.test(name))
      .map((name) => (NEEDS_TERM.test(name) ? `${name}节气` : name))
      .map((name) => [name, sign('F', index)] as const),
  ),
  ['八月十五', sign('F', FESTIVALS.indexOf('中秋节'))],
  ...READ_AS.flatMap(([words, said]) => said.split(' ').map((each) => [each, words] as const)),
]);

/** 五一 and 八月十五 can be parts of a longer number or date. */
const isInNumbers = (word: string) => /^[一二三四五六七八九十月半]+$/.test(word);
const anyOf = (fits: (word: string) => boolean) =>
  [...WORDS.keys()]
    .filter(fits)
    .sort((a, b) => b.length - a.length)
    .join('|');

const WEEK = '(?:周|星期|礼拜)';
const WEEKDAYS = '日一二三四五六天';
const WEEKDAY = `[${WEEKDAYS}]`;
const ENGLISH_WEEKDAY = '(?:Mon|Tue|Wed|Thu|Fri|Sat|Sun)';
/** After 下周, 两周 and the like, these are no weekdays: 下周三亚出差 is next week, and 两周一轮 no Monday. */
const AFTER_WEEK = `(?<=[上下每这本隔双\\d一二两三四五六七八九十]个?${WEEK})(?:一起[去吃喝玩看聚爬逛跑]|三亚(?![洲马运])|[一二三四五六]次|(?<=(?<![上下每隔第])[一两三四]个?${WEEK})一[付轮换粒片颗])`;
/** With these, 日 begins a word: 周六日爬山 is on both days, but 周六日语课 isn't. */
const NOT_SUNDAY = '语本料出落常程历报志式用间照剧漫光元期系';
const SEVERAL = `(?=${WEEKDAY}{2})一?二?三?四?五?六?(?:日(?![${NOT_SUNDAY}]))?`;
/** Other weekdays share one 周 only before what is often done on several: 周二四去健身房, but not 周二四川菜 */
const ON_WEEKDAYS =
  '[ ,\\d早晚上去学打练做交还给看吃喝送倒浇遛接带值补复换读跑游健开要提放和休请考停]|$|[中下]午|一起|[加夜]班|[^点级节班楼]{1,2}课|锻炼|瑜|记得|例会|出差|培训|旅游|实习|军训|住院';
/** Behind a number, these tell how many there are in that week: 每周3次, 每周2张卷子, 下周3门考试 */
const NO_WEEKDAY = `[\\d月点:./]|(?:[、到至~-]\\d+)?(?:${COUNTED}|[天日号次个人节场张本篇页杯盒瓶袋箱桶台辆间套栋款堂针粒颗片剂束顿趟遍万千百元]|门(?!诊)|课时|小时|分钟|km)`;

/** 开会30min, but not 开会30mins */
const SHORT_UNIT = '(?:h|min)(?![a-z])';
/** What a number may count with a space before it: 3 天后 */
const UNIT = `天|周|个?(?:小时|钟头|星期|礼拜|月)|[分刻]钟|${SHORT_UNIT}`;
/** 五点差五分, 两点过一刻 */
const MINUTES = `(?:${NUMERAL}分钟?|一刻钟?)`;

/**
 * The ways to write something, and what it is read as: a sign, or words that are looked up here in their turn.
 * Of several that begin at one place, the upper one counts. A group in a pattern has to begin with (?:
 *
 * A word that means another one wherever it stands is a row of READ_AS.
 */
const NOTATIONS: [pattern: string, as: string | ((word: string) => string)][] = [
  // An English name may have several words: @Noodle Bar
  ["@(?:[A-Z][\\w'-]*(?: [A-Z][\\w'-]*)+|[^\\s,。]+)", PLACE],
  // Here a phrase ends, and no other word begins: 九点半夜跑, 每天天台烧烤, 三天后天津出差
  [
    `(?<=点)半(?=夜)|(?<=每)天|(?<=(?:${NUMERAL}|半)个?(?:[天日月年]|${WEEK})[以之]?)后`,
    (end) => end,
  ],
  // The first of two hours is meant: 下午五六点, but not 两三点心得
  [
    '(?:十?(?:一二|二三)|一两|两三|三四|四五|五六|六七|七八|八九|九十)(?=点)(?<=[午晚早天号日][^]*)',
    (hours) => numberAs(hours.slice(0, -1)),
  ],
  [WHOLE_WORDS, WHOLE_WORD],

  // 5 月 20 日, 提前 30 分钟
  [
    `(?:[一-龥]|\\d+) (?=\\d+ [一-龥]|[年月日号点时])|\\d+ (?=${UNIT})`,
    (number) => number.slice(0, -1),
  ],
  // 6月 2日, 6月份二号, 6月份7-9号, 明年 3月5日, but not 六月份三日游
  [
    `(?:(?<=\\d{4}|[今明后])年|月)份?的? ?(?=\\d+月|${NUMERAL}(?:[、到至~-]${NUMERAL})*(?:号|日(?!游|内[^部科])))`,
    (unit) => unit.charAt(0),
  ],
  // 8月 15日游黄山, 8月份5日游泳课, but not 5月份3日游 and 5月份3日游攻略
  ['月份? ?(?=\\d\\d日游[一-龥]|\\d日游[泳戏乐园])', '月'],
  [SHORT_UNIT, (unit) => (unit === 'h' ? '小时' : '分钟')],
  // 个半钟 alone is an hour and a half in Hong Kong.
  [`(?<!${NUMERAL})个半钟头?`, '一个半小时'],
  // 出差三天时间
  ['天时间(?![一-龥])', '天'],
  // 黄山三日游 and 隔两日 are no 3rd and 2nd of the month.
  [`${NUMERAL}[天日](?=游)|(?<=每|隔)(?:${NUMERAL})?日`, (days) => `${days.slice(0, -1)}天`],

  ['(?<=点)半钟(?!楼)', '半'],
  // 10點正開會, 3点左右到, 三点多接孩子, but not 3点多功能厅见
  [
    '[点时分半刻](?:左右|[正多](?=[\\s,。;到去接开集出睇搭食返见看复覆]|$))',
    (end) => end.charAt(0),
  ],
  // 五点差五分, 差一刻5点, 两点过五分
  [
    `${NUMERAL}点差${MINUTES}|(?<=[^一-龥]|[天午上晚早号日一二三四五六])差${MINUTES}${NUMERAL}点`,
    minutesTo,
  ],
  [`点过(?=${MINUTES})`, '点'],
  // In Hong Kong, 五点八个字 is 5:40.
  [`(?<=点)${NUMERAL}个字`, (count) => `${5 * (cnNum(count.slice(0, -2)) ?? 0)}分`],
  // 提前大概半小时, 提前个十分钟, but not 提前个半钟
  ['提前(?:大[概约]|约|个(?!半钟))', '提前'],
  // In Hong Kong, 3.30pm is an hour.
  ['\\.(?=[0-5]\\d ?[AaPp]\\.?[Mm])', ':'],
  ['[AaPp]\\.[Mm]\\.?', (half) => half.replaceAll('.', '')],
  // In Hong Kong, 提我 asks for a reminder.
  ['提我(?![的爸妈])', '提醒我'],
  // 早半小时提醒我
  [`早(?=(?:半|${NUMERAL})个?半?(?:小时|钟头?|分钟?|刻钟|天)提)`, '提前'],

  ['\\b(?:[Tt]omorrow|[Tt]mr)\\b', '明天'],
  // Friday 6pm, Fri食飯, Sun下午, but not Tue/Thu上课, 圣诞节Fri聚餐, Sat和Sun上课 and Sun老师
  [
    `(?<![A-Za-z-]\\.? ?)${ENGLISH_WEEKDAY}(?:[a-z]{0,3}day|r?s)?(?= ?\\d|\\)|(?<=(?:^|[,。;]) ?[A-Za-z]+)(?<!Sun(?! ?[早晚上中下])) ?[一-龥](?!.*${ENGLISH_WEEKDAY}))`,
    (day) => `周${WEEKDAYS.charAt('SunMonTueWedThuFriSat'.indexOf(day.slice(0, 3)) / 3)}`,
  ],
  // 5/19-21出差
  ['(?<=\\d[月/]\\d\\d?[到至~-])\\d\\d?(?![\\d号日月点:/.年次个天])', (day) => `${day}号`],
  // 元月8号, but not 单元月底
  [`元月(?=${NUMERAL})`, '一月'],
  // 逢周五, but not 逢年过节 and 恰逢周五
  [`(?<![恰正适欣重])每?逢(?=${WEEK}|初)`, '每'],
  // 明天大晚上, but not 去浙大晚上听讲座
  ['(?<=[^一-龥]|[今明后]天|[日号一二三四五六])大(?:[早晚]上|中午|半夜)', (part) => part.slice(1)],
  // 半年一次, 每季度交物业费, but not 每季度末
  ['(?<=每)半年|半年(?=一[次付换交])', '六个月'],
  [`每个?季度?(?![度末底初第节]|的(?!${NUMERAL}))`, '每三个月'],
  // 下周周三, 下周，周三, 下个礼拜的礼拜三
  [`[上这本下]个?${WEEK}[的,]?(?=${WEEK}[末${WEEKDAYS}])`, (which) => which.charAt(0)],
  // 下周3, 每周1/3/5
  [
    `(?<![\\d一两])${WEEK}[1-7](?:(?:[、,/]|(?<=每${WEEK}[1-7 .。]+)[ .。])[1-7])*(?!${NO_WEEKDAY})`,
    weekdaysAs,
  ],
  // 周二四跑步, 周一三五, 周六日, 每周二四钢琴课
  [`${WEEK}${SEVERAL}(?=${ON_WEEKDAYS})`, weekdaysAs],
  [`${WEEK}(?:一三五|二四六|六日(?![${NOT_SUNDAY}]))`, weekdaysAs],
  [`${WEEK}(?!${AFTER_WEEK})${WEEKDAY}(?:、${WEEKDAY}(?![点月号个楼人年一]))*`, weekdaysAs],

  // The last of 下周1-3, and of 下周一到五出差, but not of 下周二到四川出差
  [`(?<=${WEEK}[1-7][到至~-])[1-7](?!${NO_WEEKDAY})`, weekdaysAs],
  [`(?<=${WEEK}${WEEKDAY}[到至~-])${WEEKDAY}(?=${ON_WEEKDAYS})`, weekdaysAs],

  // 今晚上8点, but not 今晚上课
  [`[今明每][早晚]上(?= ?${NUMERAL}[点:])`, (part) => part.slice(0, -1)],
  // 明天晚上课, but not 周五晚上课程
  ['晚(?=上[班课线](?![一-龥]))', '晚上'],
  // 明下午3点
  ['明(?=[上中下]午)', '明天'],

  [anyOf((word) => !isInNumbers(word)), wordAs],
  [
    `(?<![月第历初点])(?:${anyOf(isInNumbers)})(?![一二三四五六七八九十点时分月号日年天周星])`,
    wordAs,
  ],
  // 二零二六年, 民国一百一十六年, and the minutes of 16:003M口罩采购
  [
    `(?:[零〇○一二三四五六七八九]{3,4}|一百[零〇○一二三四五六七八九十]*)|(?<=\\d:)[0-5]\\d(?!0)|${NUMERAL}`,
    numberAs,
  ],
];
const PATTERN = new RegExp(NOTATIONS.map(([way]) => `(${way})`).join('|'), 'y');

/**
 * A text in Simplified characters with its signs, and for each unit of it what was typed for it. Of a word
 * that became several, the first one has it all.
 */
export function withSigns(text: string, line = text): { plain: string; typed: string[] } {
  let plain = '';
  const typed: string[] = [];
  for (let at = 0; at < text.length; ) {
    PATTERN.lastIndex = at;
    const match = PATTERN.exec(text);
    const signs = match ? signsOf(match) : text.charAt(at);
    const end = at + (match?.[0].length ?? 1);
    plain += signs;
    typed.push(line.slice(at, end));
    for (let more = 1; more < signs.length; more += 1) typed.push('');
    at = end;
  }
  return { plain, typed };
}

function signsOf([word, ...ways]: RegExpExecArray): string {
  const as = NOTATIONS[ways.findIndex((way) => way !== undefined)]?.[1] ?? '';
  return withSigns(typeof as === 'string' ? as : as(word)).plain;
}

function numberAs(word: string): string {
  const value = cnNum(word) ?? Number.POSITIVE_INFINITY;
  // 3点05, 三点二十, but 十 and 十三 need their 分: 3点十字绣课, 3点十三陵见
  if (/^(?:[0-5]\d|[零〇].|十五|[二三四五]十.?)$/.test(word)) return sign('M', value);
  // Greater numbers are no part of a date.
  return value <= MAX_NUMBER ? sign('N', value) : WHOLE_WORD;
}

function wordAs(word: string): string {
  return WORDS.get(word) ?? word;
}

function weekdaysAs(words: string): string {
  const days = words.replace(/^(?:周|星期|礼拜)/, '').replace(/[ ,./。]/g, '、');
  return days.replace(/[^、]/g, (day) => sign('W', (Number(day) || WEEKDAYS.indexOf(day)) % 7));
}

/** 差一刻5点 is 4点45分. */
function minutesTo(words: string): string {
  const numerals = words.replace('一刻', '15分').match(new RegExp(NUMERAL, 'g')) ?? [];
  const numbers = numerals.map((each) => cnNum(each) ?? 0);
  const [hour = 0, minutes = 0] = words.startsWith('差') ? numbers.reverse() : numbers;
  return `${hour - 1 || 12}点${60 - minutes}分`;
}
