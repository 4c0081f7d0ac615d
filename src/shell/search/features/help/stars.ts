/*
 * Answers questions about tarot spreads, astrology and how far to believe them. Nearly all of it
 * is fixed text, with a spread or tab to open where one fits. The last row is worked out instead:
 * signsOfKind reads the kind of sign from the query and lists the signs that belong to it. That
 * row and the function share KIND, so what is recognised and what is read out can't drift apart.
 */
import { nameIn } from '@/daily/calendar/englishNames';
import { elementOf, modeOf, SIGNS, signOf } from '@/lore/astrology/chart/zodiac';
import { kindName } from '@/lore/astrology/signs/englishKinds';
import type { SearchQuery } from '../../result';
import type { Answer, Row } from '../feature';

/**
 * One group is filled in a match: 火象星座 gives 火 in the first, 固定宫 gives 固定 in the second, "water
 * signs" gives water in the third. Any new alternative needs its bare word in a capturing group,
 * and the others must stay (?:…). It has to stand above STARS, which reads it while being built.
 */
const KIND =
  /([火土风水])[象向]|(基本|固定|变动)(?:宫|星座)|\b(fire|earth|air|water|cardinal|fixed|mutable) signs?\b/;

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
    asked: [
      /准吗|可信|科学吗|迷信|靠谱|能信|灵[吗验]|真的吗/,
      /(?:星座|塔罗|占星|算命).*不准/,
      /^(?:is|are|how)\b.*\b(?:real|true|accurate|legit|fake|scientific|science|superstition|nonsense)$/,
      /\bdo(?:es)? (?:tarot|astrology|horoscopes?|any of this|this stuff) (?:really |actually )?work/,
    ],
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
      抽一张塔罗牌、每日一牌、今日一牌、单张、单张牌阵、一张牌、是非牌阵、
      one card、one card spread、single card、yes or no tarot`,
    added: '塔罗、抽、今日、今天、每日、tarot、today、daily、draw、pull、reading',
    asked: [
      /(?:card|tarot) (?:of|for) (?:the day|today)/,
      /(?:daily|today)s? (?:tarot|card)/,
      /[今每][天日].*塔罗/,
      /塔罗.*今[天日]/,
      /yes or no (?:card|tarot)|tarot yes or no/,
    ],
  },
  {
    screen: 'tarot',
    at: { spread: 'three' },
    zh: '三张牌阵',
    en: 'Three cards',
    line: { zh: '过去、现在、未来各一张', en: 'One each for past, present and future' },
    words: `
      三张牌、三牌阵、圣三角、圣三角牌阵、时间之流、时间流牌阵、过去现在未来、
      three card、3 card、past present future`,
    added: '塔罗、抽、牌阵、tarot、spread、reading',
  },
  {
    screen: 'tarot',
    at: { spread: 'celtic' },
    zh: '凯尔特十字',
    en: 'Celtic cross',
    line: { zh: '十张牌，照韦特书里的摆法', en: 'Ten cards, laid out as in Waite’s book' },
    words: '凯尔特、凯尔特十字牌阵、十字牌阵、十张牌、赛尔特十字、ten cards、ten card spread',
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
    unless: /单张|三|凯尔特|过去|时间|十字|一张|是非/,
    asked: [
      /(?:恋|爱|情|关系|星|选|马蹄|元素|年|[四五六七]).*牌阵/,
      /\b(?:horseshoe|relationship|love|career|year|yearly|zodiac|moon|decision|five card|seven card) (?:tarot )?spread\b/,
    ],
  },
  {
    screen: 'natal',
    at: { tab: 'transit' },
    zh: '没有土星回归的日期',
    en: 'No date of a Saturn return',
    line: {
      zh: '大约在 29 岁和 58 岁；在「行运与小限」里选一天，看土星走到哪里',
      en: 'It comes at about 29 and 58. Pick a day under “Transits” to see where Saturn stands',
    },
    asked: /[土木]星(?:的)?(?:回归|返照)|\b(?:saturns?|jupiters?) returns?\b/,
  },
  {
    screen: 'natal',
    zh: '星盘里没有这些',
    en: 'Not in the chart',
    line: {
      zh: '有太阳、月亮、八大行星、上升和天顶，用回归黄道和整宫制；另有行运、小限和合盘',
      en: 'It has the Sun, the Moon, the planets and the angles, by the tropical zodiac and whole signs',
    },
    asked: [
      /[南北]交点|凯龙|莉莉丝|[婚谷智灶]神星|福点|宿命点/,
      /\b(?:(?:north|south|lunar|true) nodes?|chiron|lilith|juno|ceres|vesta|pallas|part of fortune|vertex)\b/,
      /推运|次限|三限|[日月]返|返照盘|\bprogress(?:ed|ions?)\b|\b(?:solar|lunar) returns?\b/,
      /蛇夫|十三星座|恒星黄道|印度占星|普拉西德/,
      /\b(?:ophiuchus|sidereal|vedic|placidus|13(?:th)? ?signs?)\b/,
    ],
  },
  {
    screen: 'zodiac',
    zh: '星座的分类',
    en: 'Signs of a kind',
    answer: signsOfKind,
    asked: KIND,
  },
];

/** 火象星座, "is scorpio a water sign" */
function signsOfKind({ text, lang }: SearchQuery): Answer | null {
  // The first entry of a match is the whole text and unused groups are undefined, so both are
  // dropped. "is scorpio a water sign" gives "water sign", undefined, undefined, "water", which
  // leaves water.
  const [kind] = (KIND.exec(text) ?? []).slice(1).filter(Boolean);
  // Only the position in SIGNS counts here, so that list must run in zodiac order from 0°. The
  // result keeps the same order.
  const signs = SIGNS.filter((_, index) => {
    // A sign spans 30 degrees, so this is where it begins: index 3 gives 90.
    const place = signOf(30 * index);
    // Element and mode can share one test because no word in KIND names both. The English name is
    // lowered to suit KIND, which has lower case only.
    return [elementOf(place), modeOf(place)].some((each) =>
      [each, kindName(each).toLowerCase()].includes(kind ?? ''),
    );
  });
  // An element yields three signs and a mode four.
  return { line: signs.map((sign) => nameIn(lang, sign)).join(lang === 'zh' ? '、' : ', ') };
}
