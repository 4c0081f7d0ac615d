import { TRADITIONAL_FORMS } from './forms';
import { hasHan } from './script';

let backward: ReadonlyMap<string, string> | undefined;

/**
 * Traditional characters to Simplified ones, unit by unit, so that every place in the result is the
 * same place in the text. It knows no phrases, but that what is dry is 干, and that Heaven stays 乾.
 */
export function toHansChars<T>(text: T): T;
export function toHansChars(text: unknown): unknown {
  if (!hasHan(text)) return text;
  backward ??= indexBackward();
  let result = '';
  for (let at = 0; at < text.length; at += 1) {
    const unit = text.charAt(at);
    const isHeaven = unit === '乾' && (text === unit || HEAVEN.test(text.charAt(at + 1)));
    result += isHeaven ? unit : (backward.get(unit) ?? unit);
  }
  return result;
}

/** What follows 乾 in 乾坤, 乾卦, 乾为天, 乾隆 and the like. */
const HEAVEN = /[坤卦为為隆宫宮造宅元清位象道县縣]/;

/** Traditional forms whose Simplified character is not the first one that leads to them. */
const BACKWARD =
  '週周 裏里 裡里 臺台 颱台 檯台 鍾钟 曆历 於于 後后 隻只 髮发 乾干 幹干 係系 繫系 麪面 麵面 徵征 鬥斗 鐘钟 複复 穀谷 錶表 製制 醜丑 衝冲 兇凶 佔占 爲为 羣群 牀床 竈灶 啓启 喫吃 鍼针 峯峰 瀋沈 簽签 嶽岳 巖岩 黴霉 剋克 樑梁 併并 盪荡 鉅巨 弔吊 臟脏 慾欲 鬚须 闇暗 捨舍 姦奸 迴回 賬账 冑胄 塚冢 麴曲';

function indexBackward(): ReadonlyMap<string, string> {
  const index = new Map<string, string>();
  for (const [simplified, traditional] of TRADITIONAL_FORMS) {
    const single = simplified.length === 1 && traditional.length === 1;
    if (single && !index.has(traditional)) index.set(traditional, simplified);
  }
  for (const [traditional = '', simplified = ''] of BACKWARD.split(' ')) {
    index.set(traditional, simplified);
  }
  return index;
}
