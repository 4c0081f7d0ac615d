export const BACKUP_VERSION = 2;

/** What a backup carries, by its names in the file. */
export type Contents = Readonly<Record<string, unknown>>;

/** Why a file is none that can be restored. */
export type BackupFault = 'incomplete' | 'foreign' | 'newer';

const APP = 'lanshu';

/**
 * How deep a file may be nested, several times what any record needs. Much deeper ones could be restored, but not
 * be read from the store again.
 */
const MAX_DEPTH = 100;

/** The names that files have had from the first, in their order there. */
const FIRST_NAMES = ['anniversaries', 'events', 'history', 'settings', 'notes'];

export function buildBackup(contents: Contents, now: Date): string {
  const file = {
    app: APP,
    version: BACKUP_VERSION,
    exportedAt: now.toISOString(),
    ...Object.fromEntries(FIRST_NAMES.map((name) => [name, contents[name]])),
    ...contents,
  };
  return JSON.stringify(file, null, 2);
}

/** What a file carries, each part still as it stands there. */
export function parseBackup(text: string): Contents | BackupFault {
  let json: unknown;
  try {
    json = JSON.parse(text);
    if (isDeeper(json, MAX_DEPTH)) throw new Error('nested too deep');
  } catch {
    return text.includes(`"${APP}"`) ? 'incomplete' : 'foreign';
  }
  const file = Array.isArray(json) ? { anniversaries: json } : Object(json);
  if (file.app === APP) return file.version > BACKUP_VERSION ? 'newer' : file;
  // The first ones were lists of birthdays that didn't say where they came from.
  const isEarly = file.app === undefined && Array.isArray(file.anniversaries);
  return isEarly ? { anniversaries: file.anniversaries } : 'foreign';
}

function isDeeper(json: unknown, levels: number): boolean {
  if (typeof json !== 'object' || json === null) return false;
  return levels === 0 || Object.values(json).some((part) => isDeeper(part, levels - 1));
}
