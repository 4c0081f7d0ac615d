/*
 * Builds the zhusheng lots from their paraphrases and the imported data, or null if loading fails.
 */
import paraphrases from '../paraphrases/zhusheng.json';
import { canonSet, type ImportedLots } from './canonSet';

export const zhusheng = canonSet('zhusheng', paraphrases, imported());

function imported(): ImportedLots {
  try {
    return require('../../data/imported/zhusheng.json');
  } catch {
    return null;
  }
}
