/*
 * Lets the user choose a birth and shows its bone weight, in one column on a narrow screen and two
 * panes on a wide one. The birth comes from a picked birthday or from the typed state, and it is
 * weighed again on each render, so no weight is kept in state. An `error` in the outcome leads to
 * a card with advice, anything else to `BoneResult`. The same outcome goes to `useRecorded`, and
 * what that returns is passed on to the result for its share row.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { DateText } from '@/base/dates';
import type { Anniversary } from '@/daily/birthdays/anniversary';
import {
  birthAtNoon,
  birthMomentOf,
  chartInputOf,
  type DefaultPlace,
  datedBirthdays,
} from '@/daily/birthdays/birth/birth';
import { BirthChooser } from '@/daily/birthdays/screens/birth/BirthChooser';
import { editAnniversary } from '@/daily/birthdays/screens/form/openForm';
import type { Reading } from '@/lore/history/record';
import { type AskedBy, useRecorded } from '@/lore/history/screens/useRecorded';
import { boneWeight, type WeighedBirth } from '@/lore/lots/bones/boneWeight';
import { type BoneRecord, boneReading } from '@/lore/lots/bones/history';
import { boneParaphrases } from '@/lore/lots/bones/paraphrases';
import { EmptyCard } from '@/ui/cards/EmptyCard';
import { Chip } from '@/ui/controls/Chip';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useResponsive } from '@/ui/theme/responsive';
import { useTheme } from '@/ui/theme/theme';
import { TEXTS as SHARED_TEXTS } from '../classicsTexts';
import { BoneResult } from './BoneResult';
import { TEXTS } from './boneTexts';

interface BonePageProps {
  today: DateText;
  anniversaries: readonly Anniversary[];
  home: DefaultPlace;
  /** The birthday that is the user's own: the page starts with it. */
  selfId: string | null;
  /** The record at which the page is opened. */
  at: BoneRecord | undefined;
}

/** Weighs the birth of somebody who is saved, or one that is typed in. */
export function BonePage({ today, anniversaries, home, selfId, at }: BonePageProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const { wide } = useResponsive();
  const people = datedBirthdays(anniversaries);
  // Falls back to the first dated birthday if the user's own is unset or has no entry in `people`.
  // With no dated birthdays it is undefined, and the page starts with the typed birth.
  const first = people.find(({ id }) => id === selfId) ?? people[0];
  // A record opens with nobody picked, so that its own payload supplies the birth. `useState`
  // reads this only on the first render: a later change of `at` or `anniversaries` doesn't move
  // the choice.
  const [personId, setPersonId] = useState(at ? undefined : first?.id);
  // The later spread wins, so the fields of a record replace the defaults. Without a record,
  // spreading undefined adds nothing.
  const [typed, setTyped] = useState<WeighedBirth>({ ...birthAtNoon('', home), ...at?.payload });
  const [askedBy, setAskedBy] = useState<AskedBy>(at ? 'history' : 'screen');
  // Looked up on each render. If the picked birthday leaves the list, `person` becomes undefined
  // and the page turns to the typed birth, although `personId` still holds the old id.
  const person = people.find(({ id }) => id === personId);
  const birth = (person && chartInputOf(birthMomentOf(person, home))) ?? typed;
  const weight = boneWeight(birth);
  // Null exactly when the weighing failed, which also makes `chosen` null below.
  const reading = 'error' in weight ? null : boneReading(birth, person?.name, weight);
  const kept = useRecorded({
    chosen: reading?.payload ?? null,
    result: weight,
    askedBy,
    about: `${birth.date} ${person?.id}`,
    // Nobody has two hours of birth: a second one corrects the first.
    isDraft: true,
    // The cast drops the null of a failed weighing, for which `chosen` is null as well.
    reading: () => reading as Reading,
  });
  // Serves both the people and the manual chip, which passes undefined. `typed` is left alone, so
  // a birth that was entered is still there when the user returns to the form.
  const choose = (id: string | undefined) => {
    setPersonId(id);
    // The form's own birth was recorded when it was entered.
    setAskedBy(id ? 'user' : 'screen');
  };

  const input = (
    <View style={shared.cards}>
      <Text style={shared.hint}>{t.hint}</Text>
      <BirthChooser
        today={today}
        people={people}
        personId={person?.id}
        onPick={choose}
        chips={
          <Chip
            title={t.manual}
            selected={!person}
            onPress={() => choose(undefined)}
            testID="bone-manual"
          />
        }
        birth={typed}
        onChange={(changes) => {
          // The chooser reports just the fields that changed, so they are laid over the rest of
          // the typed birth.
          setTyped({ ...typed, ...changes });
          setAskedBy('user');
        }}
        isOpen={!person}
      />
    </View>
  );
  // A saved birthday with an error gets the extra hint and opens its editor on a tap. A typed
  // birth gets neither, since its form is open on this page.
  const result = (
    <View>
      {'error' in weight ? (
        <EmptyCard
          text={`${t.errors[weight.error]}${person ? t.mend : ''}`}
          onPress={person && (() => editAnniversary(person.id))}
          testID="bone-trouble"
        />
      ) : (
        <BoneResult weight={weight} kept={kept} />
      )}
      <Text style={shared.footnote}>{t.source}</Text>
    </View>
  );
  const about = <About />;
  // On a narrow screen the result stands before the explanation. On a wide one the explanation
  // moves below the input, and the result has the right pane to itself.
  if (!wide) {
    return (
      <View style={shared.cards}>
        {input}
        {result}
        {about}
      </View>
    );
  }
  return (
    <View style={shared.twoPane}>
      <View style={[shared.paneLeft, shared.cards]}>
        {input}
        {about}
      </View>
      <View style={shared.paneRight}>{result}</View>
    </View>
  );
}

/**
 * Doesn't depend on the birth, so it is shown beside errors too. The paragraphs are their own
 * keys, so no two may be equal.
 */
function About() {
  const t = useTexts(SHARED_TEXTS);
  const { styles: shared } = useTheme();
  const { title, paragraphs } = boneParaphrases.about;
  return (
    <View style={shared.card}>
      <Text style={shared.cardTitle} role="heading">
        {title}
      </Text>
      <View style={{ gap: 10 }}>
        {paragraphs.map((paragraph) => (
          <Text key={paragraph} style={shared.paragraph}>
            {paragraph}
          </Text>
        ))}
      </View>
      <Text style={shared.footnote}>{t.plainLabel}</Text>
    </View>
  );
}
