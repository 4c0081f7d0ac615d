/*
 * Builds the ruyi lots from their paraphrases and the imported data, or null if loading fails.
 */
import paraphrases from '../paraphrases/ruyi.json';
import { canonSet, type ImportedLots } from './canonSet';

export const ruyi = canonSet('ruyi', paraphrases, imported());

function imported(): ImportedLots {
  try {
    return require('../../data/imported/ruyi.json');
  } catch {
    return null;
  }
}
