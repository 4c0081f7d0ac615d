import { type DateText, ymd } from '@/base/dates';
import type { StemBranch } from '@/daily/calendar/ganZhi';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import { LAST_CHILD_AGE, nominalAgeOn, stageAt } from '../../ages';
import type { LiuYueMonth, LuckStep } from '../../luck';
import type { NatalPillars } from '../../natal';
import type { OuterPillar } from '../../relations';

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
  /** Says whose affairs a child's reading tells, and what work means to the old; empty for the rest. */
  ageNote: string;
  /** Whether one may have a partner and children by then. */
  hasFamily: boolean;
}

const FOR_CHILDREN = '差事、钱财和感情，先由照看的大人留心。';
const FOR_THE_OLD = '到了这个年纪，工作上的话，就当说的是手上还放不下的那些事。';
const HALF_A_DECADE = 5;

export const decadeOf = ({ ganZhi, startAge }: LuckStep): Period => ({
  label: '大运',
  ganZhi,
  this: '这步大运',
  halves: ['前五年', '后五年'],
  ...ofAge(startAge + HALF_A_DECADE, `虚岁${LAST_CHILD_AGE}岁以前`),
});

export const yearOf = (natal: NatalPillars, ganZhi: StemBranch, year: number): Period => ({
  label: '流年',
  ganZhi,
  this: '这一年',
  halves: ['上半年', '下半年'],
  ...ofAgeOn(natal, ymd(year, 12, 31)),
});

export const monthOf = (natal: NatalPillars, { ganZhi, term }: LiuYueMonth): Period => ({
  label: '流月',
  ganZhi,
  this: '这个月',
  halves: ['上半月', '下半月'],
  ...ofAgeOn(natal, term.date),
});

function ofAgeOn(natal: NatalPillars, date: DateText) {
  const age = nominalAgeOn(natal, date);
  return ofAge(age, `这时虚岁${age}岁`);
}

function ofAge(age: number, childhood: string): Pick<Period, 'ageNote' | 'hasFamily'> {
  const stage = stageAt(age);
  const forChildren = stage === 'child' ? `${childhood}，${FOR_CHILDREN}` : '';
  return {
    ageNote: stage === 'old' ? FOR_THE_OLD : forChildren,
    hasFamily: stage === 'grown' || stage === 'old',
  };
}
