import { useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import { type DateText, dateOf, dateText } from '@/dates';
import { DateTimePickerModal } from '@/ui/forms/DateTimePickerModal';
import { ScreenScroll } from '@/ui/ScreenScroll';
import {
  type CalendarView,
  jumpedTo,
  pickerStart,
  placeAt,
  placeOn,
  turned,
} from './calendarPlace';
import { PeriodBar } from './PeriodBar';
import { PeriodView, type PeriodViewProps } from './PeriodView';

interface CalendarScreenProps
  extends Omit<PeriodViewProps, 'place' | 'onSelect' | 'onShow' | 'almanacRef'> {
  /** The day to open at; null for today. */
  focusDate: DateText | null;
  /** Opens at the day's almanac in place of the top. */
  focusAlmanac: boolean;
  /** The view to begin with. */
  calendarView: CalendarView;
  onChangeView: (view: CalendarView) => void;
}

/** The perpetual calendar: a day, week, month or year, and all about the selected day. */
export function CalendarScreen({ onChangeView, ...props }: CalendarScreenProps) {
  const scroll = useRef<ScrollView>(null);
  const scrollTo = (y: number) => scroll.current?.scrollTo({ y, animated: false });
  const changeView = (view: CalendarView) => {
    // A month that was tapped far down in the year stands at the top.
    scrollTo(0);
    onChangeView(view);
  };
  // Opened at another day it starts afresh.
  return (
    <ScreenScroll key={props.focusDate} ref={scroll} wide>
      <Calendar {...props} onChangeView={changeView} onScrollTo={scrollTo} />
    </ScreenScroll>
  );
}

/** How far past the almanac's top the page scrolls, so that nothing of what stands above it shows. */
const CLEAR = 16;

interface CalendarProps extends CalendarScreenProps {
  onScrollTo: (y: number) => void;
}

function Calendar({
  focusDate,
  focusAlmanac,
  calendarView,
  onChangeView,
  onScrollTo,
  ...given
}: CalendarProps) {
  const { lang, palette, today, weekStart, showWeekNumbers } = given;
  const [place, setPlace] = useState(() => placeAt(focusDate, today, calendarView));
  const [picking, setPicking] = useState(false);
  const show = (view: CalendarView, month?: number) => {
    setPlace((at) => ({ ...at, view, month: month ?? at.month }));
    onChangeView(view);
  };
  const page = useRef<View>(null);
  const sought = useRef(focusAlmanac);
  const almanacRef = (almanac: View | null) => {
    // Only once: it comes again whenever a screen that lay over this one is left.
    if (!almanac || !page.current || !sought.current) return;
    sought.current = false;
    almanac.measureLayout(page.current, (_left, top) => onScrollTo(top + CLEAR));
  };
  return (
    <View ref={page}>
      <PeriodBar
        lang={lang}
        palette={palette}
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
        almanacRef={almanacRef}
        onSelect={(selected) => setPlace((at) => ({ ...at, selected }))}
        onShow={show}
      />
      <DateTimePickerModal
        visible={picking}
        mode={place.view === 'day' || place.view === 'week' ? 'date' : 'year-month'}
        value={dateOf(pickerStart(place))}
        palette={palette}
        onConfirm={(picked) => {
          setPicking(false);
          setPlace((at) => jumpedTo(at, dateText(picked), today));
        }}
        onCancel={() => setPicking(false)}
      />
    </View>
  );
}
