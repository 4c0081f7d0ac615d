/*
 * Puts two boards side by side and writes paragraphs about how their owners get on. Each board is
 * first reduced to a Side with its name, life palace and archetype, and the paragraphs, the
 * summary and the cross items are all drawn from the two sides. Ages run through everything:
 * concerns drops palaces that don't suit the two, and stageOfBoth picks the wording. They are read
 * from the day each board was built for, so both boards should be built for the same day.
 */
import { type Told, toldAt } from '@/lore/pillars/ages';
import type { PalaceName } from '@/lore/ziwei-engine/names';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import type { ZiweiBoard, ZiweiMutagen, ZiweiPalace } from '../board';
import {
  ARCHETYPE,
  ARCHETYPE_PAIR_TEXT,
  type Archetype,
  CROSS_MUTAGEN_TEXT,
  LIFE_OVERLAY_TEXT,
  STAR_IN_PAIRS,
} from './texts/comparison';
import { BODY_IN } from './texts/overview';
import { joined, labelOf, palaceText, rulersOf, rulersText, stageOf } from './words';

/** Two charts side by side. It scores nothing. */
export interface ZiweiComparison {
  /** "思辨型（机月同梁系）" */
  archetypeA: string;
  archetypeB: string;
  summary: string;
  paragraphs: ReadingParagraph[];
  /** Each on its own, also those that the paragraphs have no room for. */
  crossItems: ZiweiCrossItem[];
  disclaimer: string;
}

/** What somebody's birth year brings to a palace of the other. */
export interface ZiweiCrossItem extends ReadingParagraph, Pick<ZiweiMutagen, 'mutagen' | 'star'> {
  from: string;
  to: string;
  /** "交友宫" */
  palace: string;
}

/** One of the two, as the comparison sees them. */
interface Side {
  name: string;
  board: ZiweiBoard;
  life: ZiweiPalace;
  archetype: Archetype;
}

/**
 * This one speaks of marriage. It takes a pair whose ages pass for 夫妻 and who are both at the
 * stage "grown"; if one of them is young or old, the general one stands.
 */
const DISCLAIMER_OF_COUPLES =
  '合参对照的是两个人的脾气和节奏，婚姻和合作成不成，盘上说了不算：肯听、肯让、肯一起过日子，才起决定作用。';

const DISCLAIMER =
  '合参对照的是两个人的脾气和节奏，处得好不好，盘上说了不算：肯听、肯让，才起决定作用。';

/** In years: those who are so far apart are read as relatives, not as a couple. */
const GENERATION = 18;

/** As the Chinese count: who is younger may not be eighteen yet. */
const FIRST_AGE_OF_COUPLES = 20;

/** More would bury the rest. */
const MAX_GIFTS = 6;

export function compareZiweiBoards(
  boardA: ZiweiBoard,
  boardB: ZiweiBoard,
  names: { nameA: string; nameB: string },
): ZiweiComparison {
  const a = sideOf(names.nameA, boardA);
  const b = sideOf(names.nameB, boardB);
  const children = [a, b].filter(isChild);
  const mayLove = concerns(a, b, '夫妻');
  const stage = stageOfBoth(a, b);
  // What A gives comes first. Each year gives four, so with eight different meanings the
  // paragraphs leave out the last two of B's, while crossItems keeps all eight.
  const gifts = [...giftsOf(a, b), ...giftsOf(b, a)];
  return {
    archetypeA: archetypeText(a),
    archetypeB: archetypeText(b),
    summary: summaryOf(a, b),
    paragraphs: [
      ...(children.length > 0 ? [ofChildren(children)] : []),
      ofArchetypes(a, b),
      ...ofOverlay(a, b),
      ...(mayLove ? [ofSpousePalaces(a, b)] : []),
      // The body palace tells of the second half of life.
      stage === 'grown' ? ofFortuneAndBody(a, b) : ofFortune(a, b),
      ...ofMutagens(gifts),
    ],
    crossItems: gifts.map(({ meaning, ...gift }) => ({
      ...gift,
      text: `${gift.text}：${meaning}`,
    })),
    disclaimer: mayLove && [a, b].every(isGrown) ? DISCLAIMER_OF_COUPLES : DISCLAIMER,
  };
}

function sideOf(name: string, board: ZiweiBoard): Side {
  const life = board.named.命宫;
  const kinds = rulersOf(board, life).map((star) => STAR_IN_PAIRS[star.name].archetype);
  // Of two different ones the first in this order counts.
  const archetype = (['统筹', '开创', '思辨'] as const).find((kind) => kinds.includes(kind));
  // With 思辨 and 开创 among the rulers the archetype is 开创. 表达 is what remains when none of the three
  // is found.
  return { name, board, life, archetype: archetype ?? '表达' };
}

