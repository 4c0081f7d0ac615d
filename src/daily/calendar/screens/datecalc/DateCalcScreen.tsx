/*
 * Works out date sums in two modes behind one segment: the span between two dates, or the date
 * reached by adding years, months, weeks and days to one. The screen component owns the input of
 * both modes, and the mode components are controlled, taking values and sending changes back
 * through callbacks. Results are not kept in state; rendering computes them afresh from the
 * current input through the calculator's between and shift. A shift that throws becomes a missing
 * card, so the input stays usable.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { addDays, type DateText, weekdayOf } from '@/base/dates';
import { longWeekday } from '@/base/language/weekday';
import { withSign } from '@/base/language/withSign';
import type { Page } from '@/core/screen';
import { between, type DateSpan, type ShiftAmounts, shift } from '@/daily/calendar/dateCalculator';
import { nameIn, secondDateIn } from '@/daily/calendar/englishNames';
import { Cells } from '@/ui/cards/Cells';
import { DetailRow } from '@/ui/cards/DetailRow';
import { Button } from '@/ui/controls/Button';
import { Chip } from '@/ui/controls/Chip';
import { DateField } from '@/ui/forms/dates/DateField';
import { FieldPair } from '@/ui/forms/FieldPair';
import { Segment } from '@/ui/forms/Segment';
import { Stepper } from '@/ui/forms/Stepper';
import { ScreenScroll } from '@/ui/page/ScreenScroll';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { useCurrent } from '@/ui/timing/useCurrent';
import { TEXTS } from './dateCalcTexts';

/**
 * The order here is the order of the steppers. The literal types let a unit index both the amounts
 * and the unit labels.
 */
const UNITS = ['years', 'months', 'weeks', 'days'] as const;
/**
 * Zeros for the four units, spread under partial amounts so that none is left undefined. A stepper
 * adds to the present number, and undefined plus 1 would be NaN.
 */
const NO_AMOUNTS: Required<ShiftAmounts> = { years: 0, months: 0, weeks: 0, days: 0 };

interface Step {
  base: DateText;
  amounts: Required<ShiftAmounts>;
}

interface DateCalcScreenProps {
  today: DateText;
  page: Page<{ tab?: 'between' | 'shift' }>;
}

/** How far apart two dates are, or what date lies so far from another. */
export function DateCalcScreen({ today, page }: DateCalcScreenProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  // The page's tab counts on the first render alone, as useState ignores its argument later.
  // Without a tab the span half opens.
  const [tab, setTab] = useState(page.at.tab ?? 'between');
  // Each half keeps its input while the other is shown.
  const [from, setFrom] = useCurrent(today);
  const [to, setTo] = useCurrent(addDays(today, 100));
  const [base, setBase] = useCurrent(today);
  // Starts at one day, so the first shifted date is the day after the base.
  const [amounts, setAmounts] = useState({ ...NO_AMOUNTS, days: 1 });
  return (
    <ScreenScroll>
      <View style={shared.field}>
        <Segment
          label={t.question}
          bare
          value={tab}
          options={[
            ['between', t.between],
            ['shift', t.shift],
          ]}
          onChange={setTab}
          testID="calc-tab"
        />
      </View>
      {tab === 'between' ? (
        <Between from={from} to={to} onFrom={setFrom} onTo={setTo} />
      ) : (
        <Shift base={base} amounts={amounts} onBase={setBase} onAmounts={setAmounts} />
      )}
    </ScreenScroll>
  );
}

interface BetweenProps {
  from: DateText;
  to: DateText;
  onFrom: (date: DateText) => void;
  onTo: (date: DateText) => void;
}

function Between({ from, to, onFrom, onTo }: BetweenProps) {
  const styles = useStyles(calcStyles);
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  return (
    <>
      <FieldPair>
        <DateField label={t.from} date={from} onChange={onFrom} />
        <DateField label={t.to} date={to} onChange={onTo} testID="calc-to" />
      </FieldPair>
      <Button
        title={t.swap}
        kind="quiet"
        icon="swap-horizontal"
        onPress={() => {
          // Both calls use the dates of this render. onFrom doesn't change the local from, so onTo
          // still gets the old start: 1 May and 9 May become 9 May and 1 May without a temporary
          // variable.
          onFrom(to);
          onTo(from);
        }}
        style={styles.swap}
        testID="calc-swap"
      />
      <SpanCard span={between(from, to)} />
      <Text style={shared.footnote}>{t.betweenNote}</Text>
      <Text style={shared.footnote}>{t.statutoryNote}</Text>
    </>
  );
}

/**
 * The headline takes absDays and so has no minus sign, while the sign of span.days decides whether
 * the warning about reversed dates appears. Without statutory figures the last row stays and says
 * that they aren't there yet.
 */
