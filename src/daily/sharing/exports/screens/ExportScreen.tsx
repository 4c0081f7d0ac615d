/*
 * Lets the user export the almanac as a calendar file, or months as a PDF or on paper. Both halves
 * of the screen keep their own choices but share one state from useExports, so an export started
 * in either disables the buttons of both. A tap goes through run, which shows the busy state,
 * waits a moment, does the work and keeps the failure, if there is one. Progress then reports
 * under the buttons it belongs to, while Preview counts the entries separately, whenever the
 * choice changes.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { addMonths, type DateText, parseDate } from '@/base/dates';
import { monthTitle } from '@/base/language/months';
import { holidayYears } from '@/daily/calendar/festivals/holidays';
import { canMakePdf } from '@/platform/documents/printing';
import { Button } from '@/ui/controls/Button';
import { StepBar } from '@/ui/controls/StepBar';
import { FieldCard } from '@/ui/forms/FieldRow';
import { Segment } from '@/ui/forms/Segment';
import { ScreenScroll } from '@/ui/page/ScreenScroll';
import { SectionTitle } from '@/ui/page/SectionTitle';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { useCurrent } from '@/ui/timing/useCurrent';
import { type Failure, printMonths, shareAlmanac, shareMonths } from '../actions/exporting';
import { collectAlmanacItems, DEFAULT_KINDS, KINDS, type Kind, windowOf } from '../almanacItems';
import { CheckRow } from './CheckRow';
import { TEXTS } from './exportTexts';

const YEARS = [1, 2, 3] as const;
const MONTHS = [1, 3, 6, 12] as const;

/** Long enough for a picture of what the tap has changed, before the work holds the next one up. */
const PICTURE_MS = 30;

type Export = 'ics' | 'pdf' | 'print';

/** One export runs at a time; the others wait for it. */
interface Exports {
  running: Export | null;
  /**
   * The value of how is also the key of its message in TEXTS, so a new Failure needs a text in
   * both languages.
   */
  failed: { what: Export; how: Failure } | null;
  /**
   * Expects work to resolve to null on success or to the name of its failure. It doesn't check
   * whether another export is running: the buttons see to that by being disabled.
   */
  run: (what: Export, work: () => Promise<Failure | null>) => void;
}

/** The calendar itself as a file for other calendars, and as paper for the wall. */
export function ExportScreen({ today }: { today: DateText }) {
  // Called once, here, and handed to both parts; a call in each would let two exports run side by
  // side.
  const exports = useExports();
  return (
    <ScreenScroll>
      <AlmanacFile today={today} exports={exports} />
      <MonthPrint today={today} exports={exports} />
    </ScreenScroll>
  );
}

function useExports(): Exports {
  const [running, setRunning] = useState<Export | null>(null);
  const [failed, setFailed] = useState<Exports['failed']>(null);
  const run: Exports['run'] = async (what, work) => {
    // An earlier failure goes before the new work begins, so its message can't be taken for the
    // new result.
    setRunning(what);
    setFailed(null);
    await new Promise((drawn) => setTimeout(drawn, PICTURE_MS));
    const how = await work();
    // A null stays null here, which is how success leaves no message.
    setFailed(how && { what, how });
    setRunning(null);
  };
  return { running, failed, run };
}

interface PartProps {
  today: DateText;
  exports: Exports;
}

function AlmanacFile({ today, exports }: PartProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const [kinds, setKinds] = useState(DEFAULT_KINDS);
  const [years, setYears] = useState<number>(1);
  // Takes the last of the years as the newest one known. Without any it is 0, and then no range
  // counts as known.
  const lastKnown = holidayYears().at(-1) ?? 0;
  // The year in which the range ends decides. One year from 2026-06-10 ends on 2027-06-09 and
  // needs the holidays of 2027; from 2026-01-01 it ends on 2026-12-31 and needs only those of
  // 2026.
  const isKnown = Number(windowOf(today, years).to.slice(0, 4)) <= lastKnown;
  return (
    <>
      <SectionTitle first>{t.ics}</SectionTitle>
      <Text style={[shared.hint, shared.field]}>{t.icsIntro}</Text>
      <FieldCard>
        {KINDS.map((kind) => (
          <CheckRow
            key={kind}
            title={t.kinds[kind]}
            checked={kinds.includes(kind)}
            onChange={(checked) =>
              setKinds(checked ? [...kinds, kind] : kinds.filter((each) => each !== kind))
            }
            testID={`export-kind-${kind}`}
          />
        ))}
      </FieldCard>
      <Segment
        label={t.range}
        value={years}
        options={YEARS.map((count) => [count, t.years(count)])}
        onChange={setYears}
        testID="export-years"
      />
      <Preview today={today} years={years} kinds={kinds} />
      {kinds.includes('holidays') && !isKnown && (
        <Text style={shared.fieldHint}>{t.known(lastKnown)}</Text>
      )}
      <Button
        title={t.shareIcs}
        onPress={() => exports.run('ics', () => shareAlmanac(years, kinds))}
        disabled={kinds.length === 0 || exports.running !== null}
        busy={exports.running === 'ics'}
        testID="export-ics"
      />
      <Progress exports={exports} of={['ics']} />
    </>
  );
}

