import { View } from 'react-native';
import { sheetOf } from '../theme/styles';
import { useStyles } from '../theme/theme';
import { Button } from './Button';

interface FileButtonsProps {
  exportTitle: string;
  importTitle: string;
  onExport: () => void;
  onImport: () => void;
  /** Begins the buttons' names for tests: "events" gives "events-export" and "events-import". */
  testID: string;
}

/** The buttons that export to a file and import from one, side by side. */
export function FileButtons({
  exportTitle,
  importTitle,
  onExport,
  onImport,
  testID,
}: FileButtonsProps) {
  const styles = useStyles(fileStyles);
  return (
    <View style={styles.row}>
      <Button
        title={exportTitle}
        kind="ghost"
        icon="share-outline"
        onPress={onExport}
        style={styles.button}
        testID={`${testID}-export`}
      />
      <Button
        title={importTitle}
        kind="ghost"
        icon="download-outline"
        onPress={onImport}
        style={styles.button}
        testID={`${testID}-import`}
      />
    </View>
  );
}

const fileStyles = sheetOf(() => ({
  row: { flexDirection: 'row', gap: 12 },
  // Long titles of the largest size take three lines.
  button: { flex: 1, paddingVertical: 8 },
}));
