import type { TenGodGroup } from '../../tenGods';

/** The elders, by the stem of the year… */
export const ANCESTRY_TEXT: Record<TenGodGroup, string> = {
  比劫: '同辈亲人多，堂表兄弟姐妹成年以后还常走动。',
  印: '早年多得长辈照看，遇事先想起的，往往是祖父母那一辈。',
  食伤: '早年与长辈相处得轻松，祖孙更像玩伴，特长也没被压下去。',
  财: '长辈讲实际，亲戚间的人情和账目都分得清。',
  官杀: '早年规矩多，长辈不大夸人，疼爱藏在管教里。',
};

/** …parents, brothers and sisters, by that of the month… */
export const PARENTS_TEXT: Record<TenGodGroup, string> = {
  比劫: '兄弟姐妹和同辈的分量重，既是靠山，也暗暗较劲。',
  印: '母亲那边出力多；话不一定说得多，遇事肯伸手。',
  食伤: '家里说话随意，父母少拦着，各人走各人的路。',
  财: '父母实干，疼人不靠嘴说，父亲的影响尤其看得出来。',
  官杀: '父母要求高，自己独立得早；长大后坐下来平等地聊一次，心结会松。',
};

/** …and children, by that of the hour. */
export const CHILDREN_TEXT: Record<TenGodGroup, string> = {
  比劫: '孩子各自独立，来往不黏人，有事却一叫就到。',
  印: '跟小辈说得上心里话，他们有难处，也先来问。',
  食伤: '孩子活泼机灵，跟他们玩得到一处。',
  财: '钱舍得用在孩子身上，账也教给他们算。',
  官杀: '孩子有主见，有志气，商量着来，比命令管用。',
};
