/*
 * Edits the birth from which a chart is cast. The form keeps no copy of it: fields report partial
 * changes through onChange, and the new values come back as props. Nothing here touches the saved
 * birthday except the button in SaveHour, which appears for a person whose record lacked the hour.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { DateText } from '@/base/dates';
import { saveBirthTime } from '@/daily/birthdays/actions/saving';
import type { Anniversary } from '@/daily/birthdays/anniversary';
import type { DatedMoment } from '@/daily/birthdays/birthMoment';
import { BirthGenderField } from '@/daily/birthdays/screens/form/BirthGenderField';
import { BirthMomentFields } from '@/daily/birthdays/screens/form/BirthMomentFields';
import type { LunarDateError } from '@/daily/calendar/lunarMonths';
import { Button } from '@/ui/Button';
import { FieldPair } from '@/ui/forms/FieldPair';
import { Segment } from '@/ui/forms/Segment';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { TEXTS } from '../destinyTexts';

interface BirthFormProps {
  today: DateText;
  birth: DatedMoment;
  /**
   * Null means that the date can be used. Any other value locks the done button and is also passed
   * to the date fields.
   */
  problem: LunarDateError | null;
  /** Whose birthday it began with: that stays as it is, whatever is changed here. */
  person: Anniversary | undefined;
  /**
   * Receives only what has changed, for example just the gender, so the caller has to merge it
   * into the birth and not replace the birth with it.
   */
  onChange: (changes: Partial<DatedMoment>) => void;
  trueSolarTime: boolean;
  onTrueSolarTime: (on: boolean) => void;
  onDone: () => void;
}

/** What a chart is cast from. */
export function BirthForm({
  today,
  birth,
  problem,
  person,
  onChange,
  trueSolarTime,
  onTrueSolarTime,
  onDone,
}: BirthFormProps) {
  const t = useTexts(TEXTS);
  // The key binds SaveHour to one person: a different id mounts it anew, and what it remembers
  // about the missing hour is taken afresh. It is also unmounted as soon as the birth's hour
  // becomes unknown, and its memory goes with it.
  return (
    <View>
      <BirthMomentFields today={today} birth={birth} problem={problem} onChange={onChange} />
      {person && birth.hourKnown && <SaveHour key={person.id} person={person} time={birth.time} />}
      <FieldPair>
        <BirthGenderField
          gender={birth.gender ?? 'male'}
          onChange={(gender) => onChange({ gender })}
          testID="birth-gender"
        />
        <Segment
          label={t.trueSolar}
          value={trueSolarTime}
          options={[
            [true, t.on],
            [false, t.off],
          ]}
          onChange={onTrueSolarTime}
          testID="birth-sun"
        />
      </FieldPair>
      <Button title={t.done} onPress={onDone} disabled={problem !== null} testID="birth-done" />
    </View>
  );
}

interface SaveHourProps {
  person: Anniversary;
  time: string;
}

/** Completes a saved birthday that lacks its hour, now that somebody has found it out. */
function SaveHour({ person, time }: SaveHourProps) {
  const t = useTexts(TEXTS);
  const { styles } = useTheme();
  // useState reads its argument at mount only, so this still tells how the record began after a
  // save has changed it. A record without an hour gives true and shows the button; once
  // person.hourKnown turns true, the confirmation replaces it. A record that had its hour at mount
  // gives false and shows nothing.
  const [wasMissing] = useState(!person.hourKnown);
  if (!wasMissing) return null;
  if (person.hourKnown) {
    return (
      <Text style={styles.fieldHint} aria-live="polite">
        {t.savedHour}
      </Text>
    );
  }
  return (
    <Button
      title={t.saveHour(person.name)}
      kind="ghost"
      onPress={() => saveBirthTime(person.id, time)}
      style={{ marginBottom: 14 }}
      testID="birth-save-hour"
    />
  );
}
