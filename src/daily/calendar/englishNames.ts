/*
 * Turns the Chinese words of the calendar into what the reader's language calls them. Names pass
 * through two tables in a fixed order: USUAL settles on the common Chinese name, then ENGLISH,
 * keyed by that name, gives the English one. Directions and activities also go through nameIn,
 * with a small adjustment each. Lunar dates take another path: lunarDateIn reads month and day out
 * of the text and numbers them by their place in the lists of lunarMonths, and the functions after
 * it put a calendar word or a year around the result. A name or date that the tables don't know
 * comes back as it is instead of failing.
 */
import type { Lang } from '@/base/language/lang';
import type { LunarDateInfo } from './dayInfo';
import { LUNAR_DAY_NAMES, LUNAR_MONTH_NAMES, withoutLunarYear } from './lunarMonths';

/** What English calls the signs, seasons and feasts of the calendar, and the almanac's words. */
// biome-ignore format: a kind a paragraph
const ENGLISH: Readonly<Record<string, string>> = {
  鼠: 'Rat', 牛: 'Ox', 虎: 'Tiger', 兔: 'Rabbit', 龙: 'Dragon', 蛇: 'Snake',
  马: 'Horse', 羊: 'Goat', 猴: 'Monkey', 鸡: 'Rooster', 狗: 'Dog', 猪: 'Pig',

  水瓶: 'Aquarius', 双鱼: 'Pisces', 白羊: 'Aries', 金牛: 'Taurus', 双子: 'Gemini', 巨蟹: 'Cancer',
  狮子: 'Leo', 处女: 'Virgo', 天秤: 'Libra', 天蝎: 'Scorpio', 射手: 'Sagittarius', 摩羯: 'Capricorn',

  金: 'Metal', 木: 'Wood', 水: 'Water', 火: 'Fire', 土: 'Earth',

  中央: 'centre', 东: 'east', 南: 'south', 西: 'west', 北: 'north', 正东: 'east', 正南: 'south', 正西: 'west',
  正北: 'north', 东南: 'southeast', 西南: 'southwest', 东北: 'northeast', 西北: 'northwest',

  立春: 'Start of Spring', 雨水: 'Rain Water', 惊蛰: 'Insects Awaken', 春分: 'Spring Equinox',
  清明: 'Qingming', 谷雨: 'Grain Rain', 立夏: 'Start of Summer', 小满: 'Grain Buds',
  芒种: 'Grain in Ear', 夏至: 'Summer Solstice', 小暑: 'Minor Heat', 大暑: 'Major Heat',
  立秋: 'Start of Autumn', 处暑: 'End of Heat', 白露: 'White Dew', 秋分: 'Autumn Equinox',
  寒露: 'Cold Dew', 霜降: 'Frost Descends', 立冬: 'Start of Winter', 小雪: 'Minor Snow',
  大雪: 'Major Snow', 冬至: 'Winter Solstice', 小寒: 'Minor Cold', 大寒: 'Major Cold',

  初伏: 'First dog days', 中伏: 'Middle dog days', 末伏: 'Last dog days',
  一九: 'First nine of winter', 二九: 'Second nine of winter', 三九: 'Third nine of winter',
  四九: 'Fourth nine of winter', 五九: 'Fifth nine of winter', 六九: 'Sixth nine of winter',
  七九: 'Seventh nine of winter', 八九: 'Eighth nine of winter', 九九: 'Last nine of winter',

  东风解冻: 'east wind melts the ice', 蛰虫始振: 'sleeping insects stir', 鱼陟负冰: 'fish rise to the ice',
  獭祭鱼: 'otters lay out their fish', 候雁北: 'wild geese fly north', 草木萌动: 'plants bud',
  桃始华: 'peach trees blossom', 仓庚鸣: 'orioles sing', 鹰化为鸠: 'hawks give way to cuckoos',
  玄鸟至: 'swallows return', 雷乃发声: 'first thunder', 始电: 'first lightning',
  桐始华: 'paulownias blossom', 田鼠化为鴽: 'voles give way to quails', 虹始见: 'first rainbows',
  萍始生: 'duckweed grows', 鸣鸠拂其羽: 'cuckoos preen', 戴胜降于桑: 'hoopoes sit in the mulberries',
  蝼蝈鸣: 'mole crickets chirp', 蚯蚓出: 'earthworms come out', 王瓜生: 'gourds ripen',
  苦菜秀: 'sow thistle flowers', 靡草死: 'fine grasses wither', 麦秋至: 'wheat ripens',
  螳螂生: 'mantises hatch', 鵙始鸣: 'shrikes call', 反舌无声: 'mockingbirds fall silent',
  鹿角解: 'deer shed their antlers', 蜩始鸣: 'cicadas sing', 半夏生: 'crow dipper sprouts',
  温风至: 'warm winds come', 蟋蟀居壁: 'crickets live in the walls', 鹰始挚: 'young hawks learn to hunt',
  腐草为萤: 'fireflies rise from the grass', 土润溽暑: 'the earth is damp and hot',
  大雨行时: 'great rains fall',
  凉风至: 'cool winds come', 白露降: 'white dew falls', 寒蝉鸣: 'autumn cicadas sing',
  鹰乃祭鸟: 'hawks lay out their birds', 天地始肃: 'the land turns austere', 禾乃登: 'grain is brought in',
  鸿雁来: 'wild geese arrive', 玄鸟归: 'swallows leave', 群鸟养羞: 'birds store food',
  雷始收声: 'thunder falls silent', 蛰虫坯户: 'insects close their burrows', 水始涸: 'waters begin to dry up',
  鸿雁来宾: 'the last geese arrive', 雀入大水为蛤: 'sparrows give way to clams',
  菊有黄花: 'chrysanthemums bloom yellow',
  豺乃祭兽: 'wild dogs lay out their prey', 草木黄落: 'leaves turn yellow and fall',
  蛰虫咸俯: 'insects go to sleep',
  水始冰: 'water begins to freeze', 地始冻: 'the ground begins to freeze',
  雉入大水为蜃: 'pheasants give way to great clams',
  虹藏不见: 'rainbows hide', 天气上升地气下降: 'the sky rises, the earth sinks',
  闭塞而成冬: 'all closes, and it is winter',
  鹖鴠不鸣: 'night birds fall silent', 虎始交: 'tigers mate', 荔挺出: 'iris leaves sprout',
  蚯蚓结: 'earthworms curl up', 麋角解: 'elk shed their antlers', 水泉动: 'springs stir',
  雁北乡: 'geese turn north', 鹊始巢: 'magpies build nests', 雉始雊: 'pheasants call',
  鸡始乳: 'hens brood', 征鸟厉疾: 'hawks fly fast and fierce', 水泽腹坚: 'ponds freeze through',

  黄道: 'yellow path, a lucky spirit', 黑道: 'black path, an unlucky spirit', 吉: 'lucky', 凶: 'unlucky', 平: 'neutral',

  值太岁: 'the year of your own sign', 冲太岁: 'it clashes with your sign',
  刑太岁: 'it punishes your sign', 害太岁: 'it harms your sign', 破太岁: 'it breaks with your sign',
  合太岁: 'it is in harmony with your sign',

  正官: 'Direct Officer', 七杀: 'Seven Killings', 正印: 'Direct Resource', 偏印: 'Indirect Resource',
  比肩: 'Companion', 劫财: 'Rob Wealth', 食神: 'Eating God', 伤官: 'Hurting Officer',
  正财: 'Direct Wealth', 偏财: 'Indirect Wealth',

  春节: 'Spring Festival', 元宵节: 'Lantern Festival', 龙抬头: 'Dragon Raises Its Head',
  上巳节: 'Shangsi Festival', 寒食节: 'Cold Food Festival',
  端午节: 'Dragon Boat Festival', 七夕节: 'Qixi Festival', 中元节: 'Ghost Festival',
  中秋节: 'Mid-Autumn Festival', 重阳节: 'Double Ninth Festival', 寒衣节: 'Winter Clothes Festival',
  下元节: 'Xiayuan Festival', 腊八节: 'Laba Festival',
  小年: 'Little New Year', 除夕: 'New Year’s Eve (lunar)',

  元旦: 'New Year’s Day', 情人节: 'Valentine’s Day',
  妇女节: 'Women’s Day', 植树节: 'Arbor Day', 愚人节: 'April Fools’ Day', 劳动节: 'Labour Day',
  青年节: 'Youth Day', 母亲节: 'Mother’s Day', 儿童节: 'Children’s Day', 父亲节: 'Father’s Day',
  建党节: 'CPC Founding Day', 建军节: 'Army Day', 教师节: 'Teachers’ Day', 国庆节: 'National Day',
  万圣节: 'All Saints’ Day', 感恩节: 'Thanksgiving (US)', 平安夜: 'Christmas Eve', 圣诞节: 'Christmas Day',

  嫁娶: 'weddings', 出行: 'travel', 祈福: 'prayers', 安葬: 'burials', 祭祀: 'offerings',
  入宅: 'moving in', 开市: 'opening a business', 修造: 'building work', 求财: 'seeking profit',
  赴任: 'taking office', 求嗣: 'praying for children', 移徙: 'moving house',
  安床: 'placing a bed', 订婚: 'engagements', 交易: 'trade', 开光: 'consecrations',
  斋醮: 'Taoist rites', 动土: 'breaking ground', 见贵: 'meeting patrons', 酬神: 'thanking the gods',
  作灶: 'building a stove', 破土: 'digging a grave', 盖屋: 'roofing', 入殓: 'laying in the coffin',
  上梁: 'raising the beam', 进人口: 'adding to the household', 栽种: 'planting',
  出火: 'moving the household gods', 解除: 'cleansing', 纳采: 'betrothal gifts', 立券: 'signing contracts',
  馀事勿取: 'nothing else', 诸事不宜: 'anything important', 纳畜: 'buying livestock', 拆卸: 'dismantling', 伐木: 'felling trees',
  词讼: 'lawsuits', 安门: 'fitting doors', 订盟: 'betrothals',
  启钻: 'reopening a grave', 移柩: 'moving a coffin', 掘井: 'digging a well',
  会亲友: 'meeting family and friends', 成服: 'putting on mourning', 除服: 'ending mourning',
  纳财: 'taking in money', 沐浴: 'bathing', 起基: 'laying foundations', 开仓: 'opening the granary',
  理发: 'haircuts', 乘船: 'boat trips', 冠笄: 'coming of age', 谢土: 'thanking the earth god',
  牧养: 'grazing', 行丧: 'funerals', 挂匾: 'hanging a signboard', 作梁: 'making beams',
  修坟: 'mending graves', 治病: 'medical treatment', 造桥: 'building bridges',
  造畜稠: 'building pens', 裁衣: 'cutting clothes', 扫舍: 'house cleaning',
  置产: 'buying property', 开池: 'digging a pond', 立碑: 'setting up a gravestone',
  竖柱: 'raising pillars', 塞穴: 'filling holes', 坏垣: 'pulling down walls',
  造船: 'building boats', 破屋: 'pulling down a house', 结网: 'making nets',
  安机械: 'installing machines', 安香: 'setting up an altar', 畋猎: 'hunting',
  平治道涂: 'levelling roads', 造庙: 'building temples', 捕捉: 'catching pests',
  塑绘: 'sculpting and painting', 经络: 'weaving', 补垣: 'mending walls',
  探病: 'visiting the sick', 修饰垣墙: 'painting walls', 出货财: 'paying out',
  求医: 'seeing a doctor', 定磉: 'setting pillar bases', 入学: 'starting school',
  放水: 'letting in water', 合帐: 'making bed curtains', 开生坟: 'preparing one’s own grave',
  造车器: 'building vehicles', 教牛马: 'training animals', 合寿木: 'making one’s own coffin',
  开渠: 'digging canals', 架马: 'setting up scaffolds', 整手足甲: 'cutting nails',
  合脊: 'closing the roof ridge', 开厕: 'building a toilet', 造仓: 'building a granary',
  针灸: 'acupuncture', 取渔: 'fishing', 安碓磑: 'setting up a mill', 筑堤: 'building dykes',
  开柱眼: 'drilling pillars', 断蚁: 'clearing termites', 普渡: 'rites for the dead',
  问名: 'asking the bride’s name', 雕刻: 'carving', 割蜜: 'taking honey',
  习艺: 'learning a craft', 分居: 'setting up separate homes', 纳婿: 'taking in a son-in-law',
  归岫: 'settling down', 归宁: 'visiting one’s parents', 修门: 'mending doors', 雇佣: 'hiring',
};

