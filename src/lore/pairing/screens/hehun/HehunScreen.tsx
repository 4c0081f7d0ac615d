/*
 * Holds the chosen pair and the stage, and shows either the two forms or the comparison. The
 * button moves the stage to 'compared', a change to either person moves it back to 'choosing', and
 * a record from the history starts at 'opened'. The stage alone does not bring up the comparison:
 * the pair is checked again on each render, and one that fails shows the forms together with the
 * reason.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { DateText } from '@/base/dates';
import type { Page } from '@/core/screen';
import type { Settings } from '@/core/settings';
import type { Anniversary } from '@/daily/birthdays/anniversary';
import { dateProblem, gregorianDateOf } from '@/daily/birthdays/birth/birth';
import type { HehunRecord } from '@/lore/pairing/hehun/history';
import {
  firstPair,
  grownPeople,
  isChild,
  isSamePerson,
  offeredTo,
  type Pair,
} from '@/lore/pairing/hehun/pair';
import { sideNamesOf } from '@/lore/pairing/hehun/sides';
import { Button } from '@/ui/controls/Button';
import { ScreenScroll } from '@/ui/page/ScreenScroll';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useResponsive } from '@/ui/theme/responsive';
import { useTheme } from '@/ui/theme/theme';
import { Comparison } from './Comparison';
import { TEXTS } from './hehunTexts';
import { PersonForm } from './PersonForm';

interface HehunScreenProps {
  today: DateText;
  settings: Settings;
  anniversaries: readonly Anniversary[];
  /** Opened at somebody's birthday, or at a comparison from the history. */
  page: Page<{ id?: string; record?: HehunRecord }>;
}

type Stage = 'choosing' | 'compared' | 'opened';

/** Two people chosen, and then how they go together. */
export function HehunScreen({ today, settings, anniversaries, page }: HehunScreenProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const { wide } = useResponsive();
  const { id, record } = page.at;
  const people = grownPeople(anniversaries, today);
  // The initializer runs at mount only. A record brings its own two people and takes precedence
  // over the id; without a record the pair is made up from the saved people.
  const [pair, setPair] = useState<Pair>(() =>
    record ? [record.payload.a, record.payload.b] : firstPair(people, id, settings),
  );
  // The rows of people keep the order that they have at first, whoever is chosen.
  const [[first, second]] = useState(pair);
  const [stage, setStage] = useState<Stage>(record ? 'opened' : 'choosing');
  // A person without a date passes, so the button stays enabled and pressing it leads to the
  // message that somebody is missing. Only a date that is there and has a problem disables it.
  const canCompare = pair.every((person) => !person.date || !dateProblem(person));
  // The first check that applies gives the message. Missing dates come first, so gregorianDateOf
  // is reached only when both people have one. With nothing wrong the result is false.
  const problem = () => {
    if (pair.some(({ date }) => !date)) return t.missingPerson;
    if (isSamePerson(pair)) return t.samePerson;
    return pair.some((person) => isChild(gregorianDateOf(person), today)) && t.child;
  };
  // Nothing is reported while the user is still choosing. canCompare stands before the call, so a
  // date with a problem never gets as far as problem().
  const trouble = canCompare && stage !== 'choosing' && problem();
  const note = <Text style={shared.footnote}>{t.note}</Text>;
  if (canCompare && stage !== 'choosing' && !trouble) {
    // The two ScreenScrolls carry different keys, so React mounts a new one at each switch and
    // does not reuse the old one with its state.
    return (
      <ScreenScroll key="comparison" wide>
        <Comparison
          pair={pair}
          isOpened={stage === 'opened'}
          onChange={() => setStage('choosing')}
        />
        {note}
      </ScreenScroll>
    );
  }

  const [a, b] = pair;
  const [one, other] = sideNamesOf(a, b);
  // Going back to 'choosing' also takes away an earlier message, and the changed pair is not
  // compared until the button is pressed again.
  const change = (changed: Pair) => {
    setPair(changed);
    setStage('choosing');
  };
  const given = { today, settings };
  // Both columns get an equal share of the width, and minWidth 0 lets one become narrower than its
  // content. On a narrow layout this is false, which adds no style.
  const side = wide && { flex: 1, minWidth: 0 };
  return (
    <ScreenScroll key="people" wide>
      <View style={wide ? shared.twoPane : { gap: 24 }}>
        <View style={side}>
          <PersonForm
            {...given}
            title={t.side(one, 0)}
            side="male"
            people={offeredTo(second, people)}
            person={a}
            onChange={(person) => change([person, b])}
          />
        </View>
        <View style={side}>
          <PersonForm
            {...given}
            title={t.side(other, 1)}
            side="female"
            people={offeredTo(first, people)}
            person={b}
            onChange={(person) => change([a, person])}
          />
        </View>
      </View>
      <View style={{ marginTop: 24 }}>
        {trouble && (
          <Text style={shared.error} role="alert">
            {trouble}
          </Text>
        )}
        <Button
          title={t.calc}
          icon="heart-outline"
          onPress={() => setStage('compared')}
          disabled={!canCompare}
          testID="hehun-compare"
        />
      </View>
      {note}
    </ScreenScroll>
  );
}
