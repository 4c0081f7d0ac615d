/*
 * Turns the app's accent and script settings into plain numbers and colour strings for the
 * widgets. Light and dark colours are both included, so the result doesn't depend on which theme
 * the app is showing.
 */
import type { Settings } from '@/core/settings';
import { type Palette, paletteFor } from '@/ui/theme/palette';

/** The colours of the widgets, which follow the app's. */
export interface WidgetStyle {
  version: typeof STYLE_VERSION;
  /** 1 for Traditional characters. */
  hant: number;
  light: WidgetColors;
  dark: WidgetColors;
}

interface WidgetColors {
  bg: string;
  stroke: string;
  day: string;
  caption: string;
}

export const STYLE_VERSION = 1;

export function buildWidgetStyle(
  accent: Settings['accent'],
  script: Settings['script'],
): WidgetStyle {
  // Any script other than 'hant' gives 0.
  return {
    version: STYLE_VERSION,
    hant: Number(script === 'hant'),
    light: colorsOf(paletteFor('light', false, 1, accent)),
    dark: colorsOf(paletteFor('dark', true, 1, accent)),
  };
}

function colorsOf({ card, line, brand, brandSoft }: Palette): WidgetColors {
  return { bg: card, stroke: line, day: brand, caption: brandSoft };
}
