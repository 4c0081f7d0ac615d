import type { Stem } from '@/daily/calendar/ganZhi';
import type { Told } from '@/lore/pillars/ages';
import type { DayMasterStrength, StrengthLevel } from '@/lore/pillars/strength';

/** What each stem stands for in nature, and how somebody like that tends to be. */
export const STEM_TEXT: Record<Stem, Told> = {
  甲: {
    child:
      '甲是长得笔直的大树。孩子认真，答应了就记得，不肯的时候也真不肯；给两条路自己挑，就肯走了。',
    grown: '甲是长得笔直的大树。为人正直，肯担责任；认准的原则不大肯绕，有时吃亏在少拐一个弯。',
  },
  乙: {
    child: '乙是花草和藤蔓，看着软，很会跟人相处。东西一多就挑花眼，摆两样出来正好。',
    grown:
      '乙是花草和藤蔓，看着软，总找得到往上攀的地方。别人的力也借得到，只是选择一多，挑起来就慢。',
  },
  丙: {
    child: '丙是太阳。热情，爱笑，高兴和生气都写在脸上；哭得响，好得也快。',
    grown: '丙是太阳。热情坦率，想到就说；兴头来得快，去得也快。',
  },
  丁: {
    child:
      '丁是灯烛，也是星光。安静，眼睛尖，谁不高兴一看就知道；到了生地方，要先在大人身边靠一会儿。',
    grown: '丁是灯烛，也是星光。外表温和，心里清楚，照顾人看得见细处，也等得起。',
  },
  戊: {
    child: '戊是高山，也是城墙。稳当，坐得住，别的孩子推一下也不恼；催不动，要走先说一声。',
    grown: '戊是高山，也是城墙。稳重，靠得住，容得下别人的脾气；决定下得慢，下了就难改。',
  },
  己: {
    child: '己是种得出庄稼的田土。温和，肯让人，爱照顾小的；自己想要什么，要多问一句才说。',
    grown: '己是种得出庄稼的田土。温和谦让，讲实际，会照应人；想得多，说出来的少。',
  },
  庚: {
    child: '庚是刀剑，也是没打磨的生铁。有一说一，讲义气，玩起来手重；抱小猫之前，先教怎么轻轻地。',
    grown: '庚是刀剑，也是没打磨的生铁。果断，重义气，有一说一；话出口时，自己未必觉得硬。',
  },
  辛: {
    child: '辛是珠玉首饰。爱干净，有眼光，做好了想听人夸；一句重话，会放在心上好几天。',
    grown: '辛是珠玉首饰。讲究，眼光好，自尊心强；别人随口一句评价，会放在心上好几天。',
  },
  壬: {
    child: '壬是江河，待不住，到哪里都玩得开。学得快，丢三落四也快。',
    grown: '壬是江河，待不住，到哪里都适应得快。心胸宽，小事上偶尔粗心。',
  },
  癸: {
    child: '癸是雨露。细腻，爱想象，跟布偶也说得了半天话；人多的时候话少，回家才讲。',
    grown: '癸是雨露。安静细腻，爱想象，也爱琢磨；心里很热闹，只是不大给人看。',
  },
};

/** What the strength of the person's element adds to that. */
export const STRENGTH_TEXT: Record<StrengthLevel, Told> = {
  旺: {
    child: '自信，主意大，不肯让人替；危险的不让步，别的由着试。',
    grown: '自信，主意大；别人的话听完再定，少走弯路。',
    old: '自信，主意大，要紧的事多半自己定。',
  },
  偏强: {
    child: '有主见，也有韧劲，跟孩子商量着来，比讲条件管用。',
    grown: '有主见，也有韧劲，做决定时还顾得到旁人。',
  },
  中和: {
    child: '不走极端，换张床、换个老师，过几天就惯了。',
    grown: '不走极端，换个环境也很快适应。',
  },
  偏弱: {
    child: '这跟聪明、健壮都不相干。有伴一起做，做得更高兴；自己会做的，大人少抢着做。',
    grown: '这跟能力不相干。一个人也做得成，有人搭手就更省力。',
    old: '这跟能力不相干。大事听得进旁人的话，心里也有自己的数。',
  },
  弱: {
    child: '这说的是盘，不是身体。有伴时玩得最好；到了新地方，大人先陪一会儿。',
    grown: '这说的是盘，不是人弱。有伙伴时做得最好。',
    old: '这说的是盘，不是人弱。跟人合得来，要紧的事上，也没少坚持。',
  },
};

/** What decides that strength: whether the month helps the person's element, and what the rest adds. */
export const STRENGTH_REASON = {
  strong: { helped: '出生的月份就帮它', unhelped: '出生的月份不帮它，别的柱补了上来' },
  balanced: { helped: '出生的月份帮它，别的柱多半不帮', unhelped: '出生的月份不帮它，别的柱却帮' },
  weak: { helped: '出生的月份帮它，别的柱帮得少', unhelped: '出生的月份不帮它，而强弱最看月份' },
};

/** How the month treats the person's element. */
export const SEASON_TEXT: Record<DayMasterStrength['seasonLabel'], string> = {
  旺: '得令（月令与日主同气）',
  相: '得月令生扶',
  休: '失令（泄气于月令）',
  囚: '失令（耗力于月令）',
  死: '失令（受月令所克）',
};
