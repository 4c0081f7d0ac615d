/** About how wide a line is, in characters of full width: Latin letters and digits are narrow. */
export function roughWidth(line: string): number {
  const narrow = line.match(/[ -~]/g)?.length ?? 0;
  return line.length - 0.4 * narrow;
}
