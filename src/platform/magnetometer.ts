import { Magnetometer } from 'expo-sensors';
import { Dimensions } from 'react-native';

/** The strength of the magnetic field along the device's three axes. */
export interface MagneticField {
  x: number;
  y: number;
  z: number;
}

/**
 * Reads the magnetic field every so many milliseconds, as null while the device is held sideways: its
 * axes don't turn with the screen. Gives the function that ends the readings, or null on a device without
 * a magnetometer. Never fails.
 */
export async function watchMagneticField(
  intervalMs: number,
  listener: (field: MagneticField | null) => void,
): Promise<(() => void) | null> {
  try {
    if (!(await Magnetometer.isAvailableAsync())) return null;
    Magnetometer.setUpdateInterval(intervalMs);
    const subscription = Magnetometer.addListener((field) => {
      const { width, height } = Dimensions.get('screen');
      listener(width > height ? null : field);
    });
    return () => subscription.remove();
  } catch {
    return null;
  }
}
