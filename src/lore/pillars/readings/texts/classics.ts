import type { Stem } from '@/daily/calendar/ganZhi';
import type { PATTERN_ITEM_TEXT } from './patterns';

/** The chapters of 《滴天髓》 on which readings draw, as they name them. */
export const CHAPTERS = {
  stems: '《滴天髓·天干论》',
  patterns: '《滴天髓·格局论》',
  month: '《滴天髓·月令论》',
  climate: '《滴天髓·寒暖论》',
  luck: '《滴天髓·岁运论》',
};

/** What readings quote from them. Only wording that is certain character by character stands here. */
export const STEM_VERSES: Record<Stem, string> = {
  甲: '甲木参天，脱胎要火',
  乙: '乙木虽柔，刲羊解牛',
  丙: '丙火猛烈，欺霜侮雪',
  丁: '丁火柔中，内性昭融',
  戊: '戊土固重，既中且正',
  己: '己土卑湿，中正蓄藏',
  庚: '庚金带煞，刚健为最',
  辛: '辛金软弱，温润而清',
  壬: '壬水通河，能泄金气',
  癸: '癸水至弱，达于天津',
};

/** On cold and warmth, dryness and damp. */
export const CLIMATE_LINES = [
  '天道有寒暖，发育万物，人道得之，不可过也。',
  '地道有燥湿，生成品汇，人道得之，不可偏也。',
];

export const MONTH_LINE = '月令乃提纲之府，譬之宅也。人元为用事之神，宅之定向也，不可以不卜。';

export const PATTERN_LINE = '财官印绶分偏正，兼论食伤格局定。';

/** On what harms a pattern. */
export const HARM_LINES: Partial<Record<keyof typeof PATTERN_ITEM_TEXT, string>> = {
  伤官见官: '伤官见官果难辨，可见不可见。',
  官杀混杂: '官煞相混来问我，有可有不可。',
  官杀混杂无制: '官煞相混来问我，有可有不可。',
};

/** On a decade and a year within it. */
export const LUCK_LINE = '休囚系乎运，尤系乎岁。战冲视其孰降，和好视其孰切。';

/** What the verses of the stems say, in the words of today. */
export const VERSE_MEANINGS: Record<Stem, string> = {
  甲: '树要长到参天，离不开暖。',
  乙: '看着柔，羊（未）和牛（丑）这样的厚土，它也扎得进根。',
  丙: '太阳当头，霜雪都压不住它。',
  丁: '火苗虽小，里头是亮的。',
  戊: '说它厚重，又不偏不倚。',
  己: '地势低，带着水气，却什么都收得下、养得住。',
  庚: '十个天干里，数它最硬。',
  辛: '它不靠硬，靠的是润和净。',
  壬: '金的硬气，到了水里就化开了。',
  癸: '水里数它最细，却一路通到天河。',
};
