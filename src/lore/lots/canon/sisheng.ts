/*
 * Joins the set's texts through canonSet; the import is required inside try, so its absence
 * doesn't stop loading.
 */
import paraphrases from '../paraphrases/sisheng.json';
import { canonSet, type ImportedLots } from './canonSet';
import headings from './headings/sisheng.json';

export const sisheng = canonSet('sisheng', headings, paraphrases, imported());

function imported(): ImportedLots {
  try {
    return require('../imported/sisheng.json');
  } catch {
    return null;
  }
}
