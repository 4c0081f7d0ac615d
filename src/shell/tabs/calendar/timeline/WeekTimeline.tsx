import { type GestureResponderEvent, View } from 'react-native';
import { type DateText, pad2, parseDate } from '@/base/dates';
import type { AgendaDay, AnyOccurrence } from '@/daily/events/agenda';
import { Pressable } from '@/ui/controls/Pressable';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useResponsive } from '@/ui/theme/responsive';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { AllDayItem } from './AllDayItem';
import { initialHour, layoutDay, type TimedBlock } from './dayLayout';
import { Block, HourGrid, hoursInSight, NowDot, NowLine } from './HourGrid';

/** How many all-day items a day shows before it only counts them. */
const ALL_DAY_SHOWN = 2;
/** The column of the hours, before the days. */
export const HOURS_WIDTH = 34;

const TEXTS = {
  zh: {
    allDay: '全天',
    addOn: (date: DateText) => {
      const { month, day } = parseDate(date);
      return `${month}月${day}日，在这一天新建日程`;
    },
  },
  en: { allDay: 'All day', addOn: (date: DateText) => `${date}, add an event on this day` },
};

interface WeekTimelineProps {
  days: readonly DateText[];
  today: DateText;
  /** Minutes since midnight. */
  now: number;
  agenda: readonly AgendaDay[];
  onOpen: (occurrence: AnyOccurrence) => void;
  /** Without an hour when a key or a screen reader chose the day. */
  onAddAt: (date: DateText, hour?: number) => void;
}

/** The occurrences of a week, its days side by side. */
export function WeekTimeline({ days, today, now, agenda, onOpen, onAddAt }: WeekTimelineProps) {
  const { c, styles: shared } = useTheme();
  const t = useTexts(TEXTS);
  const styles = useStyles(weekStyles);
  const { wide } = useResponsive();
  const hourHeight = Math.round(40 * c.fontScale);
  const columns = days.map((date) => ({
    date,
    isToday: date === today,
    ...layoutDay(agenda.find((day) => day.date === date)?.occurrences),
  }));
  const timed = columns.flatMap((column) => column.timed).sort((a, b) => a.top - b.top);
  const firstHour = initialHour(
    { timed },
    days.includes(today),
    Math.floor(now / 60),
    hoursInSight(hourHeight) - 1,
  );
  return (
    <View testID="week-timeline">
      {columns.some(({ allDay }) => allDay.length > 0) && (
        <View style={styles.allDay}>
          <Text style={styles.allDayLabel}>{t.allDay}</Text>
          {columns.map(({ date, allDay }) => (
            <View key={date} style={styles.allDayItems}>
              {allDay.slice(0, ALL_DAY_SHOWN).map((item) => (
                <AllDayItem key={item.event.id} item={item} onOpen={onOpen} small />
              ))}
              {allDay.length > ALL_DAY_SHOWN && (
                <Text style={styles.more}>{`+${allDay.length - ALL_DAY_SHOWN}`}</Text>
              )}
            </View>
          ))}
        </View>
      )}
      <HourGrid
        hourHeight={hourHeight}
        labelOf={pad2}
        labelWidth={HOURS_WIDTH}
        firstHour={firstHour}
        period={days[0] ?? ''}
      >
        {columns.map((column) => (
          <View key={column.date} style={[styles.column, column.isToday && styles.today]}>
            <Pressable
              style={[shared.ringInside, styles.hours]}
              onPress={(event) => onAddAt(column.date, hourAt(event, hourHeight))}
              accessibilityLabel={t.addOn(column.date)}
              testID={`hours-${column.date}`}
            />
            {column.isToday && <NowLine hourHeight={hourHeight} now={now} />}
            {column.timed.map((block) => (
              <Block
                key={`${block.item.event.id}:${block.item.event.start}`}
                hourHeight={hourHeight}
                block={block}
                onOpen={onOpen}
              >
                {hasRoomForTitle(block, wide) && (
                  <Text style={styles.title} numberOfLines={block.height >= 50 ? 3 : 1}>
                    {block.item.event.title}
                  </Text>
                )}
              </Block>
            ))}
            {column.isToday && <NowDot hourHeight={hourHeight} now={now} />}
          </View>
        ))}
      </HourGrid>
    </View>
  );
}

/** A part of a column holds one character a line: Chinese can be read so, English words can't. */
function hasRoomForTitle({ cols, item }: TimedBlock<AnyOccurrence>, wide: boolean): boolean {
  return cols === 1 || (cols <= (wide ? 3 : 2) && !/[a-z]{2}/i.test(item.event.title));
}

/** The hour under the finger or the mouse; none for a key, which has no place. */
function hourAt({ nativeEvent }: GestureResponderEvent, hourHeight: number): number | undefined {
  // Phones and browsers name the place differently. A key counts as a press with no clicks.
  const { locationY, offsetY, detail } = nativeEvent as Partial<
    Record<'locationY' | 'offsetY' | 'detail', number>
  >;
  const y = locationY ?? (detail ? offsetY : undefined);
  return y === undefined ? undefined : Math.min(Math.max(Math.floor(y / hourHeight), 0), 23);
}

const weekStyles = sheetOf((c) => ({
  allDay: { flexDirection: 'row', marginVertical: 8 },
  allDayLabel: { width: HOURS_WIDTH, fontSize: 10, lineHeight: 20, color: c.muted },
  allDayItems: { flex: 1, minWidth: 0, gap: 2, paddingHorizontal: 1 },
  more: { fontSize: 10, textAlign: 'center', color: c.muted },
  column: { flex: 1, minWidth: 0, borderLeftWidth: 1, borderLeftColor: c.lineSoft },
  // Lighter than the page, as the events are darker.
  today: { backgroundColor: `${c.card}80` },
  hours: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  // Hardly any padding, so that large characters aren't cut and most words fit.
  title: { paddingLeft: 1, fontSize: 10, lineHeight: 13, fontWeight: '700', color: c.ink },
}));
