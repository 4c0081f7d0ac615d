/*
 * Builds the weifang lots from their paraphrases and the imported data, or null if loading fails.
 */
import paraphrases from '../paraphrases/weifang.json';
import { canonSet, type ImportedLots } from './canonSet';

export const weifang = canonSet('weifang', paraphrases, imported());

function imported(): ImportedLots {
  try {
    return require('../../data/imported/weifang.json');
  } catch {
    return null;
  }
}
