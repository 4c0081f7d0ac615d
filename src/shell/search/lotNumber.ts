import { LOT_SETS } from '@/lore/lots/sets/lotSets';

const NUMBERED = /^(?:关帝)?(?:灵签)?第?(\d{1,3})[签号]$/;
const ASKED_FOR = /^(?:关帝灵签|灵签|求签)第?(\d{1,3})[签号]?$/;

/** The lot that a number names: 第33签, 求签8. */
export function lotNumberOf(text: string): number | null {
  const number = Number((NUMBERED.exec(text) ?? ASKED_FOR.exec(text))?.[1]);
  return number >= 1 && number <= LOT_SETS[0].total ? number : null;
}
