import { lateModule } from '@/base/lateModule';
import { useLang } from '../../text/contexts';
import { useModule } from '../../timing/useModule';

const CITIES = lateModule(() => import('@/base/places/citySearch'));
const NONE = lateModule(async () => null);

/** Gives the name of a city as the user reads it: records keep the Chinese one. */
export function useCityName(): (name: string) => string {
  const cities = useModule<typeof import('@/base/places/citySearch') | null>(
    useLang() === 'en' ? CITIES : NONE,
  );
  return (name) => cities?.findCityByName(name)?.latin ?? name;
}
