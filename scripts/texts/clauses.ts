/**
 * The comments of the set xuanzhen have four clauses and no punctuation: the first two have the same
 * build and so have the last two, which shows in the little words that stand at the same places.
 */

const LITTLE_WORDS = '之而於以其無不有則乃未可莫欲將已自若如在';
const SHORTEST = 5;

/** Where the builds differ: how the clauses after the first begin. */
// biome-ignore format: three to a row
const IRREGULAR: Readonly<Record<number, string>> = {
  2: '道德 去天 不次', 6: '秦晋 乘鸞 講親', 18: '始蹇 江穩 有濟',
  21: '望長 紅日 碧雲', 28: '多貪 上下 内外', 29: '用意 險阻 困厄',
  34: '臈盡 瓜李 稻粮', 36: '道蹤 狂花 列燭', 45: '蹈困 寳貨 風水',
  49: '情隔 暗昧 幽悶', 59: '路阻 道既 事不', 70: '財損 分别 不安',
  102: '迷意 惺惺 賢長', 137: '外不 情懷 愁心', 143: '命有 害除 𠎝尤',
  153: '一世 寳月 凡人', 156: '雲掩 風激 一事', 164: '生妬 除鬼 辟鬼',
  180: '道德 鸞鳳 善念 積善 積德', 188: '喜事 所謀 散喜', 189: '傳不 落花 春夢',
  200: '紫府 道果 功力', 209: '亨途 遇上 逢大', 215: '苟求 常以 自然',
  238: '施恩 怨情 好貺', 242: '乘鸞 玉壺 仙洞', 254: '長者 寒灰 枯木',
  288: '所倚 非父 貴人助', 289: '三意 須是 無令', 291: '西北 度其 審其',
  294: '憂散 醉夢 邪魔', 296: '積善 喜祥 福慶', 305: '豺狼 宜謹 常慊',
  307: '僞言 順情 悦己', 312: '盛事 道業 安心', 314: '意愴 顛危 險阻',
  323: '衆人妄 妄説 妄傳者', 347: '太陽 輕信 暴風', 362: '鍾聲 夢寐 道心',
};

export function clausesOf(comment: string, number: number): string[] {
  const beginnings = IRREGULAR[number]?.split(' ');
  if (beginnings) return comment.split(new RegExp(`(?=${beginnings.join('|')})`, 'u'));
  const letters = [...comment];
  const half = letters.length / 2;
  const lengths = Array.from({ length: half - 2 * SHORTEST + 1 }, (_, at) => at + SHORTEST);
  const scored = lengths.map((length) => ({
    length,
    score: likeness(letters.slice(0, 2 * length)) + likeness(letters.slice(2 * length)),
  }));
  const best = scored.reduce((one, other) => (other.score > one.score ? other : one));
  return [0, best.length, 2 * best.length, half + best.length].map((start, at, starts) =>
    letters.slice(start, starts[at + 1]).join(''),
  );
}

/** How far the halves of a text agree in their little words. */
function likeness(letters: readonly string[]): number {
  const length = letters.length / 2;
  return letters.slice(0, length).reduce((sum, one, at) => {
    const other = letters[at + length] ?? '';
    const little = [one, other].filter((letter) => LITTLE_WORDS.includes(letter)).length;
    if (little === 2) return sum + (one === other ? 3 : 1);
    return sum - little;
  }, 0);
}
