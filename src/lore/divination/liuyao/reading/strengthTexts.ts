/*
 * Holds the scores and wording that strength.ts picks from: one rule for the month, at most one
 * for the day, and for a moving line as many as apply to its change. The brief and the hint feed
 * the plain answer, where hints take the place of the briefs that speak against the matter. The
 * text and basis go into the detailed points.
 */
import type { Relation } from '@/lore/divination/relation';
import type { Rule } from './finding';

/** How the month stands to the line. */
export const MONTH: Readonly<Record<Relation | 'clash' | 'itself', Rule>> = {
  clash: {
    score: -2,
    tag: '月破',
    hint: '这个月不帮忙，过了这个月会松动些',
    text: '这个月的地支冲它，叫「月破」，力气打了折扣。',
    until: '旧说出了这个月，或到逢合、逢值的日子，才见起色。',
    // The month arrives as branch and element, such as 午火. This rule has a hint and no brief, so
    // the plain answer mentions it through the hint.
    basis: (line, month) => `${line} 与月建${month}相冲 → 月破`,
  },
  itself: {
    score: 2,
    tag: '临月建',
    brief: '这个月正是时候',
    text: '它就是这个月的地支，正当令，力气足。',
    // Only the branch is wanted here, so the element after it is cut off.
    basis: (line, month) => `${line} 临月建${month.charAt(0)}`,
  },
  generatesMe: {
    score: 2,
    tag: '月生',
    brief: '这个月有助力',
    text: '这个月的地支生它，底气比较足。',
    basis: (line, month) => `月建${month}生${line}（相）`,
  },
  same: {
    score: 1,
    tag: '月比',
    brief: '这个月有同伴撑腰',
    text: '这个月和它五行相同，有同伴撑腰。',
    // Company of the same element is worth 1, half of what being the month’s own branch gives.
    basis: (line, month) => `月建${month}与${line}比和（旺）`,
  },
  controlsMe: {
    score: -2,
    tag: '月克',
    brief: '这个月有压力',
    text: '这个月的地支克它，力量偏弱。',
    basis: (line, month) => `月建${month}克${line}`,
  },
  iGenerate: {
    score: -1,
    tag: '休',
    brief: '这个月劲头一般',
    text: '它在这个月是「休」：力气拿去生别人了，自己劲头一般。',
    basis: (line, month) => `${line}生月建${month}（休）`,
  },
  iControl: {
    score: -1,
    tag: '囚',
    brief: '这个月施展不开',
    text: '它在这个月是「囚」：有力气，手脚却施展不开。',
    basis: (line, month) => `${line}克月建${month}（囚）`,
  },
};

/** The day. It doesn't touch a line that generates or controls it. */
export const DAY = {
  itself: {
    score: 2,
    tag: '临日',
    brief: '日子赶得巧',
    text: '起卦这天正是它的日子，得力。',
    basis: (line, day) => `${line} 临日辰${day.charAt(0)}`,
  },
  generatesMe: {
    score: 2,
    tag: '日生',
    brief: '眼前有人搭手',
    text: '日辰生它，眼前就有帮手。',
    basis: (line, day) => `日辰${day}生${line}`,
  },
  same: {
    score: 1,
    tag: '日比',
    brief: '眼前有个照应',
    text: '日辰和它是一路的，有个照应。',
    basis: (line, day) => `日辰${day}与${line}比和`,
  },
  controlsMe: {
    score: -2,
    tag: '日克',
    brief: '眼前有些阻力',
    text: '日辰克它，眼前有阻力压着。',
    basis: (line, day) => `日辰${day}克${line}`,
  },
  clashMoving: {
    score: -1,
    tag: '日冲',
    brief: '中途容易被打断',
    text: '它正动着，又被日辰冲了一下，节奏容易被打断。',
    // Costs 1, where a still line without the month’s support loses 2 to the same clash.
    basis: (line, day) => `日辰「${day.charAt(0)}」冲动爻${line}（冲散）`,
  },
  clashStrong: {
    score: 1,
    tag: '暗动',
    brief: '底下已经有动静',
    text: '它本来有力，又被日辰冲起，叫「暗动」：表面安静，底下已经在变。',
    // Reached only by a still line whose month scored above 0; for it the clash is a gain.
    basis: (line, day) => `${line}旺相而逢日辰「${day.charAt(0)}」冲 → 暗动`,
  },
  clashWeak: {
    score: -2,
    tag: '日破',
    brief: '眼下使不上劲',
    text: '它本来就弱，再被日辰一冲，叫「日破」，眼下使不上劲。',
    // Also used when the month has broken the line, which then stands at -4.
    basis: (line, day) => `${line}休囚逢日辰「${day.charAt(0)}」冲 → 日破`,
  },
  iGenerate: null,
  iControl: null,
} as const satisfies Record<string, Rule | null>;

/** What a moving line turns into. */
export const CHANGE = {
  moves: {
    score: 1,
    tag: '发动',
    text: '它是动爻，事情正在变，不会停在原地。',
    // Without a brief or hint, moving counts in the score but isn’t mentioned in the plain answer.
    basis: (line, change) => `${line}发动，化出${change}`,
  },
  advances: {
    score: 1,
    tag: '化进神',
    brief: '越往后越有劲',
    text: '它变出的是「进神」，越往后越有劲。',
    basis: (line, change) => `${line}化${change}，同五行向前 → 进神`,
  },
  retreats: {
    score: -1,
    tag: '化退神',
    brief: '后劲差一些',
    text: '它变出的是「退神」，后劲不足，当心虎头蛇尾。',
    // Cancels the point for moving, so a retreat alone leaves the change at 0.
    basis: (line, change) => `${line}化${change}，同五行后退 → 退神`,
  },
  generatesBack: {
    score: 2,
    tag: '回头生',
    brief: '事情正往好里变',
    text: '变出来的那一爻回过头来生它，叫「回头生」，这一变对它有利。',
    basis: (line, change) => `${change}回头生${line}`,
  },
  controlsBack: {
    score: -2,
    tag: '回头克',
    hint: '要紧的一环多留一手',
    text: '变出来的那一爻回过头来克它，叫「回头克」，做到后面容易受阻。',
    // Outweighs the point for moving: together they make -1.
    basis: (line, change) => `${change}回头克${line}`,
  },
  intoVoid: {
    score: -1,
    tag: '化空',
    brief: '往后要空等一阵',
    text: '变出来的那一爻落在旬空，变了以后会先空一阵。',
    basis: (_line, change) => `变爻${change}旬空`,
  },
  intoBroken: {
    score: -1,
    tag: '化破',
    brief: '往后还不稳',
    text: '变出来的那一爻被这个月冲了，变了以后还不稳。',
    // Can hold together with the void. A line that moves, is generated back and turns into one
    // both void and broken gets 1 + 2 - 1 - 1 = 1.
    basis: (_line, change) => `变爻${change}逢月破`,
  },
} as const satisfies Record<string, Rule>;
