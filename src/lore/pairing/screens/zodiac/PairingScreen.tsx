/*
 * Lets the user choose two animals or two sun signs and shows the answer right below, with no
 * button in between. The tab decides which list and which choices the two grids work on, and each
 * choice renders the answer anew.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { Page } from '@/core/screen';
import { nameIn } from '@/daily/calendar/englishNames';
import { ANIMALS } from '@/daily/calendar/zodiac';
import { SIGNS } from '@/lore/astrology/chart/zodiac';
import { ChoiceGrid } from '@/ui/forms/ChoiceGrid';
import { Segment } from '@/ui/forms/Segment';
import { ScreenScroll } from '@/ui/page/ScreenScroll';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { AnimalAnswer } from './AnimalAnswer';
import { TEXTS } from './pairingTexts';
import { SignAnswer } from './SignAnswer';

/**
 * The tool's check of `tab` accepts the same two values, so the two places have to change
 * together.
 */
type Tab = 'animal' | 'sign';

/** How tradition sees two animals of the zodiac, or two sun signs, together. */
export function PairingScreen({ page }: { page: Page<{ tab?: Tab }> }) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  // The page's tab counts at mount only; after that the segment decides.
  const [tab, setTab] = useState(page.at.tab ?? 'animal');
  // Each tab has its own two choices, so going to the other tab and back loses nothing. Both start
  // out filled, which means there is an answer from the first render on.
  const [animals, setAnimals] = useState({ first: '鼠', second: '牛' });
  const [signs, setSigns] = useState({ first: '白羊', second: '狮子' });
  // Options, values and setter are switched together. If one came from the other tab, a sign could
  // end up among the animals. The setter gets a copy of the pair with only the chosen side
  // replaced.
  const [options, pair, setPair] =
    tab === 'animal' ? [ANIMALS, animals, setAnimals] : [SIGNS, signs, setSigns];
  return (
    <ScreenScroll testID="screen-pairing">
      <View style={shared.field}>
        <Segment
          label={t.tab}
          bare
          value={tab}
          options={[
            ['animal', t.animals],
            ['sign', t.signs],
          ]}
          onChange={setTab}
          testID="pairing-tab"
        />
      </View>
      {(['first', 'second'] as const).map((side) => (
        <View key={side} style={shared.field}>
          <Text style={shared.label}>{t[side]}</Text>
          <ChoiceGrid
            label={t[side]}
            options={options}
            nameOf={(sign) => nameIn(lang, sign)}
            value={pair[side]}
            onChange={(chosen) => setPair({ ...pair, [side]: chosen })}
            testID={`pairing-${side}`}
          />
        </View>
      ))}
      {tab === 'animal' ? <AnimalAnswer {...animals} /> : <SignAnswer {...signs} />}
    </ScreenScroll>
  );
}
