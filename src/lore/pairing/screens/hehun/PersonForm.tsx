import { useState } from 'react';
import { View } from 'react-native';
import type { DateText } from '@/base/dates';
import type { Anniversary } from '@/daily/birthdays/anniversary';
import type { DefaultPlace } from '@/daily/birthdays/birthMoment';
import { birthText } from '@/daily/birthdays/screens/birthText';
import { BirthGenderField } from '@/daily/birthdays/screens/form/BirthGenderField';
import { BirthMomentFields } from '@/daily/birthdays/screens/form/BirthMomentFields';
import { People } from '@/daily/birthdays/screens/People';
import { dateProblem } from '@/lore/pillars/birth';
import { EnteredCard } from '@/ui/forms/EnteredCard';
import { SectionTitle } from '@/ui/SectionTitle';
import { useLang } from '@/ui/text/contexts';
import { type ChosenPerson, type Gender, personOf } from '../../hehun/pair';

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
  const lang = useLang();
  const [isOpen, setOpen] = useState(person.name === '');
  const { id, name, gender } = person;
  const problem = dateProblem(person);
  return (
    <View testID={`hehun-${side}`}>
      <SectionTitle first>{name ? `${title} · ${name}` : title}</SectionTitle>
      <View style={{ gap: 14 }}>
        {people.length > 0 && (
          <People
            people={people}
            selectedId={id}
            onPick={(picked) => {
              const record = people.find((each) => each.id === picked);
              const chosen = record && personOf(record, side, settings);
              if (chosen) onChange(chosen);
              setOpen(false);
            }}
          />
        )}
        {isOpen || problem ? (
          <View>
            <BirthMomentFields
              today={today}
              birth={person}
              problem={problem}
              onChange={(changes) => {
                // Another moment is no longer that of the saved birthday; whether it is known may change.
                const isOther = Object.keys(changes).some((key) => key !== 'hourKnown');
                onChange({ ...person, ...changes, ...(isOther && { id: undefined, name: '' }) });
                setOpen(true);
              }}
            />
            <BirthGenderField
              gender={gender}
              onChange={(chosen) => onChange({ ...person, gender: chosen })}
              testID="hehun-gender"
            />
          </View>
        ) : (
          <EnteredCard
            text={birthText(person, lang)}
            notes={[]}
            onChange={() => setOpen(true)}
            testID="hehun-change"
          />
        )}
      </View>
    </View>
  );
}
