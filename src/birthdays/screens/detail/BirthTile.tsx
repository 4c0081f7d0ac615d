import { View } from 'react-native';
import type { Anniversary } from '@/birthdays/anniversary';
import { Tile, type TileProps } from '@/ui/Tile';
import type { ScreenProps } from '@/ui/theme/screen';
import { editAnniversary } from '../form/openForm';
import { TEXTS } from './birthDetailTexts';

interface BirthTileProps extends TileProps {
  lang: ScreenProps['lang'];
  record: Anniversary;
  /** What the tool can't do without and the birthday doesn't tell. */
  missing: 'year' | 'hour' | null;
}

/** Leads to a tool that starts from a birth; where something is missing, to the form to add it. */
export function BirthTile({ lang, record, missing, text, onPress, ...tile }: BirthTileProps) {
  return (
    <View style={missing && { opacity: 0.6 }}>
      <Tile
        {...tile}
        text={missing ? TEXTS[lang].needs[missing] : text}
        onPress={missing ? () => editAnniversary(record) : onPress}
      />
    </View>
  );
}
