/**
 * The pieces by which two texts are alike though neither has a word of the other: pairs of characters, and
 * Latin words. 房租 is in 房租15号交 and in 交房租.
 */
export function piecesOf(text: string): ReadonlySet<string> {
  const pairs = [...text.matchAll(/(?=([\u4e00-\u9fff]{2}))/g)].map(([, pair = '']) => pair);
  return new Set([...pairs, ...(text.match(/[a-z]{4,}/g) ?? [])]);
}
