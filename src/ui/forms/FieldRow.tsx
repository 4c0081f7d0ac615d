import Ionicons from '@expo/vector-icons/Ionicons';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { Pressable } from '../controls/Pressable';
import { TintedPressable } from '../controls/TintedPressable';
import { useA11y } from '../text/contexts';
import { Text } from '../text/Text';
import { sheetOf } from '../theme/styles';
import { useStyles, useTheme } from '../theme/theme';
import { ChoiceSheet } from './ChoiceSheet';
import { DateTimePickerModal } from './dates/DateTimePickerModal';

/** Holds the rows of fields that belong together. */
export function FieldCard({ children }: { children: ReactNode }) {
  const styles = useStyles(rowStyles);
  return <View style={styles.card}>{children}</View>;
}

interface FieldRowProps {
  label: string;
  value: string;
  onPress?: () => void;
  /** Empties the field; given while there is something to clear. */
  onClear?: () => void;
  testID: string;
}

/** A label and its value. */
export function FieldRow({ label, value, onPress, onClear, testID }: FieldRowProps) {
  const { c, styles: shared } = useTheme();
  const styles = useStyles(rowStyles);
  const a11y = useA11y();
  return (
    <View style={styles.row}>
      <TintedPressable style={styles.field} onPress={onPress} testID={testID}>
        <FieldText label={label} value={value} />
        {onPress && !onClear && (
          <Ionicons name="chevron-forward" size={18} color={c.faint} aria-hidden />
        )}
      </TintedPressable>
      {onClear && (
        <Pressable
          style={[shared.ringInside, styles.clear]}
          onPress={onClear}
          accessibilityLabel={`${a11y('清除', 'Clear')} ${label} ${value}`}
          testID={`${testID}-clear`}
        >
          <Ionicons name="close" size={18} color={c.muted} aria-hidden />
        </Pressable>
      )}
    </View>
  );
}

export function FieldText({ label, value }: Pick<FieldRowProps, 'label' | 'value'>) {
  const styles = useStyles(rowStyles);
  return (
    <>
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.value}>{value}</Text>
    </>
  );
}

interface MomentRowProps extends Omit<FieldRowProps, 'onPress'> {
  mode: 'date' | 'time';
  /** Where the wheels stand at first. */
  moment: Date;
  onPick: (moment: Date) => void;
}

/** A field that opens the wheels on its date or time. */
export function MomentRow({ mode, moment, onPick, ...field }: MomentRowProps) {
  const [open, setOpen] = useState(false);
  return (
    <>
      <FieldRow {...field} onPress={() => setOpen(true)} />
      <DateTimePickerModal
        visible={open}
        mode={mode}
        value={moment}
        // Under the name of the form: "event-date" gives "event-picker-done".
        doneTestID={field.testID.replace(/-.*/, '-picker-done')}
        onCancel={() => setOpen(false)}
        onConfirm={(picked) => {
          setOpen(false);
          onPick(picked);
        }}
      />
    </>
  );
}

interface ChoiceRowProps<Key extends string | number | null>
  extends Omit<FieldRowProps, 'onPress'> {
  choices: readonly { key: Key; text: string }[];
  selected: Key;
  onPick: (key: Key) => void;
}

/** A field that opens a list of choices. */
export function ChoiceRow<Key extends string | number | null>({
  choices,
  selected,
  onPick,
  ...field
}: ChoiceRowProps<Key>) {
  const [open, setOpen] = useState(false);
  return (
    <>
      <FieldRow {...field} onPress={() => setOpen(true)} />
      {open && (
        <ChoiceSheet
          title={field.label}
          choices={choices}
          selected={selected}
          onPick={onPick}
          onClose={() => setOpen(false)}
        />
      )}
    </>
  );
}

const rowStyles = sheetOf((c) => ({
  card: {
    marginBottom: 14,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: c.line,
    backgroundColor: c.card,
    overflow: 'hidden',
  },
  // The first row's hairline lies under the card's own border.
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: -1,
    borderTopWidth: 1,
    borderTopColor: c.lineSoft,
  },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 50,
    paddingVertical: 8,
    paddingLeft: 16,
    paddingRight: 14,
  },
  // As narrow as four characters allow: a date and its weekday fit beside it in the largest text.
  label: { width: 62 * c.fontScale, fontSize: 14, fontWeight: '800', color: c.muted },
  value: { flex: 1, fontSize: 16, fontWeight: '700', color: c.ink },
  clear: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
}));
