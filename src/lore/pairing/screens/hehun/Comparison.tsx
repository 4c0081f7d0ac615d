/*
 * Works out how two chosen people compare while it renders, and lays out what was entered, the
 * score, a row to share from, and then the single aspects. One result feeds the score, the
 * aspects, the shared text and the reading handed to the history, so these agree with each other.
 * On a wide layout the two groups stand side by side as panes; otherwise one follows the other.
 */
import { View } from 'react-native';
import { birthText } from '@/daily/birthdays/birth/birthText';
import { resolveBirthMoment } from '@/daily/birthdays/birth/trueSolarTime';
import { clockShiftText } from '@/daily/calendar/hours/clockShiftTexts';
import { ShareRow } from '@/daily/sharing/text/screens/ShareRow';
import { useRecorded } from '@/lore/history/screens/useRecorded';
import { hehunReading } from '@/lore/pairing/hehun/history';
import { comparePair, type Pair } from '@/lore/pairing/hehun/pair';
import { shareHehun } from '@/lore/pairing/hehun/shareHehun';
import { sideNamesOf } from '@/lore/pairing/hehun/sides';
import { EnteredCard } from '@/ui/forms/EnteredCard';
import { SectionTitle } from '@/ui/page/SectionTitle';
import { useLang, useTexts } from '@/ui/text/contexts';
import { useResponsive } from '@/ui/theme/responsive';
import { useTheme } from '@/ui/theme/theme';
import { Aspects } from './Aspects';
import { TEXTS } from './hehunTexts';
import { Score } from './Score';

interface ComparisonProps {
  pair: Pair;
  /** It comes from the history. */
  isOpened: boolean;
  /** The user wants to choose anew. */
  onChange: () => void;
}

/** How two people go together: what it comes to first, then what that rests on. */
export function Comparison({ pair, isOpened, onChange }: ComparisonProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const { wide } = useResponsive();
  const result = comparePair(pair);
  const reading = hehunReading(pair, result);
  // What the hook returns is spread into the ShareRow below as its props. A pair that came from
  // the history is marked as asked by 'history', so that it can be told from one the user has just
  // asked for.
  const kept = useRecorded({
    chosen: reading.payload,
    result,
    askedBy: isOpened ? 'history' : 'user',
    atOnce: true,
    reading: () => reading,
  });
  // Follows the order of the pair: index 0 is its first person, here as in the card and in Score.
  const sides = sideNamesOf(...pair).map((name, index) => t.side(name, index));
  return (
    <View style={wide && shared.twoPane}>
      <View style={[shared.cards, wide && shared.paneLeft]}>
        <EnteredCard
          text={pair.map(({ name }, index) => name || sides[index]).join(' × ')}
          notes={pair.map((person, index) => {
            const born = `${sides[index]} ${birthText(person, lang)}`;
            // True solar time is switched on in a copy, so the shift is worked out whatever the
            // person's own setting is, and the pair itself stays as it was.
            const { clockShift } = resolveBirthMoment({ ...person, trueSolarTime: true });
            // Without a known hour this is false, and the note is the birth text alone.
            const shift = person.hourKnown && clockShiftText(clockShift, lang);
            return shift ? `${born} · ${shift}` : born;
          })}
          onChange={onChange}
          testID="hehun-again"
        />
        <Score result={result} sides={sides} />
        <ShareRow text={() => shareHehun(result)} {...kept} testID="hehun-share" />
      </View>
      <View style={wide && shared.paneRight}>
        <SectionTitle first={wide}>{t.items}</SectionTitle>
        <Aspects result={result} />
      </View>
    </View>
  );
}
