/*
 * Finds the places in a chapter that speak of a pillar, a stem, a month or a ten god. passagesIn
 * first gives each paragraph its index and the heading it stands under, then hands the same walk
 * to the rules one after another. A rule recognises its section by title or heading, reads the
 * wording with a pattern and checks it against the calendar, so that misprints and chance matches
 * drop out. The rules keep nothing between calls, and their results are joined in the order of
 * RULES.
 */
import {
  type Branch,
  GAN,
  GAN_WUXING,
  isStemBranch,
  type Stem,
  ZHI,
} from '@/daily/calendar/ganZhi';
import type { TenGod } from '@/lore/pillars/tenGods';
import type { ClassicsChapter } from '../library';
import type { Finding } from './passage';
import { branchAt, hourPillarOf, kindredStems, pillarAt, stemAt } from './pillars';

/** The paragraphs of a chapter with what a rule asks about them. */
interface Walk {
  title: string;
  paragraphs: readonly Read[];
}

/**
 * A paragraph as the rules see it. Its index is that in the whole chapter, so it stays right when
 * a rule works on a slice.
 */
interface Read {
  at: number;
  text: string;
  isHeading: boolean;
  /** The last heading, itself included. */
  heading: string;
}

type Rule = (walk: Walk) => Finding[];

/** The names that head a ten god in the books. */
export const TEN_GOD_HEADINGS: readonly [TenGod, string][] = [
  ['正官', '正官'],
  ['七杀', '七杀'],
  ['七杀', '七煞'],
  ['七杀', '偏官'],
  ['正印', '印绶'],
  ['偏印', '倒食'],
  ['正财', '正财'],
  ['偏财', '偏财'],
  ['食神', '食神'],
  ['伤官', '伤官'],
  ['比肩', '比肩'],
  ['劫财', '劫财'],
];

const STEM = `[${GAN.join('')}]`;
const BRANCH = `[${ZHI.join('')}]`;
/**
 * At least two pairs in a row make a list, so a single day named in a sentence is passed over.
 * Whether the pairs exist in the calendar is checked later.
 */
const LISTED_DAYS = new RegExp(`(${STEM}${BRANCH}[、，]?){2,}`, 'gu');
/** A stem before 日 is that of a day, unless an hour follows. */
const BEFORE_DAY = new RegExp(`(.?)(.)日(?!(${STEM}|${BRANCH}|已){1,2}时)`, 'gu');

/**
 * Compared after a leading 论 is taken off, so 论魁罡 and 魁罡 both count.
 */
const SPECIAL_DAYS = ['日刃', '日贵', '日德', '魁罡'];
const SIXTY_PILLARS = '释六十甲子性质吉凶';
const STEMS_OF_DAYS = '论天干阴阳生死';
const STEMS_IN_THE_SKY = '十干分配天文';
/**
 * Only the beginning of the heading, compared with startsWith; the other section names here must
 * match in full.
 */
const DAYS_IN_MONTHS = '论十二月支得日干吉';
const HIDDEN_STEMS = '论人元司事';
// biome-ignore format: one to each branch
const MONTHS: Readonly<Record<Branch, string>> = {
  子: '十一', 丑: '十二', 寅: '正', 卯: '二', 辰: '三', 巳: '四',
  午: '五', 未: '六', 申: '七', 酉: '八', 戌: '九', 亥: '十',
};

/** In their order: of two that find the same, the first counts. */
const RULES: readonly Rule[] = [
  tenGods,
  specialDays,
  hours,
  sixtyPillars,
  stemHeadings,
  stemsOfDays,
  stemsInTheSky,
  kindred,
  daysInMonths,
  hiddenStems,
  examplesOfTenGods,
];

