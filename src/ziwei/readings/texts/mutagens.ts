import type { Mutagen, PalaceName } from './names';

/** What each transformation is; the sentence goes on with the palace where it falls. */
export const MUTAGEN_NATURE: Record<Mutagen, string> = {
  禄: '禄主得益和顺手，好事多半不用追着跑',
  权: '得了权就想亲自做主，担子也跟着上肩',
  科: '四化里科最温和，主名声，也主有人肯出面说话',
  忌: '忌是放不下的事，容易反复、返工，也因此肯下功夫',
};

/** A transformation of the birth year in the palace where its star sits. */
export const MUTAGEN_IN_PALACE: Record<Mutagen, Partial<Record<PalaceName, string>>> = {
  禄: {
    疾厄: '胃口和心情多半不错，也就容易吃多、坐久。饭后先把碗洗了，再坐下来。',
    仆役: '朋友常带来门路和活计，饭桌上也能谈成正事。谁牵的线，事成以后要记得告诉对方一声。',
  },
  权: {
    疾厄: '精力多半充足，也爱逞强，累了还要再撑一会儿。练身体照计划加量，不跟旁人比。',
    仆役: '在朋友和同事里容易被推去领头，拍板多，抱怨也先听到。聚会和活动轮流张罗，别样样自己来。',
  },
  科: {
    疾厄: '传统上认为看病容易遇到讲得明白的医生，自己也肯照着做。体检报告按年份收好，前后一比才看得出变化。',
    仆役: '来往的人多半讲礼数、有专长，碰到不懂的事，问一圈就有眉目。请教之前自己先试一回，问题才问得准。',
  },
  忌: {
    疾厄: '作息一乱，身体往往先出声，老毛病也容易来回。把哪天不舒服、前一天做了什么记下来，看医生时带上。',
    仆役: '为朋友操的心往往比得到的多，借钱、作保、替人说情都容易拖泥带水。借出去的数目，以自己不要也过得去为限。',
  },
};

/** A palace's own stem transforms a star that sits in it; follows the star's name. */
export const SELF_MUTAGEN: Record<Mutagen, string> = {
  禄: '自化禄，好处来得容易，也容易随手散出去。',
  权: '自化权，劲头上来时样样要管，热度一过又常常松手。',
  科: '自化科，自己觉得妥当就好，不大在意有没有人看见。',
  忌: '自化忌，容易跟自己较劲，越想抓紧越留不住。',
};

/** The life palace's stem sends 忌 into this palace; follows the sentence on its 禄. */
export const LIFE_JI_TO: Partial<Record<PalaceName, string>> = {
  命宫: '化忌回到命宫，倾向于凡事先怪自己，一句话能想上好几天。做错了改那一处就够，不必把整个人推翻。',
  田宅: '化忌入田宅宫，人在外面，心里多半还惦记着门锁和房贷。出门前把门窗、煤气亲手查一遍，查过就不再回头。',
};
