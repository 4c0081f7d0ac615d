import { compareNames } from '@/base/language/nameOrder';
import { type City, cityDb } from './cities';

export type { City };
export { cityDb };

/** The cities that a text finds by name, alias or region, the closest first. */
export function searchCities(query: string, limit = 8): City[] {
  const text = normalized(query);
  if (!text) return [];
  return cityDb
    .map((city) => ({ city, score: scoreOf(city, text) }))
    .filter(({ score }) => score !== null)
    .sort((a, b) => Number(a.score) - Number(b.score) || compareNames(a.city.name, b.city.name))
    .slice(0, limit)
    .map(({ city }) => city);
}

/** The city of exactly this name; aliases don't count. */
export function findCityByName(name: string): City | undefined {
  const text = normalized(name);
  return cityDb.find((city) => city.name === text);
}

/** Latin names are also found with the spaces and apostrophes written otherwise: "Hong Kong", "xi'an". */
function normalized(text: string): string {
  return text.toLowerCase().replace(/[\s'’]/g, '');
}

function scoreOf({ name, region, aliases = [] }: City, text: string): number | null {
  if (name === text) return 0;
  if (name.startsWith(text)) return 1;
  if (name.includes(text)) return 2;
  if (aliases.some((alias) => normalized(alias).startsWith(text))) return 3;
  if (region.includes(text)) return 4;
  return null;
}
