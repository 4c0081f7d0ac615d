import { CELTIC_CROSS } from './celticCross';
import { CUPS } from './cups';
import { GREATER_ARCANA } from './greaterArcana';
import { PENTACLES } from './pentacles';
import { SWORDS } from './swords';
import type { CardMeanings, Rank, Suit, TarotCard } from './types';
import { WANDS } from './wands';

export const SUITS: readonly {
  suit: Suit;
  en: string;
  zh: string;
  meanings: Record<Rank, CardMeanings>;
}[] = [
  { suit: 'wands', en: 'Wands', zh: '权杖', meanings: WANDS },
  { suit: 'cups', en: 'Cups', zh: '圣杯', meanings: CUPS },
  { suit: 'swords', en: 'Swords', zh: '宝剑', meanings: SWORDS },
  { suit: 'pentacles', en: 'Pentacles', zh: '星币', meanings: PENTACLES },
];

const RANKS: [Rank, string][] = [
  ['Ace', '王牌'],
  ['Two', '二'],
  ['Three', '三'],
  ['Four', '四'],
  ['Five', '五'],
  ['Six', '六'],
  ['Seven', '七'],
  ['Eight', '八'],
  ['Nine', '九'],
  ['Ten', '十'],
  ['Page', '侍从'],
  ['Knight', '骑士'],
  ['Queen', '王后'],
  ['King', '国王'],
];

const greater = GREATER_ARCANA.map(
  (card, number): TarotCard => ({
    id: cardId('major', number),
    arcana: 'major',
    suit: null,
    number,
    ...card,
  }),
);

const lesser = SUITS.flatMap(({ suit, en, zh, meanings }) =>
  RANKS.map(
    ([rank, rankZh], i): TarotCard => ({
      id: cardId(suit, i + 1),
      arcana: 'minor',
      suit,
      number: i + 1,
      nameEn: `${rank} of ${en}`,
      nameZh: zh + rankZh,
      ...meanings[rank],
    }),
  ),
);

/**
 * The 78 cards in deck order, the layout that comes with them, and the book they are taken from: its Part
 * III, § 2 and § 3. Its author died in 1942. The Chinese follows the English phrase by phrase; where the book
 * says only "the same" or "what the design shews", it tells what that is.
 */
export const TAROT = {
  source: {
    title: 'Arthur Edward Waite, The Pictorial Key to the Tarot (1911)',
    url: 'https://en.wikisource.org/wiki/The_Pictorial_Key_to_the_Tarot',
  },
  cards: [...greater, ...lesser],
  spreads: { celtic: CELTIC_CROSS },
};

function cardId(group: string, number: number): string {
  return `${group}-${String(number).padStart(2, '0')}`;
}
