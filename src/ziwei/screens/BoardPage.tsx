/*
 * Shows a birth chart together with the layers of a chosen day, and the readings that explain
 * them. The page owns the date, scope, school, selected palace and page of readings; its children
 * get these as props and ask for changes through callbacks. Each drawing builds the boards from
 * that state, then puts the same two blocks side by side or one below the other. The slower texts
 * sit in `Late`, keyed by what they depend on.
 */
import { useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import { type DateText, isDateText, ymd } from '@/dates';
import type { ChartInput } from '@/pillars/birth';
import { Segment } from '@/ui/forms/Segment';
import { GlossaryList } from '@/ui/glossary';
import { Late } from '@/ui/Late';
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
import type { Other } from './Comparison';
import { LayerBar } from './LayerBar';
import { Lifetime } from './Lifetime';
import { MutagensCard } from './MutagensCard';
import { type Page, Readings } from './Readings';
import { SchoolCard } from './SchoolCard';
import { type Scope, TEXTS } from './ziweiTexts';

/**
 * The scope buttons stand in this order. `origin` means the birth chart alone.
 */
const SCOPES = ['origin', 'decadal', 'yearly', 'monthly', 'daily'] as const;

/**
 * Split at single spaces: a doubled space would add an empty term to the glossary.
 */
const TERMS =
  '命宫 身宫 三方四正 五行局 命主 身主 四化 化禄 化权 化科 化忌 大限 小限 流年 空宫 自化 飞化 庙 旺 陷'.split(
    ' ',
  );

interface BoardPageProps extends ScreenProps {
  today: DateText;
  /** With its hour, and on a date that exists. */
  birth: ChartInput;
  name: string | null;
  others: readonly Other[];
}

/** The board with the layers of a day over it, and below or beside it what they say. */
export function BoardPage({ lang, palette, today, birth, name, others }: BoardPageProps) {
  const t = TEXTS[lang];
  const { styles } = useTheme();
  const { wide } = useResponsive();
  const look = { lang, palette };

  const [picked, setPicked] = useState<Scope>('yearly');
  // Kept from the first drawing: if `today` changes while the page is open, `natal` and the
  // readings stay on the day it was opened.
  const [opened] = useState(today);
  const [date, setDate] = useState(today);
  // At its ends the calendar goes no further.
  const go = (next: (now: DateText) => DateText) =>
    setDate((now) => (isDateText(next(now)) ? next(now) : now));
  // Both boards are built with this school, and its values are part of `shown`, so a change renews
  // the texts too.
  const [school, setSchool] = useState(DEFAULT_ZIWEI_SCHOOL);
  const [selected, setSelected] = useState<PalaceIndex | null>(null);
  // The page last asked for, which isn't always the one shown: `page` below settles that.
  const [wanted, setPage] = useState<Page>('layer');
  const natal = buildZiweiBoard(birth, opened, school);
  // On the opening day both names hold one board, which saves building it twice.
  const board = date === opened ? natal : buildZiweiBoard(birth, date, school);
  // The birth chart has no layer, so null stands for it from here on and leaves out the layer bar
  // and the lifetime.
  const scope = picked === 'origin' ? null : picked;
  // Without a scope there is no layer page. Going from `yearly` to `origin` turns `layer` into
  // `chart`, but `wanted` stays, so going back to `yearly` shows the layer again.
  const page = wanted === 'layer' && !scope ? 'chart' : wanted;
  // The board answers a tap first; what it says comes after that picture.
  const shown = [lang, date, picked, ...Object.values(school)].join();

  const scroll = useRef<ScrollView>(null);
  // A ref, because a new measurement needs no new drawing. It is filled in the narrow layout,
  // where `onRead` scrolls to it.
  const readingsTop = useRef(0);
  // Stays below all hooks, since React needs the same hooks in the same order at each drawing.
  if (!natal || !board) return null;

  const layer = scope && board.layers[scope];
  const { on, layers } = board;
  const { decadals } = natal;
  // A tap on a decade goes to 15 June of the year it hands over, a tap on a year to what
  // `dayInYear` makes of the current date. Both pass through `go`, so a result that is no valid
  // date leaves the day as it was.
  const chart = (
    <>
      <Segment
        label={t.scope}
        bare
        value={picked}
        options={SCOPES.map((each) => [each, t.scopes[each]])}
        onChange={setPicked}
        testID="ziwei"
      />
      {scope && (
        <LayerBar
          {...look}
          board={board}
          date={date}
          scope={scope}
          onStep={(by) => go((now) => stepped(now, on, scope, by))}
        />
      )}
      <Board
        {...look}
        natal={natal}
        name={name}
        scope={scope}
        layer={layer}
        selected={selected}
        onSelect={(index) => {
          setSelected(index);
          // Clearing a selection comes this way too, so the palace page can be open with
          // `selected` null.
          setPage('palace');
        }}
        onRead={wide ? undefined : () => scroll.current?.scrollTo({ y: readingsTop.current })}
      />
      {scope && (
        <Lifetime
          lang={lang}
          decadals={decadals}
          decade={
            // A child's palace rules a year, not its ten.
            (on.stage === 'decades' &&
              decadals.find(({ palace }) => palace.index === layers.decadal?.index)) ||
            null
          }
          year={on.year}
          withYears={scope !== 'decadal'}
          onDecade={(year) => go(() => ymd(year, 6, 15))}
          onYear={(year) => go((now) => dayInYear(now, year))}
        />
      )}
      <Late of={shown}>
        <View style={{ marginTop: 12 }}>
          <MutagensCard lang={lang} board={board} layer={layer} />
        </View>
      </Late>
    </>
  );
  // The key for `Late` tells palace 0 from no palace: `join` writes 0 as "0" and null as nothing.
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
      <Late of={[shown, page, selected].join()}>
        <Readings
          lang={lang}
          today={opened}
          page={page}
          natal={natal}
          board={board}
          scope={scope}
          selected={selected}
          name={name}
          others={others}
        />
      </Late>
    </>
  );
  return (
    <ScreenScroll wide ref={scroll}>
      {wide ? (
        <View style={styles.twoPane}>
          <View style={styles.paneLeft}>{chart}</View>
          <View style={[styles.paneRight, styles.cards]}>{readings}</View>
        </View>
      ) : (
        <>
          {chart}
          <View
            style={[styles.cards, { marginTop: 14 }]}
            onLayout={({ nativeEvent: { layout } }) => {
              // Counted from the top of the parent, so it moves when the chart above changes its
              // height, and is then measured again.
              readingsTop.current = layout.y;
            }}
          >
            {readings}
          </View>
        </>
      )}
      <View style={{ marginTop: 14 }}>
        <SchoolCard lang={lang} school={school} onChange={setSchool} />
      </View>
      <GlossaryList
        {...look}
        terms={[...TERMS, ...natal.named.命宫.majorStars.map((star) => star.name)]}
      />
      <Text style={styles.footnote}>{t.note}</Text>
    </ScreenScroll>
  );
}
