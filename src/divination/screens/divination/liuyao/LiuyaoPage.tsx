/*
 * Takes a cast of six lines from the question to its reading, be it new or opened from a record.
 * Presses either add to `tosses` or set `cast` at once; the chart, the reading and the stage of
 * the page are worked out from these on each render. Two delays pace it: coin lines count as
 * landed after their flight, and the answer comes LOOK_MS after the sixth has landed. A reset
 * clears the lines and leads back to the form.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { Moment } from '@/dates';
import { areCastNumbers } from '@/divination/castNumbers';
import type { LineValue } from '@/divination/lineValues';
import { castLiuyao } from '@/divination/liuyao/castLiuyao';
import { tossLine } from '@/divination/liuyao/coins';
import {
  type LiuyaoCast,
  type LiuyaoPayload,
  type LiuyaoRecord,
  liuyaoReading,
} from '@/divination/liuyao/history';
import { readLiuyao } from '@/divination/liuyao/reading/readLiuyao';
import { shareLiuyao } from '@/divination/liuyao/shareLiuyao';
import { castMeihua } from '@/divination/meihua/castMeihua';
import { Answer } from '@/divination/screens/Answer';
import { castOrNone } from '@/divination/screens/castOrNone';
import { MatterChips } from '@/divination/screens/MatterChips';
import { EmptyCard } from '@/ui/EmptyCard';
import { TextField } from '@/ui/forms/TextField';
import { useLater } from '@/ui/useLater';
import { Asked } from '../Asked';
import { CastPage, LOOK_MS } from '../CastPage';
import { Classic } from '../Classic';
import type { ModeProps } from '../DivinationScreen';
import { TEXTS } from '../divinationTexts';
import { Help } from '../Help';
import { KeptCast } from '../KeptCast';
import { numbersIn } from '../NumberBoxes';
import { Reasons } from '../Reasons';
import { SourceFields } from '../SourceFields';
import { FLIGHT_MS } from './Coins';
import { GenderField } from './GenderField';
import { LinesCard } from './LinesCard';
import { LinesTable } from './LinesTable';

const LINES = 6;

/** Six lines, from coins or otherwise, and what they say to a question. */
export function LiuyaoPage({
  lang,
  palette,
  now,
  matter,
  onMatter,
  numberTexts,
  onNumberTexts,
  onTold,
  record,
}: ModeProps & { record?: LiuyaoRecord }) {
  const t = TEXTS[lang];
  const look = { lang, palette };
  // A record only fills the first state: `useState` ignores later values, so another record shows
  // only in a newly mounted page.
  const opened = record?.payload;
  const [question, setQuestion] = useState(record?.question ?? '');
  const [gender, setGender] = useState<LiuyaoPayload['gender']>(opened?.gender ?? 'unknown');
  const [method, setMethod] = useState<LiuyaoCast['method']>(opened?.method ?? 'coins');
  const [moment, setMoment] = useState<Moment | null>(null);
  const [tosses, setTosses] = useState<readonly LineValue[]>([]);
  const [cast, setCast] = useState<LiuyaoCast | null>(opened ?? null);

  const isTossing = method === 'coins';
  // Tosses count only until there is a cast. After a reset the delayed number may still stand at 6
  // while no line is left, hence the cap by `lines.length` below.
  const lines = cast?.lines ?? tosses;
  // Coins are in the air for a while.
  const landed = Math.min(useLater(lines.length, isTossing ? FLIGHT_MS : 0), lines.length);
  const isWhole = landed === LINES;
  // The second `isWhole` works without delay: on a reset the answer goes in the same render
  // instead of standing until the time has run out.
  const isTold = useLater(isWhole, LOOK_MS) && isWhole;

  // The lines and the moment alone make the chart, so a change of matter or gender after the cast
  // gives another reading of the same lines.
  const chart = cast && castOrNone(() => castLiuyao(cast.lines, cast.date, cast.time));
  const reading = chart && readLiuyao(chart, matter, gender === 'unknown' ? null : gender);

  const numbers = numbersIn(numberTexts);
  const reset = () => {
    setTosses([]);
    setCast(null);
  };
  const toss = (count: number) => {
    const tossed = [...tosses, ...Array.from({ length: count }, () => tossLine())];
    setTosses(tossed);
    // The cast is dated by `now` at the last toss. The count meets six exactly: single tosses stop
    // once there is a cast, and all six at once are offered only before the first.
    if (tossed.length === LINES) setCast({ lines: tossed, ...now, method: 'coins' });
  };
  const press = () => {
    // This check has to come first: a told cast is still a cast, so the next one would swallow the
    // press that starts anew.
    if (isTold) return reset();
    // One tap too many, while the last line comes to its place.
    if (cast) return;
    if (isTossing) return toss(1);
    // Numbers are dated by the present even if a moment was picked; only the time method uses the
    // picked one. Of the plum-blossom cast just the lines are kept.
    const input = method === 'numbers' ? { ...now, numbers } : (moment ?? now);
    setCast({ lines: castMeihua(input).lines, ...input, method });
  };

  const asksGender = matter === 'love' && (
    <GenderField lang={lang} gender={gender} onChange={setGender} />
  );
  const form = (
    <View>
      <TextField
        label={t.question}
        value={question}
        onChange={setQuestion}
        testID="cast-question"
      />
      <MatterChips lang={lang} matter={matter} onChange={onMatter} />
      {asksGender}
      <SourceFields
        {...{ lang, method, now, moment, numberTexts, onNumberTexts }}
        methods={['coins', 'time', 'numbers']}
        onMethod={(picked) => {
          // Lines tossed so far don't carry over: after three coins, a change to `time` starts
          // from none.
          setMethod(picked);
          reset();
        }}
        onMoment={setMoment}
      />
    </View>
  );

  const figure = (
    <>
      <LinesCard
        {...look}
        {...{ method, tosses, isTold }}
        lines={lines.slice(0, landed)}
        chart={isWhole ? chart : null}
        canCast={method !== 'numbers' || cast !== null || areCastNumbers(numbers)}
        onPress={press}
        onTossAll={isTossing && lines.length === 0 ? () => toss(LINES) : null}
      />
      {cast && chart && reading && (
        <KeptCast
          lang={lang}
          cast={cast}
          asked={[matter, gender]}
          isOpened={cast === opened}
          isTold={isTold}
          reading={() => liuyaoReading({ ...cast, matter, gender }, chart, question)}
          text={() => shareLiuyao(chart, reading)}
        />
      )}
    </>
  );

  // Without a chart the answer is an EmptyCard, and the texts and the table stay out; the page
  // still reaches its last stage.
  const told = isTold && {
    asked: (
      <View>
        <Asked {...look} question={question} matter={matter} onMatter={onMatter} />
        {asksGender}
      </View>
    ),
    answer: reading ? <Answer lang={lang} reading={reading} /> : <EmptyCard text={t.noCast} />,
    texts: chart && reading && (
      <>
        <Classic {...look} ben={chart.ben} bian={chart.bian} />
        <Reasons {...look} reading={reading} />
      </>
    ),
    table: chart && <LinesTable {...look} chart={chart} />,
  };
  return (
    <CastPage
      form={form}
      figure={figure}
      told={told || null}
      help={<Help {...look} mode="liuyao" reading={isTold ? reading : null} />}
      onTold={onTold}
    />
  );
}
