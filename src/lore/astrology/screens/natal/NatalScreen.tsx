/*
 * Holds the state of the whole astrology screen: two people, the chosen tab, the day for transits
 * and the way of comparing. The user's chart comes first, and until it is cast there is only the
 * form. After that the same pieces are laid out in one column or, on a wide screen, in two panes.
 * The forms and pages below keep none of this state themselves, so it outlasts their being taken
 * off the screen.
 */
import { useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import type { DateText } from '@/base/dates';
import type { Page } from '@/core/screen';
import type { Settings } from '@/core/settings';
import type { Anniversary } from '@/daily/birthdays/anniversary';
import { Segment } from '@/ui/forms/Segment';
import { ScreenScroll } from '@/ui/page/ScreenScroll';
import { SectionTitle } from '@/ui/page/SectionTitle';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useResponsive } from '@/ui/theme/responsive';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { useCurrent } from '@/ui/timing/useCurrent';
import { BirthForm } from './BirthForm';
import { Positions, Relations } from './NatalPages';
import { TEXTS } from './natalTexts';
import { nobody, personOf } from './person';
import { type Comparison, SynastryPage } from './SynastryPage';
import { TransitPage } from './TransitPage';

interface NatalScreenProps {
  today: DateText;
  /** The user's own birthday, to begin with. */
  own: Anniversary | undefined;
  settings: Settings;
  page: Page<{ tab?: Tab }>;
}

const TABS = ['natal', 'transit', 'synastry'] as const;

type Tab = (typeof TABS)[number];

/** A birth chart by the planets; what a day does to it, and how it goes with another. */
export function NatalScreen({ today, own, settings, page: { at } }: NatalScreenProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(natalStyles);
  const { wide } = useResponsive();
  // Birthday and settings are read only once, when the screen is first drawn; a later change to
  // either doesn't overwrite what has been typed.
  const [person, setPerson] = useState(() => personOf(own, settings));
  const [other, setOther] = useState(() => nobody(settings));
  // The page's tab only decides where to begin; from then on the choice is held here.
  const [tab, setTab] = useState<Tab>(at.tab ?? 'natal');
  const [date, setDate] = useCurrent(today);
  // Kept here and not in the synastry page, which is unmounted with its tab and would forget the
  // mode.
  const [comparison, setComparison] = useState<Comparison>({ mode: 'synastry', showsAll: false });
  const scroll = useRef<ScrollView>(null);
  const toTop = () => scroll.current?.scrollTo({ y: 0, animated: false });

  const { chart } = person;
  const birth = (
    <>
      {person.isOpen && <Text style={[shared.hint, styles.intro]}>{t.intro}</Text>}
      <BirthForm person={person} onChange={setPerson} onCast={toTop} testID="natal" />
    </>
  );
  // All hooks have to run above this return. Casting the first chart moves the form to another
  // place in the tree, so React mounts it anew; nothing typed is lost, because the person is held
  // here.
  if (!chart) return <ScreenScroll ref={scroll}>{birth}</ScreenScroll>;

  const tabs = (
    <View style={!wide && styles.tabs}>
      <Segment
        label={t.tabs}
        bare
        value={tab}
        options={TABS.map((key) => [key, t.tab[key]])}
        onChange={setTab}
        testID="natal-tab"
      />
    </View>
  );
  const positions = <Positions chart={chart} />;
  // On a wide screen the positions are already in the left pane, so the first tab adds them only
  // on a narrow one.
  const page = (
    <View style={wide && tab !== 'natal' && styles.page}>
      {tab === 'natal' && (
        <>
          {!wide && positions}
          <Relations chart={chart} />
        </>
      )}
      {tab === 'transit' && <TransitPage chart={chart} date={date} onDate={setDate} />}
      {tab === 'synastry' && (
        <>
          <SectionTitle first>{t.other}</SectionTitle>
          <BirthForm
            person={other}
            onChange={setOther}
            onCast={() => {
              // Another partner means another list of aspects, which starts out short again; the
              // chosen mode stays.
              setComparison({ ...comparison, showsAll: false });
              toTop();
            }}
            testID="other"
          />
          {other.chart && (
            <SynastryPage
              charts={[chart, other.chart]}
              comparison={comparison}
              onChange={setComparison}
            />
          )}
        </>
      )}
    </View>
  );
  // `sticky` gives the tabs' index among the children, counted from 0. A child added before them
  // would make something else stick.
  if (!wide) {
    return (
      <ScreenScroll ref={scroll} sticky={1}>
        <View>{birth}</View>
        {tabs}
        {page}
      </ScreenScroll>
    );
  }
  // The form and the positions stay on the left whichever tab is open on the right.
  return (
    <ScreenScroll wide ref={scroll}>
      <View style={shared.twoPane}>
        <View style={[shared.paneLeft, styles.left]}>
          {birth}
          <View>{positions}</View>
        </View>
        <View style={shared.paneRight}>
          {tabs}
          {page}
        </View>
      </View>
    </ScreenScroll>
  );
}

const natalStyles = sheetOf((c) => ({
  intro: { marginBottom: 14 },
  // What scrolls by below it must not show.
  tabs: { paddingVertical: 14, backgroundColor: c.bg },
  page: { marginTop: 14 },
  left: { gap: 14 },
}));
