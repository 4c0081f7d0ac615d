/*
 * Builds the reading of a month from its two ten gods, its meetings and, where it can be judged,
 * its favour. It then strikes out of the texts what the reading of the year has already said; the
 * summary and the bases stay whole. Without a year nothing is struck.
 */
import { branchOf } from '@/daily/calendar/ganZhi';
import { toldAt } from '@/lore/pillars/ages';
import type { LiuYueMonth } from '@/lore/pillars/luck';
import type { NatalPillars } from '@/lore/pillars/natal';
import type { TenGod } from '@/lore/pillars/tenGods';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import { favorableElements } from '../favorable';
import { MONTH_TEN_GOD } from '../texts/periods';
import { favourParagraph } from './favour';
import { meetingsOf, meetingsParagraph } from './meetings';
import { monthOf, type Period, type PeriodReading } from './period';

/**
 * The reading of a month from one solar term to the next but one. Beside that of its year it leaves out the
 * sentences that both would say.
 */
export function readMonth(
  natal: NatalPillars,
  month: LiuYueMonth,
  year?: PeriodReading,
): PeriodReading {
  const period = monthOf(natal, month);
  const favorable = favorableElements(natal);
  const favour = favorable && favourParagraph(favorable, period);
  // The year goes in as a surrounding pillar, so that the month is held against it as well as
  // against the chart.
  const meetings = meetingsOf(natal, period, [{ label: '流年', ganZhi: month.yearGanZhi }]);
  // All texts of the year in one string, in which each sentence of the month is looked up word for
  // word. A sentence runs from a 。 or ： to the next 。 and is removed with the mark before it; the
  // one behind stays to open the next match. So 地支是七杀：…。 shrinks to 地支是七杀。
  const said = year?.paragraphs.map(({ text }) => text).join('') ?? '';
  const paragraphs = [
    ofGods(natal, month, period),
    meetingsParagraph(natal, favorable, meetings, period),
    ...(favour ? [favour] : []),
  ];
  return {
    summary: `${month.monthName}${month.ganZhi}：${month.shiShen}·${month.zhiShiShen}${favour ? `，按喜用看${favour.label}` : ''}。`,
    paragraphs: paragraphs.map(({ text, basis }) => ({
      // What opens a paragraph says where it stands, and stays.
      text: text.replace(/[。：]([^。：]+)(?=。)/g, (all, each) =>
        said.includes(each) ? '' : all,
      ),
      basis,
    })),
  };
}

function ofGods({ day }: NatalPillars, month: LiuYueMonth, { stage }: Period): ReadingParagraph {
  const { monthName, ganZhi, yearGanZhi, term, shiShen, zhiShiShen } = month;
  const told = (god: TenGod) => toldAt(stage, MONTH_TEN_GOD[god]);
  // A god that rules both stem and branch is told once, for the two together.
  const gods =
    shiShen === zhiShiShen
      ? `天干地支都是${shiShen}：${told(shiShen)}`
      : `天干是${shiShen}：${told(shiShen)}。地支是${zhiShiShen}：${told(zhiShiShen)}`;
  return {
    text: `${monthName}（${term.name}起，${branchOf(ganZhi)}月）流月${ganZhi}。${gods}。`,
    basis: `流月以节令交接（${term.name} ${term.date} ${term.time}），月干按五虎遁从流年${yearGanZhi}起；十神以日主${day.gan}对照`,
  };
}
