import { type DateText, ymd } from '@/base/dates';
import type { StemBranch } from '@/daily/calendar/ganZhi';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import { LAST_CHILD_AGE, nominalAgeOn } from '../../childhood';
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
  /** Says that adults look after a child's affairs; empty for adults themselves. */
  childNote: string;
}

const FOR_ELDERS = '差事、钱财和感情，先由照看的大人留心。';
const HALF_A_DECADE = 5;

export const decadeOf = ({ ganZhi, startAge }: LuckStep): Period => ({
  label: '大运',
  ganZhi,
  this: '这步大运',
  halves: ['前五年', '后五年'],
  childNote:
    startAge + HALF_A_DECADE <= LAST_CHILD_AGE ? `虚岁${LAST_CHILD_AGE}岁以前，${FOR_ELDERS}` : '',
});

export const yearOf = (natal: NatalPillars, ganZhi: StemBranch, year: number): Period => ({
  label: '流年',
  ganZhi,
  this: '这一年',
  halves: ['上半年', '下半年'],
  childNote: childNoteOn(natal, ymd(year, 12, 31)),
});

export const monthOf = (natal: NatalPillars, { ganZhi, term }: LiuYueMonth): Period => ({
  label: '流月',
  ganZhi,
  this: '这个月',
  halves: ['上半月', '下半月'],
  childNote: childNoteOn(natal, term.date),
});

function childNoteOn(natal: NatalPillars, date: DateText): string {
  const age = nominalAgeOn(natal, date);
  return age <= LAST_CHILD_AGE ? `这时虚岁${age}岁，${FOR_ELDERS}` : '';
}
