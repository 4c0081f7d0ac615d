import type { LotSetTexts } from '../sets/lot';
import lots from './lots.json';
import paraphrases from './paraphrases.json';

/** These lots have no order of their own for what they speak of. */
const TOPICS = ['总体', '功名', '求财', '婚姻', '健康', '出行', '官司', '生育', '家宅'];

/** The hundred lots of Guandi; scripts/data/guandiLots.mts makes their old texts. */
export const guandiLots: LotSetTexts = {
  source: {
    zh: '《关圣帝君灵签》，公有领域；签文由岚书录入',
    en: '關聖帝君靈籤, public domain; written down by Lanshu',
  },
  lots,
  paraphrases: paraphrases.map((lot) => ({
    ...lot,
    topics: [...lot.topics].sort((a, b) => TOPICS.indexOf(a.topic) - TOPICS.indexOf(b.topic)),
  })),
};
