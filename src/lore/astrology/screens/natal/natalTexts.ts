/*
 * Supplies the wording of the birth chart screens in Chinese and English, as two objects with the
 * same keys, so that a component can use an entry without asking which language is on. Fixed
 * labels are strings; what depends on a chart is a function that takes the chart's own objects.
 * Those objects already carry Chinese text, so zh entries often pass a field straight through,
 * while en entries work from ids and numbers or have the Chinese translated by englishChart and
 * englishKinds. The helpers below the object do the formatting that several entries share.
 */
import { pad2 } from '@/base/dates';
import { nameIn } from '@/daily/calendar/englishNames';
import type { AspectHit } from '@/lore/astrology/chart/aspects';
import type { ChartBody } from '@/lore/astrology/chart/chartBody';
import type { MoonRange } from '@/lore/astrology/chart/natalChart';
import type { AspectPattern, MutualReception } from '@/lore/astrology/chart/patterns';
import type { Profection, TimeLord } from '@/lore/astrology/chart/profection';
import type { HouseOverlay } from '@/lore/astrology/chart/synastry';
import type { Dignity, Sign, SignPosition } from '@/lore/astrology/chart/zodiac';
import { bodyName, kindName } from '@/lore/astrology/signs/englishKinds';
import {
  aspectMeaning,
  bodyTheme,
  houseTheme,
  patternMeaning,
  patternName,
  positionText,
} from './englishChart';

/**
 * A key added, renamed or dropped in one language has to change in the other too. The keys
 * badDate, noSuchDay and badTime are also the values that cast puts into a person's problem, and
 * the keys of tab are the values that the tool accepts for its tab.
 */
