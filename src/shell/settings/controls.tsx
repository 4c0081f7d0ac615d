import { Segment } from '@/ui/forms/Segment';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { TEXTS } from './texts';

interface SwitchProps {
  label: string;
  on: boolean;
  onToggle: () => void;
  testID?: string;
}

/**
 * Switches something off and on. If the device has to agree first, the choice shows only after
 * that.
 */
export function Switch({ label, on, onToggle, testID }: SwitchProps) {
  const t = useTexts(TEXTS);
  return (
    <Segment
      label={label}
      value={on}
      options={[
        [false, t.switchOff],
        [true, t.switchOn],
      ]}
      onChange={(key) => {
        if (key !== on) onToggle();
      }}
      testID={testID}
    />
  );
}

export function Note({ children }: { children: string }) {
  const { styles: shared } = useTheme();
  return <Text style={shared.fieldHint}>{children}</Text>;
}
