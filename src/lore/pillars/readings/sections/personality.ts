/*
 * Describes character from three sides: the day stem, the strength of the day master, and the ten
 * gods that stand out. The day stem is known without the hour, while strength gives way to a note
 * when it could not be judged. The gods are still read from the stems at hand, and the basis then
 * says that the hour's stem is not counted.
 */
import { isYang } from '@/daily/calendar/ganZhi';
import { type DayMasterStrength, isStrong, isWeak } from '@/lore/pillars/strength';
import type { TenGod } from '@/lore/pillars/tenGods';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import type { ChartFacts } from '../chartFacts';
import { placeOf } from '../gods';
import { SEASON_TEXT, STEM_TEXT, STRENGTH_REASON, STRENGTH_TEXT } from '../texts/personality';
import { TEN_GOD_TRAITS } from '../texts/tenGods';
import { listed } from '../words';

/**
 * Limits how many gods get a full description; the list of gods on the stems is not cut.
 */
const MOST_GODS = 3;

export function personality(facts: ChartFacts): ReadingParagraph[] {
  return [ofDayMaster(facts), ofStrength(facts), ofGods(facts)];
}

/** The ten gods that show in a character: that of the month, then those on the stems. */
function leadingGods({ ruler, stems }: ChartFacts): TenGod[] {
  // A Set keeps the order of first appearance, so the month's god stays in front and repeats use
  // up no place. With 正官 in the month and 食神, 正官, 偏财 on the stems, the result is 正官, 食神, 偏财.
  const gods = [ruler, ...stems].map(({ shiShen }) => shiShen);
  return [...new Set(gods)].slice(0, MOST_GODS);
}

function ofDayMaster({ natal: { day }, me, told }: ChartFacts): ReadingParagraph {
  return {
    text: `日主是出生那天的天干，代表自己，这里是${day.gan}${me}。${told(STEM_TEXT[day.gan])}`,
    basis: `日主（日柱天干）${day.gan}，${isYang(day.gan) ? '阳' : '阴'}${me}；十天干性情取《滴天髓·天干论》取象的通行解读`,
  };
}

function ofStrength({ strength, told }: ChartFacts): ReadingParagraph {
  if (!strength) {
    return {
      text: '性情还会随日主的强弱有些出入，这要四柱齐全才能判断。补上出生时间，这里就会显示。',
      basis: '时辰未知：旺衰要用到时柱的生扶，缺一柱会明显改变结果',
    };
  }
  const { level, score, seasonLabel, rootCount, helpCount } = strength;
  // The scale in the basis is plain text and has to be kept in step with the scoring by hand. By
  // that scale a score of 60 is 偏强 and one of 45 is still 中和.
  return {
    text: `日主${level}：${reasonFor(strength)}。${told(STRENGTH_TEXT[level])}`,
    basis: `旺衰 ${level}（${score} 分）：月令${SEASON_TEXT[seasonLabel]}，地支生扶 ${rootCount} 处，天干生扶 ${helpCount} 个；旺衰打分：月令旺相休囚 + 地支与天干的生扶；≥70 旺、≥55 偏强、≥45 中和、≥35 偏弱，其余为弱`,
  };
}

/** The month decides most, so that a chart can hold much of what helps and still be weak. */
function reasonFor(strength: DayMasterStrength): string {
  const level = isStrong(strength) ? 'strong' : isWeak(strength) ? 'weak' : 'balanced';
  // Season and level are looked up separately, so a strong day master in an unfavourable month
  // gets its own reason: 偏强 in a month of 囚 reads the strong, unhelped text.
  const isHelped = strength.seasonLabel === '旺' || strength.seasonLabel === '相';
  return STRENGTH_REASON[level][isHelped ? 'helped' : 'unhelped'];
}

function ofGods(facts: ChartFacts): ReadingParagraph {
  const { natal, ruler, stems } = facts;
  const shown = [...new Set(stems.map(({ shiShen }) => shiShen))];
  const traits = leadingGods(facts).map((god) => god + facts.told(TEN_GOD_TRAITS[god]));
  return {
    text: `盘里其余的字，按它们与日主的关系各有名称，合称十神。这张盘月令是${ruler.shiShen}，天干上露出${shown.join('、')}。${traits.join('；')}。旁人最先看见的，往往是这几样。`,
    basis: `月令「${natal.month.zhi}」主气${ruler.gan}为${ruler.shiShen}；透干：${listed(stems.map(placeOf))}${natal.hour ? '' : '（时干未知，不计）'}；十神性情为子平通行口径`,
  };
}
