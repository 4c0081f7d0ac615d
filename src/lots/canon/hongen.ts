/*
 * Builds the hongen lots from their paraphrases and the imported data, or null if loading fails.
 */
import paraphrases from '../paraphrases/hongen.json';
import { canonSet, type ImportedLots } from './canonSet';

export const hongen = canonSet('hongen', paraphrases, imported());

function imported(): ImportedLots {
  try {
    return require('../../data/imported/hongen.json');
  } catch {
    return null;
  }
}
