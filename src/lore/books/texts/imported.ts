/**
 * Books that `npm run texts` brings. They may be absent: only a `require` that is tried lets the app be
 * built without them.
 */

/** How the texts are stored: one letter for the kind of each paragraph. */
export interface ChapterText {
  title: string;
  kinds: string;
  paragraphs: readonly string[];
  /** How many characters they have. Earlier importers left it out. */
  chars?: number;
}

export function sanmingtonghui(): ChapterText[] | null {
  try {
    return require('../imported/sanmingtonghui.json');
  } catch {
    return null;
  }
}

export function yuanhaiziping(): ChapterText[] | null {
  try {
    return require('../imported/yuanhaiziping.json');
  } catch {
    return null;
  }
}
