/*
 * Draws the head of the calendar and turns taps into calls, holding no state of its own. The place
 * comes down as a prop, titleOf words it for the current view, and taps go back up through
 * callbacks; the calendar then hands down a new place and the bar is drawn again. The title
 * doubles as the button for the date picker, and ViewSwitch offers the views as tabs. On wide
 * screens the title and the choices share a row, else they are stacked.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { StyleSheet, View } from 'react-native';
import type { Lang } from '@/base/language/lang';
import { monthTitle } from '@/base/language/months';
import { dayInfo } from '@/daily/calendar/dayInfo';
import { secondDateIn } from '@/daily/calendar/englishNames';
import { type WeekStart, weekGrid } from '@/daily/calendar/grids';
import { Chip } from '@/ui/controls/Chip';
import { Pressable } from '@/ui/controls/Pressable';
import { PeriodTitle, StepBar } from '@/ui/controls/StepBar';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useResponsive } from '@/ui/theme/responsive';
import { sheetOf } from '@/ui/theme/styles';
import { Capped, useStyles, useTheme } from '@/ui/theme/theme';
import type { CalendarPlace, CalendarView } from './calendarPlace';
import { TEXTS } from './texts';

/**
 * Tabs appear in this order, and each name also picks its label in t.views and its testID, such as
 * view-week. The type only checks that the entries are views: one left out here would still
 * compile and simply have no tab.
 */
const VIEWS: readonly CalendarView[] = ['day', 'week', 'month', 'year'];

/** Beyond this the bar would not fit on a phone. */
const MAX_SCALE = 1.1;

interface PeriodBarProps {
  place: CalendarPlace;
  weekStart: WeekStart;
  showWeekNumbers: boolean;
  /**
   * Only the direction is passed on. The calendar applies it to its latest place, so quick taps
   * add up instead of overwriting each other.
   */
  onTurn: (by: 1 | -1) => void;
  onJump: () => void;
  onToday: () => void;
  /**
   * Called with the view alone, so the calendar keeps its month; a month tapped in the year view
   * is passed along as a second argument.
   */
  onShow: (view: CalendarView) => void;
}

/** The shown period with its neighbours, the way back to today, and the four views. */
export function PeriodBar({
  place,
  weekStart,
  showWeekNumbers,
  onTurn,
  onJump,
  onToday,
  onShow,
}: PeriodBarProps) {
  const { c } = useTheme();
  const lang = useLang();
  const t = useTexts(TEXTS);
  // The cap is given by hand because this component renders Capped itself, so its own hooks run
  // outside of it.
  const styles = useStyles(barStyles, MAX_SCALE);
  const { wide } = useResponsive();
  const { title, detail } = titleOf(place, lang, weekStart, showWeekNumbers);
  return (
    <Capped max={MAX_SCALE}>
      <View style={[styles.bar, wide && styles.row]}>
        <StepBar period={place.view} onStep={onTurn}>
          <View style={styles.titleButton}>
            <View style={styles.titles}>
              <PeriodTitle>{title}</PeriodTitle>
              {detail && <Text style={styles.detail}>{detail}</Text>}
            </View>
            <Ionicons name="chevron-down" size={16} color={c.brand} aria-hidden />
            {/* The button lies over the title: inside it, the title would be no heading for screen readers. */}
            <Pressable
              style={[StyleSheet.absoluteFill, styles.jump]}
              onPress={onJump}
              accessibilityLabel={t.jump(title)}
              testID="calendar-title"
            />
          </View>
        </StepBar>
        <View style={styles.choices}>
          <Chip title={t.today} onPress={onToday} testID="calendar-today" />
          <ViewSwitch view={place.view} onShow={onShow} />
        </View>
      </View>
    </Capped>
  );
}

interface ViewSwitchProps {
  view: CalendarView;
  onShow: (view: CalendarView) => void;
}

/**
 * A tap on the tab that is already active still calls onShow, which scrolls the page to the top
 * and stores the view again. At normal scale a tab is 28 high (a line of 18 and twice 5 of
 * padding); hitSlop adds 6 above and below, which makes 40 to touch.
 */
function ViewSwitch({ view, onShow }: ViewSwitchProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(barStyles);
  return (
    <View style={styles.views} role="tablist">
      {VIEWS.map((each) => (
        <Pressable
          key={each}
          role="tab"
          style={[styles.view, each === view && shared.segmentActive]}
          onPress={() => onShow(each)}
          accessibilityState={{ selected: each === view }}
          hitSlop={{ top: 6, bottom: 6 }}
          testID={`view-${each}`}
        >
          <Text style={[styles.viewText, each === view && shared.segmentTextActive]}>
            {t.views[each]}
          </Text>
        </Pressable>
      ))}
    </View>
  );
}

/**
 * Day and week are named after the selected day, month and year after the place's own year and
 * month. Selecting a day in the month view therefore leaves the title as it is.
 */
function titleOf(
  { year, month, selected, view }: CalendarPlace,
  lang: Lang,
  weekStart: WeekStart,
  showWeekNumbers: boolean,
): { title: string; detail?: string } {
  const t = TEXTS[lang];
  // There is no default: with strict null checks, a new view without a case here fails to compile.
  switch (view) {
    case 'day': {
      const day = dayInfo(selected);
      return { title: t.dayTitle(day), detail: secondDateIn(lang, day.lunar) };
    }
    case 'week': {
      // The same call as in WeekView, so the first and last day in the title match the columns
      // below it.
      const { from, to, isoWeek } = weekGrid(selected, weekStart);
      const detail = showWeekNumbers ? t.weekNumber(isoWeek.week) : undefined;
      return { title: t.weekTitle(from, to), detail };
    }
    case 'month':
      return { title: monthTitle(lang, year, month) };
    case 'year':
      return { title: t.yearTitle(year) };
  }
}

const barStyles = sheetOf((c) => ({
  bar: { marginBottom: 10 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 18 },
  titleButton: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 44,
    paddingHorizontal: 6,
  },
  jump: { borderRadius: 10 },
  titles: { flexShrink: 1, alignItems: 'center' },
  detail: { fontSize: 12, lineHeight: 16, fontWeight: '700', color: c.muted },
  choices: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 44,
  },
  views: { flexDirection: 'row', padding: 3, borderRadius: 999, backgroundColor: c.track },
  view: {
    minWidth: 44,
    alignItems: 'center',
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: 999,
  },
  viewText: { fontSize: 13, lineHeight: 18, fontWeight: '800', color: c.muted },
}));
