import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { DateText } from '@/base/dates';
import type { Anniversary } from '@/daily/birthdays/anniversary';
import { type BirthTime, dateProblem } from '@/daily/birthdays/birth/birth';
import { birthText } from '@/daily/birthdays/birth/birthText';
import { EnteredCard } from '@/ui/forms/EnteredCard';
import { useLang } from '@/ui/text/contexts';
import { useTheme } from '@/ui/theme/theme';
import { BirthMomentFields } from './BirthMomentFields';
import { People } from './People';

interface BirthChooserProps {
  today: DateText;
  people: readonly Anniversary[];
  /** Whose saved birth it is. */
  personId: string | undefined;
  onPick: (id: string) => void;
  /** Further chips, after the people. */
  chips?: ReactNode;
  birth: BirthTime;
  onChange: (changes: Partial<BirthTime>) => void;
  /** Whether the form lies open. It does in any case while it holds a date that doesn't exist. */
  isOpen: boolean;
  /** What stands in place of the closed form, and opens it; without it there is nothing. */
  card?: {
    /** Told beside the moment of the birth. */
    aside?: string;
    notes?: readonly string[];
    onPress: () => void;
    testID: string;
  };
  /** What the form asks besides the moment. */
  children?: ReactNode;
}

/** The birth that a tool looks at: somebody's who is saved, or one that is entered. */
export function BirthChooser({
  today,
  people,
  personId,
  onPick,
  chips,
  birth,
  onChange,
  isOpen,
  card,
  children,
}: BirthChooserProps) {
  const lang = useLang();
  const { styles: shared } = useTheme();
  const showsForm = isOpen || (card && dateProblem(birth));
  return (
    <View style={shared.cards}>
      {(people.length > 0 || chips) && (
        <People people={people} selectedId={personId} onPick={onPick}>
          {chips}
        </People>
      )}
      {showsForm && (
        <View>
          <BirthMomentFields today={today} birth={birth} onChange={onChange} />
          {children}
        </View>
      )}
      {!showsForm && card && (
        <EnteredCard
          text={[birthText(birth, lang), card.aside].filter(Boolean).join(' · ')}
          notes={card.notes ?? []}
          onChange={card.onPress}
          testID={card.testID}
        />
      )}
    </View>
  );
}
