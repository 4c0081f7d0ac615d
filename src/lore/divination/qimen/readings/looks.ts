/*
 * Lists for each kind of question the things to find on the plate, what they stand for and how the
 * answer words them. readQimen finds the palace of each role and scores it, keeping the order
 * given here for its evaluations. All entries of a matter weigh the same in the overall tone, but
 * only the best and the worst are put into words. Where two are equally good the earlier one is
 * named, and where two are equally bad the later one.
 */
import type { Matter } from '@/lore/divination/matters';
import type { Door, God, PalaceStar, PlateStem } from '../plate';

/** Something of the plate that stands for a part of what is asked about. */
export interface Look {
  /**
   * Most roles are searched for in the palaces under this very name. 值使, 日干 and 时干 are first
   * replaced by the door on duty or by the visible stem of the day or hour, and 马星 matches the
   * palace whose horse flag is set. A name that no palace holds makes the reading throw a
   * RangeError.
   */
  role: PalaceStar | Door | God | PlateStem | '值使' | '日干' | '时干' | '马星';
  /** What it stands for. */
  thing: string;
  /** The words of the answer if it stands well, and if it stands badly; {dir} is its direction. */
  well: string;
  /**
   * Used only for the entry with the lowest worth, and only if that is below zero. With `against`
   * the worth is the negated score: 庚 at +2 counts as -2, so this text tells of a strong opponent.
   * Only the first {dir} in a sentence is replaced, so write it at most once.
   */
  badly: string;
  /** It stands for the other side, so what helps it hinders the user. */
  against?: true;
}

/** Whoever asks. */
const SELF = { role: '日干', thing: '你自己' } as const;

/** What each matter looks at, the most important first. */
export const LOOKS: Readonly<Record<Matter, readonly Look[]>> = {
  general: [
    {
      role: '值符',
      thing: '大环境和贵人',
      well: '大环境托得住，也有人可以请教',
      badly: '大环境不太顺手，别光指望别人',
    },
    {
      role: '值使',
      thing: '办事的通道',
      well: '办事的门路是通的',
      badly: '办手续容易多跑一趟',
    },
    {
      ...SELF,
      well: '你自己这边撑得住',
      badly: '你自己这边容易吃力，留点余力',
    },
    {
      role: '时干',
      thing: '所问的事本身',
      well: '事情本身不难办',
      badly: '事情本身还有没看清的地方',
    },
  ],
  wealth: [
    {
      role: '生门',
      thing: '利润、收益',
      well: '收益有来路',
      badly: '收益容易打折扣',
    },
    {
      role: '戊',
      thing: '本钱、资金',
      well: '本钱还够周转',
      badly: '本钱容易被占住',
    },
    {
      ...SELF,
      well: '主动权在你手上',
      badly: '你这边容易心急，报价前先停一停',
    },
  ],
  career: [
    {
      role: '开门',
      thing: '事业、职位',
      well: '工作上的路开着',
      badly: '岗位的事还有变数',
    },
    {
      role: '值符',
      thing: '领导、上级',
      well: '上面有人肯听你说',
      badly: '上级那边事多，挑他空的时候去',
    },
    {
      ...SELF,
      well: '你手里拿得出东西',
      badly: '你手上的事太满，先放下一件',
    },
  ],
  love: [
    {
      role: '六合',
      thing: '婚恋、牵线的人',
      well: '牵线的人帮得上忙',
      badly: '别人传的话靠不住，有话当面说',
    },
    {
      role: '乙',
      thing: '女方',
      well: '女方那边比较从容',
      badly: '女方那边压力不小，先别催',
    },
    {
      role: '庚',
      thing: '男方',
      well: '男方那边比较从容',
      badly: '男方那边有顾虑，给他些时间',
    },
  ],
  health: [
    {
      role: '天芮',
      thing: '问题、症状所在',
      well: '不舒服的地方有缓和的条件',
      badly: '不舒服的地方还没查明白',
    },
    {
      role: '死门',
      thing: '停滞的状态（只是名字，不是结论）',
      well: '该歇的时候歇得下来',
      badly: '久坐、晚睡这类老习惯该动一动了',
    },
    {
      role: '天心',
      thing: '医生、调理的方向',
      well: '医生的话值得照着做',
      badly: '调理的方向，多问一位医生也好',
    },
    {
      ...SELF,
      well: '你自己有精神配合调理',
      badly: '你自己容易累着',
    },
  ],
  exam: [
    {
      role: '景门',
      thing: '考卷、文书',
      well: '卷面合你的路数',
      badly: '卷面上容易看漏，审题慢一点',
    },
    {
      role: '天辅',
      thing: '学问、老师',
      well: '学过的用得上，老师也帮得上',
      badly: '学过的还不牢，找老师问一遍',
    },
    {
      role: '丁',
      thing: '成绩、文章、信息',
      well: '写得出水平',
      badly: '分数容易丢在粗心上',
    },
  ],
  travel: [
    {
      role: '马星',
      thing: '动象、行程',
      well: '行程动得起来',
      badly: '行程容易改，票买能退的',
    },
    ...(['开门', '休门', '生门'] as const).map((role) => ({
      role,
      thing: '宜走的方向',
      well: '往{dir}走比较顺',
      badly: '往{dir}的路多留些时间',
    })),
  ],
  lost: [
    {
      role: '六合',
      thing: '失物或走失的人',
      well: '{dir}方向线索多一些',
      badly: '{dir}方向线索少一些',
    },
    {
      role: '玄武',
      thing: '遗失的途径、拿走的一方',
      well: '丢的经过还想得起一些，顺着原路走一遍',
      badly: '经手的人多，问清最后是谁拿着',
    },
    {
      role: '时干',
      thing: '所找的东西本身',
      well: '先从{dir}找起',
      badly: '{dir}一带不好找',
    },
  ],
  lawsuit: [
    {
      role: '惊门',
      thing: '口舌、官司本身',
      well: '争执的要点说得清',
      badly: '话容易越扯越远，只谈这一件',
    },
    {
      role: '开门',
      thing: '法官、公家',
      well: '公家那边照程序走得动',
      badly: '公家那边会慢，材料一次备齐',
    },
    {
      role: '庚',
      thing: '对方、阻力',
      well: '对方也有使不上劲的地方',
      badly: '对方准备得不少，别轻看',
      against: true,
    },
  ],
};
