/*
 * Assembles the set while loading, which works above imported() because function declarations are
 * hoisted.
 */
import paraphrases from '../paraphrases/weifang.json';
import { canonSet, type ImportedLots } from './canonSet';
import headings from './headings/weifang.json';

export const weifang = canonSet('weifang', headings, paraphrases, imported());

function imported(): ImportedLots {
  try {
    return require('../imported/weifang.json');
  } catch {
    return null;
  }
}
