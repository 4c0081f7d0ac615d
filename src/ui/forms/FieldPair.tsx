import type { ReactNode } from 'react';
import { Cells } from '../cards/Cells';

/** The width of a box with a whole date, at the standard text size. */
const DATE_WIDTH = 146;

/** Two fields side by side; where a date would be cut there, they stand one below the other. */
export function FieldPair({ children }: { children: ReactNode }) {
  return (
    <Cells inRow={2} width={DATE_WIDTH} style={{ alignItems: 'flex-end', columnGap: 12 }}>
      {children}
    </Cells>
  );
}
