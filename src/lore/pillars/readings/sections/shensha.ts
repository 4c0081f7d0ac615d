/*
 * Lists the stars of a chart pillar by pillar, then a note if the hour is unknown, and always a
 * closing word on how little weight they have. What has been explained is tracked by looking back
 * over earlier pillars, so the order of the pillars in the facts decides where a star is told.
 */
import type { Pillar } from '@/lore/pillars/natal';
import type { StarName } from '@/lore/pillars/stars';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import type { ChartFacts } from '../chartFacts';
import { explained, rulesOf } from '../starTexts';
import { PILLAR_AREA } from '../texts/stars';
import { starsOfDay } from './dayPillar';

const HOUR_NOTE: ReadingParagraph = {
  text: '出生时辰未知，时柱无法排出，时柱上的神煞不查。',
  basis: '时辰未知：时柱缺失',
};

const CLOSING: ReadingParagraph = {
  text: '神煞是标在干支上的小记号，老话说「神煞轻、格局重」。有贵人不等于就此显贵，名字带「煞」的也只是提个醒，都要放回格局和日主强弱里看。',
  basis: '固定说明：神煞只作辅助参考',
};

/**
 * Each star is explained once, where it stands first, with the other pillars that have it. Those of the day
 * pillar itself have been explained in the section about it.
 */
export function shensha(facts: ChartFacts): ReadingParagraph[] {
  const ofDay = starsOfDay(facts);
  const paragraphs = facts.stars.flatMap(({ pillar, stars }, index) => {
    const before = facts.stars.slice(0, index).flatMap((held) => held.stars);
    // The day's own stars count as known on the day pillar alone; on another pillar they are still
    // explained, unless an earlier one had them.
    const known = pillar.key === '日' ? [...before, ...ofDay] : before;
    const fresh = stars.filter((star) => !known.includes(star));
    // A pillar with no stars keeps its paragraph, which says so, but one whose stars are all known
    // is dropped. If year and month both have just 文昌, the month gets no paragraph.
    return stars.length > 0 && fresh.length === 0 ? [] : [ofPillar(facts, pillar, fresh)];
  });
  return [...paragraphs, ...(facts.natal.hour ? [] : [HOUR_NOTE]), CLOSING];
}

function ofPillar(
  { stage, told, stars: all }: ChartFacts,
  pillar: Pillar,
  stars: readonly StarName[],
): ReadingParagraph {
  const { key, ganZhi } = pillar;
  const place = `${key}柱${ganZhi}${told({ child: '', grown: `（${PILLAR_AREA[key]}）` })}`;
  if (stars.length === 0) {
    return {
      text: `${place}没有常用的神煞。`,
      basis: `按天乙、禄神、文昌、桃花、驿马、天德、月德等四十余种神煞的查法逐一核对，${key}柱均未落入`,
    };
  }
  const withOthers = (star: StarName) => {
    // Pillars are compared by identity, so the one passed in must be the very object held in the
    // facts, or it would be listed as another pillar.
    const others = all.filter((held) => held.pillar !== pillar && held.stars.includes(star));
    const keys = others.map((held) => `${held.pillar.key}柱`).join('、');
    return keys ? `${star}（${keys}也有）` : star;
  };
  return { text: `${place}。${explained(stars, stage, withOthers)}`, basis: rulesOf(stars) };
}