/** The passages of a chapter that speak of a pillar, a stem, a month or a ten god. */
export function passagesIn({ title, paragraphs }: ClassicsChapter): Finding[] {
  // Stays empty until the first heading, so paragraphs before it belong to no section. The map
  // below must run in order, because each paragraph takes over the last heading seen.
  let heading = '';
  const read = paragraphs.map(({ kind, text }, at): Read => {
    const isHeading = kind === 'heading';
    if (isHeading) heading = text;
    return { at, text, isHeading, heading };
  });
  // Duplicates are kept here; the order of the rules is all that ranks them.
  return RULES.flatMap((rule) => rule({ title, paragraphs: read }));
}

/** 论正官, 正官论 or 正官说, over a chapter or a section. */
function tenGods({ title, paragraphs }: Walk): Finding[] {
  // The whole heading must match: 印绶论 gives 正印, while a longer heading that merely contains the
  // name gives nothing.
  const named = (heading: string) =>
    TEN_GOD_HEADINGS.find(([, name]) =>
      [`论${name}`, `${name}论`, `${name}说`].includes(heading),
    )?.[0];
  // A title that names a ten god stands for the whole chapter, hence the index -1 in its finding.
  const ofTitle = named(title);
  const wholeChapter = {
    topic: '十神' as const,
    paragraphIndex: -1,
    heading: title,
    matched: title,
  };
  return [
    ...(ofTitle ? [{ ...wholeChapter, key: ofTitle }] : []),
    ...headings(paragraphs, (text) => {
      const key = named(text);
      return key && [{ topic: '十神', key }];
    }),
  ];
}

/** Days that have a name of their own, listed in the passage about them. */
function specialDays({ title, paragraphs }: Walk): Finding[] {
  return paragraphs.flatMap(({ at, text, isHeading, heading }, index) => {
    // A chapter that starts with text instead of a heading has its title as the heading of that
    // first paragraph.
    const over = index === 0 && !isHeading ? title : heading;
    // Only the paragraph right after the heading is read, since later ones may list days for other
    // reasons.
    const isFirst = index === 0 || paragraphs[index - 1]?.isHeading;
    if (isHeading || !isFirst || !SPECIAL_DAYS.includes(over.replace(/^论/, ''))) return [];
    const runs = text.match(LISTED_DAYS) ?? [];
    const lists = runs.map((run) => run.replace(/[、，]/g, '').match(/../gu) ?? []);
    // One impossible pair rejects its whole run: 甲丑、丙寅，甲寅 gives nothing because 甲丑 is no pillar.
    // The next run is then tried.
    const days = lists.find((pairs) => pairs.every(isStemBranch)) ?? [];
    // Each day of the list shares one beginning, the first place where the first of them appears
    // in the text.
    return days.map((day) => ({
      ...{ topic: '日柱' as const, key: day, paragraphIndex: at, heading: over, matched: day },
      from: charactersBefore(text, text.indexOf(days[0] ?? '')),
    }));
  });
}

/** 六甲日甲子时断 heads the births in an hour, and lists them day by day. */
function hours({ paragraphs }: Walk): Finding[] {
  return paragraphs.flatMap(({ at, text, isHeading, heading }): Finding[] => {
    const [, day, hour = ''] = /^六(.)日(.{0,2})时断$/u.exec(heading) ?? [];
    // The heading may give the hour as a branch or as a full pillar; the last character is the
    // branch in both cases. With no hour, as in 六甲日时断, there is no branch and nothing is found.
    const [dayStem, branch] = [stemAt(day), branchAt([...hour].at(-1))];
    if (!dayStem || !branch) return [];
    // Worked out from the day's stem and the branch, so a misprinted hour stem in the heading does
    // no harm: 甲 with 巳 is 己巳.
    const hourPillar = hourPillarOf(dayStem, branch);
    if (isHeading) {
      const key = `${dayStem}日${hourPillar}时`;
      const found = { paragraphIndex: at, heading, matched: text };
      return [{ topic: '时柱', key, ...found, hourPillar, dayStems: [dayStem] }];
    }
    // The hour's stem is skipped by the single dot before its branch, so 甲子日已巳时 is still read as
    // 甲子 in the hour 巳.
    const [matched, stem, dayBranch, ofHour] = /^(.)(.)日.(.)时/u.exec(text) ?? [];
    const key = pillarAt(stem, dayBranch);
    // Under 六甲日 a line for 乙丑日 is dropped, as its stem is not the one in the heading.
    if (!matched || !key || stemAt(stem) !== dayStem || branchAt(ofHour) !== branch) return [];
    return [{ topic: '日柱', key, paragraphIndex: at, heading, matched, hourPillar }];
  });
}

