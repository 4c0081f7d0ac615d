/** 边 is 哪 in Hong Kong, and a side after these. */
const NO_SIDE = '(?<![身旁这那左右里外上下两海路一河前后东西南北半手])';
/** 日 begins another word in 说明日期 and 至今日程. */
const A_DAY = '(?![期历程记志语文本常])';
/** 点 is 怎么 in Hong Kong, and the hour after these, or a part of 地点 and the like. */
const NO_HOUR = '(?<![\\d几零一二两三四五六七八九十半整早晚地重特景优缺差有多快慢大])';

/**
 * The common word, and what is said for it in Hong Kong, in Taiwan, in the countryside and among friends, in
 * Simplified characters. What must or mustn't stand around it is written as in regular expressions.
 */
const SAID_FOR: Readonly<Record<string, string>> = {
  什么: '咩嘢 咩野 乜嘢 乜野 咩 乜 啥子 啥',
  为什么: `${NO_HOUR}点解(?![散释锁决]) 做乜 做咩 为啥`,
  怎么: `${NO_HOUR}点样(?![品本]) ${NO_HOUR}点(?=[搬做用改加设整叫搞换转查睇删]) 咋个 咋 按怎`,
  怎么办: `${NO_HOUR}点算(?=$|好) 咋整 咋办`,
  什么时候:
    '几时 何时 啥前儿 啥时候 啥时(?!辰) 多咱 多会儿 好久(?=[过放开上下立]|冬至|清明|中秋|国庆|元旦)',
  做什么: '干什么 干嘛 嘎哈 干哈 干啥 咋子',
  哪天: `${NO_SIDE}边日 哪日`,
  哪个: `${NO_SIDE}边个 ${NO_SIDE}边只`,
  哪里: `${NO_SIDE}边度 ${NO_SIDE}边处 (?<=喺)边(?=$) 哪疙瘩 哪旮旯 哪嘎达`,
  哪些: '边啲',
  哪位: `${NO_SIDE}边位`,
  哪年: `${NO_SIDE}边年`,
  多少: '几多',
  多少天: '几多日 几多天',
  几天: '(?<!月)几日(?!子)',
  几号: '几多号',
  几点: '几多点',
  几岁: '几多岁',
  是: '(?<![关联体中太院银])系(?=[几咩乜边哪谁]|什么|多少)',
  是不是: '系咪 系唔系 是咪',
  不是: '唔系',
  有没有: '有冇',
  有没有空: '得唔得闲',
  有空: '得闲',
  要不要: '使唔使 驶唔驶 洗唔洗',
  行不行: '得唔得',
  合不合: '夹唔夹 夹不夹 啱唔啱',
  合适: '啱(?!啱)',
  不要: '(?<!好)唔好 唔使',
  不: '唔',
  没有: '冇 莫得 木有',
  没声音: '冇声 冇声音',
  的: '嘅',
  了: '咗 (?<!啦)啦(?!啦)',
  吗: '来着(?![急火凉])',
  和: '同埋 (?<=属.)同(?=属) (?<![相不共])同(?=老[公婆]|[男女][友朋])',
  在: '喺',
  给: '畀 俾',
  关: '熄(?!灭|火)',
  吵: '嘈(?!杂)',
  下雨: '落雨',
  下不下雨: '落唔落雨',
  丢了: '唔见咗',
  来: '嚟',
  这: '呢(?=[个度日次排间])',
  那: '嗰',
  这个月: '今个月',
  这些: '呢啲',
  那些: '嗰啲',
  有些: '有啲',
  这么: '咁',
  还有: '仲有',
  还没: '仲未',
  还是: '仲系',
  一起: '一齐',
  我: '俺 咱(?![们俩])',
  我们: '我哋 咱们 俺们',
  你们: '你哋',
  他们: '佢哋',
  他: '佢',
  现在: '而家(?![里人庭]) 依家 家阵',
  知道: '晓得',
  东西: '嘢',
  // Said without a meaning of its own.
  '': '啲',

  今天: `今日${A_DAY} 今儿个 今儿(?![子女媳童])`,
  明天: `听日${A_DAY} 明日${A_DAY} 明儿个 明儿(?![子女媳童])`,
  昨天: `寻日 琴日 噚日 昨日${A_DAY} 昨儿个 昨儿`,
  后天: '后儿个 后儿(?![子女媳童])',
  明天早上: '听朝',
  明天晚上: '听晚',
  昨天晚上: '寻晚 琴晚',
  早上: '朝早 朝头早',
  上升: '上昇',
  上午: '上昼',
  下午: '下昼 晏昼 后晌',
  晚上: '夜晚 晚黑',

  爸爸: '老豆 老窦 老爸 阿爸 爹地 老爹 爸比 (?<=[我俺咱])爹(?!娘)',
  妈妈: '老妈(?![子妈]) 阿妈 妈咪 (?<=[我俺咱])娘(?!家)',
  奶奶: '阿嬷 阿嫲 嫲嫲',
  爷爷: '阿公 阿爷',
  哥哥: '阿哥 大佬 老哥',
  姐姐: '(?<!大)家姐(?!妹) 家姊 阿姐 老姐',
  弟弟: '细佬 阿弟 老弟',
  妹妹: '细妹 阿妹 老妹',
  小姨: '老姨',
  小姑: '老姑(?!娘)',
  小舅: '老舅',
  丈人: '老丈人',
  儿媳: '新抱 心抱',
  老婆: '(?<!老)婆娘(?!家) 堂客',
  儿子: '幺儿 (?<=[我佢])仔 (?<=[我佢公婆佬哥弟姐妹姊])个仔',
  女儿: '(?<=[我佢公婆佬哥弟姐妹姊])个女(?![人的朋友])',
  孩子: '细路仔 细路 细蚊仔 囝仔 娃儿 (?<![洋布女娃])娃(?![娃哈娲])',

  看: '睇',
  找: '搵',
  选: '拣',
  拿: '攞',
  想: '谂',
  吃: '食(?=[饭药斋素粽汤咩乜]|月饼|早餐|晚餐|什么) (?<=[时候])食$ 呷(?=饭)',
  喝: '饮(?=[水茶汤酒])',
  做梦: '(?<![理头白长脱掉剪洗烫])发梦',
  掉: '甩(?=牙|头发)',
  睡觉: '瞓觉 训觉',
  洗澡: '冲凉',
  理发: '飞发 剃头(?!匠)',
  上班: '返工',
  下班: '收工 放工',
  上学: '返学(?!校)',
  搬家: '搬屋 搬厝',
  复习: '温书',
  复诊: '覆诊',
  发工资: '出粮 发薪水 发薪 领薪水 支薪',
  交房租: '交租(?!金)',
  太小: '太细',
  公历: '国历 西历',
  假期: '红日',
  调休: '调修 条休',
  农历: '旧历',

  数据: '资料',
  打印: '列印',
  打印机: '印表机',
  导出: '汇出',
  导入: '汇入',
  设置: '设定',
  网络: '网路',
  软件: '软体',
  程序: '程式',
  文件: '档案',
  登录: '登入',
  恢复: '还原',
  保存: '储存',
  搜索: '搜寻',
  屏幕: '萤幕 荧幕',
  字体: '字型',
  壁纸: '桌布',
  小组件: '小工具',
  照片: '相片',
  手机: '部机(?=唔见|坏) 行动电话 (?<=[新换旧部])电话(?!号) 电话(?=坏|丢|不见)',
  换手机: '转电话 转手机',
  丢失: '遗失',
  帐: '账',
  姐: '姊',
  侄: '姪',

  birthday: 'bday b-day',
  tomorrow: 'tmr tmrw tmw tomoro tomorow',
  tonight: 'tonite',
  weekend: 'wkend',
  mom: 'mum mummy mommy mama',
  dad: 'daddy',
  grandma: 'granny gran',
  grandpa: 'grandad granddad',
  husband: 'hubby',
  phone: 'handphone cellphone mobile',
  password: 'pwd pw',
  notification: 'notif noti',
  appointment: 'appt',
  christmas: 'xmas',
  'chinese new year': 'cny',
  you: 'u(?!s)',
  your: 'ur',
  please: 'pls plz',
  about: 'abt',
  color: 'colour',
};

const AROUND = /\(\?.*?\)/g;

const SAID = Object.entries(SAID_FOR)
  .flatMap(([common, others]) => others.split(' ').map((said) => ({ common, said })))
  .map(({ common, said }) => ({ common, said, word: said.replace(AROUND, '') }))
  .sort((a, b) => b.word.length - a.word.length);

const COMMON = new Map(SAID.map(({ word, common }) => [word, common]));

const patternOf = ({ said, word }: { said: string; word: string }): string =>
  /^[a-z]/.test(word) ? `\\b${said}(?=s?\\b)` : said;

/** Whether anything begins at a place is asked before all that may: thousands of events go through here. */
const BEGINNINGS = [...new Set(SAID.map(({ word }) => word.charAt(0)))].join('');
const ANY_SAID = new RegExp(`(?=[${BEGINNINGS}])(?:${SAID.map(patternOf).join('|')})`, 'g');

/** A text in small letters and Simplified characters, in the words that most people use: 聽日係咩日子 is 明天是什么日子. */
export const inCommonWords = (text: string): string =>
  text.replace(ANY_SAID, (word) => COMMON.get(word) ?? word);
