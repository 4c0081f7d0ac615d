/*
 * Joins the casting of six lines with the question asked about them. The hook useLiuyaoCast owns
 * the cast and its timing; chart and reading are worked out from it anew at each render, so that
 * another matter or gender gives a new reading of the same lines without a new cast. From these
 * the page builds the form, the figure and what is told, and leaves it to CastPage to arrange
 * them. A record from the history goes through the same path, with its payload as the first cast.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { lateBook } from '@/lore/divination/bookOfChanges/lateBook';
import { areCastNumbers } from '@/lore/divination/castNumbers';
import { castLiuyao } from '@/lore/divination/liuyao/castLiuyao';
import {
  type LiuyaoPayload,
  type LiuyaoRecord,
  liuyaoReading,
} from '@/lore/divination/liuyao/history';
import { readLiuyao } from '@/lore/divination/liuyao/reading/readLiuyao';
import { shareLiuyao } from '@/lore/divination/liuyao/shareLiuyao';
import { castOrNone } from '@/lore/divination/screens/castOrNone';
import { MatterChips } from '@/lore/divination/screens/MatterChips';
import { TextField } from '@/ui/forms/TextField';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { Asked } from '../Asked';
import { CastPage, type ModeProps } from '../CastPage';
import { TEXTS } from '../divinationTexts';
import { KeptCast } from '../KeptCast';
import { numbersIn } from '../NumberBoxes';
import { SourceFields } from '../SourceFields';
import { GenderField } from './GenderField';
import { LinesCard } from './LinesCard';
import { LinesTable } from './LinesTable';
import { useLiuyaoCast } from './useLiuyaoCast';

/** Six lines, from coins or otherwise, and what they say to a question. */
export function LiuyaoPage({
  now,
  matter,
  onMatter,
  numberTexts,
  onNumberTexts,
  onTold,
  record,
}: ModeProps & { record?: LiuyaoRecord }) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const opened = record?.payload;
  // Question and gender take their first value from the record and are free to change after that;
  // a different record passed later would not reset them.
  const [question, setQuestion] = useState(record?.question ?? '');
  const [gender, setGender] = useState<LiuyaoPayload['gender']>(opened?.gender ?? 'unknown');
  const numbers = numbersIn(numberTexts);
  const casting = useLiuyaoCast({ now, numbers, opened });
  const { method, moment, tosses, cast, isWhole, isTold } = casting;

  // There is a chart as soon as the cast is set, which with coins is before the last one has
  // landed. That is why the card below gets it only once the hexagram is whole.
  const chart = cast && castOrNone(() => castLiuyao(cast.lines, cast.date, cast.time));
  // The reading takes null for a gender that was not given, whereas the field and the history use
  // 'unknown'.
  const reading = chart && readLiuyao(chart, matter, gender === 'unknown' ? null : gender);

  // Shown both in the form and beside the told reading, so the gender can still be changed after
  // the cast.
  const whose = (
    <>
      {matter === 'love' && <GenderField gender={gender} onChange={setGender} />}
      {matter === 'general' && question.trim() !== '' && (
        <Text style={shared.fieldHint}>{t.generalHint}</Text>
      )}
      {matter === 'health' && <Text style={shared.fieldHint}>{t.healthHint}</Text>}
    </>
  );
  const form = (
    <View>
      <TextField
        label={TEXTS[lang].question}
        value={question}
        onChange={setQuestion}
        testID="cast-question"
      />
      <MatterChips matter={matter} onChange={onMatter} />
      {whose}
      <SourceFields
        method={method}
        now={now}
        moment={moment}
        numberTexts={numberTexts}
        onNumberTexts={onNumberTexts}
        methods={['coins', 'time', 'numbers']}
        onMethod={casting.changeMethod}
        onMoment={casting.setMoment}
      />
    </View>
  );
  // With numbers the button waits for valid ones, but it stays usable once there is a cast, since
  // it then serves to begin anew.
  const figure = (
    <>
      <LinesCard
        method={method}
        tosses={tosses}
        isTold={isTold}
        lines={casting.landed}
        chart={isWhole ? chart : null}
        canCast={method !== 'numbers' || cast !== null || areCastNumbers(numbers)}
        onPress={casting.press}
        onTossAll={casting.tossAll}
      />
      {cast && chart && reading && (
        <KeptCast
          cast={cast}
          asked={[matter, gender]}
          isOpened={cast === opened}
          isTold={isTold}
          reading={() => liuyaoReading({ ...cast, matter, gender }, chart, question)}
          text={async () => {
            // The book is loaded only when the text is asked for, so drawing the page does not
            // wait for it.
            const { hexagramText } = await lateBook.load();
            return shareLiuyao(chart, reading, hexagramText(chart.ben));
          }}
        />
      )}
    </>
  );
  // The record counts only while the cast is the very object the page was opened with. This
  // compares identity, so a copy of the payload would be taken for a new cast.
  const asked = (
    <View>
      <Asked
        record={cast === opened ? record : undefined}
        question={question}
        matter={matter}
        onMatter={onMatter}
      />
      {whose}
    </View>
  );
  return (
    <CastPage
      mode="liuyao"
      form={form}
      figure={figure}
      told={isTold ? { asked, chart, reading } : null}
      table={chart && <LinesTable chart={chart} />}
      onTold={onTold}
    />
  );
}
