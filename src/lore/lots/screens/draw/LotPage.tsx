import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';
import type { LotRecord } from '@/lore/lots/sets/history';
import { LOT_SETS, lotSetOf } from '@/lore/lots/sets/lotSets';
import { Chip } from '@/ui/controls/Chip';
import { ChipStrip } from '@/ui/controls/ChipStrip';
import { useTexts } from '@/ui/text/contexts';
import { useTheme } from '@/ui/theme/theme';
import { useModule } from '@/ui/timing/useModule';
import { LotPanel } from './LotPanel';
import { TEXTS } from './lotTexts';

interface LotPageProps {
  /** The source's Traditional text is shown, not its Simplified copy. */
  original: boolean;
  /** The record or the number of the lot at which the page is opened. */
  at: LotRecord | number | undefined;
  onAsked: () => void;
}

/** The temples' lots, each set by itself. */
export function LotPage({ original, at, onAsked }: LotPageProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const first = lotSetOf(typeof at === 'object' ? at.payload.set : undefined);
  const [set, setSet] = useState(first);
  return (
    <View>
      {LOT_SETS.length > 1 && (
        <View style={shared.field}>
          <ChipStrip label={t.sets}>
            {LOT_SETS.map((each) => (
              <Chip
                key={each.id}
                title={`${t.setName(each)} · ${each.total}`}
                selected={each === set}
                onPress={() => setSet(each)}
                testID={`lot-set-${each.id}`}
              />
            ))}
          </ChipStrip>
        </View>
      )}
      {set && (
        <SetOfLots
          key={set.id}
          set={set}
          original={original}
          at={set === first ? at : undefined}
          onAsked={onAsked}
        />
      )}
    </View>
  );
}

/** Loads the texts of a set when the user opens it. */
function SetOfLots({ set, ...given }: Omit<ComponentProps<typeof LotPanel>, 'texts'>) {
  const [texts, missing] = useModule(set.texts);
  return texts ? <LotPanel {...given} set={set} texts={texts} /> : missing;
}
