/*
 * Turns one year into a reading: a summary sentence and a list of paragraphs, each with the basis
 * it rests on. readYear first works out the year's pillar, the decade running in it, a change of
 * decade if there is one, and the minor pillar, then hands these to small writers. They share one
 * Period, whose pillar and life stage choose the wording. A year with a decade or a change goes to
 * ofLuck, and one with neither goes to ofChildhood. Nothing is stored between calls, so the result
 * depends on the arguments and the tables alone.
 */
import { parseDate } from '@/base/dates';
import { animalBranchOf } from '@/daily/birthdays/birth/birth';
import {
  bondBetween,
  branchOf,
  GAN_WUXING,
  type StemBranch,
  stemOf,
} from '@/daily/calendar/ganZhi';
import { animalOf } from '@/daily/calendar/zodiac';
import { type Told, toldAt } from '@/lore/pillars/ages';
import {
  godsOf,
  type LuckDetail,
  type LuckStep,
  type LuckYear,
  luckStepOn,
  yearPillar,
} from '@/lore/pillars/luck';
import type { NatalPillars } from '@/lore/pillars/natal';
import { pairOf, ZHI_CHONG, ZI_XING } from '@/lore/pillars/relations';
import { shenShaOf } from '@/lore/pillars/stars';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import { favorableElements } from '../favorable';
import { taiSuiOf } from '../taiSui';
import { CHAPTERS, LUCK_LINE } from '../texts/classics';
import { MONTH_TEN_GOD, YEAR_TEN_GOD } from '../texts/periods';
import { TAI_SUI_TEXT } from '../texts/relations';
import { favourParagraph } from './favour';
import { meetingsOf, meetingsParagraph } from './meetings';
import { type Period, type PeriodReading, yearOf } from './period';
import { starsParagraph } from './stars';

/** The reading of the year that begins with the spring of a Gregorian one. */
export function readYear(natal: NatalPillars, luck: LuckDetail, year: number): PeriodReading {
  const ganZhi = yearPillar(year);
  // In the year of a change, the one in the middle of the year stands for it.
  const step = luckStepOn(luck, `${year}-08-01`);
  // Empty when no decade begins in this year. The summary and the choice of paragraph below both
  // test it for truth.
  const change = changeIn(natal, luck, year);
  // Undefined if the list has no entry for the year. The summary then leaves the minor pillar out,
  // and ofChildhood explains why there is none.
  const minor = luck.xiaoYun.find((each) => each.year === year);
  const period = yearOf(natal, ganZhi, year);
  // Missing when nothing can be said about which elements are good. In that case `favour` is falsy
  // too, and both its clause in the summary and its paragraph are dropped.
  const favorable = favorableElements(natal);
  const favour = favorable && favourParagraph(favorable, period);
  // The decade's pillar joins the meetings as an extra one beside the natal pillars, so before the
  // first decade the list is empty.
  const meetings = meetingsOf(natal, period, step ? [{ label: '大运', ganZhi: step.ganZhi }] : []);
  const { shiShen, zhiShiShen } = godsOf(ganZhi, natal.day.gan);
  // Joining no relations gives an empty string, which is falsy and so becomes 不犯太岁.
  const offences = taiSuiOf(animalBranchOf(natal.input), branchOf(ganZhi)).join('、') || '不犯太岁';
  // A change takes precedence over the plain decade in the summary, because its text already names
  // the decade that begins. Naming `step` as well would tell the same thing twice.
  return {
    summary: `${year} ${ganZhi}年：${shiShen}·${zhiShiShen}，${offences}${favour ? `，按喜用看${favour.label}` : ''}${change ? `，${change}` : step ? `，行${step.ganZhi}运` : ''}${minor ? `，小运${minor.ganZhi}` : ''}。`,
    paragraphs: [
      ofGods(natal, year, period),
      ofTaiSui(natal, period),
      meetingsParagraph(natal, favorable, meetings, period),
      step || change
        ? ofLuck(natal, luck, step, change, period)
        : ofChildhood(natal, minor, period),
      ...(favour ? [favour] : []),
      starsParagraph(shenShaOf(natal, ganZhi), period, step?.shenSha),
    ],
  };
}

