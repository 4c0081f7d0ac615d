/*
 * Checks how settings become a palette, how a font scale is capped, and how sizes are rounded.
 * Identity counts as much as colour here, since style sheets are cached per palette object.
 */
import { expect, test } from 'vitest';
import { capScale, DARK, isDarkPalette, LIGHT, paletteFor } from './palette';
import { scaleFonts } from './styles';

test('the settings choose the palette, and the same settings the same one', () => {
  expect(paletteFor('system', true)).toBe(DARK);
  expect(paletteFor('light', true)).toBe(LIGHT);
  expect(paletteFor('dark', false, 1.3)).toEqual({ ...DARK, fontScale: 1.3 });
  expect(paletteFor('dark', false, 1.3)).toBe(paletteFor('dark', false, 1.3));

  const celadon = paletteFor('light', false, 1, 'qingci');
  expect(celadon).toMatchObject({ bg: '#EEF2EC', brand: '#2F6159', ink: LIGHT.ink, fontScale: 1 });
  const lotus = paletteFor('dark', false, 1, 'ouhe');
  expect(lotus).toMatchObject({ bg: DARK.bg, brand: '#D49AC0' });
  // Only `bg` is compared, which works because no accent's dark half replaces it.
  expect([celadon, lotus].map(isDarkPalette)).toEqual([false, true]);
  // An inherited object key counts as an unknown id and falls back to the first accent, which
  // changes no colours.
  expect(paletteFor('light', false, 1, 'constructor')).toEqual(LIGHT);
});

test('a capped palette stays one object, so that its styles are built once', () => {
  const large = paletteFor('light', false, 1.3);
  expect(capScale(large, 1.2)).toEqual({ ...LIGHT, fontScale: 1.2 });
  expect(capScale(large, 1.2)).toBe(capScale(large, 1.2));
  expect(capScale(LIGHT, 1.2)).toBe(LIGHT);
});

// 15 × 1.15 = 17.25 goes up to the half 17.5, but 50 × 1.15 lands just below 57.5 in floating
// point, hence 57.
test.each([
  [1, { fontSize: 15, lineHeight: 20 }, { fontSize: 15, lineHeight: 20 }],
  [1.15, { fontSize: 15, lineHeight: 20 }, { fontSize: 17.5, lineHeight: 23 }],
  [1.15, { lineHeight: 50 }, { lineHeight: 57 }],
  [
    1.3,
    { fontSize: 12, lineHeight: 19, padding: 10 },
    { fontSize: 15.5, lineHeight: 25, padding: 10 },
  ],
])('at %d, %o is drawn as %o', (factor, style, scaled) => {
  expect(scaleFonts({ text: style }, factor)).toEqual({ text: scaled });
});
