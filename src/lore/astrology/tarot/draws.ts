import { drawn, type RandomSource } from '@/base/random';
import { TAROT } from './deck';
import type { SpreadPosition, TarotCard } from './types';

/** A way to lay the cards out. */
export interface TarotSpread {
  id: 'one' | 'three' | 'celtic';
  zh: string;
  en: string;
  /** What each card stands for; the book explains those of its own layout. */
  positions: readonly (Pick<SpreadPosition, 'id' | 'zh' | 'en'> & Partial<SpreadPosition>)[];
  /** How the book lays the cards out, step by step. */
  instructions: readonly string[];
}

/** What the book says of a card that lies this way up. */
export interface CardMeaning {
  meaningEn: string | null;
  meaningZh: string | null;
  /** Says so where the book says nothing. */
  note: string | null;
}

export interface TarotReading {
  spread: TarotSpread;
  cards: ({
    position: TarotSpread['positions'][number];
    card: TarotCard;
    reversed: boolean;
  } & CardMeaning)[];
}

const { celtic } = TAROT.spreads;

export const SPREADS: readonly TarotSpread[] = [
  {
    id: 'one',
    zh: '单张',
    en: 'One card',
    positions: [{ id: 'card', zh: '此牌', en: 'The card' }],
    instructions: [],
  },
  {
    id: 'three',
    zh: '三张（过去·现在·未来）',
    en: 'Three cards',
    positions: [
      { id: 'past', zh: '过去', en: 'Past' },
      { id: 'present', zh: '现在', en: 'Present' },
      { id: 'future', zh: '未来', en: 'Future' },
    ],
    instructions: [],
  },
  {
    id: 'celtic',
    zh: celtic.nameZh,
    en: 'Celtic cross',
    positions: celtic.positions,
    instructions: celtic.instructions,
  },
];

/** Null for an id that no card has. @public */
export function card(id: string): TarotCard | null {
  return TAROT.cards.find((each) => each.id === id) ?? null;
}

/**
 * Shuffles the deck as far as cards are needed. Each takes two numbers: its place, and which way up. Throws when
 * the deck can't give so many.
 */
export function draw(
  count: number,
  random: RandomSource = Math.random,
): { card: TarotCard; reversed: boolean }[] {
  const rest = [...TAROT.cards];
  if (!(count >= 1 && count <= rest.length && count % 1 === 0)) {
    throw new RangeError(`draw(n)：n 须为 1..${rest.length} 的整数，收到 ${count}`);
  }
  /** A source that gives anything else than it should still draws a card. */
  const unit = () => {
    const number = random();
    return number >= 0 && number < Infinity ? Math.min(number, 0.999999999) : 0;
  };
  return Array.from({ length: count }, () => {
    const place = drawn(rest.length, unit);
    // The top card takes the place of the one that was drawn.
    const card = rest[place] as TarotCard;
    rest[place] = rest[0] as TarotCard;
    rest.shift();
    return { card, reversed: unit() < 0.5 };
  });
}

/** Draws a card for each position of a spread. */
export function reading(spread: TarotSpread, random?: RandomSource): TarotReading {
  const cards = draw(spread.positions.length, random).map(({ card, reversed }, index) => ({
    position: spread.positions[index] as TarotSpread['positions'][number],
    card,
    reversed,
    ...meaningOf(card, reversed),
  }));
  return { spread, cards };
}

export function meaningOf(card: TarotCard, reversed: boolean): CardMeaning {
  const meaningEn = reversed ? card.reversedEn : card.uprightEn;
  return {
    meaningEn,
    meaningZh: reversed ? card.reversedZh : card.uprightZh,
    note: meaningEn ? null : `原书未写此牌的${reversed ? '逆位' : '正位'}牌意`,
  };
}
