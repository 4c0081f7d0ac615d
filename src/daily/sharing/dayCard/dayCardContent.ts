import type { DateText } from '@/base/dates';
import { dayLuckOf } from '@/daily/calendar/almanac/dayAlmanac';
import { dayInfo } from '@/daily/calendar/dayInfo';
import { festivalInfo, festivalsOnDate } from '@/daily/calendar/festivals/festivals';

/** What the card of a day says, all of it in Chinese. */
export interface DayCardContent {
  /** "2025 年 10 月 · 星期一" */
  head: string;
  /** The day of the month. */
  day: string;
  lunar: string;
  /** The three pillars, each with its 年, 月 or 日. */
  ganZhi: string;
  /** Festivals and the solar term. */
  tags: readonly string[];
  /** What nature does in these days. */
  wuHou: string | null;
  dayOff: '休' | '班' | null;
  yi: readonly string[];
  ji: readonly string[];
  /** The beginning of a poem about one of the festivals. */
  poem: { line: string; author: string; title: string } | null;
}

const MOST_YI = 6;
const MOST_JI = 4;

export function dayCardContent(date: DateText): DayCardContent {
  const { year, month, day, weekdayText, lunar, ganZhi, wuHou, dayOff } = dayInfo(date);
  const { yi, ji } = dayLuckOf(date);
  const tags = festivalsOnDate(date);
  return {
    head: `${year} 年 ${month} 月 · 星期${weekdayText}`,
    day: String(day),
    lunar: lunar.monthText + lunar.dayText,
    ganZhi: `${ganZhi.year}年 ${ganZhi.month}月 ${ganZhi.day}日`,
    tags,
    wuHou,
    dayOff: dayOff && (dayOff.type === 'holiday' ? '休' : '班'),
    yi: firstOf(yi, MOST_YI),
    ji: firstOf(ji, MOST_JI),
    poem: poemOf(tags),
  };
}

/** The first of a day's activities. One more is named as well: it may be 馀事勿取, which 等 would contradict. */
function firstOf(names: readonly string[], most: number): readonly string[] {
  if (names.length <= most + 1) return names;
  return [...names.slice(0, most - 1), `${names[most - 1]}等`];
}

function poemOf(tags: readonly string[]): DayCardContent['poem'] {
  const [poem] = tags.flatMap((name) => festivalInfo(name)?.poem ?? []);
  if (!poem) return null;
  const [first = ''] = poem.text.split('\n');
  // A verse that the next one ends stands alone here.
  return { line: first.replace(/，$/, ''), author: poem.author, title: poem.title };
}
