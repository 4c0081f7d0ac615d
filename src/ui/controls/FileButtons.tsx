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
  // Long titles take three lines in the largest text size, and need room above and below.
  button: { flex: 1, paddingVertical: 8 },
}));
