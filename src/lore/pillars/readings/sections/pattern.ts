/*
 * Explains the pattern of a chart in three steps: how the birth month gives it, what the pattern
 * likes and dislikes, and whether it holds up. The first two can be told without the hour. The
 * last needs a verdict on all four pillars, and where there is none a note says why. Each
 * paragraph's basis sets out the evidence, with lines quoted from the classics.
 */
import { TEN_GOD_GROUPS, ZHI_HIDE } from '@/lore/pillars/tenGods';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import type { ChartFacts } from '../chartFacts';
import type { PatternVerdict } from '../patternVerdict';
import { CHAPTERS, HARM_LINES, MONTH_LINE, PATTERN_LINE } from '../texts/classics';
import {
  PATTERN_ITEM_TEXT,
  PATTERN_NAMING,
  PATTERN_RULE,
  PATTERN_STATUS_TEXT,
} from '../texts/patterns';
import { listed } from '../words';

const HOUR_NOTE: ReadingParagraph = {
  text: '格局立不立得住，还要看时柱上的两个字：它们能帮一把，也能碍着。没有时辰，这里不下结论。',
  basis: '时辰未知：四柱不全，不核对喜忌',
};

export function pattern(facts: ChartFacts): ReadingParagraph[] {
  const { verdict } = facts;
  return [ofMonth(facts), ofRule(facts), verdict ? ofVerdict(facts, verdict) : HOUR_NOTE];
}

function ofMonth(facts: ChartFacts): ReadingParagraph {
  const { natal, ruler, stems } = facts;
  const { month, day } = natal;
  const shown = stems.map(({ position, sign }) => position + sign);
  return {
    text: `格局看出生的月份。${month.zhi}月当家的是${ruler.gan}，对日主${day.gan}来说是${ruler.shiShen}，定为${facts.pattern}。${rulerText(facts)}`,
    basis: `${CHAPTERS.month}：「${MONTH_LINE}」；月令「${month.zhi}」藏${ZHI_HIDE[month.zhi].join('、')}，本气${ruler.gan}；${PATTERN_NAMING}；透干：${listed(shown)}`,
  };
}

/** Whether what rules the month shows on a stem, or something else that the month hides. */
function rulerText({ natal: { month, hour }, ruler, stems }: ChartFacts): string {
  // Takes the visible stems that the month branch also hides, then those among them equal to the
  // ruler. For 寅, which hides 甲, 丙 and 戊 and is ruled by 甲, a visible 甲 gives the first sentence,
  // while a visible 丙 alone gives the one about others.
  const shown = stems.filter(({ gan }) => ZHI_HIDE[month.zhi].includes(gan));
  const own = shown.filter(({ gan }) => gan === ruler.gan).map(({ position }) => position);
  // The ruler goes first: once it shows, other hidden stems that show as well are not mentioned.
  if (own.length > 0) {
    return `${ruler.gan}在${own.join('、')}上也露了面，格局摆在明处，成色更真。`;
  }
  // It may show on the stem of the unknown hour.
  if (!hour) return '';
  if (shown.length > 0) {
    const others = shown.map(({ gan, position }) => `${gan}（${position}）`);
    return `${ruler.gan}没有露面，露面的是同在${month.zhi}里的${others.join('、')}。古时也有人拿露面的字来定格，这里仍以当家的为准。`;
  }
  // Reached with a known hour and no hidden stem of the month in sight, so nothing could still
  // turn up to contradict it.
  return `${ruler.gan}没有在天干露面，这个格局多在内里使劲。`;
}

function ofRule({ pattern }: ChartFacts): ReadingParagraph {
  return {
    text: PATTERN_RULE[pattern],
    basis: `子平格局喜忌的通行口径；${CHAPTERS.patterns}：「${PATTERN_LINE}」`,
  };
}

function ofVerdict(
  { pattern, stems, groupCount, strength, told }: ChartFacts,
  { helps, issues, status, monthClash }: PatternVerdict,
): ReadingParagraph {
  // A side with no items is dropped with its label, so a chart with neither help nor harm is told
  // its status alone.
  const sides = [
    { label: '帮它的', items: helps },
    { label: '碍它的', items: issues },
  ].filter(({ items }) => items.length > 0);
  const findings = sides.map(
    ({ label, items }) => `${label}：${items.map((item) => PATTERN_ITEM_TEXT[item]).join('；')}。`,
  );
  const groups = TEN_GOD_GROUPS.filter((group) => groupCount[group] > 0);
  // Not every issue has a line from the classics; those without one add nothing to the basis.
  const lines = issues.flatMap((item) => HARM_LINES[item] ?? []);
  // A verdict has to come together with a strength, because this line reads both of its values
  // with no substitute.
  const strengthText = `日主${strength?.level}（${strength?.score} 分）`;
  return {
    text: findings.join('') + told(PATTERN_STATUS_TEXT[status]),
    basis: `逐条核对${pattern}的喜忌（「见」指透干或地支本气，「透」只看天干）：见${listed(groups.map((group) => group + groupCount[group]))}；透干十神：${listed(stems.map(({ position, shiShen }) => position + shiShen))}；${[strengthText, ...monthClash].join('；')} → ${status}${lines.map((line) => `；${CHAPTERS.patterns}：「${line}」`).join('')}`,
  };
}
