import { Children, type ComponentProps } from 'react';
import { View } from 'react-native';
import { useTheme } from '../theme/theme';

interface CellsProps extends ComponentProps<typeof View> {
  /** The most that stand in a row, all equally wide. Left out, each is as wide as its text. */
  inRow?: number;
  /** The room that each needs at least, in the standard text size. */
  width?: number;
}

/** Cells side by side. Where long words or large texts need more room, fewer stand in a row. */
export function Cells({ inRow, width = 0, style, children, ...props }: CellsProps) {
  const { c } = useTheme();
  const cell = {
    flexGrow: 1,
    // One more of them is just too much for a row.
    flexBasis: inRow ? (`${100.5 / (inRow + 1)}%` as const) : 'auto',
    minWidth: Math.round(width * c.fontScale),
  } as const;
  return (
    <View {...props} style={[{ flexDirection: 'row', flexWrap: 'wrap' }, style]}>
      {Children.map(children, (child) => (
        <View style={cell}>{child}</View>
      ))}
    </View>
  );
}
