/*
 * Puts headings, paraphrases and imported texts together; without an import, canonSet leaves the
 * poems empty.
 */
import paraphrases from '../paraphrases/jiangdong.json';
import { canonSet, type ImportedLots } from './canonSet';
import headings from './headings/jiangdong.json';

export const jiangdong = canonSet('jiangdong', headings, paraphrases, imported());

function imported(): ImportedLots {
  try {
    return require('../imported/jiangdong.json');
  } catch {
    return null;
  }
}
