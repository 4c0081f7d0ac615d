import { beforeAll, expect, test } from 'vitest';
import { prepareScript, toHant } from './script';
import { searchable, toHansChars } from './simplified';

beforeAll(prepareScript);

test.each([
  // Phrases come before characters, the longest first.
  ['岚书', '嵐書'],
  ['只', '只'],
  ['一只', '一隻'],
  ['公里', '公里'],
  ['里', '裏'],
  ['格里历', '格里曆'],
  ['萝卜干', '蘿蔔乾'],
  ['3 月 5 日 · Wed', '3 月 5 日 · Wed'],
  // A phrase that changes nothing still keeps the next from beginning within it.
  ['发明了六点盲文', '發明了六點盲文'],
  ['地支里面包含的天干', '地支裏面包含的天干'],
  // Stems and branches are neither "to do" nor "ugly".
  ['丑', '丑'],
  ['癸丑年 丑时', '癸丑年 丑時'],
  ['属牛与属牛：地支丑丑比和，出丑', '屬牛與屬牛：地支丑丑比和，出醜'],
  ['天干地支', '天干地支'],
  ['年干 月干 日干 时干 岁干', '年干 月干 日干 時干 歲干'],
  ['透干、藏干、干合', '透干、藏干、干合'],
  ['日干兼年干的长生，劫财阴干为月劫', '日干兼年干的長生，劫財陰干為月劫'],
  ['风大干燥，下地干活', '風大乾燥，下地幹活'],
  ['太阳、太阴同坐命宫于丑宫', '太陽、太陰同坐命宮於丑宮'],
  ['禄逢冲破，值此须生，三台', '祿逢沖破，值此須生，三台'],
  // Clashes are 沖, overcoming is 剋; what breaks through is 衝, and names keep 克.
  ['冲', '沖'],
  ['相冲 六冲 冲煞 冲太岁 冲牛 冲我的生肖', '相沖 六沖 沖煞 沖太歲 沖牛 沖我的生肖'],
  ['冲突', '衝突'],
  ['相克 木克土 克我 克泄', '相剋 木剋土 剋我 剋洩'],
  ['印克伤官，日主甲木所克的土', '印剋傷官，日主甲木所剋的土'],
  ['男方日主木克女方日主土，坤土 克体', '男方日主木剋女方日主土，坤土 剋體'],
  ['巧克力 法兰克福', '巧克力 法蘭克福'],
  ['丙午火克月建申金 土克丙子水 体卦克用卦', '丙午火剋月建申金 土剋丙子水 體卦剋用卦'],
  ['月建冲破 日辰冲动爻 一时冲动', '月建沖破 日辰沖動爻 一時衝動'],
  ['泽山咸 咸卦 咸菜', '澤山咸 咸卦 鹹菜'],
  ['戊申金发动 金发', '戊申金發動 金髮'],
  // Words of the almanac: the sky, the house and the fields.
  ['斗', '斗'],
  ['斗宿 北斗 牵牛 神后 咸池', '斗宿 北斗 牽牛 神后 咸池'],
  ['占门床 厨灶炉 仓库栖 碓磨厕', '占門床 廚灶爐 倉庫棲 碓磨廁'],
  ['上梁 竖柱 平治道涂 扫舍 入殓', '上樑 豎柱 平治道塗 掃舍 入殮'],
  ['余事勿取 馀事勿取 诸事不宜', '餘事勿取 餘事勿取 諸事不宜'],
  ['吉凶 凶煞 凶手', '吉凶 凶煞 兇手'],
  ['蛰虫咸俯 征鸟厉疾', '蟄蟲咸俯 征鳥厲疾'],
  ['系五彩绳 斗蛋 禁烟节', '繫五彩繩 鬥蛋 禁煙節'],
  // Characters that end one word and begin the next form no word.
  ['上头发火，头发白了', '上頭發火，頭髮白了'],
  ['一出事就去看这出戏', '一出事就去看這齣戲'],
  ['掉进海里，离岸 12 海里', '掉進海裏，離岸 12 海里'],
  ['先别签，抽一签', '先別簽，抽一籤'],
  ['日程里加一条，堤里加土，往锅里加水', '日程裏加一條，堤裏加土，往鍋裏加水'],
  ['里程序 水云乡里', '裏程序 水雲鄉裏'],
  ['写下游记，回文书，多半只想', '寫下遊記，回文書，多半只想'],
  ['礼数周全，摆得上台面，鬓边别着', '禮數周全，擺得上檯面，鬢邊別著'],
  // Some words no phrase cuts in two.
  ['多年历史，最多只能等，别着急', '多年歷史，最多只能等，別著急'],
  ['保护发动机 分配制度', '保護發動機 分配制度'],
  ['一只能飞的鸟', '一隻能飛的鳥'],
  ['养只小动物，买了只猫', '養隻小動物，買了隻貓'],
  // 干 is 乾 when something is dry, and 幹 when something is done.
  ['已经干了，不溢也不干，又晴又干', '已經乾了，不溢也不乾，又晴又乾'],
  ['活儿也好干，已经干了三年', '活兒也好幹，已經幹了三年'],
  ['干鹊噪，不用干预', '乾鵲噪，不用干預'],
  // 准 is 準 when something is exact, and stays when it is allowed.
  ['看不准的，家里不准买', '看不準的，家裏不准買'],
  // 困 is 睏 for the sleepy and stays for the stuck; 折 is 摺 for folding and stays for reckoning.
  ['到点就困，困了再躺下', '到點就睏，睏了再躺下'],
  ['困了很久，就困在家里，很困难', '困了很久，就困在家裏，很困難'],
  ['把纸巾折成船，三天折成一年', '把紙巾摺成船，三天折成一年'],
  // One of several senses.
  ['味道冲，把划小艇，旧表误作', '味道衝，把划小艇，舊表誤作'],
  ['有的签下面，道历，账号、账户', '有的籤下面，道曆，帳號、帳戶'],
  ['掐着钟练，念一遍再签', '掐著鐘練，念一遍再簽'],
  ['美签，免签，落地签，旅游签，申根签', '美簽，免簽，落地簽，旅遊簽，申根簽'],
  ['商务签去面签，被拒签', '商務簽去面簽，被拒簽'],
  // A week is always 週, also alone on a switch; a wife's family never a mountain.
  ['周', '週'],
  ['这周比上周忙，这周围的人周几来', '這週比上週忙，這周圍的人週幾來'],
  ['岳伯母上五岳', '岳伯母上五嶽'],
  // Calendars, grain and quotations.
  ['农历 黄历 万年历 公历 历史', '農曆 黃曆 萬年曆 公曆 歷史'],
  ['谷雨 五谷 山谷', '穀雨 五穀 山谷'],
  ['圣意云', '聖意云'],
  ['白云', '白雲'],
  // After a number 天后 means days later; elsewhere it is a goddess.
  ['100 天后 第 40 周', '100 天後 第 40 週'],
  // People keep their names.
  ['余小姐生日 其余', '余小姐生日 其餘'],
  ['余美玲和涂志明，郁芳与范采洁', '余美玲和涂志明，郁芳與范采潔'],
  ['周有光，梁子晴', '周有光，梁子晴'],
  ['于小明和于国强', '于小明和于國強'],
  ['<b>于小明</b> 10:00 于小明来访【于小明来访】', '<b>于小明</b> 10:00 于小明來訪【于小明來訪】'],
  ['于是我们等于冬冬', '於是我們等於冬冬'],
  ['给于姐送材料，再给于小明打电话', '給于姐送材料，再給于小明打電話'],
  ['约于姐吃饭，关于姐姐', '約于姐吃飯，關於姐姐'],
  ['小于', '小于'],
  ['小于生日，给小于打电话', '小于生日，給小于打電話'],
  ['小于平均值，大于和小于，不小于十', '小於平均值，大於和小於，不小於十'],
  // But 余 is 餘 for what is left over, and 范 is 範 for a mould.
  ['驱散余寒，泥范，上山采玉，自驾游', '驅散餘寒，泥範，上山採玉，自駕遊'],
  ['看钟表，新发型', '看鐘錶，新髮型'],
  // What was typed in Traditional characters stays, but not the app's words around it.
  ['里長餐會、報名表、干擾、看鐘表', '里長餐會、報名表、干擾、看鐘表'],
  ['后天是周里鳳的后面', '後天是周里鳳的後面'],
  ['3天后陳里美生日', '3天後陳里美生日'],
  ['餅乾和面包，和面試官', '餅乾和麵包，和面試官'],
  ['读名著里面的故事', '讀名著裏面的故事'],
  ['天后妈祖圣诞', '天后媽祖聖誕'],
])('%s is drawn as %s', (simplified, traditional) => {
  expect(toHant(simplified)).toBe(traditional);
});

test('what is not a text comes back as it is', () => {
  expect([toHant(12), toHant(undefined), toHansChars(null)]).toEqual([12, undefined, null]);
});

test.each([
  ['後來', '后来'],
  ['乾坤 乾為天 餅乾 乾燥', '乾坤 乾为天 饼干 干燥'],
  ['乾', '乾'],
  ['鐘 鍾 劃 餘', '钟 钟 㓰 余'],
  ['鬍子 老闆 薑 備註 拜託', '胡子 老板 姜 备注 拜托'],
  ['農曆八月十五，週五下午三點', '农历八月十五，周五下午三点'],
  ['丑時', '丑时'],
  ['轉賬', '转账'],
  ['一起吃饭', '一起吃饭'],
  // Radicals, as PDFs have them in place of characters.
  ['⾺⻢ ⾧⻓ 1⽉8⽇', '马马 长长 1月8日'],
])('%s is read as %s, place by place', (traditional, simplified) => {
  expect(toHansChars(traditional)).toBe(simplified);
});

test('searches find what is planned in either writing', () => {
  expect(searchable('年度計劃')).toBe('年度计划');
});
