/*
 * Chooses what stands under the bar for the current place and passes the calendar's data on to it.
 * The year and the pane of days are both handed to LaidOut, which is told which one is shown.
 * Within that pane, DaysView picks the month, week or day timeline from place.view, while
 * DayDetail follows place.selected. Occurrences from the device's calendars are read once here and
 * given to both, and taps travel up through onSelect, onShow and the shared open handler.
 */
import type { Ref } from 'react';
import { View } from 'react-native';
import type { DateText } from '@/base/dates';
import type { ZhaiKey } from '@/core/fastDays';
import type { DayPart } from '@/core/navigation';
import type { Anniversary } from '@/daily/birthdays/anniversary';
import type { WeekStart } from '@/daily/calendar/grids';
import { useDeviceCalendars } from '@/daily/events/actions/deviceCalendars';
import { type AnyOccurrence, agendaBetween } from '@/daily/events/agenda';
import type { SystemOccurrence } from '@/daily/events/device/systemOccurrence';
import type { Event } from '@/daily/events/event';
import { openEvent, openNewEvent } from '@/daily/events/screens/form/openForm';
import type { Notes } from '@/daily/notes/notes';
import { LaidOut } from '@/ui/page/LaidOut';
import { useResponsive } from '@/ui/theme/responsive';
import { useTheme } from '@/ui/theme/theme';
import type { CalendarPlace, CalendarView } from './calendarPlace';
import { DayDetail } from './detail/DayDetail';
import { MonthView } from './MonthView';
import { DayTimeline } from './timeline/DayTimeline';
import { WeekView } from './WeekView';
import { YearView } from './YearView';

export interface PeriodViewProps {
  place: CalendarPlace;
  today: DateText;
  /**
   * The moment that the time marks are drawn from; DayDetail gets its hour, the timelines get
   * minutes since midnight.
   */
  now: Date;
  weekStart: WeekStart;
  showWeekNumbers: boolean;
  showAlmanac: boolean;
  showFaith: boolean;
  /**
   * Always set, even where fast days are not wanted; showFaith decides whether the month view gets
   * it.
   */
  zhaiKind: ZhaiKey;
  events: readonly Event[];
  anniversaries: readonly Anniversary[];
  notes: Notes;
  /** Finds a part of the day's page, at which the calendar may open. */
  partRef: (part: DayPart) => Ref<View>;
  onSelect: (date: DateText) => void;
  /**
   * The month is given when one is tapped in the year view; left out, the calendar stays at the
   * month it had.
   */
  onShow: (view: CalendarView, month?: number) => void;
}

/**
 * The shown period, with everything about the selected day beside or below it. A year stands alone.
 */
export function PeriodView(props: PeriodViewProps) {
  const { place, today, weekStart, events, onShow } = props;
  const systemOccurrences = useDeviceCalendars((device) => device.occurrences);
  const { styles: shared } = useTheme();
  const { wide } = useResponsive();
  // The event's id alone would not tell which day was tapped, so the date of the occurrence goes
  // with it.
  const open = ({ event, date }: AnyOccurrence) => openEvent(event.id, date);
  const isYear = place.view === 'year';
  // The views that are out of sight are drawn ahead or kept, so that a switch only uncovers them.
  return (
    <>
      <LaidOut shown={isYear}>
        <YearView
          year={place.year}
          today={today}
          weekStart={weekStart}
          onOpenMonth={(month) => onShow('month', month)}
        />
      </LaidOut>
      <LaidOut shown={!isYear}>
        <View style={wide && shared.twoPane}>
          <View style={wide && shared.paneLeft}>
            <DaysView {...props} systemOccurrences={systemOccurrences} onOpen={open} />
          </View>
          <View style={wide ? shared.paneRight : { marginTop: 20 }}>
            <DayDetail
              date={place.selected}
              today={today}
              nowHour={props.now.getHours()}
              showFaith={props.showFaith}
              showAlmanac={props.showAlmanac}
              events={events}
              systemOccurrences={systemOccurrences}
              anniversaries={props.anniversaries}
              notes={props.notes}
              partRef={props.partRef}
              onOpen={open}
            />
          </View>
        </View>
      </LaidOut>
    </>
  );
}

interface DaysViewProps extends PeriodViewProps {
  systemOccurrences: readonly SystemOccurrence[];
  onOpen: (occurrence: AnyOccurrence) => void;
}

/**
 * Draws one of three views, taking the first that matches: month (also for year), then week, and
 * otherwise the day.
 */
function DaysView({
  place,
  today,
  now,
  weekStart,
  showWeekNumbers,
  showFaith,
  zhaiKind,
  events,
  systemOccurrences,
  anniversaries,
  onSelect,
  onOpen,
}: DaysViewProps) {
  const { view, year, month, selected } = place;
  // In the year view this pane is out of sight, and the month is drawn in it. Tapping a month then
  // gives the same MonthView new numbers instead of replacing a timeline with it.
  if (view === 'month' || view === 'year') {
    return (
      <MonthView
        year={year}
        month={month}
        selected={selected}
        today={today}
        weekStart={weekStart}
        showWeekNumbers={showWeekNumbers}
        zhaiKind={showFaith ? zhaiKind : null}
        events={events}
        systemOccurrences={systemOccurrences}
        anniversaries={anniversaries}
        onSelect={onSelect}
      />
    );
  }
  // Minutes since midnight: 14:35 gives 14 * 60 + 35 = 875. The month view has no use for it and
  // has already returned.
  const minute = now.getHours() * 60 + now.getMinutes();
  if (view === 'week') {
    return (
      <WeekView
        weekStart={weekStart}
        selected={selected}
        today={today}
        now={minute}
        events={events}
        systemOccurrences={systemOccurrences}
        onSelect={onSelect}
        onOpen={onOpen}
        onAddAt={openNewEvent}
      />
    );
  }
  // Both ends of the span count, so the selected day twice asks for that one day. If the list
  // comes back empty, agenda is undefined and the timeline gets no occurrences.
  const [agenda] = agendaBetween(events, systemOccurrences, selected, selected);
  return (
    <DayTimeline
      date={selected}
      today={today}
      now={minute}
      occurrences={agenda?.occurrences}
      onOpen={onOpen}
      onAddAt={(hour) => openNewEvent(selected, hour)}
    />
  );
}
