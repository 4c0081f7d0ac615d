/*
 * Takes the date, time and place of a birth and has a chart cast from them. The form holds no
 * state: each edit hands a changed copy of the person to the parent, which must pass it back for
 * the edit to show. Going by `person.isOpen`, either the fields are drawn or a short card that
 * sums up the cast chart and can open the fields again.
 */
import { View } from 'react-native';
import type { City } from '@/base/places/citySearch';
import { clockShiftText } from '@/daily/calendar/hours/clockShiftTexts';
import { clockShiftAt, NO_SHIFT } from '@/daily/calendar/hours/standardTime';
import { Button } from '@/ui/controls/Button';
import { Chip } from '@/ui/controls/Chip';
import { CityField } from '@/ui/forms/cities/CityField';
import { useCityName } from '@/ui/forms/cities/useCityName';
import { EnteredCard } from '@/ui/forms/EnteredCard';
import { TextField } from '@/ui/forms/TextField';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { TEXTS } from './natalTexts';
import { cast, clocksOf, type Person } from './person';

interface BirthFormProps {
  person: Person;
  onChange: (person: Person) => void;
  /** A chart has been cast. */
  onCast: () => void;
  /**
   * Begins the test IDs of the fields and buttons, so that two forms on one screen can be told
   * apart.
   */
  testID: string;
}

/** Takes somebody's birth. Once its chart is cast, only a card remains that opens it again. */
export function BirthForm({ person, onChange, onCast, testID }: BirthFormProps) {
  const t = useTexts(TEXTS);
  const cityName = useCityName();
  const { styles: shared } = useTheme();
  const { date, time, hourKnown, city, problem, isOpen } = person;
  // This has to stay below the hooks: React needs them called in the same order whether the form
  // is open or not.
  if (!isOpen) return <CastBirth person={person} onChange={onChange} testID={testID} />;
  // The result goes to the parent even when casting fails, as that is how the problem gets to the
  // screen. `onCast` runs only after a success. A problem stays in view while fields are edited,
  // since edits copy the person with it, and goes with the next cast that finds none.
  const submit = () => {
    const next = cast(person);
    onChange(next);
    if (!next.problem) onCast();
  };
  // Marking the time as unknown empties the field on screen but leaves `person.time` alone: 14:30
  // is back when the chip is pressed again.
  return (
    <View>
      <TextField
        label={t.date}
        value={date}
        onChange={(typed) => onChange({ ...person, date: typed })}
        placeholder="1990-05-15"
        keyboardType="numbers-and-punctuation"
        testID={`${testID}-date`}
      />
      <Text style={shared.label}>{t.time}</Text>
      <View style={[shared.field, { flexDirection: 'row', alignItems: 'center', gap: 12 }]}>
        <View style={{ flex: 1 }}>
          <TextField
            bare
            label={t.time}
            value={hourKnown ? time : ''}
            onChange={(typed) => onChange({ ...person, time: typed })}
            placeholder="14:30"
            keyboardType="numbers-and-punctuation"
            disabled={!hourKnown}
            testID={`${testID}-time`}
          />
        </View>
        <Chip
          title={t.timeUnknown}
          selected={!hourKnown}
          onPress={() => onChange({ ...person, hourKnown: !hourKnown })}
          testID={`${testID}-hourless`}
        />
      </View>
      <CityField
        label={t.city}
        value={city ? placeText(city, cityName(city.name)) : ''}
        placeholder={t.cityPlaceholder}
        icon="search"
        onPick={(picked) => onChange({ ...person, city: picked })}
        testID={`${testID}-city`}
      />
      {!city && (
        <Text style={shared.fieldHint}>{t.noCity(cityName(person.clocks.placeName ?? ''))}</Text>
      )}
      {problem && (
        <Text style={shared.error} role="alert">
          {t[problem]}
        </Text>
      )}
      <Button title={t.go} onPress={submit} testID={`${testID}-cast`} />
    </View>
  );
}

function CastBirth({ person, onChange, testID }: Omit<BirthFormProps, 'onCast'>) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const cityName = useCityName();
  const { chart, city, clocks } = person;
  // A closed form without a chart has nothing to sum up and draws nothing.
  if (!chart) return null;
  // Date and time are those that the chart was cast from, not what the fields hold.
  const { date, time } = chart.input;
  // Without a time there is no moment at which to look up a clock shift, so none is reported; the
  // UTC time is left out of the notes for the same reason.
  const clockShift = time ? clockShiftAt(clocksOf(person), { date, time }) : NO_SHIFT;
  const utc = t.utc(chart.utc.slice(0, 16).replace('T', ' '));
  // Parts that don't apply are empty and get filtered out, within the first note and again for the
  // whole list. With a time but no city the first note is the UTC time alone, without a stray dot.
  const notes = [
    [city && cityName(city.name), time && utc].filter(Boolean).join(' · '),
    clockShiftText(clockShift, lang),
    city ? '' : t.noCity(cityName(clocks.placeName ?? '')),
  ];
  // Opening the form keeps the old chart in `person`, so pages that draw it can stay until another
  // is cast.
  return (
    <EnteredCard
      text={`${date} ${time ?? t.timeUnknown}`}
      notes={notes.filter(Boolean)}
      onChange={() => onChange({ ...person, isOpen: true })}
      testID={`${testID}-change`}
    />
  );
}

/**
 * Two decimals, so 39.9042 and 116.4074 become 39.90° and 116.41°. South and west show by a minus
 * sign alone.
 */
const placeText = ({ lat, lon }: City, name: string): string =>
  `${name} · ${lat.toFixed(2)}°, ${lon.toFixed(2)}°`;
