const NAMES = {
  '紫微+天府': '紫府',
  '紫微+贪狼': '紫贪',
  '紫微+天相': '紫相',
  '紫微+七杀': '紫杀',
  '紫微+破军': '紫破',
  '天机+太阴': '机阴',
  '天机+巨门': '机巨',
  '天机+天梁': '机梁',
  '太阳+太阴': '日月',
  '太阳+巨门': '巨日',
  '太阳+天梁': '阳梁',
  '武曲+天府': '武府',
  '武曲+贪狼': '武贪',
  '武曲+天相': '武相',
  '武曲+七杀': '武杀',
  '武曲+破军': '武破',
  '天同+太阴': '同阴',
  '天同+巨门': '同巨',
  '天同+天梁': '同梁',
  '廉贞+天府': '廉府',
  '廉贞+贪狼': '廉贪',
  '廉贞+天相': '廉相',
  '廉贞+七杀': '廉杀',
  '廉贞+破军': '廉破',
} as const;
export type PairName = (typeof NAMES)[keyof typeof NAMES];

/** The pairs of major stars that can share a palace. */
export const PAIR_NAMES: Record<string, PairName> = NAMES;

/** The pair in the life palace: a whole paragraph. */
export const PAIR_LIFE: Partial<Record<PairName, string>> = {
  紫杀: '紫微与七杀同坐命宫，传统上叫「化杀为权」：七杀往前冲，紫微替它定方向。这样的人倾向于把大事揽过来，也习惯由自己说了算。开会时不妨最后一个发言，先听全了再定。',
  机阴: '天机与太阴同坐命宫，总在寅、申两宫，传统上认为这两处主奔波。一颗想办法，一颗顾人情，合起来筹划周密，念头却停不下来。计划定了就告诉同行的人，有人等着，便不好再改。',
};

/** The pair in any other palace: the beginning of a sentence that goes on with the palace. */
export const PAIR_GENERIC: Partial<Record<PairName, string>> = {
  紫杀: '紫微定方向，七杀去执行，合起来是说定就动手、不爱听人插嘴的脾气',
  机阴: '天机的主意配上太阴的细心，是先想周全再动、临走还要改一改的作风',
};
