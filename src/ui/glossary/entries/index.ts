import { ALMANAC } from './almanac';
import { BASIC } from './basic';
import { BAZI } from './bazi';
import { NAME } from './name';
import { QIMEN } from './qimen';
import { SHENSHA } from './shensha';
import type { GlossaryRow } from './types';
import { XIAOLIUREN } from './xiaoliuren';
import { YI } from './yi';
import { ZIWEI } from './ziwei';

/**
 * The glossary by category. Where two rows claim one name, the earlier one owns it, so a term that
 * several charts use is written once and tells what it means in each of them.
 */
export const GLOSSARY = {
  basic: BASIC,
  bazi: BAZI,
  shensha: SHENSHA,
  ziwei: ZIWEI,
  yi: YI,
  xiaoliuren: XIAOLIUREN,
  qimen: QIMEN,
  almanac: ALMANAC,
  name: NAME,
} satisfies Record<string, GlossaryRow[]>;
