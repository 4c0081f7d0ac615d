import type { DateText, TimeText } from '@/base/dates';
import { type LunarHour, lunarHourOf } from '@/daily/calendar/hours/lunarHour';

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
    plain: '大安，意思是平稳安定：事情稳中有进，宜守不宜急；找东西多半在附近。',
  },
  {
    name: '留连',
    verdict: '凶',
    verse: '留连事难成，求谋日未明，官事只宜缓，去者未回程。',
    plain: '留连，意思是拖延纠缠：事情推进慢、容易反复，宜耐心等候，别催得太紧。',
  },
  {
    name: '速喜',
    verdict: '吉',
    verse: '速喜喜来临，求财向南行，失物申午未，逢人路上寻。',
    plain: '速喜，意思是喜讯来得快：适合趁早行动，消息、结果可能很快到来。',
  },
  {
    name: '赤口',
    verdict: '凶',
    verse: '赤口主口舌，官非切要防，失物速速讨，行人有惊慌。',
    plain: '赤口，意思是容易有口舌争执：沟通时注意措辞，能缓则缓，避免当面冲突。',
  },
  {
    name: '小吉',
    verdict: '吉',
    verse: '小吉最吉昌，路上好商量，阴人来报喜，失物在坤方。',
    plain: '小吉，意思是小有顺利：有人相帮、好商量，适合合作与协商。',
  },
  {
    name: '空亡',
    verdict: '凶',
    verse: '空亡事不祥，阴人多乖张，求财无利益，行人有灾殃。',
    plain: '这一宫的意思是虚而不实：事情容易落空，先别寄望太高，核实清楚再行动。',
  },
] as const;

/**
 * The first month begins at the first position, the first day at that of its month, and the first hour at
 * that of its day. Throws for a date that doesn't exist.
 */
export function xiaoLiuRenByDate(date: DateText, time: TimeText): XiaoLiuRenCount {
  const basis = lunarHourOf(date, time);
  const month = basis.month - 1;
  const day = month + basis.day - 1;
  const hour = day + basis.hourNumber - 1;
  return { basis, month: positionAt(month), day: positionAt(day), hour: positionAt(hour) };
}

function positionAt(count: number): Position {
  return POSITIONS[count % POSITIONS.length] as Position;
}
