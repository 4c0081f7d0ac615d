/*
 * Collects what a chart needs besides the moment of birth: place, gender and the choice of true
 * solar time. Values come in as props and changes go out through callbacks, so the owner of the
 * birth stays the only one to hold it. Beside these fields, SaveHour compares the edited birth
 * with the saved one and offers to write the hour back.
 */
import { useState } from 'react';
import { saveBirthTime } from '@/daily/birthdays/actions/saving';
import type { Anniversary } from '@/daily/birthdays/anniversary';
import { birthMomentOf, type DatedMoment, dateProblem } from '@/daily/birthdays/birth/birth';
import { BirthGenderField } from '@/daily/birthdays/screens/birth/BirthGenderField';
import { BirthPlaceField } from '@/daily/birthdays/screens/birth/BirthPlaceField';
import { Button } from '@/ui/controls/Button';
import { FieldPair } from '@/ui/forms/FieldPair';
import { Segment } from '@/ui/forms/Segment';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { TEXTS } from '../destinyTexts';

interface ChartFieldsProps {
  birth: DatedMoment;
  /** Whose birthday it began with: that stays as it is, whatever is changed here. */
  person: Anniversary | undefined;
  /**
   * Carries only the fields that changed; the caller merges them into the birth.
   */
  onChange: (changes: Partial<DatedMoment>) => void;
  trueSolarTime: boolean;
  onTrueSolarTime: (on: boolean) => void;
  onDone: () => void;
}

/** What a chart is cast from besides the moment of the birth. */
export function ChartFields({
  birth,
  person,
  onChange,
  trueSolarTime,
  onTrueSolarTime,
  onDone,
}: ChartFieldsProps) {
  const t = useTexts(TEXTS);
  // SaveHour decides for itself whether there is anything to show, so a person is the only
  // condition here. Its key resets the saved flag when the person changes.
  return (
    <>
      {person && <SaveHour key={person.id} person={person} birth={birth} />}
      <BirthPlaceField birth={birth} onChange={onChange} testID="birth-place" />
      <FieldPair>
        <BirthGenderField
          gender={birth.gender}
          onChange={(gender) => onChange({ gender })}
          testID="birth-gender"
        />
        <Segment
          label={t.trueSolar}
          value={trueSolarTime}
          options={[
            [false, t.off],
            [true, t.on],
          ]}
          onChange={onTrueSolarTime}
          testID="birth-sun"
        />
      </FieldPair>
      <Button
        title={t.done}
        onPress={onDone}
        disabled={dateProblem(birth) !== null}
        testID="birth-done"
      />
    </>
  );
}

interface SaveHourProps {
  person: Anniversary;
  birth: DatedMoment;
}

/** Keeps the hour of a saved birthday, now that somebody has found it out or put it right. */
function SaveHour({ person, birth }: SaveHourProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  // Tells an hour that was just saved here from one that matched all along. Both look the same in
  // the comparison below, but only the first deserves a confirmation.
  const [isSaved, setSaved] = useState(false);
  // Derived from person on each render, so a record updated by the save is compared with its new
  // time.
  const stored = birthMomentOf(person);
  // On another day somebody else was born.
  const isTheirs = (['date', 'calendar', 'leapMonth'] as const).every(
    (key) => birth[key] === stored[key],
  );
  // An unknown hour is nothing to save, and a birth with another date, calendar or leap month is
  // no longer this person's.
  if (!birth.hourKnown || !isTheirs) return null;
  // Equal times are not enough: a record whose hour is unknown still gets the button. With 08:30
  // on both sides and the hour known, there is nothing to save; changing the birth to 09:00 brings
  // the button back.
  if (stored.hourKnown && stored.time === birth.time) {
    if (!isSaved) return null;
    return (
      <Text style={shared.fieldHint} aria-live="polite">
        {t.savedHour}
      </Text>
    );
  }
  return (
    <Button
      title={t.saveHour(person.name)}
      kind="ghost"
      onPress={() => {
        // The flag alone does not show the confirmation. That waits until the stored time equals
        // the birth's, which needs the updated person to arrive as a prop.
        setSaved(true);
        void saveBirthTime(person.id, birth.time);
      }}
      style={{ marginBottom: 14 }}
      testID="birth-save-hour"
    />
  );
}
