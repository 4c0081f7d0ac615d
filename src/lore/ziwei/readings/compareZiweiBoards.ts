import type { ReadingParagraph } from '@/ui/reading/paragraph';
import { oppositePalace, type ZiweiBoard, type ZiweiPalace } from '../board';
import {
  ARCHETYPE_DESC,
  ARCHETYPE_OF_STAR,
  ARCHETYPE_PAIR_TEXT,
  type Archetype,
  CROSS_MUTAGEN_TEXT,
  LIFE_OVERLAY_TEXT,
} from './texts/comparison';
import { DOMAIN } from './texts/names';
import { joined, keywordOf, labelOf, namesOf, palaceText } from './words';

/** Two charts side by side. It scores nothing. */
export interface ZiweiComparison {
  summary: string;
  paragraphs: ReadingParagraph[];
  disclaimer: string;
}

/** One of the two, as the comparison sees them. */
interface Side {
  name: string;
  board: ZiweiBoard;
  life: ZiweiPalace;
  archetype: Archetype;
}

const DISCLAIMER =
  '双盘合参是按传统星性与四化规则对两人性格节奏做的对照整理，不是对婚姻或合作成败的预测；现实中的倾听、尊重与共同经营才起决定作用。';

/** More would bury the rest. */
const MAX_GIFTS = 6;

export function compareZiweiBoards(
  boardA: ZiweiBoard,
  boardB: ZiweiBoard,
  names: { nameA: string; nameB: string },
): ZiweiComparison {
  const a = sideOf(names.nameA, boardA);
  const b = sideOf(names.nameB, boardB);
  return {
    summary: summaryOf(a, b),
    paragraphs: [
      ofArchetypes(a, b),
      ofOverlay(a, b),
      ofSpousePalaces(a, b),
      ofFortuneAndBody(a, b),
      ...ofMutagens(a, b),
    ],
    disclaimer: DISCLAIMER,
  };
}

function sideOf(name: string, board: ZiweiBoard): Side {
  const life = board.named.命宫;
  const kinds = majorsOf(board, life).map((star) => ARCHETYPE_OF_STAR[star.name]);
  // Of two different ones the first in this order counts.
  const archetype = (['统筹', '开创', '思辨'] as const).find((kind) => kinds.includes(kind));
  return { name, board, life, archetype: archetype ?? '表达' };
}

const majorsOf = (board: ZiweiBoard, palace: ZiweiPalace) =>
  palace.majorStars.length > 0 ? palace.majorStars : oppositePalace(board, palace).majorStars;

/** Says of an empty palace that its stars are borrowed. */
const borrowed = ({ majorStars }: ZiweiPalace, note: string) => (majorStars.length > 0 ? '' : note);

function ofArchetypes(a: Side, b: Side): ReadingParagraph {
  const seated = ({ name, board, life }: Side) =>
    `${name}命宫在${life.earthlyBranch}（${namesOf(majorsOf(board, life))}${borrowed(life, '，借对宫')}）`;
  const described = ({ archetype }: Side) =>
    `偏${ARCHETYPE_DESC[archetype].name}：${ARCHETYPE_DESC[archetype].trait}`;
  const basisOf = ({ name, board, life }: Side) =>
    `${name}（${life.heavenlyStem}${life.earthlyBranch} ${namesOf(majorsOf(board, life))}）`;
  const isSame = a.archetype === b.archetype;
  const together =
    ARCHETYPE_PAIR_TEXT[`${a.archetype}+${b.archetype}`] ??
    ARCHETYPE_PAIR_TEXT[`${b.archetype}+${a.archetype}`];
  return {
    text: `${seated(a)}，${described(a)}；${seated(b)}，${isSame ? '也是这一型' : described(b)}。${together}`,
    basis: `命宫主星归类：${basisOf(a)}× ${basisOf(b)}`,
  };
}

/** The palace on the other's board that lies on the branch of one's life palace. */
const under = ({ life }: Side, { board }: Side) => board.palaces[life.index];

