/*
 * Lets the user pick a spread, draw cards for it and read them once they have been turned over.
 * Spread and reading live in shared state, while the turning is local to the page. A draw stores a
 * new reading and starts the turning; a timer ends it, and only then do the texts appear below the
 * table. Each text leaves its view in a list of refs, through which a card on the table can bring
 * its text into sight.
 */
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { sharedState } from '@/base/sharedState';
import {
  reading as newReading,
  SPREADS,
  type TarotReading,
  type TarotSpread,
} from '@/lore/astrology/tarot/draws';
import { wantsStillness } from '@/platform/stillness';
import { Button } from '@/ui/controls/Button';
import { TextLink } from '@/ui/controls/TextLink';
import { ChipChoice } from '@/ui/forms/ChipChoice';
import { useLang, useTexts } from '@/ui/text/contexts';
import { InChinese } from '@/ui/text/InChinese';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { Exchange } from '@/ui/timing/Exchange';
import { DrawnEntry } from './DrawnEntry';
import type { OpenText } from './English';
import { SpreadTable } from './SpreadTable';
import { turningTime } from './TableCard';
import { TEXTS } from './tarotTexts';

/** What lies on the table. It outlives the screen, because the same cards don't come again. */
const useTable = sharedState<{ spread: TarotSpread; reading: TarotReading | null }>(() => ({
  spread: SPREADS[1] as TarotSpread,
  reading: null,
}));

interface DrawPageProps {
  english: OpenText;
  /** Brings a part of the page into sight. */
  onShow: (part: View) => void;
}

/** Cards are laid out and turned over; then each is read at its place. */
export function DrawPage({ english, onShow }: DrawPageProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const { spread, reading } = useTable();
  const [showsHow, setShowsHow] = useState(false);
  // The user sees all cards turned over before the texts appear.
  const [turns, setTurns] = useState(false);
  // Has the same order as the cards of the reading. React sets a place to null when its entry is
  // taken away.
  const entries = useRef<(View | null)[]>([]);
  // Depends on the reading too: drawing again while cards still turn clears the old timer and
  // starts a full one, so the texts don't appear too early for the new cards.
  useEffect(() => {
    if (!reading || !turns) return;
    const timer = setTimeout(() => setTurns(false), turningTime(reading.cards.length));
    return () => clearTimeout(timer);
  }, [reading, turns]);

  // If the user wants stillness, turns stays false and the texts are there at once, without a
  // timer.
  const onDraw = () => {
    useTable.setState({ reading: newReading(spread) });
    setTurns(!wantsStillness());
  };
  // When the page is opened again turns starts as false, so a reading still on the table is told
  // straight away. The null test in this const also lets TypeScript accept reading.cards below.
  const isTold = reading !== null && !turns;
  return (
    <View>
      <ChipChoice
        label={t.spread}
        value={spread.id}
        options={SPREADS.map((each) => [each.id, each[lang]])}
        onChange={(id) => {
          // Another spread clears the table, because the cards were drawn for the places of the
          // former one. An id that matches no spread changes nothing.
          const next = SPREADS.find((each) => each.id === id);
          if (next) useTable.setState({ spread: next, reading: null });
        }}
        testID="tarot-spread"
      />
      {spread.instructions.length > 0 && (
        <TextLink
          title={showsHow ? t.hideHow : t.showHow}
          expanded={showsHow}
          onPress={() => setShowsHow(!showsHow)}
          testID="tarot-how"
        />
      )}
      {spread.instructions.length > 0 && showsHow && (
        <View style={[shared.card, shared.field, { gap: 10 }]} testID="tarot-how-text">
          <InChinese what="The steps are" style={{ marginBottom: 0 }} />
          {spread.instructions.map((step) => (
            <Text key={step} style={shared.paragraph}>
              {step}
            </Text>
          ))}
        </View>
      )}
      <Button
        title={reading ? t.again : t.draw}
        kind={reading ? 'ghost' : 'primary'}
        onPress={onDraw}
        testID="tarot-draw"
      />
      <SpreadTable
        spread={spread}
        reading={reading}
        turns={turns}
        onDraw={onDraw}
        onShow={(index) => {
          // Until the texts are shown there is no entry to go to, and the call does nothing.
          const entry = entries.current[index];
          if (entry) onShow(entry);
        }}
      />
      <Exchange stage={isTold ? 'told' : 'open'}>
        {isTold && (
          <View style={shared.cards} testID="tarot-result">
            {reading.cards.map((entry, index) => (
              <DrawnEntry
                key={entry.position.id}
                ref={(part) => {
                  entries.current[index] = part;
                }}
                entry={entry}
                english={english}
              />
            ))}
          </View>
        )}
      </Exchange>
    </View>
  );
}
