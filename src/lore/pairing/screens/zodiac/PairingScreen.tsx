import { useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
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

type Tab = 'animal' | 'sign';

interface PairingAt {
  tab?: Tab;
  /** Two of the tab's signs that the user asks about, by their Chinese names. */
  first?: string;
  second?: string;
  /** At the table of the first one and all others. */
  table?: boolean;
}

/** How tradition sees two animals of the zodiac, or two sun signs, together. */
export function PairingScreen({ page: { at } }: { page: Page<PairingAt> }) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { styles } = useTheme();
  const [tab, setTab] = useState(at.tab ?? 'animal');
  const scroll = useRef<ScrollView>(null);
  const [animals, setAnimals] = useState(pairAt('animal', at, '鼠', '牛'));
  const [signs, setSigns] = useState(pairAt('sign', at, '白羊', '狮子'));
  const [options, pair, setPair] =
    tab === 'animal' ? [ANIMALS, animals, setAnimals] : [SIGNS, signs, setSigns];
  return (
    <ScreenScroll ref={scroll} testID="screen-pairing">
      <View style={styles.field}>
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
        <View key={side} style={styles.field}>
          <Text style={styles.label}>{t[side]}</Text>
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
      {tab === 'animal' ? (
        <AnimalAnswer {...animals} scroll={scroll} startAtTable={at.table ?? false} />
      ) : (
        <SignAnswer {...signs} />
      )}
    </ScreenScroll>
  );
}

/** The two that are asked about on this tab, and the usual ones where none are. */
const pairAt = (tab: Tab, at: PairingAt, first: string, second: string) =>
  at.tab === tab ? { first: at.first ?? first, second: at.second ?? second } : { first, second };
