import {
  type Branch,
  branchAt,
  branchOf,
  GAN,
  isYang,
  type Stem,
  type StemBranch,
  stemOf,
  xunKongOf,
  ZHI,
} from '@/daily/calendar/ganZhi';
import type { NatalPillars, Pillar } from './natal';
import type { SHENSHA_TEXT } from './readings/texts/stars';
import { SAN_HE } from './relations';
import { type Season, seasonOf } from './seasons';

/** One of the 43 symbolic stars. */
export type StarName = keyof typeof SHENSHA_TEXT;

/** A pillar that is asked for its stars. */
interface Asked {
  gan: Stem;
  zhi: Branch;
  ganZhi: StemBranch;
  /** Null for a decade, a year or a month, which meets the chart from outside. */
  place: Pillar['key'] | null;
}

interface Chart {
  year: Pillar;
  month: Pillar;
  day: Pillar;
  /** The branches without a stem in the day's ten pairs. */
  dayXunKong: readonly Branch[];
  /** A man born in a yang year or a woman in a yin one: steps are counted forward. */
  shunPai: boolean;
}

type Rule = (asked: Asked, chart: Chart) => boolean;

/** The stars of each pillar, in their order. */
export function shenShaFull(natal: NatalPillars): { pillar: Pillar; stars: StarName[] }[] {
  const chart = chartOf(natal);
  return natal.pillars.map((pillar) => ({
    pillar,
    stars: starsOf({ ...pillar, place: pillar.key }, chart),
  }));
}

/** The stars that a decade, a year or a month brings to a chart. */
export function shenShaOf(natal: NatalPillars, ganZhi: StemBranch): StarName[] {
  const asked = { gan: stemOf(ganZhi), zhi: branchOf(ganZhi), ganZhi, place: null };
  return starsOf(asked, chartOf(natal));
}

function chartOf({ input, year, month, day }: NatalPillars): Chart {
  return {
    year,
    month,
    day,
    dayXunKong: xunKongOf(day.ganZhi),
    shunPai: isYang(year.gan) === (input.gender === 'male'),
  };
}

function starsOf(asked: Asked, chart: Chart): StarName[] {
  return RULES.filter(([, holds]) => holds(asked, chart)).map(([name]) => name);
}

/** One entry for each stem, from 甲 to 癸; "-" for none. */
const byStem = (entries: string) => {
  const list = entries.split(' ');
  return (stem: Stem) => list[GAN.indexOf(stem)] ?? '';
};

/** One entry for each branch, from 子 to 亥. */
const byBranch = (entries: string) => (branch: Branch) => entries.charAt(ZHI.indexOf(branch));

/** One entry for each of the four triads, from 申子辰 on. */
const byTriad = (entries: string) => {
  const list = entries.split(' ');
  return (branch: Branch) => list[SAN_HE.findIndex(({ chars }) => chars.includes(branch))] ?? '';
};

/** The day's stem finds it. */
const ofDayStem = (entries: string): Rule => {
  const branches = byStem(entries);
  return ({ zhi }, { day }) => branches(day.gan).includes(zhi);
};

/** The stem of the day or of the year finds it. */
const ofStems = (entries: string): Rule => {
  const branches = byStem(entries);
  return ({ zhi }, { day, year }) =>
    branches(day.gan).includes(zhi) || branches(year.gan).includes(zhi);
};

/** The triad of the year's branch or of the day's finds it. */
const ofTriads = (entries: string): Rule => {
  const branches = byTriad(entries);
  return ({ zhi }, { day, year }) => branches(year.zhi) === zhi || branches(day.zhi) === zhi;
};

/** The triad of the month finds it among the stems. */
const ofMonthTriad = (entries: string): Rule => {
  const stems = byTriad(entries);
  return ({ gan }, { month }) => stems(month.zhi).includes(gan);
};

/** The month finds it, among the stems or the branches. */
const ofMonth = (entries: string): Rule => {
  const found = byBranch(entries);
  return ({ ganZhi }, { month }) => ganZhi.includes(found(month.zhi));
};

const ofYear =
  (branches: (year: Branch) => string): Rule =>
  ({ zhi }, { year }) =>
    branches(year.zhi) === zhi;

/** The branches at which a year's stars of love and of solitude stand. */
export const hongLuanOf = byBranch('卯寅丑子亥戌酉申未午巳辰');
export const tianXiOf = byBranch('酉申未午巳辰卯寅丑子亥戌');
export const guChenOf = byBranch('寅寅巳巳巳申申申亥亥亥寅');
export const guaSuOf = byBranch('戌戌丑丑丑辰辰辰未未未戌');

const notOn =
  (place: Pillar['key'], rule: Rule): Rule =>
  (asked, chart) =>
    asked.place !== place && rule(asked, chart);

/** Only the day's pillar itself can be one of these. */
const dayIn =
  (pairs: string): Rule =>
  ({ place, ganZhi }) =>
    place === '日' && pairs.split(' ').includes(ganZhi);

/** Counts so many branches on from the year's, or back for people who count backwards. */
const stepsFromYear =
  (steps: number): Rule =>
  ({ zhi }, { year, shunPai }) =>
    zhi === branchAt(ZHI.indexOf(year.zhi) + (shunPai ? steps : -steps));

