import {
  type Branch,
  branchOf,
  pillarAt,
  SIXTY,
  type Stem,
  type StemBranch,
  stemOf,
  xunKongOf,
  ZHI,
} from '@/daily/calendar/ganZhi';
import { lodged, type OuterPalace, type PalaceNumber, palaceAfter, RING } from './palaces';

/** From the winter solstice on the plate is laid forwards, from the summer solstice on backwards. */
export type Dun = '阳遁' | '阴遁';
/** 甲 is never seen on a plate: it hides under another stem. */
export type PlateStem = Exclude<Stem, '甲'>;
/** The six that a 甲 hides under. */
export type HidingStem = Exclude<PlateStem, '乙' | '丙' | '丁'>;
export type Star = (typeof STAR_HOME)[PalaceNumber];
/** 天禽 has no palace of its own: it goes with 天芮. */
export type PalaceStar = (typeof STAR_HOME)[OuterPalace];
export type Door = (typeof DOOR_HOME)[OuterPalace];
export type God = (typeof GODS)[GodsNaming][number];
/** 勾陈 and 朱雀 are the classic names of 白虎 and 玄武 while the plate is laid forwards. */
export type GodsNaming = keyof typeof GODS;
export type Pattern = '星伏吟' | '星反吟' | '门伏吟' | '门反吟';

interface PlateInput {
  dun: Dun;
  /** The palace of 戊. */
  ju: PalaceNumber;
  hour: StemBranch;
  godsNaming?: GodsNaming;
}

export interface QimenPalace {
  palace: OuterPalace;
  god: God;
  star: PalaceStar;
  door: Door;
  /** The stem that came with the star; 天芮 brings the centre's, too. */
  tianPan: readonly PlateStem[];
  /** The stem that stays here; the centre's lodges with that of palace 2. */
  diPan: readonly PlateStem[];
  /** Those of the heaven plate that are shut in here, and those at odds with the place. */
  ruMu: readonly PlateStem[];
  jiXing: readonly HidingStem[];
  /** The branches of this place that have no stem in these ten hours. */
  kong: readonly Branch[];
  ma: boolean;
}

export interface QimenPlate {
  /** The first of the ten hours to which this one belongs, and the stem that its 甲 hides under. */
  xunShou: StemBranch;
  xunShouYi: PlateStem;
  /** The star and the door on duty, where they are at home and where they stand. */
  zhiFu: { star: Star; home: PalaceNumber; palace: OuterPalace };
  /** The door has gone a step for each hour since the first of the ten. */
  zhiShi: { door: Door; home: OuterPalace; palace: OuterPalace; steps: number };
  maXing: { branch: Branch; palace: OuterPalace };
  palaces: Readonly<Record<OuterPalace, QimenPalace>>;
  centre: PlateStem;
  geju: readonly Pattern[];
}

/** In the order in which they are laid out; the first six hide the 甲 of their ten hours. */
const STEMS: readonly PlateStem[] = ['戊', '己', '庚', '辛', '壬', '癸', '丁', '丙', '乙'];

/** Stars and doors under the palaces where they are at home. */
// biome-ignore format: one row of nine
export const STAR_HOME = {
  1: '天蓬', 2: '天芮', 3: '天冲', 4: '天辅', 5: '天禽', 6: '天心', 7: '天柱', 8: '天任', 9: '天英',
} as const;
// biome-ignore format: one row of eight
export const DOOR_HOME = {
  1: '休门', 2: '死门', 3: '伤门', 4: '杜门', 6: '开门', 7: '惊门', 8: '生门', 9: '景门',
} as const;
const GODS = {
  modern: ['值符', '螣蛇', '太阴', '六合', '白虎', '玄武', '九地', '九天'],
  classic: ['值符', '螣蛇', '太阴', '六合', '勾陈', '朱雀', '九地', '九天'],
} as const;

// biome-ignore format: one row of twelve
const PALACE_OF_BRANCH: Readonly<Record<Branch, OuterPalace>> = {
  子: 1, 丑: 8, 寅: 8, 卯: 3, 辰: 4, 巳: 4, 午: 9, 未: 2, 申: 2, 酉: 7, 戌: 6, 亥: 6,
};
/** For the four triads in the order of their first branches, 申子辰 from 子 on. */
const HORSES: readonly Branch[] = ['寅', '亥', '申', '巳'];

