import type { DateText } from '@/base/dates';
import { nextMonthDay } from '@/daily/events/sentence/nextDay';

/** Days that people speak of and that have no page among the festivals. */
const DAYS: readonly (readonly [month: number, day: number, names: string])[] = [
  [1, 10, '警察节'],
  [3, 7, '女生节'],
  [3, 14, '白色情人节、white day'],
  [3, 15, '315、三一五、消费者权益日'],
  [4, 1, '愚人节、april fools day、april fools'],
  [4, 22, '地球日、世界地球日、earth day'],
  [4, 23, '读书日、世界读书日'],
  [5, 12, '护士节、国际护士节、nurses day'],
  [5, 20, '520、五二零'],
  [6, 18, '618、六一八'],
  [8, 19, '医师节、中国医师节'],
  [10, 10, '双十节、双十'],
  [10, 24, '程序员节'],
  [10, 31, '万圣夜、万圣节前夜、halloween'],
  [11, 8, '记者节'],
  [11, 11, '双十一、双11、光棍节、singles day'],
  [12, 12, '双十二、双12'],
  [12, 26, 'boxing day'],
  [12, 31, '跨年、跨年夜'],
];

/** The next day of this name: 双十一. */
export function namedDay(name: string, today: DateText): DateText | null {
  const [month, day] = DAYS.find(([, , names]) => names.split('、').includes(name)) ?? [];
  return month && day ? nextMonthDay(month, day, today) : null;
}
