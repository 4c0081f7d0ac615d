import { type DateText, dateOf, dateText } from '@/base/dates';
import { useA11y } from '@/ui/text/contexts';
import { DateTimeField } from './DateTimeField';

interface DateFieldProps {
  label: string;
  date: DateText;
  onChange: (date: DateText) => void;
  /** What the shortcut does where it isn't the device's today that counts. */
  onToday?: () => void;
  testID?: string;
}

/** A date to pick, with a shortcut to today. */
export function DateField({
  label,
  date,
  onChange,
  onToday = () => onChange(dateText(new Date())),
  testID,
}: DateFieldProps) {
  const a11y = useA11y();
  return (
    <DateTimeField
      label={label}
      mode="date"
      value={dateOf(date)}
      display={date}
      onChange={(picked) => onChange(dateText(picked))}
      quickLabel={a11y('今天', 'Today')}
      onQuick={onToday}
      testID={testID}
    />
  );
}
