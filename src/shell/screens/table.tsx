/*
 * Holds one row for each screen key: the header's title, the component to draw, and flags that say
 * how the screen may be reached. Titles and properties are functions of the root's state, so they
 * follow a change of language, records or settings. A screen gets its data and its callbacks from
 * the selector in its row; the callbacks go to the actions, whose changes come back through the
 * state. Home is part of the first code to load, while the other screens are imported when first
 * opened or preloaded.
 */
import { openCalendarAt, openFestival } from '@/app/navigation';
import { type RootState, root } from '@/app/state';
import { updateSettings } from '@/app/stored';
import {
  editAnniversary,
  editAnniversaryDraft,
  openAnniversaryDetail,
  openNewAnniversary,
  removeAnniversary,
  saveAnniversaryDraft,
  toggleSelf,
} from '@/birthdays/actions';
import type { DateText } from '@/dates';
import {
  deleteEvent,
  editEventDraft,
  openEvent,
  openNewEvent,
  openQuickEvent,
  saveEventDraft,
  skipOccurrence,
} from '@/events/actions';
import { toggleSystemEvents } from '@/events/device/actions';
import { systemCalendarSupported } from '@/events/device/systemCalendar';
import { exportBackup, exportIcs, importBackup, importIcs } from '@/events/files';
import { HomeScreen } from '@/tabs/home/HomeScreen';
import { anniversariesAhead, detailAnniversary, detailBirthProfile, todayOf } from '../derived';
import type { ScreenKey } from '../screenKeys';
import { TEXTS } from '../texts';
import { type ConnectedScreen, connected, lazily } from './connected';

/**
 * The flags are either true or left out, and they are independent of each other. screenOfLink
 * reads insideOnly: a link to "calendar" opens it, one to "eventForm" gives null. isRemembered
 * reads forgotten. A new key in SCREEN_KEYS doesn't compile until it has a row here.
 */
interface ScreenRow {
  /** What the header says; without one it shows the brand. */
  title?: (state: RootState) => string;
  /**
   * Takes no properties from whoever draws it. connected adds lang and palette to what the row's
   * selector returns, so a selector leaves these two out; a screen that needs nothing more has no
   * selector. Results are compared shallowly, property by property.
   */
  Screen: ConnectedScreen;
  /** Needs more than its name to be opened, so no link leads here. */
  insideOnly?: true;
  /** The next start doesn't begin here. */
  forgotten?: true;
  /** Fills the page down to its edge: the tabs make room. */
  isForm?: true;
}

