import type { Element } from '@/daily/calendar/ganZhi';
import { toldAt } from '@/lore/pillars/ages';
import type { NatalPillars } from '@/lore/pillars/natal';
import {
  type OuterPillar,
  type PillarRelation,
  type RelationType,
  relationsFull,
} from '@/lore/pillars/relations';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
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
import { hourNote, ifLacking } from '../words';
import type { Period } from './period';

/** How many relations the text tells; the basis names them all. */
const MOST_TOLD = 6;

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

const OF_LATER_YEARS = '碰到的字，说的是往后成家的事，这时还早';

/** What the relations come to. Those that make an element stronger are told apart. */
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
  natal: NatalPillars,
  favorable: FavorableElements | null,
  meetings: readonly PillarRelation[],
  period: Period,
): ReadingParagraph {
  if (meetings.length === 0) {
    return {
      text: ifLacking(
        natal,
        `与${period.this}相合、相冲的字`,
        `${period.this}与原局没有要紧的合、冲、刑、害，周围比较平静。`,
      ),
      basis: `${period.label}与${natal.hour ? '四柱' : '年、月、日三柱（时柱未知）'}逐一核对天干五合、相冲与地支六合、三合、六冲、刑、害、破`,
    };
  }
  const told = meetings
    .slice(0, MOST_TOLD)
    .filter((meeting) => areasOf(meeting, period).length > 0);
  const sentences =
    told.length > 0
      ? [...placesMet(told, period), ...unionsIn(told, period), ...elementsFormed(told, favorable)]
      : [OF_LATER_YEARS];
  return {
    text: `${period.this}${sentences.join('。')}。`,
    basis: `${meetings.map(({ text }) => text).join('；')}${hourNote(natal)}`,
  };
}

/** The good relations of a place come before the bad ones. */
function placesMet(meetings: readonly PillarRelation[], period: Period): string[] {
  const met = new Map<Area, { kind: Meeting; hua?: Element }[]>();
  for (const meeting of meetings) {
    const { type, hua } = meeting;
    if (isUnion(type)) continue;
    for (const area of areasOf(meeting, period)) {
      met.set(area, [...(met.get(area) ?? []), { kind: KINDS[type], hua }]);
    }
  }
  return [...met].map(([area, held]) => {
    const kinds = [GOOD_MEETINGS, BAD_MEETINGS].flatMap(
      (each) => each.find((kind) => held.some((one) => one.kind === kind)) ?? [],
    );
    const texts = kinds.map((kind) => MEETING_TEXT[kind][area]);
    const whats = texts.map(([, what]) => toldAt(period.stage, what));
    const formed = new Set(held.flatMap(({ hua }) => hua ?? []));
    return `${texts[0]?.[0]}${[...formed].join('、')}，${whats.join('；不过')}`;
  });
}

function unionsIn(meetings: readonly PillarRelation[], period: Period): string[] {
  return meetings.flatMap((meeting) => {
    const { type, hua } = meeting;
    if (!isUnion(type) || !hua) return [];
    const names = areasOf(meeting, period).map((area) => toldAt(period.stage, AREA_NAMES[area]));
    return `与${names.join('、')}${UNIONS[type]}${hua}`;
  });
}

/** Whether the elements that are formed are good for the person. */
function elementsFormed(
  meetings: readonly PillarRelation[],
  favorable: FavorableElements | null,
): string[] {
  const formed = [...new Set(meetings.flatMap(({ hua }) => hua ?? []))];
  const those = (favour: Favour) =>
    formed.filter((each) => favorable && favourOf(favorable, each) === favour).join('、');
  const [good, toSpare] = [those('喜'), those('忌')];
  if (!good) return toSpare ? [`只是合出的${toSpare}宜节制`] : [];
  return [`合出的${good}正是喜用${toSpare && `，只是${toSpare}宜节制`}`];
}

const isUnion = (type: RelationType): type is keyof typeof UNIONS => type in UNIONS;

/**
 * The places that a period meets, without its own. The young have no marriage and no children to mind, and hear of
 * those places only where they make an element stronger.
 */
function areasOf({ type, members }: PillarRelation, { label, stage }: Period): Area[] {
  const others = members.filter((member) => !member.startsWith(label));
  const areas = [...new Set(others.flatMap((member) => AREAS[member] ?? []))];
  const isForAll = stage === 'grown' || stage === 'old' || isUnion(type);
  return isForAll ? areas : areas.filter((area) => !OF_FAMILY.includes(area));
}
