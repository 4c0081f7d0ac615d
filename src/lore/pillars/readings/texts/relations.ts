/*
 * Holds the wording for what happens when a decade, year or month meets a place in a chart. A
 * Meeting and then an Area pick one cell of MEETING_TEXT, a pair of how and what: clashes and
 * decade give 与大运相冲 and, for a child, 换个环境要慢慢来. UNIONS is keyed by the relation types of the
 * relations module and covers just the four in which branches gather into an element. The cells of
 * MEETING_TEXT are clauses without a closing 。, while those of TAI_SUI_TEXT finish their sentence,
 * so the two can't be joined to other text in the same way.
 */
import type { Told } from '@/lore/pillars/ages';
import type { RelationType } from '@/lore/pillars/relations';

/** The parts of a life that the pillars stand for, and the longer times in which a shorter one lies. */
export type Area = 'elders' | 'home' | 'self' | 'partner' | 'children' | 'decade' | 'year';

/**
 * The day pillar is split in two: self is its stem, 日主, and partner its branch. A child is told 日支
 * where a grown person is told 夫妻宫, so that no spouse is mentioned. That care stops here: the
 * partner cells of MEETING_TEXT say 夫妻宫 in their how, which is one string for all ages, and offer
 * no child wording in their what.
 */
export const AREA_NAMES: Record<Area, Told> = {
  elders: '年柱',
  home: '月柱',
  self: '日主',
  partner: { child: '日支', grown: '夫妻宫' },
  children: '时柱',
  decade: '大运',
  year: '流年',
};

/**
 * What a decade, year or month does to a place that it meets. A text tells the first of several good ones
 * and of several bad ones.
 */
export const GOOD_MEETINGS = ['joins', 'agrees'] as const;
/**
 * The order counts, since just the first is told: clashes stands before rubs. One pair of branches
 * can be bad in two ways at once: 丑 and 未 are listed in ZHI_CHONG and also share a group in XING.
 */
export const BAD_MEETINGS = ['clashes', 'rubs'] as const;

/**
 * Derived from the two tuples, which gives the union of joins, agrees, clashes and rubs. A word
 * added to either tuple breaks the build until MEETING_TEXT has a row for it with all seven areas.
 * Both tuples need their as const: without it this would widen to string, and the table would no
 * longer be checked for missing meetings.
 */
export type Meeting = (typeof GOOD_MEETINGS | typeof BAD_MEETINGS)[number];

