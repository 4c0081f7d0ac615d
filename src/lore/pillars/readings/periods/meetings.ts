import type { ReadingParagraph } from '@/ui/reading/paragraph';
import { toldAt } from '../../ages';
import type { NatalPillars } from '../../natal';
import {
  type OuterPillar,
  type PillarRelation,
  type RelationType,
  relationsFull,
} from '../../relations';
import { type FavorableElements, type Favour, favourOf } from '../favorable';
import {
  AREA_NAMES,
  type Area,
  BAD_MEETINGS,
  GOOD_MEETINGS,
  MEETING_TEXT,
  type Meeting,
  UNIONS,
} from '../texts/relations';
import type { Period } from './period';

/** How many relations the text tells; the basis names them all. */
const MOST_TOLD = 6;

/** On the element that branches form together. */
const REMARKS: Record<Favour, (element: string) => string> = {
  喜: (element) => `，${element}正是喜用`,
  忌: (element) => `，${element}宜节制`,
  平: () => '',
};

/** By the stems and branches of the pillars. */
const AREAS: Partial<Record<string, Area>> = {
  年干: 'elders',
  年支: 'elders',
  月干: 'home',
  月支: 'home',
  日干: 'self',
  日支: 'partner',
  时干: 'children',
  时支: 'children',
  大运干: 'decade',
  大运支: 'decade',
  流年干: 'year',
  流年支: 'year',
};

const OF_FAMILY: readonly Area[] = ['partner', 'children'];

/** What the relations come to. Those that form an element are told apart. */
const KINDS: Record<Exclude<RelationType, keyof typeof UNIONS>, Meeting> = {
  天干五合: 'joins',
  地支六合: 'joins',
  地支暗合: 'agrees',
  天干相冲: 'clashes',
  地支六冲: 'clashes',
  地支相刑: 'rubs',
  地支三刑: 'rubs',
  地支自刑: 'rubs',
  地支六害: 'rubs',
  地支六破: 'rubs',
};

/** How a period stands to the pillars of a chart, and to a longer period that it lies in. */
export function meetingsOf(
  natal: NatalPillars,
  period: Period,
  around: readonly OuterPillar[],
): PillarRelation[] {
  return relationsFull(natal, [...around, period]).filter(({ members }) =>
    members.some((member) => member.startsWith(period.label)),
  );
}

export function meetingsParagraph(
  { hour }: NatalPillars,
  favorable: FavorableElements | null,
  meetings: readonly PillarRelation[],
  period: Period,
): ReadingParagraph {
  const told = meetings.slice(0, MOST_TOLD);
  const sentences = [...placesMet(told, period), ...unionsIn(told, favorable, period)];
  return {
    text: `${period.this}${sentences.join('。') || '与原局没有要紧的合、冲、刑、害，周围比较平静'}。`,
    basis:
      meetings.length > 0
        ? `${meetings.map(({ text }) => text).join('；')}${hour ? '' : '（时柱未知，不计）'}`
        : `${period.label}与${hour ? '四柱' : '年、月、日三柱（时柱未知）'}逐一核对天干五合、相冲与地支六合、三合、六冲、刑、害、破`,
  };
}

/**
 * The good relations of a place come before the bad ones. The young have no marriage and no children to mind.
 */
function placesMet(meetings: readonly PillarRelation[], period: Period): string[] {
  const hasFamily = period.stage === 'grown' || period.stage === 'old';
  const met = new Map<Area, Meeting[]>();
  for (const { type, members } of meetings) {
    if (isUnion(type)) continue;
    for (const area of areasOf(members, period)) {
      if (!hasFamily && OF_FAMILY.includes(area)) continue;
      met.set(area, [...(met.get(area) ?? []), KINDS[type]]);
    }
  }
  return [...met].map(([area, held]) => {
    const kinds = [GOOD_MEETINGS, BAD_MEETINGS].flatMap(
      (each) => each.find((kind) => held.includes(kind)) ?? [],
    );
    const texts = kinds.map((kind) => MEETING_TEXT[kind][area]);
    const whats = texts.map(([, what]) => toldAt(period.stage, what));
    return `${texts[0]?.[0]}，${whats.join('；只是')}`;
  });
}

function unionsIn(
  meetings: readonly PillarRelation[],
  favorable: FavorableElements | null,
  period: Period,
): string[] {
  return meetings.flatMap(({ type, members, hua }) => {
    if (!isUnion(type) || !hua) return [];
    const names = areasOf(members, period).map((area) => toldAt(period.stage, AREA_NAMES[area]));
    const remark = favorable ? REMARKS[favourOf(favorable, hua)](hua) : '';
    return `与${names.join('、')}${UNIONS[type]}${hua}${remark}`;
  });
}

const isUnion = (type: RelationType): type is keyof typeof UNIONS => type in UNIONS;

/** The places that a period meets, without its own. */
function areasOf(members: readonly string[], period: Period): Area[] {
  const others = members.filter((member) => !member.startsWith(period.label));
  return [...new Set(others.flatMap((member) => AREAS[member] ?? []))];
}
