import type { StemBranch } from '@/daily/calendar/ganZhi';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import type { OuterPillar } from '../../relations';

/** The reading of a decade, a year or a month against a chart. */
export interface PeriodReading {
  /** One sentence. */
  summary: string;
  paragraphs: ReadingParagraph[];
}

/** A decade, a year or a month, with the ways in which sentences call it. */
export interface Period extends OuterPillar {
  one: string;
  this: string;
}

export const decadeOf = (ganZhi: StemBranch): Period => ({
  label: '大运',
  ganZhi,
  one: '一步大运',
  this: '这一步大运',
});

export const yearOf = (ganZhi: StemBranch): Period => ({
  label: '流年',
  ganZhi,
  one: '一年',
  this: '这一年',
});

export const monthOf = (ganZhi: StemBranch): Period => ({
  label: '流月',
  ganZhi,
  one: '一个月',
  this: '这个月',
});
