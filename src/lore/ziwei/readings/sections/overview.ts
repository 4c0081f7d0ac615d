import type { ReadingParagraph } from '@/ui/reading/paragraph';
import { oppositePalace, type ZiweiBoard, type ZiweiPalace } from '../../board';
import { PATTERN_COUNT, type ZiweiPattern } from '../patterns/detectPatterns';
import { STAR_BASE } from '../texts/majorStars';
import { BODY_IN, FIVE_CLASS } from '../texts/overview';
import type { TriadBalance } from '../triadBalance';
import { joined, keywordOf, labelOf, namesOf, palaceText, starsText } from '../words';

export function overview(
  board: ZiweiBoard,
  balance: TriadBalance,
  patterns: readonly ZiweiPattern[],
): ReadingParagraph[] {
  return [
    ofLife(board),
    ofBody(board),
    ofFiveElements(board),
    ofMasters(board),
    ofTriad(board, balance),
    ofPatterns(patterns),
  ];
}

function ofLife({ named }: ZiweiBoard): ReadingParagraph {
  const { heavenlyStem, earthlyBranch, majorStars } = named.命宫;
  const basis = `命宫${heavenlyStem}${earthlyBranch}`;
  if (majorStars.length > 0) {
    const stars = starsText(majorStars);
    return {
      text: `命宫在${earthlyBranch}宫，主星是${stars}。${naturesOf(majorStars)}`,
      basis: `${basis}：${stars}`,
    };
  }
  const borrowed = named.迁移.majorStars;
  const stars = starsText(borrowed);
  return {
    text: `命宫在${earthlyBranch}宫，没有十四主星（空宫），传统上借对宫迁移宫的${stars}来看。${naturesOf(borrowed)}借来的星力量较弱，性格中适应环境的一面会更明显。`,
    basis: `${basis}空宫，借迁移宫：${stars}`,
  };
}

const naturesOf = (stars: ZiweiPalace['majorStars']) =>
  stars.map(({ name }) => STAR_BASE[name].text).join('');

function ofBody(board: ZiweiBoard): ReadingParagraph {
  const { name, majorStars } = board.bodyPalace;
  // Where it is the life palace, the paragraph before has told of its stars.
  const ofStars = name === '命宫' ? '' : bodyStarsText(board);
  const stars = majorStars.length > 0 ? `：${starsText(majorStars)}` : '';
  return {
    text: `身宫传统上代表后天着力之处与中年以后的重心。${BODY_IN[name]}${ofStars}`,
    basis: `身宫在${palaceText(board.bodyPalace)}${stars}`,
  };
}

function bodyStarsText(board: ZiweiBoard): string {
  const { majorStars } = board.bodyPalace;
  const [first] = majorStars;
  return first
    ? `身宫主星为${starsText(majorStars)}，其「${keywordOf(first.name)}」的特质会随年岁更加明显。`
    : `身宫无主星，借对宫${namesOf(oppositePalace(board, board.bodyPalace).majorStars)}来看。`;
}

function ofFiveElements({ meta, named }: ZiweiBoard): ReadingParagraph {
  const name = meta.fiveElementsClass;
  const [start] = named.命宫.decadal.range;
  return {
    text: `五行局是${name}，${FIVE_CLASS[name]}。它首先决定起大限的岁数：从虚岁${start}岁起行第一步大限，此后每十年换一步。`,
    basis: `五行局${name}（由命宫干支的纳音而定）`,
  };
}

function ofMasters({ meta, named }: ZiweiBoard): ReadingParagraph {
  const { soul, body, chineseDate } = meta;
  const [, yearBranch] = chineseDate;
  return {
    text: `命主是${soul}，身主是${body}。命主依命宫地支而定，传统上看作先天的性情底色（${soul}：${keywordOf(soul)}）；身主依出生年支而定，看作后天的行事风格（${body}：${keywordOf(body)}）。`,
    basis: `命主${soul}（命宫${named.命宫.earthlyBranch}）、身主${body}（年支${yearBranch}）`,
  };
}

function ofTriad({ named }: ZiweiBoard, { lucky, sha, ji, tone }: TriadBalance): ReadingParagraph {
  const others = [named.官禄, named.迁移, named.财帛];
  const held = others.map(
    (palace) => `${labelOf(palace)}（${starsText(palace.majorStars) || '空宫'}）`,
  );
  return {
    text: `命宫的三方四正是${joined(held)}。这四宫合起来看，会到${counted('吉星', lucky)}、${counted('煞星', sha)}${ji ? `，另有${ji}化忌` : ''}：${tone.label}，${tone.text}。`,
    basis: `三方四正＝命宫、${joined(others.map(labelOf))}；吉星取六吉与禄马，煞星取六煞与化忌`,
  };
}

/** 吉星2颗（左辅、天魁） */
const counted = (kind: string, stars: readonly string[]) =>
  `${kind}${stars.length}颗${stars.length > 0 ? `（${joined(stars)}）` : ''}`;

function ofPatterns(patterns: readonly ZiweiPattern[]): ReadingParagraph {
  const basis = `逐条核对${PATTERN_COUNT}条格局规则`;
  if (patterns.length === 0) {
    return {
      text: `核对了${PATTERN_COUNT}条规则，本盘没有构成明显的传统格局。不成格不代表欠缺，解读以各宫星曜为准即可。`,
      basis,
    };
  }
  const kinds = (['吉', '中', '忌'] as const).map(
    (kind) => kind + patterns.filter((pattern) => pattern.kind === kind).length,
  );
  return {
    text: `按下方列出的规则，本盘识别到${patterns.length}个传统格局：${joined(kinds)}（${firstNames(patterns, 6)}）。格局只是古人归纳的星曜组合，成格不等于必然如此，不成格也不代表欠缺。`,
    basis,
  };
}

/** The names of the first patterns, and 等 when there are more. */
export const firstNames = (patterns: readonly ZiweiPattern[], count: number): string =>
  joined(patterns.slice(0, count).map(({ name }) => name)) + (patterns.length > count ? '等' : '');
