import { capScale, type Palette } from '@/ui/theme/palette';
import { useResponsive } from '@/ui/theme/responsive';

/** The colours and sizes of what is as wide as the board: its texts grow only where they have room. */
export function useBoardPalette(palette: Palette): Palette {
  const { width, paneWidths } = useResponsive();
  const room = paneWidths?.left ?? width;
  if (room < 360) return capScale(palette, 1);
  return room < 480 ? capScale(palette, 1.15) : palette;
}
