/*
 * Decides for each classical pattern whether a board forms it, and words the evidence. A find
 * function receives the facts of one board, tests them with the predicates they carry, and ends
 * its chain of conditions in the finding text, so it gives a string or false and not a bare true.
 * The caller walks the keys as written, so moving an entry changes the order in which patterns are
 * told. Conditions that several entries share sit in the helpers at the end, which compare palaces
 * by identity and therefore need facts taken from a single board.
 */
import type { NatalStar, ZiweiPalace } from '@/lore/ziwei/board';
import type { Brightness } from '@/lore/ziwei-engine/names';
import type { PatternName } from '../texts/patterns';
import { joined, namesOf, palaceText } from '../words';
import type { LifeFacts } from './lifeFacts';

/**
 * Both halves end up side by side in the basis shown to the user. Nothing in the code ties them
 * together, so a change to one calls for a look at the other.
 */
interface PatternRule {
  /** The condition in words, as the user reads it. */
  rule: string;
  /** The same for the board: what was found there, if it holds. */
  find: (facts: LifeFacts) => string | false;
}

/** The classical patterns, in the order in which a board is searched for them. */
export const PATTERN_RULES: Readonly<Record<PatternName, PatternRule>> = {
  紫府同宫: {
    rule: '紫微、天府同在命宫',
    find: ({ inLife, branch }) => inLife('紫微', '天府') && `命宫${branch}宫：紫微、天府`,
  },
  紫府朝垣: {
    rule: '紫微与天府分别落在命宫的两个三合宫，从两侧会照命宫',
    // The trines lie 4 and 8 steps from the life palace, and either star may take either one.
    // Steps 8 and 4 pass; 6 and 4 fail, although both of those palaces belong to 三方四正.
    find: ({ onTrines, standing }) => onTrines('紫微', '天府') && standing('紫微', '天府'),
  },
  君臣庆会: {
    rule: '紫微坐命，左辅、右弼都在命宫三方四正',
    find: ({ inLife, meet, standing }) =>
      inLife('紫微') && meet('左辅', '右弼') && `紫微坐命；${standing('左辅', '右弼')}`,
  },
  府相朝垣: {
    rule: '天府与天相分别落在命宫的两个三合宫，从两侧会照命宫',
    find: ({ onTrines, standing }) => onTrines('天府', '天相') && standing('天府', '天相'),
  },
  机月同梁: {
    rule: '天机、太阴、天同、天梁四星都在命宫三方四正',
    find: ({ meet }) =>
      meet('天机', '太阴', '天同', '天梁') && '天机、太阴、天同、天梁都在命宫三方四正',
  },
  杀破狼: {
    rule: '命宫坐七杀、破军或贪狼（三星互为三合，于是三方四正三星齐见）',
    find: ({ inLife }) => anyOf(['七杀', '破军', '贪狼'], inLife, (stars) => `命宫坐${stars}`),
  },
  日月并明: {
    rule: '太阳、太阴都在命宫三方四正，且都在庙或旺',
    find: (facts) => lights(facts, BRIGHT_LEVELS),
  },
  日照雷门: {
    rule: '太阳坐命于卯宫',
    find: ({ inLife, branch }) => inLife('太阳') && branch === '卯' && '太阳坐命于卯宫',
  },
  月朗天门: {
    rule: '太阴坐命于亥宫',
    find: ({ inLife, branch }) => inLife('太阴') && branch === '亥' && '太阴坐命于亥宫',
  },
  明珠出海: {
    rule: '命宫在未宫且无主星，太阳在卯、太阴在亥，从三合两宫会照',
    // No check of the trines is needed once the branches are fixed: counting from 子 as 0, 未 is 7,
    // and 4 and 8 steps on lie 亥 (11) and 卯 (15 − 12 = 3).
    find: ({ life, branch, palaceOf }) =>
      branch === '未' &&
      life.majorStars.length === 0 &&
      palaceOf('太阳').earthlyBranch === '卯' &&
      palaceOf('太阴').earthlyBranch === '亥' &&
      '命宫未宫空宫，太阳在卯、太阴在亥',
  },
  金灿光辉: {
    rule: '太阳坐命于午宫',
    find: ({ inLife, branch }) => inLife('太阳') && branch === '午' && '太阳坐命于午宫',
  },
  石中隐玉: {
    rule: '巨门坐命于子宫或午宫',
    find: ({ inLife, branch, birth }) => {
      // This only adds a remark to the finding. The pattern holds without it, and a 巨门 that turns
      // into 忌 is left unmentioned.
      const gift = (['禄', '权', '科'] as const).find((mutagen) => birth[mutagen] === '巨门');
      return (
        inLife('巨门') &&
        '子午'.includes(branch) &&
        `巨门坐命于${branch}宫${gift ? `，且巨门化${gift}` : ''}`
      );
    },
  },
  巨机同临: {
    rule: '天机、巨门同坐命宫于卯宫',
    find: ({ inLife, branch }) =>
      inLife('天机', '巨门') && branch === '卯' && '天机、巨门同坐命宫于卯',
  },
  巨日同宫: {
    rule: '太阳、巨门同坐命宫于寅宫',
    find: ({ inLife, branch }) =>
      inLife('太阳', '巨门') && branch === '寅' && '太阳、巨门同坐命宫于寅',
  },
  七杀朝斗: {
    rule: '七杀坐命于子、午、寅、申四宫（对宫必见紫微或天府）',
    // The opposite palace is quoted as evidence but not tested; the position of 七杀 alone decides.
    find: ({ inLife, branch, opposite }) =>
      inLife('七杀') &&
      '子午寅申'.includes(branch) &&
      `七杀坐命于${branch}宫，对宫${namesOf(opposite.majorStars)}`,
  },
  英星入庙: {
    rule: '破军坐命于子宫或午宫',
    find: ({ inLife, branch }) =>
      inLife('破军') && '子午'.includes(branch) && `破军坐命于${branch}宫`,
  },
  火贪格: {
    rule: '贪狼与火星同宫，且这一宫在命宫三方四正',
    find: (facts) => together(facts, '贪狼', '火星'),
  },
  铃贪格: {
    rule: '贪狼与铃星同宫，且这一宫在命宫三方四正',
    find: (facts) => together(facts, '贪狼', '铃星'),
  },
  禄马交驰: {
    rule: '天马与禄存或生年化禄的星同宫，且在命宫三方四正',
    find: (facts) => {
      // wealthIn looks in the palace of 天马, so once 天马 meets the life palace, its companion does
      // too and needs no check of its own.
      const palace = facts.palaceOf('天马');
      const wealth = wealthIn(facts, palace);
      return facts.meet('天马') && wealth && `天马与${wealth}同在${palaceText(palace)}`;
    },
  },
  三奇加会: {
    rule: '生年化禄、化权、化科三星都在命宫三方四正',
    find: ({ birth: { 禄, 权, 科 }, meet }) =>
      meet(禄, 权, 科) && `${禄}化禄、${权}化权、${科}化科都照命`,
  },
  双禄朝垣: {
    rule: '禄存与生年化禄都在命宫三方四正',
    find: ({ birth: { 禄 }, meet, palaceOf }) =>
      meet('禄存', 禄) &&
      `禄存在${palaceText(palaceOf('禄存'))}，${禄}化禄在${palaceText(palaceOf(禄))}`,
  },
  左右同宫: {
    rule: '左辅、右弼同在命宫',
    find: ({ inLife, branch }) => inLife('左辅', '右弼') && `左辅、右弼同在命宫${branch}宫`,
  },
  左右朝垣: {
    rule: '左辅、右弼都在命宫三方四正（不同坐命宫时）',
    // meet also accepts the life palace itself, so the pair sitting there together has to be
    // excluded, or 左右同宫 would be told twice. Steps 0 and 4 pass here, 0 and 0 do not.
    find: ({ inLife, meet, standing }) =>
      meet('左辅', '右弼') && !inLife('左辅', '右弼') && standing('左辅', '右弼'),
  },
  文桂文华: {
    rule: '文昌、文曲同在命宫',
    find: ({ inLife, branch }) => inLife('文昌', '文曲') && `文昌、文曲同在命宫${branch}宫`,
  },
  文星朝命: {
    rule: '文昌、文曲都在命宫三方四正（不同坐命宫时）',
    find: ({ inLife, meet, standing }) =>
      meet('文昌', '文曲') && !inLife('文昌', '文曲') && standing('文昌', '文曲'),
  },
  昌曲夹命: {
    rule: '文昌、文曲分别在命宫两侧的邻宫',
    find: ({ flank }) => flank('文昌', '文曲') && '文昌、文曲分居命宫两侧',
  },
  魁钺夹命: {
    rule: '天魁、天钺分别在命宫两侧的邻宫',
    find: ({ flank }) => flank('天魁', '天钺') && '天魁、天钺分居命宫两侧',
  },
  坐贵向贵: {
    rule: '天魁、天钺一颗在命宫、一颗在迁移宫',
    find: ({ onAxis }) => onAxis('天魁', '天钺') && '魁钺分坐命宫与迁移宫',
  },
  左右夹命: {
    rule: '左辅、右弼分别在命宫两侧的邻宫',
    find: ({ flank }) => flank('左辅', '右弼') && '左辅、右弼分居命宫两侧',
  },
  日月夹命: {
    rule: '太阳、太阴分别在命宫两侧的邻宫',
    find: ({ flank }) => flank('太阳', '太阴') && '太阳、太阴分居命宫两侧',
  },
  日月照璧: {
    rule: '太阳、太阴同在田宅宫',
    // Here the palace is found by its name, wherever it lies, and not by its distance from the
    // life palace.
    find: ({ palaceOf }) =>
      palaceOf('太阳').name === '田宅' &&
      palaceOf('太阴').name === '田宅' &&
      `太阳、太阴同在${palaceText(palaceOf('太阳'))}`,
  },
  财荫夹印: {
    rule: '天相坐命，两侧一边是天梁、一边是禄存或生年化禄的星',
    // If 天梁 is itself the star turned into 禄, the second flank asks for one star on both sides and
    // fails, so only 禄存 can then complete the pattern.
    find: ({ birth, inLife, flank }) =>
      inLife('天相') &&
      (flank('天梁', '禄存') || flank('天梁', birth.禄)) &&
      '天相坐命，天梁与禄星分居两侧',
  },
  刑忌夹印: {
    rule: '天相坐命，两侧一边是擎羊、一边是生年化忌的星',
    find: ({ birth, inLife, flank }) =>
      inLife('天相') && flank('擎羊', birth.忌) && `天相坐命，擎羊与${birth.忌}化忌分居两侧`,
  },
  马头带箭: {
    rule: '擎羊坐命于午宫',
    find: ({ inLife, branch }) => inLife('擎羊') && branch === '午' && '擎羊坐命于午宫',
  },
  刑囚夹印: {
    rule: '廉贞、天相与擎羊同在命宫',
    find: ({ inLife, branch }) =>
      inLife('廉贞', '天相', '擎羊') && `廉贞、天相、擎羊同在命宫${branch}宫`,
  },
  命无正曜: {
    rule: '命宫没有十四主星（空宫），借对宫主星来看',
    find: ({ life, opposite }) =>
      life.majorStars.length === 0 && `命宫空宫，对宫迁移宫主星：${namesOf(opposite.majorStars)}`,
  },
  空劫夹命: {
    rule: '地空、地劫分别在命宫两侧的邻宫',
    find: ({ flank }) => flank('地空', '地劫') && '地空、地劫分居命宫两侧',
  },
  空劫坐命: {
    rule: '地空或地劫在命宫',
    find: ({ inLife }) => anyOf(['地空', '地劫'], inLife, (stars) => `${stars}在命宫`),
  },
  羊陀夹命: {
    rule: '擎羊、陀罗分别在命宫两侧（此时禄存在命宫）',
    find: ({ flank }) => flank('擎羊', '陀罗') && '擎羊、陀罗分居命宫两侧',
  },
  羊陀夹忌: {
    rule: '生年化忌的星在命宫，且擎羊、陀罗分别在两侧',
    find: ({ birth, inLife, flank }) =>
      inLife(birth.忌) && flank('擎羊', '陀罗') && `${birth.忌}化忌坐命，擎羊、陀罗分居两侧`,
  },
  火铃夹命: {
    rule: '火星、铃星分别在命宫两侧的邻宫',
    find: ({ flank }) => flank('火星', '铃星') && '火星、铃星分居命宫两侧',
  },
  禄逢冲破: {
    rule: '命宫有禄存或生年化禄，同时地空或地劫在命宫或对宫',
    find: (facts) => {
      const wealth = wealthIn(facts, facts.life);
      // Unlike the onAxis of the facts, which wants a pair split over both ends, this asks of one
      // star whether it is at either end.
      const onAxis = (star: NatalStar) =>
        [facts.life, facts.opposite].includes(facts.palaceOf(star));
      return (
        wealth &&
        anyOf(['地空', '地劫'], onAxis, (stars) => `命宫${wealth}，${stars}在命宫或迁移宫`)
      );
    },
  },
  日月反背: {
    rule: '太阳、太阴都在命宫三方四正，且都落陷或不得地',
    find: (facts) => lights(facts, DIM_LEVELS),
  },
  贪武同行: {
    rule: '武曲、贪狼同坐命宫',
    find: ({ inLife, branch }) => inLife('武曲', '贪狼') && `武曲、贪狼同坐命宫${branch}宫`,
  },
  阳梁昌禄: {
    rule: '太阳、天梁、文昌与禄存（或生年化禄）都在命宫三方四正',
    // Either source of 禄 will do, and the finding does not say which one was met.
    find: ({ birth, meet }) =>
      meet('太阳', '天梁', '文昌') &&
      (meet('禄存') || meet(birth.禄)) &&
      '太阳、天梁、文昌、禄星都在命宫三方四正',
  },
  极向离明: {
    rule: '紫微在午宫坐命',
    find: ({ inLife, branch }) => inLife('紫微') && branch === '午' && '紫微在午宫独坐命宫',
  },
  日月同宫: {
    rule: '太阳、太阴同坐命宫（在丑宫或未宫）',
    find: ({ inLife, branch }) => inLife('太阳', '太阴') && `太阳、太阴同坐命宫于${branch}宫`,
  },
  天乙拱命: {
    rule: '天魁、天钺都在命宫三方四正（从三合宫会照命宫）',
    // A pair split between the life palace and the one opposite is left to 坐贵向贵: steps 0 and 4
    // pass here, 6 and 0 do not.
    find: ({ meet, onAxis, standing }) =>
      meet('天魁', '天钺') && !onAxis('天魁', '天钺') && standing('天魁', '天钺'),
  },
  权禄巡逢: {
    rule: '生年化禄、化权都在命宫三方四正',
    // With 科 present as well, the same stars form 三奇加会, so this one gives way and the two are not
    // told together.
    find: ({ birth: { 禄, 权, 科 }, meet, palaceOf }) =>
      meet(禄, 权) &&
      !meet(科) &&
      `${禄}化禄在${palaceText(palaceOf(禄))}，${权}化权在${palaceText(palaceOf(权))}`,
  },
  巨火羊: {
    rule: '巨门在命宫，且与火星、擎羊在命宫三方四正同会',
    find: ({ inLife, meet, palaceOf }) =>
      inLife('巨门') &&
      meet('火星', '擎羊') &&
      `巨门坐命，火星在${palaceText(palaceOf('火星'))}、擎羊在${palaceText(palaceOf('擎羊'))}`,
  },
  铃昌陀武: {
    rule: '武曲、文昌、铃星、陀罗四星在命宫三方四正会齐',
    find: ({ meet }) =>
      meet('武曲', '文昌', '铃星', '陀罗') && '武曲、文昌、铃星、陀罗会于命宫三方四正',
  },
};

