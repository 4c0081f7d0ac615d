/*
 * Assembles the reading of a whole chart from its section writers. readChart computes the chart's
 * facts once, picks the sections that suit the person's stage of life, and lets each writer turn
 * the same facts into paragraphs. Sections without paragraphs are dropped, and a summary sentence
 * is made from the same facts. The keys of TITLES set the order and define which sections exist.
 */
import type { DateText } from '@/base/dates';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import type { LifeStage, Told } from '../ages';
import type { NatalPillars } from '../natal';
import { type ChartFacts, chartFacts } from './chartFacts';
import { advice } from './sections/advice';
import { career } from './sections/career';
import { dayPillar } from './sections/dayPillar';
import { family } from './sections/family';
import { health } from './sections/health';
import { learning } from './sections/learning';
import { missingHour } from './sections/missingHour';
import { nayin } from './sections/nayin';
import { pattern } from './sections/pattern';
import { personality } from './sections/personality';
import { relationship } from './sections/relationship';
import { shensha } from './sections/shensha';
import { tenGods } from './sections/tenGods';
import { tiaohou } from './sections/tiaohou';
import { wealth } from './sections/wealth';

/** The reading of a chart, in which every paragraph names what it rests on. */
export interface DestinyReading {
  /**
   * In the order of TITLES, and without those that had nothing to say.
   */
  sections: ReadingSection[];
  /** One sentence, after the pillars. */
  summary: string;
}

export interface ReadingSection {
  key: SectionKey;
  /**
   * Already worded for the person's stage of life, as the same section can have different titles.
   */
  title: string;
  paragraphs: ReadingParagraph[];
}

/**
 * Taken from TITLES, so a title added there won't compile until WRITERS has a function for it.
 */
export type SectionKey = keyof typeof TITLES;

/** In the order of the reading. */
const TITLES = {
  personality: '性格',
  dayPillar: '日柱论命',
  pattern: '格局成败',
  tenGods: '十神详解',
  learning: '学习',
  career: { young: '学业和出路', grown: '事业' },
  wealth: '财运',
  relationship: { young: '感情', grown: '婚姻感情' },
  health: '健康',
  family: '六亲',
  shensha: '神煞释义',
  nayin: '纳音·胎元·命宫',
  tiaohou: '调候',
  advice: '喜用建议',
  missingHour: '还差一个时辰',
} as const satisfies Record<string, Told>;

const WRITERS: Record<SectionKey, (facts: ChartFacts) => ReadingParagraph[]> = {
  personality,
  dayPillar,
  pattern,
  tenGods,
  learning,
  career,
  wealth,
  relationship,
  health,
  family,
  shensha,
  nayin,
  tiaohou,
  advice,
  missingHour,
};

/** Sections that only some are told, by how old they are. */
const TOLD_TO: Partial<Record<SectionKey, readonly LifeStage[]>> = {
  learning: ['child'],
  career: ['young', 'grown', 'old'],
  wealth: ['young', 'grown', 'old'],
  relationship: ['young', 'grown', 'old'],
};

/** What a chart says to somebody who is as old as they are on a day. */
export function readChart(natal: NatalPillars, on: DateText): DestinyReading {
  // Everything below reads these facts, so the titles, the choice of sections and the texts agree
  // on one stage of life.
  const facts = chartFacts(natal, on);
  // Object.keys keeps the order in which TITLES is written. A key without an entry in TOLD_TO
  // gives undefined, which `??` turns into true, while a real false stays false: a child gets
  // learning but not career.
  const keys = (Object.keys(TITLES) as SectionKey[]).filter(
    (key) => TOLD_TO[key]?.includes(facts.stage) ?? true,
  );
  const sections = keys.map((key) => ({
    key,
    title: facts.told(TITLES[key]),
    paragraphs: WRITERS[key](facts),
  }));
  // A writer declines by returning an empty list, as advice does when no favorable elements are
  // known. Filtering here spares the reader a bare title.
  return {
    sections: sections.filter(({ paragraphs }) => paragraphs.length > 0),
    summary: summaryOf(facts),
  };
}

function summaryOf(facts: ChartFacts): string {
  const { natal, me, pattern, verdict, strength, favorable, climate } = facts;
  const { pillars, month, day, hour } = natal;
  // `pillars` has no entry for an unknown hour, so a note takes the fourth place.
  const names = [...pillars.map(({ ganZhi }) => ganZhi), ...(hour ? [] : ['（时柱未知）'])];
  const status = verdict ? `（${verdict.status}）` : '';
  const level = strength ? `日主${strength.level}` : '出生时辰未知，旺衰未评';
  const methods = { 扶抑: '以', 自选: '自选', 调候: '调候取' };
  // With favorable elements 土 and 金 by 扶抑 this reads 以土、金为喜用. Without any, the gods that the
  // climate of the month asks for are named, and they aren't called 喜用.
  const wanted = favorable
    ? `${methods[favorable.method]}${favorable.elements.join('、')}为喜用`
    : `调候取${climate.gods.join('、')}`;
  return `${names.join(' ')}。日主${day.gan}${me}，生于${month.zhi}月，${pattern}${status}；${level}，${wanted}。`;
}
