import { oneOf } from './signs';

/** The words that people use. A new word goes here, and another way to write one into notations.ts. */

/** A number as it is typed. In 8点二十一起走, 一 belongs to 一起. */
export const NUMERAL =
  '(?:\\d+|[二三四五六七八九]?十(?:(?!一起)[一二三四五六七八九])?|[零〇][一二三四五六七八九]?|廿?[一二两三四五六七八九]|廿)';

/** What is read as other words: as it is said in Hong Kong or in the north, and two words in one. */
export const READ_AS: [words: string, said: string][] = [
  ['今天', '今日 今儿 今儿个 今个儿'],
  ['明天', '明日 明儿 明儿个 明个儿 听日'],
  ['后天', '后日 后儿 后儿个'],
  ['明天和后天', '明后天'],
  ['每天', '每日 天天 每一天'],
  ['早上', '早晨 朝早 清早 大清早 一大清早'],
  ['上午', '上昼'],
  ['下午', '下昼 晏昼'],
  ['晚上', '夜晚'],
  ['前一天晚上', '前一晚'],
  ['大后天', '大后日 大后儿'],
  ['年三十', '年卅'],
  ['半夜', '夜里 深夜 午夜'],
  ['夜间', '晚间'],
  ['年三十夜间', '除夕夜 年三十晚 年卅晚'],
  ['除夕晚上', '年三十晚上 年卅晚上'],
  ['除夕晚饭', '年三十晚饭 年卅晚饭'],
  ['元宵节夜间', '元宵夜'],
  ['12月31日晚上', '跨年夜'],
  ['今天早', '今早 今朝'],
  ['明天早上', '明早 明晨 听朝'],
  ['明天早八', '明早八'],
  ['每天早上', '每早'],
  ['今天晚上', '今晚'],
  ['明天晚上', '明晚 听晚'],
  ['每天晚上', '每晚'],
  ['今天半夜', '今晚凌晨'],
  ['农历一月', '正月'],
  ['农历一月初', '大年初 新年初 春节初 过年初'],
  ['农历十一月', '冬月'],
  ['农历十二月', '腊月'],
  ['农历', '阴历 旧历 老历'],
  ['周六', '周末'],
  ['周', '星期 礼拜'],
  // No reader knows these days, and 节 leaves the day in doubt.
  ['节', '双十一 双11 双十二 双12 小年夜'],
  ['小时', '钟头'],
  ['个小时', '个钟头 个钟'],
  ['个半小时', '个半钟头 个半钟'],
  ['两小时', '俩小时'],
  ['提前', '提早'],
  // No 本周五 is in 原本周五.
  ['原来', '原本 原计划'],
  ['这', '今个'],
  ...[...'每这上下'].map((which): [string, string] => [which, `${which}个`]),
];

/** What people count, or number: 10位客人, 三楼, 六级 */
export const COUNTED = '[位岁块楼层桌份件条斤米级届%]|公[里斤]';

const SURNAME = '[李王张刘陈杨赵吴徐孙朱]';

/** They have a day, a part of it or a festival in them, or begin like what follows an hour: 昆明晚上8点的飞机, 3点半导体讲座 */
const LIKE_DAYS =
  oneOf(`昆明 今日头条 明日方舟 每日优鲜 每日坚果 天天向上 周六福 工作日志 工作日历 后日期 后日程 高端 清明上河图 小年轻 小年糕
  早上好 中午好 下午好 晚上好 中午觉 下午觉 上午场 下午场 晚上场 最早 最晚 早一点 晚一点 一点点 空调 温馨提醒 友情提醒
  半导体 半决赛 半月板 半永久 半成品 半程马拉松 钟点工 钟楼 的士 整理 整形 整个 整天 整体 整改 整合 整牙 整箱`);

/**
 * Words that belong to a title as a whole, though they have a day, an hour or a number in them. No reader
 * sees into them, so a title that is cut gets its word here.
 */
