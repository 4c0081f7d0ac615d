import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Term } from '../glossary';
import { Text } from '../text/Text';
import { useTheme } from '../theme/theme';

interface TermRowProps {
  /** As the glossary calls it. */
  term: string;
  /** Needed where the screen uses another word. */
  label?: string;
  /** Stands at the top of its card, so it needs no line above. */
  first?: boolean;
  value?: string;
  /** In place of one value, several texts that wrap. */
  children?: ReactNode;
}

/** A row of a card whose label explains itself. */
export function TermRow({ term, label = term, first = false, value, children }: TermRowProps) {
  const { styles: shared } = useTheme();
  return (
    <View style={[shared.detailRow, first && shared.detailRowFirst]}>
      <Term name={term} style={shared.detailLabel}>
        {label}
      </Term>
      {value && <Text style={shared.detailValue}>{value}</Text>}
      {children && <View style={shared.detailValues}>{children}</View>}
    </View>
  );
}
