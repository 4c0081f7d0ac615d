/*
 * Puts together the reading of one step of ten years. The step first becomes a Period, whose stage
 * of life decides through toldAt how the ten gods and the twelve stages are worded. The meetings
 * with the chart are found once and serve both the summary and their own paragraph. Where no
 * favorable elements can be told, the label in the summary and the paragraph on favour drop out,
 * and the rest stays.
 */
import { branchOf, naYinOf, stemOf } from '@/daily/calendar/ganZhi';
import { toldAt } from '@/lore/pillars/ages';
import type { LuckDetail, LuckStep } from '@/lore/pillars/luck';
import type { NatalPillars } from '@/lore/pillars/natal';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import { favorableElements } from '../favorable';
import { CHAPTERS } from '../texts/classics';
import { DI_SHI_TEXT, LUCK_TEN_GOD } from '../texts/periods';
import { hiddenText, ifLacking, stageName } from '../words';
import { favourParagraph } from './favour';
import { meetingsOf, meetingsParagraph } from './meetings';
import { decadeOf, type Period, type PeriodReading } from './period';
import { starsParagraph } from './stars';

const NUMERALS = '一二三四五六七八九十';

/** The reading of one of the steps of ten years. */
export function readLuckStep(
  natal: NatalPillars,
  luck: LuckDetail,
  step: LuckStep,
  thisYear: number,
): PeriodReading {
  const period = decadeOf(step, thisYear);
  const favorable = favorableElements(natal);
  const favour = favorable && favourParagraph(favorable, period);
  // Nothing is passed as surrounding, since a decade is the longest period and is held against the
  // chart alone.
  const meetings = meetingsOf(natal, period, []);
  // Cutting the prefix turns 地支六合 into 六合, and the set names each kind once, in the order of its
  // first meeting. All kinds count here, while the paragraph tells only the first few meetings.
  const kinds = new Set(meetings.map(({ type }) => type.replace(/^天干|^地支/, '')));
  const met =
    meetings.length > 0
      ? `与原局有${[...kinds].join('、')}。`
      : ifLacking(natal, '与它相合、相冲的字', '与原局没有明显的合冲。');
  return {
    summary: `${step.ganZhi}运（${step.startYear}–${step.endYear}）：${step.shiShen}·${step.zhiShiShen}，${favour ? `按喜用看${favour.label}，` : ''}${met}`,
    paragraphs: [
      ofStem(luck, step, period),
      ofBranch(natal, step, period),
      ...(favour ? [favour] : []),
      ofStage(natal, step, period),
      meetingsParagraph(natal, favorable, meetings, period),
      starsParagraph(step.shenSha, period),
    ],
  };
}

function ofStem(
  { forward, method, steps }: LuckDetail,
  step: LuckStep,
  { stage }: Period,
): ReadingParagraph {
  const { ganZhi, shiShen, zhiShiShen } = step;
  const years = `${step.startAge}–${step.endAge} 岁，${step.startYear}–${step.endYear} 年`;
  // The step has to be the very object in luck.steps, as indexOf compares by identity; a copy
  // would give -1 and no numeral. Index 3 becomes 四.
  return {
    text: `第${NUMERALS.charAt(steps.indexOf(step))}步大运${ganZhi}（${years}）。天干${stemOf(ganZhi)}是日主的${shiShen}。${toldAt(stage, LUCK_TEN_GOD[shiShen])}`,
    basis: `大运${forward ? '顺' : '逆'}排（阳男阴女顺、阴男阳女逆），起运按${method === 1 ? '三天折一年' : '时辰精算'}；天干十神${shiShen}，地支本气十神${zhiShiShen}`,
  };
}

function ofBranch({ day }: NatalPillars, step: LuckStep, { stage }: Period): ReadingParagraph {
  const branch = branchOf(step.ganZhi);
  const { shiShen, zhiShiShen } = step;
  // If stem and branch have the same god, ofStem has just told its text, so it isn't repeated.
  const theme =
    shiShen === zhiShiShen
      ? '与天干一样，十年都是这个味道。'
      : toldAt(stage, LUCK_TEN_GOD[zhiShiShen]);
  return {
    text: `大运更看重地支。这一步地支「${branch}」是${zhiShiShen}：${theme}`,
    basis: `${CHAPTERS.luck}的注把大运比作走到的地方，更看重地支；地支「${branch}」藏${hiddenText(branch, day.gan)}`,
  };
}

function ofStage(
  { day }: NatalPillars,
  { ganZhi, diShi, ziZuo }: LuckStep,
  { stage }: Period,
): ReadingParagraph {
  // Only the stage of the day stem in this branch is put into words; the one of the step's own
  // stem appears in the basis alone.
  return {
    text: toldAt(stage, DI_SHI_TEXT[diShi]),
    basis: `日主${day.gan}在${branchOf(ganZhi)}的十二长生为${stageName(diShi)}；大运自坐${stageName(ziZuo)}；纳音${naYinOf(ganZhi)}`,
  };
}
