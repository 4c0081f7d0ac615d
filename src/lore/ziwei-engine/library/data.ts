import {
  type Branch,
  clashOf,
  type Element,
  GAN,
  GAN_WUXING,
  hourPillarsFor,
  isYang,
  type Stem,
  stemAt,
  stemOf,
  ZHI,
  ZHI_WUXING,
} from '@/daily/calendar/ganZhi';
import { ANIMALS } from '@/daily/calendar/zodiac';
import { BODY_STAR, SOUL_STAR } from '../astro';
import { DEFAULT_CONFIG } from '../config';
import { pairAfterTiger } from '../moment';
import * as names from '../names';
import { CLASS_NUMBER } from '../palaces/palaceRules';
import { KEYS, type KeyOf, type Name } from './keys';

export { TIME_RANGE } from '../moment';
export { LANGUAGES, STAR_ALIASES } from './language';

/** The tables behind the charts, by the keys of what they speak of. */

type Polarity = '阳' | '阴';

const keysOf = <Named extends Name>(list: readonly Named[]) =>
  list.map((name): KeyOf<Named> => KEYS[name]);

export const HEAVENLY_STEMS = keysOf(GAN);
export const EARTHLY_BRANCHES = keysOf(ZHI);
export const ZODIAC = keysOf(ANIMALS);
export const PALACES = keysOf(names.PALACES);
export const CHINESE_TIME = keysOf(names.CHINESE_TIME);
export const MUTAGEN = keysOf(names.MUTAGEN);

export const GENDER = { male: '阳', female: '阴' } as const satisfies Record<string, Polarity>;

/** From a class to its number, and back. */
export const FiveElementsClass: Readonly<Record<string | number, string | number>> =
  Object.fromEntries(
    Object.entries(CLASS_NUMBER).flatMap(([name, number]) => {
      const key = KEYS[name as names.FiveElementsClass];
      return [
        [key, number],
        [number, key],
      ];
    }),
  );

/** The stem of the first month of a stem's year, and that of the first hour of its day. */
export const TIGER_RULE = byKey(GAN, (stem) => KEYS[stemOf(pairAfterTiger(stem, 0))]);
export const RAT_RULE = byKey(GAN, (stem) => KEYS[stemOf(hourPillarsFor(stem)[0] ?? '甲子')]);

const NATURE: Readonly<Record<names.MajorStar, readonly [Element | '', Polarity | '']>> = {
  紫微: ['土', '阴'],
  天机: ['木', '阴'],
  太阳: ['', ''],
  武曲: ['金', '阴'],
  天同: ['水', '阳'],
  廉贞: ['火', '阴'],
  天府: ['土', '阳'],
  太阴: ['水', '阴'],
  贪狼: ['水', ''],
  巨门: ['土', '阴'],
  天相: ['水', ''],
  天梁: ['土', ''],
  七杀: ['', ''],
  破军: ['水', ''],
};

/** How bright the stars are from 寅 on; of the major ones also the element. */
export const STARS_INFO = byKey(
  Object.keys(DEFAULT_CONFIG.brightness) as (names.MajorStar | names.MinorStar)[],
  (star) => {
    const row = DEFAULT_CONFIG.brightness[star] ?? [];
    const brightness = row.map((grade) => (grade ? KEYS[grade] : ''));
    const [fiveElements, yinYang] = NATURE[star as names.MajorStar] ?? [];
    return fiveElements === undefined ? { brightness } : { brightness, fiveElements, yinYang };
  },
);

/** The stems of the middle, 戊 and 己, clash with none. */
export const heavenlyStems = byKey(GAN, (stem) => ({
  yinYang: polarityOf(isYang(stem)),
  fiveElements: GAN_WUXING[stem],
  ...(GAN_WUXING[stem] !== '土' && { crash: KEYS[opposite(stem)] }),
  mutagen: keysOf(DEFAULT_CONFIG.mutagens[stem]),
}));

/** The part of the body that tradition gives to a branch, within and without, and its ailments. */
const BODY: Readonly<Record<Branch, readonly [string, string, string]>> = {
  子: ['胆', '下体', '泌尿系统、生殖系统、耳疾'],
  丑: ['肝', '小腿、脚（右）', '脾胃虚弱、消化不良、腹胀'],
  寅: ['肺', '大腿（右）', '胆道疾患、关节酸痛、手脚扭伤'],
  卯: ['大肠', '腰（右）、背', '肝病、神经衰弱、四肢麻木'],
  辰: ['胃', '胸、胳膊（右）', '胃病、皮肤过敏、肩背酸痛'],
  巳: ['脾', '左肩', '咽喉肿痛、牙痛、面部疾患'],
  午: ['心', '头', '心血管疾病、眼疾、头痛'],
  未: ['小肠', '脸', '胃肠不适、脊背酸痛、食欲不振'],
  申: ['膀胱', '胸、胳膊（左）', '呼吸系统、咳嗽、筋骨疼痛'],
  酉: ['肾', '腰（左）、腹', '肺病、气管炎、鼻炎'],
  戌: ['心包', '大腿（左）', '心悸、胃痛、腿脚酸软'],
  亥: ['三焦', '小腿、脚（左）', '肾病、水肿、内分泌失调'],
};

export const earthlyBranches = byKey(ZHI, (branch) => {
  const [inside, outside, healthTip] = BODY[branch];
  return {
    yinYang: polarityOf(ZHI.indexOf(branch) % 2 === 0),
    fiveElements: ZHI_WUXING[branch],
    crash: KEYS[clashOf(branch)],
    soul: KEYS[SOUL_STAR[branch]],
    body: KEYS[BODY_STAR[branch]],
    inside,
    outside,
    healthTip,
  };
});

function byKey<Named extends Name, Row>(
  list: readonly Named[],
  row: (name: Named) => Row,
): Readonly<Record<KeyOf<Named>, Row>> {
  return Object.fromEntries(list.map((name) => [KEYS[name], row(name)])) as Record<
    KeyOf<Named>,
    Row
  >;
}

/** 甲 and 庚, 乙 and 辛, 丙 and 壬, 丁 and 癸. */
function opposite(stem: Stem): Stem {
  const index = GAN.indexOf(stem);
  return stemAt(index < 4 ? index + 6 : index - 6);
}

function polarityOf(isYangKind: boolean): Polarity {
  return isYangKind ? '阳' : '阴';
}
