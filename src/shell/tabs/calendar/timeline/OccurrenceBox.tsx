import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { addDays } from '@/base/dates';
import type { AnyOccurrence } from '@/daily/events/agenda';
import { occurrenceColor } from '@/daily/events/screens/occurrenceColor';
import { Pressable } from '@/ui/controls/Pressable';
import { useTheme } from '@/ui/theme/theme';

interface OccurrenceBoxProps {
  item: AnyOccurrence;
  style: StyleProp<ViewStyle>;
  onOpen: (occurrence: AnyOccurrence) => void;
  children: ReactNode;
}

/** An occurrence by its colour. A tap opens the user's own; those of other calendars are only read. */
export function OccurrenceBox({ item, style, onOpen, children }: OccurrenceBoxProps) {
  const { c, styles: shared } = useTheme();
  const coloured = [
    style,
    { borderLeftColor: occurrenceColor(item, c) ?? c.gold, backgroundColor: c.track },
  ];
  const { title, start, end, location } = item.event;
  // What ends after midnight keeps the date of the day before.
  const date = 'began' in item ? addDays(item.date, 1) : item.date;
  // The box shows the time by its place, which a screen reader can't see, and may have no room for the title.
  const name = [start, end && `– ${end}`, title, location, date].filter(Boolean).join(' ');
  if ('system' in item) {
    return (
      <View style={coloured} accessible accessibilityLabel={name}>
        {children}
      </View>
    );
  }
  return (
    <Pressable
      style={[shared.ringInside, coloured]}
      onPress={() => onOpen(item)}
      accessibilityLabel={name}
    >
      {children}
    </Pressable>
  );
}
