declare module 'relationship.js' {
  interface Question {
    /** Relations joined by 的, or a title. */
    text: string;
    /** Whose word for them is asked for, by title; the speaker's when it is missing. */
    target?: string;
    /** The speaker's: 1 for a man, 0 for a woman, -1 when it is open. */
    sex: -1 | 0 | 1;
    /** "chain" answers with the relations that a title stands for. */
    type: 'default' | 'chain';
    /** Asks what the relative calls the speaker. */
    reverse?: boolean;
  }
  const relationship: {
    (question: Question): string[];
    /** All titles, by the relations that lead to them: "w,xb" is the wife's brother. */
    data: ReadonlyMap<string, readonly string[]>;
  };
  export default relationship;
}