/** A direction as a compass has it: "东北" is "NE" in English. */
export function directionIn(lang: Lang, name: string): string {
  // Runs once for each compass word found, so the two halves of "northeast" are shortened
  // separately, to "N" and "E".
  const initials = (part: string) => part.charAt(0).toUpperCase();
  // The pattern has to be global, or "northeast" would stop at "Neast". 中央 becomes "centre", which
  // holds none of the four words and so stays written out.
  return lang === 'zh' ? name : nameIn('en', name).replace(/north|south|east|west/g, initials);
}

/**
 * Only these two texts are needed, so a whole LunarDateInfo fits as well as an object with just a
 * month and a day.
 */
type LunarDay = Pick<LunarDateInfo, 'monthText' | 'dayText'>;

/** What most people call a day that the tables of the calendar name otherwise. */
const USUAL: Readonly<Record<string, string>> = {
  元旦节: '元旦',
  祭灶日: '小年',
  清明节: '清明',
};

/**
 * What the user's language calls something: "鼠" is "Rat" in English, and "元旦节" is "元旦" in Chinese.
 * What has no name stays.
 */
export function nameIn(lang: Lang, name: string): string {
  // Two holidays may share a break.
  if (name.includes('、')) {
    // The parts hold no 、 any more, so the recursion goes one level deep. Each part is looked up
    // alone because the tables have no joined names: "清明节、祭灶日" becomes "Qingming and Little New
    // Year".
    const parts = name.split('、').map((part) => nameIn(lang, part));
    return parts.join(lang === 'zh' ? '、' : ' and ');
  }
  // This has to come before the English lookup: ENGLISH has 清明 but not 清明节, which would otherwise
  // stay Chinese in an English text. A name that isn't in USUAL counts as the usual one.
  const usual = USUAL[name] ?? name;
  // A gap in ENGLISH shows up as Chinese characters in an English text, not as an error or a
  // blank.
  return lang === 'zh' ? usual : (ENGLISH[usual] ?? usual);
}