/** The sixty pillars, each with its element and a note: 甲子金（…. */
function sixtyPillars({ paragraphs }: Walk): Finding[] {
  // The heading counts as standing under itself, so this finds the heading and the slice below
  // begins after it.
  const start = paragraphs.findIndex(({ heading }) => heading === SIXTY_PILLARS);
  if (start < 0) return [];
  const section = paragraphs.slice(start + 1);
  // The section ends at its closing words or at a heading that isn't shaped like a pillar's. 甲子金
  // as a heading therefore doesn't end it.
  const end = section.findIndex(
    ({ text, isHeading }) =>
      text.startsWith('右件六十甲子') ||
      (isHeading && !/^.{2}([木火土金水]|.{2}.{3})$/u.test(text)),
  );
  // With no such end the section runs to the end of the chapter. An element counts only before a
  // bracket or at the end of the text, which keeps out the same characters in running prose.
  return (end < 0 ? section : section.slice(0, end)).flatMap(({ at, text }) =>
    [...text.matchAll(/(.)(.)[木火土金水](?=（|$)/gu)].flatMap(
      ({ 0: matched, 1: stem, 2: branch, index }) => {
        const key = pillarAt(stem, branch);
        return key
          ? [
              {
                topic: '日柱' as const,
                key,
                paragraphIndex: at,
                heading: SIXTY_PILLARS,
                matched,
                from: charactersBefore(text, index),
              },
            ]
          : [];
      },
    ),
  );
}

/** 甲木, or two stems at once: 论甲乙. */
function stemHeadings({ title, paragraphs }: Walk): Finding[] {
  return headings(paragraphs, (text) => {
    const [stem, element] = [...text];
    const own = GAN.find((each) => each === stem);
    // Single stems count only in this chapter and only with their own element: 甲木 passes, 甲火
    // doesn't.
    if (title === '天干论' && own && text === own + GAN_WUXING[own] && element) {
      return [{ topic: '日干', key: own }];
    }
    // A pair needs 论 before it. A bare 甲乙 is left to the rule for kindred stems, which reads the
    // text below it.
    const both = text.startsWith('论') && kindredStems(text.slice(1));
    return both ? both.map((key) => ({ topic: '日干', key })) : undefined;
  });
}

/** Each stem has its paragraph, which begins with its name: 乙木. The first one stands in another. */
function stemsOfDays({ paragraphs }: Walk): Finding[] {
  const first = '甲木乃十干之首';
  return bodies(paragraphs, STEMS_OF_DAYS, ({ text }) => {
    const [letter, element] = [...text];
    const key = stemAt(letter);
    if (key && element === GAN_WUXING[key])
      return [{ key, matched: `${letter}${element}`, from: 0 }];
    // Searched for anywhere in the paragraph, because 甲 has no beginning of its own to go by.
    const from = text.indexOf(first);
    return from < 0 ? [] : [{ key: '甲', matched: first, from }];
  });
}

/** 丙为日, 巳土为云. */
function stemsInTheSky({ paragraphs }: Walk): Finding[] {
  return bodies(paragraphs, STEMS_IN_THE_SKY, ({ text }) => {
    const [matched, letter, element] = /^(.)([木火土金水]?)为/u.exec(text) ?? [];
    const key = stemAt(letter);
    // The element may be absent, as in 丙为日, but a wrong one rules the line out: 丁木为星 is dropped
    // because 丁 is fire.
    return matched && key && (!element || element === GAN_WUXING[key])
      ? [{ key, matched, from: 0 }]
      : [];
  });
}

