import { useResponsive } from '@/ui/theme/responsive';

/** How far texts may grow in parts that are as wide as the board and have no more room. */
export function useBoardScale(): number {
  const { width, paneWidths } = useResponsive();
  const room = paneWidths?.left ?? width;
  if (room < 360) return 1;
  return room < 480 ? 1.15 : Infinity;
}
