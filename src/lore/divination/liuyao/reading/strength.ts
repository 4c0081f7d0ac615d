/*
 * Judges a line by the month, the day, the void and what it changes into, and returns one finding
 * for each thing that applies. The month is judged first because the day’s clash depends on it,
 * and the two together decide whether a void line counts as empty. The findings keep this order,
 * which is also that of the tags in the summary.
 */
import { type Branch, branchOf, clashOf, ZHI_WUXING } from '@/daily/calendar/ganZhi';
import { elementRelation } from '@/lore/divination/relation';
import type { CastCalendar, StandingLine } from '../castLiuyao';
import { type Finding, found, named, type Rule, scoreOf } from './finding';
import { CHANGE, DAY, MONTH } from './strengthTexts';
import type { YongShen } from './yongShen';

/** The next branch of the same element, towards which a line advances. */
// biome-ignore format: a table of pairs
const ADVANCES: Readonly<Partial<Record<Branch, Branch>>> = {
  亥: '子', 寅: '卯', 巳: '午', 申: '酉', 丑: '辰', 辰: '未', 未: '戌', 戌: '丑',
};

/** How much strength the month, the day and its own change give a line. */
export function strengthOf(line: YongShen['line'], calendar: CastCalendar): Finding[] {
  const { change } = line;
  const isMoving = Boolean(change);
  const month = byMonth(line, branchOf(calendar.month));
  const day = byDay(line, branchOf(calendar.day), isMoving, month.score > 0);
  // A sum of 0 isn’t strong: with -2 from the month and 2 from the day, a still line that is void
  // loses another point.
  const isStrong = scoreOf([month, ...day]) > 0;
  return [
    month,
    ...day,
    ...(line.kong ? [whenVoid(line, isMoving, isStrong, calendar)] : []),
    ...(change ? byChange(line, change) : []),
  ];
}

function byMonth(line: StandingLine, month: Branch): Finding {
  const relation = elementRelation(line.element, ZHI_WUXING[month]);
  // The order matters. 辰 and 戌 are both earth, so a clash between them would otherwise pass as
  // company and score 1 instead of -2.
  const rule = MONTH[line.yuePo ? 'clash' : line.branch === month ? 'itself' : relation];
  return found(rule, named(line), month + ZHI_WUXING[month]);
}

/**
 * A clash is tested before the elements. On a 子 day a 午 line gets -1 if it moves, 1 if it is still
 * and the month favours it, and otherwise -2. Where the table holds null, the day adds nothing.
 */
function byDay(line: StandingLine, day: Branch, isMoving: boolean, hasMonth: boolean): Finding[] {
  const element = ZHI_WUXING[day];
  const ruleOf = (): Rule | null => {
    if (line.branch === day) return DAY.itself;
    if (line.branch !== clashOf(day)) return DAY[elementRelation(line.element, element)];
    if (isMoving) return DAY.clashMoving;
    return hasMonth ? DAY.clashStrong : DAY.clashWeak;
  };
  const rule = ruleOf();
  return rule ? [found(rule, named(line), day + element)] : [];
}

function whenVoid(
  line: StandingLine,
  isMoving: boolean,
  isStrong: boolean,
  { xunKong }: CastCalendar,
): Finding {
  const state = `${named(line)}旬空（${xunKong.join('')}空）`;
  const told = { tag: '旬空', hint: '这几天还有点虚，过几天更踏实' };
  if (!isMoving && !isStrong) {
    return {
      ...told,
      score: -1,
      text: '它落在旬空，事情一时没有着落。',
      until: '像约好的人还没到，出了这一旬才算数。',
      basis: `${state}，且休囚安静`,
    };
  }
  // A line that both moves and is strong is described as moving.
  const [how, saying] = isMoving ? ['在动', '动'] : ['有力', '旺'];
  return {
    ...told,
    score: 0,
    text: `它落在旬空，不过它${how}，老话说「${saying}不为空」，不算落空。`,
    until: '只是晚些到位，等过了这一旬，或到逢冲、逢值的日子。',
    basis: `${state}，${saying}而不以真空论`,
  };
}

/**
 * Several rules can hold at once. 申 into 酉 scores 1 for moving and 1 for advancing; 酉 into 申
 * scores 1 - 1 = 0. Rules that don’t apply are false and drop out at the end.
 */
function byChange(line: StandingLine, change: StandingLine): Finding[] {
  const relation = elementRelation(line.element, change.element);
  const rules = [
    CHANGE.moves,
    ADVANCES[line.branch] === change.branch && CHANGE.advances,
    ADVANCES[change.branch] === line.branch && CHANGE.retreats,
    relation === 'generatesMe' && CHANGE.generatesBack,
    relation === 'controlsMe' && CHANGE.controlsBack,
    change.kong && CHANGE.intoVoid,
    change.yuePo && CHANGE.intoBroken,
  ];
  return rules.flatMap((rule) => (rule ? found(rule, named(line), named(change)) : []));
}
