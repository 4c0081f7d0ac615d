/*
 * Answers questions about tarot cards and birth charts with two separate readers, whose rows are
 * put one after the other. Each takes the names it knows out of the text and looks at the rest:
 * words that don't belong to its subject mean no rows, unless the text plainly speaks of cards.
 * chart then tries its kinds of question in a fixed order, from the most particular to a planet or
 * angle by itself. The functions ending in Told give a title and a text, which row makes into a
 * result that opens the birth chart.
 */
import { parseDate, ymd } from '@/base/dates';
import { capitalized } from '@/base/language/capitalized';
import type { Lang } from '@/base/language/lang';
import { open } from '@/core/navigation';
import { type Aspect, wordsOf } from '@/lore/astrology/chart/aspects';
import { HOUSE_THEMES } from '@/lore/astrology/chart/chartBody';
import { skyAt } from '@/lore/astrology/chart/ephemeris';
import { noonOf, PLANETS, retrogradesFrom } from '@/lore/astrology/chart/retrograde';
import { type Point, skyNamed } from '@/lore/astrology/chart/skyNames';
import { dignityOf, type Sign } from '@/lore/astrology/chart/zodiac';
import { TEXTS as NATAL } from '@/lore/astrology/screens/natal/natalTexts';
import { natal } from '@/lore/astrology/screens/natal/tool';
import { TEXTS as TAROT } from '@/lore/astrology/screens/tarot/tarotTexts';
import { tarot } from '@/lore/astrology/screens/tarot/tool';
import { CONSTELLATION_TABLE } from '@/lore/astrology/signs/signs';
import { cardsNamed } from '@/lore/astrology/tarot/cardNames';
import { TAROT as TAROT_DECK } from '@/lore/astrology/tarot/deck';
import { meaningOf } from '@/lore/astrology/tarot/draws';
import { signsNamed } from '@/lore/pairing/signNames';
import { askedYear } from '../days/askedYear';
import { figuresApart } from '../days/englishDates';
import { joined, type Search, type SearchQuery, type SearchResult } from '../result';
import { TEXTS as SIGNS } from '../signs/signTexts';
import { TEXTS } from '../signs/starTexts';
import { normalize } from '../words/normalize';
import { asksMeaning } from '../words/questions';
import { has, said, saysOnly } from '../words/said';

const ASKED = 100;
/** 月亮 and "strength" are cards, too, but mostly something else. */
const PERHAPS = 60;
/** Mercury goes back three times a year. */
const TIMES = 3;

/** What people say of a card that they ask about. */
const OF_CARDS = said(
  '塔罗|韦特|牌[面意]?|抽[到中了]*|代表|寓意|解[读释]|感情|爱情|事业|工作|财运|学业|健康|复合',
  [
    'tarot|cards?|arcana|drew|drawn?|got|gets?|pull(?:ed)?|reading',
    'love|career|money|feelings?|advice|bad|scary|interpretation|combination|combined',
  ].join('|'),
);

/** Whatever else is said, the cards are meant. */
const DRAWN = /塔罗|抽[到中]|\b(?:tarot|drew|pulled)\b/;

/** What people say around the planets and houses of a chart. */
const OF_CHARTS = said(
  [
    '占星|星盘|本命盘?|星座|座|宫位|相位|行星|[落入]|位于',
    '注意|影响|代表|管什么|性格|感情|[男女]生?|人|几次|时间表?|日期',
  ].join('|'),
  [
    'astrolog\\w*|natal|chart|placements?|placed|sign|house|planets?|aspects?|transits?',
    'personality|traits?|m[ae]n|wom[ae]n|people|person',
    'currently|right|now|today|tonight|still|next|over|where|dates?|times?|finish(?:es)?|begins?|starts?|ends?',
  ].join('|'),
);
/**
 * Allowed in what is left of the text, because retrograde questions may name a year, which
 * askedYear reads later.
 */
const YEAR = /\d{4}年?/;
/** Whoever asks for their moon sign wants a chart, unless it is today's. */
const SIGN_ASKED = /星座|什么座|哪个?座|\bsign\b|\bwhere\b/;
const NOW = /今天|现在|\b(?:now|today|currently|tonight)\b/;
/**
 * Used twice in chart: to let these words pass in the rest, and to tell a question about a ruler
 * from a sign that is merely named.
 */
const RULER = /守护[星神]?|主宰星?|\brule[rsd]*\b|\bruling\b/;

/** The cards of the tarot, and what a birth chart is made of, with what the app says of them. */
export const searchStars: Search = (query) => [...cards(query), ...chart(query)];

/** Slips in these are mended. */
searchStars.names = [
  ...TAROT_DECK.cards.flatMap(({ nameEn, nameZh }) => [nameEn, nameZh]),
  ...PLANETS.flatMap(({ id, zh }) => [id, zh]),
].map(normalize);

