import { useState } from 'react';
import { View } from 'react-native';
import { addDays, type DateText, weekdayOf } from '@/base/dates';
import { longWeekday } from '@/base/language/weekday';
import { withSign } from '@/base/language/withSign';
import type { Page } from '@/core/screen';
import { between, type DateSpan, type ShiftAmounts, shift } from '@/daily/calendar/dateCalculator';
import { lunarDateIn, nameIn } from '@/daily/calendar/englishNames';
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
import { TEXTS } from './dateCalcTexts';

const UNITS = ['years', 'months', 'weeks', 'days'] as const;
const NO_AMOUNTS: Required<ShiftAmounts> = { years: 0, months: 0, weeks: 0, days: 0 };

interface Dates {
  from: DateText;
  to: DateText;
}

interface Step {
  base: DateText;
  amounts: Required<ShiftAmounts>;
}

/** One half of the screen. It keeps its input while the other half is shown. */
interface HalfProps<Inputs> {
  inputs: Inputs;
  onChange: (inputs: Inputs) => void;
}

interface DateCalcScreenProps {
  today: DateText;
  page: Page<{ tab?: 'between' | 'shift' }>;
}

/** How far apart two dates are, or what date lies so far from another. */
export function DateCalcScreen({ today, page }: DateCalcScreenProps) {
  const t = useTexts(TEXTS);
  const { styles } = useTheme();
  const [tab, setTab] = useState(page.at.tab ?? 'between');
  const [dates, setDates] = useState<Dates>({ from: today, to: addDays(today, 100) });
  const [step, setStep] = useState<Step>({ base: today, amounts: { ...NO_AMOUNTS, days: 1 } });
  return (
    <ScreenScroll>
      <View style={styles.field}>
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
        <Between inputs={dates} onChange={setDates} />
      ) : (
        <Shift inputs={step} onChange={setStep} />
      )}
    </ScreenScroll>
  );
}

function Between({ inputs, onChange }: HalfProps<Dates>) {
  const own = useStyles(calcStyles);
  const t = useTexts(TEXTS);
  const { styles } = useTheme();
  const { from, to } = inputs;
  return (
    <>
      <FieldPair>
        <DateField label={t.from} date={from} onChange={(date) => onChange({ from: date, to })} />
        <DateField
          label={t.to}
          date={to}
          onChange={(date) => onChange({ from, to: date })}
          testID="calc-to"
        />
      </FieldPair>
      <Button
        title={t.swap}
        kind="quiet"
        icon="swap-horizontal"
        onPress={() => onChange({ from: to, to: from })}
        style={own.swap}
        testID="calc-swap"
      />
      <SpanCard span={between(from, to)} />
      <Text style={styles.footnote}>{t.betweenNote}</Text>
      <Text style={styles.footnote}>{t.statutoryNote}</Text>
    </>
  );
}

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

function Shift({ inputs, onChange }: HalfProps<Step>) {
  const own = useStyles(calcStyles);
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { styles } = useTheme();
  const { base, amounts } = inputs;
  const setAmounts = (changed: ShiftAmounts) =>
    onChange({ base, amounts: { ...NO_AMOUNTS, ...changed } });
  const choices = [
    [t.tomorrow, { days: 1 }],
    [t.in100Days, { days: 100 }],
    [t.inAYear, { years: 1 }],
    [t.reset, {}],
  ] as const;
  return (
    <>
      <DateField
        label={t.base}
        date={base}
        onChange={(date) => onChange({ base: date, amounts })}
      />
      <View style={styles.field}>
        <Text style={styles.label}>{t.amount}</Text>
        <View style={own.steppers}>
          {UNITS.map((unit) => (
            <Stepper
              key={unit}
              value={withSign(amounts[unit])}
              unit={t.units[unit]}
              unitName={lang === 'en' ? unit : undefined}
              onStep={(by) => setAmounts({ ...amounts, [unit]: amounts[unit] + by })}
              testID={`calc-${unit}`}
            />
          ))}
        </View>
      </View>
      <View style={styles.chipRow}>
        {choices.map(([title, choice]) => (
          <Chip key={title} title={title} onPress={() => setAmounts(choice)} />
        ))}
      </View>
      <ShiftedCard base={base} amounts={amounts} />
      <Text style={styles.footnote}>{t.shiftNote}</Text>
    </>
  );
}

function ShiftedCard({ base, amounts }: Step) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const styles = useStyles(calcStyles);
  const result = reached(base, amounts);
  if (!result) return null;
  const { date, lunarText, ganZhiDay, daysFromBase, jieQi, festivals, clamped } = result;
  return (
    <View style={styles.card} testID="calc-result">
      <Text style={styles.title}>{t.result}</Text>
      <Text style={styles.hero}>{date}</Text>
      <Text style={styles.heroNote}>
        {`${longWeekday(lang, weekdayOf(date))} · ${lunarDateIn(lang, lunarText)} · ${ganZhiDay}`}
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
  try {
    return shift(base, amounts);
  } catch {
    return null;
  }
}

const calcStyles = sheetOf((c) => ({
  swap: { alignSelf: 'center', marginBottom: 14 },
  steppers: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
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
