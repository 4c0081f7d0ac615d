import type { MajorStar } from './names';

interface MajorStarText {
  /** What the old books call the star. */
  alias: string;
  /** Two traits, to stand in brackets after the star's name. */
  keyword: string;
  text: string;
}

/** What each major star stands for, wherever it sits. */
export const STAR_BASE: Partial<Record<MajorStar, MajorStarText>> = {
  太阴: {
    alias: '富星',
    keyword: '细腻与积累',
    text: '太阴就是月亮，五行属水，古称「富星」，主积蓄、房产与母亲。看得细、等得住是它的长处，倾向于把钱和心事都慢慢存着；心事存久了，旁人猜不到。',
  },
  七杀: {
    alias: '将星',
    keyword: '魄力与开创',
    text: '七杀五行属金，也有书说属火，古称「将星」，主决断与独自开路。局面一乱，它倾向于迎上去；日子太平时反而坐不住，得给自己找一件难事做。',
  },
};
