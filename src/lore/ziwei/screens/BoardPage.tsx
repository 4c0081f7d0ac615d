/*
 * Shows one birth's board together with its readings, side by side on a wide window and stacked on
 * a narrow one. `useViewing` turns the birth, today's date and the school into the natal board,
 * the board of the viewed date and the scope, and both halves draw on that one result. The
 * selected palace and the wanted page are shared state: picking a palace on the board also turns
 * the readings to it. The school belongs to the caller, so a change in the card at the foot goes
 * up and comes back as a new viewing.
 */
import { type ReactNode, useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import type { DateText } from '@/base/dates';
import { assumedTexts } from '@/daily/birthdays/birth/assumed';
import type { ChartInput } from '@/daily/birthdays/birth/birth';
import { resolveBirthMoment } from '@/daily/birthdays/birth/trueSolarTime';
import { momentText } from '@/daily/birthdays/screens/birth/momentText';
import type { PalaceIndex } from '@/lore/ziwei-engine/palaces/palaceRing';
import { useCityName } from '@/ui/forms/cities/useCityName';
import { Segment } from '@/ui/forms/Segment';
import { GlossaryList } from '@/ui/glossary';
import { ScreenScroll } from '@/ui/page/ScreenScroll';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useResponsive } from '@/ui/theme/responsive';
import { useTheme } from '@/ui/theme/theme';
import { Deferred } from '@/ui/timing/Deferred';
import type { ZiweiSchool } from '../schools';
import { BoardPane } from './BoardPane';
import type { Other } from './reading/Comparison';
import { type Page, Readings } from './reading/Readings';
import { SchoolCard } from './SchoolCard';
import { useViewing } from './time/useViewing';
import { TEXTS } from './ziweiTexts';

/** The school by which boards are cast. The screen keeps it, so that it stays from one person to the next. */
export interface Schooling {
  school: ZiweiSchool;
  setSchool: (school: ZiweiSchool) => void;
}

interface BoardPageProps {
  today: DateText;
  /** Stands over the board. */
  head?: ReactNode;
  /** With its hour, and on a date that exists. */
  birth: ChartInput;
  /**
   * Null when the birth isn't that of a saved person, as after an edit in the chooser.
   */
  name: string | null;
  others: readonly Other[];
  schooling: Schooling;
}

/** The board, and below or beside it what it says. */
export function BoardPage({ today, head, birth, name, others, schooling }: BoardPageProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const { wide } = useResponsive();
  const cityName = useCityName();
  const { school, setSchool } = schooling;
  const viewing = useViewing(birth, today, school);
  const [selected, setSelected] = useState<PalaceIndex | null>(null);
  const [wanted, setPage] = useState<Page>('layer');
  const scroll = useRef<ScrollView>(null);
  // A ref and not state, because the offset is read only when `onRead` is pressed, and a new value
  // needn't draw anything again.
  const readingsTop = useRef(0);
  // The hooks stand above this return, since React needs them in the same order on each render;
  // one added below it would be skipped while there is no viewing.
  if (!viewing) return null;

  const { natal, board, date, scope } = viewing;
  // Without a scope there is no layer to read, so 'layer' falls back to 'chart', while `wanted`
  // keeps its value. At first `wanted` is 'layer': a null scope shows 'chart', and choosing
  // 'yearly' then shows the layer without another press.
  const page = wanted === 'layer' && !scope ? 'chart' : wanted;
  // One string to compare by value; a null scope leaves an empty slot in it. The birth isn't part
  // of it, because ChosenBoard and ZiweiScreen key this page by the birth and so mount a new one
  // for another.
  const shown = [lang, date, scope, ...Object.values(school)].join();
  const assumed = assumedTexts({ ...birth, placeName: cityName(birth.placeName ?? '') }, lang);
  const top = (
    <>
      {head}
      {assumed.length > 0 && <Text style={shared.fieldHint}>{assumed.join(' · ')}</Text>}
    </>
  );
  const chart = (
    <BoardPane
      viewing={viewing}
      shown={shown}
      name={name}
      selected={selected}
      onSelect={(index) => {
        // The index is null when a selection is cleared; the page turns to 'palace' then too.
        setSelected(index);
        setPage('palace');
      }}
      onRead={wide ? undefined : () => scroll.current?.scrollTo({ y: readingsTop.current })}
    />
  );
  // The layer option is there under the same condition by which `page` may be 'layer', so the
  // segment's value is among its options.
  const readings = (
    <>
      <Segment
        label={t.pages}
        bare
        value={page}
        options={[
          ['palace', t.page.palace],
          ...(scope ? [['layer', t.scopes[scope]] as const] : []),
          ['chart', t.page.chart],
          ['compare', t.page.compare],
        ]}
        onChange={setPage}
        testID="ziwei-page"
      />
      <Deferred of={[shown, page, selected].join()}>
        <Readings
          today={today}
          page={page}
          natal={natal}
          board={board}
          scope={scope}
          selected={selected}
          name={name}
          others={others}
        />
      </Deferred>
    </>
  );
  return (
    <ScreenScroll wide ref={scroll}>
      {wide ? (
        <View style={shared.twoPane}>
          <View style={shared.paneLeft}>
            {top}
            {chart}
          </View>
          <View style={[shared.paneRight, shared.cards]}>{readings}</View>
        </View>
      ) : (
        <>
          {top}
          {chart}
          <View
            style={[shared.cards, { marginTop: 14 }]}
            onLayout={({ nativeEvent: { layout } }) => {
              // `y` is measured from the parent view, yet it is used as a scroll offset: wrapping
              // this view in another that starts further down would make `onRead` stop short.
              readingsTop.current = layout.y;
            }}
          >
            {readings}
          </View>
        </>
      )}
      <View style={{ marginTop: 14 }}>
        <SchoolCard school={school} onChange={setSchool} />
      </View>
      <GlossaryList terms={[...TERMS, ...natal.named.命宫.majorStars.map((star) => star.name)]} />
      <Text style={shared.footnote}>{momentText(resolveBirthMoment(birth), lang)}</Text>
      <Text style={shared.footnote}>{t.note}</Text>
    </ScreenScroll>
  );
}

/** The terms that the screen uses. */
const TERMS =
  '命宫 身宫 三方四正 五行局 命主 身主 四化 化禄 化权 化科 化忌 大限 小限 流年 空宫 自化 飞化 庙 旺 陷'.split(
    ' ',
  );
