import { sharedState } from '@/base/sharedState';
import type { RecordTrouble } from '@/platform/storage/storedRecord';
import { defaultSettings, type Settings } from './settings';

/** A screen on the stack, with what it was opened at. */
export interface Place {
  /** Tells it from every other place of this run. */
  id: number;
  screen: string;
  /** Plain data: in a browser it outlives a reload. */
  at: object;
  /** It holds what the user has entered and not saved: it isn't left without a question. */
  unsaved?: true;
}

export type Stack = readonly [Place, ...Place[]];

/** A stored record as it was last read or written. */
export interface HeldRecord {
  value: unknown;
  trouble: RecordTrouble | null;
}

/** What the app holds in memory for all its screens. */
export interface AppState {
  /** False while the splash covers the first loads. */
  ready: boolean;
  now: Date;
  stack: Stack;
  settings: Settings;
  /** By their keys; those that nobody has asked for yet are missing. */
  records: Readonly<Record<string, HeldRecord>>;
  /** Traditional text can be drawn: its dictionary has been loaded. */
  traditionalReady: boolean;
  /** Authentication is required before anything is shown. */
  locked: boolean;
  /** The app is not in the foreground, so its content is hidden from the list of recent apps. */
  covered: boolean;
}

export function initialState(now = new Date()): AppState {
  return {
    ready: false,
    now,
    stack: [{ id: 0, screen: 'home', at: {} }],
    settings: defaultSettings(),
    records: {},
    traditionalReady: false,
    locked: false,
    covered: false,
  };
}

export const useApp = sharedState(() => initialState());

/** The state as it is at this moment; ask again after every wait. */
export const app = useApp.getState;
export const setApp = useApp.setState;
