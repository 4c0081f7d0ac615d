/** A difference: 5 gives "+5", -5 gives "-5", and none is "0". */
export function withSign(difference: number): string {
  return difference > 0 ? `+${difference}` : `${difference}`;
}
