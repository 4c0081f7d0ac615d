import { create } from 'zustand';
import type { Anniversary } from '@/birthdays/anniversary';
import { type AnniversaryDraft, emptyAnniversaryDraft } from '@/birthdays/anniversaryDraft';
import { dateText } from '@/dates';
import type { SystemOccurrence } from '@/events/device/systemOccurrence';
import type { Event } from '@/events/event';
import { type EventDraft, emptyEventDraft } from '@/events/eventDraft';
import { defaultSettings, type Settings } from '@/settings/settings';
import type { ScreenKey } from '@/shell/screenKeys';

/** Everything that the app holds in memory and that more than one screen needs. */
export interface RootState {
  /** False while the splash covers the first loads. */
  ready: boolean;
  now: Date;
  stack: [ScreenKey, ...ScreenKey[]];

  settings: Settings;
  events: Event[];
  anniversaries: Anniversary[];

  /** Traditional text can be drawn: its dictionary has been loaded. */
  traditionalReady: boolean;

  /** The form that holds what isn't saved yet. */
  unsavedForm: 'eventForm' | 'annForm' | null;
  eventDraft: EventDraft;
  occurrenceDate: string | null;
  editingAnniversaryId: string | null;
  anniversaryDraft: AnniversaryDraft;
  /** The name of the text that says what is wrong with the draft. */
  anniversaryError: 'annErrName' | 'annErrDate' | 'annErrRange' | null;
  detailAnniversaryId: string | null;

  festivalName: string | null;
  /** The year at which the holidays open in place of this one. */
  holidayYear: number | null;
  /** The day at which the calendar opens in place of today. */
  focusDate: string | null;
  /** It opens at that day's almanac, which lies far down the page. */
  focusAlmanac: boolean;

  /** Events of the device's other calendars, shown beside the user's own. */
  systemOccurrences: SystemOccurrence[];
  systemDenied: boolean;
  syncStatus: string | null;

  /** Authentication is required before anything is shown. */
  locked: boolean;
  /** The app is not in the foreground, so its content is hidden from the list of recent apps. */
  covered: boolean;
}

export function initialState(now = new Date()): RootState {
  return {
    ready: false,
    now,
    stack: ['home'],
    settings: defaultSettings(),
    events: [],
    anniversaries: [],
    traditionalReady: false,
    unsavedForm: null,
    eventDraft: emptyEventDraft(dateText(now)),
    occurrenceDate: null,
    editingAnniversaryId: null,
    anniversaryDraft: emptyAnniversaryDraft(),
    anniversaryError: null,
    detailAnniversaryId: null,
    festivalName: null,
    holidayYear: null,
    focusDate: null,
    focusAlmanac: false,
    systemOccurrences: [],
    systemDenied: false,
    syncStatus: null,
    locked: false,
    covered: false,
  };
}

export const useRoot = create<RootState>()(() => initialState());

/** The state as it is at this moment; ask again after every wait. */
export const root = useRoot.getState;
export const setRoot = useRoot.setState;
