import { useResponsive } from '@/ui/theme/responsive';

/** How far the texts of what is as wide as the board may grow: as far as they have room. */
export function useBoardScale(): number {
  const { width, paneWidths } = useResponsive();
  const room = paneWidths?.left ?? width;
  if (room < 360) return 1;
  return room < 480 ? 1.15 : Infinity;
}
