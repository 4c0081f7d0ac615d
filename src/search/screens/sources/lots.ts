/*
 * Turns a typed lot number into a single search result that opens that lot. The text must match
 * one of two patterns as a whole, so a bare number finds nothing.
 */
import { open } from '@/core/navigation';
import { guandiLots } from '@/lots/guandi/lots';
import { classics } from '@/lots/screens/classics/tool';
import { lotOf } from '@/lots/sets/lot';
import { joined, type Search } from '../result';

const NUMBERED = /^(?:关帝)?(?:灵签)?第?(\d{1,3})[签号]$/;
const ASKED_FOR = /^(?:关帝灵签|灵签|求签)第?(\d{1,3})[签号]?$/;

/** The lot that a number names: 第33签, 求签8. */
export function lotNumberOf(text: string): number | null {
  // Without a match this is NaN, which fails both comparisons below just as 0 does, so either ends
  // as null.
  const number = Number((NUMBERED.exec(text) ?? ASKED_FOR.exec(text))?.[1]);
  return number >= 1 && number <= guandiLots.lots.length ? number : null;
}

export const searchLots: Search = ({ text }) => {
  const number = lotNumberOf(text);
  if (!number) return [];
  const lot = lotOf(guandiLots, number);
  return [
    {
      key: `lot-${number}`,
      title: `关帝灵签 第 ${number} 签`,
      subtitle: () => joined(lot?.rank, lot?.story.join('、')),
      open: () => open(classics, { lot: number }),
    },
  ];
};
