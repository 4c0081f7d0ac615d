/*
 * Checks the layout on both sides of the two-pane limit, beyond the content's maximum width, and
 * for unusable sizes.
 */
import { expect, test } from 'vitest';
import { layoutMode } from './responsive';

// At 680, 622 remain after sides and gap: 52% rounds to 323, leaving 299.
test.each([
  [679, 900, 'portrait', null],
  [680, 900, 'portrait', { left: 323, right: 299 }],
  [900, 900, 'portrait', { left: 438, right: 404 }],
  [1024, 768, 'landscape', { left: 502, right: 464 }],
  [1366, 768, 'landscape', { left: 552, right: 510 }],
  [0, Number.NaN, 'portrait', null],
])('a window of %d × %d is %s with the panes %o', (width, height, orientation, paneWidths) => {
  const wide = paneWidths !== null;
  expect(layoutMode(width, height)).toEqual({
    wide,
    columns: wide ? 2 : 1,
    orientation,
    maxContentWidth: wide ? 1120 : 760,
    paneWidths,
  });
});
