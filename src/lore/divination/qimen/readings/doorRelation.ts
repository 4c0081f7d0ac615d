import { type Element, stepsBetween } from '@/daily/calendar/ganZhi';

/** How a door gets on with the palace where it stands. */
interface DoorRelation {
  name: string;
  /** Which of the door's sentences holds there. */
  says: 'same' | 'fed' | 'pressing' | 'held';
  /** Null where it depends on the door: one that is held down does less good, or less harm. */
  score: number | null;
  note: string;
}

/** By the steps that lead from the door's element to the palace's. */
const RELATIONS: readonly DoorRelation[] = [
  {
    name: '比和',
    says: 'same',
    score: 0,
    note: '五行相同，叫「比和」，平稳。',
  },
  {
    name: '门生宫（和）',
    says: 'fed',
    score: 1,
    note: '门生宫，叫「和」，处得融洽。',
  },
  {
    name: '门迫',
    says: 'pressing',
    score: -1,
    note: '门克宫，叫「门迫」，有路，不好走。',
  },
  {
    name: '门受制',
    says: 'held',
    score: null,
    note: '宫克门，叫「门受制」，好坏都施展不全。',
  },
  {
    name: '宫生门（义）',
    says: 'fed',
    score: 1,
    note: '宫生门，叫「义」，这扇门得了帮手。',
  },
];

export const doorRelation = (door: Element, palace: Element) =>
  RELATIONS[stepsBetween(door, palace)] as DoorRelation;
