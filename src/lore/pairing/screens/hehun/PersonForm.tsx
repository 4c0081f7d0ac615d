/*
 * Edits one side of the pair, either by picking a saved birthday or by entering a birth. It keeps
 * no copy of the person: each edit goes up through onChange as a whole new person and comes back
 * as a prop. Its only state is whether the chooser is open, which editing sets to true and picking
 * sets to false.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { DateText } from '@/base/dates';
import type { Anniversary, Gender } from '@/daily/birthdays/anniversary';
import type { DefaultPlace } from '@/daily/birthdays/birth/birth';
import { BirthChooser } from '@/daily/birthdays/screens/birth/BirthChooser';
import { BirthGenderField } from '@/daily/birthdays/screens/birth/BirthGenderField';
import { BirthPlaceField } from '@/daily/birthdays/screens/birth/BirthPlaceField';
import { type ChosenPerson, personOf } from '@/lore/pairing/hehun/pair';
import { SectionTitle } from '@/ui/page/SectionTitle';

interface PersonFormProps {
  today: DateText;
  settings: DefaultPlace;
  title: string;
  people: readonly Anniversary[];
  person: ChosenPerson;
  /** Whose side it is, for those whose birthday doesn't tell. */
  side: Gender;
  onChange: (person: ChosenPerson) => void;
}

/** One of the two: somebody who is saved, or a birth that is entered. */
export function PersonForm({
  today,
  settings,
  title,
  people,
  person,
  side,
  onChange,
}: PersonFormProps) {
  // Somebody without a name was not picked from the saved ones, so the chooser starts open. The
  // name is looked at for this at mount only.
  const [isOpen, setOpen] = useState(person.name === '');
  const { id, name, gender } = person;
  // The gender field does not go through here but calls onChange itself, so another gender keeps
  // the saved id and name.
  const change = (changes: Partial<ChosenPerson>) => {
    // Another moment or place is no longer that of the saved birthday; whether the hour is known may change.
    const isOther = Object.keys(changes).some((key) => key !== 'hourKnown');
    // Spreading false adds nothing, so a change of hourKnown alone keeps id and name. For other
    // changes the cleared id and name come last and win: a new place turns a saved person into an
    // unnamed one.
    onChange({ ...person, ...changes, ...(isOther && { id: undefined, name: '' }) });
    setOpen(true);
  };
  return (
    <View testID={`hehun-${side}`}>
      <SectionTitle first>{name ? `${title} · ${name}` : title}</SectionTitle>
      <BirthChooser
        today={today}
        people={people}
        personId={id}
        onPick={(picked) => {
          // If the id is not among the people, or no person can be made of the record, the present
          // person stays, but the chooser closes all the same.
          const record = people.find((each) => each.id === picked);
          const chosen = record && personOf(record, side, settings);
          if (chosen) onChange(chosen);
          setOpen(false);
        }}
        birth={person}
        onChange={change}
        isOpen={isOpen}
        card={{ onPress: () => setOpen(true), testID: 'hehun-change' }}
      >
        <BirthPlaceField birth={person} onChange={change} testID="hehun-place" />
        <BirthGenderField
          gender={gender}
          onChange={(chosen) => onChange({ ...person, gender: chosen })}
          testID="hehun-gender"
        />
      </BirthChooser>
    </View>
  );
}