/** The activities that a day is good or bad for. 馀事勿取 is "nothing else", but alone there is no "else". */
export function activitiesIn(lang: Lang, names: readonly string[]): string[] {
  // join puts commas between the items, so the text equals 馀事勿取 only when that is the sole item.
  // The list 祭祀 and 馀事勿取 joins to "祭祀,馀事勿取" and goes on to the ordinary lookup, which gives
  // "offerings" and "nothing else".
  if (lang === 'en' && names.join() === '馀事勿取') return ['nothing'];
  return names.map((name) => nameIn(lang, name));
}

/** A lunar date, or a month or day as the calendar writes it: "闰六月初八" is "leap month 6, day 8". */
export function lunarDateIn(lang: Lang, date: string | LunarDay): string {
  // From here on both forms are one text, so a month or a day passed alone as a string takes the
  // same path as a whole date.
  const text = typeof date === 'string' ? date : `${date.monthText}${date.dayText}`;
  if (lang === 'zh') return text;
  // For 闰六月初八 the groups are 闰, 六月 and 初八. The month keeps its 月 because it is compared whole with
  // the entries of LUNAR_MONTH_NAMES. A text without 月, such as 初八, leaves the month group
  // undefined, hence the default, and goes to the day. A text with a line break doesn't match at
  // all, and then the empty array stands in.
  const [, leap, monthText = '', dayText = ''] = /^(闰?)(.+月)?(.*)$/.exec(text) ?? [];
  // indexOf gives -1 for a text that isn't in the list, so after adding 1 a 0 means "not found"
  // and anything else is the month's number. This relies on the list being in order from the first
  // month on.
  const month = LUNAR_MONTH_NAMES.indexOf(monthText) + 1;
  // Counted in the same way: 初八 stands at index 7 and gives 8.
  const day = LUNAR_DAY_NAMES.indexOf(dayText) + 1;
  // A part that wasn't found becomes false and is dropped below. In an ordinary month leap is an
  // empty text, which puts nothing before "month".
  const parts = [month > 0 && `${leap && 'leap '}month ${month}`, day > 0 && `day ${day}`];
  // 初八 alone gives "day 8", without a comma. When neither part is known the joined text is empty,
  // and || then falls back to the Chinese, which ?? would not do.
  return parts.filter(Boolean).join(', ') || text;
}

