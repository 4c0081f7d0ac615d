import { type ComponentProps, useState } from 'react';
import { ScrollView, View } from 'react-native';
import type { LotRecord } from '@/lots/sets/history';
import { LOT_SETS, lotSetOf } from '@/lots/sets/lotSets';
import { Chip } from '@/ui/Chip';
import { useModule } from '@/ui/lateModule';
import type { ScreenProps } from '@/ui/theme/screen';
import { sheetOf } from '@/ui/theme/styles';
import { LotPanel } from './LotPanel';
import { TEXTS } from './lotTexts';

interface LotPageProps extends ScreenProps {
  /** The source's Traditional text is shown, not its Simplified copy. */
  original: boolean;
  /** The record or the number of the lot at which the page is opened. */
  at: LotRecord | number | undefined;
}

/** The temples' lots, each set by itself. */
export function LotPage({ lang, palette, original, at }: LotPageProps) {
  const styles = pageStyles(palette);
  const first = lotSetOf(typeof at === 'object' ? at.payload.set : undefined);
  const [set, setSet] = useState(first);
  return (
    <View>
      {LOT_SETS.length > 1 && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.strip}
          contentContainerStyle={styles.row}
          role="group"
          aria-label={TEXTS[lang].sets}
        >
          {LOT_SETS.map((each) => (
            <Chip
              key={each.id}
              title={`${each.title} · ${each.total}`}
              selected={each === set}
              onPress={() => setSet(each)}
              testID={`lot-set-${each.id}`}
            />
          ))}
        </ScrollView>
      )}
      {set && (
        <SetOfLots
          key={set.id}
          lang={lang}
          palette={palette}
          set={set}
          original={original}
          at={set === first ? at : undefined}
        />
      )}
    </View>
  );
}

/** Its texts come once somebody looks at it. */
function SetOfLots({ set, ...given }: Omit<ComponentProps<typeof LotPanel>, 'texts'>) {
  const texts = useModule(set.texts);
  return texts && <LotPanel {...given} set={set} texts={texts} />;
}

const pageStyles = sheetOf(() => ({
  // Runs out to the page's edges, so that a title cut there tells of more.
  strip: { flexGrow: 0, marginHorizontal: -20, marginTop: -5, marginBottom: 9 },
  row: { gap: 8, paddingHorizontal: 20, paddingVertical: 5 },
}));