/** The words after 这一年 and the like, where 合出 is followed by an element, and what comes of it. */
export const MEETING_TEXT: Record<Meeting, Record<Area, readonly [how: string, what: Told]>> = {
  joins: {
    elders: [
      '与年柱合出',
      {
        child: '跟祖辈格外亲',
        grown: '跟长辈、老家走动得勤',
        old: '跟老家、亲戚走动得勤',
      },
    ],
    home: [
      '与月柱合出',
      {
        child: '家里和老师都肯搭手',
        young: '家里和学校都有人肯搭手',
        grown: '家里和单位都有人肯搭手',
        old: '家里家外都有人肯搭手',
      },
    ],
    self: [
      '与日主合出',
      {
        child: '有伴拉着一起玩，心思也分出去一些',
        grown: '有人拉着一起做事，心思也分出去一些',
        old: '有人拉着说话、出门，心思也分出去一些',
      },
    ],
    partner: [
      '与夫妻宫合出',
      { grown: '有伴的好商量，没伴的容易遇上谈得来的人', old: '跟最亲近的人好商量' },
    ],
    children: ['与时柱合出', { grown: '自己想做的事，有人捧场', old: '跟小辈说得上话' }],
    decade: ['与大运合出', '跟这十年的路子一致'],
    year: ['与流年合出', '跟这一年的步调一致'],
  },
  agrees: {
    elders: [
      '与年柱暗合',
      { child: '祖辈悄悄疼着', grown: '长辈嘴上不提，心里记着', old: '亲戚嘴上不提，心里记着' },
    ],
    home: [
      '与月柱暗合',
      {
        child: '不用开口，家里人也知道要什么',
        young: '一起做事的人不用多说就明白',
        grown: '共事的人不用多说就明白',
        old: '身边的人不用多说就明白',
      },
    ],
    self: [
      '与日主暗合',
      { child: '大人看得懂脸色，少哭一场', grown: '身边人看得懂脸色，少费口舌' },
    ],
    partner: [
      '与夫妻宫暗合',
      {
        grown: '有伴的有一份不说出口的默契，没伴的也有人惦记着',
        old: '跟最亲近的人有一份不说出口的默契',
      },
    ],
    children: [
      '与时柱暗合',
      { grown: '自己想做的事，有人悄悄帮着', old: '小辈嘴上不说，心里明白' },
    ],
    decade: ['与大运暗合', { child: '熟悉的人和地方都还在身边', grown: '从前的交情还在帮忙' }],
    year: ['与流年暗合', { child: '熟悉的人和地方都还在身边', grown: '从前的交情还在帮忙' }],
  },
  clashes: {
    elders: [
      '与年柱相冲',
      {
        child: '祖辈那头的安排会变，早点讲给孩子听',
        grown: '长辈或老家那头有变动，多打个电话',
        old: '老家或亲戚那头有变动，听听消息就好',
      },
    ],
    home: [
      '与月柱相冲',
      {
        child: '起居、上学的安排会变，早几天讲给孩子听',
        young: '家里、学校的安排会变，早些打算',
        grown: '家里、单位的安排会变，早些打算',
        old: '家里的安排会变，早些打算',
      },
    ],
    self: [
      '与日主相冲',
      { child: '主意改得快，刚要这个，又要那个', grown: '主意改得快，定下的事隔一夜再改' },
    ],
    partner: [
      '与夫妻宫相冲',
      {
        grown: '有伴的安排容易撞上，没伴的约会容易改期，行程早点说',
        old: '跟最亲近的人各有安排，早点说一声',
      },
    ],
    children: [
      '与时柱相冲',
      {
        grown: '自己想做的那件事，计划常变，别一口气定死',
        old: '小辈那头的计划常变，等他们定了再说',
      },
    ],
    decade: [
      '与大运相冲',
      { child: '换个环境要慢慢来', grown: '换方向之前多想一步', old: '换住处、换习惯都要慢慢来' },
    ],
    year: ['与流年相冲', { child: '一天的安排要少些', grown: '日程要排松些' }],
  },
  rubs: {
    elders: [
      '跟年柱有些磕碰',
      {
        child: '两辈人带孩子的办法不一样，当面商量最清楚',
        grown: '亲戚各有各的说法，听完几边再表态',
      },
    ],
    home: [
      '跟月柱小有摩擦',
      {
        child: '家里的规矩先说到一处',
        young: '说好的事写下来，免得各记各的',
        grown: '小账要算清，照章办',
        old: '小账要算清',
      },
    ],
    self: [
      '跟日主拧着',
      { child: '自己跟自己较劲，抱一抱就好', grown: '自己跟自己较劲，歇一歇再想' },
    ],
    partner: [
      '碰着夫妻宫',
      { grown: '有伴的跟伴拌嘴，没伴的跟朋友拌嘴，说开就过去', old: '为小事拌两句嘴，说开就过去' },
    ],
    children: [
      '碰着时柱',
      { grown: '手上做的东西总不满意，歇口气再改', old: '跟小辈较起真来，先歇口气' },
    ],
    decade: [
      '跟大运有点别扭',
      { child: '日子不能排满', grown: '老计划里要留些余地', old: '用惯的、住惯的先别动' },
    ],
    year: [
      '跟流年不大合拍',
      { child: '说好的事会改期，先跟孩子讲', grown: '要办的事得多留一两天' },
    ],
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
  值太岁: {
    child: '相同，民间叫「值太岁」，也就是本命年。老习惯给孩子戴根红绳，图个喜气。',
    grown: '相同，民间叫「值太岁」，也就是本命年。变动多，心绪跟着起伏，大事分几步走。',
    old: '相同，民间叫「值太岁」，也就是本命年。老习惯穿双红袜，图个喜气。',
  },
  冲太岁: {
    child: '相冲，民间叫「冲太岁」，换房间、换老师、出远门的事多。早几天讲，心里就有底。',
    young: '相冲，民间叫「冲太岁」，搬宿舍、出远门、改计划的事多。行程早些定，再留一个备选。',
    grown: '相冲，民间叫「冲太岁」，搬家、出差、改计划的事多。行程早些定，再留一个备选。',
    old: '相冲，民间叫「冲太岁」，计划容易改。出门挑个好天气，慢慢走。',
  },
  刑太岁: {
    child: '相刑，民间叫「刑太岁」，跟小伙伴容易闹别扭。各自玩一会儿，又好了。',
    grown: '相刑，民间叫「刑太岁」，与人共事容易顶起来。照规矩办，气头上不回消息。',
    old: '相刑，民间叫「刑太岁」，说话容易顶起来。气头上的话，留到明天。',
  },
  害太岁: {
    child: '相害，民间叫「害太岁」，话容易听岔。交代的事，蹲下来说一遍。',
    grown: '相害，民间叫「害太岁」，话容易传岔。有疑问当面问，别靠猜。',
  },
  破太岁: {
    child: '相破，民间叫「破太岁」，东西容易丢。心爱的那件，留在家里玩。',
    grown: '相破，民间叫「破太岁」，计划里有小岔子。日程和预算都多留一成。',
    old: '相破，民间叫「破太岁」，计划里有小岔子。今天办不成，就改天。',
  },
  合太岁: {
    child: '六合，算是与太岁相和，有个大人格外肯照应。',
    grown: '六合，算是与太岁相和，请人帮忙，多半请得动。',
  },
  无: '相安，不犯太岁。',
} as const satisfies Record<string, Told>;