/**
 * Stem and branch each have a god against the day stem. For a day stem 辛, the year 庚午 gives 劫财 and
 * 七杀, so the branch gets a sentence of its own. In a year such as 甲寅 both gods are the same, and
 * explaining it a second time is avoided.
 */
function ofGods({ day }: NatalPillars, year: number, { ganZhi, stage }: Period): ReadingParagraph {
  const { shiShen, zhiShiShen } = godsOf(ganZhi, day.gan);
  const ofBranch =
    shiShen === zhiShiShen
      ? '地支也是它，从年头到年尾一个味道。'
      : `地支是${zhiShiShen}，${toldAt(stage, MONTH_TEN_GOD[zhiShiShen])}。`;
  return {
    text: `${year} 年是${ganZhi}年，天干${stemOf(ganZhi)}是日主的${shiShen}。${toldAt(stage, YEAR_TEN_GOD[shiShen])}${ofBranch}`,
    basis: `流年干支按立春换年；十神以日主${day.gan}对照；${CHAPTERS.luck}的注把流年比作遇见的人，更看重天干`,
  };
}

/** The branch of the year against that of the person's animal: an old custom, told without alarm. */
function ofTaiSui({ input, year }: NatalPillars, { ganZhi, stage }: Period): ReadingParagraph {
  // Relations are judged from the branch of the animal, not from the year pillar. The animal
  // changes at the Spring Festival and the pillar at 立春, so somebody born between the two has
  // different ones, and the basis then names both.
  const branch = branchOf(ganZhi);
  const own = animalBranchOf(input);
  const relations = taiSuiOf(own, branch);
  const texts = relations.map((relation) => toldAt(stage, TAI_SUI_TEXT[relation]));
  // 辰, 午, 酉 and 亥 punish themselves. Somebody of the animal 辰 in a 辰 year therefore gets the extra
  // sentence, while 子 in a 子 year doesn't.
  const isOwn = relations.includes('值太岁') && ZI_XING.includes(branch);
  return {
    text: `流年地支与属相${animalOf(own)}（${own}）${texts.join('两者又') || toldAt(stage, TAI_SUI_TEXT.无)}${isOwn ? `${branch}为自刑之支，所以本命年同时算刑太岁。` : ''}太岁之说是民俗里的提醒，不必过虑。`,
    basis: `属相按春节换年${own === year.zhi ? '' : `，所以是${own}，不是年支${year.zhi}`}；流年地支${branch}：${relations.join('、') || '无冲刑害破'}（冲：六冲；刑：寅巳申、丑戌未、子卯相刑及辰午酉亥自刑；害：六害；破：六破；合：六合）`,
  };
}

/** What to do in a year of many changes; the old aren't told to settle their affairs. */
const IN_CHANGES: Told = {
  child: '一样一样讲给孩子听',
  grown: '要紧的安排早点定',
  old: '一样一样来',
};

/**
 * Closes the basis of ofLuck and ofChildhood whether or not a clash was found, so that a reader
 * can tell what was checked.
 */
const CLASH_RULE = '天克地冲 = 天干相克且地支六冲';

/** When a decade begins in a year, and which one lasts until then. Without the hour only the month is known. */
function changeIn({ hour }: NatalPillars, { steps }: LuckDetail, year: number): string {
  // Gives -1 if no decade begins in the year. Both lookups below then miss the array, and the
  // missing `next` ends the function with an empty string. At place 0 only `last` is missing,
  // which marks the first decade.
  const place = steps.findIndex(({ begins }) => parseDate(begins).year === year);
  const [last, next] = [steps[place - 1], steps[place]];
  if (!next) return '';
  const { month, day } = parseDate(next.begins);
  const how = last ? `从${last.ganZhi}大运换到` : '起运，走';
  // For a decade that begins on 2031-05-03 this says 5 月 3 日 if the hour is known, and 5 月前后 if it
  // isn't.
  return `${year} 年 ${month} 月${hour ? ` ${day} 日` : '前后'}${how}${next.ganZhi}大运`;
}

