import type { Relation } from '../../relation';
import type { Rule } from './finding';

/** How the month stands to the line. */
export const MONTH: Readonly<Record<Relation | 'clash' | 'itself', Rule>> = {
  clash: {
    score: -2,
    tag: '月破',
    text: '用神被月建冲破（月破），意思是这个月的大环境不太帮它，力量打了折扣；传统上说要等出了这个月、或逢合逢值之日才见起色。',
    basis: (line, month) => `${line} 与月建${month}相冲 → 月破`,
  },
  itself: {
    score: 2,
    tag: '临月建',
    text: '用神正好临着月建，相当于「当令」，这个月的大环境很支持它。',
    basis: (line, month) => `${line} 临月建${month.charAt(0)}`,
  },
  generatesMe: {
    score: 2,
    tag: '月生',
    text: '月建来生用神，也就是说这个月的大环境在帮它，底气比较足。',
    basis: (line, month) => `月建${month}生${line}（相）`,
  },
  same: {
    score: 1,
    tag: '月比',
    text: '用神与月建五行相同，好比有同伴撑腰，力量不弱。',
    basis: (line, month) => `月建${month}与${line}比和（旺）`,
  },
  controlsMe: {
    score: -2,
    tag: '月克',
    text: '月建克制用神，意思是这个月的大环境对它有压力，力量偏弱。',
    basis: (line, month) => `月建${month}克${line}`,
  },
  iGenerate: {
    score: -1,
    tag: '休',
    text: '用神在本月处于「休」的状态，简单说是在耗自己的力气去生别人，劲头一般。',
    basis: (line, month) => `${line}生月建${month}（休）`,
  },
  iControl: {
    score: -1,
    tag: '囚',
    text: '用神在本月处于「囚」的状态，相当于被困住手脚，发挥有限。',
    basis: (line, month) => `${line}克月建${month}（囚）`,
  },
};

/** The day. It doesn't touch a line that generates or controls it. */
export const DAY = {
  itself: {
    score: 2,
    tag: '临日',
    text: '用神临着日辰，也就是说今天这个时间点正好轮到它，得力。',
    basis: (line, day) => `${line} 临日辰${day.charAt(0)}`,
  },
  generatesMe: {
    score: 2,
    tag: '日生',
    text: '日辰来生用神，意思是眼下有外力在帮忙。',
    basis: (line, day) => `日辰${day}生${line}`,
  },
  same: {
    score: 1,
    tag: '日比',
    text: '日辰与用神五行相同，好比有人和它站在一起。',
    basis: (line, day) => `日辰${day}与${line}比和`,
  },
  controlsMe: {
    score: -2,
    tag: '日克',
    text: '日辰克制用神，也就是说眼下有外部阻力在压着它。',
    basis: (line, day) => `日辰${day}克${line}`,
  },
  clashMoving: {
    score: -1,
    tag: '日冲',
    text: '日辰冲动爻，意思是事情在变化中又被外力打乱，节奏容易被打断。',
    basis: (line, day) => `日辰${day.charAt(0)}冲动爻${line}（冲散）`,
  },
  clashStrong: {
    score: 1,
    tag: '暗动',
    text: '用神本身有力，又被日辰冲起（暗动），通俗地讲就是表面静、暗中已经在起变化。',
    basis: (line, day) => `${line}旺相而逢日冲${day.charAt(0)} → 暗动`,
  },
  clashWeak: {
    score: -2,
    tag: '日破',
    text: '用神本来就弱，又被日辰冲（日破），相当于底子薄又被推了一把，眼下难以着力。',
    basis: (line, day) => `${line}休囚逢日冲${day.charAt(0)} → 日破`,
  },
  iGenerate: null,
  iControl: null,
} as const satisfies Record<string, Rule | null>;

/** What a moving line turns into. */
export const CHANGE = {
  moves: {
    score: 1,
    tag: '发动',
    text: '用神是动爻，简单说就是这件事正在起变化，不会原地不动。',
    basis: (line, change) => `${line}发动，化出${change}`,
  },
  advances: {
    score: 1,
    tag: '化进神',
    text: '用神化进神，意思是越往后越有劲，事情往前推进。',
    basis: (line, change) => `${line}化${change}，同五行向前 → 进神`,
  },
  retreats: {
    score: -1,
    tag: '化退神',
    text: '用神化退神，通俗地讲是后劲不足，容易虎头蛇尾。',
    basis: (line, change) => `${line}化${change}，同五行后退 → 退神`,
  },
  generatesBack: {
    score: 2,
    tag: '回头生',
    text: '用神变出来的爻反过来生它（回头生），相当于变化的结果又回来帮它，是好的转变。',
    basis: (line, change) => `${change}回头生${line}`,
  },
  controlsBack: {
    score: -2,
    tag: '回头克',
    text: '用神变出来的爻反过来克它（回头克），意思是变化的结果对它不利，要留意事情在变动中受阻。',
    basis: (line, change) => `${change}回头克${line}`,
  },
  intoVoid: {
    score: -1,
    tag: '化空',
    text: '用神化出的爻逢旬空，意思是变化之后一时落空，需要多等等。',
    basis: (_line, change) => `变爻${change}旬空`,
  },
  intoBroken: {
    score: -1,
    tag: '化破',
    text: '用神化出的爻被月建冲破，简单说是变化后的结果不稳。',
    basis: (_line, change) => `变爻${change}逢月破`,
  },
} as const satisfies Record<string, Rule>;
