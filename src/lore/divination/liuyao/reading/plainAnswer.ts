import { answerTo } from '@/lore/divination/answers';
import { type Matter, mayWait } from '@/lore/divination/matters';
import type { Tone } from '@/lore/divination/reading';
import type { Finding } from './finding';

interface Answered {
  matter: Matter;
  tone: Tone;
  /** The user asks about their health, and their own line is that of illness. */
  isUnwell: boolean;
  findings: readonly Finding[];
  /** A question of love that was read for a man may come from a woman. */
  forWoman: { tone: Tone } | null;
}

/** The reading in a few sentences: whether it can be done, what speaks for and against it, and what to do. */
export function plainAnswer({ matter, tone, isUnwell, findings, forWoman }: Answered): string {
  const { verdict, advice } = answerTo(matter, isUnwell ? 'hard' : tone);
  return [
    verdict,
    mayWait(matter) ? reasonsOf(tone, findings) : '',
    advice,
    forWoman ? answerForWoman(tone, forWoman.tone) : '',
  ].join('');
}

/** 这个月有助力，眼前有人搭手，不过后劲差一些。 */
function reasonsOf(tone: Tone, findings: readonly Finding[]): string {
  const byWeight = [...findings].sort((a, b) => b.score - a.score);
  const helps = byWeight.flatMap(({ score, brief }) => (score > 0 && brief) || []);
  const hindrances = byWeight.reverse().flatMap(({ score, brief }) => (score < 0 && brief) || []);
  const hints = findings.flatMap(({ hint }) => hint ?? []);
  const speaksFor = helps.slice(0, tone === 'good' ? 2 : 1).join('，');
  const speaksAgainst = hints.join('；') || hindrances.slice(0, tone === 'hard' ? 2 : 1).join('，');
  if (!speaksFor || !speaksAgainst) {
    const said = speaksFor || speaksAgainst;
    return said && `${said}。`;
  }
  return tone === 'hard'
    ? `${speaksAgainst}。好在${speaksFor}。`
    : `${speaksFor}，不过${speaksAgainst}。`;
}

function answerForWoman(forMan: Tone, tone: Tone): string {
  if (tone === forMan) return '男士看妻财，女士看官鬼，这一卦两边差不多。';
  return `这是替男士看的。女士来问，改看官鬼爻：${answerTo('love', tone).verdict}`;
}
