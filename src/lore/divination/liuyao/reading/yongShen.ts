import type { Gender } from '@/daily/birthdays/anniversary';
import type { Matter } from '@/lore/divination/matters';
import type { LiuyaoChart, LiuyaoLine, StandingLine } from '../castLiuyao';
import type { Relative } from '../najia';

/** The line that stands for what is asked. */
export interface YongShen {
  /** The line of the world, another of the six, or what is hidden under one of them. */
  source: 'world' | 'line' | 'hidden';
  /** The line that is judged. Hidden lines never move. */
  line: StandingLine & Partial<Pick<LiuyaoLine, 'change'>>;
  /** The line where it stands, or under which it is hidden. */
  at: LiuyaoLine;
}

/** The relative that stands for a matter. Matters that concern only the user go by the line of the world. */
const ASKED: Readonly<Record<Exclude<Matter, 'love'>, Relative | 'world'>> = {
  general: 'world',
  wealth: '妻财',
  career: '官鬼',
  health: 'world',
  exam: '父母',
  travel: 'world',
  lost: '妻财',
  lawsuit: '官鬼',
};

export function askedOf(matter: Matter, gender: Gender): Relative | 'world' {
  if (matter === 'love') return gender === 'female' ? '官鬼' : '妻财';
  return ASKED[matter];
}

export function selectYongShen({ ben, lines }: LiuyaoChart, asked: Relative | 'world'): YongShen {
  if (asked === 'world') {
    const line = lines[ben.shi - 1] as LiuyaoLine;
    return { source: 'world', line, at: line };
  }
  const visible = lines.filter(({ relative }) => relative === asked);
  if (visible.length > 0) {
    const line = heaviest(visible, weightOf);
    return { source: 'line', line, at: line };
  }
  const hidden = lines.flatMap((line) =>
    line.hidden?.relative === asked ? [{ line: line.hidden, at: line }] : [],
  );
  return {
    source: 'hidden',
    ...heaviest(hidden, ({ line }) => -Number(line.kong) - Number(line.yuePo)),
  };
}

/** A moving line comes first, then the world, its response, and one that is neither void nor broken. */
function weightOf({ change, shi, ying, kong, yuePo }: LiuyaoLine): number {
  return 8 * Number(change !== null) + 4 * Number(shi) + 2 * Number(ying) + Number(!kong && !yuePo);
}

/** Among equals the lowest. */
function heaviest<Item>(items: readonly Item[], weight: (item: Item) => number): Item {
  return items.reduce((best, item) => (weight(item) > weight(best) ? item : best));
}
