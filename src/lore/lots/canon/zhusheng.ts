/*
 * Combines the set's three sources of text; whatever makes require throw counts as not imported.
 */
import paraphrases from '../paraphrases/zhusheng.json';
import { canonSet, type ImportedLots } from './canonSet';
import headings from './headings/zhusheng.json';

export const zhusheng = canonSet('zhusheng', headings, paraphrases, imported());

function imported(): ImportedLots {
  try {
    return require('../imported/zhusheng.json');
  } catch {
    return null;
  }
}
