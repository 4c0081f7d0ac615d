import { View } from 'react-native';
import { TintedPressable } from '../controls/TintedPressable';
import { useA11y } from '../text/contexts';
import { Text } from '../text/Text';
import { sheetOf } from '../theme/styles';
import { useStyles, useTheme } from '../theme/theme';

interface EnteredCardProps {
  text: string;
  /** The facts that follow from the entries, each in a line of its own. */
  notes: readonly string[];
  onChange: () => void;
  testID?: string;
}

/** Takes the place of a form and shows what was entered in it. A tap opens the form again. */
export function EnteredCard({ text, notes, onChange, testID }: EnteredCardProps) {
  const { styles: shared } = useTheme();
  const styles = useStyles(enteredStyles);
  const a11y = useA11y();
  return (
    <TintedPressable
      style={[shared.card, styles.card]}
      onPress={onChange}
      accessibilityState={{ expanded: false }}
      testID={testID}
    >
      <View style={shared.headRow}>
        <Text style={styles.text}>{text}</Text>
        <Text style={[shared.quickLink, styles.change]}>{a11y('修改', 'Change')}</Text>
      </View>
      {notes.map((note) => (
        <Text key={note} style={styles.note}>
          {note}
        </Text>
      ))}
    </TintedPressable>
  );
}

const enteredStyles = sheetOf((c) => ({
  card: { paddingVertical: 12 },
  text: { flexShrink: 1, fontSize: 16, lineHeight: 23, fontWeight: '800', color: c.ink },
  change: { flexShrink: 0 },
  note: { marginTop: 2, fontSize: 12, lineHeight: 19, color: c.muted },
}));