/** The same with its calendar: "农历闰六月初八", or "lunar leap month 6, day 8". */
export function markedLunarDateIn(lang: Lang, date: string | LunarDay): string {
  // The English word brings its own space, while 农历 stands directly before the date.
  return `${lang === 'en' ? 'lunar ' : '农历'}${lunarDateIn(lang, date)}`;
}

/** The same beside a Gregorian date. Only in English the two look alike. */
export function secondDateIn(lang: Lang, date: string | LunarDay): string {
  // In English 八月十五 would be "month 8, day 15", easily read as 15 August, so it becomes "lunar
  // month 8, day 15". In Chinese it stays 八月十五.
  return lang === 'en' ? markedLunarDateIn(lang, date) : lunarDateIn(lang, date);
}

/** The same with its year: "二〇二五 闰六月初八" is "2025, leap month 6, day 8". */
export function lunarDateOfYearIn(
  lang: Lang,
  date: LunarDay & Pick<LunarDateInfo, 'year' | 'yearText'>,
) {
  // Chinese takes the year as written in yearText and English the number in year, so both fields
  // have to tell the same year.
  return lang === 'zh'
    ? `${date.yearText} ${lunarDateIn(lang, date)}`
    : `${date.year}, ${lunarDateIn(lang, date)}`;
}

