/** Angles in degrees, as they lie on the ecliptic. */

/** From 0 up to, not including, 360. */
export const normalised = (degrees: number): number => ((degrees % 360) + 360) % 360;

/** The angle between two longitudes, at most 180. */
export function separation(a: number, b: number): number {
  const apart = Math.abs(a - b) % 360;
  return apart > 180 ? 360 - apart : apart;
}

/** Halfway along the shorter arc; between two that face each other, 90 behind the first. */
export function midpointLon(a: number, b: number): number {
  const arc = ((b - a + 540) % 360) - 180;
  return normalised(a + arc / 2);
}
