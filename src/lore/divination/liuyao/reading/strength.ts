import { type Branch, branchOf, clashOf, ZHI_WUXING } from '@/daily/calendar/ganZhi';
import { elementRelation } from '../../relation';
import type { CastCalendar, StandingLine } from '../castLiuyao';
import { type Finding, found, named, type Rule, scoreOf } from './finding';
import { CHANGE, DAY, MONTH } from './strengthTexts';
import type { YongShen } from './yongShen';

/** The next branch of the same element, towards which a line advances. */
const ADVANCES: Readonly<Partial<Record<Branch, Branch>>> = {
  ...{ 亥: '子', 寅: '卯', 巳: '午', 申: '酉' },
  ...{ 丑: '辰', 辰: '未', 未: '戌', 戌: '丑' },
};

/** How much strength the month, the day and its own change give a line. */
export function strengthOf(line: YongShen['line'], calendar: CastCalendar): Finding[] {
  const { change } = line;
  const isMoving = Boolean(change);
  const month = byMonth(line, branchOf(calendar.month));
  const day = byDay(line, branchOf(calendar.day), isMoving, month.score > 0);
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
  const rule = MONTH[line.yuePo ? 'clash' : line.branch === month ? 'itself' : relation];
  return found(rule, named(line), month + ZHI_WUXING[month]);
}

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
  if (!isMoving && !isStrong) {
    return {
      score: -1,
      tag: '旬空',
      text: '用神逢旬空，好比人还没到场：事情暂时落空、迟迟没有着落，要等出空之时再看。',
      basis: `${state}，且休囚安静`,
    };
  }
  const [how, saying] = isMoving ? ['在动', '动'] : ['有力', '旺'];
  return {
    score: 0,
    tag: '旬空',
    text: `用神逢旬空，但它本身${how}，传统说「${saying}不为空」，意思是只是暂时没到位，等出空（过了这一旬或逢冲逢值之日）就能落实。`,
    basis: `${state}，${saying}而不以真空论`,
  };
}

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
