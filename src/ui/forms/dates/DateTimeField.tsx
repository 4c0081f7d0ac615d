import { useState } from 'react';
import { Pressable } from '@/ui/controls/Pressable';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { PickerField } from '../PickerField';
import type { PickerMode } from './DateTimePicker';
import { DateTimePickerModal } from './DateTimePickerModal';

interface DateTimeFieldProps {
  label: string;
  mode: PickerMode;
  value: Date;
  /** How the value reads in the box. */
  display: string;
  /** Stands there while the display is empty. */
  placeholder?: string;
  onChange: (value: Date) => void;
  /** A shortcut beside the label, as to today. */
  quickLabel?: string;
  onQuick?: () => void;
  testID?: string;
}

/** A field that opens the wheels on its date or time. */
export function DateTimeField({
  label,
  mode,
  value,
  display,
  placeholder,
  onChange,
  quickLabel,
  onQuick,
  testID,
}: DateTimeFieldProps) {
  const { styles: shared } = useTheme();
  const [open, setOpen] = useState(false);
  return (
    <>
      <PickerField
        label={label}
        value={display}
        placeholder={placeholder}
        icon={mode === 'time' ? 'time-outline' : 'calendar-outline'}
        onPress={() => setOpen(true)}
        testID={testID}
        aside={
          quickLabel &&
          onQuick && (
            <Pressable onPress={onQuick} hitSlop={14} testID={testID && `${testID}-quick`}>
              <Text style={shared.quickLink}>{quickLabel}</Text>
            </Pressable>
          )
        }
      />
      <DateTimePickerModal
        visible={open}
        mode={mode}
        value={value}
        onCancel={() => setOpen(false)}
        onConfirm={(picked) => {
          setOpen(false);
          onChange(picked);
        }}
      />
    </>
  );
}
