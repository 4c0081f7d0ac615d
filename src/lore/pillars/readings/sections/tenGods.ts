/*
 * Tells what each ten god means in its position, first for the stems and then for the main hidden
 * stem of each branch, and after that what combinations they form. Positions of the hour are
 * withheld from the young. A note marks an unknown hour, and one paragraph stands in when no
 * combination was found.
 */
import type { NatalPillars, Position } from '@/lore/pillars/natal';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import type { ChartFacts } from '../chartFacts';
import { COMBO_TEXT } from '../texts/combinations';
import { POSITION_MEANING, TEN_GOD_AT } from '../texts/tenGods';
import { hiddenText, hourNote, ifLacking } from '../words';

const HOUR_NOTE: ReadingParagraph = {
  text: '时辰未知，时柱的十神排不出来，组合也只看前三柱。',
  basis: '时辰未知：时柱缺失',
};

/**
 * The long sentence claims that nothing was found; ifLacking also receives the chart, because an
 * unknown hour leaves that claim open.
 */
const noCombination = (natal: NatalPillars): ReadingParagraph => ({
  text: ifLacking(
    natal,
    '官印相生、食神制杀这类组合',
    '官印相生、食神制杀这类组合，盘里一样也没有，十神各在各位，互不牵制。性情与际遇，主要看格局和日主强弱。',
  ),
  basis: `逐条核对十一种十神组合（透干与地支本气），均未成立${hourNote(natal)}`,
});

export function tenGods(facts: ChartFacts): ReadingParagraph[] {
  const { natal, combinations, told } = facts;
  // Stems and branches pass the same filter, but the combinations below do not. The note about the
  // hour depends on whether it is known, so a child with a known hour gets neither the hour's gods
  // nor the note.
  const [stems, mains] = [facts.stems.filter(isTold(facts)), facts.mains.filter(isTold(facts))];
  const dayGan = natal.day.gan;
  return [
    ...stems.map(({ position, gan, shiShen }) => ({
      text: `${position}${shiShen}：${told(TEN_GOD_AT[position][shiShen])}`,
      basis: `${position}${gan}为日主${dayGan}的${shiShen}；${told(POSITION_MEANING[position])}`,
    })),
    ...mains.map(({ position, sign, gan, shiShen }) => ({
      text: `${position}${shiShen}：${told(TEN_GOD_AT[position][shiShen])}`,
      basis: `${position}「${sign}」藏${hiddenText(sign, dayGan)}，取本气${gan}；${told(POSITION_MEANING[position])}`,
    })),
    ...(natal.hour ? [] : [HOUR_NOTE]),
    ...combinations.map(({ name, where }) => ({
      text: `${name}：${told(COMBO_TEXT[name])}`,
      basis: `十神组合「${name}」：${where.join('、')}；「见」指透干或地支本气`,
    })),
    ...(combinations.length > 0 ? [] : [noCombination(natal)]),
  ];
}

/** The hour tells of old age and of children and grandchildren, for which it is too early with the young. */
const isTold =
  ({ stage }: ChartFacts) =>
  ({ position }: { position: Position }) =>
    stage === 'grown' || stage === 'old' || !position.startsWith('时');
