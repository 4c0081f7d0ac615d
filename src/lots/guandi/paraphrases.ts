import lots from './paraphrases.json';

/** What a lot says, in plain words of our own. */
export interface LotParaphrase {
  number: number;
  plain: string;
  /** The old stories that the lot alludes to. */
  story?: string;
  advice: string;
  topics: { topic: string; text: string }[];
}

export interface GuandiParaphraseData {
  label: string;
  note: string;
  lots: LotParaphrase[];
}

export const guandiParaphrases: GuandiParaphraseData = {
  label: '白话（岚书自撰）',
  note: '以下白话由岚书编写，依据《關聖帝君靈籤》各签原文（签诗、圣意、东坡解、典故）意译，只为帮助理解，不改动原文，也不是预测。',
  lots,
};
