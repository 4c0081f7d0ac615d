import Ionicons from '@expo/vector-icons/Ionicons';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { Pressable } from '../controls/Pressable';
import { TintedPressable } from '../controls/TintedPressable';
import { useA11y } from '../text/contexts';
import { roughWidth } from '../text/roughWidth';
import { Text } from '../text/Text';
import { sheetOf } from '../theme/styles';
import { useStyles, useTheme } from '../theme/theme';
import { ChoiceSheet } from './ChoiceSheet';
import type { PickerMode } from './dates/DateTimePicker';
import { DateTimePickerModal } from './dates/DateTimePickerModal';
import { Segment, type SegmentProps } from './Segment';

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
  const { c } = useTheme();
  const styles = useStyles(rowStyles);
  // A label may take two lines, but no word of it.
  const longest = Math.max(...label.split(' ').map(roughWidth));
  const width = Math.max(LABEL, longest * CHARACTER) * c.fontScale;
  return (
    <>
      <Text style={[styles.label, { width }]}>{label}</Text>
      <Text style={styles.value}>{value}</Text>
    </>
  );
}

interface MomentRowProps extends Omit<FieldRowProps, 'onPress'> {
  mode: PickerMode;
  /** Where the wheels stand at first. */
  moment: Date;
  doneTestID?: string;
  onPick: (moment: Date) => void;
}

/** A field that opens the wheels on its date or time. */
export function MomentRow({ mode, moment, doneTestID, onPick, ...field }: MomentRowProps) {
  const [open, setOpen] = useState(false);
  return (
    <>
      <FieldRow {...field} onPress={() => setOpen(true)} />
      <DateTimePickerModal
        visible={open}
        mode={mode}
        value={moment}
        // Under the name of the form: "event-date" gives "event-picker-done".
        doneTestID={doneTestID ?? field.testID.replace(/-.*/, '-picker-done')}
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

/** A field whose choices stand beside its label or, where they have no room there, below it. */
export function SegmentRow<Key extends string | number | boolean>(props: SegmentProps<Key>) {
  const { c } = useTheme();
  const styles = useStyles(rowStyles);
  // A fifth more, for wide letters: no choice is broken within a word.
  const widths = props.options.map(
    ([, text]) => 1.2 * roughWidth(text) * CHARACTER * c.fontScale + 8,
  );
  // Three are equally wide; of more, each is as wide as its text.
  const width =
    widths.length > 3
      ? widths.reduce((sum, each) => sum + each)
      : Math.max(...widths) * widths.length;
  return (
    <View style={[styles.row, styles.segment]}>
      <Text style={styles.segmentLabel}>{props.label}</Text>
      <View style={[styles.choices, { flexBasis: width + 8 }]}>
        <Segment {...props} bare />
      </View>
    </View>
  );
}

/** As narrow as four characters allow: a date and its weekday fit beside it in the largest text. */
const LABEL = 62;
/** The width of a character in a label. */
const CHARACTER = 14;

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
  label: { fontSize: 14, fontWeight: '800', color: c.muted },
  value: { flex: 1, fontSize: 16, fontWeight: '700', color: c.ink },
  segment: {
    flexWrap: 'wrap',
    columnGap: 12,
    rowGap: 6,
    paddingVertical: 6,
    paddingLeft: 16,
    paddingRight: 10,
  },
  choices: { flexGrow: 1, flexShrink: 1 },
  segmentLabel: {
    minWidth: LABEL * c.fontScale,
    paddingVertical: 3,
    fontSize: 14,
    fontWeight: '800',
    color: c.muted,
  },
  clear: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
}));
