import { View } from 'react-native';
import { Text } from '../text/Text';
import { useTheme } from '../theme/theme';

interface LabelledValue {
  label: string;
  value: string;
}

interface DetailRowProps extends LabelledValue {
  /** Stands at the top of its card, so it needs no line above. */
  first?: boolean;
}

/** A row of a detail card: the label at the left, the value at the right. */
export function DetailRow({ label, value, first = false }: DetailRowProps) {
  const { styles: shared } = useTheme();
  return (
    <View style={[shared.detailRow, first && shared.detailRowFirst]}>
      <Text style={shared.detailLabel}>{label}</Text>
      <Text style={[shared.detailValue, value.includes('\n') && LINES]}>{value}</Text>
    </View>
  );
}

/** Lines stand below the label, as a value without room beside it does. */
const LINES = { flexBasis: '100%' } as const;

/** A small box with a label above its value. */
export function Pillar({ label, value }: LabelledValue) {
  const { styles: shared } = useTheme();
  return (
    <View style={shared.pillar}>
      <Text style={shared.pillarLabel}>{label}</Text>
      <Text style={shared.pillarValue}>{value}</Text>
    </View>
  );
}
