import { lateModule } from '@/base/lateModule';
import type { City } from '@/base/places/citySearch';
import { useA11y } from '@/ui/text/contexts';
import { useOpened } from '@/ui/timing/useModule';
import { PickerSheet } from '../PickerSheet';

/** Four hundred cities are loaded when somebody looks for one. */
const LIST = lateModule(() => import('./CityList'));

interface CitySheetProps {
  visible: boolean;
  /** Whether the form behind the sheet also takes a longitude by hand. */
  takesLongitude?: boolean;
  onPick: (city: City) => void;
  onClose: () => void;
}

/** A page on which the user finds a city by name or region. */
export function CitySheet({ visible, takesLongitude = false, onPick, onClose }: CitySheetProps) {
  const a11y = useA11y();
  return (
    <PickerSheet visible={visible} title={a11y('选择城市', 'Pick a city')} onClose={onClose}>
      <LateList
        onClose={onClose}
        takesLongitude={takesLongitude}
        onPick={(city) => {
          onPick(city);
          onClose();
        }}
      />
    </PickerSheet>
  );
}

function LateList({ onClose, ...props }: Required<Omit<CitySheetProps, 'visible'>>) {
  const list = useOpened(LIST, true, onClose);
  return list && <list.CityList {...props} />;
}
