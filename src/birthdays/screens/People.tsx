import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import type { Anniversary } from '@/birthdays/anniversary';
import { Chip } from '@/ui/Chip';
import type { ScreenProps } from '@/ui/theme/screen';
import { sheetOf } from '@/ui/theme/styles';
import { useTheme } from '@/ui/theme/theme';

const TEXTS = { zh: '生辰', en: 'Birth data' };

interface PeopleProps {
  lang: ScreenProps['lang'];
  people: readonly Anniversary[];
  /** Two people may have one name. */
  selectedId: string | undefined;
  onPick: (id: string) => void;
  /** Further chips, after the people. */
  children?: ReactNode;
}

/** The people whose births can be looked at, in a row that scrolls sideways. */
export function People({ lang, people, selectedId, onPick, children }: PeopleProps) {
  const styles = peopleStyles(useTheme().c);
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.row}
      role="group"
      aria-label={TEXTS[lang]}
    >
      {people.map(({ id, name }) => (
        <Chip
          key={id}
          title={name}
          selected={id === selectedId}
          onPress={() => onPick(id)}
          testID={`person-${id}`}
        />
      ))}
      {children}
    </ScrollView>
  );
}

const peopleStyles = sheetOf(() => ({
  // Runs out to the page's edges, so that a name cut there tells of more.
  strip: { flexGrow: 0, marginHorizontal: -20, marginVertical: -5 },
  row: { gap: 8, paddingHorizontal: 20, paddingVertical: 5 },
}));
