/*
 * Gives the things on a chart their name in the user's language. The Chinese name is itself the
 * key, so t either looks it up in one table or hands it back as it is. Most of the table is
 * written out; the stars of the layers are put together by flowing from a layer's prefix and a
 * kind of star, and spread into it while the module loads. The type of the table demands a word
 * for each name, but it can't see whether two names got the same one, so a new word has to be
 * compared with the others.
 */
import type { Lang } from '@/base/language/lang';
import type { ChartName, FlowingKind } from './names';

/** The names of a chart in English. Here, too, no two things share one, so that each can be found. */
// biome-ignore format: a row for things of one kind
const ENGLISH: Readonly<Record<ChartName, string>> = {
  甲: 'jia', 乙: 'yi', 丙: 'bing', 丁: 'ding', 戊: 'wu', 己: 'ji', 庚: 'geng', 辛: 'xin', 壬: 'ren', 癸: 'gui',
  // 午 is written so because 戊 is wu already.
  子: 'zi', 丑: 'chou', 寅: 'yin', 卯: 'mao', 辰: 'chen', 巳: 'si',
  午: 'woo', 未: 'wei', 申: 'shen', 酉: 'you', 戌: 'xu', 亥: 'hai',

  命宫: 'Life', 父母: 'Parents', 福德: 'Wellbeing', 田宅: 'Property', 官禄: 'Career', 仆役: 'Friends',
  迁移: 'Travel', 疾厄: 'Health', 财帛: 'Wealth', 子女: 'Children', 夫妻: 'Spouse', 兄弟: 'Siblings',
  身宫: 'Body', 来因宫: 'Origin',

  禄: 'Fortune', 权: 'Power', 科: 'Fame', 忌: 'Trouble',
  庙: 'Brilliant', 旺: 'Bright', 得: 'Good', 利: 'Fair', 平: 'Even', 不: 'Weak', 陷: 'Dim',

  紫微: 'Ziwei', 天机: 'Tianji', 太阳: 'Taiyang', 武曲: 'Wuqu', 天同: 'Tiantong', 廉贞: 'Lianzhen',
  天府: 'Tianfu', 太阴: 'Taiyin', 贪狼: 'Tanlang', 巨门: 'Jumen',
  天相: 'Tianxiang', 天梁: 'Tianliang', 七杀: 'Qisha', 破军: 'Pojun',
  左辅: 'Zuofu', 右弼: 'Youbi', 文昌: 'Wenchang', 文曲: 'Wenqu',
  天魁: 'Tiankui', 天钺: 'Tianyue', 禄存: 'Lucun', 天马: 'Tianma',
  地空: 'Dikong', 地劫: 'Dijie', 火星: 'Huoxing', 铃星: 'Lingxing', 擎羊: 'Qingyang', 陀罗: 'Tuoluo',

  天官: 'Heavenly Officer', 天福: 'Heavenly Blessing', 天厨: 'Heavenly Kitchen',
  截路: 'Blocked Road', 空亡: 'Emptiness', 截空: 'Blocked Void', 旬空: 'Void of the Ten',
  红鸾: 'Red Phoenix', 天喜: 'Heavenly Joy', 咸池: 'Xian Pool', 华盖: 'Canopy',
  孤辰: 'Solitude', 寡宿: 'Widowhood', 龙池: 'Dragon Pool', 凤阁: 'Phoenix Hall',
  天哭: 'Weeping', 天虚: 'Hollowness', 天德: 'Heavenly Virtue', 月德: 'Lunar Virtue',
  天空: 'Heavenly Void', 蜚廉: 'Slander', 破碎: 'Shards', 年解: 'Deliverer of the Year',
  劫杀: 'Plunder', 大耗: 'Great Loss', 龙德: 'Dragon Virtue',
  天才: 'Talent', 天寿: 'Longevity', 天使: 'Heavenly Envoy', 天伤: 'Heavenly Wound',
  天姚: 'Heavenly Charm', 天刑: 'Punishment', 解神: 'Deliverer',
  天巫: 'Heavenly Shaman', 天月: 'Heavenly Moon', 阴煞: 'Shade',
  三台: 'Three Steps', 八座: 'Eight Seats', 恩光: 'Grace', 天贵: 'Heavenly Honour',
  台辅: 'Adjutant', 封诰: 'Patent of Honour',

  ...flowing('运', 'Decade'),
  ...flowing('流', 'Year'),
  ...flowing('月', 'Month'),
  ...flowing('日', 'Day'),
  ...flowing('时', 'Hour'),

  长生: 'Birth', 沐浴: 'First Bath', 冠带: 'Coming of Age', 临官: 'Office', 帝旺: 'Prime', 衰: 'Decline',
  病: 'Illness', 死: 'Death', 墓: 'Grave', 绝: 'Extinction', 胎: 'Conception', 养: 'Nurture',
  博士: 'Scholar', 力士: 'Strong Man', 青龙: 'Green Dragon', 小耗: 'Small Loss', 将军: 'General',
  奏书: 'Petition', 飞廉: 'Wind Spirit', 喜神: 'Spirit of Joy', 病符: 'Illness Charm', 伏兵: 'Ambush',
  官府: 'Magistrate',
  岁建: 'Ruler of the Year', 晦气: 'Gloom', 丧门: 'Mourning', 贯索: 'Fetters', 官符: 'Summons',
  岁破: 'Breaker of the Year', 白虎: 'White Tiger', 吊客: 'Condolence',
  将星: 'Commander', 攀鞍: 'Saddle', 岁驿: 'Post Horse', 息神: 'Spirit of Rest', 劫煞: 'Robbery',
  灾煞: 'Disaster', 天煞: 'Bane of Heaven', 指背: 'Backbiting', 月煞: 'Bane of the Moon',
  亡神: 'Spirit of Loss',

  水二局: 'Water 2', 木三局: 'Wood 3', 金四局: 'Metal 4', 土五局: 'Earth 5', 火六局: 'Fire 6',

  早子时: 'Early zi hour', 丑时: 'Chou hour', 寅时: 'Yin hour', 卯时: 'Mao hour', 辰时: 'Chen hour',
  巳时: 'Si hour', 午时: 'Wu hour', 未时: 'Wei hour', 申时: 'Shen hour', 酉时: 'You hour',
  戌时: 'Xu hour', 亥时: 'Hai hour', 晚子时: 'Late zi hour',
  大限: 'Decade', 童限: 'Childhood', 小限: 'Year of Age',
  流年: 'Year', 流月: 'Month', 流日: 'Day', 流时: 'Hour',
};

