import type { Moment } from '@/base/dates';
import { toHansChars } from '@/base/script/simplified';
import { resolveName } from '@/daily/calendar/festivals/festivals';
import { parseQuickEvent, type QuickEvent } from '@/daily/events/sentence/quickEntry';
import { spokenParts } from '../words/clauses';
import { normalize } from '../words/normalize';
import { anyOf } from '../words/patterns';
import { inChineseTerms } from './englishSentence';
import { isAsking, isTold } from './notEntered';
import { spokenToApp } from './spokenToApp';

/** What somebody typed to have it entered: an event, or without a day a thing to do. */
export interface TypedEntry {
  title: string;
  event: QuickEvent | null;
  /** Nothing else can be meant; 国庆去云南 may also ask about the festival, and 买牛奶 about a dream. */
  isSure: boolean;
}

/** Whoever pastes a whole page enters nothing. */
const LONGEST = 100;

/** Null for whoever asks something, or only names a day or a thing. */
export function typedEntry(typed: string, now: Moment): TypedEntry | null {
  const parts = [typed, ...spokenParts(typed)];
  if (typed.length > LONGEST || parts.some((part) => isAsking(normalize(part)))) return null;
  const { said, isCommand, wantsAlert } = spokenToApp(typed);
  const { dayUnknown, ...event } = parseQuickEvent(inChineseTerms(said), now);
  const { title, recognized, repeat, allDay, repeatUntil } = event;
  const name = normalize(title);
  // A sentence that only tells the time has got a title that isn't its own.
  const isOwn = said.includes(title.split(/[ ，,]/)[0] ?? '');
  const isNamed = isOwn && name.length > 1 && !recognized.some((part) => part.includes(title));
  // An interval that isn't read would be lost.
  const isLost = !event.interval && INTERVAL.test(normalize(typed));
  if (!isNamed || isLost || (repeat === 'none' && isTold(name))) return null;

  const isThing = THING.test(name);
  // Who drinks water each day has a habit, and what is said of today may be anything.
  const isHabit = repeat === 'daily' && !repeatUntil;
  const isVague = allDay && (isHabit || TODAY.test(typed)) && !isThing && !isCommand;
  if ((event.start || !dayUnknown) && !isVague) {
    const isSure = isCommand || recognized.map(toHansChars).some(isPlain);
    const remind = event.remind ?? (wantsAlert ? 0 : null);
    return { title, event: { ...event, remind }, isSure };
  }
  return isCommand || isThing ? { title, event: null, isSure: isCommand } : null;
}

/** What one has to do with money and with things, but not 买房, 交通 or 还有. */
const PAYING = '交(?![易通友往流])|缴|付|还(?![有是原能会没愿剩])|订(?![婚阅])';
const FETCHING = '买(?![卖房车家])|取(?![名消])|寄|领(?!证)|洗(?![头澡])|预[约订]';
const ERRANDS = '报[税销]|抢票|续费|打(?:疫苗|针)|接(?:孩子|娃)|给.+打电话';

/** Names what one has to do. */
const THING = anyOf(
  `^[去要得该]*(?:(?:${PAYING}|${FETCHING}).|${ERRANDS})`,
  // Only whoever reminds others has this left in the title.
  '^提醒..',
  '^(?:buy|pay|call|pick up|renew|mail|wash) .',
);

const TODAY = /今[天日]|today/i;

/** 每三个月, "every 3 months", "every other week" */
const INTERVAL = anyOf(
  '每隔?[两二三四五六七八九十\\d]+个?[天周月年]',
  '\\bevery ?(?:\\d+|other|second) ?(?:day|week|month|year)',
);

const DAY_OR_HOUR = anyOf(
  '[\\d一二三四五六七八九十两半][月日号点时:/.-]',
  '周|星期|礼拜|[今明后][天日晚早]|每|后$|月[底末]',
);

/** Tells the day or the hour itself. A festival has a page of its own, on which people look for it: 二月二. */
const isPlain = (part: string): boolean => DAY_OR_HOUR.test(part) && !resolveName(part);
