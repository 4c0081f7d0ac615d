/*
 * Turns a question about the animals of the years or the sun signs into rows that answer it.
 * readSignQuestion sorts the text into one kind of question, or none, and answersTo passes it to
 * the function for that kind. Titles are made at once, while subtitle and open are functions whose
 * work waits until they are called. Years go through lunarYearIn where their first and last days
 * matter, and one that begins outside the calendar gives no row.
 */
import { addDays, type DateText, parseDate } from '@/base/dates';
import type { Lang } from '@/base/language/lang';
import { monthDay } from '@/base/language/shortDate';
import { type CalendarAt, open } from '@/core/navigation';
import { almanacOf } from '@/daily/calendar/almanac/dayAlmanac';
import { nameIn } from '@/daily/calendar/englishNames';
import { solarDateOf } from '@/daily/calendar/lunarLibrary';
import { zodiac } from '@/daily/calendar/screens/zodiac/tool';
import { signChangeText } from '@/daily/calendar/signChangeText';
import {
  ANIMALS,
  type Animal,
  CONSTELLATIONS,
  signChangeOn,
  yearsOfAnimal,
  zodiacOf,
} from '@/daily/calendar/zodiac';
import type { Sign } from '@/lore/astrology/chart/zodiac';
import { constellationInfo } from '@/lore/astrology/signs/constellationInfo';
import { animalPair, animalTable, TABLE_KINDS } from '@/lore/pairing/animals/animalPair';
import { TEXTS as PAIRING } from '@/lore/pairing/screens/zodiac/pairingTexts';
import { pairing } from '@/lore/pairing/screens/zodiac/tool';
import { signPair } from '@/lore/pairing/signs/signPair';
import { offendersOf } from '@/lore/pillars/readings/taiSui';
import { isInCalendar } from '../../tabs/calendar/calendarPlace';
import { dayName } from '../features/dayAnswers';
import { joined, type Search, type SearchQuery, type SearchResult } from '../result';
import { readSignQuestion, type SignQuestion } from '../signs/signQuestions';
import { TEXTS } from '../signs/signTexts';

const ASKED = 100;
/** Something else is said, too, that the app may not know: 天蝎座水逆. */
const MENTIONED = 34;
/**
 * Doubled in yearsUpTo when the years are fetched, since those too far ahead are dropped
 * afterwards.
 */
const YEARS_LISTED = 6;

/** Answers what people ask about the animals of the years and the sun signs, in the row itself. */
export const searchSigns: Search = (query) => {
  const asked = readSignQuestion(query.text, query.today);
  return asked ? answersTo(asked, query) : [];
};

/**
 * Picks one kind out of the union by its about field, so that each function below sees just the
 * fields that its kind of question has.
 */
type About<Kind> = Extract<SignQuestion, { about: Kind }>;

/**
 * There is no default on purpose of the types: with strict null checks, a new kind of question
 * without a case here fails to compile, as the function could then end without rows.
 */
function answersTo(asked: SignQuestion, query: SearchQuery): SearchResult[] {
  const { today, lang } = query;
  switch (asked.about) {
    case 'taiSui':
      return taiSui(asked, today, lang);
    case 'clash':
      return [clash(asked.date, query)];
    case 'change':
      return change(today, lang);
    case 'ownYear':
      return ownYear(asked.year, lang);
    case 'pair':
      return pair(asked, lang);
    case 'birth':
      return birth(asked, today, lang);
    case 'animal':
      return [animalRow(asked, today, lang)];
    case 'sign':
      return [signRow(asked, lang)];
  }
}

/** The lunar year that begins in a Gregorian one; null outside the calendar. */
function lunarYearIn(year: number) {
  // The first day of the first lunar month, which falls some weeks into the Gregorian year.
  const from = solarDateOf(year, 1, 1);
  if (!isInCalendar(from)) return null;
  // The year ends on the day before the next one begins: 2024 runs from 2024-02-10 to 2025-01-28,
  // as the next new year is 2025-01-29.
  return { ...zodiacOf(from), from, to: addDays(solarDateOf(year + 1, 1, 1), -1) };
}

