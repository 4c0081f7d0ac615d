/**
 * Maps the distance between two sun signs to an aspect and a plain reading. Keys end at 6, since
 * twelve signs lie at most half a circle apart, and each angle is its key times 30 degrees: 4
 * signs give 120. `satisfies` checks the entries but keeps their literal keys, so the type knows
 * just 0 to 6.
 */
interface Aspect {
  name: string;
  /** In whole degrees. */
  angle: number;
  plain: string;
}

/** The aspect between two sun signs, by how many signs they lie apart. */
export const ASPECTS = {
  0: {
    name: '合相',
    angle: 0,
    plain:
      '同一个星座，元素和模式都相同：一个眼神就懂，可是一个人忘了交的电费，另一个多半也没想起来。',
  },
  1: {
    name: '半六分相',
    angle: 30,
    plain:
      '黄道上紧挨着的两个星座，元素和模式都不同：住得近，忙的却不是一件事，下班先问问对方今天做了什么，话才接得上。',
  },
  2: {
    name: '六分相',
    angle: 60,
    plain:
      '中间隔着一个星座，不是火配风，就是土配水，通行说法认为彼此帮得上：一个出了主意，另一个已经在查车票。',
  },
  3: {
    name: '四分相',
    angle: 90,
    plain:
      '模式相同、元素不同，同一种脾气使向两个方向：要么都想领头，要么都不松口，要么都临时变卦，家里的事分开管会顺一些。',
  },
  4: {
    name: '三分相',
    angle: 120,
    plain:
      '元素相同，通行说法认为最和谐：钱怎么花、假怎么放，不用多谈；只是总去那家老馆子，偶尔也该换一换。',
  },
  5: {
    name: '梅花相（补十二分相）',
    angle: 150,
    plain:
      '元素和模式都不同，又隔得远，通行说法认为不容易懂：一个说随便，另一个就真的随便买了，多问一句能少跑一趟。',
  },
  6: {
    name: '对分相',
    angle: 180,
    plain:
      '黄道上正对面的两个星座，模式相同，元素互补：对方拿手的正是自己不会的，早上还佩服，晚上就嫌烦。',
  },
} as const satisfies Record<number, Aspect>;
