import type { Row } from '../feature';

/** The spreads by their usual names, and what people ask of tarot and astrology besides. */
export const STARS: readonly Row[] = [
  {
    screen: 'tools',
    zh: '准不准',
    en: 'Is any of this real?',
    line: {
      zh: '历法和天象是推算出来的；吉凶、性格、牌意是传统说法，不预示未来',
      en: 'Dates and planets are reckoned. What they and the cards are said to mean is tradition, not a prediction',
    },
    asked:
      /准吗|可信|科学吗|迷信|靠谱|能信|灵[吗验]|真的吗|^(?:is|are|how)\b.*\b(?:real|true|accurate|legit|fake|scientific|science|superstition|nonsense)$|\bdo(?:es)? (?:tarot|astrology|horoscopes?|any of this|this stuff) (?:really |actually )?work/,
  },
  {
    screen: 'tarot',
    at: { spread: 'one' },
    zh: '抽一张牌',
    en: 'Draw one card',
    line: {
      zh: '想着一件事或今天，抽一张塔罗牌',
      en: 'One tarot card, for today or for a question',
    },
    words: `
      抽一张塔罗牌、每日一牌、今日一牌、单张、单张牌阵、一张牌、是非牌阵、每日塔罗、
      card of the day、daily card、one card、one card spread、single card、yes or no tarot`,
    added: '塔罗、抽、今日、今天、每日、tarot、today、daily、draw、pull、reading',
    asked:
      /(?:card|tarot) (?:of|for) (?:the day|today)|(?:daily|today)s? (?:tarot|card)|yes or no (?:card|tarot)|tarot yes or no/,
  },
  {
    screen: 'tarot',
    at: { spread: 'three' },
    zh: '三张牌阵',
    en: 'Three cards',
    line: { zh: '过去、现在、未来各一张', en: 'One each for past, present and future' },
    words: `
      三张牌、三牌阵、圣三角、圣三角牌阵、时间之流、时间流牌阵、过去现在未来、
      three card、3 card、past present future、three card spread`,
    added: '塔罗、抽、牌阵、tarot、spread、reading',
  },
  {
    screen: 'tarot',
    at: { spread: 'celtic' },
    zh: '凯尔特十字',
    en: 'Celtic cross',
    line: { zh: '十张牌，照韦特书里的摆法', en: 'Ten cards, laid out as in Waite’s book' },
    words:
      '凯尔特、凯尔特十字牌阵、十字牌阵、十张牌、赛尔特十字、celtic、ten cards、ten card spread',
    added: '塔罗、牌阵、tarot、spread、reading',
    asked: /(?:凯|赛|塞|克)尔特|\bceltic\b/,
  },
  {
    screen: 'tarot',
    zh: '没有这种牌阵',
    en: 'No such spread',
    line: {
      zh: '有单张、三张和凯尔特十字三种',
      en: 'There are one card, three cards and the Celtic cross',
    },
    asked:
      /^(?!.*(?:单张|三|凯尔特|过去|时间|十字|一张|是非)).*(?:恋|爱|情|关系|星|选|马蹄|元素|年|[四五六七]).*牌阵|\b(?:horseshoe|relationship|love|career|year|yearly|zodiac|moon|decision|five card|seven card) (?:tarot )?spread\b/,
  },
];
