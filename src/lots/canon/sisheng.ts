/*
 * Builds the sisheng lots from their paraphrases and the imported data, or null if loading fails.
 */
import paraphrases from '../paraphrases/sisheng.json';
import { canonSet, type ImportedLots } from './canonSet';

export const sisheng = canonSet('sisheng', paraphrases, imported());

function imported(): ImportedLots {
  try {
    return require('../../data/imported/sisheng.json');
  } catch {
    return null;
  }
}
