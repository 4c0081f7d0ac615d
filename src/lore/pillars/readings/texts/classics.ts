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
