import type { DateText, TimeText } from '@/base/dates';
import { ZHI } from '@/daily/calendar/ganZhi';
import { type LunarHour, lunarHourOf } from '@/daily/calendar/hours/lunarHour';
import { LUNAR_DAY_NAMES, LUNAR_MONTH_NAMES } from '@/daily/calendar/lunarMonths';

/** Where the count around the six positions has come to at each step. */
export interface XiaoLiuRenCount {
  basis: LunarHour;
  month: Position;
  day: Position;
  /** The last step, which is the answer. */
  hour: Position;
}

export type Position = (typeof POSITIONS)[number];

/** In the order in which they are counted, each with its traditional verse and what it says today. */
const POSITIONS = [
  {
    name: '大安',
    verdict: '吉',
    verse: '大安事事昌，求财在坤方，失物去不远，宅舍保安康。',
    plain: '平平稳稳。守着手上的就好，不必赶；找东西，多半就在附近。',
  },
  {
    name: '留连',
    verdict: '凶',
    verse: '留连事难成，求谋日未明，官事只宜缓，去者未回程。',
    plain: '事情拖着走，容易反复。耐心等等，别催得太紧；看病、寻人、有期限的事可等不得。',
  },
  {
    name: '速喜',
    verdict: '吉',
    verse: '速喜喜来临，求财向南行，失物申午未，逢人路上寻。',
    plain: '消息来得快，多半是好的。想办的事趁早办。',
  },
  {
    name: '赤口',
    verdict: '凶',
    verse: '赤口主口舌，官非切要防，失物速速讨，行人有惊慌。',
    plain: '容易起口舌。话想好再说，别当面顶起来。',
  },
  {
    name: '小吉',
    verdict: '吉',
    verse: '小吉最吉昌，路上好商量，阴人来报喜，失物在坤方。',
    plain: '有人肯帮忙，也好商量。想找人合作，这会儿去谈。',
  },
  {
    name: '空亡',
    verdict: '凶',
    verse: '空亡事不祥，阴人多乖张，求财无利益，行人有灾殃。',
    plain: '容易扑个空。先别指望太多，核实清楚再动身。',
  },
] as const;

/** Throws for a date that doesn't exist. */
export function xiaoLiuRenByDate(date: DateText, time: TimeText): XiaoLiuRenCount {
  const basis = lunarHourOf(date, time);
  return { basis, ...xiaoLiuRen(basis.month, basis.day, basis.hourNumber - 1) };
}

/**
 * The first month begins at the first position, the first day at that of its month, and the first hour at
 * that of its day.
 *
 * @param lunarMonth 1 to 12; a leap month, also with a minus sign, counts as the one before it
 * @param hourIndex 0 for 子
 */
export function xiaoLiuRen(
  lunarMonth: number,
  lunarDay: number,
  hourIndex: number,
): Omit<XiaoLiuRenCount, 'basis'> {
  const month = Math.abs(lunarMonth) - 1;
  if (!LUNAR_MONTH_NAMES[month] || !LUNAR_DAY_NAMES[lunarDay - 1] || !ZHI[hourIndex]) {
    throw new RangeError(`no lunar hour ${lunarMonth}/${lunarDay}/${hourIndex}`);
  }
  const day = month + lunarDay - 1;
  return { month: positionAt(month), day: positionAt(day), hour: positionAt(day + hourIndex) };
}

function positionAt(count: number): Position {
  return POSITIONS[count % POSITIONS.length] as Position;
}
