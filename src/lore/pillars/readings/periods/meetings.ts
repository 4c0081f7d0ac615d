import type { Element } from '@/daily/calendar/ganZhi';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import type { NatalPillars } from '../../natal';
import { type OuterPillar, type PillarRelation, relationsFull } from '../../relations';
import { type FavorableElements, type Favour, favourOf } from '../favorable';
import { PLACES, RELATION_MEANING } from '../texts/relations';
import type { Period } from './period';

/** So many relations are told; the basis names them all. */
const MOST_TOLD = 6;

/** On the element that a relation forms. */
const REMARKS: Record<Favour, string> = { 喜: '属喜用', 忌: '宜节制', 平: '' };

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
  favorable: FavorableElements,
  meetings: readonly PillarRelation[],
  period: Period,
): ReadingParagraph {
  if (meetings.length === 0) {
    return {
      text: `${period.this}与原局之间没有明显的合、冲、刑、害，传统上认为外部环境较平稳。`,
      basis: `${period.label}与${hour ? '四柱' : '年、月、日三柱（时柱未知）'}逐一核对天干五合、相冲与地支六合、三合、六冲、刑、害、破`,
    };
  }
  const sentences = [
    `传统上看，${period.label}${itemsOf(meetings, favorable, period).join('；')}`,
    notesOn(meetings).join('；'),
  ];
  return {
    text: sentences.map((sentence) => sentence && `${sentence}。`).join(''),
    basis: `${meetings.map(({ text }) => text).join('；')}${hour ? '' : '（时柱未知，不计）'}`,
  };
}

/** What is met in one way is named together, and what a place stands for is said once. */
function itemsOf(
  meetings: readonly PillarRelation[],
  favorable: FavorableElements,
  period: Period,
): string[] {
  const met = new Map<string, Set<string>>();
  for (const { type, members, hua } of meetings.slice(0, MOST_TOLD)) {
    const meaning = meaningOf(type, hua, favorable);
    const others = members.filter((member) => !member.startsWith(period.label));
    met.set(meaning, new Set([...(met.get(meaning) ?? []), ...others]));
  }
  const told = new Set<string>();
  return [...met].map(([meaning, members]) => {
    const names = [...members].map((member) => {
      const { name, area } = PLACES[member] ?? { name: member };
      if (!area || told.has(area)) return name;
      told.add(area);
      return `${name}（${area}）`;
    });
    return `与${[...new Set(names)].join('、')}${meaning}`;
  });
}

function meaningOf(
  type: PillarRelation['type'],
  hua: Element | undefined,
  favorable: FavorableElements,
): string {
  const meaning = RELATION_MEANING[type];
  if (!hua) return meaning;
  const change = meaning.includes('X') ? '' : `化${hua}`;
  const remarks = [change, REMARKS[favourOf(favorable, hua)]].filter(Boolean).join('，');
  return meaning.replace('X', hua) + (remarks && `（${remarks}）`);
}

/** What touches the month or the day of the birth deserves a word of its own. */
function notesOn(meetings: readonly PillarRelation[]): string[] {
  const meets = (types: readonly PillarRelation['type'][], places: readonly string[]) =>
    meetings.some(
      ({ type, members }) => types.includes(type) && members.some((each) => places.includes(each)),
    );
  return [
    meets(['地支六冲'], ['月支']) && '月令逢冲，家庭、工作环境的变化会多些',
    meets(['地支六冲'], ['日支']) && '日支逢冲，家里和感情上的安排宜多沟通',
    meets(['地支六合', '天干五合'], ['日支', '日干']) && '合到日柱，人缘与感情上的牵绊较明显',
  ].filter((note) => note !== false);
}