/** The year within its decade. */
function ofLuck(
  natal: NatalPillars,
  { steps }: LuckDetail,
  step: LuckStep | undefined,
  change: string,
  period: Period,
): ReadingParagraph {
  const { ganZhi, stage } = period;
  // Conditions that fail leave false, undefined or an empty string here, and filter(Boolean)
  // removes them before joining. The first two notes can't both appear, since a pillar doesn't
  // clash with itself.
  const notes = [
    step?.ganZhi === ganZhi &&
      `流年与大运同为${ganZhi}，古称「岁运并临」，这步大运的味道在这一年最浓，宜走得稳些。`,
    step &&
      tianKeDiChong(step.ganZhi, ganZhi) &&
      `流年「${ganZhi}」与大运「${step.ganZhi}」天干相克、地支相冲，古称「天克地冲」，变动多些，${toldAt(stage, IN_CHANGES)}。`,
    clashWithDay(natal, period),
  ];
  // Needs a step or a change, which readYear checks before calling. With neither, this would be
  // undefined and end up as a word in the text.
  const within =
    change || (step && `这一年走在${step.ganZhi}大运里（${step.startYear}–${step.endYear}）`);
  // indexOf compares by identity, so `step` has to be an object out of `steps`; a copy would be
  // counted as 第0步. There can be a change without a step, when the first decade begins after the
  // middle of the year.
  const place = step ? `大运${step.ganZhi}（第${steps.indexOf(step) + 1}步）` : '起运之前';
  return {
    text: `${within}。大运是十年的背景，流年是当年的际遇。${notes.filter(Boolean).join('')}`,
    basis: `${place}${change && '，按年中算'}；${CHAPTERS.luck}：「${LUCK_LINE}」；岁运并临 = 流年干支与大运相同；${CLASH_RULE}`,
  };
}

/** A year before the first decade, which has a pillar of its own instead if the hour is known. */
function ofChildhood(
  natal: NatalPillars,
  minor: LuckYear | undefined,
  period: Period,
): ReadingParagraph {
  const clash = clashWithDay(natal, period);
  // The basis here blames the unknown hour, so it holds as long as a known hour gives an entry for
  // each year before the first decade.
  if (!minor) {
    return {
      text: `这一年尚未交大运，流年的作用更直接。${clash}`,
      basis: `起运之前；时辰未知，小运要从时柱数起，不排；${CLASH_RULE}`,
    };
  }
  const { ganZhi, shiShen } = minor;
  const { shiShen: ofYear, zhiShiShen } = godsOf(period.ganZhi, natal.day.gan);
  // If the god of the minor stem is one of the year's two, ofGods has explained it already and it
  // is just named. Otherwise its meaning is told here.
  const god = [ofYear, zhiShiShen].includes(shiShen)
    ? `也是${shiShen}`
    : `是${shiShen}，${toldAt(period.stage, MONTH_TEN_GOD[shiShen])}`;
  return {
    text: `这一年尚未交大运，走的是小运${ganZhi}。天干${stemOf(ganZhi)}${god}。${clash}`,
    basis: `起运之前看小运：从时柱${natal.hour?.ganZhi}数起，一年一柱；${CLASH_RULE}`,
  };
}

/**
 * Compares the year with the day pillar, for years inside a decade and before the first alike. The
 * empty string suits both callers: one filters it out, the other puts it straight into its text.
 */
const clashWithDay = ({ day }: NatalPillars, { ganZhi }: Period): string =>
  tianKeDiChong(day.ganZhi, ganZhi)
    ? `流年「${ganZhi}」与日柱「${day.ganZhi}」天克地冲，自己和家里要调整的地方多，慢慢商量着来。`
    : '';

/** Whether the stems of two pillars control each other while their branches clash. */
function tianKeDiChong(one: StemBranch, other: StemBranch): boolean {
  // Both conditions must hold. 庚午 against 甲子 meets them, as metal controls wood and 子午 clash. 甲子
  // against 丙午 doesn't: the branches clash, but wood feeds fire.
  const { kind } = bondBetween(GAN_WUXING[stemOf(one)], GAN_WUXING[stemOf(other)]);
  return kind === 'control' && ZHI_CHONG.includes(pairOf(branchOf(one), branchOf(other)));
}
