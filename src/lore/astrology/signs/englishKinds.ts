import { BODIES } from '../chart/bodies';
import type { SignElement, SignMode } from '../chart/zodiac';

// biome-ignore format: a row for things of one kind
const KINDS: Readonly<Record<SignElement | SignMode, string>> = {
  火: 'Fire', 土: 'Earth', 风: 'Air', 水: 'Water',
  基本: 'Cardinal', 固定: 'Fixed', 变动: 'Mutable',
};

/** What English calls an element or a mode of the sun signs. */
export const kindName = (kind: string): string => KINDS[kind as SignElement] ?? kind;

/** 太阳 is the Sun. */
export const bodyName = (zh: string): string => BODIES.find((body) => body.zh === zh)?.id ?? zh;
