import { ASKED_MATTERS } from '../matters/matters';
import { anyOf, latin } from '../words/patterns';

const QUESTION = anyOf(
  '[?？吗嘛]|[呢没]$|什么|怎|如何|哪|谁|多[少久大远]|(?<!十)几[点号时天月日岁年]|有几|[周初]几',
  '还是|[是能可]否|可以|适[合宜]|(?:意思|日子)$',
  '^(?:what|when|where|who|why|which|how|is|are|am|was|will|does|do|did|can|should|if)s?(?![a-z])|\\bwhen$',
  latin('pinyin, meaning, best, better, good (?:day|date|time)'),
);

/** 晚上太吵, 不想被吵醒, 别再提醒 */
const COMPLAINT = anyOf(
  '太[吵亮暗小大慢多烦难]|[刺晃]眼|不想|别老|没有?声|[没不]响',
  '(?:别|不要?|取消|关[掉闭]?)再?(?:提醒|吵)',
  latin('didnt, doesnt, isnt, wont, cant, never'),
);

/** 把会议改到周四 is about something that has been entered. */
const CHANGE = anyOf(
  '改成|(?:改|挪|推迟|提前)到|取消了?$|把.*(?:闹钟|提醒|日程|通知)',
  '^(?:move|cancel|reschedule|change) .*\\b(?:to|event|appointment|meeting)(?![a-z])',
);

/** Whether a normalised text asks for something rather than telling it. */
export const isAsking = (text: string): boolean =>
  [QUESTION, COMPLAINT, CHANGE].some((pattern) => pattern.test(text));

const ALMANAC = anyOf(
  '[黄皇农阴阳公日万月佛道民]历(?!的?生日)|民国|通[胜书]|(?<!便)宜|忌(?!日)|吉[日时利凶]|好日子',
  '干支|时辰|星宿|建除|纳音|九星|胎神|彭祖|[吉凶]神|煞|旬空|[日月]柱|贵人|财[神位]|方位|五行|太岁|飞星',
  latin('almanac, tung shing, tong shu, huang ?li, lunar, calendar, lucky, auspicious, clash'),
);

const FORTUNE = anyOf(
  '八字|塔罗|[运卦](?![动输行营])|[求抽灵解]签|[梦做]梦|梦[见到]|星座|.座$|生肖|属相|^属',
  latin('zodiac, sign, horoscope'),
  // "june 21 cusp", "leo or virgo august 23", "mars in my house"
  '^cusp$|^\\w+ or \\w+$|^(?!.*\\b(?:party|dinner)).* in(?: my)? house$',
);

const DAYS_OFF = anyOf(
  '节[气日]?$|放假|假期|[连长]假|调休|补班',
  latin('festivals?, holiday, days?'),
);

const SKY = anyOf(
  '日[出落]|天[气黑亮]|下[雨雪]|限[行号]|^满月$|月亮',
  latin('weather, sunrise, sunset, rain, snow, moon'),
);

/** What the app has of the user's own, and how it shows it. */
const OWN = anyOf(
  '^有?(?:事|空|安排|日程|行程|计划|待办|提醒|记事|日记)情?$|(?:闹钟|清单|(?<![生忌念])日)$',
  '早报|倒数|倒计时|还有|距离|^历史|^出生|^born\\b|^birthdays(?![a-z])',
  latin('countdown, agenda, schedule, events?, plans?, alarm, wake me up, morning brief'),
  '^remind me$|^字.{0,2}[大小]',
  // 周一放最前面
  '^一?周|^[想让把放排在到当作为改成\\s]*(?:第一[天个列位]?$|开头|最[前左])|\\bfirst$|^start week|\\bweek starts?\\b',
);

/** Nothing reminds more than once a day, and fast days have reminders of their own. */
const TOO_OFTEN = anyOf(
  '[每隔][一两二三四半几\\d]?个?(?:小时|钟头|分钟)|\\bevery ?(?:\\w+ ?)?(?:hour|minute)s?\\b',
  '初一[和、]?十五',
);

/** For these people ask whether the day is a good one. */
const MATTER = new RegExp(`^(?:${ASKED_MATTERS.flatMap(({ called }) => called).join('|')})$`);

/** Whether the app itself tells of what was named beside a day, so that whoever names it wants to read it. */
export const isTold = (name: string): boolean =>
  [ALMANAC, FORTUNE, DAYS_OFF, SKY, OWN, TOO_OFTEN, MATTER].some((pattern) => pattern.test(name));
