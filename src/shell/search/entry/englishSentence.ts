import { datesInChinese } from '../englishDates';
import { normalize } from '../normalize';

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

const withChineseHours = (typed: string): string =>
  typed
    .replace(/(?:\bat )?\b(\d{1,2})(:\d\d)? ?([ap])m\b/gi, (_, hour, minutes = '点', half) => {
      const part = /p/i.test(half) ? '下午' : hour === '12' ? '凌晨' : '早上';
      return part + hour + minutes;
    })
    .replace(/\btonight\b/gi, '今晚')
    .replace(/(?:\bat |(?<=今晚 ))(\d{1,2})(?![\d:a-z点])/gi, '$1点')
    .replace(/\bat (?=\d)/gi, '');
