import { StyleSheet, type TextStyle } from 'react-native';
import { onceForEach } from '@/base/once';
import type { Palette } from './palette';

/**
 * A screen's own style sheet: a function of the palette that builds the sheet once for each.
 *
 *     const cardStyles = sheetOf((c) => ({ title: { fontSize: 16, color: c.ink } }));
 *     const styles = cardStyles(palette);
 */
export function sheetOf<T extends StyleSheet.NamedStyles<T>>(
  make: (c: Palette) => T & StyleSheet.NamedStyles<T>,
): (palette: Palette) => T {
  return onceForEach((palette) => scaledStyles(palette, make(palette)));
}

/**
 * The platform's style sheet of a table, its texts enlarged by the palette's font scale. Each style is
 * registered when it is first used: browsers take long over one, and most screens use few.
 */
export function scaledStyles<T extends StyleSheet.NamedStyles<T>>(
  { fontScale }: Pick<Palette, 'fontScale'>,
  table: T & StyleSheet.NamedStyles<T>,
): T {
  const styles = scaleFonts(table, fontScale) as Record<string, TextStyle>;
  const sheet = {};
  for (const [name, style] of Object.entries(styles)) {
    Object.defineProperty(sheet, name, {
      configurable: true,
      enumerable: true,
      get() {
        const { [name]: value } = StyleSheet.create({ [name]: style });
        Object.defineProperty(sheet, name, { enumerable: true, value });
        return value;
      },
    });
  }
  return sheet as T;
}

/** Font sizes to the nearest half, line heights to whole units; nothing else grows. */
export function scaleFonts<T extends object>(table: T, factor: number): T {
  if (!factor || factor === 1) return table;
  const entries = Object.entries(table as Record<string, TextStyle>).map(([name, style]) => {
    const { fontSize, lineHeight } = style;
    return [
      name,
      {
        ...style,
        ...(fontSize !== undefined && { fontSize: Math.round(fontSize * factor * 2) / 2 }),
        ...(lineHeight !== undefined && { lineHeight: Math.round(lineHeight * factor) }),
      },
    ];
  });
  return Object.fromEntries(entries) as T;
}
