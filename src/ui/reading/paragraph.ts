/** A paragraph of a reading, and the rule and the facts that it rests on. */
export interface ReadingParagraph {
  text: string;
  basis: string;
}
