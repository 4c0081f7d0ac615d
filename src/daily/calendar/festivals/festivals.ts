/** The festival encyclopedia: which entry a name means, what it says, and when it falls. */

import { addDays, type DateText, nthWeekdayOf, parseDate, ymd } from '@/base/dates';
import { MODERN_DAYS } from '@/daily/calendar/festivals/tables/modern';
import { SOLAR_TERM_NOTES } from '@/daily/calendar/festivals/tables/solarTerms';
import { TRADITIONAL_FESTIVALS } from '@/daily/calendar/festivals/tables/traditional';
import type {
  DatedFestival,
  FestivalEntry,
  FestivalKind,
  FestivalRule,
} from '@/daily/calendar/festivals/tables/types';
import { dayInfo, JIE_QI_NAMES } from '../dayInfo';
import { jieQiTable, lunarDaysInMonth, pentadsOf, solarDateOf } from '../lunarLibrary';

export type { FestivalEntry, FestivalKind };

const FESTIVALS: readonly DatedFestival[] = [
  ...TRADITIONAL_FESTIVALS.map((row) => ({ ...row, kind: 'traditional' as const })),
  ...JIE_QI_NAMES.map(solarTermEntry),
  ...MODERN_DAYS,
];

const BY_NAME = new Map(FESTIVALS.map((entry) => [entry.name, entry]));
const BY_ALIAS = indexAliases();

/** The entry's own name for whatever people call it: "中秋" gives "中秋节"; null when unknown. */
export function resolveName(value: unknown): string | null {
  if (typeof value !== 'string') return null;
  const name = value.replace(/\s/g, '');
  if (BY_NAME.has(name)) return name;
  const alias = BY_ALIAS.get(name);
  if (alias) return alias;
  const variants = [`${name}节`, name.replace(/节$/, '')];
  return variants.find((variant) => BY_NAME.has(variant)) ?? null;
}

/** What the encyclopedia says, as a copy of the caller's own. */
export function festivalInfo(name: unknown): FestivalEntry | null {
  const found = entryOf(name);
  if (!found) return null;
  const { rule: _, ...entry } = found;
  return {
    ...entry,
    aliases: [...entry.aliases],
    customs: [...entry.customs],
    foods: [...entry.foods],
    ...(entry.phenology && { phenology: [...entry.phenology] }),
    ...(entry.poem && { poem: { ...entry.poem, source: { ...entry.poem.source } } }),
  };
}

/** How a festival finds its day in each year; null for an unknown name. */
export function festivalRule(name: unknown): FestivalRule | null {
  return entryOf(name)?.rule ?? null;
}

/** The entries' names in order; "traditional" takes the solar terms that are festivals too. */
export function festivalNames({ kind }: { kind?: FestivalKind } = {}): string[] {
  return FESTIVALS.filter(
    (entry) =>
      !kind || entry.kind === kind || (kind === 'traditional' && entry.alsoTraditional === true),
  ).map((entry) => entry.name);
}

/**
 * When a festival comes next, that very day included: "中秋" from 2025-10-07 on gives "2026-09-25".
 * Null for an unknown name.
 */
export function nextOccurrence(name: unknown, from: DateText): DateText | null {
  const entry = entryOf(name);
  if (!entry) return null;
  const { year, month, day } = parseDate(from);
  const start = ymd(year, month, day);
  // The last festivals of a lunar year fall in the next Gregorian one.
  for (let ruleYear = year - 1; ruleYear <= year + 2; ruleYear++) {
    const date = occurrenceIn(entry.rule, ruleYear);
    if (date && date >= start) return date;
  }
  return null;
}

/** The entries that fall on a date: festivals first, then its solar term. */
export function festivalsOnDate(date: DateText): string[] {
  const { festivals, jieQi } = dayInfo(date);
  const names = [...festivals, jieQi].map(resolveName);
  return [...new Set(names.filter((name) => name !== null))];
}

/** The date that a rule gives in a year: a lunar year for lunar rules, else a Gregorian one. */
function occurrenceIn(rule: FestivalRule, year: number): DateText | null {
  switch (rule.type) {
    case 'solar':
      return ymd(year, rule.month, rule.day);
    case 'nthWeekday':
      return nthWeekdayOf(year, rule.month, rule.weekday, rule.n);
    case 'term':
      return termDate(rule.term, year);
    case 'hanshi': {
      const qingming = termDate('清明', year);
      return qingming && addDays(qingming, -1);
    }
    case 'lunar':
      return solarDateOf(year, rule.month, rule.day);
    case 'chuxi':
      return solarDateOf(year, 12, lunarDaysInMonth(year, 12));
  }
}

function entryOf(name: unknown): DatedFestival | null {
  return BY_NAME.get(resolveName(name) ?? '') ?? null;
}

function termDate(term: string, year: number): DateText | null {
  return jieQiTable(year).find(({ name }) => name === term)?.date ?? null;
}

function solarTermEntry(name: string, place: number): DatedFestival {
  const note = SOLAR_TERM_NOTES[name];
  if (!note) throw new Error(`festivalInfo: nothing written about ${name}`);
  const { approx, ...texts } = note;
  const [month, day] = approx;
  const solarLongitude = (315 + 15 * place) % 360;
  return {
    name,
    kind: 'solarTerm',
    rule: { type: 'term', term: name },
    when: `公历约 ${month} 月 ${day} 日前后（太阳到达黄经 ${solarLongitude}°）`,
    solarLongitude,
    phenology: pentadsOf(name),
    ...texts,
  };
}

/** A name must lead to one entry only, so a table that breaks this is refused at once. */
function indexAliases(): Map<string, string> {
  const index = new Map<string, string>();
  for (const { name, aliases } of FESTIVALS) {
    for (const alias of aliases) {
      if (BY_NAME.has(alias) || index.has(alias)) {
        throw new Error(`festivalInfo: duplicate alias ${alias}`);
      }
      index.set(alias, name);
    }
  }
  return index;
}