interface PreviewProps {
  today: DateText;
  years: number;
  /**
   * Has to be a new array whenever the choice changes, since the effect below compares it by
   * identity. Its order follows the taps and doesn't matter, because the collecting only asks what
   * it includes.
   */
  kinds: readonly Kind[];
}

/** What the file will hold. It is counted after the tap has been answered; until then the line stays. */
function Preview({ today, years, kinds }: PreviewProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  // The dates are kept together with their count, so the line never pairs a new range with an old
  // number. It is undefined only until the first count is done.
  const [counted, setCounted] = useState<{ from: DateText; to: DateText; count: number }>();
  useEffect(() => {
    const timer = setTimeout(() => {
      const span = windowOf(today, years);
      setCounted({ ...span, count: collectAlmanacItems(span, kinds).length });
    }, PICTURE_MS);
    // A further change within the pause drops the count that was waiting, so quick taps lead to
    // one count, for the last choice.
    return () => clearTimeout(timer);
  }, [today, years, kinds]);
  return (
    <Text style={shared.fieldHint} aria-live="polite" testID="export-preview">
      {counted ? t.preview(counted.from, counted.to, counted.count) : t.working}
    </Text>
  );
}

function MonthPrint({ today, exports }: PartProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(exportStyles);
  // Always a first of the month: 2026-06-15 gives 2026-06-01. Stepping by whole months from there
  // can't run into a day that a shorter month lacks.
  const [from, setFrom] = useCurrent<DateText>(`${today.slice(0, 7)}-01`);
  const { year, month } = parseDate(from);
  const [count, setCount] = useState<number>(1);
  const [withMine, setWithMine] = useState(false);
  // Made anew with each drawing, so a tap exports what the screen shows at that moment.
  const choice = { from, count, withMine };
  // True for the calendar file, too, though its button stands in the other part.
  const isRunning = exports.running !== null;
  return (
    <>
      <SectionTitle>{t.print}</SectionTitle>
      <Text style={[shared.hint, shared.field]}>{t.printIntro}</Text>
      <Text style={shared.label}>{t.start}</Text>
      <View style={styles.month}>
        <StepBar period="month" onStep={(by) => setFrom(addMonths(from, by))}>
          <Text style={shared.pickerValue} aria-live="polite">
            {monthTitle(lang, year, month)}
          </Text>
        </StepBar>
      </View>
      <Segment
        label={t.months}
        value={count}
        options={MONTHS.map((months) => [months, t.count(months)])}
        onChange={setCount}
        testID="export-months"
      />
      <FieldCard>
        <CheckRow title={t.mine} checked={withMine} onChange={setWithMine} testID="export-mine" />
      </FieldCard>
      {!canMakePdf && <Text style={shared.fieldHint}>{t.pdfInDialog}</Text>}
      <View style={styles.buttons}>
        {canMakePdf && (
          <Button
            title={t.sharePdf}
            onPress={() => exports.run('pdf', () => shareMonths(choice))}
            disabled={isRunning}
            busy={exports.running === 'pdf'}
            style={styles.button}
            testID="export-pdf"
          />
        )}
        <Button
          title={t.printNow}
          kind={canMakePdf ? 'ghost' : 'primary'}
          onPress={() => exports.run('print', () => printMonths(choice))}
          disabled={isRunning}
          busy={exports.running === 'print'}
          style={styles.button}
          testID="export-print"
        />
      </View>
      <Progress exports={exports} of={['pdf', 'print']} />
    </>
  );
}

interface ProgressProps {
  exports: Exports;
  /**
   * The exports for which this line speaks. The PDF and the print share one line, and a failure of
   * the calendar file doesn't appear there.
   */
  of: readonly Export[];
}

/** Says under its button that an export goes on, or why it came to nothing. */
function Progress({ exports: { running, failed }, of }: ProgressProps) {
  const t = useTexts(TEXTS);
  const styles = useStyles(exportStyles);
  // An empty string stands for no failure, and the style below relies on that to choose the colour
  // of a warning.
  const failure = failed && of.includes(failed.what) ? t[failed.how] : '';
  const text = running && of.includes(running) ? t.working : failure;
  return (
    <Text style={[styles.progress, failure !== '' && styles.failure]} aria-live="polite">
      {text}
    </Text>
  );
}

/**
 * The buttons grow to share a row and wrap onto a second one where the width is too small for
 * both.
 */
const exportStyles = sheetOf((c) => ({
  month: {
    marginBottom: 14,
    paddingHorizontal: 8,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: c.lineStrong,
    backgroundColor: c.card,
  },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  button: { flexGrow: 1 },
  // It has its place before it says anything: nothing moves when it does.
  progress: {
    minHeight: 20,
    marginTop: 8,
    marginBottom: -4,
    fontSize: 13,
    lineHeight: 20,
    color: c.muted,
  },
  failure: { fontWeight: '700', color: c.danger },
}));
