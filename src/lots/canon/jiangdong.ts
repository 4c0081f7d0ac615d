/*
 * Builds the jiangdong lots from their paraphrases and the imported data, or null if loading
 * fails.
 */
import paraphrases from '../paraphrases/jiangdong.json';
import { canonSet, type ImportedLots } from './canonSet';

export const jiangdong = canonSet('jiangdong', paraphrases, imported());

function imported(): ImportedLots {
  try {
    return require('../../data/imported/jiangdong.json');
  } catch {
    return null;
  }
}
