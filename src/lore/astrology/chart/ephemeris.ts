import {
  type AstroTime,
  Body,
  Ecliptic,
  EclipticGeoMoon,
  GeoVector,
  MakeTime,
  SiderealTime,
  SunPosition,
} from 'astronomy-engine';
import { BODIES, type BodyId } from './bodies';
import type { ChartBody } from './chartBody';
import { normalised } from './circle';
import { signOf } from './zodiac';

/** A body and how it moves. */
export interface MovingBody extends ChartBody {
  /** Degrees a day, negative while it seems to go back. */
  speed: number;
  retrograde: boolean;
}

const DAY = 86_400_000;
const DAYS_OF_A_CENTURY = 36_525;
const RADIAN = Math.PI / 180;

/** The bodies at an instant, as seen from the middle of the Earth. */
export function skyAt(instant: Date): MovingBody[] {
  const now = MakeTime(instant);
  const nextDay = MakeTime(new Date(instant.getTime() + DAY));
  return BODIES.map((body) => {
    const longitude = longitudeOf(body.id, now);
    const ahead = normalised(longitudeOf(body.id, nextDay) - longitude);
    const speed = ahead > 180 ? ahead - 360 : ahead;
    return { ...body, longitude, position: signOf(longitude), speed, retrograde: speed < 0 };
  });
}

/** Each by the true equinox of the date, so that they can be compared. */
export function longitudeOf(body: BodyId, time: AstroTime): number {
  if (body === 'Sun') return SunPosition(time).elon;
  if (body === 'Moon') return EclipticGeoMoon(time).lon;
  return Ecliptic(GeoVector(Body[body], time, true)).elon;
}

/** The mean tilt of the ecliptic. */
function obliquity({ tt }: AstroTime): number {
  return 23.439291 - 0.0130042 * (tt / DAYS_OF_A_CENTURY);
}

/** Where the ecliptic rises and where it culminates over a place. */
export function angles(
  time: AstroTime,
  latitude: number,
  longitude: number,
): { asc: number; mc: number } {
  const ramc = normalised(SiderealTime(time) * 15 + longitude);
  const [turn, tilt, height] = [ramc, obliquity(time), latitude].map((angle) => angle * RADIAN) as [
    turn: number,
    tilt: number,
    height: number,
  ];
  const mc = Math.atan2(Math.sin(turn), Math.cos(turn) * Math.cos(tilt));
  const asc = Math.atan2(
    Math.cos(turn),
    -(Math.sin(turn) * Math.cos(tilt) + Math.tan(height) * Math.sin(tilt)),
  );
  return { asc: normalised(asc / RADIAN), mc: normalised(mc / RADIAN) };
}
