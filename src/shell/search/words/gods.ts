/**
 * What the best-known feasts are called in English, or whose birthday they are: the first name is shown. The others
 * are those of Hong Kong, Taiwan and Southeast Asia.
 */
const ENGLISH: Readonly<Record<string, string>> = {
  释迦牟尼佛圣诞: 'Buddha',
  释迦牟尼佛成道: 'Bodhi Day',
  观世音菩萨圣诞:
    'Guanyin, Guan Yin, Kuan Yin, Kwan Yin, Kwun Yam, Kun Yam, Kuan Im, Kwan Im, the Goddess of Mercy',
  天后妈祖圣诞: 'Mazu, Matsu, Ma Chor, Tin Hau, Thean Hou, Tian Hou',
  玉皇上帝圣诞:
    'the Jade Emperor, Tian Gong, Thni Kong, Thnee Kong, Ti Kong, Tien Kung, the Heavenly God',
  关圣帝君圣诞: 'Guan Yu, Guan Gong, Guan Di, Kuan Kong, Kuan Ti, Kwan Kung',
  土地正神诞: 'the Earth God, Tudigong, Tu Di Gong, Tua Pek Kong, Toh Pek Kong, Da Bo Gong',
  增福财神诞: 'the God of Wealth, Cai Shen, Choy San, Choi San',
  城隍爷圣诞: 'the City God, Cheng Huang, Seng Ong',
  文昌梓潼帝君圣诞: 'Wenchang, Wen Chang',
  鲁班先师圣诞: 'Lu Ban, Lo Pan',
  地藏菩萨圣诞: 'Ksitigarbha, Di Zang',
  弥勒菩萨圣诞: 'Maitreya',
  阿弥陀佛圣诞: 'Amitabha',
  药师琉璃光佛圣诞: 'the Medicine Buddha',
  北斗九皇降世之辰: 'Nine Emperor Gods Festival, Nine Emperor Gods, Kew Ong, Kiu Ong, Kau Ong',
};
/** None for most feasts. */
export const englishOf = (feast: string): string[] => ENGLISH[feast]?.split(', ') ?? [];

/** Everybody's names but those of one feast. */
export const godsBut = (feast: string): readonly string[] =>
  Object.keys(ENGLISH)
    .filter((each) => each !== feast)
    .flatMap(englishOf)
    .map((name) => name.replace(/^the /, '').toLowerCase());
