import { Magnetometer } from 'expo-sensors';

/** The strength of the magnetic field along the device's three axes. */
export interface MagneticField {
  x: number;
  y: number;
  z: number;
}

/**
 * Reads the magnetic field every so many milliseconds. Gives the function that ends the readings, or
 * null on a device without a magnetometer. Never fails.
 */
export async function watchMagneticField(
  intervalMs: number,
  listener: (field: MagneticField) => void,
): Promise<(() => void) | null> {
  try {
    if (!(await Magnetometer.isAvailableAsync())) return null;
    Magnetometer.setUpdateInterval(intervalMs);
    const subscription = Magnetometer.addListener(listener);
    return () => subscription.remove();
  } catch {
    return null;
  }
}
