/** A paragraph of a reading, and the rule and the facts of the chart that it rests on. */
export interface ReadingParagraph {
  text: string;
  basis: string;
}
