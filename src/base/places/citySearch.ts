import { compareNames } from '@/base/language/nameOrder';
import { onceForEach } from '@/base/once';
import { type City, cityDb } from './cities';
import { timeZoneOf } from './timeZones';

export type { City };
export { cityDb };

/** The cities that a text finds by their names or region, the closest first. */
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

/** Latin names are also found without their spaces, apostrophes and dots: "Hong Kong", "Xi'an". */
function normalized(text: string): string {
  return text
    .toLowerCase()
    .normalize('NFD')
    .replace(/\s|['’]|\p{M}/gu, '');
}

function scoreOf(city: City, text: string): number | null {
  const { name, region } = city;
  const others = [city.latin, ...city.aliases].map(normalized);
  if (name === text || others.includes(text)) return 0;
  if (name.startsWith(text)) return 1;
  if (name.includes(text)) return 2;
  if (others.some((other) => other.startsWith(text))) return 3;
  if (region.includes(text) || normalized(city.latinRegion).startsWith(text)) return 4;
  return addressOf(city).test(text) ? 5 : null;
}

/**
 * How addresses name a city or province: 山东省济南市历下区. 朝阳区 is no city, but a part of another one. In Asia a
 * county lies around the city of its name, but 兴安县 is far from 兴安盟, and 华盛顿州 from the city of 华盛顿.
 */
const addressOf = onceForEach(({ name, region, aliases }: City) => {
  const province = `(?:${[region, ...aliases].join('|')})(?:省|.*自治区)?`;
  const city = `(?:${[name, ...aliases].join('|')})`;
  const isInAsia = /^Asia/.test(timeZoneOf(name) ?? 'Asia');
  const around = isInAsia ? `(?<=${name})县|[州盟]|.+自治州|` : '';
  const ending = `${around}市|地区|特(?:别行政)?区|(?<!^${region})(?!州)[^市]{2,}[区县]$`;
  return RegExp(`^(?:${province})?(?:$|${city}(?!省)(?:$|${ending}))`);
});
