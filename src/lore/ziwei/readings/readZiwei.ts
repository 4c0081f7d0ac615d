import type { ReadingParagraph } from '@/ui/reading/paragraph';
import type { ZiweiBoard } from '../board';
import { detectPatterns, type ZiweiPattern } from './patterns/detectPatterns';
import { readMutagens } from './sections/mutagens';
import { firstNames, overview } from './sections/overview';
import { type TriadBalance, triadBalance } from './triadBalance';
import { keywordsOf, labelOf, namesOf } from './words';

/**
 * What a board says of the person, in paragraphs that name what they rest on. What it says of a single
 * palace is left to `readPalace`.
 */
export interface ZiweiReading {
  /** One sentence. */
  summary: string;
  overview: ReadingParagraph[];
  patterns: ZiweiPattern[];
  mutagens: ReadingParagraph[];
}

export function readZiwei(board: ZiweiBoard): ZiweiReading {
  const balance = triadBalance(board, board.named.命宫.index);
  const patterns = detectPatterns(board);
  return {
    summary: summaryOf(board, balance, patterns),
    overview: overview(board, balance, patterns),
    patterns,
    mutagens: readMutagens(board),
  };
}

function summaryOf(
  { named, bodyPalace }: ZiweiBoard,
  { tone }: TriadBalance,
  patterns: readonly ZiweiPattern[],
): string {
  const { earthlyBranch, majorStars } = named.命宫;
  const life =
    majorStars.length > 0
      ? `坐${namesOf(majorStars)}，底色是「${keywordsOf(majorStars)}」`
      : `无主星，借对宫${namesOf(named.迁移.majorStars)}来看，适应力是这张盘的底色`;
  const found =
    patterns.length > 0 ? `；识别到${patterns.length}个传统格局（${firstNames(patterns, 3)}）` : '';
  return `命宫${earthlyBranch}宫${life}；身宫在${labelOf(bodyPalace)}；三方四正${tone.label}${found}。以上是传统看法的整理，不是预测。`;
}