// biome-ignore format: one row of nine
const TOMBS: Readonly<Record<PlateStem, OuterPalace>> = {
  乙: 2, 丙: 6, 丁: 8, 戊: 6, 己: 8, 庚: 8, 辛: 4, 壬: 4, 癸: 2,
};
/** The branch of the hidden 甲 punishes, or is punished by, one that lives there. */
// biome-ignore format: one row of six
const PUNISHMENTS: Readonly<Record<HidingStem, OuterPalace>> = {
  戊: 3, 己: 2, 庚: 8, 辛: 9, 壬: 4, 癸: 4,
};

/** The rotating plate of an hour. */
export function buildPlate({ dun, ju, hour, godsNaming = 'modern' }: PlateInput): QimenPlate {
  const forward = dun === '阳遁' ? 1 : -1;
  const { palaceOf, stemsIn, centre } = earthPlate(ju, forward);

  const place = SIXTY.indexOf(hour);
  const steps = place % 10;
  const xunShou = pillarAt(place - steps);
  const xunShouYi = visibleStem(xunShou);
  const home = palaceOf(xunShouYi);
  // The star on duty goes to the hour's stem. The door counts the hours palace by palace, the centre
  // among them, and only lodges when it ends there.
  const starPalace = lodged(palaceOf(visibleStem(hour)));
  const doorPalace = lodged(palaceAfter(home, forward * steps));
  const starTurn = RING.indexOf(starPalace) - RING.indexOf(lodged(home));
  const doorTurn = RING.indexOf(doorPalace) - RING.indexOf(lodged(home));

  const gods = GODS[dun === '阳遁' ? godsNaming : 'modern'];
  const xunKong = xunKongOf(hour);
  const horse = HORSES[ZHI.indexOf(branchOf(hour)) % HORSES.length] as Branch;
  const maXing = { branch: horse, palace: PALACE_OF_BRANCH[horse] };

  const palaces = RING.map((palace, index): QimenPalace => {
    const starHome = ringAt(index - starTurn);
    const tianPan = stemsIn(starHome);
    return {
      palace,
      god: gods.at((forward * (index - RING.indexOf(starPalace))) % gods.length) as God,
      star: STAR_HOME[starHome],
      door: DOOR_HOME[ringAt(index - doorTurn)],
      tianPan,
      diPan: stemsIn(palace),
      ruMu: tianPan.filter((stem) => TOMBS[stem] === palace),
      jiXing: tianPan.filter(isHiding).filter((stem) => PUNISHMENTS[stem] === palace),
      kong: xunKong.filter((branch) => PALACE_OF_BRANCH[branch] === palace),
      ma: maXing.palace === palace,
    };
  });
  return {
    xunShou,
    xunShouYi,
    zhiFu: { star: STAR_HOME[home], home, palace: starPalace },
    zhiShi: { door: DOOR_HOME[lodged(home)], home: lodged(home), palace: doorPalace, steps },
    maXing,
    palaces: Object.fromEntries(
      palaces.map((each) => [each.palace, each]),
    ) as QimenPlate['palaces'],
    centre,
    geju: [...patternsOf('星', starTurn), ...patternsOf('门', doorTurn)],
  };
}

/** The stem under which a pair is looked for on a plate. */
export function visibleStem(pair: StemBranch): PlateStem {
  const stem = stemOf(pair);
  return stem === '甲' ? (STEMS[SIXTY.indexOf(pair) / 10] as PlateStem) : stem;
}

/** Where the stems lie while the 局 lasts. */
function earthPlate(ju: PalaceNumber, forward: 1 | -1) {
  const stemIn = (palace: PalaceNumber) =>
    STEMS.at((forward * (palace - ju)) % STEMS.length) as PlateStem;
  const centre = stemIn(5);
  return {
    centre,
    palaceOf: (stem: PlateStem) => palaceAfter(ju, forward * STEMS.indexOf(stem)),
    stemsIn: (palace: OuterPalace) => [stemIn(palace), ...(palace === lodged(5) ? [centre] : [])],
  };
}

const isHiding = (stem: PlateStem): stem is HidingStem => stem in PUNISHMENTS;

const ringAt = (index: number) => RING.at(index % RING.length) as OuterPalace;

/** All at home, or all opposite. */
function patternsOf(ring: '星' | '门', turn: number): Pattern[] {
  if (turn === 0) return [`${ring}伏吟`];
  return Math.abs(turn) === RING.length / 2 ? [`${ring}反吟`] : [];
}
