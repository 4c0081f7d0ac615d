import { type ComponentProps, useState } from 'react';
import { FieldRow } from '../FieldRow';
import { CitySheet } from './CitySheet';
import { useCityName } from './useCityName';

interface CityRowProps extends Omit<ComponentProps<typeof FieldRow>, 'onPress' | 'onClear'> {
  /** Stands there while no place is chosen. */
  placeholder: string;
  onPick: ComponentProps<typeof CitySheet>['onPick'];
}

/** A field among others that shows a place and opens the list of cities. */
export function CityRow({ value, placeholder, onPick, ...field }: CityRowProps) {
  const [isOpen, setOpen] = useState(false);
  const cityName = useCityName();
  return (
    <>
      <FieldRow {...field} value={cityName(value) || placeholder} onPress={() => setOpen(true)} />
      <CitySheet visible={isOpen} onPick={onPick} onClose={() => setOpen(false)} />
    </>
  );
}
