/*
 * Builds the tarot deck once, when the module loads, from meanings kept per arcana and suit. The
 * greater cards take their numbers from their places in the list, the lesser ones from crossing
 * suits with ranks. Both get their ids and their gaps from the same two helpers, and the exported
 * object then gathers the gaps of the whole deck into one list.
 */
import { CELTIC_CROSS } from './celticCross';
import { CUPS } from './cups';
import { GREATER_ARCANA } from './greaterArcana';
import { PENTACLES } from './pentacles';
import { SWORDS } from './swords';
import type {
  CardMeanings,
  Orientation,
  PageRevision,
  Rank,
  SpreadLayout,
  Suit,
  TarotCard,
} from './types';
import { WANDS } from './wands';

/**
 * The order here is the order of the lesser cards in the deck.
 */
const SUITS: { suit: Suit; en: string; zh: string; meanings: Record<Rank, CardMeanings> }[] = [
  { suit: 'wands', en: 'Wands', zh: '权杖', meanings: WANDS },
  { suit: 'cups', en: 'Cups', zh: '圣杯', meanings: CUPS },
  { suit: 'swords', en: 'Swords', zh: '宝剑', meanings: SWORDS },
  { suit: 'pentacles', en: 'Pentacles', zh: '星币', meanings: PENTACLES },
];

/**
 * The place in this list gives the number, from 1 for the Ace to 14 for the King.
 */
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

const LESSER_PAGES: PageRevision[] = [
  { page: 'Part III, § 2', url: null, revid: null, timestamp: null },
];
const GREATER_PAGES: PageRevision[] = [
  { page: 'Part III, § 3', url: null, revid: null, timestamp: null },
];

/**
 * Numbers start at 0, so the first card is major-00. Moving an entry in the list changes the ids
 * of the cards after it.
 */
const greater = GREATER_ARCANA.map(
  (card, number): TarotCard => ({
    id: cardId('major', number),
    arcana: 'major',
    suit: null,
    number,
    ...card,
    missing: missingOf(card),
    source: GREATER_PAGES,
  }),
);

/**
 * The second rank of cups becomes cups-02, "Two of Cups" and 圣杯二.
 */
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
      missing: missingOf(meanings[rank]),
      source: LESSER_PAGES,
    }),
  ),
);

const cards = [...greater, ...lesser];

/** The 78 cards in deck order, the layout that comes with them, and the book they are taken from. */
export const TAROT = {
  source: {
    title: 'Arthur Edward Waite, The Pictorial Key to the Tarot (1911)',
    work: 'The Pictorial Key to the Tarot',
    url: 'https://en.wikisource.org/wiki/The_Pictorial_Key_to_the_Tarot',
    revid: null,
    section: { page: 'Part III', url: null, revid: null } satisfies PageRevision,
    index: null,
    scanEdition: null,
    sections: [
      'Part III, § 2: The Lesser Arcana（小阿尔卡那，逐张写正位和逆位的牌意）',
      'Part III, § 3: The Greater Arcana and their Divinatory Meanings（大阿尔卡那和牌意）',
    ],
    license: '公有领域：作者 1942 年去世。',
    fetchedAt: null,
    translation: '中文据韦特《塔罗牌图解》（1911）意译',
    translationNote:
      '岚书据英文逐条意译，不增减意思，也不添断语；原文只说“同正位”或“如牌面所示”的地方，点明指的是什么。“Querent”译作“问牌人”，“divination”看上下文译作“预见”或“解牌”。',
  },
  missing: cards.flatMap(({ id, missing }) =>
    missing.map((field) => ({
      id,
      field,
      note: '原书只写了这张牌的正位牌意，没有写逆位，这里也不补。',
    })),
  ),
  cards,
  spreads: { celtic: CELTIC_CROSS } satisfies Record<string, SpreadLayout>,
};

/**
 * Two digits keep the ids of a group in numerical order when they are sorted as text.
 */
function cardId(group: string, number: number): string {
  return `${group}-${String(number).padStart(2, '0')}`;
}

/**
 * Null marks a reversed meaning that the book doesn't give; each one found here becomes an entry
 * in TAROT.missing.
 */
function missingOf({ reversedEn }: CardMeanings): Orientation[] {
  return reversedEn === null ? ['reversed'] : [];
}