/** What a thing on the chart is called in the user's language. */
export function t(name: ChartName, lang: Lang): string {
  // Any language but English gets the Chinese name. The table is complete by its type, so there is
  // no fallback: a name that is cast to ChartName without being one would come out as undefined.
  return lang === 'en' ? ENGLISH[name] : name;
}

/** "Year Lu" for 流禄, which is the year's own 禄存. */
function flowing<Prefix extends string>(prefix: Prefix, english: string) {
  // biome-ignore format: one row
  const kinds: Readonly<Record<FlowingKind, string>> = {
    魁: 'Kui', 钺: 'Yue', 昌: 'Chang', 曲: 'Qu', 禄: 'Lu', 羊: 'Yang', 陀: 'Tuo', 马: 'Ma', 鸾: 'Luan', 喜: 'Xi',
  };
  // flowing('运', 'Decade') makes ten entries, from 运魁 as "Decade Kui" to 运喜 as "Decade Xi". The
  // prefixes have to be those that getHoroscopeStar puts before a kind, or the lookup misses.
  // Object.fromEntries forgets the exact keys, and the cast brings them back for the type of
  // ENGLISH. ENGLISH calls this function from above its declaration, which works because function
  // declarations are hoisted and kinds is a local; a const in the module below ENGLISH would not
  // be ready yet.
  return Object.fromEntries(
    Object.entries(kinds).map(([kind, name]) => [`${prefix}${kind}`, `${english} ${name}`]),
  ) as Record<`${Prefix}${FlowingKind}`, string>;
}
