import { ymd } from '@/base/dates';
import type { StemBranch } from '@/daily/calendar/ganZhi';
import { type LifeStage, stageAt, stageOn } from '@/lore/pillars/ages';
import type { LiuYueMonth, LuckStep } from '@/lore/pillars/luck';
import type { NatalPillars } from '@/lore/pillars/natal';
import type { OuterPillar } from '@/lore/pillars/relations';
import type { ReadingParagraph } from '@/ui/reading/paragraph';

/** The reading of a decade, a year or a month against a chart. */
export interface PeriodReading {
  /** One sentence. */
  summary: string;
  paragraphs: ReadingParagraph[];
}

/** A decade, a year or a month, with the ways in which sentences call it and its halves. */
export interface Period extends OuterPillar {
  this: string;
  halves: readonly [string, string];
  /** How old the person is by then. */
  stage: LifeStage;
}

const HALF_A_DECADE = 5;

/**
 * One reads the present decade as old as one is, and so both of them in the year of a change; others as old as
 * one is in their middle.
 */
export function decadeOf(step: LuckStep, thisYear: number): Period {
  const { ganZhi, startAge, startYear, endYear } = step;
  const isPresent = startYear <= thisYear && thisYear <= endYear + 1;
  return {
    label: '大运',
    ganZhi,
    this: '这步大运',
    halves: ['前五年', '后五年'],
    stage: stageAt(startAge + (isPresent ? thisYear - startYear : HALF_A_DECADE)),
  };
}

export const yearOf = (natal: NatalPillars, ganZhi: StemBranch, year: number): Period => ({
  label: '流年',
  ganZhi,
  this: '这一年',
  halves: ['上半年', '下半年'],
  stage: stageOn(natal, ymd(year, 12, 31)),
});

export const monthOf = (natal: NatalPillars, { ganZhi, term }: LiuYueMonth): Period => ({
  label: '流月',
  ganZhi,
  this: '这个月',
  halves: ['上半月', '下半月'],
  stage: stageOn(natal, term.date),
});
