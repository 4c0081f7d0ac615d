import type { RelationType } from '../../relations';

/** The parts of a life that the pillars stand for, and the longer times in which a shorter one lies. */
export type Area = 'elders' | 'home' | 'self' | 'partner' | 'children' | 'decade' | 'year';

export const AREA_NAMES: Record<Area, string> = {
  elders: '年柱',
  home: '月柱',
  self: '日主',
  partner: '夫妻宫',
  children: '时柱',
  decade: '大运',
  year: '流年',
};

/**
 * What a decade, year or month does to a place that it meets. A text tells the first of several good ones
 * and of several bad ones.
 */
export const GOOD_MEETINGS = ['joins', 'agrees'] as const;
export const BAD_MEETINGS = ['clashes', 'rubs'] as const;

export type Meeting = (typeof GOOD_MEETINGS | typeof BAD_MEETINGS)[number];

/** The words after 这一年 and the like, and what follows from it. */
export const MEETING_TEXT: Record<Meeting, Record<Area, readonly [how: string, what: string]>> = {
  joins: {
    elders: ['合到年柱', '跟长辈、老家走动得勤'],
    home: ['合到月柱', '家里和单位都有人肯搭手'],
    self: ['合到日主', '有人拉着一起做事，心思也分出去一些'],
    partner: ['合到夫妻宫', '两个人好商量'],
    children: ['合到时柱', '跟孩子、晚辈说得上话'],
    decade: ['与大运相合', '跟这十年的路子一致'],
    year: ['与流年相合', '跟这一年的步调一致'],
  },
  agrees: {
    elders: ['与年柱暗合', '长辈嘴上不提，心里记着'],
    home: ['与月柱暗合', '共事的人不用多说就明白'],
    self: ['与日主暗合', '身边人看得懂脸色，少费口舌'],
    partner: ['与夫妻宫暗合', '两个人有一份不说出口的默契'],
    children: ['与时柱暗合', '孩子不说，也明白大人的意思'],
    decade: ['与大运暗合', '从前的交情还在帮忙'],
    year: ['与流年暗合', '从前的交情还在帮忙'],
  },
  clashes: {
    elders: ['与年柱相冲', '长辈或老家那头有变动，多打个电话'],
    home: ['与月柱相冲', '家里、单位的安排会变，早些打算'],
    self: ['与日主相冲', '主意改得快，定下的事隔一夜再改'],
    partner: ['与夫妻宫相冲', '两个人的安排容易撞上，行程早点说'],
    children: ['与时柱相冲', '孩子那头的计划常变，别一口气定死'],
    decade: ['与大运相冲', '换方向之前多想一步'],
    year: ['与流年相冲', '日程排松些'],
  },
  rubs: {
    elders: ['跟年柱有些磕碰', '亲戚间的话容易传岔，当面问最清楚'],
    home: ['跟月柱有些磕碰', '小账要算清，照章办'],
    self: ['跟日主拧着', '自己跟自己较劲，歇一歇再想'],
    partner: ['碰着夫妻宫', '为小事拌嘴，说开就过去'],
    children: ['碰着时柱', '跟孩子较起真来，先歇口气'],
    decade: ['跟大运有点别扭', '老计划里要留些余地'],
    year: ['跟流年不大合拍', '日子要多留一两天'],
  },
};

/** What branches form together that make an element stronger. */
export const UNIONS = {
  地支三合: '合成一片',
  地支三会: '会成一片',
  地支半合: '半合出',
  地支拱合: '暗里拱出',
} as const satisfies Partial<Record<RelationType, string>>;

/** How the branch of a year stands to that of a person's animal; 无 when it leaves it alone. */
export const TAI_SUI_TEXT = {
  值太岁: '相同，民间叫「值太岁」，也就是本命年。变动多，心绪跟着起伏，大事分几步走。',
  冲太岁: '相冲，民间叫「冲太岁」，搬家、出差、改计划的事多。行程早些定，再留一个备选。',
  刑太岁: '相刑，民间叫「刑太岁」，与人共事容易磕碰。照规矩办，气头上不回消息。',
  害太岁: '相害，民间叫「害太岁」，话容易传岔。有疑问当面问，别靠猜。',
  破太岁: '相破，民间叫「破太岁」，计划里有小岔子。日程和预算都多留一成。',
  合太岁: '六合，算是与太岁相和，人情往来顺。找人合作、请人引荐，都好开口。',
  无: '没有冲、刑、害、破，不犯太岁，计划照常订。',
} as const satisfies Record<string, string>;
