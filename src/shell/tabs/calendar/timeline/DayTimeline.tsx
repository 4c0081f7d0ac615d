/*
 * Draws one day as a row of all-day items above a scrolling grid of hours. The layout function
 * sorts the occurrences into these two groups and measures the timed ones in minutes; the grid's
 * parts turn minutes into pixels through the hour height they all share. A tap on a block hands
 * its occurrence to the caller, and a tap on a free hour hands over that hour. The component keeps
 * no state of its own, so the date, the time and the occurrences all come from its props.
 */
import { View } from 'react-native';
import { type DateText, pad2 } from '@/base/dates';
import type { AnyOccurrence } from '@/daily/events/agenda';
import { Pressable } from '@/ui/controls/Pressable';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { AllDayItem } from './AllDayItem';
import { initialHour, layoutDay, type TimedBlock } from './dayLayout';
import { Block, HOURS, HourGrid, NowDot, NowLine } from './HourGrid';

const TEXTS = {
  zh: {
    allDay: '全天',
    hint: '点空白的钟点，在那个整点新建日程。',
    addAt: (time: string) => `${time}，新建日程`,
  },
  en: {
    allDay: 'All day',
    hint: 'Tap an empty hour to add an event.',
    addAt: (time: string) => `${time}, add an event`,
  },
};

interface DayTimelineProps {
  date: DateText;
  today: DateText;
  /** Minutes since midnight. */
  now: number;
  occurrences?: readonly AnyOccurrence[];
  onOpen: (occurrence: AnyOccurrence) => void;
  onAddAt: (hour: number) => void;
}

/** The occurrences of a day on its 24 hours. */
export function DayTimeline({ date, today, now, occurrences, onOpen, onAddAt }: DayTimelineProps) {
  const { c, styles: shared } = useTheme();
  const t = useTexts(TEXTS);
  const styles = useStyles(dayStyles);
  // Without occurrences the layout's default is an empty list, which leaves just the hours and the
  // hint.
  const layout = layoutDay(occurrences);
  // An hour grows with the font so that texts keep their room: 48 at scale 1, 60 at scale 1.25.
  // The grid, blocks, now marks and hour buttons must all get this same value, or they drift
  // apart.
  const hourHeight = Math.round(48 * c.fontScale);
  const isToday = date === today;
  // Today opens an hour before now: at 14:20, now is 860, the present hour 14 and the top hour 13.
  // Another day opens at its first block that isn't left from the night before, or at 8. Block
  // heights compared below are minutes, not pixels, so the limits hold at each font scale. The
  // hour buttons stack in normal flow, while the blocks and now marks are placed absolutely and
  // don't push them down.
  return (
    <View testID="day-timeline">
      {layout.allDay.length > 0 && (
        <View style={styles.allDay}>
          <Text style={styles.allDayLabel}>{t.allDay}</Text>
          <View style={styles.allDayItems}>
            {layout.allDay.map((item) => (
              <AllDayItem key={item.event.id} item={item} onOpen={onOpen} />
            ))}
          </View>
        </View>
      )}
      <HourGrid
        hourHeight={hourHeight}
        labelOf={clock}
        labelWidth={LABEL_WIDTH}
        firstHour={initialHour(layout, isToday, Math.floor(now / 60))}
        period={date}
      >
        <View style={styles.lane}>
          {isToday && <NowLine hourHeight={hourHeight} now={now} />}
          {layout.timed.map((block) => (
            <Block
              key={`${block.item.event.id}:${block.item.event.start}`}
              hourHeight={hourHeight}
              block={block}
              onOpen={onOpen}
            >
              <Text style={styles.title} numberOfLines={block.height >= 45 ? 2 : 1}>
                {block.item.event.title}
              </Text>
              {block.height >= 40 && (
                <Text style={styles.time} numberOfLines={1}>
                  {timeAndPlace(block)}
                </Text>
              )}
            </Block>
          ))}
          {isToday && <NowDot hourHeight={hourHeight} now={now} />}
          {/* Last, so that keys come to the events first. */}
          {HOURS.map((hour) => (
            <Pressable
              key={hour}
              style={[shared.ringInside, styles.hour, { height: hourHeight }]}
              onPress={() => onAddAt(hour)}
              accessibilityLabel={t.addAt(clock(hour))}
              testID={`hour-${hour}`}
            />
          ))}
        </View>
      </HourGrid>
      <Text style={styles.hint}>{t.hint}</Text>
    </View>
  );
}

/**
 * Shared by the all-day label and the grid's labels, so that the items above start where the lane
 * below does.
 */
const LABEL_WIDTH = 46;

const clock = (hour: number) => `${pad2(hour)}:00`;

function timeAndPlace({ item }: TimedBlock<AnyOccurrence>): string {
  const { start, end, location } = item.event;
  // Shows the event's own times, not the block's: 23:50–23:55 is drawn from 23:30 to midnight but
  // still reads 23:50–23:55. Without an end only the start is given, though the block is drawn as
  // an hour.
  const time = end ? `${start}–${end}` : start;
  return location ? `${time} · ${location}` : `${time}`;
}

/**
 * The lane's zIndex of 0 keeps the hours' -1 within it: they sink below the blocks, which get the
 * taps first, but not behind the lane itself.
 */
const dayStyles = sheetOf((c) => ({
  allDay: { flexDirection: 'row', marginBottom: 8 },
  allDayLabel: { width: LABEL_WIDTH, fontSize: 11, lineHeight: 28, color: c.muted },
  allDayItems: { flex: 1, gap: 4 },
  // The hours lie under all else in it.
  lane: { flex: 1, zIndex: 0 },
  hour: { zIndex: -1 },
  title: { paddingHorizontal: 4, fontSize: 13, lineHeight: 17, fontWeight: '800', color: c.ink },
  time: { paddingHorizontal: 4, fontSize: 11, lineHeight: 15, color: c.muted },
  hint: { marginTop: 8, fontSize: 12, lineHeight: 18, color: c.muted },
}));
