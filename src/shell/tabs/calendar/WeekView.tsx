/*
 * Shows the week around the selected day as a row of day cells, an hourly timeline under them and
 * a closing summary card. One weekGrid result feeds all three, and one agenda supplies both the
 * event dots and the timeline, so they agree on the days. It keeps no state: a tapped cell calls
 * onSelect, and the new selected day comes back as a prop.
 */
import { View } from 'react-native';
import type { DateText } from '@/base/dates';
import { monthDay } from '@/base/language/shortDate';
import { nameIn } from '@/daily/calendar/englishNames';
import { type WeekGrid, type WeekStart, weekGrid } from '@/daily/calendar/grids';
import { type AnyOccurrence, agendaBetween } from '@/daily/events/agenda';
import type { SystemOccurrence } from '@/daily/events/device/systemOccurrence';
import type { Event } from '@/daily/events/event';
import { DetailRow } from '@/ui/cards/DetailRow';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { Capped, useStyles, useTheme } from '@/ui/theme/theme';
import { CELL_SCALE, DayCell } from './DayCell';
import { weekCells } from './dayCells';
import { TEXTS } from './texts';
import { HOURS_WIDTH, WeekTimeline } from './timeline/WeekTimeline';
import { WeekdayHeader } from './WeekdayHeader';

interface WeekViewProps {
  weekStart: WeekStart;
  selected: DateText;
  today: DateText;
  /** Minutes since midnight. */
  now: number;
  events: readonly Event[];
  systemOccurrences: readonly SystemOccurrence[];
  onSelect: (date: DateText) => void;
  onOpen: (occurrence: AnyOccurrence) => void;
  /**
   * The day view's handler has its date fixed; here the timeline covers several days and must name
   * the one tapped.
   */
  onAddAt: (date: DateText, hour?: number) => void;
}

export function WeekView({
  weekStart,
  selected,
  today,
  now,
  events,
  systemOccurrences,
  onSelect,
  onOpen,
  onAddAt,
}: WeekViewProps) {
  const styles = useStyles(weekStyles);
  // Worked out from the selected day, so selecting a day outside this week moves the whole view to
  // that day's week.
  const week = weekGrid(selected, weekStart);
  const agenda = agendaBetween(events, systemOccurrences, week.from, week.to);
  // Only the dates matter to the cells, which use them to place their dots; the timeline takes the
  // full agenda.
  const eventDates = new Set(agenda.map(({ date }) => date));
  const cells = weekCells(week.days, { today, eventDates });
  return (
    <>
      <Capped max={CELL_SCALE}>
        <WeekdayHeader weekStart={weekStart} gutter={HOURS_WIDTH} />
        <View style={styles.days}>
          {cells.map((day) => (
            <DayCell
              key={day.date}
              day={day}
              selected={day.date === selected}
              onSelect={onSelect}
            />
          ))}
        </View>
      </Capped>
      <WeekTimeline
        days={week.days.map(({ date }) => date)}
        today={today}
        now={now}
        agenda={agenda}
        onOpen={onOpen}
        onAddAt={onAddAt}
      />
      <WeekSummary week={week} />
    </>
  );
}

/** What is special about the week, if anything. */
function WeekSummary({ week }: { week: WeekGrid }) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(weekStyles);
  const { jieQi, festivals, daysOff, makeupWorkdays } = week.summary;
  // Stays below the hooks, which React needs to run in the same order on each render. A daysOff of
  // null counts as 0 here, so a week with nothing but one makeup workday sums to 1 and gets its
  // card. Further down the two differ: 0 draws a row, null draws none.
  if (jieQi.length + festivals.length + (daysOff ?? 0) + makeupWorkdays === 0) return null;
  // Joins name and date pairs with a dot between them. An empty list joins to an empty string,
  // which is falsy, so the row reads t.none.
  const listed = (days: typeof jieQi) =>
    days.map(({ name, date }) => `${nameIn(lang, name)} ${monthDay(lang, date)}`).join(' · ') ||
    t.none;
  return (
    <View style={[shared.card, styles.summary]} testID="week-summary">
      <Text style={shared.cardTitle} role="heading">
        {t.summary}
      </Text>
      <DetailRow label={t.terms} value={listed(jieQi)} />
      <DetailRow label={t.festivals} value={listed(festivals)} />
      {daysOff !== null && <DetailRow label={t.daysOff} value={t.days(daysOff)} />}
      {makeupWorkdays > 0 && <DetailRow label={t.workdays} value={t.days(makeupWorkdays)} />}
    </View>
  );
}

/**
 * paddingLeft equals the header's gutter, so the cells share the same remaining width. The height
 * follows the font scale: 82 at 1, and 94 at 1.15.
 */
const weekStyles = sheetOf((c) => ({
  // Each day stands over its column of the timeline.
  days: {
    flexDirection: 'row',
    height: Math.round(82 * c.fontScale),
    paddingLeft: HOURS_WIDTH,
  },
  summary: { marginTop: 14 },
}));
