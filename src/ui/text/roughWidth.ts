/** About how wide a line is, in characters of full width: Latin letters and digits are narrow. */
export function roughWidth(line: string): number {
  const narrow = line.match(/[ -~]/g)?.length ?? 0;
  return line.length - 0.4 * narrow;
}

/** The same of the widest word in some texts: lines can end beside it, but not within it. */
export function widestWord(texts: readonly string[]): number {
  return Math.max(...texts.flatMap((text) => text.split(' ')).map(roughWidth));
}
