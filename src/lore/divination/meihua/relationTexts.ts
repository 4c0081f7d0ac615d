import type { Relation } from '../relation';

/** How the body stands to the use: the classic's verdict, and what it means for the user. */
export const TI_YONG: Readonly<
  Record<
    Relation,
    {
      name: string;
      verdict: '吉' | '凶';
      classic: string;
      score: number;
      /** For the answer… */
      brief: string;
      /** …and for its reasons. */
      text: string;
    }
  >
> = {
  same: {
    name: '体用比和',
    verdict: '吉',
    classic: '体用比和，则百事顺遂',
    score: 2,
    brief: '这件事你接得住',
    text: '体和用五行相同，叫「比和」，劲往一处使。',
  },
  generatesMe: {
    name: '用生体',
    verdict: '吉',
    classic: '用生体，有进益之喜',
    score: 2,
    brief: '这件事本身给你添力',
    text: '用生体，力气往你这边来，多一份助力。',
  },
  iControl: {
    name: '体克用',
    verdict: '吉',
    classic: '体克用，诸事吉',
    score: 1,
    brief: '主动权在你手里',
    text: '体克用，你拿得住这件事，只是要花些力气。',
  },
  iGenerate: {
    name: '体生用',
    verdict: '凶',
    classic: '体生用，有耗失之患',
    score: -1,
    brief: '你贴进去的力气多',
    text: '体生用，力气和花费一直往外走，心里先有个数。',
  },
  controlsMe: {
    name: '用克体',
    verdict: '凶',
    classic: '用克体，诸事凶',
    score: -2,
    brief: '这件事有些压人',
    text: '用克体，这件事压着你，比较磨人，找人帮把手。',
  },
};

/** How the body stands to the trigrams of the other two hexagrams. The last one weighs more. */
export const OTHERS: Readonly<
  Record<
    Relation,
    { label: string; huScore: number; bianScore: number; text: string; later: string }
  >
> = {
  same: {
    label: '比和体卦',
    huScore: 1,
    bianScore: 2,
    text: '与你同气，比较顺',
    later: '往后比较顺',
  },
  generatesMe: {
    label: '生体',
    huScore: 1,
    bianScore: 2,
    text: '来生你，有助力',
    later: '往后有助力',
  },
  iControl: {
    label: '受体克',
    huScore: 0,
    bianScore: 0,
    text: '受你克，应付得来，只是要出力',
    later: '往后应付得来',
  },
  iGenerate: {
    label: '泄体',
    huScore: -1,
    bianScore: -1,
    text: '泄你的力，付出多些',
    later: '往后不轻松',
  },
  controlsMe: {
    label: '克体',
    huScore: -1,
    bianScore: -2,
    text: '来克你，有阻力',
    later: '往后有阻力',
  },
};
