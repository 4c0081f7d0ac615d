/*
 * Hands the set's texts to canonSet; null for the import also keeps the repository out of the
 * source.
 */
import paraphrases from '../paraphrases/xuanzhen.json';
import { canonSet, type ImportedLots } from './canonSet';
import headings from './headings/xuanzhen.json';

export const xuanzhen = canonSet('xuanzhen', headings, paraphrases, imported());

function imported(): ImportedLots {
  try {
    return require('../imported/xuanzhen.json');
  } catch {
    return null;
  }
}