function SpanCard({ span }: { span: DateSpan }) {
  const t = useTexts(TEXTS);
  const styles = useStyles(calcStyles);
  const { absDays, inclusiveDays, weeks, ymd, weekdays, weekend, statutory } = span;
  return (
    <View style={styles.card} testID="calc-result">
      <Text style={styles.hero}>{t.apart(absDays)}</Text>
      <Text style={styles.heroNote}>{t.inclusive(inclusiveDays)}</Text>
      {span.days < 0 && <Text style={styles.warning}>{t.backwards}</Text>}
      <View style={styles.rows}>
        <DetailRow label={t.weeksLabel} value={t.weeks(weeks.weeks, weeks.days)} />
        <DetailRow label={t.ymdLabel} value={t.ymd(ymd)} />
        <DetailRow label={t.weekdaysLabel} value={t.weekdays(weekdays, weekend)} />
        <DetailRow
          label={t.statutoryLabel}
          value={statutory ? t.statutory(statutory) : t.notAnnounced}
        />
      </View>
    </View>
  );
}

interface ShiftProps extends Step {
  onBase: (date: DateText) => void;
  onAmounts: (amounts: Step['amounts']) => void;
}

/**
 * Steppers and chips change the amounts differently. A stepper alters its own unit and keeps the
 * others; a chip replaces the whole set. With 2 months and 1 day, the 100-day chip leaves 0 months
 * and 100 days.
 */
function Shift({ base, amounts, onBase, onAmounts }: ShiftProps) {
  const styles = useStyles(calcStyles);
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  // Partial amounts, completed with zeros on press. The empty one therefore resets to 0 days, not
  // to the 1 day that the screen starts with. Titles double as keys and must differ within a
  // language.
  const choices = [
    [t.tomorrow, { days: 1 }],
    [t.in100Days, { days: 100 }],
    [t.inAYear, { years: 1 }],
    [t.reset, {}],
  ] as const;
  return (
    <>
      <DateField label={t.base} date={base} onChange={onBase} />
      <View style={shared.field}>
        <Text style={shared.label}>{t.amount}</Text>
        <Cells inRow={2} width={STEPPER_WIDTH} style={styles.steppers}>
          {UNITS.map((unit) => (
            <Stepper
              key={unit}
              value={withSign(amounts[unit])}
              unit={t.units[unit]}
              unitName={lang === 'en' ? unit : undefined}
              onStep={(by) => onAmounts({ ...amounts, [unit]: amounts[unit] + by })}
              testID={`calc-${unit}`}
            />
          ))}
        </Cells>
      </View>
      <View style={shared.chipRow}>
        {choices.map(([title, choice]) => (
          <Chip key={title} title={title} onPress={() => onAmounts({ ...NO_AMOUNTS, ...choice })} />
        ))}
      </View>
      <ShiftedCard base={base} amounts={amounts} />
      <Text style={shared.footnote}>{t.shiftNote}</Text>
    </>
  );
}

function ShiftedCard({ base, amounts }: Step) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const styles = useStyles(calcStyles);
  const result = reached(base, amounts);
  // The date field and steppers lie outside this card, so the user can still step back to a date
  // that has a result.
  if (!result) return null;
  const { date, lunarText, ganZhiDay, daysFromBase, jieQi, festivals, clamped } = result;
  return (
    <View style={styles.card} testID="calc-result">
      <Text style={styles.title}>{t.result}</Text>
      <Text style={styles.hero}>{date}</Text>
      <Text style={styles.heroNote}>
        {`${longWeekday(lang, weekdayOf(date))} · ${secondDateIn(lang, lunarText)} · ${ganZhiDay}`}
      </Text>
      <View style={styles.rows}>
        <DetailRow label={t.fromBase} value={t.daysFromBase(daysFromBase)} />
        {jieQi && <DetailRow label={t.jieQi} value={nameIn(lang, jieQi)} />}
        {festivals.length > 0 && (
          <DetailRow
            label={t.festival}
            value={festivals.map((name) => nameIn(lang, name)).join(' · ')}
          />
        )}
      </View>
      {clamped && <Text style={styles.warning}>{t.clamped}</Text>}
    </View>
  );
}

/** Nothing when the date lies beyond the calendar's last year. */
function reached(base: DateText, amounts: ShiftAmounts) {
  // This runs while rendering, where an uncaught throw would take down the screen instead of just
  // the card.
  try {
    return shift(base, amounts);
  } catch {
    return null;
  }
}

/** Holds "+100 d" between its buttons. */
const STEPPER_WIDTH = 130;

/**
 * Both result cards draw on the same card, hero and rows styles, so a change here shows in both
 * modes. The components above read this constant when they render, after the module has been
 * evaluated, so it may stand below them.
 */
const calcStyles = sheetOf((c) => ({
  swap: { alignSelf: 'center', marginBottom: 14 },
  steppers: { gap: 10 },
  card: {
    marginTop: 6,
    padding: 16,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: c.lineStrong,
    backgroundColor: c.card,
  },
  title: { fontSize: 12, fontWeight: '800', color: c.muted },
  hero: { fontSize: 30, fontWeight: '900', letterSpacing: 0.5, color: c.brand },
  heroNote: { marginTop: 2, fontSize: 13, color: c.muted },
  warning: { marginTop: 8, fontSize: 12, lineHeight: 18, fontWeight: '700', color: c.brandSoft },
  rows: { marginTop: 14 },
}));