/** Every screen of the app: its title and how it is drawn. */
export const SCREENS: Record<ScreenKey, ScreenRow> = {
  home: { Screen: connected(HomeScreen) },

  calendar: {
    title: named('万年历', 'Calendar'),
    Screen: lazily(
      () => import('@/tabs/calendar/CalendarScreen').then((file) => file.CalendarScreen),
      (state) => ({
        focusDate: state.focusDate,
        focusAlmanac: state.focusAlmanac,
        today: todayOf(state),
        now: state.now,
        calendarView: state.settings.calendarView,
        weekStart: state.settings.weekStart,
        showWeekNumbers: state.settings.showWeekNumbers,
        showAlmanac: state.settings.showAlmanac,
        showFaith: state.settings.showFaith,
        zhaiKind: state.settings.zhaiKind,
        events: state.events,
        systemOccurrences: state.systemOccurrences,
        anniversaries: state.anniversaries,
        onChangeView: changeView,
        onToggleAlmanac: showAlmanac,
        onOpenEvent: openEvent,
        onAddEvent: addEventOnDay,
        onOpenFestival: openFestival,
      }),
    ),
  },

  events: {
    title: named('日程', 'Events'),
    Screen: lazily(
      () => import('@/events/screens/list/EventsScreen').then((file) => file.EventsScreen),
      (state) => ({
        today: todayOf(state),
        events: state.events,
        systemOccurrences: state.systemOccurrences,
        systemSupported: systemCalendarSupported(),
        systemOn: state.settings.showSystemEvents,
        systemDenied: state.systemDenied,
        onAdd: addEvent,
        onQuickAdd: openQuickEvent,
        onOpen: openEvent,
        onExport: exportIcs,
        onImport: importIcs,
        onToggleSystem: toggleSystemEvents,
      }),
    ),
  },

  eventForm: {
    // The title asks the same question as onDelete below, so "Edit event" and the means to delete
    // come and go together. A draft without an id, or with one that isn't among the events, counts
    // as new. named only returns a function, hence the second call with the state.
    title: (state) =>
      isStored(state.events, state.eventDraft.id)
        ? named('编辑日程', 'Edit event')(state)
        : named('新建日程', 'New event')(state),
    Screen: lazily(
      () => import('@/events/screens/form/EventForm').then((file) => file.EventForm),
      (state) => ({
        draft: state.eventDraft,
        occurrenceDate: state.occurrenceDate,
        onChange: editEventDraft,
        onSave: saveEventDraft,
        onDelete: isStored(state.events, state.eventDraft.id) ? deleteOpenEvent : undefined,
        onSkipOnce: isSeries(state.events, state.eventDraft.id) ? skipOpenOccurrence : undefined,
      }),
    ),
    insideOnly: true,
    forgotten: true,
    isForm: true,
  },

  tools: {
    title: named('工具', 'Tools'),
    Screen: lazily(() => import('@/tabs/tools/ToolsScreen').then((file) => file.ToolsScreen)),
  },
  me: {
    title: named('我的', 'Me'),
    Screen: lazily(() => import('@/tabs/me/MeScreen').then((file) => file.MeScreen)),
  },
  privacy: {
    title: named('隐私与数据', 'Privacy & data'),
    Screen: lazily(() =>
      import('@/settings/screens/privacy/PrivacyScreen').then((file) => file.PrivacyScreen),
    ),
  },

  settings: {
    title: named('设置', 'Settings'),
    Screen: lazily(() =>
      import('@/settings/screens/settings/SettingsScreen').then((file) => file.SettingsScreen),
    ),
  },

  anniversary: {
    title: named('生日与纪念日', 'Birthdays & anniversaries'),
    Screen: lazily(
      () =>
        import('@/birthdays/screens/list/AnniversaryScreen').then((file) => file.AnniversaryScreen),
      (state) => ({
        items: anniversariesAhead(state),
        today: todayOf(state),
        onAdd: openNewAnniversary,
        onOpen: openAnniversaryDetail,
        onExport: exportBackup,
        onImport: importBackup,
      }),
    ),
  },

  annDetail: {
    // Falls back to the general title when no record is found, for instance once it has been
    // removed. An empty name would stay as it is, since ?? replaces only null and undefined.
    title: (state) =>
      detailAnniversary(state)?.name ?? named('生日与纪念日', 'Birthdays & anniversaries')(state),
    Screen: lazily(
      () =>
        import('@/birthdays/screens/detail/BirthDetailScreen').then(
          (file) => file.BirthDetailScreen,
        ),
      (state) => ({
        item: detailAnniversary(state),
        today: todayOf(state),
        profile: detailBirthProfile(state),
        isSelf: state.detailAnniversaryId === state.settings.selfId,
        onEdit: editAnniversary,
        onSetSelf: toggleSelf,
      }),
    ),
    insideOnly: true,
    forgotten: true,
  },

  annForm: {
    // Here the id is kept beside the draft, in editingAnniversaryId, whereas an event's draft
    // carries its own. The error in the state is a key into TEXTS, not a sentence, so it is shown
    // in the language chosen at the moment.
    title: (state) =>
      isStored(state.anniversaries, state.editingAnniversaryId)
        ? named('编辑', 'Edit')(state)
        : named('添加', 'Add')(state),
    Screen: lazily(
      () => import('@/birthdays/screens/form/AnniversaryForm').then((file) => file.AnniversaryForm),
      (state) => ({
        draft: state.anniversaryDraft,
        error: state.anniversaryError && TEXTS[state.settings.lang][state.anniversaryError],
        today: todayOf(state),
        onChange: editAnniversaryDraft,
        onSave: saveAnniversaryDraft,
        onDelete: isStored(state.anniversaries, state.editingAnniversaryId)
          ? deleteOpenAnniversary
          : undefined,
      }),
    ),
    insideOnly: true,
    forgotten: true,
    isForm: true,
  },

  solartime: {
    title: named('真太阳时换算', 'True solar time'),
    Screen: lazily(
      () =>
        import('@/calendar/screens/solartime/SolarTimeScreen').then((file) => file.SolarTimeScreen),
      ({ settings, now }) => ({
        placeName: settings.placeName,
        longitude: settings.longitude,
        utcOffset: settings.utcOffset,
        dstAdjust: settings.dstAdjust,
        now,
        onSavePlace: updateSettings,
      }),
    ),
  },

  jieqi: {
    title: named('二十四节气', '24 solar terms'),
    Screen: lazily(
      () => import('@/calendar/screens/jieqi/JieQiScreen').then((file) => file.JieQiScreen),
      (state) => ({ today: todayOf(state) }),
    ),
  },

  reference: {
    title: named('时辰与历法', 'Shichen & calendar'),
    Screen: lazily(() =>
      import('@/calendar/screens/reference/ReferenceScreen').then((file) => file.ReferenceScreen),
    ),
  },

  zodiac: {
    title: named('生肖与星座', 'Zodiac'),
    Screen: lazily(
      () => import('@/calendar/screens/zodiac/ZodiacScreen').then((file) => file.ZodiacScreen),
      (state) => ({ today: todayOf(state) }),
    ),
  },

  datecalc: {
    title: named('日期计算', 'Date calculator'),
    Screen: lazily(
      () =>
        import('@/calendar/screens/datecalc/DateCalcScreen').then((file) => file.DateCalcScreen),
      (state) => ({ today: todayOf(state) }),
    ),
  },

  zeji: {
    title: named('择日', 'Pick a date'),
    Screen: lazily(
      () => import('@/calendar/screens/zeji/ZeJiScreen').then((file) => file.ZeJiScreen),
      (state) => ({ today: todayOf(state) }),
    ),
  },

  compass: {
    title: named('罗盘方位', 'Compass'),
    Screen: lazily(
      () => import('@/calendar/screens/compass/CompassScreen').then((file) => file.CompassScreen),
      (state) => ({ today: todayOf(state) }),
    ),
  },

  festival: {
    // The name comes from the state as it is, without a choice of language; with no festival
    // chosen the title is an empty string.
    title: ({ festivalName }) => festivalName ?? '',
    Screen: lazily(
      () =>
        import('@/calendar/screens/festival/FestivalScreen').then((file) => file.FestivalScreen),
      (state) => ({ name: state.festivalName, today: todayOf(state) }),
    ),
    insideOnly: true,
  },

  holidays: {
    title: named('放假安排', 'Public holidays'),
    Screen: lazily(
      () => import('@/calendar/screens/holidays/HolidayScreen').then((file) => file.HolidayScreen),
      (state) => ({
        today: todayOf(state),
        initialYear: state.holidayYear,
        onOpenDate: openCalendarAt,
      }),
    ),
  },

  faith: {
    title: named('佛道日历', 'Buddhist & Taoist days'),
    Screen: lazily(
      () => import('@/calendar/screens/faith/FaithScreen').then((file) => file.FaithScreen),
      (state) => ({
        today: todayOf(state),
        zhaiKind: state.settings.zhaiKind,
        onChangeZhai: followFastDays,
        onOpenDate: openCalendarAt,
      }),
    ),
  },
};

