/*
 * Builds the search entries for fortune-telling, charts, name analysis and the old books. The
 * words for animals and star signs are made from the zodiac tables, so the pairing and dream
 * entries follow those tables by themselves. SIGNS_TOLD is made from them too and is the "unless"
 * of the entry for 八字合婚, since a question that tells signs or animals belongs to the pairings. In
 * that pattern the English names stand between word boundaries and the Chinese ones don't, because
 * \b in JavaScript knows only Latin letters, digits and the underscore. The names are in lower
 * case there and no flag ignores case, so it counts on lower-case text.
 */
import { nameIn } from '@/daily/calendar/englishNames';
import { ANIMALS, CONSTELLATIONS } from '@/daily/calendar/zodiac';
import type { BookId } from '@/lore/books/library';
import { RELATIVES_IN_ENGLISH } from '../../words/relatives';
import { yellowDays } from '../dayAnswers';
import { type Feature, row } from '../feature';

/**
 * The English animal names as one string, joined with 、 so that it can stand inside a longer word
 * list. Two entries take it: the pairing of animals, and dreams, where people name the animal that
 * they saw. In both it is among the added words. A change to ANIMALS or to the English names
 * reaches both at once.
 */
const ANIMAL_NAMES = ANIMALS.map((animal) => nameIn('en', animal)).join('、');
/**
 * The way people tell their own animal: 鼠 becomes 属鼠. The pairing entry lists these beside the
 * bare Chinese names and the English ones, so that all three ways of naming an animal are there.
 */
const ANIMAL_WORDS = ANIMALS.map((animal) => `属${animal}`).join('、');
/**
 * Three forms of each star sign: with 座, without it, and in English. 狮子 gives 狮子座、狮子 and then its
 * English name. The names in CONSTELLATIONS must therefore come without 座, or the first form would
 * have it twice. The outer join uses the same 、 as the inner template, so the result is one flat
 * list and can go straight into the words of the star-sign pairing.
 */
const SIGN_WORDS = CONSTELLATIONS.map(
  ({ name }) => `${name}座、${name}、${nameIn('en', name)}`,
).join('、');
/** Whoever tells the signs of two people asks about these. */
const SIGNS_TOLD = new RegExp(
  [
    '[属座]|生肖',
    '\\b(?:zodiac|signs?|animals?|names?)\\b',
    ...CONSTELLATIONS.map(({ name }) => name),
    ...[...ANIMALS, ...CONSTELLATIONS.map(({ name }) => name)].map(
      (name) => `\\b${nameIn('en', name).toLowerCase()}\\b`,
    ),
  ].join('|'),
);

/** Their titles stand here once more, because they otherwise come with the whole texts. */
const BOOKS: Readonly<Record<BookId, string>> = {
  ditiansui: '滴天髓',
  sanmingtonghui: '三命通会',
  yuanhaiziping: '渊海子平',
};

