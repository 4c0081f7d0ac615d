/*
 * Shows two groups of sections for a birth, the tools above its profile and the readings below it.
 * Both wrappers only add their heading or footnote and pass their props unchanged to a common
 * component, which loads the list of sections and renders each with the same props.
 */
import { View } from 'react-native';
import { SectionTitle } from '@/ui/page/SectionTitle';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { useModule } from '@/ui/timing/useModule';
import { TEXTS } from './birthDetailTexts';
import { type BirthSectionProps, birthReadings, birthTools } from './birthSections';

/** The ways from a birth into its charts. */
export function BirthTools(props: BirthSectionProps) {
  const t = useTexts(TEXTS);
  return (
    <>
      <SectionTitle>{t.hub}</SectionTitle>
      <Sections late={birthTools} {...props} />
    </>
  );
}

/** What tradition tells of a birth. */
export function BirthReadings(props: BirthSectionProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  return (
    <View style={{ marginTop: 24 }}>
      <Sections late={birthReadings} {...props} />
      <Text style={shared.footnote}>{t.hubNote}</Text>
    </View>
  );
}

/**
 * `late` is taken out of the props, so the sections receive only what describes the birth. Both
 * lists must have the same type to fit in here.
 */
function Sections({ late, ...props }: BirthSectionProps & { late: typeof birthTools }) {
  // Until the sections are there, `missing` is rendered in their place. An empty list counts as
  // loaded and shows nothing, because `??` only reacts to null and undefined.
  const [sections, missing] = useModule(late);
  return (
    <View style={{ gap: 10 }}>
      {sections?.map((Section, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they never move
        <Section key={index} {...props} />
      )) ?? missing}
    </View>
  );
}
