/*
 * Draws the column of the selected day: its heading, its events, a button for a new one, then the
 * facts, the almanac and the history. Two dates run through it: the one just selected, and the one
 * from useDeferred, which what is drawn follows. Nothing is changed in place: a pressed event goes
 * to onOpen and the almanac's toggle to the settings, while the prop showAlmanac decides whether
 * the panel is open.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { Ref } from 'react';
import { View } from 'react-native';
import type { DateText } from '@/base/dates';
import { changeSettings } from '@/core/changeSettings';
import type { DayPart } from '@/core/navigation';
import { OnThisDayCard } from '@/daily/calendar/screens/OnThisDayCard';
import { SYNC_TEXTS, useDeviceCalendars } from '@/daily/events/actions/deviceCalendars';
import { type AnyOccurrence, agendaBetween } from '@/daily/events/agenda';
import type { SystemOccurrence } from '@/daily/events/device/systemOccurrence';
import type { Event } from '@/daily/events/event';
import { openNewEvent } from '@/daily/events/screens/form/openForm';
import { OccurrenceRow } from '@/daily/events/screens/OccurrenceRow';
import { Pressable } from '@/ui/controls/Pressable';
import { Toggle } from '@/ui/controls/Toggle';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useResponsive } from '@/ui/theme/responsive';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { useDeferred } from '@/ui/timing/useDeferred';
import { AlmanacPanel } from './AlmanacPanel';
import { DayFacts, type DayFactsProps } from './DayFacts';
import { DayHead } from './DayHead';

const TEXTS = {
  zh: {
    addEvent: '在这天添加日程',
    showAlmanac: '展开黄历',
    hideAlmanac: '收起黄历',
  },
  en: {
    addEvent: 'Add an event on this day',
    showAlmanac: 'Show almanac',
    hideAlmanac: 'Hide almanac',
  },
};

/**
 * The date taken over from DayFactsProps is the day just selected here; DayFacts gets the deferred
 * one under that name and this one as selected.
 */
interface DayDetailProps extends DayFactsProps {
  today: DateText;
  /** The clock's hour; it matters on today's page alone. */
  nowHour: number;
  events: readonly Event[];
  systemOccurrences: readonly SystemOccurrence[];
  showAlmanac: boolean;
  /**
   * Called while rendering, once for each part of the page that can be reached: the almanac, the
   * history and, unless the screen is wide, the day as a whole.
   */
  partRef: (part: DayPart) => Ref<View>;
  /**
   * Not called for occurrences from the device's calendars: their rows get no onPress.
   */
  onOpen: (occurrence: AnyOccurrence) => void;
}

/** Everything that the app knows of the selected day, its events first. */
export function DayDetail({
  date: selected,
  today,
  nowHour,
  showFaith,
  showAlmanac,
  events,
  systemOccurrences,
  anniversaries,
  notes,
  partRef,
  onOpen,
}: DayDetailProps) {
  const t = useTexts(TEXTS);
  const sync = useTexts(SYNC_TEXTS);
  const { c, styles: shared } = useTheme();
  const styles = useStyles(detailStyles);
  const { wide } = useResponsive();
  const unread = useDeviceCalendars((device) => device.unread);
  // A tapped day is marked at once; its details follow a frame later.
  const date = useDeferred(selected);
  // Until there is a deferred date nothing is drawn. This return has to stay below the hooks,
  // which must run in the same order on every render.
  if (date === null) return null;
  // The range begins and ends on the same day, so the first entry is the one wanted. With an empty
  // result agenda is undefined, and the list is left out with its margin.
  const [agenda] = agendaBetween(events, systemOccurrences, date, date);
  // The key joins id and start, so that two entries with one id but different starts stay apart.
  // The hint about unread calendars is hidden only by an empty list; a missing list shows it too.
  // A new event takes the selected day, so a press right after a tap on another day still adds it
  // to the day that was tapped. The almanac gets the hour only while the drawn day is today.
  return (
    // Beside the month, the day is in sight anyway.
    <View ref={wide ? null : partRef('day')} style={shared.cards} testID="day-detail">
      <DayHead date={date} today={today} />
      {agenda && (
        <View style={styles.rows}>
          {agenda.occurrences.map((item) => (
            <OccurrenceRow
              key={`${item.event.id}:${item.event.start}`}
              item={item}
              onPress={'system' in item ? undefined : () => onOpen(item)}
            />
          ))}
        </View>
      )}
      {unread?.length !== 0 && <Text style={shared.hint}>{sync.unread(unread)}</Text>}
      <Pressable style={styles.add} onPress={() => openNewEvent(selected)} testID="add-event">
        <Ionicons name="add" size={18} color={c.brand} aria-hidden />
        <Text style={styles.addText}>{t.addEvent}</Text>
      </Pressable>
      <DayFacts
        date={date}
        selected={selected}
        showFaith={showFaith}
        anniversaries={anniversaries}
        notes={notes}
      />
      <View ref={partRef('almanac')} style={styles.almanac}>
        <Toggle
          title={showAlmanac ? t.hideAlmanac : t.showAlmanac}
          open={showAlmanac}
          onToggle={(shown) => changeSettings({ showAlmanac: shown })}
          testID="almanac-toggle"
        />
        {showAlmanac && <AlmanacPanel date={date} nowHour={date === today ? nowHour : null} />}
      </View>
      <View ref={partRef('history')}>
        <OnThisDayCard date={date} />
      </View>
    </View>
  );
}

/**
 * The button has a least height and not a fixed one, so it can grow with enlarged texts.
 */
const detailStyles = sheetOf((c) => ({
  // The last row brings its own distance.
  rows: { marginBottom: -8 },
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 46,
    borderRadius: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: c.lineStrong,
  },
  addText: { fontSize: 13, fontWeight: '800', color: c.brand },
  // The button's own height is distance enough.
  almanac: { marginTop: -8 },
}));
