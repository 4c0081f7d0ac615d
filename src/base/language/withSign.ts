/** An offset from UTC: 8 gives "+8", -5 gives "-5". */
export function withSign(hours: number): string {
  return hours < 0 ? `${hours}` : `+${hours}`;
}