/** The same for the start of a line, in English without its year: "二〇二五年八月十五" is "Lunar month 8, day 15". */
export function lunarTextIn(lang: Lang, date: string): string {
  // The year has to go before the date is parsed: lunarDateIn would otherwise take 二〇二五年八月 for the
  // month, not find it, and return only "day 15".
  return lang === 'zh' ? date : `Lunar ${lunarDateIn('en', withoutLunarYear(date))}`;
}

// biome-ignore format: the stems, then the branches
const SOUNDS: Readonly<Record<string, string>> = {
  甲: 'jia', 乙: 'yi', 丙: 'bing', 丁: 'ding', 戊: 'wu', 己: 'ji', 庚: 'geng', 辛: 'xin', 壬: 'ren', 癸: 'gui',
  子: 'zi', 丑: 'chou', 寅: 'yin', 卯: 'mao', 辰: 'chen', 巳: 'si',
  午: 'wu', 未: 'wei', 申: 'shen', 酉: 'you', 戌: 'xu', 亥: 'hai',
};

/** How stems and branches are read: "甲子" is "jiazi". */
export function soundOf(characters: string): string {
  // A character that is neither stem nor branch stays in its place. The sounds can't be turned
  // back into characters: 戊 and 午 are both "wu", so 戊午 gives "wuwu".
  return [...characters].map((character) => SOUNDS[character] ?? character).join('');
}
