import type { AnyOccurrence } from '@/daily/events/agenda';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles } from '@/ui/theme/theme';
import { OccurrenceBox } from './OccurrenceBox';

interface AllDayItemProps {
  item: AnyOccurrence;
  onOpen: (occurrence: AnyOccurrence) => void;
  /** Stands in a column of the week. */
  small?: boolean;
}

/** An occurrence without a time, above the hours. */
export function AllDayItem({ item, onOpen, small = false }: AllDayItemProps) {
  const styles = useStyles(itemStyles);
  return (
    <OccurrenceBox item={item} style={[styles.item, small && styles.small]} onOpen={onOpen}>
      <Text style={[styles.title, small && styles.smallTitle]} numberOfLines={1}>
        {item.event.title}
      </Text>
    </OccurrenceBox>
  );
}

const itemStyles = sheetOf((c) => ({
  item: {
    justifyContent: 'center',
    minHeight: 28,
    // The title stands right above those in the hours.
    paddingHorizontal: 4,
    borderLeftWidth: 3,
    borderRadius: 6,
  },
  small: { minHeight: 20, paddingHorizontal: 2, borderRadius: 4 },
  title: { fontSize: 13, lineHeight: 18, fontWeight: '800', color: c.ink },
  smallTitle: { fontSize: 10, lineHeight: 14 },
}));
