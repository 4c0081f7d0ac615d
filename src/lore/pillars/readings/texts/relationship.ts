import type { Told } from '@/lore/pillars/ages';
import type { StarName } from '@/lore/pillars/stars';
import type { TenGod } from '@/lore/pillars/tenGods';

/** Many of the old have outlived their partner. */
export const WHOSE_PALACE: Told = { grown: '', old: '，如今陪着的、从前陪过的都算' };

/** The partner that each ten god describes in the place of the spouse. */
export const SPOUSE_PALACE_TEXT: Record<TenGod, Told> = {
  比肩: {
    young: '喜欢的人跟自己旗鼓相当，谁也不用仰着谁；争不出对错的事，先放两天再谈。',
    grown: '伴侣与自己旗鼓相当，谁也不用仰着谁；争不出对错的事，先放两天再谈。',
    old: '伴侣与自己旗鼓相当，谁也不用仰着谁。',
  },
  劫财: {
    young: '两个人都好强，最容易为钱较劲；谁请客、谁买票，轮着来。',
    grown: '两个人都好强，最容易为钱较劲；各自的账和共同的账，早些谈清。',
    old: '两个人都好强，为谁说了算，少不了较劲，外人来了却是一条心。',
  },
  食神: {
    young: '喜欢的人温和，坐在一起不说话也自在。',
    grown: '伴侣温和，好相处，待在一起不说话也自在。',
  },
  伤官: {
    grown: '两个人都有主见，话赶话容易过头；先听懂对方的意思，再回嘴也不迟。',
    old: '两个人都有主见，拌起嘴来谁也不让，隔一顿饭又说上了话。',
  },
  偏财: {
    young: '喜欢的人外向，周末常有约；跟着去认认人，比在家等消息好。',
    grown: '伴侣外向，爱热闹，周末常有约；跟着去认认人，比在家等着好。',
    old: '伴侣外向，爱热闹，家里少不了客人。',
  },
  正财: {
    young: '喜欢的人讲实际，礼物不贵，多半用得上。',
    grown: '伴侣讲实际，恋家，送的礼物多半用得上。',
  },
  七杀: {
    young: '喜欢的人有本事，也有脾气；哪些事不用对方管，早点说定。',
    grown: '伴侣有本事，也有脾气，相处难免紧一些；哪些事不插手对方，早点说定。',
    old: '伴侣有本事，也有脾气，家里的大事靠得住。',
  },
  正官: {
    young: '喜欢的人说到做到，约好就来；偶尔忘一回，先听听为什么。',
    grown: '伴侣正派，重承诺，答应了就放在心上；偶尔忘一回，不必上升到原则。',
    old: '伴侣正派，重承诺，答应了就放在心上。',
  },
  偏印: {
    grown: '两个人都要有独处的时间；先说好，就不会被当成冷淡。',
    old: '两个人都喜静，各做各的，也是一种相处。',
  },
  正印: {
    young: '喜欢的人体贴，降温了会提醒加衣；选科、选学校，还是自己拿主意。',
    grown: '伴侣体贴，叫人安心；被照顾惯了，大事上也要拿自己的一半主意。',
    old: '伴侣体贴，叫人安心，天冷了，先想到的是对方的衣裳。',
  },
};

/** What the other pillars do to that place. */
export const SPOUSE_PALACE_RELATIONS = {
  joined: {
    grown: '与别的柱有合，两人容易亲近，也愿意为这段关系花心思',
    old: '与别的柱有合，两人容易亲近，也肯为对方花心思',
  },
  clashing: {
    young: '逢冲，换班、换学校的变动会多一些，想见面就早点约',
    grown: '逢冲，变动或分开的日子会多一些，行程早点说，彼此留些余地',
    old: '逢冲，旧说各忙各的日子多些，聚在一起就格外有话讲',
  },
  rubbing: {
    grown: '带刑、害或破，小摩擦难免，说开了就过去',
    old: '带刑、害或破，小摩擦难免，多半当天就过去',
  },
} as const satisfies Record<string, Told>;

/** How the spouse's star stands in the chart. */
export const SPOUSE_STAR_TEXT = {
  mixed:
    '正官与七杀都透在天干，古法称「官杀混杂」：感情上的选择多一些，不急着定，相处久了自然分得清。',
  several: {
    young: '合眼缘的人不难遇见；心里有了一个，跟另一个早点说清楚。',
    grown: '合眼缘的人不难遇见，定下来以后，专一最要紧。',
  },
  single: '有缘的人来了，自己看得出。',
  hidden: '缘分起初不显眼，处久了反而稳。',
} as const satisfies Record<string, Told>;

/** What the stars of love add. */
export const LOVE_STARS: Partial<Record<StarName, string>> = {
  桃花: '桃花招人喜欢',
  红鸾: '红鸾是感情上的喜信',
  天喜: '天喜爱笑，相处不闷',
  红艳煞: '红艳煞用情浓',
  孤辰: '孤辰再亲近，也要留一块自己的地方',
  寡宿: '寡宿动心比别人晚半拍',
};
