import type { MagneticField } from './magnetometer';

/** Browsers give pages no magnetometer. */
export async function watchMagneticField(
  _intervalMs: number,
  _listener: (field: MagneticField | null) => void,
): Promise<null> {
  return null;
}
