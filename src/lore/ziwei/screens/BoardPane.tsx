/*
 * Draws the switch between scopes, the board, and the controls that move the viewed date. It keeps
 * no state: the controls call `go` or `setScope` of the viewing, and the outcome comes back as new
 * props. The palaces are those of the natal board, with the layer of the chosen scope handed over
 * beside them. The bar for stepping and the lifetime appear only with a scope, as the natal board
 * alone has no date to move.
 */
import { View } from 'react-native';
import { ymd } from '@/base/dates';
import type { Lang } from '@/base/language/lang';
import type { PalaceIndex } from '@/lore/ziwei-engine/palaces/palaceRing';
import { Segment } from '@/ui/forms/Segment';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Deferred } from '@/ui/timing/Deferred';
import type { ZiweiBoard } from '../board';
import { dayInYear, stepped } from '../viewingDate';
import { Board } from './board/Board';
import { MutagensCard } from './reading/MutagensCard';
import { LayerBar } from './time/LayerBar';
import { Lifetime } from './time/Lifetime';
import type { Viewing, ViewingActions } from './time/useViewing';
import { palaceName, TEXTS } from './ziweiTexts';

/**
 * 'origin' stands for a null scope, since the segment needs a key for it; `onChange` turns it back
 * into null. The other four are also the keys of `board.layers`.
 */
const SCOPES = ['origin', 'decadal', 'yearly', 'monthly', 'daily'] as const;

interface BoardPaneProps {
  viewing: Viewing & ViewingActions;
  /** Changes with all that the board shows. */
  shown: string;
  name: string | null;
  selected: PalaceIndex | null;
  onSelect: (index: PalaceIndex | null) => void;
  /**
   * Left out on a wide window, where the readings stand beside the board.
   */
  onRead?: () => void;
}

/** The board, and the ways through the time that lies over it. */
export function BoardPane({ viewing, shown, name, selected, onSelect, onRead }: BoardPaneProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { natal, board, date, scope, go, setScope } = viewing;
  // Null without a scope, and possibly with one, as the decadal layer can be missing.
  const layer = scope && board.layers[scope];
  const { on } = board;
  // These stay the same from day to day, so that the parts drawn with them aren't drawn again.
  const decade = decadeOf(board, natal);
  // A day in mid-year lies within the wanted year whether it begins with the lunar new year or
  // with 立春. 1 January would still count to the year before.
  const toDecade = (firstYear: number) => go(() => ymd(firstYear, 6, 15));
  // Works from the date that `go` hands in and not from `date`, so the function doesn't depend on
  // the day that is shown.
  const toYear = (year: number) => go((now) => dayInYear(now, year));
  return (
    <>
      <Segment
        label={t.scope}
        bare
        value={scope ?? 'origin'}
        options={SCOPES.map((each) => [each, t.scopes[each]])}
        onChange={(key) => setScope(key === 'origin' ? null : key)}
        testID="ziwei"
      />
      {scope && (
        <LayerBar
          board={board}
          date={date}
          scope={scope}
          onStep={(by) => go((now) => stepped(now, board, scope, by))}
        />
      )}
      <Board
        natal={natal}
        name={name}
        scope={scope}
        layer={layer}
        childhood={childhoodOf(board, lang)}
        selected={selected}
        onSelect={onSelect}
        onRead={onRead}
      />
      {scope && (
        <Lifetime
          decadals={natal.decadals}
          decade={decade}
          year={on.year}
          withYears={scope !== 'decadal'}
          onDecade={toDecade}
          onYear={toYear}
        />
      )}
      <Deferred of={shown}>
        <View style={{ marginTop: 12 }}>
          <MutagensCard board={board} layer={layer} />
        </View>
      </Deferred>
    </>
  );
}

/** The decade that is looked at. A child's palace rules a year, not its ten. */
function decadeOf({ on, layers }: ZiweiBoard, { decadals }: ZiweiBoard) {
  if (on.stage !== 'decades') return null;
  // `find` gives back the entry of `natal.decadals` itself, so another day in the same decade
  // yields the same object as long as `natal` is the same. Without a match it is null.
  return decadals.find(({ palace }) => palace.index === layers.decadal?.index) ?? null;
}

/**
 * The line about a child's nominal age and the palace that rules it, for the board to show. It is
 * null in any stage but 'beforeDecades', or when no palace is given for that age.
 */
function childhoodOf({ on, layers, palaces }: ZiweiBoard, lang: Lang) {
  if (on.stage !== 'beforeDecades' || !layers.decadal) return null;
  const palace = palaces[layers.decadal.index];
  return TEXTS[lang].childhood(on.nominalAge, palaceName(palace.name, lang));
}
