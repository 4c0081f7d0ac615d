import type { Relation } from '../relation';

/** How the body stands to the use: the classic's verdict, and what it means for the one who asks. */
export const TI_YONG: Readonly<
  Record<
    Relation,
    {
      name: string;
      verdict: '吉' | '凶';
      classic: string;
      score: number;
      short: string;
      text: string;
    }
  >
> = {
  same: {
    name: '体用比和',
    verdict: '吉',
    classic: '体用比和，则百事顺遂',
    score: 2,
    short: '两者比和，你和这件事配合顺畅',
    text: '体用五行相同（比和），也就是说你和这件事同气相求，彼此配合顺畅。',
  },
  generatesMe: {
    name: '用生体',
    verdict: '吉',
    classic: '用生体，有进益之喜',
    score: 2,
    short: '用生体，这件事会给你带来助益',
    text: '用卦生体卦，简单说就是这件事反过来滋养你，容易得到助益。',
  },
  iControl: {
    name: '体克用',
    verdict: '吉',
    classic: '体克用，诸事吉',
    score: 1,
    short: '体克用，主动权在你手里，但要花力气',
    text: '体卦克用卦，通俗地讲就是主动权在你手里，你能驾驭这件事，只是要花些力气。',
  },
  iGenerate: {
    name: '体生用',
    verdict: '凶',
    classic: '体生用，有耗失之患',
    score: -1,
    short: '体生用，你需要为它持续付出',
    text: '体卦生用卦，也就是说你要为这件事持续付出，投入多、回报慢，留意精力与花费。',
  },
  controlsMe: {
    name: '用克体',
    verdict: '凶',
    classic: '用克体，诸事凶',
    score: -2,
    short: '用克体，这件事对你有些压力',
    text: '用卦克体卦，换句话说这件事对你形成压力，比较磨人；宜放慢节奏、找人帮忙、做好预案。',
  },
};

/** How the body stands to the trigrams of the other two hexagrams. The last one weighs more. */
export const OTHERS: Readonly<
  Record<Relation, { label: string; huScore: number; bianScore: number; text: string }>
> = {
  same: {
    label: '比和体卦',
    huScore: 1,
    bianScore: 2,
    text: '与你同气，意思是这一段比较顺',
  },
  generatesMe: {
    label: '生体',
    huScore: 1,
    bianScore: 2,
    text: '在帮你，意思是这一段有助力',
  },
  iControl: {
    label: '受体克',
    huScore: 0,
    bianScore: 0,
    text: '被你所制，意思是这一段你能掌控，但要出力',
  },
  iGenerate: {
    label: '泄体',
    huScore: -1,
    bianScore: -1,
    text: '在耗你的力，意思是这一段付出较多',
  },
  controlsMe: {
    label: '克体',
    huScore: -1,
    bianScore: -2,
    text: '在克你，意思是这一段会遇到阻力',
  },
};