/** The old reckonings. */
export const LORE: readonly Feature[] = [
  // The very book comes before the room that it is in.
  ...Object.entries(BOOKS).map(([bookId, title]) =>
    row({ screen: 'books', at: { bookId }, zh: title, en: title }),
  ),
  row({
    screen: 'zeji',
    zh: '择日',
    en: 'Pick a date',
    answer: yellowDays,
    asked: /哪一?天.*(?:黄道|吉日|日子好)/,
    words: '黄道吉日、择吉、好日、开运、lucky',
    added: '日子、日期、办事',
    ofAnything: `
      吉日、好日子、哪天好、哪天合适、哪天适合、哪天吉利、择日、挑日子、选日子、看日子、
      lucky day、good day、auspicious`,
  }),
  row({
    screen: 'destiny',
    zh: '四柱排盘',
    en: 'Four Pillars',
    asked: [
      /\b(?:lack|lacking|missing) (?:water|fire|wood|metal|earth|an element)\b/,
      /适合.*(?:工作|行业|职业)/,
      /几岁.*结婚/,
      /什么时候能(?:结婚|脱单|发财|转运)|正缘/,
    ],
    called: '八字、四柱、大运、流年、流月、bazi',
    words: `
      生辰八字、算命、批八字、命盘、排盘、五行、缺什么、喜用神、十神、日主、运势、运程、财运、桃花运、桃花、
      事业运、官运、犯太岁、冲太岁、安太岁、太岁、命理、运气、生辰、
      ba zi、day master、ten gods、career、rich、wealth、chinese astrology、birth chart、fortune、
      eight characters、luck、destiny、five elements、element`,
    alone: '命',
    added: '出生、生日、输入、生肖、属相、命里、五行、分析、tell',
  }),
  row({
    screen: 'ziwei',
    zh: '紫微斗数',
    en: 'Zi Wei chart',
    called: '紫微',
    words: `
      紫薇、紫薇斗数、斗数、杀破狼、来因宫、十二宫、夫妻宫、财帛宫、官禄宫、迁移宫、疾厄宫、福德宫、田宅宫、
      子女宫、兄弟宫、父母宫、擎羊、陀罗、左辅、右弼、
      ziwei、zi wei、purple star`,
    added: '命盘、星盘、排盘、算命、命宫、主星、流年、流月、流日、大限、小限、运势、运程、四化',
  }),
  row({
    screen: 'reverse',
    zh: '四柱反推',
    en: 'Pillars → birth date',
    words: `
      反推、反查、四柱反查、八字反推、八字反查、反查出生、由八字查生日、八字查日期、四柱查日期、八字查生日、
      四柱查生日、干支查日期、
      reverse、pillars to date`,
    added: '年柱、月柱、日柱、时柱、四柱、八字、日期、生日、干支',
  }),
  row({
    screen: 'pairing',
    at: { tab: 'animal' },
    zh: '生肖配对',
    en: 'Animal pairing',
    words: `
      属相配对、生肖相合、六合、三合、相冲、六冲、犯冲、相害、六害、相刑、三刑、自刑、相破、六破、配对、配不配、
      相配、般配、最配、配什么、合不合、
      pairing、match、compatible、zodiac compatibility、get along`,
    added: `
      ${ANIMAL_WORDS}、${ANIMAL_NAMES}、${ANIMALS.join('、')}、生肖、属相、属、合适、
      zodiac`,
  }),
  row({
    screen: 'pairing',
    at: { tab: 'sign' },
    zh: '星座配对',
    en: 'Star-sign pairing',
    words:
      '星座速配、速配、配对、配不配、相配、般配、合不合、sign match、pairing、match、compatible、compare',
    added: `${SIGN_WORDS}、星座、合适、sign`,
  }),
  row({
    screen: 'natal',
    zh: '西洋星盘',
    en: 'Natal chart',
    words: `
      星盘、占星、本命盘、上升星座、月亮星座、太阳星座、宫位、相位、
      astrology、natal、birth chart、rising sign、moon sign、sun sign、ascendant`,
    alone: '上升、行星',
    asked: [
      /[水金火木土]星星座|整宫|宫位制|\b(?:mercury|venus|mars|jupiter|saturn) sign\b/,
      /\bwhole ?sign|\bhouse system|日月升/,
      /\bbig (?:three|3)\b/,
    ],
  }),
  row({
    screen: 'natal',
    at: { tab: 'transit' },
    zh: '行运盘',
    en: 'Transits',
    words: '行运、流年星盘、transit',
  }),
  row({
    screen: 'natal',
    at: { tab: 'synastry' },
    zh: '星盘合盘',
    en: 'Synastry',
    words: '合盘、比较盘、组合盘、composite chart',
  }),
  row({
    screen: 'kinship',
    zh: '亲戚称呼',
    en: 'Kinship titles',
    words: `
      亲戚、称呼、称谓、辈分、亲戚关系、叫什么、
      kinship、relative、${RELATIVES_IN_ENGLISH.join('、')}、younger、older、elder、family、do i call、to call`,
    ofAnything: '怎么称呼、叫我什么',
    added: 'chinese、in chinese',
  }),
  row({
    screen: 'books',
    zh: '古籍书房',
    en: 'Classics library',
    words: '古籍、书房、滴天髓、三命通会、渊海子平、子平、命书、古书、classics、old books',
    alone: '原文、经典、books',
  }),
  row({
    screen: 'tarot',
    zh: '塔罗牌',
    en: 'Tarot',
    words:
      '塔罗、抽牌、韦特、大阿尔卡那、小阿尔卡那、正位、逆位、牌阵、塔罗占卜、card、arcana、deck、rider waite',
    added: '每日、今日、运势、感情、daily',
  }),
  row({
    screen: 'hehun',
    zh: '八字合婚',
    en: 'Compatibility',
    unless: SIGNS_TOLD,
    asked: [
      /两个?人.*(?:命盘|八字)/,
      /对比.*(?:命盘|八字)/,
      /(?:我们?|我?俩)(?:[和跟与同].{1,5}|俩|两个?)?(?:八字|生辰|在一起)?[合配]/,
      /(?:我们?|我?俩).*(?:般配|合适|适合)(?=吗|$)/,
      /\b(?:i|me|my|we|us|our)\b.*\b(?:compatib\w*|match|suited|work out)/,
      /\b(?:right for (?:me|each other)|(?:meant|made) for)/,
      /\b(?:compatib\w*|match) (?:with|of|between)\b/,
    ],
    line: {
      zh: '填上两个人的生辰，看八字合不合',
      en: 'Enter both births to see how well two people go together',
    },
    words: '合婚、婚配、姻缘、缘分、合八字、合不合、配对、marriage match',
    alone: '感情、爱情、love、relationship',
    added: '八字、两个人、两人',
  }),
  row({
    screen: 'name',
    zh: '姓名测试',
    en: 'Name analysis',
    line: {
      zh: '填上想好的名字，看笔画和五格；不替人起名',
      en: 'Rates a name that you have thought of, by its strokes; it suggests none',
    },
    asked: [
      /[起取](?:个|什么|好)*名/,
      /\b(?:is|are) .*\bnames?\b.*\b(?:lucky|good)/,
      /name.*\b(?:lucky|luck)$/,
    ],
    words: `
      测名字、名字、姓名、测名、姓名测分、五格、三才、康熙笔画、笔画、小名、店名、测字、
      name test、chinese name`,
    alone: 'name',
    added: '好听、打分、几分、吉凶、公司、店',
    ofAnything: '起名、取名、改名',
  }),
  row({
    screen: 'qimen',
    zh: '奇门遁甲',
    en: 'Qi Men Dun Jia',
    words: '奇门、遁甲、九宫、八门、八神、qimen、qi men',
    added: '排盘',
  }),
  row({
    screen: 'classics',
    at: { tab: 'dream' },
    zh: '周公解梦',
    en: 'Dreams',
    words: '噩梦',
    alone: '梦',
    added: `
      ${ANIMAL_NAMES}、
      teeth、tooth、falling out、falling、flying、water、fire、dead、death、money、fish、cat、
      chased`,
    ofAnything: '解梦、做梦、梦见、梦到、dream、dreamt、nightmare',
  }),
  row({
    screen: 'classics',
    at: { tab: 'lot' },
    zh: '求签',
    en: 'Oracle lots',
    words: `
      解签、签文、签诗、关帝、关公、事业签、姻缘签、财运签、学业签、健康签、观音灵签、上上签、下下签、
      oracle lot、lot、fortune stick、temple lot、kau cim、kau chim、chien tung、guan di、guandi`,
    alone: '签',
    added: '庙、姻缘、事业、财运、健康、考试、工作、占卜',
    ofAnything: '求签、抽签、灵签',
  }),
  row({
    screen: 'classics',
    at: { tab: 'bone' },
    zh: '称骨',
    en: 'Bone weight',
    asked: /几斤|[命骨八字].*几两/,
    words: '骨重、称骨算命、称骨歌、几两、袁天罡',
    added: '重、命',
  }),
  row({
    screen: 'divination',
    at: { mode: 'liuyao' },
    zh: '六爻起卦',
    en: 'Six lines',
    line: {
      zh: '心里想着一件事，摇六次铜钱，看《周易》的卦怎么说',
      en: 'Think of a question, toss three coins six times, and read the I Ching’s hexagram',
    },
    asked: /丢.*[找算]|找不到了?$|失物|\blost my (?!phone)/,
    words: `
      起卦、摇卦、六爻、世应、算卦、占卜、卜卦、问卦、铜钱、纳甲、周易、易经、八卦、六十四卦、64卦、
      divination、yes or no、ask a question、iching、i ching、hexagram、coin、bagua`,
    alone: '卦',
  }),
  row({
    screen: 'divination',
    at: { mode: 'meihua' },
    zh: '梅花易数',
    en: 'Plum blossom',
    words: '梅花、数字起卦、时间起卦、体用、体用生克',
  }),
  row({
    screen: 'divination',
    at: { mode: 'xlr' },
    zh: '小六壬',
    en: 'Xiao Liu Ren',
    words: '六壬、掐指一算、大安、留连、速喜、赤口、空亡',
  }),
];
