/*
 * Lets the user pick a birthplace, and tells which place is assumed while none is set. The city
 * comes in through birth and a pick goes out through onChange. A hint appears below when the
 * clocks of the place aren't known.
 */
import type { Birth } from '@/daily/birthdays/birth/birth';
import { CLOCK_SHIFT_TEXTS } from '@/daily/calendar/hours/clockShiftTexts';
import { knowsClocksOf } from '@/daily/calendar/hours/standardTime';
import { CityField } from '@/ui/forms/cities/CityField';
import { useCityName } from '@/ui/forms/cities/useCityName';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';

export const BIRTH_PLACE_TEXTS = {
  zh: { place: '出生城市', instead: (place: string) => `没填，先按${place}算` },
  en: { place: 'Birthplace', instead: (place: string) => `Not set, taken as ${place}` },
};

type BirthPlace = Pick<Birth, 'placeName' | 'longitude' | 'utcOffset'> & {
  /** It is the birthplace, and not the user's own city in its stead. */
  placeFromRecord?: boolean;
};

interface BirthPlaceFieldProps {
  birth: BirthPlace;
  /**
   * A pick hands over all fields at once, so that name, longitude and offset belong to one city.
   * It also sets placeFromRecord, which turns an assumed place into a chosen one.
   */
  onChange: (place: Required<BirthPlace>) => void;
  testID: string;
}

/** Where somebody was born: what clocks showed there, and where the sun stood. */
export function BirthPlaceField({ birth, onChange, testID }: BirthPlaceFieldProps) {
  const t = useTexts(BIRTH_PLACE_TEXTS);
  const clockTexts = useTexts(CLOCK_SHIFT_TEXTS);
  const cityName = useCityName();
  const { styles: shared } = useTheme();
  // The name fills the field only when placeFromRecord is set. Otherwise the field stays empty and
  // the placeholder names the assumed city, or shows a dash when there is no name at all.
  const { placeName, placeFromRecord } = birth;
  return (
    <>
      <CityField
        label={t.place}
        value={(placeFromRecord && placeName) || ''}
        placeholder={placeName ? t.instead(cityName(placeName)) : '—'}
        icon="search"
        onPick={({ name, lon, utc }) =>
          onChange({ placeName: name, longitude: lon, utcOffset: utc, placeFromRecord: true })
        }
        testID={testID}
      />
      {!knowsClocksOf(birth) && <Text style={shared.fieldHint}>{clockTexts.byHand}</Text>}
    </>
  );
}
