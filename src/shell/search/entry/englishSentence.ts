import { datesInChinese } from '../days/englishDates';
import { normalize } from '../words/normalize';

/** In words: "day after tomorrow". */
const LONGEST_DAY = 4;

/**
 * An English sentence with its day and hour as the reader of sentences knows them, which reads Chinese alone:
 * "lunch with Sam on Friday at 1 pm" is "周五 lunch with Sam 下午1点".
 */
export function inChineseTerms(typed: string): string {
  const words = withChineseHours(typed).trim().split(/\s+/);
  for (let length = LONGEST_DAY; length > 0; length -= 1) {
    for (let from = 0; from + length <= words.length; from += 1) {
      const phrase = normalize(words.slice(from, from + length).join(' '));
      const day = datesInChinese(phrase);
      if (day === phrase || /[a-z]/.test(day)) continue;
      const before = words.slice(0, from).join(' ');
      const after = words.slice(from + length).join(' ');
      const each = /\bevery$/i.test(before) ? '每' : '';
      return `${each}${day} ${before.replace(/\b(?:on|by|this|for|every)$/i, '')} ${after.replace(/^to /i, '')}`;
    }
  }
  return words.join(' ');
}

const CLOCK = '(\\d{1,2})(?:[:.](\\d\\d))?';
const HALF = ' ?([ap])m\\b';
const RANGE = new RegExp(`(?:\\bfrom )?\\b${CLOCK} ?(?:to|till|until|[-–]) ?${CLOCK}${HALF}`, 'gi');
const HOUR = new RegExp(`(?:\\bat )?\\b${CLOCK}${HALF}`, 'gi');

const DAY = '(?:sun|mon|tues|wednes|thurs|fri|satur)day';
/** "On Wednesdays" is every Wednesday. */
const EACH = new RegExp(`(?<!\\bworking )\\b(?:on )?(${DAY})s\\b`, 'gi');
const ORDINALS = ['first', 'second', 'third', 'fourth'];
/** "On the first Monday of every month" */
const NTH_OF_MONTH = new RegExp(
  `\\b(?:on )?(?:the )?(${ORDINALS.join('|')}|last) (${DAY}) (?:of|in) (?:every|each) month\\b`,
  'gi',
);

const withChineseHours = (typed: string): string =>
  typed
    // "10 to 2pm" begins in the morning.
    .replace(RANGE, (_, from, minutes, to, more, half) => {
      const isSameHalf = from % 12 <= to % 12;
      return `${clock(from, minutes, isSameHalf ? half : 'a')}-${clock(to, more, half)}`;
    })
    .replace(HOUR, (_, hour, minutes, half) => clock(hour, minutes, half))
    .replace(/\bin (\d+) (hour|minute|min)s?\b(?: to\b)?/gi, (_, count, unit) =>
      /h/i.test(unit) ? `${count}小时后` : `${count}分钟后`,
    )
    .replace(/\b(?:on )?the (\d+)(?:st|nd|rd|th) (?:of )?(?:every|each) month\b/gi, '每月$1号')
    .replace(NTH_OF_MONTH, (_, nth, day) => {
      const place = ORDINALS.indexOf(nth.toLowerCase()) + 1;
      return `每月${place ? `第${place}个` : '最后一个'}${datesInChinese(day.toLowerCase()).trim()}`;
    })
    .replace(/\bevery ?day\b|\bdaily\b/gi, '每天')
    .replace(EACH, 'every $1')
    .replace(/\b(?:at )?noon\b/gi, '中午12点')
    .replace(/\btonight\b/gi, '今晚')
    .replace(/(?:\bat |(?<=今晚 ))(\d{1,2})(?![\d:a-z点])/gi, '$1点')
    .replace(/\bat (?=\d)/gi, '');

function clock(hour: string, minutes: string | undefined, half: string): string {
  const part = /p/i.test(half) ? '下午' : hour === '12' ? '凌晨' : '早上';
  return `${part}${hour}${minutes ? `:${minutes}` : '点'}`;
}
