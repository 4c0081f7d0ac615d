import { firstCharacters } from '@/base/language/characters';
import { lateModule } from '@/base/lateModule';
import { useLang } from '@/ui/text/contexts';
import { useQuietModule } from '@/ui/timing/useModule';

const CITIES = lateModule(() => import('@/base/places/citySearch'));
/** No city's name is as long, but a backup may bring any text. */
const LONGEST_NAME = 40;

/** Gives the name of a city as the user reads it: records keep the Chinese one. */
export function useCityName(): (name: string) => string {
  const isEnglish = useLang() === 'en';
  // Without them, the Chinese name stands.
  const cities = useQuietModule(isEnglish ? CITIES : null);
  // Once loaded, they stay, also when the user goes back to Chinese.
  return (name) =>
    (isEnglish && cities?.findCityByName(name)?.latin) || firstCharacters(name, LONGEST_NAME);
}
