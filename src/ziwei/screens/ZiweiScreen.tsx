/*
 * Shows the chart of one birth, seen at a date the reader can move. The birth comes from the page
 * or from a saved person, and together with the date it gives the board, which is built anew on
 * each render. The chosen scope picks the layer laid over that board. The layer bar and the life
 * ruler only change the date, and everything else follows from it.
 */
import { useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import type { Anniversary } from '@/birthdays/anniversary';
import { birthMomentOf } from '@/birthdays/birthMoment';
import type { Page } from '@/core/screen';
import { type DateText, isDateText, ymd } from '@/dates';
import { chartInputOf } from '@/pillars/birth';
import type { Settings } from '@/settings/settings';
import { Segment } from '@/ui/forms/Segment';
import { ScreenScroll } from '@/ui/ScreenScroll';
import { Text } from '@/ui/text/Text';
import { useResponsive } from '@/ui/theme/responsive';
import type { ScreenProps } from '@/ui/theme/screen';
import { useTheme } from '@/ui/theme/theme';
import type { PalaceIndex } from '@/ziwei-engine/palaceRing';
import { buildZiweiBoard } from '../board';
import { DEFAULT_ZIWEI_SCHOOL } from '../schools';
import { dayInYear, stepped } from '../viewingDate';
import { Board } from './Board';
import { LayerBar } from './LayerBar';
import { Lifetime } from './Lifetime';
import { MutagensCard } from './Mutagens';
import { PalaceDetail } from './PalaceDetail';
import type { ZiweiAt } from './ziweiAt';
import { type Scope, TEXTS } from './ziweiTexts';

interface ZiweiScreenProps extends ScreenProps {
  today: DateText;
  anniversaries: readonly Anniversary[];
  settings: Settings;
  page: Page<ZiweiAt>;
}

/**
 * The order here is the order of the segments.
 */
const SCOPES = ['origin', 'decadal', 'yearly', 'monthly', 'daily'] as const;

export function ZiweiScreen({
  lang,
  palette,
  today,
  anniversaries,
  settings,
  page,
}: ZiweiScreenProps) {
  const t = TEXTS[lang];
  const { styles } = useTheme();
  const { wide } = useResponsive();
  const [picked, setScope] = useState<Scope>('yearly');
  // Today is only the starting value; a later change of the prop does not move the date.
  const [date, setDate] = useState(today);
  // An index and not the palace itself, so that the detail shows the palace of the new board after
  // the date has moved.
  const [selected, setSelected] = useState<PalaceIndex | null>(null);
  const scroll = useRef<ScrollView>(null);
  // A ref, because it is written on layout and read only on a press, so no render is needed.
  const detailTop = useRef(0);
  const person = anniversaries.find(({ id }) => id === page.at.id);
  // A birth given by the page goes before the saved person. With neither, input is undefined and
  // nothing is drawn.
  const input = page.at.birth ?? (person && chartInputOf(birthMomentOf(person, settings)));
  const board = input && buildZiweiBoard(input, date, DEFAULT_ZIWEI_SCHOOL);
  // The hooks must stay above this return, since React needs the same ones to run on every render.
  if (!board) return null;
  // The natal scope has no layer of its own. Null also hides the layer bar and the life ruler,
  // which need a scope.
  const scope = picked === 'origin' ? null : picked;
  const layer = scope && board.layers[scope];
  // Steps, decades and years all pass through here. A day that isDateText turns down leaves the
  // date as it was.
  const show = (day: DateText) => {
    if (isDateText(day)) setDate(day);
  };
  // Picking a decade that starts in 2024 goes to 15 June 2024, while picking a year goes through
  // dayInYear with the current date. Only the narrow layout gets onRead, as there the detail lies
  // below the board and has to be scrolled to.
  const left = (
    <>
      <Segment
        label={t.scope}
        bare
        value={picked}
        options={SCOPES.map((each) => [each, t.scopes[each]])}
        onChange={setScope}
        testID="ziwei"
      />
      {scope && (
        <LayerBar
          lang={lang}
          palette={palette}
          board={board}
          date={date}
          scope={scope}
          onStep={(by) => show(stepped(date, board.on, scope, by))}
        />
      )}
      <Board
        lang={lang}
        palette={palette}
        board={board}
        name={person?.name ?? null}
        scope={scope}
        selected={selected}
        onSelect={setSelected}
        onRead={wide ? undefined : () => scroll.current?.scrollTo({ y: detailTop.current })}
      />
      {scope && (
        <Lifetime
          lang={lang}
          board={board}
          withYears={scope !== 'decadal'}
          onDecade={(year) => show(ymd(year, 6, 15))}
          onYear={(year) => show(dayInYear(date, year))}
        />
      )}
      <MutagensCard lang={lang} palette={palette} board={board} layer={layer} />
    </>
  );
  // The outer view is there even when no palace is selected, so its position is already measured
  // before the first pick.
  const right = (
    <View
      style={{ gap: 12, marginTop: wide ? 0 : 12 }}
      onLayout={({ nativeEvent: { layout } }) => {
        // This y counts from the parent view, so another view wrapped around the detail in the
        // narrow layout would make the scroll miss it.
        detailTop.current = layout.y;
      }}
    >
      {selected !== null && (
        <PalaceDetail
          lang={lang}
          palette={palette}
          board={board}
          palace={board.palaces[selected]}
        />
      )}
    </View>
  );
  return (
    <ScreenScroll wide ref={scroll}>
      {wide ? (
        <View style={styles.twoPane}>
          <View style={styles.paneLeft}>{left}</View>
          <View style={styles.paneRight}>{right}</View>
        </View>
      ) : (
        <>
          {left}
          {right}
        </>
      )}
      <Text style={styles.footnote}>{t.note}</Text>
    </ScreenScroll>
  );
}
