import type { LotSetTexts } from '../sets/lot';
import lots from './lots.json';
import paraphrases from './paraphrases.json';

/** The hundred lots of Guandi; scripts/data/guandiLots.mts makes their old texts. */
export const guandiLots: LotSetTexts = {
  source: {
    zh: '《关圣帝君灵签》，公有领域；签文由岚书录入',
    en: '關聖帝君靈籤, public domain; written down by Lanshu',
  },
  lots,
  paraphrases,
};