function cards({ text, lang }: SearchQuery): SearchResult[] {
  // reversed has three states: true, false for upright, and null where the text doesn't say. Hence
  // the comparisons with null below.
  const { cards, reversed, rest } = cardsNamed(figuresApart(text));
  const isCard = reversed !== null || DRAWN.test(text);
  // A card of a suit can hardly mean anything else, so its name is enough. 月亮 alone scores 60, but
  // 100 once 塔罗 or a word from OF_CARDS is there.
  const isPlain = isCard || cards.some(({ suit }) => suit) || has(rest, OF_CARDS);
  // Once the cards are surely meant, other words may say anything; otherwise one unknown word
  // rules the cards out.
  if (!isCard && !saysOnly(rest, OF_CARDS)) return [];
  const t = TAROT[lang];
  return cards.map((card) => ({
    key: `card-${card.id}`,
    score: isPlain ? ASKED : PERHAPS,
    title: joined(t.cardName(card), reversed !== null && (reversed ? t.reversed : t.upright)),
    subtitle: () => {
      // The flag means reversed, as in the calls below: false reads the upright meaning.
      const told = (way: boolean) => `${t.meaning(meaningOf(card, way))}`;
      if (reversed !== null) return told(reversed);
      // Where the question doesn't say which way up, both meanings are told, the upright one
      // first.
      return `${told(false)}\n${t.reversed}${TEXTS[lang].colon}${told(true)}`;
    },
    open: () => open(tarot, { card: card.id }),
  }));
}

type Body = Exclude<Point, string>;

/**
 * The order of the checks matters: each one returns, and the later ones rely on what the earlier
 * ones have ruled out.
 */
function chart(query: SearchQuery): SearchResult[] {
  const { lang } = query;
  const text = figuresApart(query.text);
  const { points, aspect, house, isRetrograde, rest: others } = skyNamed(text);
  // Signs are looked for only in what skyNamed left over, so a word already taken for a planet or
  // house isn't read twice.
  const { signs, rest } = signsNamed(others);
  const [point, other] = points;
  const [sign] = signs as Sign[];
  if (!saysOnly(rest, OF_CHARTS, RULER, YEAR)) return [];
  // Comes before the check for a point, as a question may ask which planets go back without naming
  // one.
  if (isRetrograde) return retrograde(point, query);
  if (aspect) return [row(ASKED, ...aspectTold(aspect, points, lang))];
  if (house) return [row(ASKED, ...houseTold(house, point, lang))];
  // Points and signs are matched by their order: with the sun and Leo, then the moon and Pisces,
  // two rows come out. With unequal numbers nobody can tell which belongs to which, and the checks
  // below take over.
  if (point && points.length === signs.length) {
    return points.map((each, index) => row(ASKED, ...signTold(each, signs[index] as Sign, lang)));
  }
  // From here on a sign has no point that fits it, so it counts only if its ruler is asked for.
  if (sign) return !point && RULER.test(text) ? [row(ASKED, ...rulerTold(sign, lang))] : [];
  // Two points without an aspect, house or signs ask nothing that can be answered here.
  if (!point || other) return [];
  if (SIGN_ASKED.test(text)) return NOW.test(text) ? signNow(point, query) : [];
  // A planet's name alone may mean something else and scores 60; with a word from OF_CHARTS, such
  // as 性格, it scores 100.
  const isPlain = has(rest, OF_CHARTS);
  return [row(isPlain ? ASKED : PERHAPS, nameOf(point, lang), themeOf(point, lang))];
}

type Told = readonly [title: string, text: string];

/**
 * The key is made from the title, so rows shown together need different titles. Without a tab, the
 * chart opens as it does by itself.
 */
const row = (score: number, title: string, text: string, tab?: 'transit'): SearchResult => ({
  key: `star-${title}`,
  score,
  title,
  subtitle: () => text,
  open: () => open(natal, { tab }),
});

/**
 * A point is either a body, which is an object, or an angle, which is a plain string such as
 * 'ascendant'. The other functions use this before they read an id.
 */
const isBody = (point: Point | undefined): point is Body => typeof point === 'object';

const nameOf = (point: Point, lang: Lang): string =>
  isBody(point) ? NATAL[lang].bodyName(point.zh) : NATAL[lang][point];

/** The angles stand for what their houses do. */
function themeOf(point: Point, lang: Lang): string {
  const t = NATAL[lang];
  if (isBody(point)) return t.bodyTheme(point);
  // The list starts at 0, so 0 is the first house, for the ascendant, and 9 the tenth, for the
  // other angle.
  return capitalized(t.houseTheme(HOUSE_THEMES[point === 'ascendant' ? 0 : 9]));
}

