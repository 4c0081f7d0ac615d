import lots from './lots.json';

/** A block of commentary; a paragraph is a list of lines. */
export interface LotSection {
  /** Null for a block without a heading. */
  heading: string | null;
  paragraphs: string[][];
}

/** One lot in one script. */
export interface GuandiLotText {
  header: string;
  /** Empty where it isn't certain; prints differ. */
  rank: string;
  /** Two heavenly stems, by which a lot is also called. */
  ganzhi: string;
  /** Titles of the old stories that belong to the lot. */
  story: string[];
  poem: string[];
  /** Notes on the wording of the whole lot. */
  notes: string[];
  sections: LotSection[];
  /** Headings of commentaries that are left out, since their wording isn't certain. */
  missingSections: string[];
}

export interface GuandiLotRecord {
  number: number;
  revid: number | null;
  url: string | null;
  text: GuandiLotText;
  simplified: GuandiLotText;
}

/** Where the text comes from; null where there is nothing to name. */
export interface GuandiSource {
  title: string;
  page: string;
  url: string | null;
  indexRevid: number | null;
  license: string;
  fetchedAt: string | null;
  simplifiedBy: string;
  editions: string;
}

export interface GuandiGaps {
  missingPages: number[];
  placeholderSections: { number: number; sections: string[] }[];
  poemAnomalies: number[];
}

export interface GuandiLotData {
  source: GuandiSource;
  gaps: GuandiGaps;
  lots: GuandiLotRecord[];
}

/** The hundred lots of Guandi, by number; scripts/data/guandiLots.mts makes them. */
export const guandiLots: GuandiLotData = {
  source: {
    title: '《關聖帝君靈籤》',
    page: '關聖帝君靈籤',
    url: null,
    indexRevid: null,
    license: '公有领域',
    fetchedAt: null,
    simplifiedBy: 'OpenCC 字典',
    editions: '签文由岚书录入；没有把握的注解、典故和吉凶等第从缺',
  },
  gaps: {
    missingPages: [],
    placeholderSections: lots.map(({ number, text }) => ({
      number,
      sections: text.missingSections,
    })),
    poemAnomalies: [],
  },
  lots,
};
