import { Text } from '../text/Text';
import { useTheme } from '../theme/theme';

interface SectionTitleProps {
  children: string;
  /** Stands at the top, so it needs no room above. */
  first?: boolean;
}

export function SectionTitle({ children, first = false }: SectionTitleProps) {
  const { styles: shared } = useTheme();
  return (
    <Text role="heading" style={[shared.sectionTitle, first && shared.sectionTitleFirst]}>
      {children}
    </Text>
  );
}
