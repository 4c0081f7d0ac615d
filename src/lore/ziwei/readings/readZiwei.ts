import type { ReadingParagraph } from '@/ui/reading/paragraph';
import type { ZiweiBoard } from '../board';
import { detectPatterns, type ZiweiPattern } from './patterns/detectPatterns';
import { readMutagens } from './sections/mutagens';
import { firstNames, overview } from './sections/overview';
import { TONE_LABEL, type TriadBalance, triadBalance } from './triadBalance';
import { labelOf, namesOf, rulersOf, stageOf, traitsOf } from './words';

/**
 * What a board says of the person, in paragraphs that name what they rest on. `readPalace` tells what it
 * says of a single palace.
 */
export interface ZiweiReading {
  /** A line or two. */
  summary: string;
  overview: ReadingParagraph[];
  patterns: ZiweiPattern[];
  mutagens: ReadingParagraph[];
}

/** To whom it speaks follows from the age on the day that is looked at. */
export function readZiwei(board: ZiweiBoard, stage = stageOf(board)): ZiweiReading {
  const balance = triadBalance(board, board.named.命宫.index);
  const patterns = detectPatterns(board, stage);
  return {
    summary: summaryOf(board, balance, patterns),
    overview: overview(board, stage, balance, patterns),
    patterns,
    mutagens: readMutagens(board, stage),
  };
}

function summaryOf(
  board: ZiweiBoard,
  { tone }: TriadBalance,
  patterns: readonly ZiweiPattern[],
): string {
  const life = board.named.命宫;
  const rulers = rulersOf(board, life);
  const borrowed = life.majorStars.length > 0 ? '' : `没有主星，借对宫的${namesOf(rulers)}来看`;
  const traits = rulers.map(({ name }) => name + traitsOf(name)).join('，');
  const found =
    patterns.length > 0 ? `，合上${patterns.length}个格局：${firstNames(patterns, 3)}` : '';
  return `命宫在${life.earthlyBranch}${borrowed && `，${borrowed}`}：${traits}。身宫在${labelOf(board.bodyPalace)}，三方四正${TONE_LABEL[tone]}${found}。`;
}
