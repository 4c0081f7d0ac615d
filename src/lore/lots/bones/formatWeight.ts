const DIGITS = [...'零一二三四五六七八九'];

/** 39 qian are 三两九钱; ten make a liang. */
export function formatWeight(qian: number): string {
  const [liang, rest] = [Math.floor(qian / 10), qian % 10];
  return [liang && `${DIGITS[liang]}两`, rest && `${DIGITS[rest]}钱`].filter(Boolean).join('');
}
