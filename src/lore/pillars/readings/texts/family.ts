import type { Told } from '@/lore/pillars/ages';
import type { TenGodGroup } from '@/lore/pillars/tenGods';

/** The elders, by the stem of the year… */
export const ANCESTRY_TEXT: Record<TenGodGroup, Told> = {
  比劫: {
    child: '同辈亲人多，堂表兄弟姐妹是现成的玩伴。',
    young: '同辈亲人多，堂表兄弟姐妹放了假就凑到一处。',
    grown: '同辈亲人多，堂表兄弟姐妹成年以后还常走动。',
  },
  印: {
    child: '长辈照看得多，摔了、饿了，先喊的往往是祖父母。',
    grown: '早年多得长辈照看，遇事先想起的，往往是祖父母那一辈。',
    old: '早年多得长辈照看，他们教的话，到现在还记得。',
  },
  食伤: {
    child: '祖孙更像玩伴，想学什么，长辈也少拦着。',
    grown: '早年与长辈相处得轻松，祖孙更像玩伴，特长也没被压下去。',
  },
  财: '长辈讲实际，亲戚间的人情和账目都分得清。',
  官杀: {
    child: '家里规矩多，长辈不大夸人，其实心里疼；疼也说出来，孩子才知道。',
    grown: '早年规矩多，长辈不大夸人，疼爱藏在管教里。',
  },
};

/** …parents, brothers and sisters, by that of the month… */
export const PARENTS_TEXT: Record<TenGodGroup, Told> = {
  比劫: {
    child: '同辈的分量重，玩在一处，也争在一处。',
    grown: '兄弟姐妹和同辈的分量重，既是靠山，也暗暗较劲。',
    old: '兄弟姐妹和同辈的分量重，从小互相靠着，也暗暗较过劲。',
  },
  印: {
    child: '母亲那边出力多；话不一定多，孩子饿了冷了，头一个知道。',
    grown: '母亲那边出力多；话不一定说得多，遇事肯伸手。',
  },
  食伤: {
    child: '家里说话随意，孩子想到什么讲什么，不怕讲错。',
    grown: '家里说话随意，父母少拦着，各人走各人的路。',
  },
  财: {
    child: '父母实干，疼人不靠嘴说，一起修一把椅子，孩子也记得住。',
    grown: '父母实干，疼人不靠嘴说，父亲的影响尤其看得出来。',
  },
  官杀: {
    child: '父母要求高，孩子学得早；玩的时候，就只管玩。',
    young: '父母要求高，自己独立得早；找个不忙的晚上，坐下来平等地聊一次，心结会松。',
    grown: '父母要求高，自己独立得早，小事不大求人。',
  },
};

/** …and those who come after, by that of the hour. */
export const CHILDREN_TEXT: Record<TenGodGroup, string> = {
  比劫: '小辈各自独立，来往不黏人，有事却一叫就到。',
  印: '跟小辈说得上心里话，他们有难处，也先来问。',
  食伤: '小辈活泼机灵，跟他们玩得到一处。',
  财: '钱舍得用在小辈身上，账也教给他们算。',
  官杀: '小辈有主见，有志气，商量着来，比命令管用。',
};
