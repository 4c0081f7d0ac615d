import type { ComponentProps } from 'react';
import { TintedPressable } from '../controls/TintedPressable';
import { sheetOf } from '../theme/styles';
import { useStyles, useTheme } from '../theme/theme';

/** A row of a list that is a card of its own, with its parts side by side. */
export function CardRow({ style, ...props }: ComponentProps<typeof TintedPressable>) {
  const { styles: shared } = useTheme();
  const styles = useStyles(rowStyles);
  return <TintedPressable {...props} style={[shared.rowCard, styles.row, style]} />;
}

const rowStyles = sheetOf(() => ({
  row: {
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingVertical: 11,
    paddingHorizontal: 16,
  },
}));
