import type { Branch } from '@/daily/calendar/ganZhi';
import {
  type NatalStar,
  sanFangSiZheng,
  type ZiweiBoard,
  type ZiweiPalace,
} from '@/lore/ziwei/board';
import type { Mutagen } from '@/lore/ziwei-engine/names';
import { fixIndex } from '@/lore/ziwei-engine/palaces/palaceRing';
import { palaceText } from '../words';

type Pair = readonly [NatalStar, NatalStar];

/** What the classical patterns ask of a board. Nearly all of them look from the life palace. */
export interface LifeFacts {
  life: ZiweiPalace;
  branch: Branch;
  opposite: ZiweiPalace;
  /** The stars that the birth year transforms. */
  birth: Readonly<Record<Mutagen, NatalStar>>;
  palaceOf: (star: NatalStar) => ZiweiPalace;
  /** 紫微在官禄宫（午），天府在财帛宫（戌） */
  standing: (...stars: NatalStar[]) => string;
  /** Whether all of these stars sit in the life palace. */
  inLife: (...stars: NatalStar[]) => boolean;
  /** Whether all of them meet in 三方四正: the life palace, its two trines and the one opposite. */
  meet: (...stars: NatalStar[]) => boolean;
  /** Whether one of the two sits on each side of the life palace. */
  flank: (...stars: Pair) => boolean;
  /** Whether one sits in each of the trines. */
  onTrines: (...stars: Pair) => boolean;
  /** Whether one sits in the life palace and the other opposite. */
  onAxis: (...stars: Pair) => boolean;
}

export function lifeFacts({ palaces, places, named, mutagens }: ZiweiBoard): LifeFacts {
  const life = named.命宫;
  const around = sanFangSiZheng(life.index);
  const palaceOf = (star: NatalStar) => palaces[places[star]];
  /** Whether two stars share out two palaces, which lie so many steps from the life palace. */
  const split = (first: number, second: number) => {
    const [here, there] = [fixIndex(life.index + first), fixIndex(life.index + second)];
    return (...[one, other]: Pair) =>
      (places[one] === here && places[other] === there) ||
      (places[one] === there && places[other] === here);
  };
  return {
    life,
    branch: life.earthlyBranch,
    opposite: named.迁移,
    birth: Object.fromEntries(
      mutagens.map(({ mutagen, star }) => [mutagen, star]),
    ) as LifeFacts['birth'],
    palaceOf,
    standing: (...stars) =>
      stars.map((star) => `${star}在${palaceText(palaceOf(star))}`).join('，'),
    inLife: (...stars) => stars.every((star) => places[star] === life.index),
    meet: (...stars) => stars.every((star) => around.includes(places[star])),
    flank: split(-1, 1),
    onTrines: split(4, 8),
    onAxis: split(0, 6),
  };
}