type Settings = RootState['settings'];

/**
 * These callbacks are made once, outside the selectors. A function created inside a selector would
 * be a new one each time, the shallow comparison would fail, and the screen would be drawn again
 * at every change of the state.
 */
const changeView = (calendarView: Settings['calendarView']) => updateSettings({ calendarView });
const showAlmanac = (shown: boolean) => updateSettings({ showAlmanac: shown });
const followFastDays = (zhaiKind: Settings['zhaiKind']) => updateSettings({ zhaiKind });

/**
 * Drops whatever the screen passes along, such as a press event, which openNewEvent would
 * otherwise take for its options.
 */
const addEvent = () => openNewEvent();
/**
 * Turns the calendar's separate arguments into the one object openNewEvent expects; for a day
 * without an hour, hour is undefined.
 */
const addEventOnDay = (date: DateText, hour?: number) => openNewEvent({ date, hour });
/**
 * Reads the draft when it is called, not when the form was drawn, so one function serves every
 * event. The form gets it only while the draft's id is stored; the empty string is there to
 * satisfy the type.
 */
const deleteOpenEvent = () => deleteEvent(root().eventDraft.id ?? '');
/**
 * Needs both the series and the day to leave out. With "e1" and 2025-10-06 it skips that one
 * occurrence; if either is missing it does nothing.
 */
const skipOpenOccurrence = () => {
  const { eventDraft, occurrenceDate } = root();
  if (eventDraft.id && occurrenceDate) skipOccurrence(eventDraft.id, occurrenceDate);
};
/**
 * Works like deleteOpenEvent, but takes the id from editingAnniversaryId.
 */
const deleteOpenAnniversary = () => removeAnniversary(root().editingAnniversaryId ?? '');

/**
 * Accepts a missing id so that callers needn't check first: null and undefined equal no record's
 * id, and the answer is false, as for a new record.
 */
function isStored(list: readonly { id: string }[], id: string | null | undefined): boolean {
  return list.some((record) => record.id === id);
}

/** As it is stored: a repeat that is only chosen in the form has no occurrence to leave out yet. */
function isSeries(events: RootState['events'], id: string | undefined): boolean {
  // Both conditions must hold for the same event. An unsaved draft matches none, so its form gets
  // no onSkipOnce; after a repeat has been saved, the selector finds it here and passes the
  // callback.
  return events.some((event) => event.id === id && event.repeat !== 'none');
}

/**
 * Must stay a function declaration: SCREENS calls it while the module is still loading, above this
 * line, where a const arrow function would not be ready. The const callbacks above may stand below
 * the table because selectors read them only later.
 */
function named(zh: string, en: string): (state: RootState) => string {
  // Looks up the language at each call, so titles change with the setting. named('日程', 'Events')
  // gives "Events" for "en" and the Chinese text for any other value.
  return ({ settings }) => (settings.lang === 'en' ? en : zh);
}
