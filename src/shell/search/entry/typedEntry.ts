import type { Moment } from '@/base/dates';
import { toHansChars } from '@/base/script/simplified';
import { resolveName } from '@/daily/calendar/festivals/festivals';
import { parseQuickEvent, type QuickEvent } from '@/daily/events/sentence/quickEntry';
import { ASKED_MATTERS } from '../matters/matters';
import { spokenParts } from '../words/clauses';
import { normalize } from '../words/normalize';
import { inChineseTerms } from './englishSentence';

/** What somebody typed to have it entered: an event, or without a day a thing to do. */
export interface TypedEntry {
  title: string;
  event: QuickEvent | null;
  /** Nothing else can be meant; 国庆去云南 may also ask about the festival, and 买牛奶 about a dream. */
  isSure: boolean;
}

const anyOf = (...patterns: string[]): RegExp => new RegExp(patterns.join('|'), 'i');

/** Asks to enter what stands after it. */
const COMMAND = anyOf(
  '^(?:请|麻烦)?(?:[帮给]我)?(?:记(?:一下|住|得|下|着)|(?:别|不要|唔好)忘(?:记|了)?)[:：,，]?',
  '^(?:新建|添加|新增|加)(?:一?[个条])?(?:日程|行程|待办|提醒)[:：,，]?|^待办[:：]|^(?:提|[叫喊]醒?)我',
  "^(?:please )?(?:remind me(?: to| about| of| that)?|remember to|don[’']?t forget(?: to)?) ",
  '^(?:i )?(?:need|have|got) to |^to-?do:? (?!lists?\\b)',
  '^(?:add|new|create)(?: an?)? (?:event|to-?do|task|reminder|appointment):?(?: to| for)? ',
);
/** 你给我, 帮我, 麻烦你 */
const TO_APP = '(?:[请請]|麻[烦煩])?你?(?:[帮幫给給替]我|[帮幫]忙)?';
const NOTED = '(?:[记記](?:一下|住)|[记記存](?:上|[着著]|下[来來]?))';
const NOT_FORGOTTEN = '(?:可|千万|千萬)?(?:[别別]|不要)(?:[给給]|[让讓]我)?忘(?:[记記]|了)?';
const SOFTENED = '[啊哈呀吧哦]*';
/** What people say to the app beside what it is to enter. */
const ASIDE = new RegExp(
  [
    // 三月十号考试给我记上, 明天交电费，别忘了, 没米了，记一下买米
    `[,，。\\s]*${TO_APP}(?:${NOTED}|${NOT_FORGOTTEN})${SOFTENED}(?=$|[,，。])`,
    `(?<=[,，。\\s])${TO_APP}(?:[记記]一下|${NOT_FORGOTTEN})`,
    // 后天接人，到时候你提醒我一下啊
    '[,，\\s]*(?:到[时時]候?|[记記]得|麻[烦煩]|[请請]|你)+(?=提醒我)',
    `(?<=提醒我(?:一下)?)${SOFTENED}$`,
  ].join('|'),
  'g',
);
/** 八点叫我起床, 提前一周跟我说 */
const CALLS =
  /(?:[记記]得|到[时時]候?)[叫喊]我|(?<=[点點分时時后後早晚上天])[叫喊]我(?=.)|(?<=提前.{1,5})(?:[叫喊]我|跟我[说說]|告[诉訴]我)/;
const ALERT = /提醒我|^(?:提|[叫喊]醒?)我|remind me/i;

const DAY_OR_HOUR = anyOf(
  '[\\d一二三四五六七八九十两半][月日号点时:/.-]',
  '周|星期|礼拜|[今明后][天日晚早]|每|后$|月[底末]',
);

/** Tells the day or the hour itself. A festival has a page of its own, on which people look for it: 二月二. */
const isPlain = (part: string): boolean => DAY_OR_HOUR.test(part) && !resolveName(part);

/** Names what one has to do. */
const THING = anyOf(
  '^[去要得该]*(?:买(?![卖房车家])|交(?![易通友往流])|缴|付|还(?![有是原能会没愿剩])|取(?![名消])|寄|领(?!证)|订(?![婚阅])).',
  '^[去要得该]*(?:报[税销]|抢票|预[约订].|洗(?![头澡]).|续费|打(?:疫苗|针)|接(?:种|孩子|娃)|给.+打电话)',
  // Only who reminds others has this left in the title.
  '^提醒..',
  '^(?:buy|pay|call|pick up|renew|mail|wash) .',
);

const QUESTION = anyOf(
  '[?？吗嘛]|[呢没]$|什么|怎|如何|哪|谁|多[少久大远]|(?<!十)几[点号时天月日岁年]|有几|[周初]几',
  '(?:别|不要?|不用|取消|关[掉闭]?|停止?)再?(?:提醒|吵)|没有?声|[没不]响',
  // Complaints and wishes: 晚上太吵, 不想被吵醒, 把会议改到周四.
  '太[吵亮暗小大慢多烦难]|烦死|[刺晃]眼|不想|别老|改成|(?:改|挪|推迟|提前)到|取消了?$|把.*(?:闹钟|提醒|日程|通知)',
  '^(?:move|cancel|reschedule|change) .*\\b(?:to|event|appointment|meeting)(?![a-z])',
  '\\b(?:didnt|doesnt|isnt|wont|cant|never|every (?:other|second)|early|earlier)\\b',
  '还是|\\blong weekend|[是能可]否|可以|适[合宜]|(?:时间|拼音|意思|日子)$',
  '\\b(?:better|best|good (?:day|date|time|week|weekend|month))\\b',
  '^(?:what|when|where|who|why|which|how|is|are|am|was|will|does|do|can|should|if)s?(?![a-z])|(?<![a-z])(?:ok|okay)$',
  '\\b(?:when|where|what)$|\\b(?:pinyin|meaning)\\b',
);

