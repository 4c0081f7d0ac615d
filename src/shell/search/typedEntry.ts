import type { Moment } from '@/base/dates';
import { toHansChars } from '@/base/script/simplified';
import { parseQuickEvent, type QuickEvent } from '@/daily/events/sentence/quickEntry';
import { datesInChinese } from './englishDates';
import { normalize } from './normalize';

/** What somebody typed to have it entered: an event, or without a day a thing to do. */
export interface TypedEntry {
  title: string;
  event: QuickEvent | null;
}

const anyOf = (...patterns: string[]): RegExp => new RegExp(patterns.join('|'), 'i');

/** Asks to enter what stands after it. */
const COMMAND = anyOf(
  '^(?:请|麻烦)?(?:[帮给]我)?(?:记(?:一下|住|得|下|着)|(?:别|不要|唔好)忘(?:记|了)?)[:：,，]?',
  '^(?:新建|添加|新增|加)(?:一?[个条])?(?:日程|行程|待办|提醒)[:：,，]?',
  "^(?:please )?(?:remind me(?: to| about| of| that)?|remember to|don[’']?t forget(?: to)?) ",
  '^(?:add|new|create)(?: an?)? (?:event|to-?do|task|reminder|appointment):?(?: to| for)? ',
);
const ALERT = /提醒我|remind me/i;

/** Tells the day or the hour itself. A festival has a page of its own, on which people look for it. */
const PLAIN = anyOf(
  '[\\d一二三四五六七八九十两半正腊冬][月日号点时:/.-]|\\d[ap]m|[初廿]',
  '周|星期|礼拜|[今明后][天日晚早]|每|后$|月[底末]',
);

const QUESTION = anyOf(
  '[?？吗嘛]|[呢没]$|什么|怎|哪|谁|多[少久大远]|(?<!十)几[点号时天月日岁年]|周几',
  '(.)[不没]\\1|有没有|[是能可]否|可以|适[合宜]',
  '^(?:what|when|where|who|why|which|how|is|are|am|was|will|does|do|can|should)s?\\b',
  '\\b(?:when|where|what)$',
);

/** What the app itself tells of a day: whoever names it wants to read it. */
const TOLD = anyOf(
  '[黄皇农阴阳公日万月佛道]历|民国|通[胜书]|(?<!便)宜|忌(?!日)|吉[日时利凶]|好日子|干支|时辰',
  '财神|方位|五行|太岁|飞星|八字|塔罗|[运卦](?![动输行营])|[求抽灵解]签|[梦做]梦|梦[见到]',
  '星座|.座$|生肖|属相|^属|节[气日]?$|放假|假期|[连长]假|调休|补班|日[出落]|天[气黑亮]',
  '倒数|倒计时|还有|距离|^有?(?:事|空|安排|日程|行程|计划|待办|提醒|记事|日记|闹钟)情?$',
  // For these people ask whether the day is a good one.
  '^(?:结婚|嫁娶|领证|订婚|提亲|搬家|搬新家|入宅|乔迁|开业|开张|开市|动土|装修|安床|理发|剪头发?)$',
  '^(?:出行|出门|出远门|祭祀|祈福|拜拜|上香|拜神)$',
  '\\b(?:holiday|days?|lucky|auspicious|zodiac|sign|horoscope|moon|lunar|calendar|almanac)\\b',
  '\\b(?:weather|countdown|agenda|schedule|events?|plans?)\\b',
);

/** Whoever pastes a whole page enters nothing. */
const LONGEST = 100;

/** Null for whoever asks something, or only names a day or a thing. */
export function typedEntry(typed: string, now: Moment): TypedEntry | null {
  if (typed.length > LONGEST || QUESTION.test(normalize(typed))) return null;
  const simplified = toHansChars(typed);
  const wantsAlert = ALERT.test(simplified);
  const [command = ''] = COMMAND.exec(simplified) ?? [];
  const event = parseQuickEvent(withChineseDay(typed.slice(command.length)), now);
  const { title, recognized, repeat, allDay, repeatUntil } = event;
  const name = normalize(title);
  // A sentence that only tells the time has got a title that isn't its own.
  const isOwn = typed.includes(title.split(' ')[0] ?? '');
  const isNamed = isOwn && name.length > 1 && !recognized.some((part) => part.includes(title));
  if (!isNamed || TOLD.test(name)) return null;
  const hasDay = !event.dayUnknown && (event.date !== now.date || !event.allDay || wantsAlert);
  const isDated =
    (hasDay || event.start !== undefined) &&
    recognized.some((part) => PLAIN.test(toHansChars(part)));
  // Who drinks water each day has a habit.
  const isHabit = repeat === 'daily' && allDay && !repeatUntil;
  if (isDated && !isHabit) {
    return { title, event: wantsAlert ? { ...event, remind: event.remind ?? 0 } : event };
  }
  return command || wantsAlert ? { title, event: null } : null;
}

/** In words: "day after tomorrow". */
const LONGEST_DAY = 4;

/** "lunch with Sam on Friday" as the reader of sentences takes it, which knows Chinese days alone. */
function withChineseDay(typed: string): string {
  const words = typed
    .replace(/\bat (?=\d)|(?<=\d) (?=[ap]m\b)/gi, '')
    .trim()
    .split(/\s+/);
  for (let length = LONGEST_DAY; length > 0; length -= 1) {
    for (let from = 0; from + length <= words.length; from += 1) {
      const phrase = normalize(words.slice(from, from + length).join(' '));
      const day = datesInChinese(phrase);
      if (day === phrase || /[a-z]/.test(day)) continue;
      const before = words.slice(0, from).join(' ');
      const after = words.slice(from + length).join(' ');
      return `${day} ${before.replace(/\b(?:on|by|this|for)$/i, '')} ${after.replace(/^to /i, '')}`;
    }
  }
  return typed;
}
