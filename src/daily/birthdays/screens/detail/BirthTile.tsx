import { View } from 'react-native';
import type { Anniversary } from '@/daily/birthdays/anniversary';
import { Tile, type TileProps } from '@/ui/cards/Tile';
import { useTexts } from '@/ui/text/contexts';
import { editAnniversary } from '../form/openForm';
import { TEXTS } from './birthDetailTexts';

interface BirthTileProps extends TileProps {
  record: Anniversary;
  /** What the tool can't do without and the birthday doesn't tell. */
  missing: 'year' | 'hour' | null;
}

/** Leads to a tool that starts from a birth; where something is missing, to the form to add it. */
export function BirthTile({ record, missing, ...tile }: BirthTileProps) {
  if (!missing) return <Tile {...tile} />;
  return <IncompleteTile {...tile} record={record} missing={missing} />;
}

interface IncompleteTileProps extends Omit<TileProps, 'text' | 'onPress'> {
  record: Anniversary;
  /** A date that doesn't exist has to be put right. */
  missing: 'year' | 'hour' | 'date';
}

/** Stands for a tool that can't start from a birthday as it is, and leads to the form to mend that. */
export function IncompleteTile({ record, missing, icon, title, testID }: IncompleteTileProps) {
  const t = useTexts(TEXTS);
  return (
    <View style={{ opacity: 0.6 }}>
      <Tile
        icon={icon}
        title={title}
        text={t.needs[missing]}
        onPress={() => editAnniversary(record.id)}
        testID={testID}
      />
    </View>
  );
}