function signTold(point: Point, sign: Sign, lang: Lang): Told {
  const t = NATAL[lang];
  // Angles have no dignity; false here leaves that part out of the text.
  const dignity = isBody(point) && dignityOf(point.id, sign);
  return [
    TEXTS[lang].inSign(nameOf(point, lang), t.sign(sign)),
    joined(
      themeOf(point, lang),
      SIGNS[lang].signWords(sign),
      dignity && explained(t.dignity(dignity), t.dignities, lang),
    ),
  ];
}

/** Where a body stands today. */
function signNow(point: Point, { lang, today }: SearchQuery): SearchResult[] {
  // The sky is taken at noon of the day. An angle finds no body here and so gives no row.
  const body = skyAt(noonOf(today)).find(({ id }) => isBody(point) && id === point.id);
  if (!body) return [];
  const title = TEXTS[lang].inSign(nameOf(point, lang), NATAL[lang].sign(body.position.sign));
  return [row(ASKED, title, joined(today, NATAL[lang].position(body.position)), 'transit')];
}

function houseTold(house: number, point: Point | undefined, lang: Lang): Told {
  const t = TEXTS[lang];
  // Houses are counted from 1, the list from 0. A number beyond the list gives an empty theme.
  const theme = capitalized(NATAL[lang].houseTheme(HOUSE_THEMES[house - 1] ?? ''));
  return point
    ? [t.inHouse(nameOf(point, lang), house), joined(themeOf(point, lang), theme)]
    : [t.house(house), theme];
}

function aspectTold(aspect: Aspect, points: readonly Point[], lang: Lang): Told {
  const t = TEXTS[lang];
  const name = t.aspect(aspect);
  const meaning = explained(name, NATAL[lang].aspectKinds, lang);
  const [a, b] = points;
  // Without two bodies there is no pair to speak of, so the aspect itself is told, with its angle.
  if (!isBody(a) || !isBody(b)) return [capitalized(name), `${aspect.angle}° · ${meaning}`];
  const together = { aId: a.id, bId: b.id, plain: wordsOf(a, b) };
  return [
    t.between(nameOf(a, lang), nameOf(b, lang), name),
    joined(NATAL[lang].aspectMeaning(together), meaning),
  ];
}

/** What the page of the chart says of a kind, where it explains all of them in a few sentences. */
function explained(name: string, all: string, lang: Lang): string {
  // Only the sentence is put in lower case, so name has to be in lower case already to be found.
  // The first sentence that has it wins.
  const sentence = all.split(/[。；]|\. /).find((each) => each.toLowerCase().includes(name)) ?? '';
  // Drops what stands before the first colon, as name takes its place. From "A trine: things flow.
  // A square: things rub." the name "trine" keeps "things flow".
  return `${name}${TEXTS[lang].colon}${sentence.replace(/^.*?[：:] ?/, '').replace(/\.$/, '')}`;
}

function rulerTold(sign: Sign, lang: Lang): Told {
  const t = TEXTS[lang];
  const { modern, traditional } = CONSTELLATION_TABLE[sign].rulers;
  const { sign: signName, bodyName } = NATAL[lang];
  // Some signs have a traditional ruler besides the modern one; the others get an empty text.
  return [
    t.ruler(signName(sign), bodyName(modern)),
    traditional ? t.formerly(bodyName(traditional)) : '',
  ];
}

function retrograde(point: Point | undefined, query: SearchQuery): SearchResult[] {
  const { text, lang, today } = query;
  const t = TEXTS[lang];
  if (!point) {
    // Without a planet in the question, the answer is whichever bodies go back today.
    const back = skyAt(noonOf(today)).filter((body) => body.retrograde);
    return [
      row(ASKED, t.goBack(back.map(({ zh }) => NATAL[lang].bodyName(zh))), t.meaning, 'transit'),
    ];
  }
  // Compared by identity, so the point must be the very object in PLANETS. Angles and other bodies
  // give no row.
  const planet = PLANETS.find((each) => each === point);
  if (!planet) return [];
  const name = nameOf(planet, lang);
  const year = askedYear(text, today);
  const isOther = year !== null && year !== parseDate(today).year;
  // For another year the search starts on its first of January, otherwise today.
  const times = retrogradesFrom(planet.id, isOther ? ymd(year, 1, 1) : today, TIMES);
  const [next] = times;
  // Dates are texts with the year first, so they compare in order of time. A first period that has
  // begun by today is the one going on.
  const isNow = next && next.from <= today;
  // Asked about 2026, a first period that begins in 2027 means none in that year. The result is
  // used only where isOther holds, so a year of null does no harm.
  const inYear = next && next.from <= `${year}-12-31` ? t.inYear : t.notInYear;
  const now = isNow ? t.goesBack(name, next.to) : t.goesAhead(name);
  const told = joined(asksMeaning(text) && t.meaning, t.times(times));
  return [row(ASKED, isOther ? inYear(name, year) : now, told, 'transit')];
}