/** Which animals offend a year, or whether one does: by itself, the present year is asked about, and the next. */
function taiSui({ year, animal }: About<'taiSui'>, today: DateText, lang: Lang): SearchResult[] {
  const t = TEXTS[lang];
  // Before the new year's day the old lunar year still counts: on 2025-01-10 this is 2024, so the
  // rows are for 2024 and 2025.
  const { lunarYear } = zodiacOf(today);
  return (year ? [year] : [lunarYear, lunarYear + 1]).flatMap((each) => {
    const found = lunarYearIn(each);
    if (!found) return [];
    const offenders = offendersOf(found.branch);
    const names = offenders.map((one) => nameIn(lang, one.animal)).join(t.listed);
    const all = t.offenders(each, found.animal, names);
    // An animal that doesn't offend the year isn't among the offenders. The empty list then tells
    // t.offends so, and the row still answers the question.
    const offences = offenders.find((one) => one.animal === animal)?.offences ?? [];
    // The page compares two animals, the first being the year's own. Without an animal in the
    // question, the second offender in the list takes the other place.
    const second = animal ?? offenders[1]?.animal;
    return [
      {
        key: `tai-sui-${each}`,
        score: ASKED,
        title: animal ? t.offends(each, { animal, offences }) : all,
        subtitle: () => (animal ? all : offenders.map(t.offender).join(t.parted)),
        open: () => open(pairing, { tab: 'animal', first: found.animal, second, table: true }),
      },
    ];
  });
}

function clash(date: DateText, query: SearchQuery): SearchResult {
  // Of chong, the title needs just the last character.
  const { chong, sha } = almanacOf(date);
  const t = TEXTS[query.lang];
  return {
    key: `clash-${date}`,
    score: ASKED,
    title: t.clash(dayName(date, query), chong.slice(-1)),
    subtitle: () => joined(date, t.side(sha)),
    open: () => open<CalendarAt>({ key: 'calendar' }, { date, part: 'almanac' }),
  };
}

/** The animal follows the lunar year, whatever the pillars of a chart do. */
function change(today: DateText, lang: Lang): SearchResult[] {
  // Counted from the lunar year, not the Gregorian one: on 2025-01-10 the lunar year is 2024, so
  // the next change is that of 2025, on 2025-01-29. Adding one to the Gregorian year would skip
  // it.
  const next = lunarYearIn(zodiacOf(today).lunarYear + 1);
  if (!next) return [];
  const t = TEXTS[lang];
  return [
    {
      key: 'animal-change',
      score: ASKED,
      title: t.change,
      subtitle: () => t.changeNext(next.from, next.animal),
      open: () => open(zodiac),
    },
  ];
}

function ownYear(year: number, lang: Lang): SearchResult[] {
  // The subtitle names the animal of the following year, so both years must be in the calendar, or
  // there is no row.
  const [now, next] = [lunarYearIn(year), lunarYearIn(year + 1)];
  if (!now || !next) return [];
  const t = TEXTS[lang];
  return [
    {
      key: `own-year-${year}`,
      score: ASKED,
      title: t.own(year, now.animal),
      subtitle: () => t.ownNext(year + 1, next.animal),
      open: () => open(zodiac, { animal: now.animal }),
    },
  ];
}

function pair({ tab, first, second }: About<'pair'>, lang: Lang): SearchResult[] {
  // Without a second animal or sign, both functions list the matches of the first. With two, they
  // give null for a pair that isn't known, and then no row is shown.
  const told = tab === 'animal' ? animalsTold(first, second, lang) : signsTold(first, second, lang);
  if (!told) return [];
  return [
    {
      key: `pair-${first}-${second ?? 'all'}`,
      score: ASKED,
      title: told.title,
      subtitle: () => told.text,
      open: () => open(pairing, { tab, first, second, table: !second }),
    },
  ];
}

function animalsTold(first: string, second: string | undefined, lang: Lang) {
  const t = PAIRING[lang];
  if (!second) {
    const table = animalTable(first);
    // The order of TABLE_KINDS decides which three relations fit into the row; the page that it
    // opens has the table.
    const told = TABLE_KINDS.slice(0, 3).map(
      (kind) => `${t.relation(kind)} ${t.named(table?.[kind] ?? [])}`,
    );
    return { title: TEXTS[lang].animalMatches(first), text: joined(...told) };
  }
  const found = animalPair(first, second);
  if (!found) return null;
  const reasons = t.animalTexts(first, second, found).reasons.map(({ text }) => text);
  // The verdict comes first, then the reasons for it.
  return { title: t.animalPair(first, second), text: joined(t.tones[found.tone], ...reasons) };
}

function signsTold(first: string, second: string | undefined, lang: Lang) {
  const t = PAIRING[lang];
  if (!second) {
    // A sign without an entry leaves both lists empty rather than failing.
    const { best = [], challenging = [] } = constellationInfo(first)?.compatible ?? {};
    const own = TEXTS[lang];
    // The names lose a final 座 before nameIn looks them up: 狮子座 becomes 狮子.
    const named = (signs: readonly string[]) =>
      signs.map((sign) => nameIn(lang, sign.replace(/座$/, ''))).join(own.listed);
    return {
      title: own.signMatches(first),
      text: joined(own.best(named(best)), own.hard(named(challenging))),
    };
  }
  const found = signPair(first, second);
  if (!found) return null;
  const reasons = t.signTexts(first, second, found).reasons.map(({ text }) => text);
  return { title: t.signPair(first, second), text: joined(t.tones[found.tone], ...reasons) };
}

