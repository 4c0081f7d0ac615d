/*
 * Writes the general part of a reading as six paragraphs in a fixed order, from the life palace to
 * the patterns. The balance and the patterns are worked out by the caller and passed in, so the
 * wording here agrees with the summary built from the same values. The stage of life picks the
 * wording for the life palace, the body palace and the triad, while the other three read alike at
 * every age. `whereBodyIs` and `firstNames` also serve other readings.
 */
import { branchOf } from '@/daily/calendar/ganZhi';
import { type LifeStage, type Told, toldAt } from '@/lore/pillars/ages';
import type { ZiweiBoard, ZiweiPalace } from '@/lore/ziwei/board';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import { PATTERN_LIST, type ZiweiPattern } from '../patterns/detectPatterns';
import { MAJOR_STAR } from '../texts/majorStars';
import { BODY_IN, FIVE_CLASS } from '../texts/overview';
import { balanceText, TONE_LABEL, type TriadBalance, type TriadTone } from '../triadBalance';
import { isForLater, joined, labelOf, namesOf, rulersOf, rulersText, traitsOf } from '../words';

export function overview(
  board: ZiweiBoard,
  stage: LifeStage,
  balance: TriadBalance,
  patterns: readonly ZiweiPattern[],
): ReadingParagraph[] {
  return [
    ofLife(board, stage),
    ofBody(board, stage),
    ofFiveElements(board),
    ofMasters(board),
    ofTriad(board, stage, balance),
    ofPatterns(patterns),
  ];
}

/**
 * Whether stars are borrowed is decided by the palace's own `majorStars`, not by `rulers`, which
 * can hold stars even when the palace has none. The natures are told either way; borrowing adds a
 * sentence before and after them.
 */
function ofLife(board: ZiweiBoard, stage: LifeStage): ReadingParagraph {
  const life = board.named.命宫;
  const rulers = rulersOf(board, life);
  const natures = rulers
    .map(({ name }) => MAJOR_STAR[name].nature + toldAt(stage, MAJOR_STAR[name].shows))
    .join('');
  return {
    text:
      life.majorStars.length > 0
        ? natures
        : `命宫里没有主星，借对面迁移宫的${namesOf(rulers)}来看。${natures}借来的星分量轻些，到什么地方就适应什么地方，倒是自己的长处。`,
    basis: rulersText(board, life),
  };
}

function ofBody(board: ZiweiBoard, stage: LifeStage): ReadingParagraph {
  const { bodyPalace } = board;
  // The first ruler alone speaks for later life, and there may be none, hence the check on `first`
  // below.
  const [first] = rulersOf(board, bodyPalace);
  // The second half of life is near for the grown alone, and the stars of the life palace have been told of.
  const isNews = stage === 'grown' && bodyPalace.name !== '命宫';
  const later = first && isNews ? MAJOR_STAR[first.name].later : '';
  return {
    text: `${whereBodyIs(bodyPalace, stage)}${later}`,
    basis: `身宫看后天着力之处与中年以后的重心：${rulersText(board, bodyPalace)}`,
  };
}

/** What it means that the palace of the body is this one. */
export function whereBodyIs(palace: ZiweiPalace, stage: LifeStage): string {
  // A palace without an entry in `BODY_IN` gives an empty string, so callers can join the result
  // without a check.
  const body = BODY_IN[palace.name];
  if (!body) return '';
  // What is so from birth is told at any age; the rest gives way to a promise for later when the
  // palace is not yet for this stage.
  return body.born + (isForLater(palace, stage) ? '长大以后再看。' : toldAt(stage, body.text));
}

function ofFiveElements({ meta, named }: ZiweiBoard): ReadingParagraph {
  const name = meta.fiveElementsClass;
  // The first decade starts at the lower end of the life palace's range: a range of 4 to 13 gives
  // 4岁.
  const [start] = named.命宫.decadal.range;
  return {
    text: `五行局是${name}：${FIVE_CLASS[name]}。它定的是大限从几岁起，这张盘虚岁${start}岁走第一步，以后十年一换。`,
    basis: `五行局${name}（由命宫干支的纳音而定）`,
  };
}

