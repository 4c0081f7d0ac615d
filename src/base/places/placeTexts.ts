/** 116.4 is "116.4°E", and -74.01 is "74.01°W". */
export function longitudeText(degreesEast: number): string {
  if (degreesEast === 0) return '0°';
  return `${Math.abs(degreesEast)}°${degreesEast < 0 ? 'W' : 'E'}`;
}

/** An offset in hours: 8 is "UTC+8", and 0 is "UTC+0". */
export function utcText(offset: number): string {
  return `UTC${offset < 0 ? '' : '+'}${offset}`;
}
