import type { ReadingParagraph } from '@/ui/reading/paragraph';
import type { ChartFacts } from '../chartFacts';
import { explained, type KnownStars, rulesOf } from '../starTexts';
import { PILLAR_AREA } from '../texts/stars';
import { starsOfDay } from './dayPillar';

const HOUR_NOTE: ReadingParagraph = {
  text: '出生时辰未知，时柱无法排出，时柱上的神煞不查。',
  basis: '时辰未知：时柱缺失',
};

const CLOSING: ReadingParagraph = {
  text: '神煞是标在干支上的小记号，传统上讲「神煞轻、格局重」：有贵人不等于就此显贵，名字带「煞」的也只是提个醒，都要放回格局和日主强弱里看，不单独下结论。',
  basis: '固定说明：神煞只作辅助参考',
};

/** Each star is explained once. Those of the day pillar itself have been, in the section about it. */
export function shensha(facts: ChartFacts): ReadingParagraph[] {
  const ofDay = { stars: starsOfDay(facts), remark: '的意思见「日柱论命」' };
  const paragraphs = facts.stars.map((held, index) => {
    const before = { stars: facts.stars.slice(0, index).flatMap(({ stars }) => stars) };
    return ofPillar(held, held.pillar.key === '日' ? [before, ofDay] : [before]);
  });
  return [...paragraphs, ...(facts.natal.hour ? [] : [HOUR_NOTE]), CLOSING];
}

function ofPillar(
  { pillar, stars }: ChartFacts['stars'][number],
  known: readonly KnownStars[],
): ReadingParagraph {
  const { key, ganZhi } = pillar;
  const place = `${key}柱${ganZhi}（${PILLAR_AREA[key]}）`;
  return stars.length > 0
    ? { text: `${place}见${stars.join('、')}。${explained(stars, known)}`, basis: rulesOf(stars) }
    : {
        text: `${place}未见常用神煞。`,
        basis: `按天乙、禄神、文昌、桃花、驿马、天德、月德等四十余种神煞的查法逐一核对，${key}柱均未落入`,
      };
}