export const TEXTS = {
  zh: {
    intro:
      '把出生那一刻的太阳、月亮和八大行星排成本命盘（回归黄道、整宫制）。不知道几点出生也能排，只是没有上升点和宫位。',
    date: '出生日期',
    time: '出生时间（北京时间等当地钟表时间）',
    timeUnknown: '时间不详',
    city: '出生城市',
    cityPlaceholder: '搜索城市，如 杭州',
    go: '排星盘',
    badDate: '日期请按 1990-05-15 这样填',
    noSuchDay: '没有这一天，日期核对一下',
    badTime: '时间请按 14:30 这样填，或选「时间不详」',
    // An empty home leaves out the clause about the clocks, because the inner && then yields an
    // empty string. With 北京 the sentence goes: 没选城市：时间按北京的钟算，只排行星，不排上升与宫位.
    noCity: (home: string) =>
      `没选城市：${home && `时间按${home}的钟算，`}只排行星，不排上升与宫位`,
    utc: (instant: string) => `换算为世界时 ${instant}`,
    tabs: '星盘内容',
    tab: { natal: '本命盘', transit: '行运与小限', synastry: '合盘' },

    // The position brings its Chinese text along ready-made, so sign, degree and minute are needed
    // in English only.
    position: ({ text }: SignPosition) => text,
    body: ({ zh }: ChartBody) => zh,
    bodyTheme: ({ theme }: ChartBody) => theme,
    sign: (name: Sign) => `${name}座`,
    dignity: (name: Dignity) => name as string,
    aspect: ({ a, b, aspect, orb }: AspectHit) => `${a} ${aspect} ${b}（差 ${orb}°）`,
    // The order within the hit matters: a has to be the planet of the chosen day and b the one at
    // birth, or the sentence says the reverse.
    transitAspect: ({ a, b, aspect, orb }: AspectHit) =>
      `行运${a} ${aspect} 本命${b}（差 ${orb}°）`,
    // Here a belongs to the user and b to the other person.
    synastryAspect: ({ a, b, aspect, orb }: AspectHit) =>
      `你的${a} ${aspect} 对方${b}（差 ${orb}°）`,
    compositeAspect: ({ a, b, aspect, orb }: AspectHit) =>
      `组合${a} ${aspect} 组合${b}（差 ${orb}°）`,
    // The kind is a suffix put behind each name. Counts of 火 3 and 土 2 with the kind 象 give 火象 3
    // ·  土象 2.
    counts: (counts: Record<string, number>, kind: string) =>
      countsText(counts, (name) => `${name}${kind}`),
    aspectMeaning: ({ plain }: AspectHit) => plain,
    pattern: ({ name, bodies }: AspectPattern) => `${name}：${bodies.join(' · ')}`,
    patternMeaning: ({ plain }: AspectPattern) => plain,
    reception: ({ a, b }: MutualReception) => `守护星互溶：${a} ↔ ${b}`,
    receptionMeaning: ({ plain }: MutualReception) => plain,
    bodyName: (zh: string) => zh,
    overlay: ({ house, theme }: HouseOverlay) => `→ 第${house}宫（${theme}）`,
    houseTheme: (theme: string) => theme,
    big3: { sun: '太阳', moon: '月亮', rising: '上升' },
    unknown: '—',
    // Both ends of the range are finished Chinese strings. The clause that the Moon's sign can't
    // be settled is added only if the range crosses into another sign.
    moonRange: ({ from, to, crossesSign }: MoonRange) =>
      `时间不详：月亮这一天在 ${from} 到 ${to}${crossesSign ? '，跨了星座，月亮星座定不下来' : ''}。`,
    planets: '行星与庙旺状态',
    dignities: '入庙、耀升：行星在这个星座里得力；落陷、失势：施展不开。',
    retro: '逆行',
    house: (house: number) => `第${house}宫`,
    angles: '上升与天顶',
    ascendant: '上升点',
    midheaven: '天顶',
    houses: '宫位（整宫制）',
    patterns: '相位格局与互溶',
    aspects: '主要相位',
    balance: '元素与模式',

    transitDate: '看哪一天的行运与小限',
    profection: '流年小限法（古典年度宫位与主星）',
    yearHouse: ({ age, house, sign }: Profection) => `${age} 周岁 · 小限第${house}宫（${sign}座）`,
    yearTheme: ({ theme }: Profection) => `这一年的重心：${theme}`,
    yearLord: ({ symbol, zh }: TimeLord) => `这一年的主星：${symbol} ${zh}`,
    // The dignity may be missing. The filter takes it out before the join, so the line ends after
    // the house and not with a stray dot.
    lordAtBirth: ({ natalText, natalHouse, dignity }: TimeLord) =>
      [`本命落${natalText}`, `第${natalHouse}宫`, dignity].filter(Boolean).join(' · '),
    profectionNeedsAscendant: '填了出生时间和城市，才看得到这一年走到哪一宫、哪颗星是主星。',
    transitAspects: '行运行星 → 本命行星',
    transitPlanets: '这一天的行星（落在你本命的第几宫）',
    aspectKinds:
      '合相：两样拧成一股。三分相、六分相：合得来。四分相：顶着来，也顶出一股劲。对分相：各拉一头，要在中间找平衡。',
    noAspects: '没有哪两颗星成相位。',

    other: '对方的出生信息',
    modes: '合盘方式',
    mode: { synastry: '比较盘（双向对照）', composite: '组合盘（中点关系盘）' },
    synastryAspects: '你的行星 → 对方的行星',
    showAll: (count: number) => `看全部 ${count} 个相位 ›`,
    aInB: '你的行星落在对方的第几宫',
    bInA: '对方的行星落在你的第几宫',
    needAscendants: '两人都填了出生时间和城市，才看得了宫位落点。',
    compositeBig3: '关系盘（中点）',
    compositePlanets: '组合中点盘行星',
    compositeAspects: '组合中点盘内部相位',
    notes: {
      natal:
        '位置按天文推算；各颗星、各个宫位管什么，是西方占星的传统说法，拿来了解自己就好，不预示未来。',
      transit:
        '行运拿这一天的行星跟本命盘对照。碰到了哪颗星，西方占星就说那方面的事会多想一想；这是传统说法，不预示未来。',
      synastry:
        '合盘把两个人的星盘叠在一起看，是西方占星的传统做法。它不预示未来，也断不了两个人合不合适。',
      composite:
        '组合盘取两个人同一颗星之间的中点，连成一张盘。西方占星拿它看这段关系本身的样子，只供参考，不预示未来。',
      profection:
        '小限每过一个生日往后挪一宫，12 年转一圈。走到哪个星座，古时守护它的那颗星就是这一年的主星。',
    },
  },
  en: {
    intro:
      'Tropical zodiac, whole-sign houses. Without a birth time there is no Ascendant or houses.',
    date: 'Birth date',
    time: 'Birth time (local clock)',
    timeUnknown: 'Time unknown',
    city: 'Birthplace',
    cityPlaceholder: 'Search a city',
    go: 'Cast chart',
    badDate: 'Date like 1990-05-15',
    noSuchDay: 'There is no such day: check the date',
    badTime: 'Time like 14:30, or tick “time unknown”',
    noCity: (home: string) =>
      `No city: ${home && `the time is taken by the clocks of ${home}; `}planets only, no Ascendant or houses`,
    utc: (instant: string) => `UTC ${instant}`,
    tabs: 'Parts of the chart',
    tab: { natal: 'Natal', transit: 'Transits', synastry: 'Synastry' },

    // The minute is padded to two digits: 15 degrees and 5 minutes end in 15°05′, which can't be
    // misread as 50.
    position: ({ sign, degree, minute }: SignPosition) =>
      `${nameIn('en', sign)} ${degree}°${pad2(minute)}′`,
    // The id serves as the English name, so changing an id changes what the reader sees. The cast
    // widens it to a plain string, as in zh.
    body: ({ id }: ChartBody) => id as string,
    bodyTheme: ({ id }: ChartBody) => bodyTheme(id),
    sign: (name: Sign) => nameIn('en', name),
    // DIGNITIES is a const further down, so it may be read only inside the function, which runs
    // after the module has loaded. Reading it while TEXTS is being built would throw.
    dignity: (name: Dignity) => DIGNITIES[name],
    aspect: aspectText,
    transitAspect: aspectText,
    synastryAspect: aspectText,
    compositeAspect: aspectText,
    // Takes no kind, since English adds no suffix: kindName gets the bare Chinese name that is the
    // key of the count. A second argument meant for zh is simply ignored.
    counts: (counts: Record<string, number>) => countsText(counts, kindName),
    aspectMeaning,
    // The bodies of a pattern are Chinese names, so each goes through bodyName before they are
    // joined.
    pattern: (pattern: AspectPattern) =>
      `${patternName(pattern)}: ${pattern.bodies.map(bodyName).join(' · ')}`,
    patternMeaning,
    reception: ({ a, b }: MutualReception) => `Mutual reception: ${bodyName(a)} ↔ ${bodyName(b)}`,
    // One sentence does for every reception, because the text that the reception itself carries,
    // plain, is the one shown in Chinese.
    receptionMeaning: () =>
      'Each stands in a sign that the other rules: they look after each other.',
    bodyName,
    // The theme arrives in Chinese and is itself what houseTheme translates by; the house number
    // isn't used for that.
    overlay: ({ house, theme }: HouseOverlay) => `→ H${house} · ${houseTheme(theme)}`,
    houseTheme,
    big3: { sun: 'Sun', moon: 'Moon', rising: 'Rising' },
    unknown: '—',
    // positionText turns the Chinese position strings, which zh prints as they are, into English.
    moonRange: ({ from, to, crossesSign }: MoonRange) =>
      `Time unknown: the Moon ran from ${positionText(from)} to ${positionText(to)}${crossesSign ? ' and changed sign' : ''}.`,
    planets: 'Planets and dignities',
    dignities:
      'Domicile and exaltation: strong in that sign. Detriment and fall: weak in it. R: retrograde. H1 to H12: houses.',
    retro: 'R',
    house: (house: number) => `H${house}`,
    angles: 'Angles',
    ascendant: 'Ascendant',
    midheaven: 'Midheaven',
    houses: 'Houses (whole sign)',
    patterns: 'Aspect patterns and mutual receptions',
    aspects: 'Major aspects',
    balance: 'Elements and modes',

    transitDate: 'Transits and profections on',
    profection: 'Annual profection and lord of the year',
    yearHouse: ({ age, house, sign }: Profection) =>
      `Age ${age} · H${house}, ${nameIn('en', sign)}`,
    yearTheme: ({ theme }: Profection) => `What the year is about: ${houseTheme(theme)}`,
    // The lord is known by its Chinese name, which bodyName translates; the symbol is the same in
    // both languages.
    yearLord: ({ symbol, zh }: TimeLord) => `Lord of the year: ${symbol} ${bodyName(zh)}`,
    // A missing dignity stays falsy through the && instead of being looked up, and the filter then
    // drops it. With 入庙 and house 4 the line ends in H4 · domicile, without a dignity in H4.
    lordAtBirth: ({ natalText, natalHouse, dignity }: TimeLord) =>
      [`At birth in ${positionText(natalText)}`, `H${natalHouse}`, dignity && DIGNITIES[dignity]]
        .filter(Boolean)
        .join(' · '),
    profectionNeedsAscendant:
      'Enter the time and place of birth to see the house and the lord of the year.',
    transitAspects: 'Transit → natal',
    transitPlanets: 'Planets that day (in your natal houses)',
    aspectKinds:
      'Conjunction: the two pull together. Trine and sextile: they get on. Square: they rub against each other, and that sets things going. Opposition: each pulls its own way.',
    noAspects: 'No aspects are close enough.',

    other: 'Their birth data',
    modes: 'Kind of comparison',
    mode: { synastry: 'Side by side', composite: 'One chart of midpoints' },
    synastryAspects: 'Your planets → theirs',
    showAll: (count: number) => `All ${count} aspects ›`,
    aInB: 'Your planets in their houses',
    bInA: 'Their planets in your houses',
    needAscendants: 'To see the houses, enter the time and place of both births.',
    compositeBig3: 'Midpoints',
    compositePlanets: 'Planets at the midpoints',
    compositeAspects: 'Aspects between the midpoints',
    notes: {
      natal:
        'Where everything stood is astronomy. What signs, planets and houses stand for is Western tradition: a way to think about yourself, not a prediction.',
      transit:
        'The planets of this day are held against the birth chart. Where they meet one of its planets, tradition says its matters come to mind. It is no prediction.',
      synastry:
        'Two charts laid over each other, as Western astrologers do. It is tradition: it predicts nothing and judges no couple.',
      composite:
        'Each point lies halfway between the same planet of the two of you. Tradition reads it as the chart of the relationship; it is no prediction.',
      profection:
        'With every birthday the year moves on by one house; twelve years make a round. The old ruler of that house’s sign is lord of the year.',
    },
  },
};

/**
 * The keys are the very values the chart data uses, not labels, so they have to stay in Chinese.
 * The Record type makes the compiler ask for a translation of each Dignity. STRONG in rows.tsx
 * compares with two of the same strings.
 */
const DIGNITIES: Record<Dignity, string> = {
  入庙: 'domicile',
  耀升: 'exaltation',
  落陷: 'detriment',
  失势: 'fall',
};

/**
 * Builds on the ids, because a, b and aspect hold Chinese. It doesn't say whose planet is whose,
 * so the four en entries that share it leave that to the headings around them. Being a function
 * declaration it is hoisted, which is why TEXTS can refer to it directly although it stands above.
 */
function aspectText({ aId, bId, id, orb }: AspectHit): string {
  return `${aId} ${id} ${bId} (${orb}° off)`;
}

/**
 * Names come out in the order in which they were put into the record, so whoever counts decides
 * the order on screen. A count of 0 is printed like any other, and an empty record gives an empty
 * string.
 */
function countsText(counts: Record<string, number>, nameOf: (name: string) => string): string {
  return Object.entries(counts)
    .map(([name, count]) => `${nameOf(name)} ${count}`)
    .join('  ·  ');
}
