import type { Stem } from '@/daily/calendar/ganZhi';

/** The chapters of 《滴天髓》 on which readings draw, as they name them. */
export const CHAPTERS = {
  stems: '《滴天髓·天干論》',
  climate: '《滴天髓·寒暖論》',
  luck: '《滴天髓·歲運論》',
};

/**
 * What readings quote from them, in the glyphs of the book. Only wording that is certain character by
 * character stands here.
 */
export const STEM_VERSES: Record<Stem, string> = {
  甲: '甲木參天，脫胎要火',
  乙: '乙木雖柔，刲羊解牛',
  丙: '丙火猛烈，欺霜侮雪',
  丁: '丁火柔中，內性昭融',
  戊: '戊土固重，既中且正',
  己: '己土卑濕，中正蓄藏',
  庚: '庚金帶煞，剛健為最',
  辛: '辛金軟弱，溫潤而清',
  壬: '壬水通河，能洩金氣',
  癸: '癸水至弱，達於天津',
};

/** On cold and warmth, dryness and damp. */
export const CLIMATE_LINES = [
  '天道有寒暖，發育萬物，人道得之，不可過也。',
  '地道有燥濕，生成品彙，人道得之，不可偏也。',
];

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
