import { addDays, type DateText, parseDate } from '@/base/dates';
import { SIXTY, type StemBranch } from '../ganZhi';
import { shichenTable } from '../hours/shichen';
import { type LunarMoment, lunarMoment } from '../lunarLibrary';

/** 黄道, the yellow path, is good for undertakings; 黑道, the black one, is not. */
type Path = '黄道' | '黑道';
export type Luck = '吉' | '凶';

/**
 * The activities of a day, its clash and its officer: the part of the almanac by which people choose a day.
 */
export interface DayLuck {
  /** Suitable and unsuitable activities. */
  yi: string[];
  ji: string[];
  /** The clash; it ends with the clashed animal. */
  chong: string;
  sha: string;
  /** The god on duty. */
  tianShen: string;
  tianShenType: Path;
  tianShenLuck: Luck;
}

/** What the traditional almanac says of a day. */
export interface DayAlmanac extends DayLuck {
  /** As the caller wrote it. */
  date: DateText;
  /** One of the twelve officers, 建 to 闭. */
  zhiXing: string;
  /** The lunar mansion with its animal, its quarter of the sky and that quarter's beast. */
  xiu: string;
  xiuAnimal: string;
  gong: string;
  shou: string;
  naYin: string;
  /** Peng Zu's taboos: the stem's, then the branch's. */
  pengZu: [string, string];
  jiShen: string[];
  xiongSha: string[];
  taiShen: string;
  nineStar: { number: string; color: string; wuXing: string; name: string };
  dayLu: string;
  xunKong: string;
  /** Where joy, wealth and fortune are found. */
  positions: { xi: string; cai: string; fu: string };
}

/** What it says of one of the day's double-hours. */
export interface HourAlmanac {
  branch: string;
  range: string;
  ganZhi: string;
  tianShen: string;
  tianShenType: Path;
  luck: Luck;
  yi: string[];
  ji: string[];
  chong: string;
}

export function almanacOf(date: DateText): DayAlmanac {
  const moment = momentAt(date);
  const star = nineStarOf(moment);
  const [number, color, wuXing] = [star.getNumber(), star.getColor(), star.getWuXing()];
  return {
    date,
    ...luckOf(moment),
    zhiXing: moment.getZhiXing(),
    xiu: moment.getXiu(),
    xiuAnimal: MISNAMED[moment.getAnimal()] ?? moment.getAnimal(),
    gong: moment.getGong(),
    shou: moment.getShou(),
    naYin: moment.getDayNaYin(),
    pengZu: [moment.getPengZuGan(), moment.getPengZuZhi()],
    jiShen: listed(moment.getDayJiShen()),
    xiongSha: unluckySpirits(date, moment),
    taiShen: moment.getDayPositionTai(),
    nineStar: { number, color, wuXing, name: `${number}${color}${wuXing}` },
    dayLu: moment.getDayLu(),
    xunKong: moment.getDayXunKong(),
    positions: {
      xi: moment.getDayPositionXiDesc(),
      cai: moment.getDayPositionCaiDesc(),
      fu: moment.getDayPositionFuDesc(),
    },
  };
}

/**
 * The part of the almanac that is quick enough for a search through many days. The nine star alone takes
 * ten times as long.
 */
export function dayLuckOf(date: DateText): DayLuck {
  return luckOf(momentAt(date));
}

/**
 * The stars run backwards until the 甲子 that is nearest to the winter solstice. Where that lies in January,
 * the library may lose count at the new year. Every nine days the stars are the same, and 27 before is December.
 */
function nineStarOf(moment: LunarMoment) {
  const solstice = moment.getJieQiTable().冬至;
  const place = SIXTY.indexOf(moment.getDayInGanZhi() as StemBranch);
  const turnsLater = solstice && place - moment.getSolar().subtract(solstice) > 29;
  return (turnsLater ? moment.next(-27) : moment).getDayNineStar();
}

/** 四离 comes before an equinox or a solstice; the library has it on other days. 四绝 comes before a new season. */
function unluckySpirits(date: DateText, moment: LunarMoment): string[] {
  const spirits = listed(moment.getDayXiongSha().filter((name) => name !== 'sn.siLi'));
  const term = momentAt(addDays(date, 1)).getJieQi();
  if (QUARTERS.includes(term)) return [...spirits, '四离'];
  return term.startsWith('立') ? [...spirits, '四绝'] : spirits;
}

const QUARTERS = ['春分', '夏至', '秋分', '冬至'];

/** The twelve double-hours from 子, which is read at 23:00, the hour that closes the day. */
export function hoursOf(date: DateText): HourAlmanac[] {
  return shichenTable().map(({ branch, range, start }) => {
    const moment = momentAt(date, start);
    return {
      branch,
      range,
      ganZhi: moment.getTimeInGanZhi(),
      tianShen: moment.getTimeTianShen(),
      tianShenType: moment.getTimeTianShenType() as Path,
      luck: moment.getTimeTianShenLuck() as Luck,
      yi: listed(moment.getTimeYi()),
      ji: listed(moment.getTimeJi()),
      chong: moment.getTimeChongDesc(),
    };
  });
}

function luckOf(moment: LunarMoment): DayLuck {
  // On some days the library has it on this side, alone or after what does suit them.
  const yi = listed(moment.getDayYi()).filter((name) => name !== NOTHING_SUITS);
  // On others it closes this side with the words that close the other: 馀事勿取, take up nothing else.
  const ji = listed(moment.getDayJi()).map((name) => (name === '馀事勿取' ? NOTHING_SUITS : name));
  return {
    yi,
    ji: yi.length + ji.length > 0 ? ji : [NOTHING_SUITS],
    chong: moment.getDayChongDesc(),
    sha: moment.getDaySha(),
    tianShen: moment.getDayTianShen(),
    tianShenType: moment.getDayTianShenType() as Path,
    tianShenLuck: moment.getDayTianShenLuck() as Luck,
  };
}

const NOTHING_SUITS = '诸事不宜';

function momentAt(date: DateText, hour = 0): LunarMoment {
  const { year, month, day } = parseDate(date, 'date must be YYYY-MM-DD');
  return lunarMoment(year, month, day, hour);
}

/** Animals of the mansions: the library takes a pig for the pheasant, and miswrites the beast of 壁. */
const MISNAMED: Readonly<Record<string, string>> = { 彘: '雉', 獝: '貐' };

/** Spirits that the library has no names for: it gives the keys under which it looks for them. */
const NAMES_BY_KEY: Readonly<Record<string, string>> = {
  'sn.sanSang': '三丧',
  'sn.guiKu': '鬼哭',
  'sn.daTui': '大退',
};

/** The library writes an empty list as the one word 无, and on some days names 除神 twice. */
function listed(names: string[]): string[] {
  return [...new Set(names)]
    .filter((name) => name !== '无')
    .map((name) => NAMES_BY_KEY[name] ?? name);
}
