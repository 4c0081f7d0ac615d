import cityCoordinates from './cityCoordinates.json';
import cityGroups from './cityGroups.json';

export interface City {
  /** The Chinese name, by which records keep the city; no two cities share one. */
  name: string;
  /** The name in Latin letters, which two cities may share: 福州 and 抚州 are both Fuzhou. */
  latin: string;
  /** A province, or the part of the world. */
  region: string;
  latinRegion: string;
  /** Degrees, east positive. */
  lon: number;
  /** Degrees, north positive. */
  lat: number;
  /** Standard offset from UTC in hours, without daylight saving. */
  utc: number;
  /** By which the city is also found: older names, or the Chinese one of the prefecture. */
  aliases: string[];
}

interface CityGroup {
  region: string;
  latin: string;
  utc: number;
  cities: [name: string, latin: string, ...aliases: string[]][];
}

const COORDINATES: Record<string, number[]> = cityCoordinates.coordinates;

/**
 * The cities that the app knows: China's, province by province, then the world's. The names are
 * kept by hand in cityGroups.json; scripts/data/cities.mts finds their coordinates in GeoNames.
 */
export const cityDb: readonly City[] = (cityGroups as CityGroup[]).flatMap(
  ({ region, latin: latinRegion, utc, cities }) =>
    cities.map(([name, latin, ...aliases]) => {
      const [lon, lat] = COORDINATES[name] as [lon: number, lat: number];
      return { name, latin, region, latinRegion, lon, lat, utc, aliases };
    }),
);