/**
 * Declared below the table that uses it, which works because the find functions read it only when
 * called, after the module has loaded. The type admits undefined so that a missing brightness can
 * be looked up; it is in neither list, so it fails.
 */
const BRIGHT_LEVELS: readonly (Brightness | undefined)[] = ['庙', '旺'];
const DIM_LEVELS: readonly (Brightness | undefined)[] = ['陷', '不'];

/** Those of the stars that meet a condition, if there are any. */
function anyOf(
  stars: readonly NatalStar[],
  holds: (star: NatalStar) => boolean,
  finding: (stars: string) => string,
): string | false {
  // The wrapper keeps the index and array that filter also passes away from the condition. inLife
  // takes any number of stars and would treat them as further stars.
  const found = stars.filter((star) => holds(star));
  return found.length > 0 && finding(joined(found));
}

/** The sun and the moon, where both shine on the life palace and are as bright as that. */
function lights({ meet, palaceOf }: LifeFacts, levels: typeof BRIGHT_LEVELS): string | false {
  // The texts are made before the conditions are checked. One with an undefined brightness is not
  // shown, because the level check then fails.
  const found = (['太阳', '太阴'] as const).map((name) => {
    const palace = palaceOf(name);
    const brightness = palace.majorStars.find((star) => star.name === name)?.brightness;
    return { brightness, text: `${name}（${brightness}）在${palaceText(palace)}` };
  });
  return (
    meet('太阳', '太阴') &&
    found.every(({ brightness }) => levels.includes(brightness)) &&
    found.map(({ text }) => text).join('，')
  );
}

function together({ meet, palaceOf }: LifeFacts, one: NatalStar, other: NatalStar): string | false {
  // Testing one star against 三方四正 is enough, since the other must share its palace.
  const palace = palaceOf(one);
  return meet(one) && palaceOf(other) === palace && `${one}、${other}同在${palaceText(palace)}`;
}

/** 禄存 or the star that the birth year turns into 禄, if one of them sits there. */
function wealthIn({ birth, palaceOf }: LifeFacts, palace: ZiweiPalace): string | false {
  // 禄存 is looked for first, so it alone is named when both kinds of 禄 share the palace.
  if (palaceOf('禄存') === palace) return '禄存';
  return palaceOf(birth.禄) === palace && `${birth.禄}化禄`;
}
