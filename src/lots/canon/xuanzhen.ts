/*
 * Builds the xuanzhen lots from their paraphrases and the imported data, or null if loading fails.
 */
import paraphrases from '../paraphrases/xuanzhen.json';
import { canonSet, type ImportedLots } from './canonSet';

export const xuanzhen = canonSet('xuanzhen', paraphrases, imported());

function imported(): ImportedLots {
  try {
    return require('../../data/imported/xuanzhen.json');
  } catch {
    return null;
  }
}
