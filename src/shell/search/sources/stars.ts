import { open } from '@/core/navigation';
import { TEXTS as TAROT } from '@/lore/astrology/screens/tarot/tarotTexts';
import { tarot } from '@/lore/astrology/screens/tarot/tool';
import { cardsNamed } from '@/lore/astrology/tarot/cardNames';
import { meaningOf } from '@/lore/astrology/tarot/draws';
import { figuresApart } from '../englishDates';
import { contentOf } from '../questions';
import { joined, type Search, type SearchQuery, type SearchResult } from '../result';

const COLON = { zh: '：', en: ': ' };

const ASKED = 100;
/** 月亮 and "strength" are cards, too, but mostly something else. */
const PERHAPS = 60;

/** What people say of a card that they ask about. */
const OF_CARDS =
  /塔罗|韦特|牌[面意]?|抽[到中了]*|代表|寓意|解[读释]|感情|爱情|事业|工作|财运|学业|健康|复合|(?<![a-z])(?:tarot|cards?|arcana|drew|drawn?|got|gets?|pull(?:ed)?|love|career|money|feelings?|advice|reading|bad|scary|interpretation|combination|combined)(?![a-z])/g;

/** The cards of the tarot, upright or reversed, with what they mean. */
export const searchStars: Search = (query) => cards(query);

function cards({ text, lang }: SearchQuery): SearchResult[] {
  const { cards, reversed, rest } = cardsNamed(figuresApart(text));
  const isPlain = reversed !== null || cards.some(({ suit }) => suit) || rest.search(OF_CARDS) >= 0;
  if (reversed === null && contentOf(rest.replace(OF_CARDS, ' ')) !== '') return [];
  const t = TAROT[lang];
  return cards.map((card) => ({
    key: `card-${card.id}`,
    score: isPlain ? ASKED : PERHAPS,
    title: joined(t.cardName(card), reversed !== null && (reversed ? t.reversed : t.upright)),
    subtitle: () => {
      const told = (way: boolean) => `${t.meaning(meaningOf(card, way))}`;
      if (reversed !== null) return told(reversed);
      return `${told(false)}\n${t.reversed}${COLON[lang]}${told(true)}`;
    },
    open: () => open(tarot, { card: card.id }),
  }));
}
