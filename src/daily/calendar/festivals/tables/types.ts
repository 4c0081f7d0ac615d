/** "modern" holds the public and memorial days, "international" what came from other countries. */
export type FestivalKind = 'traditional' | 'solarTerm' | 'modern' | 'international';

/** How a festival's date is found in a year. */
export type FestivalRule =
  | { type: 'solar'; month: number; day: number }
  /** A day of an ordinary lunar month, never of a leap month. */
  | { type: 'lunar'; month: number; day: number }
  /** The n-th weekday (0 is Sunday) of a Gregorian month. */
  | { type: 'nthWeekday'; month: number; weekday: number; n: number }
  | { type: 'term'; term: string }
  /** The day before 清明. */
  | { type: 'hanshi' }
  /** The last day of the lunar year. */
  | { type: 'chuxi' };

/** Where a poem can be read and compared. */
export interface PoemSource {
  site: '维基文库';
  /** The page's title, in the site's own (Traditional) characters. */
  page: string;
  /** Leads to that revision for good. */
  url: string;
  revision: number;
  license: '公有领域';
}

export interface FestivalPoem {
  title: string;
  author: string;
  /** Lines are parted by a line break, stanzas by an empty line. */
  text: string;
  source: PoemSource;
}

/** What the encyclopedia tells about one festival or solar term. */
export interface FestivalEntry {
  name: string;
  kind: FestivalKind;
  /** Other names for it; no two entries share one. */
  aliases: string[];
  /** The date in words. */
  when: string;
  /** One paragraph, 80 to 150 characters. */
  origin: string;
  /** 3 to 5 short phrases. */
  customs: string[];
  /** Up to 5 short phrases; none for public and memorial days. */
  foods: string[];
  /** One or two sentences of practical advice, 10 to 60 characters. */
  tips: string;
  poem?: FestivalPoem;
  /** Solar terms: the Sun's ecliptic longitude at the term, in degrees. */
  solarLongitude?: number;
  /** Solar terms: the names of the three pentads, in order. */
  phenology?: string[];
  /** Solar terms: the weather of the season, 20 to 40 characters. */
  climate?: string;
  /** Solar terms: everyday health advice, 25 to 50 characters. */
  wellness?: string;
  /** A solar term that is a traditional festival too. */
  alsoTraditional?: true;
}

/** A row of the built-in tables: the entry with the rule that dates it. */
export interface DatedFestival extends FestivalEntry {
  rule: FestivalRule;
}

/** The written part of a solar term; name, rule, longitude and pentads follow from the term. */
export interface SolarTermNote
  extends Pick<
    FestivalEntry,
    'aliases' | 'origin' | 'customs' | 'foods' | 'tips' | 'poem' | 'alsoTraditional'
  > {
  /** The usual Gregorian month and day. */
  approx: [month: number, day: number];
  climate: string;
  wellness: string;
}
