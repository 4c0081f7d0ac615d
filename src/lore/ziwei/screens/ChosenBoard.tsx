/*
 * Switches between a form for a birth and the board cast from it. `useBirth` holds the birth;
 * `isEntered` says whether the user is done with it. Picking a person or pressing the cast button
 * raises that flag, and any edit lowers it, so a half-changed birth isn't cast. The board needs
 * the flag and a usable input, and the chooser then stands at its head.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { DateText } from '@/base/dates';
import type { Settings } from '@/core/settings';
import type { Anniversary } from '@/daily/birthdays/anniversary';
import { chartInputOf, dateProblem } from '@/daily/birthdays/birth/birth';
import { BirthChooser } from '@/daily/birthdays/screens/birth/BirthChooser';
import { BirthGenderField } from '@/daily/birthdays/screens/birth/BirthGenderField';
import { BirthPlaceField } from '@/daily/birthdays/screens/birth/BirthPlaceField';
import { useBirth } from '@/daily/birthdays/screens/birth/useBirth';
import { Button } from '@/ui/controls/Button';
import { ScreenScroll } from '@/ui/page/ScreenScroll';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { BoardPage, type Schooling } from './BoardPage';
import type { Other } from './reading/Comparison';
import { TEXTS } from './ziweiTexts';

interface ChosenBoardProps {
  today: DateText;
  anniversaries: readonly Anniversary[];
  settings: Settings;
  /** All that are saved with their year. */
  births: readonly Other[];
  schooling: Schooling;
}

/** The board of whom the user chooses, or of a birth that is entered; it begins with the user's own. */
export function ChosenBoard({
  today,
  anniversaries,
  settings,
  births,
  schooling,
}: ChosenBoardProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const { birth, isBlank, people, person, isEdited, edit, show } = useBirth({
    at: {},
    anniversaries,
    settings,
    today,
  });
  // A birth that is there from the start counts as entered, so its board shows at once; a blank
  // one opens the form.
  const [isEntered, setEntered] = useState(!isBlank);
  // Null while the hour is unknown or the date has a problem. That one null disables the cast
  // button, keeps the chooser open and holds the board back.
  const input = birth.hourKnown && !dateProblem(birth) ? chartInputOf(birth) : null;
  // Once edited, the birth is no longer the saved person's: the name and the mark in the chooser
  // go, and that person can be compared with like the others.
  const unchanged = isEdited ? undefined : person;
  const change = (changes: Partial<typeof birth>) => {
    edit(changes);
    setEntered(false);
  };
  // The same element stands alone or as the head of the board. Moving between the two mounts it
  // anew, so what must outlast that is kept in this component.
  const chooser = (
    <View style={{ marginBottom: 14 }}>
      <BirthChooser
        today={today}
        people={people}
        personId={unchanged?.id}
        onPick={(id) => {
          show(id);
          // This casts at once if the record is complete. If it lacks the hour, `input` is null
          // and the form stays open.
          setEntered(true);
        }}
        birth={birth}
        onChange={change}
        isOpen={!isEntered || !input}
        card={{ onPress: () => setEntered(false), testID: 'ziwei-change' }}
      >
        {!birth.hourKnown && <Text style={shared.hint}>{t.incomplete}</Text>}
        <BirthPlaceField birth={birth} onChange={change} testID="ziwei-place" />
        <BirthGenderField
          gender={birth.gender}
          onChange={(gender) => change({ gender })}
          testID="ziwei-gender"
        />
        <Button
          title={t.cast}
          onPress={() => setEntered(true)}
          disabled={!input}
          testID="ziwei-cast"
        />
      </BirthChooser>
    </View>
  );
  // The flag alone isn't enough: it can be true from the start for a birth without an hour.
  if (!isEntered || !input) return <ScreenScroll>{chooser}</ScreenScroll>;
  // `schooling` comes from the caller, so the chosen school outlives the remount by key. With
  // `unchanged` undefined the id test lets everyone through, and only those without an hour are
  // left out.
  return (
    <BoardPage
      // Another birth begins anew.
      key={JSON.stringify(input)}
      today={today}
      head={chooser}
      birth={input}
      name={unchanged?.name ?? null}
      schooling={schooling}
      others={births.filter(({ id, birth: other }) => id !== unchanged?.id && other.hourKnown)}
    />
  );
}
