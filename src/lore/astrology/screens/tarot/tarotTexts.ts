/*
 * Holds the wording of the tarot screen in Chinese and English. Components read it through
 * useTexts and use the same keys for both languages, so a key they need has to stand in both. Some
 * entries are functions that pick the fitting field of a card or its meaning.
 */
import { TAROT } from '@/lore/astrology/tarot/deck';
import type { CardMeaning } from '@/lore/astrology/tarot/draws';
import type { TarotCard } from '@/lore/astrology/tarot/types';

export const TEXTS = {
  zh: {
    tabs: '抽牌或查牌意',
    tabDraw: '抽牌',
    tabBrowse: '78 张牌意',
    oldBook: '牌意是 1911 年一本旧书里的话，不是预言。',
    spread: '牌阵',
    suit: '花色',
    cardName: ({ nameZh }: TarotCard) => nameZh,
    // The name in the language the reader didn't choose, shown beneath cardName.
    otherName: ({ nameEn }: TarotCard) => nameEn,
    // The note steps in where the meaning is null or undefined; an empty string would stay.
    meaning: ({ meaningZh, note }: CardMeaning) => meaningZh ?? note,
    draw: '抽牌',
    again: '再抽一次',
    upright: '正位',
    reversed: '逆位',
    showEn: '看英文原文',
    hideEn: '收起原文',
    showHow: '看韦特书中的摆牌方法 ›',
    hideHow: '收起摆牌方法',
    note: '牌意照韦特 1911 年的《塔罗牌图解》意译。塔罗是西方神秘学的传统，可以拿来想想自己的事，不预示未来。',
    openSource: '打开来源页 ›',
  },
  en: {
    tabs: 'Draw or look up',
    tabDraw: 'Draw',
    tabBrowse: 'All 78 cards',
    oldBook: 'Words from an old book of 1911, not predictions.',
    spread: 'Spread',
    suit: 'Suit',
    cardName: ({ nameEn }: TarotCard) => nameEn,
    otherName: ({ nameZh }: TarotCard) => nameZh,
    // Doesn't use the note, but has a sentence of its own for a missing meaning.
    meaning: ({ meaningEn }: CardMeaning) =>
      meaningEn ?? 'The book says nothing of this card this way up.',
    draw: 'Draw',
    again: 'Draw again',
    upright: 'Upright',
    reversed: 'Reversed',
    showEn: 'Show original',
    hideEn: 'Hide original',
    showHow: 'How Waite lays it out ›',
    hideHow: 'Hide layout',
    note: `Meanings from ${TAROT.source.title}. Tarot is a tradition to think things over with, not a prediction.`,
    openSource: 'Open source page ›',
  },
};