/** Words for the two of them are those for the younger one: with a child, of playing and not of plans. */
const toldOfBoth = (a: Side, b: Side, text: Told): string => toldAt(stageOfBoth(a, b), text);

/**
 * "old" is not looked for, so an old pair, or an old and a grown person, counts as "grown" here.
 * Code for that stage has to reckon with old people.
 */
const stageOfBoth = (a: Side, b: Side) =>
  (['child', 'young'] as const).find((stage) =>
    [a, b].some(({ board }) => stageOf(board) === stage),
  ) ?? 'grown';

const isChild = ({ board }: Side) => stageOf(board) === 'child';
const isGrown = ({ board }: Side) => stageOf(board) === 'grown';
const isOld = ({ board }: Side) => stageOf(board) === 'old';

/** Whether a palace of somebody's has anything to say between these two: love, work and money aren't for all. */
function concerns(a: Side, b: Side, palace: PalaceName): boolean {
  // Swapping the two changes nothing in the answer, so callers may pass them in either order.
  const [one, other] = [a.board.on.nominalAge, b.board.on.nominalAge];
  if (palace === '夫妻') {
    // Ages 20 and 37 pass, being 17 years apart. 20 and 38 don't, and neither do 19 and 25.
    return Math.min(one, other) >= FIRST_AGE_OF_COUPLES && Math.abs(one - other) < GENERATION;
  }
  const isWork = palace === '财帛' || palace === '官禄';
  // One child or one old person is enough to drop money and career. Palaces other than these and
  // 夫妻 concern everybody.
  return !isWork || ![a, b].some((side) => isChild(side) || isOld(side));
}

function ofChildren(children: readonly Side[]): ReadingParagraph {
  return {
    text: `${children.map(({ name }) => name).join('和')}还小，这里只看脾气和相处；工作、钱财和感情，长大以后再看。`,
    basis: children.map(({ name, board }) => `${name}虚岁${board.on.nominalAge}岁`).join('；'),
  };
}

const archetypeText = ({ archetype }: Side) => `${archetype}型（${ARCHETYPE[archetype].family}）`;

function ofArchetypes(a: Side, b: Side): ReadingParagraph {
  // A pair may stand in the table in either order, so both keys are tried.
  const together =
    ARCHETYPE_PAIR_TEXT[`${a.archetype}+${b.archetype}`] ??
    ARCHETYPE_PAIR_TEXT[`${b.archetype}+${a.archetype}`] ??
    '';
  const traitOf = ({ archetype }: Side) => toldOfBoth(a, b, ARCHETYPE[archetype].trait);
  const traits =
    a.archetype === b.archetype
      ? `${a.name}和${b.name}是一路人：${traitOf(a)}`
      : `${a.name}${traitOf(a)}；${b.name}${traitOf(b)}`;
  const basisOf = (side: Side) =>
    `${side.name}${archetypeText(side)}，${rulersText(side.board, side.life)}`;
  return {
    text: `${traits}。${toldOfBoth(a, b, together)}`,
    basis: `命宫主星归类：${basisOf(a)}；${basisOf(b)}`,
  };
}

/** On which palace of the other's board each life palace lies, as far as that concerns the two. */
function overlaysOf(a: Side, b: Side) {
  const pairs = [
    { one: a, other: b },
    { one: b, other: a },
  ];
  // Index 0 is 寅 on every board, so the same index means the same branch: a life palace in 辰,
  // index 2, is read against palace 2 of the other. Each direction is filtered on its own, which
  // leaves none, one or two.
  return pairs
    .map(({ one, other }) => ({ one, other, palace: other.board.palaces[one.life.index] }))
    .filter(({ palace }) => concerns(a, b, palace.name));
}

function ofOverlay(a: Side, b: Side): ReadingParagraph[] {
  const pairs = overlaysOf(a, b);
  const [first, second] = pairs;
  if (!first) return [];
  const meaningOf = ({ name }: ZiweiPalace) => toldOfBoth(a, b, LIFE_OVERLAY_TEXT[name]);
  const placed = pairs.map(
    ({ one, other, palace }) =>
      `${one.name}的命宫落在${other.name}的${labelOf(palace)}：${meaningOf(palace)}`,
  );
  const equals = pairs.map(
    ({ one, other, palace }) =>
      `${one.name}命宫${one.life.earthlyBranch}＝${other.name}${labelOf(palace)}`,
  );
  // Both directions name the same palace when the life palaces share a branch, which makes both
  // 命宫, or stand opposite, which makes both 迁移. The meaning is then told once, without names.
  return [
    {
      text:
        first.palace.name === second?.palace.name
          ? meaningOf(first.palace)
          : placed.join('反过来，'),
      basis: `地支叠宫：${equals.join('；')}`,
    },
  ];
}

