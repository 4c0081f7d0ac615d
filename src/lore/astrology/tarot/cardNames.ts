/*
 * Finds the tarot cards that a text names and whether they lie reversed, and returns the words
 * left over. Lookup maps from names to cards, suits and ranks are built once, and the patterns are
 * made from their keys. Suited cards are taken out first, then the greater ones, and the way up is
 * sought in what remains. "3 of cups reversed" gives the three of cups, true, and a rest of
 * spaces.
 */
import { anyName } from '@/base/anyName';
import { SUITS, TAROT } from './deck';
import type { Suit, TarotCard } from './types';

/** The cards that a text names, and how they lie. */
interface NamedCards {
  /**
   * Suited cards come before the greater ones, whatever their order in the text; a card named
   * twice is in it twice.
   */
  cards: TarotCard[];
  /** Null where the text doesn't say. */
  reversed: boolean | null;
  /** What else the text says. */
  rest: string;
}

/** Other names of the greater cards, by their English ones. */
const OTHER_NAMES: Readonly<Record<string, string>> = {
  'The Fool': '愚者 傻瓜',
  'The Magician': '魔法师',
  'The High Priestess': '女教皇 priestess',
  'The Empress': '女皇 女帝',
  'The Hierophant': '教宗 pope',
  'The Lovers': 'lover',
  Fortitude: 'strength',
  'The Hermit': '隐者',
  'Wheel of Fortune': '命运轮',
  'The Hanged Man': '倒吊者 倒吊男 吊人',
  'The Devil': '魔鬼',
  'The Tower': '塔',
  'The Star': '星辰 stars',
  'The Last Judgment': '最后的审判 judgment judgement',
};

const SUIT_NAMES: Readonly<Record<Suit, string>> = {
  wands: 'wand rod stave baton',
  cups: 'cup chalice',
  swords: 'sword',
  pentacles: 'pentacle coin disk disc 钱币 金币 五芒星',
};

/** By their number in a suit, from 1 on. */
const RANK_NAMES = [
  ...['ace one 1 王牌 首牌 一', 'two 2 二', 'three 3 三', 'four 4 四', 'five 5 五', 'six 6 六'],
  ...['seven 7 七', 'eight 8 八', 'nine 9 九', 'ten 10 十'],
  ...['page 侍从 侍者 侍卫', 'knight 骑士', 'queen 王后 皇后 女王', 'king 国王 皇帝'],
];

const greater = byName(
  TAROT.cards
    .filter(({ arcana }) => arcana === 'major')
    .map((card) => {
      const { nameEn, nameZh } = card;
      // The article is dropped because GREATER allows it outside the captured name.
      const own = nameEn.toLowerCase().replace(/^the /, '');
      return [card, [nameZh, own, ...(OTHER_NAMES[nameEn]?.split(' ') ?? [])]];
    }),
);
const suits = byName(SUITS.map(({ suit, zh }) => [suit, [zh, ...SUIT_NAMES[suit].split(' ')]]));
const ranks = byName(RANK_NAMES.map((names, index) => [index + 1, names.split(' ')]));

/**
 * The plural s stays outside the group, so "cups" is looked up as "cup". anyName must add no
 * capturing groups, or the arguments of the replacers below would shift.
 */
const [RANK, SUIT] = [`(${anyName(ranks.keys())})`, `(${anyName(suits.keys())})s?`];
/** 圣杯三, "3 of cups" and "cups 3"; 塔罗 is no tower. */
const LESSER = wholeWords(`${RANK} ?(?:of )?(?:the )?${SUIT}|${SUIT}的? ?${RANK}`);
const GREATER = wholeWords(`(?:the )?(${anyName(greater.keys())})(?!罗)`);

const REVERSED = /[逆反倒]位|(?<![a-z])(?:reversed?|upside ?down|inverted)(?![a-z])/g;
const UPRIGHT = /正位|(?<![a-z])upright(?![a-z])/g;

/** Takes a text in small letters and Simplified characters. */
export function cardsNamed(text: string): NamedCards {
  const cards: (TarotCard | undefined)[] = [];
  const rest = text
    .replace(LESSER, (_, rank, ofSuit, suit, rankAfter) => {
      // "3 of cups" fills the first two groups and "cups 3" the last two; the others are
      // undefined.
      const named = { suit: suits.get(ofSuit ?? suit), number: ranks.get(rank ?? rankAfter) };
      cards.push(TAROT.cards.find((c) => c.suit === named.suit && c.number === named.number));
      return ' ';
    })
    .replace(GREATER, (_, name) => {
      cards.push(greater.get(name));
      return ' ';
    });
  // search starts from the beginning each time, where test would carry lastIndex over between
  // calls on a global pattern. Reversed wins if both ways are named.
  const isReversed = rest.search(REVERSED) >= 0;
  return {
    cards: cards.filter((card) => card !== undefined),
    reversed: isReversed || (rest.search(UPRIGHT) >= 0 ? false : null),
    rest: rest.replace(REVERSED, ' ').replace(UPRIGHT, ' '),
  };
}

function byName<Named>(
  all: readonly (readonly [Named, readonly string[]])[],
): ReadonlyMap<string, Named> {
  // A name listed twice belongs to the last one that has it.
  return new Map(all.flatMap(([one, names]) => names.map((name) => [name, one] as const)));
}

/**
 * Keeps "13 of cups" from being read as a three, and "cups 10" as an ace. Chinese characters may
 * adjoin a name, as they are written without spaces.
 */
function wholeWords(pattern: string): RegExp {
  return new RegExp(`(?<![a-z\\d])(?:${pattern})(?![a-z\\d])`, 'g');
}
