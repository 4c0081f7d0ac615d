/*
 * Makes the set once, on loading, so texts imported later show only after a fresh start.
 */
import paraphrases from '../paraphrases/ruyi.json';
import { canonSet, type ImportedLots } from './canonSet';
import headings from './headings/ruyi.json';

export const ruyi = canonSet('ruyi', headings, paraphrases, imported());

function imported(): ImportedLots {
  try {
    return require('../imported/ruyi.json');
  } catch {
    return null;
  }
}
