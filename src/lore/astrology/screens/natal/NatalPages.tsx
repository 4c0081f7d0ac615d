/*
 * Draws a natal chart in two halves that the screen can place apart: where the bodies, angles and
 * houses are, and how the bodies relate to each other. Both take the finished chart and only
 * choose what to show. Sections whose data the chart lacks are left out, headings included.
 */
import type { NatalChart } from '@/lore/astrology/chart/natalChart';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { BigThree } from './BigThree';
import { TEXTS } from './natalTexts';
import { Aspects, Bodies, Facts, Finding, Section } from './rows';

interface ChartProps {
  chart: NatalChart;
}

/** Where everything stood: the three signs that matter most first. */
export function Positions({ chart }: ChartProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const { big3, hourKnown, moonRange, ascendant, midheaven, houses } = chart;
  // The Moon moves some 13° in a day, so without an hour its place is only one out of a range, and
  // its row is marked as uncertain. If that range runs from 25° of one sign to 8° of the next, its
  // dignity goes too; if it stays within one sign, the dignity holds for the whole day. The map
  // makes a copy, as the chart is shared with the other pages and must not change.
  const planets = chart.planets.map((body) => {
    if (body.id !== 'Moon' || hourKnown) return body;
    // Where the sign isn't certain, neither is what the Moon is worth in it.
    return { ...body, uncertain: true, dignity: moonRange?.crossesSign ? null : body.dignity };
  });
  return (
    <>
      <BigThree signs={big3} />
      {moonRange && <Text style={shared.footnote}>{t.moonRange(moonRange)}</Text>}
      <Section title={t.planets}>
        <Bodies bodies={planets} />
      </Section>
      <Text style={shared.footnote}>{t.dignities}</Text>
      {ascendant && midheaven && (
        <Section title={t.angles}>
          <Facts
            rows={[
              [t.ascendant, t.position(ascendant.position)],
              [t.midheaven, t.position(midheaven.position)],
            ]}
          />
        </Section>
      )}
      {houses && (
        <Section title={t.houses}>
          <Facts
            rows={houses.map(({ house, sign, theme }) => [
              t.house(house),
              `${t.sign(sign)} · ${t.houseTheme(theme)}`,
            ])}
          />
        </Section>
      )}
    </>
  );
}

/** How the bodies stand to each other. */
export function Relations({ chart }: ChartProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  // Patterns and mutual receptions share one section, which appears if there is at least one of
  // either. A chart can hold two patterns of the same kind, so a pattern's key needs its bodies as
  // well as its id.
  const { patterns, mutualReceptions, aspects, elements, modes } = chart;
  return (
    <>
      {patterns.length + mutualReceptions.length > 0 && (
        <Section title={t.patterns}>
          {patterns.map((pattern) => (
            <Finding
              key={pattern.id + pattern.bodies.join()}
              title={t.pattern(pattern)}
              text={t.patternMeaning(pattern)}
            />
          ))}
          {mutualReceptions.map((pair) => (
            <Finding key={pair.plain} title={t.reception(pair)} text={t.receptionMeaning(pair)} />
          ))}
        </Section>
      )}
      <Section title={t.aspects}>
        <Aspects aspects={aspects} title={t.aspect} />
      </Section>
      <Section title={t.balance}>
        <Text style={shared.paragraph}>{t.counts(elements, '象')}</Text>
        <Text style={shared.paragraph}>{t.counts(modes, '宫')}</Text>
      </Section>
      <Text style={shared.footnote}>{t.notes.natal}</Text>
    </>
  );
}
