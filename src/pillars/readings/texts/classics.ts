import type { Stem } from '@/calendar/ganZhi';

/** A chapter of 《滴天髓》, as readings name it. */
interface Chapter {
  title: string;
}

/** What readings quote, in the glyphs of the book; null where its wording isn't certain. */
interface Classics {
  source: Record<'tianGan' | 'geJu' | 'suiYun' | 'hanNuan' | 'yueLing', Chapter>;
  /** The image of each stem. */
  tianGan: Record<Stem, string>;
  /** What the patterns are told by. */
  geJu: string | null;
  /** 正官 and 七杀 in one chart. */
  guanSha: string | null;
  /** 伤官 that meets 正官. */
  shangGuan: string | null;
  /** The month as a house. */
  yueLing: string | null;
  /** How a decade and a year weigh. */
  suiYun: string | null;
  /** The decade as a place that one comes to, the year as somebody whom one meets. */
  suiYunNote: string | null;
  /** Cold and warmth… */
  hanNuan: string | null;
  /** …dryness and damp. */
  zaoShi: string | null;
}

export const CLASSICS: Classics = {
  source: {
    tianGan: { title: '《滴天髓·天干論》' },
    geJu: { title: '《滴天髓·格局論》' },
    suiYun: { title: '《滴天髓·歲運論》' },
    hanNuan: { title: '《滴天髓·寒暖論》' },
    yueLing: { title: '《滴天髓·月令論》' },
  },
  tianGan: {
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
  },
  geJu: null,
  guanSha: null,
  shangGuan: null,
  yueLing: null,
  suiYun: null,
  suiYunNote: null,
  hanNuan: '天道有寒暖，發育萬物，人道得之，不可過也。',
  zaoShi: '地道有燥濕，生成品彙，人道得之，不可偏也。',
};
