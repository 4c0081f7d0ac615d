import Ionicons from '@expo/vector-icons/Ionicons';
import { type ReactNode, useState } from 'react';
import { type StyleProp, type TextStyle, View } from 'react-native';
import { Pressable } from '../controls/Pressable';
import { TintedPressable } from '../controls/TintedPressable';
import { useA11y, useLang } from '../text/contexts';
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

/** The label of a row. All are equally wide, so that the fields of a form begin at one place. */
export function FieldLabel({ text, style }: { text: string; style?: StyleProp<TextStyle> }) {
  const { c } = useTheme();
  const styles = useStyles(rowStyles);
  const width = LABEL[useLang()] * c.fontScale;
  return <Text style={[styles.label, { width }, style]}>{text}</Text>;
}

export function FieldText({ label, value }: Pick<FieldRowProps, 'label' | 'value'>) {
  const styles = useStyles(rowStyles);
  return (
    <>
      <FieldLabel text={label} />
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
  const text = props.options.map(([, each]) => each).join('');
  // A fifth more, for wide letters: no choice is broken within a word.
  const width = 1.2 * roughWidth(text) * CHARACTER * c.fontScale + 8 * props.options.length;
  return (
    <View style={[styles.row, styles.segment]}>
      <FieldLabel
        text={props.label}
        style={[styles.segmentLabel, roughWidth(props.label) > TWO_LINES && styles.longLabel]}
      />
      <View style={[styles.choices, { flexBasis: width + 8 }]}>
        <Segment {...props} bare />
      </View>
    </View>
  );
}

/**
 * The width of a label: four characters, so that a date and its weekday fit beside it in the largest
 * text, or the longest English word.
 */
const LABEL = { zh: 62, en: 84 };
/** What a label holds in two lines, in characters. */
const TWO_LINES = 9;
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
  // The label grows only where the choices have no room beside it.
  choices: { flexGrow: 999, flexShrink: 1 },
  segmentLabel: { flexGrow: 1, paddingVertical: 3 },
  longLabel: { width: '100%' },
  clear: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
}));
