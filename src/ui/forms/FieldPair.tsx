import { Children, type ReactNode } from 'react';
import { View } from 'react-native';
import { sheetOf } from '../theme/styles';
import { useStyles } from '../theme/theme';

/** The width of a box with a whole date, at the standard text size. */
const DATE_WIDTH = 146;

/** Two fields side by side; where a date would be cut there, they stand one below the other. */
export function FieldPair({ children }: { children: ReactNode }) {
  const styles = useStyles(pairStyles);
  return (
    <View style={styles.pair}>
      {Children.map(children, (field) => (
        <View style={styles.field}>{field}</View>
      ))}
    </View>
  );
}

const pairStyles = sheetOf((c) => ({
  pair: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', columnGap: 12 },
  field: { flexGrow: 1, flexBasis: Math.round(DATE_WIDTH * c.fontScale) },
}));
