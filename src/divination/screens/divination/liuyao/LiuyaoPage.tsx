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
import { MatterChips } from '@/divination/screens/MatterChips';
import { Button } from '@/ui/Button';
import { EmptyCard } from '@/ui/EmptyCard';
import { TextField } from '@/ui/forms/TextField';
import { useLater } from '@/ui/useLater';
import { Asked } from '../Asked';
import { CastCard } from '../CastCard';
import { CastPage, LOOK_MS } from '../CastPage';
import { Classic } from '../Classic';
import type { ModeProps } from '../DivinationScreen';
import { TEXTS } from '../divinationTexts';
import { Help } from '../Help';
import { HexagramLines } from '../HexagramLines';
import { KeptCast } from '../KeptCast';
import { numbersIn } from '../NumberBoxes';
import { Reasons } from '../Reasons';
import { SourceFields } from '../SourceFields';
import { ChangedLines } from './ChangedLines';
import { Coins, FLIGHT_MS } from './Coins';
import { GenderField } from './GenderField';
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
  const opened = record?.payload;
  const [question, setQuestion] = useState(record?.question ?? '');
  const [gender, setGender] = useState<LiuyaoPayload['gender']>(opened?.gender ?? 'unknown');
  const [method, setMethod] = useState<LiuyaoCast['method']>(opened?.method ?? 'coins');
  const [moment, setMoment] = useState<Moment | null>(null);
  const [tosses, setTosses] = useState<readonly LineValue[]>([]);
  const [cast, setCast] = useState<LiuyaoCast | null>(opened ?? null);

  const isTossing = method === 'coins';
  const lines = cast?.lines ?? tosses;
  // Coins are in the air for a while.
  const landed = Math.min(useLater(lines.length, isTossing ? FLIGHT_MS : 0), lines.length);
  const isWhole = landed === LINES;
  const isTold = useLater(isWhole, LOOK_MS) && isWhole;

  const chart = cast && chartOf(cast);
  const reading = chart && readLiuyao(chart, matter, gender === 'unknown' ? null : gender);

  const numbers = numbersIn(numberTexts);
  const reset = () => {
    setTosses([]);
    setCast(null);
  };
  const toss = (count: number) => {
    const tossed = [...tosses, ...Array.from({ length: count }, () => tossLine())];
    setTosses(tossed);
    if (tossed.length === LINES) setCast({ lines: tossed, ...now, method: 'coins' });
  };
  const press = () => {
    if (isTold) return reset();
    // One tap too many, while the last line comes to its place.
    if (cast) return;
    if (isTossing) return toss(1);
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
          setMethod(picked);
          reset();
        }}
        onMoment={setMoment}
      />
    </View>
  );

  const last = tosses[landed - 1];
  const figure = (
    <>
      <CastCard
        {...look}
        caption={last ? `${t.tossed(landed, last)}（${t.coins[last]}）` : t.hints[method]}
        names={
          isWhole && chart
            ? [
                { part: 'ben', hexagram: chart.ben },
                { part: 'bian', hexagram: chart.bian },
              ]
            : null
        }
        housed
        button={
          <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 12 }}>
            <Button
              title={
                isTold
                  ? t.again[method]
                  : isTossing
                    ? t.toss(Math.min(tosses.length + 1, LINES))
                    : t.cast
              }
              kind={isTold ? 'ghost' : 'primary'}
              disabled={method === 'numbers' && !cast && !areCastNumbers(numbers)}
              onPress={press}
              style={{ flexGrow: 1 }}
              testID="liuyao-cast"
            />
            {isTossing && lines.length === 0 && (
              <Button
                title={t.tossAll}
                kind="ghost"
                onPress={() => toss(LINES)}
                style={{ flexGrow: 1 }}
                testID="liuyao-all"
              />
            )}
          </View>
        }
      >
        <HexagramLines values={lines.slice(0, landed)} marked />
        <ChangedLines lang={lang} chart={isWhole ? chart : null}>
          {isTossing ? (
            <Coins tosses={tosses.length} value={tosses.at(-1)} />
          ) : (
            <HexagramLines values={[]} marked />
          )}
        </ChangedLines>
      </CastCard>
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

/** None for a day that doesn't exist, which a restored record may name. */
function chartOf({ lines, date, time }: LiuyaoCast) {
  try {
    return castLiuyao(lines, date, time);
  } catch {
    return null;
  }
}