function ofMasters({ meta, named }: ZiweiBoard): ReadingParagraph {
  const { soul, body, year } = meta;
  return {
    text: `命主${soul}，看天生的底子：${traitsOf(soul)}。身主${body}，看后来怎么做事：${traitsOf(body)}。`,
    basis: `命主${soul}（命宫${named.命宫.earthlyBranch}）、身主${body}（年支${branchOf(year)}）`,
  };
}

/**
 * The phrases have no full stop, since `ofTriad` adds it. A plain string, as for `mixed`, serves
 * every stage.
 */
const TONE_TEXT: Record<TriadTone, Told> = {
  lucky: {
    child: '肯教、肯带的人多，学什么都有人陪',
    grown: '帮手比阻力多，想做的事多半推得动',
    old: '一路上帮手比阻力多，想做的事多半做成了',
  },
  sha: {
    child: '学东西要多练几遍，有人陪着就不急',
    grown: '磨人的事多些，步子放稳，拿耐心换成果',
    old: '磨人的事不少，是靠耐心一件件做成的',
  },
  mixed: '长处明显，要用心的地方也明显',
};

function ofTriad({ named }: ZiweiBoard, stage: LifeStage, balance: TriadBalance): ReadingParagraph {
  // The life palace is left out because the basis already names it in front of these three.
  const others = [named.官禄, named.迁移, named.财帛];
  const held = others.map(
    (palace) => `${labelOf(palace)}（${namesOf(palace.majorStars) || '空宫'}）`,
  );
  // The reassurance depends on there being any sha star, not on the tone, so a lucky triad holding
  // one gets it too.
  return {
    text: `看命宫要连着官禄、迁移、财帛三宫一起看，叫三方四正。四宫里${balanceText(balance)}：${toldAt(stage, TONE_TEXT[balance.tone])}。${balance.sha.length > 0 ? '煞星说的是要多用心的地方，不等于坏事。' : ''}`,
    basis: `三方四正：命宫、${joined(held)}；吉星取六吉与禄马，煞星取六煞与化忌；${TONE_LABEL[balance.tone]}`,
  };
}

function ofPatterns(patterns: readonly ZiweiPattern[]): ReadingParagraph {
  const basis = `逐条核对${PATTERN_LIST.length}条格局规则`;
  if (patterns.length === 0) {
    return {
      text: '古人给一些星曜组合起了名字，叫格局。这张盘一个也没合上，这不算欠缺，看各宫的星就好。',
      basis,
    };
  }
  // Kinds with no pattern are dropped. Two 吉 and one 忌 are told as 吉2个 and 忌1个; three 吉 alone
  // become 都是吉, and a single one just 吉.
  const countOf = (asked: ZiweiPattern['kind']) =>
    patterns.filter(({ kind }) => kind === asked).length;
  const kinds = (['吉', '中', '忌'] as const).filter((kind) => countOf(kind) > 0);
  const judged =
    kinds.length > 1
      ? joined(kinds.map((kind) => `${kind}${countOf(kind)}个`))
      : `${patterns.length > 1 ? '都是' : ''}${kinds.join('')}`;
  // The count is of all patterns though at most six are named: with seven, it says 7个, then six
  // names and 等.
  return {
    text: `古人给一些星曜组合起了名字，叫格局。这张盘合上${patterns.length}个（${judged}）：${firstNames(patterns, 6)}。合上了不等于必然如此，没合上也不算欠缺。`,
    basis,
  };
}

/** The names of the first patterns, and 等 when there are more. */
export const firstNames = (patterns: readonly ZiweiPattern[], count: number): string =>
  joined(patterns.slice(0, count).map(({ name }) => name)) + (patterns.length > count ? '等' : '');
