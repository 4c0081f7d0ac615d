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
interface SignPair {
  elements: SignElement[];
  modes: SignMode[];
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
  '星座配对取西方占星按黄道相位的通行说法，只看太阳星座。真实的相处取决于两个人本身，这里供娱乐与自我观察参考。';

/** By how many signs lie from one to the other. */
const ASPECTS: readonly SignAspect[] = [
  {
    name: '合相',
    angle: 0,
    tone: '平',
    plain: '同一个星座，元素和节奏都一样，最容易「秒懂」对方，也最容易把彼此的短处放大。',
  },
  {
    name: '半六分相',
    angle: 30,
    tone: '平',
    plain:
      '黄道上相邻的两个星座，元素不同、模式也不同，像隔壁邻居：看得见彼此，却常常不在一个频道上，需要多些好奇心。',
  },
  {
    name: '六分相',
    angle: 60,
    tone: '和',
    plain: '火与风、土与水这样互相支持的元素，通行说法认为相处轻松、能互相激发。',
  },
  {
    name: '四分相',
    angle: 90,
    tone: '需磨合',
    plain: '同一模式、元素不同，两人都想按自己的方式来，通行说法认为摩擦多，但也逼着彼此成长。',
  },
  {
    name: '三分相',
    angle: 120,
    tone: '和',
    plain: '同一元素，价值观和做事方式相近，被认为是最和谐的搭配，缺点是可能少了些新鲜感。',
  },
  {
    name: '梅花相（补十二分相）',
    angle: 150,
    tone: '需磨合',
    plain: '元素与模式都不相同，彼此常觉得对方「难以理解」，需要不断调整才能找到相处方式。',
  },
  {
    name: '对分相',
    angle: 180,
    tone: '平',
    plain: '黄道上正对面的两个星座，元素互补（火对风、土对水），互相吸引又互相拉扯，像镜子两面。',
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
    elements: [one, other].map(elementOf),
    modes: [one, other].map(modeOf),
    aspect,
    tone: aspect.tone,
    summary: `${described(one)}与${described(other)}在黄道上相隔 ${distance} 宫，构成${aspect.name}（${aspect.angle}°）。`,
    note: NOTE,
  };
}

function described(place: SignPosition): string {
  return `${place.sign}座（${elementOf(place)}象 · ${modeOf(place)}宫）`;
}
