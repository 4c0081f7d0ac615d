import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

/** Draws a view as a PNG and gives its address. Throws where the device can't. */
export function pictureOf(view: View): Promise<string> {
  return captureRef(view, { format: 'png', quality: 1, result: 'tmpfile' });
}
