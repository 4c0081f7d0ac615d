import hexagrams from './classics.json';

/** A passage in Traditional characters and in Simplified ones. */
export interface Passage {
  trad: string;
  hans: string;
}

export interface LineText extends Passage {
  /** 初九, 六二 and so on; 用九 and 用六 follow the lines of the first two hexagrams. */
  title: string;
  xiaoXiang?: Passage;
}

export interface ClassicHexagram {
  order: number;
  name: string;
  fullName: string;
  /** From the bottom up, 1 for a yang line. */
  lines: string;
  /** The judgement, without the hexagram's name before it. */
  guaCi: Passage;
  tuan: Passage;
  daXiang: Passage;
  yao: LineText[];
  /** Readings that other editions have. */
  notes: string[];
  source: PageSource;
}

/** Where a hexagram stands; null for what only a copied page would have. */
export interface PageSource {
  page: string;
  url: string | null;
  permalink: string | null;
  revid: number | null;
  revisionTimestamp: string | null;
}

export interface ClassicSource {
  title: string;
  site: string | null;
  license: string;
  fetchedAt: string | null;
  simplifiedBy: string;
  fields: string;
  perHexagram: string;
}

export interface ClassicSet {
  source: ClassicSource;
  missing: string[];
  hexagrams: ClassicHexagram[];
}

/** The Book of Changes. The text is kept in scripts/data/changes.txt, from which the JSON is made. */
export const classics: ClassicSet = {
  source: {
    title: '《周易》通行本',
    site: null,
    license: '公有领域（先秦典籍）',
    fetchedAt: null,
    simplifiedBy: '简体按 OpenCC 字典由繁体转成，“乾”等字照经文的意思保留',
    fields: '卦辞（不带卦名）、彖传、大象、爻辞（乾有用九，坤有用六）、小象；标点是岚书加的',
    perHexagram: '每卦的 source 只记书名和卦名',
  },
  missing: [],
  hexagrams: hexagrams.map((hexagram) => ({
    ...hexagram,
    source: {
      page: `周易/${hexagram.name}`,
      url: null,
      permalink: null,
      revid: null,
      revisionTimestamp: null,
    },
  })),
};
