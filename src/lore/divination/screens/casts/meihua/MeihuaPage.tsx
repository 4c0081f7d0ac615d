/*
 * Counts a hexagram out from a moment or from numbers and shows it with its reading. A single
 * state, input, drives the page: while it is null there is no cast, and once it is set, cast and
 * reading follow from it at each render. Only the telling lags behind, by LOOK_MS, to leave time
 * to look at the lines. A record from the history comes in as the first input and so takes the
 * same way.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { Moment } from '@/base/dates';
import { areCastNumbers } from '@/lore/divination/castNumbers';
import { valuesOf } from '@/lore/divination/lineValues';
import { castMeihua, type MeihuaInput } from '@/lore/divination/meihua/castMeihua';
import {
  type MeihuaPayload,
  type MeihuaRecord,
  meihuaReading,
} from '@/lore/divination/meihua/history';
import { readMeihua } from '@/lore/divination/meihua/readMeihua';
import { shareMeihua } from '@/lore/divination/meihua/shareMeihua';
import { castOrNone } from '@/lore/divination/screens/castOrNone';
import { MatterChips } from '@/lore/divination/screens/MatterChips';
import { Button } from '@/ui/controls/Button';
import { useTexts } from '@/ui/text/contexts';
import { useArrived } from '@/ui/timing/useArrived';
import { Asked } from '../Asked';
import { CastCard } from '../CastCard';
import { CastPage, LOOK_MS, type ModeProps } from '../CastPage';
import { TEXTS } from '../divinationTexts';
import { HexagramLines } from '../HexagramLines';
import { KeptCast } from '../KeptCast';
import { numbersIn } from '../NumberBoxes';
import { SourceFields } from '../SourceFields';
import { MeihuaTable } from './MeihuaTable';

/**
 * The order in which the three hexagrams stand side by side; the same words are keys of the cast
 * and name the parts in the card.
 */
const PARTS = ['ben', 'hu', 'bian'] as const;

/** A hexagram counted out from a moment or from numbers, and what it says to a question. */
export function MeihuaPage({
  now,
  matter,
  onMatter,
  numberTexts,
  onNumberTexts,
  onTold,
  record,
}: ModeProps & { record?: MeihuaRecord }) {
  const t = useTexts(TEXTS);
  const opened = record?.payload;
  const [method, setMethod] = useState<MeihuaPayload['method']>(opened?.method ?? 'time');
  const [moment, setMoment] = useState<Moment | null>(null);
  const [input, setInput] = useState<MeihuaInput | null>(opened ?? null);
  // The second check matters when the input is cleared: isTold is then false in that same render,
  // whatever useArrived still returns.
  const isTold = useArrived(input !== null, LOOK_MS) && input !== null;

  const cast = input && castOrNone(() => castMeihua(input));
  const reading = cast && readMeihua(cast, matter);

  const numbers = numbersIn(numberTexts);
  // One button with three phases: without an input it casts, once all is told it clears the input,
  // and in between a tap does nothing. The moment is fixed at the press, so a clock that runs on
  // does not change the cast; a moment picked by hand goes before now, but numbers are always
  // joined with now.
  const press = () => {
    if (isTold) setInput(null);
    else if (!input) setInput(method === 'numbers' ? { ...now, numbers } : (moment ?? now));
  };

  const form = (
    <View>
      <MatterChips matter={matter} onChange={onMatter} />
      <SourceFields
        method={method}
        now={now}
        moment={moment}
        numberTexts={numberTexts}
        onNumberTexts={onNumberTexts}
        methods={['time', 'numbers']}
        onMethod={(picked) => {
          setMethod(picked);
          // The old cast must go along with the old method, or the caption and the button would
          // speak of one method and the lines come from another.
          setInput(null);
        }}
        onMoment={setMoment}
      />
    </View>
  );
  // Without a cast the three hexagrams are still drawn, with no values, so their places are kept.
  // The moving line is passed on for ben alone, as it is the one that turns into bian.
  const figure = (
    <>
      <CastCard
        caption={t.hints[method]}
        names={cast && PARTS.map((part) => ({ part, hexagram: cast[part] }))}
        button={
          <Button
            title={isTold ? t.again[method] : t.cast}
            kind={isTold ? 'ghost' : 'primary'}
            disabled={method === 'numbers' && !input && !areCastNumbers(numbers)}
            onPress={press}
            testID="meihua-cast"
          />
        }
      >
        {PARTS.map((part) => (
          <HexagramLines
            key={part}
            values={cast ? valuesOf(cast[part], part === 'ben' ? cast.moving : undefined) : []}
          />
        ))}
      </CastCard>
      {input && cast && reading && (
        <KeptCast
          cast={input}
          asked={[matter]}
          isOpened={input === opened}
          isTold={isTold}
          reading={() => meihuaReading(input, cast, matter)}
          text={() => shareMeihua(cast, reading)}
        />
      )}
    </>
  );
  // As soon as the input is no longer the object that was opened, the record is left out and the
  // cast counts as a new one.
  const asked = (
    <Asked record={input === opened ? record : undefined} matter={matter} onMatter={onMatter} />
  );
  return (
    <CastPage
      mode="meihua"
      form={form}
      figure={figure}
      told={isTold ? { asked, chart: cast, reading } : null}
      table={cast && <MeihuaTable cast={cast} />}
      onTold={onTold}
    />
  );
}
