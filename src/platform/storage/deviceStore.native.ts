import { openDatabaseSync, type SQLiteDatabase } from 'expo-sqlite';
import { turns } from '@/base/turns';
import type { TextStore } from './textStore';

/** The package runs calls side by side: of two texts for one key, the first could be written last. */
const inTurn = turns();

/** Never opened twice: the second time gives the same connection, which ends when the first is forgotten. */
let database: SQLiteDatabase | undefined;

/**
 * What the keys hold, since nobody else changes it. Each change of a record asks for its texts again, and those
 * of ten years take a phone long to read.
 */
const known = new Map<string, string | null>();

/**
 * On a phone. It reads without waiting: the package would wait four times for one text, each time behind all else
 * that the app does as it starts.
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

/** A text that the package can't hand over comes as null, which must not take the place of the old one. */
const TABLE = 'CREATE TABLE IF NOT EXISTS texts (key TEXT PRIMARY KEY, text TEXT NOT NULL)';

/** Throws when the phone refuses, and asks it again the next time. */
function opened(): SQLiteDatabase {
  database ??= openDatabaseSync('lanshu.db');
  database.execSync(TABLE);
  return database;
}