/**
 * Gives up to two rows, the sign first and then the animal, as the question sets signOf, animalOf
 * or both.
 */
function birth(
  { date, year, animalOf, signOf, isOfAge }: About<'birth'>,
  today: DateText,
  lang: Lang,
): SearchResult[] {
  const t = TEXTS[lang];
  const rows: SearchResult[] = [];
  if (signOf) {
    const { constellation } = zodiacOf(signOf);
    // On the border of two signs, the year decides.
    const change = year && signChangeOn(signOf);
    rows.push({
      key: `sign-of-${signOf}`,
      score: ASKED,
      title: t.signOf(monthDay(lang, signOf), constellation),
      // On a day when the sign changes, the change itself is told, as the usual days of the sign
      // wouldn't settle it.
      subtitle: () => (change ? signChangeText(change, lang) : daysOfSign(constellation, lang)),
      open: () => open(zodiac, { sign: constellation }),
    });
  }
  // A full date decides the lunar year, as January and early February may belong to the one
  // before: 2000-01-20 lies before the new year of 2000-02-05, so it counts as 1999. Without a
  // full date, animalOf is taken as the lunar year itself.
  const found = animalOf && lunarYearIn(date && year ? zodiacOf(date).lunarYear : animalOf);
  if (found) {
    const { animal, ganZhiYear, lunarYear, from, to } = found;
    // The age reached in the present Gregorian year. Without a year of birth, the lunar year
    // stands in.
    const turning = parseDate(today).year - (year ?? lunarYear);
    // The traditional count is one at birth and goes up with the lunar year. For somebody born in
    // mid-1990, June 2024 gives turning 34 and counted 35.
    const counted = zodiacOf(today).lunarYear - lunarYear + 1;
    rows.push({
      key: `animal-of-${date ?? animalOf}`,
      score: ASKED,
      title: date && year ? t.bornOn(date, animal) : t.bornIn(animalOf, animal),
      // Ages are left out unless asked for, and also for this year and later ones, where turning
      // would be 0 or less.
      subtitle: () =>
        joined(isOfAge && turning > 0 && t.turning(turning, counted), t.span(ganZhiYear, from, to)),
      open: () => open(zodiac, { animal }),
    });
  }
  return rows;
}

function animalRow(
  { animal, isAll, isOfAge }: About<'animal'>,
  today: DateText,
  lang: Lang,
): SearchResult {
  const t = TEXTS[lang];
  return {
    key: `animal-${animal}`,
    score: isAll ? ASKED : MENTIONED,
    title: t.animal(animal),
    subtitle: () => {
      const { lunarYear } = zodiacOf(today);
      // Ages take no years ahead, as those would come out negative: in lunar 2024 the latest Horse
      // is 2014, age 10. Otherwise 11 years ahead are allowed, so the coming Horse year 2026 is
      // listed too. For the Dragon, 2024 itself is the latest, since 2036 is 12 years off.
      const years = yearsUpTo(animal, lunarYear, isOfAge ? 0 : ANIMALS.length - 1);
      return isOfAge
        ? t.ages(years.map((year) => lunarYear - year))
        : joined(t.years(years), t.animalWords(animal));
    },
    open: () => open(zodiac, { animal }),
  };
}

/** The last years of an animal, the latest first. */
const yearsUpTo = (animal: Animal, now: number, ahead: number): number[] =>
  yearsOfAnimal(animal, now, 2 * YEARS_LISTED)
    .filter((year) => year <= now + ahead)
    .reverse();

function signRow({ sign, isAll }: About<'sign'>, lang: Lang): SearchResult {
  const t = TEXTS[lang];
  return {
    key: `sign-${sign}`,
    score: isAll ? ASKED : MENTIONED,
    title: t.sign(sign),
    subtitle: () => joined(daysOfSign(sign, lang), t.signWords(sign as Sign)),
    open: () => open(zodiac, { sign }),
  };
}

function daysOfSign(sign: string, lang: Lang): string {
  const days = CONSTELLATIONS.find(({ name }) => name === sign);
  // A name that isn't in CONSTELLATIONS gives an empty text, not an error.
  return days ? `${monthDay(lang, days.from)} – ${monthDay(lang, days.to)}` : '';
}
