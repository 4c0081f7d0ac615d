/*
 * Lets the user pick the pillars of a birth and searches for the times that have them. The picks
 * are the only input kept in state; the lists of months and hours, the complete pillars and the
 * query are worked out from them on each render. A search needs the year, month and day, while the
 * hour may be missing. Its results stay in `found` until the next pick, and the screen scrolls to
 * them once they are laid out.
 */
import { useRef, useState } from 'react';
import { type LayoutChangeEvent, type ScrollView, View } from 'react-native';
import { hourPillarsFor, monthPillarsFor, type StemBranch } from '@/daily/calendar/ganZhi';
import {
  DEFAULT_FROM,
  DEFAULT_TO,
  type ReverseWindow,
  reverseBazi,
} from '@/lore/pillars/reverseSearch';
import { Button } from '@/ui/controls/Button';
import { Chip } from '@/ui/controls/Chip';
import { ScreenScroll } from '@/ui/page/ScreenScroll';
import { SectionTitle } from '@/ui/page/SectionTitle';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { CharacterChoices, type Characters, pillarOf } from './CharacterChoices';
import { Choices } from './Choices';
import { FoundBirths } from './FoundBirths';
import { TEXTS } from './reverseTexts';

/**
 * Year and day are picked as two characters, which may be incomplete or not go together. Month and
 * hour are picked as whole pillars, from the twelve that the stem of the year or the day allows.
 */
interface Picks {
  year: Characters;
  month: StemBranch | null;
  day: Characters;
  /** Null also for an hour that isn't known. */
  hour: StemBranch | null;
}

const NO_PICKS: Picks = {
  year: { stem: null, branch: null },
  month: null,
  day: { stem: null, branch: null },
  hour: null,
};

/** Finds the dates and times of a birth of which only the pillars are known. */
export function ReverseScreen() {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(reverseStyles);
  const [picks, setPicks] = useState(NO_PICKS);
  const [found, setFound] = useState<readonly ReverseWindow[] | null>(null);
  // Any change clears the results, so those on the screen belong to the pillars picked above them.
  // FoundBirths relies on this, as it is told about the hour from the present picks, not from
  // those of the search.
  const pick = (change: Partial<Picks>) => {
    setPicks({ ...picks, ...change });
    setFound(null);
  };
  const { stem: yearStem } = picks.year;
  const { stem: dayStem } = picks.day;
  // The stem alone decides the list, so it appears before the branch is picked. Without a stem it
  // is empty, and Choices draws nothing.
  const months = yearStem ? monthPillarsFor(yearStem) : [];
  const hours = dayStem ? hourPillarsFor(dayStem) : [];
  const year = pillarOf(picks.year);
  const day = pillarOf(picks.day);
  // Another stem has other months or hours, so the picked one is dropped.
  const month = months.find((each) => each === picks.month) ?? null;
  // Dropped only from what is shown and searched: `picks` still has it, so it comes back when a
  // stem that allows it is picked again. A null hour is also what "unknown" means, so it doesn't
  // hold up the search.
  const hour = hours.find((each) => each === picks.hour) ?? null;
  // Null as soon as the year, month or day is missing, which also disables the button.
  const query = year && month && day && { year, month, day, hour };

  const scroll = useRef<ScrollView>(null);
  // A ref and not state, as changing it needs no new render.
  const toShow = useRef(false);
  const search = () => {
    if (!query) return;
    setFound(reverseBazi(query));
    // The place of the results isn't known until they are laid out, so this only asks showFound to
    // scroll.
    toShow.current = true;
  };
  const showFound = ({ nativeEvent }: LayoutChangeEvent) => {
    // Scrolls only once, although the layout also changes when the screen comes back into sight.
    if (toShow.current) scroll.current?.scrollTo({ y: nativeEvent.layout.y });
    toShow.current = false;
  };
  return (
    <ScreenScroll ref={scroll}>
      <Text style={shared.hint}>{t.intro}</Text>

      <PillarTitle label={t.year} pillar={year} />
      <CharacterChoices
        label={t.year}
        chosen={picks.year}
        onChoose={(characters) => pick({ year: characters })}
        testID="reverse-year"
      />

      <PillarTitle label={t.month} pillar={month} />
      <Choices
        label={t.month}
        options={months}
        chosen={month}
        onChoose={(pillar) => pick({ month: pillar })}
        testID="reverse-month"
      />
      <Text style={[shared.hint, yearStem && styles.below]}>
        {yearStem ? t.monthHint(yearStem) : t.pickYearFirst}
      </Text>

      <PillarTitle label={t.day} pillar={day} />
      <CharacterChoices
        label={t.day}
        chosen={picks.day}
        onChoose={(characters) => pick({ day: characters })}
        testID="reverse-day"
      />

      <PillarTitle label={t.hour} pillar={hour} />
      {dayStem && (
        <View style={shared.chipRow}>
          <Chip
            title={t.hourUnknown}
            selected={!hour}
            onPress={() => pick({ hour: null })}
            testID="reverse-hour-unknown"
          />
        </View>
      )}
      <Choices
        label={t.hour}
        options={hours}
        chosen={hour}
        onChoose={(pillar) => pick({ hour: pillar })}
        testID="reverse-hour"
      />
      <Text style={[shared.hint, dayStem && styles.below]}>
        {dayStem ? t.hourHint(dayStem) : t.pickDayFirst}
      </Text>

      <Button
        title={t.go}
        disabled={!query}
        onPress={search}
        style={styles.go}
        testID="reverse-go"
      />
      <Text style={shared.footnote}>{t.range(DEFAULT_FROM, DEFAULT_TO)}</Text>

      {found && (
        <View onLayout={showFound}>
          <FoundBirths windows={found} hourKnown={hour !== null} />
        </View>
      )}
    </ScreenScroll>
  );
}

/**
 * Adds the pillar to the heading once it is complete; until then the label stands alone.
 */
function PillarTitle({ label, pillar }: { label: string; pillar: StemBranch | null }) {
  return <SectionTitle>{pillar ? `${label} · ${pillar}` : label}</SectionTitle>;
}

const reverseStyles = sheetOf(() => ({ below: { marginTop: 8 }, go: { marginTop: 24 } }));
