import { isInstant, isLongitude, isUtcOffset } from '@/base/checks';
import type { Lang } from '@/base/language/lang';
import { storedRecord } from '@/platform/storage/storedRecord';
import { ACCENT_IDS, type AccentId } from '@/ui/theme/palette';
import { ZHAI_KEYS, type ZhaiKey } from './fastDays';
import { type FestivalAlerts, normalizeAlerts } from './festivalAlerts';

export const SETTINGS_STORAGE_KEY = 'lanshu.settings.v1';

/** Standard, large and extra large. */
export const FONT_SCALES = [1, 1.15, 1.3] as const;

/**
 * The step at which texts are drawn. It follows the phone's own text size where that is larger.
 * Android rounds its sizes, so that 1.15 arrives as 1.1499999.
 */
export function fontStep(chosen: number, phone: number): number {
  const wanted = Math.max(chosen, phone) + 0.001;
  return Math.max(...FONT_SCALES.filter((step) => step <= wanted));
}

export const MAX_PINS = 3;

/** The user's preferences: one record, always complete. */
export interface Settings {
  lang: Lang;
  /** Remembered while the language is English. */
  script: 'hans' | 'hant';
  lastScreen: string;
  placeName: string;
  /** Degrees east. */
  longitude: number;
  /** Hours. */
  utcOffset: number;
  dstAdjust: boolean;
  showAlmanac: boolean;
  scheme: 'system' | 'light' | 'dark';
  accent: AccentId;
  calendarView: 'year' | 'month' | 'week' | 'day';
  /** 0 for Sunday, 1 for Monday. */
  weekStart: 0 | 1;
  showWeekNumbers: boolean;
  showSystemEvents: boolean;
  syncToSystem: boolean;
  appLock: boolean;
  backupRemind: boolean;
  /** Instants are ISO 8601 texts. */
  lastBackupAt: string | null;
  firstLaunchAt: string | null;
  backupSnoozeUntil: string | null;
  /** The birthday that is the user's own. */
  selfId: string | null;
  dailyBrief: boolean;
  fontScale: (typeof FONT_SCALES)[number];
  showFaith: boolean;
  zhaiKind: ZhaiKey;
  festivalAlerts: FestivalAlerts;
  countdownPins: string[];
}

export const defaultSettings = (): Settings => normalizeSettings({});

/** Turns any value into a complete record: a field that is missing or wrong takes its default. */
export function normalizeSettings(value: unknown): Settings {
  const from = (typeof value === 'object' && value !== null ? value : {}) as Partial<
    Record<keyof Settings, unknown>
  >;
  return {
    lang: oneOf(from.lang, ['zh', 'en']),
    script: oneOf(from.script, ['hans', 'hant']),
    lastScreen: textOr(from.lastScreen, 'home'),
    placeName: textOr(from.placeName, '北京'),
    longitude: isLongitude(from.longitude) ? from.longitude : 116.41,
    utcOffset: isUtcOffset(from.utcOffset) ? from.utcOffset : 8,
    dstAdjust: from.dstAdjust !== false,
    showAlmanac: from.showAlmanac !== false,
    scheme: oneOf(from.scheme, ['system', 'light', 'dark']),
    accent: oneOf(from.accent, ACCENT_IDS),
    calendarView: oneOf(from.calendarView, ['month', 'year', 'week', 'day']),
    weekStart: oneOf(from.weekStart, [0, 1]),
    showWeekNumbers: from.showWeekNumbers === true,
    showSystemEvents: from.showSystemEvents === true,
    syncToSystem: from.syncToSystem === true,
    appLock: from.appLock === true,
    backupRemind: from.backupRemind !== false,
    lastBackupAt: instantOf(from.lastBackupAt),
    firstLaunchAt: instantOf(from.firstLaunchAt),
    backupSnoozeUntil: instantOf(from.backupSnoozeUntil),
    selfId: textOr(from.selfId, null) || null,
    dailyBrief: from.dailyBrief === true,
    fontScale: oneOf(from.fontScale, FONT_SCALES),
    showFaith: from.showFaith === true,
    zhaiKind: oneOf(from.zhaiKind, ['ten', ...ZHAI_KEYS]),
    festivalAlerts: normalizeAlerts(from.festivalAlerts),
    countdownPins: Array.isArray(from.countdownPins)
      ? from.countdownPins.filter((pin) => typeof pin === 'string').slice(0, MAX_PINS)
      : [],
  };
}

export const settingsRecord = storedRecord<Settings>({
  key: SETTINGS_STORAGE_KEY,
  empty: defaultSettings,
  restore: normalizeSettings,
  backup: {
    name: 'settings',
    title: { zh: '设置', en: 'settings' },
    // The others belong to the device, or tell of its backups.
    fields: [
      'lang',
      'placeName',
      'longitude',
      'utcOffset',
      'dstAdjust',
      'showAlmanac',
      'scheme',
      'calendarView',
      'weekStart',
      'showWeekNumbers',
      'selfId',
      'dailyBrief',
      'fontScale',
      'showFaith',
      'zhaiKind',
      'festivalAlerts',
      'countdownPins',
    ],
  },
});

/** The value when it is one of the choices, else the first of them. */
function oneOf<const T>(value: unknown, choices: readonly T[]): T {
  return choices.find((choice) => choice === value) ?? (choices[0] as T);
}

function textOr<T extends string | null>(value: unknown, fallback: T): string | T {
  return typeof value === 'string' ? value : fallback;
}

const instantOf = (value: unknown): string | null => (isInstant(value) ? value : null);
