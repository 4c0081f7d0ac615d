/*
 * Holds the state of a birth chart's screen and casts the chart from it on each render. The birth
 * comes from useBirth, the casting choices are kept beside it, and both go into natal. The chooser
 * with its form is built once as head and placed either alone on the page or at the top of
 * ChartPages. Edits, picks and choices from below come back here through callbacks, so the chart,
 * the notes, the share text and the report follow the same birth.
 */
import { useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { View } from 'react-native';
import type { DateText } from '@/base/dates';
import type { Page } from '@/core/screen';
import type { Settings } from '@/core/settings';
import type { Anniversary } from '@/daily/birthdays/anniversary';
import { type ChartInput, chartInputOf, dateProblem } from '@/daily/birthdays/birth/birth';
import { BirthChooser } from '@/daily/birthdays/screens/birth/BirthChooser';
import { useBirth } from '@/daily/birthdays/screens/birth/useBirth';
import { ShareRow } from '@/daily/sharing/text/screens/ShareRow';
import { natal } from '@/lore/pillars/natal';
import { ReportButton } from '@/lore/report/screens/ReportButton';
import { shareChart } from '@/lore/report/shareChart';
import { ZiweiButton } from '@/lore/ziwei/screens/ZiweiButton';
import { useCityName } from '@/ui/forms/cities/useCityName';
import { ScreenScroll } from '@/ui/page/ScreenScroll';
import { useLang } from '@/ui/text/contexts';
import type { DestinyAt } from '../destinyAt';
import { birthNotes } from './birth/birthNotes';
import { ChartFields } from './birth/ChartFields';
import { ChartPages } from './ChartPages';
import { TEXTS } from './destinyTexts';

interface DestinyScreenProps {
  today: DateText;
  anniversaries: readonly Anniversary[];
  settings: Settings;
  page: Page<DestinyAt>;
}

/** What the user decides beyond the birth. */
type CastingChoices = Required<Pick<ChartInput, 'trueSolarTime' | 'customFavorable'>>;

/** A birth chart: whose it is, its pillars, and what they say. */
export function DestinyScreen({ today, anniversaries, settings, page }: DestinyScreenProps) {
  const lang = useLang();
  const cityName = useCityName();
  const { birth, isBlank, people, person, isEdited, edit, show } = useBirth({
    at: page.at,
    anniversaries,
    settings,
    today,
  });
  // True solar time is on at first. An empty customFavorable stands for the automatic choice of
  // elements.
  const [choices, setChoices] = useState<CastingChoices>({
    trueSolarTime: true,
    customFavorable: [],
  });
  // A blank birth starts with the form open and no chart. Both flags live here rather than in the
  // chooser because head moves to another parent when the chart appears, and React then mounts it
  // anew.
  const [isFormOpen, setFormOpen] = useState(isBlank);
  // Goes to true once and is never set back, so later edits redraw the chart while the form is
  // open.
  const [isEntered, setEntered] = useState(!isBlank);
  const scroll = useRef<ScrollView>(null);
  // A birth with a date problem is never turned into an input; input and chart are then null.
  const input = dateProblem(birth) ? null : chartInputOf(birth);
  // The choices are spread last, so they win over fields of the same name in the input.
  const chart = input && natal({ ...input, ...choices });
  // After an edit the birth is no longer that of the saved person, so the id and the name must not
  // go along with it.
  const unchanged = isEdited ? undefined : person;
  const showChart = () => {
    setEntered(true);
    setFormOpen(false);
  };
  // The form stands at the top of the page, while the call may come from far below, as from the
  // outlook's request for an hour.
  const openForm = () => {
    setFormOpen(true);
    scroll.current?.scrollTo({ y: 0 });
  };
  const head = (
    <BirthChooser
      today={today}
      people={people}
      personId={unchanged?.id}
      onPick={(id) => {
        show(id);
        // The favourable elements belonged to the person shown before, so they are cleared; the
        // choice about solar time stays.
        setChoices({ ...choices, customFavorable: [] });
        showChart();
      }}
      birth={birth}
      onChange={edit}
      isOpen={isFormOpen}
      card={{
        aside: TEXTS[lang][birth.gender ?? 'male'],
        notes: chart ? birthNotes(chart, cityName(birth.placeName ?? ''), unchanged, lang) : [],
        onPress: openForm,
        testID: 'birth-change',
      }}
    >
      <ChartFields
        birth={birth}
        person={person}
        onChange={edit}
        trueSolarTime={choices.trueSolarTime}
        onTrueSolarTime={(trueSolarTime) => setChoices({ ...choices, trueSolarTime })}
        onDone={showChart}
      />
    </BirthChooser>
  );
  // Without a valid date, or before the form is first done, the chooser stands alone. This scroll
  // view takes no ref, so openForm has nothing to scroll then.
  if (!chart || !isEntered) return <ScreenScroll>{head}</ScreenScroll>;
  const name = unchanged?.name ?? null;
  // Without an hour pillar there is no Ziwei button. The report's name is spread over that of the
  // birth, so an edited birth goes in with null.
  return (
    <ChartPages
      today={today}
      chart={chart}
      head={head}
      onwards={chart.hour && <ZiweiButton at={{ id: unchanged?.id, birth: chart.input }} />}
      foot={
        <View style={{ gap: 10 }}>
          <ShareRow text={() => shareChart(chart, name, today)} testID="chart-share" />
          <ReportButton chart={chart} born={{ ...birth, name }} />
        </View>
      }
      scroll={scroll}
      chosen={choices.customFavorable}
      onChoose={(customFavorable) => setChoices({ ...choices, customFavorable })}
      onAddHour={openForm}
    />
  );
}