/** Under 甲乙 each of the two is told apart: 甲木属阳, 乙木属阴. */
function kindred({ paragraphs }: Walk): Finding[] {
  return paragraphs.flatMap(({ at, text, isHeading, heading }) => {
    const both = kindredStems(heading);
    if (!both || isHeading) return [];
    return [...text.matchAll(/(.)([木火土金水])属[阴阳]/gu)].flatMap(
      ({ 0: matched, 1: letter, 2: element, index }) => {
        const key = stemAt(letter);
        // The stem must be one of the two in the heading, so 丙火属阳 under 甲乙 is ignored.
        return key && both.includes(key) && element === GAN_WUXING[key]
          ? [found({ at, heading }, { key, matched, from: index }, text)]
          : [];
      },
    );
  });
}

/** Month by month, what each day stem finds there; the month itself speaks for the stems not named. */
function daysInMonths({ paragraphs }: Walk): Finding[] {
  const start = paragraphs.findIndex(
    ({ text, isHeading }) => isHeading && text.startsWith(DAYS_IN_MONTHS),
  );
  if (start < 0) return [];
  const heading = paragraphs[start]?.text ?? '';
  const section = paragraphs.slice(start + 1);
  // Headings such as 寅月 belong to the section; the first heading of another shape closes it.
  const end = section.findIndex(({ text, isHeading }) => isHeading && !/^.月$/u.test(text));
  const months: { branch: Branch; month: Read; days: Finding[] }[] = [];
  for (const paragraph of end < 0 ? section : section.slice(0, end)) {
    const branch = /^.月$/u.test(paragraph.text) ? branchAt([...paragraph.text][0]) : undefined;
    const current = months.at(-1);
    if (branch) months.push({ branch, month: paragraph, days: [] });
    else if (current && !paragraph.isHeading) {
      // The paragraph must open with one stem, or two of one element, before 日. 丙丁戊己庚辛日 doesn't,
      // so it is skipped and its stems fall to the month itself.
      const matched = /^..?日/u.exec(paragraph.text)?.[0] ?? '';
      const dayStems = stemsOf(matched.replace('日', ''));
      if (dayStems.length === 0) continue;
      // Stems named later in the paragraph are added to those at its start. Filtering GAN puts
      // them in calendar order and removes repeats: 甲日建禄，乙日… gives 甲乙.
      current.days.push({
        ...{ topic: '月令', key: current.branch, paragraphIndex: paragraph.at, heading },
        matched: `${current.month.text}·${matched}`,
        dayStems: GAN.filter((stem) =>
          [...dayStems, ...stemsBeforeDay(paragraph.text)].includes(stem),
        ),
      });
    }
  }
  return months.flatMap(({ branch, month, days }) => {
    // With 甲乙 and 壬癸 named, 丙丁戊己庚辛 remain for the month as a whole. When all ten are named, the
    // month gets no finding of its own.
    const rest = GAN.filter((stem) => !days.some(({ dayStems }) => dayStems?.includes(stem)));
    const own = { paragraphIndex: month.at, heading, matched: month.text, dayStems: rest };
    return rest.length > 0 ? [...days, { topic: '月令' as const, key: branch, ...own }] : days;
  });
}

/** Which hidden stem rules in a month: 正月寅（…. */
function hiddenStems({ paragraphs }: Walk): Finding[] {
  return paragraphs
    .filter(({ heading, isHeading }) => heading === HIDDEN_STEMS && !isHeading)
    .flatMap(({ at, text }) =>
      [...text.matchAll(/(十[一二]|[正二三四五六七八九十])月(.)(?=（)/gu)].flatMap(
        ({ 0: matched, 1: month, 2: letter, index }) => {
          // The month's number has to agree with its branch: 二月寅 is dropped since 寅 is 正, while
          // 四月已 is read as 巳 and kept.
          const key = branchAt(letter);
          return key && MONTHS[key] === month
            ? [
                {
                  topic: '月令' as const,
                  key,
                  paragraphIndex: at,
                  heading: HIDDEN_STEMS,
                  matched,
                  from: charactersBefore(text, index),
                },
              ]
            : [];
        },
      ),
    );
}

