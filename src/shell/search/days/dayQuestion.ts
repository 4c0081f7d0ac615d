import { anyOf, latin } from '../words/patterns';
import { withoutQuestion } from '../words/questions';
import { asksForWork } from './workAsked';

/** What a text asks about a day. */
interface DayQuestion {
  /** The text without it: what is left may name the day. */
  asked: string;
  /** Which day it is is all the question, whatever else it says: 正月初八开工是几号 */
  isAsked: boolean;
  /** No day is named, so that today is meant: 农历几号 */
  isToday: boolean;
}

export function dayQuestion(text: string): DayQuestion {
  if (WHOLE_MONTH.test(text)) return { asked: text, isAsked: false, isToday: false };
  const asked = text.replace(OF_A_DAY, ' ');
  const isAsked = WHICH_DAY.test(text) && !GOOD_DAY.test(text);
  const isAlone = !OF_SOMEBODY.test(text) && !asksForWork(text) && withoutQuestion(asked) === '';
  return { asked, isAsked, isToday: isAsked && isAlone };
}

const WHICH_DAY = anyOf(
  '几[号月九伏]|周几|哪一?[天日]|什么节气|下一?个节气|[公阳农阴]历(?:是?多少|呢|$)',
  'solar term|(?:in|to) (?:the )?(?:lunar|chinese)|weekday|day of the week',
  'what(?:s| is| was| will)?(?: the)?(?: lunar)? (?:day|date)',
);
/** 我生日是农历几号 doesn't ask about today. */
const OF_SOMEBODY = /生日|birthday/;
/** 15号以后哪天搬家好 looks for one that suits. */
const GOOD_DAY = /哪一?[天日].*(?:[好宜吉能]|适合|可以)/;
/** 下个月有几个节气 doesn't ask about its first day. */
const WHOLE_MONTH = /[下这本]个?(?:月|周)(?![一二三四五六日天末底初\d])/;

/** What people ask about a day, and what the page of the day tells. */
const OF_A_DAY = new RegExp(
  [
    // Which day it is in the other calendar
    '[公阳国西新]历|[农阴旧]历(?![正一二三四五六七八九十冬腊闰\\d]|初(?!几))|换算|转换?',
    latin(
      '(?:lunar|chinese)(?! (?:n|va)), calendar, western, gregorian, solar, normal, converted, convert',
    ),
    // Whether it is free, and what is open
    '上?(?:什么)?班|放了?几?天?假?|[连假]假|假期|调休|补班?|休[息假]?|银行|商店|超市|邮局|开门|营业',
    latin(
      'public, holidays?, off, work, working, people, china, offices?, shops?, banks?, closed, open',
    ),
    // What else it is
    '什么(?:日子|节[日气]?)|节(?:日(?!期)|气)|下一?个(?=节气|初|十五)|几九|几伏|月相|(?:晚上)?月亮圆?',
    latin('festivals?, (?:solar )?terms?, moon, phase, week ?day'),
    // How far away it is
    '倒计时|倒数|距?离(?:今天|现在)|相[隔差]|从|还?剩',
    latin('countdown, dates?, days?, weeks?, months, far, away, left, between, next, now'),
    // What one has to do then
    '有事|[做干]了?(?!支)|安排|日程|事情?',
    latin('anything, plans?, planned, free, busy, events?, schedule, agenda, am'),
    // Who was born then, and what is said beside it all
    '[我你他她它]们?|出?生[日的]?|那一?天|当天|具体|到底|应该|大概',
    latin('born, birthdays?, exactly, fall, falls'),
  ].join('|'),
  'g',
);
