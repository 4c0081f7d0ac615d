/*
 * Shows a fortune for a day, week, month or year, reckoned from the chart and today's date. The
 * chosen period is the page's own state; a tap on a chip changes it, and the next render builds
 * the fortune again and hands it to FortuneCard, which just lays it out. If no fortune comes back,
 * a card asks for the birth hour instead, and a press on it goes up through onAddHour to open the
 * birth form.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { DateText } from '@/base/dates';
import { buildFortune, type PeriodFortune } from '@/lore/pillars/fortune/fortune';
import type { FortunePeriod } from '@/lore/pillars/fortune/reckoning';
import type { NatalPillars } from '@/lore/pillars/natal';
import { EmptyCard } from '@/ui/cards/EmptyCard';
import { ChipChoice } from '@/ui/forms/ChipChoice';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';

const TEXTS = {
  zh: {
    fortune: '运势',
    periods: { day: '今日', week: '本周', month: '本月', year: '今年' },
    score: '综合',
    needsHour: '运势要看时柱，时辰不详时不给。补上出生时刻即可。',
    note: '分数照固定的规则算：拿这段时间的干支跟你的日主和四柱地支对照，看十神，也看刑冲合害。都在本机算，同一天算几次都一样。',
  },
  en: {
    fortune: 'Outlook',
    periods: { day: 'Today', week: 'This week', month: 'This month', year: 'This year' },
    score: 'Overall',
    needsHour: 'The outlook depends on the hour pillar. Add the birth time to see it.',
    note: 'The outlook follows fixed rules: the stem and branch of the day, week, month or year are compared with those of your birth.',
  },
};

/**
 * Sets the order of the chips; each entry is also the key of its label in TEXTS.
 */
const PERIODS = ['day', 'week', 'month', 'year'] as const;

interface OutlookPageProps {
  chart: NatalPillars;
  today: DateText;
  onAddHour: () => void;
}

/** How today, this week, this month and this year stand for the person. */
export function OutlookPage({ chart, today, onAddHour }: OutlookPageProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(outlookStyles);
  // ChartPages mounts this page when it is opened and drops it when another one is, so each visit
  // begins with today.
  const [period, setPeriod] = useState<FortunePeriod>('day');
  // The language goes in as well, since the fortune comes back with finished sentences and names
  // in it.
  const fortune = buildFortune(chart, period, today, lang);
  // This return has to stay below the hooks, which must run in the same order on each render, with
  // or without a fortune. Once the hour is added, the page goes on with the period it had.
  if (!fortune) return <EmptyCard text={t.needsHour} onPress={onAddHour} testID="outlook-hour" />;
  return (
    <>
      <ChipChoice
        label={t.fortune}
        value={period}
        options={PERIODS.map((each) => [each, t.periods[each]])}
        onChange={setPeriod}
        style={styles.periods}
        testID="outlook"
      />
      <FortuneCard fortune={fortune} />
      <Text style={shared.footnote}>{fortune.basis}</Text>
      <Text style={shared.footnote}>{t.note}</Text>
    </>
  );
}

/**
 * Puts the overall score beside a bar for each part, and the four sentences below. The parts carry
 * just a key and a name; the key looks up the part's score in the fortune itself.
 */
function FortuneCard({ fortune }: { fortune: PeriodFortune }) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(outlookStyles);
  // A part's score serves as both the number and the width of the bar in percent, so it has to lie
  // on a scale of 0 to 100: 72 fills 72% of the track. The sentences are their own React keys,
  // which requires that the four differ from one another.
  const { score, ganzhiLabel, parts, focus, opportunity, caution, action } = fortune;
  return (
    <View style={[shared.card, styles.card]} testID="outlook-card">
      <View style={styles.scores}>
        <View style={styles.overall}>
          <Text style={styles.score}>{score}</Text>
          <Text style={styles.label}>{`${t.score} · ${ganzhiLabel}`}</Text>
        </View>
        <View style={styles.areas}>
          {parts.map(({ key, name }) => (
            <View key={key} style={styles.area}>
              <Text style={[styles.label, lang === 'en' && styles.column]}>{name}</Text>
              <View style={styles.track}>
                <View style={[styles.bar, { width: `${fortune[key]}%` }]} />
              </View>
              <Text style={styles.value}>{fortune[key]}</Text>
            </View>
          ))}
        </View>
      </View>
      {[focus, opportunity, caution, action].map((text) => (
        <Text key={text} style={shared.paragraph}>
          {text}
        </Text>
      ))}
    </View>
  );
}

/**
 * The track takes the width that the name and number leave, and clips its bar. The name's column
 * grows with the font scale so that larger letters still fit: at a scale of 1.2 it is 79.2 wide
 * instead of 66. It applies in English alone; Chinese names keep their natural width.
 */
const outlookStyles = sheetOf((c) => ({
  periods: { marginBottom: 12 },
  card: { gap: 8 },
  scores: { flexDirection: 'row', alignItems: 'center', gap: 18, marginBottom: 6 },
  overall: { alignItems: 'center' },
  score: { fontSize: 44, lineHeight: 50, fontWeight: '900', color: c.brand },
  areas: { flex: 1, gap: 4 },
  area: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { fontSize: 12, lineHeight: 18, fontWeight: '700', color: c.muted },
  // Names of unequal lengths, beside which all bars begin at one place.
  column: { width: 66 * c.fontScale },
  track: { flex: 1, height: 6, borderRadius: 3, backgroundColor: c.track, overflow: 'hidden' },
  bar: { height: 6, borderRadius: 3, backgroundColor: c.gold },
  value: {
    fontSize: 13,
    fontWeight: '800',
    fontVariant: ['tabular-nums'],
    color: c.inkSoft,
  },
}));
