import { isDarkPalette, type Palette } from '@/ui/theme/palette';
import type { AnyOccurrence } from '../agenda';
import { categoryColor } from '../categories';

/** The colour by which an occurrence is known: that of its category or of its calendar, if it has one. */
export function occurrenceColor(occurrence: AnyOccurrence, palette: Palette): string | null {
  return 'system' in occurrence
    ? occurrence.event.color
    : categoryColor(occurrence.event.category, isDarkPalette(palette));
}