function ofSpousePalaces(a: Side, b: Side): ReadingParagraph {
  const looksFor = ({ name, board }: Side) => {
    const stars = rulersOf(board, board.named.夫妻);
    return `${name}看重${joined(stars.map((star) => STAR_IN_PAIRS[star.name].looksFor))}的人`;
  };
  const basisOf = ({ name, board }: Side) => name + rulersText(board, board.named.夫妻);
  return {
    text: `在感情里，${looksFor(a)}，${looksFor(b)}。知道对方要什么，比一味付出管用。`,
    basis: `${basisOf(a)}；${basisOf(b)}`,
  };
}

function enjoymentsOf(a: Side, b: Side): string {
  const enjoys = ({ name, board }: Side) => {
    const stars = rulersOf(board, board.named.福德);
    // Unlike the traits, these go by each person's own stage, so that a child and a grandparent
    // each get words that fit them.
    return `${name}爱${joined(stars.map((star) => toldAt(stageOf(board), STAR_IN_PAIRS[star.name].enjoys)))}`;
  };
  return `闲下来的时候，${enjoys(a)}，${enjoys(b)}`;
}

const fortuneOf = ({ name, board }: Side) => `${name}${palaceText(board.named.福德)}`;

const ofFortune = (a: Side, b: Side): ReadingParagraph => ({
  text: `${enjoymentsOf(a, b)}。`,
  basis: `${fortuneOf(a)}；${fortuneOf(b)}`,
});

function ofFortuneAndBody(a: Side, b: Side): ReadingParagraph {
  const matterOf = ({ board }: Side) => {
    const body = BODY_IN[board.bodyPalace.name];
    return body && toldAt(stageOf(board), body.matter);
  };
  // For somebody old, the second half of life is already here, so the text speaks of the present
  // as soon as one of the two is.
  const when = isOld(a) || isOld(b) ? '这些年' : '中年以后';
  const matters =
    matterOf(a) === matterOf(b)
      ? `${when}，两个人都更看重${matterOf(a)}，容易说到一处`
      : `${when}，${a.name}更看重${matterOf(a)}，${b.name}更看重${matterOf(b)}，互相支持，关系就厚`;
  const basisOf = (side: Side) => `${fortuneOf(side)}与身宫（${labelOf(side.board.bodyPalace)}）`;
  return {
    text: `${enjoymentsOf(a, b)}。${matters}。`,
    basis: `${basisOf(a)}；${basisOf(b)}`,
  };
}

/** What each birth year brings to the other's palaces. The text says mutual things only once. */
function ofMutagens(gifts: ReturnType<typeof giftsOf>): ReadingParagraph[] {
  // A Set keeps the order in which meanings first appear. If both give a 禄 to the same palace of
  // the other, the meaning is one, and a single paragraph lists both gifts before it.
  const meanings = [...new Set(gifts.map(({ meaning }) => meaning))];
  return meanings.slice(0, MAX_GIFTS).map((meaning) => {
    const given = gifts.filter((gift) => gift.meaning === meaning);
    return {
      text: `${given.map(({ text }) => text).join('；')}：${meaning}`,
      basis: given.map(({ basis }) => basis).join('；'),
    };
  });
}

function giftsOf(from: Side, to: Side) {
  return from.board.mutagens.flatMap(({ mutagen, star }) => {
    const palace = to.board.palaces[to.board.places[star]];
    // This is false where the palace doesn't concern the two and empty where the table has no
    // text. Either way the gift becomes an empty list, which flatMap drops.
    const meaning = concerns(from, to, palace.name) && CROSS_MUTAGEN_TEXT[mutagen][palace.name];
    return meaning
      ? {
          from: from.name,
          to: to.name,
          mutagen,
          star,
          palace: labelOf(palace),
          text: `${from.name}的${star}化${mutagen}，到了${to.name}的${labelOf(palace)}`,
          meaning: toldOfBoth(from, to, meaning),
          basis: `${from.name}生年四化（${star}化${mutagen}）→ ${to.name}${palaceText(palace)}`,
        }
      : [];
  });
}

function summaryOf(a: Side, b: Side): string {
  const kinds =
    a.archetype === b.archetype
      ? `两个人都是${a.archetype}型`
      : `${a.name}是${a.archetype}型，${b.name}是${b.archetype}型`;
  const placed = overlaysOf(a, b).map(
    ({ one, other, palace }) =>
      `${one.name}的命宫在${one.life.earthlyBranch}，对着${other.name}的${labelOf(palace)}`,
  );
  // Without an overlay that concerns the two, the sentence falls away together with its full stop.
  const found = placed.length > 0 ? `${placed.join('；')}。` : '';
  return `${kinds}。${found}合参不打分，只看两个人的脾气和说话的习惯。`;
}