export const WHOLE_WORDS = [
  LIKE_DAYS,
  // In marks: 《明天会更好》
  '《[^》]*》|「[^」]*」|“[^”]*”',
  // 取件码 11-05
  '码:? ?\\d+-[\\d-]+',
  // An address: bob@example.com
  '[\\w.-]{1,64}@[\\w-]+\\.\\w+',
  // 10个人, 三楼, 六级, 3日内, but not 3个月, nor what belongs to a day or an hour: 8点30楼下见
  `(?<![初月到:]|点(?!\\d+(?:\\.\\d+)?(?:个人|公里|人[聚吃桌开来]|元)))${NUMERAL}(?:\\.\\d+)? ?(?:元(?![旦宵])|个(?![半月周星礼小钟工])|人(?!民)|${COUNTED}|[天日](?:内[^部科]|(?<!天)一次|[两三四]次|三餐))`,
  // 两三天后, 五六点建议, but not 初八九点
  '(?<!初)[两二三四五六七八][三四五六七八九](?=[点天个])',
  // 3号楼, 一号线下午停运, but not 3号线上会议 and 5号房租
  `(?<!月 ?|[\\d间期]: ?|号[到至])${NUMERAL} ?号(?:楼|电池|球衣|[厅桌馆柜码仓院店线门场床](?![上下](?!午|个?[月星礼]|周(?!会))|[诊庆长校子士户])|房间|机房|会议室|教室|诊室|病房|宿舍|航站楼|站台|窗口|[出入]口|登机口|风球|包[厢间]|球场|公[寓馆])`,
  // People who are called like a day: 王周五, 李国庆. Of 小王周五来, only 小王 is a name.
  `[小老阿大](?:${SURNAME}|周(?=.点|一起))|${SURNAME}(?:周[一二三四五六日]|国庆|清明|立[春秋冬])`,
  // 和小明晚上7点打球
  '[小阿晓明]明(?!天)',
  // 李建明下午2点来看房, 情况说明明晚交, but not 复查明晚上7点
  `(?:${SURNAME}|[黄何郭梁志建俊伟永嘉启光崇说证声])明(?=明[天早晚]|[上中下]午)|${SURNAME}明(?=[早晚][上班])`,
  // 您是第12号
  `第${NUMERAL}号`,
  // An address: 中山路18号
  '(?:[^铁线电道修上公马]路|[^上逛行食吃业]街|巷|\\d弄)\\d+号',
  // Somebody's name: 带天天打疫苗
  '(?:[带陪和跟给约接找帮问]|约了|叫上)天天|天天也',
  // No hour is meant: 第二时间段, 同一时段
  `(?:第${NUMERAL}|一)时[间段]`,
  // 下午茶, but not 下午茶馆见
  '(?:下午茶|中午饭)(?![馆楼叶局店])',
  // When somebody can be reached: 客服95588（每天8:00-20:00）, 咨询时间：工作日9:00-17:00
  '(?<=\\d{5})\\((?:每|工作日|周一)[^)]*\\d[到至~-]\\d[^)]*\\)|(?<=[,。;(] ?)(?:(?:咨询|服务)时间[:为]?(?=每|工作日|周一)|营业时间)[^,。;]*',
  // 五一广场集合
  '(?:[五六七八十]一|五四)(?:路|街|大[道街]|广场|[小中]学|运动)',
  // 高一下周三考试 is next week.
  '[高大初][一二三四](?=下周)',
  // A year at school, and no day of a lunar month: 初三家长会, 九月初一新生报到
  '初[一二三](?:[学新考]生|年级|家长|毕业|[中月模]?考|期[中末]|[开数化]学|语文|英语|物理)',
].join('|');

/** Behind a day, these words stay in the title: 周五晚饭, 明天早放学 */
export const BEGUN_WITH_PART =
  '[早晚](?:[^\\s见](?=[\\s,。;]|$|N[点:])|[饭餐茶课班场点些啲到回退走起睡托]|自习|高峰)|晚(?:会(?!议)|[宴辈婚归]|礼服)|早(?:[会读教产鸟]|午餐|放学|下班)';

/** What a word for a part of the day says about the hour after it. */
export interface DayPart {
  /** The hour is the first such one from here on: after 晚上 (17), 8 is 20 and 1 is 25. */
  from: number;
  /** An hour that other words part from it lies after it, if it would be earlier: 上午开会，3点接孩子 */
  first?: number;
  /** The hour that people mean when they name none, and the one at which it is too late. */
  usual?: number;
  to?: number;
}

export const DAY_PARTS: Record<string, DayPart> = {
  凌晨: { from: 0 },
  清晨: { from: 0 },
  早上: { from: 1, first: 4, usual: 8, to: 12 },
  上午: { from: 1, first: 7, usual: 9, to: 12 },
  中午: { from: 6, first: 10, usual: 12, to: 14 },
  下午: { from: 12, usual: 14, to: 18 },
  傍晚: { from: 12 },
  晚上: { from: 17, usual: 19, to: 24 },
  // It names no hour: 除夕夜 is the day, and 夜间施工 lasts. But 除夕夜4点 is in the afternoon.
  夜间: { from: 16 },
  半夜: { from: 20 },
  早: { from: 1, first: 5 },
  晚: { from: 17, usual: 19, to: 24 },
  am: { from: 0 },
  pm: { from: 12 },
};

const ONE_TO_NINE = '一二三四五六七八九';

/** "12" and "十二" are 12, "二零二六" is 2026; null for a text that isn't a number. */
export function cnNum(text = ''): number | null {
  if (/^\d+$/.test(text)) return Number(text);
  if (/^[零〇○一二三四五六七八九]{3,4}$/.test(text)) return Number([...text].map(digit).join(''));
  if (text.startsWith('一百')) return 100 + (cnNum(text.slice(2)) ?? 0);
  const parts = /^[零〇]?(?:([一二两三四五六七八九]?)(十))?([一二两三四五六七八九]?)$/.exec(
    text.replace('廿', '二十'),
  );
  if (!text || !parts) return null;
  const [, tens, ten, ones] = parts;
  return (ten ? 10 * (digit(tens) || 1) : 0) + digit(ones);
}

/** "初三" is 3, "廿三" 23. */
export function lunarDay(text = ''): number | null {
  return cnNum(text.replace('初', ''));
}

export function lunarMonth(text = ''): number | null {
  return { 正: 1, 冬: 11, 腊: 12 }[text] ?? cnNum(text);
}

function digit(text = ''): number {
  return text === '两' ? 2 : ONE_TO_NINE.indexOf(text || '零') + 1;
}
