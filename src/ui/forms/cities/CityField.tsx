/*
 * Joins a picker box to the city sheet and keeps only whether the sheet is open. A picked city
 * goes straight to the caller, who must pass the new value back for the box to show it.
 */
import { type ComponentProps, useState } from 'react';
import { PickerField } from '../PickerField';
import { CitySheet } from './CitySheet';
import { useCityName } from './useCityName';

/**
 * onPress is left out because here it always opens the sheet.
 */
type CityFieldProps = Omit<ComponentProps<typeof PickerField>, 'onPress'> &
  Pick<ComponentProps<typeof CitySheet>, 'onPick' | 'takesLongitude'>;

/** A labelled box that shows a place and opens the list of cities. */
export function CityField({ value, onPick, takesLongitude, ...field }: CityFieldProps) {
  const [isOpen, setOpen] = useState(false);
  const cityName = useCityName();
  return (
    <>
      <PickerField {...field} value={cityName(value)} onPress={() => setOpen(true)} />
      <CitySheet
        visible={isOpen}
        takesLongitude={takesLongitude}
        onPick={onPick}
        onClose={() => setOpen(false)}
      />
    </>
  );
}
