import { normalizeSettings, type Settings } from '@/core/settings';

export const BACKUP_VERSION = 2;

/** What a backup carries, by its names in the file. */
export type Contents = {
  [Name in 'anniversaries' | 'events' | 'history' | 'settings' | 'notes']?: unknown;
};

/** Why a file is none that can be restored. */
export type BackupFault = 'incomplete' | 'foreign' | 'newer';

const APP = 'lanshu';

/** The other settings belong to the device, or tell of its backups. */
const CARRIED_SETTINGS = [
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
] satisfies (keyof Settings)[];

export function buildBackup(contents: Contents, now: Date): string {
  const file = {
    app: APP,
    version: BACKUP_VERSION,
    exportedAt: now.toISOString(),
    // They keep this order, whatever that of the contents is.
    anniversaries: [],
    events: [],
    history: [],
    settings: null,
    notes: null,
  };
  return JSON.stringify({ ...file, ...contents }, null, 2);
}

/** What a file carries, each part still as it stands there. */
export function parseBackup(text: string): Contents | BackupFault {
  let json: unknown;
  try {
    json = JSON.parse(text);
  } catch {
    return text.includes(`"${APP}"`) ? 'incomplete' : 'foreign';
  }
  const file = Array.isArray(json) ? { anniversaries: json } : Object(json);
  if (file.app === APP) return file.version > BACKUP_VERSION ? 'newer' : file;
  // The first ones were lists of birthdays that didn't say where they came from.
  const isEarly = file.app === undefined && Array.isArray(file.anniversaries);
  return isEarly ? { anniversaries: file.anniversaries } : 'foreign';
}

/** Those of the given settings that a backup carries. */
export function carriedSettings(given: unknown): Partial<Settings> {
  const from = Object(given);
  const settings = normalizeSettings(from);
  const carried = CARRIED_SETTINGS.filter((field) => field in from);
  return Object.fromEntries(carried.map((field) => [field, settings[field]])) as Partial<Settings>;
}
