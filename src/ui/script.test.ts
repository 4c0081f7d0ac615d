import { beforeAll, expect, test } from 'vitest';
import { prepareScript, toHansChars, toHant } from './script';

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
  // Stems and branches are neither "to do" nor "ugly".
  ['丑', '丑'],
  ['癸丑年 丑时', '癸丑年 丑時'],
  ['天干地支', '天干地支'],
  ['年干 月干 日干 时干 岁干', '年干 月干 日干 時干 歲干'],
  ['透干、藏干、干合', '透干、藏干、干合'],
  // Clashes are 沖; what breaks through is 衝.
  ['冲', '沖'],
  ['相冲 六冲 冲煞 冲太岁 冲牛', '相沖 六沖 沖煞 沖太歲 沖牛'],
  ['冲突', '衝突'],
  // The sky, the house and the kitchen of the almanac.
  ['斗', '斗'],
  ['斗宿 北斗 神后 咸池', '斗宿 北斗 神后 咸池'],
  ['占门床 厨灶炉 仓库栖', '占門床 廚灶爐 倉庫棲'],
  ['吉凶 凶煞 凶手', '吉凶 凶煞 兇手'],
  ['蛰虫咸俯 征鸟厉疾', '蟄蟲咸俯 征鳥厲疾'],
  // Calendars, grain and quotations.
  ['农历 黄历 万年历 公历 历史', '農曆 黃曆 萬年曆 公曆 歷史'],
  ['谷雨 五谷 山谷', '穀雨 五穀 山谷'],
  ['圣意云', '聖意云'],
  ['白云', '白雲'],
])('%s is drawn as %s', (simplified, traditional) => {
  expect(toHant(simplified)).toBe(traditional);
});

test('what is not a text comes back as it is', () => {
  expect([toHant(12), toHant(undefined), toHansChars(null)]).toEqual([12, undefined, null]);
});

test.each([
  ['後來', '后来'],
  ['乾坤', '干坤'],
  ['鐘 鍾 劃 餘', '钟 钟 㓰 余'],
  ['農曆八月十五，週五下午三點', '农历八月十五，周五下午三点'],
  ['丑時', '丑时'],
])('%s is read as %s, place by place', (traditional, simplified) => {
  expect(toHansChars(traditional)).toBe(simplified);
});
