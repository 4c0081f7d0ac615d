/*
 * Shows the bone weight of a saved birthday as a foldable card, or a tile that names what the
 * birthday lacks. The record is turned into a chart input, weighed, and then drawn by the same
 * `Weights` as on the bone page.
 */
import { View } from 'react-native';
import { birthMomentOf, chartInputOf } from '@/daily/birthdays/birth/birth';
import { IncompleteTile } from '@/daily/birthdays/screens/detail/BirthTile';
import type { BirthSectionProps } from '@/daily/birthdays/screens/detail/birthSections';
import { boneWeight } from '@/lore/lots/bones/boneWeight';
import { stageToday } from '@/lore/pillars/ages';
import { Fold } from '@/ui/cards/Fold';
import { useTexts } from '@/ui/text/contexts';
import { useTheme } from '@/ui/theme/theme';
import { TEXTS } from './boneTexts';
import { Weights } from './Weights';

/** What a saved birthday weighs. For a child it waits to be asked: the song tells of a whole life, often harshly. */
export function BoneSection({ record, home, profile }: BirthSectionProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  // Can come back empty, in which case the next line skips the weighing and `weight` is empty too.
  const birth = chartInputOf(birthMomentOf(record, home));
  const weight = birth && boneWeight(birth);
  if (!weight || 'error' in weight) {
    // Three cases meet here: no birth to weigh asks for the year, the error `noHour` for the hour,
    // and any other error for the date.
    const wrong = weight?.error === 'noHour' ? 'hour' : 'date';
    return (
      <IncompleteTile
        record={record}
        missing={weight ? wrong : 'year'}
        icon="scale-outline"
        title={t.title}
        testID="birth-bone"
      />
    );
  }
  return (
    <View style={[shared.card, { paddingVertical: 0 }]} testID="birth-bone">
      <Fold title={t.title} defaultOpen={stageToday(profile) !== 'child'}>
        <Weights weight={weight} />
      </Fold>
    </View>
  );
}
