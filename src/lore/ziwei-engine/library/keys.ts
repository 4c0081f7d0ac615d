/*
 * Ties each Chinese name that the engine uses to one ASCII key and finds the way back from key to
 * name. KEYS is the one source: the types Key and KeyOf, the list NAMES and the reverse map are
 * all derived from it when the module loads. The lookups of the translations go through nameOf and
 * isName, so a name has to have a row here before it can be shown in another language or
 * recognised in one.
 */
import type { Animal } from '@/daily/calendar/zodiac';
import type { ChartName, FlowingKind } from '../names';

/** What the library names besides the parts of a chart. */
export type Gender = '男' | '女';
/** 红鸾 among the stars that a birth's own stem and branch bring along, as a layer's do. */
export type OriginStar = '命鸾';

/**
 * A new member of any of these unions needs a row in KEYS and also one in each table typed by
 * Name, such as VIETNAMESE.
 */
export type Name = ChartName | Gender | Animal | OriginStar;

/** The key by which programs know each thing, whatever the language. A forgotten one does not compile. */
// biome-ignore format: a row for things of one kind
export const KEYS = {
  甲: 'jiaHeavenly', 乙: 'yiHeavenly', 丙: 'bingHeavenly', 丁: 'dingHeavenly', 戊: 'wuHeavenly',
  己: 'jiHeavenly', 庚: 'gengHeavenly', 辛: 'xinHeavenly', 壬: 'renHeavenly', 癸: 'guiHeavenly',
  子: 'ziEarthly', 丑: 'chouEarthly', 寅: 'yinEarthly', 卯: 'maoEarthly', 辰: 'chenEarthly', 巳: 'siEarthly',
  午: 'wuEarthly', 未: 'weiEarthly', 申: 'shenEarthly', 酉: 'youEarthly', 戌: 'xuEarthly', 亥: 'haiEarthly',

  男: 'male', 女: 'female',
  鼠: 'rat', 牛: 'ox', 虎: 'tiger', 兔: 'rabbit', 龙: 'dragon', 蛇: 'snake',
  马: 'horse', 羊: 'sheep', 猴: 'monkey', 鸡: 'rooster', 狗: 'dog', 猪: 'pig',

  命宫: 'soulPalace', 父母: 'parentsPalace', 福德: 'spiritPalace', 田宅: 'propertyPalace',
  官禄: 'careerPalace', 仆役: 'friendsPalace', 迁移: 'surfacePalace', 疾厄: 'healthPalace',
  财帛: 'wealthPalace', 子女: 'childrenPalace', 夫妻: 'spousePalace', 兄弟: 'siblingsPalace',
  身宫: 'bodyPalace', 来因宫: 'originalPalace',

  禄: 'sihuaLu', 权: 'sihuaQuan', 科: 'sihuaKe', 忌: 'sihuaJi',
  庙: 'miao', 旺: 'wang', 得: 'de', 利: 'li', 平: 'ping', 不: 'bu', 陷: 'xian',

  紫微: 'ziweiMaj', 天机: 'tianjiMaj', 太阳: 'taiyangMaj', 武曲: 'wuquMaj', 天同: 'tiantongMaj',
  廉贞: 'lianzhenMaj', 天府: 'tianfuMaj', 太阴: 'taiyinMaj', 贪狼: 'tanlangMaj', 巨门: 'jumenMaj',
  天相: 'tianxiangMaj', 天梁: 'tianliangMaj', 七杀: 'qishaMaj', 破军: 'pojunMaj',
  左辅: 'zuofuMin', 右弼: 'youbiMin', 文昌: 'wenchangMin', 文曲: 'wenquMin', 天魁: 'tiankuiMin',
  天钺: 'tianyueMin', 禄存: 'lucunMin', 天马: 'tianmaMin', 地空: 'dikongMin', 地劫: 'dijieMin',
  火星: 'huoxingMin', 铃星: 'lingxingMin', 擎羊: 'qingyangMin', 陀罗: 'tuoluoMin', 命鸾: 'hongluanMin',

  天官: 'tianguan', 天福: 'tianfu', 天厨: 'tianchu', 截路: 'jielu', 空亡: 'kongwang', 截空: 'jiekong',
  旬空: 'xunkong', 红鸾: 'hongluan', 天喜: 'tianxi', 咸池: 'xianchi', 华盖: 'huagai', 孤辰: 'guchen',
  寡宿: 'guasu', 龙池: 'longchi', 凤阁: 'fengge', 天哭: 'tianku', 天虚: 'tianxu', 天德: 'tiande',
  月德: 'yuede', 天空: 'tiankong', 蜚廉: 'feilian', 破碎: 'posui', 年解: 'nianjie', 劫杀: 'jieshaAdj',
  大耗: 'dahao', 龙德: 'longde', 天才: 'tiancai', 天寿: 'tianshou', 天使: 'tianshi', 天伤: 'tianshang',
  天姚: 'tianyao', 天刑: 'tianxing', 解神: 'jieshen', 天巫: 'tianwu', 天月: 'tianyue', 阴煞: 'yinsha',
  三台: 'santai', 八座: 'bazuo', 恩光: 'engguang', 天贵: 'tiangui', 台辅: 'taifu', 封诰: 'fenggao',

  ...flowing('运', 'yun'),
  ...flowing('流', 'liu'),
  ...flowing('月', 'yue'),
  ...flowing('日', 'ri'),
  ...flowing('时', 'shi'),

  长生: 'changsheng', 沐浴: 'muyu', 冠带: 'guandai', 临官: 'linguan', 帝旺: 'diwang', 衰: 'shuai',
  病: 'bing', 死: 'si', 墓: 'mu', 绝: 'jue', 胎: 'tai', 养: 'yang',
  博士: 'boshi', 力士: 'lishi', 青龙: 'qinglong', 小耗: 'xiaohao', 将军: 'jiangjun', 奏书: 'zhoushu',
  飞廉: 'faylian', 喜神: 'xishen', 病符: 'bingfu', 伏兵: 'fubing', 官府: 'guanfu',
  岁建: 'suijian', 晦气: 'huiqi', 丧门: 'sangmen', 贯索: 'guansuo', 官符: 'gwanfu', 岁破: 'suipo',
  白虎: 'baihu', 吊客: 'diaoke',
  将星: 'jiangxing', 攀鞍: 'panan', 岁驿: 'suiyi', 息神: 'xiishen', 劫煞: 'jiesha', 灾煞: 'zhaisha',
  天煞: 'tiansha', 指背: 'zhibei', 月煞: 'yuesha', 亡神: 'wangshen',

  水二局: 'water2nd', 木三局: 'wood3rd', 金四局: 'metal4th', 土五局: 'earth5th', 火六局: 'fire6th',

  早子时: 'earlyRatHour', 丑时: 'oxHour', 寅时: 'tigerHour', 卯时: 'rabbitHour', 辰时: 'dragonHour',
  巳时: 'snakeHour', 午时: 'horseHour', 未时: 'goatHour', 申时: 'monkeyHour', 酉时: 'roosterHour',
  戌时: 'dogHour', 亥时: 'pigHour', 晚子时: 'lateRatHour',
  大限: 'decadal', 童限: 'childhood', 小限: 'turn',
  流年: 'yearly', 流月: 'monthly', 流日: 'daily', 流时: 'hourly',
} as const satisfies Readonly<Record<Name, string>>;

