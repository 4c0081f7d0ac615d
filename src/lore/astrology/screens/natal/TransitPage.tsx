/*
 * Shows what a chosen day means for a birth chart: the theme of that year of life, then the day's
 * aspects to the birth and the bodies of the day. Everything is worked out again from the chart
 * and the date on each render, and the date itself belongs to the parent.
 */
import type { DateText } from '@/base/dates';
import type { NatalChart } from '@/lore/astrology/chart/natalChart';
import { annualProfection, type Profection } from '@/lore/astrology/chart/profection';
import { transitChart } from '@/lore/astrology/chart/transits';
import { DateField } from '@/ui/forms/dates/DateField';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { TEXTS } from './natalTexts';
import { Aspects, Bodies, Finding, Section } from './rows';

interface TransitPageProps {
  chart: NatalChart;
  date: DateText;
  onDate: (date: DateText) => void;
}

/** What a day touches in a birth chart, and what its year of life is about. */
export function TransitPage({ chart, date, onDate }: TransitPageProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const { aspects, planets } = transitChart(chart, date);
  // Null if the chart has no houses, in which case a hint stands in for the year. For a birth on
  // 1990-05-15, the day 2024-05-14 still has age 33, and 33 % 12 = 9 picks the tenth entry of the
  // houses; a day later 34 % 12 = 10 picks the next.
  const profection = annualProfection(chart, date);
  return (
    <>
      <DateField label={t.transitDate} date={date} onChange={onDate} testID="transit-date" />
      <Section title={t.profection}>
        {profection ? (
          <Year profection={profection} />
        ) : (
          <Text style={shared.hint}>{t.profectionNeedsAscendant}</Text>
        )}
      </Section>
      <Section title={t.transitAspects}>
        <Aspects aspects={aspects} title={t.transitAspect} />
      </Section>
      <Section title={t.transitPlanets}>
        <Bodies bodies={planets} brief />
      </Section>
      <Text style={shared.footnote}>{t.notes.transit}</Text>
    </>
  );
}

function Year({ profection }: { profection: Profection }) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const { timeLord } = profection;
  return (
    <>
      <Finding title={t.yearHouse(profection)} text={t.yearTheme(profection)} />
      <Finding title={t.yearLord(timeLord)} text={t.lordAtBirth(timeLord)} />
      <Text style={[shared.footnote, { marginTop: 0 }]}>{t.notes.profection}</Text>
    </>
  );
}
