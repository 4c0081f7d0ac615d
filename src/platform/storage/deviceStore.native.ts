import { openDatabaseSync, type SQLiteDatabase } from 'expo-sqlite';
import { turns } from '@/base/turns';
import type { TextStore } from './textStore';

/** The package runs calls side by side: of two texts for one key, the first could be written last. */
const inTurn = turns();

/** Opened once: a second call gives the same connection, which closes when the first is garbage-collected. */
let database: SQLiteDatabase | undefined;

/**
 * The texts as they were last read or written; nobody else changes them. Each change of a record asks for its
 * texts again, and a phone takes long to read those of ten years.
 */
const known = new Map<string, string | null>();

/**
 * On a phone. It reads synchronously: an asynchronous reading waits four times for one text, each time behind
 * all else that the app does as it starts.
 */
export const deviceStore: TextStore = {
  getItem: (key) =>
    inTurn(async () => {
      let text = known.get(key);
      if (text === undefined) {
        const find = 'SELECT text FROM texts WHERE key = ?';
        text = opened().getFirstSync<{ text: string }>(find, [key])?.text ?? null;
        known.set(key, text);
      }
      return text;
    }),

  multiSet: (texts) =>
    inTurn(async () => {
      // One statement, so that all of them are stored or none.
      const rows = texts.map(() => '(?, ?)').join();
      await opened().runAsync(`REPLACE INTO texts VALUES ${rows}`, texts.flat());
      for (const [key, text] of texts) known.set(key, text);
    }),

  removeItem: (key) =>
    inTurn(async () => {
      await opened().runAsync('DELETE FROM texts WHERE key = ?', [key]);
      known.delete(key);
    }),
};

/** NOT NULL: a text that the package can't hand over comes as null, and would take the place of the old one. */
const TABLE = 'CREATE TABLE IF NOT EXISTS texts (key TEXT PRIMARY KEY, text TEXT NOT NULL)';

/** Throws when the phone refuses, and asks it again the next time. */
function opened(): SQLiteDatabase {
  database ??= openDatabaseSync('lanshu.db');
  database.execSync(TABLE);
  return database;
}