/** What the app itself tells of a day: whoever names it wants to read it. */
const TOLD = anyOf(
  '[黄皇农阴阳公日万月佛道民]历(?!的?生日)|民国|通[胜书]|(?<!便)宜|忌(?!日)|吉[日时利凶]|好日子|干支|时辰',
  '星宿|建除|纳音|九星|胎神|彭祖|[吉凶]神|煞|旬空|[日月]柱|贵人',
  '财[神位]|方位|五行|太岁|飞星|八字|塔罗|[运卦](?![动输行营])|[求抽灵解]签|[梦做]梦|梦[见到]',
  '星座|.座$|生肖|属相|^属|节[气日]?$|放假|假期|[连长]假|调休|补班|日[出落]|天[气黑亮]|下[雨雪]|限[行号]',
  '早报|倒数|倒计时|还有|距离|^有?(?:事|空|安排|日程|行程|计划|待办|提醒|记事|日记)情?$|(?:闹钟|清单|(?<![生忌念])日)$',
  // Nothing reminds more than once a day, and fast days have reminders of their own.
  '[每隔][一两二三四半几\\d]?个?(?:小时|钟头|分钟)|\\bevery ?(?:\\w+ ?)?(?:hour|minute)s?\\b|初一[和、]?十五',
  '^满月$|月亮|^历史|^出生|^born\\b',
  // 周一放最前面
  '^字.{0,2}[大小]|^一?周|^[想让把放排在到当作为改成\\s]*(?:第一[天个列位]?$|开头|最[前左])|\\bfirst$|^start week',
  // For these people ask whether the day is a good one.
  `^(?:${ASKED_MATTERS.flatMap(({ called }) => called).join('|')})$`,
  '^birthdays(?![a-z])|\\b(?:wake me up|tung shing|tong shu|festivals?|holiday|days?|lucky|auspicious|clash|zodiac|sign|horoscope|moon|lunar|calendar|almanac|huang ?li|alarm)\\b',
  // "june 21 cusp", and "leo or virgo august 23"
  '^cusp$|^\\w+ or \\w+$|^(?!.*\\b(?:party|dinner)).* in(?: my)? house$',
  '\\b(?:weather|sunrise|sunset|rain|snow|week starts?|brief time|morning brief|countdown|agenda|schedule|events?|plans?)\\b|^remind me$',
);

/** Whoever pastes a whole page enters nothing. */
const LONGEST = 100;

/** Null for whoever asks something, or only names a day or a thing. */
export function typedEntry(spoken: string, now: Moment): TypedEntry | null {
  const isQuestion = (part: string) => QUESTION.test(normalize(part));
  if (spoken.length > LONGEST || [spoken, ...spokenParts(spoken)].some(isQuestion)) return null;
  const typed = spoken.replace(ASIDE, '').replace(CALLS, '提醒我');
  const simplified = toHansChars(typed);
  const wantsAlert = ALERT.test(simplified);
  const [command = ''] = COMMAND.exec(simplified) ?? [];
  const { dayUnknown, ...event } = parseQuickEvent(
    inChineseTerms(typed.slice(command.length)),
    now,
  );
  const { title, recognized, repeat, allDay, repeatUntil } = event;
  const name = normalize(title);
  // A sentence that only tells the time has got a title that isn't its own.
  const isOwn = typed.includes(title.split(/[ ，,]/)[0] ?? '');
  const isNamed = isOwn && name.length > 1 && !recognized.some((part) => part.includes(title));
  // An interval that isn't read would be lost.
  const isLost = !event.interval && INTERVAL.test(normalize(typed));
  if (!isNamed || isLost || (repeat === 'none' && TOLD.test(name))) return null;

  const isThing = THING.test(name);
  const isAsked = command !== '' || wantsAlert || typed !== spoken;
  // Who drinks water each day has a habit, and what is said of today may be anything.
  const isHabit = repeat === 'daily' && !repeatUntil;
  const isVague = allDay && (isHabit || TODAY.test(simplified)) && !isThing && !isAsked;
  if ((event.start || !dayUnknown) && !isVague) {
    const isSure = isAsked || recognized.map(toHansChars).some(isPlain);
    const remind = event.remind ?? (wantsAlert ? 0 : null);
    return { title, event: { ...event, remind }, isSure };
  }
  return isAsked || isThing ? { title, event: null, isSure: isAsked } : null;
}

const TODAY = /今[天日]|today/i;
/** 每三个月, "every 3 months" */
const INTERVAL =
  /每隔?[两二三四五六七八九十\d]+个?[天周月年]|\bevery ?\d+ ?(?:day|week|month|year)/;
