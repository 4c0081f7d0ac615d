import { useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import { dateOf, dateText } from '@/base/dates';
import { nextPicture } from '@/base/lateModule';
import { changeSettings } from '@/core/changeSettings';
import type { CalendarAt, DayPart } from '@/core/navigation';
import type { Page } from '@/core/screen';
import { DateTimePickerModal } from '@/ui/forms/dates/DateTimePickerModal';
import { ScreenScroll } from '@/ui/page/ScreenScroll';
import {
  type CalendarView,
  goneOn,
  jumpedTo,
  pickerStart,
  placeAt,
  placeOn,
  turned,
} from './calendarPlace';
import { PeriodBar } from './PeriodBar';
import { PeriodView, type PeriodViewProps } from './PeriodView';

interface CalendarScreenProps
  extends Omit<PeriodViewProps, 'place' | 'onSelect' | 'onShow' | 'partRef'> {
  /** The view to begin with. */
  calendarView: CalendarView;
  /** Opened at a day, else at today. */
  page: Page<CalendarAt>;
}

/** The perpetual calendar: a day, week, month or year, and all about the selected day. */
export function CalendarScreen(props: CalendarScreenProps) {
  const scroll = useRef<ScrollView>(null);
  return (
    <ScreenScroll ref={scroll} wide>
      <Calendar {...props} onScrollTo={(y) => scroll.current?.scrollTo({ y, animated: false })} />
    </ScreenScroll>
  );
}

/** How far past the part's top the page scrolls, so that nothing above it shows. */
const CLEAR = 16;

interface CalendarProps extends CalendarScreenProps {
  onScrollTo: (y: number) => void;
}

function Calendar({ page, calendarView, onScrollTo, ...given }: CalendarProps) {
  const { today, weekStart, showWeekNumbers } = given;
  const [place, setPlace] = useState(() => placeAt(page.at.date ?? null, today, calendarView));
  const [picking, setPicking] = useState(false);
  // Left open overnight, a calendar that stands at today goes on to the new day.
  const [day, setDay] = useState(today);
  if (day !== today) {
    setDay(today);
    if (place.selected === day) setPlace(goneOn(place, today));
  }
  const show = (view: CalendarView, month?: number) => {
    // The user may have tapped a month far down in the year, but its view begins at the top.
    onScrollTo(0);
    setPlace((at) => ({ ...at, view, month: month ?? at.month }));
    // All screens look at the settings, and the view needn't wait for that.
    void nextPicture().then(() => changeSettings({ calendarView: view }));
  };
  const content = useRef<View>(null);
  const sought = useRef(page.at.part);
  const partRef = (part: DayPart) => (view: View | null) => {
    // Scrolls only once: React calls this again whenever a screen that lay over this one closes.
    if (!view || !content.current || sought.current !== part) return;
    sought.current = undefined;
    view.measureLayout(content.current, (_left, top) => onScrollTo(top + CLEAR));
  };
  return (
    <View ref={content}>
      <PeriodBar
        place={place}
        weekStart={weekStart}
        showWeekNumbers={showWeekNumbers}
        onTurn={(by) => setPlace((at) => turned(at, by))}
        onJump={() => setPicking(true)}
        onToday={() => setPlace((at) => placeOn(today, at.view))}
        onShow={show}
      />
      <PeriodView
        {...given}
        place={place}
        partRef={partRef}
        onSelect={(selected) => setPlace((at) => ({ ...at, selected }))}
        onShow={show}
      />
      <DateTimePickerModal
        visible={picking}
        mode={place.view === 'day' || place.view === 'week' ? 'date' : 'year-month'}
        value={dateOf(pickerStart(place))}
        onConfirm={(picked) => {
          setPicking(false);
          setPlace((at) => jumpedTo(at, dateText(picked), today));
        }}
        onCancel={() => setPicking(false)}
      />
    </View>
  );
}
