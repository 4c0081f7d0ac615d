import { MakeTime } from 'astronomy-engine';
import { utcInstant } from '@/base/clocks';
import type { DateText, TimeText } from '@/base/dates';
import { type AspectHit, innerAspects } from './aspects';
import { type ChartBody, HOUSE_THEMES, houseOf } from './chartBody';
import { angles, longitudeOf, type MovingBody, skyAt } from './ephemeris';
import {
  type AspectPattern,
  detectAspectPatterns,
  findMutualReceptions,
  type MutualReception,
} from './patterns';
import {
  type Dignity,
  dignityOf,
  elementOf,
  modeOf,
  SIGNS,
  type Sign,
  type SignElement,
  type SignMode,
  type SignPosition,
  signOf,
} from './zodiac';

interface NatalInput {
  date: DateText;
  /** Null when it isn't known: the chart is then cast for noon. */
  time: TimeText | null;
  /** Hours by which the clocks of the birthplace were ahead of UTC. */
  utcOffset: number;
  /** Degrees, north and east positive; null without a place. */
  lat: number | null;
  lon: number | null;
}

export interface ChartAngle {
  longitude: number;
  position: SignPosition;
}

interface ChartHouse {
  house: number;
  sign: Sign;
  theme: string;
}

/** The signs of Sun, Moon and ascendant; null where they can't be told. */
export interface BigThree {
  sun: Sign;
  moon: Sign | null;
  rising: Sign | null;
}

/** Where the Moon went on a birth day without a known hour. */
export interface MoonRange {
  from: string;
  to: string;
  crossesSign: boolean;
}

export interface NatalBody extends MovingBody {
  dignity: Dignity | null;
}

export interface NatalChart {
  input: NatalInput;
  utc: string;
  hourKnown: boolean;
  planets: NatalBody[];
  moonRange: MoonRange | null;
  ascendant: ChartAngle | null;
  midheaven: ChartAngle | null;
  houses: ChartHouse[] | null;
  aspects: AspectHit[];
  patterns: AspectPattern[];
  mutualReceptions: MutualReception[];
  /** How many bodies stand in signs of each element and mode. */
  elements: Record<SignElement, number>;
  modes: Record<SignMode, number>;
  big3: BigThree;
}

/** Throws for a text that isn't a date. The caller checks whether the day exists. */
export function natalChart(given: Pick<NatalInput, 'date'> & Partial<NatalInput>): NatalChart {
  const { date, utcOffset = 8, lat = null, lon = null } = given;
  if (!/^\d{4}-\d{2}-\d{2}$/.test(date)) throw new Error('date 应为 YYYY-MM-DD');
  const time = given.time || null;
  const instant = utcDate(date, time ?? '12:00', utcOffset);
  const { ascendant, midheaven } = (time && anglesAt(instant, lat, lon)) || NO_ANGLES;
  const planets = skyAt(instant).map((body) => ({
    ...body,
    dignity: dignityOf(body.id, body.position.sign),
    ...(ascendant && { house: houseOf(body.position, ascendant.position) }),
  }));
  const moonRange = time ? null : moonRangeOn(date, utcOffset);
  const certain = certainBodies({ planets, hourKnown: time !== null });
  const signAt = (index: number): Sign | null => planets[index]?.position.sign ?? null;
  return {
    input: { date, time, utcOffset, lat, lon },
    utc: instant.toISOString(),
    hourKnown: time !== null,
    planets,
    moonRange,
    ascendant,
    midheaven,
    houses: ascendant && housesFrom(ascendant.position),
    aspects: innerAspects(certain),
    patterns: detectAspectPatterns(certain),
    mutualReceptions: findMutualReceptions(certain),
    elements: tally(
      { 火: 0, 土: 0, 风: 0, 水: 0 },
      certain.map(({ position }) => elementOf(position)),
    ),
    modes: tally(
      { 基本: 0, 固定: 0, 变动: 0 },
      certain.map(({ position }) => modeOf(position)),
    ),
    big3: {
      sun: signAt(0) as Sign,
      moon: moonRange?.crossesSign ? null : signAt(1),
      rising: ascendant?.position.sign ?? null,
    },
  };
}

/** Leaves out the Moon of a birth without its hour, which may be anywhere within some 13 degrees. */
export function certainBodies<Body extends ChartBody>({
  planets,
  hourKnown,
}: {
  planets: readonly Body[];
  hourKnown: boolean;
}): readonly Body[] {
  return hourKnown ? planets : planets.filter(({ id }) => id !== 'Moon');
}

/** The instant at which a clock so far ahead of UTC shows a date and a time, which may be 8:10. */
export function utcDate(date: DateText, time: TimeText, utcOffset: number): Date {
  return new Date(utcInstant(date, time.padStart(5, '0')) - utcOffset * 3_600_000);
}

export function angleAt(longitude: number): ChartAngle {
  return { longitude, position: signOf(longitude) };
}

const NO_ANGLES = { ascendant: null, midheaven: null };

function anglesAt(
  instant: Date,
  lat: number | null,
  lon: number | null,
): { ascendant: ChartAngle; midheaven: ChartAngle } | null {
  if (!Number.isFinite(lat) || !Number.isFinite(lon)) return null;
  const { asc, mc } = angles(MakeTime(instant), Number(lat), Number(lon));
  return { ascendant: angleAt(asc), midheaven: angleAt(mc) };
}

function housesFrom({ index }: SignPosition): ChartHouse[] {
  return HOUSE_THEMES.map((theme, i) => ({
    house: i + 1,
    sign: SIGNS[(index + i) % 12] as Sign,
    theme,
  }));
}

function moonRangeOn(date: DateText, utcOffset: number): MoonRange {
  const [from, to] = ['00:00', '23:59'].map((time) =>
    signOf(longitudeOf('Moon', MakeTime(utcDate(date, time, utcOffset)))),
  ) as [SignPosition, SignPosition];
  return { from: from.text, to: to.text, crossesSign: from.index !== to.index };
}

function tally<Key extends string>(
  counts: Record<Key, number>,
  found: readonly Key[],
): Record<Key, number> {
  for (const key of found) counts[key] += 1;
  return counts;
}