/** 以甲为例, 见乙：为劫财. */
function examplesOfTenGods({ title, paragraphs }: Walk): Finding[] {
  // Carried from paragraph to paragraph until another example is named. A relation that comes
  // before the first example has no day stem to refer to and is dropped.
  let example: Stem | undefined;
  return paragraphs.flatMap(({ at, text }) => {
    example = stemAt(/以(.)为例/u.exec(text)?.[1]) ?? example;
    const [matched, name] = /见.：为([^、，。]+)/u.exec(text) ?? [];
    // Looks in both columns, so a ten god is recognised by its own name as well as by a heading:
    // 偏印 and 倒食 both give 偏印.
    const [key] = TEN_GOD_HEADINGS.find((names) => names.includes(name ?? '')) ?? [];
    if (!matched || !key || !example) return [];
    // An example is taken to hold for the stems of like parity: 甲 has place 0, which gives 甲丙戊庚壬.
    const parity = GAN.indexOf(example) % 2;
    return [
      {
        ...{ topic: '十神', key, paragraphIndex: at, heading: title, matched },
        dayStems: GAN.filter((_, place) => place % 2 === parity),
      },
    ];
  });
}

/** Findings that are headings. */
function headings(
  paragraphs: readonly Read[],
  keysOf: (text: string) => Pick<Finding, 'topic' | 'key'>[] | false | undefined,
): Finding[] {
  // A heading may yield several findings, one for each key; false or undefined from the callback
  // yields none.
  return paragraphs
    .filter(({ isHeading }) => isHeading)
    .flatMap(({ at, text }) =>
      (keysOf(text) || []).map((key) => ({
        ...key,
        paragraphIndex: at,
        heading: text,
        matched: text,
      })),
    );
}

interface StemMatch {
  key: Stem;
  matched: string;
  /**
   * Counted in string units as indexOf gives them; found turns it into characters.
   */
  from: number;
}

/** What the paragraphs under a heading say of stems. */
function bodies(
  paragraphs: readonly Read[],
  heading: string,
  matchesIn: (paragraph: Read) => StemMatch[],
): Finding[] {
  return paragraphs
    .filter((paragraph) => paragraph.heading === heading && !paragraph.isHeading)
    .flatMap((paragraph) =>
      matchesIn(paragraph).map((match) => found(paragraph, match, paragraph.text)),
    );
}

/**
 * Completes a match on a stem with its place. The topic is fixed, so only rules about day stems
 * may use it.
 */
function found(
  { at, heading }: Pick<Read, 'at' | 'heading'>,
  { key, matched, from }: StemMatch,
  text: string,
): Finding {
  const place = { paragraphIndex: at, from: charactersBefore(text, from) };
  return { topic: '日干', key, heading, matched, ...place };
}

/**
 * Excerpts are cut by whole characters, while string indexes count a rare character outside the
 * basic plane as two. After one such character, index 3 becomes 2.
 */
const charactersBefore = (text: string, index: number): number => [...text.slice(0, index)].length;

/** One stem, or two of one element. */
function stemsOf(text: string): readonly Stem[] {
  // 甲 gives one stem and 甲乙 two; 甲丙, of different elements, and an empty text give none.
  const one = [...text].length === 1 && stemAt(text);
  return one ? [one] : (kindredStems(text) ?? []);
}

/** The stems that stand before 日, unless they are part of a day's pillar or name an hour. */
function stemsBeforeDay(text: string): readonly Stem[] {
  // 乙巳日 gives nothing because it is a pillar, 甲乙日 gives both stems, and 乙日 after a comma gives 乙
  // alone.
  return [...text.matchAll(BEFORE_DAY)].flatMap(([, before = '', letter = '']) =>
    pillarAt(before, letter) ? [] : (kindredStems(before + letter) ?? stemsOf(letter)),
  );
}
