import { type Matter, mayWait } from '@/lore/divination/matters';
import type { ReadingParagraph } from '@/ui/reading/paragraph';
import type { QimenChart } from '../castQimen';
import { PALACES } from '../palaces';
import type { QimenPalace } from '../plate';
import { doorRelation } from './doorRelation';
import { AT_ODDS, DOOR_OMENS, GOD_OMENS, type Omen, SHUT_IN, STAR_OMENS } from './omens';

/** One thing that a palace says of anything looked for in it. */
export interface PalacePoint extends ReadingParagraph {
  /**
   * The door, star or god that it speaks of, and the points that this one gives to all others in the
   * palace.
   */
  of?: string;
  own?: number;
  /** What its place adds; missing where that makes no difference. */
  placed?: number;
}

const DOOR_TAGS = { 1: '三吉门之一', 0: '中平之门', [-1]: '不利推进之门' };

export function palacePoints(
  { xunKong, maXing }: QimenChart,
  palace: QimenPalace,
  matter: Matter,
): PalacePoint[] {
  const { star, god, kong, ma, ruMu, jiXing } = palace;
  const place = `${PALACES[palace.palace].label}宫`;
  const guest = (of: string, { score, text }: Omen, kind: '星' | '神'): PalacePoint => ({
    text,
    basis: `${of}临${place}：${score > 0 ? `吉${kind}` : `传统归为需留意的${kind}`}`,
    of,
    own: score,
  });
  const points = [
    doorPoint(palace, place),
    guest(star, STAR_OMENS[star], '星'),
    guest(god, GOD_OMENS[god], '神'),
    ...ruMu.map((stem) => ({
      text: SHUT_IN[stem],
      basis: `天盘${stem}临${place}：${stem}入墓`,
      placed: -1,
    })),
    ...jiXing.map((stem) => ({
      text: AT_ODDS[stem],
      basis: `天盘${stem}临${place}：六仪击刑`,
      placed: -1,
    })),
  ];
  if (kong.length > 0) {
    const until = mayWait(matter) ? `传统上要等到${kong.join('日或')}日才有着落` : '眼下还没有着落';
    points.push({
      text: `${kong.join('、')}位空着，${until}。`,
      basis: `${place}逢旬空（时空 ${xunKong.hour.join('')}）`,
      placed: -1,
    });
  }
  if (ma) {
    points.push({
      // It may stand beside a door that keeps things where they are.
      text: matter === 'travel' ? '动身的劲头足。' : '真要动起来，会很快。',
      basis: `马星（${maXing.branch}）临${place}`,
      placed: matter === 'travel' ? 1 : 0,
    });
  }
  return points;
}

function doorPoint({ door, palace }: QimenPalace, place: string): PalacePoint {
  const { element: home } = PALACES[palace];
  const { element, score: own, ...texts } = DOOR_OMENS[door];
  const { name, says, score } = doorRelation(element, home);
  return {
    text: texts[says],
    basis: `${door}（${element}）落${place}（${home}）：${name}；${DOOR_TAGS[own]}`,
    of: door,
    own,
    // A door that is held down does less good, or less harm.
    placed: score ?? 0 - own,
  };
}
