import {
  elementOf,
  modeOf,
  type SignElement,
  type SignMode,
  type SignPosition,
} from '@/lore/astrology/chart/zodiac';
import { placeOfSign } from '@/lore/astrology/signs/constellationInfo';
import type { Tone } from '../tone';

/** Two sun signs, as their places in the zodiac set them against each other. */
export interface SignPair {
  /** With 座. */
  a: string;
  b: string;
  elements: SignElement[];
  modes: SignMode[];
  /** By how many signs they lie apart: six at most. */
  distance: number;
  aspect: SignAspect;
  tone: Tone;
  summary: string;
  note: string;
}

interface SignAspect {
  name: string;
  angle: number;
  tone: Tone;
  plain: string;
}

const NOTE =
  '这里只比太阳星座，照西方占星通行的相位说法。真处起来怎么样，还看两个人自己，当个话题聊聊就好。';

/** By how many signs lie from one to the other. */
const ASPECTS: readonly SignAspect[] = [
  {
    name: '合相',
    angle: 0,
    tone: '平',
    plain: '同一个星座，喜好和快慢都像，话说一半就懂；短处也像，谁也提醒不了谁。',
  },
  {
    name: '半六分相',
    angle: 30,
    tone: '平',
    plain:
      '黄道上挨着的两个星座，元素和模式都不同。看得见对方在忙什么，却不大明白为什么，多问一句就好。',
  },
  {
    name: '六分相',
    angle: 60,
    tone: '和',
    plain: '火配风，土配水，两种元素互相帮衬。通行的说法是处起来轻松，也带得起对方的劲头。',
  },
  {
    name: '四分相',
    angle: 90,
    tone: '需磨合',
    plain:
      '模式相同，元素不同，两个人都想照自己的办法来。通行的说法是摩擦多，从对方那里学到的也多。',
  },
  {
    name: '三分相',
    angle: 120,
    tone: '和',
    plain:
      '同一种元素，看重的东西和做事的路子都相近，占星里算最和谐的搭配；处久了，要自己找点新鲜。',
  },
  {
    name: '梅花相（补十二分相）',
    angle: 150,
    tone: '需磨合',
    plain: '元素和模式都不一样，又不挨着，常觉得对方摸不透。习惯不同的地方，要一件一件商量。',
  },
  {
    name: '对分相',
    angle: 180,
    tone: '平',
    plain:
      '黄道上正好相对，火对着风，土对着水。对方有的，常是自己缺的，所以容易被吸引，也容易拉扯。',
  },
];

/** Null where one of them is no sun sign. */
export function signPair(a: string, b: string): SignPair | null {
  const [one, other] = [a, b].map(placeOfSign);
  if (!one || !other) return null;
  const apart = Math.abs(one.index - other.index);
  const distance = Math.min(apart, 12 - apart);
  const aspect = ASPECTS[distance] as SignAspect;
  return {
    a: `${one.sign}座`,
    b: `${other.sign}座`,
    elements: [one, other].map(elementOf),
    modes: [one, other].map(modeOf),
    distance,
    aspect,
    tone: aspect.tone,
    summary: `${described(one)}与${described(other)}在黄道上相隔 ${distance} 宫，构成${aspect.name}（${aspect.angle}°）。`,
    note: NOTE,
  };
}

function described(place: SignPosition): string {
  return `${place.sign}座（${elementOf(place)}象 · ${modeOf(place)}宫）`;
}
