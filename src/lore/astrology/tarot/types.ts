/** What the book says of one card; the English is word for word, null where the book is silent. */
export interface CardMeanings {
  uprightEn: string;
  uprightZh: string;
  reversedEn: string | null;
  reversedZh: string | null;
}

export type Suit = 'wands' | 'cups' | 'swords' | 'pentacles';

export type Rank =
  | 'Ace'
  | 'Two'
  | 'Three'
  | 'Four'
  | 'Five'
  | 'Six'
  | 'Seven'
  | 'Eight'
  | 'Nine'
  | 'Ten'
  | 'Page'
  | 'Knight'
  | 'Queen'
  | 'King';

export interface TarotCard extends CardMeanings {
  id: string;
  arcana: 'major' | 'minor';
  suit: Suit | null;
  number: number;
  nameEn: string;
  nameZh: string;
}

export interface SpreadPosition {
  id: string;
  n: number;
  zh: string;
  en: string;
  meaningEn: string;
  meaningZh: string;
}

export interface SpreadLayout {
  nameZh: string;
  /** Step by step. */
  instructions: readonly string[];
  positions: SpreadPosition[];
}