/**
 * The union of the literal keys, which the "as const" on KEYS keeps from widening to string;
 * KeyOf<'子'> is just 'ziEarthly'.
 */
export type Key = (typeof KEYS)[Name];
/** The key of one name, or of several. */
export type KeyOf<Named extends Name> = (typeof KEYS)[Named];

/**
 * In the order of the rows above. The text index of the translations is filled in this order, so
 * of two things called alike in one language the earlier row is found first.
 */
export const NAMES = Object.keys(KEYS) as Name[];

/**
 * Works only while no two names share a key, as the later one would replace the earlier. That is
 * why names that sound alike are spelled apart: 蜚廉 is 'feilian' but 飞廉 'faylian', 官府 'guanfu' but
 * 官符 'gwanfu'.
 */
const NAME_OF = new Map<string, Name>(NAMES.map((name) => [KEYS[name], name]));

/** The Chinese name behind a key. */
export const nameOf = (key: string): Name | undefined => NAME_OF.get(key);

/**
 * Asks for own properties only, so 'toString' is no name. A key such as 'male' is none either,
 * only 男 is.
 */
export const isName = (text: string): text is Name => Object.hasOwn(KEYS, text);

/**
 * Has to stay a function declaration: KEYS calls it further up, which works only because
 * declarations are hoisted.
 */
function flowing<Head extends string, Prefix extends string>(head: Head, prefix: Prefix) {
  // biome-ignore format: one row
  const kinds = {
    魁: 'kui', 钺: 'yue', 昌: 'chang', 曲: 'qu', 禄: 'lu', 羊: 'yang', 陀: 'tuo', 马: 'ma', 鸾: 'luan', 喜: 'xi',
  } as const satisfies Record<FlowingKind, string>;
  // Joins head and kind, so 运 and 魁 with 'yun' and 'kui' give 运魁: 'yunkui'. Object.fromEntries
  // forgets the literal names, and the cast restores them so that KEYS can still be checked for a
  // forgotten one.
  return Object.fromEntries(
    Object.entries(kinds).map(([kind, key]) => [`${head}${kind}`, `${prefix}${key}`]),
  ) as { [Kind in FlowingKind as `${Head}${Kind}`]: `${Prefix}${(typeof kinds)[Kind]}` };
}
