import type { AgendaDay } from '@/daily/events/agenda';
import { categoryColor } from '@/daily/events/categories';
import { isDarkPalette, type Palette } from '@/ui/theme/palette';

/** The user's own, or one of the device's other calendars. */
export type AnyOccurrence = AgendaDay['occurrences'][number];

/** The colour by which an occurrence is known: its calendar's, or that of its category. */
export function colorOf(occurrence: AnyOccurrence, palette: Palette): string {
  const color =
    'system' in occurrence
      ? occurrence.event.color
      : categoryColor(occurrence.event.category, isDarkPalette(palette));
  return color ?? palette.gold;
}