function ofOverlay(a: Side, b: Side): ReadingParagraph {
  const [overB, overA] = [under(a, b), under(b, a)];
  const placed = (one: Side, other: Side, palace: ZiweiPalace) =>
    `${one.name}的命宫（${one.life.earthlyBranch}）对应${other.name}盘上的${labelOf(palace)}：${LIFE_OVERLAY_TEXT[palace.name]}`;
  const back = overA.name === overB.name ? '' : `反过来，${placed(b, a, overA)}`;
  const equals = (one: Side, other: Side, palace: ZiweiPalace) =>
    `${one.name}命宫${one.life.earthlyBranch}＝${other.name}${labelOf(palace)}`;
  return {
    text: `宫位叠合来看，${placed(a, b, overB)}${back}`,
    basis: `地支叠宫：${equals(a, b, overB)}；${equals(b, a, overA)}`,
  };
}

function ofSpousePalaces(a: Side, b: Side): ReadingParagraph {
  const described = ({ name, board }: Side) => {
    const palace = board.named.夫妻;
    const traits = majorsOf(board, palace).map((star) => `${star.name}（${keywordOf(star.name)}）`);
    return `${name}夫妻宫在${palace.earthlyBranch}，主星为${joined(traits)}${borrowed(palace, '（借官禄宫）')}`;
  };
  const basisOf = ({ name, board: { named } }: Side) =>
    `${name}夫妻宫（${named.夫妻.heavenlyStem}${named.夫妻.earthlyBranch}）`;
  return {
    text: `夫妻宫反映各自对亲密关系的期待与相处方式：${described(a)}；${described(b)}。了解对方夫妻宫的底色，按对方舒服的方式给回应，比单方面付出更有效。`,
    basis: `${basisOf(a)}× ${basisOf(b)}`,
  };
}

function ofFortuneAndBody(a: Side, b: Side): ReadingParagraph {
  const described = ({ name, board }: Side) =>
    `${name}福德宫坐${namesOf(majorsOf(board, board.named.福德))}、身宫在${labelOf(board.bodyPalace)}（重「${DOMAIN[board.bodyPalace.name]}」）`;
  const basisOf = ({ name, board: { named, bodyPalace } }: Side) =>
    `${name}${palaceText(named.福德)}与身宫（${labelOf(bodyPalace)}）`;
  const shared =
    a.board.bodyPalace.name === b.board.bodyPalace.name
      ? '两人身宫落宫相同，中年以后的生活重心很容易步调一致。'
      : '两人后天着力点各有侧重，互相支持彼此看重的领域，关系会更有厚度。';
  return {
    text: `福德宫与身宫看内心的精神享受与后天重心：${described(a)}；${described(b)}。${shared}`,
    basis: `${basisOf(a)}× ${basisOf(b)}`,
  };
}

/** What each birth year brings to the other's palaces. What is mutual is said once. */
function ofMutagens(a: Side, b: Side): ReadingParagraph[] {
  const gifts = [...giftsOf(a, b), ...giftsOf(b, a)];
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
    const meaning = CROSS_MUTAGEN_TEXT[mutagen][palace.name];
    return meaning
      ? {
          text: `${from.name}生年${star}化${mutagen}，落在${to.name}的${labelOf(palace)}`,
          meaning,
          basis: `${from.name}生年四化（${star}化${mutagen}）→ ${to.name}${palaceText(palace)}`,
        }
      : [];
  });
}

function summaryOf(a: Side, b: Side): string {
  const kindOf = ({ name, archetype }: Side) => `${name}（${ARCHETYPE_DESC[archetype].name}）`;
  const placed = (one: Side, other: Side) =>
    `${one.name}命宫在${one.life.earthlyBranch}（对应${other.name}${labelOf(under(one, other))}）`;
  return `${kindOf(a)}与${kindOf(b)}合参：${placed(a, b)}，${placed(b, a)}。合参旨在看清彼此的性格节奏与沟通习惯，互相体谅远胜于命理分数。`;
}
