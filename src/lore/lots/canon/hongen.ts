/*
 * Builds this set of lots on loading, with null for the imported texts where requiring them fails.
 */
import paraphrases from '../paraphrases/hongen.json';
import { canonSet, type ImportedLots } from './canonSet';
import headings from './headings/hongen.json';

export const hongen = canonSet('hongen', headings, paraphrases, imported());

function imported(): ImportedLots {
  try {
    return require('../imported/hongen.json');
  } catch {
    return null;
  }
}
