import { View } from 'react-native';
import { SectionTitle } from '@/ui/page/SectionTitle';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { useModule } from '@/ui/timing/useModule';
import { TEXTS } from './birthDetailTexts';
import { type BirthSectionProps, birthSections } from './birthSections';

/** What the app can do with a birth. */
export function BirthHub(props: BirthSectionProps) {
  const t = useTexts(TEXTS);
  const { styles } = useTheme();
  return (
    <>
      <SectionTitle>{t.hub}</SectionTitle>
      <View style={{ gap: 10 }}>
        {birthSections().map((section, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: they never move
          <Section key={index} section={section} {...props} />
        ))}
      </View>
      <Text style={styles.footnote}>{t.hubNote}</Text>
    </>
  );
}

type LateSection = ReturnType<typeof birthSections>[number];

function Section({ section, ...props }: BirthSectionProps & { section: LateSection }) {
  const Drawn = useModule(section);
  return Drawn && <Drawn {...props} />;
}
