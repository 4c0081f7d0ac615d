import { lateModule } from '@/base/lateModule';
import { useOpened } from '@/ui/timing/useModule';
import type { DateTimePickerProps } from './DateTimePicker';

/** Fetched while the user looks at the screen that it belongs to: one file serves them all. */
const PICKER = lateModule(() => import('./DateTimePicker'));

/** Opens the wheels on a date, time or month. Each opening starts at `value`. */
export function DateTimePickerModal({
  visible,
  ...props
}: DateTimePickerProps & { visible: boolean }) {
  const picker = useOpened(PICKER, visible, props.onCancel);
  return picker && <picker.DateTimePicker {...props} />;
}
