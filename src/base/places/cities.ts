import cityCoordinates from './cityCoordinates.json';
import cityGroups from './cityGroups.json';

export interface City {
  /** The Chinese name; no two cities share one. */
  name: string;
  /** A province, or the part of the world. */
  region: string;
  /** Degrees, east positive. */
  lon: number;
  /** Degrees, north positive. */
  lat: number;
  /** Standard offset from UTC in hours, without daylight saving. */
  utc: number;
  /** Other names: lower-case Latin ones, or the Chinese name of the prefecture. */
  aliases?: string[];
}

interface CityGroup {
  region: string;
  utc: number;
  cities: [name: string, ...aliases: string[]][];
}

const COORDINATES: Record<string, number[]> = cityCoordinates.coordinates;

/**
 * The cities that the app knows: China's, province by province, then the world's. The names are
 * kept by hand in cityGroups.json; scripts/data/cities.ts finds their coordinates in GeoNames.
 */
export const cityDb: readonly City[] = (cityGroups as CityGroup[]).flatMap(
  ({ region, utc, cities }) =>
    cities.map(([name, ...aliases]) => {
      const [lon, lat] = COORDINATES[name] as [lon: number, lat: number];
      return { name, region, lon, lat, utc, ...(aliases.length > 0 && { aliases }) };
    }),
);