/** One of the two branches, while the chart holds the other. */
const meeting =
  (pair: readonly [Branch, Branch]): Rule =>
  ({ zhi, place }, { year, day }) => {
    const keys = [year, day].filter(({ key }) => key !== place).map((pillar) => pillar.zhi);
    const [one, other] = pair;
    return (zhi === one && keys.includes(other)) || (zhi === other && keys.includes(one));
  };

const FORGIVING: Readonly<Record<Season, StemBranch>> = {
  春: '戊寅',
  夏: '甲午',
  秋: '戊申',
  冬: '甲子',
};

/** In the order in which a chart lists them. */
const RULES: readonly (readonly [StarName, Rule])[] = [
  ['天乙贵人', ofDayStem('丑未 子申 亥酉 亥酉 丑未 子申 丑未 午寅 卯巳 卯巳')],
  ['禄神', ofDayStem('寅 卯 巳 午 巳 午 申 酉 亥 子')],
  ['羊刃', ofDayStem('卯 - 午 - 午 - 酉 - 子 -')],
  ['文昌', ofDayStem('巳 午 申 酉 申 酉 亥 子 寅 卯')],
  ['桃花', ofTriads('酉 卯 午 子')],
  ['驿马', ofTriads('寅 申 亥 巳')],
  ['华盖', ofTriads('辰 戌 丑 未')],
  ['将星', ofTriads('子 午 酉 卯')],
  ['红鸾', ofYear(hongLuanOf)],
  ['天喜', ofYear(tianXiOf)],
  ['孤辰', notOn('年', ofYear(guChenOf))],
  ['寡宿', notOn('年', ofYear(guaSuOf))],
  ['太极贵人', ofStems('子午 子午 卯酉 卯酉 辰戌丑未 辰戌丑未 寅亥 寅亥 巳申 巳申')],
  ['福星贵人', ofStems('寅子 卯丑 寅子 亥 申 未 午 巳 辰 卯丑')],
  ['国印贵人', ofStems('戌 亥 丑 寅 丑 寅 辰 巳 未 申')],
  ['学堂', ofStems('亥 午 寅 酉 寅 酉 巳 子 申 卯')],
  ['词馆', ofStems('寅 卯 巳 午 巳 午 申 酉 亥 戌')],
  ['金舆', ofStems('辰 巳 未 申 未 申 戌 亥 丑 寅')],
  ['红艳煞', ofDayStem('午 申 寅 未 辰 辰 戌 酉 子 申')],
  ['天德贵人', ofMonth('巳庚丁申壬辛亥甲癸寅丙乙')],
  ['天德合', ofMonth('申乙壬巳丁丙寅己戊亥辛庚')],
  ['月德贵人', ofMonthTriad('壬 丙 庚 甲')],
  ['月德合', ofMonthTriad('丁 辛 乙 己')],
  ['德秀贵人', ofMonthTriad('壬癸戊己丙辛甲 丙丁戊癸 庚辛乙 甲乙丁壬')],
  ['天医', ({ zhi }, { month }) => zhi === branchAt(ZHI.indexOf(month.zhi) - 1)],
  ['血刃', ofMonth('午子丑未寅申卯酉辰戌巳亥')],
  ['劫煞', ofTriads('巳 亥 寅 申')],
  ['灾煞', ofTriads('午 子 卯 酉')],
  ['亡神', ofTriads('亥 巳 申 寅')],
  // One beyond the opposite branch, or one before it.
  ['元辰', stepsFromYear(7)],
  ['勾煞', stepsFromYear(3)],
  ['绞煞', stepsFromYear(-3)],
  ['天罗', meeting(['戌', '亥'])],
  ['地网', meeting(['辰', '巳'])],
  ['空亡', notOn('日', ({ zhi }, { dayXunKong }) => dayXunKong.includes(zhi))],
  ['魁罡', dayIn('庚辰 庚戌 壬辰 戊戌')],
  ['阴差阳错', dayIn('丙子 丙午 丁丑 丁未 戊寅 戊申 辛卯 辛酉 壬辰 壬戌 癸巳 癸亥')],
  ['十恶大败', dayIn('甲辰 乙巳 丙申 丁亥 戊戌 己丑 庚辰 辛巳 壬申 癸亥')],
  ['孤鸾煞', dayIn('甲寅 乙巳 丙午 丁巳 戊午 戊申 辛亥 壬子')],
  [
    '天赦日',
    ({ place, ganZhi }, { month }) => place === '日' && ganZhi === FORGIVING[seasonOf(month.zhi)],
  ],
  ['六秀日', dayIn('丙午 丁未 戊子 戊午 己丑 己未')],
  ['十灵日', dayIn('甲辰 乙亥 丙辰 丁酉 戊午 庚戌 庚寅 辛亥 壬寅 癸未')],
  [
    '金神',
    ({ place, ganZhi }) =>
      (place === '日' || place === '时') && ['乙丑', '己巳', '癸酉'].includes(ganZhi),
  ],
];
