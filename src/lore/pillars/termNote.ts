import type { Lang } from '@/base/language/lang';
import { gregorianDateOf } from '@/daily/birthdays/birth/birth';
import { termsByClock } from '@/daily/birthdays/birth/solarTerms';
import { dayInfo } from '@/daily/calendar/dayInfo';
import { nameIn } from '@/daily/calendar/englishNames';
import type { NatalPillars } from './natal';

interface Term {
  /** In the language of the text. */
  name: string;
  time: string;
  /** It begins the year, too. */
  opensYear: boolean;
}

const TEXTS = {
  zh: {
    differs: ({ name, time, opensYear }: Term, isThatDay: boolean, isBefore: boolean) =>
      `${isThatDay ? '出生那天' : '出生第二天'} ${time} 交${name}，出生在这之${isBefore ? '前' : '后'}，所以${opensYear ? '年柱和月柱' : '月柱'}跟日历上的不同：日历按天换，八字按时刻换。`,
    unsure: ({ name, time, opensYear }: Term, assumed?: string) =>
      `出生那天 ${time} 交${name}，在这之前和之后出生，${opensYear ? '年柱和月柱' : '月柱'}不同，这里按${assumed ? ` ${assumed} ` : '正午'}排。`,
  },
  en: {
    differs: ({ name, time, opensYear }: Term, isThatDay: boolean, isBefore: boolean) =>
      `The solar term ${name} began at ${time} ${isThatDay ? 'that day' : 'the next day'}, ${isBefore ? 'after' : 'before'} this birth. So the ${opensYear ? 'year and month pillars differ' : 'month pillar differs'} from the calendar, where pillars change for the whole day.`,
    unsure: ({ name, time, opensYear }: Term, assumed?: string) =>
      `The solar term ${name} began at ${time} that day: ${opensYear ? 'the year and month pillars differ' : 'the month pillar differs'} before and after it. This chart is cast for ${assumed ?? 'noon'}.`,
  },
};

/**
 * Why a chart has another year or month than the calendar has on the day of the birth, or may have one where the
 * hour isn't known. Null where neither is so.
 */
export function termNote({ input, year, month, hour }: NatalPillars, lang: Lang): string | null {
  const born = gregorianDateOf(input);
  const { ganZhi } = dayInfo(born);
  const differs = ganZhi.year !== year.ganZhi || ganZhi.month !== month.ganZhi;
  // Months begin with every second term. Where clocks are ahead of China's, it may be the next day by then.
  const term = termsByClock(input).find(({ date }, index) => index % 2 === 0 && date >= born);
  if (!term) return null;
  const isThatDay = term.date === born;
  const told = { ...term, name: nameIn(lang, term.name), opensYear: term.name === '立春' };
  if (!hour && isThatDay) return TEXTS[lang].unsure(told, input.assumedTime);
  const isBefore = !isThatDay || input.time <= term.time;
  return differs ? TEXTS[lang].differs(told, isThatDay, isBefore) : null;
}
